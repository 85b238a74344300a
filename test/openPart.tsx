import { ThemeProvider } from '@mui/material'
import { QueryClientProvider } from '@tanstack/react-query'
import type { ReactNode } from 'react'
import { I18nextProvider } from 'react-i18next'
import { MemoryRouter, type MemoryRouterProps, useLocation } from 'react-router'
import { render } from 'vitest-browser-react'
import { i18n } from '@/client/i18n/i18n'
import { queryClient } from '@/client/state/queryClient'
import { UnsavedGuard } from '@/client/ui/forms/UnsavedGuard'
import { theme } from '@/client/ui/look/theme'

/** Shows one part alone, as it looks inside the client, and under it the address it leads to. */
export async function openPart(
  part: ReactNode,
  initialEntries?: MemoryRouterProps['initialEntries'],
) {
  await i18n.changeLanguage('en') // a test file before this one may have left another
  return render(
    <QueryClientProvider client={queryClient}>
      <I18nextProvider i18n={i18n}>
        <ThemeProvider theme={theme}>
          <MemoryRouter initialEntries={initialEntries}>
            <UnsavedGuard>
              {part}
              <Address />
            </UnsavedGuard>
          </MemoryRouter>
        </ThemeProvider>
      </I18nextProvider>
    </QueryClientProvider>,
  )
}

const Address = () => <output aria-label="Address">{useLocation().pathname}</output>

import { ThemeProvider } from '@mui/material'
import { QueryClientProvider } from '@tanstack/react-query'
import type { ReactNode } from 'react'
import { I18nextProvider } from 'react-i18next'
import { MemoryRouter, type MemoryRouterProps, useLocation } from 'react-router'
import { render } from 'vitest-browser-react'
import { i18n } from '@/client/i18n/i18n'
import { queryClient } from '@/client/state/queryClient'
import { UnsavedGuard } from '@/client/ui/forms/UnsavedGuard'
import { theme } from '@/client/ui/theme/theme'

/** Renders a single component with the client's theme and providers, and below it the current address. */
export async function openPart(
  part: ReactNode,
  initialEntries?: MemoryRouterProps['initialEntries'],
) {
  await i18n.changeLanguage('en') // an earlier test file may have changed it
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

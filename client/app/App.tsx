import { CssBaseline, ThemeProvider } from '@mui/material'
import { SnackbarProvider } from 'notistack'
import { useEffect } from 'react'
import { BrowserRouter } from 'react-router'
import { logger } from '@/client/api/log'
import { RootErrorBoundary } from '@/client/ui/loading/RootErrorBoundary'
import { theme } from '@/client/ui/theme/theme'
import '@/client/ui/theme/global.css'
import { AppRoutes } from './AppRoutes'

/** The theme, the notices, the router and the outermost error boundary around all screens. */
export function App() {
  useEffect(() => logger('App').info('Feature flags initialized via initializer'), [])
  return (
    <ThemeProvider theme={theme}>
      <SnackbarProvider
        preventDuplicate
        maxSnack={3}
        anchorOrigin={{ vertical: 'bottom', horizontal: 'center' }}
      >
        <CssBaseline />
        {/* with transitions the old screen would stay visible, without a loading indicator */}
        <BrowserRouter useTransitions={false}>
          <RootErrorBoundary>
            <AppRoutes />
          </RootErrorBoundary>
        </BrowserRouter>
      </SnackbarProvider>
    </ThemeProvider>
  )
}

/*
 * Decides from the state of the session whether the nested routes may render. The order of the
 * checks matters: until the first check has finished, `isAuthenticated` says nothing yet, and a
 * redirect at that point would send signed-in people to the sign-in page.
 */
import { Navigate, Outlet, useLocation } from 'react-router'
import { logger } from '@/client/api/log'
import { useAuth } from '@/client/api/useAuth'
import { FullPageSpinner } from '@/client/ui/loading/FullPageSpinner'

const log = logger('PrivateRoute')

/**
 * Route guard: redirects to the sign-in page without a session, and administrators to their own
 * screens.
 */
export function PrivateRoute() {
  const { isAuthenticated, isLoading, isInitialized, user, error } = useAuth()
  const { pathname } = useLocation()
  log.info(`${pathname} ${JSON.stringify({ isAuthenticated, isLoading, isInitialized })}`)

  if (isLoading || !isInitialized) {
    log.info('Showing loading spinner (AuthContext loading or not initialized).')
    return <FullPageSpinner />
  }
  if (!isAuthenticated) {
    log.info(`Not authenticated after initialization. Redirecting to /login from ${pathname}`)
    return <Navigate to={error ? '/login?error=session_expired' : '/login'} replace />
  }
  // The test of the path also prevents a loop, since `/admin` itself renders this guard again.
  if (user?.role === 'ADMIN' && !pathname.startsWith('/admin')) {
    log.info(`Admin user attempting to access regular page. Redirecting to /admin from ${pathname}`)
    return <Navigate to="/admin" replace />
  }
  log.info(`Authenticated and initialized. Rendering children for path: ${pathname}`)
  return <Outlet />
}

import { useLocation } from 'react-router'
import { AuthProvider } from '@/client/api/AuthProvider'
import { MechanicContextProvider } from '@/client/state/MechanicContextProvider'
import { TeamProvider } from '@/client/state/TeamProvider'
import { FullPageSpinner } from '@/client/ui/loading/FullPageSpinner'
import { PrivateRoute } from './PrivateRoute'
import { useReady } from '@/client/start/useReady'

/**
 * All routes that need a session, with the contexts that their screens use: the session, the team,
 * and the rider for whom a mechanic works.
 */
export function ProtectedRoutes() {
  const { pathname } = useLocation()
  const isReady = useReady(pathname) // loads the screen while the session is being checked
  return (
    <AuthProvider>
      <TeamProvider>
        <MechanicContextProvider>
          {isReady ? <PrivateRoute /> : <FullPageSpinner />}
        </MechanicContextProvider>
      </TeamProvider>
    </AuthProvider>
  )
}

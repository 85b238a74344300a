import { useLocation } from 'react-router'
import { AuthProvider } from '@/client/api/AuthProvider'
import { MechanicContextProvider } from '@/client/state/MechanicContextProvider'
import { TeamProvider } from '@/client/state/TeamProvider'
import { FullPageSpinner } from '@/client/ui/loading/FullPageSpinner'
import { PrivateRoute } from './PrivateRoute'
import { useReady } from '@/client/start/useReady'

/** What every screen behind the sign-in may rely on: a session, the team, the mechanic's rider. */
export function ProtectedBranch() {
  const { pathname } = useLocation()
  const isReady = useReady(pathname) // fetched while the session is checked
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

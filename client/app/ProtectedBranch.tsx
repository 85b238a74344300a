import { useEffect } from 'react'
import { useLocation } from 'react-router'
import { AuthProvider } from '@/client/api/AuthProvider'
import { MechanicContextProvider } from '@/client/state/MechanicContextProvider'
import { TeamProvider } from '@/client/state/TeamProvider'
import { preload } from './preload'
import { PrivateRoute } from './PrivateRoute'

/** What every screen behind the sign-in may rely on: a session, the team, the mechanic's rider. */
export default function ProtectedBranch() {
  const { pathname } = useLocation()
  useEffect(() => {
    preload(pathname) // the screen's code arrives while the session is checked
  }, [pathname])

  return (
    <AuthProvider>
      <TeamProvider>
        <MechanicContextProvider>
          <PrivateRoute />
        </MechanicContextProvider>
      </TeamProvider>
    </AuthProvider>
  )
}

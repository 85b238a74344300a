import { useEffect, useState } from 'react'
import { useLocation } from 'react-router'
import { AuthProvider } from '@/client/api/AuthProvider'
import { isFluent, learnAll } from '@/client/i18n/i18n'
import { MechanicContextProvider } from '@/client/state/MechanicContextProvider'
import { TeamProvider } from '@/client/state/TeamProvider'
import { FullPageSpinner } from '@/client/ui/loading/FullPageSpinner'
import { isFetched, preload } from './preload'
import { PrivateRoute } from './PrivateRoute'

/** What every screen behind the sign-in may rely on: a session, the team, the mechanic's rider. */
export function ProtectedBranch() {
  const isReady = useFirstScreen()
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

/** Fetches the first screen's code and texts while the session is checked, and tells when they have come or failed. */
function useFirstScreen() {
  const { pathname } = useLocation()
  const [isReady, setReady] = useState(() => isFetched(pathname) && isFluent(pathname))
  useEffect(() => {
    if (isReady) return
    const texts = learnAll().catch(() => {}) // the English ones stand in the code
    void Promise.all([preload(pathname), texts]).then(() => setReady(true))
  }, [isReady, pathname])
  return isReady
}

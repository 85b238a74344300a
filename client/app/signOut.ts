import { useNavigate } from 'react-router'
import { authService } from '@/client/api/authService'
import { hasUnsentData } from '@/client/ui/forms/unsentData'
import { confirmDiscard, leave } from '@/client/ui/forms/unsavedChanges'

/** Ends the session. Even after an error, no token stays on this device. */
export async function signOut(logText = 'Logout failed:') {
  try {
    await authService.logout()
  } catch (error) {
    console.error(logText, error)
    localStorage.removeItem('token')
    localStorage.removeItem('user')
  }
}

/**
 * Signs out from a layout. Asks first if there are unsaved changes on any screen, since they are
 * deleted together with the session.
 */
export function useSignOut() {
  const navigate = useNavigate()
  const go = () => signOut().then(() => navigate('/login'))
  return () => (hasUnsentData() ? confirmDiscard(go) : leave(go))
}

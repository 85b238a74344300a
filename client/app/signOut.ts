import { useNavigate } from 'react-router'
import { authService } from '@/client/api/authService'
import { hasUnsentData } from '@/client/ui/forms/unsentData'
import { confirmDiscard, leave } from '@/client/ui/forms/unsavedChanges'

/** Ends the session; whatever goes wrong, nothing of it stays on this device. */
export async function signOut(complaint = 'Logout failed:') {
  try {
    await authService.logout()
  } catch (error) {
    console.error(complaint, error)
    localStorage.removeItem('token')
    localStorage.removeItem('user')
  }
}

/** Logout, for the layouts: what was typed and not sent goes with the session, also on other screens. */
export function useSignOut() {
  const navigate = useNavigate()
  const go = () => signOut().then(() => navigate('/login'))
  return () => (hasUnsentData() ? confirmDiscard(go) : leave(go))
}

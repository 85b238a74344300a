import { authService } from '@/client/api/authService'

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

import { useEffect, useState } from 'react'
import { authService } from '@/client/api/authService'
import type { User } from '@/contract/auth'

/** The profile in the footer of the sidebar, loaded again whenever the signed-in user changes. */
export function useFooterProfile(user: User | null) {
  const [profile, setProfile] = useState(user)
  useEffect(() => {
    if (!user) return
    let isCurrent = true
    const show = (loaded: User | null) => {
      if (isCurrent) setProfile(loaded)
    }
    authService.fetchUserProfile().then(
      (loaded) => show(loaded ?? null),
      () => show(authService.getCurrentUser() ?? user),
    )
    return () => void (isCurrent = false)
  }, [user])
  return profile
}

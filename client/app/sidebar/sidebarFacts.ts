import { useEffect, useState } from 'react'
import { authService } from '@/client/api/authService'
import { useReceivedInvitations } from '@/client/features/sharing/sharingLists'
import type { User } from '@/contract/auth'

/** Who stands in the footer: read afresh whenever the signed-in user's record is replaced. */
export function useFooterProfile(user: User | null) {
  const [profile, setProfile] = useState(user)
  useEffect(() => {
    if (!user) return
    let isCurrent = true
    const show = (found: User | null) => {
      if (isCurrent) setProfile(found)
    }
    authService.fetchUserProfile().then(
      (found) => show(found ?? null),
      () => show(authService.getCurrentUser() ?? user),
    )
    return () => void (isCurrent = false)
  }, [user])
  return profile
}

/** How many sharing invitations wait, as the screens that list and answer them know it. */
export const useInvitationCount = () => useReceivedInvitations().data?.length ?? 0

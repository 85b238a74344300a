import { useEffect, useState } from 'react'
import { authService } from '@/client/api/authService'
import { call } from '@/client/api/call'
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

/** How many sharing invitations wait; a failed read leaves the number as it was. */
export function useInvitationCount(user: User | null) {
  const [count, setCount] = useState(0)
  useEffect(() => {
    if (!user) return
    let isCurrent = true
    call('GET /sharing/invitations').then(
      ({ data: { success, invitations } }) => {
        if (isCurrent && success === true && invitations) setCount(invitations.length)
      },
      () => {},
    )
    return () => void (isCurrent = false)
  }, [user])
  return count
}

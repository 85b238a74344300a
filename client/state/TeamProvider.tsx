/*
 * Reads the team and the invitations whenever the signed-in user changes, and passes the team on
 * through context. The results arrive through the store, while useTeamOf only reports whether both
 * reads have ended for this user. The status is derived from the last settled team and error, so
 * it does not waver during a later fetch.
 */
import { type PropsWithChildren, useEffect, useState } from 'react'
import { useAuth } from '@/client/api/useAuth'
import type { User } from '@/contract/auth'
import type { Team } from '@/contract/teams'
import { useAppDispatch, useAppSelector } from './store'
import { fetchTeam, fetchUserInvitations } from './teamSlice'
import { TeamContext, type TeamContextValue } from './useTeam'

/** Loads the team and the team invitations of the signed-in user. */
export function TeamProvider({ children }: PropsWithChildren) {
  const { isAuthenticated, user } = useAuth()
  const member = isAuthenticated ? user : null
  const isReading = useTeamOf(member)
  const { team, loading, error } = useAppSelector((state) => state.team)

  // keep showing the previous data while the team is being refetched
  const [known, setKnown] = useState({ team, error })
  if (!loading && (known.team !== team || known.error !== error)) setKnown({ team, error })

  // The order matters: until this user's first read ends, a team or error left in the store must
  // not decide his status.
  const apiStatus = !member ? 'idle' : isReading ? 'loading' : statusOf(known)
  const value: TeamContextValue = {
    isLoading: isReading || loading,
    team,
    hasTeam: !!team && apiStatus !== 'not-found',
    canManageTeam: !!team?.isManager,
    apiStatus,
    apiError: apiStatus === 'error' ? known.error : null,
  }
  return <TeamContext value={value}>{children}</TeamContext>
}

/**
 * The error comes first, so a failed second read gives "error" even though the old team is still
 * there.
 */
const statusOf = ({ team, error }: { team: Team | null; error: string | null }) =>
  error ? 'error' : team ? 'success' : 'not-found'

/** True until everything about this user's team has been loaded. */
function useTeamOf(member: User | null) {
  const dispatch = useAppDispatch()
  const [readFor, setReadFor] = useState<User | null>(null)

  useEffect(() => {
    if (!member) return
    let isCurrent = true
    void Promise.all([dispatch(fetchTeam()), dispatch(fetchUserInvitations())]).then(() => {
      if (isCurrent) setReadFor(member)
    })
    // A read that ends after the user has changed must not mark the previous one as loaded.
    return () => void (isCurrent = false)
  }, [member, dispatch])

  // readFor lags behind a new member, so this is true from the first render with him, before the
  // effect runs.
  return !!member && readFor !== member
}

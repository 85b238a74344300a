import { useEffect, useState } from 'react'
import { useAppDispatch } from '@/client/state/store'
import { fetchTeam } from '@/client/state/teamSlice'
import { useTeam } from '@/client/state/useTeam'

/**
 * Refetches the team when the screen opens, since the user's role or membership may have changed.
 */
export function useFreshTeam() {
  const dispatch = useAppDispatch()
  const { isLoading } = useTeam()
  const [isBeingRead] = useState(isLoading) // true if this is the first screen after the page load
  useEffect(() => {
    if (isBeingRead) return
    void dispatch((read, getState) => getState().team.loading || read(fetchTeam()))
  }, [dispatch, isBeingRead])
}

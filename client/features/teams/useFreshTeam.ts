import { useEffect, useState } from 'react'
import { useAppDispatch } from '@/client/state/store'
import { fetchTeam } from '@/client/state/teamSlice'
import { useTeam } from '@/client/state/useTeam'

/** Reads the team again for a screen that opens: its manager may have made the reader one, or let him go. */
export function useFreshTeam() {
  const dispatch = useAppDispatch()
  const { isLoading } = useTeam()
  const [isBeingRead] = useState(isLoading) // on the page's first screen
  useEffect(() => {
    if (isBeingRead) return
    void dispatch((read, getState) => getState().team.loading || read(fetchTeam()))
  }, [dispatch, isBeingRead])
}

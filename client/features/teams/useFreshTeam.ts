import { useEffect } from 'react'
import { useAppDispatch } from '@/client/state/store'
import { fetchTeam } from '@/client/state/teamSlice'

/** Reads the team again for a screen that opens: its manager may have made the reader one, or let him go. */
export function useFreshTeam() {
  const dispatch = useAppDispatch()
  useEffect(() => {
    void dispatch((read, getState) => getState().team.loading || read(fetchTeam()))
  }, [dispatch])
}

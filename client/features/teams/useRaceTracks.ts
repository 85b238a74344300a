import { useTeamResources } from './teamQueries'
import { useTracks } from '@/client/features/tracks/trackService'
import { useTeam } from '@/client/state/useTeam'
import { optionalQuery, type QueryState, combineQueries } from '@/client/ui/loading/queryState'

/** `length` is in metres. */
export type RaceTrack = {
  id: string
  name: string
  location?: string
  country?: string | null
  length?: number | null
}

/** The user's own tracks, those shared with the team, and the current one of the race. */
export function useRaceTracks(stored?: RaceTrack): QueryState<RaceTrack[]> {
  const teamId = useTeam().team?.id ?? ''
  const reading = combineQueries(useTracks(), optionalQuery(useTeamResources(teamId)))
  const [own = [], shared] = reading.data ?? []
  const all = [...own, ...(shared?.tracks ?? []), ...(stored ? [stored] : [])]
  const tracks = all.filter(({ id }, index) => all.findIndex((track) => track.id === id) === index)
  return { ...reading, data: reading.data && tracks }
}

import { useTeamResources } from './teamQueries'
import { useTracks } from '@/client/features/tracks/trackService'
import { useTeam } from '@/client/state/useTeam'
import { optional, type Reading, together } from '@/client/ui/loading/reading'

/** A track to choose, with its length in metres. */
export type RaceTrack = {
  id: string
  name: string
  location?: string
  country?: string | null
  length?: number | null
}

/** One's own tracks, those that others share with the team, and the one that the race has. */
export function useRaceTracks(stored?: RaceTrack): Reading<RaceTrack[]> {
  const teamId = useTeam().team?.id ?? ''
  const reading = together(useTracks(), optional(useTeamResources(teamId)))
  const [own = [], shared] = reading.data ?? []
  const all = [...own, ...(shared?.tracks ?? []), ...(stored ? [stored] : [])]
  const tracks = all.filter(({ id }, index) => all.findIndex((track) => track.id === id) === index)
  return { ...reading, data: reading.data && tracks }
}

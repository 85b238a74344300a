import { useTeamResources } from './teamQueries'
import { useTracks } from '@/client/features/tracks/trackService'
import { useTeam } from '@/client/state/useTeam'
import { optional, type Reading, together } from '@/client/ui/loading/reading'

/** `length` is in metres. */
export type RaceTrack = {
  id: string
  name: string
  location?: string
  country?: string | null
  length?: number | null
}

/** The user's own tracks, those shared with the team, and the current one of the race. */
export function useRaceTracks(stored?: RaceTrack): Reading<RaceTrack[]> {
  const teamId = useTeam().team?.id ?? ''
  const reading = together(useTracks(), optional(useTeamResources(teamId)))
  const [own = [], shared] = reading.data ?? []
  const all = [...own, ...(shared?.tracks ?? []), ...(stored ? [stored] : [])]
  const tracks = all.filter(({ id }, index) => all.findIndex((track) => track.id === id) === index)
  return { ...reading, data: reading.data && tracks }
}

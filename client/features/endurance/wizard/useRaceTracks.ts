/*
 * Merges the user's tracks with those of the team into one list and keeps the other members of the
 * combined reading.
 */
import { useTeamResources } from '@/client/features/teams/teamQueries'
import { useTracks } from '@/client/features/tracks/trackService'
import { useTeam } from '@/client/state/useTeam'
import { optional, type Reading, together } from '@/client/ui/reading'
import type { RaceTrack } from './basicFields'

/** One's own tracks, and those that others share with the team. */
export function useRaceTracks(): Reading<RaceTrack[]> {
  const teamId = useTeam().team?.id ?? ''
  const reading = together(useTracks(), optional(useTeamResources(teamId)))
  const [own = [], shared] = reading.data ?? []
  // A track found in both lists appears once, in one's own version.
  const others = shared?.tracks.filter(({ id }) => !own.some((track) => track.id === id)) ?? []
  // Without data this stays undefined, which differs from an empty list.
  return { ...reading, data: reading.data && [...own, ...others] }
}

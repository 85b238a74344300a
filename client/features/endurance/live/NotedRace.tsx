/*
 * Shows the timeline of a race at one fixed moment instead of a live clock, and allows edits only
 * in the phase `COMPLETED`.
 */
import { useMayEditRaces } from '@/client/features/teams/useMayEditRaces'
import type { EnduranceRace } from '@/contract/enduranceRaces'
import { courseOf } from '@/contract/pitWall'
import { endMs, finishMs } from '@/contract/raceClocks'
import { TimelinePanel } from './TimelinePanel'

/** All entries of a finished race, for corrections. */
export function NotedRace({ race }: { race: EnduranceRace }) {
  const mayEdit = useMayEditRaces()
  // A stint that ends after the finish moves this moment later.
  const nowMs = Math.max(finishMs(race), ...race.facts.stints.map((stint) => endMs(stint, 0)))
  return (
    <TimelinePanel
      {...{ race, nowMs }}
      course={courseOf(race, nowMs)}
      mayEdit={mayEdit && race.phase === 'COMPLETED'}
    />
  )
}

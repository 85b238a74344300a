import type { EnduranceRace } from '@/contract/enduranceRaces'
import { isSlip, runningStint } from '@/contract/pitWall'

/** What the rider's planned lap makes of his time on the track, and what stood on the screen before. */
export type Ridden = { expectedLaps: number; lapsBefore: number }

/** `standing`: seconds of a stop that still runs. */
export function riddenSoFar(race: EnduranceRace, elapsed: number, standing: number): Ridden {
  const stint = runningStint(race)
  const planned = race.stints.find(
    ({ stintNumber, riderId }) => stintNumber === stint?.stintNumber && riderId === stint.riderId,
  )
  const lapSeconds = planned?.plannedLaps
    ? (planned.plannedDurationMinutes * 60) / planned.plannedLaps
    : (race.riders.find(({ riderId }) => riderId === stint?.riderId)?.averageLapTimeMs ?? 0) / 1000
  const stood = race.actualPitStops
    .filter(
      ({ startTime, duration }) => stint && startTime >= stint.actualStartTime && !isSlip(duration),
    )
    .reduce((sum, { duration }) => sum + duration, standing)
  return {
    expectedLaps: lapSeconds ? Math.max(0, elapsed - stood) / lapSeconds : 0,
    lapsBefore: race.actualStints.reduce((sum, { actualLaps }) => sum + (actualLaps ?? 0), 0),
  }
}

/**
 * A timing screen shows the laps of the race, a pit wall may have counted those of the stint: what was
 * typed reads as either. `laps` is the likelier one, if any is likely; only one that is so alone is sure.
 */
export function readLaps(text: string, { expectedLaps, lapsBefore }: Ridden) {
  if (!/^\s*\d+\s*$/.test(text)) return undefined
  const typed = Number(text)
  const choices = lapsBefore && typed >= lapsBefore ? [typed, typed - lapsBefore] : [typed]
  const distance = (laps: number) => Math.abs(laps - expectedLaps)
  const likely = choices
    .filter((laps) => distance(laps) <= 1 + 0.3 * expectedLaps)
    .toSorted((a, b) => distance(a) - distance(b))
  return { choices, laps: likely[0], isSure: likely.length === 1 }
}

import type { RaceFacts, StintFact } from '@/contract/raceFacts'
import type { RaceRecord } from '@/contract/followedPlan'
import { riddenMs, startMs } from '@/contract/raceClocks'

/**
 * Expected laps of the stint, from its duration and the rider's usual lap time, and the race's laps
 * before it.
 */
export type Ridden = { expectedLaps: number; lapsBefore: number }

export function riddenIn(
  stint: StintFact,
  { facts, riders }: Pick<RaceRecord, 'facts' | 'riders'>,
  nowMs: number,
): Ridden {
  const row = riders.find(({ riderId }) => riderId === stint.riderId)
  const lapMs = row?.averageLapTimeMs ?? Infinity
  return {
    expectedLaps: riddenMs(stint, facts, nowMs) / lapMs,
    lapsBefore: lapsUpTo(stint, facts),
  }
}

const lapsUpTo = (stint: StintFact, { stints }: RaceFacts) =>
  stints
    .filter((one) => one.id !== stint.id && startMs(one) < startMs(stint))
    .reduce((sum, { actualLaps }) => sum + (actualLaps ?? 0), 0)

/**
 * Interprets a typed number of laps. A timing screen shows the laps of the race, but somebody may
 * have counted those of the stint. `laps` is the more plausible reading, if any is; it is certain
 * only if the other is implausible.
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

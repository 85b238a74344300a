import type { EnduranceRace, PlannedPitStop } from './enduranceRaces'

/** Nobody works on a motorcycle for so few seconds: the button was pressed by mistake. */
export const isSlip = (stopSeconds: number) => stopSeconds < 30

/**
 * What was done at a stop takes the pit wall a while to note, and only then does it press again. After
 * more than that the motorcycle was not in the pits for what was noted there.
 */
export const notingMs = 5 * 60_000

type Race = Pick<
  EnduranceRace,
  | 'actualStartTime'
  | 'raceDurationMinutes'
  | 'riders'
  | 'stints'
  | 'actualStints'
  | 'actualPitStops'
  | 'totalDeviation'
>

export const finishMs = (race: Pick<Race, 'actualStartTime' | 'raceDurationMinutes'>) =>
  Date.parse(race.actualStartTime ?? '') + race.raceDurationMinutes * 60_000

/** In the order in which they ride once the plan has run out. */
export function ridersAfter<Row extends { riderId: string }>(riders: Row[], riderId: string) {
  const next = riders.findIndex((row) => row.riderId === riderId) + 1
  return [...riders.slice(next), ...riders.slice(0, next)]
}

/** Whether somebody rides after a rider who comes in at this moment: more than a lap is left. */
export function isFollowed(
  race: Pick<Race, 'actualStartTime' | 'raceDurationMinutes' | 'riders'>,
  riderId: string,
  atMs: number,
) {
  const [next] = ridersAfter(race.riders, riderId)
  return !!next && finishMs(race) - atMs > next.averageLapTimeMs
}

export const runningStint = ({ actualStints }: Pick<Race, 'actualStints'>) =>
  actualStints.find(({ endTime }) => !endTime)

/** The last real stop of a stint that began then. */
export function lastStopSince({ actualPitStops }: Pick<Race, 'actualPitStops'>, startTime: string) {
  const stop = actualPitStops.findLast(({ duration }) => !isSlip(duration))
  if (!stop || Date.parse(stop.startTime) < Date.parse(startTime)) return undefined
  return { startTime: stop.startTime, endMs: Date.parse(stop.startTime) + stop.duration * 1000 }
}

/**
 * Whether the stint that runs ends with a stop that is still to be made. A plan that runs out before
 * the race does ends with one too. While the planned stops are not known, every stint but the last has
 * one: a stint that is ended first loses it.
 */
export function isStopDue(race: Race, pitStops: PlannedPitStop[] | undefined, atMs: number) {
  const stint = runningStint(race)
  if (!stint) return false
  const made = lastStopSince(race, stint.actualStartTime)
  if (made && atMs - made.endMs < notingMs) return false
  const { stintNumber, riderId, actualStartTime } = stint
  if (race.stints.some((next) => next.stintNumber === stintNumber + 1))
    return !pitStops || pitStops.some(({ afterStintNumber }) => afterStintNumber === stintNumber)

  const planned = race.stints.find((one) => one.stintNumber === stintNumber)
  const endMs = Date.parse(actualStartTime) + (planned?.plannedDurationMinutes ?? 0) * 60_000
  // who is ahead of the plan rides the minutes that he has won
  const wonMs = Math.max(0, race.totalDeviation ?? 0) * 60_000
  return isFollowed(race, riderId, Math.max(atMs, endMs + wonMs))
}

import type { EnduranceRace, PlannedPitStop } from '@/contract/enduranceRaces'

export type LiveAction = 'startStint' | 'endStint' | 'startPitStop' | 'endPitStop'

type Race = Pick<EnduranceRace, 'stints' | 'actualStints' | 'actualPitStops' | 'currentStintNumber'>
type Running = { stint: boolean; pitStop: boolean }

const numberOf = ({ currentStintNumber }: Pick<Race, 'currentStintNumber'>) =>
  currentStintNumber ?? 0

/** The stint after the one started last. */
export const nextStintOf = (race: Pick<Race, 'stints' | 'currentStintNumber'>) =>
  race.stints.find(({ stintNumber }) => stintNumber === numberOf(race) + 1)

export const currentStintOf = (race: Pick<Race, 'stints' | 'currentStintNumber'>) =>
  race.stints.find(({ stintNumber }) => stintNumber === numberOf(race))

/** The stop that ends the current stint; some stints follow each other without one. */
export const dueStopOf = (
  race: Pick<Race, 'currentStintNumber'>,
  pitStops: PlannedPitStop[] | undefined,
) => pitStops?.find(({ afterStintNumber }) => afterStintNumber === numberOf(race))

/** A stop in the first half of a stint is a mishap: the planned one is still to come. */
function wasStopMade(race: Race) {
  const start = race.actualStints.find(({ endTime }) => !endTime)?.actualStartTime
  const half = (currentStintOf(race)?.plannedDurationMinutes ?? 0) * 30_000
  return (
    !!start &&
    race.actualPitStops.some(({ startTime }) => Date.parse(startTime) >= Date.parse(start) + half)
  )
}

/**
 * What the pit wall does next. While a plan of the stops is missing, every stint but the last ends with
 * one: a stint that is ended first loses its stop.
 */
export function nextAction(
  race: Race,
  pitStops: PlannedPitStop[] | undefined,
  running: Running,
): LiveAction {
  if (running.pitStop) return 'endPitStop'
  if (!running.stint) return 'startStint'
  const isStopDue = pitStops ? !!dueStopOf(race, pitStops) : !!nextStintOf(race)
  return isStopDue && !wasStopMade(race) ? 'startPitStop' : 'endStint'
}

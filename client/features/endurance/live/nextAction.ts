import type { EnduranceRace, PlannedPitStop } from '@/contract/enduranceRaces'
import { isStopDue, runningStint } from '@/contract/pitWall'

export type LiveAction = 'startStint' | 'endStint' | 'startPitStop' | 'endPitStop'

type Race = Pick<EnduranceRace, 'stints' | 'currentStintNumber'>
type Running = { stint: boolean; pitStop: boolean }

const numberOf = ({ currentStintNumber }: Pick<Race, 'currentStintNumber'>) =>
  currentStintNumber ?? 0

/** The stint after the one started last. */
export const nextStintOf = (race: Race) =>
  race.stints.find(({ stintNumber }) => stintNumber === numberOf(race) + 1)

export const currentStintOf = (race: Race) =>
  race.stints.find(({ stintNumber }) => stintNumber === numberOf(race))

/** The stop that ends the current stint; some stints follow each other without one. */
export const plannedStopOf = (
  race: Pick<Race, 'currentStintNumber'>,
  pitStops: PlannedPitStop[] | undefined,
) => pitStops?.find(({ afterStintNumber }) => afterStintNumber === numberOf(race))

/** What the pit wall does next. */
export function nextAction(
  race: EnduranceRace,
  pitStops: PlannedPitStop[] | undefined,
  running: Running,
  atMs: number,
): LiveAction {
  if (running.pitStop) return 'endPitStop'
  if (!running.stint) return 'startStint'
  // of a stint that another device has just started, only the clock is known yet
  return !runningStint(race) || isStopDue(race, pitStops, atMs) ? 'startPitStop' : 'endStint'
}

import type { EnduranceRace } from '@/contract/enduranceRaces'
import { isFollowed, lastStopSince, notingMs, runningStint } from '@/contract/pitWall'
import { currentStintOf, nextStintOf } from './nextAction'

/** `elapsed`: what the stint's clock showed then, for the device's own may be wrong. */
export function momentOfStint(race: Pick<EnduranceRace, 'actualStints'>, elapsed: number) {
  const stint = runningStint(race)
  return stint && new Date(Date.parse(stint.actualStartTime) + elapsed * 1000).toISOString()
}

/**
 * When the rider came in. The stint may be ended only during its stop, or after that was noted: then he
 * came in for that stop. `standing`: what the clock of a stop that runs showed.
 */
export function stintEnd(race: EnduranceRace, elapsed: number, standing = 0) {
  const stint = runningStint(race)
  if (!stint) return undefined
  const pressedMs = Date.parse(stint.actualStartTime) + elapsed * 1000
  const pressed = new Date(pressedMs).toISOString()
  const goesOn = !!nextStintOf(race) || isFollowed(race, stint.riderId, pressedMs)
  if (!goesOn) return pressed
  if (standing) return new Date(pressedMs - standing * 1000).toISOString()
  const stop = lastStopSince(race, stint.actualStartTime)
  return stop && pressedMs - stop.endMs < notingMs ? stop.startTime : pressed
}

/**
 * When the next rider went out: with the start of the race, with the end of the stop before him, or,
 * where the plan has no stop, as soon as the last stint was over.
 */
export function stintStart(race: EnduranceRace) {
  const last = race.actualStints.at(-1)
  if (!last) return race.actualStartTime ?? undefined
  const stop = lastStopSince(race, last.actualStartTime)
  if (stop && stop.endMs >= Date.parse(last.endTime ?? ''))
    return new Date(stop.endMs).toISOString()
  const goesOn = nextStintOf(race)?.plannedStartTime === currentStintOf(race)?.plannedEndTime
  return goesOn ? (last.endTime ?? undefined) : undefined
}

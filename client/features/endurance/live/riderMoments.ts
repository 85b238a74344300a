import type { EnduranceRace } from '@/contract/enduranceRaces'
import { currentStintOf, nextStintOf } from './nextAction'

type Race = Pick<
  EnduranceRace,
  'actualStartTime' | 'actualStints' | 'actualPitStops' | 'stints' | 'currentStintNumber'
>

/** What was done at a stop takes the pit wall a while to note. Nobody is back from the track so soon. */
const notingMs = 5 * 60_000

/** The last stop, if it was made in the stint that was started last. */
function stopOf({ actualStints, actualPitStops }: Race) {
  const startMs = Date.parse(actualStints.at(-1)?.actualStartTime ?? '')
  const stop = actualPitStops.at(-1)
  if (!stop || !(Date.parse(stop.startTime) >= startMs)) return undefined
  return { startTime: stop.startTime, endMs: Date.parse(stop.startTime) + stop.duration * 1000 }
}

const runningStint = ({ actualStints }: Race) => actualStints.find(({ endTime }) => !endTime)

/** `elapsed`: what the stint's clock showed then, for the device's own may be wrong. */
export function momentOfStint(race: Race, elapsed: number) {
  const stint = runningStint(race)
  return stint && new Date(Date.parse(stint.actualStartTime) + elapsed * 1000).toISOString()
}

/**
 * When the rider came in. The stint may be ended only after its stop was noted: then he came in for that
 * stop.
 */
export function stintEnd(race: Race, elapsed: number) {
  const pressed = momentOfStint(race, elapsed)
  const stop = stopOf(race)
  return pressed && stop && nextStintOf(race) && Date.parse(pressed) - stop.endMs < notingMs
    ? stop.startTime
    : pressed
}

/**
 * When the next rider went out: with the start of the race, with the end of the stop before him, or,
 * where the plan has no stop, as soon as the last stint was over.
 */
export function stintStart(race: Race) {
  const last = race.actualStints.at(-1)
  if (!last) return race.actualStartTime ?? undefined
  const stop = stopOf(race)
  if (stop && stop.endMs >= Date.parse(last.endTime ?? ''))
    return new Date(stop.endMs).toISOString()
  const goesOn = nextStintOf(race)?.plannedStartTime === currentStintOf(race)?.plannedEndTime
  return goesOn ? (last.endTime ?? undefined) : undefined
}

import type { EnduranceRace, PlannedStint } from './enduranceRaces'
import { followPlan, type RaceRecord } from './followedPlan'
import { isHandover, lastStopIn } from './raceAhead'
import { beginMs, endMs, finishMs, isRunning, lengthMs, minuteMs, riddenMs } from './raceClocks'

type Planned = Pick<EnduranceRace, 'stints'>

const minutesBetween = (from: string, to: string) => (Date.parse(to) - Date.parse(from)) / minuteMs

/** Of a planned stint, in minutes. */
export const plannedLap = ({ plannedStartTime, plannedEndTime, plannedLaps }: PlannedStint) =>
  plannedLaps ? minutesBetween(plannedStartTime, plannedEndTime) / plannedLaps : 0

/** How many laps the plan has after so many minutes of the race. */
function plannedLapsAt({ stints }: Planned, minutes: number) {
  return stints.reduce((sum, stint) => {
    const { plannedStartTime, plannedLaps } = stint
    const ridden = minutes - minutesBetween(stints[0]!.plannedStartTime, plannedStartTime)
    const laps = plannedLaps && ridden / plannedLap(stint)
    return sum + Math.min(plannedLaps, Math.max(0, laps))
  }, 0)
}

/** How many minutes on the track the plan takes for so many laps. */
function plannedMinutesFor({ stints }: Planned, laps: number) {
  let [minutes, left] = [0, laps]
  for (const stint of stints) {
    const taken = Math.min(left, stint.plannedLaps)
    minutes += taken * plannedLap(stint)
    left -= taken
  }
  return minutes + left * plannedLap(stints.findLast(({ plannedLaps }) => plannedLaps)!)
}

/**
 * The minutes of the race that the noted laps and stops took: what the running stint has ridden is still
 * open, and what stands still goes on counting.
 */
function spentMinutes(race: RaceRecord, nowMs: number) {
  const { stints, pitStops } = race.facts
  const running = stints.find(isRunning)
  const since = (ms: number) => (ms - beginMs(race)) / minuteMs
  if (running) return since(nowMs - riddenMs(running, race.facts, nowMs))
  const lastEndMs = Math.max(...stints.map((stint) => endMs(stint, nowMs)))
  const overMs = Math.max(finishMs(race), lastEndMs)
  if (nowMs >= overMs) return since(overMs)
  // the next rider is out as soon as the stop is over, though nobody has noted him yet
  const stop = pitStops.findLast((one) => endMs(one, nowMs) >= lastEndMs)
  return since(stop ? endMs(stop, nowMs) : nowMs)
}

/** How much the plan allows for the stops that were made, or are being made. */
function allowedMinutes(race: RaceRecord, spent: number, nowMs: number) {
  const { driven } = followPlan(race)
  const ridden = race.facts.stints.filter(({ id }) => driven.has(id))
  return ridden.reduce((sum, stint) => {
    const allowed = (driven.get(stint.id)?.stop?.plannedDurationSeconds ?? 0) / 60
    if (stint !== ridden.at(-1)) return sum + allowed
    if (!isRunning(stint))
      return sum + Math.min(allowed, spent - (endMs(stint, nowMs) - beginMs(race)) / minuteMs)
    const stop = lastStopIn(race.facts, stint)
    const isDue = stop && isHandover(race, stint, stop)
    return sum + (isDue ? Math.min(allowed, lengthMs(stop, nowMs) / minuteMs) : 0)
  }, 0)
}

type Pair = { planned: number; actual: number }

/** A race beside its plan. */
export type Pace = {
  /** At the same time of the race. */
  laps: Pair
  /** How many have ended by then. */
  stints: Pair
  /** For as many laps and stops. */
  minutes: Pair
  /** All riding by all laps; 0 without a lap. */
  lapMs: Pair
}

/** Nobody knows it before the first stint has ended. */
export function paceOf(race: RaceRecord, nowMs: number): Pace | undefined {
  const ended = race.facts.stints.filter((stint) => !isRunning(stint))
  if (!ended.length || !race.stints.some(({ plannedLaps }) => plannedLaps)) return undefined
  const laps = ended.reduce((sum, { actualLaps }) => sum + (actualLaps ?? 0), 0)
  const ridden = ended.reduce((sum, stint) => sum + riddenMs(stint, race.facts, nowMs), 0)
  const spent = spentMinutes(race, nowMs)
  const plannedMinutes = plannedMinutesFor(race, laps)
  const plannedLaps = Math.round(plannedLapsAt(race, spent))
  const lapsUpTo = race.stints.map((_, index) =>
    race.stints.slice(0, index + 1).reduce((sum, stint) => sum + stint.plannedLaps, 0),
  )
  return {
    laps: { planned: plannedLaps, actual: laps },
    stints: {
      planned: lapsUpTo.filter((count) => count <= plannedLaps).length,
      actual: ended.length,
    },
    minutes: { planned: plannedMinutes + allowedMinutes(race, spent, nowMs), actual: spent },
    lapMs: {
      planned: laps && (plannedMinutes * minuteMs) / laps,
      actual: laps && ridden / laps,
    },
  }
}

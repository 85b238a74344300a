import type { EnduranceRace, PlannedStint } from './enduranceRaces'
import { followPlan, type RaceRecord } from './followedPlan'
import { isHandover, lastStopIn } from './raceAhead'
import { beginMs, endMs, finishMs, isRunning, lengthMs, minuteMs, riddenMs } from './raceClocks'

type Planned = Pick<EnduranceRace, 'stints'>

const minutesBetween = (from: string, to: string) => (Date.parse(to) - Date.parse(from)) / minuteMs

/** The planned lap time of a stint, in minutes. */
export const plannedLap = ({ plannedStartTime, plannedEndTime, plannedLaps }: PlannedStint) =>
  plannedLaps ? minutesBetween(plannedStartTime, plannedEndTime) / plannedLaps : 0

/** The planned number of laps after so many minutes of the race. */
function plannedLapsAt({ stints }: Planned, minutes: number) {
  return stints.reduce((sum, stint) => {
    const { plannedStartTime, plannedLaps } = stint
    const ridden = minutes - minutesBetween(stints[0]!.plannedStartTime, plannedStartTime)
    const laps = plannedLaps && ridden / plannedLap(stint)
    return sum + Math.min(plannedLaps, Math.max(0, laps))
  }, 0)
}

/** The planned riding time for so many laps, in minutes. */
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
 * The time spent on the recorded laps and stops, in minutes. The laps of the running stint are not
 * recorded yet, so its riding time does not count.
 */
function spentMinutes(race: RaceRecord, nowMs: number) {
  const { stints, pitStops } = race.facts
  const running = stints.find(isRunning)
  const since = (ms: number) => (ms - beginMs(race)) / minuteMs
  if (running) return since(nowMs - riddenMs(running, race.facts, nowMs))
  const lastEndMs = Math.max(...stints.map((stint) => endMs(stint, nowMs)))
  const overMs = Math.max(finishMs(race), lastEndMs)
  if (nowMs >= overMs) return since(overMs)
  // riding time after the stop does not count, even if the next stint is not recorded yet
  const stop = pitStops.findLast((one) => endMs(one, nowMs) >= lastEndMs)
  return since(stop ? endMs(stop, nowMs) : nowMs)
}

/** The planned duration of the stops so far, in minutes. */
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

/** A race compared with its plan. */
export type Pace = {
  /** After the same time. */
  laps: Pair
  /** Completed stints after the same time. */
  stints: Pair
  /** The time for the same number of laps and stops. */
  minutes: Pair
  /** The average lap time; 0 without laps. */
  lapMs: Pair
}

/** Undefined until the first stint has ended. */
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

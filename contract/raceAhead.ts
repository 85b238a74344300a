import type { PlannedPitStop } from './enduranceRaces'
import type { PitStopFact, RaceFacts, StintFact } from './raceFacts'
import { followPlan, type RaceRecord, type Turn } from './followedPlan'
import { endMs, finishMs, isRunning, minuteMs, riddenMs, startMs } from './raceClocks'

/** The last pit stop within a stint. */
export const lastStopIn = ({ pitStops }: RaceFacts, stint: StintFact) =>
  pitStops.findLast((stop) => startMs(stop) >= startMs(stint))

/**
 * Whether a stop ends the stint: the rider has ridden two thirds of his planned time. An earlier stop
 * is a repair, and he goes on.
 */
export function isHandover(race: RaceRecord, stint: StintFact, stop: PitStopFact) {
  const minutes = followPlan(race).driven.get(stint.id)?.minutes ?? 0
  return riddenMs(stint, race.facts, startMs(stop)) >= (minutes * minuteMs * 2) / 3
}

const lapMsOf = ({ riders }: RaceRecord, id: string) =>
  riders.find(({ riderId }) => riderId === id)?.averageLapTimeMs ?? 0

export type ComingStint = {
  /** The id of the planned stint; missing after the end of the plan. */
  id?: string
  stintNumber: number
  riderId: string
  rider: { name: string }
  /** Ends with the race at the latest. */
  plannedDurationMinutes: number
}

const mostComing = 5

/**
 * Whether there is a stop after a stint. The plan may have stints without one; unplanned stints always
 * end with a stop.
 */
const endsWithStop = ({ stints }: RaceRecord, { planned, stop }: Turn) =>
  !!stop || !planned || planned === stints.at(-1)

/** The duration of the stop after a stint. Unplanned stops take as long as the last planned one. */
function stopMs(race: RaceRecord, turn: Turn) {
  const stop = turn.stop ?? (endsWithStop(race, turn) ? race.plannedPitStops.at(-1) : undefined)
  return (stop?.plannedDurationSeconds ?? 0) * 1000
}

/**
 * When a stint ends. A rider who can ride to the end of the race does so. Without a plan, riders ride
 * as long as possible. The next stint must have time for at least one lap.
 */
function handoverMs(race: RaceRecord, turn: Turn, fromMs: number, next?: Turn) {
  const finish = finishMs(race)
  const isLast = !turn.planned || turn.planned === race.stints.at(-1)
  const dueMs = fromMs + (isLast ? turn.mostMinutes : turn.minutes) * minuteMs
  const isFollowed = next && finish - dueMs - stopMs(race, turn) > lapMsOf(race, next.riderId)
  return isFollowed && fromMs + turn.mostMinutes * minuteMs < finish ? dueMs : finish
}

/** The stints from a time on, until the end of the race. */
function stintsFrom(race: RaceRecord, firstMs: number): ComingStint[] {
  const { ahead } = followPlan(race)
  const coming: ComingStint[] = []
  let fromMs = firstMs
  for (const [index, turn] of ahead.slice(0, mostComing).entries()) {
    if (fromMs >= finishMs(race)) break
    const toMs = handoverMs(race, turn, fromMs, ahead[index + 1])
    coming.push({
      id: turn.planned?.id,
      stintNumber: race.facts.stints.length + index + 1,
      riderId: turn.riderId,
      rider: { name: race.riders.find((row) => row.riderId === turn.riderId)?.rider.name ?? '' },
      plannedDurationMinutes: Math.round((toMs - fromMs) / 6000) / 10,
    })
    fromMs = toMs + stopMs(race, turn)
  }
  return coming
}

export type LiveAction = 'startStint' | 'endStint' | 'startPitStop' | 'endPitStop'

export type Ahead = {
  /** The action that is due next. The others stay available. */
  action: LiveAction
  coming: ComingStint[]
  /** Until the stop or the end of the race; missing if the stop has begun. */
  minutesLeft?: number
  /** The services planned for the next or the current stop. */
  stop?: PlannedPitStop
}

export function aheadOf(race: RaceRecord, nowMs: number): Ahead {
  const { facts } = race
  const { driven, ahead } = followPlan(race)
  const stint = facts.stints.find(isRunning)
  const isStanding = facts.pitStops.some(isRunning)
  const turn = driven.get((stint ?? facts.stints.findLast(({ id }) => driven.has(id)))?.id ?? '')
  if (!stint || !turn)
    return {
      action: isStanding ? 'endPitStop' : 'startStint',
      coming: stintsFrom(race, nowMs),
      stop: turn?.stop,
    }

  const made = lastStopIn(facts, stint)
  if (made && isHandover(race, stint, made))
    return {
      action: isStanding ? 'endPitStop' : 'endStint',
      coming: stintsFrom(race, endMs(made, nowMs)),
      stop: turn.stop,
    }

  // without the time of stops within the stint
  const toMs = handoverMs(race, turn, nowMs - riddenMs(stint, facts, nowMs), ahead[0])
  const coming = stintsFrom(race, Math.max(toMs, nowMs) + stopMs(race, turn))
  const isStopDue = coming.length > 0 && endsWithStop(race, turn)
  return {
    action: isStanding ? 'endPitStop' : isStopDue ? 'startPitStop' : 'endStint',
    coming,
    minutesLeft: Math.max(0, toMs - nowMs) / minuteMs,
    stop: isStanding ? undefined : turn.stop,
  }
}

/**
 * Proposes an end for the running stint: the start of its last stop. If that was a repair and there was
 * time for a lap since, the rider went on, so the end is now.
 */
export function cameInAt(race: RaceRecord, nowMs: number) {
  const now = new Date(nowMs).toISOString()
  const stint = race.facts.stints.find(isRunning)
  const stop = stint && lastStopIn(race.facts, stint)
  if (!stop || nowMs >= finishMs(race) || !aheadOf(race, nowMs).coming.length) return now
  const wentOn =
    nowMs - endMs(stop, nowMs) > lapMsOf(race, stint.riderId) && !isHandover(race, stint, stop)
  return wentOn ? now : stop.actualStartTime
}

/**
 * Proposes a start for the next stint: the start of the race, the end of the last stop, or the end of
 * the last stint if the plan has no stop in between.
 */
export function leftAt(race: RaceRecord, now: string) {
  const last = race.facts.stints.at(-1)
  if (!last) return race.actualStartTime ?? now
  const since = last.actualEndTime ?? now
  const stop = race.facts.pitStops.findLast(
    ({ actualEndTime }) => actualEndTime && actualEndTime >= since,
  )
  if (stop?.actualEndTime) return stop.actualEndTime
  const turn = followPlan(race).driven.get(last.id)
  return turn && !endsWithStop(race, turn) ? since : now
}

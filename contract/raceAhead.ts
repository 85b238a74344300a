import type { PlannedPitStop } from './enduranceRaces'
import type { PitStopFact, RaceFacts, StintFact } from './raceFacts'
import { followPlan, type RaceRecord, type Turn } from './followedPlan'
import { endMs, finishMs, isRunning, minuteMs, riddenMs, startMs } from './raceClocks'

/** The stop for which a stint was interrupted last. */
export const lastStopIn = ({ pitStops }: RaceFacts, stint: StintFact) =>
  pitStops.findLast((stop) => startMs(stop) >= startMs(stint))

/** With most of his minutes ridden a rider comes in to hand over; before that, after a mishap. */
export function isHandover(race: RaceRecord, stint: StintFact, stop: PitStopFact) {
  const minutes = followPlan(race).driven.get(stint.id)?.minutes ?? 0
  return riddenMs(stint, race.facts, startMs(stop)) >= (minutes * minuteMs * 2) / 3
}

const lapMsOf = ({ riders }: RaceRecord, id: string) =>
  riders.find(({ riderId }) => riderId === id)?.averageLapTimeMs ?? 0

export type ComingStint = {
  /** Of the planned stint; none once the plan has run out. */
  id?: string
  stintNumber: number
  riderId: string
  rider: { name: string }
  /** Not past the end of the race. */
  plannedDurationMinutes: number
}

const mostComing = 5

/** Some planned stints follow each other without a stop; what the plan does not know ends with one. */
const endsWithStop = ({ stints }: RaceRecord, { planned, stop }: Turn) =>
  !!stop || !planned || planned === stints.at(-1)

/** What the plan does not know takes as long as its last stop. */
function stopMs(race: RaceRecord, turn: Turn) {
  const stop = turn.stop ?? (endsWithStop(race, turn) ? race.plannedPitStops.at(-1) : undefined)
  return (stop?.plannedDurationSeconds ?? 0) * 1000
}

/**
 * When a rider hands over. Whoever can ride to the end of the race does, and where the plan runs out
 * everybody rides for as long as he can. Nobody goes out for less than a lap.
 */
function handoverMs(race: RaceRecord, turn: Turn, fromMs: number, next?: Turn) {
  const finish = finishMs(race)
  const isLast = !turn.planned || turn.planned === race.stints.at(-1)
  const dueMs = fromMs + (isLast ? turn.mostMinutes : turn.minutes) * minuteMs
  const isFollowed = next && finish - dueMs - stopMs(race, turn) > lapMsOf(race, next.riderId)
  return isFollowed && fromMs + turn.mostMinutes * minuteMs < finish ? dueMs : finish
}

/** Who rides from a moment on, until the end of the race. */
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
  /** What the pit wall does next; whatever else is possible can be pressed as well. */
  action: LiveAction
  coming: ComingStint[]
  /** Of the running stint, up to its stop or to the end of the race; none once that was made. */
  minutesLeft?: number
  /** What is to be done at the stop that is due or being made. */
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

  // as if he had ridden without a stop until now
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
 * When the stint that runs was over, as a proposal for whoever ends it now: its rider came in for the stop
 * that is being made, or was. After one for a mishap he went on, if he has had the time for a lap since.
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
 * When the rider left whose stint is started now. The first leaves with the race, others with the end of
 * the stop before them, or at once where the plan has none.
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

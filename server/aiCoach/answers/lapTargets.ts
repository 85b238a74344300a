/** Answers about a lap time that the rider names: how much is missing to it. */

import type { Session } from '@/contract/sessions'
import type { Formatter } from '../formatter'
import { amountTexts } from './amountTexts'
import { type FigureAnswering, ofRides, ofSessions, whereText } from './figureAnswers'
import { toOwnGoal } from './goalAnswers'
import { lapFacts } from './lapFacts'
import { lapTexts as texts } from './lapTexts'
import { noTimes } from './noTimes'
import type { Scope } from '../questions/scope'
import { isForTeam, type Ride } from './rides'
import { compareToBest } from './againstBest'
import { byPace, groupsOf, isTimed, quickest, type TimedSession } from './sessionFigures'

/** Without a target, what is missing is meant to the rider's own best. */
const toOwnBest: FigureAnswering = (records, formatter, scope) => {
  const latest = scope.sessions.find(isTimed)
  return latest
    ? compareToBest(records, formatter, { id: latest.id, corners: [], text: '' })
    : noTimes(records, formatter, scope)
}

export const goalText = (target: number, { lap }: Formatter) => lap(target).replace(/[.,]000$/, '')

/** The best lap at the track where it is closest to a lap time. */
export function bestNear(sessions: Session[], target: number) {
  const bests = [...groupsOf(byPace(sessions), ({ trackId }) => trackId).values()].map(
    ([one]) => one!, // no group is empty
  )
  const gapOf = ({ bestLapTime }: TimedSession) => Math.abs(bestLapTime - target)
  return bests.toSorted((one, other) => gapOf(one) - gapOf(other))[0]
}

/** "Did I ever go under 2:20 on this setup?" is true wherever that was, and not only where it is a good time. */
function bestMeant({ category, place, sessions }: Scope, target: number) {
  const isOfThing = (category === 'setup' || category === 'tire') && !place
  const below = sessions.filter((one) => isTimed(one) && one.bestLapTime < target)
  return (isOfThing ? bestNear(below, target) : undefined) ?? bestNear(sessions, target)
}

/** Of these, the single laps are known. */
const hasLaps = ({ isRecording, lapStats }: Ride) => !!isRecording || lapStats.count > 0

const isSameDay = (one: Ride, other: Ride) => one.day === other.day && one.trackId === other.trackId

/** "How many were under 1:45?": the laps on one side of a lap time, of all that are recorded. */
export const countedLaps = (isAbove: boolean): FigureAnswering =>
  ofRides(async (records, formatter, scope) => {
    const { say, lap, list, day } = formatter
    const target = scope.laps.timeMs ?? 0
    const best = bestNear(scope.sessions, target)
    if (!best) return noTimes(records, formatter, scope)
    const there: Ride[] = byPace(scope.sessions).filter(({ trackId }) => trackId === best.trackId)
    const known = there.filter(hasLaps)
    const all = await records.lapsOfAll(known)
    const counted = all.filter(({ time }) => time < target !== isAbove)
    const which = counted.map((one) => `${one.lapNumber} (${lap(one.time)})`)
    // a race for the team belongs to no event of the rider's own
    const ofDays = records
      .rides()
      .filter((ride) => isForTeam(ride) && there.some((one) => isSameDay(one, ride)))
    const raced = scope.category === 'event' && !scope.part ? ofDays : []
    const others = [...new Set([...there, ...raced])].filter((ride) => !hasLaps(ride))
    return {
      head: say(isAbove ? texts.countAbove : texts.countBelow, {
        where: scope.place ? whereText(scope, formatter) : best.track.name,
        laps: counted.length,
        all: all.length,
        target: goalText(target, formatter),
      }),
      facts: [
        // of several sessions, the numbers say nothing
        known.length === 1 && which.length > 0 && say(texts.whichCounted, { laps: list(which) }),
        others.length > 0 &&
          say(texts.notCounted, {
            rides: list([
              ...new Set(
                others.map((one) =>
                  one.teamRace
                    ? `${one.teamRace} (${say(amountTexts.onlyLaps, { amount: one.numberOfLaps })})`
                    : day(one.day),
                ),
              ),
            ]),
          }),
      ],
    }
  })

/**
 * How much is missing to a lap time. Without a track, the time itself tells where it can be meant:
 * where the rider's best lap is closest to it.
 */
const toTime = (target: number): FigureAnswering =>
  ofRides(async (records, formatter, scope) => {
    const { say, lap, seconds } = formatter
    const { sessions } = scope
    const goal = goalText(target, formatter)
    const best = bestMeant(scope, target)
    if (!best) return noTimes(records, formatter, scope)
    // "how often have I been below it?"
    const isCounted =
      scope.nuances.has('many') || (scope.nuances.has('times') && scope.said.has('count'))
    if (isCounted && !scope.said.has('best'))
      return countedLaps(scope.nuances.has('above'))(records, formatter, scope)
    const gap = best.bestLapTime - target
    const head = say(gap >= 0 ? texts.missing : texts.reached, {
      track: best.track.name,
      gap: seconds(gap),
      target: goal,
      lap: lap(best.bestLapTime),
      day: formatter.day(best.day),
    })
    // what was ridden for the first time is no matter of one session or time
    const isOfSome = !!scope.past || scope.category === 'session' || scope.category === 'event'
    // the latest come first
    const ride = (isOfSome ? records.rides() : sessions)
      .filter(isTimed)
      .findLast(({ trackId, bestLapTime }) => trackId === best.trackId && bestLapTime < target)
    // its best lap may have come later
    const firstLap = ride && (await records.lapsOfAll([ride])).find(({ time }) => time < target)
    const first = ride && { ...ride, bestLapTime: firstLap?.time ?? ride.bestLapTime }
    const firstBelow =
      first &&
      (gap < 0 || scope.said.has('when')) &&
      say(texts.firstBelow, {
        track: best.track.name,
        target: goal,
        lap: lap(first.bestLapTime),
        day: formatter.day(first.day),
      })
    // each lap is followed by what it was ridden on
    return firstBelow && scope.said.has('when')
      ? { head: firstBelow, facts: [...lapFacts(records, first, formatter), head] }
      : { head, facts: [...lapFacts(records, best, formatter), firstBelow] }
  })

/** How much is missing to what the question names: a lap time, the rider's goal or his best. */
export const toTarget: FigureAnswering = (records, formatter, scope) => {
  const { laps, nuances } = scope
  const answer =
    laps.timeMs !== undefined
      ? toTime(laps.timeMs)
      : ofSessions(nuances.has('ownGoal') ? toOwnGoal : toOwnBest)
  return answer(records, formatter, scope)
}

/** What is asked about another rider: no record tells it, only how far his named time is away. */
export const otherRider = ofRides((records, formatter, scope) => {
  const { say, lap, day } = formatter
  if (scope.laps.timeMs !== undefined) return toTarget(records, formatter, scope)
  const best = scope.place ? quickest(scope.sessions) : undefined
  return {
    head: say(texts.onlyOwn),
    facts: [
      best &&
        say(texts.ownBest, {
          lap: lap(best.bestLapTime),
          where: `${best.track.name}, ${day(best.day)}`,
        }),
    ],
  }
})

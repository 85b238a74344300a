/** Answers about a lap time that the rider names: how much is missing to it. */

import { type FigureAnswering, ofRides, ofSessions, whereText } from './figureAnswers'
import { toOwnGoal } from './goalAnswers'
import { lapFacts } from './lapFacts'
import { lapTexts as texts } from './lapTexts'
import { noTimes } from './noTimes'
import { compareToBest } from './sessionAnswers'
import { byPace, groupsOf, isTimed, quickest } from './sessionFigures'

/** Without a target, what is missing is meant to the rider's own best. */
const toOwnBest: FigureAnswering = (records, formatter, scope) => {
  const latest = scope.sessions.find(isTimed)
  return latest
    ? compareToBest(records, formatter, { id: latest.id, corners: [], text: '' })
    : noTimes(records, formatter, scope)
}

/**
 * How much is missing to a lap time. Without a track, the time itself tells where it can be meant:
 * where the rider's best lap is closest to it.
 */
const toTime = (target: number): FigureAnswering =>
  ofRides(async (records, formatter, scope) => {
    const { say, lap, seconds, list } = formatter
    const { sessions, place } = scope
    const goal = lap(target).replace(/[.,]000$/, '')
    const bests = [...groupsOf(byPace(sessions), ({ trackId }) => trackId).values()].map(
      ([one]) => one!,
    )
    const [best] = bests.sort(
      (one, other) => Math.abs(one.bestLapTime - target) - Math.abs(other.bestLapTime - target),
    )
    if (!best) return noTimes(records, formatter, scope)
    // "how often have I been below it?"
    const isCounted =
      scope.nuances.has('many') || (scope.nuances.has('times') && scope.said.has('count'))
    if (isCounted && !scope.said.has('best')) {
      const isAbove = scope.nuances.has('above')
      const quick = byPace(sessions).filter(
        ({ trackId, bestLapTime }) => trackId === best.trackId && (isAbove || bestLapTime < target),
      )
      const counted = (await records.lapsOfAll(quick)).filter(
        ({ time }) => time < target !== isAbove,
      )
      const where = place ? whereText(scope, formatter) : best.track.name
      const which = counted.map((one) => `${one.lapNumber} (${lap(one.time)})`)
      return {
        head: say(isAbove ? texts.countAbove : texts.countBelow, {
          where,
          laps: counted.length,
          target: goal,
        }),
        // of several sessions, the numbers say nothing
        facts: [quick.length === 1 && say(texts.whichCounted, { laps: list(which) })],
      }
    }
    const gap = best.bestLapTime - target
    const head = say(gap >= 0 ? texts.missing : texts.reached, {
      track: best.track.name,
      gap: seconds(gap),
      target: goal,
      lap: lap(best.bestLapTime),
      day: formatter.day(best.day),
    })
    // the latest come first
    const first = sessions
      .filter(isTimed)
      .findLast(({ trackId, bestLapTime }) => trackId === best.trackId && bestLapTime < target)
    const firstBelow =
      first &&
      say(texts.firstBelow, {
        track: best.track.name,
        target: goal,
        lap: lap(first.bestLapTime),
        day: formatter.day(first.day),
      })
    const facts = lapFacts(records, best, formatter)
    return firstBelow && scope.said.has('when')
      ? { head: firstBelow, facts: [head, ...facts] }
      : { head, facts: [firstBelow, ...facts] }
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

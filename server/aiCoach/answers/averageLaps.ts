/** Answers about the average of the laps, and how even they were. */

import { comparedFigure } from './comparedFigures'
import { ofSessions, whereText } from './figureAnswers'
import type { Formatter } from '../formatter'
import { everBest } from './lapFacts'
import { lapTexts as texts } from './lapTexts'
import { noTimes } from './noTimes'
import type { Scope } from '../questions/scope'
import type { RiderRecords } from '../riderRecords'
import { isTimed, quickest, readLaps } from './sessionFigures'
import { noLaps, sessionName, sessionOfLaps } from './singleLaps'
import { sessionsAt } from './trackAnswers'

/** Only the laps of this many latest sessions are read for an average. */
export const recentSessions = 20

/** The session with the quickest average: asked "here", of all sessions at the track. */
function bestAverage(records: RiderRecords, formatter: Formatter, scope: Scope) {
  const { category, place, said, sessions } = scope
  const isOfTrack = category === 'session' && !!place?.id && said.has('here')
  const all = isOfTrack ? sessionsAt(records, place.id!) : sessions.filter(isTimed)
  const there = all.filter(({ trackId }) => trackId === all[0]?.trackId)
  const [best] = there
    .flatMap((session) => {
      const read = readLaps(records.lapsOf(session.id))
      return read?.clean ? { session, ...read } : []
    })
    .toSorted((one, other) => one.average - other.average)
  return (
    best && {
      head: formatter.say(texts.bestAverage, {
        where: best.session.track.name,
        lap: formatter.meanLap(best.average),
        day: formatter.day(best.session.day),
        laps: best.clean,
      }),
    }
  )
}

/** The average of the clean laps, because laps through the pit lane would distort it. */
export const averageLap = ofSessions((records, formatter, scope) => {
  const { say, lap, day } = formatter
  const compared = comparedFigure(records, formatter, scope)
  if (compared) return compared
  const quickestOfAll = scope.nuances.has('bestAverage') && bestAverage(records, formatter, scope)
  if (quickestOfAll) return quickestOfAll
  const timed = scope.sessions.filter(isTimed)
  const [latest] = timed
  const sessions = timed
    .filter(({ trackId }) => trackId === latest?.trackId)
    .slice(0, recentSessions)
  const read = sessions.flatMap(({ id }) => readLaps(records.lapsOf(id)) ?? [])
  const laps = read.reduce((sum, { clean }) => sum + clean, 0)
  if (!latest) {
    const known = noTimes(records, formatter, scope)
    // the best lap of a recording is no average
    return 'facts' in known ? { ...noLaps(scope, formatter), facts: [known.head] } : known
  }
  if (!laps) return noLaps(scope, formatter)
  const average = read.reduce((sum, one) => sum + one.average * one.clean, 0) / laps
  const best = quickest(sessions)!
  const where = whereText(scope, formatter)
  return {
    head: say(texts.average, {
      where: scope.place ? where : [latest.track.name, scope.name].filter(Boolean).join(', '),
      lap: formatter.meanLap(average),
      laps,
    }),
    facts: [
      say(texts.bestOfThese, { lap: lap(best.bestLapTime), day: day(best.day) }),
      everBest(records, best, formatter),
    ],
  }
})

/** As shares of the lap time, for the standard deviation of the clean laps. */
const veryEven = 0.004
const even = 0.009
/** Smaller changes of the pace mean nothing. */
const noticeable = 0.003

/** How even the laps of a session were, and whether the rider got slower towards the end. */
export const evenness = ofSessions((records, formatter, scope) => {
  const { say, seconds, list, lap, meanLap } = formatter
  const compared = comparedFigure(records, formatter, scope)
  if (compared) return compared
  const found = sessionOfLaps(records, scope)
  const read = found && readLaps(found.laps)
  if (!found || !read) return noLaps(scope, formatter)
  const where = sessionName(found.session, formatter)
  if (read.clean < 3) return { head: say(texts.fewLaps, { where }) }
  const { fade, variation, spread, clean, average, slow } = read
  const isFading = !!fade && fade.gap > average * noticeable
  const isEnd =
    scope.said.has('fading') ||
    scope.said.has('end') ||
    scope.said.has('slow') ||
    scope.said.has('lose')
  const evenText =
    variation < veryEven ? texts.veryEven : variation < even ? texts.even : texts.uneven
  const evenLine = say(evenText, { laps: clean, spread: seconds(spread) })
  const fadeLine = isFading
    ? say(texts.faded, { gap: seconds(fade.gap), number: fade.from })
    : fade && say(texts.steady)
  return {
    head: isEnd ? (fadeLine ?? say(texts.fewLaps, { where })) : evenLine,
    facts: [
      isEnd ? evenLine : isFading ? fadeLine : fade && say(texts.keptUp),
      say(texts.average, { where, lap: meanLap(average), laps: clean }),
      slow.length > 0 &&
        say(texts.slowLaps, {
          laps: list(slow.map(({ lapNumber, time }) => `${lapNumber} (${lap(time)})`)),
        }),
    ],
  }
})

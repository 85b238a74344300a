/** Answers about single laps: the best, the slowest, the fifth, and how even they were. */

import type { LapTime, Session } from '@/contract/sessions'
import { bestText, weatherWord, words } from './answerParts'
import { type FigureAnswering, ofSessions, whereText } from './figureAnswers'
import { equipmentOf } from './equipment'
import { figureTexts } from './figureTexts'
import { plainly, type Formatter } from '../formatter'
import { lapTexts as texts } from './lapTexts'
import { noTimes } from './noTimes'
import type { RiderRecords } from '../riderRecords'
import type { Scope } from '../questions/scope'
import {
  byPace,
  groupsOf,
  isTimed,
  lagOf,
  quickest,
  readLaps,
  type TimedSession,
} from './sessionFigures'
import { comparedFigure } from './comparedFigures'
import { compareToBest } from './sessionAnswers'
import { sessionsAt } from './trackAnswers'

/** The lap's number, what it was ridden on, and the weather. */
function lapFacts(
  records: RiderRecords,
  session: TimedSession,
  formatter: Formatter,
  said?: Scope['said'],
) {
  // Entries that don't apply stay in the list as false or undefined. Without said, as toTarget
  // calls it, the hour is left out.
  const { say, list, temperature } = formatter
  const { bike, setup, tires } = equipmentOf(records, session)
  const laps = records.lapsOf(session.id)
  // A session can have a best time and no single laps. Then there is no lap number to tell, and
  // that fact drops out.
  const best = readLaps(laps)?.best
  const things = [bike, setup, ...tires].flatMap((thing) => thing ?? [])
  return [
    (said?.has('clock') || (said?.has('session') && said.has('day'))) &&
      say(texts.at, { hour: records.clocks().timeOf(session) }),
    best && say(texts.numberOf, { number: best.lapNumber, laps: laps.length }),
    things.length > 0 && say(texts.riddenOn, { things: list(things) }),
    session.airTemperature !== null &&
      say(texts.air, {
        air: temperature(session.airTemperature),
        weather: weatherWord(session, formatter),
      }),
  ]
}

/** "Which lap was it?" and "in which session?" want that in the first line. */
function whichText(
  records: RiderRecords,
  session: TimedSession,
  { say, lap, day }: Formatter,
  { said, nuances }: Scope,
) {
  // Gives undefined when neither question was asked, and the callers then fall back to their usual
  // first line with "??". A question for the lap number also ends there if no single laps are
  // stored, unless it asks for the session as well.
  const laps = records.lapsOf(session.id)
  const best = readLaps(laps)?.best
  const told = {
    lap: lap(session.bestLapTime),
    where: `${session.track.name}, ${day(session.day)}`,
  }
  if (nuances.has('whichLap') && best)
    return say(texts.onLap, { ...told, number: best.lapNumber, laps: laps.length })
  return said.has('which') && said.has('session')
    ? say(texts.inSession, { ...told, hour: records.clocks().timeOf(session) })
    : undefined
}

/** The rider's best at the track, where an event or a session had a slower one. */
function everBest(
  records: RiderRecords,
  { id, trackId, isWet, bestLapTime }: TimedSession,
  { say, lap, day }: Formatter,
) {
  // Compares only sessions in the same weather, since a dry lap would make every wet one look
  // slow. An equal time is not told, because the best has to be strictly quicker.
  const best = quickest(sessionsAt(records, trackId).filter((one) => one.isWet === isWet))
  return (
    best &&
    best.id !== id &&
    best.bestLapTime < bestLapTime &&
    say(texts.bestHere, { lap: lap(best.bestLapTime), day: day(best.day) })
  )
}

function bestOfSession(
  records: RiderRecords,
  session: TimedSession,
  formatter: Formatter,
  scope: Scope,
) {
  const { say, lap } = formatter
  // Only sessions at this track in the same weather are rivals. Being the best is mentioned only
  // if there is more than one of them, as it says nothing about a single session.
  const rivals = sessionsAt(records, session.trackId).filter(({ isWet }) => isWet === session.isWet)
  const best = quickest(rivals)
  // Whoever asks for the best gets no table of all laps. Other questions about the session do.
  const isOfBest = (['best', 'record', 'fast', 'count'] as const).some((one) => scope.said.has(one))
  return {
    head:
      whichText(records, session, formatter, scope) ??
      say(texts.bestOfSession, {
        where: whereText(scope, formatter),
        lap: lap(session.bestLapTime),
      }),
    facts: [
      ...lapFacts(records, session, formatter, scope.said),
      best?.id === session.id
        ? rivals.length > 1 && say(texts.isBestHere)
        : everBest(records, session, formatter),
    ],
    rows: isOfBest
      ? []
      : [
          [say(texts.lap), say(texts.time)],
          ...records.lapsOf(session.id).map((one) => [String(one.lapNumber), lap(one.time)]),
        ],
  }
}

/**
 * Naming both kinds of weather, or neither, lets every session through. Only "wet" keeps the wet
 * ones, only "dry" the dry ones.
 */
const isInWeather =
  ({ said }: Scope) =>
  ({ isWet }: Session) =>
    said.has('wet') === said.has('dry') || isWet === said.has('wet')

/** The best lap at each track, the most ridden track first. */
export const bestLap: FigureAnswering = ofSessions((records, formatter, scope) => {
  const { say, lap, day, list } = formatter
  // "did I ever get under 2:07 here"
  if (scope.laps.timeMs !== undefined) return toTarget(records, formatter, scope)
  // byPace puts the quickest session first, so each group starts with the best at its track. The
  // groups are then ordered by size: with five timed sessions at one track and two at another, the
  // answer is about the first, even if laps are shorter at the second.
  const tracks = [...groupsOf(byPace(scope.sessions), ({ trackId }) => trackId).values()].sort(
    (one, other) => other.length - one.length,
  )
  const best = tracks[0]?.[0]
  if (!best) return noTimes(records, formatter, scope)
  const isOneDay = scope.sessions.every((one) => one.day === best.day)
  // Looks once more with the recordings included, at the same track only.
  const recorded = quickest(
    scope.withRecordings().sessions.filter(({ trackId }) => trackId === best.trackId),
  )
  // A quicker recorded lap replaces the whole answer. Questions about a part or about one session
  // are exempt and go on with the sessions in scope.
  const isBeaten = !!recorded && recorded.bestLapTime < best.bestLapTime
  if (isBeaten && !scope.part && scope.category !== 'session')
    return {
      head: say(texts.recordedOnly, {
        where: scope.name || best.track.name,
        lap: lap(recorded.bestLapTime),
        day: day(recorded.day),
      }),
    }
  // Only a session question whose sessions all fall on one day gets the detailed answer. With
  // several days it goes on to the answer by track.
  if (scope.category === 'session' && isOneDay) {
    // "my best here" is about the track, not about this session
    const isOfTrack =
      scope.sessions.length === 1 &&
      !scope.nuances.has('whichLap') &&
      !scope.nuances.has('backThere') &&
      (scope.said.has('here') || scope.said.has('track'))
    // Calls itself with all sessions of the track in the weather asked about. The category has to
    // change to "track" here, or this branch would be entered again without end.
    return isOfTrack
      ? bestLap(records, formatter, {
          ...scope,
          category: 'track',
          name: best.track.name,
          sessions: sessionsAt(records, best.trackId).filter(isInWeather(scope)),
        })
      : bestOfSession(records, best, formatter, scope)
  }
  // A group exists only because a session opened it, so its first entry is always there.
  const rows = tracks.map(([first]) => [
    plainly(first!.track.name),
    lap(first!.bestLapTime),
    day(first!.day),
  ])
  // With a single track the table would only repeat the first line.
  const table =
    rows.length > 1 ? [[words.track, words.best, words.day].map((word) => say(word)), ...rows] : []
  if (scope.said.has('each') && tracks.length > 1) {
    const bests = tracks.map(([one]) => `${one!.track.name} ${lap(one!.bestLapTime)}`)
    return { head: say(texts.bestOfEach, { laps: list(bests) }), rows: table }
  }
  const named = whereText(scope, formatter)
  // If no place was asked about, the track is put in front, because the code chose it and the
  // rider has to learn which one is meant.
  const where = scope.place ? named : [best.track.name, scope.name].filter(Boolean).join(', ')
  // If the place text already contains the day, the text without a date is used, so that it isn't
  // told twice.
  const isDated = where.includes(day(best.day))
  return {
    head:
      whichText(records, best, formatter, scope) ??
      say(isDated ? texts.bestOfSession : texts.best, {
        where,
        lap: lap(best.bestLapTime),
        day: day(best.day),
      }),
    facts: [
      ...lapFacts(records, best, formatter, scope.said),
      scope.category === 'event' && everBest(records, best, formatter),
    ],
    rows: table,
  }
})

/** The session whose single laps a question means: the latest with laps. */
function sessionOfLaps(records: RiderRecords, { sessions }: Scope) {
  // Sessions come latest first, so the first one with laps is the one wanted. The limit of 20
  // bounds how many are read when a rider enters best times only.
  for (const session of sessions.filter(isTimed).slice(0, 20)) {
    const laps = records.lapsOf(session.id)
    if (laps.length) return { session, laps }
  }
  return undefined
}

const sessionName = ({ track, day }: Session, formatter: Formatter) =>
  `${track.name}, ${formatter.day(day)}`

/**
 * For sessions that may well have a best time but no single laps. Where even the times are
 * missing, the callers answer with noTimes instead.
 */
const noLaps = (scope: Scope, formatter: Formatter) => ({
  head: formatter.say(figureTexts.noSingleLaps, { where: whereText(scope, formatter) }),
  next: formatter.say(figureTexts.enterSession),
})

/** Of several sessions: that of the quickest one, or the best lap of the next. */
function secondBestOf(records: RiderRecords, formatter: Formatter, scope: Scope) {
  const { say, lap, day } = formatter
  // laps of different tracks can't be compared
  const [there = []] = [
    ...groupsOf(byPace(scope.sessions), ({ trackId }) => trackId).values(),
  ].sort((one, other) => other.length - one.length)
  const [best, next] = there
  // With fewer than two timed sessions at the track there is nothing to compare. singleLap then
  // looks for the second best lap within one session.
  if (!best || !next) return undefined
  // Skips the quickest lap of the best session and takes the one behind it.
  const [, own] = records
    .lapsOf(best.id)
    .map(({ time }) => time)
    .sort((one, other) => one - other)
  // The second best lap of all is either the runner-up of the best session or the best of the next
  // one. With laps of 100.0 and 100.8 in the best session and 101.2 in the next, it is 100.8 on
  // the day of the best. Had the next one 100.5, that would win. Without stored laps the next
  // session is taken.
  const isOwn = own !== undefined && own <= next.bestLapTime
  return {
    head: say(texts.secondOfAll, {
      where: scope.place ? whereText(scope, formatter) : best.track.name,
      lap: lap(isOwn ? own : next.bestLapTime),
      day: day(isOwn ? best.day : next.day),
    }),
    facts: [bestText(best, formatter)],
  }
}

/** The session that was furthest from the rider's own best at its track. */
function worstSession(formatter: Formatter, { sessions }: Scope) {
  const { say, lap, seconds, day } = formatter
  // The lag is a share of the best time and not a number of seconds, so sessions at short and long
  // tracks can be ranked together. A missing lag counts as zero.
  const lags = lagOf(sessions)
  const [worst] = sessions
    .filter(isTimed)
    .toSorted((one, other) => (lags.get(other.id) ?? 0) - (lags.get(one.id) ?? 0))
  const lag = worst && lags.get(worst.id)
  // A lag of zero means that no session was behind the best. The result is then undefined, and
  // singleLap goes on with single laps. The gap is worked back from the share: 102 seconds with a
  // lag of 0.02 give 102 - 102 / 1.02, which is 2 seconds.
  return lag
    ? {
        head: say(texts.worstSession, {
          where: `${worst.track.name}, ${day(worst.day)}`,
          lap: lap(worst.bestLapTime),
          gap: seconds(worst.bestLapTime - worst.bestLapTime / (1 + lag)),
        }),
      }
    : undefined
}

/** One lap of a session: the fifth, the last, the slowest or the second best. */
export const singleLap = ofSessions((records, formatter, scope) => {
  const { say, lap, seconds } = formatter
  // A lap number in the question outranks "second best", here and in the choice further down.
  const isSecond = scope.said.has('secondBest') && scope.laps.number === undefined
  const ofAll = isSecond && secondBestOf(records, formatter, scope)
  if (ofAll) return ofAll
  const worst =
    scope.nuances.has('worstSession') && scope.sessions.length > 1 && worstSession(formatter, scope)
  if (worst) return worst
  const found = sessionOfLaps(records, scope)
  if (!found) return noLaps(scope, formatter)
  const { session, laps } = found
  const where = sessionName(session, formatter)
  // Has to be a copy, because the last lap is read from the original order of laps.
  const sorted = laps.toSorted((one, other) => one.time - other.time)
  const [best, second] = sorted
  const { said } = scope
  const { number } = scope.laps
  // The order decides when several things were said: the number first, then second best, then
  // last, and otherwise the slowest. "Last" together with "sessionBefore" is not taken as the last
  // lap.
  const [meant, text]: [LapTime | undefined, typeof texts.nth] =
    number !== undefined
      ? [laps.find(({ lapNumber }) => lapNumber === number), texts.nth]
      : said.has('secondBest')
        ? [second, texts.second]
        : said.has('lastLap') || (said.has('last') && !scope.nuances.has('sessionBefore'))
          ? [laps.at(-1), texts.last]
          : [sorted.at(-1), texts.slowest]
  // Happens for a number that the session doesn't have, or for the second best of a single lap,
  // hence the 2. The last and the slowest exist whenever there are laps, and sessionOfLaps returns
  // no session without them.
  if (!meant) return { head: say(texts.noNth, { where, number: number ?? 2, laps: laps.length }) }
  // The slowest lap within four percent of the best. With laps of 100, 103 and 130 seconds the
  // limit is 104, so it is the one of 103. The best lap itself always qualifies.
  const clean = sorted.findLast(({ time }) => time <= best!.time * 1.04)
  const told = say(text, { where, number: meant.lapNumber, lap: lap(meant.time) })
  // Is false when the lap in question is the best one, and a question of "how much" then gets the
  // lap itself as its first line.
  const gap =
    best !== meant &&
    say(texts.toBest, {
      lap: lap(best!.time),
      number: best!.lapNumber,
      gap: seconds(meant.time - best!.time),
    })
  // Told only next to a slowest lap that lies beyond the limit. Otherwise both would be the same
  // lap.
  const cleanText =
    text === texts.slowest &&
    clean !== meant &&
    clean &&
    say(texts.slowestClean, { lap: lap(clean.time), number: clean.lapNumber })
  // "by how much?"
  return said.has('howMuch') && gap
    ? { head: gap, facts: [told, cleanText] }
    : { head: told, facts: [cleanText, gap] }
})

/** What is asked about another rider: no record tells it, only how far his named time is away. */
export const otherRider = ofSessions((records, formatter, scope) => {
  const { say, lap, day } = formatter
  if (scope.laps.timeMs !== undefined) return toTarget(records, formatter, scope)
  // Only with a place, since the quickest session of several tracks would just be the one at the
  // shortest.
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

/** Only the laps of this many latest sessions are read for an average. */
const recentSessions = 20

/** The session with the quickest average: asked "here", of all sessions at the track. */
function bestAverage(records: RiderRecords, formatter: Formatter, scope: Scope) {
  const { category, place, said, sessions } = scope
  const isOfTrack = category === 'session' && !!place?.id && said.has('here')
  const all = isOfTrack ? sessionsAt(records, place.id!) : sessions.filter(isTimed)
  // Averages of different tracks can't be compared, so only the track of the first session counts.
  const there = all.filter(({ trackId }) => trackId === all[0]?.trackId)
  const [best] = there
    .flatMap((session) => {
      // Sessions without any clean lap have no average to rank and drop out. If none is left, the
      // result is undefined and averageLap works out the usual average.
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
  // A comparison takes precedence, and the best average comes next. The usual average is worked
  // out only if both have nothing to say.
  const compared = comparedFigure(records, formatter, scope)
  if (compared) return compared
  const quickestOfAll = scope.nuances.has('bestAverage') && bestAverage(records, formatter, scope)
  if (quickestOfAll) return quickestOfAll
  const timed = scope.sessions.filter(isTimed)
  const [latest] = timed
  // Keeps to the track of the latest session, because an average over different tracks would mean
  // nothing.
  const sessions = timed
    .filter(({ trackId }) => trackId === latest?.trackId)
    .slice(0, recentSessions)
  const read = sessions.flatMap(({ id }) => readLaps(records.lapsOf(id)) ?? [])
  const laps = read.reduce((sum, { clean }) => sum + clean, 0)
  // Two different gaps in the records: no timed session at all, or times without any clean lap.
  // The second check also prevents a division by zero below.
  if (!latest) return noTimes(records, formatter, scope)
  if (!laps) return noLaps(scope, formatter)
  // Each session counts by its number of clean laps. Ten laps at 100 seconds and five at 103 make
  // 1515 / 15 = 101, where the plain mean of both averages would be 101.5.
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
/**
 * Both limits are exclusive. At an average of 100 seconds a deviation below 0.4 is very even, from
 * 0.4 to just below 0.9 it is even, and from 0.9 on uneven.
 */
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
  // One or two clean laps are too few to say how even they were.
  if (read.clean < 3) return { head: say(texts.fewLaps, { where }) }
  const { fade, variation, spread, clean, average, slow } = read
  // At an average of 100 seconds the gap has to be more than 0.3 seconds to count as getting
  // slower.
  const isFading = !!fade && fade.gap > average * noticeable
  // Tells whether the question is about the pace towards the end. It decides which of the two
  // lines comes first and which becomes a fact.
  const isEnd =
    scope.said.has('fading') ||
    scope.said.has('end') ||
    scope.said.has('slow') ||
    scope.said.has('lose')
  const evenText =
    variation < veryEven ? texts.veryEven : variation < even ? texts.even : texts.uneven
  const evenLine = say(evenText, { laps: clean, spread: seconds(spread) })
  // Has three outcomes: slower, steady, or nothing at all if readLaps found no fade to judge. In
  // the last case a question about the end is answered with "few laps".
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

/** Without a target, what is missing is meant to the rider's own best. */
const toOwnBest: FigureAnswering = (records, formatter, scope) => {
  // The first timed session is the latest one, and it is compared with the rider's best.
  const latest = scope.sessions.find(isTimed)
  return latest
    ? compareToBest(records, formatter, { id: latest.id, corners: [], text: '' })
    : noTimes(records, formatter, scope)
}

/**
 * How much is missing to a lap time. Without a track, the time itself tells where it can be meant:
 * where the rider's best lap is closest to it.
 */
export const toTarget: FigureAnswering = ofSessions(async (records, formatter, scope) => {
  const { say, lap, seconds } = formatter
  const { sessions, place } = scope
  const target = scope.laps.timeMs
  if (target === undefined) return toOwnBest(records, formatter, scope)
  // Drops only full zeros, with a point or a comma: "2:07.000" becomes "2:07", while "2:07.500"
  // stays.
  const goal = lap(target).replace(/[.,]000$/, '')
  const bests = [...groupsOf(byPace(sessions), ({ trackId }) => trackId).values()].map(
    ([one]) => one!,
  )
  // For a target of 127 seconds, a track with a best of 126.5 is chosen over one with 98, as it is
  // half a second away and not 29.
  const [best] = bests.sort(
    (one, other) => Math.abs(one.bestLapTime - target) - Math.abs(other.bestLapTime - target),
  )
  if (!best) return noTimes(records, formatter, scope)
  if (scope.nuances.has('many') && !scope.said.has('best')) {
    // A session whose best is not below the target can't hold a lap that is, so its laps needn't
    // be read.
    const quick = byPace(sessions).filter(
      ({ trackId, bestLapTime }) => trackId === best.trackId && bestLapTime < target,
    )
    // The sessions found also contain slower laps, so each lap is checked again. One exactly on
    // the target doesn't count.
    const laps = (await records.lapsOfAll(quick)).filter(({ time }) => time < target).length
    const where = place ? whereText(scope, formatter) : best.track.name
    return { head: say(texts.countBelow, { where, laps, target: goal }) }
  }
  // Meeting the target exactly gives a gap of zero and counts as missing, in line with the strict
  // "below" used for the count and for the first time. A best of 128.2 misses 127 by 1.2 seconds.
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
  // Is undefined if no session was below the target, and the fact is then left out.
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

/** More of them than five would fill the screen of a phone. */
const mostShown = 5

/** "My top three laps". */
export const topLaps = ofSessions((records, formatter, scope) => {
  const { say, lap, day, list } = formatter
  // The track of the latest timed session is the one meant, since laps of several tracks can't
  // share one ranking.
  const track = scope.sessions.find(isTimed)?.trackId
  // Cut after sorting by pace, so these are the quickest sessions and not the latest. A session
  // further back has a best no quicker than any of these. Those without single laps take up a
  // place but add nothing.
  const laps = byPace(scope.sessions.filter(({ trackId }) => trackId === track))
    .slice(0, recentSessions)
    .flatMap((session) => records.lapsOf(session.id).map((one) => ({ ...one, session })))
    .toSorted((one, other) => one.time - other.time)
    .slice(0, mostShown)
  // Is also undefined when the sessions have times but no single laps.
  const [best] = laps
  if (!best) return noTimes(records, formatter, scope)
  const where = scope.place ? whereText(scope, formatter) : best.session.track.name
  // The first line names three laps, and the table shows up to five with their number and day.
  return {
    head: say(texts.top, { where, laps: list(laps.slice(0, 3).map(({ time }) => lap(time))) }),
    rows: [
      [words.best, texts.lap, words.day].map((word) => say(word)),
      ...laps.map(({ time, lapNumber, session }) => [
        lap(time),
        String(lapNumber),
        day(session.day),
      ]),
    ],
  }
})

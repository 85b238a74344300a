/** Answers about one lap of a session: the fifth, the last, the slowest or the second best. */

import type { LapTime, Session } from '@/contract/sessions'
import type { Answer } from '../answer'
import { bestText } from './answerParts'
import { ofSessions, whereText, withRides } from './figureAnswers'
import { figureTexts } from './figureTexts'
import type { Formatter } from '../formatter'
import { lastLapRecorded } from './lastLap'
import { lapTexts as texts } from './lapTexts'
import { whenRidden } from './partOfDay'
import type { Scope } from '../questions/scope'
import type { RiderRecords } from '../riderRecords'
import { byPace, groupsOf, isTimed, quickest } from './sessionFigures'
import { worstSession } from './worstSession'

const mostRead = 20
/** Slower laps, as a share of the best one, had traffic or went through the pit lane. */
const cleanShare = 1.04

/** The latest sessions with single laps. */
export const sessionsWithLaps = (records: RiderRecords, { sessions }: Scope) =>
  sessions
    .filter(isTimed)
    .slice(0, mostRead)
    .map((session) => ({ session, laps: records.lapsOf(session.id) }))
    .filter(({ laps }) => laps.length > 0)

/** The session whose single laps a question means: the latest with laps. */
const sessionOfLaps = (records: RiderRecords, scope: Scope) => sessionsWithLaps(records, scope)[0]

/** Of several sessions at a track, that with the slowest lap. */
function sessionOfSlowest(records: RiderRecords, scope: Scope) {
  const all = sessionsWithLaps(records, scope)
  const slowestOf = ({ laps }: (typeof all)[number]) => Math.max(...laps.map(({ time }) => time))
  const [latest] = all
  return all
    .filter(({ session }) => session.trackId === latest?.session.trackId)
    .toSorted((one, other) => slowestOf(other) - slowestOf(one))[0]
}

export const sessionName = (records: RiderRecords, session: Session, formatter: Formatter) =>
  `${session.track.name}, ${whenRidden(records, session, formatter)}`

export const noLaps = (scope: Scope, formatter: Formatter) => ({
  head: formatter.say(figureTexts.noSingleLaps, { where: whereText(scope, formatter) }),
  facts: [bestText(quickest(scope.sessions), formatter)],
  next: formatter.say(figureTexts.enterSession),
})

/** Of several sessions: that of the quickest one, or the best lap of the next. */
function secondBestOf(records: RiderRecords, formatter: Formatter, scope: Scope) {
  const { say, lap, day } = formatter
  // laps of different tracks can't be compared
  const [there = []] = [
    ...groupsOf(byPace(scope.sessions), ({ trackId }) => trackId).values(),
  ].sort((one, other) => other.length - one.length)
  const [best, ...others] = there
  const isForDay = scope.said.has('day')
  const next = others.find(({ day: one }) => !isForDay || one !== best?.day)
  if (!best || !next) return undefined
  const withGap = (told: string, time: number) => {
    const gap = formatter.seconds(time - best.bestLapTime)
    return scope.said.has('compare')
      ? say(texts.behindBest, { told: told.replace(/\.$/, ''), gap })
      : told
  }
  if (isForDay || scope.said.has('session')) {
    const told = say(isForDay ? texts.secondDay : texts.secondSession, {
      where: next.track.name,
      lap: lap(next.bestLapTime),
      day: day(next.day),
    })
    return { head: withGap(told, next.bestLapTime), facts: [bestText(best, formatter)] }
  }
  const [, own] = records
    .lapsOf(best.id)
    .map(({ time }) => time)
    .sort((one, other) => one - other)
  const isOwn = own !== undefined && own <= next.bestLapTime
  const time = isOwn ? own : next.bestLapTime
  const told = say(texts.secondOfAll, {
    where: scope.place ? whereText(scope, formatter) : best.track.name,
    lap: lap(time),
    day: day(isOwn ? best.day : next.day),
  })
  return { head: withGap(told, time), facts: [bestText(best, formatter)] }
}

const gapText = (
  { say, lap, seconds }: Formatter,
  where: string,
  [quick, slow]: [LapTime, LapTime],
) =>
  say(texts.twoLaps, {
    where,
    number: quick.lapNumber,
    lap: lap(quick.time),
    gap: seconds(slow.time - quick.time),
    other: slow.lapNumber,
    past: lap(slow.time),
  })

/** "The difference between laps 3 and 5", "was the first or the last lap slower?": the quicker one first. */
function twoLaps(
  formatter: Formatter,
  { laps, where }: { laps: LapTime[]; where: string },
  scope: Scope,
) {
  const last = scope.said.has('lastLap') ? [laps.at(-1)?.lapNumber] : []
  const numbers = [...scope.laps.numbers, ...last]
  const [quick, slow] = laps
    .filter(({ lapNumber }) => numbers.includes(lapNumber))
    .toSorted((one, other) => one.time - other.time)
  return quick && slow ? { head: gapText(formatter, where, [quick, slow]) } : undefined
}

const outLap =
  /\b(out( (and|or|und|oder|i|y|o) in)? ?laps?|(aus(fahr)?|einroll|einfuhrungs)runden?|wyjazdow\w*|startow(e|ego)|(vueltas?|las?) de (salida|boxes))\b/
const inLap =
  /\b(in( (and|or|und|oder|i|y|o) out)? ?laps?|(ein(fahr)?|ausroll|ausfuhrungs)runden?|ein (und|oder) aus\w*runden?|zjazdow\w*|(vueltas?|las?) de (entrada|boxes))\b/

/** "Leave out the in and out laps" */
export const leavesOutPits = (text: string) => outLap.test(text) || inLap.test(text)

/** All laps but those through the pit lane that a question leaves out. */
export const lapsWithoutPits = (laps: LapTime[], text: string) =>
  laps.slice(outLap.test(text) ? 1 : 0, inLap.test(text) ? -1 : laps.length)

/** The slowest lap of a session "without the out lap", which is its first one. */
export const slowestWithoutPits = (text: string) =>
  ofSessions((records, formatter, scope) => {
    const found = sessionOfLaps(records, scope)
    if (!found) return noLaps(scope, formatter)
    const sorted = lapsWithoutPits(found.laps, text).toSorted((one, other) => one.time - other.time)
    const [best, slowest] = [sorted[0], sorted.at(-1)]
    if (!best || !slowest) return noLaps(scope, formatter)
    const { say, lap, seconds } = formatter
    const where = sessionName(records, found.session, formatter)
    const told = say(texts.slowest, {
      where,
      number: slowest.lapNumber,
      lap: lap(slowest.time),
    })
    const clean = sorted.findLast(({ time }) => time <= best.time * cleanShare)!
    return {
      head:
        best === slowest
          ? told
          : say(texts.behindBest, { told, gap: seconds(slowest.time - best.time) }),
      facts: [
        clean !== slowest &&
          say(texts.slowestClean, { lap: lap(clean.time), number: clean.lapNumber }),
      ],
    }
  })

/** The quickest and the slowest lap of a session, and the gap between them. */
const spread = (isClean: boolean) =>
  ofSessions((records, formatter, scope) => {
    const found = sessionOfLaps(records, scope)
    if (!found) return noLaps(scope, formatter)
    const { say, lap } = formatter
    const { session, laps } = found
    const sorted = laps.toSorted((one, other) => one.time - other.time)
    const [best, slowest] = [sorted[0]!, sorted.at(-1)!] // a session without laps isn't found
    const clean = sorted.findLast(({ time }) => time <= best.time * cleanShare)!
    const where = sessionName(records, session, formatter)
    if (isClean && clean !== best) return { head: gapText(formatter, where, [best, clean]) }
    if (best === slowest)
      return { head: say(texts.nth, { where, number: best.lapNumber, lap: lap(best.time) }) }
    return {
      head: gapText(formatter, where, [best, slowest]),
      facts: [
        clean !== slowest &&
          clean !== best &&
          say(texts.slowestClean, { lap: lap(clean.time), number: clean.lapNumber }),
      ],
    }
  })

export const lapSpread = spread(false)
export const cleanLapSpread = spread(true)

/** "My slowest lap last time" */
const isOfSlow = ({ said }: Scope) => said.has('worst') || said.has('slow')

/** The lap of a session that a question means, and how it is told. */
function lapMeant(laps: LapTime[], scope: Scope): [LapTime | undefined, typeof texts.nth] {
  const { said, nuances } = scope
  const { number } = scope.laps
  const sorted = laps.toSorted((one, other) => one.time - other.time)
  if (number !== undefined) return [laps.find(({ lapNumber }) => lapNumber === number), texts.nth]
  if (said.has('secondBest')) return [sorted[1], texts.second]
  const isLast = said.has('last') && !isOfSlow(scope) && !nuances.has('sessionBefore')
  return said.has('lastLap') || isLast ? [laps.at(-1), texts.last] : [sorted.at(-1), texts.slowest]
}

/** The lap that a question means, with its session, and whether it was too slow to be a clean one. */
export function lapAsked(records: RiderRecords, scope: Scope) {
  const isOfOne = scope.laps.number !== undefined || !isOfSlow(scope)
  const found = isOfOne ? sessionOfLaps(records, scope) : sessionOfSlowest(records, scope)
  const lap = found && lapMeant(found.laps, scope)[0]
  return lap && found
    ? {
        ...found,
        lap,
        isSlow: lap.time > cleanShare * Math.min(...found.laps.map(({ time }) => time)),
      }
    : undefined
}

/** The gap between the laps that two questions mean, if they are two of the same session. */
export function lapsApart(
  records: RiderRecords,
  formatter: Formatter,
  asked: { scope: Scope; isOfBest: boolean }[],
): Answer | undefined {
  const [found, other] = asked.map(({ scope }) => sessionOfLaps(records, scope))
  if (!found || found.session.id !== other?.session.id) return undefined
  const sorted = found.laps.toSorted((one, another) => one.time - another.time)
  const meant = asked.map(({ scope, isOfBest }) =>
    isOfBest ? sorted[0] : lapMeant(found.laps, scope)[0],
  )
  const [quick, slow] = sorted.filter((one) => meant.includes(one))
  return quick && slow && quick !== slow
    ? { head: gapText(formatter, sessionName(records, found.session, formatter), [quick, slow]) }
    : undefined
}

/** One lap of a session: the fifth, the last, the slowest or the second best. */
export const singleLap = ofSessions(async (records, formatter, scope) => {
  const { say, lap, seconds } = formatter
  const isSecond = scope.said.has('secondBest') && scope.laps.number === undefined
  const ofAll = isSecond && secondBestOf(records, formatter, withRides(records, formatter, scope))
  if (ofAll) return ofAll
  const isOfDay =
    (scope.said.has('day') || scope.said.has('when')) &&
    scope.category !== 'session' &&
    !scope.said.has('lap')
  const worst =
    (scope.nuances.has('worstSession') || isOfDay) &&
    scope.sessions.length > 1 &&
    worstSession(records, formatter, withRides(records, formatter, scope).sessions)
  if (worst) return worst
  const isOfOne = scope.laps.number !== undefined || !isOfSlow(scope)
  const found = isOfOne ? sessionOfLaps(records, scope) : sessionOfSlowest(records, scope)
  if (!found) return noLaps(scope, formatter)
  const { session, laps } = found
  const isOfLast = lapMeant(laps, scope)[1] === texts.last && scope.laps.numbers.length === 0
  const recorded = isOfLast ? await lastLapRecorded(records, formatter, scope) : undefined
  if (recorded) return recorded
  const where = sessionName(records, session, formatter)
  const compared = twoLaps(formatter, { laps, where }, scope)
  if (compared) return compared
  const sorted = laps.toSorted((one, other) => one.time - other.time)
  const [best] = sorted
  const { number } = scope.laps
  const [meant, text] = lapMeant(laps, scope)
  if (!meant) return { head: say(texts.noNth, { where, number: number ?? 2, laps: laps.length }) }
  const clean = sorted.findLast(({ time }) => time <= best!.time * cleanShare)
  const told = say(text, { where, number: meant.lapNumber, lap: lap(meant.time) })
  const ofBest =
    best !== meant &&
    say(texts.toBest, {
      lap: lap(best!.time),
      number: best!.lapNumber,
    })
  const cleanText =
    text === texts.slowest &&
    clean !== meant &&
    clean &&
    say(texts.slowestClean, { lap: lap(clean.time), number: clean.lapNumber })
  // "by how much?" and "why so slow?" ask for the gap
  const gap = seconds(meant.time - best!.time)
  // another session may have a quicker lap, which is the rider's best
  const isBestThere = !scope.sessions.some(
    (one) => one.trackId === session.trackId && isTimed(one) && one.bestLapTime < best!.time,
  )
  const behind = isBestThere ? texts.behindBest : texts.behindItsBest
  return {
    head: best === meant ? told : say(behind, { told, gap }),
    facts: [cleanText, ofBest],
  }
})

import type { Session } from '@/contract/sessions'
import { changedSettings, complaintIn, remedyFor, symptomIn } from './handling'
import { circumstances, rivals, toDry } from './circumstances'
import type { RiderNote } from '../riderNotes'
import type { RiderRecords } from '../riderRecords'
import { whenRidden, withPart } from './partOfDay'
import {
  bandOf,
  clearest,
  closest,
  isTimed,
  lagOf,
  quickest,
  readLaps,
  type TimedSession,
} from './sessionFigures'
import { notesOn } from './setupAnswers'
import { plainly, type Formatter } from '../formatter'
import { ridden } from './amountAnswers'
import { nextSession } from './calendarAnswers'
import { evenGoal } from './evenLaps'
import { partTexts } from './figureTexts'
import { notedAbout } from './notedAbout'
import { cornerFacts, keyCorners, notedCorners } from './cornerAnswers'
import { airRows, ridesAt, trackTips } from './trackAnswers'
import { isForTeam } from './rides'
import { sessionOf } from './ridesMeant'
import type { Topic } from '../questions/topics'
import { sessionTexts as texts } from './sessionTexts'
import {
  type Answering,
  type Asked,
  bestText,
  sessionText,
  weatherWord,
  words,
} from './answerParts'

const untimed = (records: RiderRecords, session: Session, formatter: Formatter) => ({
  head: formatter.say(texts.noLaps, naming(records, session, formatter)),
  next: formatter.say(texts.enter),
})

const naming = (records: RiderRecords, session: Session, formatter: Formatter) => ({
  track: session.track.name,
  day: whenRidden(records, session, formatter),
  weather: weatherWord(session, formatter),
})

/** Of English numbers: "1st", "2nd". */
const ordinalEndings: Partial<Record<Intl.LDMLPluralRule, string>> = {
  one: 'st',
  two: 'nd',
  few: 'rd',
}

/** The best lap of a session, and which of the rider's own sessions there it makes it. */
function rankHead(records: RiderRecords, session: TimedSession, formatter: Formatter) {
  const all = rivals(records, session).filter((ride) => !isForTeam(ride))
  const rank = all.findIndex(({ id }) => id === session.id) + 1
  const text = all.length < 2 ? texts.only : rank === 1 ? texts.quickest : texts.ranked
  return formatter.say(text, {
    ...naming(records, session, formatter),
    lap: formatter.lap(session.bestLapTime),
    rank,
    ordinal: ordinalEndings[new Intl.PluralRules('en', { type: 'ordinal' }).select(rank)] ?? 'th',
    count: all.length,
  })
}

/** The gap to the rider's best session here; undefined if this is the best one. */
function toBest(records: RiderRecords, session: TimedSession, formatter: Formatter) {
  const [best] = rivals(records, session)
  if (!best || best.id === session.id) return undefined
  const gap = formatter.seconds(session.bestLapTime - best.bestLapTime)
  return formatter.say(texts.toBest, { session: sessionText(best, formatter), gap })
}

/** On the page of a session, that one; elsewhere the last ride, which may be a recording. */
function rideAskedAbout({ id, scope }: Asked) {
  if (!scope || scope.category === 'session') return id
  const { sessions, whenever } = scope.withRecordings()
  // of a race for the team, no laps are recorded that could be analysed
  const rides = scope.said.has('last') && !scope.past ? whenever : sessions
  return rides.find((ride) => !isForTeam(ride))?.id ?? id
}

/** Wraps an answer about the last ride, wherever it is asked. */
const ofLastRide =
  (answer: Answering): Answering =>
  (records, formatter, asked) =>
    answer(records, formatter, { ...asked, id: rideAskedAbout(asked) })

/**
 * Wraps an answer about a session: "in the qualifying" and "the one before" mean another of its day. Notes are only
 * looked up where they are written, at the sessions that were entered.
 */
const ofSessionMeant =
  (answer: Answering, isOfEntered = false): Answering =>
  (records, formatter, asked) => {
    const { scope } = asked
    if (!scope) return answer(records, formatter, asked)
    const isOfRides = !isOfEntered && scope.category !== 'session'
    const id = isOfRides ? rideAskedAbout(asked) : asked.id
    const { sessions } = isOfRides
      ? withPart(records, records.rides(), { ...scope, ...scope.withRecordings() }, formatter)
      : withPart(records, records.sessions(), scope, formatter)
    // "was it quicker than the one before?" and "was it practice or qualifying?" are still about this one
    const isOfThis =
      (['quicker', 'slower', 'whichKind'] as const).some((one) => scope.nuances.has(one)) ||
      (scope.said.has('compare') && !scope.said.has('best')) ||
      sessions.some((session) => session.id === id)
    return answer(records, formatter, {
      ...asked,
      id: (!isOfThis && sessions.find((ride) => !isForTeam(ride))?.id) || id,
    })
  }

const slowness: Topic[] = ['slow', 'lose', 'faster', 'fast']

export const analyzeLaps = ofSessionMeant(async (records, formatter, { id, corners, scope }) => {
  const { say, meanLap, seconds, gap, list } = formatter
  const session = sessionOf(records, id)
  if (!isTimed(session)) return untimed(records, session, formatter)
  const laps = await records.lapsOfAll([session])
  const read = readLaps(laps)
  const noted = cornerFacts(records, formatter, session.trackId, corners)
  const { best, clean, average, spread, slow, fade } = read ?? {
    best: undefined,
    clean: 0,
    average: 0,
    spread: 0,
    slow: [],
    fade: undefined,
  }
  const lost = fade?.gap ?? 0
  const matters = session.bestLapTime * 0.004
  const next =
    fade && lost > matters
      ? say(texts.doStop, { number: fade.from, gap: seconds(lost) })
      : spread > session.bestLapTime * 0.012
        ? evenGoal(laps, spread, formatter)
        : noted.first === undefined
          ? say(texts.doNote, { track: session.track.name })
          : say(texts.doCorner, { corner: noted.first })
  const isAsked = !!scope?.said.has('why') && slowness.some((topic) => scope.said.has(topic))
  const reasons = isAsked ? circumstances(records, session, formatter) : undefined
  return {
    head: [reasons?.lead, rankHead(records, session, formatter)].filter(Boolean).join(' '),
    facts: [
      ...(reasons?.facts ?? []),
      best && say(texts.bestLap, { number: best.lapNumber }),
      best &&
        say(texts.even, {
          clean,
          average: meanLap(average),
          spread: seconds(spread),
        }),
      slow.length > 0 &&
        best &&
        say(texts.slow, {
          laps: list(slow.map(({ lapNumber, time }) => `${lapNumber} (${gap(time - best.time)})`)),
        }),
      lost > matters && say(texts.faded, { gap: seconds(lost) }),
      // a slow start alone makes nobody quicker at the end
      -lost > matters && fade!.lateGap < 0 && say(texts.grew, { gap: seconds(lost) }),
      toBest(records, session, formatter),
      ...noted.lines.filter((line) => !reasons?.note || !line.includes(plainly(reasons.note))),
    ],
    next,
  }
})

export const compareSessions: Answering = (records, formatter, { id }) => {
  const { say, lap, gap, day, temperature } = formatter
  const session = sessionOf(records, id)
  if (!isTimed(session)) return untimed(records, session, formatter)
  const all = rivals(records, session)
  const shown = all.filter((other, index) => index < 6 || other.id === session.id)
  return {
    head: rankHead(records, session, formatter),
    rows: [
      [words.day, words.best, words.gap, words.air, words.setup].map((word) => say(word)),
      ...shown.map((other) => [
        other.id === session.id ? `**${day(other.day)}**` : day(other.day),
        lap(other.bestLapTime),
        other.id === session.id ? '–' : gap(other.bestLapTime - session.bestLapTime),
        other.airTemperature === null ? '–' : temperature(other.airTemperature),
        plainly(other.setup?.name ?? '–'),
      ]),
    ],
    next: adjust(records, session, formatter).next,
  }
}

export const sessionTime = ofSessionMeant((records, formatter, { id, scope }) => {
  // "when is the next session?" doesn't ask for the time of this one
  if (scope?.nuances.has('outAgain') && !scope.nuances.has('didThen'))
    return nextSession(records, formatter, scope)
  // "how long was it?"
  if (scope?.nuances.has('takesTime') || scope?.nuances.has('inMinutes'))
    return ridden(records, formatter, scope)
  const session = sessionOf(records, id)
  const names = { track: session.track.name, day: formatter.day(session.day) }
  const time = formatter.say(texts.time, { ...names, hour: records.clocks().timeOf(session) })
  const type = partTexts[session.type as 'race'] // a type without a text has no kind to tell
  const kind = type && formatter.say(texts.kind, { ...names, kind: formatter.say(type) })
  return scope?.nuances.has('whichKind') && kind ? { head: kind, facts: [time] } : { head: time }
})

/** So many notes on the event stand in for one on the session. */
const mostNotes = 3

export const sessionNotes = ofSessionMeant((records, formatter, { id, scope }) => {
  const found = scope && notedAbout(records, formatter, scope)
  if (found) return found
  const session = sessionOf(records, id)
  const note = records.session(id)?.notes
  const names = naming(records, session, formatter)
  const ofEvent = records
    .notes()
    .filter(({ eventId, sessionId }) => !!eventId && eventId === session.eventId && !sessionId)
    .slice(0, mostNotes)
    .map(({ text }) => formatter.say(texts.eventNote, { note: text }))
  return {
    head: note
      ? formatter.say(texts.note, { ...names, note })
      : [formatter.say(texts.noNote, names), ...ofEvent].join(' '),
    facts: [bestText(isTimed(session) ? session : undefined, formatter)],
  }
}, true)

const wheels = [
  ['tirePressureOut', texts.frontHot],
  ['tirePressureRearOut', texts.rearHot],
] as const

/** Smaller differences in pressure, in bar, are ignored. */
const pressureStep = 0.04

/**
 * Compares the motorcycle's tire pressures and setup with those of the rider's best session here,
 * and advises which difference to undo first.
 */
function adjust(records: RiderRecords, session: TimedSession, formatter: Formatter) {
  const { say, lap, pressure } = formatter
  const track = session.track.name
  const best = rivals(records, session).find((ride) => !isForTeam(ride))
  if (!best || best.id === session.id)
    return { facts: [], next: say(texts.repeat, { lap: lap(session.bestLapTime - 500) }) }

  const moved = wheels.flatMap(([wheel, what]) => {
    const [then, now] = [best[wheel], session[wheel]]
    if (then === null || now === null || Math.abs(then - now) < pressureStep) return []
    return [{ what, before: pressure(then), now: pressure(now) }]
  })
  const sheets = records.setups()
  const sheetOf = ({ setupId }: Session) => sheets.find(({ id }) => id === setupId)
  const [from, to] = [sheetOf(session), sheetOf(best)]
  const changes = from && to ? changedSettings(from, to, formatter) : []
  const corner = cornerFacts(records, formatter, session.trackId, []).first
  const arePressuresKnown = wheels.every(
    ([wheel]) => best[wheel] !== null && session[wheel] !== null,
  )
  const [first] = moved
  const next = first
    ? say(texts.setPressure, { pressure: first.before, wheel: say(first.what) })
    : changes.length && to
      ? say(texts.setSetup, { setup: to.name })
      : corner !== undefined && from && from === to
        ? say(arePressuresKnown ? texts.sameThings : texts.workOnCorner, { corner })
        : say(texts.leaveIt, { track })
  return {
    facts: [
      ...moved.map(({ what, ...figures }) => say(texts.differs, { what: say(what), ...figures })),
      ...changes.map(({ text }) => text),
    ],
    next,
  }
}

export const compareToBest = ofSessionMeant((records, formatter, { id }) => {
  const { say, lap, day, seconds, temperature } = formatter
  const session = sessionOf(records, id)
  if (!isTimed(session)) return untimed(records, session, formatter)
  const [best, second] = rivals(records, session)
  const isBest = !best || best.id === session.id
  const other = isBest ? second : best
  const { facts, next } = adjust(records, session, formatter)
  const [then, now] = [other?.airTemperature, session.airTemperature]
  const head = isBest
    ? say(texts.isBest, { ...naming(records, session, formatter), lap: lap(session.bestLapTime) })
    : say(texts.behind, {
        ...naming(records, session, formatter),
        gap: seconds(session.bestLapTime - best.bestLapTime),
        lap: lap(session.bestLapTime),
        past: lap(best.bestLapTime),
        best: day(best.day),
      })
  return {
    head,
    facts: [
      toDry(records, session, formatter),
      other &&
        (isBest
          ? say(texts.second, { session: sessionText(other, formatter) })
          : bestText(other, formatter)),
      typeof then === 'number' &&
        typeof now === 'number' &&
        say(texts.differs, {
          what: say(words.air),
          before: temperature(then),
          now: temperature(now),
        }),
      ...facts,
    ],
    next,
  }
})

export const whatToAdjust = ofLastRide((records, formatter, { id, text, corners }) => {
  const session = sessionOf(records, id)
  if (!isTimed(session)) return untimed(records, session, formatter)
  const { facts, next } = adjust(records, session, formatter)
  const isAbout = ({ sessionId, eventId }: RiderNote) =>
    sessionId === id || (session.eventId !== null && eventId === session.eventId)
  const complaint = complaintIn(records.notes().filter(isAbout), formatter, text)
  const found = symptomIn(text) ?? complaint
  const sheet = records.setups().find((setup) => setup.id === session.setupId)
  const noted = corners.length
    ? cornerFacts(records, formatter, session.trackId, corners).lines
    : []
  return {
    head: rankHead(records, session, formatter),
    facts: [
      complaint?.text,
      ...noted.filter((line) => !complaint || !line.includes(plainly(complaint.note))),
      toBest(records, session, formatter),
      ...facts,
    ],
    next:
      found && sheet
        ? remedyFor(found, notesOn(records, session.motorcycleId), sheet[found.setting], formatter)
        : next,
  }
})

export const conditionsEffect: Answering = (records, formatter, { id }) => {
  const { say, percent, temperature, temperatures } = formatter
  const session = sessionOf(records, id)
  if (!isTimed(session)) return untimed(records, session, formatter)
  const sessions = ridesAt(records, session.trackId)
  const band = clearest(closest(sessions, bandOf))
  const names = naming(records, session, formatter)
  if (session.airTemperature === null)
    return { head: say(texts.noAir, names), next: say(texts.enterAir, names) }
  const lag = lagOf(sessions).get(id)
  const air = { ...names, air: temperature(session.airTemperature), lag: percent(lag ?? 0, 1) }
  return {
    head: say(lag === undefined ? texts.airOnly : texts.airNow, air),
    facts: [
      band ? say(texts.closestAt, { best: temperatures(band.key) }) : say(words.tooFew),
      bestText(quickest(ridesAt(records, session.trackId)), formatter),
    ],
    rows: airRows(sessions, formatter),
    next: band
      ? say(texts.inAir, { best: temperatures(band.key) })
      : say(texts.sessionAgain, names),
  }
}

export const sessionTrackTips: Answering = (records, formatter, asked) =>
  trackTips(records, formatter, { ...asked, id: sessionOf(records, asked.id).trackId })

export const sessionCorners: Answering = (records, formatter, asked) =>
  notedCorners(records, formatter, { ...asked, id: sessionOf(records, asked.id).trackId })

export const sessionLosses: Answering = (records, formatter, asked) => {
  const session = sessionOf(records, asked.id)
  const isOwn = !asked.scope || asked.scope.category === 'session'
  return keyCorners(
    records,
    formatter,
    { ...asked, id: session.trackId },
    isOwn ? session : undefined,
  )
}

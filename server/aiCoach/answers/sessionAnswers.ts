import type { Session } from '@/contract/sessions'
import { Refusal } from '../../lib/refusal'
import { sharedTexts } from '../../lib/sharedTexts'
import { changedSettings, complaintIn, remedyFor, symptomIn } from './handling'
import type { RiderNote } from '../riderNotes'
import type { RiderRecords } from '../riderRecords'
import { sessionsInOrder } from './sessionsOfDay'
import {
  bandOf,
  byPace,
  clearest,
  closest,
  isDuring,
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
import { partTexts } from './figureTexts'
import { notedAbout } from './notedAbout'
import { cornerFacts, keyCorners, notedCorners } from './cornerAnswers'
import { airRows, ridesAt, sessionsAt, trackTips } from './trackAnswers'
import { sessionTexts as texts } from './sessionTexts'
import type { Scope } from '../questions/scope'
import { type Topic, topicsIn } from '../questions/topics'
import { equipmentOf } from './equipment'
import { type Answering, bestText, sessionText, weatherWord, words } from './answerParts'

function sessionOf(records: RiderRecords, id: string) {
  const session = records.sessions().find((one) => one.id === id)
  if (!session) throw new Refusal(404, sharedTexts.sessionNotFound)
  return session
}

const untimed = ({ track, day }: Session, formatter: Formatter) => ({
  head: formatter.say(texts.noLaps, { track: track.name, day: formatter.day(day) }),
  next: formatter.say(texts.enter),
})

/** Timed sessions at the same track in the same weather, the quickest first. */
const rivals = (records: RiderRecords, { trackId, isWet }: Session) =>
  byPace(ridesAt(records, trackId).filter((other) => other.isWet === isWet))

const naming = (session: Session, formatter: Formatter) => ({
  track: session.track.name,
  day: formatter.day(session.day),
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
  const all = rivals(records, session)
  const rank = all.findIndex(({ id }) => id === session.id) + 1
  const text = all.length < 2 ? texts.only : rank === 1 ? texts.quickest : texts.ranked
  return formatter.say(text, {
    ...naming(session, formatter),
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

/** The qualifying or the race of the same day, where the question names it. */
function ofTypeSaid(records: RiderRecords, own: Session, { said }: Scope) {
  const type = said.has('qualifying') ? 'qualifying' : said.has('raceRun') ? 'race' : own.type
  return type === own.type
    ? undefined
    : records
        .sessions()
        .find((one) => one.type === type && one.day === own.day && one.trackId === own.trackId)
}

/** Wraps an answer about a session: "and the one before?" means another, maybe of the same day. */
const orBefore =
  (answer: Answering): Answering =>
  async (records, formatter, asked) => {
    const own = sessionOf(records, asked.id)
    const { nuances } = asked.scope ?? {}
    // "was it quicker than the one before?" is still about this one
    const isCompared =
      nuances?.has('quicker') || nuances?.has('slower') || asked.scope?.said.has('compare')
    const other =
      !isCompared &&
      (nuances?.has('sessionBefore')
        ? records.sessions().find(({ date }) => date < own.date)
        : asked.scope &&
          (sessionsInOrder(records, asked.scope)?.[0] ?? ofTypeSaid(records, own, asked.scope)))
    if (!other || other.id === own.id) return answer(records, formatter, asked)
    const told = await answer(records, formatter, { ...asked, id: other.id })
    const time = { ...naming(other, formatter), hour: records.clocks().timeOf(other) }
    return { ...told, facts: [formatter.say(texts.time, time), ...(told.facts ?? [])] }
  }

export const analyzeLaps = orBefore((records, formatter, { id, corners }) => {
  const { say, meanLap, seconds, gap, list } = formatter
  const session = sessionOf(records, id)
  if (!isTimed(session)) return untimed(session, formatter)
  const read = readLaps(records.lapsOf(id))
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
        ? say(texts.doEven, { gap: seconds(spread / 2) })
        : noted.first === undefined
          ? say(texts.doNote, { track: session.track.name })
          : say(texts.doCorner, { corner: noted.first })
  return {
    head: rankHead(records, session, formatter),
    facts: [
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
      -lost > matters && say(texts.grew, { gap: seconds(lost) }),
      toBest(records, session, formatter),
      ...noted.lines,
    ],
    next,
  }
})

export const compareSessions: Answering = (records, formatter, { id }) => {
  const { say, lap, gap, day, temperature } = formatter
  const session = sessionOf(records, id)
  if (!isTimed(session)) return untimed(session, formatter)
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

/** What the rider rode in a session: the thing that he asks about comes first. */
export const riddenWith = orBefore((records, formatter, { id, text }) => {
  const { say, list } = formatter
  const session = sessionOf(records, id)
  const names = naming(session, formatter)
  const { bike, setup, tires } = equipmentOf(records, session)
  const said = topicsIn(text)
  const isAbout = (...topics: Topic[]) => topics.some((topic) => said.has(topic))
  const isBike = isAbout('bike', 'riddenOn')
  const isSetup = isAbout('setup', 'suspension')
  const asked = isAbout('tire', 'rainTire', 'rainKind', 'slick', 'compound', 'compounds')
    ? tires
    : isSetup
      ? [setup]
      : isBike
        ? [bike]
        : [bike, setup, ...tires]
  const known = asked.flatMap((name) => name ?? [])
  const others = [bike, setup, ...tires].filter((name) => name && !known.includes(name))
  return {
    head: known.length
      ? say(texts.riddenThing, { ...names, things: list(known) })
      : say(texts.noThing, names),
    facts: others.map((name) => plainly(name ?? '')),
  }
})

/** From the session, else from a recording that was made during it. */
export const sessionWeather = orBefore((records, formatter, { id }) => {
  const { say, temperature } = formatter
  const session = sessionOf(records, id)
  const ofDay = records
    .recordings()
    .filter(({ trackId, day }) => trackId === session.trackId && day === session.day)
  const recorded = ofDay.find((one) => isDuring(one, session)) ?? ofDay[0]
  const air = session.airTemperature ?? recorded?.airTemperature ?? undefined
  const asphalt = recorded?.trackTemperature ?? undefined
  const names = naming(session, formatter)
  return {
    head:
      air === undefined
        ? say(texts.weatherOnly, names)
        : say(texts.weather, { ...names, air: temperature(air) }),
    facts: [
      asphalt !== undefined && say(texts.asphalt, { value: temperature(asphalt) }),
      session.airTemperature === null && air !== undefined && say(texts.fromRecording),
    ],
  }
})

export const sessionTime: Answering = (records, formatter, { id, scope }) => {
  // "when is the next session?" doesn't ask for the time of this one
  if (scope?.nuances.has('outAgain')) return nextSession(records, formatter, scope)
  // "how long was it?"
  if (scope?.nuances.has('takesTime') || scope?.nuances.has('inMinutes'))
    return ridden(records, formatter, scope)
  const session = sessionOf(records, id)
  const names = naming(session, formatter)
  const time = formatter.say(texts.time, { ...names, hour: records.clocks().timeOf(session) })
  const type = partTexts[session.type as 'race'] // a type without a text has no kind to tell
  const kind = type && formatter.say(texts.kind, { ...names, kind: formatter.say(type) })
  return scope?.nuances.has('whichKind') && kind ? { head: kind, facts: [time] } : { head: time }
}

export const sessionNotes = orBefore((records, formatter, { id, scope }) => {
  const found = scope && notedAbout(records, formatter, scope)
  if (found) return found
  const session = sessionOf(records, id)
  const note = records.session(id)?.notes
  const names = naming(session, formatter)
  return {
    head: note ? formatter.say(texts.note, { ...names, note }) : formatter.say(texts.noNote, names),
    facts: [bestText(isTimed(session) ? session : undefined, formatter)],
  }
})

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
  const [best] = rivals(records, session)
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

export const compareToBest: Answering = (records, formatter, { id }) => {
  const { say, lap, day, seconds, temperature } = formatter
  const session = sessionOf(records, id)
  if (!isTimed(session)) return untimed(session, formatter)
  const [best, second] = rivals(records, session)
  const isBest = !best || best.id === session.id
  const other = isBest ? second : best
  const dry = session.isWet ? quickest(rivals(records, { ...session, isWet: false })) : undefined
  const { facts, next } = adjust(records, session, formatter)
  const [then, now] = [other?.airTemperature, session.airTemperature]
  return {
    head: isBest
      ? say(texts.isBest, { ...naming(session, formatter), lap: lap(session.bestLapTime) })
      : say(texts.behind, {
          ...naming(session, formatter),
          gap: seconds(session.bestLapTime - best.bestLapTime),
          lap: lap(session.bestLapTime),
          past: lap(best.bestLapTime),
          best: day(best.day),
        }),
    facts: [
      dry &&
        dry.bestLapTime < session.bestLapTime &&
        say(texts.behindDry, {
          gap: seconds(session.bestLapTime - dry.bestLapTime),
          lap: lap(dry.bestLapTime),
          day: day(dry.day),
        }),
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
}

export const whatToAdjust: Answering = (records, formatter, { id, text, corners }) => {
  const session = sessionOf(records, id)
  if (!isTimed(session)) return untimed(session, formatter)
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
}

export const conditionsEffect: Answering = (records, formatter, { id }) => {
  const { say, percent, temperature, temperatures } = formatter
  const session = sessionOf(records, id)
  if (!isTimed(session)) return untimed(session, formatter)
  const sessions = sessionsAt(records, session.trackId)
  const band = clearest(closest(sessions, bandOf))
  const names = naming(session, formatter)
  if (session.airTemperature === null)
    return { head: say(texts.noAir, names), next: say(texts.enterAir, names) }
  const lag = lagOf(sessions).get(id)
  const air = { ...names, air: temperature(session.airTemperature), lag: percent(lag ?? 0, 1) }
  return {
    head: say(lag === undefined ? texts.airOnly : texts.airNow, air),
    facts: [
      band ? say(texts.closestAt, { best: temperatures(band.key) }) : say(words.tooFew),
      bestText(quickest(sessions), formatter),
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

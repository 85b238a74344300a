/** A session against the rider's best one there, and which difference to undo first. */

import type { Session } from '@/contract/sessions'
import { changedSettings, complaintIn, remedyFor, symptomIn } from './handling'
import { rivals, toDry } from './circumstances'
import type { RiderNote } from '../riderNotes'
import type { RiderRecords } from '../riderRecords'
import { isTimed, type TimedSession } from './sessionFigures'
import { notesOn } from './setupAnswers'
import { plainly, type Formatter } from '../formatter'
import { cornerFacts } from './cornerAnswers'
import { isForTeam } from './rides'
import { sessionOf } from './ridesMeant'
import { sessionTexts as texts } from './sessionTexts'
import { type Answering, bestText, sessionText, words } from './answerParts'
import { naming, rankHead, toBest, untimed } from './sessionHead'
import { ofLastRide, ofSessionMeant } from './sessionMeant'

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
  if (!best || best.id === session.id) {
    const goal = session.bestLapTime - 500
    const [ofTeam] = rivals(records, session)
    const isBeaten = !!ofTeam && ofTeam.bestLapTime <= goal
    return { facts: [], next: say(isBeaten ? texts.keep : texts.repeat, { lap: lap(goal) }) }
  }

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
        ? remedyFor(found, notesOn(records, session.motorcycleId), sheet, formatter)
        : next,
  }
})

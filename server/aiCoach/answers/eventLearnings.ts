/** Answers that look back at an event: its debrief, what the rider learned, and what to work on next. */

import type { Event } from '@/contract/events'
import type { Session } from '@/contract/sessions'
import { sumOf } from './rideSums'
import { type Answering, bestText, sessionText, words } from './answerParts'
import { cornerFacts } from './cornerAnswers'
import { dayOf } from './eventAsked'
import { eventHistory, whileAhead } from './eventHistory'
import { eventTexts as texts } from './eventTexts'
import { type Formatter, plainly } from '../formatter'
import { complaintIn } from './handling'
import { isOver } from '../questions/scope'
import { eventText } from './recordNames'
import type { RiderRecords } from '../riderRecords'
import { analyzeLaps } from './sessionAnswers'
import { byPace, isTimed, mean, quickest, type TimedSession } from './sessionFigures'
import { ridesAt, sessionsAt } from './trackAnswers'

/**
 * The sessions of an event in chronological order. `best` is undefined if none of them has a lap
 * time.
 */
function sessionsOf(records: RiderRecords, id: string) {
  const sessions = records
    .sessions()
    .filter(({ eventId }) => eventId === id)
    .reverse()
  return { sessions, best: quickest(sessions) }
}

const nothingRidden = (event: string, { say }: Formatter) => ({
  head: say(texts.noSessions, { event }),
  next: say(texts.addSessions, { event }),
})

/** Compares the best lap of an event with the best one at the same track before it. */
function againstBefore(records: RiderRecords, best: TimedSession, formatter: Formatter) {
  const { say, seconds } = formatter
  const before = quickest(
    ridesAt(records, best.trackId).filter(
      ({ eventId, date, isWet }) =>
        eventId !== best.eventId && date < best.date && isWet === best.isWet,
    ),
  )
  if (!before) return undefined
  const gap = seconds(best.bestLapTime - before.bestLapTime)
  return best.bestLapTime < before.bestLapTime
    ? say(texts.newBest, { gap })
    : say(texts.notBest, { gap, session: sessionText(before, formatter) })
}

const notesOf = (records: RiderRecords, id: string) =>
  records.notes().filter(({ eventId }) => eventId === id)

/** Analyses the last session of an event: its `next` is what the rider should work on. */
const focusOf = async (
  records: RiderRecords,
  sessions: Session[],
  formatter: Formatter,
  corners: number[],
) => {
  const last = byPace(sessions).sort((one, other) => other.date.localeCompare(one.date))[0]!
  return analyzeLaps(records, formatter, { id: last.id, corners, text: '' })
}

export const generateDebrief: Answering = async (records, formatter, asked) => {
  const { say, lap, temperature } = formatter
  const { id, corners, scope } = asked
  const event = eventText(records.event(id), formatter)
  const day = dayOf(records.event(id).startDate)
  // "and how was it there in May?"
  const isOther = scope?.past && (day < scope.past.from || day > scope.past.to)
  if (isOther) return eventHistory(records, formatter, asked)
  const entered = sessionsOf(records, id)
  const rides = records
    .rides()
    .filter(({ eventId }) => eventId === id)
    .reverse()
  const best = quickest(rides)
  // "how did I do there?" about an event to come asks for the days before it
  if (!best && !isOver(records.event(id), records.today))
    return eventHistory(records, formatter, asked)
  if (!best) return nothingRidden(event, formatter)
  const focus = entered.best && (await focusOf(records, entered.sessions, formatter, corners))
  return {
    head: say(texts.debrief, {
      event,
      ...sumOf(rides, formatter),
      lap: lap(best.bestLapTime),
    }),
    facts: [
      againstBefore(records, best, formatter),
      ...notesOf(records, id)
        .slice(0, 3)
        .map(({ text }) => say(texts.note, { note: text })),
      ...cornerFacts(records, formatter, best.trackId, corners).lines,
    ],
    rows: [
      ['', ...[words.best, words.laps, words.air, words.setup].map((word) => say(word))],
      ...rides.map((session, index) => [
        String(index + 1),
        session.bestLapTime ? lap(session.bestLapTime) : '–',
        String(session.numberOfLaps),
        session.airTemperature === null ? '–' : temperature(session.airTemperature),
        plainly(session.setup?.name ?? '–'),
      ]),
    ],
    next: focus?.next,
  }
}

/** How the rider did at the track of an event so far, or at the event once it is over. */
export const historyThere = whileAhead(eventHistory, generateDebrief)

/** For an event to come, the one before at its track: "what did I learn there last time?" */
function eventLearned(records: RiderRecords, id: string) {
  const { trackId } = records.event(id)
  const isLearned = (event: Event<string>) =>
    event.trackId === trackId && !!sessionsOf(records, event.id).best
  return sessionsOf(records, id).best
    ? id
    : (records.events().findLast((event) => isOver(event, records.today) && isLearned(event))?.id ??
        id)
}

export const keyLearnings: Answering = (records, formatter, { id: asked, corners }) => {
  const { say, seconds } = formatter
  const id = eventLearned(records, asked)
  const event = eventText(records.event(id), formatter)
  const { sessions, best } = sessionsOf(records, id)
  if (!best) return nothingRidden(event, formatter)
  const others = byPace(sessions).filter((session) => session.id !== best.id)
  const place = sessions.findIndex((session) => session.id === best.id) + 1
  const gap = others.length
    ? mean(others.map(({ bestLapTime }) => bestLapTime)) - best.bestLapTime
    : 0
  return {
    head: others.length
      ? say(texts.learned, { event, place, gap: seconds(gap) })
      : say(texts.learnedOne, { event, session: sessionText(best, formatter) }),
    facts: [
      bestText(best, formatter),
      againstBefore(records, best, formatter),
      complaintIn(notesOf(records, id), formatter)?.text,
      ...cornerFacts(records, formatter, best.trackId, corners).lines,
    ],
    next: best.setup
      ? say(texts.writeDown, { setup: best.setup.name })
      : say(texts.writeNote, { place }),
  }
}

/** The same after a session that belongs to no event. */
export const focusAfter: Answering = async (records, formatter, asked) => {
  const { track } = records.sessions().find(({ id }) => id === asked.id) ?? {}
  const answer = await analyzeLaps(records, formatter, { ...asked, text: '' })
  return track && answer.next
    ? {
        head: `${formatter.say(texts.focus, { track: track.name })} ${answer.next}`,
        facts: [answer.head, ...(answer.facts ?? [])],
      }
    : answer
}

/** For an event to come, the last sessions at its track tell what to work on, else those elsewhere. */
function sessionsFor(records: RiderRecords, id: string) {
  const event = records.event(id)
  const own = sessionsOf(records, id)
  if (own.best || isOver(event, records.today)) return own
  const there = sessionsAt(records, event.trackId ?? '')
  const sessions = quickest(there) ? there : records.sessions()
  return { sessions, best: sessions.find(isTimed) }
}

export const focusNext: Answering = async (records, formatter, { id, corners }) => {
  const event = eventText(records.event(id), formatter)
  const { sessions, best } = sessionsFor(records, id)
  if (!best) return nothingRidden(event, formatter)
  const answer = await focusOf(records, sessions, formatter, corners)
  return {
    head: [formatter.say(texts.focus, { track: best.track.name }), answer.next].join(' ').trim(),
    facts: [answer.head, ...(answer.facts ?? [])],
  }
}

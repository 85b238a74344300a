/** How the rider did at the track of an event. Once the event is over, this also answers how to prepare for it. */

import { ridden } from './amountAnswers'
import { sumOf } from './rideSums'
import { type Answering, type Asked, bestText } from './answerParts'
import { eventTexts as texts } from './eventTexts'
import type { FigureAnswering } from './figureAnswers'
import type { Formatter } from '../formatter'
import { isOver, type Scope } from '../questions/scope'
import { eventText } from './recordNames'
import type { RiderRecords } from '../riderRecords'
import type { Ride } from './rides'
import { isTimed, quickest } from './sessionFigures'
import { dayRows, ridesAt, trackTips } from './trackAnswers'

/** The rides that a question means: those of the days that it names, of the last day there, or all. */
function ridesMeant(rides: Ride[], eventId: string | undefined, scope: Scope | undefined) {
  const { past, said } = scope ?? {}
  if (past) return rides.filter(({ day }) => day >= past.from && day <= past.to)
  const last = said?.has('last') && rides.find((ride) => ride.eventId !== eventId && isTimed(ride))
  return last ? rides.filter(({ day }) => day === last.day) : rides
}

function historyAt(
  records: RiderRecords,
  formatter: Formatter,
  { asked, trackId, eventId }: { asked: Asked; trackId: string; eventId?: string },
) {
  const { say, lap, day } = formatter
  const { scope } = asked
  const all = ridesAt(records, trackId)
  const sessions = ridesMeant(all, eventId, scope)
  const best = quickest(sessions)
  if (!best && scope?.past) return ridden(records, formatter, scope)
  if (!best) return trackTips(records, formatter, { ...asked, id: trackId })
  const known = { ...sumOf(sessions, formatter), lap: lap(best.bestLapTime) }
  const isOneDay = sessions.length < all.length && sessions.every((one) => one.day === best.day)
  return {
    head: isOneDay
      ? say(texts.debrief, { event: `${best.track.name}, ${day(best.day)}`, ...known })
      : say(texts.history, { track: best.track.name, ...known }),
    facts: [bestText(best, formatter)],
    rows: dayRows(sessions.length > 1 ? sessions : all, formatter),
    next: best.setup ? say(texts.loadIt, { setup: best.setup.name }) : undefined,
  }
}

export const eventHistory: Answering = (records, formatter, asked) => {
  const { id: eventId, trackId } = records.event(asked.id)
  return historyAt(records, formatter, { asked, trackId, eventId })
}

/** "How did I get on here overall?", at a track without an event. */
export const trackHistory: FigureAnswering = (records, formatter, scope) => {
  const trackId = scope.place?.id ?? ''
  const asked = { id: trackId, corners: [], text: '', scope }
  return historyAt(records, formatter, { asked, trackId })
}

/**
 * Wraps an answer about preparing for an event. Once the event is over, another answer follows: how
 * the rider did at its track, unless `after` says otherwise.
 */
export const whileAhead =
  (prepare: Answering, after: Answering = afterwards): Answering =>
  (records, formatter, asked) =>
    isOver(records.event(asked.id), records.today)
      ? after(records, formatter, asked)
      : prepare(records, formatter, asked)

const afterwards: Answering = async (records, formatter, asked) => {
  const history = await eventHistory(records, formatter, asked)
  return {
    ...history,
    head: formatter.say(texts.over, { event: eventText(records.event(asked.id), formatter) }),
    facts: [history.head, ...(history.facts ?? [])],
  }
}

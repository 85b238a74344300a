/** Which event a question is about, and its days. */

import type { Event } from '@/contract/events'
import type { Answer } from '../answer'
import { calendarTexts as texts } from './calendarTexts'
import type { FigureAnswering } from './figureAnswers'
import type { Formatter } from '../formatter'
import type { DateRange } from '../questions/dateRanges'
import { isOver, type Scope } from '../questions/scope'
import type { ComingEvent, RiderRecords } from '../riderRecords'
import { eventText } from './recordNames'

export const dayOf = (date: string | null | undefined) => (date ?? '').slice(0, 10)

/** "24 Dec 2026" or "24 Dec 2026 – 25 Dec 2026". */
export const daysText = ({ startDate, endDate }: Event<string>, { day }: Formatter) =>
  [...new Set([dayOf(startDate), dayOf(endDate)])].filter(Boolean).map(day).join(' – ')

/** Whether an event belongs to some days: a longer time has those that began in it, a single day also one that goes on. */
export const isOnDays = (
  {
    startDate,
    endDate,
  }: Pick<Event<string>, 'startDate'> & Partial<Pick<Event<string>, 'endDate'>>,
  { from, to }: DateRange,
) => dayOf(from === to ? (endDate ?? startDate) : startDate) >= from && dayOf(startDate) <= to

/** An event by all of its days: its price is for them together. */
export const eventPaidFor = (event: ComingEvent, formatter: Formatter) =>
  eventText(event, { ...formatter, day: () => daysText(event, formatter) })

/** The events that cost the rider money. Those that he only considers cost nothing yet. */
export const eventsToPay = (records: RiderRecords) =>
  records.events().filter((event) => event.status === 'booked' || isOver(event, records.today))

/** An event whose name tells that it is still to be booked, until it is over. */
export const asPlanned = (records: RiderRecords, event: Event<string>): ComingEvent => ({
  ...event,
  isUnbooked: event.status !== 'booked' && !isOver(event, records.today),
})

type EventAnswering = (
  records: RiderRecords,
  formatter: Formatter,
  event: ComingEvent,
  scope: Scope,
) => Answer | Promise<Answer>

export const noEvent = ({ say }: Formatter, { comingName }: Scope): Answer => ({
  head: say(texts.noLineup, { when: comingName || say(texts.ahead) }),
})

/** The event that "last time" means: the latest one that is over, at the track if it is about one. */
function lastEvent(records: RiderRecords, { said, place, category }: Scope) {
  const isThere = said.has('here') || category === 'track'
  return records
    .events()
    .findLast((event) => isOver(event, records.today) && (!isThere || event.trackId === place?.id))
}

/** On the page of a ride, "what did the day cost?" is about its own day. */
const dayOfRide = ({ category, sessions, said, coming }: Scope) =>
  category === 'session' && !coming && !said.has('next') && !said.has('nextOne')
    ? sessions[0]
    : undefined

/** "And the one before?" after a question about an event. */
function besideEvent(records: RiderRecords, { category, nuances, id, said }: Scope) {
  // "what did I pay here before?" is about this track
  const at =
    category === 'event' && !said.has('here')
      ? records.events().findIndex((one) => one.id === id)
      : -1
  const steps = Number(nuances.has('oneAfter')) - Number(nuances.has('sessionBefore'))
  return at < 0 || !steps ? undefined : records.events()[at + steps]
}

/** "Which group am I in next?" is about the turns of the event on whose page it is asked. */
function eventOfGroup(records: RiderRecords, scope: Scope) {
  const { category, id, nuances, said, coming, places, home } = scope
  const isElsewhere = places.some((place) => place.id !== home?.id)
  const isOther = said.has('event') || said.has('weekend') || !!coming || isElsewhere
  const event =
    category === 'event' && nuances.has('ridingGroup') && !isOther ? records.event(id) : undefined
  return event && !isOver(event, records.today) ? event : undefined
}

/** The event that a question is about. Words like "before" stand for the last and the next one. */
export function eventAsked(records: RiderRecords, scope: Scope) {
  const { said, event, past, nuances } = scope
  const neighbour = besideEvent(records, scope)
  if (neighbour) return neighbour
  const ofGroup = eventOfGroup(records, scope)
  if (ofGroup) return ofGroup
  const ride = dayOfRide(scope)
  if (ride)
    return records
      .events()
      .find(
        ({ trackId, startDate, endDate }) =>
          trackId === ride.trackId &&
          dayOf(startDate) <= ride.day &&
          dayOf(endDate ?? startDate) >= ride.day,
      )
  const isBefore = said.has('last') || (said.has('here') && nuances.has('sessionBefore'))
  const isLast = isBefore && !said.has('nextOne')
  if (isLast && !(event && isOver(event, records.today))) return lastEvent(records, scope)
  return (
    event ??
    (past &&
      records
        .events()
        .findLast(({ startDate }) => dayOf(startDate) >= past.from && dayOf(startDate) <= past.to))
  )
}

/** Wraps an answer about a single event; `without` is given where no event is meant. */
export const ofEvent =
  (answer: EventAnswering, without = noEvent): FigureAnswering =>
  (records, formatter, scope) => {
    if (!records.sees('events')) return { head: formatter.say(texts.closed) }
    const event = eventAsked(records, scope)
    if (event) return answer(records, formatter, asPlanned(records, event), scope)
    const ride = dayOfRide(scope)
    const day = ride && `${ride.track.name}, ${formatter.day(ride.day)}`
    return without(formatter, day ? { ...scope, comingName: day } : scope)
  }

/** What is in the rider's calendar, and whether it is booked. */

import type { Event } from '@/contract/events'
import { calendarTexts as texts } from './calendarTexts'
import { dayOf, daysText, noEvent, ofEvent } from './eventAsked'
import { eventWebsite } from './eventDetails'
import { daysOfEvent } from './eventFigures'
import { eventFee, isForPayment, paymentOf } from './eventPrices'
import { eventTexts } from './eventTexts'
import { type Formatter, plainly } from '../formatter'
import { orInfo } from './infoText'
import { dateRangeText } from '../questions/scope'
import { racesAhead, racesText } from './teamRacesAhead'
import { teamDatesText } from './teamDates'

/** "Do I still have to book?" gets no yes where it is booked. */
const bookingTexts = (isDuty: boolean) => ({
  booked: isDuty ? texts.bookedAlready : texts.isBooked,
  interested: isDuty ? texts.unbookedYet : texts.isConsidered,
})

/** "Is this one booked?" */
const bookingOf = ofEvent((_, formatter, event, { nuances }) => ({
  head: formatter.say(bookingTexts(nuances.has('mustI'))[event.status], {
    event: [event.track?.name, daysText(event, formatter)].filter(Boolean).join(', '),
  }),
  facts: [
    event.price !== null &&
      formatter.say(eventTexts.price, { price: formatter.money(event.price) }),
  ],
}))

/** Whether an event is booked or paid. */
export const eventStatus = orInfo((records, formatter, scope) => {
  if (scope.said.has('website')) return eventWebsite(records, formatter, scope)
  const { said } = scope
  // "what have I paid this year?"
  const isSum = !isForPayment(scope) && (said.has('season') || said.has('month'))
  if (said.has('fee') && isSum) return eventFee(records, formatter, scope)
  const isOfBooking = said.has('booked') || scope.nuances.has('mustI')
  return isForPayment(scope) || said.has('fee') || !isOfBooking
    ? paymentOf(records, formatter, scope)
    : bookingOf(records, formatter, scope)
})

export const durationOf = (event: Event<string>, formatter: Formatter) =>
  formatter.say(texts.duration, {
    event: event.track?.name ?? event.organizer ?? '',
    days: daysOfEvent(event),
    when: daysText(event, formatter),
  })

/** So many days ahead, the team's calendar is told where a question names none. */
const daysAhead = 60

const dayLater = (day: string, days: number) =>
  new Date(Date.parse(day) + days * 86_400_000).toISOString().slice(0, 10)

/** The events that the rider has booked, and those that he only considers. */
export const lineup = orInfo(async (records, formatter, scope) => {
  const { say } = formatter
  const { said, category, coming: range, place } = scope
  const isThere = (category === 'track' || said.has('here')) && !!place
  if (!records.sees('events')) return { head: say(texts.closed) }
  if (category === 'event' && isForPayment(scope)) return paymentOf(records, formatter, scope)
  const isMany = said.has('count') || said.has('next') || said.has('season')
  if (category === 'event' && said.has('booked') && !isMany)
    return bookingOf(records, formatter, scope)
  // "how many days are booked there?"
  const isOfDays = said.has('count') && said.has('day') && !range && !said.has('altogether')
  if (category === 'event' && isOfDays && isThere && scope.event)
    return { head: durationOf(scope.event, formatter) }
  const events = records
    .comingEvents()
    .filter(({ trackId }) => !isThere || trackId === place.id)
    .filter(
      ({ startDate, endDate }) =>
        !range || (dayOf(endDate ?? startDate) >= range.from && dayOf(startDate) <= range.to),
    )
  const days = range ? dateRangeText(range, formatter) : say(texts.ahead)
  const when = isThere ? `${place.name}, ${days}` : days
  const booked = events.filter(({ isUnbooked }) => !isUnbooked)
  const races = racesAhead(records, { place: isThere ? place : undefined, coming: range })
  const forTeam = races.length ? racesText(races, formatter) : ''
  // "which dates are in my calendar?" asks for more than riding
  const dates =
    said.has('lineup') && !said.has('count') && !isThere
      ? await teamDatesText(records, formatter, {
          isThen: (one) => !range || (one >= range.from && one <= range.to),
          from: range?.from,
          to: range?.to ?? dayLater(records.today, daysAhead),
        })
      : undefined
  if (!events.length)
    return forTeam
      ? { head: forTeam, facts: [dates] }
      : { ...noEvent(formatter, scope), facts: [dates] }
  const textOf = (event: Event<string>) =>
    [event.track?.name ?? '', daysText(event, formatter)].filter(Boolean).join(', ')
  const considered = events
    .filter(({ isUnbooked }) => isUnbooked)
    .map((event) => say(texts.considered, { event: textOf(event) }))
  const count = say(texts.lineup, { when, count: booked.length })
  const isAny = booked.length > 0 || races.length > 0
  const [only, ...others] = booked
  // a single one is told at once, with its price
  const isOnly = !!only && !others.length
  const first = isOnly
    ? say(only.price === null ? texts.onlyThis : texts.onlyThisFor, {
        event: textOf(only),
        price: formatter.money(only.price ?? 0),
      })
    : ''
  const listed = isOnly ? [] : booked.map((event) => plainly(textOf(event)))
  // where none is booked, those that he considers are all that is entered
  const isConsidered = !booked.length && considered.length > 0
  const unbooked = considered.join('; ')
  return {
    head: isAny
      ? [count, first, isConsidered && `${unbooked}.`, forTeam].filter(Boolean).join(' ')
      : unbooked,
    facts: [...(isAny ? [...listed, ...(isConsidered ? [] : considered)] : [count]), dates],
  }
})

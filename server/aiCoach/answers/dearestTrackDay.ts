/** The dearest day on a track, where an event of several days counts with its share of one. */

import type { Event } from '@/contract/events'
import type { Texts } from '../../lib/language'
import type { Answer } from '../answer'
import type { Formatter } from '../formatter'
import type { RiderRecords } from '../riderRecords'
import { calendarTexts } from './calendarTexts'
import { dayOf, eventPaidFor, eventsToPay, isOnDays } from './eventAsked'
import { daysOfEvent } from './eventFigures'
import type { Scope } from '../questions/scope'

/**
 * Ranks the events the rider pays for by their price per day, so that a long event doesn't win by
 * its length alone. Events without a price, those still to come and those outside the asked range
 * are left out first. The dearest makes the head and the others follow as facts, in falling order.
 * If nothing is left, the result is undefined and the caller has to answer in another way.
 */
const texts = {
  dearest: {
    en: 'Your dearest track day: {event}, {price}.',
    pl: 'Twój najdroższy dzień na torze: {event}, {price}.',
    de: 'Dein teuerster Fahrtag: {event}, {price}.',
    es: 'Tu día de circuito más caro: {event}, {price}.',
  },
  dearestDays: {
    en: 'Your dearest track days: {event}, {price} a day.',
    pl: 'Twoje najdroższe dni na torze: {event}, {price} za dzień.',
    de: 'Deine teuersten Fahrtage: {event}, {price} pro Tag.',
    es: 'Tus días de circuito más caros: {event}, {price} al día.',
  },
  ofDay: {
    en: '{event}: {price} a day',
    pl: '{event}: {price} za dzień',
    de: '{event}: {price} pro Tag',
    es: '{event}: {price} al día',
  },
} satisfies Record<string, Texts>

/** "Brno: 180 EUR a day" */
export const priceOfDayText = (event: string, price: number, { say, money }: Formatter) =>
  say(texts.ofDay, { event, price: money(price) })

/**
 * Rounded to hundredths: 500 for 3 days is 50000 / 3, rounded to 16667, so 166.67. The ranking and
 * the texts use this same figure.
 */
const priceOfDay = (event: Event<string>) =>
  Math.round((100 * (event.price ?? 0)) / daysOfEvent(event)) / 100

export function dearestTrackDay(
  records: RiderRecords,
  formatter: Formatter,
  { past }: Pick<Scope, 'past'>,
): Answer | undefined {
  const { say, money } = formatter
  // A price of 0 stays in, as just null means that none was entered. An event that starts today
  // counts already.
  const ranked = eventsToPay(records)
    .filter(({ price, startDate }) => price !== null && dayOf(startDate) <= records.today)
    .filter((event) => !past || isOnDays(event, past))
    .toSorted((one, other) => priceOfDay(other) - priceOfDay(one))
  // With an empty list dearest is undefined, and the && below returns that.
  const [dearest, ...others] = ranked
  const known = (event: Event<string>) => ({
    event: eventPaidFor(event, formatter),
    price: money(priceOfDay(event)),
  })
  // The wording depends on the length of the event: with more than one day, the price is given as
  // "a day".
  return (
    dearest && {
      head: say(daysOfEvent(dearest) > 1 ? texts.dearestDays : texts.dearest, known(dearest)),
      facts: [
        ...others.map((event) => say(texts.ofDay, known(event))),
        say(calendarTexts.onlyEntered),
      ],
    }
  )
}

/** What the events cost that were just listed: "what have I booked next year?", "what do they cost together?" */

import type { Texts } from '../../lib/language'
import type { Answer } from '../answer'
import type { Formatter } from '../formatter'
import { dateRangeText, type Scope } from '../questions/scope'
import type { RiderRecords } from '../riderRecords'
import { calendarTexts } from './calendarTexts'
import { dayOf, eventPaidFor } from './eventAsked'

const ofRaces: Texts = {
  en: 'For races of your team no price is recorded',
  pl: 'Dla wyścigów zespołu nie zapisano ceny',
  de: 'Für Rennen deines Teams ist kein Preis eingetragen',
  es: 'Para las carreras de tu equipo no hay precio anotado',
}

/**
 * Adds up the prices of the rider's booked events still to come, either within the range or all of
 * them, then lists each with its price. Events without a price are named separately, so that the
 * sum isn't taken for the whole cost.
 */
export function lineupCosts(
  records: RiderRecords,
  formatter: Formatter,
  { coming: range }: Pick<Scope, 'coming'>,
): Answer {
  const { say, money, list } = formatter
  // An event counts as soon as it touches the range: one from 30 June to 2 July is in a range that
  // starts on 1 July. Without an end date, its start day stands for both ends.
  const events = records
    .comingEvents()
    .filter(({ isUnbooked }) => !isUnbooked)
    .filter(
      ({ startDate, endDate }) =>
        !range || (dayOf(endDate ?? startDate) >= range.from && dayOf(startDate) <= range.to),
    )
  // A price of 0 counts as a price; only null puts an event among the open ones.
  const priced = events.filter(({ price }) => price !== null)
  const open = events.filter(({ price }) => price === null)
  const when = range ? dateRangeText(range, formatter) : say(calendarTexts.ahead)
  // Adding decimals can leave 0.1 + 0.2 = 0.30000000000000004; rounding to hundredths makes it
  // 0.3.
  const sum = Math.round(100 * priced.reduce((all, { price }) => all + (price ?? 0), 0)) / 100
  return {
    head: priced.length
      ? say(calendarTexts.fees, { when, price: money(sum), count: priced.length })
      : say(calendarTexts.noFee, { event: when }),
    facts: [
      ...priced.map((one) =>
        say(calendarTexts.fee, {
          event: eventPaidFor(one, formatter),
          price: money(one.price ?? 0),
        }),
      ),
      open.length > 0 &&
        say(calendarTexts.withoutFee, {
          events: list(open.map((one) => eventPaidFor(one, formatter))),
        }),
      records.comingRaces().length > 0 && say(ofRaces),
    ],
    isOfAll: true,
  }
}

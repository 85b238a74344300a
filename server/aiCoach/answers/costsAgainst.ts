/** "Was it more than Brno?": what an event cost against each of some others. */

import type { Event } from '@/contract/events'
import type { Texts } from '../../lib/language'
import type { Answer } from '../answer'
import type { Formatter } from '../formatter'
import type { DateRange } from '../questions/dateRanges'
import type { RiderRecords } from '../riderRecords'
import { calendarTexts } from './calendarTexts'
import { dayOf, eventPaidFor, eventsToPay, isOnDays } from './eventAsked'
import { costOfDays, costsOfEvent } from './eventCosts'
import { daysOfEvent } from './eventFigures'

const texts = {
  own: {
    en: '{event}: {price}. That is {others}.',
    pl: '{event}: {price}. To {others}.',
    de: '{event}: {price}. Das sind {others}.',
    es: '{event}: {price}. Son {others}.',
  },
  ownPerDay: {
    en: '{event}: {price} a day for the entry. That is {others}.',
    pl: '{event}: {price} wpisowego za dzień. To {others}.',
    de: '{event}: {price} Startgeld pro Tag. Das sind {others}.',
    es: '{event}: {price} de inscripción al día. Son {others}.',
  },
  more: {
    en: '{gap} more than {event} ({price})',
    pl: 'o {gap} więcej niż {event} ({price})',
    de: '{gap} mehr als {event} ({price})',
    es: '{gap} más que {event} ({price})',
  },
  less: {
    en: '{gap} less than {event} ({price})',
    pl: 'o {gap} mniej niż {event} ({price})',
    de: '{gap} weniger als {event} ({price})',
    es: '{gap} menos que {event} ({price})',
  },
  same: {
    en: 'as much as {event}',
    pl: 'tyle samo co {event}',
    de: 'gleich viel wie {event}',
    es: 'lo mismo que {event}',
  },
} satisfies Record<string, Texts>

/** The other events at a track or on some days whose price is known: those that have begun, or else those to come. */
export function eventsToCompare(
  records: RiderRecords,
  own: Event<string>,
  { trackId, days }: { trackId?: string; days?: DateRange },
) {
  const priced = eventsToPay(records)
    .filter(({ id, price }) => id !== own.id && price !== null)
    .filter((one) => (!trackId || one.trackId === trackId) && (!days || isOnDays(one, days)))
  const begun = priced.filter(({ startDate }) => dayOf(startDate) <= records.today)
  return begun.length ? begun : priced
}

type Compared = { own: Event<string>; others: Event<string>[] }

/** By how much an event was dearer or cheaper than each of the others. */
const gapsTo = (
  { own, others }: Compared,
  amountOf: (event: Event<string>) => number,
  formatter: Formatter,
) =>
  others.map((one) => {
    const { say, money } = formatter
    const gap = amountOf(own) - amountOf(one)
    return say(gap > 0 ? texts.more : gap < 0 ? texts.less : texts.same, {
      event: eventPaidFor(one, formatter),
      gap: money(Math.abs(gap)),
      price: money(amountOf(one)),
    })
  })

/** The entry for each day, where events are of different length, and then what each came to. */
function entriesPerDay(
  records: RiderRecords,
  formatter: Formatter,
  { own, others }: Compared,
): Answer {
  const { say, money, list } = formatter
  const rateOf = (one: Event<string>) =>
    Math.round((100 * (one.price ?? 0)) / daysOfEvent(one)) / 100
  return {
    head: say(texts.ownPerDay, {
      event: eventPaidFor(own, formatter),
      price: money(rateOf(own)),
      others: list(gapsTo({ own, others }, rateOf, formatter)),
    }),
    facts: [own, ...others].map(
      (one) =>
        costOfDays(records, formatter, one)?.head ??
        say(calendarTexts.fee, {
          event: eventPaidFor(one, formatter),
          price: money(one.price ?? 0),
        }),
    ),
    isOfAll: true,
  }
}

/** Undefined if there is nothing to compare with; `isOfAll` counts the work and the parts of the days, too. */
export function costsAgainst(
  records: RiderRecords,
  formatter: Formatter,
  { own, others, isOfAll }: Compared & { isOfAll: boolean },
): Answer | undefined {
  const { say, money, list, units } = formatter
  const costsOf = (event: Event<string>) => {
    const { entry, all } = costsOfEvent(records, event, units.displayCurrency)
    return isOfAll ? all : entry
  }
  const isAlike = [own, ...others].every((one) =>
    costsOf(one).every(({ currency }) => currency === units.displayCurrency),
  )
  if (!others.length || own.price === null || !isAlike) return undefined
  const amountOf = (event: Event<string>) =>
    Math.round(100 * costsOf(event).reduce((sum, { amount }) => sum + amount, 0)) / 100
  // two days with their entry alone are no dearer than one with new brake pads
  const isPerDay = isOfAll && others.some((one) => daysOfEvent(one) !== daysOfEvent(own))
  if (isPerDay) return entriesPerDay(records, formatter, { own, others })
  return {
    head: say(texts.own, {
      event: eventPaidFor(own, formatter),
      price: money(amountOf(own)),
      others: list(gapsTo({ own, others }, amountOf, formatter)),
    }),
    facts: [own, ...others].flatMap((one) => {
      const [event, amount] = [eventPaidFor(one, formatter), money(amountOf(one))]
      const days = daysOfEvent(one)
      const price = money(Math.round((100 * amountOf(one)) / days) / 100)
      return [
        amountOf(one) !== one.price && say(calendarTexts.withDays, { event, amount }),
        days > 1 &&
          `${say(calendarTexts.fee, { event, price: amount })} ${say(calendarTexts.meanOfDay, { price, days })}`,
      ]
    }),
    isOfAll: true,
  }
}

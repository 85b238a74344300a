/** Which month cost most, or least. */

import type { Texts } from '../../lib/language'
import { isIn, pricesOfEvents, bikeMeant, costsOfWork } from './costGroups'
import { sumText } from './costs'
import { dayOf, eventsToPay } from './eventAsked'
import type { FigureAnswering } from './figureAnswers'
import { garageTexts } from './garageTexts'
import { bikeName } from './recordNames'
import { stillAhead } from './spendingAnswers'

/**
 * Ranks the months by what was spent in them, for one motorcycle or for everything. The days with
 * costs are gathered first, just to learn which months to look at; the costs of each month are
 * then fetched anew and summed. Events count if no motorcycle is meant, and the fact about what is
 * counted has to match that. The ranking gives both the head and the table.
 */
const texts = {
  dearest: {
    en: '{where}: the most expensive month is {month}, {amount}.',
    pl: '{where}: najdroższy miesiąc to {month}, {amount}.',
    de: '{where}: Der teuerste Monat ist {month}, {amount}.',
    es: '{where}: el mes más caro es {month}, {amount}.',
  },
  cheapest: {
    en: '{where}: the cheapest month with any costs is {month}, {amount}.',
    pl: '{where}: najtańszy miesiąc z jakimikolwiek kosztami to {month}, {amount}.',
    de: '{where}: Der günstigste Monat mit Kosten ist {month}, {amount}.',
    es: '{where}: el mes más barato con algún gasto es {month}, {amount}.',
  },
  ofBike: {
    en: 'Counted are work and parts',
    pl: 'Liczone są prace i części',
    de: 'Gezählt sind Arbeit und Teile',
    es: 'Cuentan el trabajo y las piezas',
  },
  ofAll: {
    en: 'Counted are work, parts and events, but no tires: their day of purchase is not recorded',
    pl: 'Liczone są prace, części i wydarzenia, ale nie opony: dzień ich zakupu nie jest zapisany',
    de: 'Gezählt sind Arbeit, Teile und Events, aber keine Reifen: Ihr Kauftag ist nicht eingetragen',
    es: 'Cuentan el trabajo, las piezas y los eventos, pero no los neumáticos: su día de compra no está anotado',
  },
  month: { en: 'Month', pl: 'Miesiąc', de: 'Monat', es: 'Mes' },
} satisfies Record<string, Texts>

export const dearestMonth: FigureAnswering = (records, formatter, scope) => {
  const { say, month, units } = formatter
  if (!records.sees('maintenance')) return { head: say(garageTexts.closed) }
  const currency = units.displayCurrency
  const bikeId = bikeMeant(scope)
  const bike = records.allMotorcycles().find(({ id }) => id === bikeId)
  // Without a motorcycle in the question, the work on each of them is gathered.
  const ids = bikeId ? [bikeId] : records.allMotorcycles().map(({ id }) => id)
  // The list serves to find months, so duplicates do no harm. Entries without a day are dropped
  // before isIn has to judge them.
  const days = [
    ...ids.flatMap((id) => records.maintenanceOf(id)).map(({ date }) => date),
    ...records.partsUsed(bikeId).map(({ usedAt }) => usedAt),
    ...(bikeId ? [] : eventsToPay(records).map(({ startDate }) => dayOf(startDate))),
  ].filter((day) => day && isIn(scope, day))
  // The first seven characters are year and month. The Set leaves each month once, otherwise a
  // month with three jobs would appear in three rows.
  const months = [...new Set(days.map((day) => day.slice(0, 7)))]
    .map((name) => {
      const from = `${name}-01`
      // Day 31 stands for the end of shorter months as well. That works while the range is
      // compared as text, but such a day mustn't be parsed as a date.
      const past = { from, to: `${name}-31` }
      // Work is asked for by the month alone, while events keep the rest of the scope. In both,
      // the month's range replaces the one of the question.
      const { parts, labour } = costsOfWork(records, { scope: { past }, bikeId, currency })
      const events = bikeId ? [] : pricesOfEvents(records, { ...scope, past }, { currency })
      const costs = [...parts, ...labour, ...events]
      // The sum is used for ranking and for leaving out months without costs; the amount shown is
      // worded from the costs themselves by sumText.
      return { from, costs, sum: costs.reduce((all, { amount }) => all + amount, 0) }
    })
    .filter(({ sum }) => sum > 0)
    .toSorted((one, other) => other.sum - one.sum)
  // Months with a sum of 0 are gone by now, so the cheapest one is a month in which something was
  // paid.
  const isForLeast = scope.nuances.has('cheapest')
  const ranked = isForLeast ? months.toReversed() : months
  const where = bike ? bikeName(bike) : say(garageTexts.everything)
  const [first] = ranked
  if (!first) return { head: say(garageTexts.noCosts, { where }) }
  const amountOf = ({ costs }: typeof first) => sumText(costs, formatter)
  // Tires and coming events are mentioned just for the whole, since neither belongs to the costs
  // of one motorcycle. The table ends after twelve months, in the same order as the head was
  // chosen.
  return {
    head: say(isForLeast ? texts.cheapest : texts.dearest, {
      where,
      month: month(first.from),
      amount: amountOf(first),
    }),
    facts: [say(bike ? texts.ofBike : texts.ofAll), !bike && stillAhead(records, formatter, scope)],
    rows: [
      [texts.month, garageTexts.price].map((word) => say(word)),
      ...ranked.slice(0, 12).map((one) => [month(one.from), amountOf(one)]),
    ],
  }
}

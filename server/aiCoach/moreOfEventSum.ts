/** Follow-ups to what an event cost: its sum without fuel, and for each lap of that day. */

import type { Texts } from '../lib/language'
import { plain } from '../lib/plainText'
import { sumText } from './answers/costs'
import { dayOf, eventPaidFor } from './answers/eventAsked'
import { besideCosts, costsOfEvent } from './answers/eventCosts'
import { daysOfEvent, lapsAtEvent } from './answers/eventFigures'
import { sumOf } from './answers/rideSums'
import type { Reply } from './meanings'
import { unrecordedCostsIn } from './questions/costsOfRiding'
import { anyOf } from './questions/askingHow'
import { namesOnly } from './questions/namesOnly'
import { ofMoney } from './questions/ofMoney'
import { textOf, topicsOf } from './questions/parsedQuestion'
import { rateNamed } from './questions/rates'
import type { Topic } from './questions/topics'
import type { ComingEvent } from './riderRecords'
import type { Talk } from './talk'

/**
 * Most rates state the sum and the number it was divided by, so that the rider can check them.
 * perLapAhead gives only the expected laps, because its count is an estimate.
 */
const texts = {
  without: {
    en: '{event}: still {amount}. Not included anyway: {things}.',
    pl: '{event}: nadal {amount}. I tak nie wliczono: {things}.',
    de: '{event}: weiterhin {amount}. Ohnehin nicht enthalten: {things}.',
    es: '{event}: siguen siendo {amount}. De todos modos no incluye: {things}.',
  },
  perLap: {
    en: '{event}: {rate} a lap, of {amount} altogether and {laps:lap}.',
    pl: '{event}: {rate} za okrążenie, z łącznych {amount} i {laps:lap}.',
    de: '{event}: {rate} pro Runde, bei {amount} insgesamt und {laps:lap}.',
    es: '{event}: {rate} por vuelta, con {amount} en total y {laps:lap}.',
  },
  perKm: {
    en: '{event}: {rate} per km, of {amount} altogether and {distance}.',
    pl: '{event}: {rate} za km, z łącznych {amount} i {distance}.',
    de: '{event}: {rate} pro km, bei {amount} insgesamt und {distance}.',
    es: '{event}: {rate} por km, con {amount} en total y {distance}.',
  },
  perDay: {
    en: '{event}: {rate} a day, of {amount} for {days:day}.',
    pl: '{event}: {rate} za dzień, z {amount} za cały wyjazd ({days:day}).',
    de: '{event}: {rate} pro Tag, bei {amount} für {days:day}.',
    es: '{event}: {rate} por día, con {amount} por {days:day}.',
  },
  forEach: {
    en: '{event}: {rate} each, of {amount} for {people:person}.',
    pl: '{event}: po {rate}, z {amount} na {people:person}.',
    de: '{event}: je {rate}, bei {amount} für {people:person}.',
    es: '{event}: {rate} cada uno, de {amount} para {people:person}.',
  },
  perLapAhead: {
    en: '{event}: about {rate} a lap, if you ride as much as usual there ({laps:lap}).',
    pl: '{event}: około {rate} za okrążenie, jeśli przejedziesz tyle, co zwykle na tym torze ({laps:lap}).',
    de: '{event}: etwa {rate} pro Runde, wenn du dort so viel fährst wie sonst ({laps:lap}).',
    es: '{event}: unos {rate} por vuelta, si ruedas tanto como siempre allí ({laps:lap}).',
  },
} satisfies Record<string, Texts>

/** "Split that between three of us." */
const split = anyOf([
  '(split|divide\\w*|shared?) (\\w+ ){0,3}(?<en>[2-9])',
  '(teil\\w*|geteilt|aufgeteilt) (\\w+ ){0,4}(?<de>[2-9])|durch (?<durch>[2-9])',
  '(po)?dziel\\w* (\\w+ ){0,3}(?<pl>[2-9])',
  '(divid\\w*|repart\\w*) (\\w+ ){0,3}(?<es>[2-9])',
])

/**
 * Anchored to the start, so "without" counts only where it opens the message, after an optional
 * "and" or "what about". The closing word boundary keeps "sin" from matching "since".
 */
const leavesOut =
  /^(and |und |a |i |y )?(what about )?(without|not counting|ohne|bez|nie liczac|sin)\b/

/**
 * A rate is only worked out if the question names nothing outside these topics; a further subject
 * would make it a different question.
 */
const ofRates: Topic[] = ['rate', 'each', 'day', 'lap', 'km', 'rode', ...ofMoney]

/** The costs that were just told of an event: its entry, or all of its days. */
export function costsTold({ records, formatter, told }: Talk, event: ComingEvent) {
  const { entry, all } = costsOfEvent(records, event, formatter.units.displayCurrency)
  // Which sum was told is recognised by its text. With an entry of 200 and another 50 beside it,
  // an answer containing the formatted 250 refers to all costs; otherwise the entry alone is
  // taken, also when nothing was told.
  const isOfAll = all.length > entry.length && (told.at(-1) ?? '').includes(sumText(all, formatter))
  return { costs: isOfAll ? all : entry, isOfAll }
}

/**
 * Tries three readings in turn: leaving something out, splitting among people, and a rate. Each
 * needs at least one cost, and undefined means that the question is none of them.
 */
export function moreOfEventSum(talk: Talk, event: ComingEvent): Reply | undefined {
  const { records, formatter, question, now } = talk
  const { say } = formatter
  const said = plain(question.text)
  const { costs, isOfAll } = costsTold(talk, event)
  const amount = sumText(costs, formatter)
  const known = { event: eventPaidFor(event, formatter), amount }
  const figure = (head: string, facts?: string[]): Reply => ({
    kind: 'figure',
    goesOn: true,
    // This isOfAll belongs to the answer and is set on each one built here; it is independent of
    // the isOfAll from costsTold, which tells which costs are summed.
    answer: () => ({ head, facts, isOfAll: true }),
  })
  // Only costs that are never recorded are looked for. Leaving them out changes nothing, so the
  // same amount is repeated with a note that they were not in it.
  const things = leavesOut.test(said) ? unrecordedCostsIn(said) : []
  if (things.length && costs.length)
    return figure(
      say(texts.without, { ...known, things: formatter.list(things.map(({ name }) => say(name))) }),
    )
  // Each wording has its own group name, and only the one that matched holds a digit. "Split it
  // between 3" fills the group en and gives 3; no match gives 0, which skips this step.
  const people = Number(Object.values(split.exec(textOf(now))?.groups ?? {}).find(Boolean) ?? 0)
  if (people && costs.length)
    return figure(
      say(texts.forEach, {
        ...known,
        people,
        rate: sumText(
          costs.map((cost) => ({ ...cost, amount: cost.amount / people })),
          formatter,
        ),
      }),
    )
  // From here on the message must be purely about a rate; rateNamed then tells which one.
  const rate = namesOnly(topicsOf(now), ofRates) ? rateNamed(said) : undefined
  if (!rate || !costs.length) return undefined
  // Each cost is divided, not the total, because sumText takes costs and returns text. 200 and 100
  // over 60 laps are summed as 3.33 and 1.67, about 5 a lap. The count must not be zero.
  const shareOf = (count: number) =>
    sumText(
      costs.map((cost) => ({ ...cost, amount: cost.amount / count })),
      formatter,
    )
  const days = daysOfEvent(event)
  // The rate per day needs no rides, so it is settled before they are read and also works for an
  // event still to come.
  if (rate === 'day') return figure(say(texts.perDay, { ...known, rate: shareOf(days), days }))
  // Only an event that starts after today is estimated; one starting today counts as begun and
  // gets 0 here, which leads on to the laps really ridden.
  const ahead = dayOf(event.startDate) > records.today ? lapsAtEvent(records, event) : 0
  if (rate === 'lap' && ahead)
    return figure(say(texts.perLapAhead, { ...known, rate: shareOf(ahead), laps: ahead }))
  const rides = records.rides().filter(({ eventId }) => eventId === event.id)
  const { laps, metres, distance } = sumOf(rides, formatter)
  // Metres become kilometres here: 120,000 metres count as 120. Without rides the count is 0, and
  // the check below stops the division.
  const count = rate === 'lap' ? laps : metres / 1000
  // of the entry alone, only the days that have begun count
  if (!isOfAll || !count) return undefined
  const text = rate === 'lap' ? texts.perLap : texts.perKm
  return figure(say(text, { ...known, rate: shareOf(count), laps, distance }), [say(besideCosts)])
}

/** What tires cost. */

import type { Tire } from '@/contract/tires'
import type { Texts } from '../../lib/language'
import type { Answer } from '../answer'
import type { Answering } from './answerParts'
import { costsOfWork, pricesOfEvents } from './costGroups'
import { sumText } from './costs'
import type { FigureAnswering } from './figureAnswers'
import { plainly, type Formatter } from '../formatter'
import { garageTexts as texts } from './garageTexts'
import { statusOf, tiresNamed, tiresPriced } from './ownedTires'
import type { RiderRecords } from '../riderRecords'
import type { Rate } from '../questions/rates'
import { dateRangeText, type Scope } from '../questions/scope'
import type { Topic } from '../questions/topics'
import { daysOf } from './sessionFigures'
import { priceOf, pricePerKm, pricePerLap, ridesCounted, usageOf } from './tireAnswers'
import { tireName, tireOf } from './tireRecords'
import { tireTexts } from './tireTexts'

/** "What did it cost me per session?" */
function pricePerRide(
  records: RiderRecords,
  formatter: Formatter,
  { tire, isPerDay }: { tire: Tire; isPerDay: boolean },
): Answer | undefined {
  const { say, money } = formatter
  const { purchasePrice, currency } = tire
  // Only an unknown price stops here. A tire entered at 0 goes on and is told as costing 0 per
  // ride.
  if (purchasePrice === null) return undefined
  const rides = ridesCounted(records, tire)
  // Stays undefined if the rides are not known and a session is meant, and becomes 0 for days. The
  // check below treats both alike.
  const count = isPerDay ? daysOf(rides ?? []).length : rides?.length
  const name = tireName(tire)
  // Keeps the division below from running on 0 or undefined. A tire that has laps but no counted
  // rides is told apart from one that has not been ridden.
  if (!count)
    return { head: say(tire.laps ? tireTexts.ridesUnknown : tireTexts.noSessions, { tire: name }) }
  // Rounded to hundredths: a price of 250 over 6 sessions is 25000 / 6, about 4166.67, so 4167 and
  // then 41.67.
  return {
    head: say(isPerDay ? tireTexts.perDayOf : tireTexts.perRide, {
      tire: name,
      price: money(purchasePrice, currency),
      count,
      amount: money(Math.round((100 * purchasePrice) / count) / 100, currency),
    }),
  }
}

/** The tires by what a lap on them has cost so far. */
function rankedPerLap(tires: Tire[], formatter: Formatter, isForMost: boolean) {
  // Tires without a price or without laps drop out first, so the division has no zero below it.
  // The order can differ from that of the shop prices: 200 over 400 laps is 0.50 and comes before
  // 150 over 200 laps, which is 0.75.
  const ranked = tires
    .filter(({ purchasePrice, laps }) => purchasePrice && laps)
    .toSorted(
      (one, other) => (one.purchasePrice ?? 0) / one.laps - (other.purchasePrice ?? 0) / other.laps,
    )
    .flatMap((tire) => pricePerLap(tire, formatter) ?? [])
  return isForMost ? ranked.toReversed() : ranked
}

const ranking = {
  dearest: {
    en: 'Most expensive: {tires}, {price}.',
    pl: 'Najdroższe: {tires}, {price}.',
    de: 'Am teuersten: {tires}, {price}.',
    es: 'Lo más caro: {tires}, {price}.',
  },
  cheapest: {
    en: 'Cheapest: {tires}, {price}.',
    pl: 'Najtańsze: {tires}, {price}.',
    de: 'Am billigsten: {tires}, {price}.',
    es: 'Lo más barato: {tires}, {price}.',
  },
} satisfies Record<string, Texts>

/** The cheapest or the dearest of some tires, to buy or by their laps; several may have cost the same. */
function rankedPrices(some: Tire[], formatter: Formatter, { said, nuances }: Scope) {
  const { say, money, list } = formatter
  // Unlike the ranking by laps, this one keeps a price of 0 and tires that have not been ridden.
  // The ascending order matters, since the ends are read from the first and the last place.
  const priced = some
    .filter(({ isArchived, purchasePrice }) => !isArchived && purchasePrice !== null)
    .toSorted((one, other) => (one.purchasePrice ?? 0) - (other.purchasePrice ?? 0))
  const [cheapest, dearest] = [priced[0], priced.at(-1)]
  // Names each tire with the same price and currency as the one at the end, so a tie is told as a
  // tie and not as one winner picked by sort order.
  const textOf = (rank: keyof typeof ranking, { purchasePrice, currency }: Tire) =>
    say(ranking[rank], {
      tires: list(
        priced
          .filter((one) => one.purchasePrice === purchasePrice && one.currency === currency)
          .map(tireName),
      ),
      price: money(purchasePrice ?? 0, currency),
    })
  // A single tire would be both the cheapest and the dearest, so it takes at least two to name
  // either.
  const ends =
    cheapest && dearest && priced.length > 1
      ? [textOf('cheapest', cheapest), textOf('dearest', dearest)]
      : []
  // The end that was asked for comes first and the other serves as a fact. With 120, 150 and 210,
  // "the dearest" makes 210 the head and 120 the fact. If there are no ends, both are undefined.
  const [asked, other] = nuances.has('dearest') ? ends.toReversed() : ends
  const perLap = rankedPerLap(priced, formatter, nuances.has('dearest'))
  // The list by laps already runs in the direction asked for, so its first entry is the answer if
  // the question speaks of laps or of the end.
  const [first, ...rest] = perLap
  // "which was the cheapest in the end?"
  if (first && (said.has('lap') || said.has('end')))
    return { head: first, facts: [...rest, asked, other] }
  // Fewer than two priced tires give undefined here, and tireCosts then goes on to its other
  // answers.
  return asked ? { head: asked, facts: [other, ...perLap] } : undefined
}

const isRanked = ({ nuances }: Scope) => nuances.has('cheapest') || nuances.has('dearest')

/** The prices of tires, with their sum if a question names several: "the rain tires". */
export function tireCosts(records: RiderRecords, formatter: Formatter, scope: Scope): Answer {
  const { say, money, list } = formatter
  // The branches below run from the narrowest question to the widest, and the first that can
  // answer returns. A rate that cannot be worked out falls through to the plain prices, so their
  // order matters.
  const named = tiresPriced(records, scope)
  const own = records
    .tires()
    .find(({ id }) => scope.category === 'tire' && id === scope.related.tire)
  const isPerLap = scope.said.has('lap')
  // "Which was the cheapest per lap?" also speaks of laps, but it compares tires, so it is left
  // for the ranking further down.
  const perLap = own && isPerLap && !isRanked(scope) && pricePerLap(own, formatter)
  if (perLap) return { head: perLap, facts: [priceOf(own, formatter), usageOf(own, formatter)] }
  const { nuances } = scope
  const perKm = own && nuances.has('perKm') && pricePerKm(own, formatter)
  if (perKm) return { head: perKm, facts: [priceOf(own, formatter), usageOf(own, formatter)] }
  const isPerDay = nuances.has('perDay')
  const perRide =
    own &&
    (isPerDay || nuances.has('perSession')) &&
    pricePerRide(records, formatter, { tire: own, isPerDay })
  // pricePerRide returns nothing but a head, so the facts added here replace nothing.
  if (own && perRide)
    return {
      ...perRide,
      facts: [priceOf(own, formatter), pricePerLap(own, formatter), usageOf(own, formatter)],
    }
  // "which rear was the cheapest?"
  const isOfMany = !named.length || scope.said.has('which')
  // A question that names tires is ranked only if it also asks "which"; without any names, the
  // tires on record are compared.
  const ranked =
    isRanked(scope) &&
    isOfMany &&
    rankedPrices(named.length ? named : records.tires(), formatter, scope)
  if (ranked) return ranked
  // "what did it set me back?" means the tire of the page
  if (own && !named.length && !scope.past && !scope.said.has('tires'))
    return { head: priceOf(own, formatter), facts: [usageOf(own, formatter)] }
  // With nothing named, the sum runs over the tires on record. Archived tires and those without a
  // price are left out, while a price of 0 still counts as a tire.
  const priced = (named.length ? named : records.tires()).filter(
    ({ isArchived, purchasePrice }) => !isArchived && purchasePrice !== null,
  )
  const costs = priced.map(({ purchasePrice, currency }) => ({
    amount: purchasePrice ?? 0,
    currency,
  }))
  // Named tires are listed with a price each. The sum follows from two tires on, because for one
  // it would repeat the price just given.
  if (named.length && priced.length) {
    const prices = priced.map(
      (tire) => `${plainly(tireName(tire))}: ${money(tire.purchasePrice ?? 0, tire.currency)}`,
    )
    const sum = say(texts.onTires, { tires: priced.length, amount: sumText(costs, formatter) })
    return { head: `${list(prices)}.${priced.length > 1 ? ` ${sum}` : ''}` }
  }
  // Reached both when named tires have no price and when no tire on record has one.
  if (!priced.length) return { head: say(texts.noTirePrice) }
  const sum = say(texts.onTires, { tires: priced.length, amount: sumText(costs, formatter) })
  // The sum covers the tires of the whole garage, so the remark about bikes is added only where
  // several motorcycles could be meant.
  const isOfBike =
    (scope.said.has('bike') || scope.category === 'motorcycle') && records.motorcycles().length > 1
  const currency = formatter.units.displayCurrency
  const { parts, labour } = costsOfWork(records, { scope, currency })
  // Claims that a period had no costs only if maintenance may be read. Otherwise the empty lists
  // would show missing access and not missing costs.
  const isEmpty =
    !!scope.past &&
    records.sees('maintenance') &&
    ![...parts, ...labour, ...pricesOfEvents(records, scope, { currency })].length
  const where = scope.past ? dateRangeText(scope.past, formatter) : ''
  // The tires are not filtered by the period asked about, so the sum stays the same for each
  // period and the undated remark goes with it. Parts that do not apply are false or undefined and
  // are filtered out before joining.
  return {
    head: [
      isEmpty && say(texts.noCosts, { where }),
      sum,
      scope.past && `${say(texts.undated)}.`,
      isOfBike && say(texts.ofNoBike),
    ]
      .filter(Boolean)
      .join(' '),
    isOfAll: true,
  }
}

/** "What did this one knock me back?" names no rear tire, but it may ask for the price of a lap, a day or a kilometre. */
export const costOfThisTire =
  (rate?: Rate): FigureAnswering =>
  (records, formatter, scope) =>
    tireCosts(records, formatter, {
      ...scope,
      said: new Set(rate === 'lap' ? ['lap'] : []),
      nuances: new Set(rate === 'day' ? ['perDay'] : rate === 'km' ? ['perKm'] : []),
    })

/**
 * One of these beside "retired" means that the word describes a tire and a figure is wanted, so
 * the question is not taken as one about status.
 */
const figures: Topic[] = ['lap', 'km', 'far', 'count', 'when', 'fee', 'priced', 'spent', 'pressure']

/** "Is this one retired?" is about the tire of the page, "how many laps had the retired one?" isn't. */
const asksStatus = ({ category, said }: Scope) =>
  category === 'tire' && said.has('retired') && !figures.some((topic) => said.has(topic))

/** Of more tires that a question names, the rider hears nothing. */
const mostTires = 3

/** Wraps an answer about one tire: a question may name others, as in "how much was the soft one?" */
export const orNamedTires =
  (answer: Answering): Answering =>
  async (records, formatter, asked) => {
    const { scope, id } = asked
    const own = scope && asksStatus(scope) ? tireOf(records, id) : undefined
    // For a tire that is retired the wrapped answer speaks; only one still in use gets its status
    // told here.
    if (own?.status === 'Retired') return answer(records, formatter, asked)
    if (own) return { head: statusOf(own, formatter), facts: [usageOf(own, formatter)] }
    // In "is it a front or a rear?" the words ask for a property and pick out no tires, so nothing
    // counts as named.
    const isAskingKind = scope?.nuances.has('whichWheel') || scope?.nuances.has('whichCompound')
    const named = scope && !isAskingKind ? tiresNamed(records, scope) : []
    const isPerLap = scope?.said.has('rate') && scope.said.has('lap')
    // Comes before the named tires are looked at, because rankings and lap prices find their own
    // tires in tireCosts.
    if (scope && (isRanked(scope) || isPerLap)) return tireCosts(records, formatter, scope)
    const isPrice = (['fee', 'priced', 'spent'] as const).some((topic) => scope?.said.has(topic))
    // "what did the rear tires cost?", where no single one is meant
    const isOfMany = scope && scope.category !== 'tire' && tiresPriced(records, scope).length > 0
    if (scope && isPrice && (named.length || isOfMany)) return tireCosts(records, formatter, scope)
    // If the tire of the page is among those named, the question is taken to be about it and the
    // others are not added.
    if (!named.length || named.some((tire) => tire.id === id))
      return answer(records, formatter, asked)
    // At least one tire is named by now, so first exists. The answers are fetched side by side,
    // and Promise.all keeps them in the order of the names.
    const [first, ...others] = await Promise.all(
      named
        .slice(0, mostTires)
        .map(async (tire) => answer(records, formatter, { ...asked, id: tire.id })),
    )
    // The first answer keeps its head and its other fields. Each further tire adds its head and
    // its first fact: with five tires named, three are answered and two of them appear as facts.
    return {
      ...first!,
      facts: [
        ...(first!.facts ?? []),
        ...others.flatMap(({ head, facts = [] }) => [head, facts[0]]),
      ],
    }
  }

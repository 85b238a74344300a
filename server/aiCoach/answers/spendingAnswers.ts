/** What the rider has spent on his motorcycles and tires, and what single things cost. */

import type { SparePartUsage } from '@/contract/maintenance'
import { calendarTexts } from './calendarTexts'
import { dayOf, eventsToPay } from './eventAsked'
import { feeAsked, isOfAll, pricesOf } from './eventPrices'
import { isAboutPurchase, purchaseOf } from './bikeSheet'
import {
  bikeMeant,
  costsOfWork,
  dearestWork,
  isIn,
  isOfBrakes,
  namesTires,
  pricesOfEvents,
  severalCosts,
} from './costGroups'
import {
  type CurrencyOf,
  doneOn,
  isPriced,
  partCosts,
  partCurrency,
  sumText,
  sumWithAhead,
  workOf,
} from './costs'
import { tellsOfCrash } from './crashAnswers'
import type { FigureAnswering } from './figureAnswers'
import { comparesBikeCosts, costsOfBikes } from './bikeCosts'
import { paidToMechanics } from './mechanicCosts'
import { plainly, type Formatter } from '../formatter'
import { garageTexts as texts } from './garageTexts'
import { bikeName, jobNames } from './recordNames'
import { motorcycleTexts } from './motorcycleTexts'
import { isOfKinds, partKindsIn, partKindsOf } from './partAnswers'
import { priceOfMissing } from './partsShort'
import { worthOfStock } from './stockAnswers'
import type { RiderRecords } from '../riderRecords'
import { dateRangeText, type Scope } from '../questions/scope'
import { tireCosts } from './tireCosts'
import { timeMeant } from './workThen'
import { withUnrecorded } from './unrecordedCosts'
import { costsMeant } from './costsMeant'
import { monthly, perRide, rateOfAll, thisYear, tiresBeside } from './costRates'

/** Track days that are booked cost money before they are ridden. */
export function stillAhead(
  records: RiderRecords,
  formatter: Formatter,
  scope: Pick<Scope, 'past'>,
) {
  // Only days strictly later than records.today count as ahead, so an event that starts today is
  // left out. A missing price becomes 0 before isPriced decides what stays.
  const costs = eventsToPay(records)
    .filter(({ startDate }) => isIn(scope, startDate) && dayOf(startDate) > records.today)
    .map(({ price }) => ({ amount: price ?? 0, currency: formatter.units.displayCurrency }))
    .filter(isPriced)
  const price = sumText(costs, formatter)
  // Gives false instead of a sentence when no event is left, so a caller must be ready to drop it.
  return costs.length > 0 && formatter.say(calendarTexts.stillAhead, { price })
}

/** "What did the last pads cost?" */
const isOfLast = ({ said, category }: Scope) =>
  said.has('last') && !said.has('altogether') && category === 'motorcycle'

/** Wraps an answer about maintenance: a question about costs may mean other things. */
const orOtherCosts =
  (answer: FigureAnswering): FigureAnswering =>
  (records, formatter, scope) => {
    // The checks below run in order and the first that yields an answer wins, so moving one
    // changes which meaning a mixed question gets. The wrapped answer comes last.
    const { said, nuances, related } = scope
    // True when parts or stock are mentioned without a kind: "my parts" fits, "my brake pads" does
    // not, as partKindsOf finds a kind there.
    const isOfAllParts = (said.has('stock') || said.has('part')) && !partKindsOf(scope).length
    // a German "Wartung" sounds like the Polish for worth
    const asksWorth = nuances.has('worth') && !said.has('service')
    const isWorth = nuances.has('stockWorth') || (asksWorth && isOfAllParts)
    // Without the right to see spare parts the question is not refused here but falls through to
    // the later meanings.
    if (isWorth && records.sees('spareParts'))
      return { head: worthOfStock(records.shelf(), formatter) }
    if (isAboutPurchase(scope) && related.motorcycle)
      return { head: purchaseOf(records.motorcycle(related.motorcycle), formatter) }
    // "what is she worth?"
    const isOfBike = scope.category === 'motorcycle' && !isOfAllParts && !partKindsOf(scope).length
    // The word "worth" goes two ways: with parts or stock and no kind it means the shelf, about a
    // motorcycle with no parts named it means what she would sell for.
    const isResale = nuances.has('resale') || (asksWorth && isOfBike)
    if (isResale && related.motorcycle && scope.category !== 'tire')
      return { head: purchaseOf(records.motorcycle(related.motorcycle), formatter, 'resale') }
    const bikeId = bikeMeant(scope)
    // "do I have to order pads, and what did the last ones cost?"
    const isOfLastPart = isOfLast(scope) && partKindsOf(scope).length > 0
    // A question about the last part of some kind is kept out, so that its price is not lost
    // behind the list of what is short.
    if (said.has('shortage') && !isOfLastPart && records.sees('spareParts'))
      return priceOfMissing(records, formatter, bikeId)
    // Mechanics are tried first, and motorcycles are compared only if that gives null or
    // undefined. A falsy result lets the question go on to the next meaning.
    const compared =
      records.sees('maintenance') &&
      (paidToMechanics(records, formatter, scope) ??
        (comparesBikeCosts(scope) && costsOfBikes(records, formatter, scope)))
    if (compared) return compared
    // "Only labour" skips the split into several costs, unless parts are named too without a
    // "not": "labour and parts" may be split, "labour, not parts" may not.
    const several =
      records.sees('maintenance') &&
      (!nuances.has('onlyLabour') || (said.has('part') && !said.has('not'))) &&
      severalCosts(records, formatter, scope, bikeId)
    // The rate is spread last, so where both hold the same field, the one from rateOfAll replaces
    // that of the several costs.
    if (several) return { ...several, ...rateOfAll(records, formatter, scope, several) }
    // "what do new pads cost?"
    const isOfNew = said.has('fresh') && !said.has('done')
    const isOfOne = (isOfNew || isOfLast(scope)) && partKindsOf(scope).length > 0
    // A period or "dearer" must not get in here, because partPrices hands those questions back to
    // spending.
    if (isOfOne && !scope.past && !nuances.has('dearer'))
      return partPrices(records, formatter, scope)
    // Tires are left out, since dearestWork is asked about maintenance. If it finds nothing, the
    // question goes on as an ordinary one about costs.
    const isDearest = nuances.has('dearest') && !said.has('tire') && records.sees('maintenance')
    const dearest = isDearest && dearestWork(records, formatter, scope, bikeId)
    if (dearest) return dearest
    if (namesTires(scope)) return tireCosts(records, formatter, scope)
    // "this track day" is one, "track days" are many
    const isOneEvent = scope.category === 'event' && !scope.past
    // only events cost something at a place
    const isOfTrack = said.has('here') || (scope.category === 'track' && said.has('track'))
    const isThere = (isOneEvent || isOfTrack) && !said.has('bike')
    // Asking at a track or on an event's page means its price only if nothing narrows the
    // question: when costsMeant gives parts or labour instead of "all", it stays a question about
    // work.
    const isOfPlace = isThere && costsMeant(scope, partKindsOf(scope), false) === 'all'
    const isOfMore = nuances.has('perDay') || nuances.has('withoutEvents')
    // "Per day" and "without events" need more than the price of events, so they pass on to the
    // wrapped answer even if events are named.
    const isOfEvents =
      (said.has('event') || nuances.has('severalEvents')) && !isOfMore && !said.has('part')
    if (isOfEvents || nuances.has('entryFee') || isOfPlace)
      return (isOneEvent ? feeAsked : pricesOf)(records, formatter, scope)
    // The wrapped answer does not check this right itself, so it has to stay behind this
    // condition.
    return records.sees('maintenance')
      ? answer(records, formatter, scope)
      : { head: formatter.say(texts.closed) }
  }

/**
 * Keyed by what costsMeant returns. Crash shares the headline of parts because both count nothing
 * but fitted parts; brakes and work include labour.
 */
const heads = {
  parts: texts.onParts,
  crash: texts.onParts,
  labour: texts.onLabour,
  brakes: texts.onWork,
  work: texts.onWork,
  all: texts.onAll,
}

/** The most parts that a headline names. */
const mostNamed = 3

const usedText = ({ quantity, sparePart }: SparePartUsage) =>
  `${quantity} × ${plainly(sparePart.name)}`

/** What the parts for all motorcycles cost. If only some were counted, it names them. */
function onAllBikes(
  uses: SparePartUsage[],
  { isOfSome, currencyOf }: { isOfSome: boolean; currencyOf: CurrencyOf },
  formatter: Formatter,
) {
  const costs = partCosts(uses, currencyOf)
  // The Set names a part once even if it was fitted several times, while the amount is still taken
  // from all uses.
  const parts = formatter.list([...new Set(uses.map(({ sparePart }) => sparePart.name))])
  const text = isOfSome ? texts.namedOnAllBikes : texts.allBikes
  return costs.length > 0 && formatter.say(text, { parts, amount: sumText(costs, formatter) })
}

/** Each part that was fitted, with its price. */
const usedRows = (
  uses: SparePartUsage[],
  currencyOf: CurrencyOf,
  { say, day, money }: Formatter,
) => [
  [texts.what, texts.price].map((word) => say(word)),
  ...uses.map((use) => [
    `${day(use.usedAt)}: ${usedText(use)}`,
    use.cost === null ? '–' : money(use.cost, currencyOf(use)),
  ]),
]

/**
 * Collects three lists, for parts, labour and events, leaves empty those that the question does
 * not mean, and then picks the form of the answer. The early returns go from the special to the
 * general: nothing found, a single event, per ride, per month, parts with a table, and last the
 * sum with its breakdown.
 */
const ofOwnThings = orOtherCosts((records, formatter, asked) => {
  const isMonthly = asked.nuances.has('perMonth')
  // A monthly figure is always taken over this year, even if the question came with another
  // period, so every filter below must use this scope and not asked.
  const scope = isMonthly ? { ...asked, past: thisYear(records) } : asked
  const { say, list, units } = formatter
  const own = units.displayCurrency
  const currencyOf = partCurrency(records, own)
  const bikeId = bikeMeant(scope)
  const bike = records.allMotorcycles().find(({ id }) => id === bikeId)
  const kinds = partKindsOf(scope)
  const meant = costsMeant(scope, kinds, !!bike)
  const isParts = meant === 'parts' || meant === 'crash'
  const isBrakes = isOfBrakes(scope.said, kinds)
  // Oil has no kind of its own here, so it is matched by name, but only while no kind was found.
  // If one was, the kind decides.
  const isMeant = (name: string) =>
    scope.said.has('oil') && !kinds.length ? isOil(name) : isOfKinds(name, kinds)
  // Without an id the uses are not narrowed to one motorcycle; the period, the kind and, for a
  // crash, the reason still apply. A use without a reason is tested as an empty text.
  const usesOf = (id?: string) =>
    records
      .partsUsed(id)
      .filter(({ usedAt, sparePart }) => isIn(scope, usedAt) && isMeant(sparePart.name))
      .filter(({ reason }) => meant !== 'crash' || tellsOfCrash(reason ?? ''))
  const uses = usesOf(bike?.id)
  const ofBike = { scope, bikeId: bike?.id, currency: own }
  const ofWork = costsOfWork(records, ofBike, isBrakes ? 'brakes' : undefined)
  // For parts or a crash the filtered uses count, because costsOfWork knows nothing of the kinds
  // or the crash. For labour the list stays empty, otherwise the parts of the same work are taken.
  // With parts of 80 and labour of 50, "labour" gives 50 and "work" gives 130.
  const parts = isParts ? partCosts(uses, currencyOf) : meant === 'labour' ? [] : ofWork.parts
  const work = isParts ? [] : ofWork.labour
  // Events count only when everything is meant, so a question about work is not inflated by entry
  // fees.
  const days = meant === 'all' ? pricesOfEvents(records, scope, { currency: own }) : []
  // Names what the sum covers, such as motorcycle and period joined by a comma. With neither of
  // them and no brakes, it says that everything is meant.
  const where =
    [
      bike && bikeName(bike),
      isBrakes && !isParts && say(jobNames.BRAKE_SERVICE),
      scope.past && dateRangeText(scope.past, formatter),
    ]
      .filter(Boolean)
      .join(', ') || say(texts.everything)
  const costs = [...parts, ...work, ...days]
  if (!costs.length) {
    // none was fitted, but those on the shelf were paid for
    const onShelf = kinds.length > 0 && !scope.past && partPrices(records, formatter, scope)
    if (onShelf) return onShelf
    const isOfSome = isParts && (kinds.length > 0 || scope.said.has('oil') || meant === 'crash')
    // Asked about one motorcycle that had no such parts, it looks at all of them and adds that as
    // a fact. Without a motorcycle the first search already covered all, so there is nothing to
    // add.
    const others = bike && isParts ? usesOf() : []
    return {
      head: say(isOfSome ? texts.noPartCosts : texts.noCosts, { where }),
      facts: [onAllBikes(others, { isOfSome, currencyOf }, formatter)],
    }
  }
  // the price of an event may be for more than the day that is meant
  const isOfOneDay = !!scope.past && scope.past.from === scope.past.to
  // Both ends of the period are the same day, one event is priced and nothing else was spent: the
  // answer about event prices takes over from a bare sum.
  if (isOfOneDay && days.length === 1 && !parts.length && !work.length)
    return pricesOf(records, formatter, scope)
  const sum = say(heads[meant], { where, amount: sumWithAhead(costs, formatter) })
  // A total of work for one motorcycle could be taken for all she has cost, so the headline then
  // adds that days and tires are left out.
  const isTotal =
    meant === 'work' &&
    !!bike &&
    !isBrakes &&
    scope.said.has('altogether') &&
    !scope.said.has('service') &&
    !scope.nuances.has('withoutEvents')
  const leftOut = isTotal
    ? say(texts.daysAndTiresLeftOut)
    : meant === 'all' && tiresBeside(records, formatter)
  const head = [sum, leftOut].filter(Boolean).join(' ')
  const each = perRide(records, formatter, { scope, bikeId: bike?.id, where, costs })
  // The figure per ride becomes the headline and the sum it rests on moves to the facts; the
  // monthly answer below does the same.
  if (each) return { head: each, facts: [head] }
  if (isMonthly)
    return {
      head: monthly(where, costs, records.today, formatter),
      facts: [head],
      isOfAll: true, // "a month" names none
    }
  // Three uses are named in the headline, four appear only in the table. Uses are counted, not
  // different parts, so the same pads fitted twice count as two.
  if (isParts)
    return {
      head: uses.length <= mostNamed ? `${head} ${list(uses.map(usedText))}.` : head,
      rows: usedRows(uses, currencyOf, formatter),
    }
  // Each group that has costs gets its own line; an empty one leaves false in the list.
  return {
    head,
    facts: [
      parts.length > 0 && say(texts.parts, { amount: sumText(parts, formatter) }),
      work.length > 0 && say(texts.work, { amount: sumText(work, formatter) }),
      days.length > 0 && say(texts.events, { amount: sumText(days, formatter) }),
    ],
  }
})

/** "What did parts cost that day?" means the day of the ride or the event on whose page it is asked. */
export const spending = withUnrecorded((records, formatter, scope) =>
  scope.category === 'event' && !scope.past && isOfAll(scope) && !partKindsOf(scope).length
    ? feeAsked(records, formatter, scope)
    : ofOwnThings(records, formatter, { ...scope, past: timeMeant(scope) }),
)

/** "I want to sell her, what has she cost me?" asks for no price of a sale. */
export const spendingSoFar: FigureAnswering = (records, formatter, scope) =>
  spending(records, formatter, {
    ...scope,
    nuances: new Set([...scope.nuances].filter((one) => one !== 'resale')),
  })

/** What one unit of a spare part costs. */
export const partPrices: FigureAnswering = (records, formatter, scope) => {
  const { say, money, list } = formatter
  if (!records.sees('spareParts')) return { head: say(texts.closed) }
  const kinds = partKindsOf(scope)
  // Has to come before the search: with no kind named, isMeant falls back to oil, and a question
  // about fuel would be answered with the price of oil.
  if (scope.said.has('fuel')) return { head: say(texts.noPartPrice) }
  // "did the brakes cost more than the oil?"
  if (timeMeant(scope) || scope.nuances.has('dearer')) return spending(records, formatter, scope)
  const isMeant = (name: string) => (kinds.length ? isOfKinds(name, kinds) : isOil(name))
  const isSame = ({ sparePart }: SparePartUsage) => isMeant(sparePart.name)
  // Only a null price drops an item from the list; a price of 0 is still shown. A missing location
  // is filtered out, so no stray comma remains in the brackets.
  const priced = records
    .shelf()
    .filter(({ name }) => isMeant(name))
    .flatMap(({ name, unitCost, currency, quantity, location }) =>
      unitCost === null
        ? []
        : `${plainly(name)}: ${money(unitCost, currency)} (${[say(texts.onShelf, { quantity }), plainly(location ?? '')].filter(Boolean).join(', ')})`,
    )
  const bikeId = scope.category === 'motorcycle' ? bikeMeant(scope) : undefined
  // The first match is taken for the latest, which relies on partsUsed giving the newest use
  // first. Without a motorcycle last stays undefined and no fitting is mentioned.
  const [last] = bikeId ? records.partsUsed(bikeId).filter(isSame) : []
  // "what did they cost altogether?"
  const bikes = bikeId ? [bikeId] : records.allMotorcycles().map(({ id }) => id)
  // Only a use with a cost counts, so parts recorded with null or 0 do not turn the question into
  // one about past spending.
  const isUsed = bikes.some((id) => records.partsUsed(id).some((one) => isSame(one) && one.cost))
  if (isUsed && scope.said.has('altogether')) {
    const said = new Set([...scope.said].filter((topic) => bikeId || topic !== 'altogether'))
    return spending(records, formatter, { ...scope, said })
  }
  const fitted =
    last &&
    bikeId &&
    say(motorcycleTexts.fitted, {
      bike: bikeName(records.motorcycle(bikeId)),
      part: last.sparePart.name,
      day: doneOn(records, workOf(last), formatter),
    })
  const onShelf = priced.length
    ? say(texts.partPrices, { parts: list(priced) })
    : say(texts.noPartPrice)
  // A question about the last part gets its fitting as the headline and the shelf as a fact; in
  // other cases the shelf comes first and the fitting follows. Without a cost the fitting is not
  // mentioned at all.
  if (last?.cost && fitted && isOfLast(scope))
    return { head: fitted, facts: [priced.length > 0 && onShelf] }
  return { head: [onShelf, last?.cost && fitted].filter(Boolean).join(' ') }
}

/**
 * A name with a kind, such as an oil filter, is no oil. The word boundary stands only in front, so
 * "oils" fits and "foil" does not.
 */
const isOil = (name: string) => !partKindsIn(name).length && /\b(oil|olej|öl|aceite)/i.test(name)

/** "What did I spend most on that day?" No tire belongs to a day. */
export const dearestOfDay: FigureAnswering = (records, formatter, scope) =>
  (records.sees('maintenance') && dearestWork(records, formatter, scope, bikeMeant(scope))) ||
  spending(records, formatter, scope)

/** Which motorcycle costs more, altogether or for each day that it is ridden. */

import type { Texts } from '../../lib/language'
import type { Answer } from '../answer'
import { costsOfWork, isIn } from './costGroups'
import { sumText } from './costs'
import { type Formatter, plainly } from '../formatter'
import { garageTexts as texts } from './garageTexts'
import { bikeName } from './recordNames'
import type { RiderRecords } from '../riderRecords'
import { daysOf } from './sessionFigures'
import { dateRangeText, type Scope } from '../questions/scope'
import { ofMoney } from '../questions/ofMoney'

/**
 * Compares the maintenance costs of the rider's motorcycles and puts them into one sentence.
 * `comparesBikeCosts` judges the question; `costsOfBikes` doesn't repeat that check. It collects
 * parts and labour for each motorcycle, narrows them to what was asked, divides them by the days
 * ridden if wanted, and ranks the results. A question about parts or labour alone gets a bare
 * list, others may also name the dearer motorcycle.
 */
const perDay = {
  ridden: {
    en: '{bike} {amount} per day of riding ({days:day})',
    pl: '{bike} {amount} na dzień jazdy ({days:day})',
    de: '{bike} {amount} pro Fahrtag ({days:day})',
    es: '{bike} {amount} por día de rodaje ({days:day})',
  },
  unridden: {
    en: '{bike} {amount} in all, without a recorded day of riding',
    pl: '{bike} łącznie {amount}, bez zapisanego dnia jazdy',
    de: '{bike} insgesamt {amount}, ohne eingetragenen Fahrtag',
    es: '{bike} {amount} en total, sin ningún día de rodaje anotado',
  },
} satisfies Record<string, Texts>

/** Whether a question compares what motorcycles cost: "which bike is the dearer one?" */
export const comparesBikeCosts = ({ said, nuances }: Scope) =>
  (ofMoney.some((topic) => said.has(topic)) || nuances.has('dearer')) &&
  (nuances.has('whichBike') ||
    said.has('bikes') ||
    (said.has('bike') && (said.has('compare') || nuances.has('dearer'))))

/** The maintenance of each motorcycle with its parts, the dearest first. */
export function costsOfBikes(
  records: RiderRecords,
  formatter: Formatter,
  scope: Scope,
): Answer | undefined {
  const { say, list, units } = formatter
  // "and only in parts?"
  const isOfParts = scope.said.has('part') && !scope.said.has('service')
  // Parts win if both were asked for; with neither, parts and labour are added up.
  const isOfLabour = !isOfParts && scope.nuances.has('labour')
  const isPerDay = scope.nuances.has('perDay')
  const bikes = records.motorcycles().map((bike) => {
    const { parts, labour } = costsOfWork(records, {
      scope,
      bikeId: bike.id,
      currency: units.displayCurrency,
    })
    const all = isOfParts ? parts : isOfLabour ? labour : [...parts, ...labour]
    const rides = records
      .rides()
      .filter(({ motorcycleId, day }) => motorcycleId === bike.id && isIn(scope, day))
    // Zero also stands for "not asked per day". It then skips the division below and leaves the
    // ranking to the sums alone.
    const days = isPerDay ? daysOf(rides).length : 0
    const costs = days
      ? all.map(({ amount, currency }) => ({ amount: amount / days, currency }))
      : all
    // The sum serves to rank and to find motorcycles without costs; the amounts shown are made
    // from `costs`. With 300 over 4 days, both stand for 75 a day.
    return { bike, days, costs, sum: costs.reduce((sum, { amount }) => sum + amount, 0) }
  })
  if (bikes.length < 2) return undefined
  const when = scope.past ? `${dateRangeText(scope.past, formatter)}: ` : ''
  // the sum of one that wasn't ridden is no price of a day
  const ranked = bikes.toSorted(
    (one, other) => Number(other.days > 0) - Number(one.days > 0) || other.sum - one.sum,
  )
  // Per day, a ridden motorcycle at 50 a day comes before an unridden one with 900 in all. There
  // are at least two here.
  const [dearest, next] = ranked
  const sums = ranked.map(({ bike, days, costs }) => {
    const known = { bike: plainly(bikeName(bike)), amount: sumText(costs, formatter), days }
    return isPerDay
      ? say(days ? perDay.ridden : perDay.unridden, known)
      : `${known.bike} ${known.amount}`
  })
  const amount = list(sums)
  if (isOfParts || isOfLabour)
    return { head: `${when}${say(isOfParts ? texts.parts : texts.work, { amount })}.` }
  // A price per day can't be weighed against a total, so two motorcycles must have been ridden.
  // Those are then the first two in the ranking.
  const isAlike = !isPerDay || bikes.filter(({ days }) => days > 0).length > 1
  // Equal sums, such as two zeros, name no dearer one.
  const isDearer = isAlike && !!dearest && !!next && dearest.sum > next.sum
  const told = isDearer
    ? say(texts.dearerBike, { bike: bikeName(dearest.bike), amounts: amount })
    : `${amount}.`
  // nobody rides for nothing: without records, a motorcycle isn't the cheaper one
  const unknown = bikes.filter(({ sum }) => !sum).map(({ bike }) => bikeName(bike))
  return {
    head: `${when}${told}`,
    facts: [
      say(texts.ofMaintenance),
      unknown.length > 0 && say(texts.noCosts, { where: list(unknown) }),
    ],
  }
}

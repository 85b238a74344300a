/** What a month, a day, a kilometre or a lap costs. */

import { sumOf } from './rideSums'
import type { Answer } from '../answer'
import { bikeMeant, costsTogether, isIn, pricesOfTires } from './costGroups'
import { type Cost, sumText } from './costs'
import type { Formatter } from '../formatter'
import { garageTexts as texts } from './garageTexts'
import { bikeName } from './recordNames'
import type { RiderRecords } from '../riderRecords'
import { dateRangeText, type Scope } from '../questions/scope'

/** "This month" is no time to tell what a month costs on average. */
export const thisYear = ({ today }: RiderRecords) => ({
  from: `${today.slice(0, 4)}-01-01`,
  to: `${today.slice(0, 4)}-12-31`,
})

/** What is paid for days still to come has bought nothing yet. */
const soFar = (costs: Cost[]) => costs.filter(({ isAhead }) => !isAhead)

/** What a month costs, of the costs since January. */
export function monthly(where: string, costs: Cost[], today: string, formatter: Formatter) {
  const months = Number(today.slice(5, 7))
  const shares = soFar(costs).map(({ amount, currency }) => ({
    amount: amount / months,
    currency,
  }))
  return formatter.say(texts.aMonth, { where, amount: sumText(shares, formatter) })
}

/** What a day, a kilometre or a lap on a motorcycle costs. */
export function perRide(
  records: RiderRecords,
  formatter: Formatter,
  { scope, bikeId, where, costs }: { scope: Scope; bikeId?: string; where: string; costs: Cost[] },
) {
  const { say } = formatter
  const rides = records
    .rides()
    .filter(({ motorcycleId, day }) => (!bikeId || motorcycleId === bikeId) && isIn(scope, day))
  const { days, laps, metres, distance } = sumOf(rides, formatter)
  const shareOf = (count: number) =>
    sumText(
      soFar(costs).map(({ amount, currency }) => ({ amount: amount / count, currency })),
      formatter,
    )
  if (scope.nuances.has('perDay') && days)
    return say(texts.perDay, { where, amount: shareOf(days), days })
  if (scope.nuances.has('perKm') && metres)
    return say(texts.perKm, { where, amount: shareOf(metres / 1000), distance })
  if (scope.said.has('lap') && laps)
    return say(texts.perLap, { where, amount: shareOf(laps), laps })
  return undefined
}

/** Nobody knows when tires were bought, so they are in no sum of some time. */
export function tiresBeside(records: RiderRecords, formatter: Formatter) {
  const costs = pricesOfTires(records)
  const { say } = formatter
  return costs.length > 0 && say(texts.tiresBeside, { amount: sumText(costs, formatter) })
}

/** "What does a lap cost me all in?" asks for a share of all that is told together. */
export function rateOfAll(
  records: RiderRecords,
  formatter: Formatter,
  scope: Scope,
  told: Answer,
): Partial<Answer> {
  const bikeId = bikeMeant(scope)
  const currency = formatter.units.displayCurrency
  const bike = bikeId && bikeName(records.motorcycle(bikeId))
  const when = scope.past && dateRangeText(scope.past, formatter)
  const costs = costsTogether(records, scope, { bikeId, currency })
  if (!costs.length) return {}
  const head = perRide(records, formatter, {
    scope,
    bikeId,
    where: [bike, when].filter(Boolean).join(', ') || formatter.say(texts.everything),
    costs,
  })
  const beside = !!scope.past && !scope.nuances.has('withoutTires')
  return head
    ? {
        head: [head, beside && tiresBeside(records, formatter)].filter(Boolean).join(' '),
        facts: [told.head, ...(told.facts ?? [])],
      }
    : {}
}

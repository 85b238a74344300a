/** What a month, a day, a kilometre or a lap costs. */

import { sumOf } from './rideSums'
import { isIn } from './costGroups'
import { type Cost, sumText } from './costs'
import type { Formatter } from '../formatter'
import { garageTexts as texts } from './garageTexts'
import type { RiderRecords } from '../riderRecords'
import type { Scope } from '../questions/scope'

/** "This month" is no time to tell what a month costs on average. */
export const thisYear = ({ today }: RiderRecords) => ({
  from: `${today.slice(0, 4)}-01-01`,
  to: `${today.slice(0, 4)}-12-31`,
})

/** What a month costs, of the costs since January. */
export function monthly(where: string, costs: Cost[], today: string, formatter: Formatter) {
  const months = Number(today.slice(5, 7))
  const shares = costs.map(({ amount, currency }) => ({ amount: amount / months, currency }))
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
      costs.map(({ amount, currency }) => ({ amount: amount / count, currency })),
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

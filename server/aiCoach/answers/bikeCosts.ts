/** Which motorcycle costs more. */

import type { Answer } from '../answer'
import { costsOfWork } from './costGroups'
import { sumText } from './costs'
import { type Formatter, plainly } from '../formatter'
import { garageTexts as texts } from './garageTexts'
import { bikeName } from './recordNames'
import type { RiderRecords } from '../riderRecords'
import { dateRangeText, type Scope } from '../questions/scope'
import type { Topic } from '../questions/topics'

const ofMoney: Topic[] = ['fee', 'priced', 'spent']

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
  const isOfLabour = !isOfParts && scope.nuances.has('labour')
  const bikes = records.motorcycles().map((bike) => {
    const { parts, labour } = costsOfWork(records, {
      scope,
      bikeId: bike.id,
      currency: units.displayCurrency,
    })
    const costs = isOfParts ? parts : isOfLabour ? labour : [...parts, ...labour]
    return { bike, costs, sum: costs.reduce((all, { amount }) => all + amount, 0) }
  })
  if (bikes.length < 2) return undefined
  const when = scope.past ? `${dateRangeText(scope.past, formatter)}: ` : ''
  const ranked = bikes.toSorted((one, other) => other.sum - one.sum)
  const [dearest, next] = ranked
  const sums = ranked.map(
    ({ bike, costs }) => `${plainly(bikeName(bike))} ${sumText(costs, formatter)}`,
  )
  const amount = list(sums)
  if (isOfParts || isOfLabour)
    return { head: `${when}${say(isOfParts ? texts.parts : texts.work, { amount })}.` }
  const isDearer = !!dearest && !!next && dearest.sum > next.sum
  const told = isDearer
    ? say(texts.dearerBike, { bike: bikeName(dearest.bike), amounts: amount })
    : `${amount}.`
  return { head: `${when}${told}`, facts: [say(texts.ofMaintenance)] }
}

/** What the money for a motorcycle went to: its brakes, its chain, its oil, or any other job or part. */

import type { MaintenanceRecord, SparePartUsage } from '@/contract/maintenance'
import type { Answer } from '../answer'
import type { Scope } from '../questions/scope'
import type { RiderRecords } from '../riderRecords'
import { plainly, type Formatter } from '../formatter'
import { groupNames, isIn, worksOn } from './costGroups'
import { type Cost, partCosts, partCurrency, sumText, workCosts } from './costs'
import { garageTexts } from './garageTexts'
import { isOfKinds } from './partAnswers'
import { bikeName, jobNames } from './recordNames'
import { groupsOf } from './sessionFigures'

type Work = keyof typeof worksOn
const works = ['brakes', 'chain', 'oil'] satisfies Work[]

const workOfJob = (job: MaintenanceRecord | undefined) =>
  works.find((work) => worksOn[work].type === job?.type)

const workOfPart = ({ category, name }: SparePartUsage['sparePart']) =>
  works.find(
    (work) =>
      worksOn[work].category.some((one) => one === category) ||
      isOfKinds(name, worksOn[work].kinds),
  )

type Asked = { scope: Pick<Scope, 'past'>; bikeId: string }

/** All that was paid for a motorcycle, each with its kind and, for a part, its name. */
function costsOf(records: RiderRecords, { say, units }: Formatter, { scope, bikeId }: Asked) {
  const own = units.displayCurrency
  const currencyOf = partCurrency(records, own)
  const jobs = records.maintenanceOf(bikeId).filter(({ date }) => isIn(scope, date))
  const uses = records.partsUsed(bikeId).filter(({ usedAt }) => isIn(scope, usedAt))
  const nameOf = (work: Work | undefined, other: string) => (work ? say(groupNames[work]) : other)
  const ofJobs = jobs.flatMap((job) => {
    const kind = nameOf(workOfJob(job), say(jobNames[job.type]))
    return workCosts([job], [], own).map((cost) => ({ kind, part: '', cost }))
  })
  const ofParts = uses.flatMap((use) => {
    const { sparePart, maintenanceRecordId } = use
    const job = jobs.find(({ id }) => id === maintenanceRecordId)
    const kind = nameOf(workOfPart(sparePart) ?? workOfJob(job), sparePart.name)
    return [
      ...partCosts([use], currencyOf).map((cost) => ({ kind, part: sparePart.name, cost })),
      ...workCosts([], [use], own).map((cost) => ({ kind, part: '', cost })),
    ]
  })
  return [...ofJobs, ...ofParts]
}

/** The sums of some costs by a name that each has, the greatest first. */
const ranked = (costs: { name: string; cost: Cost }[], formatter: Formatter) =>
  [...groupsOf(costs, ({ name }) => name)]
    .map(([name, group]) => {
      const all = group.map(({ cost }) => cost)
      return {
        name,
        sum: all.reduce((sum, { amount }) => sum + amount, 0),
        amount: sumText(all, formatter),
      }
    })
    .toSorted((one, other) => other.sum - one.sum)

/** Each kind of costs with its sum, the dearest first. */
export const costKinds = (records: RiderRecords, formatter: Formatter, asked: Asked) =>
  ranked(
    costsOf(records, formatter, asked).map(({ kind, cost }) => ({ name: kind, cost })),
    formatter,
  )

/** The kind of costs that took most of the money, with its dearest part: "Brakes, 398 EUR (pads: 258 EUR)". */
export function dearestKind(records: RiderRecords, formatter: Formatter, asked: Asked) {
  const [top] = costKinds(records, formatter, asked)
  const [part] = ranked(
    costsOf(records, formatter, asked).flatMap(({ kind, part: name, cost }) =>
      name && kind === top?.name ? { name, cost } : [],
    ),
    formatter,
  )
  const isMore = !!part && part.name !== top?.name
  return (
    top &&
    formatter.say(garageTexts.mostOn, {
      kind: top.name,
      amount: isMore ? `${top.amount} (${part.name}: ${part.amount})` : top.amount,
    })
  )
}

/** Why one motorcycle costs more than the other: what was spent on each. */
export function kindsOfEachBike(records: RiderRecords, formatter: Formatter, scope: Scope): Answer {
  const { say } = formatter
  const told = records.motorcycles().map((bike) => {
    const kinds = costKinds(records, formatter, { scope, bikeId: bike.id })
    const sum = kinds.reduce((all, one) => all + one.sum, 0)
    const listed = kinds.map(({ name, amount }) => `${plainly(name)} ${amount}`).join('; ')
    const where = bikeName(bike)
    return {
      sum,
      text: kinds.length ? `${plainly(where)}: ${listed}.` : say(garageTexts.noCosts, { where }),
    }
  })
  return {
    head: told
      .toSorted((one, other) => other.sum - one.sum)
      .map(({ text }) => text)
      .join(' '),
    facts: [say(garageTexts.ofMaintenance)],
  }
}

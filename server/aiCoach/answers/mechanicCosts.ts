/** What those who work on the rider's motorcycles were paid. */

import type { Answer } from '../answer'
import { bikeMeant, isBy, isIn } from './costGroups'
import { partCosts, partCurrency, sumText, workCosts } from './costs'
import { type Formatter, plainly } from '../formatter'
import { garageTexts as texts } from './garageTexts'
import { jobsMeant } from './partAnswers'
import { jobNames } from './recordNames'
import type { RiderRecords } from '../riderRecords'
import { dateRangeText, type Scope } from '../questions/scope'
import { groupsOf } from './sessionFigures'

/** Undefined if the question names no mechanic, or a single job of his. */
export function paidToMechanics(
  records: RiderRecords,
  formatter: Formatter,
  scope: Scope,
): Answer | undefined {
  const { said, nuances, past } = scope
  // A question about the last job, or about a named kind of job, counts as one about a single job
  // and gets no sum here.
  const isOfOneJob = said.has('last') || said.has('lastDone') || jobsMeant(said).length > 0
  if (!nuances.has('mechanic') || isOfOneJob) return undefined
  const { say, day, money, list, units } = formatter
  const own = units.displayCurrency
  const bikeId = bikeMeant(scope)
  // The filter also drops jobs with no cost or a cost of 0, so each job that is left has a price.
  // Without a motorcycle in the question, the jobs of all of them are searched.
  const jobs = records
    .allMotorcycles()
    .filter(({ id }) => !bikeId || id === bikeId)
    .flatMap(({ id }) => records.maintenanceOf(id))
    .filter(
      ({ serviceProvider, cost, date }) =>
        isBy(scope, serviceProvider) && cost && isIn(scope, date),
    )
  if (!jobs.length) return undefined
  // One amount for each service provider, without the parts, which are summed apart below.
  const paid = [...groupsOf(jobs, ({ serviceProvider }) => serviceProvider)].map(
    ([name, group]) => `${plainly(name ?? '')}: ${sumText(workCosts(group, [], own), formatter)}`,
  )
  const parts = partCosts(
    jobs.flatMap(({ sparePartUsages }) => sparePartUsages),
    partCurrency(records, own),
  )
  // The total joins work and parts: in one currency, 200 for work and 50 for parts read as 200
  // after the mechanic's name and 250 in the closing sentence.
  const all = [...workCosts(jobs, [], own), ...parts]
  const when = past ? ` (${dateRangeText(past, formatter)})` : ''
  // Without any part costs this sentence is left out, even if several mechanics are listed.
  const whole = parts.length ? ` ${say(texts.withParts, { amount: sumText(all, formatter) })}` : ''
  return {
    head: `${list(paid)}${when}.${whole}`,
    isOfAll: !!past || undefined, // the head names the time
    facts: jobs.map(
      ({ type, date, cost }) => `${say(jobNames[type])}, ${day(date)}: ${money(cost ?? 0)}`,
    ),
  }
}

import { dateRangeText } from '../questions/scope'
import { isAboutPurchase, purchaseOf } from './bikeSheet'
import { isIn } from './costGroups'
import { billOf, doneOn, isPriced, partCosts, partCurrency, sumText, workCosts } from './costs'
import type { FigureAnswering } from './figureAnswers'
import { paidToMechanics } from './mechanicCosts'
import { garageTexts as texts } from './garageTexts'
import { bikeName, jobNames } from './recordNames'
import { motorcycleTexts } from './motorcycleTexts'
import { jobsMeant } from './partAnswers'
import { isOfLabour } from './costsMeant'
import { spending } from './spendingAnswers'
import { timeMeant, workOn } from './workThen'

/** What the last oil change or service cost, parts included. */
export const jobPrices: FigureAnswering = (records, formatter, scope) => {
  const { say, day, units } = formatter
  const { said, category, related, named } = scope
  // "what did I fork out for the Fireblade?" names no work
  const ofBike = new Set([...said].filter((topic) => topic !== 'charged'))
  if (named.motorcycle && isAboutPurchase({ ...scope, said: ofBike }))
    return { head: purchaseOf(records.motorcycle(named.motorcycle), formatter) }
  if (isOfLabour(scope) && !jobsMeant(said).length) return spending(records, formatter, scope)
  // "what did parts and maintenance cost me?"
  if (said.has('part') && said.has('service') && !said.has('last') && !jobsMeant(said).length)
    return spending(records, formatter, scope)
  if (!records.sees('maintenance')) return { head: say(texts.closed) }
  const paid = paidToMechanics(records, formatter, scope)
  if (paid) return paid
  const own = units.displayCurrency
  const types = jobsMeant(said)
  // "did the oil cost more than the brakes?"
  if (new Set(types).size > 1) return spending(records, formatter, scope)
  const currencyOf = partCurrency(records, own)
  const priced = records.allMotorcycles().flatMap((bike) => {
    const job = records
      .maintenanceOf(bike.id)
      .find(({ type, date }) => (!types.length || types.includes(type)) && isIn(scope, date))
    if (!job) return []
    const costs = [...partCosts(job.sparePartUsages, currencyOf), ...workCosts([job], [], own)]
    if (!costs.length) return []
    const bill = billOf(records, job, formatter)
    const amount = sumText(costs, formatter)
    const text = say(texts.jobPrice, {
      bike: bikeName(bike),
      job: say(jobNames[job.type]),
      day: day(job.date),
      // "what did Jan charge for the brakes?" asks for his own part of the bill
      amount:
        bill === amount || (scope.nuances.has('mechanic') && job.cost)
          ? bill
          : `${amount} (${bill})`,
    })
    return { text, date: job.date, isMeant: bike.id === related.motorcycle }
  })
  const answers = priced
    .toSorted(
      (one, other) =>
        Number(other.isMeant) - Number(one.isMeant) || other.date.localeCompare(one.date),
    )
    .map(({ text }) => text)
  const [first, ...others] = answers
  // what was done to another motorcycle is no answer about this one
  const isOther = category === 'motorcycle' && !priced.some(({ isMeant }) => isMeant)
  if (first && !isOther) return { head: first, facts: others }
  const unpriced =
    related.motorcycle &&
    records
      .maintenanceOf(related.motorcycle)
      .find(({ type }) => !types.length || types.includes(type))
  const done = unpriced && {
    job: say(jobNames[unpriced.type]),
    day: doneOn(records, unpriced, formatter),
  }
  return {
    head: say(texts.noJobPrice),
    facts: [done && say(motorcycleTexts.lastJob, done), ...answers],
  }
}

/** What was spent on a motorcycle, or the last bill: "the service bill floored me, how much was it last time?" */
export const spentOrLastJob: FigureAnswering = (records, formatter, scope) => {
  const { said, past, category } = scope
  const isOfLastJob =
    category === 'motorcycle' &&
    said.has('service') &&
    said.has('last') &&
    !said.has('altogether') &&
    !past
  return (isOfLastJob ? jobPrices : spending)(records, formatter, scope)
}

/** What the latest work cost, even if it was only a part that was fitted, or all work of the time that is named. */
export const latestPrice: FigureAnswering = (records, formatter, scope) => {
  const { say, day, units } = formatter
  const id = scope.related.motorcycle ?? ''
  const bike = bikeName(records.motorcycle(id))
  const past = timeMeant(scope)
  const done = workOn(records, id, formatter).filter(({ date }) => isIn({ past }, date))
  const own = units.displayCurrency
  const priced = (past ? done : done.slice(0, 1)).flatMap(({ work, name, date }) => {
    const labour = { amount: work.cost ?? 0, currency: own }
    const parts = partCosts(work.sparePartUsages, partCurrency(records, own))
    const costs = [...parts, labour].filter(isPriced)
    const known = { bike, job: name, day: day(date), amount: sumText(costs, formatter) }
    return costs.length ? { costs, text: say(texts.jobPrice, known) } : []
  })
  const each = priced.map(({ text }) => text)
  if (!past || each.length < 2) return { head: each[0] ?? say(texts.noJobPrice) }
  const sum = sumText(
    priced.flatMap(({ costs }) => costs),
    formatter,
  )
  return { head: `${bike}, ${dateRangeText(past, formatter)}: ${sum}.`, facts: each }
}

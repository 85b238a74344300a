/** What the rider has spent on his motorcycles and tires, and what single things cost. */

import { eventFee, eventsToPay } from './calendarAnswers'
import type { Answering } from './answerParts'
import {
  billOf,
  type Cost,
  doneOn,
  isPriced,
  partCosts,
  partCurrency,
  sumText,
  workCosts,
} from './costs'
import type { FigureAnswering } from './figureAnswers'
import { plainly, type Formatter } from '../formatter'
import { garageTexts as texts } from './garageTexts'
import { tiresNamed } from './inventoryAnswers'
import { bikeName, jobNames } from './motorcycleAnswers'
import { motorcycleTexts } from './motorcycleTexts'
import { isOfKinds, jobsMeant, partKindsIn, partKindsOf } from './partAnswers'
import type { RiderRecords } from '../riderRecords'
import { dateRangeText, type Scope } from '../questions/scope'
import { tireName } from './tireAnswers'
import type { Topic } from '../questions/topics'

const isIn = ({ past }: Scope, date: string | null) =>
  !past || (!!date && date.slice(0, 10) >= past.from && date.slice(0, 10) <= past.to)

/** The prices of tires, with their sum if a question names several: "the rain tires". */
function tireCosts(records: RiderRecords, formatter: Formatter, scope: Scope) {
  const { say, money, list } = formatter
  const named = tiresNamed(records, scope)
  const priced = (named.length ? named : records.tires()).filter(
    ({ isArchived, purchasePrice }) => !isArchived && purchasePrice !== null,
  )
  const costs = priced.map(({ purchasePrice, currency }) => ({
    amount: purchasePrice ?? 0,
    currency,
  }))
  if (named.length && priced.length) {
    const prices = priced.map(
      (tire) => `${plainly(tireName(tire))}: ${money(tire.purchasePrice ?? 0, tire.currency)}`,
    )
    const sum = say(texts.onTires, { tires: priced.length, amount: sumText(costs, formatter) })
    return { head: `${list(prices)}.${priced.length > 1 ? ` ${sum}` : ''}` }
  }
  return {
    head: priced.length
      ? say(texts.onTires, { tires: priced.length, amount: sumText(costs, formatter) })
      : say(texts.noTirePrice),
    facts: [priced.length > 0 && scope.past && say(texts.undated)],
  }
}

/** What was paid for the track days themselves. */
const pricesOfEvents = (records: RiderRecords, scope: Scope, currency: string): Cost[] =>
  eventsToPay(records)
    .filter(({ startDate }) => isIn(scope, startDate))
    .map(({ price }) => ({ amount: price ?? 0, currency }))
    .filter(isPriced)

function eventCosts(records: RiderRecords, formatter: Formatter, scope: Scope) {
  const { say, units } = formatter
  const costs = pricesOfEvents(records, scope, units.displayCurrency)
  const where = (scope.past && dateRangeText(scope.past, formatter)) || say(texts.everything)
  return {
    head: costs.length
      ? `${where}: ${say(texts.events, { amount: sumText(costs, formatter) })}`
      : say(texts.noCosts, { where }),
  }
}

/** Of more tires that a question names, the rider hears nothing. */
const mostTires = 3

/** Wraps an answer about one tire: a question may name others, as in "how much was the soft one?" */
export const orNamedTires =
  (answer: Answering): Answering =>
  async (records, formatter, asked) => {
    const { scope, id } = asked
    const named = scope ? tiresNamed(records, scope) : []
    const isPrice = (['fee', 'priced', 'spent'] as const).some((topic) => scope?.said.has(topic))
    if (scope && named.length && isPrice) return tireCosts(records, formatter, scope)
    if (!named.length || named.some((tire) => tire.id === id))
      return answer(records, formatter, asked)
    const [first, ...others] = await Promise.all(
      named
        .slice(0, mostTires)
        .map(async (tire) => answer(records, formatter, { ...asked, id: tire.id })),
    )
    return {
      ...first!,
      facts: [
        ...(first!.facts ?? []),
        ...others.flatMap(({ head, facts = [] }) => [head, facts[0]]),
      ],
    }
  }

const partTopics: Topic[] = ['part', 'stock', 'oil']

export const spending: FigureAnswering = (records, formatter, scope) => {
  const { say, money, day, units } = formatter
  const { said, category, related } = scope
  if (said.has('tire') || said.has('rainTire')) return tireCosts(records, formatter, scope)
  // "this track day" is one, "track days" are many
  const isOneEvent = category === 'event' && !scope.past
  if (said.has('event') || scope.nuances.has('entryFee'))
    return (isOneEvent ? eventFee : eventCosts)(records, formatter, scope)
  if (!records.sees('maintenance')) return { head: say(texts.closed) }
  const own = units.displayCurrency
  const currencyOf = partCurrency(records, own)
  const bikes = records.allMotorcycles()
  const bike =
    category === 'motorcycle' ? bikes.find(({ id }) => id === related.motorcycle) : undefined
  const kinds = partKindsOf(scope)
  // the brakes as a whole, not one kind of their parts
  const isBrakes = said.has('brakes') && !kinds.length
  const usesOf = (id?: string) =>
    records
      .partsUsed(id)
      .filter(({ usedAt, sparePart }) => isIn(scope, usedAt) && isOfKinds(sparePart.name, kinds))
      .filter(({ sparePart }) => !isBrakes || sparePart.category === 'BRAKES')
  const jobsOf = (ids: string[]) =>
    ids
      .flatMap((id) => records.maintenanceOf(id))
      .filter(({ date }) => isIn(scope, date))
      .filter(({ type }) => !isBrakes || type === 'BRAKE_SERVICE')
  const uses = usesOf(bike?.id)
  const parts = partCosts(uses, currencyOf)
  const isParts =
    !said.has('service') &&
    !isBrakes &&
    (kinds.length > 0 || partTopics.some((topic) => said.has(topic)))
  const work = isParts
    ? []
    : workCosts(jobsOf(bike ? [bike.id] : bikes.map(({ id }) => id)), uses, own)
  const isAll = !isParts && !said.has('service') && !isBrakes && !bike
  const days = isAll ? pricesOfEvents(records, scope, own) : []
  const where =
    [
      bike && bikeName(bike),
      isBrakes && say(jobNames.BRAKE_SERVICE),
      scope.past && dateRangeText(scope.past, formatter),
    ]
      .filter(Boolean)
      .join(', ') || say(texts.everything)
  const costs = [...parts, ...work, ...days]
  const amount = sumText(costs, formatter)
  const others = bike && !costs.length && isParts ? partCosts(usesOf(), currencyOf) : []
  return {
    head: costs.length
      ? say(isParts ? texts.onParts : isAll ? texts.onAll : texts.onWork, { where, amount })
      : say(texts.noCosts, { where }),
    facts: [
      others.length > 0 && say(texts.allBikes, { amount: sumText(others, formatter) }),
      ...(isParts
        ? []
        : [
            parts.length > 0 && say(texts.parts, { amount: sumText(parts, formatter) }),
            work.length > 0 && say(texts.work, { amount: sumText(work, formatter) }),
            days.length > 0 && say(texts.events, { amount: sumText(days, formatter) }),
          ]),
    ],
    rows: isParts
      ? [
          [texts.what, texts.price].map((word) => say(word)),
          ...uses.map((use) => [
            `${day(use.usedAt)}: ${use.quantity} × ${plainly(use.sparePart.name)}`,
            use.cost === null ? '–' : money(use.cost, currencyOf(use)),
          ]),
        ]
      : [],
  }
}

/** What one unit of a spare part costs. */
export const partPrices: FigureAnswering = (records, formatter, scope) => {
  const { say, money, list } = formatter
  if (!records.sees('spareParts')) return { head: say(texts.closed) }
  const kinds = partKindsOf(scope)
  if (scope.said.has('fuel')) return { head: say(texts.noPartPrice) }
  const priced = records
    .shelf()
    .filter(({ name }) => (kinds.length ? isOfKinds(name, kinds) : isOil(name)))
    .flatMap(({ name, unitCost, currency }) =>
      unitCost === null ? [] : `${plainly(name)}: ${money(unitCost, currency)}`,
    )
  return {
    head: priced.length ? say(texts.partPrices, { parts: list(priced) }) : say(texts.noPartPrice),
  }
}

const isOil = (name: string) => !partKindsIn(name).length && /\b(oil|olej|öl|aceite)/i.test(name)

/** What the last oil change or service cost, parts included. */
export const jobPrices: FigureAnswering = (records, formatter, { said, category, related }) => {
  const { say, day, units } = formatter
  if (!records.sees('maintenance')) return { head: say(texts.closed) }
  const own = units.displayCurrency
  const types = jobsMeant(said)
  const currencyOf = partCurrency(records, own)
  const priced = records.allMotorcycles().flatMap((bike) => {
    const job = records
      .maintenanceOf(bike.id)
      .find(({ type }) => !types.length || types.includes(type))
    if (!job) return []
    const costs = [...partCosts(job.sparePartUsages, currencyOf), ...workCosts([job], [], own)]
    if (!costs.length) return []
    const bill = billOf(records, job, formatter)
    const amount = sumText(costs, formatter)
    const text = say(texts.jobPrice, {
      bike: bikeName(bike),
      job: say(jobNames[job.type]),
      day: day(job.date),
      amount: bill === amount ? amount : `${amount} (${bill})`,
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

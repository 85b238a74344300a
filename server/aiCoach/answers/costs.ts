/** What parts and work cost, in the currencies in which they were paid. */

import type { MaintenanceRecord, SparePartUsage } from '@/contract/maintenance'
import type { Texts } from '../../lib/language'
import type { Formatter } from '../formatter'
import { garageTexts as texts } from './garageTexts'
import type { RiderRecords } from '../riderRecords'
import { groupsOf } from './sessionFigures'
import type { Topic } from '../questions/topics'

export type Cost = {
  amount: number
  currency?: string
  /** It is for a day still to come. */
  isAhead?: boolean
}

/** The sum of several costs; each currency by itself, because there is no rate to convert them. */
export function sumText(costs: Cost[], { money, list }: Formatter) {
  const sums = [...groupsOf(costs, ({ currency }) => currency)].map(([currency, group]) =>
    money(Math.round(group.reduce((sum, { amount }) => sum + amount, 0) * 100) / 100, currency),
  )
  return sums.length ? list(sums) : money(0)
}

const soFarAndAhead: Texts = {
  en: '{sum} ({soFar} so far, {ahead} still ahead)',
  pl: '{sum} ({soFar} dotychczas, {ahead} jeszcze przed Tobą)',
  de: '{sum} ({soFar} bisher, {ahead} noch bevorstehend)',
  es: '{sum} ({soFar} hasta ahora, {ahead} aún por venir)',
}

/** The sum of several costs, and how much of it is for days still to come: "what has she cost me so far?" */
export function sumWithAhead(costs: Cost[], formatter: Formatter) {
  const sum = sumText(costs, formatter)
  const ahead = costs.filter(({ isAhead }) => isAhead)
  if (!ahead.length) return sum
  const soFar = costs.filter(({ isAhead }) => !isAhead)
  return formatter.say(soFarAndAhead, {
    sum,
    soFar: sumText(soFar, formatter),
    ahead: sumText(ahead, formatter),
  })
}

export const isPriced = ({ amount }: Cost) => amount > 0

export type CurrencyOf = (use: SparePartUsage) => string

/** Parts carry the currency of the shelf; all other costs are in the rider's own. */
export function partCurrency(records: RiderRecords, own: string): CurrencyOf {
  const currencies = records.partCurrencies()
  return ({ sparePartId }) => currencies.get(sparePartId ?? '') ?? own
}

export const partCosts = (uses: SparePartUsage[], currencyOf: CurrencyOf): Cost[] =>
  uses.map((use) => ({ amount: use.cost ?? 0, currency: currencyOf(use) })).filter(isPriced)

/** A mechanic's labour stands in the maintenance record, or with the part if there is none. */
export const workCosts = (
  jobs: MaintenanceRecord[],
  uses: SparePartUsage[],
  currency: string,
): Cost[] =>
  [
    ...jobs.map(({ cost }) => ({ amount: cost ?? 0, currency })),
    ...uses
      .filter(({ maintenanceRecordId }) => !maintenanceRecordId)
      .map(({ serviceCost }) => ({ amount: serviceCost ?? 0, currency })),
  ].filter(isPriced)

/** A job, or a part that was fitted without one. */
export type Work = Pick<
  MaintenanceRecord,
  'date' | 'serviceProvider' | 'cost' | 'sparePartUsages'
> &
  Partial<Pick<MaintenanceRecord, 'odometer'>>

/** The fitting of a part that no job is noted for. */
export const workOf = (use: SparePartUsage): Work => ({
  date: use.usedAt,
  serviceProvider: use.performedBy,
  cost: use.serviceCost,
  sparePartUsages: [use],
})

/** Who did some work and what it cost: "Jan Kowal, 89 EUR, and 71 EUR for parts". */
export function billOf(
  records: RiderRecords,
  { serviceProvider, cost, sparePartUsages }: Work,
  formatter: Formatter,
) {
  const { say, money, units } = formatter
  const parts = partCosts(sparePartUsages, partCurrency(records, units.displayCurrency))
  return [
    serviceProvider,
    cost ? money(cost) : '',
    parts.length ? say(texts.andParts, { amount: sumText(parts, formatter) }) : '',
  ]
    .filter(Boolean)
    .join(', ')
}

/** The day of some work, with who did it and what it cost. */
export function doneOn(records: RiderRecords, work: Work, formatter: Formatter) {
  const bill = billOf(records, work, formatter)
  return `${formatter.day(work.date)}${bill && ` (${bill})`}`
}

/** What a question about some work wants to know but nobody noted. */
export function notNoted(
  said: ReadonlySet<Topic>,
  { serviceProvider, cost, sparePartUsages }: Work,
  { say }: Formatter,
) {
  const isPaid = !!cost || sparePartUsages.some((use) => use.cost)
  return [
    said.has('others') && !serviceProvider ? ` ${say(texts.noProvider)}` : '',
    (['fee', 'priced', 'spent', 'charged'] as const).some((topic) => said.has(topic)) && !isPaid
      ? ` ${say(texts.noJobPrice)}`
      : '',
  ].join('')
}

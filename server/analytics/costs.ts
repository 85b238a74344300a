/*
 * Turns rows of part uses and jobs into cost summaries by category or type, month and motorcycle.
 * Everything here is pure: the caller supplies the rows, the number of sessions or months, and the
 * current time. Rows are grouped first and each group is then summed and rounded to cents. The
 * month count from monthsIn is meant as the divisor for the monthly average in maintenanceCosts.
 */
import type {
  CostFilter,
  MaintenanceCostSummary,
  SparePartsCostSummary,
} from '@/contract/analytics'
import type { MaintenanceType } from '@/contract/maintenance'
import type { SparePartCategory } from '@/contract/spareParts'

/** `month` is written like "2026-06". */
export type PartCost = {
  category: SparePartCategory
  month: string
  cost: number | null
  serviceCost: number | null
}

export type JobCost = {
  type: MaintenanceType
  month: string
  motorcycleId: string
  motorcycle: string
  /** Includes spare parts. */
  cost: number
}

/**
 * Also removes floating-point noise: 59.900000000000006 becomes 59.9.
 */
const cents = (amount: number) => Math.round(amount * 100) / 100

const sum = <Item>(items: Item[], costOf: (item: Item) => number) =>
  cents(items.reduce((total, item) => total + costOf(item), 0))

/**
 * Zero sessions, jobs or months give 0 instead of NaN or Infinity.
 */
const share = (amount: number, count: number) => (count > 0 ? cents(amount / count) : 0)

/** Groups items by key, in order of first occurrence. */
function grouped<Item, Key>(items: Item[], keyOf: (item: Item) => Key) {
  // A Map keeps insertion order, so groups that tie in a later stable sort stay in order of first
  // occurrence.
  const groups = new Map<Key, Item[]>()
  for (const item of items) groups.set(keyOf(item), [...(groups.get(keyOf(item)) ?? []), item])
  return [...groups]
}

/** Sorts by month, oldest first. */
const byMonth = <Item extends { month: string }>(items: Item[]) =>
  grouped(items, ({ month }) => month)
    .toSorted(([a], [b]) => a.localeCompare(b))
    .map(([text, ofMonth]) => {
      // "2026-05" becomes year 2026 and month 5. The sort before this step compares text, so it
      // relies on the leading zero.
      const [year = 0, month = 0] = text.split('-').map(Number)
      return { year, month, ofMonth }
    })

/**
 * Costs of the parts used on a rider's motorcycles, and what mechanics charged for fitting them.
 */
export function sparePartsCosts(uses: PartCost[], sessionCount: number): SparePartsCostSummary {
  const spentOn = ({ cost, serviceCost }: PartCost) => (cost ?? 0) + (serviceCost ?? 0)
  // Summed from the rows, not from the rounded part and labor totals.
  const totalSpent = sum(uses, spentOn)
  return {
    usageCount: uses.length,
    sessionCount,
    totalSpent,
    totalPartsCost: sum(uses, ({ cost }) => cost ?? 0),
    totalLaborCost: sum(uses, ({ serviceCost }) => serviceCost ?? 0),
    avgPerSession: share(totalSpent, sessionCount),
    byCategory: grouped(uses, ({ category }) => category)
      .map(([category, ofCategory]) => ({ category, spent: sum(ofCategory, spentOn) }))
      .toSorted((a, b) => b.spent - a.spent),
    byMonth: byMonth(uses).map(({ ofMonth, ...month }) => ({
      ...month,
      spent: sum(ofMonth, spentOn),
    })),
  }
}

const totals = (jobs: JobCost[]) => ({
  count: jobs.length,
  totalCost: sum(jobs, ({ cost }) => cost),
})

const dearestFirst = (a: { totalCost: number }, b: { totalCost: number }) =>
  b.totalCost - a.totalCost

const monthDays = 365 / 12

/**
 * The number of months in a period, for averages. Without a start date it begins with the first
 * month that has a cost.
 */
export function monthsIn({ dateFrom, dateTo }: CostFilter, months: string[], now: Date) {
  // An empty dateTo counts as missing too, because of ||.
  const end = new Date(dateTo || now)
  if (dateFrom) {
    const days = (end.getTime() - Date.parse(dateFrom)) / 86_400_000
    // 90 days / 30.42 = 2.96, so 3 months. A period of a few days still counts as 1.
    return Math.max(1, Math.round(days / monthDays))
  }
  // toSorted leaves the caller's array as it was; as text, the smallest month is the oldest.
  const [year = 0, month = 0] = (months.toSorted()[0] ?? '').split('-').map(Number)
  // getUTCMonth counts from 0, so the 2 makes both end months count: December 2025 to June 2026 is
  // 12 + 5 + 2 - 12 = 7. A first month after the end still gives 1.
  return months.length === 0
    ? 0
    : Math.max(1, (end.getUTCFullYear() - year) * 12 + end.getUTCMonth() + 2 - month)
}

/**
 * Motorcycles are grouped by id and take the name in their first job, so two with the same name
 * stay apart.
 */
export function maintenanceCosts(jobs: JobCost[], monthCount: number): MaintenanceCostSummary {
  const { totalCost } = totals(jobs)
  const months = byMonth(jobs).map(({ ofMonth, ...month }) => ({ ...month, ...totals(ofMonth) }))
  // One decimal: 200 of 300 gives 667 / 10 = 66.7. Each share is rounded alone, so they may not
  // add up to exactly 100.
  const percentageOf = (cost: number) =>
    totalCost > 0 ? Math.round((cost / totalCost) * 1000) / 10 : 0
  return {
    recordCount: jobs.length,
    totalCost,
    avgCostPerRecord: share(totalCost, jobs.length),
    avgMonthlyCost: share(totalCost, monthCount),
    monthCount,
    byType: grouped(jobs, ({ type }) => type)
      .map(([type, ofType]) => ({ type, ...totals(ofType) }))
      .map((row) => ({ ...row, percentage: percentageOf(row.totalCost) }))
      .toSorted(dearestFirst),
    byMonth: months,
    byMotorcycle: grouped(jobs, ({ motorcycleId }) => motorcycleId)
      .map(([, ofOne]) => ({ name: ofOne[0]!.motorcycle, ...totals(ofOne) }))
      .toSorted(dearestFirst),
  }
}

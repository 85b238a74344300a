/*
 * Compares whole cost summaries with expected objects, so a change in a total, an order or a
 * rounding shows up. The rows are plain objects passed straight to the functions, without a server
 * or database. The month counts get a fixed current time, so they give the same result on any day.
 */
import { expect, test } from 'vitest'
import { maintenanceCosts, monthsIn, sparePartsCosts } from './costs'

test('what parts and the work on them cost', () => {
  // Both costs start as null. The last row keeps them so: it counts as a usage but adds nothing.
  const use = { category: 'BRAKES', cost: null, serviceCost: null } as const
  const uses = [
    { ...use, month: '2026-07', cost: 0.1, serviceCost: 40 },
    { ...use, month: '2026-05', category: 'FLUIDS_CHEMICALS', cost: 59.6 } as const,
    { ...use, month: '2026-07', cost: 0.2 },
    { ...use, month: '2026-07' },
  ]
  // Exact equality holds only because sums are rounded to cents; in floating point 0.1 + 0.2 is
  // 0.30000000000000004.
  expect(sparePartsCosts(uses, 10)).toEqual({
    usageCount: 4,
    sessionCount: 10,
    totalSpent: 99.9,
    totalPartsCost: 59.9,
    totalLaborCost: 40,
    avgPerSession: 9.99,
    byCategory: [
      { category: 'FLUIDS_CHEMICALS', spent: 59.6 },
      { category: 'BRAKES', spent: 40.3 },
    ],
    byMonth: [
      { year: 2026, month: 5, spent: 59.6 },
      { year: 2026, month: 7, spent: 40.3 },
    ],
  })
  expect(sparePartsCosts([], 0)).toMatchObject({ totalSpent: 0, avgPerSession: 0, byMonth: [] })
})

test('what jobs cost, by kind, month and motorcycle', () => {
  // Two motorcycles share this name but not their id, so they must stay two rows.
  const r6 = { motorcycleId: 'r6', motorcycle: 'R6' }
  const jobs = [
    { ...r6, type: 'OIL_CHANGE' as const, month: '2026-03', cost: 100 },
    { ...r6, type: 'BRAKE_SERVICE' as const, month: '2025-12', cost: 200 },
    { ...r6, motorcycleId: 'other', type: 'OIL_CHANGE' as const, month: '2026-03', cost: 0 },
  ]
  expect(maintenanceCosts(jobs, 6)).toEqual({
    recordCount: 3,
    totalCost: 300,
    avgCostPerRecord: 100,
    avgMonthlyCost: 50,
    monthCount: 6,
    byType: [
      { type: 'BRAKE_SERVICE', count: 1, totalCost: 200, percentage: 66.7 },
      { type: 'OIL_CHANGE', count: 2, totalCost: 100, percentage: 33.3 },
    ],
    byMonth: [
      { year: 2025, month: 12, totalCost: 200, count: 1 },
      { year: 2026, month: 3, totalCost: 100, count: 2 },
    ],
    byMotorcycle: [
      { name: 'R6', totalCost: 300, count: 2 },
      { name: 'R6', totalCost: 0, count: 1 },
    ],
  })
  // The only job costs nothing, so an unguarded percentage would be 0 / 0, which is NaN.
  expect(maintenanceCosts([{ ...jobs[2]! }], 1).byType[0]).toMatchObject({ percentage: 0 })
  expect(maintenanceCosts([], 0)).toMatchObject({ avgCostPerRecord: 0, avgMonthlyCost: 0 })
})

const now = new Date('2026-06-14T10:00:00Z')
const since = (day: string) => ({ dateFrom: `${day}T10:00:00Z`, dateTo: now.toISOString() })

// With a start date the listed months are ignored. Without one, December 2025 to June 2026 counts
// both ends: 7.
test.each([
  ['the last 30 days', since('2026-05-15'), ['2026-06'], 1],
  ['the last 90 days', since('2026-03-16'), ['2026-06'], 3],
  ['the last year', since('2025-06-14'), ['2026-06', '2026-01'], 12],
  ['all since the first job', {}, ['2026-03', '2025-12'], 7],
  ['no job at all', {}, [], 0],
])('the months of %s', (_period, filter, months, count) =>
  expect(monthsIn(filter, months, now)).toBe(count),
)

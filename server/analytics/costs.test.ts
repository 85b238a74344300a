import { expect, test } from 'vitest'
import { maintenanceCosts, sparePartsCosts } from './costs'

test('what parts and the work on them cost', () => {
  const use = { category: 'BRAKES', sessionId: null, cost: null, serviceCost: null } as const
  const uses = [
    { ...use, month: '2026-07', cost: 0.1, serviceCost: 40, sessionId: 'a' },
    { ...use, month: '2026-05', category: 'FLUIDS_CHEMICALS', cost: 59.6 } as const,
    { ...use, month: '2026-07', cost: 0.2, sessionId: 'a' },
    { ...use, month: '2026-07' },
  ]
  expect(sparePartsCosts(uses)).toEqual({
    usageCount: 4,
    sessionCount: 1,
    totalSpent: 99.9,
    totalPartsCost: 59.9,
    totalLaborCost: 40,
    avgPerSession: 99.9,
    byCategory: [
      { category: 'FLUIDS_CHEMICALS', spent: 59.6 },
      { category: 'BRAKES', spent: 40.3 },
    ],
    byMonth: [
      { year: 2026, month: 5, spent: 59.6 },
      { year: 2026, month: 7, spent: 40.3 },
    ],
  })
  expect(sparePartsCosts([])).toMatchObject({ totalSpent: 0, avgPerSession: 0, byMonth: [] })
})

test('what jobs cost, by kind, month and motorcycle', () => {
  const r6 = { motorcycleId: 'r6', motorcycle: 'R6' }
  const jobs = [
    { ...r6, type: 'OIL_CHANGE' as const, month: '2026-03', cost: 100 },
    { ...r6, type: 'BRAKE_SERVICE' as const, month: '2025-12', cost: 200 },
    { ...r6, motorcycleId: 'other', type: 'OIL_CHANGE' as const, month: '2026-03', cost: 0 },
  ]
  expect(maintenanceCosts(jobs)).toEqual({
    recordCount: 3,
    totalCost: 300,
    avgCostPerRecord: 100,
    avgMonthlyCost: 150,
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
  expect(maintenanceCosts([{ ...jobs[2]! }]).byType[0]).toMatchObject({ percentage: 0 })
  expect(maintenanceCosts([])).toMatchObject({ avgCostPerRecord: 0, avgMonthlyCost: 0 })
})

/*
 * Enters maintenance jobs, spare parts and their uses over the API and checks that the cost and
 * stock routes agree on them. Two uses of two pads each are recorded, one within a job and one on
 * its own, so it shows which figures count a use and which count a job.
 */
import { expect, test } from 'vitest'
import { r6 } from '@/test/garage'
import { join, serve } from '@/test/serve'

test('costs and stock agree with the records and the shelf they come from', async () => {
  const rider = await join(await serve())
  const add = async (path: string, body: object) => (await rider.post(path, body)).body.data.id
  const read = async (path: string) => (await rider.get(`/analytics/${path}`)).body.data
  const motorcycleId = await add('/motorcycles', r6)
  const other = await add('/motorcycles', { ...r6, nickname: 'Blue' })
  const part = { category: 'BRAKES', minQuantity: 2, unitCost: 60, motorcycleId }
  const pads = await add('/spare-parts', { ...part, name: 'Pads', quantity: 5 })
  await add('/spare-parts', { ...part, name: 'Lever', quantity: 0 })

  const job = { type: 'BRAKE_SERVICE', motorcycleId, date: '2026-06-14', cost: 40 }
  const record = await add('/maintenance-records', job)
  const use = { sparePartId: pads, quantity: 2, cost: 120 }
  const inJob = { ...use, usedAt: '2026-06-14', maintenanceRecordId: record }
  // The service cost equals the cost of the job it belongs to. It counts in the costs of parts,
  // but must not be added to the job a second time.
  await add('/spare-parts/usage', { ...inJob, serviceCost: 40 })
  await add('/spare-parts/usage', { ...use, usedAt: '2026-07-01T09:00:00Z' })
  await add('/maintenance-records', { ...job, motorcycleId: other, date: '2026-06-15', cost: 9 })

  // By the hour this span would end before it starts. Only the days count, so it covers the whole
  // 14th of June.
  const day = 'dateFrom=2026-06-14T20:00:00.000Z&dateTo=2026-06-14T03:00:00.000Z'
  // The first job costs 40 + 120 for its pads, the second 9, together 169. The use of July belongs
  // to no job and is left out.
  expect(await read('maintenance-costs')).toMatchObject({ recordCount: 2, totalCost: 169 })
  expect(await read(`maintenance-costs?${day}`)).toMatchObject({ totalCost: 160 })
  expect(await read(`maintenance-costs?motorcycleId=${other}`)).toMatchObject({
    byMotorcycle: [{ name: 'Blue', totalCost: 9, count: 1 }],
  })
  // Two uses at 120 and the service cost of 40 make 280, and the 14th alone has 120 + 40.
  expect(await read('spare-parts-cost')).toMatchObject({ usageCount: 2, totalSpent: 280 })
  expect(await read(`spare-parts-cost?${day}`)).toMatchObject({ usageCount: 1, totalSpent: 160 })

  const { lowStockParts, outOfStockParts } = (await rider.get('/spare-parts/stats')).body.data
  // Of five pads one is left, worth 60. The lever has none in stock, so it is not among
  // totalParts.
  expect(await read('spare-parts-inventory')).toEqual({
    totalParts: 1,
    totalValue: 60,
    statusCounts: { lowStock: lowStockParts.length, outOfStock: outOfStockParts.length },
  })

  // The deleted part still has to be listed with its past uses. Its totalCost is 2 × 120, without
  // the service cost.
  await rider.delete(`/spare-parts/${pads}`)
  const usage = { sparePartId: pads, usageCount: 2, totalQuantityUsed: 4, totalCost: 240 }
  expect(await read('spare-parts-most-used?limit=1')).toMatchObject([
    { ...usage, currentStock: 1, unitPrice: 60 },
  ])
})

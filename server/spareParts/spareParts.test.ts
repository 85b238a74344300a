/*
 * Tests spare parts over HTTP, together with the jobs, sessions, grants and predictions that
 * depend on them. The tests share one app with a fixed clock, and each starts with newly joined
 * people, so their shelves do not mix. The helpers enter data through the same endpoints that are
 * tested, and `shelf` reads back quantity and status, the pair that most stock checks compare.
 */
import { beforeAll, expect, test } from 'vitest'
import type { SharingPermissionFlags } from '@/contract/sharing'
import { r6, share, sheet } from '@/test/garage'
import { join, type Person, serve } from '@/test/serve'
import { brno, ride } from '@/test/tracks'

let app: Awaited<ReturnType<typeof serve>>
// The fixed day decides which events are still to come: in the last test, one on 12 June is.
beforeAll(async () => {
  app = await serve({ clock: () => new Date('2026-06-10T12:00:00Z') })
})

/**
 * Fails at once with the path and the message, so that a refused preparation is not mistaken for a
 * failed expectation later. Returns the id of what was entered.
 */
async function add(person: Person, path: string, body: object): Promise<string> {
  const reply = await person.post(path, body)
  if (reply.status !== 200) throw new Error(`${path}: ${reply.body.message}`)
  // The id is under `data` in some replies and at the top level in others.
  return reply.body.data?.id ?? reply.body.id
}

/**
 * Four units with a minimum of two: taking two leaves 2, which already counts as LOW_STOCK when
 * the status is derived, since the comparison is `<=`. Two units cost 91.
 */
const pads = { name: 'Brake pads', category: 'BRAKES', quantity: 4, minQuantity: 2, unitCost: 45.5 }

async function riderWithPads() {
  const rider = await join(app)
  const motorcycleId = await add(rider, '/motorcycles', r6)
  const partId = await add(rider, '/spare-parts', { ...pads, motorcycleId })
  return { rider, motorcycleId, partId }
}

const shelf = async (person: Person, id: string) => {
  const { quantity, status } = (await person.get(`/spare-parts/${id}`)).body.data
  return [quantity, status]
}

// The stock goes from 4 to 2, 0, 3 and back to 4, and the use moves along when its job gets
// another date.
test('the shelf follows a job through its life: entered, corrected, moved to another day, deleted', async () => {
  const { rider, motorcycleId, partId } = await riderWithPads()
  const setupId = await add(rider, '/setups', { ...sheet, motorcycleId })
  const trackId = await add(rider, '/tracks', brno)
  // Ridden the day after the job, so the use does not belong to this session at first.
  const sessionId = ride(rider, { trackId, setupId, date: '2026-06-02T09:00:00.000Z' })
  const job = { motorcycleId, type: 'BRAKE_SERVICE', date: '2026-06-01', cost: 30 }
  const recordId = await add(rider, '/maintenance-records', job)
  const use = { sparePartId: partId, quantity: 2, usedAt: job.date, cost: 91 }
  const useId = await add(rider, '/spare-parts/usage', { ...use, maintenanceRecordId: recordId })
  expect(await shelf(rider, partId)).toEqual([2, 'LOW_STOCK'])

  const record = async () => (await rider.get(`/maintenance-records/${recordId}`)).body.data
  const sparePart = { id: partId, name: 'Brake pads', quantity: 2, unitCost: 45.5 }
  expect((await record()).sparePartUsages).toMatchObject([{ id: useId, cost: 91, sparePart }])

  const path = `/spare-parts/usage/${useId}`
  // The use holds 2 and the shelf has 2 left, so 4 is the highest possible quantity and 5 is
  // refused. The next request takes exactly what is left.
  expect((await rider.put(path, { quantity: 5 })).status).toBe(400)
  await rider.put(path, { quantity: 4, cost: 182 })
  expect(await shelf(rider, partId)).toEqual([0, 'OUT_OF_STOCK'])
  // Lowering the use from 4 to 1 puts three units back, which is above the minimum again.
  await rider.put(path, { quantity: 1, cost: 45.5 })
  expect(await shelf(rider, partId)).toEqual([3, 'AVAILABLE'])

  const atSession = async () =>
    (await rider.get(`/sessions/${sessionId}`)).body.data.sparePartUsages
  expect(await atSession()).toEqual([])
  // Only the job is changed. Its use has to take over the new date, and the session of that day
  // then lists it.
  await rider.put(`/maintenance-records/${recordId}`, { date: '2026-06-02' })
  expect(await atSession()).toMatchObject([{ quantity: 1, sparePart: { name: 'Brake pads' } }])
  const history = await rider.get(`/spare-parts/${partId}/usage`)
  expect(history.body.data).toMatchObject([{ usedAt: '2026-06-02T00:00:00.000Z', quantity: 1 }])

  // Deleting the job also deletes its use and puts the last unit back: 3 + 1 = 4.
  await rider.delete(`/maintenance-records/${recordId}`)
  expect(await shelf(rider, partId)).toEqual([4, 'AVAILABLE'])
  expect((await rider.get(`/spare-parts/${partId}/usage`)).body.data).toEqual([])
})

// The request asks for a use and a new job together. When the use is refused, the job must not
// remain without its part.
test('more than there is takes nothing, and enters no job either', async () => {
  const { rider, motorcycleId, partId } = await riderWithPads()
  const reply = await rider.post('/spare-parts/usage', {
    sparePartId: partId,
    quantity: 5,
    usedAt: '2026-06-01T10:00:00Z',
    createMaintenanceRecord: true,
    maintenanceData: { motorcycleId, type: 'BRAKE_SERVICE', date: '2026-06-01T10:00:00Z' },
  })
  expect(reply.status).toBe(400)
  expect(reply.body.message).toMatch('Available: 4, Requested: 5')
  expect(await shelf(rider, partId)).toEqual([4, 'AVAILABLE'])
  const records = await rider.get(`/maintenance-records/motorcycle/${motorcycleId}`)
  expect(records.body.data).toEqual([])
})

test('a job and its parts are one: all of it is stored, once, or nothing', async () => {
  const { rider, motorcycleId, partId } = await riderWithPads()
  const lever = await add(rider, '/spare-parts', { name: 'Lever', category: 'OTHER', quantity: 1 })
  // The sender chooses the ids of the uses. A repeated request therefore names the same uses
  // instead of adding new ones.
  const [pads, levers] = [crypto.randomUUID(), crypto.randomUUID()]
  const job = { motorcycleId, type: 'BRAKE_SERVICE', date: '2026-06-01' }
  const records = async () =>
    (await rider.get(`/maintenance-records/motorcycle/${motorcycleId}`)).body.data
  const parts = {
    [pads]: { sparePartId: partId, quantity: 3, cost: 91 },
    [levers]: { sparePartId: lever, quantity: 2 },
  }
  // Three of four pads would be available, but not two levers when there is one. The whole request
  // is refused, so the pads stay at 4 and no job is entered.
  expect((await rider.post('/maintenance-records', { ...job, parts })).status).toBe(400)
  expect([await records(), await shelf(rider, partId)]).toEqual([[], [4, 'AVAILABLE']])

  parts[levers]!.quantity = 1
  const id = await add(rider, '/maintenance-records', { ...job, parts })
  // the same correction is sent again, after a lost reply
  const corrected = { [pads]: { quantity: 4 }, [levers]: null }
  // The three requests ask for the same result: four pads and no lever. Repeating them must not
  // take pads again or put the lever back twice, so the shelves end at 0 and 1.
  for (const changes of [corrected, corrected, { ...parts, ...corrected }])
    await rider.put(`/maintenance-records/${id}`, { parts: changes })
  // The correction sent just a quantity, so the cost of 91 is kept. The date comes from the job.
  expect(await records()).toMatchObject([
    {
      id,
      sparePartUsages: [{ id: pads, quantity: 4, cost: 91, usedAt: '2026-06-01T00:00:00.000Z' }],
    },
  ])
  expect([(await shelf(rider, partId))[0], (await shelf(rider, lever))[0]]).toEqual([0, 1])

  const other = await add(rider, '/maintenance-records', job)
  // This id already belongs to a use in the first job. Sent with another job it is refused, so a
  // use cannot be drawn from one job into another.
  const taken = { [pads]: { sparePartId: lever, quantity: 1 } }
  expect((await rider.put(`/maintenance-records/${other}`, { parts: taken })).status).toBe(404)
})

// The first case changes nothing, so the status is not derived: 1 <= 1 would otherwise give
// LOW_STOCK. In the second, 9 is above the default minimum of 1; in the third, 9 <= 9 is low.
// ORDERED survives a new quantity, and a status that is sent wins over the derived one.
test.each([
  [{ quantity: 1, minQuantity: 1 }, {}, 'AVAILABLE'],
  [{ quantity: 0, status: 'OUT_OF_STOCK' }, { quantity: 9 }, 'AVAILABLE'],
  [{ quantity: 9 }, { minQuantity: 9 }, 'LOW_STOCK'],
  [{ quantity: 0, status: 'ORDERED' }, { quantity: 1 }, 'ORDERED'],
  [{ quantity: 0, status: 'OUT_OF_STOCK' }, { quantity: 9, status: 'RESERVED' }, 'RESERVED'],
])('a part entered as %o and changed to %o is %s', async (entered, changes, status) => {
  const rider = await join(app)
  const id = await add(rider, '/spare-parts', { name: 'Lever', category: 'OTHER', ...entered })
  await rider.put(`/spare-parts/${id}`, changes)
  expect((await shelf(rider, id))[1]).toBe(status)
})

test('each part is in one alert at most, and a deleted one in none; its uses still name it', async () => {
  const rider = await join(app)
  const enter = (name: string, more: object) =>
    add(rider, '/spare-parts', { name, category: 'OTHER', ...more })
  // Quantity and minimum are both 1 by default. The alert compares with `<` while the status is
  // AVAILABLE, so a part entered without numbers raises none.
  await enter('Default', {})
  await enter('Nobody set the status', { quantity: 1, minQuantity: 3 })
  await enter('Nothing left', { quantity: 0 })
  // Nothing is in stock, but ORDERED keeps the part out of both alerts.
  await enter('On its way', { quantity: 0, status: 'ORDERED' })
  const gone = await enter('Gone', { quantity: 1, status: 'LOW_STOCK' })
  // Uses up the last unit, so the part would be in the alert for empty stock if it were not
  // archived next.
  await add(rider, '/spare-parts/usage', { sparePartId: gone, quantity: 1, usedAt: '2026-06-01' })
  await rider.delete(`/spare-parts/${gone}`)

  const { lowStockParts, outOfStockParts } = (await rider.get('/spare-parts/stats')).body.data
  const names = (parts: { name: string }[]) => parts.map(({ name }) => name)
  expect(names(lowStockParts)).toEqual(['Nobody set the status'])
  expect(names(outOfStockParts)).toEqual(['Nothing left'])
  expect((await rider.get(`/spare-parts/${gone}/usage`)).body.data).toHaveLength(1)
  // The search ignores case: 'ON ITS' finds 'On its way'.
  expect((await rider.get('/spare-parts?search=ON%20ITS')).body.data).toHaveLength(1)
})

/**
 * The flags say what the mechanic may do for the rider, the ids for which motorcycles.
 */
async function mechanicOf(rider: Person, flags: Partial<SharingPermissionFlags>, ids: string[]) {
  const mechanic = await join(app, 'MECHANIC', { name: 'Jan Kowal' })
  share(rider, mechanic, flags, ids)
  return mechanic
}

test('a mechanic takes parts from either shelf; the rider pays his price, and sees no more of it', async () => {
  const { rider, motorcycleId, partId } = await riderWithPads()
  const mechanic = await mechanicOf(rider, { canAddMaintenance: true }, [motorcycleId])
  const own = await add(mechanic, '/spare-parts', { ...pads, name: 'My pads', unitCost: 20 })
  const data = { motorcycleId, type: 'BRAKE_SERVICE', date: '2026-06-01', description: 'Pads' }
  const use = { quantity: 2, usedAt: '2026-06-01', createMaintenanceRecord: true }
  // Two units at 33.35 make the expected 66.7, so the `cost` of 40 sent along does not count. The
  // `serviceCost` of 50 becomes the cost of the job.
  const billed = { useOwnInventory: true, billablePrice: 33.35, serviceCost: 50, cost: 40 }

  // no rider is selected: the owner of the motorcycle decides
  const usage = { ...use, ...billed, sparePartId: own, maintenanceData: data }
  // The mechanic sees his own stock and the 20 he paid per unit.
  expect((await mechanic.post('/spare-parts/usage', usage)).body.data).toMatchObject({
    useOwnInventory: true,
    performedBy: 'Jan Kowal',
    cost: 66.7,
    sparePart: { quantity: 2, unitCost: 20 },
  })
  expect(await shelf(mechanic, own)).toEqual([2, 'LOW_STOCK'])

  const records = async () =>
    (await rider.get(`/maintenance-records/motorcycle/${motorcycleId}`)).body.data
  const [record] = await records()
  // The rider gets no quantity from the mechanic's shelf, and the unit cost he sees is the billed
  // price, 66.7 / 2 = 33.35, not the 20.
  expect(record).toMatchObject({
    cost: 50,
    serviceProvider: 'Jan Kowal',
    sparePartUsages: [{ cost: 66.7, sparePart: { name: 'My pads', quantity: null } }],
  })
  expect(record.sparePartUsages[0].sparePart.unitCost).toBeCloseTo(33.35)
  const [{ id }] = record.sparePartUsages
  // The rider may read this use in his records, but not change it.
  expect((await rider.put(`/spare-parts/usage/${id}`, { quantity: 1 })).status).toBe(403)

  // the mechanic may add maintenance records, but not see the garage
  const taken = { ...use, sparePartId: partId, maintenanceData: data }
  expect((await mechanic.post('/spare-parts/usage', taken)).status).toBe(403)
  // The same part is asked for by way of a new job with parts, which must not get round the
  // missing right to the garage.
  const whole = { ...data, parts: { [crypto.randomUUID()]: { sparePartId: partId, quantity: 1 } } }
  expect((await mechanic.post('/maintenance-records', whole)).status).toBe(403)
  share(rider, mechanic, { canAddMaintenance: true, allowGarage: true }, [motorcycleId])
  expect((await mechanic.post('/spare-parts/usage', taken)).status).toBe(200)
  expect(await shelf(rider, partId)).toEqual([2, 'LOW_STOCK'])

  // There are two jobs now, one with the mechanic's pads and one with the rider's. Deleting them
  // returns two units to each shelf, not four to one of them.
  for (const job of await records()) await rider.delete(`/maintenance-records/${job.id}`)
  expect(await shelf(rider, partId)).toEqual([4, 'AVAILABLE'])
  expect(await shelf(mechanic, own)).toEqual([4, 'AVAILABLE'])
})

test('what a mechanic put in stays in the records of his riders when he leaves', async () => {
  const { rider, motorcycleId } = await riderWithPads()
  const mechanic = await mechanicOf(rider, { canAddMaintenance: true }, [motorcycleId])
  const own = await add(mechanic, '/spare-parts', { ...pads, name: 'My pads' })
  const job = { motorcycleId, type: 'BRAKE_SERVICE', date: '2026-06-01' }
  const maintenanceRecordId = await add(rider, '/maintenance-records', job)
  const use = { sparePartId: own, useOwnInventory: true, quantity: 1, usedAt: job.date }
  await add(mechanic, '/spare-parts/usage', { ...use, billablePrice: 60, maintenanceRecordId })
  // Removes the user directly in the database, so what the records keep depends on the database
  // itself.
  app.database.prepare('DELETE FROM user WHERE id = ?').run(mechanic.id)
  const { body } = await rider.get(`/maintenance-records/${maintenanceRecordId}`)
  // The link to the part is gone, while name, category and billed cost remain with the use.
  expect(body.data.sparePartUsages).toMatchObject([
    { cost: 60, sparePartId: null, sparePart: { name: 'My pads', category: 'BRAKES' } },
  ])
  // No part is left to take the unit back, and the record can be deleted all the same.
  expect((await rider.delete(`/maintenance-records/${maintenanceRecordId}`)).status).toBe(200)
})

test('of oil that all motorcycles share, a mechanic sees what went into those of his grant', async () => {
  const { rider, motorcycleId } = await riderWithPads()
  // Entered without a motorcycle. The mechanic may see the part, but its uses are still limited by
  // motorcycle: one of the two for him, both for the rider.
  const oil = await add(rider, '/spare-parts', { ...pads, name: 'Oil', universalPart: true })
  const other = await add(rider, '/motorcycles', r6)
  for (const id of [motorcycleId, other])
    await add(rider, '/spare-parts/usage', {
      sparePartId: oil,
      quantity: 1,
      usedAt: '2026-06-01',
      createMaintenanceRecord: true,
      maintenanceData: { motorcycleId: id, type: 'OIL_CHANGE', date: '2026-06-01' },
    })
  const mechanic = await mechanicOf(rider, { allowGarage: true }, [motorcycleId])
  expect((await mechanic.get(`/spare-parts/${oil}/usage`)).body.data).toHaveLength(1)
  expect((await rider.get(`/spare-parts/${oil}/usage`)).body.data).toHaveLength(2)
})

test('nobody puts the motorcycle of somebody else on his shelf, or takes parts from a stranger', async () => {
  const { motorcycleId, partId } = await riderWithPads()
  const stranger = await join(app)
  const id = await add(stranger, '/spare-parts', pads)
  // Refused although the part is his own, because the motorcycle is not in his sight.
  expect((await stranger.put(`/spare-parts/${id}`, { motorcycleId })).status).toBe(400)
  const use = { sparePartId: partId, quantity: 1, usedAt: '2026-06-01' }
  // Claiming the part as his own inventory makes no difference. The reply is 404, as for a part
  // that does not exist.
  for (const more of [{}, { useOwnInventory: true }])
    expect((await stranger.post('/spare-parts/usage', { ...use, ...more })).status).toBe(404)
})

test('whichever was entered first, a part and the session it was used at find each other', async () => {
  const { rider, motorcycleId, partId } = await riderWithPads()
  const setupId = await add(rider, '/setups', { ...sheet, motorcycleId })
  // At this longitude local time is ten hours ahead of UTC in June, so the local day differs from
  // the UTC day for part of the time.
  const trackId = await add(rider, '/tracks', { ...brno, longitude: 145.2, latitude: -38.5 })
  const enter = (date: string) =>
    add(rider, '/sessions', { trackId, setupId, date, type: 'practice' })
  const use = (usedAt: string) =>
    add(rider, '/spare-parts/usage', { sparePartId: partId, quantity: 1, usedAt, cost: 30 })
  const unitsAt = async (id: string) =>
    (await rider.get(`/sessions/${id}`)).body.data.sparePartUsages.length
  const costs = async () => {
    const { sessionCount, avgPerSession } = (await rider.get('/analytics/spare-parts-cost')).body
      .data
    return [sessionCount, avgPerSession]
  }
  // This is 10:30 on 6 June at the track.
  await use('2026-06-06T00:30:00Z')
  await use('2026-06-06') // a date without a time
  // Without a session there is nothing to divide by, and the average is 0.
  expect(await costs()).toEqual([0, 0])
  const morning = await enter('2026-06-05T23:00:00Z') // 9:00 on 6 June, local time in Australia
  // Both uses fall on the local day of this session, although its UTC date is 5 June. Two uses of
  // 30 on one session average 60.
  expect([await unitsAt(morning), await costs()]).toEqual([2, [1, 60]])
  const afternoon = await enter('2026-06-06T04:00:00Z')
  // The afternoon session starts at 14:00 local time. The use at 10:30 stays with the last session
  // before it, while the one without a time goes to the last session of the day. 60 on two
  // sessions average 30.
  expect([await unitsAt(morning), await unitsAt(afternoon), await costs()]).toEqual([1, 1, [2, 30]])
  // Moves the morning session to 5 June local time. The use at 10:30 now has no earlier session
  // that day and falls back to the afternoon one.
  await rider.put(`/sessions/${morning}`, { date: '2026-06-04T23:00:00Z' })
  expect([await unitsAt(morning), await unitsAt(afternoon)]).toEqual([0, 2])
})

test('a mechanic who sees the shelf sees what it will lack, and where his rider goes only if he may', async () => {
  const { rider, motorcycleId } = await riderWithPads()
  const setupId = await add(rider, '/setups', { ...sheet, motorcycleId })
  const other = await add(rider, '/setups', {
    ...sheet,
    motorcycleId: await add(rider, '/motorcycles', r6),
  })
  const trackId = await add(rider, '/tracks', brno)
  // Days 4 and 5 are ridden on a motorcycle outside the mechanic's grant. They must count for him
  // too: with three days instead of five, the oil would seem to last less long than it does for
  // the rider.
  for (const day of [1, 2, 3, 4, 5])
    ride(rider, {
      trackId,
      setupId: day > 3 ? other : setupId,
      date: `2026-05-0${day}T09:00:00.000Z`,
    })
  for (const day of [10, 11, 12, 13])
    ride(rider, { trackId, setupId, date: `2026-03-${day}T09:00:00.000Z` }) // before the parts were bought
  // The purchase date is the earliest date known for this part, so riding days count from 1 May
  // and the four in March do not.
  const oil = { ...pads, name: 'Oil', universalPart: true, purchaseDate: '2026-05-01' }
  const sparePartId = await add(rider, '/spare-parts', oil)
  await add(rider, '/spare-parts/usage', { sparePartId, quantity: 3, usedAt: '2026-05-03' })
  const event = { trackId, startDate: '2026-06-12T10:00:00Z', endDate: '2026-06-13T10:00:00Z' }
  await add(rider, '/events', { ...event, status: 'booked' })
  // A rider who is merely interested adds no days, so the count of events stays 1.
  await add(rider, '/events', { trackId, startDate: '2026-06-20T10:00:00Z', status: 'interested' })

  const mechanic = await mechanicOf(rider, { allowGarage: true }, [motorcycleId])
  const predicted = async () => {
    const path = '/analytics/spare-parts-reorder-predictions/mechanic'
    return (await mechanic.get(path)).body.data.byRider[0].predictions
  }
  // three units on five days; two more days need 1.2, with a margin of 20 % that is 1.44, and one
  // is in stock
  const need = { urgency: 'CRITICAL', currentStock: 1, neededForAllEvents: 1.44 }
  // The need includes the event and its count is shown, but the list is empty: the mechanic may
  // see the garage and not the events.
  expect(await predicted()).toMatchObject([
    { ...need, upcomingEvents: { count: 1, allEvents: [] } },
  ])
  share(rider, mechanic, { allowGarage: true, allowEvents: true }, [motorcycleId])
  const events = { count: 1, allEvents: [{ name: 'Brno' }] }
  expect(await predicted()).toMatchObject([{ ...need, upcomingEvents: events }])
  // The rider gets the same figures. The brake pads, of which nothing was used, are not among the
  // predictions.
  const own = await rider.get('/analytics/spare-parts-reorder-predictions')
  expect(own.body.data).toMatchObject([need])
  expect((await mechanic.get('/spare-parts/predictions/summary')).body.criticalCount).toBe(1)
  const list = await mechanic.get('/analytics/spare-parts-shopping-list/mechanic')
  // With 1.44 needed and 1 in stock, 0.44 is lacking, which makes one whole unit to buy.
  expect(list.body.data).toMatchObject([{ partName: 'Oil', totalNeeded: 1 }])
})

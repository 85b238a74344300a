/*
 * Tests motorcycles through the HTTP interface, together with the grants, maintenance records,
 * setups and sessions that depend on them. The later tests follow one calculation: the odometer is
 * the last typed reading plus the distance ridden since, and the oil service counts from the last
 * oil change. Several of them set the clock, because whether a ride or a record lies before or
 * after a reading decides the result.
 */
import { expect, test } from 'vitest'
import { r6, share, sheet } from '@/test/garage'
import { join, serve } from '@/test/serve'
import { brno, ride } from '@/test/tracks'

test('a motorcycle is filled up, changed in part and archived', async () => {
  const rider = await join(await serve())
  const { body: added } = await rider.post('/motorcycles', r6)
  expect(added.data).toMatchObject({
    ...r6,
    chain: 'stock',
    oil_change_interval: 5000,
    oil_change_unit: 'km',
  })
  const path = `/motorcycles/${added.data.id}`

  // Sends two fields. The null clears the year, while the odometer and the chain, which aren't
  // sent, must keep their values.
  const { body: changed } = await rider.put(path, { nickname: 'Blue', productionYear: null })
  expect(changed.data).toMatchObject({
    nickname: 'Blue',
    productionYear: null,
    odometer: 12_000,
    chain: 'stock',
  })

  // Deleting only archives: the motorcycle leaves the normal list but can still be listed on
  // request and read by its id.
  expect((await rider.delete(path)).body.success).toBe(true)
  expect((await rider.get('/motorcycles')).body.data).toEqual([])
  expect((await rider.get('/motorcycles?includeArchived=true')).body.data).toHaveLength(1)
  expect((await rider.get(path)).body.data.isArchived).toBe(true)
})

test('a deleted motorcycle takes no jobs, parts or setups, and no list counts it', async () => {
  const rider = await join(await serve())
  const motorcycleId = (await rider.post('/motorcycles', r6)).body.data.id
  const job = { motorcycleId, type: 'OIL_CHANGE', date: '2026-05-02' }
  // The record, the part and the invitation must exist before the deletion, so that the test can
  // tell old references from new ones.
  const { id } = (await rider.post('/maintenance-records', job)).body.data
  const oil = { name: 'Oil', category: 'FLUIDS_CHEMICALS', motorcycleId }
  const partId = (await rider.post('/spare-parts', oil)).body.data.id
  const invitation = { type: 'RIDER_TO_MECHANIC', recipientEmail: 'm@example.com' }
  await rider.post('/sharing/invite', { ...invitation, motorcycleIds: [motorcycleId] })
  await rider.delete(`/motorcycles/${motorcycleId}`)

  // New entries for the archived motorcycle are refused: a maintenance record with 404, a part or
  // a setup with 400.
  expect((await rider.post('/maintenance-records', job)).status).toBe(404)
  expect((await rider.post('/spare-parts', oil)).status).toBe(400)
  expect((await rider.post('/setups', { ...sheet, motorcycleId })).status).toBe(400)
  expect((await rider.get('/stats/oil-services')).body.data).toEqual([])
  const [offer] = (await rider.get('/sharing/permissions/rider')).body.permissions
  // The invitation itself survives; it just no longer offers the motorcycle.
  expect(offer.motorcycles).toEqual([])
  // maintenance records of an archived motorcycle can still be corrected
  expect((await rider.put(`/maintenance-records/${id}`, { cost: 40 })).status).toBe(200)
  // The part still names the archived motorcycle, which is refused for a new part but accepted
  // when an existing one is changed.
  expect((await rider.put(`/spare-parts/${partId}`, { ...oil, quantity: 2 })).status).toBe(200)
})

test.each([
  [{ bikeMake: '' }, 'Enter the make'],
  [{ odometer: -1 }, 'The odometer cannot be negative'],
  [{ oil_change_interval: 0 }, 'The oil change interval must be at least 1'],
])('refuses a motorcycle with %o', async (wrong, message) => {
  const rider = await join(await serve())
  // One field of a valid motorcycle is replaced at a time, so the message can come from that field
  // alone.
  const reply = await rider.post('/motorcycles', { ...r6, ...wrong })
  expect([reply.status, reply.body.message]).toEqual([400, message])
})

test('a mechanic sees and does what his grants open, in the right garage', async () => {
  const app = await serve()
  const [mira, jan, mechanic] = [await join(app), await join(app), await join(app, 'MECHANIC')]
  const add = async (rider: typeof mira, model: string) =>
    (await rider.post('/motorcycles', { ...r6, bikeModel: model })).body.data.id as string
  // Two motorcycles of the first rider, of which one is shared, and one of the second rider.
  const [shared, hidden, jans] = [
    await add(mira, 'R6'),
    await add(mira, 'R1'),
    await add(jan, 'RC8'),
  ]
  // The first grant opens the garage for reading and writing, the second one just allows adding
  // maintenance. The different answers below follow from this.
  share(mira, mechanic, { allowGarage: true, canWriteGarage: true }, [shared])
  share(jan, mechanic, { canAddMaintenance: true }, [jans])
  const forMira = { 'x-on-behalf-of-rider': mira.id }
  const models = async (headers: object) =>
    (await mechanic.get('/motorcycles', headers)).body.data?.map(
      (bike: typeof r6) => bike.bikeModel,
    )

  expect(await models(forMira)).toEqual(['R6'])
  // Without the header the mechanic asks for his own garage, which is empty whatever the riders
  // share with him.
  expect(await models({})).toEqual([])
  expect((await mechanic.get(`/motorcycles/${hidden}`, forMira)).status).toBe(404)

  // a motorcycle that a mechanic adds for a rider is shared with that mechanic
  expect((await mechanic.post('/motorcycles', { ...r6, bikeModel: 'R7' }, forMira)).status).toBe(
    200,
  )
  expect(await models(forMira)).toEqual(['R6', 'R7'])
  expect((await mira.get('/motorcycles')).body.data).toHaveLength(3)

  // the owner of the record decides, not the rider selected in the header
  const record = { motorcycleId: jans, type: 'OIL_CHANGE', date: '2026-05-02' }
  // The header names the first rider, but the motorcycle belongs to the second, whose grant allows
  // the record.
  expect((await mechanic.post('/maintenance-records/', record, forMira)).status).toBe(200)
  // The record was sent without an odometer and gets the current one of the motorcycle.
  expect((await jan.get(`/maintenance-records/motorcycle/${jans}`)).body.data).toMatchObject([
    { ...record, odometer: 12_000 },
  ])
  // without access to the garage, only names and the odometer are visible
  expect((await mechanic.get(`/motorcycles/${jans}`)).body.data).toMatchObject({ bikeModel: 'RC8' })
  expect((await mechanic.get(`/motorcycles/${jans}`)).body.data).not.toHaveProperty('ecu')

  // Works without the header: the grant is found through the motorcycle itself.
  expect((await mechanic.put(`/motorcycles/${shared}`, { chain: '520' })).body.data.chain).toBe(
    '520',
  )
  // A motorcycle he may see but not change gives 403, while the hidden one above gave 404.
  expect((await mechanic.put(`/motorcycles/${jans}`, { chain: '520' })).status).toBe(403)
  // The right to write in the garage doesn't include deleting.
  expect((await mechanic.delete(`/motorcycles/${shared}`)).status).toBe(403)
  expect(
    (await mechanic.get('/motorcycles', { 'x-on-behalf-of-rider': mechanic.id })).body.data,
  ).toEqual([])
  // a rider can't use the header to read other riders' data
  expect((await jan.get('/motorcycles', forMira)).body.data).toHaveLength(1)
})

test('the odometer goes on with the laps ridden since its reading was typed', async () => {
  // The clock reads this variable at each call, so assigning it moves the time for the running
  // app.
  let now = new Date('2026-05-01T08:00:00Z')
  const app = await serve({ clock: () => now })
  const rider = await join(app)
  const { id } = (await rider.post('/motorcycles', r6)).body.data
  const setupId = (await rider.post('/setups', { ...sheet, motorcycleId: id })).body.id
  const trackId = (await rider.post('/tracks', brno)).body.data.id
  const odometer = async () => (await rider.get(`/motorcycles/${id}`)).body.data.odometer
  const atBrno = { trackId, setupId, numberOfLaps: 1 }

  ride(rider, { ...atBrno, date: '2026-05-02T09:00:00Z', laps: [140_000, 139_000] })
  expect(await odometer()).toBeCloseTo(12_000 + 2 * 5.403) // more stored laps than the typed number
  now = new Date('2026-05-03T08:00:00Z')
  // A change that doesn't touch the odometer must not count as a new reading, or the 10.806 km
  // ridden before it would be lost.
  await rider.put(`/motorcycles/${id}`, { nickname: 'Blue' })
  expect(await odometer()).toBeCloseTo(12_010.806)
  // The new reading includes the two earlier laps, so they aren't added again. Only the ten laps
  // of the next day count: 12_020 + 54.03 = 12_074.03.
  await rider.put(`/motorcycles/${id}`, { odometer: 12_020 })
  ride(rider, { ...atBrno, date: '2026-05-04T09:00:00Z', numberOfLaps: 10 })
  expect(await odometer()).toBeCloseTo(12_020 + 10 * 5.403)
  const { body } = await rider.get(`/maintenance/next-service/${id}`)
  // The service counts from the first reading of 12_000, as there is no oil change yet: 12_074.03
  // - 12_000 = 74.03 km used.
  expect(body.remaining.distance).toBeCloseTo(5000 - 74.03)

  // moving a setup to another motorcycle leaves its past sessions with the old one
  await rider.put(`/setups/${setupId}`, { motorcycleId: null })
  expect(await odometer()).toBeCloseTo(12_020 + 10 * 5.403)
})

test('a reading includes the rides before it, also those of its day that are entered later', async () => {
  // The motorcycle is added at 14:00 with 12_000 km, so one of the two rides below lies before the
  // reading and one after it.
  const rider = await join(await serve({ clock: () => new Date('2026-05-02T14:00:00Z') }))
  const { id } = (await rider.post('/motorcycles', r6)).body.data
  const setupId = (await rider.post('/setups', { ...sheet, motorcycleId: id })).body.id
  const trackId = (await rider.post('/tracks', { ...brno, length: 5000 })).body.data.id
  const ride = { trackId, setupId, type: 'practice', numberOfLaps: 10 }
  const odometers: number[] = []
  for (const time of ['09:00', '15:00']) {
    await rider.post('/sessions', { ...ride, date: `2026-05-02T${time}:00Z` })
    odometers.push((await rider.get(`/motorcycles/${id}`)).body.data.odometer)
  }
  // The ride at 09:00 is part of the reading although it is entered later. The one at 15:00 adds
  // 10 laps of 5000 m, which is 50 km.
  expect(odometers).toEqual([12_000, 12_050])
})

test('a motorcycle that nobody read the odometer of needs oil like any other, and stays as old when somebody does', async () => {
  let now = new Date('2026-06-01T08:00:00Z')
  const rider = await join(await serve({ clock: () => now }))
  const { id } = (
    await rider.post('/motorcycles', { ...r6, odometer: null, oil_change_interval: 1000 })
  ).body.data
  const setupId = (await rider.post('/setups', { ...sheet, motorcycleId: id })).body.id
  const trackId = (await rider.post('/tracks', { ...brno, length: 5000 })).body.data.id
  const go = (day: string, numberOfLaps: number) =>
    rider.post('/sessions', {
      trackId,
      setupId,
      numberOfLaps,
      date: `2026-${day}T09:00:00Z`,
      type: 'practice',
    })
  const figures = async () => {
    const { odometer, lastOilChangeOdometer } = (await rider.get(`/motorcycles/${id}`)).body.data
    const { remaining } = (await rider.get(`/maintenance/next-service/${id}`)).body
    // Two endpoints have to agree: the distance since the oil change must equal the part of the
    // 1000 km interval that is used up.
    expect(odometer - lastOilChangeOdometer).toBe(1000 - remaining.distance)
    return [odometer, remaining.distance]
  }
  // Without a reading the count starts at 0: 400 laps of 5 km make 2000 km, so an interval of 1000
  // km is overdue by 1000. The ride counts although it took place before the motorcycle was added.
  await go('05-10', 400)
  expect(await figures()).toEqual([2000, -1000])
  // The first reading moves the odometer but not the wear. The oil change moves along from 0 to
  // 13_000, so 2000 km are still used up.
  await rider.put(`/motorcycles/${id}`, { odometer: 15_000 })
  expect(await figures()).toEqual([15_000, -1000])

  // The 0 is treated as no reading: the record shows 15_000 further down, the odometer at the time
  // of the change.
  const change = { motorcycleId: id, type: 'OIL_CHANGE', date: '2026-06-01', odometer: 0 }
  await rider.post('/maintenance-records', change)
  now = new Date('2026-06-20T08:00:00Z')
  // Adds 20 laps of 5 km after the reading, which gives 15_100 and leaves 900 km. The winter
  // session lies before the reading and changes neither figure.
  await go('06-14', 20)
  await go('01-14', 300) // a session of last winter, entered now
  expect(await figures()).toEqual([15_100, 900])
  // The additional 300 km count towards the oil as well: 15_400 - 15_000 = 400 km used, 600 left.
  await rider.put(`/motorcycles/${id}`, { odometer: 15_400 }) // includes 300 km on the road
  expect(await figures()).toEqual([15_400, 600])
  const records = await rider.get(`/maintenance-records/motorcycle/${id}`)
  expect(records.body.data).toMatchObject([{ odometer: 15_000 }])
  // Without a reading, the sessions count again: 400 + 20 + 300 laps of 5 km make 3600 km. For the
  // oil, just the 100 km ridden since the change remain, so 900 km are left.
  await rider.put(`/motorcycles/${id}`, { odometer: null })
  expect(await figures()).toEqual([3600, 900])
})

test('a typing mistake in the odometer leaves no trace in the oil service', async () => {
  const rider = await join(await serve())
  // The mistyped reading is ten times the right one. The oil change below is recorded without an
  // odometer while it still stands.
  const { id } = (await rider.post('/motorcycles', { ...r6, odometer: 124_800 })).body.data
  const remaining = async () =>
    (await rider.get(`/maintenance/next-service/${id}`)).body.remaining.distance
  const change = { motorcycleId: id, type: 'OIL_CHANGE', date: '2026-05-02' }
  const record = `/maintenance-records/${(await rider.post('/maintenance-records', change)).body.data.id}`

  const { body } = await rider.put(`/motorcycles/${id}`, { odometer: 12_480 })
  // The record has no typed odometer of its own, so it follows the correction. Had it kept
  // 124_800, the change would lie far ahead of the motorcycle.
  expect(body.data.lastOilChangeOdometer).toBe(12_480)
  expect(await remaining()).toBe(5000)
  // A value typed into the record does count: 12_480 - 12_000 = 480 km used, which leaves 4520.
  await rider.put(record, { odometer: 12_000 })
  expect(await remaining()).toBe(4520)
  // Null withdraws the typed value, and the record takes the motorcycle's 12_480 again. Its type
  // and date must stay as they were.
  await rider.put(record, { odometer: null, notes: 'Filter too' })
  expect((await rider.get(record)).body.data).toMatchObject({ odometer: 12_480, ...change })
  await rider.delete(record)
  // With no oil change left, the whole interval counts from the corrected reading.
  expect(await remaining()).toBe(5000)
})

test('shortly after midnight east of Greenwich, a lower reading of an oil change leaves the odometer alone', async () => {
  // At 23:30 UTC on the 25th it is already the 26th further east, so a rider there dates his oil
  // change one day ahead of the server.
  const rider = await join(await serve({ clock: () => new Date('2026-12-25T23:30:00Z') }))
  const { id } = (await rider.post('/motorcycles', { ...r6, odometer: 12_000 })).body.data
  const change = { motorcycleId: id, type: 'OIL_CHANGE', date: '2026-12-26', odometer: 11_000 }
  await rider.post('/maintenance-records', change)
  // Despite its later date, the record's 11_000 must not replace the higher reading. It does count
  // for the service: 12_000 - 11_000 = 1000 km used, 4000 left.
  expect((await rider.get(`/motorcycles/${id}`)).body.data.odometer).toBe(12_000)
  const { remaining } = (await rider.get(`/maintenance/next-service/${id}`)).body
  expect(remaining.distance).toBe(4000)
})

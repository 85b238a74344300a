/*
 * Sends setup requests to a served app on behalf of riders and mechanics. The tests cover storing
 * and copying, merging of changes, the nesting limit, the rights of a mechanic, and comparison.
 * Each test serves an app of its own, and within a test the later steps build on the ids and
 * grants of the earlier ones.
 */
import { expect, test } from 'vitest'
import { r6, share, sheet } from '@/test/garage'
import { join, serve } from '@/test/serve'

test('a setup keeps what no screen shows, is copied with it, and stays readable once archived', async () => {
  const rider = await join(await serve())
  // `weather` is a member that the schema does not name, while `preload` and `brand` lie inside a
  // group it does name, so both levels are tested for dropped data.
  const extendedData = {
    suspension: { front: { preload: '6', brand: 'K' } },
    weather: { rain: 'no' },
  }
  const { body: added } = await rider.post('/setups', {
    ...sheet,
    motorcycleId: null,
    extendedData,
  })
  expect(added).toMatchObject({ ...sheet, extendedData, motorcycle: null, createdById: rider.id })

  // Leaves extendedData out, which must keep the stored details and not clear them.
  const { body: renamed } = await rider.put(`/setups/${added.id}`, { name: 'Brno cold' })
  expect(renamed).toMatchObject({ ...sheet, name: 'Brno cold', extendedData })
  const { body: copy } = await rider.post(`/setups/${added.id}/duplicate`)
  expect(copy).toMatchObject({ ...sheet, name: 'Brno cold (Copy)', extendedData })

  await rider.delete(`/setups/${added.id}`)
  // The list leaves out archived setups unless it is asked for them, so only the copy remains.
  expect((await rider.get('/setups')).body.map(({ id }: { id: string }) => id)).toEqual([copy.id])
  expect((await rider.get(`/setups/${added.id}`)).body.isArchived).toBe(true)
})

test('two people on one sheet keep what each has changed', async () => {
  const rider = await join(await serve())
  const front = { preload: '6', oilType: '5W', brand: 'K' }
  const extendedData = { suspension: { front }, misc: { fuelMap: '2' } }
  const draft = { ...sheet, motorcycleId: null, extendedData }
  const path = `/setups/${(await rider.post('/setups', draft)).body.id}`

  // The first person changes only fuelMap and the second only the front suspension, each without
  // sending the other's part. Both changes have to be there at the end.
  await rider.put(path, { frontCompression: 7, extendedData: { misc: { fuelMap: '3' } } })
  // A null removes oilType, while brand, which is not named, stays.
  const changes = { suspension: { front: { preload: '8', oilType: null } } }
  await rider.put(path, { name: 'Brno cold', extendedData: changes })
  expect((await rider.get(path)).body).toMatchObject({ name: 'Brno cold', frontCompression: 7 })
  // toEqual and not toMatchObject, as the latter would overlook an oilType that was left behind.
  expect((await rider.get(path)).body.extendedData).toEqual({
    suspension: { front: { preload: '8', brand: 'K' } },
    misc: { fuelMap: '3' },
  })
  await rider.put(path, { extendedData: { misc: null } })
  expect((await rider.get(path)).body.extendedData).not.toHaveProperty('misc')
})

test('a sheet nested without end is refused: no list could hold it', async () => {
  const rider = await join(await serve())
  let details = {}
  // Each pass wraps the object once more. The JSON text comes to 3000 × 12 + 2 = 36,002
  // characters, below the limit of 50,000, so it is the nesting that gets refused.
  for (let depth = 0; depth < 3000; depth++) details = { details }
  const { status, body } = await rider.post('/setups', {
    ...sheet,
    motorcycleId: null,
    extendedData: details,
  })
  expect([status, body.message]).toEqual([400, 'The details are nested too deeply'])
})

test('a mechanic writes setups into the garage of the motorcycle he names, and only there', async () => {
  const app = await serve()
  const [mira, jan, mechanic] = [await join(app), await join(app), await join(app, 'MECHANIC')]
  const [miras, jans] = [
    (await mira.post('/motorcycles', r6)).body.data.id,
    (await jan.post('/motorcycles', r6)).body.data.id,
  ]
  // Mira lets the mechanic write setups, Jan only read them. The different grants show below whose
  // rights were applied.
  share(mira, mechanic, { allowSetups: true, canWriteSetups: true }, [miras])
  share(jan, mechanic, { allowSetups: true }, [jans])
  const forJan = { 'x-on-behalf-of-rider': jan.id }
  const forMira = { 'x-on-behalf-of-rider': mira.id }

  // The header names Jan but the motorcycle is Mira's, and the motorcycle decides: the setup lands
  // in her garage with the mechanic as its author.
  const { body: added } = await mechanic.post('/setups', { ...sheet, motorcycleId: miras }, forJan)
  expect(added.createdById).toBe(mechanic.id)
  expect((await mira.get('/setups')).body).toHaveLength(1)
  // Jan's grant has no canWriteSetups, hence 403 and not 400.
  expect((await mechanic.post('/setups', { ...sheet, motorcycleId: jans })).status).toBe(403)
  const path = `/setups/${added.id}`
  // Mira's own motorcycle, but added after the grant and not listed in it, so being in the right
  // garage is not enough.
  const notShared = (await mira.post('/motorcycles', r6)).body.data.id
  for (const motorcycleId of [jans, notShared])
    expect((await mechanic.put(path, { motorcycleId })).status).toBe(400)
  expect((await mechanic.put(path, { motorcycleId: null })).status).toBe(400) // the mechanic would lose access to the setup
  expect((await mechanic.post('/setups', { ...sheet, motorcycleId: null }, forMira)).status).toBe(
    400,
  )

  // a setup without a motorcycle is visible to its owner and its author only
  const hers = (await mira.post('/setups', { ...sheet, motorcycleId: null })).body.id
  // The owner may take the motorcycle off, unlike the mechanic above. He still reads this setup
  // because he wrote it, but not the one that Mira wrote.
  await mira.put(path, { motorcycleId: null })
  expect((await mechanic.get(path)).status).toBe(200)
  expect((await mechanic.get(`/setups/${hers}`)).status).toBe(404)
  expect((await mechanic.get('/setups', forMira)).body).toMatchObject([{ id: added.id }])
})

test('compares sheets of several riders field by field, in the order asked', async () => {
  const app = await serve()
  const [mira, jan, mechanic] = [await join(app), await join(app), await join(app, 'MECHANIC')]
  // Shares each new motorcycle for reading before the setup is added to it, so the mechanic can
  // compare setups of both riders.
  const add = async (rider: typeof mira, changes: object) => {
    const motorcycleId = (await rider.post('/motorcycles', { ...r6, productionYear: null })).body
      .data.id
    share(rider, mechanic, { allowSetups: true }, [motorcycleId])
    return (await rider.post('/setups', { ...sheet, ...changes, motorcycleId })).body.id
  }
  // Jan's setup comes first although Mira joined first, so the reply must follow the ids asked
  // for. The front sprocket of 0 tests the empty ratio.
  const setupIds = [await add(jan, { sprocketRear: 45 }), await add(mira, { sprocketFront: 0 })]

  const { body } = await mechanic.post('/setups/compare', { setupIds })
  expect(body.setups).toMatchObject([
    { id: setupIds[0], gearing: { ratio: '3.000' }, motorcycle: { make: 'Yamaha', year: null } },
    { id: setupIds[1], gearing: { ratio: '' } },
  ])
  // Each setup changes a different sprocket of the same sheet, so these two paths differ and the
  // others must not.
  const different = Object.entries<{ isDifferent: boolean }>(body.differences)
  expect(different.filter(([, { isDifferent }]) => isDifferent).map(([path]) => path)).toEqual([
    'gearing.frontSprocket',
    'gearing.rearSprocket',
  ])
  // Mira cannot see Jan's setup, and one unreadable setup fails the whole comparison. A single id
  // is refused by the schema instead.
  expect((await mira.post('/setups/compare', { setupIds })).status).toBe(404)
  expect((await mira.post('/setups/compare', { setupIds: [setupIds[1]] })).status).toBe(400)
})

import { expect, test } from 'vitest'
import { r6, share, sheet } from '@/test/garage'
import { join, type Person, serve } from '@/test/serve'

const bike = async (rider: Person) => (await rider.post('/motorcycles', r6)).body.data.id as string

const invite = (rider: Person, recipientEmail: string, motorcycleIds: string[], permissions = {}) =>
  rider.post('/sharing/invite', {
    recipientEmail,
    type: 'RIDER_TO_MECHANIC',
    motorcycleIds,
    permissions,
  })

test('a rider invites a mechanic who registers later, changes what he may do, and ends it', async () => {
  const app = await serve()
  const rider = await join(app)
  const r6Id = await bike(rider)
  const sent = await invite(rider, ' Jan@Example.com ', [r6Id], { allowSetups: true })
  const again = await invite(rider, 'jan@example.com', [r6Id], { allowSetups: true })
  expect(again.body.invitation.id).toBe(sent.body.invitation.id)
  const permissions = async () => (await rider.get('/sharing/permissions/rider')).body.permissions
  expect(await permissions()).toMatchObject([
    { status: 'PENDING', mechanic: { email: 'jan@example.com' } },
  ])

  const jan = await join(app, 'MECHANIC', { email: 'jan@example.com', name: 'Jan' })
  const known = await permissions()
  expect(known[0].mechanic.name).toBe('') // an account behind the address shows only once he accepts
  const [invitation] = (await jan.get('/sharing/invitations')).body.invitations
  const accepted = await jan.post(`/sharing/invitations/${invitation.id}/accept`, {})
  expect(accepted.body.sharingPermission).toMatchObject({
    status: 'ACCEPTED',
    mechanic: { name: 'Jan' },
    motorcycles: [{ id: r6Id, make: 'Yamaha', model: 'YZF-R6' }],
  })

  // an edit flag without its view flag would not count, so it is not stored
  const path = `/sharing/permissions/${accepted.body.sharingPermission.id}`
  const changed = await rider.put(`${path}/settings`, {
    canWriteGarage: true,
    canWriteSetups: true,
  })
  expect(changed.body.permission.permissions).toMatchObject({
    canWriteGarage: false,
    canWriteSetups: true,
  })
  expect((await jan.put(`${path}/settings`, { allowGarage: true })).status).toBe(404)

  await rider.post('/setups', { ...sheet, motorcycleId: r6Id })
  expect((await jan.get('/sharing/shared/setups')).body.setups).toMatchObject([
    {
      name: sheet.name,
      userId: rider.id,
      mechanicPermissions: { canUpdateAllSetups: true, canWriteGarage: false },
    },
  ])
  await rider.delete(path)
  expect((await jan.get('/sharing/shared/setups')).body.setups).toEqual([])
  expect(await permissions()).toEqual([])
  expect((await rider.get('/sharing/sent-invitations')).body.invitations).toEqual([])
  expect((await invite(rider, 'jan@example.com', [r6Id])).body.success).toBe(true)
})

test('a rider who accepts a mechanic chooses his motorcycles; the mechanic may look, not write', async () => {
  const app = await serve()
  const [rider, mechanic] = [
    await join(app, 'RIDER', { email: 'mira@example.com' }),
    await join(app, 'MECHANIC'),
  ]
  const [shown] = [await bike(rider), await bike(rider)]
  const draft = { recipientEmail: 'mira@example.com', type: 'MECHANIC_TO_RIDER' }
  const { body } = await mechanic.post('/sharing/invite', draft)
  const accept = `/sharing/invitations/${body.invitation.id}/accept`
  expect((await rider.post(accept, { motorcycleIds: [] })).status).toBe(400)
  await rider.post(accept, { motorcycleIds: [shown] })

  const shared = (await mechanic.get('/sharing/shared/motorcycles')).body.motorcycles
  expect(shared).toMatchObject([
    { id: shown, rider: { id: rider.id }, oilChangeInterval: 5000, lastOilChangeOdometer: 12_000 },
  ])
  expect(
    (await mechanic.put(`/sharing/shared/motorcycles/${shown}`, { chain: '520' })).status,
  ).toBe(403)
  // the owner is no mechanic of his own, and nothing is written before that is known
  const byOwner = await rider.put(`/sharing/shared/motorcycles/${shown}`, { chain: '520' })
  expect(byOwner.status).toBe(404)
  expect((await rider.get(`/motorcycles/${shown}`)).body.data.chain).toBe('stock')

  await mechanic.post(`/sharing/permissions/archive/${rider.id}`)
  expect((await mechanic.get('/sharing/shared/motorcycles')).body.motorcycles).toEqual([])
  expect((await mechanic.get('/sharing/permissions/mechanic')).body.permissions).toEqual([])
  const all = await mechanic.get('/sharing/permissions/mechanic?includeArchived=true')
  expect(all.body.permissions).toMatchObject([{ isArchived: true }])
})

test('refuses invitations that make no sense', async () => {
  const app = await serve()
  const rider = await join(app, 'RIDER', { email: 'mira@example.com' })
  const other = await join(app, 'RIDER', { email: 'ola@example.com' })
  const mechanic = await join(app, 'MECHANIC', { email: 'jan@example.com' })
  share(rider, mechanic, {}, [])
  const othersBike = await bike(other)
  const status = async (email: string, ids: string[] = []) =>
    (await invite(rider, email, ids)).status
  expect(await status('no address')).toBe(400)
  expect(await status('mira@example.com')).toBe(400)
  expect(await status('ola@example.com')).toBe(400)
  expect(await status('jan@example.com')).toBe(409)
  expect(await status('new@example.com', [othersBike])).toBe(400)
})

test('the overview of a mechanic tells which motorcycle needs oil and what is planned', async () => {
  const app = await serve({ clock: () => new Date('2026-05-02T08:00:00Z') })
  const [rider, mechanic] = [await join(app), await join(app, 'MECHANIC')]
  const [id, sold] = [await bike(rider), await bike(rider)]
  share(rider, mechanic, { allowGarage: true }, [id, sold])
  await rider.delete(`/motorcycles/${sold}`)
  await rider.put(`/motorcycles/${id}`, { odometer: 16_500 })
  const plan = { motorcycleId: id, type: 'BRAKE_SERVICE', date: '2026-04-01' }
  await rider.post('/maintenance-records', { ...plan, nextServiceDate: '2026-05-20' })
  await rider.post('/maintenance-records', { ...plan, type: 'OTHER', nextServiceMileage: 16_000 })
  const { overview } = (await mechanic.get('/sharing/shared/maintenance-overview')).body
  expect(overview).toEqual({
    [id]: {
      nextOilService: { priority: 'medium', percentage: 90, distance: 500, unit: 'km' },
      upcomingMaintenance: [{ type: 'BRAKE_SERVICE', priority: 'medium' }],
      dueMaintenance: [{ type: 'OTHER', priority: 'high' }],
    },
  })
})

test('a list shows what its own flags open, and only to somebody who is a mechanic today', async () => {
  const app = await serve()
  const [rider, mechanic] = [await join(app), await join(app, 'MECHANIC')]
  const id = await bike(rider)
  await rider.post('/setups', { ...sheet, motorcycleId: id })
  const shared = async () => {
    const { motorcycles } = (await mechanic.get('/sharing/shared/motorcycles')).body
    const { setups } = (await mechanic.get('/sharing/shared/setups')).body
    const { overview } = (await mechanic.get('/sharing/shared/maintenance-overview')).body
    return [motorcycles.length, setups.length, Object.keys(overview).length]
  }
  share(rider, mechanic, { canAddMaintenance: true }, [id])
  expect(await shared()).toEqual([1, 0, 1])
  share(rider, mechanic, { allowSetups: true }, [id])
  expect(await shared()).toEqual([1, 1, 0])
  app.database.prepare(`UPDATE user SET role = 'RIDER' WHERE id = ?`).run(mechanic.id)
  expect(await shared()).toEqual([0, 0, 0])
})

/*
 * Exercises sharing between riders and mechanics through the HTTP routes, from invitation to the
 * end of a grant. Most steps act as a person returned by `join` on a server started by the test
 * itself, and check what the other side can then see. Some tests set up a grant with `share`
 * instead of going through an invitation. Where an empty list or a 404 is expected, a matching
 * record usually exists, so that the result shows a rule at work and not merely missing data.
 */
import { expect, test } from 'vitest'
import { r6, share, sheet } from '@/test/garage'
import { join, type Person, serve } from '@/test/serve'
import { edits, views } from '@/test/world'

/**
 * Two calls give two motorcycles with the same data, so tests tell them apart by id only.
 */
const bike = async (rider: Person) => (await rider.post('/motorcycles', r6)).body.data.id as string

/**
 * Returns the whole response, not just the body, because some tests expect a refusal and check its
 * status.
 */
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
  // The first address has spaces and capitals, the second has neither. Getting the same invitation
  // id back shows that both count as one address and that inviting again opens no second
  // invitation.
  const sent = await invite(rider, ' Jan@Example.com ', [r6Id], { allowSetups: true })
  const again = await invite(rider, 'jan@example.com', [r6Id], { allowSetups: true })
  expect(again.body.invitation.id).toBe(sent.body.invitation.id)
  // A function, because the list is fetched anew after each step of the test.
  const permissions = async () => (await rider.get('/sharing/permissions/rider')).body.permissions
  expect(await permissions()).toMatchObject([
    { status: 'PENDING', mechanic: { email: 'jan@example.com' } },
  ])

  // Jan registers only now. The invitation reaches him because his address is the one invited.
  const jan = await join(app, 'MECHANIC', { email: 'jan@example.com', name: 'Jan' })
  const known = await permissions()
  expect(known[0].mechanic.name).toBe('') // his name is hidden until he accepts
  const [invitation] = (await jan.get('/sharing/invitations')).body.invitations
  const accepted = await jan.post(`/sharing/invitations/${invitation.id}/accept`, {})
  expect(accepted.body.sharingPermission).toMatchObject({
    id: known[0].id, // unchanged, so that an open page goes on working
    status: 'ACCEPTED',
    mechanic: { name: 'Jan' },
    motorcycles: [{ id: r6Id, make: 'Yamaha', model: 'YZF-R6' }],
  })
  const repeated = await jan.post(`/sharing/invitations/${invitation.id}/accept`, {})
  expect(repeated).toEqual(accepted) // a repeated request, after a lost reply

  // an edit flag without its view flag would not count, so it is not stored
  const path = `/sharing/permissions/${accepted.body.sharingPermission.id}`
  // `allowSetups` was granted with the invitation, so `canWriteSetups` has its view flag.
  // `allowGarage` was not, so `canWriteGarage` comes back false.
  const changed = await rider.put(`${path}/settings`, {
    canWriteGarage: true,
    canWriteSetups: true,
  })
  expect(changed.body.permission.permissions).toMatchObject({
    canWriteGarage: false,
    canWriteSetups: true,
  })
  // The terms are the rider's to set: the mechanic gets 404 for the very permission he has
  // accepted.
  expect((await jan.put(`${path}/settings`, { allowGarage: true })).status).toBe(404)

  await rider.post('/setups', { ...sheet, motorcycleId: r6Id })
  // The flags on a shared record have names of their own: the stored `canWriteSetups` appears here
  // as `canUpdateAllSetups`.
  expect((await jan.get('/sharing/shared/setups')).body.setups).toMatchObject([
    {
      name: sheet.name,
      userId: rider.id,
      mechanicPermissions: { canUpdateAllSetups: true, canWriteGarage: false },
    },
  ])
  // Ending must clear every trace that would block or mislead: the mechanic's list, the rider's
  // permissions and her sent invitations are empty, and the same address can be invited again.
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
  // Only the first id is kept. The second motorcycle is there to be left out of the choice below.
  const [shown] = [await bike(rider), await bike(rider)]
  const draft = { recipientEmail: 'mira@example.com', type: 'MECHANIC_TO_RIDER' }
  const { body } = await mechanic.post('/sharing/invite', draft)
  const accept = `/sharing/invitations/${body.invitation.id}/accept`
  // Accepting without a motorcycle is refused, but the invitation stays open, as the next request
  // accepts it.
  expect((await rider.post(accept, { motorcycleIds: [] })).status).toBe(400)
  await rider.post(accept, { motorcycleIds: [shown] })

  const shared = (await mechanic.get('/sharing/shared/motorcycles')).body.motorcycles
  // `toMatchObject` also compares the length of arrays, so this proves that the second motorcycle
  // is not shown.
  expect(shared).toMatchObject([
    { id: shown, rider: { id: rider.id }, oilChangeInterval: 5000, lastOilChangeOdometer: 12_000 },
  ])
  // 403 and not 404, since the mechanic may see this motorcycle and only lacks the right to write.
  expect(
    (await mechanic.put(`/sharing/shared/motorcycles/${shown}`, { chain: '520' })).status,
  ).toBe(403)
  // owners cannot use the mechanic's routes for themselves; they are refused before anything is written
  const byOwner = await rider.put(`/sharing/shared/motorcycles/${shown}`, { chain: '520' })
  expect(byOwner.status).toBe(404)
  // The status alone would not show whether the change was stored before the refusal, so the
  // motorcycle is read again.
  expect((await rider.get(`/motorcycles/${shown}`)).body.data.chain).toBe('stock')

  // The path takes the id of the rider, not that of the permission. Archiving empties both lists
  // of the mechanic until archived entries are asked for.
  await mechanic.post(`/sharing/permissions/archive/${rider.id}`)
  expect((await mechanic.get('/sharing/shared/motorcycles')).body.motorcycles).toEqual([])
  expect((await mechanic.get('/sharing/permissions/mechanic')).body.permissions).toEqual([])
  const all = await mechanic.get('/sharing/permissions/mechanic?includeArchived=true')
  expect(all.body.permissions).toMatchObject([{ isArchived: true }])
})

test('an invitation waits only for somebody who can answer it, and moves with his address', async () => {
  const app = await serve()
  const [rider, mechanic] = [await join(app), await join(app, 'MECHANIC')]
  for (const email of ['jan@example.com', 'eva@example.com']) await invite(rider, email, [])
  // The same address now has two open invitations, one for each role its future owner might have.
  const asked = { recipientEmail: 'jan@example.com', type: 'MECHANIC_TO_RIDER' }
  await mechanic.post('/sharing/invite', asked)
  const jan = await join(app, 'MECHANIC', { email: 'jan@example.com', name: 'Jan' })
  const eva = await join(app, 'RIDER', { email: 'eva@example.com' })
  // Eva was invited as a mechanic but registered as a rider, so the invitation is not offered to
  // her.
  expect((await eva.get('/sharing/invitations')).body.invitations).toEqual([])

  const admin = await join(app, 'ADMIN')
  const draft = { name: 'Jan', email: 'kowal@example.com', role: 'MECHANIC' }
  // The admin changes Jan's address while his invitations are open. He must still find them,
  // though recipients are matched by address.
  await admin.put(`/admin/users/${jan.id}`, draft)
  const { invitations } = (await jan.get('/sharing/invitations')).body
  // The invitation from the mechanic is missing because it is meant for a rider, and Jan is a
  // mechanic.
  expect(invitations).toMatchObject([{ type: 'RIDER_TO_MECHANIC' }])
  await jan.post(`/sharing/invitations/${invitations[0].id}/accept`, {})
  // The permission is addressed by the id of the invitation it came from. Afterwards only Eva's
  // open invitation may remain, even though Jan's address changed in between.
  await rider.delete(`/sharing/permissions/${invitations[0].id}`)
  expect((await rider.get('/sharing/sent-invitations')).body.invitations).toMatchObject([
    { recipient: { email: 'eva@example.com' } },
  ])
})

test('an invitation tells nothing of whoever has the address', async () => {
  const app = await serve()
  const rider = await join(app)
  await join(app, 'RIDER', { email: 'ola@example.com' })
  await join(app, 'MECHANIC', { email: 'jan@example.com' })
  // Three cases that must look alike from outside: an account with the wrong role, one with the
  // right role, and no account at all.
  const answers = ['ola', 'jan', 'nobody'].map(async (name) => {
    const { status, body } = await invite(rider, `${name}@example.com`, [])
    return { status, recipient: body.invitation.recipient.name, type: body.invitation.type }
  })
  const [first, ...others] = await Promise.all(answers)
  expect(first?.status).toBe(200)
  // Compared with the first answer as a whole, so a difference in status, name or type would fail.
  expect(others).toEqual([first, first])
})

test('whoever no longer works on a motorcycle keeps what he knew of it, and learns nothing new', async () => {
  const app = await serve()
  const [rider, mechanic] = [await join(app), await join(app, 'MECHANIC')]
  const r6Id = await bike(rider)
  share(rider, mechanic, {}, [r6Id])
  const [{ id }] = (await rider.get('/sharing/permissions/rider')).body.permissions
  await rider.delete(`/sharing/permissions/${id}`)
  // The nickname is changed after the end of sharing, so it is something the mechanic must not
  // learn.
  await rider.put(`/motorcycles/${r6Id}`, { nickname: 'Sold to Ola' })
  const all = await mechanic.get('/sharing/permissions/mechanic?includeArchived=true')
  expect(all.body.permissions).toMatchObject([
    { status: 'REVOKED', motorcycles: [{ id: r6Id, model: 'YZF-R6' }] },
  ])
  // Searches the whole answer as text, so the new nickname would be noticed in whatever field it
  // turned up.
  expect(JSON.stringify(all.body)).not.toContain('Ola')
})

test('sharing ends with the role that it was given for', async () => {
  const app = await serve()
  const [rider, mechanic, admin] = [
    await join(app),
    await join(app, 'MECHANIC'),
    await join(app, 'ADMIN'),
  ]
  share(rider, mechanic, {}, [])
  const draft = { name: 'Jan', email: 'jan@example.com', role: 'RIDER' }
  // Nobody ends the sharing here. Changing the mechanic into a rider must be enough to empty the
  // list.
  await admin.put(`/admin/users/${mechanic.id}`, draft)
  expect((await rider.get('/sharing/permissions/rider')).body.permissions).toEqual([])
})

test('refuses invitations that make no sense', async () => {
  const app = await serve()
  const rider = await join(app, 'RIDER', { email: 'mira@example.com' })
  const other = await join(app, 'RIDER', { email: 'ola@example.com' })
  const mechanic = await join(app, 'MECHANIC', { email: 'jan@example.com' })
  // Gives Jan a running grant, which is what makes the invitation to him below a conflict.
  share(rider, mechanic, {}, [])
  const othersBike = await bike(other)
  const status = async (email: string, ids: string[] = []) =>
    (await invite(rider, email, ids)).status
  // In order: no valid address, the rider's own address, a mechanic she already shares with, and a
  // motorcycle that belongs to somebody else. Only the third is a conflict, hence 409 instead of
  // 400.
  expect(await status('no address')).toBe(400)
  expect(await status('mira@example.com')).toBe(400)
  expect(await status('jan@example.com')).toBe(409)
  expect(await status('new@example.com', [othersBike])).toBe(400)
})

test('the overview of a mechanic tells which motorcycle needs oil and what is planned', async () => {
  let today = '2026-05-01'
  // The clock reads `today` at each call, so assigning the variable later moves the date of the
  // running server.
  const app = await serve({ clock: () => new Date(`${today}T08:00:00Z`) })
  const [rider, mechanic] = [await join(app), await join(app, 'MECHANIC')]
  const [id, sold] = [await bike(rider), await bike(rider)]
  share(rider, mechanic, { allowGarage: true }, [id, sold])
  // The deleted motorcycle was shared too. The exact comparison at the end fails if it still
  // appears in the overview.
  await rider.delete(`/motorcycles/${sold}`)
  today = '2026-05-02'
  // The motorcycle had its last oil change at 12,000 with an interval of 5,000. At 16,500 it has
  // done 4,500 of these, which is 90 percent, and 500 are left.
  await rider.put(`/motorcycles/${id}`, { odometer: 16_500 })
  const plan = { motorcycleId: id, type: 'BRAKE_SERVICE', date: '2026-04-01' }
  // Due on 20 May, 18 days after the test's today: upcoming with medium priority, but not yet due.
  await rider.post('/maintenance-records', { ...plan, nextServiceDate: '2026-05-20' })
  // Planned for 16,000, which the odometer has passed by 500, so this one is both upcoming and
  // due, with high priority.
  await rider.post('/maintenance-records', { ...plan, type: 'OTHER', nextServiceMileage: 16_000 })
  const { overview } = (await mechanic.get('/sharing/shared/maintenance-overview')).body
  expect(overview).toEqual({
    [id]: {
      nextOilService: { priority: 'medium', percentage: 90, distance: 500, unit: 'km' },
      upcomingMaintenance: [
        { type: 'OTHER', priority: 'high' },
        { type: 'BRAKE_SERVICE', priority: 'medium' },
      ],
      dueMaintenance: [{ type: 'OTHER', priority: 'high' }],
    },
  })
})

test('a list shows what its own flags open, and only to somebody who is a mechanic today', async () => {
  const app = await serve()
  const [rider, mechanic] = [await join(app), await join(app, 'MECHANIC')]
  const id = await bike(rider)
  await rider.post('/setups', { ...sheet, motorcycleId: id })
  // Counts of motorcycles, setups and overview entries, in this order.
  const shared = async () => {
    const { motorcycles } = (await mechanic.get('/sharing/shared/motorcycles')).body
    const { setups } = (await mechanic.get('/sharing/shared/setups')).body
    const { overview } = (await mechanic.get('/sharing/shared/maintenance-overview')).body
    return [motorcycles.length, setups.length, Object.keys(overview).length]
  }
  // A maintenance flag opens the motorcycles and the overview, but not the setups, although one
  // exists.
  share(rider, mechanic, { canAddMaintenance: true }, [id])
  expect(await shared()).toEqual([1, 0, 1])
  // Sharing again replaces the earlier flags: the overview closes as the setups open.
  share(rider, mechanic, { allowSetups: true }, [id])
  expect(await shared()).toEqual([1, 1, 0])
  // Changes the role directly in the database, past the routes, so that no route gets a chance to
  // end the grant. The empty lists then show that the role is checked on reading.
  app.database.prepare(`UPDATE user SET role = 'RIDER' WHERE id = ?`).run(mechanic.id)
  expect(await shared()).toEqual([0, 0, 0])
})

test('shared anew after an end, a rider stands once in the list of her mechanic', async () => {
  const app = await serve()
  const [rider, mechanic] = [
    await join(app),
    await join(app, 'MECHANIC', { email: 'jan@example.com' }),
  ]
  const id = await bike(rider)
  const received = async () =>
    (await mechanic.get('/sharing/permissions/mechanic?includeArchived=true')).body.permissions
  const archive = () => mechanic.post(`/sharing/permissions/archive/${rider.id}`)
  // The second round starts after the first has ended, with other flags, so leftovers of the first
  // would show up as a second entry or as old permissions.
  for (const flags of [{ allowSetups: true }, { allowGarage: true }]) {
    await invite(rider, 'jan@example.com', [id], {})
    await invite(rider, 'jan@example.com', [id], flags) // the latest permissions count
    expect(await received()).toMatchObject([{ status: 'PENDING', permissions: flags }])
    const [invitation] = (await mechanic.get('/sharing/invitations')).body.invitations
    // A pending invitation cannot be archived; after it is accepted, the same request succeeds.
    expect((await archive()).status).toBe(404)
    await mechanic.post(`/sharing/invitations/${invitation.id}/accept`, {})
    // In the second round this also shows that the invitation of the first is no longer listed.
    expect((await rider.get('/sharing/sent-invitations')).body.invitations).toHaveLength(1)
    expect((await archive()).status).toBe(200)
    await rider.delete(`/sharing/permissions/${invitation.id}`)
    // Still a single entry after both rounds, since the array lengths must agree.
    expect(await received()).toMatchObject([{ status: 'REVOKED' }])
  }
})

test('whomever a mechanic has chosen, what he writes lands with the rider it belongs to', async () => {
  const app = await serve()
  const mechanic = await join(app, 'MECHANIC')
  const all = { ...views, ...edits }
  const [chosen, other] = [await join(app), await join(app)]
  const [chosensBike, othersBike] = [await bike(chosen), await bike(other)]
  share(chosen, mechanic, all, [chosensBike])
  share(other, mechanic, all, [othersBike])
  // The header names the chosen rider on every write, while most bodies and paths below point to
  // the other one.
  const write = (path: string, body = {}) =>
    mechanic.post(path, body, { 'x-on-behalf-of-rider': chosen.id })
  // Some routes wrap their list in `data` and others return it bare; this accepts both.
  const named = async (person: Person, path: string) => {
    const { body } = await person.get(path)
    return (body.data ?? body).map(({ name }: { name: string }) => name)
  }

  const { id } = (await write('/setups', { ...sheet, motorcycleId: othersBike })).body
  // The copy names no motorcycle in the request, so its owner has to come from the setup being
  // copied. Both setups are expected with the other rider.
  await write(`/setups/${id}/duplicate`)
  await write(`/sharing/rider/${other.id}/checklists`, { name: 'Tape' })
  const part = { name: 'Brake pads', category: 'BRAKES', quantity: 2 }
  await write('/spare-parts', { ...part, motorcycleId: othersBike })
  await write('/spare-parts', { ...part, name: 'Oil' }) // without a motorcycle, the chosen rider is the owner
  expect(await named(other, '/setups')).toHaveLength(2)
  expect(await named(other, '/checklist')).toEqual(['Tape'])
  expect(await named(other, '/spare-parts')).toEqual(['Brake pads'])
  expect(await named(chosen, '/setups')).toEqual([])
  expect(await named(chosen, '/checklist')).toEqual([])
  expect(await named(chosen, '/spare-parts')).toEqual(['Oil'])

  // an item of one rider with the id of another in the path
  const [item] = (await other.get('/checklist')).body.data
  // The mechanic may edit the checklists of both riders, so the 404 comes from the mismatch of
  // rider and item, not from a missing right.
  const path = `/sharing/rider/${chosen.id}/checklists/${item.id}`
  expect((await mechanic.patch(path, { isChecked: true })).status).toBe(404)

  // after the grant has ended, a request must not write to the mechanic's own stock instead
  const [grant] = (await chosen.get('/sharing/permissions/rider')).body.permissions
  await chosen.delete(`/sharing/permissions/${grant.id}`)
  // The header still names the rider whose grant has just ended. The request must fail with 403
  // and not fall back to the mechanic as owner, which the last check confirms by reading his own
  // parts.
  const refused = await write('/spare-parts', part)
  expect([refused.status, refused.body.message]).toEqual([
    403,
    expect.stringContaining('no longer shares'),
  ])
  expect(await named(mechanic, '/spare-parts')).toEqual([])
})

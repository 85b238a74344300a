/*
 * Exercises teams through their HTTP routes, from founding and inviting to dismissal and shared
 * records. Each test starts with a freshly served app and a small team of a manager, a rider and a
 * mechanic, held in `team`. Most checks look at the status and at what a different person sees
 * afterwards; the guest test also reads the database directly.
 */
import { beforeEach, expect, test } from 'vitest'
import { sheet } from '@/test/garage'
import { join, type Person, serve } from '@/test/serve'
import { joinTeam, smallTeam } from '@/test/team'
import { brno } from '@/test/tracks'
import { rolePermissions } from '@/contract/teams'

/**
 * Replaced before each test, so that no test sees members or invitations left by another.
 */
let team: Awaited<ReturnType<typeof smallTeam>>
beforeEach(async () => {
  team = await smallTeam(await serve())
})

/**
 * Long enough to be accepted as the reason for a dismissal; the test below shows that the nine
 * characters of "too short" are not.
 */
const reason = 'Rides for somebody else now'

test('whoever makes a team manages it, and nobody is in two', async () => {
  const { app, manager, rider, teamId } = team
  expect((await manager.get('/teams/my-team')).body.team).toMatchObject({
    id: teamId,
    isManager: true,
  })
  expect((await rider.get('/teams/my-team')).body.team.isManager).toBe(false)
  expect((await rider.post('/teams', { name: 'Mine' })).status).toBe(400)

  // A second team is needed to invite somebody who already has one. Sending works, as he is not a
  // member of that team; only accepting is refused.
  const other = await join(app)
  await other.post('/teams', { name: 'Day Shift' })
  const { email } = (await rider.get('/auth/me')).body.user
  await other.post('/teams/invite', { email, role: 'RIDER' })
  const [invitation] = (await rider.get('/teams/invitations')).body.invitations
  const accepted = await rider.post(`/teams/invitations/${invitation.id}/accept`)
  expect(accepted).toMatchObject({ status: 400, body: { message: /one team at a time/ } })
  // the invitation is still open
  expect((await rider.get('/teams/invitations')).body.invitations).toHaveLength(1)
  // Somebody without a team gets an answer with no `team` key, which `toEqual` checks exactly.
  expect((await (await join(app)).get('/teams/my-team')).body).toEqual({ success: true })
})

test('a new member may do what the invitation said, and no more', async () => {
  const { app, manager, teamId } = team
  const guest = await join(app)
  const { email } = (await guest.get('/auth/me')).body.user
  // Editing without viewing is a contradictory pair, set up to show further down that the edit
  // flag does not survive.
  const permissions = { ...rolePermissions.RIDER, canEditSessions: true, canViewSessions: false }
  const invite = { email, role: 'RIDER', permissions }
  // unknown members of `permissions` are dropped: `role` would override the member's own
  const sent = { ...permissions, role: 'MANAGER' }
  await manager.post('/teams/invite', { ...invite, permissions: sent })
  // The other role makes no difference: one open invitation for each address and team is the
  // limit.
  const twice = await manager.post('/teams/invite', { email, role: 'ADMIN' })
  expect(twice).toMatchObject({ status: 409, body: { message: /open invitation/ } })
  const { invitations } = (await manager.get(`/teams/${teamId}/invitations`)).body
  expect(invitations).toMatchObject([{ recipient: { name: '', email, role: 'RIDER' } }])
  // Accepting twice imitates a client that lost the first reply. The second request finds no
  // pending invitation, but it succeeds because the user is in the team through this one.
  const accept = () => guest.post(`/teams/invitations/${invitations[0].id}/accept`)
  for (const press of [await accept(), await accept()]) expect(press.status).toBe(200)

  const { members } = (await manager.get(`/teams/${teamId}/members`)).body
  expect(members.at(-1)).toMatchObject({
    email,
    user: { email },
    role: 'RIDER',
    canViewSessions: false,
    canEditSessions: false, // edit permissions need the view permission
    canManageTasks: false,
  })
  // The address now belongs to a member, so this is refused before the store looks for open
  // invitations.
  expect((await manager.post('/teams/invite', invite)).body.message).toBe(
    'User is already a team member',
  )
  expect(
    (await guest.post('/teams/invite', { email: 'a@example.com', role: 'RIDER' })).status,
  ).toBe(403)
})

test('the work of somebody who is let go falls to the manager, and he may come back', async () => {
  const { manager, mechanic, rider, teamId, memberId } = team
  // The task gives the mechanic something to leave behind, so that the handover can be seen after
  // his dismissal.
  const job = { teamId, title: 'Change the chain', priority: 'HIGH', assignedToId: mechanic.id }
  const { task } = (await manager.post('/tasks', job)).body
  const path = `/teams/${teamId}/members/${memberId(mechanic)}`

  expect((await rider.post(`${path}/terminate`, { reason })).status).toBe(403)
  // The surrounding spaces must not help the reason to reach the required length.
  expect((await manager.post(`${path}/terminate`, { reason: '   too short   ' })).status).toBe(400)
  expect((await manager.post(`${path}/terminate`, { reason })).status).toBe(200)

  // He is outside the team now, so the task is answered as if it did not exist.
  expect((await mechanic.get(`/tasks/${task.id}`)).status).toBe(404)
  const handed = (await manager.get(`/tasks/${task.id}`)).body.task
  expect(handed.assignedTo.id).toBe(manager.id)
  const { events } = (await manager.get(`/tasks/${task.id}/events`)).body
  expect(events).toMatchObject([{ type: 'REASSIGNMENT', metadata: { newAssignee: /Person/ } }])

  await joinTeam(manager, mechanic, 'OBSERVER')
  const { members } = (await manager.get(`/teams/${teamId}/members`)).body
  // Three again, not four: the mechanic who came back is listed once.
  expect(members).toHaveLength(3)
  expect(members.find(({ userId }: { userId: string }) => userId === mechanic.id)).toMatchObject({
    isActive: true,
    role: 'OBSERVER',
    canManageTasks: false,
  })
})

test('a manager leaves once there is another, who takes over her tasks', async () => {
  const { manager, rider, teamId, memberId } = team
  const job = { teamId, title: 'Change the chain', priority: 'HIGH', assignedToId: manager.id }
  const { task } = (await manager.post('/tasks', job)).body
  const leave = () =>
    manager.post(`/teams/${teamId}/members/${memberId(manager)}/terminate`, { reason })
  // She is the only manager, so leaving would give the team nobody to manage it.
  expect(await leave()).toMatchObject({ status: 400, body: { message: /somebody else a manager/ } })
  await manager.put(`/teams/${teamId}/members/${memberId(rider)}/permissions`, { role: 'MANAGER' })
  expect((await leave()).status).toBe(200)
  expect((await manager.get('/teams/my-team')).body.team).toBeUndefined()
  // The rider became manager just before, so he is the one left to receive her task.
  expect((await rider.get(`/tasks/${task.id}`)).body.task.assignedTo.id).toBe(rider.id)
})

test('rights are the manager’s to give, and never to take from another manager', async () => {
  const { manager, mechanic, rider, teamId, memberId } = team
  const path = `/teams/${teamId}/members/${memberId(rider)}/permissions`
  // The role and the permissions disagree on purpose: the role of manager is what counts, whatever
  // the flags say.
  const rights = { role: 'MANAGER', permissions: rolePermissions.OBSERVER }
  expect((await mechanic.put(path, rights)).status).toBe(403)
  // other permissions stay unchanged
  await manager.put(path, { permissions: { canManageTasks: true, role: 'ADMIN' } })
  // The `role` inside `permissions` was dropped as an unknown name, so he is still a RIDER, and
  // `canEditSessions` is untouched because the request did not mention it.
  const { members } = (await manager.get(`/teams/${teamId}/members`)).body
  expect(members.at(-1)).toMatchObject({
    role: 'RIDER',
    canManageTasks: true,
    canEditSessions: true,
  })
  expect((await manager.put(path, rights)).status).toBe(200)
  expect((await rider.get('/teams/my-team')).body.team.isManager).toBe(true)
  // The same request with a lower role is refused now, since the rider has become a manager.
  expect((await manager.put(path, { ...rights, role: 'RIDER' })).status).toBe(400)
})

test('whoever may invite gives at most what he has himself', async () => {
  const { manager, rider, teamId, memberId } = team
  const path = `/teams/${teamId}/members/${memberId(rider)}/permissions`
  await manager.put(path, { permissions: { canInviteMembers: true } })
  // Returns just the status. The address can be used again because the first two attempts are
  // refused and leave no invitation behind.
  const invite = async (more: object) =>
    (await rider.post('/teams/invite', { email: 'friend@example.com', ...more })).status
  // Exactly what the rider has after the change above, and so the most that he can pass on.
  const own = { ...rolePermissions.RIDER, canInviteMembers: true }
  expect(await invite({ role: 'ADMIN' })).toBe(403) // it includes permissions that he lacks
  expect(await invite({ role: 'RIDER', permissions: rolePermissions.ADMIN })).toBe(403)
  // The permissions are compared, not the role: an OBSERVER may be given more than that role
  // usually brings, as long as the sender has it all.
  expect(await invite({ role: 'OBSERVER', permissions: own })).toBe(200)
})

// Each case breaks a different condition of `stands`: the sender's membership, his right to
// invite, and his holding everything he gave. In the last one the invitation is for a RIDER, which
// includes `canEditSessions`, so taking that flag from the sender is enough.
test.each([
  [
    'was released',
    (path: string, manager: Person) => manager.post(`${path}/terminate`, { reason }),
  ],
  [
    'may no longer invite',
    (path: string, manager: Person) =>
      manager.put(`${path}/permissions`, { permissions: { canInviteMembers: false } }),
  ],
  [
    'has less than he gave',
    (path: string, manager: Person) =>
      manager.put(`${path}/permissions`, { permissions: { canEditSessions: false } }),
  ],
])('an invitation ends when its sender %s', async (_, change) => {
  const { app, manager, rider, teamId, memberId } = team
  const path = `/teams/${teamId}/members/${memberId(rider)}`
  await manager.put(`${path}/permissions`, { permissions: { canInviteMembers: true } })
  // The friend needs an account with this address, because received invitations are found through
  // the account of the recipient.
  const friend = await join(app, 'RIDER', { email: 'friend@example.com' })
  await rider.post('/teams/invite', { email: 'friend@example.com', role: 'RIDER' })
  const open = async () => (await friend.get('/teams/invitations')).body.invitations
  // The id is kept while the invitation is open, so that accepting can be tried after it has
  // vanished from the list.
  const [{ id }] = await open()
  expect((await change(path, manager)).status).toBe(200)
  expect(await open()).toEqual([])
  expect((await friend.post(`/teams/invitations/${id}/accept`)).status).toBe(404)
  // The void invitation is still pending in the database, but it must not count as a duplicate.
  const anew = await manager.post('/teams/invite', { email: 'friend@example.com', role: 'RIDER' })
  expect(anew.status).toBe(200)
})

test('a guest is on the list and nowhere else, and goes with his membership', async () => {
  const { app, manager, teamId } = team
  const guests = `/teams/${teamId}/guest-riders`
  // The spaces around the name are there to be trimmed.
  const { member } = (await manager.post(guests, { name: ' Sam Ruiz ' })).body
  expect(member).toMatchObject({ name: 'Sam Ruiz', email: '', role: 'RIDER', isActive: true })
  const leading = { role: 'MANAGER', permissions: rolePermissions.MANAGER }
  const made = await manager.put(`/teams/${teamId}/members/${member.id}/permissions`, leading)
  expect(made.status).toBe(400) // guest riders cannot sign in, so they cannot manage the team
  // The API shows an empty address for guests, so the stored one has to come from the database.
  const email = app.database
    .prepare<[string], string>('SELECT email FROM user WHERE id = ?')
    .pluck()
    .get(member.userId)!
  expect((await manager.post('/teams/invite', { email, role: 'RIDER' })).status).toBe(400)
  await manager.delete(`/teams/members/${member.id}`)
  // Removing the membership removes the guest's user record as well, unlike the dismissal of an
  // ordinary member, who can return.
  expect(app.database.prepare('SELECT 1 FROM user WHERE id = ?').get(member.userId)).toBeUndefined()
})

test('the team sees what its founder has and what others added for it, while they are there', async () => {
  const { manager, mechanic, rider, teamId } = team
  const add = (person: typeof rider, model: string, query = '') =>
    person.post(`/tires${query}`, { make: 'Torvik', model })
  const forTeam = `?forTeam=${teamId}`
  // No `forTeam` is given: the records of the founder are shared without it.
  await add(manager, 'of the founder')
  await add(mechanic, 'private')
  expect((await add(rider, 'without the right', forTeam)).status).toBe(403)
  // A random id stands for a team that the mechanic is not in, which gives 404, whereas the
  // missing right above gives 403.
  expect((await add(mechanic, 'of another team', `?forTeam=${crypto.randomUUID()}`)).status).toBe(
    404,
  )
  const { id } = (await add(mechanic, 'shown', forTeam)).body.data
  const tiresOf = async (person: typeof rider) =>
    (await person.get(`/teams/${teamId}/resources`)).body.resources.tires
  // The oldest comes first, and the mechanic's private tire is absent although he is in the team.
  expect(await tiresOf(rider)).toMatchObject([
    { model: 'of the founder' },
    { model: 'shown', user: { name: /Person/ } },
  ])
  // others get the record with its owner and their permissions; the owner gets it without
  const read = (await rider.get(`/tires/${id}`)).body.data
  expect(read).toMatchObject({ rider: { id: mechanic.id }, mechanicPermissions: {} })
  expect((await mechanic.get(`/tires/${id}`)).body.data.rider).toBeUndefined()
  // Seeing a shared record does not include changing it.
  expect((await rider.put(`/tires/${id}`, { model: 'mine' })).status).toBe(403)

  await mechanic.delete(`/tires/${id}`)
  // Only the founder's tire is left to count: two attempts were refused, one tire is private and
  // the shared one has just been deleted.
  expect((await manager.get(`/teams/${teamId}/resources/stats`)).body.stats).toMatchObject({
    activeMembers: 3,
    totalTires: 1,
  })
  expect((await rider.get(`/tires/${id}`)).status).toBe(404)
})

// Each row holds the key in the resource lists, the path to post to and the body. Where the body
// is undefined, the test sends an official circuit that it fetches first.
test.each([
  ['motorcycles', '/motorcycles', { bikeMake: 'Yamaha', bikeModel: 'R6', productionYear: 2020 }],
  ['setups', '/setups', { ...sheet, motorcycleId: null }],
  ['tires', '/tires', { make: 'Torvik', model: 'Slick' }],
  ['spareParts', '/spare-parts', { name: 'Pads', category: 'BRAKES', quantity: 2 }],
  ['tracks', '/tracks', brno],
  ['tracks', '/tracks/add-from-official', undefined],
])('the team finds among its %s what was added by %s', async (kind, path, draft) => {
  const { manager, mechanic, rider, teamId } = team
  const [circuit] = (await mechanic.get('/tracks/official-tracks')).body.data
  // This copy is not shared. The final count of 1 therefore shows both that the second one reached
  // the team and that this one did not.
  await mechanic.post(path, draft ?? circuit) // for himself first
  // The header names the rider as the person acted for, to show that a record added for the team
  // still appears once in its list.
  const chosen = { 'x-on-behalf-of-rider': rider.id } // does not matter for the team
  const added = await mechanic.post(`${path}?forTeam=${teamId}`, draft ?? circuit, chosen)
  expect(added.status).toBe(200)
  const { resources } = (await manager.get(`/teams/${teamId}/resources`)).body
  expect(resources[kind]).toHaveLength(1)
})

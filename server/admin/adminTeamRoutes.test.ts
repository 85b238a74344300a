/*
 * Checks how administrators list, change and delete teams, through requests to a server that each
 * test starts for itself. Results are read back through the routes, with managers and members
 * asking as well. The deletion also looks into the tables, because rows left behind might not show
 * in any answer.
 */
import type { FastifyInstance } from 'fastify'
import { expect, test } from 'vitest'
import type { AdminTeamRow } from '@/contract/admin'
import { join, Person, serve } from '@/test/serve'
import { smallTeam } from '@/test/team'
import { fillWorld } from '@/test/world'

const namesOf = ({ teams }: { teams: AdminTeamRow[] }) => teams.map(({ name }) => name)

/**
 * Makes a team whose manager has a known name, since the search covers both.
 */
async function lead(app: FastifyInstance, manager: string, name: string) {
  const person = await join(app, 'TEAM_MANAGER', { name: manager })
  await person.post('/teams', { name })
  return person
}

test('teams are found by their name and their manager, page after page from 0', async () => {
  const app = await serve({ clock: () => new Date('2026-05-02T08:00:00Z') })
  const admin = await join(app, 'ADMIN')
  await lead(app, 'Żaneta Wolf', 'Red Kerb')
  await lead(app, 'Ola Berg', 'Late Brakers 100%')
  await lead(app, 'Tom Null', 'Late Apex')
  const list = async (query: object) =>
    (await admin.get(`/admin/teams?${new URLSearchParams({ ...query }).toString()}`)).body

  // The capital Ż is outside ASCII, where SQLite's built-in `lower` would leave it unchanged.
  expect(namesOf(await list({ search: 'żaneta' }))).toEqual(['Red Kerb'])
  expect(namesOf(await list({ search: '100%' }))).toEqual(['Late Brakers 100%'])
  // `total` counts both matches although the page holds one.
  expect(await list({ search: 'LATE', limit: 1 })).toMatchObject({ total: 2, teams: [{}] })
  // Four pages for three teams, so the last is empty. The clock stands still and the ids decide
  // the order, so the names are sorted before they are compared.
  const pages = await Promise.all([0, 1, 2, 3].map((page) => list({ page, limit: 1 })))
  expect(pages.flatMap(namesOf).sort()).toEqual(['Late Apex', 'Late Brakers 100%', 'Red Kerb'])
})

test('a row shows who is in the team now, and whether anybody still comes', async () => {
  let now = new Date('2026-05-02T08:00:00Z')
  const app = await serve({ clock: () => now })
  const { manager, teamId, memberId, rider } = await smallTeam(app)
  await manager.post(`/teams/${teamId}/guest-riders`, { name: 'Sam Rivers' })
  const reason = { reason: 'Moved to another team' }
  // The rider leaves and the guest has come, so three remain: manager, mechanic and guest.
  const left = await manager.post(`/teams/${teamId}/members/${memberId(rider)}/terminate`, reason)
  expect(left.status).toBe(200)

  const admin = await join(app, 'ADMIN')
  const row = async (): Promise<AdminTeamRow> => (await admin.get('/admin/teams')).body.teams[0]
  const { email } = (await manager.get('/auth/me')).body.user
  expect(await row()).toMatchObject({ _count: { members: 3 }, manager: { email }, isActive: true })
  expect((await row()).members.map(({ role, user }) => [role, user.name, !!user.email])).toEqual([
    ['MANAGER', expect.anything(), true],
    ['MECHANIC', expect.anything(), true],
    ['RIDER', 'Sam Rivers', false],
  ])
  // This is 236 days later, beyond the 183 that count as active. The new administrator is not a
  // member, so his signing in does not revive the team.
  now = new Date('2026-12-24T08:00:00Z')
  const later = await join(app, 'ADMIN') // the token of the first administrator has expired
  expect((await later.get('/admin/teams')).body.teams[0].isActive).toBe(false)
})

test('a team keeps a name, and what was not sent', async () => {
  const app = await serve()
  const { teamId, rider } = await smallTeam(app)
  const admin = await join(app, 'ADMIN')
  const change = (body: object) => admin.put(`/admin/teams/${teamId}`, body)
  expect((await change({ description: 'Endurance' })).status).toBe(200)
  expect(await change({ name: ' ' })).toMatchObject({
    status: 400,
    body: { message: 'Team name is required' },
  })
  // Sends only the name; the description from the first change must still be there.
  expect((await change({ name: 'Day Shift' })).status).toBe(200)
  expect((await rider.get('/teams/my-team')).body.team).toMatchObject({
    name: 'Day Shift',
    description: 'Endurance',
  })
  expect((await admin.put(`/admin/teams/gone`, { name: 'X' })).status).toBe(404)
})

test('a deleted team takes all that was its own, and nothing of its members', async () => {
  const app = await serve()
  const { named } = await fillWorld(app) // including a team with one record of each kind
  const admin = await join(app, 'ADMIN')
  const [team]: AdminTeamRow[] = (await admin.get('/admin/teams?search=Night Shift')).body.teams
  const manager = await new Person(app).signIn(team!.manager!.email, 'Paddock1')
  const guest = await manager.post(`/teams/${team!.id}/guest-riders`, { name: 'Sam Rivers' })
  const task = await manager.post(`/tasks/${named['/tasks']}/notes`, { content: 'Done by noon' })
  const tracks = (await manager.get('/tracks')).body.data.length

  // The first dot of the pattern stands for the leading slash, so '/admin/teams' and
  // '/teams/invitations' both match.
  const theirs = Object.entries(named).filter(([path]) =>
    /^.(admin.)?(teams|tasks|calendar|endurance|sprint|weather)/.test(path),
  )
  const ids = [...theirs.map(([, id]) => id), guest.body.member.userId, task.body.note.id]
  const invitation = named['/teams/invitations']! // without a team
  // Searches the JSON of every table for the ids, so a left-over reference in any column counts as
  // much as a left-over row.
  const kept = () => {
    const tables = app.database
      .prepare<[], string>(`SELECT name FROM sqlite_schema WHERE type = 'table'`)
      .pluck()
      .all()
    const all = JSON.stringify(
      tables.map((table) => app.database.prepare(`SELECT * FROM "${table}"`).all()),
    )
    return new Set(ids.filter((id) => all.includes(id)))
  }
  // Shows that each id can be found before the deletion; otherwise its absence afterwards would
  // mean nothing.
  expect(kept().size).toBe(new Set(ids).size)
  expect((await admin.delete(`/admin/teams/${team!.id}`)).status).toBe(200)
  expect([...kept()]).toEqual([invitation])
  expect((await admin.delete(`/admin/teams/${team!.id}`)).status).toBe(200) // a repeated request

  // The manager has no team now, but his tracks remain and he may found another.
  expect((await manager.get('/teams/my-team')).body).toEqual({ success: true })
  expect((await manager.get('/tracks')).body.data).toHaveLength(tracks)
  expect((await manager.post('/teams', { name: 'Day Shift' })).status).toBe(200)
})

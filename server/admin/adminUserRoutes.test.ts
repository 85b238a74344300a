/*
 * Checks the list, change and deletion of accounts on one server filled with an administrator and
 * five riders. The order of the tests matters: the first ones count exactly six accounts, later
 * ones rename Ben, register another rider and delete one of the Toms. The last test starts a
 * server of its own.
 */
import type { FastifyInstance } from 'fastify'
import { beforeAll, expect, test } from 'vitest'
import { mailedToken } from '@/test/mailbox'
import { join, Person, serve } from '@/test/serve'

let app: FastifyInstance
let admin: Person
const people: Record<string, Person> = {}

beforeAll(async () => {
  // the same time for all, so that only the ids decide the order
  const clock = () => new Date('2026-05-02T08:00:00Z')
  app = await serve({ clock })
  admin = await join(app, 'ADMIN', { name: 'Ada' })
  for (const name of ['Żaneta Wolf', 'Tom 100%', 'Tom 1000', 'Ben_K', 'BenxK'])
    people[name] = await join(app, 'RIDER', { name })
})

const list = async (query: Record<string, string>) =>
  (await admin.get(`/admin/users?${new URLSearchParams(query).toString()}`)).body

// "%" and "_" must be taken literally: as wildcards, '100%' would also find 'Tom 1000', and 'n_k'
// also 'BenxK'. Żaneta comes last because NOCASE folds only ASCII letters, and Ż sorts after them.
test.each([
  ['żaneta', ['Żaneta Wolf']],
  ['100%', ['Tom 100%']],
  ['n_k', ['Ben_K']],
  ['', ['Ada', 'Ben_K', 'BenxK', 'Tom 100%', 'Tom 1000', 'Żaneta Wolf']],
  ['EXAMPLE.COM', ['Ada', 'Ben_K', 'BenxK', 'Tom 100%', 'Tom 1000', 'Żaneta Wolf']],
  [`'; DROP TABLE user`, []],
])('the search %j finds %j', async (search, names) => {
  const { users, pagination } = await list({ search, sortBy: 'name', sortOrder: 'asc' })
  expect(users.map(({ name }: { name: string }) => name)).toEqual(names)
  expect(pagination.total).toBe(names.length)
})

test('the pages hold everybody once, and nothing secret', async () => {
  // Six accounts with the same `createdAt` on pages of two; the order by id keeps a row from
  // appearing twice.
  const pages = await Promise.all(
    ['1', '2', '3'].map((page) => list({ page, limit: '2', role: '', sortBy: 'createdAt' })),
  )
  const rows = pages.flatMap(({ users }) => users)
  expect(new Set(rows.map(({ id }) => id)).size).toBe(6)
  expect(Object.keys(rows[0])).toEqual(['id', 'name', 'email', 'role', 'country', 'createdAt'])
  expect((await list({ role: 'ADMIN' })).users).toHaveLength(1)
  // None of these values can be used as sent, and still the first page comes with all six.
  const odd = await list({ page: '-1', limit: '1e9', sortBy: 'passwordHash', sortOrder: '--' })
  expect(odd.users).toHaveLength(6)
})

test('an administrator changes others, not his own role', async () => {
  const ben = people['Ben_K']!
  const draft = { name: 'Ben', email: 'ben@example.com', role: 'TEAM_MANAGER' }
  await ben.post('/auth/forgot-password', { email: (await ben.get('/auth/me')).body.user.email })
  const oldLink = `/auth/reset-password/${mailedToken(app, (await ben.get('/auth/me')).body.user.email)}`
  // The link must work before the change, or its refusal afterwards would prove nothing.
  expect((await ben.get(oldLink)).status).toBe(200)
  expect((await admin.put(`/admin/users/${ben.id}`, draft)).status).toBe(200)
  expect((await ben.get('/auth/me')).body.user).toMatchObject({ ...draft, emailVerified: true })
  expect((await ben.get(oldLink)).status).toBe(400) // it was sent to his old address

  const tom = people['Tom 1000']!
  await tom.post('/teams', { name: 'Night Shift' })
  // Goes to the address Ben has now. When he gets a new one, the invitation must follow him and
  // not wait for whoever registers the old one.
  await tom.post('/teams/invite', { email: draft.email, role: 'ADMIN' })
  await admin.put(`/admin/users/${ben.id}`, { email: 'benjamin@example.com' })
  const next = await join(app, 'RIDER', { email: draft.email }) // registers with the old address
  const invitationsOf = async (person: Person) =>
    (await person.get('/teams/invitations')).body.invitations
  expect([await invitationsOf(next), await invitationsOf(ben)]).toMatchObject([[], [{}]])
  // The address now belongs to the newly registered rider, and capitals do not make it a different
  // one.
  const taken = { ...draft, email: 'BEN@example.com' }
  expect((await admin.put(`/admin/users/${tom.id}`, taken)).status).toBe(400)
  expect((await admin.put(`/admin/users/${tom.id}`, { ...draft, role: 'KING' })).status).toBe(400)
  const own = { name: 'Ada', email: 'ada@example.com' }
  const demoted = await admin.put(`/admin/users/${admin.id}`, { ...own, role: 'RIDER' })
  expect(demoted).toMatchObject({
    status: 400,
    body: { message: 'You cannot change your own role' },
  })
  // Sending the role he already has is no change of role, so it passes.
  expect((await admin.put(`/admin/users/${admin.id}`, { ...own, role: 'ADMIN' })).status).toBe(200)
})

test('whoever is deleted is out at once; the administrator himself cannot be', async () => {
  const tom = people['Tom 100%']!
  expect((await admin.delete(`/admin/users/${tom.id}`)).body.success).toBe(true)
  expect((await tom.get('/auth/me')).status).toBe(401)
  // Unlike with teams, a repeated deletion is answered with 404.
  expect((await admin.delete(`/admin/users/${tom.id}`)).status).toBe(404)
  expect((await admin.delete(`/admin/users/${admin.id}`)).status).toBe(400)
})

test('the configuration makes the first administrator, who needs no proof of his address', async () => {
  const env = { ADMIN_EMAIL: 'boss@example.com', ADMIN_PASSWORD: 'Paddock1' }
  // Needs its own server, since the shared one was started without these settings. Mail is
  // configured, yet the sign-in works without any mailed link being opened.
  const installed = await serve({
    env: { ...env, SMTP_URL: 'smtp://127.0.0.1:1', PUBLIC_URL: 'https://ride.test' },
  })
  const boss = await new Person(installed).signIn(env.ADMIN_EMAIL, env.ADMIN_PASSWORD)
  expect((await boss.get('/admin/users')).body.users).toMatchObject([{ role: 'ADMIN' }])
})

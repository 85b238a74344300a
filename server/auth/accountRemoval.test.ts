/*
 * Checks the removal of accounts from the request to the last deleted row. Removal has two stages:
 * one transaction closes the account, then a job deletes its records in small batches. The tests
 * therefore look between the stages as well as at the end: while others send requests, after a
 * crash, and while another program holds the write lock. The rest covers who may not leave: wrong
 * passwords or phrases, a team's only manager and the last administrator.
 */
import type { FastifyInstance } from 'fastify'
import Sqlite from 'better-sqlite3'
import { setTimeout } from 'node:timers/promises'
import { expect, test, vi } from 'vitest'
import { transaction } from '@/server/lib/database'
import { ownFile } from '@/test/ownFile'
import { record } from '@/test/recording'
import { circuit, drawn } from '@/test/road'
import { join, Person, serve } from '@/test/serve'
import { brno, ride } from '@/test/tracks'
import { fillWorld, mechanicOf } from '@/test/world'

/**
 * Read from the schema, so a new table is covered without a change to these tests.
 */
const tablesOf = ({ database }: FastifyInstance) =>
  database.prepare<[], string>(`SELECT name FROM sqlite_schema WHERE type = 'table'`).pluck().all()

/**
 * A valid request by default; more replaces single fields to make it wrong.
 */
const leave = (person: Person, more = {}) =>
  person.delete('/auth/account', {
    password: 'Paddock1',
    confirmation: 'DELETE MY ACCOUNT',
    ...more,
  })

// A foreign key to user without CASCADE or SET NULL would make the final DELETE of the user row
// fail as long as a row refers to it. Each such key is listed as table.column, so a failure names
// the culprit.
test('every table says what becomes of it when a user goes', async () => {
  const app = await serve()
  const silent = tablesOf(app).flatMap((table) =>
    app.database
      .prepare<[string], { table: string; from: string; on_delete: string }>(
        'SELECT * FROM pragma_foreign_key_list(?)',
      )
      .all(table)
      .filter((key) => key.table === 'user' && !['CASCADE', 'SET NULL'].includes(key.on_delete))
      .map((key) => `${table}.${key.from}`),
  )
  expect(silent).toEqual([])
})

test('a deleted account leaves nothing of its own, and others keep what is theirs', async () => {
  const app = await serve()
  const { rider, records } = await fillWorld(app)
  const views = { allowGarage: true, allowSetups: true, canWriteSetups: true }
  const mechanic = await mechanicOf({ rider, records }, views)
  // The mechanic's edit leaves a trace in a setup that belongs to the rider. The removal must
  // clear the trace but keep the new name.
  await mechanic.put(`/setups/${records.setups}`, { name: 'Brno, softer' })
  const { email } = (await mechanic.get('/auth/me')).body.user
  const invitation = { recipientEmail: email, type: 'RIDER_TO_MECHANIC' }
  // A third person invites the mechanic by email address. This leaves an invitation and a mail
  // that have to be found by address, not by user id.
  expect((await (await join(app)).post('/sharing/invite', invitation)).status).toBe(200)
  await mechanic.post('/auth/mfa/setup')

  const traces = (person: Person, address: string) =>
    tablesOf(app).filter((table) => {
      // Searches whole tables as text, so no column can be forgotten. The rows are put in lower
      // case, so the address must be in lower case already.
      const rows = JSON.stringify(app.database.prepare(`SELECT * FROM "${table}"`).all())
      return rows.includes(person.id) || rows.toLowerCase().includes(address)
    })
  // Shows that the search finds traces before the removal; otherwise the empty result afterwards
  // would prove nothing.
  expect(traces(mechanic, email)).toEqual(
    expect.arrayContaining(['user', 'setup', 'sharingInvitation', 'outboxMail']),
  )
  expect((await leave(mechanic)).body.success).toBe(true)
  expect(traces(mechanic, email)).toEqual([])
  expect((await mechanic.get('/auth/me')).status).toBe(401)
  expect((await rider.get(`/setups/${records.setups}`)).body.name).toBe('Brno, softer')

  const ridersEmail = (await rider.get('/auth/me')).body.user.email
  expect((await leave(rider)).body.success).toBe(true)
  expect(traces(rider, ridersEmail)).toEqual([])
  // None of the rider's records may remain in any table, not even as a reference from another row.
  const kept = Object.values(records).filter((id) =>
    tablesOf(app).some((table) =>
      JSON.stringify(app.database.prepare(`SELECT * FROM "${table}"`).all()).includes(id),
    ),
  )
  expect(kept).toEqual([])
})

test('others are answered while ten years of somebody go', async () => {
  const app = await serve()
  const [rider, other] = [await join(app), await join(app)]
  const trackId = (await rider.post('/tracks', brno)).body.data.id
  // Enough rows that deleting them takes many slices of 10 ms, which leaves room to look in
  // between.
  for (let day = 0; day < 1500; day++) ride(rider, { trackId, laps: [1, 2, 3, 4, 5, 6, 7, 8] })
  const left = () => app.database.prepare('SELECT count(*) FROM session').pluck().get()

  const leaving = leave(rider)
  // Each round waits for a full reply to the other user and ends once the first rows are gone.
  while (left() === 1500) await other.get('/auth/me')
  // Rows are still left, so the other user was answered during the deletion and not after it.
  expect(left()).toBeGreaterThan(0)
  expect((await leaving).status).toBe(200)
  expect(left()).toBe(0)
})

test('what a kill interrupts is finished at the next start, and nobody signs in meanwhile', async () => {
  const file = ownFile()
  const start = () => serve({ env: { DATABASE: file } })
  const rider = await join(await start())
  const { email } = (await rider.get('/auth/me')).body.user
  const trackId = (await rider.post('/tracks', brno)).body.data.id
  // One transaction around all inserts saves a commit for each ride.
  transaction(rider.app.database, () => {
    for (let day = 0; day < 1500; day++) ride(rider, { trackId, laps: [1, 2, 3, 4, 5, 6, 7, 8] })
  })
  const left = (app: FastifyInstance, table = 'session') =>
    app.database.prepare(`SELECT count(*) FROM ${table}`).pluck().get()

  // The database is closed under this request, so its failure is expected and must not end the
  // test.
  void leave(rider).catch(() => {})
  // Polls every millisecond, because the database must be closed after the first batch but before
  // the last.
  await vi.waitFor(() => expect(left(rider.app)).toBeLessThan(1500), { interval: 1 })
  rider.app.database.close() // simulates a crash: nothing more is written
  const app = await start()
  // The records outlived the crash, so what follows tests the job and not the first run.
  expect(left(app)).toBeGreaterThan(0)
  const again = new Person(app)
  // Reuses the old session, which the closing transaction had already deleted along with the
  // password, before any record went.
  again.headers['authorization'] = rider.headers['authorization']!
  expect((await again.get('/auth/me')).status).toBe(401)
  await expect(again.signIn(email, 'Paddock1')).rejects.toThrow('Invalid email or password')
  // The job row must vanish too, or the removal would run again at the next start.
  await vi.waitFor(() => expect([left(app), left(app, 'job')]).toEqual([0, 0]), 10_000)
  await app.close()
})

test('neither another program that writes nor a recording that arrives stops it halfway', async () => {
  const file = ownFile()
  const app = await serve({ env: { DATABASE: file } })
  const [rider, admin] = [await join(app), await join(app, 'ADMIN')]
  const trackId = (await rider.post('/tracks', brno)).body.data.id
  transaction(app.database, () => {
    for (let day = 0; day < 2000; day++) ride(rider, { trackId, laps: [1, 2, 3, 4, 5, 6, 7, 8] })
  })
  const left = () => app.database.prepare('SELECT count(*) FROM session').pluck().get()
  const outline = drawn(circuit, [49.2032, 16.445], 5403)
  const { samples } = record({ outline, startsAt: '2026-06-14T12:30:00Z', laps: 1, grip: 1.1 })

  const leaving = leave(rider)
  // Sent without waiting, so the recording arrives while its owner's records are being deleted.
  const arriving = rider.post('/telemetry/sessions', { trackId, fusedTrajectory: samples })
  await vi.waitFor(() => expect(left()).toBeLessThan(2000), { interval: 1 })
  const other = new Sqlite(file)
  // Takes SQLite's write lock at once, so no batch can be written until the COMMIT.
  other.exec('BEGIN IMMEDIATE')
  await setTimeout(1500)
  // The lock was taken halfway: with all rows gone already, the wait would have tested nothing.
  expect(left()).toBeGreaterThan(0)
  other.exec('COMMIT')
  other.close()
  expect((await leaving).status).toBe(200)
  // The recording may be accepted or refused, but must not end in an internal error.
  expect((await arriving).status).not.toBe(500)
  await vi.waitFor(() => expect(app.database.prepare('SELECT * FROM job').all()).toEqual([]))
  // Had the recording stopped the job, the rider's row would still be here.
  expect(app.database.prepare('SELECT id FROM user').pluck().all()).toEqual([admin.id])
  expect((await admin.delete(`/admin/users/${rider.id}`)).status).toBe(404)
  await app.close()
})

test('an account goes only with its password and the exact phrase', async () => {
  const app = await serve()
  const rider = await join(app)
  // An undefined password is left out of the JSON, so this also covers a request without one.
  const wrong = [{ password: 'Wrong1234' }, { password: undefined }, { confirmation: 'delete' }]
  for (const mistake of wrong) expect((await leave(rider, mistake)).status).toBe(400)
  // Linking a Google account lifts the password check, so the empty password below is enough. The
  // phrase is still required.
  app.database.prepare(`UPDATE user SET googleId = 'g-1' WHERE id = ?`).run(rider.id)
  expect((await leave(rider, { password: '' })).status).toBe(200)
})

test('a team never loses its last manager, and goes with its last member', async () => {
  const app = await serve()
  const [manager, rider] = [await join(app, 'TEAM_MANAGER'), await join(app)]
  app.database
    .prepare(`INSERT INTO team (id, name, createdAt) VALUES ('t', 'Red Kerb Racing', '')`)
    .run()
  const enter = (person: Person, role: string) =>
    app.database
      .prepare(
        `INSERT INTO teamMember (id, teamId, userId, role, joinedAt) VALUES (?, 't', ?, ?, '')`,
      )
      .run(crypto.randomUUID(), person.id, role)
  // The owner is the only manager, and the rider is a member who could take over. Leaving is
  // refused for that reason, and the message names the team.
  enter(manager, 'OWNER')
  enter(rider, 'RIDER')
  const refused = await leave(manager)
  expect([refused.status, refused.body.message]).toEqual([
    400,
    expect.stringContaining('Red Kerb Racing'),
  ])

  // With a second manager in place, the first one may go and the team stays.
  app.database.prepare(`UPDATE teamMember SET role = 'MANAGER' WHERE userId = ?`).run(rider.id)
  expect((await leave(manager)).status).toBe(200)
  const { team } = (await rider.get('/teams/my-team')).body
  expect(team.name).toBe('Red Kerb Racing')
  // a guest rider cannot take over the team
  expect((await rider.post(`/teams/${team.id}/guest-riders`, { name: 'Ben' })).status).toBe(200)
  // Only the guest remains, who does not count as a possible successor. So the team is deleted
  // together with its guest instead of the request being refused.
  expect((await leave(rider)).status).toBe(200)
  expect(app.database.prepare('SELECT * FROM team').all()).toEqual([])
  expect(app.database.prepare('SELECT * FROM user WHERE isGuest').all()).toEqual([])
})

test('the last administrator stays', async () => {
  const app = await serve()
  const [first, second] = [await join(app, 'ADMIN'), await join(app, 'ADMIN')]
  // The first may go because the second still holds the role; after that the second is the last.
  expect((await leave(first)).status).toBe(200)
  expect((await leave(second)).status).toBe(400)
})

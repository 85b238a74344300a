/*
 * Damages or blocks a database and checks what still works. The first tests open a file, close it,
 * alter it and expect the next `openDatabase` to throw. The later ones send requests to a served
 * app while its database cannot grow or is locked by a second connection: writes are refused,
 * reads and sign-ins go on.
 */
import Sqlite from 'better-sqlite3'
import { readFileSync, writeFileSync } from 'node:fs'
import { expect, test } from 'vitest'
import { r6, sheet } from '@/test/garage'
import { ownFile } from '@/test/ownFile'
import { join, Person, serve } from '@/test/serve'
import { brno } from '@/test/tracks'
import { openDatabase } from './database'
import { StartError } from './startError'

// Each function turns the bytes of an intact file into damaged ones. The last overwrites bytes
// 32768 to 245759 and keeps the start, so the file still begins like a database.
test.each([
  [
    'of another kind',
    () => Buffer.from('no database at all, but long enough to be looked at '.repeat(40)),
  ],
  ['cut short', (whole: Buffer) => whole.subarray(0, whole.length / 2)],
  ['overwritten in the middle', (whole: Buffer) => Buffer.from(whole).fill(7, 4096 * 8, 4096 * 60)],
])('a file %s is refused with a sentence', (_what, damage) => {
  const file = ownFile()
  openDatabase(file).close()
  writeFileSync(file, damage(readFileSync(file)))
  expect(() => openDatabase(file)).toThrow(StartError)
})

test('a migration that comes too late is not run', () => {
  const file = ownFile()
  const database = openDatabase(file)
  // Without its row the migration counts as due again, though later numbers have already run.
  database.exec(`DELETE FROM migration WHERE name LIKE '%0040-sprint-races.sql'`)
  database.close()
  expect(() => openDatabase(file)).toThrow('higher number')
})

test('on a full disk nothing is saved, and people sign in all the same', async () => {
  const app = await serve()
  const rider = await join(app, 'RIDER', { email: 'mira@example.com' })
  const motorcycleId = (await rider.post('/motorcycles', r6)).body.data.id
  const { database } = app
  // SQLite never sets this limit below the present size, so 1 means: not one page more than now.
  database.pragma('max_page_count = 1') // the database cannot grow, like on a full disk
  const fill = database.prepare('INSERT INTO signIn (id, userId, renewedAt) VALUES (?, ?, ?)')
  const fillUp = () => {
    while (true) fill.run(crypto.randomUUID(), rider.id, '')
  }
  // Random ids belong on different pages, so after one insert has failed another may still fit.
  // The rounds use up such gaps.
  for (let round = 0; round < 50; round++) expect(fillUp).toThrow(/full/)

  const long = { ...sheet, motorcycleId, notes: 'Front tucks. '.repeat(1000) }
  const refused = await rider.post('/setups', long, { 'accept-language': 'de' })
  expect([refused.status, refused.body.message]).toEqual([
    507,
    'Zurzeit kann nichts gespeichert werden: Die Festplatte des Servers ist voll.',
  ])
  const again = new Person(app)
  for (let times = 0; times < 20; times++) await again.signIn('mira@example.com', 'Paddock1')
  expect((await again.get('/motorcycles')).body.data).toHaveLength(1)
  await again.post('/auth/logout')
  expect((await again.get('/motorcycles')).status).toBe(401)
})

test('while another program writes, reads are answered and writes wait a moment', async () => {
  const file = ownFile()
  const app = await serve({ env: { DATABASE: file } })
  const rider = await join(app)
  const other = new Sqlite(file)
  other.exec('BEGIN IMMEDIATE')
  // Not awaited, so that the read below arrives while this write waits. A wait that blocked the
  // thread would delay the read too.
  const waiting = rider.post('/tracks', brno)
  const start = performance.now()
  expect((await rider.get('/tracks')).status).toBe(200)
  expect(performance.now() - start).toBeLessThan(500)
  expect((await waiting).status).toBe(503)

  const patient = rider.post('/tracks', brno)
  await rider.get('/tracks')
  other.exec('COMMIT')
  expect((await patient).status).toBe(200)
  other.close()
  await app.close()
})

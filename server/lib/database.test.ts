import Sqlite from 'better-sqlite3'
import { mkdtempSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join as path } from 'node:path'
import { expect, test } from 'vitest'
import { r6, sheet } from '@/test/garage'
import { join, Person, serve } from '@/test/serve'
import { brno } from '@/test/tracks'

test('on a full disk nothing is saved, and people sign in all the same', async () => {
  const app = await serve()
  const rider = await join(app, 'RIDER', { email: 'mira@example.com' })
  const motorcycleId = (await rider.post('/motorcycles', r6)).body.data.id
  const { database } = app
  database.pragma('max_page_count = 1') // as many as there are
  const fill = database.prepare('INSERT INTO signIn (id, userId, renewedAt) VALUES (?, ?, ?)')
  const fillUp = () => {
    while (true) fill.run(crypto.randomUUID(), rider.id, '')
  }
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
  const file = path(mkdtempSync(path(tmpdir(), 'locked-')), 'data.sqlite')
  const app = await serve({ env: { DATABASE: file } })
  const rider = await join(app)
  const other = new Sqlite(file)
  other.exec('BEGIN IMMEDIATE')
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

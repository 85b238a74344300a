/*
 * Compares lists that are read in pages with plain arrays and with the output of `JSON.stringify`.
 * Two more tests look at the time between the pages: one counts the turns left to others, one
 * changes the database before a list is read.
 */
import type { Readable } from 'node:stream'
import { text } from 'node:stream/consumers'
import { setImmediate } from 'node:timers/promises'
import { expect, test } from 'vitest'
import { r6, sheet } from '@/test/garage'
import { join, type Person, serve } from '@/test/serve'
import { brno } from '@/test/tracks'
import { openStores } from '../stores'
import { readConfig } from './config'
import { jobRunner } from './jobs'
import { LongList, writtenInSlices } from './longList'

const textOf = (written?: string | Readable) =>
  typeof written === 'object' ? text(written) : written

// Counts around the page length of 50. The first slice holds 10 records, so 100 make slices of 10,
// 50 and 40: with the closing bracket 4 pieces, joined to a string, but 6 in an envelope, which
// are streamed.
test.each([0, 1, 49, 50, 51, 100, 1234])(
  '%i records are written as they always were',
  async (count) => {
    const all = Array.from({ length: count }, (_, index) => ({
      name: `Łódź "${index}"`,
      isWet: true,
    }))
    const list = new LongList(Object.keys(all), (ids) => ids.map((id) => all[Number(id)]))
    expect([...list]).toEqual(all)
    for (const [reply, same] of [
      [list, all],
      [
        { success: true, data: list },
        { success: true, data: all },
      ],
      [{ rides: list }, { rides: all }],
    ])
      expect(await textOf(await writtenInSlices(reply))).toBe(JSON.stringify(same))
  },
)

test('others are answered while a long list is read', async () => {
  let [read, answered] = [0, 0]
  const list = new LongList(Object.keys([...Array(1000)]), (ids) => {
    read += ids.length
    return [...ids]
  })
  const written = writtenInSlices(list)
  // The first page is read before the call returns, the later ones after pauses. Without these,
  // `read` would be 1000 already and `answered` would stay 0.
  while (read < 1000) {
    await setImmediate()
    answered++
  }
  await written
  expect(answered).toBeGreaterThan(5)
})

test('a list holds no record of somebody else, though he adds one while it is read', async () => {
  const app = await serve()
  const { database } = app
  const config = readConfig({ DATABASE: ':memory:' })
  const world = { database, config, clock: () => new Date(), jobs: jobRunner(database) }
  const { sessions, setups } = openStores(world)
  const [rider, stranger] = [await join(app), await join(app)]
  async function add(person: Person) {
    const motorcycle = await person.post('/motorcycles', r6)
    const motorcycleId = motorcycle.body.data.id
    const setup = await person.post('/setups', { ...sheet, motorcycleId })
    const track = await person.post('/tracks', brno)
    const ride = { trackId: track.body.data.id, date: '2026-05-03T09:00:00Z', type: 'practice' }
    const session = await person.post('/sessions', { ...ride, setupId: setup.body.id })
    return [session.body.data.id, setup.body.id]
  }
  // `kept` holds the ids of the first pair. The second has the highest row numbers: it is deleted
  // below, and its numbers are free for the stranger's records.
  const [kept] = [await add(rider), await add(rider)]
  const lists = [sessions.longList(rider, {}), setups.longList(rider, true)]
  for (const table of ['session', 'setup'])
    database.exec(`DELETE FROM ${table} WHERE rowid = (SELECT max(rowid) FROM ${table})`)
  await add(stranger)
  // The lists were made before the deletion and are iterated only now.
  expect(lists.map((list) => [...list].map(({ id }) => id))).toEqual(kept.map((id) => [id]))
})

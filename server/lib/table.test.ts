/*
 * Runs `table` against in-memory SQLite databases and compares whole rows, so a column written by
 * mistake shows up as well as a lost one.
 */
import Sqlite from 'better-sqlite3'
import { expect, test } from 'vitest'
import { table } from './table'

test('what people send reaches the listed columns only, and leaves alone what it leaves out', () => {
  const database = new Sqlite(':memory:')
  database.exec(`CREATE TABLE tire (id, ownerId, make, isWet DEFAULT 0, sizes)`)
  const tires = table(database, 'tire', ['make', 'isWet', 'sizes'])
  // `ownerId` and `id = 1 --` aren't listed columns, so they are dropped before the names are
  // joined into the SQL.
  const sent = { make: 'Torvik', isWet: true, sizes: [180, 55], ownerId: 'thief', 'id = 1 --': 1 }
  const id = tires.insert(sent, { ownerId: 'mira' })
  tires.update(id, { ...sent, make: null, isWet: undefined })
  // `isWet` is 1 from the insert: the undefined in the update left it alone, whereas null cleared
  // `make`.
  const stored = { id, ownerId: 'mira', make: null, isWet: 1, sizes: '[180,55]' }
  expect(database.prepare('SELECT * FROM tire').all()).toEqual([stored])
})

test('a row without an id is made once, and then keeps what a change leaves out', () => {
  const database = new Sqlite(':memory:')
  database.exec(`CREATE TABLE settings (userId PRIMARY KEY, unit, currency)`)
  const settings = table(database, 'settings', ['unit', 'currency'])
  settings.put({ userId: 'mira' }, { unit: 'km', currency: 'EUR' })
  // Conflicts on `userId`, and only `unit` is then set.
  settings.put({ userId: 'mira' }, { unit: 'mi' })
  const stored = { userId: 'mira', unit: 'mi', currency: 'EUR' }
  expect(database.prepare('SELECT * FROM settings').all()).toEqual([stored])
})

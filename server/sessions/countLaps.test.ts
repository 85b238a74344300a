/*
 * Checks that the lap totals filled in by the migration equal those kept while sessions are
 * written. It saves three kinds of session, drops the total columns, runs the migration's SQL
 * directly and compares all rows.
 */
import { expect, test } from 'vitest'
import { join, serve } from '@/test/serve'
import { brno, ride } from '@/test/tracks'
import addFigures from '../lib/migrations/0085-session-lap-figures.sql?raw'

const columns = ['storedLaps', 'quickestLap', 'slowestLap', 'lapsTime', 'lapsSquared']

test('a database from before the figures were kept says the same as one that always kept them', async () => {
  const app = await serve()
  const rider = await join(app)
  const { body } = await rider.post('/tracks', brno)
  const at = { trackId: body.data.id }
  ride(rider, { ...at, laps: [104_000, 98_000, 101_500] })
  // 1500 × 86,400,000² is about 1.12e19, beyond SQLite's 64-bit integers, so `sum()` would fail
  // where `total()` adds in floating point.
  ride(rider, { ...at, laps: Array(1500).fill(86_400_000) }) // the sum of squares exceeds the range of exact integers
  ride(rider, { ...at, numberOfLaps: 7, bestLapTime: 99_000 })
  const figures = () =>
    app.database.prepare(`SELECT ${columns.join()} FROM session ORDER BY rowid`).all()
  const kept = figures()
  expect(kept[0]).toMatchObject({ storedLaps: 3, quickestLap: 98_000, lapsTime: 303_500 })

  for (const column of columns) app.database.exec(`ALTER TABLE session DROP COLUMN ${column}`)
  app.database.exec(addFigures)
  expect(figures()).toEqual(kept)
})

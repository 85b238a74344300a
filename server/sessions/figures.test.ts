/*
 * Checks that opening an older database file brings its lap totals up to date. It writes sessions
 * through a running server, takes the total columns and the record of their migration out of the
 * file, and closes the server. Opening the file again must then yield the same totals. The
 * database lies in a temporary folder because it has to outlast the first connection.
 */
import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join as joinPath } from 'node:path'
import { expect, test } from 'vitest'
import { join, serve } from '@/test/serve'
import { brno, ride } from '@/test/tracks'
import { openDatabase } from '../lib/database'

const columns = ['storedLaps', 'quickestLap', 'slowestLap', 'lapsTime', 'lapsSquared']

test('a database from before the figures were kept says the same as one that always kept them', async () => {
  const folder = mkdtempSync(joinPath(tmpdir(), 'dovezido-'))
  const file = joinPath(folder, 'data.sqlite')
  try {
    const app = await serve({ env: { DATABASE: file } })
    const rider = await join(app)
    const { body } = await rider.post('/tracks', brno)
    const at = { trackId: body.data.id }
    ride(rider, { ...at, laps: [104_000, 98_000, 101_500] })
    ride(rider, { ...at, laps: Array(1500).fill(86_400_000) }) // squares beyond any whole number
    ride(rider, { ...at, numberOfLaps: 7, bestLapTime: 99_000 })
    const figures = `SELECT ${columns.join()} FROM session ORDER BY rowid`
    const kept = app.database.prepare(figures).all()
    expect(kept[0]).toMatchObject({ storedLaps: 3, quickestLap: 98_000, lapsTime: 303_500 })
    for (const column of columns) app.database.exec(`ALTER TABLE session DROP COLUMN ${column}`)
    // With its entry gone, the migration counts as not yet applied and runs again on opening.
    app.database.exec(`DELETE FROM migration WHERE name LIKE '%session-lap-figures%'`)
    await app.close()

    const reopened = openDatabase(file)
    expect(reopened.prepare(figures).all()).toEqual(kept)
    reopened.close()
  } finally {
    // Runs after a failed expectation too; `recursive` is needed because the folder is not empty.
    rmSync(folder, { recursive: true })
  }
})

import type { Database } from 'better-sqlite3'
import { setTimeout } from 'node:timers/promises'
import type { CameraSeries } from '@/contract/telemetry'
import { untilWritable, writeIfPossible } from '../lib/database'

/** So many bytes are written while everybody waits, who are answered in the pause after them. */
const pieceLength = 256 * 1024
const pauseMs = 5

type Packed = Record<keyof CameraSeries, Uint8Array | null>

/** The series of cameras, which are too long to be written, read or deleted at once. */
export function pieceStore(database: Database) {
  const add = database.prepare(
    `INSERT INTO telemetryPiece (sourceId, ownerId, series, number, bytes)
     VALUES (@sourceId, @ownerId, @series, @number, @bytes)`,
  )
  const one = database
    .prepare<[string, string, number], Buffer>(
      'SELECT bytes FROM telemetryPiece WHERE sourceId = ? AND series = ? AND number = ?',
    )
    .pluck()
  const strays = database
    .prepare<[], string>(
      `SELECT DISTINCT sourceId FROM telemetryPiece
       WHERE sourceId NOT IN (SELECT id FROM telemetrySource)`,
    )
    .pluck()
  const removeOne = database.prepare(
    `DELETE FROM telemetryPiece
     WHERE rowid = (SELECT rowid FROM telemetryPiece WHERE sourceId = ? LIMIT 1)`,
  )
  /** Sources that have no row yet. */
  const arriving = new Set<string>()

  /** Deletes what has no source: that was deleted, or never came to be. What fails now is done next time. */
  async function clearStrays() {
    for (const id of strays.all()) {
      let isLeft = !arriving.has(id)
      const remove = () => (isLeft = removeOne.run(id).changes > 0)
      while (isLeft && database.open && writeIfPossible(database, remove)) await setTimeout(pauseMs)
    }
  }

  return {
    clearStrays,

    /** `finish` writes the source, given the length of all its pieces. */
    async keep<Kept>(
      source: { sourceId: string; ownerId: string },
      packed: Packed,
      finish: (bytes: number) => Kept,
    ) {
      let length = 0
      arriving.add(source.sourceId)
      try {
        for (const [series, all] of Object.entries(packed))
          for (let start = 0; all && start < all.length; start += pieceLength) {
            await untilWritable(database)
            const bytes = all.subarray(start, start + pieceLength)
            add.run({ ...source, series, number: start / pieceLength, bytes })
            length += bytes.length
            await setTimeout(pauseMs)
          }
        return finish(length)
      } finally {
        arriving.delete(source.sourceId)
        await clearStrays()
      }
    },

    async read(sourceId: string, series: keyof CameraSeries) {
      const pieces: Uint8Array[] = []
      for (let next; (next = one.get(sourceId, series, pieces.length)); await setTimeout(0))
        pieces.push(next)
      return pieces
    },
  }
}

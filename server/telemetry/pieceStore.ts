import type { Database } from 'better-sqlite3'
import { setImmediate, setTimeout } from 'node:timers/promises'
import type { CameraSeries } from '@/contract/telemetry'
import { untilWritable } from '../lib/database'
import type { Jobs } from '../lib/jobs'

/**
 * Chunk size. SQLite writes block the whole server, which answers other requests in the pause after
 * each chunk.
 */
const pieceLength = 256 * 1024
const pauseMs = 5

type Packed = Record<keyof CameraSeries, Uint8Array[]>

const inPieces = (all: Uint8Array) =>
  Array.from({ length: Math.ceil(all.length / pieceLength) }, (_, number) =>
    all.subarray(number * pieceLength, (number + 1) * pieceLength),
  )

/**
 * Stores the data series of cameras in chunks, since they are too long to be written, read or
 * deleted at once.
 */
export function pieceStore(database: Database, jobs: Jobs) {
  const add = database.prepare(
    `INSERT INTO telemetryPiece (sourceId, ownerId, series, number, bytes)
     VALUES (@sourceId, @ownerId, @series, @number, @bytes)`,
  )
  const one = database
    .prepare<[string, string, number], Buffer>(
      'SELECT bytes FROM telemetryPiece WHERE sourceId = ? AND series = ? AND number = ?',
    )
    .pluck()
  const nextSource = database
    .prepare<[string], string>(
      'SELECT sourceId FROM telemetryPiece WHERE sourceId > ? ORDER BY sourceId LIMIT 1',
    )
    .pluck()
  const source = database.prepare<[string]>('SELECT 1 FROM telemetrySource WHERE id = ?')
  const removeOne = database.prepare(
    `DELETE FROM telemetryPiece
     WHERE rowid = (SELECT rowid FROM telemetryPiece WHERE sourceId = ? LIMIT 1)`,
  )
  /** Uploads in progress, which have no row in `telemetrySource` yet. */
  const arriving = new Set<string>()

  const isStray = (id: string) => !arriving.has(id) && !source.get(id)

  /**
   * Garbage collection: deletes chunks whose source was deleted, or whose upload was interrupted.
   */
  jobs.kind('strayPieces', {
    everyMs: 5 * 60_000,
    async run(_, _input, write) {
      for (let id = ''; (id = nextSource.get(id) ?? ''); await setImmediate())
        // check again before every chunk, as the upload may have been completed meanwhile
        while (isStray(id) && (await write(() => isStray(id) && removeOne.run(id).changes > 0)))
          await setTimeout(pauseMs)
    },
  })

  return {
    /**
     * Writes all chunks. `finish` then inserts the source and is given the total number of bytes.
     */
    async keep<Kept>(
      { sourceId, ownerId }: { sourceId: string; ownerId: string },
      packed: Packed,
      finish: (bytes: number) => Promise<Kept>,
    ) {
      let length = 0
      arriving.add(sourceId)
      try {
        for (const [series, parts] of Object.entries(packed))
          for (const [number, bytes] of parts.flatMap(inPieces).entries()) {
            await untilWritable(database)
            add.run({ sourceId, ownerId, series, number, bytes })
            length += bytes.length
            await setTimeout(pauseMs)
          }
        return await finish(length)
      } finally {
        arriving.delete(sourceId)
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

import type { Database } from 'better-sqlite3'
import type { CornerNote, CornerNotesConfig, CornerNotesPrintData } from '@/contract/tracks'
import { inSight, type Owner, scope } from '../lib/access'
import { transaction } from '../lib/database'
import { bestLap } from '../sessions/figures'

const texts = ['cornerName', 'notes', 'brakeMarker', 'cornerEntry', 'apex', 'cornerExit'] as const

export type CornerNoteStore = ReturnType<typeof cornerNoteStore>

/** What riders keep about a track for themselves. The owner here is who wrote it, not whose track it is. */
export const cornerNoteStore = (database: Database) => ({
  /** Those above a lowered number of corners too. */
  list: (owner: Owner, trackId: string) =>
    database
      .prepare<[string, string], CornerNote>(
        `SELECT cornerNumber, ${texts.join()}
         FROM cornerNote WHERE ownerId = ? AND trackId = ? ORDER BY cornerNumber`,
      )
      .all(owner.id, trackId),

  configure: (owner: Owner, trackId: string, config: CornerNotesConfig) =>
    database
      .prepare(
        `REPLACE INTO cornerNoteSet (trackId, ownerId, numberOfCorners, cornerNoteType)
         VALUES (@trackId, @ownerId, @numberOfCorners, @cornerNoteType)`,
      )
      .run({ ...config, trackId, ownerId: owner.id }),

  /** Changes the fields that a note names and leaves the others. */
  save: (owner: Owner, trackId: string, notes: CornerNote[]) =>
    transaction(database, () => {
      for (const note of notes) {
        const names = texts.filter((name) => note[name] !== undefined)
        if (!names.length) continue
        database
          .prepare(
            `INSERT INTO cornerNote (trackId, ownerId, cornerNumber, ${names.join()})
             VALUES (@trackId, @ownerId, @cornerNumber, ${names.map((name) => `@${name}`).join()})
             ON CONFLICT DO UPDATE SET ${names.map((name) => `${name} = excluded.${name}`).join()}`,
          )
          .run({ ...note, trackId, ownerId: owner.id })
      }
    }),

  /** The average is that of the sessions' best laps. */
  stats: (owner: Owner, trackId: string) =>
    database
      .prepare<object, CornerNotesPrintData['stats']>(
        `SELECT min(best) AS bestLapTime, round(avg(best)) AS averageLapTime,
           count(*) AS totalSessions, max(date) AS lastVisited
         FROM (SELECT date, ${bestLap} AS best FROM session
           WHERE ${inSight('sessions')} AND trackId = @trackId)`,
      )
      .get({ ...scope(owner), trackId })!,
})

import type { Database } from 'better-sqlite3'
import type { CornerNote, CornerNotesConfig, CornerNotesPrintData } from '@/contract/tracks'
import { inSight, type Owner, scope } from '../lib/access'
import { transaction } from '../lib/database'
import { table } from '../lib/table'
import { bestLap } from '../sessions/figures'
import { dayOfRide } from '../sessions/rideDay'
import { cornerNote, cornerNotesConfig } from './cornerNoteFields'

const texts = cornerNote.keyof().exclude(['cornerNumber']).options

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
    table(database, 'cornerNoteSet', cornerNotesConfig.keyof().options).put(
      { trackId, ownerId: owner.id },
      config,
    ),

  /** Changes the fields that a note names and leaves the others. */
  save: (owner: Owner, trackId: string, notes: CornerNote[]) =>
    transaction(database, () => {
      const rows = table(database, 'cornerNote', texts)
      for (const { cornerNumber, ...note } of notes)
        rows.put({ trackId, ownerId: owner.id, cornerNumber }, note)
    }),

  /** The average is that of the sessions' best laps. */
  stats: (owner: Owner, trackId: string) =>
    database
      .prepare<object, CornerNotesPrintData['stats']>(
        `SELECT min(best) AS bestLapTime, round(avg(best)) AS averageLapTime,
           count(*) AS totalSessions, max(day) AS lastVisited
         FROM (SELECT ${dayOfRide('session')} AS day, ${bestLap} AS best FROM session
           WHERE ${inSight('sessions')} AND trackId = @trackId)`,
      )
      .get({ ...scope(owner), trackId })!,
})

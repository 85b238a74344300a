import type { Database } from 'better-sqlite3'
import type { CornerNote, CornerNotesConfig, CornerNotesPrintData } from '@/contract/tracks'
import { inSight, type Owner, scope } from '../lib/access'
import { transaction } from '../lib/database'
import { table } from '../lib/table'
import { bestLap } from '../sessions/countLaps'
import { dayOfSession } from '../sessions/dayAtTrack'
import { cornerNote, cornerNotesConfig } from './cornerNoteFields'

const texts = cornerNote.keyof().exclude(['cornerNumber']).options

export type CornerNoteStore = ReturnType<typeof cornerNoteStore>

/**
 * Private notes on the corners of a track. `owner` is the author of the notes, not the owner of the
 * track.
 */
export const cornerNoteStore = (database: Database) => ({
  /** Includes notes on corners above a number of corners that was lowered later. */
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

  /** Updates only the fields that are sent. */
  save: (owner: Owner, trackId: string, notes: CornerNote[]) =>
    transaction(database, () => {
      const rows = table(database, 'cornerNote', texts)
      for (const { cornerNumber, ...note } of notes)
        rows.put({ trackId, ownerId: owner.id, cornerNumber }, note)
    }),

  /** The average is taken over the best laps of the sessions. */
  stats: (owner: Owner, trackId: string) =>
    database
      .prepare<object, CornerNotesPrintData['stats']>(
        `SELECT min(best) AS bestLapTime, round(avg(best)) AS averageLapTime,
           count(*) AS totalSessions, max(day) AS lastVisited
         FROM (SELECT ${dayOfSession('session')} AS day, ${bestLap} AS best FROM session
           WHERE ${inSight('sessions')} AND trackId = @trackId)`,
      )
      .get({ ...scope(owner), trackId })!,
})

/*
 * Reads and writes the recorded stints and pit stops of a race, kept in two tables that share one
 * set of methods. `What` picks the table, and `Draft` the matching fields. `facts` returns both
 * lists in time order, which the overlap check in `contradictions` relies on. After a changed
 * time, `factEditor` calls `move` with the old and the new value, so the old one has to be read
 * before the update.
 */
import type { Database } from 'better-sqlite3'
import type {
  PitStopDraft,
  PitStopFact,
  RaceFacts,
  StintDraft,
  StintFact,
} from '@/contract/raceFacts'
import { table } from '../lib/table'
import { pitStopDraft, stintDraft } from './raceFields'

const tables = { stints: 'drivenStint', pitStops: 'drivenPitStop' } as const
export type What = keyof typeof tables
export type Draft<Which extends What> = Which extends 'stints' ? StintDraft : PitStopDraft

const stintColumns = stintDraft.keyof().options
const stopColumns = pitStopDraft.keyof().options

type StopRow = Omit<PitStopFact, 'actualTasks'> & { actualTasks: string | null }

/**
 * SQLite has no booleans, so the flags arrive as numbers and become true or false here; a null
 * flag also becomes false. Tasks are stored as JSON text.
 */
const toPitStop = (row: StopRow): PitStopFact => ({
  ...row,
  wasRefueling: !!row.wasRefueling,
  wasFrontTireChange: !!row.wasFrontTireChange,
  wasRearTireChange: !!row.wasRearTireChange,
  wasBrakeService: !!row.wasBrakeService,
  wasDiscChange: !!row.wasDiscChange,
  actualTasks: row.actualTasks === null ? null : JSON.parse(row.actualTasks),
})

export type DrivenStore = ReturnType<typeof drivenStore>

/**
 * The recorded stints and pit stops of races. Checks no rights: callers go through
 * `enduranceRaceAccess` first.
 */
export function drivenStore(database: Database) {
  const rows = {
    stints: table(database, tables.stints, stintColumns),
    pitStops: table(database, tables.pitStops, stopColumns),
  }
  // A stint without a rider gets an empty `riderId`. The alias stands after the column list
  // because the last column of a name wins in the row object. `rowid` settles equal start times.
  const stintsOf = database.prepare<[string], StintFact>(
    `SELECT id, ${stintColumns.join()}, coalesce(riderId, '') AS riderId
     FROM drivenStint WHERE raceId = ? ORDER BY actualStartTime, rowid`,
  )
  const stopsOf = database.prepare<[string], StopRow>(
    `SELECT id, ${stopColumns.join()}
     FROM drivenPitStop WHERE raceId = ? ORDER BY actualStartTime, rowid`,
  )

  return {
    facts: (raceId: string): RaceFacts => ({
      stints: stintsOf.all(raceId),
      pitStops: stopsOf.all(raceId).map(toPitStop),
    }),

    add: <Which extends What>(what: Which, raceId: string, draft: Partial<Draft<Which>>) =>
      rows[what].insert(draft, { raceId }),

    change: <Which extends What>(
      what: Which,
      id: string,
      changes: Partial<Draft<Which>>,
      endedById?: string,
    ) => rows[what].update(id, changes, { endedById }),

    // Matches by id alone; `factEditor.remove` first finds the fact in its race.
    remove: (what: What, id: string) =>
      database.prepare(`DELETE FROM ${tables[what]} WHERE id = ?`).run(id),

    // Undefined if nobody is recorded or the user no longer exists, as the join then yields no
    // row.
    endedBy: (what: What, id: string) =>
      database
        .prepare<[string], string>(
          `SELECT user.name FROM ${tables[what]} AS run JOIN user ON user.id = endedById
           WHERE run.id = ?`,
        )
        .pluck()
        .get(id),

    /**
     * Keeps adjoining times together: if a pit stop ended when a stint began, a correction of one
     * changes the other too. `id`: the stint or pit stop that was corrected.
     */
    move(raceId: string, id: string, side: 'start' | 'end', [from, to]: [string, string]) {
      // A changed start touches the neighbour that ended at that moment. If the start of a stint
      // goes from 10:05 to 10:07, a pit stop that ended at exactly 10:05 now ends at 10:07.
      const column = side === 'start' ? 'actualEndTime' : 'actualStartTime'
      for (const name of Object.values(tables))
        database
          .prepare(
            `UPDATE ${name} SET ${column} = ? WHERE raceId = ? AND id <> ? AND ${column} = ?`,
          )
          .run(to, raceId, id, from)
    },
  }
}

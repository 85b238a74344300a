/*
 * Reads and writes sprint races and their riders in SQLite. The two SELECT texts are put together
 * once from the contract's field lists, and the same lists go to the `table` helpers that write,
 * so a field added to a draft or a result is both read and written. Joined records arrive as JSON
 * text, which `toRace` and `toRider` parse. `list` and `find` are bound to a team, but changes and
 * removals take a bare id, so the caller must already know that the id belongs to the right team.
 */
import type { Database } from 'better-sqlite3'
import type {
  SprintRace,
  SprintRaceDraft,
  SprintRaceFilter,
  SprintRacePhase,
  SprintRaceResults,
  SprintRaceRider,
  SprintRiderDraft,
  SprintRiderResults,
} from '@/contract/sprintRaces'
import { LongList } from '../lib/longList'
import { table } from '../lib/table'
import { raceDraft, raceResults, riderDraft, riderResults } from './sprintRaceFields'

/**
 * The keys of the schemas are the column names: a new key needs a column of the same name in
 * `sprintRace`, or every SELECT built from this list fails.
 */
const raceColumns = raceDraft.extend(raceResults.shape).keyof().options
const riderColumns = riderDraft.extend(riderResults.shape).keyof().options

/**
 * While the track exists, its present name and location are shown. Once it is gone, the subquery
 * gives null and the copy in `trackThen` takes its place. Inside the subquery, `id` is the track's
 * and `trackId` the race's.
 */
const race = `SELECT id, teamId, phase, createdAt, updatedAt, ${raceColumns.join()},
  coalesce(trackId, '') AS trackId,
  coalesce((SELECT json_object('name', name, 'location', location) FROM track WHERE id = trackId),
    trackThen) AS track,
  (SELECT json_object('title', title) FROM calendarEvent WHERE id = calendarEventId)
    AS calendarEvent
  FROM sprintRace`

/**
 * `id` is the name of a column, such as `frontTireId`, and not the id of a tire. It becomes part
 * of the SQL text, so never pass a value from a request.
 */
const tire = (id: string) =>
  `(SELECT json_object('make', make, 'model', model, 'uniqueID', uniqueID)
    FROM tire WHERE id = ${id})`

/** The team sees the names of a rider's motorcycle, setup and tires, but not the records. */
const rider = `SELECT id, ${riderColumns.join()}, coalesce(riderId, '') AS riderId,
  json_object('name', coalesce((SELECT name FROM user WHERE id = riderId), 'Deleted user')) AS rider,
  (SELECT json_object('bikeMake', bikeMake, 'bikeModel', bikeModel)
    FROM motorcycle WHERE id = motorcycleId) AS motorcycle,
  (SELECT json_object('name', name) FROM setup WHERE id = setupId) AS setup,
  ${tire('frontTireId')} AS frontTire, ${tire('rearTireId')} AS rearTire
  FROM sprintRider`

/** A row of SQLite: joined records are JSON. */
type Raw<Row, Joined extends keyof Row> = Omit<Row, Joined> & Record<Joined, string | null>
type RaceRow = Raw<SprintRace, 'track' | 'calendarEvent'>
/**
 * SQLite has no booleans, so `isMainRider` comes as a number and `toRider` turns 0 into false and
 * 1 into true.
 */
type RiderRow = Raw<
  Omit<SprintRaceRider, 'isMainRider'>,
  'rider' | 'motorcycle' | 'setup' | 'frontTire' | 'rearTire'
> & { isMainRider: number }

/**
 * A subquery that finds nothing gives null, which stays null here.
 */
const joined = (text: string | null) => text && JSON.parse(text)

const toRace = (row: RaceRow): SprintRace => ({
  ...row,
  track: joined(row.track),
  calendarEvent: joined(row.calendarEvent),
})

const toRider = (row: RiderRow): SprintRaceRider => ({
  ...row,
  isMainRider: !!row.isMainRider,
  rider: joined(row.rider),
  motorcycle: joined(row.motorcycle),
  setup: joined(row.setup),
  frontTire: joined(row.frontTire),
  rearTire: joined(row.rearTire),
})

export type SprintRaceStore = ReturnType<typeof sprintRaceStore>

/** Checks no rights: callers go through `sprintRaceAccess` first. */
export function sprintRaceStore(database: Database, clock: () => Date) {
  const races = table(database, 'sprintRace', raceColumns)
  const riders = table(database, 'sprintRider', riderColumns)
  const now = () => clock().toISOString()

  const riderRows = database.prepare<[string], RiderRow>(`${rider} WHERE raceId = ? ORDER BY rowid`)
  const ridersOf = (raceId: string) => riderRows.all(raceId).map(toRider)

  return {
    ridersOf,

    /** The earliest come first. */
    list(teamId: string, filter: SprintRaceFilter) {
      // Only ids are read at first; the callback below loads full rows for the ids it is given. An
      // empty filter value lets everything through. Days are compared as prefixes: with an
      // `endDate` of '2026-06-27', a race at '2026-06-27T23:30:00.000Z' is cut to ten characters
      // and still counts. `teamId` is spread last, so a filter cannot replace it.
      const ids = database
        .prepare<object, string>(
          `SELECT id FROM sprintRace WHERE teamId = @teamId
           AND (@phase = '' OR phase = @phase)
           AND (@trackId = '' OR trackId = @trackId)
           AND substr(raceDate, 1, length(@startDate)) >= @startDate
           AND substr(raceDate, 1, length(@endDate)) <= @endDate
           ORDER BY raceDate, rowid`,
        )
        .pluck()
        .all({ phase: '', trackId: '', startDate: '', endDate: '', ...filter, teamId })
      // `json_each` lets one placeholder carry any number of ids. The order is stated again
      // because IN does not keep the order of the list.
      const rowsOf = database.prepare<[string, string], RaceRow>(
        `${race} WHERE teamId = ? AND id IN (SELECT value FROM json_each(?)) ORDER BY raceDate, rowid`,
      )
      return new LongList(ids, (some) =>
        rowsOf
          .all(teamId, JSON.stringify(some))
          .map((row) => ({ ...toRace(row), riders: ridersOf(row.id) })),
      )
    },

    find(teamId: string, id: string) {
      // A race of another team gives undefined, just like one that does not exist.
      const row = database
        .prepare<[string, string], RaceRow>(`${race} WHERE teamId = ? AND id = ?`)
        .get(teamId, id)
      return row && toRace(row)
    },

    raceOf: (raceRiderId: string) =>
      database
        .prepare<[string], string>('SELECT raceId FROM sprintRider WHERE id = ?')
        .pluck()
        .get(raceRiderId),

    hasEvent: (teamId: string, eventId: string) =>
      !!database
        .prepare('SELECT 1 FROM calendarEvent WHERE id = ? AND teamId = ?')
        .get(eventId, teamId),

    /** Former members count too: they may have ridden in the race. */
    hasMember: (teamId: string, userId: string) =>
      !!database
        .prepare('SELECT 1 FROM teamMember WHERE userId = ? AND teamId = ?')
        .get(userId, teamId),

    add: (teamId: string, draft: SprintRaceDraft) =>
      races.insert(draft, { teamId, createdAt: now(), updatedAt: now() }),

    change: (id: string, changes: Partial<SprintRaceDraft & SprintRaceResults>) =>
      races.update(id, changes, { updatedAt: now() }),

    // Any phase is written as given: the caller compares it with the present one first.
    enter: (id: string, phase: SprintRacePhase) =>
      races.update(id, {}, { phase, updatedAt: now() }),

    remove: (id: string) => database.prepare('DELETE FROM sprintRace WHERE id = ?').run(id),

    addRider: (raceId: string, draft: SprintRiderDraft) => riders.insert(draft, { raceId }),

    changeRider: (id: string, changes: Partial<SprintRiderDraft & SprintRiderResults>) =>
      riders.update(id, changes),
  }
}

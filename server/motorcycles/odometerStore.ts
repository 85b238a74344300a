import type { Database } from 'better-sqlite3'
import { lapCount } from '../sessions/countLaps'
import { dayOfSession, dayOfRider, isWholeDay } from '../sessions/dayAtTrack'
import { type Kilometres, type Noted, odometer, type OilChange, type Reading } from './odometer'

const chosen = '(SELECT value FROM json_each(@ids))'
/** No work is done after it is entered: until his tracks tell his time zone, a rider's own day may be ahead of that of his readings. */
const dayOfJob = `min(${dayOfRider('record.date', 'record.ownerId')}, ${dayOfRider('record.createdAt', 'record.ownerId')})`

/** Readings typed for the motorcycle, past ones included, and readings of maintenance records. */
const readings = `
  SELECT noted.motorcycleId, km, enteredAt, isOfJob, coalesce(day, ${dayOfRider('noted.enteredAt', 'motorcycle.ownerId')}) AS day
  FROM (
    SELECT id AS motorcycleId, odometer AS km, odometerAt AS enteredAt, NULL AS day, 0 AS isOfJob FROM motorcycle
    UNION ALL SELECT id, enteredOdometer, createdAt, NULL, 0 FROM motorcycle
    UNION ALL SELECT motorcycleId, odometer, odometerAt, NULL, 0 FROM earlierReading
    UNION ALL SELECT motorcycleId, nullif(odometer, 0), createdAt, ${dayOfJob}, 1 FROM maintenanceRecord AS record
  ) AS noted JOIN motorcycle ON motorcycle.id = noted.motorcycleId
  WHERE km IS NOT NULL AND noted.motorcycleId IN ${chosen}
  ORDER BY day, enteredAt`

/** A reading typed in the evening includes the rides of that day, even if they are entered after it. */
const orderOf = (table: 'session' | 'telemetrySession') =>
  `iif(${isWholeDay(`${table}.date`)}, ${table}.createdAt, ${table}.date)`

/**
 * Distances ridden: as measured by telemetry recordings, or laps × track length for sessions.
 * Tracks without a length add nothing.
 */
const distances = `
  SELECT session.motorcycleId, ${orderOf('session')} AS enteredAt, ${dayOfSession('session')} AS day,
    coalesce(${lapCount} * track.length / 1000.0, 0) AS km
  FROM session JOIN track ON track.id = session.trackId WHERE session.motorcycleId IN ${chosen}
  UNION ALL
  SELECT motorcycleId, ${orderOf('telemetrySession')}, ${dayOfSession('telemetrySession')}, totalDistance
  FROM telemetrySession WHERE motorcycleId IN ${chosen}`

const oilChanges = `
  SELECT motorcycleId, record.odometer AS km, date, ${dayOfJob} AS day,
    record.createdAt AS enteredAt
  FROM maintenanceRecord AS record
  JOIN motorcycle ON motorcycle.id = motorcycleId AND motorcycle.ownerId = record.ownerId
  WHERE type = 'OIL_CHANGE' AND motorcycleId IN ${chosen}
  ORDER BY date, record.createdAt, record.rowid`

const entries = `
  SELECT id AS motorcycleId, createdAt AS enteredAt, ${dayOfRider('motorcycle.createdAt', 'motorcycle.ownerId')} AS day
  FROM motorcycle WHERE enteredOdometer IS NOT NULL AND id IN ${chosen}`

type Of<Item> = Item & { motorcycleId: string }

export type OdometerStore = ReturnType<typeof odometerStore>

/** Odometer and oil status of motorcycles. All screens and other families get them from here. */
export function odometerStore(database: Database) {
  function read<Item>(sql: string, ids: string[]) {
    const rows = database.prepare<object, Of<Item>>(sql).all({ ids: JSON.stringify(ids) })
    const groups = new Map<string, Item[]>(ids.map((id) => [id, []]))
    for (const row of rows) groups.get(row.motorcycleId)!.push(row)
    return groups
  }

  /** The caller must check access: `ids` are read without an owner. */
  function of(ids: string[]) {
    const noted = read<Reading>(readings, ids)
    const ridden = read<Kilometres>(distances, ids)
    const changes = read<OilChange & { date: string }>(oilChanges, ids)
    const entered = read<Noted>(entries, ids)
    return new Map(
      ids.map((id) => {
        const meter = odometer(noted.get(id)!, ridden.get(id)!)
        const change = changes.get(id)!.at(-1)
        const oil = {
          odometer: meter.oilBegan(change, entered.get(id)![0]),
          date: change?.date ?? null,
        }
        return [id, { ...meter, oil }] as const
      }),
    )
  }

  return {
    of,
    one: (id: string) => of([id]).get(id)!,

    /**
     * Keeps the current odometer as a past reading before it is overwritten. Clearing the odometer
     * deletes all past readings.
     */
    typeOver(id: string, next: number | null) {
      database
        .prepare(
          next === null
            ? 'DELETE FROM earlierReading WHERE motorcycleId = ?'
            : `INSERT INTO earlierReading SELECT id, odometer, odometerAt FROM motorcycle
               WHERE id = ? AND odometer IS NOT NULL`,
        )
        .run(id)
      return next === null ? { enteredOdometer: null } : {}
    },
  }
}

import type { Database } from 'better-sqlite3'
import { lapCount } from '../sessions/figures'
import { dayAtTrack } from '../sessions/rideDay'
import { type Kilometres, odometer, type OilChange } from './odometer'

const chosen = '(SELECT value FROM json_each(@ids))'

const readings = `
  SELECT id AS motorcycleId, odometer AS km, odometerAt AS enteredAt, substr(odometerAt, 1, 10) AS day
  FROM motorcycle WHERE odometer IS NOT NULL AND id IN ${chosen}
  UNION ALL
  SELECT motorcycleId, odometer, odometerAt, substr(odometerAt, 1, 10)
  FROM earlierReading WHERE motorcycleId IN ${chosen}
  ORDER BY enteredAt, km`

/** What was recorded has a distance of its own; else the laps tell it, at tracks whose length is known. */
const rides = `
  SELECT session.motorcycleId, session.createdAt AS enteredAt, ${dayAtTrack('session.date')} AS day,
    coalesce(${lapCount} * track.length / 1000.0, 0) AS km
  FROM session JOIN track ON track.id = session.trackId WHERE session.motorcycleId IN ${chosen}
  UNION ALL
  SELECT ride.motorcycleId, ride.createdAt, ${dayAtTrack('ride.date')}, ride.totalDistance
  FROM telemetrySession AS ride LEFT JOIN track ON track.id = ride.trackId
  WHERE ride.motorcycleId IN ${chosen}`

const oilChanges = `
  SELECT motorcycleId, record.odometer AS km, date, substr(date, 1, 10) AS day,
    record.createdAt AS enteredAt
  FROM maintenanceRecord AS record
  JOIN motorcycle ON motorcycle.id = motorcycleId AND motorcycle.ownerId = record.ownerId
  WHERE type = 'OIL_CHANGE' AND motorcycleId IN ${chosen}
  ORDER BY date, record.createdAt, record.rowid`

type Of<Item> = Item & { motorcycleId: string }

export type Odometers = ReturnType<typeof odometers>

/** How far motorcycles have come, and their oil: the one place from which all screens have it. */
export function odometers(database: Database) {
  function read<Item>(sql: string, ids: string[]) {
    const rows = database.prepare<object, Of<Item>>(sql).all({ ids: JSON.stringify(ids) })
    const groups = new Map<string, Item[]>(ids.map((id) => [id, []]))
    for (const row of rows) groups.get(row.motorcycleId)!.push(row)
    return groups
  }
  const entered = database
    .prepare<[string], number | null>('SELECT enteredOdometer FROM motorcycle WHERE id = ?')
    .pluck()

  /** By the ids of motorcycles that the caller may see. */
  function of(ids: string[]) {
    const typed = read<Kilometres>(readings, ids)
    const ridden = read<Kilometres>(rides, ids)
    const changes = read<OilChange & { date: string }>(oilChanges, ids)
    return new Map(
      ids.map((id) => {
        const meter = odometer(typed.get(id)!, ridden.get(id)!)
        const change = changes.get(id)!.at(-1)
        const oil = {
          odometer: meter.oilBegan(change, entered.get(id) ?? 0),
          date: change?.date ?? null,
        }
        return [id, { ...meter, oil }] as const
      }),
    )
  }

  const one = (id: string) => of([id]).get(id)!

  return {
    of,
    one,

    /**
     * Before a reading is typed over the present one. Instruments run forwards: what lies beyond the new
     * one was a mistake. Gives where the first oil interval begins.
     */
    typeOver(id: string, next: number | null) {
      const most = next ?? -1 // without a reading the earlier ones are worth nothing
      const { now, hasReading } = one(id)
      const first = hasReading ? (entered.get(id) ?? most) : Math.max(0, most - now)
      database
        .prepare(
          `INSERT INTO earlierReading SELECT id, odometer, odometerAt FROM motorcycle
           WHERE id = ? AND odometer <= ?`,
        )
        .run(id, most)
      database
        .prepare('DELETE FROM earlierReading WHERE motorcycleId = ? AND odometer > ?')
        .run(id, most)
      return { enteredOdometer: next === null ? null : Math.min(first, next) }
    },
  }
}

import type { Database } from 'better-sqlite3'
import { randomUUID } from 'node:crypto'
import type { MaintenanceDraft, MaintenanceRecord, MaintenanceType } from '@/contract/maintenance'
import type { DistanceUnit } from '@/contract/settings'
import { type Owner, scope } from '../lib/access'
import { assignments } from '../lib/assignments'
import { Refusal } from '../lib/refusal'
import { currentOdometer, lastOilChange, lastOilOdometer } from '../motorcycles/odometer'

type Row = Omit<MaintenanceRecord, 'isRecurring' | 'sparePartUsages'> & { isRecurring: 0 | 1 }

const toRecord = (row: Row): MaintenanceRecord => ({
  ...row,
  isRecurring: row.isRecurring === 1,
  sparePartUsages: [],
})

/** A form leaves out what was emptied; `notes` it never shows, so they stay. */
const emptied = {
  odometer: null,
  cost: null,
  serviceProvider: null,
  description: null,
  nextServiceMileage: null,
  nextServiceDate: null,
  isRecurring: false,
  recurringFrequency: null,
}

const toColumns = ({ isRecurring, ...draft }: MaintenanceDraft) => ({
  ...draft,
  isRecurring: Number(isRecurring),
})

export type OilRow = {
  motorcycleId: string
  isArchived: 0 | 1
  odometer: number
  interval: number
  unit: DistanceUnit
  lastOdometer: number
  lastDate: string | null
}

/** The last record of a kind that names when the next one is due. */
export type PlannedRow = {
  motorcycleId: string
  type: MaintenanceType
  nextServiceDate: string | null
  nextServiceMileage: number | null
  odometer: number
}

export type MaintenanceStore = ReturnType<typeof maintenanceStore>

export function maintenanceStore(database: Database, clock: () => Date) {
  const mine = `
    SELECT id, motorcycleId, type, date, odometer, cost, serviceProvider, description, notes,
      nextServiceMileage, nextServiceDate, isRecurring, recurringFrequency, createdAt, updatedAt
    FROM maintenanceRecord WHERE ownerId = @ownerId
      AND (@only IS NULL OR motorcycleId IN (SELECT value FROM json_each(@only)))`

  function get(owner: Owner, id: string) {
    const row = database.prepare<object, Row>(`${mine} AND id = @id`).get({ ...scope(owner), id })
    if (!row) throw new Refusal(404, 'Maintenance record not found')
    return toRecord(row)
  }

  /** 0 is how some forms say that they know no reading. */
  const readingOf = (draft: MaintenanceDraft) =>
    draft.odometer ||
    database
      .prepare<[string], number | null>(`SELECT ${currentOdometer} FROM motorcycle WHERE id = ?`)
      .pluck()
      .get(draft.motorcycleId)

  return {
    get,

    ofMotorcycle: (owner: Owner, motorcycleId: string) =>
      database
        .prepare<object, Row>(
          `${mine} AND motorcycleId = @motorcycleId ORDER BY date DESC, createdAt DESC, rowid DESC`,
        )
        .all({ ...scope(owner), motorcycleId })
        .map(toRecord),

    add(owner: Owner, authorId: string, draft: MaintenanceDraft) {
      const id = randomUUID()
      const now = clock().toISOString()
      const columns = toColumns({ ...emptied, notes: null, ...draft, odometer: readingOf(draft) })
      const names = Object.keys(columns)
      database
        .prepare(
          `INSERT INTO maintenanceRecord (id, ownerId, createdById, createdAt, updatedAt, ${names.join()})
           VALUES (@id, @ownerId, @authorId, @now, @now, ${names.map((name) => `@${name}`).join()})`,
        )
        .run({ ...columns, id, ownerId: owner.id, authorId, now })
      return get(owner, id)
    },

    change(owner: Owner, id: string, draft: MaintenanceDraft) {
      const { motorcycleId } = get(owner, id)
      const columns = {
        ...toColumns({ ...emptied, ...draft, motorcycleId }),
        updatedAt: clock().toISOString(),
      }
      database
        .prepare(`UPDATE maintenanceRecord SET ${assignments(columns)} WHERE id = @id`)
        .run({ ...columns, id })
      return get(owner, id)
    },

    remove(owner: Owner, id: string) {
      get(owner, id)
      database.prepare('DELETE FROM maintenanceRecord WHERE id = ?').run(id)
    },

    /** What the oil rule needs, for each motorcycle of the owner that is in sight. */
    oilRows: (owner: Owner) =>
      database
        .prepare<object, OilRow>(
          `SELECT motorcycle.id AS motorcycleId, isArchived,
             coalesce(${currentOdometer}, 0) AS odometer, oil_change_interval AS interval, oil_change_unit AS unit,
             ${lastOilOdometer} AS lastOdometer,
             (SELECT date FROM maintenanceRecord WHERE id = ${lastOilChange}) AS lastDate
           FROM motorcycle
           WHERE motorcycle.ownerId = @ownerId
             AND (@only IS NULL OR motorcycle.id IN (SELECT value FROM json_each(@only)))`,
        )
        .all(scope(owner)),

    /** Only the newest record of each kind counts: it replaces the plan of those before it. */
    planned: (owner: Owner) =>
      database
        .prepare<object, PlannedRow>(
          `SELECT motorcycleId, type, nextServiceDate, nextServiceMileage,
             coalesce(${currentOdometer}, 0) AS odometer
           FROM (SELECT *, row_number() OVER (
               PARTITION BY motorcycleId, type ORDER BY date DESC, createdAt DESC) AS age
             FROM maintenanceRecord WHERE ownerId = @ownerId) AS record
           JOIN motorcycle ON motorcycle.id = motorcycleId
           WHERE age = 1 AND (nextServiceDate IS NOT NULL OR nextServiceMileage IS NOT NULL)
             AND (@only IS NULL OR motorcycleId IN (SELECT value FROM json_each(@only)))`,
        )
        .all(scope(owner)),
  }
}

import type { Database } from 'better-sqlite3'
import type { MaintenanceDraft, MaintenanceRecord, MaintenanceType } from '@/contract/maintenance'
import type { DistanceUnit } from '@/contract/settings'
import { inSight, type Owner, scope } from '../lib/access'
import { transaction } from '../lib/database'
import { Refusal } from '../lib/refusal'
import { table } from '../lib/table'
import { currentOdometer, lastOilChange, lastOilOdometer } from '../motorcycles/odometer'
import type { UsageStore } from '../spareParts/usageStore'
import { maintenanceDraft } from './maintenanceFields'

type Row = Omit<MaintenanceRecord, 'isRecurring' | 'sparePartUsages'> & { isRecurring: 0 | 1 }

/** A record stays with the motorcycle that it was written for; `readingOf` fills in its odometer. */
const columns = maintenanceDraft.keyof().exclude(['motorcycleId', 'odometer']).options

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

export function maintenanceStore(database: Database, clock: () => Date, usages: UsageStore) {
  const records = table(database, 'maintenanceRecord', columns)
  const now = () => clock().toISOString()
  const motorcycle = database.prepare(
    `SELECT 1 FROM motorcycle WHERE id = @motorcycleId AND ${inSight('motorcycles')}`,
  )
  const mine = `
    SELECT id, motorcycleId, type, date, odometer, cost, serviceProvider, description, notes,
      nextServiceMileage, nextServiceDate, isRecurring, recurringFrequency, createdAt, updatedAt
    FROM maintenanceRecord WHERE ${inSight('maintenance')}`

  const toRecord =
    (owner: Owner) =>
    (row: Row): MaintenanceRecord => ({
      ...row,
      isRecurring: row.isRecurring === 1,
      sparePartUsages: usages.inRecord(owner, row.id),
    })

  function get(owner: Owner, id: string) {
    const row = database.prepare<object, Row>(`${mine} AND id = @id`).get({ ...scope(owner), id })
    if (!row) throw new Refusal(404, 'Maintenance record not found')
    return toRecord(owner)(row)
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
        .map(toRecord(owner)),

    add(owner: Owner, authorId: string, draft: MaintenanceDraft) {
      const at = now()
      const { motorcycleId } = draft
      if (!motorcycle.get({ ...scope(owner), motorcycleId }))
        throw new Refusal(404, 'Motorcycle not found')
      const ours = { ownerId: owner.id, createdById: authorId, createdAt: at, updatedAt: at }
      const known = { ...ours, motorcycleId, odometer: readingOf(draft) }
      return get(owner, records.insert({ isRecurring: false, ...draft }, known))
    },

    /** An oil change keeps its reading when it is emptied: the interval has to begin somewhere. */
    change: (owner: Owner, id: string, changes: Partial<MaintenanceDraft>) =>
      transaction(database, () => {
        const { type } = { ...get(owner, id), ...changes }
        const emptied = type === 'OIL_CHANGE' ? undefined : null
        const odometer = changes.odometer === undefined ? undefined : changes.odometer || emptied
        records.update(id, changes, { odometer, updatedAt: now() })
        if (changes.date) usages.moveTo(owner, id, changes.date)
        return get(owner, id)
      }),

    /** The parts it took go back to their shelves. */
    remove: (owner: Owner, id: string) =>
      transaction(database, () => {
        get(owner, id)
        usages.returnAll(owner, id)
        database.prepare('DELETE FROM maintenanceRecord WHERE id = ?').run(id)
      }),

    /** What the oil rule needs, for each motorcycle of the owner that is in sight, or for one of them. */
    oilRows: (owner: Owner, motorcycleId: string | null = null) =>
      database
        .prepare<object, OilRow>(
          `SELECT motorcycle.id AS motorcycleId, isArchived,
             coalesce(${currentOdometer}, 0) AS odometer, oil_change_interval AS interval, oil_change_unit AS unit,
             ${lastOilOdometer} AS lastOdometer,
             (SELECT date FROM maintenanceRecord WHERE id = ${lastOilChange}) AS lastDate
           FROM motorcycle
           WHERE ${inSight('motorcycles')} AND motorcycle.id = coalesce(@motorcycleId, motorcycle.id)`,
        )
        .all({ ...scope(owner), motorcycleId }),

    /** Only the newest record of each kind counts: it replaces the plan of those before it. */
    planned: (owner: Owner) =>
      database
        .prepare<object, PlannedRow>(
          `SELECT motorcycleId, type, nextServiceDate, nextServiceMileage,
             coalesce(${currentOdometer}, 0) AS odometer
           FROM (SELECT *, row_number() OVER (
               PARTITION BY motorcycleId, type ORDER BY date DESC, createdAt DESC) AS age
             FROM maintenanceRecord WHERE ${inSight('maintenance')}) AS record
           JOIN motorcycle ON motorcycle.id = motorcycleId
           WHERE age = 1 AND (nextServiceDate IS NOT NULL OR nextServiceMileage IS NOT NULL)`,
        )
        .all(scope(owner)),
  }
}

import type { Database } from 'better-sqlite3'
import type { Job, MaintenanceRecord, MaintenanceType } from '@/contract/maintenance'
import type { Motorcycle } from '@/contract/motorcycles'
import type { DistanceUnit } from '@/contract/settings'
import { inSight, type Owner, scope } from '../lib/access'
import { transaction } from '../lib/database'
import { LongList } from '../lib/longList'
import { Refusal } from '../lib/refusal'
import { sharedTexts } from '../lib/sharedTexts'
import { table } from '../lib/table'
import type { Odometer } from '../motorcycles/odometer'
import { odometerStore } from '../motorcycles/odometerStore'
import { dayOfRider } from '../sessions/dayAtTrack'
import type { UsageStore } from '../spareParts/usageStore'
import { maintenanceDraft } from './maintenanceFields'

type Row = Omit<MaintenanceRecord, 'isRecurring' | 'sparePartUsages'> & {
  isRecurring: 0 | 1
  day: string
}

/** The motorcycle of a record can't be changed. */
const columns = maintenanceDraft.keyof().exclude(['motorcycleId', 'odometer']).options

export type OilRow = Pick<Motorcycle, 'nickname' | 'bikeMake' | 'bikeModel'> & {
  motorcycleId: string
  odometer: number
  interval: number
  unit: DistanceUnit
  lastOdometer: number
  lastDate: string | null
}

/** The latest record of each maintenance type that says when the next one is due. */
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
  const readings = odometerStore(database)
  const now = () => clock().toISOString()
  const motorcycle = database.prepare(
    `SELECT 1 FROM motorcycle WHERE id = @motorcycleId AND isArchived = 0 AND ${inSight('motorcycles')}`,
  )
  const mine = `FROM maintenanceRecord WHERE ${inSight('maintenance')}`
  const one = database.prepare<object, Row>(
    `SELECT id, ${maintenanceDraft.keyof().options.join()}, createdAt, updatedAt,
       ${dayOfRider('maintenanceRecord.date', 'maintenanceRecord.ownerId')} AS day ${mine} AND id = @id`,
  )

  /** Without a typed odometer reading, the record shows the one computed for its date. */
  const toRecord =
    (owner: Owner, { at }: Odometer) =>
    ({ day, ...row }: Row): MaintenanceRecord => ({
      ...row,
      odometer: row.odometer || at({ day, enteredAt: row.createdAt }) || null,
      isRecurring: row.isRecurring === 1,
      sparePartUsages: usages.inRecord(owner, row.id),
    })

  function get(owner: Owner, id: string) {
    const row = one.get({ ...scope(owner), id })
    if (!row) throw new Refusal(404, sharedTexts.maintenanceNotFound)
    return toRecord(owner, readings.one(row.motorcycleId))(row)
  }

  return {
    get,

    ofMotorcycle(owner: Owner, motorcycleId: string) {
      const values = scope(owner)
      const ids = database
        .prepare<object, string>(
          `SELECT id ${mine} AND motorcycleId = @motorcycleId
           ORDER BY date DESC, createdAt DESC, rowid DESC`,
        )
        .pluck()
        .all({ ...values, motorcycleId })
      const found = new LongList(ids, (some) =>
        some.flatMap((id) => one.get({ ...values, id }) ?? []),
      )
      return found.map(toRecord(owner, readings.one(motorcycleId)))
    },

    /** Some forms send 0 km for "odometer not read". */
    add: (owner: Owner, authorId: string, draft: Job) =>
      transaction(database, () => {
        const at = now()
        const { motorcycleId, odometer } = draft
        if (!motorcycle.get({ ...scope(owner), motorcycleId }))
          throw new Refusal(404, sharedTexts.motorcycleNotFound)
        const ours = { ownerId: owner.id, createdById: authorId, createdAt: at, updatedAt: at }
        const known = { ...ours, motorcycleId, odometer: odometer || null }
        const id = records.insert({ isRecurring: false, ...draft }, known)
        usages.changeInRecord(owner, get(owner, id), draft.parts)
        return get(owner, id)
      }),

    change: (owner: Owner, id: string, changes: Partial<Job>) =>
      transaction(database, () => {
        get(owner, id)
        const odometer = changes.odometer === undefined ? undefined : changes.odometer || null
        records.update(id, changes, { odometer, updatedAt: now() })
        if (changes.date) usages.moveTo(owner, id, changes.date)
        usages.changeInRecord(owner, get(owner, id), changes.parts)
        return get(owner, id)
      }),

    /** Puts the spare parts that the record used back into stock. */
    remove: (owner: Owner, id: string) =>
      transaction(database, () => {
        get(owner, id)
        usages.returnAll(owner, id)
        database.prepare('DELETE FROM maintenanceRecord WHERE id = ?').run(id)
      }),

    /**
     * The input of `oilService`, for one motorcycle or for all that the caller may see and that are
     * not archived.
     */
    oilRows(owner: Owner, motorcycleId: string | null = null) {
      const rows = database
        .prepare<object, Omit<OilRow, 'odometer' | 'lastOdometer' | 'lastDate'>>(
          `SELECT id AS motorcycleId, nickname, bikeMake, bikeModel,
             oil_change_interval AS interval, oil_change_unit AS unit
           FROM motorcycle
           WHERE ${inSight('motorcycles')} AND iif(@motorcycleId IS NULL, isArchived = 0, id = @motorcycleId)
           ORDER BY createdAt, rowid`,
        )
        .all({ ...scope(owner), motorcycleId })
      const meters = readings.of(rows.map((row) => row.motorcycleId))
      return rows.map((row): OilRow => {
        const { now: odometer, oil } = meters.get(row.motorcycleId)!
        return { ...row, odometer, lastOdometer: oil.odometer, lastDate: oil.date }
      })
    },

    /** Only the latest record of each type counts: it replaces earlier due dates. */
    planned(owner: Owner) {
      const rows = database
        .prepare<object, Omit<PlannedRow, 'odometer'>>(
          `SELECT motorcycleId, type, nextServiceDate, nextServiceMileage
           FROM (SELECT *, row_number() OVER (
               PARTITION BY motorcycleId, type ORDER BY date DESC, createdAt DESC) AS age
             FROM maintenanceRecord WHERE ${inSight('maintenance')}) AS record
           WHERE age = 1 AND (nextServiceDate IS NOT NULL OR nextServiceMileage IS NOT NULL)`,
        )
        .all(scope(owner))
      const meters = readings.of([...new Set(rows.map((row) => row.motorcycleId))])
      return rows.map((row): PlannedRow => ({
        ...row,
        odometer: meters.get(row.motorcycleId)!.now,
      }))
    },
  }
}

import type { Database } from 'better-sqlite3'
import { randomUUID } from 'node:crypto'
import type { Motorcycle, MotorcycleDraft } from '@/contract/motorcycles'
import { allows, type Owner, scope } from '../lib/access'
import { assignments } from '../lib/assignments'
import { transaction } from '../lib/database'
import { Refusal } from '../lib/refusal'
import { milesPerKilometre } from '../maintenance/oilService'
import { currentOdometer, lastOilOdometer } from './odometer'

type Row = Omit<Motorcycle, 'isArchived'> & { isArchived: 0 | 1 }

/** All that a mechanic sees who may only write setups or maintenance records. */
const names = `id, nickname, bikeMake, bikeModel, productionYear, ${currentOdometer} AS odometer,
  isArchived, masterMotorcycleId, createdAt, updatedAt`
const everything = `${names}, variant, notes, brakeCalipers, brakePads, chain, ecu, exhaustSystem,
  throttle, frontSuspensionMake, frontSuspensionModel, rearSuspensionMake, rearSuspensionModel,
  oil_change_interval, oil_change_unit, ${lastOilOdometer} AS lastOilChangeOdometer,
  oil_change_interval / iif(oil_change_unit = 'mi', ${milesPerKilometre}, 1.0) AS oilChangeInterval`

const columnsFor = ({ grant }: Owner) =>
  !grant || allows(grant, 'allowGarage') ? everything : names

const toMotorcycle = (row: Row): Motorcycle => ({ ...row, isArchived: row.isArchived === 1 })

/** What a form leaves out of a new motorcycle. */
const standard = {
  nickname: null,
  productionYear: null,
  variant: null,
  odometer: null,
  notes: null,
  brakeCalipers: 'stock',
  brakePads: 'stock',
  chain: 'stock',
  ecu: 'stock',
  exhaustSystem: 'stock',
  throttle: 'stock',
  frontSuspensionMake: 'stock',
  frontSuspensionModel: 'stock',
  rearSuspensionMake: 'stock',
  rearSuspensionModel: 'stock',
  oil_change_interval: 5000,
  oil_change_unit: 'km',
}

export type MotorcycleStore = ReturnType<typeof motorcycleStore>

export function motorcycleStore(database: Database, clock: () => Date) {
  const mine = `FROM motorcycle WHERE ownerId = @ownerId
    AND (@only IS NULL OR id IN (SELECT value FROM json_each(@only)))`

  function get(owner: Owner, id: string) {
    const row = database
      .prepare<object, Row>(`SELECT ${columnsFor(owner)} ${mine} AND id = @id`)
      .get({ ...scope(owner), id })
    if (!row) throw new Refusal(404, 'Motorcycle not found')
    return toMotorcycle(row)
  }

  return {
    get,

    list: (owner: Owner, includeArchived: boolean) =>
      database
        .prepare<object, Row>(
          `SELECT ${columnsFor(owner)} ${mine} AND isArchived <= @isArchived ORDER BY createdAt, rowid`,
        )
        .all({ ...scope(owner), isArchived: Number(includeArchived) })
        .map(toMotorcycle),

    /** One that a mechanic enters joins his grant: he would never see it again otherwise. */
    add: (owner: Owner, authorId: string, draft: MotorcycleDraft) =>
      transaction(database, () => {
        const id = randomUUID()
        const now = clock().toISOString()
        const values = { ...standard, ...draft }
        const columns = Object.keys(values)
        database
          .prepare(
            `INSERT INTO motorcycle (id, ownerId, odometerAt, enteredOdometer, createdAt, updatedAt, ${columns.join()})
             VALUES (@id, @ownerId, @now, @odometer, @now, @now, ${columns.map((name) => `@${name}`).join()})`,
          )
          .run({ ...values, id, ownerId: owner.id, now })
        if (owner.grant)
          database
            .prepare(
              `UPDATE sharingGrant SET motorcycleIds = json_insert(motorcycleIds, '$[#]', ?)
               WHERE riderId = ? AND mechanicId = ?`,
            )
            .run(id, owner.id, authorId)
        return get({ id: owner.id }, id)
      }),

    /** A reading that is typed counts from now on; without one the computed figure goes on. */
    change: (owner: Owner, id: string, changes: Partial<MotorcycleDraft>) =>
      transaction(database, () => {
        get(owner, id)
        const now = clock().toISOString()
        const reading = changes.odometer === undefined ? {} : { odometerAt: now }
        const all = { ...changes, ...reading, updatedAt: now }
        database
          .prepare(`UPDATE motorcycle SET ${assignments(all)} WHERE id = @id`)
          .run({ ...all, id })
        database
          .prepare(
            'UPDATE motorcycle SET enteredOdometer = odometer WHERE id = ? AND enteredOdometer IS NULL',
          )
          .run(id)
        return get(owner, id)
      }),

    /** Sessions, setups and records go on referring to it. */
    archive(owner: Owner, id: string) {
      get(owner, id)
      database
        .prepare('UPDATE motorcycle SET isArchived = 1, updatedAt = ? WHERE id = ?')
        .run(clock().toISOString(), id)
    },
  }
}

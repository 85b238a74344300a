/*
 * Reads and writes motorcycles on behalf of an owner, who may come with a grant that narrows what
 * is shown. Reading takes one path: a query limited to what the owner may see, then the computed
 * odometer and oil status merged into each row. The updates go by id alone, so changing and
 * archiving first call `get`, whose 404 stops them for a motorcycle out of sight.
 */
import type { Database } from 'better-sqlite3'
import type { Motorcycle, MotorcycleDraft } from '@/contract/motorcycles'
import { kilometresPerMile } from '@/contract/units'
import { allows, inSight, type Owner, scope } from '../lib/access'
import { transaction } from '../lib/database'
import { Refusal } from '../lib/refusal'
import { sharedTexts } from '../lib/sharedTexts'
import { table } from '../lib/table'
import { motorcycleDraft } from './motorcycleFields'
import { odometerStore } from './odometerStore'

type Row = Omit<Motorcycle, 'isArchived' | 'odometer' | 'lastOilChangeOdometer'> & {
  isArchived: 0 | 1
}

/**
 * The only columns visible to mechanics who may write setups or maintenance records, but not see
 * the garage.
 */
const names = ['nickname', 'bikeMake', 'bikeModel', 'productionYear'] as const
const always = 'id, isArchived, masterMotorcycleId, createdAt, updatedAt'
/** The odometer is not a column: it is computed. */
const everything = `${always}, ${motorcycleDraft.keyof().exclude(['odometer']).options.join()},
  oil_change_interval * iif(oil_change_unit = 'mi', ${kilometresPerMile}, 1.0) AS oilChangeInterval`

/**
 * Without a grant all columns are read; with one, the garage permission decides between all of
 * them and the names.
 */
const columnsFor = ({ grant }: Owner) =>
  !grant || allows(grant, 'allowGarage') ? everything : `${always}, ${names.join()}`

/** Default values for a new motorcycle. */
const standard = {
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
  const motorcycles = table(database, 'motorcycle', motorcycleDraft.keyof().options)
  const readings = odometerStore(database)
  const mine = `FROM motorcycle WHERE ${inSight('motorcycles')}`
  const now = () => clock().toISOString()

  // `more` becomes part of the SQL, so it must be fixed text with its values passed as named
  // parameters. The scope is spread last, so `values` cannot override it.
  function read(owner: Owner, more: string, values: object) {
    const rows = database
      .prepare<object, Row>(
        `SELECT ${columnsFor(owner)} ${mine} AND ${more} ORDER BY createdAt, rowid`,
      )
      .all({ ...values, ...scope(owner) })
    // These ids come from a query already limited to the owner's sight, which is the access check
    // that `of` leaves to its caller.
    const meters = readings.of(rows.map(({ id }) => id))
    return rows.map((row): Motorcycle => {
      const { now: km, isKnown, oil } = meters.get(row.id)!
      return {
        ...row,
        odometer: isKnown ? km : null,
        ...(row.oilChangeInterval && { lastOilChangeOdometer: oil.odometer }),
        isArchived: row.isArchived === 1,
      }
    })
  }

  function get(owner: Owner, id: string) {
    const [motorcycle] = read(owner, 'id = @id', { id })
    if (!motorcycle) throw new Refusal(404, sharedTexts.motorcycleNotFound)
    return motorcycle
  }

  return {
    get,

    // False becomes 0 and matches active motorcycles only; true becomes 1 and matches both kinds.
    list: (owner: Owner, includeArchived: boolean) =>
      read(owner, 'isArchived <= @isArchived', { isArchived: Number(includeArchived) }),

    /**
     * A motorcycle added by a mechanic is shared with that mechanic at once; otherwise it would be
     * invisible there.
     */
    add: (owner: Owner, authorId: string, draft: MotorcycleDraft) =>
      transaction(database, () => {
        const at = now()
        const times = { createdAt: at, updatedAt: at, odometerAt: at }
        const { id: ownerId, forTeamId } = owner
        // `odometer` is overwritten by later readings, while `enteredOdometer` keeps the first one
        // until the odometer is cleared.
        const ours = { ownerId, forTeamId, enteredOdometer: draft.odometer, ...times }
        const id = motorcycles.insert({ ...standard, ...draft }, ours)
        if (owner.grant)
          database
            .prepare(
              `UPDATE sharingGrant SET motorcycleIds = json_insert(motorcycleIds, '$[#]', ?)
               WHERE riderId = ? AND mechanicId = ?`,
            )
            .run(id, owner.id, authorId)
        // Reads without the grant, so the answer has all columns even for a mechanic who may not
        // see the garage.
        return get({ id: owner.id }, id)
      }),

    /** A typed odometer reading is the new starting point; without one the computed value stays. */
    change: (owner: Owner, id: string, changes: Partial<MotorcycleDraft>) =>
      transaction(database, () => {
        get(owner, id)
        const at = now()
        const { odometer } = changes
        // Must run before the update, because `typeOver` copies the reading still in the row:
        // typing 12500 over 12000 keeps 12000 as a past reading. Null clears the odometer, whereas
        // undefined leaves reading and `odometerAt` alone.
        const typed =
          odometer === undefined ? {} : { ...readings.typeOver(id, odometer), odometerAt: at }
        motorcycles.update(id, changes, { ...typed, updatedAt: at })
        return get(owner, id)
      }),

    /**
     * Archives instead of deleting, because sessions, setups and maintenance records refer to the
     * motorcycle.
     */
    archive(owner: Owner, id: string) {
      get(owner, id)
      motorcycles.update(id, {}, { isArchived: true, updatedAt: now() })
    },
  }
}

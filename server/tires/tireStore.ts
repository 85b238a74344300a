/*
 * Stores tires and reads them together with their usage. Laps and distance are not kept as running
 * totals: each read adds the sessions to the initial usage, and `toTire` derives the reported
 * status from the sum. `add` and `change` end with `get`, so callers receive the same derived view
 * as a plain read.
 */
import type { Database } from 'better-sqlite3'
import type { NewTire, Tire, TireDraft, TireUsage } from '@/contract/tires'
import { inSight, type Owner, scope } from '../lib/access'
import { transaction } from '../lib/database'
import { Refusal } from '../lib/refusal'
import { sharedTexts } from '../lib/sharedTexts'
import { table } from '../lib/table'
import { texts } from './texts'
import { newTire } from './tireFields'
import { onTire, sessionsBefore, tiresWithUsage } from './tireUsage'

/**
 * SQLite has no booleans, so the flag arrives as 0 or 1.
 */
type Row = Omit<Tire, 'isArchived'> & { isArchived: 0 | 1 }

/**
 * The columns follow the schema: a field added to `newTire` is also selected and written here, so
 * the table needs a column for it. The three exceptions are handled by `add`, which stores laps
 * and distance as initial usage.
 */
const described = newTire.keyof().exclude(['laps', 'distance', 'quantity']).options

/**
 * `condition` limits the sessions that are counted, not the tires returned. The text ends inside
 * WHERE, so that callers can append further conditions with AND.
 */
const read = (condition: string) => `
  ${tiresWithUsage(`id, uniqueID, ${described.join()}, isArchived, createdAt, updatedAt`, condition)}
  WHERE ${inSight('tires')}`

const isRidden = ({ laps, distance }: TireUsage) => laps > 0 || distance > 0

/** A tire with the stored status "New" is reported as "Used" once it has been ridden. */
const toTire = (row: Row): Tire => ({
  ...row,
  status: row.status === 'New' && isRidden(row) ? 'Used' : row.status,
  isArchived: row.isArchived === 1,
})

/** The tire data that packing suggestions need. */
export type UsableTire = Pick<
  Tire,
  'id' | 'uniqueID' | 'make' | 'model' | 'type' | 'orientation' | 'laps'
>

export type TireStore = ReturnType<typeof tireStore>

export function tireStore(database: Database, clock: () => Date) {
  const tires = table(database, 'tire', described)
  const one = database.prepare<object, Row>(`${read(onTire)} AND id = @id`)
  const before = database.prepare<object, TireUsage>(
    `${read(`${onTire} AND ${sessionsBefore}`)} AND id = @id`,
  )
  // With 0 only current tires match `<=`, with 1 both kinds do. Tires added together share
  // `createdAt`, and `rowid` keeps them in order of insertion.
  const all = database.prepare<object, Row>(
    `${read('ownerId = @ownerId')} AND isArchived <= @includeArchived
     ORDER BY createdAt DESC, tire.rowid`,
  )
  // The number is cast because as text "F9" would sort after "F10". Archived tires are included,
  // so their labels are not given again; without a match the result is 0.
  const lastNumber = database
    .prepare<[string, string], number>(
      `SELECT coalesce(max(CAST(substr(uniqueID, 2) AS INTEGER)), 0) FROM tire
       WHERE ownerId = ? AND uniqueID GLOB ? || '*'`,
    )
    .pluck()

  function get(owner: Owner, id: string) {
    const row = one.get({ ...scope(owner), id })
    if (!row) throw new Refusal(404, sharedTexts.tireNotFound)
    return toTire(row)
  }

  const list = (owner: Owner, includeArchived: boolean) =>
    all.all({ ...scope(owner), includeArchived: Number(includeArchived) }).map(toTire)

  return {
    get,
    list,

    /** Tires that are neither archived nor worn out. */
    usable: (owner: Owner): UsableTire[] =>
      list(owner, false).filter(({ status }) => status !== 'Retired'),

    /** Creates `quantity` identical tires, each with a label of its own, and returns the first. */
    add(owner: Owner, { quantity = 1, laps = 0, distance = 0, ...draft }: NewTire) {
      const now = clock().toISOString()
      // "Front" gives F, and a tire without an orientation gets T.
      const letter = (draft.orientation ?? 'Tire').charAt(0)
      // Reading the last number and inserting belong to one transaction, so either all the tires
      // are created or none. With a last number of 3 and a quantity of 2 the labels are F4 and F5.
      const ids = transaction(database, () => {
        const last = lastNumber.get(owner.id, letter) ?? 0
        return Array.from({ length: quantity }, (_, index) =>
          tires.insert(draft, {
            ownerId: owner.id,
            forTeamId: owner.forTeamId,
            uniqueID: `${letter}${last + index + 1}`,
            initialLaps: laps,
            initialDistance: distance,
            createdAt: now,
            updatedAt: now,
          }),
        )
      })
      return get(owner, ids[0]!)
    },

    change(owner: Owner, id: string, changes: Partial<TireDraft>) {
      // `update` is given only the id, so this read is what refuses a tire outside the owner's
      // reach.
      const tire = get(owner, id)
      if (tire.isArchived) throw new Refusal(400, texts.tireArchived)
      // Initial usage counts too: a tire entered with 40 laps cannot become "New" even without
      // sessions.
      if (changes.status === 'New' && isRidden(tire)) throw new Refusal(400, texts.usedTireNotNew)
      tires.update(id, changes, { updatedAt: clock().toISOString() })
      return get(owner, id)
    },

    /** Archives instead of deleting, because sessions and events refer to the tire. */
    archive(owner: Owner, id: string) {
      // Called only for its 404; the tire itself is not needed.
      get(owner, id)
      tires.update(id, {}, { isArchived: true, updatedAt: clock().toISOString() })
    },

    /** The usage of a tire before the session with this `date` and `createdAt`. */
    usageBefore: (owner: Owner, id: string, session: { date: string; createdAt: string }) =>
      before.get({ ...scope(owner), ...session, id }),
  }
}

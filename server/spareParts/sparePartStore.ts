/*
 * Reads and writes the spare parts of an owner, with the access condition built into the queries.
 * Lists are made in two steps: SQL filters the ids, then the rows are read in portions and
 * searched as text. Changes go through the generic table helper and end by reading the part again
 * with `get`, so callers receive what is stored. The status that depends on quantities is left to
 * the ledger, which has to run after the row was updated.
 */
import type { Database } from 'better-sqlite3'
import type { StockStatus } from '@/contract/packing'
import type { SparePart, SparePartDraft, SparePartFilter } from '@/contract/spareParts'
import { inSight, type Owner, scope } from '../lib/access'
import { transaction } from '../lib/database'
import { gathered, LongList } from '../lib/longList'
import { Refusal } from '../lib/refusal'
import { table } from '../lib/table'
import { sparePartDraft } from './sparePartFields'
import { isLowOnStock, isOutOfStock, type Stock } from './stock'
import { texts } from './texts'

/**
 * A row as SQLite returns it: flags are 0 or 1 and the motorcycle is JSON text. `toPart` converts
 * both.
 */
type Row = Omit<SparePart, 'isArchived' | 'universalPart' | 'motorcycle'> & {
  isArchived: 0 | 1
  universalPart: 0 | 1
  motorcycle: string | null
}

const columns = sparePartDraft.keyof().options

/**
 * Ends inside its WHERE clause so that `read` can append conditions with AND. A condition with OR
 * at its top level needs its own brackets, or it would bypass the access condition.
 */
const mine = `
  SELECT id, ownerId, ${columns.join()}, isArchived, createdAt, updatedAt,
    (SELECT json_object('id', id, 'year', productionYear, 'manufacturer', bikeMake, 'model', bikeModel,
        'nickname', nickname, 'masterMotorcycleId', masterMotorcycleId)
      FROM motorcycle WHERE motorcycle.id = motorcycleId) AS motorcycle
  FROM sparePart WHERE ${inSight('spareParts')}`

const toPart = ({ motorcycle, ...row }: Row): SparePart => ({
  ...row,
  universalPart: row.universalPart === 1,
  isArchived: row.isArchived === 1,
  motorcycle: JSON.parse(motorcycle ?? 'null'),
})

const wordsOf = ({ name, partNumber, manufacturer, location, supplier, notes }: SparePart) =>
  [name, partNumber, manufacturer, location, supplier, notes].join(' ').toLowerCase()

/** Default values for a new part. */
const standard = { quantity: 1, minQuantity: 1, status: 'AVAILABLE' }

export type StockedPart = Pick<SparePart, 'name' | 'category' | 'quantity' | 'location'> & {
  stockStatus: StockStatus
}

/** Raw query parameters, not validated yet. */
type Query = { [name in keyof SparePartFilter]?: string }

/**
 * Other texts find no entry and become null, which means no filter. 'false' gives 0, hence `??`
 * and not `||` where this is used.
 */
const flags: Record<string, number> = { true: 1, false: 0 }

export type SparePartStore = ReturnType<typeof sparePartStore>

export function sparePartStore(database: Database, clock: () => Date, ledger: Stock) {
  const parts = table(database, 'sparePart', columns)
  const now = () => clock().toISOString()

  // `rowid` settles ties between parts with the same name and time, so the order is the same in
  // both steps of a list.
  const order = 'ORDER BY name COLLATE NOCASE, createdAt, rowid'
  // The scope is spread last, so `values` cannot replace the parameters that limit access.
  const read = (owner: Owner, more: string, values = {}) =>
    database
      .prepare<object, Row>(`${mine} AND ${more} ${order}`)
      .all({ ...values, ...scope(owner) })
      .map(toPart)

  // Also finds archived parts, whose uses can still be looked up. A part out of the owner's sight
  // gets the same 404 as a missing one.
  function get(owner: Owner, id: string) {
    const [part] = read(owner, 'id = @id', { id })
    if (!part) throw new Refusal(404, texts.partNotFound)
    return part
  }

  // An empty filter value counts as not sent. `isArchived <= 0` leaves the current parts, `<= 1`
  // adds the archived ones.
  function found(owner: Owner, { search = '', includeArchived, universalPart, ...filter }: Query) {
    const { category, status, motorcycleId } = filter
    const ids = database
      .prepare<object, string>(
        `SELECT id FROM sparePart WHERE ${inSight('spareParts')} AND isArchived <= @includeArchived
         AND (@category IS NULL OR category = @category)
         AND (@status IS NULL OR status = @status)
         AND (@motorcycleId IS NULL OR motorcycleId = @motorcycleId)
         AND (@universalPart IS NULL OR universalPart = @universalPart) ${order}`,
      )
      .pluck()
      .all({
        ...scope(owner),
        includeArchived: Number(includeArchived === 'true'),
        category: category || null,
        status: status || null,
        motorcycleId: motorcycleId || null,
        universalPart: flags[universalPart ?? ''] ?? null,
      })
    const word = search.trim().toLowerCase()
    // The ids travel as one JSON parameter, so the SQL does not depend on their number. The search
    // runs here because it spans several fields.
    return new LongList(ids, (some) =>
      read(owner, 'id IN (SELECT value FROM json_each(@ids))', { ids: JSON.stringify(some) }),
    ).map((part) => (!word || wordsOf(part).includes(word) ? [part] : []))
  }

  // Passes when no motorcycle is given; otherwise it must be in sight and not archived.
  function checkMotorcycle(owner: Owner, id: string | null | undefined) {
    const found =
      !id ||
      database
        .prepare(
          `SELECT 1 FROM motorcycle WHERE id = @id AND isArchived = 0 AND ${inSight('motorcycles')}`,
        )
        .get({ ...scope(owner), id })
    if (!found) throw new Refusal(400, texts.motorcycleOfAnother)
  }

  /**
   * A part that fits all motorcycles is stored without one: otherwise, mechanics who may only see
   * other motorcycles would not see it.
   */
  const forMotorcycle = ({ universalPart }: Partial<SparePartDraft>) =>
    universalPart ? { motorcycleId: null } : {}

  return {
    get,

    list: (owner: Owner, query: Query) => [...found(owner, query)].flat(),
    /** The same, while others are answered. */
    gather: (owner: Owner, query: Query) => gathered(found(owner, query)),

    /** What could be taken along for a motorcycle: what is built in already is no spare part any more. */
    stockFor: (owner: Owner, motorcycleId: string | null = null) =>
      database
        .prepare<object, StockedPart>(
          `SELECT name, category, quantity, location,
             CASE WHEN ${isOutOfStock} THEN 'OUT_OF_STOCK' WHEN ${isLowOnStock} THEN 'LOW_STOCK'
               ELSE 'IN_STOCK' END AS stockStatus
           FROM sparePart
           WHERE ${inSight('spareParts')} AND isArchived = 0 AND status <> 'INSTALLED'
             AND coalesce(motorcycleId, '') IN ('', @motorcycleId) ${order}`,
        )
        .all({ ...scope(owner), motorcycleId }),

    stats: (owner: Owner) => ({
      lowStockParts: read(owner, `isArchived = 0 AND ${isLowOnStock}`),
      outOfStockParts: read(owner, `isArchived = 0 AND ${isOutOfStock}`),
    }),

    add(owner: Owner, draft: Partial<SparePartDraft>) {
      checkMotorcycle(owner, draft.motorcycleId)
      const at = now()
      const { id: ownerId, forTeamId } = owner
      const ours = { ownerId, forTeamId, createdAt: at, updatedAt: at, ...forMotorcycle(draft) }
      // The status is not settled here: a part entered with quantity 1 and minimum 3 is stored as
      // AVAILABLE, and `isLowOnStock` still reports it.
      return get(owner, parts.insert({ ...standard, ...draft }, ours))
    },

    /** Updates the status to match a new quantity, unless a status is sent. */
    change: (owner: Owner, id: string, changes: Partial<SparePartDraft>) =>
      transaction(database, () => {
        const part = get(owner, id)
        if (part.isArchived) throw new Refusal(400, texts.partDeleted)
        // An unchanged motorcycle is not checked, so a part whose motorcycle was archived later
        // can still be edited when the form sends back all fields.
        if (changes.motorcycleId !== part.motorcycleId) checkMotorcycle(owner, changes.motorcycleId)
        parts.update(id, changes, { updatedAt: now(), ...forMotorcycle(changes) })
        const isCounted = changes.quantity !== undefined || changes.minQuantity !== undefined
        // Must follow the update, because `settle` reads the new quantities from the row. A new
        // minimum alone can turn AVAILABLE into LOW_STOCK.
        if (isCounted && changes.status === undefined) ledger.settle(id)
        return get(owner, id)
      }),

    /** Archives instead of deleting, because recorded uses refer to the part. */
    archive(owner: Owner, id: string) {
      // The update below goes by id alone, so this lookup is what refuses parts the owner cannot
      // see.
      get(owner, id)
      parts.update(id, {}, { isArchived: true, updatedAt: now() })
    },
  }
}

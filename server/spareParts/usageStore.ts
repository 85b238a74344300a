import type { Database } from 'better-sqlite3'
import type { SparePartUsage } from '@/contract/maintenance'
import type { NewSparePartUsage, SparePartUsageApi } from '@/contract/spareParts'
import { inSight, opens, type Owner, scope } from '../lib/access'
import { transaction } from '../lib/database'
import { Refusal } from '../lib/refusal'
import { sharedTexts } from '../lib/sharedTexts'
import { table } from '../lib/table'
import { sessionOfUse } from './sessionOfUse'
import type { Stock } from './stock'
import { texts } from './texts'
import { usageDraft } from './usageFields'

type Row = Omit<SparePartUsage, 'useOwnInventory' | 'sparePart'> & {
  useOwnInventory: 0 | 1
  sparePart: string
}

type Part = {
  id: string
  ownerId: string
  name: string
  category: string
  motorcycleId: string | null
}

/** The job that a use is entered with has a record of its own. */
const columns = usageDraft
  .keyof()
  .exclude(['useOwnInventory', 'createMaintenanceRecord', 'maintenanceData']).options

/** The stock of a shelf and what its owner paid are for him, and for mechanics whom he lets look. */
const ofShelf = 'part.ownerId IN (@shelfOwnerId, @mechanicId)'
const uses = `
  SELECT use.id, ${columns.map((column) => `use.${column}`).join()},
    part.ownerId IS NOT use.ownerId AS useOwnInventory,
    json_object('id', part.id, 'name', coalesce(part.name, partName),
      'category', coalesce(part.category, partCategory),
      'manufacturer', manufacturer, 'partNumber', partNumber,
      'quantity', iif(${ofShelf}, part.quantity, NULL),
      'unitCost', iif(${ofShelf}, unitCost, use.cost / use.quantity)) AS sparePart
  FROM sparePartUsage AS use LEFT JOIN sparePart AS part ON part.id = sparePartId`
const maySeeShelf = ({ grant }: Owner) => !grant || opens(grant, 'spareParts')
const latestFirst = 'ORDER BY usedAt DESC, use.createdAt DESC, use.rowid DESC'
const asEntered = 'ORDER BY use.createdAt, use.rowid'

const mine = inSight('sparePartUsage', 'use')

const toUsage = (row: Row): SparePartUsage => ({
  ...row,
  useOwnInventory: row.useOwnInventory === 1,
  sparePart: JSON.parse(row.sparePart),
})

/** To the cent. A price for one unit tells what all of them cost. */
const costOf = ({ quantity, billablePrice, cost }: Pick<SparePartUsage, 'quantity'> & Costs) =>
  billablePrice ? Math.round(quantity * billablePrice * 100) / 100 : cost
type Costs = { billablePrice?: number | null; cost?: number | null }

/** Only what was used on the motorcycle of the session can belong to it. */
const atSession = `
  use.motorcycleId = (SELECT motorcycleId FROM session WHERE id = @id)
  AND use.usedAt BETWEEN (SELECT date(date, '-2 days') FROM session WHERE id = @id)
    AND (SELECT date(date, '+2 days') FROM session WHERE id = @id)
  AND ${sessionOfUse}`

type Changes = SparePartUsageApi['PUT /spare-parts/usage/:id']['body']

export type UsageStore = ReturnType<typeof usageStore>

/** What was taken from the shelves, for which job and at which session. */
export function usageStore(database: Database, clock: () => Date, ledger: Stock) {
  const usages = table(database, 'sparePartUsage', columns)

  /** Prepared once: a list of records asks for each of them. */
  function reader(which: string, order = latestFirst) {
    const found = database.prepare<object, Row>(`${uses} WHERE ${which} = @id ${order}`)
    return (owner: Owner, id: string) =>
      found
        .all({ ...scope(owner), shelfOwnerId: maySeeShelf(owner) ? owner.id : null, id })
        .map(toUsage)
  }
  const byId = reader(`${mine} AND use.id`)
  const ofPart = reader('sparePartId')
  const ofPartInSight = reader(`${mine} AND sparePartId`)
  const inRecord = reader('maintenanceRecordId', asEntered)

  function get(owner: Owner, id: string) {
    const [usage] = byId(owner, id)
    if (!usage) throw new Refusal(404, texts.usageGone)
    return usage
  }

  /** On the rider's shelf, or with `useOwnInventory` on that of the mechanic who asks. */
  function partOf(shelf: Owner, id: string) {
    const part = database
      .prepare<object, Part>(
        `SELECT id, ownerId, name, category, motorcycleId FROM sparePart
         WHERE id = @id AND isArchived = 0 AND ${inSight('spareParts')}`,
      )
      .get({ ...scope(shelf), id })
    if (!part) throw new Refusal(404, texts.partNotFound)
    return part
  }

  function motorcycleOf(owner: Owner, recordId: string) {
    const motorcycleId = database
      .prepare<object, string>(
        `SELECT motorcycleId FROM maintenanceRecord WHERE id = @id AND ${inSight('maintenance')}`,
      )
      .pluck()
      .get({ ...scope(owner), id: recordId })
    if (!motorcycleId) throw new Refusal(404, sharedTexts.maintenanceNotFound)
    return motorcycleId
  }

  const putBack = ({ id, sparePartId, quantity }: SparePartUsage) => {
    if (sparePartId) ledger.move(sparePartId, quantity)
    database.prepare('DELETE FROM sparePartUsage WHERE id = ?').run(id)
  }

  return {
    /** A mechanic sees what it was used for on the motorcycles in his grant. */
    ofPart: (owner: Owner, partId: string) =>
      owner.grant ? ofPartInSight(owner, partId) : ofPart(owner, partId),
    /** Whoever may see the record, or the session, sees what it took. */
    inRecord,
    atSession: reader(atSession),

    /** `shelf`: whose part it is. The rider pays, and has the use in his records. */
    add: (rider: Owner, shelf: Owner, draft: NewSparePartUsage) =>
      transaction(database, () => {
        const part = partOf(shelf, draft.sparePartId)
        const { maintenanceRecordId: recordId, quantity } = draft
        const motorcycleId = recordId
          ? motorcycleOf(rider, recordId)
          : part.ownerId === rider.id
            ? part.motorcycleId
            : null
        ledger.move(part.id, -quantity)
        const id = usages.insert(draft, {
          ownerId: rider.id,
          partName: part.name,
          partCategory: part.category,
          motorcycleId,
          cost: costOf(draft),
          createdAt: clock().toISOString(),
        })
        return get(rider, id)
      }),

    /** More or fewer units of the same part; nobody takes more from the shelf of somebody else. */
    change: (owner: Owner, id: string, changes: Changes) =>
      transaction(database, () => {
        const usage = get(owner, id)
        const next = { ...usage, ...changes }
        const units = usage.quantity - next.quantity
        if (units && usage.sparePart.quantity === null)
          throw new Refusal(403, texts.onlyShelfWorkers)
        if (units && usage.sparePartId) ledger.move(usage.sparePartId, units)
        usages.update(id, changes, { cost: costOf(next) })
        return get(owner, id)
      }),

    remove: (owner: Owner, id: string) => transaction(database, () => putBack(get(owner, id))),

    /** For a record that is about to go. */
    returnAll(owner: Owner, recordId: string) {
      for (const usage of inRecord(owner, recordId)) putBack(usage)
    },

    /** A job that was on another day took its parts on that day. */
    moveTo(owner: Owner, recordId: string, date: string) {
      const usedAt = new Date(date).toISOString()
      for (const { id } of inRecord(owner, recordId)) usages.update(id, { usedAt })
    },
  }
}

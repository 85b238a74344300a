import type { Database } from 'better-sqlite3'
import type { Job, MaintenanceRecord, SparePartUsage } from '@/contract/maintenance'
import type { NewSparePartUsage, SparePartUsageApi } from '@/contract/spareParts'
import { demandSight, inSight, opens, type Owner, scope } from '../lib/access'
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

/** `maintenanceData` is stored as a maintenance record of its own. */
const columns = usageDraft
  .keyof()
  .exclude(['useOwnInventory', 'createMaintenanceRecord', 'maintenanceData']).options

/**
 * SQL condition: stock and purchase price are visible only to the owner of the part, and to
 * mechanics who may see the inventory.
 */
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

/** Total cost, rounded to cents. A price per unit is multiplied by the quantity. */
const costOf = ({ quantity, billablePrice, cost }: Pick<SparePartUsage, 'quantity'> & Costs) =>
  billablePrice ? Math.round(quantity * billablePrice * 100) / 100 : cost
type Costs = { billablePrice?: number | null; cost?: number | null }

/** Joins the session in which the part was used; it must be on the same motorcycle. */
const atSession = `
  use.motorcycleId = (SELECT motorcycleId FROM session WHERE id = @id)
  AND use.usedAt BETWEEN (SELECT date(date, '-2 days') FROM session WHERE id = @id)
    AND (SELECT date(date, '+2 days') FROM session WHERE id = @id)
  AND ${sessionOfUse}`

type Changes = SparePartUsageApi['PUT /spare-parts/usage/:id']['body']

export type UsageStore = ReturnType<typeof usageStore>

/** The recorded uses of spare parts, with their maintenance record and session. */
export function usageStore(database: Database, clock: () => Date, ledger: Stock) {
  const usages = table(database, 'sparePartUsage', columns)

  /** Prepares the statement once, because lists run it for every record. */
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
  const ofAll = reader(`${mine} AND use.ownerId`)

  function get(owner: Owner, id: string) {
    const [usage] = byId(owner, id)
    if (!usage) throw new Refusal(404, texts.usageGone)
    return usage
  }

  const nameOf = database.prepare<[string], string>('SELECT name FROM user WHERE id = ?').pluck()
  const isTaken = database.prepare<[string], 1>('SELECT 1 FROM sparePartUsage WHERE id = ?').pluck()

  /** The name of the mechanic who acts for the rider, if any. */
  const mechanicOf = ({ grant }: Owner) => grant && nameOf.get(grant.mechanicId)

  /** Finds the part in the rider's inventory or, with `useOwnInventory`, in the mechanic's own. */
  function partOf(rider: Owner, { sparePartId: id, useOwnInventory }: NewSparePartUsage) {
    const shelf = useOwnInventory ? { id: rider.grant?.mechanicId ?? rider.id } : rider
    demandSight(shelf, 'spareParts')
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

  /** The use belongs to the rider, who pays for it, even if the part is the mechanic's. */
  const add = (rider: Owner, draft: NewSparePartUsage, ownId?: string) =>
    transaction(database, () => {
      const part = partOf(rider, draft)
      const { maintenanceRecordId: recordId, quantity } = draft
      const motorcycleId = recordId
        ? motorcycleOf(rider, recordId)
        : part.ownerId === rider.id
          ? part.motorcycleId
          : null
      ledger.move(part.id, -quantity)
      const ours = {
        ownerId: rider.id,
        partName: part.name,
        partCategory: part.category,
        motorcycleId,
        cost: costOf(draft),
        createdAt: clock().toISOString(),
        performedBy: mechanicOf(rider) ?? draft.performedBy,
      }
      return get(rider, usages.insert(draft, ours, ownId))
    })

  /**
   * Changes the quantity or price. More units can be taken only from an inventory that the user may
   * write to.
   */
  const change = (owner: Owner, id: string, changes: Changes) =>
    transaction(database, () => {
      const usage = get(owner, id)
      const next = { ...usage, ...changes }
      const units = usage.quantity - next.quantity
      if (units && usage.sparePart.quantity === null) throw new Refusal(403, texts.onlyShelfWorkers)
      if (units && usage.sparePartId) ledger.move(usage.sparePartId, units)
      usages.update(id, changes, { cost: costOf(next) })
      return get(owner, id)
    })

  /**
   * Must run in the transaction that saves the maintenance record. Puts units back first, because
   * the same record may need them.
   */
  function changeInRecord(owner: Owner, record: MaintenanceRecord, parts: Job['parts'] = {}) {
    const held = new Map(record.sparePartUsages.map(({ id, quantity }) => [id, quantity]))
    const steps = Object.entries(parts).map(([id, part]) => {
      const before = held.get(id) ?? 0
      return { id, part, more: (part ? (part.quantity ?? before) : 0) - before }
    })
    for (const { id, part } of steps.toSorted((a, b) => a.more - b.more)) {
      const { sparePartId, useOwnInventory, ...changes } = part ?? {}
      if (held.has(id) && part) change(owner, id, changes)
      else if (held.has(id)) putBack(get(owner, id))
      else if (part) {
        const { quantity } = changes
        if (!sparePartId || !quantity || isTaken.get(id)) throw new Refusal(404, texts.usageGone)
        const use = { sparePartId, useOwnInventory, ...changes, quantity }
        const usedAt = new Date(record.date).toISOString()
        add(owner, { ...use, usedAt, maintenanceRecordId: record.id }, id)
      }
    }
  }

  return {
    add,
    change,
    changeInRecord,
    mechanicOf,

    /** A mechanic sees only uses on motorcycles that are shared. */
    ofPart: (owner: Owner, partId: string) =>
      owner.grant ? ofPartInSight(owner, partId) : ofPart(owner, partId),
    /**
     * No further check: whoever may see the maintenance record or session may see the parts used in
     * it.
     */
    inRecord,
    atSession: reader(atSession),
    /** On one motorcycle, or on all of the owner. The latest first. */
    ofMotorcycle: reader(`${mine} AND use.motorcycleId`),
    ofOwner: (owner: Owner) => ofAll(owner, owner.id),

    remove: (owner: Owner, id: string) => transaction(database, () => putBack(get(owner, id))),

    /** Call before a maintenance record is deleted. */
    returnAll(owner: Owner, recordId: string) {
      for (const usage of inRecord(owner, recordId)) putBack(usage)
    },

    /** When the date of a maintenance record changes, its parts move to the new date. */
    moveTo(owner: Owner, recordId: string, date: string) {
      const usedAt = new Date(date).toISOString()
      for (const { id } of inRecord(owner, recordId)) usages.update(id, { usedAt })
    },
  }
}

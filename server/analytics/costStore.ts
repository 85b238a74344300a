/*
 * Reads what parts and maintenance have cost, and what is on the shelf, from SQLite. The two cost
 * queries take the same filter: isMeant writes the condition and bounds supplies its parameters,
 * so their names have to match. Every query is also limited by inSight, with the parameters of
 * scope(owner). Costs come back as single rows to be summed elsewhere, while stock and most used
 * parts are summed in SQL.
 */
import type { Database } from 'better-sqlite3'
import type { CostFilter, MostUsedPart } from '@/contract/analytics'
import { inSight, type Owner, scope } from '../lib/access'
import { gathered, LongList } from '../lib/longList'
import { sessionOfUse } from '../spareParts/sessionOfUse'
import { isLowOnStock, isOutOfStock } from '../spareParts/stock'
import type { JobCost, PartCost } from './costs'

/** Records may bear a day alone, so whole days count. */
const isMeant = (date: string, motorcycle: string) => `
  substr(${date}, 1, 10) BETWEEN @from AND @to
  AND (@motorcycleId IS NULL OR ${motorcycle} = @motorcycleId)`

/**
 * Dates are compared as text. An empty start sorts before any day and 9999 after any day of a
 * four-digit year, so a missing date leaves that side open. Both ends are included:
 * 2026-06-14T20:00 as a start is cut to 2026-06-14 and takes in the whole day.
 */
const bounds = ({ dateFrom = '', dateTo, motorcycleId }: CostFilter) => ({
  from: dateFrom.slice(0, 10),
  to: dateTo ? dateTo.slice(0, 10) : '9999',
  motorcycleId: motorcycleId || null,
})

type Shelf = { totalParts: number; totalValue: number; lowStock: number; outOfStock: number }

export type CostStore = ReturnType<typeof costStore>

export const costStore = (database: Database) => ({
  /** Which session each use belongs to takes its time. */
  partCosts(owner: Owner, filter: CostFilter) {
    // The filter is applied here, where only ids are read, so the costly lookup of the session
    // runs just for the uses that are meant. With pluck the result is a list of texts instead of
    // rows.
    const ids = database
      .prepare<object, string>(
        `SELECT id FROM sparePartUsage AS use
         WHERE ${inSight('sparePartUsage', 'use')} AND ${isMeant('usedAt', 'use.motorcycleId')}`,
      )
      .pluck()
      .all({ ...scope(owner), ...bounds(filter) })
    // The left join keeps uses whose part has no row any more, and their category then comes from
    // partCategory in the use itself. The ids go in as one JSON text, so the statement stays the
    // same however many there are.
    const rowsOf = database.prepare<object, PartCost>(
      `SELECT coalesce(part.category, partCategory) AS category, substr(usedAt, 1, 7) AS month,
         ${sessionOfUse} AS sessionId, cost, serviceCost
       FROM sparePartUsage AS use LEFT JOIN sparePart AS part ON part.id = sparePartId
       WHERE ${inSight('sparePartUsage', 'use')} AND use.id IN (SELECT value FROM json_each(@ids))`,
    )
    // The reader is handed some of the ids at a time and runs the prepared statement for these
    // alone.
    return gathered([
      new LongList(ids, (some) => rowsOf.all({ ...scope(owner), ids: JSON.stringify(some) })),
    ])
  },

  /** A job costs what stands in its record and what it took from the shelves. */
  jobCosts: (owner: Owner, filter: CostFilter) =>
    database
      .prepare<object, JobCost>(
        `SELECT type, substr(date, 1, 7) AS month, motorcycleId,
           coalesce(nullif(nickname, ''), bikeMake || ' ' || bikeModel) AS motorcycle,
           coalesce(cost, 0) + coalesce((SELECT sum(cost) FROM sparePartUsage
             WHERE maintenanceRecordId = record.id), 0) AS cost
         FROM maintenanceRecord AS record JOIN motorcycle ON motorcycle.id = motorcycleId
         WHERE ${inSight('maintenance', 'record')} AND ${isMeant('date', 'motorcycleId')}`,
      )
      .all({ ...scope(owner), ...bounds(filter) }),

  // A comparison is 1 or 0 in SQLite, so its sum counts the parts for which it holds: with
  // quantities 1 and 0, totalParts is 1. A sum over no rows is NULL, which coalesce turns into 0.
  // Without GROUP BY there is one row even for an empty shelf, so get does not return undefined.
  shelf: (owner: Owner) =>
    database
      .prepare<object, Shelf>(
        `SELECT coalesce(sum(quantity > 0), 0) AS totalParts,
           coalesce(sum(quantity * unitCost), 0) AS totalValue,
           coalesce(sum(${isLowOnStock}), 0) AS lowStock,
           coalesce(sum(${isOutOfStock}), 0) AS outOfStock
         FROM sparePart WHERE ${inSight('spareParts')} AND isArchived = 0`,
      )
      .get(scope(owner))!,

  /** What leaves this shelf most often, also when it is no longer kept there. */
  mostUsed: (owner: Owner, limit: number) =>
    database
      .prepare<object, MostUsedPart>(
        `SELECT part.id AS sparePartId, name, category, count(*) AS usageCount,
           sum(use.quantity) AS totalQuantityUsed, coalesce(sum(cost), 0) AS totalCost,
           part.quantity AS currentStock, unitCost AS unitPrice
         FROM sparePart AS part JOIN sparePartUsage AS use ON sparePartId = part.id
         WHERE ${inSight('spareParts', 'part')}
         GROUP BY part.id ORDER BY usageCount DESC, totalQuantityUsed DESC, name LIMIT @limit`,
      )
      .all({ ...scope(owner), limit }),
})

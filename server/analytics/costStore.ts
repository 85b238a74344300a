import type { Database } from 'better-sqlite3'
import type { CostFilter, MostUsedPart } from '@/contract/analytics'
import { inSight, type Owner, scope } from '../lib/access'
import { dayOfSession, dayOfRider } from '../sessions/dayAtTrack'
import { isLowOnStock, isOutOfStock } from '../spareParts/stock'
import type { JobCost, PartCost } from './costs'

const dayOfUse = dayOfRider('use.usedAt', 'use.ownerId')
const dayOfJob = dayOfRider('record.date', 'record.ownerId')

/** Compares whole days, because some records have a date without a time. */
const isMeant = (day: string, motorcycle: string) => `
  ${day} BETWEEN @from AND @to
  AND (@motorcycleId IS NULL OR ${motorcycle} = @motorcycleId)`

const bounds = ({ dateFrom = '', dateTo, motorcycleId }: CostFilter) => ({
  from: dateFrom.slice(0, 10),
  to: dateTo ? dateTo.slice(0, 10) : '9999',
  motorcycleId: motorcycleId || null,
})

type Shelf = { totalParts: number; totalValue: number; lowStock: number; outOfStock: number }

export type CostStore = ReturnType<typeof costStore>

export const costStore = (database: Database) => ({
  partCosts: (owner: Owner, filter: CostFilter) =>
    database
      .prepare<object, PartCost>(
        `SELECT coalesce(part.category, partCategory) AS category, substr(${dayOfUse}, 1, 7) AS month,
           cost, serviceCost
         FROM sparePartUsage AS use LEFT JOIN sparePart AS part ON part.id = sparePartId
         WHERE ${inSight('sparePartUsage', 'use')} AND ${isMeant(dayOfUse, 'use.motorcycleId')}`,
      )
      .all({ ...scope(owner), ...bounds(filter) }),

  /** The number of sessions in the period. */
  sessionCount: (owner: Owner, filter: CostFilter) =>
    database
      .prepare<object, number>(
        `SELECT count(*) FROM session
         WHERE ${inSight('sessions')} AND ${isMeant(dayOfSession('session'), 'session.motorcycleId')}`,
      )
      .pluck()
      .get({ ...scope(owner), ...bounds(filter) })!,

  /** The cost of a maintenance record includes the spare parts used in it. */
  jobCosts: (owner: Owner, filter: CostFilter) =>
    database
      .prepare<object, JobCost>(
        `SELECT type, substr(${dayOfJob}, 1, 7) AS month, motorcycleId,
           coalesce(nullif(nickname, ''), bikeMake || ' ' || bikeModel) AS motorcycle,
           coalesce(cost, 0) + coalesce((SELECT sum(cost) FROM sparePartUsage
             WHERE maintenanceRecordId = record.id), 0) AS cost
         FROM maintenanceRecord AS record JOIN motorcycle ON motorcycle.id = motorcycleId
         WHERE ${inSight('maintenance', 'record')} AND ${isMeant(dayOfJob, 'motorcycleId')}`,
      )
      .all({ ...scope(owner), ...bounds(filter) }),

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

  /** The most used parts of this inventory, archived parts included. */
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

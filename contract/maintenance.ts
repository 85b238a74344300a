import type { Envelope, Outcome } from './api'
import type { DistanceUnit } from './settings'

export const maintenanceTypes = [
  'OIL_CHANGE',
  'CHAIN_ADJUSTMENT',
  'TIRE_CHANGE',
  'BRAKE_SERVICE',
  'GENERAL_SERVICE',
  'OTHER',
] as const
export type MaintenanceType = (typeof maintenanceTypes)[number]

/** Distances in kilometres; `date` a day or a moment. */
export type MaintenanceDraft = {
  motorcycleId: string
  type: MaintenanceType
  date: string
  odometer?: number | null
  cost?: number | null
  serviceProvider?: string | null
  description?: string | null
  notes?: string | null
  nextServiceMileage?: number | null
  nextServiceDate?: string | null
  isRecurring?: boolean
  recurringFrequency?: string | null
}

/** Units of a part that were used up. Whoever looks at it from outside the shelf sees no stock. */
export type SparePartUsage = {
  id: string
  /** Null once a mechanic's part has gone with his account. */
  sparePartId: string | null
  quantity: number
  /** A day or a moment. */
  usedAt: string
  reason: string | null
  notes: string | null
  performedBy: string | null
  /** What the rider pays for all units together, without the work. */
  cost: number | null
  /** What a mechanic charges for one unit from his own shelf. */
  billablePrice: number | null
  /** What he charges for his work. */
  serviceCost: number | null
  maintenanceRecordId: string | null
  /** Whether it came from the mechanic's own shelf. */
  useOwnInventory: boolean
  sparePart: {
    id: string | null
    name: string
    category: string
    manufacturer: string | null
    partNumber: string | null
    quantity: number | null
    /** Of a mechanic's part, the rider sees what he is charged. */
    unitCost: number | null
  }
}

/** What a job takes from a shelf: with `useOwnInventory` from that of the mechanic who asks. */
export type JobPart = Pick<SparePartUsage, 'sparePartId' | 'quantity'> &
  Partial<Pick<SparePartUsage, 'useOwnInventory' | 'cost' | 'billablePrice'>>

/**
 * A job and what changes on its parts, by the id of each use, which whoever enters it makes. Null puts a
 * part back; those that aren't named stay. Sent again, it changes nothing more.
 */
export type Job = MaintenanceDraft & { parts?: Record<string, Partial<JobPart> | null> }

export type MaintenanceRecord = MaintenanceDraft & {
  id: string
  sparePartUsages: SparePartUsage[]
  createdAt: string
  updatedAt: string
}

/** `distance` is in `unit`, `percentage` the share of the interval that is left; both fall below 0. */
export type NextOilService = {
  remaining: { distance: number; unit: DistanceUnit; percentage: number }
  last_service: { date?: string; odometer: number }
  next_due: { date_estimate?: string }
}

export type MaintenanceRecordsApi = {
  'POST /maintenance-records': { body: Job; reply: Envelope<MaintenanceRecord> }
  'GET /maintenance-records/motorcycle/:id': { reply: Envelope<MaintenanceRecord[]> }
  'GET /maintenance-records/:id': { reply: Envelope<MaintenanceRecord> }
  'PUT /maintenance-records/:id': {
    body: Partial<Job>
    reply: Envelope<MaintenanceRecord>
  }
  'DELETE /maintenance-records/:id': { reply: Outcome }
}

export type MaintenanceApi = {
  /** Bare. */
  'GET /maintenance/next-service/:id': { reply: NextOilService }
}

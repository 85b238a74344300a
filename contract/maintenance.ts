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

/** Distances in kilometres. `date`: a day or a timestamp. */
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

/** A use of a spare part. It does not show the stock, since others than the owner may read it. */
export type SparePartUsage = {
  id: string
  /** Null if it was a mechanic's part and his account is deleted. */
  sparePartId: string | null
  quantity: number
  /** A day or a timestamp. */
  usedAt: string
  reason: string | null
  notes: string | null
  performedBy: string | null
  /** The price of all units together, without labour. */
  cost: number | null
  /** The price for one unit from the mechanic's own stock. */
  billablePrice: number | null
  /** The price of the mechanic's labour. */
  serviceCost: number | null
  maintenanceRecordId: string | null
  /** Whether the part came from the mechanic's own stock. */
  useOwnInventory: boolean
  sparePart: {
    id: string | null
    name: string
    category: string
    manufacturer: string | null
    partNumber: string | null
    quantity: number | null
    /** For a mechanic's part, the rider sees the price that he is charged. */
    unitCost: number | null
  }
}

/**
 * A part used in a job, from the rider's stock; with `useOwnInventory` from the stock of the mechanic
 * who makes the request.
 */
export type JobPart = Pick<SparePartUsage, 'sparePartId' | 'quantity'> &
  Partial<Pick<SparePartUsage, 'useOwnInventory' | 'cost' | 'billablePrice'>>

/**
 * A maintenance job, and changes to its parts by the id of each use. Clients generate these ids, so a
 * repeated request changes nothing more. Null returns a part to the stock; parts that are not listed
 * stay.
 */
export type Job = MaintenanceDraft & { parts?: Record<string, Partial<JobPart> | null> }

export type MaintenanceRecord = MaintenanceDraft & {
  id: string
  sparePartUsages: SparePartUsage[]
  createdAt: string
  updatedAt: string
}

/**
 * `distance`: what is left, in `unit`. `percentage`: the same in percent of the interval. Both are
 * negative if the service is overdue.
 */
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
  /** Without an envelope. */
  'GET /maintenance/next-service/:id': { reply: NextOilService }
}

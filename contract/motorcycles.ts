import type { Envelope, Outcome } from './api'
import type { DistanceUnit } from './settings'
import type { AnyOnes } from './sharedRecords'

/** The fields of the form. Parts are free text, "stock" by default. */
export type MotorcycleDraft = {
  nickname?: string | null
  bikeMake: string
  bikeModel: string
  productionYear?: number | null
  variant?: string | null
  /** Kilometres. */
  odometer?: number | null
  notes?: string | null
  brakeCalipers?: string
  brakePads?: string
  chain?: string
  ecu?: string
  exhaustSystem?: string
  throttle?: string
  frontSuspensionMake?: string
  frontSuspensionModel?: string
  rearSuspensionMake?: string
  rearSuspensionModel?: string
  /** In `oil_change_unit`, which is independent of the user's settings. */
  oil_change_interval?: number
  oil_change_unit?: DistanceUnit
}

export type Motorcycle = MotorcycleDraft & {
  id: string
  isArchived: boolean
  /** The same for all records of one physical motorcycle. */
  masterMotorcycleId: string | null
  /** For the oil change indicator, in kilometres: the interval, and the odometer at its start. */
  oilChangeInterval?: number
  lastOilChangeOdometer?: number
  createdAt: string
  updatedAt: string
}

export type MotorcyclesApi = {
  'GET /motorcycles': { query: { includeArchived?: 'true' }; reply: Envelope<Motorcycle[]> }
  'GET /motorcycles/:id': { reply: Envelope<AnyOnes<Motorcycle>> }
  'POST /motorcycles': { body: MotorcycleDraft; reply: Envelope<Motorcycle> }
  'PUT /motorcycles/:id': { body: Partial<MotorcycleDraft>; reply: Envelope<Motorcycle> }
  'DELETE /motorcycles/:id': { reply: Outcome }
}

import type { Envelope, Outcome } from './api'
import type { AnyOnes } from './sharedRecords'

export const tireTypes = ['Slick', 'Wet', 'Rain', 'Road'] as const
export type TireType = (typeof tireTypes)[number]

/** Universal tires fit both wheels. */
export const tireOrientations = ['Front', 'Rear', 'Universal'] as const
export type TireOrientation = (typeof tireOrientations)[number]

/** `New`: without laps and kilometres. */
export const tireStatuses = ['New', 'Used', 'Retired'] as const
export type TireStatus = (typeof tireStatuses)[number]

/** The limit for adding identical tires at once. */
export const mostNewTires = 50

/** The members that can be changed. */
export type TireDraft = {
  make: string
  model: string
  compound: string | null
  size: string | null
  dot: string | null
  type: TireType | null
  orientation: TireOrientation | null
  status: TireStatus
  /** For a single tire, in `currency`. */
  purchasePrice: number | null
  /** Three letters. */
  currency: string
}

/** Laps and kilometres. */
export type TireUsage = { laps: number; distance: number }

/** One or several identical tires. The usage is that at the time of purchase. */
export type NewTire = Pick<TireDraft, 'make' | 'model'> &
  Partial<TireDraft & TireUsage> & { quantity?: number }

/** A tire with its total usage, computed from its sessions. */
export type Tire = TireDraft &
  TireUsage & {
    id: string
    /** A short name assigned by the server, like "F12". */
    uniqueID: string
    isArchived: boolean
    createdAt: string
    updatedAt: string
  }

/** An entry of the tire catalogue. Pressures in bar, the range of track temperatures in °C. */
export type OfficialTire = {
  id: string
  manufacturer: string
  model: string
  compound?: string
  size?: string
  /** Like `TireType`, but not always in capitals. */
  type: string
  orientation: string
  minimumRunningPressure?: number
  targetRunningPressureMin?: number
  targetRunningPressureMax?: number
  settingColdAmbient?: number
  settingInWarmers?: number
  trackTemperatureMin?: number
  trackTemperatureMax?: number
  compoundInfo?: string
  note?: string
}

export type TiresApi = {
  'GET /tires': { query: { includeArchived?: 'true' }; reply: Envelope<Tire[]> }
  'GET /tires/official-tires': { reply: Envelope<OfficialTire[]> }
  'GET /tires/:id': { reply: Envelope<AnyOnes<Tire>> }
  /** Returns the first of the new tires. */
  'POST /tires': { body: NewTire; reply: Envelope<Tire> }
  'PUT /tires/:id': { body: Partial<TireDraft>; reply: Envelope<Tire> }
  /** Archives the tire (soft delete), since sessions refer to it. */
  'DELETE /tires/:id': { reply: Outcome }
}

import type { Envelope, Outcome } from './api'
import type { AnyOnes } from './sharedRecords'

export const tireTypes = ['Slick', 'Wet', 'Rain', 'Road'] as const
export type TireType = (typeof tireTypes)[number]

/** Universal fits either wheel. */
export const tireOrientations = ['Front', 'Rear', 'Universal'] as const
export type TireOrientation = (typeof tireOrientations)[number]

/** New is what nobody has ridden: without a lap and without a kilometre. */
export const tireStatuses = ['New', 'Used', 'Retired'] as const
export type TireStatus = (typeof tireStatuses)[number]

/** So many identical tires are added at once. */
export const mostNewTires = 50

/** What may be changed at any time. */
export type TireDraft = {
  make: string
  model: string
  compound: string | null
  size: string | null
  dot: string | null
  type: TireType | null
  orientation: TireOrientation | null
  status: TireStatus
  /** Of this one tire, in `currency`. */
  purchasePrice: number | null
  /** Three letters. */
  currency: string
}

/** Laps and kilometres. */
export type TireUsage = { laps: number; distance: number }

/** One or several identical tires; the usage is what they come with. */
export type NewTire = Pick<TireDraft, 'make' | 'model'> &
  Partial<TireDraft & TireUsage> & { quantity?: number }

/** A tire with what it has run until now, on all its sessions. */
export type Tire = TireDraft &
  TireUsage & {
    id: string
    /** A short name that the server gives once, like "F12". */
    uniqueID: string
    isArchived: boolean
    createdAt: string
    updatedAt: string
  }

/** An entry of the catalogue; pressures in bar, the window of the track's temperature in °C. */
export type OfficialTire = {
  id: string
  manufacturer: string
  model: string
  compound?: string
  size?: string
  /** As `TireType`, though not always in capitals. */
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
  /** Answers with the first of the new tires. */
  'POST /tires': { body: NewTire; reply: Envelope<Tire> }
  'PUT /tires/:id': { body: Partial<TireDraft>; reply: Envelope<Tire> }
  /** Archives: sessions go on naming it. */
  'DELETE /tires/:id': { reply: Outcome }
}

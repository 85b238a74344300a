import type { Envelope } from './api'
import type { Motorcycle } from './motorcycles'
import type { Setup } from './setups'
import type { Track } from './tracks'
import type { UserSummary } from './users'

export type SessionType = 'practice' | 'qualifying' | 'race'

/** What the rider enters. */
export type SessionDraft = {
  trackId: string
  setupId: string | null
  frontTireId: string | null
  rearTireId: string | null
  eventId: string | null
  /** A moment. */
  date: string
  type: SessionType
  isWet: boolean
  /** Milliseconds; of a stored session without one, the quickest of its laps. */
  bestLapTime: number | null
  /** Of a stored session with laps, how many they are. */
  numberOfLaps: number
  /** °C. */
  airTemperature: number | null
  notes: string | null
  /** Bar: front and rear, before and after the ride. */
  tirePressureIn: number | null
  tirePressureOut: number | null
  tirePressureRearIn: number | null
  tirePressureRearOut: number | null
}

export type LapTime = {
  id: string
  /** From 1 on. */
  lapNumber: number
  /** Milliseconds. */
  time: number
  /** km/h. */
  averageSpeed: number | null
  notes: string | null
}

/** Milliseconds; null without laps. The deviation is that of all laps, not of a sample. */
export type LapStats = {
  min: number | null
  max: number | null
  avg: number | null
  stddev: number | null
  count: number
}

type SessionSetup = Pick<Setup, 'id' | 'name' | 'motorcycleId' | 'isArchived'> & {
  motorcycle: Pick<
    Motorcycle,
    'id' | 'nickname' | 'bikeMake' | 'bikeModel' | 'masterMotorcycleId'
  > | null
}

type SessionTire = { id: string; make: string; model: string; uniqueID: string }

type SessionPartUsage = {
  id: string
  quantity: number
  cost: number | null
  notes: string | null
  performedBy: string | null
  sparePart: {
    name: string
    category: string
    manufacturer: string | null
    partNumber: string | null
  }
}

/** A ride on a track. The records it refers to are those of today, archived ones too. */
export type Session = SessionDraft & {
  id: string
  track: Pick<
    Track,
    'id' | 'name' | 'location' | 'country' | 'latitude' | 'longitude' | 'length' | 'isArchived'
  >
  setup: SessionSetup | null
  /** That of the setup. */
  motorcycleId: string | null
  frontTire?: SessionTire | null
  rearTire?: SessionTire | null
  /** How far the tires had come by then. */
  frontTireLapsAtSession?: number
  rearTireLapsAtSession?: number
  /** Kilometres. */
  frontTireDistanceAtSession?: number
  rearTireDistanceAtSession?: number
  /** Beats a minute. */
  avgHeartRate: number | null
  maxHeartRate: number | null
  /** In the order they were ridden. Lists leave them out: they would be most of their bytes. */
  lapTimes?: LapTime[]
  lapStats: LapStats
  sparePartUsages?: SessionPartUsage[]
  /** Whose it is, on sessions that riders share. */
  rider?: UserSummary
  createdAt: string
  updatedAt: string
}

export type SessionFilter = {
  trackId?: string
  motorcycleId?: string
  eventId?: string
  type?: SessionType
  isWet?: boolean
  /** The first and the last day, like "2026-06-14". */
  startDate?: string
  endDate?: string
  limit?: number
  /** The latest come first unless the oldest are asked for. */
  order?: 'asc' | 'desc'
}

export type SessionsApi = {
  'GET /sessions': { query: SessionFilter; reply: Envelope<Session[]> }
}

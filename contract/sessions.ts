import type { Envelope, Outcome } from './api'
import type { Motorcycle } from './motorcycles'
import type { Setup } from './setups'
import type { Tire } from './tires'
import type { Track } from './tracks'
import type { UserSummary } from './users'

export const sessionTypes = ['practice', 'qualifying', 'race'] as const
export type SessionType = (typeof sessionTypes)[number]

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
  /** Milliseconds; of a stored session with laps, the quickest of them. */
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

/** One lap, as typed or as a timing file has it. */
export type LapDraft = {
  /** Made by whoever adds the lap, so that one that is sent twice is stored once. */
  id?: string
  /** As the timing screen counts: from 1 on, with gaps where a lap could not be read. */
  lapNumber: number
  /** Milliseconds. */
  time: number
  /** km/h. */
  averageSpeed?: number | null
  notes?: string | null
}

export type LapTime = Required<LapDraft> & { id: string }

/**
 * What one person did to the laps of a stored session. It goes onto the list as it is by then, so that
 * two people keep each other's corrections.
 */
export type LapChanges = {
  changed: Pick<LapTime, 'id' | 'time'>[]
  /** They were ridden after all others. */
  added: LapDraft[]
  /** Their ids; the laps that are left are counted anew. */
  removed: string[]
}

/** A new session; what is left out is unknown, and the track is dry. */
export type NewSession = Pick<SessionDraft, 'trackId' | 'date' | 'type'> &
  Partial<SessionDraft> & { importedLapTimes?: LapDraft[] }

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

/** A ride on a track, as lists have it. The records it names are those of today, archived ones too. */
export type Session = Omit<SessionDraft, 'notes'> & {
  id: string
  /** The day it was at the track, like "2026-06-14": all that asks for a ride's day takes this. */
  day: string
  track: Pick<
    Track,
    'id' | 'name' | 'location' | 'country' | 'latitude' | 'longitude' | 'length' | 'isArchived'
  >
  setup: SessionSetup | null
  /** The one it was ridden on; the setup may have gone to another since. */
  motorcycleId: string | null
  /** Beats a minute. */
  avgHeartRate: number | null
  maxHeartRate: number | null
  lapStats: LapStats
  /** Whose it is, on sessions that riders share. */
  rider?: UserSummary
}

/** A part that was used up at the session. */
export type SessionPartUsage = {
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

/** One session with all that belongs to it. */
export type SessionRecord = Session &
  Pick<SessionDraft, 'notes'> & {
    frontTire: Tire | null
    rearTire: Tire | null
    /** How far the tires had come before this session. */
    frontTireLapsAtSession: number
    rearTireLapsAtSession: number
    /** Kilometres. */
    frontTireDistanceAtSession: number
    rearTireDistanceAtSession: number
    /** In the order they were ridden. */
    lapTimes: LapTime[]
    sparePartUsages: SessionPartUsage[]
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
  'GET /sessions/:id': { reply: Envelope<SessionRecord> }
  'POST /sessions': { body: NewSession; reply: Envelope<SessionRecord> }
  'PUT /sessions/:id': {
    body: Partial<SessionDraft> & { laps?: LapChanges }
    reply: Envelope<SessionRecord>
  }
  'DELETE /sessions/:id': { reply: Outcome }
  'GET /sessions/:id/laptimes': { reply: Envelope<LapTime[]> }
  /** Takes the place of all laps. */
  'PUT /sessions/:id/laptimes': { body: { lapTimes: LapDraft[] }; reply: Envelope<LapTime[]> }
}

/** What riders share with the signed-in mechanic, whomever he has chosen to work for. */
export type SharedSessionsApi = {
  'GET /sharing/shared/sessions': { reply: Outcome & { sessions: Session[] } }
  'GET /sharing/shared/sessions/:id': { reply: Envelope<SessionRecord> }
}

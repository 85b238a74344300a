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
  /** A timestamp. */
  date: string
  type: SessionType
  isWet: boolean
  /** In milliseconds. If the session has laps, it is computed from them. */
  bestLapTime: number | null
  /** If the session has laps, it is computed from them. */
  numberOfLaps: number
  /** °C. */
  airTemperature: number | null
  notes: string | null
  /** In bar: front and rear, before and after the session. */
  tirePressureIn: number | null
  tirePressureOut: number | null
  tirePressureRearIn: number | null
  tirePressureRearOut: number | null
}

/** One lap, as typed or as a timing file has it. */
export type LapDraft = {
  /** A UUID made by the client, so that a repeated request adds the lap only once. */
  id?: string
  /** As on the timing screen, from 1. Unreadable laps leave gaps. */
  lapNumber: number
  /** Milliseconds. */
  time: number
  /** km/h. */
  averageSpeed?: number | null
  notes?: string | null
}

export type LapTime = Required<LapDraft> & { id: string }

/**
 * The changes that one user made to the laps. They are applied to the current list, so that two users
 * can edit it at the same time.
 */
export type LapChanges = {
  changed: Pick<LapTime, 'id' | 'time'>[]
  /** Appended after the existing laps. */
  added: LapDraft[]
  /** Lap ids. The remaining laps are renumbered. */
  removed: string[]
}

/** Members that are left out are null; the track is dry by default. */
export type NewSession = Pick<SessionDraft, 'trackId' | 'date' | 'type'> &
  Partial<SessionDraft> & { importedLapTimes?: LapDraft[] }

/** In milliseconds; null without laps. The standard deviation is that of the population, not of a sample. */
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

/**
 * A session on a track, as in lists. Setup, track and tires are joined: they show the current names,
 * also of archived records.
 */
export type Session = Omit<SessionDraft, 'notes'> & {
  id: string
  /** The day it was at the track, like "2026-06-14": all that asks for a ride's day takes this. */
  day: string
  track: Pick<
    Track,
    'id' | 'name' | 'location' | 'country' | 'latitude' | 'longitude' | 'length' | 'isArchived'
  >
  setup: SessionSetup | null
  /** The motorcycle at the time of the session; the setup may have moved to another one since. */
  motorcycleId: string | null
  /** Beats a minute. */
  avgHeartRate: number | null
  maxHeartRate: number | null
  lapStats: LapStats
  /** The owner, if it belongs to somebody else. */
  rider?: UserSummary
}

/** A spare part used at the session. */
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

/** A single session with all its details. */
export type SessionRecord = Session &
  Pick<SessionDraft, 'notes'> & {
    frontTire: Tire | null
    rearTire: Tire | null
    /** The usage of the tires before this session. */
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
  /** By default the latest come first. */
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
  /** Replaces all laps. */
  'PUT /sessions/:id/laptimes': { body: { lapTimes: LapDraft[] }; reply: Envelope<LapTime[]> }
}

/** Sessions of all riders who share them with the mechanic, not only of the chosen one. */
export type SharedSessionsApi = {
  'GET /sharing/shared/sessions': { reply: Outcome & { sessions: Session[] } }
  'GET /sharing/shared/sessions/:id': { reply: Envelope<SessionRecord> }
}

/*
 * Supplies one track as request input, bare or with its geometry, and writes sessions for it
 * straight into a rider's database. The session row goes in first, then its laps, then `countLaps`
 * runs on the result.
 */
import type { TrackDraft } from '@/contract/tracks'
import { countLaps } from '@/server/sessions/countLaps'
import type { Person } from './serve'

export const brno = {
  name: 'Brno',
  location: 'Brno',
  country: 'Czechia',
  length: 5403,
} satisfies TrackDraft

/** With a start/finish line, an outline and a sector. */
export const drawnBrno = {
  ...brno,
  latitude: 49.2055,
  longitude: 16.4519,
  startFinishLat1: 49.2031,
  startFinishLng1: 16.4442,
  startFinishLat2: 49.2033,
  startFinishLng2: 16.4445,
  trackDirection: 'clockwise',
  gpsPolyline: [
    [49.2031, 16.4442],
    [49.2055, 16.4519],
  ],
  sectors: [{ sectorNumber: 1, lat1: 49.2, lng1: 16.45, lat2: 49.201, lng2: 16.451 }],
} satisfies TrackDraft

/**
 * Just the track is required; `ride` fills in the rest.
 */
type Ride = {
  trackId: string
  setupId?: string
  date?: string
  type?: 'practice' | 'qualifying' | 'race'
  isWet?: boolean
  bestLapTime?: number
  numberOfLaps?: number
  /** In milliseconds. */
  laps?: number[]
}

/** Inserts a session directly into the database. */
export function ride(rider: Person, { laps = [], isWet = false, ...values }: Ride) {
  const id = crypto.randomUUID()
  const { database } = rider.app
  // The motorcycle is looked up from the setup, so it is null for a session without one. Passed
  // values replace the defaults before them, but not `id` or `ownerId`, which come after the
  // spread.
  database
    .prepare(
      `INSERT INTO session (id, ownerId, trackId, setupId, motorcycleId, date, type, isWet, bestLapTime, numberOfLaps, createdAt, updatedAt)
       VALUES (@id, @ownerId, @trackId, @setupId, (SELECT motorcycleId FROM setup WHERE id = @setupId), @date, @type, @isWet, @bestLapTime, @numberOfLaps, @date, @date)`,
    )
    .run({
      setupId: null,
      date: '2026-05-02T09:00:00.000Z',
      type: 'practice',
      bestLapTime: null,
      numberOfLaps: 0,
      ...values,
      isWet: Number(isWet),
      id,
      ownerId: rider.id,
    })
  const addLap = database.prepare(
    'INSERT INTO lapTime (id, sessionId, lapNumber, position, time) VALUES (?, ?, ?, ?, ?)',
  )
  // Numbers count from 1, positions from 0: the second lap gets 2 and 1.
  laps.forEach((time, index) => addLap.run(crypto.randomUUID(), id, index + 1, index, time))
  // It receives no laps, just the id, so their rows must exist by now.
  countLaps(database)(id)
  return id
}

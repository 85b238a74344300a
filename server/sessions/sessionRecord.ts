import type { Session } from '@/contract/sessions'
import { bestLap, lapCount } from './figures'
import { lapStats } from './lapStats'

/** `isWet` is 0 or 1; the records that come along are JSON, and so are the lap times alone. */
export type SessionRow = Omit<Session, 'isWet' | 'track' | 'setup' | 'lapTimes' | 'lapStats'> & {
  isWet: 0 | 1
  track: string
  setup: string | null
  times: string
}

const flag = (column: string) => `json(iif(${column}, 'true', 'false'))`

/** For `sessionsInScope`, which joins the setup. The names are those that the records have today. */
export const sessionColumns = `
  session.id, trackId, setupId, setup.motorcycleId, frontTireId, rearTireId, eventId,
  date, type, isWet, ${bestLap} AS bestLapTime, ${lapCount} AS numberOfLaps,
  airTemperature, session.notes, tirePressureIn, tirePressureOut, tirePressureRearIn,
  tirePressureRearOut, avgHeartRate, maxHeartRate, session.createdAt, session.updatedAt,
  (SELECT json_object('id', id, 'name', name, 'location', location, 'country', country,
      'latitude', latitude, 'longitude', longitude, 'length', length,
      'isArchived', ${flag('isArchived')})
    FROM track WHERE track.id = trackId) AS track,
  iif(setup.id IS NULL, NULL, json_object('id', setup.id, 'name', setup.name,
    'motorcycleId', setup.motorcycleId, 'isArchived', ${flag('setup.isArchived')},
    'motorcycle', json((
      SELECT json_object('id', id, 'nickname', nickname, 'bikeMake', bikeMake,
        'bikeModel', bikeModel, 'masterMotorcycleId', masterMotorcycleId)
      FROM motorcycle WHERE motorcycle.id = setup.motorcycleId)))) AS setup,
  (SELECT json_group_array(time) FROM lapTime WHERE sessionId = session.id) AS times`

export const toSession = ({ isWet, track, setup, times, ...row }: SessionRow): Session => ({
  ...row,
  isWet: isWet === 1,
  track: JSON.parse(track),
  setup: JSON.parse(setup ?? 'null'),
  lapStats: lapStats(JSON.parse(times)),
})

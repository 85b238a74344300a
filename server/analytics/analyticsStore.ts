import type { Database } from 'better-sqlite3'
import type {
  CorrelationFactor,
  LapProgressionPoint,
  SessionFrequencyPoint,
  TrackStatsRow,
} from '@/contract/analytics'
import { inSight, type Owner, scope } from '../lib/access'
import { bestLap, lapCount } from '../sessions/figures'
import { dayOfRide } from '../sessions/rideDay'
import type { ComparedRide } from './correlation'

/** A name that the reader may not see is none: it may have come to a motorcycle out of his sight. */
const tireOn = (wheel: string) => `(SELECT make || ' ' || model || ' (' || uniqueID || ')'
  FROM tire WHERE tire.id = session.${wheel} AND ${inSight('tires')})`

/** Of years of sessions, what nobody asked for would take longer than the answer. */
const columnsOf: Record<CorrelationFactor, string> = {
  isWet: 'isWet',
  setupId: `setupId,
    (SELECT name FROM setup WHERE setup.id = setupId AND ${inSight('setups')}) AS setupName`,
  frontTireId: `frontTireId, ${tireOn('frontTireId')} AS frontTire`,
  rearTireId: `rearTireId, ${tireOn('rearTireId')} AS rearTire`,
  airTemperature: 'airTemperature',
  tirePressure: 'tirePressureIn, tirePressureOut',
}

type Which = { trackId: string; motorcycleId?: string }

export type AnalyticsStore = ReturnType<typeof analyticsStore>

export const analyticsStore = (database: Database) => ({
  /** The tracks that were ridden, archived ones too. */
  trackStats: (owner: Owner) =>
    database
      .prepare<object, TrackStatsRow>(
        `SELECT track.id AS trackId, track.name AS trackName, count(*) AS sessionCount,
           sum(type = 'race') AS raceCount,
           sum(laps) AS totalLaps, min(best) AS personalBest
         FROM (SELECT trackId, type, ${lapCount} AS laps, ${bestLap} AS best
           FROM session WHERE ${inSight('sessions')})
         JOIN track ON track.id = trackId
         GROUP BY trackId ORDER BY trackName`,
      )
      .all(scope(owner)),

  lapProgression: (owner: Owner, { trackId, isWet, motorcycleId }: Which & { isWet?: boolean }) =>
    database
      .prepare<object, LapProgressionPoint>(
        `SELECT ${dayOfRide('session')} AS date, ${bestLap} AS bestLapTime FROM session WHERE ${inSight('sessions')}
           AND trackId = @trackId AND isWet = coalesce(@isWet, isWet)
           AND (@motorcycleId IS NULL OR motorcycleId = @motorcycleId)
           AND ${bestLap} IS NOT NULL
         ORDER BY session.date`,
      )
      .all({
        ...scope(owner),
        trackId,
        isWet: isWet === undefined ? null : Number(isWet),
        motorcycleId: motorcycleId || null,
      }),

  sessionFrequency: (owner: Owner) =>
    database
      .prepare<object, SessionFrequencyPoint>(
        `SELECT CAST(substr(day, 1, 4) AS INTEGER) AS year,
           CAST(substr(day, 6, 2) AS INTEGER) AS month, count(*) AS count
         FROM (SELECT ${dayOfRide('session')} AS day FROM session WHERE ${inSight('sessions')})
         GROUP BY 1, 2 ORDER BY 1, 2`,
      )
      .all(scope(owner)),

  /** Those with a best lap, with what the factor is read from. */
  comparedRides: (owner: Owner, factor: CorrelationFactor, { trackId, motorcycleId }: Which) =>
    database
      .prepare<object, ComparedRide>(
        `SELECT ${bestLap} AS bestLap, isWet, ${columnsOf[factor]}
         FROM session WHERE ${inSight('sessions')} AND trackId = @trackId
           AND (@motorcycleId IS NULL OR motorcycleId = @motorcycleId) AND ${bestLap} IS NOT NULL`,
      )
      .all({ ...scope(owner), trackId, motorcycleId: motorcycleId || null }),
})

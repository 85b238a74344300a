/*
 * Reads sessions from SQLite and turns them into the rows of the analytics routes. The queries
 * share their SQL fragments: inSight limits the sessions to those the owner may see and needs the
 * parameters of scope(owner), while bestLap is the one expression for a lap time wherever it is
 * selected or filtered by. Ids and filters are bound as parameters, and only fragments from the
 * code become part of the SQL text.
 */
import type { Database } from 'better-sqlite3'
import type {
  CorrelationFactor,
  LapProgressionPoint,
  SessionFrequencyPoint,
  TrackStatsRow,
} from '@/contract/analytics'
import { inSight, type Owner, scope } from '../lib/access'
import { bestLap, lapCount } from '../sessions/countLaps'
import { dayOfSession } from '../sessions/dayAtTrack'
import type { TimedSession } from './correlation'

/**
 * Empty if the reader may not see the tire: it may have been moved to a motorcycle that is not
 * shared.
 */
const tireOn = (wheel: string) => `(SELECT make || ' ' || model || ' (' || uniqueID || ')'
  FROM tire WHERE tire.id = session.${wheel} AND ${inSight('tires')})`

/**
 * Only the column of the requested factor is read, because reading all of them for years of
 * sessions is slow.
 */
const columnsOf: Record<CorrelationFactor, string> = {
  isWet: 'isWet',
  setupId: `setupId,
    (SELECT name FROM setup WHERE setup.id = setupId AND ${inSight('setups')}) AS setupName`,
  frontTireId: `frontTireId, ${tireOn('frontTireId')} AS frontTire`,
  rearTireId: `rearTireId, ${tireOn('rearTireId')} AS rearTire`,
  airTemperature: 'airTemperature',
  tirePressure: 'tirePressureIn, tirePressureOut',
}

/**
 * A missing or empty motorcycleId is bound as NULL, which makes its condition true for every
 * motorcycle.
 */
type Which = { trackId: string; motorcycleId?: string }

export type AnalyticsStore = ReturnType<typeof analyticsStore>

/**
 * The methods keep nothing between calls: each prepares its statement anew and returns the rows at
 * once, as better-sqlite3 is synchronous.
 */
export const analyticsStore = (database: Database) => ({
  /** Tracks with at least one session, archived ones included. */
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

  // When isWet is undefined, NULL is bound and coalesce compares the column with itself, so both
  // kinds pass. A boolean becomes 1 or 0 first, because better-sqlite3 does not bind booleans. The
  // order names session.date in full, since a bare date would mean the alias, which holds only the
  // day, and sessions of one day could then change places.
  lapProgression: (owner: Owner, { trackId, isWet, motorcycleId }: Which & { isWet?: boolean }) =>
    database
      .prepare<object, LapProgressionPoint>(
        `SELECT ${dayOfSession('session')} AS date, ${bestLap} AS bestLapTime FROM session WHERE ${inSight('sessions')}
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

  // Year and month are cut from the text of the day and cast to numbers: 2026-05-03 gives 2026 and
  // 5. GROUP BY 1, 2 refers to these two columns. A month without sessions has no row, so a reader
  // who wants a gapless series has to fill it in.
  sessionFrequency: (owner: Owner) =>
    database
      .prepare<object, SessionFrequencyPoint>(
        `SELECT CAST(substr(day, 1, 4) AS INTEGER) AS year,
           CAST(substr(day, 6, 2) AS INTEGER) AS month, count(*) AS count
         FROM (SELECT ${dayOfSession('session')} AS day FROM session WHERE ${inSight('sessions')})
         GROUP BY 1, 2 ORDER BY 1, 2`,
      )
      .all(scope(owner)),

  /** Sessions with a best lap, and the value of the factor. */
  timedSessions: (owner: Owner, factor: CorrelationFactor, { trackId, motorcycleId }: Which) =>
    database
      .prepare<object, TimedSession>(
        `SELECT ${bestLap} AS bestLap, isWet, ${columnsOf[factor]}
         FROM session WHERE ${inSight('sessions')} AND trackId = @trackId
           AND (@motorcycleId IS NULL OR motorcycleId = @motorcycleId) AND ${bestLap} IS NOT NULL`,
      )
      .all({ ...scope(owner), trackId, motorcycleId: motorcycleId || null }),
})

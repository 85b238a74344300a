import type { Database } from 'better-sqlite3'
import type { LapProgressionPoint, TrackStatsRow } from '@/contract/analytics'
import { inSight, type Owner, scope } from '../lib/access'
import { bestLap, lapCount } from '../sessions/figures'

type Progression = { trackId: string; isWet?: boolean; motorcycleId?: string }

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

  lapProgression: (owner: Owner, { trackId, isWet, motorcycleId }: Progression) =>
    database
      .prepare<object, LapProgressionPoint>(
        `SELECT date, ${bestLap} AS bestLapTime FROM session WHERE ${inSight('sessions')}
           AND trackId = @trackId AND isWet = coalesce(@isWet, isWet)
           AND (@motorcycleId IS NULL OR motorcycleId = @motorcycleId)
           AND ${bestLap} IS NOT NULL
         ORDER BY date`,
      )
      .all({
        ...scope(owner),
        trackId,
        isWet: isWet === undefined ? null : Number(isWet),
        motorcycleId: motorcycleId || null,
      }),
})

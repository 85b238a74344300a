/*
 * Adds up a rider's sessions for the dashboard in a single query, either over all time or for one
 * year.
 */
import type { Database } from 'better-sqlite3'
import type { DashboardStats } from '@/contract/stats'
import { inSight, type Owner, scope } from '../lib/access'
import { lapCount } from '../sessions/countLaps'
import { dayOfSession } from '../sessions/dayAtTrack'

type Totals = Omit<DashboardStats, 'totalDistance' | 'distanceUnit'> & { kilometres: number }

export type StatsStore = ReturnType<typeof statsStore>

/**
 * Laps are counted for each session first, then summed: 10 laps of 5403 m give 54030 / 1000.0 =
 * 54.03 km. Without GROUP BY the query returns one row even for no sessions, so the `!` holds, and
 * `coalesce` turns the null sums into 0.
 */
export const statsStore = (database: Database, clock: () => Date) => ({
  /** Tracks without a length add no kilometres. With `year`, future sessions are not counted. */
  totals: (owner: Owner, year?: string) =>
    database
      .prepare<object, Totals>(
        `SELECT count(DISTINCT trackId) AS totalTracks, count(*) AS totalSessions,
           coalesce(sum(laps), 0) AS totalLaps, coalesce(sum(type = 'race'), 0) AS totalRaces,
           coalesce(sum(laps * length), 0) / 1000.0 AS kilometres
         FROM (SELECT trackId, type, ${lapCount} AS laps FROM session WHERE ${inSight('sessions')}
           AND (@year IS NULL OR date <= @now AND substr(${dayOfSession('session')}, 1, 4) = @year))
         JOIN track ON track.id = trackId`,
      )
      .get({ ...scope(owner), year: year ?? null, now: clock().toISOString() })!,
})

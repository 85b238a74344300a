import type { Envelope } from './api'

/** The rider's totals at one track. */
export type TrackStatsRow = {
  trackId: string
  trackName: string
  sessionCount: number
  raceCount: number
  totalLaps: number
  /** Milliseconds; null without a timed lap. */
  personalBest: number | null
}

/** The best lap of one session, in milliseconds. */
export type LapProgressionPoint = { date: string; bestLapTime: number }

export type AnalyticsApi = {
  'GET /analytics/track-stats': { reply: Envelope<TrackStatsRow[]> }
  /** Oldest first. */
  'GET /analytics/lap-progression': {
    query: { trackId: string; filterWet?: 'true' | 'false'; motorcycleId?: string }
    reply: Envelope<LapProgressionPoint[]>
  }
}

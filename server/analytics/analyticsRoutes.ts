/*
 * Maps the analytics requests to queries of the store, passing on the rider they are read for.
 * Query values arrive as text and get their defaults here, and the correlation route alone works
 * on the rows further, by handing them to correlate.
 */
import type { AnalyticsApi } from '@/contract/analytics'
import { type Handlers, ok } from '../lib/routes'
import type { AnalyticsStore } from './analyticsStore'
import { correlate, isFactor } from './correlation'

/**
 * Without filterWet the lookup of an empty text gives undefined, which keeps both wet and dry
 * sessions.
 */
const wetFilter: Record<string, boolean | undefined> = { true: true, false: false }

export const analyticsRoutes = (analytics: AnalyticsStore): Handlers<AnalyticsApi> => ({
  'GET /analytics/track-stats': { run: ({ rider }) => ok(analytics.trackStats(rider)) },
  'GET /analytics/lap-progression': {
    run: ({ rider, query: { trackId = '', filterWet = '', motorcycleId } }) =>
      ok(analytics.lapProgression(rider, { trackId, motorcycleId, isWet: wetFilter[filterWet] })),
  },
  'GET /analytics/session-frequency': { run: ({ rider }) => ok(analytics.sessionFrequency(rider)) },
  'GET /analytics/correlation': {
    run({ rider, query: { trackId = '', groupBy = '', motorcycleId } }) {
      const which = { trackId, motorcycleId }
      // The store puts the columns of the factor into its SQL, so an unknown name must not get
      // there. It yields no sessions, and correlate answers with its message.
      const sessions = isFactor(groupBy) ? analytics.timedSessions(rider, groupBy, which) : []
      return ok(correlate(groupBy, sessions))
    },
  },
})

import type { AnalyticsApi } from '@/contract/analytics'
import { type Handlers, ok } from '../lib/routes'
import type { AnalyticsStore } from './analyticsStore'

const wetFilter: Record<string, boolean | undefined> = { true: true, false: false }

export const analyticsRoutes = (analytics: AnalyticsStore): Handlers<AnalyticsApi> => ({
  'GET /analytics/track-stats': { run: ({ rider }) => ok(analytics.trackStats(rider)) },
  'GET /analytics/lap-progression': {
    run: ({ rider, query: { trackId = '', filterWet = '', motorcycleId } }) =>
      ok(analytics.lapProgression(rider, { trackId, motorcycleId, isWet: wetFilter[filterWet] })),
  },
})

import { z } from 'zod'
import type { AdminAnalyticsApi, TimeRange } from '@/contract/admin'
import type { Handlers } from '../lib/routes'
import type { AdminAnalyticsStore } from './adminAnalyticsStore'

const ranges = ['week', 'month', 'quarter', 'year', 'all'] satisfies TimeRange[]
const timeRange = z.enum(ranges).catch('month')

export const adminAnalyticsRoutes = (
  analytics: AdminAnalyticsStore,
): Handlers<AdminAnalyticsApi> => ({
  'GET /admin/analytics/users': {
    role: 'ADMIN',
    run: ({ query }) => analytics.users(timeRange.parse(query.timeRange)),
  },
  'GET /admin/analytics/usage': {
    role: 'ADMIN',
    run: ({ query }) => analytics.usage(timeRange.parse(query.timeRange)),
  },
})

/*
 * Serves the user and usage figures to administrators by handing the requested time range to the
 * store.
 */
import { z } from 'zod'
import { type AdminAnalyticsApi, timeRanges } from '@/contract/admin'
import type { Handlers } from '../lib/routes'
import type { AdminAnalyticsStore } from './adminAnalyticsStore'

/**
 * A missing or unknown range becomes 'month' instead of an error.
 */
const timeRange = z.enum(timeRanges).catch('month')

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

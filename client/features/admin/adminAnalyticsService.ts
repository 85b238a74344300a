/*
 * Reads the two sets of analytics figures and joins them into one state for the page. The time
 * range is part of both query keys, so a late answer for an older range lands under its own key
 * and cannot overwrite the current one.
 */
import { useQuery } from '@tanstack/react-query'
import { accepted, call } from '@/client/api/call'
import { combineQueries } from '@/client/ui/loading/queryState'
import type { TimeRange } from '@/contract/admin'
import { adminKeys } from './adminKeys'
import { usePreviousData } from './usePreviousData'

const failure = 'Failed to fetch analytics data'

export const adminAnalyticsService = {
  users: async (timeRange: TimeRange) =>
    accepted(await call('GET /admin/analytics/users', { query: { timeRange } }), failure),

  usage: async (timeRange: TimeRange) =>
    accepted(await call('GET /admin/analytics/usage', { query: { timeRange } }), failure),
}

/** Requests the account figures first, and the usage figures only if that succeeds. */
export function useAdminAnalytics(range: TimeRange) {
  // With gcTime 0 a range is dropped from the cache once nothing uses it.
  const users = useQuery({
    queryKey: adminKeys.analytics('users', range),
    queryFn: () => adminAnalyticsService.users(range),
    gcTime: 0,
  })
  const usage = useQuery({
    queryKey: adminKeys.analytics('usage', range),
    queryFn: () => adminAnalyticsService.usage(range),
    enabled: users.isSuccess,
    gcTime: 0,
  })
  // A disabled query stays pending, so usage counts as awaited only after users succeeded. If
  // users fails, isAwaited turns false and the error can be shown instead of endless loading.
  return {
    reads: combineQueries(usePreviousData(users), usePreviousData(usage)),
    /** Whether figures for this period are still loading. */
    isAwaited: users.isPending || (users.isSuccess && usage.isPending),
  }
}

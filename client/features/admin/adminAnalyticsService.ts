import { useQuery } from '@tanstack/react-query'
import { accepted, call } from '@/client/api/call'
import { together } from '@/client/ui/loading/reading'
import type { TimeRange } from '@/contract/admin'
import { adminKeys } from './adminKeys'
import { useKept } from './useKept'

const failure = 'Failed to fetch analytics data'

export const adminAnalyticsService = {
  users: async (timeRange: TimeRange) =>
    accepted(await call('GET /admin/analytics/users', { query: { timeRange } }), failure),

  usage: async (timeRange: TimeRange) =>
    accepted(await call('GET /admin/analytics/usage', { query: { timeRange } }), failure),
}

/** Accounts first, then what they do; without the first the second isn't asked for. */
export function useAdminAnalytics(range: TimeRange) {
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
  return {
    reads: together(useKept(users), useKept(usage)),
    /** Whether the figures of this range are still to come. */
    isAwaited: users.isPending || (users.isSuccess && usage.isPending),
  }
}

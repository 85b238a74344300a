/*
 * Requests season statistics, next events and oil services, and wraps each request in a query
 * hook. The hooks add the cache key, so components that ask the same question share one result.
 */
import { useQuery } from '@tanstack/react-query'
import { accepted, call, dataOf } from '@/client/api/call'
import { withDates } from '@/client/features/events/eventDays'
import { today } from '@/client/ui/formats/calendarDay'
import type { NextEvent } from '@/contract/stats'
import { dashboardKeys } from './dashboardKeys'
import { nextEventsFrom } from './dashboardReads'

export const dashboardStatsService = {
  fetchDashboardStats: async (query: { year?: number }) =>
    accepted(await call('GET /stats/dashboard', { query }), 'Failed to fetch dashboard stats')
      .stats,
  fetchNextEvents: async (day: string): Promise<NextEvent[]> => {
    const reply = await call('GET /stats/next-events', { query: nextEventsFrom(day) })
    return dataOf(reply, 'Failed to fetch events').map(withDates)
  },
  fetchOilServices: async () =>
    dataOf(await call('GET /stats/oil-services'), 'Failed to fetch oil services'),
}

/** Without a year, the statistics cover all time. */
export const useDashboardStats = (season: { year?: number } = {}) =>
  useQuery({
    queryKey: dashboardKeys.stats(season.year),
    queryFn: () => dashboardStatsService.fetchDashboardStats(season),
  })

export function useNextEvents() {
  // Read once per render, so that the cache key and the request name the same day even around
  // midnight.
  const day = today()
  return useQuery({
    queryKey: dashboardKeys.nextEvents(day),
    queryFn: () => dashboardStatsService.fetchNextEvents(day),
  })
}

/**
 * The options are spread last. With `refetchOnMount: false`, a component that mounts later uses
 * the cached result without a new request.
 */
export const useOilServices = (options?: { refetchOnMount: boolean }) =>
  useQuery({
    queryKey: dashboardKeys.oilServices(),
    queryFn: dashboardStatsService.fetchOilServices,
    ...options,
  })

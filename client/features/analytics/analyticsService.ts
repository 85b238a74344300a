/*
 * Fetches the analytics figures and wraps each request in a query hook for components. The hooks
 * take the selection, derive the cache key from it and pass it to the matching fetch function,
 * which builds the request and unwraps the response. Where a selection can be incomplete, the hook
 * holds the request back. Optional filters are left out of a request and not sent empty.
 */
import { useQuery } from '@tanstack/react-query'
import { call, dataOf, Refused } from '@/client/api/call'
import type { CorrelationFactor, CostFilter } from '@/contract/analytics'
import { analyticsKeys, type TrackCondition } from './analyticsKeys'

export const analyticsService = {
  fetchTrackStats: async () =>
    dataOf(await call('GET /analytics/track-stats'), 'Failed to fetch track statistics'),
  // `isWet` has three states: true and false filter the sessions, undefined sends no filter.
  fetchLapProgression: async (trackId: string, isWet?: boolean, motorcycleId?: string) => {
    // The comparison with undefined matters: a plain truth test would drop the filter for dry
    // sessions too. With "dry", `filterWet` is sent as the text "false". An empty motorcycleId
    // adds no key.
    const query = {
      trackId,
      ...(isWet !== undefined && { filterWet: isWet ? ('true' as const) : ('false' as const) }),
      ...(motorcycleId && { motorcycleId }),
    }
    return dataOf(
      await call('GET /analytics/lap-progression', { query }),
      'Failed to fetch lap progression data',
    )
  },
  fetchSessionFrequency: async () =>
    dataOf(
      await call('GET /analytics/session-frequency'),
      'Failed to fetch session frequency data',
    ),
  // The track comes first here, while useCorrelation and the cache key start with the motorcycle.
  // Both ids are strings, so the compiler would not notice a swap.
  fetchCorrelation: async (trackId: string, groupBy: CorrelationFactor, motorcycleId?: string) => {
    const query = { trackId, groupBy, ...(motorcycleId && { motorcycleId }) }
    return dataOf(
      await call('GET /analytics/correlation', { query }),
      'Failed to fetch correlation data',
    )
  },
  fetchSparePartsCost: async (query: CostFilter = {}) =>
    dataOf(
      await call('GET /analytics/spare-parts-cost', { query }),
      'Failed to fetch spare parts cost summary',
    ),
  fetchMaintenanceCosts: async (query: CostFilter = {}) =>
    dataOf(
      await call('GET /analytics/maintenance-costs', { query }),
      'Failed to fetch maintenance cost summary',
    ),
  fetchInventory: async () =>
    dataOf(
      await call('GET /analytics/spare-parts-inventory'),
      'Failed to fetch inventory overview',
    ),
  fetchMostUsedParts: async (limit: number) =>
    dataOf(
      await call('GET /analytics/spare-parts-most-used', { query: { limit } }),
      'Failed to fetch most used parts',
    ),
}

export const useTrackStats = () =>
  useQuery({ queryKey: analyticsKeys.trackStats(), queryFn: analyticsService.fetchTrackStats })

/**
 * Translates the selected condition to the `isWet` argument; "all" has to be undefined, not false,
 * or it would show dry sessions only.
 */
const wetFilter = { all: undefined, dry: false, wet: true }

/** The best lap of each session at a track, oldest first. */
export const useLapProgression = (trackId: string, condition: TrackCondition, motorcycleId = '') =>
  useQuery({
    queryKey: analyticsKeys.lapProgression(trackId, condition, motorcycleId),
    // The empty default for the motorcycle reaches the fetch function, which then leaves the
    // parameter out, so laps of all motorcycles are requested.
    queryFn: () =>
      analyticsService.fetchLapProgression(trackId, wetFilter[condition], motorcycleId),
    enabled: trackId !== '',
  })

/** No retry after 403: it would be refused again. */
const isForbidden = (error: Error) => error instanceof Refused && error.status === 403

export const useSessionFrequency = () =>
  useQuery({
    queryKey: analyticsKeys.sessionFrequency(),
    queryFn: analyticsService.fetchSessionFrequency,
    // The count starts at 0 for the first failure, so counts 0, 1 and 2 allow three retries, four
    // requests in total. A 403 ends this at once and the error is shown without delay.
    retry: (count, error) => count < 3 && !isForbidden(error),
  })

/** Average lap times by factor. Not requested until both ids are set. */
export const useCorrelation = (motorcycleId: string, trackId: string, factor: CorrelationFactor) =>
  useQuery({
    queryKey: analyticsKeys.correlation(motorcycleId, trackId, factor),
    // Note the changed order of the arguments compared with the hook's own.
    queryFn: () => analyticsService.fetchCorrelation(trackId, factor, motorcycleId),
    enabled: motorcycleId !== '' && trackId !== '',
  })

export const useSparePartsCost = (filter: CostFilter) =>
  useQuery({
    queryKey: analyticsKeys.sparePartsCost(filter),
    // The arrow function is needed: passed directly, the fetch function would receive the query's
    // context object as its filter.
    queryFn: () => analyticsService.fetchSparePartsCost(filter),
  })

export const useMaintenanceCosts = (filter: CostFilter) =>
  useQuery({
    queryKey: analyticsKeys.maintenanceCosts(filter),
    queryFn: () => analyticsService.fetchMaintenanceCosts(filter),
  })

/**
 * The fetch function takes no arguments, so it can be passed without a wrapper.
 */
export const useInventoryOverview = () =>
  useQuery({ queryKey: analyticsKeys.inventory(), queryFn: analyticsService.fetchInventory })

export const useMostUsedParts = (limit: number) =>
  useQuery({
    queryKey: analyticsKeys.mostUsedParts(limit),
    // The limit is part of the key as well, so lists of different lengths are cached separately.
    queryFn: () => analyticsService.fetchMostUsedParts(limit),
  })

import { useQuery } from '@tanstack/react-query'
import { call, dataOf } from '@/client/api/call'
import { analyticsKeys, type TrackCondition } from './analyticsKeys'

export const analyticsService = {
  fetchTrackStats: async () =>
    dataOf(await call('GET /analytics/track-stats'), 'Failed to fetch track statistics'),
  fetchLapProgression: async (trackId: string, isWet?: boolean, motorcycleId?: string) => {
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
}

export const useTrackStats = () =>
  useQuery({ queryKey: analyticsKeys.trackStats(), queryFn: analyticsService.fetchTrackStats })

const wetFilter = { all: undefined, dry: false, wet: true }

/** The best laps of the sessions at a track, oldest first. */
export const useLapProgression = (trackId: string, condition: TrackCondition, motorcycleId = '') =>
  useQuery({
    queryKey: analyticsKeys.lapProgression(trackId, condition, motorcycleId),
    queryFn: () =>
      analyticsService.fetchLapProgression(trackId, wetFilter[condition], motorcycleId),
    enabled: trackId !== '',
  })

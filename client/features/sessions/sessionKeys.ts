/**
 * Builds the React Query keys of sessions from common prefixes, so invalidating a short key
 * reaches the longer ones that start with it: `lapTimes('a')` is `['sessions', 'detail', 'a',
 * 'lapTimes']`.
 */
const list = (filter: object) => [...sessionQueryKeys.lists(), filter] as const

export const sessionQueryKeys = {
  all: ['sessions'] as const,
  lists: () => [...sessionQueryKeys.all, 'list'] as const,
  list: (filters: string) => list({ filters }),
  byTrack: (trackId: string) => list({ trackId }),
  byMotorcycle: (motorcycleId: string) => list({ motorcycleId }),
  byEvent: (eventId: string) => list({ eventId }),
  // Not below `lists()`; only invalidating `all` reaches both.
  byTrackAndMotorcycle: (trackId: string, motorcycleId: string) =>
    [...sessionQueryKeys.all, 'track', trackId, 'motorcycle', motorcycleId] as const,
  details: () => [...sessionQueryKeys.all, 'detail'] as const,
  detail: (id: string) => [...sessionQueryKeys.details(), id] as const,
  lapTimes: (id: string) => [...sessionQueryKeys.detail(id), 'lapTimes'] as const,
  // Outside `all`, so shared sessions must be invalidated separately.
  allShared: () => ['sharedSessions'] as const,
  shared: (id: string) => ['sharedSession', id] as const,
}

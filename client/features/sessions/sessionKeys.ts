const list = (filter: object) => [...sessionQueryKeys.lists(), filter] as const

export const sessionQueryKeys = {
  all: ['sessions'] as const,
  lists: () => [...sessionQueryKeys.all, 'list'] as const,
  list: (filters: string) => list({ filters }),
  byTrack: (trackId: string) => list({ trackId }),
  byTrackAndMotorcycle: (trackId: string, motorcycleId: string) =>
    [...sessionQueryKeys.all, 'track', trackId, 'motorcycle', motorcycleId] as const,
  details: () => [...sessionQueryKeys.all, 'detail'] as const,
  detail: (id: string) => [...sessionQueryKeys.details(), id] as const,
}

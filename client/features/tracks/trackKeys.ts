/**
 * Part of the cache key: each combination of filters has its own entry.
 */
export type TrackFilter = { includeArchived?: boolean; location?: string; country?: string }

/**
 * Builds the cache keys of the tracks feature from shared prefixes. React Query matches keys by
 * prefix, so invalidating a shorter key also reaches the longer ones built on it. For example,
 * detail('7') is ['tracks', 'detail', '7'] and falls under both details() and all, but not under
 * lists().
 */
export const trackQueryKeys = {
  all: ['tracks'] as const,
  lists: () => [...trackQueryKeys.all, 'list'] as const,
  list: (filter: TrackFilter) => [...trackQueryKeys.lists(), filter] as const,
  details: () => [...trackQueryKeys.all, 'detail'] as const,
  detail: (id: string) => [...trackQueryKeys.details(), id] as const,
  official: () => [...trackQueryKeys.all, 'official'] as const,
}

/**
 * Official tracks, as offered in dialogs. Not reference data, because administrators add tracks.
 */
export const circuitListKey = ['officialTracks'] as const

export const cornerNotesQueryKeys = {
  all: ['cornerNotes'] as const,
  byTrack: (trackId: string) => [...cornerNotesQueryKeys.all, trackId] as const,
  // Lies under byTrack, so invalidating the notes of a track covers its print data too.
  printData: (trackId: string) => [...cornerNotesQueryKeys.byTrack(trackId), 'print'] as const,
}

/**
 * These keys share no prefix, so each has to be invalidated on its own.
 */
export const trackGeometryKeys = {
  corners: (trackId: string) => ['cornerGeometry', trackId] as const,
  cornerSuggestions: (trackId: string) => ['cornerSuggestions', trackId] as const,
  /** The rider's own sector lines. */
  sectorOverride: (trackId: string) => ['sectorOverride', trackId] as const,
}

/**
 * The key of circuits does not begin with all, so invalidating all leaves that list untouched.
 */
export const adminTrackQueryKeys = {
  all: ['admin', 'tracks'] as const,
  official: () => [...adminTrackQueryKeys.all, 'list'] as const,
  userCreated: () => [...adminTrackQueryKeys.all, 'user-created'] as const,
  detail: (id: string) => [...adminTrackQueryKeys.all, 'detail', id] as const,
  /** Official tracks for administrators, cached separately from the riders' list. */
  circuits: () => ['fim', 'tracks'] as const,
}

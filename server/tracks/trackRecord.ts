import type { AdminTrackDraft } from '@/contract/adminTracks'
import type { Track } from '@/contract/tracks'

export type TrackRow = Omit<Track, 'gpsPolyline' | 'sectors' | 'isArchived' | 'isRemote'> & {
  gpsPolyline: string | null
  sectors: string | null
  isArchived: 0 | 1
  isRemote: 0 | 1
}

/** What an import takes over from the official track. */
export const copiedColumns = `sourceId, name, location, length, imageUrl, country, layout, latitude,
  longitude, startFinishLat1, startFinishLng1, startFinishLat2, startFinishLng2, trackDirection,
  gpsPolyline, sectors, description`

/**
 * Tracks as `@readerId` reads them, with the corner notes of `@notedById`: the reader's own, or
 * those of the rider he works for.
 */
export const readTracks = `
  SELECT track.id, ${copiedColumns}, isArchived, createdAt, updatedAt, numberOfCorners, cornerNoteType,
    track.ownerId IS NOT NULL AND track.ownerId <> @readerId AS isRemote
  FROM track LEFT JOIN cornerNoteSet ON trackId = track.id AND cornerNoteSet.ownerId = @notedById`

export const toTrack = ({ gpsPolyline, sectors, ...row }: TrackRow): Track => ({
  ...row,
  gpsPolyline: JSON.parse(gpsPolyline ?? '[]'),
  sectors: JSON.parse(sectors ?? '[]'),
  isArchived: row.isArchived === 1,
  isRemote: row.isRemote === 1,
})

const toJson = (list?: unknown[]) => (list?.length ? JSON.stringify(list) : null)

/** Geometry that is left out of a draft is removed from the track. */
export const toColumns = ({ gpsPolyline, sectors, ...draft }: AdminTrackDraft) => ({
  startFinishLat1: null,
  startFinishLng1: null,
  startFinishLat2: null,
  startFinishLng2: null,
  ...draft,
  gpsPolyline: toJson(gpsPolyline),
  sectors: toJson(sectors),
})

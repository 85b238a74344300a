import type { AdminTrackDraft } from '@/contract/adminTracks'
import { isDeepStrictEqual } from 'node:util'
import type { StartFinishLine, Track, TrackDraft } from '@/contract/tracks'
import { Refusal } from '../lib/refusal'
import { texts } from './texts'
import { trackDraft } from './trackFields'

export type TrackRow = Omit<Track, 'gpsPolyline' | 'sectors' | 'isArchived' | 'isRemote'> & {
  gpsPolyline: string | null
  sectors: string | null
  isArchived: 0 | 1
  isRemote: 0 | 1
}

export const trackColumns = trackDraft.keyof().options

/** What an import takes over from the official track. */
export const copiedColumns = ['sourceId', ...trackColumns, 'description'] as const

/** Half of a place or of a line, with another half of somebody else, would be anywhere. */
const together: (readonly (keyof TrackDraft)[])[] = [
  ['latitude', 'longitude'],
  ['startFinishLat1', 'startFinishLng1', 'startFinishLat2', 'startFinishLng2'],
]

/** The columns that a rider's changes make his own. */
export function ownColumns(changes: Partial<TrackDraft>, track: Track) {
  const changed = trackColumns.filter(
    (column) => changes[column] !== undefined && !isDeepStrictEqual(changes[column], track[column]),
  )
  return [
    ...changed,
    ...together.filter((group) => group.some((column) => changed.includes(column))).flat(),
  ]
}

/** For an update: `track` follows `official` in all that its rider has not changed himself, or emptied. */
export const following = copiedColumns
  .map(
    (
      column,
    ) => `${column} = coalesce(iif(track.ownColumns LIKE '%"${column}"%', track.${column}, NULL),
      official.${column}, track.${column})`,
  )
  .join()

/**
 * Tracks as `@readerId` reads them, with the corner notes of `@notedById`: the reader's own, or
 * those of the rider he works for.
 */
export const readTracks = `
  SELECT track.id, ${copiedColumns.join()}, isArchived, createdAt, updatedAt, numberOfCorners, cornerNoteType,
    track.ownerId IS NOT NULL AND track.ownerId <> @readerId AS isRemote
  FROM track LEFT JOIN cornerNoteSet ON trackId = track.id AND cornerNoteSet.ownerId = @notedById`

export const toTrack = ({ gpsPolyline, sectors, ...row }: TrackRow): Track => ({
  ...row,
  gpsPolyline: JSON.parse(gpsPolyline ?? '[]'),
  sectors: JSON.parse(sectors ?? '[]'),
  isArchived: row.isArchived === 1,
  isRemote: row.isRemote === 1,
})

/** The changes as the columns keep them; an empty list is none. A line that would lose an end is refused. */
export function toColumns(changes: AdminTrackDraft, track?: Track) {
  if (!isWhole({ ...track, ...changes })) throw new Refusal(400, texts.finishLineNeedsBothEnds)
  const { gpsPolyline, sectors } = changes
  return {
    ...changes,
    gpsPolyline: gpsPolyline?.length === 0 ? null : gpsPolyline,
    sectors: sectors?.length === 0 ? null : sectors,
  }
}

const isWhole = (line: Partial<StartFinishLine>) => {
  const { startFinishLat1, startFinishLng1, startFinishLat2, startFinishLng2 } = line
  const ends = [startFinishLat1, startFinishLng1, startFinishLat2, startFinishLng2]
  return new Set(ends.map((end) => end === null || end === undefined)).size === 1
}

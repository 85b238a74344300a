import type { AdminTrackDraft } from '@/contract/adminTracks'
import {
  type DrawnTrack,
  mostOutlinePoints,
  type StartFinishLine,
  type Track,
} from '@/contract/tracks'
import { Refusal } from '../lib/refusal'
import { texts } from './texts'
import { trackDraft } from './trackFields'

export type TrackRow = Omit<Track, 'sectors' | 'isArchived' | 'isRemote'> & {
  sectors: string | null
  isArchived: 0 | 1
  isRemote: 0 | 1
}
export type DrawnRow = TrackRow & { gpsPolyline: string | null }

export const drawnColumns = [
  'startFinishLat1',
  'startFinishLng1',
  'startFinishLat2',
  'startFinishLng2',
  'trackDirection',
  'gpsPolyline',
  'sectors',
] as const

export const trackColumns = trackDraft.keyof().options

/** What an import takes over from the official track. */
export const copiedColumns = ['sourceId', ...trackColumns, 'description'] as const

/** For an update: what `track` lacks it takes from `official`. */
export const filledUp = (columns: readonly string[]) =>
  columns.map((column) => `${column} = coalesce(track.${column}, official.${column})`).join()

/**
 * Tracks as `@readerId` reads them, with the corner notes of `@notedById`: the reader's own, or
 * those of the rider he works for.
 */
export const readTracks = `
  SELECT track.id, ${copiedColumns.filter((column) => column !== 'gpsPolyline').join()},
    coalesce(json_array_length(gpsPolyline), 0) AS outlinePoints,
    isArchived, createdAt, updatedAt, numberOfCorners, cornerNoteType,
    track.ownerId IS NOT NULL AND track.ownerId <> @readerId AS isRemote
  FROM track LEFT JOIN cornerNoteSet ON trackId = track.id AND cornerNoteSet.ownerId = @notedById`

/** The same with their outlines. */
export const readDrawn = readTracks.replace('SELECT ', 'SELECT gpsPolyline, ')

export const toTrack = ({ sectors, ...row }: TrackRow): Track => ({
  ...row,
  sectors: JSON.parse(sectors ?? '[]'),
  isArchived: row.isArchived === 1,
  isRemote: row.isRemote === 1,
})

export const toDrawn = ({ gpsPolyline, ...row }: DrawnRow): DrawnTrack => ({
  ...toTrack(row),
  gpsPolyline: JSON.parse(gpsPolyline ?? '[]'),
})

/** No more points than a map shows, evenly chosen, with the first and the last. */
function thinned(outline: [number, number][]) {
  const placeOf = (index: number) =>
    Math.floor((index * (mostOutlinePoints - 1)) / (outline.length - 1))
  return outline.filter((_, index) => index === 0 || placeOf(index) > placeOf(index - 1))
}

/** The changes as the columns keep them; an empty list is none. A line that would lose an end is refused. */
export function toColumns(changes: AdminTrackDraft, track?: Track) {
  if (!isWhole({ ...track, ...changes })) throw new Refusal(400, texts.finishLineNeedsBothEnds)
  const { gpsPolyline, sectors } = changes
  return {
    ...changes,
    gpsPolyline: gpsPolyline?.length === 0 ? null : gpsPolyline && thinned(gpsPolyline),
    sectors: sectors?.length === 0 ? null : sectors,
  }
}

const isWhole = (line: Partial<StartFinishLine>) => {
  const { startFinishLat1, startFinishLng1, startFinishLat2, startFinishLng2 } = line
  const ends = [startFinishLat1, startFinishLng1, startFinishLat2, startFinishLng2]
  return new Set(ends.map((end) => end === null || end === undefined)).size === 1
}

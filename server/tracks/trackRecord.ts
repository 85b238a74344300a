import type { AdminTrackDraft } from '@/contract/adminTracks'
import { isDeepStrictEqual } from 'node:util'
import {
  type StartFinishLine,
  type Track,
  type TrackDraft,
  type DrawnTrack,
  mostOutlinePoints,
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

export const trackColumns = trackDraft.keyof().options

/** Columns that are copied when an official track is imported. */
export const copiedColumns = ['sourceId', ...trackColumns, 'description'] as const

/**
 * Members that must be changed together: one half of a coordinate or line combined with the other
 * half of an older value would point anywhere.
 */
const together: (readonly (keyof TrackDraft)[])[] = [
  ['latitude', 'longitude'],
  ['startFinishLat1', 'startFinishLng1', 'startFinishLat2', 'startFinishLng2'],
]

/** The columns that a rider's changes cover, and that no longer follow the official track. */
export function ownColumns(changes: Partial<TrackDraft>, track: DrawnTrack) {
  const changed = trackColumns.filter(
    (column) => changes[column] !== undefined && !isDeepStrictEqual(changes[column], track[column]),
  )
  return [
    ...changed,
    ...together.filter((group) => group.some((column) => changed.includes(column))).flat(),
  ]
}

/**
 * SQL for an UPDATE: copies the values of `official` into `track`, except for columns that the
 * rider has changed or cleared.
 */
export const following = copiedColumns
  .map(
    (
      column,
    ) => `${column} = coalesce(iif(track.ownColumns LIKE '%"${column}"%', track.${column}, NULL),
      official.${column}, track.${column})`,
  )
  .join()

/**
 * SQL for tracks as seen by `@readerId`, with the corner notes of `@notedById`: the reader, or the
 * rider whom a mechanic works for.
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

/**
 * Converts changes to columns; an empty list is stored as NULL. Refuses a start/finish line with
 * only one end.
 */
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

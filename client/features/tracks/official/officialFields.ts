/*
 * Converts a stored track into the text fields of the form and back into a draft for saving, with
 * validation in between. toFields fills the form, withImported and renumbered produce changed
 * copies while it is edited, and toDraft reads the texts into numbers again. Run mistakesIn before
 * toDraft, which does not check ranges itself.
 */
import { readDecimal } from '@/client/ui/formats/decimalNumber'
import type { AdminTrackDraft } from '@/contract/adminTracks'
import type { DrawnTrack, TrackDirection } from '@/contract/tracks'
import { hasStartFinishLine } from '../trackCompleteness'
import {
  type GeoLine,
  type GeoPoint,
  midpointOf,
  outlineOf,
  type SectorLine,
  startFinishOf,
  toDrawn,
  toSectorLine,
  toStartFinish,
} from '../trackGeometry'
import type { Imported } from './geoJson'

/** Numbers are strings, as typed. */
export type OfficialFields = {
  name: string
  country: string
  /** In metres. */
  length: string
  direction: TrackDirection | ''
  /** Empty if unknown. */
  lat: string
  lng: string
  startFinish?: GeoLine
  sectors: SectorLine[]
  outline: GeoPoint[]
}

export function toFields(track: DrawnTrack): OfficialFields {
  const startFinish = hasStartFinishLine(track) ? startFinishOf(track) : undefined
  const { latitude, longitude } = track
  // Either coordinate being 0 counts as no position, as it does for the start/finish line.
  const stored = latitude && longitude ? { lat: latitude, lng: longitude } : undefined
  // The line wins over the stored position: ends at 49, 16 and 50, 17 give the centre 49.5, 16.5,
  // whatever was stored.
  const centre = startFinish ? midpointOf(startFinish) : stored
  return {
    name: track.name,
    country: track.country ?? '',
    length: String(track.length ?? ''),
    direction: track.trackDirection ?? '',
    ...centreTexts(centre),
    startFinish,
    sectors: track.sectors.map(toSectorLine),
    outline: outlineOf(track),
  }
}

const centreTexts = (centre?: GeoPoint) => ({
  lat: String(centre?.lat ?? ''),
  lng: String(centre?.lng ?? ''),
})

/** Adds a drawn or imported line. If the track has no position yet, it is taken from the line. */
export function withImported(fields: OfficialFields, part: Imported): OfficialFields {
  if ('centre' in part) return { ...fields, ...centreTexts(part.centre) }
  // One filled coordinate is enough to keep both as they are, so a half-typed position is not
  // overwritten. An outline does not set a position.
  if ('outline' in part || fields.lat || fields.lng) return { ...fields, ...part }
  return { ...fields, ...part, ...centreTexts(midpointOf(part.startFinish)) }
}

/** Renumbers the sectors without gaps. */
export const renumbered = (sectors: SectorLine[]) =>
  sectors.map((sector, index) => ({ ...sector, sectorNumber: index + 1 }))

/**
 * Text without a readable number counts as 0 and passes, so an empty field is no mistake. The
 * limit itself is allowed.
 */
const isWithin = (text: string, limit: number) => Math.abs(readDecimal(text) ?? 0) <= limit

/** Validation errors of the number fields. */
export const mistakesIn = ({
  length,
  lat,
  lng,
}: Pick<OfficialFields, 'length' | 'lat' | 'lng'>) => ({
  length: (readDecimal(length) ?? 0) >= 0 ? undefined : 'Length must be a positive number.',
  lat: isWithin(lat, 90) ? undefined : 'Latitude must be between -90 and 90.',
  lng: isWithin(lng, 180) ? undefined : 'Longitude must be between -180 and 180.',
})

/**
 * Lengths are rounded to whole metres, and 0 becomes null: 4082.6 is saved as 4083, 0.4 as null.
 * Coordinates use ?? instead, so a typed 0 survives.
 */
export const toDraft = (fields: OfficialFields): AdminTrackDraft => ({
  name: fields.name,
  country: fields.country || null,
  length: Math.round(readDecimal(fields.length) ?? 0) || null,
  trackDirection: fields.direction || null,
  latitude: readDecimal(fields.lat) ?? null,
  longitude: readDecimal(fields.lng) ?? null,
  ...toStartFinish(fields.startFinish),
  ...toDrawn(fields.outline, fields.sectors),
})

/*
 * Translates between a stored track and the text fields of its form, and validates those fields.
 * toFields fills the form and toDraft turns it back into what is sent, with blank optional fields
 * as null. Both go through the same length text, which is how an unchanged length is recognised.
 * The schema gets its length parser from the caller, so it knows neither the unit nor the stored
 * value.
 */
import { z } from 'zod'
import { readDecimal } from '@/client/ui/formats/decimalNumber'
import { convertDistance, parseDistanceInput } from '@/client/ui/formats/unitFormatters'
import { withProtocol } from '@/client/ui/formats/withProtocol'
import type { DistanceUnit } from '@/contract/settings'
import {
  type DrawnTrack,
  longestTrack,
  type TrackDirection,
  type TrackDraft,
} from '@/contract/tracks'
import {
  type GeoLine,
  type GeoPoint,
  outlineOf,
  type SectorLine,
  startFinishOf,
  toDrawn,
  toSectorLine,
  toStartFinish,
} from '../trackGeometry'

/** Geometry drawn on the map and saved with the track. */
export type TimingGeometry = {
  startFinish?: GeoLine
  /**
   * Empty if no direction is chosen; sent as null.
   */
  direction: TrackDirection | ''
  outline: GeoPoint[]
  sectors: SectorLine[]
}

/** Numbers are strings, as typed. */
export type TrackFields = ReturnType<typeof toFields>

/**
 * Uses ?? rather than ||, so that a latitude of 0 becomes "0" and not an empty field. Without a
 * track all fields are blank.
 */
export const toFields = (track: DrawnTrack | undefined, unit: DistanceUnit) => ({
  name: track?.name ?? '',
  location: track?.location ?? '',
  country: track?.country ?? '',
  length: lengthText(track?.length, unit),
  imageUrl: track?.imageUrl ?? '',
  latitude: String(track?.latitude ?? ''),
  longitude: String(track?.longitude ?? ''),
  geometry: toTimingGeometry(track),
})

const toTimingGeometry = (track: DrawnTrack | undefined): TimingGeometry => ({
  startFinish: track && startFinishOf(track),
  direction: track?.trackDirection ?? '',
  outline: track ? outlineOf(track) : [],
  sectors: track?.sectors.map(toSectorLine) ?? [],
})

/** In metres, or in miles for users with that unit. */
function lengthText(metres: number | null | undefined, unit: DistanceUnit) {
  // An unknown length and 0 both give an empty field.
  if (!metres) return ''
  // Miles are rounded to one decimal: 4200 m become "2.6".
  return unit === 'mi' ? convertDistance(metres / 1000, 'km', 'mi').toFixed(1) : String(metres)
}

/**
 * Parses the length into whole metres. If the text was not changed, the stored length is returned,
 * since the conversion from miles would round it.
 */
export function metresOf(text: string, unit: DistanceUnit, stored?: number | null) {
  const typed = readDecimal(text)
  // Compares the numbers, not the texts, so "2,6" also counts as unchanged when "2.6" was shown.
  if (stored && typed === readDecimal(lengthText(stored, unit))) return stored
  // NaN fails the schema's check for a positive length, so blank or unreadable text doesn't pass
  // as 0 by accident.
  if (typed === undefined || Number.isNaN(typed)) return Number.NaN
  // Miles are parsed to kilometres, hence the factor 1000: 0.5 mi give 0.804672 km and 805 m.
  // Otherwise the text is in metres already.
  return Math.round(unit === 'mi' ? (parseDistanceInput(text, 'mi') ?? 0) * 1000 : typed)
}

/**
 * The stored track is needed for two things: its exact length, and its layout, which has no field
 * in the form and would otherwise be sent as null.
 */
export function toDraft(
  { latitude, longitude, length, imageUrl, country, geometry, ...texts }: TrackFields,
  unit: DistanceUnit,
  track?: DrawnTrack,
): TrackDraft {
  return {
    ...texts,
    length: metresOf(length, unit, track?.length),
    imageUrl: withProtocol(imageUrl) || null,
    country: country || null,
    layout: track?.layout ?? null,
    latitude: readDecimal(latitude) ?? null,
    longitude: readDecimal(longitude) ?? null,
    ...toStartFinish(geometry.startFinish),
    trackDirection: geometry.direction || null,
    ...toDrawn(geometry.outline, geometry.sectors),
  }
}

/**
 * In metres. A lower value was probably typed in kilometres, and would make all computed distances
 * wrong.
 */
const shortest = 100
/**
 * The scheme is added before this check, so an address typed without one is not refused for that.
 */
const safeAddress = z.url({ protocol: /^https$/ })
const isFilled = (text: string) => text.trim() !== ''
/**
 * Blank text counts as 0 and passes, because coordinates are optional. The limits themselves are
 * allowed: 90 passes as a latitude, 90.5 doesn't.
 */
const isWithin = (limit: number) => (text: string) => Math.abs(readDecimal(text) ?? 0) <= limit

type Messages = Record<
  | 'name'
  | 'location'
  | 'length'
  | 'positive'
  | 'tooShort'
  | 'tooLong'
  | 'image'
  | 'latitude'
  | 'longitude',
  string
>

/**
 * A failed refine doesn't stop the next one, so the length conditions are written not to overlap:
 * -5 is reported as not positive but not as too short, and NaN passes the last two checks because
 * its comparisons are false. For blank text the first issue is the one about the missing length.
 */
export const trackSchema = (messages: Messages, metres: (length: string) => number) =>
  z.object({
    name: z.string().refine(isFilled, messages.name),
    location: z.string().refine(isFilled, messages.location),
    country: z.string(),
    length: z
      .string()
      .refine(isFilled, messages.length)
      .refine((text) => metres(text) > 0, messages.positive)
      .refine((text) => !(metres(text) > 0 && metres(text) < shortest), messages.tooShort)
      .refine((text) => !(metres(text) > longestTrack), messages.tooLong),
    imageUrl: z
      .string()
      .refine(
        (text) => !text.trim() || safeAddress.safeParse(withProtocol(text)).success,
        messages.image,
      ),
    latitude: z.string().refine(isWithin(90), messages.latitude),
    longitude: z.string().refine(isWithin(180), messages.longitude),
    geometry: z.custom<TimingGeometry>(), // drawn on the map
  })

/*
 * Checks what is sent about tracks, sectors and corners, and turns failures into worded messages
 * where one is passed. Small schemas for positions, names and lengths are composed into `details`,
 * which both a rider's draft and the changes to official tracks extend. The keys of `trackDraft`
 * also become the column list in `trackRecord.ts`, so adding, renaming or removing a member here
 * changes the SQL that is built there.
 */
import { z } from 'zod'
import { longestAddress, longestLine } from '@/contract/lengths'
import {
  cornerDirections,
  longestCornerName,
  longestTrack,
  mostCorners,
  mostSectors,
  trackDirections,
} from '@/contract/tracks'
import { message } from '../lib/checked'
import { texts } from './texts'

/**
 * The type check and both bounds share one error, so a text and 90.1 lead to the same message.
 */
const latitudeRange = message(texts.latitudeRange)
const longitudeRange = message(texts.longitudeRange)
export const latitude = z.number(latitudeRange).min(-90, latitudeRange).max(90, latitudeRange)
export const longitude = z.number(longitudeRange).min(-180, longitudeRange).max(180, longitudeRange)

/** Unlike riders' tracks, official tracks have no limit for sectors. */
const officialSector = z.object({
  sectorNumber: z.int().min(1),
  lat1: latitude,
  lng1: longitude,
  lat2: latitude,
  lng2: longitude,
  name: z.string().max(100).nullish(),
})

/**
 * Covers three cases: a sector number below 1, one above `mostSectors`, and a list with too many
 * sectors.
 */
const nine = message(texts.sectorNumbers)
export const sector = officialSector.extend({
  sectorNumber: z.int().min(1, nine).max(mostSectors, nine),
})

export const corner = z.object({
  cornerNumber: z
    .int(message(texts.from1To99))
    .min(1, message(texts.from1To99))
    .max(mostCorners, message(texts.from1To99)),
  direction: z.enum(cornerDirections),
  apexLat: latitude,
  apexLng: longitude,
  cornerName: z.string().max(longestCornerName, message(texts.cornerNameTooLong)).nullish(),
})

/**
 * Trims for the check alone: '  ' is refused, but ' Brno GP' is stored with its leading blank.
 */
const isFilled = (text: string) => text.trim() !== ''
const name = z.string().max(longestLine).refine(isFilled, message(texts.trackNameRequired))
const location = z.string().max(longestLine).refine(isFilled, message(texts.locationRequired))
const length = z
  .int(message(texts.lengthAbove0))
  .min(1, message(texts.lengthAbove0))
  .max(longestTrack, message(texts.lengthTooLarge))

/**
 * In a change, an absent member leaves its column as it is, while null clears it.
 */
const details = z.object({
  name,
  imageUrl: z
    .url({ protocol: /^https$/, error: message(texts.imageNeedsHttps) })
    .max(longestAddress)
    .nullish(),
  country: z.string().max(longestLine).nullish(),
  layout: z.string().max(longestLine).nullish(),
  latitude: latitude.nullish(),
  longitude: longitude.nullish(),
  startFinishLat1: latitude.nullish(),
  startFinishLng1: longitude.nullish(),
  startFinishLat2: latitude.nullish(),
  startFinishLng2: longitude.nullish(),
  trackDirection: z.enum(trackDirections).nullish(),
  gpsPolyline: z
    .array(z.tuple([latitude, longitude]))
    .max(20_000)
    .nullish(),
})

/** Identifies a track of the official list. */
export const officialTrack = z.object({ Circuit: name, Location: z.string().max(longestLine) })

/** The number is a sector's only identity, so it must be unique. */
const areNumberedOnce = (sectors: { sectorNumber: number }[]) =>
  new Set(sectors.map(({ sectorNumber }) => sectorNumber)).size === sectors.length
const numberedTwice = message(texts.sectorsNumberedTwice)

/**
 * Name, location and length are required for a new track. A PUT uses the partial form, where they
 * may be absent, but a blank name is still refused.
 */
export const trackDraft = details.extend({
  location,
  length,
  sectors: z.array(sector).max(mostSectors, nine).refine(areNumberedOnce, numberedTwice).nullish(),
})

/** Official tracks can be saved without a length. */
export const adminTrackChanges = details
  .extend({
    location,
    length: length.nullable(),
    sectors: z.array(officialSector).max(99).refine(areNumberedOnce, numberedTwice).nullable(),
  })
  .partial()

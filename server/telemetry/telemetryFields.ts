/*
 * Schemas check what clients send about a recording before it is used. `telemetryDraft` holds the
 * facts a rider enters, and `telemetryUpload` makes them optional and adds the phone's samples,
 * laps, corners and engine channels. `cameraSource` stands apart and checks the data of a camera
 * file, with a cheaper test for its long series. Ranges that a rider can get wrong carry their own
 * message.
 */
import { z } from 'zod'
import { longestNotes } from '@/contract/lengths'
import {
  type CameraGps,
  type CameraImu,
  type CameraOrientation,
  type DisplaySeries,
  type TelemetryMarker,
  telemetrySourceTypes,
} from '@/contract/telemetry'
import { message } from '../lib/checked'
import { sharedTexts } from '../lib/sharedTexts'
import { latitude, longitude } from '../tracks/trackFields'
import { texts } from './texts'

/**
 * Eight hours are 28,800 seconds, so this allows about 13.9 samples a second.
 */
export const mostSamples = 400_000 // eight hours at the sample rate of a phone
const positive = z.number().min(0)
/**
 * One complaint serves a wrong type as well as a value out of range: for humidity, 'x', -1 and 101
 * are refused in the same words. Both limits are themselves allowed.
 */
const range = (least: number, most: number, complaint: string) =>
  z.number(complaint).min(least, complaint).max(most, complaint)
const bar = range(0, 5, message(texts.pressureRange)).nullable()

/**
 * Fields may be null, which stands for no value, but may not be left out here; the upload loosens
 * that with `partial()`.
 */
export const telemetryDraft = z.object({
  setupId: z.uuid().nullable(),
  frontTireId: z.uuid().nullable(),
  rearTireId: z.uuid().nullable(),
  tirePressureFrontIn: bar,
  tirePressureFrontOut: bar,
  tirePressureRearIn: bar,
  tirePressureRearOut: bar,
  isWet: z.boolean(),
  airTemperature: range(-20, 60, message(texts.airTemperatureRange)).nullable(),
  trackTemperature: range(-20, 80, message(texts.trackTemperatureRange)).nullable(),
  humidity: range(0, 100, message(texts.humidityRange)).nullable(),
  notes: z.string().max(longestNotes, message(sharedTexts.notesTooLong)).nullable(),
})

/**
 * The least timestamp is the start of the year 2000 in milliseconds. A time sent in seconds, about
 * 1.78 billion in 2026, falls far below it and is refused. A heart rate that is missing or null
 * becomes null, so later code has one case to handle.
 */
const sample = z.object({
  timestamp: z.number().min(946_684_800_000, message(texts.millisecondsSince1970)).max(4e12),
  lat: latitude,
  lng: longitude,
  speed: positive.max(600),
  heading: z.number().min(0).max(360).optional(),
  lean: z.number().min(-90).max(90).optional(),
  gLateral: z.number().optional(),
  gLongitudinal: z.number().optional(),
  distance: positive.optional(),
  heartRateBpm: positive
    .max(300)
    .nullish()
    .transform((rate) => rate ?? null),
})

/**
 * A sector may be missing or null, since a track can have fewer sectors than the nine that a lap
 * has room for.
 */
const sectorMs = positive.nullish()

/**
 * Times are whole milliseconds from 1 up to 86,400,000, which is 24 hours.
 */
const lap = z.object({
  lapNumber: z.int().min(1).max(5000),
  lapTimeMs: z.int().min(1).max(86_400_000),
  isValid: z.boolean().optional(),
  invalidReason: z.string().max(200).nullish(),
  maxPitchUp: z.number().nullish(),
  avgSatellites: z.number().nullish(),
  sector1Ms: sectorMs,
  sector2Ms: sectorMs,
  sector3Ms: sectorMs,
  sector4Ms: sectorMs,
  sector5Ms: sectorMs,
  sector6Ms: sectorMs,
  sector7Ms: sectorMs,
  sector8Ms: sectorMs,
  sector9Ms: sectorMs,
})

/**
 * A custom check that neither copies nor revisits items, because a series can have a million
 * samples.
 */
const seriesOf = <Item extends { t: number }>(isItem: (item: Partial<Item>) => boolean) =>
  z.custom<Item[]>(
    (value) =>
      Array.isArray(value) &&
      value.every((item) => item && Number.isFinite(item.t) && isItem(item)),
    message(texts.telemetryUnreadable),
  )
/**
 * A missing member is undefined, which is not finite, so it fails here just as a string or NaN
 * does.
 */
const areNumbers = (...values: unknown[]) => values.every((value) => Number.isFinite(value))

const count = z.int().min(0).optional()

/**
 * The file name and size in `metadata` recognise a file that is uploaded again.
 * `recording_started_at` is optional, but without it the video cannot be placed on the clock of
 * the recording. It must be in UTC with a final Z, as `datetime()` refuses offsets by default.
 */
export const cameraSource = z.object({
  sourceType: z.enum(telemetrySourceTypes),
  schemaVersion: z.literal(1),
  gps: seriesOf<CameraGps>(({ lat, lng }) => areNumbers(lat, lng)).optional(),
  imu: seriesOf<CameraImu>(({ ax_ms2, ay_ms2, az_ms2 }) =>
    areNumbers(ax_ms2, ay_ms2, az_ms2),
  ).optional(),
  orientation: seriesOf<CameraOrientation>(
    ({ quaternion }) => Array.isArray(quaternion) && areNumbers(...quaternion),
  ).optional(),
  markers: seriesOf<TelemetryMarker>(({ type }) => type === 'hilight' || type === 'lap').optional(),
  displayDownsampled: z.custom<DisplaySeries>().optional(),
  summaryStats: z.object({
    duration_ms: positive,
    samplesCount: z
      .object({ gps: count, imu: count, orientation: count, markers: count })
      .optional(),
    maxSpeed_kmh: positive.optional(),
    maxGLongAccel: positive.optional(),
  }),
  metadata: z.object({
    device: z.string().max(200),
    original_filename: z.string().max(500),
    original_size_bytes: z.int().min(0),
    recording_started_at: z.iso.datetime().optional(),
    parser: z.object({ name: z.string().max(100), version: z.string().max(20) }),
    notes: z.string().max(longestNotes).optional(),
  }),
  parserVersion: z.string().max(20).optional(),
})

const corner = z.object({
  cornerNum: z.int().min(1).max(99),
  apexLat: latitude,
  apexLng: longitude,
})

/**
 * Pairs of a time and the value measured then; an entry with more or fewer than two numbers is
 * refused.
 */
const channel = z.array(z.tuple([z.number(), z.number()])).max(mostSamples)

/**
 * A recording can be sent without a track, and without laps if the phone did not time any.
 */
export const telemetryUpload = telemetryDraft.partial().extend({
  trackId: z.uuid().nullish(),
  device: z.object({ nickname: z.string().max(100) }).nullish(),
  avgSatelliteCount: positive.nullish(),
  minSatellites: z.int().min(0).nullish(),
  gps3dFixPercent: positive.max(100).nullish(),
  avgHdop: positive.nullish(),
  fusedTrajectory: z.array(sample),
  laps: z.array(lap).max(5000).optional(),
  corners: z.array(corner).max(99).optional(),
  channels: z.object({ rpm: channel.optional(), throttlePct: channel.optional() }).optional(),
})

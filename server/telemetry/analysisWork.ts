/*
 * Turns stored recordings into analysis results and response bodies. Functions that take a
 * StoredRecording first pass it through recordingOf, which supplies the samples from a small
 * shared cache or unpacks them, and then hand the result to the analysis functions. Session,
 * overlay and forces are serialised with asText, while the series is assembled as raw bytes. The
 * cached sample arrays are shared between calls, so code that receives them must not change them.
 */
import { gunzipSync } from 'node:zlib'
import type { Envelope } from '@/contract/api'
import type {
  CameraGps,
  Channel,
  EngineChannels,
  IssueBaseline,
  OverlayData,
  SentSession,
  TelemetrySession,
  TrajectoryPoint,
} from '@/contract/telemetry'
import { changesOf } from '@/contract/trajectory'
import { asText } from '../lib/written'
import { cornerDeltas } from './cornerDeltas'
import { forcesOf } from './forces'
import { timesOf } from './lapTiming'
import { unpack } from './packedTrace'
import {
  bestPassesOf,
  cornerFactsOf,
  cornersOf,
  issuesOf,
  lapsOf,
  leansOf,
  type Recording,
  sectorCornersOf,
} from './recordingAnalysis'

/** A recording with compressed samples, as read from the database. */
export type StoredRecording = Omit<Recording, 'points'> & { id: string; packed: Uint8Array }

/**
 * Cache of decompressed samples: they never change, and a screen requests the same recording
 * several times in a row.
 */
const recent = new Map<string, TrajectoryPoint[]>()

/**
 * Only the samples come from the cache; laps and other fields are taken from the row passed in, so
 * they are as fresh as that row.
 */
function recordingOf({ id, packed, ...recording }: StoredRecording): Recording {
  const points = recent.get(id) ?? unpack(packed)
  // A Map iterates in order of insertion, and set alone would leave a known key in its old place.
  // Deleting first moves it to the end: with a, b, c cached, reading a gives b, c, a, and reading
  // d then drops b.
  recent.delete(id)
  recent.set(id, points)
  const [oldest] = recent.keys()
  if (recent.size > 3 && oldest) recent.delete(oldest)
  return { ...recording, points }
}

/**
 * The facts leave out the four fields that writeSession fills in from the recording itself.
 */
type Whole = {
  stored: StoredRecording
  facts: Omit<TelemetrySession, 'laps' | 'fusedTrajectory' | 'corners' | 'geometrySource'>
  inChanges: boolean
}

export function writeSession({ stored, facts, inChanges }: Whole) {
  const recording = recordingOf(stored)
  return asText<Envelope<SentSession>>({
    success: true,
    data: {
      ...facts,
      laps: lapsOf(recording),
      fusedTrajectory: inChanges ? changesOf(recording.points) : recording.points,
      corners: cornersOf(recording),
      geometrySource: recording.geometrySource,
    },
  })
}

export const readLaps = (stored: StoredRecording) => lapsOf(recordingOf(stored))

export const readCornerFacts = (stored: StoredRecording) => cornerFactsOf(recordingOf(stored))

export const readSectorCorners = (stored: StoredRecording) => sectorCornersOf(recordingOf(stored))

export const readLeans = (stored: StoredRecording) => leansOf(recordingOf(stored))

export const readIssues = ({
  stored,
  baseline,
}: {
  stored: StoredRecording
  baseline: IssueBaseline
}) => issuesOf(recordingOf(stored), baseline)

/**
 * A bestLapNumber of null matches no lap, which gives an empty list of sector times.
 */
type Compared = { stored: StoredRecording; bestLapNumber: number | null }

/** Compares the best laps of two recordings by corner, with the sector times of both. */
export function compareRecordings(recordings: [Compared, Compared]) {
  const [first, second] = [recordingOf(recordings[0].stored), recordingOf(recordings[1].stored)]
  const passes = bestPassesOf(first, second)
  const sectorsOf = (recording: Recording, { bestLapNumber }: Compared) => {
    const lap = lapsOf(recording).find(({ lapNumber }) => lapNumber === bestLapNumber)
    return lap ? timesOf(lap) : []
  }
  return {
    corners: passes ? cornerDeltas(...passes) : [],
    sectors: [sectorsOf(first, recordings[0]), sectorsOf(second, recordings[1])] as const,
  }
}

/**
 * filmedFrom is on the same clock as the sample timestamps; undefined gives a sync offset of 0.
 */
type Overlaid = {
  stored: StoredRecording
  channels: Uint8Array | null
  filmedFrom: number | undefined
}

/**
 * The phone's own measurements for a video overlay, in milliseconds since the start of the
 * recording.
 */
export function writeOverlay({ stored, channels, filmedFrom }: Overlaid) {
  const { points, laps } = recordingOf(stored)
  // Every time in the overlay is relative to the first sample, so the recording needs at least
  // one.
  const start = points[0]!.timestamp
  const engine: EngineChannels = channels ? JSON.parse(String(gunzipSync(channels))) : {}
  const { rpm = [], throttlePct = [] } = engine
  const hr = points.flatMap(({ timestamp, heartRateBpm }): Channel =>
    heartRateBpm === null ? [] : [[timestamp, heartRateBpm]],
  )
  // Channels without values are dropped, and if none is left, the response has no channels field
  // at all.
  const measured = Object.entries({ hr, rpm, throttlePct })
    .filter(([, channel]) => channel.length > 0)
    .map(([name, channel]) => [name, channel.map(([moment, value]) => [moment - start, value])])
  const starts = laps.map(({ startedAt }) => startedAt)
  // The end of the last lap gets a marker too, so three laps give four markers.
  const last = laps.at(-1)
  return asText<Envelope<OverlayData>>({
    success: true,
    data: {
      gps: points.map(({ timestamp, speed }) => ({ t: timestamp - start, speed_kmh: speed })),
      imu: points.map(({ timestamp, gLateral, gLongitudinal }) => ({
        t: timestamp - start,
        ax_ms2: gLongitudinal * 9.81,
        ay_ms2: gLateral * 9.81,
      })),
      markers: [...starts, ...(last ? [last.startedAt + last.lapTimeMs] : [])].map((moment) => ({
        t: Math.round(moment - start),
        type: 'lap',
      })),
      syncOffsetMs: (filmedFrom ?? start) - start,
      ...(measured.length > 0 && { channels: Object.fromEntries(measured) }),
    },
  })
}

/**
 * The pieces are joined before decompression, so their order matters and a piece need not be a
 * complete gzip stream. Empty input makes gunzipSync throw, which is why both callers check the
 * length first.
 */
const joined = (pieces: Uint8Array[]) => gunzipSync(Buffer.concat(pieces))

/** Stored as JSON already, so it is sent without parsing. */
export const writeSeries = (pieces: Uint8Array[]) => ({
  json: Buffer.concat([
    Buffer.from('{"success":true,"data":'),
    pieces.length > 0 ? joined(pieces) : Buffer.from('[]'),
    Buffer.from('}'),
  ]),
})

/** Acceleration computed from the camera's GPS data; undefined without GPS reception. */
export function writeForces(gps: Uint8Array[]) {
  const places: CameraGps[] = gps.length > 0 ? JSON.parse(String(joined(gps))) : [] // validated before it was stored
  const forces = forcesOf(places)
  return forces.length > 0 ? asText({ success: true, data: forces }) : undefined
}

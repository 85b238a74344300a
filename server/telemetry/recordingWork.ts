/*
 * Compresses what phones and cameras send, and works out laps, corners and totals from a packed
 * recording. `timeRecording` depends on its order: the unpacked samples give the laps, the laps
 * give the best one, and its trace gives the corners unless the caller supplies them.
 */
import { gzipSync } from 'node:zlib'
import {
  type CameraSeries,
  type CanonicalTelemetrySource,
  type CornerSuggestion,
  lapsThatCount,
  type RecordedLap,
  type TelemetrySourceType,
  type TelemetryUpload,
  type TrajectoryPoint,
} from '@/contract/telemetry'
import { type Json, readJson } from '../lib/largeBody'
import { type Apex, detectApexes } from './cornerPasses'
import {
  bestOf,
  heartRates,
  lapTraces,
  type Line,
  peaks,
  placeLaps,
  type TimedLap,
  timeLaps,
} from './lapTiming'
import { pack, unpack } from './packedTrace'
import { cameraSource, telemetryUpload } from './telemetryFields'
import { completed } from './trace'

/**
 * Level 1 favours speed over size. For camera series, the text must be one complete JSON value, as
 * `writeSeries` puts it into a response without parsing it.
 */
const packJson = (value: unknown) => gzipSync(JSON.stringify(value), { level: 1 })

/** What a phone sent, ready to be stored. */
export function readRecording(json: Json<TelemetryUpload>) {
  const { fusedTrajectory, channels, ...facts } = readJson(telemetryUpload, json)
  return {
    ...facts,
    points: pack(completed(fusedTrajectory)),
    channels: channels ? packJson(channels) : null,
  }
}

type Measured = {
  points: Uint8Array
  /**
   * Without a line and without `timed` there are no laps, so no corners are detected and the best
   * lap is null.
   */
  line: Line | undefined
  /** What the phone itself timed. */
  timed?: RecordedLap[]
  corners?: CornerSuggestion[]
}

/** The laps of a ride at the start/finish line, and what follows from them. */
export function timeRecording({ points: packed, line, timed, corners }: Measured) {
  // At least one sample is required, since the start and end times are read from the first and
  // last without a check.
  const points = unpack(packed)
  // An empty `timed` falls back to timing at the line. An empty `corners`, in contrast, is kept as
  // it is: detection runs only if the list is missing.
  const laps = timed?.length ? placeLaps(points, timed, line) : timeLaps(points, line)
  return {
    laps,
    apexes: corners?.map(fromSuggestion) ?? apexesIn(points, laps),
    startedAt: points[0]!.timestamp,
    endedAt: points.at(-1)!.timestamp,
    lapTotals: lapTotals(laps),
    totals: totals(points, laps),
  }
}

/** What lists say of the laps. */
function lapTotals(laps: TimedLap[]) {
  const counted = lapsThatCount(laps)
  const best = bestOf(laps)
  // Laps of 90000 and 91001 ms add up to 181001 and average 90501 after rounding. Without counted
  // laps the average is null, as 0 / 0 would be NaN.
  const sum = counted.reduce((total, { lapTimeMs }) => total + lapTimeMs, 0)
  return {
    bestLapTimeMs: best?.lapTimeMs ?? null,
    bestLapNumber: best?.lapNumber ?? null,
    totalLaps: counted.length,
    avgLapTimeMs: counted.length ? Math.round(sum / counted.length) : null,
  }
}

function totals(points: TrajectoryPoint[], laps: TimedLap[]) {
  // Pitch comes from the counted laps only, whereas the peaks and heart rates cover the whole
  // recording. The length check below matters because Math.max() of nothing is -Infinity.
  const pitches = lapsThatCount(laps).flatMap(({ maxPitchUp }) => maxPitchUp ?? [])
  return {
    totalDistance: (points.at(-1)!.distance - points[0]!.distance) / 1000,
    ...peaks(points),
    maxPitchUp: pitches.length ? Math.max(...pitches) : null,
    ...heartRates(points),
  }
}

/** The corners that the best lap shows. */
function apexesIn(points: TrajectoryPoint[], laps: TimedLap[]) {
  const best = bestOf(laps)
  // A best lap that the samples do not cover has no trace, which also leaves the list empty.
  const [trace] = best ? lapTraces(points, [best]) : []
  return trace ? detectApexes(trace) : []
}

const fromSuggestion = ({ cornerNum, apexLat, apexLng }: CornerSuggestion): Apex => ({
  number: cornerNum,
  lat: apexLat,
  lng: apexLng,
})

export type SentSource = CanonicalTelemetrySource & { sourceType: TelemetrySourceType }

/** What a camera measured, ready to be stored; a series that it lacks is null. */
export function readCamera(json: Json<SentSource>) {
  const source = readJson(cameraSource, json)
  // Only a missing series becomes null; an empty array is truthy and is packed as [].
  const packed = (name: keyof CameraSeries) => (source[name] ? packJson(source[name]) : null)
  return {
    sourceType: source.sourceType,
    metadata: source.metadata,
    summaryStats: source.summaryStats,
    series: {
      gps: packed('gps'),
      imu: packed('imu'),
      orientation: packed('orientation'),
      markers: packed('markers'),
    },
  }
}

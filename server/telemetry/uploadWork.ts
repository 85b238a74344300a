/*
 * Does the heavy part of an upload away from the database: validates the JSON while it is read,
 * compresses it, and derives laps, corners and totals. For a recording, `readRecording` packs the
 * samples first, and `timeRecording` unpacks them to find the laps; it can run again later on the
 * stored samples with another line. Camera data takes a separate path through `readCamera`, which
 * compresses each series as its parts arrive.
 */
import { gzipSync } from 'node:zlib'
import type { z } from 'zod'
import {
  type CanonicalTelemetrySource,
  type CornerSuggestion,
  lapsThatCount,
  type RecordedLap,
  type RecordedSample,
  type TelemetrySourceType,
  type TelemetryUpload,
  type TrajectoryPoint,
} from '@/contract/telemetry'
import { checked } from '../lib/checked'
import { readJson } from '../lib/jsonFile'
import type { Json } from '../lib/largeBody'
import { Refusal } from '../lib/refusal'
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
import { cameraSource, mostSamples, telemetryUpload } from './telemetryFields'
import { texts } from './texts'
import { completed } from './trace'

/**
 * Level 1 is the fastest compression of gzip, at the price of somewhat larger data.
 */
const packText = (text: string) => gzipSync(text, { level: 1 })

/** Parses and compresses an uploaded recording. Runs in a worker thread. */
export function readRecording(json: Json<TelemetryUpload>) {
  const samples: RecordedSample[] = []
  const {
    fusedTrajectory: _,
    channels,
    ...facts
  } = readJson(telemetryUpload, json, {
    // The samples are gathered outside this callback, so order and count are also checked across
    // the borders between parts.
    fusedTrajectory(items) {
      for (const sample of checked(telemetryUpload.shape.fusedTrajectory, items)) {
        // Timestamps must rise strictly and start above 0: 1000, 1040, 1040 is refused at the
        // third sample. The binary search over the trajectory relies on this order.
        if (sample.timestamp <= (samples.at(-1)?.timestamp ?? 0))
          throw new Refusal(400, texts.samplesOutOfOrder)
        // `push` returns the new length, so reading stops at the first sample beyond the limit.
        if (samples.push(sample) > mostSamples) throw new Refusal(400, texts.recordingTooLong)
      }
    },
  })
  if (samples.length < 2) throw new Refusal(400, texts.recordingEmpty)
  return {
    ...facts,
    points: pack(completed(samples), samples.length),
    channels: channels ? packText(JSON.stringify(channels)) : null,
  }
}

type Measured = {
  points: Uint8Array
  line: Line | undefined
  /** Laps timed by the phone itself. */
  timed?: RecordedLap[]
  /**
   * A list given here replaces the detection of corners, even if it is empty. An empty `timed`, in
   * contrast, counts as missing, and the laps are then found at the line.
   */
  corners?: CornerSuggestion[]
}

/** Finds the laps of a recording at the start/finish line, and derives the totals from them. */
export function timeRecording({ points: packed, line, timed, corners }: Measured) {
  const points = unpack(packed)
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

/** Lap totals for lists. */
function lapTotals(laps: TimedLap[]) {
  // Laps of 90,000, 91,000 and 92,001 ms average 91,000 after rounding. If no lap counts, the
  // average is null, since 0 / 0 would give NaN.
  const counted = lapsThatCount(laps)
  const best = bestOf(laps)
  const sum = counted.reduce((total, { lapTimeMs }) => total + lapTimeMs, 0)
  return {
    bestLapTimeMs: best?.lapTimeMs ?? null,
    bestLapNumber: best?.lapNumber ?? null,
    totalLaps: counted.length,
    avgLapTimeMs: counted.length ? Math.round(sum / counted.length) : null,
  }
}

function totals(points: TrajectoryPoint[], laps: TimedLap[]) {
  // Laps without a pitch value are dropped. The check for an empty list below is needed because
  // `Math.max` without arguments returns -Infinity. The distance is a difference in kilometres, as
  // the first sample need not start at 0: from 150 to 24,150 metres gives 24.
  const pitches = lapsThatCount(laps).flatMap(({ maxPitchUp }) => maxPitchUp ?? [])
  return {
    totalDistance: (points.at(-1)!.distance - points[0]!.distance) / 1000,
    ...peaks(points),
    maxPitchUp: pitches.length ? Math.max(...pitches) : null,
    ...heartRates(points),
  }
}

/** Corners detected in the best lap. */
function apexesIn(points: TrajectoryPoint[], laps: TimedLap[]) {
  // Without a best lap there is no trace to search, and the recording gets no corners.
  const best = bestOf(laps)
  const [trace] = best ? lapTraces(points, [best]) : []
  return trace ? detectApexes(trace) : []
}

const fromSuggestion = ({ cornerNum, apexLat, apexLng }: CornerSuggestion): Apex => ({
  number: cornerNum,
  lat: apexLat,
  lng: apexLng,
})

export type SentSource = CanonicalTelemetrySource & { sourceType: TelemetrySourceType }

/** Most samples of one series; an hour has about a million. */
const mostOfCamera = 2_000_000

/** Compresses a long list part by part. Concatenated gzip data decompresses as one text. */
function listPacker(schema: z.ZodType) {
  const packed: Uint8Array[] = []
  let length = 0
  return {
    take: (items: unknown[], text: string) => {
      // Only validates: the text is stored as it arrived, not the parsed result.
      checked(schema, items)
      length += items.length
      if (length > mostOfCamera) throw new Refusal(400, texts.telemetryUnreadable)
      // The parts "1,2" and "3" are packed as "[1,2" and ",3"; with the closing bracket from
      // `pieces` they read as [1,2,3].
      packed.push(packText((packed.length ? ',' : '[') + text))
    },
    pieces: () => (packed.length ? [...packed, packText(']')] : []),
  }
}

/**
 * Validates and compresses uploaded camera data; a missing series is empty. Runs in a worker
 * thread.
 */
export function readCamera(json: Json<SentSource>) {
  const { gps, imu, orientation, markers } = cameraSource.shape
  const series = {
    gps: listPacker(gps),
    imu: listPacker(imu),
    orientation: listPacker(orientation),
    markers: listPacker(markers),
  }
  // The packers fill up during this call, so `pieces` may be called only after it.
  const { sourceType, metadata, summaryStats } = readJson(cameraSource, json, {
    gps: series.gps.take,
    imu: series.imu.take,
    orientation: series.orientation.take,
    markers: series.markers.take,
  })
  return {
    sourceType,
    metadata,
    summaryStats,
    series: {
      gps: series.gps.pieces(),
      imu: series.imu.pieces(),
      orientation: series.orientation.pieces(),
      markers: series.markers.pieces(),
    },
  }
}

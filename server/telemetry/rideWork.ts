/*
 * Builds the answers about stored rides, mostly as finished JSON. Whatever concerns a ride goes
 * through `rideOf`, which takes the samples from a small cache in this module or unpacks them, and
 * then on to the analysis. Camera series take another path: their pieces are joined and
 * decompressed, then passed on as text or turned into forces.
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
import { cornerDeltas } from './comparison'
import { forcesOf } from './forces'
import { timesOf } from './lapTiming'
import { unpack } from './packedTrace'
import { bestPassesOf, cornerFactsOf, cornersOf, issuesOf, lapsOf, type Ride } from './rideAnalysis'

/** A ride before it is unpacked. */
export type StoredRide = Omit<Ride, 'points'> & { id: string; packed: Uint8Array }

/** What was measured never changes, and a screen asks for it several times in a row. */
const recent = new Map<string, TrajectoryPoint[]>()

function rideOf({ id, packed, ...ride }: StoredRide): Ride {
  // The cache is keyed by id alone and hands the same array to each caller, so nobody may change
  // the samples in place. Laps, sectors and corners are not cached and come from `stored` on each
  // call.
  const points = recent.get(id) ?? unpack(packed)
  // A Map iterates in insertion order, so deleting and setting again marks the ride as the latest
  // used. With a, b and c cached, asking for a gives b, c, a; asking for d then drops b.
  recent.delete(id)
  recent.set(id, points)
  const [oldest] = recent.keys()
  if (recent.size > 3 && oldest) recent.delete(oldest)
  return { ...ride, points }
}

type Whole = {
  stored: StoredRide
  facts: Omit<TelemetrySession, 'laps' | 'fusedTrajectory' | 'corners' | 'geometrySource'>
  /**
   * Affects only the form of the trajectory; laps and corners are computed from the full samples
   * either way.
   */
  inChanges: boolean
}

export function writeSession({ stored, facts, inChanges }: Whole) {
  const ride = rideOf(stored)
  return asText<Envelope<SentSession>>({
    success: true,
    data: {
      ...facts,
      laps: lapsOf(ride),
      fusedTrajectory: inChanges ? changesOf(ride.points) : ride.points,
      corners: cornersOf(ride),
      geometrySource: ride.geometrySource,
    },
  })
}

export const readLaps = (stored: StoredRide) => lapsOf(rideOf(stored))

export const readCornerFacts = (stored: StoredRide) => cornerFactsOf(rideOf(stored))

export const readIssues = ({ stored, baseline }: { stored: StoredRide; baseline: IssueBaseline }) =>
  issuesOf(rideOf(stored), baseline)

type Compared = { stored: StoredRide; bestLapNumber: number | null }

/** What parts the best laps of two rides, and the sector times of each. */
export function compareRides(rides: [Compared, Compared]) {
  const [first, second] = [rideOf(rides[0].stored), rideOf(rides[1].stored)]
  // The order of the rides matters, as the corner windows come from the first one. If either ride
  // has no best lap with samples, this is undefined and the corners stay empty, while sector times
  // are still looked up.
  const passes = bestPassesOf(first, second)
  const sectorsOf = (ride: Ride, { bestLapNumber }: Compared) => {
    // The lap is found by the number that the caller passes, not by searching for the best again.
    // Null matches no lap and gives an empty list; a lap that is found gives nine entries, with
    // null for each missing sector.
    const lap = lapsOf(ride).find(({ lapNumber }) => lapNumber === bestLapNumber)
    return lap ? timesOf(lap) : []
  }
  return {
    corners: passes ? cornerDeltas(...passes) : [],
    sectors: [sectorsOf(first, rides[0]), sectorsOf(second, rides[1])] as const,
  }
}

type Overlaid = { stored: StoredRide; channels: Uint8Array | null; filmedFrom: number | undefined }

/** What the phone itself measured, on the clock of its recording. */
export function writeOverlay({ stored, channels, filmedFrom }: Overlaid) {
  const { points, laps } = rideOf(stored)
  // Zero of the overlay's clock: it is subtracted from each timestamp below. The ride needs at
  // least one sample.
  const start = points[0]!.timestamp
  const engine: EngineChannels = channels ? JSON.parse(String(gunzipSync(channels))) : {}
  const { rpm = [], throttlePct = [] } = engine
  // flatMap removes one level of arrays, hence the double brackets around a pair; samples without
  // a heart rate vanish instead of leaving a gap value.
  const hr = points.flatMap(({ timestamp, heartRateBpm }): Channel =>
    heartRateBpm === null ? [] : [[timestamp, heartRateBpm]],
  )
  // Empty channels are left out, and if none remains the answer has no `channels` member at all.
  const measured = Object.entries({ hr, rpm, throttlePct })
    .filter(([, channel]) => channel.length > 0)
    .map(([name, channel]) => [name, channel.map(([moment, value]) => [moment - start, value])])
  // Lap starts plus the end of the last lap make the markers. Back-to-back laps of 90 s and 91 s
  // that begin at 60 s give 60000, 150000 and 241000.
  const starts = laps.map(({ startedAt }) => startedAt)
  const last = laps.at(-1)
  // The sync offset is positive if filming began after the recording: 5 s later gives 5000.
  // Without `filmedFrom` it is 0.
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
 * Pieces are cut at byte positions, not at gzip boundaries, so they must be joined in their stored
 * order before decompression. No pieces at all make no gzip stream, which is why both callers
 * check the length first.
 */
const joined = (pieces: Uint8Array[]) => gunzipSync(Buffer.concat(pieces))

/** It was written as JSON when it was stored. */
export const writeSeries = (pieces: Uint8Array[]) => ({
  json: Buffer.concat([
    Buffer.from('{"success":true,"data":'),
    pieces.length > 0 ? joined(pieces) : Buffer.from('[]'),
    Buffer.from('}'),
  ]),
})

/** What pushed the motorcycle, as its way shows it; nothing where no satellite saw it. */
export function writeForces(gps: Uint8Array[]) {
  const places: CameraGps[] = gps.length > 0 ? JSON.parse(String(joined(gps))) : [] // checked when it was stored
  const forces = forcesOf(places)
  // Fewer than three places with a speed and a fix give no forces, and the caller then gets
  // undefined rather than an empty list.
  return forces.length > 0 ? asText({ success: true, data: forces }) : undefined
}

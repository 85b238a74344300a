// Generates recordings like those of a phone, for tests and the demo: the speed along the outline of a
// track, limited by tires, engine and brakes, with small differences between laps.
import type {
  CanonicalTelemetrySource,
  Channel,
  EngineChannels,
  RecordedSample,
  TelemetrySourceType,
} from '@/contract/telemetry'
import { bendsOf, between, lineAcross, type Point, radians, roadOf } from './road'

const g = 9.81

type Ride = {
  outline: Point[]
  startsAt: string
  laps?: number
  /** In g. */
  grip?: number
  seed?: number
  /** The sample rate in hertz. */
  hertz?: number
  /** Braking errors: the lap, the distance into it and how much too early, in metres. */
  mistakes?: { lap: number; at: number; early: number }[]
  /** Where the rider ran wide: the lap, and the distance into it in metres. */
  slides?: { lap: number; at: number }[]
  /** Whether there is a heart rate sensor. */
  hasPulse?: boolean
}

/** A sample of a phone mounted on the tail. */
type Sample = RecordedSample & Required<Pick<RecordedSample, 'lean' | 'gLateral' | 'gLongitudinal'>>

/** A random number generator with a fixed seed, from 0 to 1. */
function dice(seed: number) {
  let state = seed
  return () => {
    state = (state + 0x6d2b79f5) | 0
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state)
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32
  }
}

/** The recording begins so many metres before the start/finish line. */
const runUp = 400

/** The path of the recording, a point for each metre. */
function wayOf({ outline, laps = 6, slides = [] }: Ride) {
  const road = roadOf(outline)
  const { length } = road
  const bends = bendsOf(road)
  const lapOf = (metre: number) => Math.floor((metre - runUp) / length) + 1
  const on = (metre: number) => (((metre - runUp) % length) + length) % length
  return {
    road,
    laps,
    total: runUp + laps * length + 200,
    lapOf,
    on,
    bendAt: (metre: number) => bends[on(metre)]!,
    /** The distance from the ideal line in metres, out and back within 150 metres. */
    wide: (metre: number) => {
      const slide = slides.find(({ lap, at }) => {
        const since = on(metre) - at
        return lapOf(metre) === lap && since > 0 && since < 150
      })
      return slide ? 9 * Math.sin(((on(metre) - slide.at) / 150) * Math.PI) : 0
    },
  }
}

type Way = ReturnType<typeof wayOf>

/** The speed at each metre, in m/s: limited by the grip in corners, then by engine and brakes. */
function speedsOf(way: Way, { grip = 1.25, mistakes = [] }: Ride, chance: () => number) {
  const { road, laps, total, lapOf, on, bendAt, wide } = way
  // a small random difference for each stretch of each lap
  const stretches = Math.ceil(road.length / 300)
  const braveries = Array.from({ length: (laps + 2) * stretches }, () => 0.93 + chance() * 0.07)
  const bravery = (metre: number) =>
    braveries[lapOf(metre) * stretches + Math.floor(on(metre) / 300)]!
  const sharpestAfter = (metre: number) =>
    Math.max(...Array.from({ length: 200 }, (_, ahead) => Math.abs(bendAt(metre + ahead))))

  const speeds = Array.from({ length: total }, (_, metre) => {
    const limit = Math.sqrt((grip * bravery(metre) * g) / Math.max(1e-4, Math.abs(bendAt(metre))))
    const isLost = mistakes.some(
      ({ lap, at, early }) => lapOf(metre) === lap && on(metre) > at - early && on(metre) <= at,
    )
    const slowest = isLost ? Math.sqrt((grip * g) / sharpestAfter(metre)) : Infinity
    return Math.min(limit, slowest * 1.02, wide(metre) > 0 ? 16 : 76)
  })
  let speed = 45
  for (const [metre, limit] of speeds.entries()) {
    const push = Math.min(0.7 * g, 270 / speed) - 0.0007 * speed ** 2
    const reached = metre ? Math.sqrt(speed ** 2 + 2 * Math.max(0.1, push)) : speed
    speeds[metre] = speed = Math.min(limit, reached)
  }
  for (let metre = total - 1; metre >= 0; metre--)
    speeds[metre] = speed = Math.min(speeds[metre]!, Math.sqrt(speed ** 2 + 2 * 0.95 * g))
  return speeds
}

/** Adds GPS noise: positions drift slowly, speeds are nearly exact. */
function samplesOf(
  { road, total, on, bendAt, wide }: Way,
  { startsAt, hertz = 10, hasPulse = false }: Ride,
  { speeds, moments, chance }: { speeds: number[]; moments: number[]; chance: () => number },
) {
  const start = Date.parse(startsAt)
  const samples: Sample[] = []
  const off: Point = [0, 0]
  let pulse = 128
  for (let metre = 1, tick = 0; ; tick++) {
    const moment = (tick * 1000) / hertz
    while (metre < total && moments[metre]! < moment) metre++
    if (metre >= total) return samples
    const [before, after] = [moments[metre - 1]!, moments[metre]!]
    const [from, to] = [road.at(on(metre - 1)), road.at(on(metre))]
    for (const axis of [0, 1] as const) off[axis] = off[axis] * 0.98 + (chance() - 0.5) * 0.12
    const outwards = -Math.sign(bendAt(metre)) * wide(metre)
    const [x, y] = between(from, to, (moment - before) / (after - before))
    const [lat, lng] = road.place([
      x + off[0] + (to[1] - from[1]) * outwards,
      y + off[1] + (from[0] - to[0]) * outwards,
    ])
    const speed = speeds[metre]!
    const sideways = (speed ** 2 * bendAt(metre)) / g
    const [slower, faster] = [
      speeds[Math.max(0, metre - 2)]!,
      speeds[Math.min(total - 1, metre + 2)]!,
    ]
    const forwards = (faster ** 2 - slower ** 2) / 8 / g
    pulse += (132 + 34 * Math.hypot(sideways, forwards) - pulse) / (25 * hertz)
    samples.push({
      timestamp: start + moment,
      lat: Number(lat.toFixed(7)),
      lng: Number(lng.toFixed(7)),
      speed: Number((speed * 3.6 + (chance() - 0.5) * 0.4).toFixed(1)),
      lean: Number((Math.atan(sideways) / radians).toFixed(1)),
      gLateral: Number(sideways.toFixed(2)),
      gLongitudinal: Number(forwards.toFixed(2)),
      ...(hasPulse && { heartRateBpm: Math.round(pulse) }),
    })
  }
}

export function record(ride: Ride) {
  const way = wayOf(ride)
  const { road, laps, total } = way
  const chance = dice(ride.seed ?? 1)
  const speeds = speedsOf(way, ride, chance)
  const moments = [0]
  for (let metre = 1, moment = 0; metre < total; metre++)
    moments.push((moment += 2000 / (speeds[metre]! + speeds[metre - 1]!)))

  /** The exact time between two positions in a lap, in milliseconds. The first lap is 1. */
  const timeBetween = (lap: number, from: number, to: number) => {
    const line = runUp + (lap - 1) * road.length
    return moments[line + to]! - moments[line + from]!
  }
  return {
    samples: samplesOf(way, ride, { speeds, moments, chance }),
    /** The exact lap times in milliseconds. */
    lapTimes: Array.from({ length: laps }, (_, lap) =>
      Math.round(timeBetween(lap + 1, 0, road.length)),
    ),
    timeBetween,
    /** The length of a lap in metres. */
    length: road.length,
    lineAcross: (metre: number) => lineAcross(road, metre),
  }
}

export type Recording = ReturnType<typeof record>

/** The engine data of the same recording. Gears are changed at 15,000 rpm. */
export function engineOf({ samples }: Pick<Recording, 'samples'>): EngineChannels {
  const tops = [105, 140, 175, 208, 238]
  const channel = (valueOf: (sample: Sample) => number): Channel =>
    samples.map((sample) => [sample.timestamp, valueOf(sample)])
  return {
    rpm: channel(({ speed }) => {
      const top = tops.find((most) => speed < most) ?? 265
      return Math.round((speed / top) * 1500) * 10
    }),
    throttlePct: channel(({ gLongitudinal }) =>
      Math.round(Math.min(100, Math.max(0, 20 + gLongitudinal * 160))),
    ),
  }
}

/**
 * The data of a camera on the tank, which starts two seconds after the recording and runs for some
 * minutes.
 */
export function filmed(
  { samples }: Pick<Recording, 'samples'>,
  minutes: number,
): CanonicalTelemetrySource & { sourceType: TelemetrySourceType } {
  const start = samples[20]!.timestamp
  const seen = samples.slice(20, 20 + minutes * 600)
  const timed = seen.map((sample) => ({ ...sample, t: sample.timestamp - start }))
  return {
    sourceType: 'GOPRO_GPMF',
    schemaVersion: 1,
    gps: timed.map(({ t, lat, lng, speed }) => ({ t, lat, lng, speed_kmh: speed })),
    imu: timed.map(({ t, gLateral, gLongitudinal }) => ({
      t,
      ax_ms2: Number((gLongitudinal * g).toFixed(2)),
      ay_ms2: Number((gLateral * g).toFixed(2)),
      az_ms2: g,
    })),
    markers: [{ t: 95_000, type: 'hilight' }],
    summaryStats: {
      duration_ms: timed.at(-1)!.t,
      maxSpeed_kmh: Math.max(...timed.map(({ speed }) => speed)),
    },
    metadata: {
      device: 'GoPro HERO11 Black',
      original_filename: 'GX010042.MP4',
      original_size_bytes: 2_684_354_560,
      recording_started_at: new Date(start).toISOString(),
      parser: { name: 'gopro-gpmf-wrapper', version: '1.0.0' },
    },
  }
}

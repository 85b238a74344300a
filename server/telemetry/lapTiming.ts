import {
  lapsThatCount,
  type RecordedLap,
  type SectorNumber,
  type SectorTimes,
  type TelemetryLap,
  type TrajectoryPoint,
} from '@/contract/telemetry'
import type { Sector, StartFinishLine } from '@/contract/tracks'
import { indexFrom, type Place, valueAt } from './trace'

/** A line across the track, by its two ends. */
export type Line = [Place, Place]

/** A lap with its start time. */
export type TimedLap = Omit<RecordedLap, 'isValid'> & { isValid: boolean; startedAt: number }

/** The samples of one lap, with those just before and after it for interpolation. */
export type LapTrace = { lap: TimedLap; points: TrajectoryPoint[]; from: number; to: number }

export const startFinishOf = (track: StartFinishLine | null | undefined): Line | undefined => {
  if (!track) return undefined
  const { startFinishLat1: lat1, startFinishLng1: lng1 } = track
  const { startFinishLat2: lat2, startFinishLng2: lng2 } = track
  if (lat1 === null || lng1 === null || lat2 === null || lng2 === null) return undefined
  return [
    { lat: lat1, lng: lng1 },
    { lat: lat2, lng: lng2 },
  ]
}

export const sectorLine = ({ lat1, lng1, lat2, lng2 }: Sector): Line => [
  { lat: lat1, lng: lng1 },
  { lat: lat2, lng: lng2 },
]

/**
 * The fraction (0 to 1) of the step between two samples at which the line is crossed; undefined
 * without a crossing.
 */
function crossedAt(from: Place, to: Place, [one, other]: Line) {
  const step = { x: to.lat - from.lat, y: to.lng - from.lng }
  const line = { x: other.lat - one.lat, y: other.lng - one.lng }
  const cross = step.x * line.y - step.y * line.x
  if (Math.abs(cross) < 1e-16) return undefined
  const gap = { x: one.lat - from.lat, y: one.lng - from.lng }
  const alongStep = (gap.x * line.y - gap.y * line.x) / cross
  const alongLine = (gap.x * step.y - gap.y * step.x) / cross
  const isWithin = (share: number) => share >= 0 && share <= 1
  return isWithin(alongStep) && isWithin(alongLine) ? alongStep : undefined
}

/**
 * The times at which a line is crossed, interpolated between samples, which are 0.1 s or more
 * apart.
 */
export function crossings(points: TrajectoryPoint[], line: Line, pauseMs = 10_000) {
  const found: number[] = []
  for (let index = 1; index < points.length; index++) {
    const [from, to] = [points[index - 1]!, points[index]!]
    const share = crossedAt(from, to, line)
    if (share === undefined) continue
    const moment = from.timestamp + (to.timestamp - from.timestamp) * share
    if (moment - (found.at(-1) ?? -Infinity) > pauseMs) found.push(moment)
  }
  return found
}

/** A lap that takes 1.5 times as long as usual went through the pits. */
const slowest = 1.5

/**
 * Splits a recording into laps at the start/finish line. The part before the first crossing is no
 * lap.
 */
export function timeLaps(points: TrajectoryPoint[], line: Line | undefined): TimedLap[] {
  if (!line) return []
  const moments = crossings(points, line)
  const times = moments.slice(1).map((moment, index) => Math.round(moment - moments[index]!))
  const usual = times.toSorted((a, b) => a - b)[times.length >> 1] ?? 0
  return times.map((lapTimeMs, index) => ({
    lapNumber: index + 1,
    lapTimeMs,
    isValid: lapTimeMs <= usual * slowest,
    startedAt: moments[index]!,
  }))
}

/**
 * Finds the start times of laps that the phone has timed itself: at crossings of the line if these
 * match its lap times; otherwise the laps are lined up back to back before the end of the
 * recording.
 */
export function placeLaps(
  points: TrajectoryPoint[],
  laps: RecordedLap[],
  line: Line | undefined,
): TimedLap[] {
  const ordered = laps.toSorted((one, other) => one.lapNumber - other.lapNumber)
  const moments = line ? crossings(points, line) : []
  const agrees = ordered.every(
    ({ lapTimeMs }, index) => Math.abs(moments[index + 1]! - moments[index]! - lapTimeMs) < 1500,
  )
  const total = ordered.reduce((sum, { lapTimeMs }) => sum + lapTimeMs, 0)
  const first = points[0]!.timestamp
  let next = Math.max(first, points.at(-1)!.timestamp - total)
  return ordered.map((lap, index) => {
    const startedAt = agrees ? moments[index]! : next
    next += lap.lapTimeMs
    return { ...lap, isValid: lap.isValid ?? true, startedAt }
  })
}

/** The samples of each lap, as far as the recording covers it. */
export const lapTraces = (points: TrajectoryPoint[], laps: TimedLap[]): LapTrace[] =>
  laps.flatMap((lap) => {
    const from = lap.startedAt
    const to = from + lap.lapTimeMs
    const first = Math.max(0, indexFrom(points, 'timestamp', from) - 1)
    const trace = points.slice(first, indexFrom(points, 'timestamp', to) + 1)
    return trace.length > 1 ? [{ lap, points: trace, from, to }] : []
  })

/**
 * The distance from the start of the recording to the start of the lap, and the length of the lap,
 * in metres.
 */
export function wayOf({ points, from, to }: LapTrace) {
  const start = valueAt(points, 'distance', 'timestamp', from)
  return { start, length: valueAt(points, 'distance', 'timestamp', to) - start }
}

const sectorNumbers = [1, 2, 3, 4, 5, 6, 7, 8, 9] as const
const memberOf = (number: SectorNumber) => `sector${number}Ms` as const

const sectorTimes = (times: (number | null | undefined)[]) =>
  Object.fromEntries(
    sectorNumbers.map((number) => [memberOf(number), times[number - 1] ?? null]),
  ) as SectorTimes // has every member of the type

export const timesOf = (lap: Partial<SectorTimes>) =>
  sectorNumbers.map((number) => lap[memberOf(number)] ?? null)

/** A sector line that is closer than this to the start or finish is ignored. */
const leastSectorMs = 1000

/** Split times in milliseconds, with the lines in the order in which the lap crosses them. */
function splits(trace: LapTrace, lines: Line[]) {
  const { points, from, to } = trace
  return lines.map((line) =>
    crossings(points, line).find(
      (moment) => moment > from + leastSectorMs && moment < to - leastSectorMs,
    ),
  )
}

/**
 * Sector times of every lap, from the track's sector lines; without lines, as timed by the phone.
 */
export function sectorsOf(traces: LapTrace[], sectors: Sector[]): SectorTimes[] {
  const crossed = traces.map((trace) => splits(trace, sectors.map(sectorLine)))
  const whole = crossed.find((moments) => moments.filter(Boolean).length === mostOf(crossed))
  // eight lines make nine sectors
  const order = [...(whole ?? []).keys()]
    .filter((line) => whole![line] !== undefined)
    .sort((one, other) => whole![one]! - whole![other]!)
    .slice(0, 8)
  return traces.map(({ lap, from, to }, index) => {
    if (order.length === 0) return sectorTimes(timesOf(lap))
    const moments = [from, ...order.map((line) => crossed[index]![line]), to]
    return sectorTimes(
      moments.slice(1).map((moment, before) => {
        const last = moments[before]
        return moment === undefined || last === undefined ? null : Math.round(moment - last)
      }),
    )
  })
}

const mostOf = (crossed: (number | undefined)[][]) =>
  Math.max(0, ...crossed.map((moments) => moments.filter(Boolean).length))

const highest = (values: number[]) => values.reduce((most, value) => Math.max(most, value), 0)

export function heartRates(points: TrajectoryPoint[]) {
  const beats = points.flatMap(({ heartRateBpm }) => heartRateBpm ?? [])
  if (beats.length === 0) return { avgHeartRate: null, maxHeartRate: null }
  const average = beats.reduce((sum, rate) => sum + rate, 0) / beats.length
  return { avgHeartRate: Math.round(average), maxHeartRate: highest(beats) }
}

export const peaks = (points: TrajectoryPoint[]) => ({
  maxSpeedKmh: highest(points.map(({ speed }) => speed)),
  maxLeanAngle: highest(points.map(({ lean }) => Math.abs(lean))),
})

/** All laps with their figures, including laps without samples. */
export function lapFigures(
  points: TrajectoryPoint[],
  laps: TimedLap[],
  sectors: Sector[],
): TelemetryLap[] {
  const traces = lapTraces(points, laps)
  const times = sectorsOf(traces, sectors)
  return laps.map((lap) => {
    const index = traces.findIndex((trace) => trace.lap === lap)
    const within = traces[index]?.points ?? []
    return {
      id: `lap-${lap.lapNumber}`,
      startedAt: lap.startedAt,
      lapNumber: lap.lapNumber,
      lapTimeMs: lap.lapTimeMs,
      isValid: lap.isValid,
      invalidReason: lap.invalidReason ?? null,
      maxPitchUp: lap.maxPitchUp ?? null,
      avgSatellites: lap.avgSatellites ?? null,
      ...peaks(within),
      maxGLongBrake: highest(within.map(({ gLongitudinal }) => -gLongitudinal)),
      maxGLongAccel: highest(within.map(({ gLongitudinal }) => gLongitudinal)),
      maxGLateral: highest(within.map(({ gLateral }) => Math.abs(gLateral))),
      ...heartRates(within),
      ...(times[index] ?? sectorTimes(timesOf(lap))),
    }
  })
}

/** The fastest valid lap, if there is any. */
export const bestOf = <Lap extends { lapTimeMs: number; isValid: boolean }>(laps: Lap[]) =>
  lapsThatCount(laps).reduce<Lap | undefined>(
    (best, lap) => (best && best.lapTimeMs <= lap.lapTimeMs ? best : lap),
    undefined,
  )

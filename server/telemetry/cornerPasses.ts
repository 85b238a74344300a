import type { TrajectoryPoint } from '@/contract/telemetry'
import { crossings, type LapTrace, type Line, wayOf } from './lapTiming'
import { indexFrom, metresBetween, moved, offset, type Place, turn, valueAt } from './trace'

export type Apex = { number: number; lat: number; lng: number; name?: string | null }

/** A line across the track, and its distance from the start of the lap. */
type Gate = { metres: number; line?: Line }

/** The stretch of track that belongs to a corner, the same in every lap. */
export type CornerWindow = { apex: Apex; from: Gate; to: Gate; apexShare: number }

/** The four phases of a corner, in order. */
export const parts = ['brake', 'entry', 'apex', 'exit'] as const

/** One lap's data of one corner. */
export type CornerPass = {
  apex: Apex
  lapNumber: number
  /** Time between the two gates, in milliseconds. */
  timeMs: number
  /** Duration and distance of each phase. */
  parts: { ms: number; metres: number }[]
  points: TrajectoryPoint[]
  entrySpeed: number
  exitSpeed: number
  slowest: TrajectoryPoint
  /** Braking point, in metres before the apex. */
  brakeStart: number
}

const reach = 100
/** Half the width of a gate in metres: wider than any track with its run-off area. */
const halfWidth = 30

/**
 * Defines the stretch of each corner: from its apex at most half-way to the neighbouring corners,
 * measured on the reference lap.
 */
export function cornerWindows(reference: LapTrace, apexes: Apex[]): CornerWindow[] {
  const { points } = reference
  const { start, length } = wayOf(reference)
  const found = apexes
    .map((apex) => ({ apex, at: nearestTo(points, apex).distance - start }))
    .sort((one, other) => one.at - other.at)

  const gate = (metres: number): Gate => {
    if (metres <= 0) return { metres: 0 }
    if (metres >= length) return { metres: length }
    return { metres, line: across(points, start + metres) }
  }
  return found.map(({ apex, at }, index) => {
    const halfWay = (other: number | undefined) =>
      other === undefined ? Infinity : Math.abs(other - at) / 2
    const from = Math.max(0, at - Math.min(reach, halfWay(found[index - 1]?.at)))
    const to = Math.min(length, at + Math.min(reach, halfWay(found[index + 1]?.at)))
    const apexShare = to > from ? Math.min(0.9, Math.max(0.1, (at - from) / (to - from))) : 0.5
    return { apex, from: gate(from), to: gate(to), apexShare }
  })
}

export const nearestTo = (points: TrajectoryPoint[], place: Place) => {
  const ways = points.map((point) => metresBetween(point, place))
  return points[ways.indexOf(Math.min(...ways))]!
}

function across(points: TrajectoryPoint[], distance: number): Line {
  const index = indexFrom(points, 'distance', distance)
  const [behind, ahead] = [
    points[Math.max(0, index - 3)]!,
    points[Math.min(points.length - 1, index + 3)]!,
  ]
  const { east, north } = offset(behind, ahead)
  const long = Math.hypot(east, north) || 1
  const side = { east: (north / long) * halfWidth, north: (-east / long) * halfWidth }
  const middle = {
    lat: valueAt(points, 'lat', 'distance', distance),
    lng: valueAt(points, 'lng', 'distance', distance),
  }
  return [moved(middle, side), moved(middle, { east: -side.east, north: -side.north })]
}

/** Accepted error of a lap's measured distance, in metres. */
const tolerance = 80

/**
 * When a lap crosses a gate. The distance has to match, too, since a neighbouring stretch of track
 * may cross the same line.
 */
function momentAt(trace: LapTrace, { metres, line }: Gate, lapLength: number) {
  const { start, length } = wayOf(trace)
  if (!line) return metres === 0 ? trace.from : trace.to
  const expected = start + (metres * length) / lapLength
  const near = trace.points.slice(
    Math.max(0, indexFrom(trace.points, 'distance', expected - tolerance) - 1),
    indexFrom(trace.points, 'distance', expected + tolerance) + 1,
  )
  const off = (moment: number) =>
    Math.abs(valueAt(near, 'distance', 'timestamp', moment) - expected)
  return crossings(near, line, 0).sort((one, other) => off(one) - off(other))[0]
}

/**
 * The data of every lap in every corner. Laps that left the track in a corner are missing there.
 */
export function cornerPasses(
  traces: LapTrace[],
  reference: LapTrace,
  windows: CornerWindow[],
): CornerPass[] {
  const { length } = wayOf(reference)
  return traces.flatMap((trace) =>
    windows.flatMap((window) => {
      const from = momentAt(trace, window.from, length)
      const to = momentAt(trace, window.to, length)
      return from !== undefined && to !== undefined && to > from
        ? [passThrough(trace, window, { from, to })]
        : []
    }),
  )
}

function passThrough(
  { lap, points }: LapTrace,
  { apex, apexShare }: CornerWindow,
  { from, to }: { from: number; to: number },
): CornerPass {
  const first = indexFrom(points, 'timestamp', from)
  const within = points.slice(first, Math.max(first + 1, indexFrom(points, 'timestamp', to)))
  const slowest = within.reduce((least, point) => (point.speed < least.speed ? point : least))
  const wayAt = (moment: number) => valueAt(points, 'distance', 'timestamp', moment)
  const [start, end] = [wayAt(from), wayAt(to)]
  const shares = [0, apexShare * 0.5, apexShare * 0.85, apexShare + (1 - apexShare) * 0.15, 1]
  const bounds = shares.map((share) => start + (end - start) * share)
  const moments = bounds.map((bound) => valueAt(points, 'timestamp', 'distance', bound))
  return {
    apex,
    lapNumber: lap.lapNumber,
    timeMs: to - from,
    parts: parts.map((_, index) => ({
      ms: moments[index + 1]! - moments[index]!,
      metres: bounds[index + 1]! - bounds[index]!,
    })),
    points: within,
    entrySpeed: valueAt(points, 'speed', 'timestamp', from),
    exitSpeed: valueAt(points, 'speed', 'timestamp', to),
    slowest,
    brakeStart: start + (end - start) * apexShare - brakesAt(points, slowest),
  }
}

/**
 * The braking point: where the speed starts to fall towards the minimum. Searched within 400 m,
 * which is longer than any braking zone.
 */
function brakesAt(points: TrajectoryPoint[], slowest: TrajectoryPoint) {
  const before = points.slice(
    indexFrom(points, 'distance', slowest.distance - 400),
    points.indexOf(slowest) + 1,
  )
  let top = slowest
  for (const point of before.toReversed()) {
    if (point.speed > top.speed) top = point
    if (point.speed < top.speed - 5) break // still accelerating out of the previous corner
  }
  return (before.findLast(({ speed }) => speed >= top.speed * 0.985) ?? top).distance
}

/** Minimum lateral acceleration of a corner, in g; less is a kink in a straight. */
const cornering = 0.35
/** Minimum change of heading, in degrees; less is only a change of line. */
const leastTurn = 20

/** Detects corners in a single lap, by continuous lateral acceleration to one side. */
export function detectApexes(lap: LapTrace): Apex[] {
  const found: TrajectoryPoint[][] = []
  for (const point of lap.points) {
    const last = found.at(-1)
    const isCorner = Math.abs(point.gLateral) > cornering
    const goesOn =
      last &&
      Math.sign(last[0]!.gLateral) === Math.sign(point.gLateral) &&
      point.distance - last.at(-1)!.distance < 25
    if (isCorner && goesOn) last.push(point)
    else if (isCorner) found.push([point])
  }
  return found
    .filter((corner) => Math.abs(turn(corner[0]!.heading, corner.at(-1)!.heading)) > leastTurn)
    .map((corner, index) => {
      const { lat, lng } = corner.reduce((least, point) =>
        point.speed < least.speed ? point : least,
      )
      return { number: index + 1, lat, lng }
    })
}

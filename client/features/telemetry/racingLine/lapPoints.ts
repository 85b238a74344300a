/*
 * Cuts one lap out of a recorded trajectory and looks up points in it by distance or by time.
 * Every lookup goes through the binary search in indexAt, so the points must be in ascending order
 * of the member searched. nearestPoint returns a recorded point, while pointAt computes one
 * between two neighbours; both fall back to the first or last point outside the lap, and give
 * undefined for an empty one.
 */
import type { TelemetryLap, TrajectoryPoint } from '@/contract/telemetry'

type Measured = 'timestamp' | 'distance'

/** The points of one lap, with the distance counted from the start of the lap. */
export function pointsOfLap(
  trajectory: TrajectoryPoint[],
  { startedAt, lapTimeMs }: Pick<TelemetryLap, 'startedAt' | 'lapTimeMs'>,
) {
  const end = startedAt + lapTimeMs
  // Both ends are inclusive, so a point exactly on the border belongs to both laps. Timestamps
  // stay absolute; only the distance is shifted.
  const within = trajectory.filter(({ timestamp }) => timestamp >= startedAt && timestamp <= end)
  const start = within[0]?.distance ?? 0
  return within.map((point) => ({ ...point, distance: point.distance - start }))
}

/**
 * Binary search: the index of the last point that is not beyond this value; -1 if there is none.
 */
function indexAt(points: TrajectoryPoint[], member: Measured, value: number) {
  // Points before low are not beyond the value and points from high onwards are; the loop ends
  // where the two meet.
  let [low, high] = [0, points.length]
  while (low < high) {
    const middle = (low + high) >> 1
    if (points[middle]![member] <= value) low = middle + 1
    else high = middle
  }
  return low - 1
}

export function nearestPoint(points: TrajectoryPoint[], metres: number) {
  const index = indexAt(points, 'distance', metres)
  const [before, after] = [points[index], points[index + 1]]
  if (!before || !after) return before ?? after
  // A tie goes to the earlier point: 20 m between points at 0 m and 40 m gives the one at 0 m.
  return metres - before.distance <= after.distance - metres ? before : after
}

/** Linear interpolation between two points. */
export function interpolatePoint(
  from: TrajectoryPoint,
  to: TrajectoryPoint,
  share: number,
): TrajectoryPoint {
  const between = (member: Exclude<keyof TrajectoryPoint, 'heartRateBpm'>) =>
    from[member] + (to[member] - from[member]) * share
  const [one, other] = [from.heartRateBpm, to.heartRateBpm]
  return {
    timestamp: between('timestamp'),
    lat: between('lat'),
    lng: between('lng'),
    speed: between('speed'),
    heading: between('heading'),
    lean: between('lean'),
    gLateral: between('gLateral'),
    gLongitudinal: between('gLongitudinal'),
    distance: between('distance'),
    heartRateBpm:
      one === null || other === null ? (one ?? other) : Math.round(one + (other - one) * share),
  }
}

function pointAt(points: TrajectoryPoint[], member: Measured, value: number) {
  const index = indexAt(points, member, value)
  const [before, after] = [points[index], points[index + 1]]
  if (!before || !after) return before ?? after
  // The divisor cannot be zero, because the search ensures that before is at or below the value
  // and after is above it.
  return interpolatePoint(
    before,
    after,
    (value - before[member]) / (after[member] - before[member]),
  )
}

export const pointAtDistance = (points: TrajectoryPoint[], metres: number) =>
  pointAt(points, 'distance', metres)

/** The time is in milliseconds since the first point of the lap. */
export const pointAtElapsedTime = (points: TrajectoryPoint[], elapsedMs: number) =>
  pointAt(points, 'timestamp', (points[0]?.timestamp ?? 0) + elapsedMs)

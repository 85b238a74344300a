import type { RecordedSample, TrajectoryPoint } from '@/contract/telemetry'

export type Place = { lat: number; lng: number }

const metresPerDegree = 111_320
export const gravity = 9.81
export const radians = Math.PI / 180

/**
 * The vector between two places, in metres to the east and to the north. The flat approximation is
 * exact enough within a race track.
 */
export function offset(from: Place, to: Place) {
  const north = (to.lat - from.lat) * metresPerDegree
  const east = (to.lng - from.lng) * metresPerDegree * Math.cos(from.lat * radians)
  return { east, north }
}

export function metresBetween(from: Place, to: Place) {
  const { east, north } = offset(from, to)
  return Math.hypot(east, north)
}

/** The place at this distance from another one. */
export const moved = ({ lat, lng }: Place, { east, north }: ReturnType<typeof offset>): Place => ({
  lat: lat + north / metresPerDegree,
  lng: lng + east / (metresPerDegree * Math.cos(lat * radians)),
})

/** The compass heading in degrees, clockwise from north. */
export function headingTo(from: Place, to: Place) {
  const { east, north } = offset(from, to)
  return (Math.atan2(east, north) / radians + 360) % 360
}

/** The difference between two headings, from -180 to 180 degrees. */
export const turn = (from: number, to: number) => ((to - from + 540) % 360) - 180

/**
 * Adds distance, heading and acceleration to the raw samples. The distance is integrated from the
 * speed, since GPS measures that far better than the position, whose noise would add metres.
 */
export function* completed(samples: RecordedSample[]): Generator<TrajectoryPoint> {
  let distance = 0
  const headings = headingsOf(samples)
  for (const [index, sample] of samples.entries()) {
    const before = samples[index - 1] ?? sample
    const next = samples[index + 1] ?? sample
    const around = (next.timestamp - before.timestamp) / 1000 || 1
    const seconds = (sample.timestamp - before.timestamp) / 1000
    distance += ((sample.speed + before.speed) / 2 / 3.6) * seconds
    const turned = turn(
      headings[index - 1] ?? headings[index]!,
      headings[index + 1] ?? headings[index]!,
    )
    const gLateral = sample.gLateral ?? ((turned / around) * radians * sample.speed) / 3.6 / gravity
    yield {
      timestamp: sample.timestamp,
      lat: sample.lat,
      lng: sample.lng,
      speed: sample.speed,
      heading: headings[index]!,
      lean: sample.lean ?? Math.atan(gLateral) / radians,
      gLateral,
      gLongitudinal: sample.gLongitudinal ?? (next.speed - before.speed) / 3.6 / around / gravity,
      distance: sample.distance ?? distance,
      heartRateBpm: sample.heartRateBpm ?? null,
    }
  }
}

/** While the motorcycle stands still, it keeps its last heading. */
function headingsOf(samples: RecordedSample[]) {
  let last = 0
  return samples.map((sample, index) => {
    const [before, next] = [samples[index - 1] ?? sample, samples[index + 1] ?? sample]
    if (metresBetween(before, next) > 1) last = headingTo(before, next)
    return sample.heading ?? last
  })
}

/**
 * Binary search: the first index whose value is at least this one. The values must be ascending.
 */
export function indexFrom(
  points: TrajectoryPoint[],
  member: 'timestamp' | 'distance',
  value: number,
) {
  let [low, high] = [0, points.length]
  while (low < high) {
    const middle = (low + high) >> 1
    if (points[middle]![member] < value) low = middle + 1
    else high = middle
  }
  return low
}

/** Interpolates a value between two samples, by time or by distance. */
export function valueAt(
  points: TrajectoryPoint[],
  wanted: 'speed' | 'distance' | 'timestamp' | 'lat' | 'lng',
  by: 'timestamp' | 'distance',
  at: number,
) {
  const index = indexFrom(points, by, at)
  const after = points[Math.min(index, points.length - 1)]!
  const before = points[Math.max(index - 1, 0)]!
  const span = after[by] - before[by]
  const share = span > 0 ? Math.min(1, Math.max(0, (at - before[by]) / span)) : 0
  return before[wanted] + (after[wanted] - before[wanted]) * share
}

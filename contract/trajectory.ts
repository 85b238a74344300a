/*
 * Packs a recording into one list of whole-number differences per member, and restores the points
 * from these lists. Both directions scale by `trajectoryDigits`, so they must agree on it, or
 * values come out wrong by powers of ten. Sums start at 0, so a list's first number is a full
 * value.
 */
import type { TrajectoryChanges, TrajectoryPoint } from './telemetry'

/** Decimal places of each member: what sensors can measure. More would only make the replies longer. */
export const trajectoryDigits = {
  timestamp: 0,
  lat: 7,
  lng: 7,
  speed: 1,
  heading: 1,
  lean: 1,
  gLateral: 2,
  gLongitudinal: 2,
  distance: 1,
  heartRateBpm: 0,
} satisfies Record<keyof TrajectoryPoint, number>

type Member = keyof TrajectoryPoint
const members = Object.keys(trajectoryDigits) as Member[] // Object.keys returns string[]

/** Encodes a recording for the API, see `TrajectoryChanges`. */
export const changesOf = (points: TrajectoryPoint[]) =>
  Object.fromEntries(
    members.map((member) => {
      const scale = 10 ** trajectoryDigits[member]
      let last = 0
      const changes = points.map((point) => {
        const value = point[member]
        // A gap leaves `last` alone, so the next change counts from the last known value.
        if (value === null) return null
        // Rounding before subtracting keeps errors from adding up: speeds 20.04 and 20.16 become
        // 200 and 202, sent as 200 and 2.
        const units = Math.round(value * scale)
        const change = units - last
        last = units
        return change
      })
      return [member, changes]
    }),
  ) as TrajectoryChanges // all members

/** Decodes `TrajectoryChanges`. */
export function pointsFrom(changes: TrajectoryChanges): TrajectoryPoint[] {
  // Each reader keeps a running sum, so call it once per index, in ascending order.
  const nextOf = (member: Member) => {
    const scale = 10 ** trajectoryDigits[member]
    let units = 0
    return (index: number) => (units += changes[member][index] ?? 0) / scale
  }
  const [timestamp, lat, lng] = [nextOf('timestamp'), nextOf('lat'), nextOf('lng')]
  const [speed, heading, lean] = [nextOf('speed'), nextOf('heading'), nextOf('lean')]
  const [gLateral, gLongitudinal] = [nextOf('gLateral'), nextOf('gLongitudinal')]
  const [distance, heartRate] = [nextOf('distance'), nextOf('heartRateBpm')]
  return changes.timestamp.map((_, index) => {
    // Null adds 0 to the sum, so the list itself must tell whether there was a gap.
    const beats = heartRate(index)
    return {
      timestamp: timestamp(index),
      lat: lat(index),
      lng: lng(index),
      speed: speed(index),
      heading: heading(index),
      lean: lean(index),
      gLateral: gLateral(index),
      gLongitudinal: gLongitudinal(index),
      distance: distance(index),
      heartRateBpm: changes.heartRateBpm[index] === null ? null : beats,
    }
  })
}

import type { CameraGps, CameraImu } from '@/contract/telemetry'
import { gravity, headingTo, radians, turn } from './trace'

/**
 * Time between the compared positions: over a shorter one, the GPS error is larger than the
 * curvature.
 */
const reachMs = 400

/**
 * Longitudinal and lateral acceleration, computed from GPS. The camera's own accelerometer can't be
 * used: it leans with the motorcycle, so in a corner the force points straight down for it.
 */
export function forcesOf(places: CameraGps[]): CameraImu[] {
  const points = places.flatMap(({ t, lat, lng, speed_kmh: speed, fix_quality: fix }) =>
    speed === undefined || fix === 'none' ? [] : [{ t, lat, lng, speed: speed / 3.6 }],
  )
  const last = points.length - 1
  if (last < 2) return []
  let [back, ahead] = [0, 0]
  return points.map((point, index) => {
    while (back + 1 < index && points[back + 1]!.t <= point.t - reachMs) back++
    while (ahead < last && (ahead <= index || points[ahead]!.t < point.t + reachMs)) ahead++
    const [before, after] = [points[back]!, points[ahead]!]
    const seconds = (after.t - before.t) / 1000 || 1
    const isAtEnd = before === point || after === point
    const turned = isAtEnd ? 0 : turn(headingTo(before, point), headingTo(point, after)) * radians
    return {
      t: point.t,
      ax_ms2: rounded((after.speed - before.speed) / seconds),
      ay_ms2: rounded((turned / (seconds / 2)) * point.speed),
      az_ms2: gravity,
    }
  })
}

const rounded = (value: number) => Math.round(value * 100) / 100

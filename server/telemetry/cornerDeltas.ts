import type { CornerDelta, CornerDriver } from '@/contract/telemetry'
import { peakBraking, peakLean } from './cornerFigures'
import type { CornerPass } from './cornerPasses'

/**
 * A difference of this size is a likely cause of the time difference. Used to compare causes with
 * different units.
 */
const weights = {
  apex_speed: 3,
  exit_speed: 4,
  brake_aggression: 0.1,
  lean_angle: 4,
} satisfies Record<Exclude<CornerDriver, 'corner_time'>, number>

/** The differences between two laps, corner by corner: second lap minus first. */
export const cornerDeltas = (first: CornerPass[], second: CornerPass[]): CornerDelta[] =>
  first.flatMap((one) => {
    const other = second.find(({ apex }) => apex.number === one.apex.number)
    if (!other) return []
    const apexSpeed = speedAtApex(other) - speedAtApex(one)
    const braking = peakBraking(other) - peakBraking(one)
    const lean = peakLean(other) - peakLean(one)
    const cornerTimeDeltaMs = Math.round(other.timeMs - one.timeMs)
    return {
      cornerNum: one.apex.number,
      cornerName: one.apex.name ?? null,
      cornerTimeDeltaMs,
      apexSpeedDeltaKmh: apexSpeed,
      vMinDeltaKmh: other.slowest.speed - one.slowest.speed,
      peakBrakeDeltaG: braking,
      leanAngleDeltaDeg: lean,
      primaryDriver: driverOf(Math.sign(-cornerTimeDeltaMs), {
        apex_speed: apexSpeed,
        exit_speed: other.exitSpeed - one.exitSpeed,
        brake_aggression: braking,
        lean_angle: lean,
      }),
    }
  })

const speedAtApex = ({ apex, points }: CornerPass) => {
  const way = (point: (typeof points)[number]) =>
    (point.lat - apex.lat) ** 2 +
    ((point.lng - apex.lng) * Math.cos((apex.lat * Math.PI) / 180)) ** 2
  return points.reduce((near, point) => (way(point) < way(near) ? point : near)).speed
}

/**
 * The largest difference that explains the time difference; only those in the same direction count.
 */
function driverOf(quicker: number, differences: Record<keyof typeof weights, number>) {
  const causes = (Object.keys(weights) as (keyof typeof weights)[]) // TypeScript types the keys as string
    .map((driver) => ({ driver, share: (differences[driver] * quicker) / weights[driver] }))
    .filter(({ share }) => share >= 0.5)
    .sort((one, other) => other.share - one.share)
  return causes[0]?.driver ?? ('corner_time' satisfies CornerDriver)
}

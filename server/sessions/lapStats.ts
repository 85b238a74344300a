import type { LapStats } from '@/contract/sessions'

/** Lap totals as stored in the `session` row by `countLaps`. */
export type LapSums = {
  storedLaps: number
  quickestLap: number | null
  slowestLap: number | null
  lapsTime: number
  lapsSquared: number
}

export const lapSums = 'storedLaps, quickestLap, slowestLap, lapsTime, lapsSquared'

/** Average and consistency of the laps of a session. */
export function lapStats(sums: LapSums): LapStats {
  const { storedLaps: count, quickestLap: min, slowestLap: max, lapsTime, lapsSquared } = sums
  if (count === 0) return { min, max, avg: null, stddev: null, count }
  const spread = Math.max(0, count * lapsSquared - lapsTime ** 2) // integers, so that equal laps give exactly 0
  return { min, max, avg: lapsTime / count, stddev: Math.sqrt(spread) / count, count }
}

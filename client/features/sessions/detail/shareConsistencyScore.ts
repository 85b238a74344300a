import type { LapStats } from '@/contract/sessions'

/**
 * How even a ride was, for the picture that is shared: of all its laps and without regard to weather,
 * so that pictures can be compared. Every percent of variation costs 20 of 100.
 */
export function shareConsistencyScore({ count, avg, stddev }: LapStats) {
  if (count < 2 || !avg || stddev === null) return undefined
  return Math.max(0, Math.round(100 - 20 * ((100 * stddev) / avg)))
}

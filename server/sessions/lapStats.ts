import type { LapStats } from '@/contract/sessions'

/** What the database sums up over laps: their number, quickest, slowest, total and total of squares. */
export type LapSums = [
  count: number,
  min: number | null,
  max: number | null,
  total: number,
  squares: number,
]

/** For a row of `session`, as JSON. */
export const lapSums = `(SELECT json_array(count(*), min(time), max(time),
    coalesce(sum(time), 0), coalesce(sum(time * time), 0))
  FROM lapTime WHERE sessionId = session.id)`

/** How quick and how even the laps of a session were. */
export function lapStats([count, min, max, total, squares]: LapSums): LapStats {
  if (count === 0) return { min, max, avg: null, stddev: null, count }
  const spread = Math.max(0, count * squares - total ** 2) // whole numbers: equal laps give exactly 0
  return { min, max, avg: total / count, stddev: Math.sqrt(spread) / count, count }
}

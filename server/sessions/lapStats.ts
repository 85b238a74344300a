import type { LapStats } from '@/contract/sessions'

const sum = (values: number[]) => values.reduce((total, value) => total + value, 0)

/** How quick and how even the laps of a session were. */
export function lapStats(times: number[]): LapStats {
  const count = times.length
  if (count === 0) return { min: null, max: null, avg: null, stddev: null, count }
  const avg = sum(times) / count
  const stddev = Math.sqrt(sum(times.map((time) => (time - avg) ** 2)) / count)
  return { min: Math.min(...times), max: Math.max(...times), avg, stddev, count }
}

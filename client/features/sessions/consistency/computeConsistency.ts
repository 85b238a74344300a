import { type ConsistencyOptions, rateConsistency, type SessionKind } from '@/contract/consistency'
import { formatLapTime } from '@/client/ui/formats/unitFormatters'

export type LapTimeBin = { range: string; count: number; min: number; max: number }

/** Bins of the histogram, fastest laps first. */
function distribute(lapTimes: number[], locale: string): LapTimeBin[] {
  const fastest = Math.min(...lapTimes)
  const count = Math.min(10, Math.max(5, Math.floor(lapTimes.length / 3)))
  const width = (Math.max(...lapTimes) - fastest) / count
  const bins = Array.from({ length: count }, (_, index) => {
    const min = fastest + index * width
    return { range: formatLapTime(min, locale), count: 0, min, max: fastest + (index + 1) * width }
  })
  // the slowest lap is on the upper bound of the last bin, or beyond it by a rounding error
  for (const time of lapTimes) (bins.find(({ max }) => time < max) ?? bins.at(-1)!).count++
  return bins
}

/** Computes the consistency of lap times; undefined with fewer than two laps. */
export function computeConsistency(
  lapTimes: number[],
  options: ConsistencyOptions,
  session: SessionKind,
  locale: string,
) {
  const rated = rateConsistency(lapTimes, options, session)
  if (!rated) return undefined
  const { kept, ...rating } = rated
  return {
    ...rating,
    bestLap: Math.min(...kept),
    worstLap: Math.max(...kept),
    lapCount: lapTimes.length,
    includedCount: kept.length,
    distribution: distribute(lapTimes, locale),
  }
}

export type ConsistencyResult = NonNullable<ReturnType<typeof computeConsistency>>

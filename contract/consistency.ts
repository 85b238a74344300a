/** How consistent the laps of a session were, the same on its page and in the coach's answers. */

import type { SessionType } from './sessions'

export type ConsistencyOptions = {
  /**
   * `contextual` thresholds depend on weather and session type, `absolute` ones are always the
   * same.
   */
  comparisonMode: 'contextual' | 'absolute'
  /** Excludes out-lap and in-lap. */
  excludeFirstLast: boolean
  outlierHandling: 'include' | 'exclude'
}

/** Default options: without out-lap, in-lap and outliers. */
export const usualOptions: ConsistencyOptions = {
  comparisonMode: 'contextual',
  excludeFirstLast: true,
  outlierHandling: 'exclude',
}

export type ConsistencyRating = 'excellent' | 'good' | 'average' | 'poor'

/** The highest coefficient of variation for each rating, in percent. */
export type ConsistencyThresholds = Record<ConsistencyRating, number>

const thresholdsOf = (excellent: number, good: number, average: number, poor: number) => ({
  excellent,
  good,
  average,
  poor,
})
const thresholds: Record<'dry' | 'wet', Record<SessionType, ConsistencyThresholds>> = {
  dry: {
    qualifying: thresholdsOf(0.5, 1.5, 3, 5),
    race: thresholdsOf(1, 2.5, 4.5, 7),
    practice: thresholdsOf(1, 2, 4, 6),
  },
  wet: {
    qualifying: thresholdsOf(2, 4, 7, 10),
    race: thresholdsOf(2.5, 5, 8, 12),
    practice: thresholdsOf(2.2, 4.5, 7.5, 11),
  },
}

const mean = (values: number[]) => values.reduce((sum, value) => sum + value, 0) / values.length

/** Detects out-lap and in-lap: the first and last lap, if they are much slower than the others. */
export function detectOutInLaps(lapTimes: number[]) {
  if (lapTimes.length < 3) return {}
  const last = lapTimes.length - 1
  const middle = mean(lapTimes.slice(1, last))
  const isSlow = (index: number) => 100 * lapTimes[index]! > 115 * middle // integers, since 1.15 has no exact floating-point value
  return {
    outLapIndex: isSlow(0) ? 0 : undefined,
    inLapIndex: isSlow(last) ? last : undefined,
  }
}

/** Detects outliers by their distance from the middle half of all laps (interquartile range). */
export function detectOutlierLaps(lapTimes: number[], ignored: number[] = []) {
  const kept = lapTimes
    .map((time, index) => ({ time, index }))
    .filter(({ index }) => !ignored.includes(index))
  if (kept.length < 4) return []
  const sorted = kept.map(({ time }) => time).sort((a, b) => a - b)
  const at = (part: number) => sorted[Math.floor(part * sorted.length)]!
  const [q1, q3] = [at(0.25), at(0.75)]
  const reach = 1.5 * (q3 - q1)
  return kept.filter(({ time }) => time < q1 - reach || time > q3 + reach).map(({ index }) => index)
}

/** Flags out-lap, in-lap and outliers, and which of them are excluded. */
export function lapsApart(
  lapTimes: number[],
  { excludeFirstLast, outlierHandling }: ConsistencyOptions = usualOptions,
) {
  const { outLapIndex, inLapIndex } = detectOutInLaps(lapTimes)
  const outInLaps = [outLapIndex, inLapIndex].filter((index) => index !== undefined)
  const ignored = excludeFirstLast ? outInLaps : []
  const outlierIndices = outlierHandling === 'exclude' ? detectOutlierLaps(lapTimes, ignored) : []
  return {
    outLapIndex,
    inLapIndex,
    outlierIndices,
    excludedIndices: [...ignored, ...outlierIndices],
  }
}

type Band = { rating: ConsistencyRating; score: number }

/**
 * Score bands: 90–100, 70–90, 40–70 and below. A value on a threshold falls into the lower band.
 */
function judge(cv: number, limits: ConsistencyThresholds): Band {
  const { excellent, good, average, poor } = limits
  const share = (from: number, to: number) => (to - cv) / (to - from)
  if (cv < excellent) return { rating: 'excellent', score: 90 + 10 * share(0, excellent) }
  if (cv < good) return { rating: 'good', score: 70 + 20 * share(excellent, good) }
  if (cv < average) return { rating: 'average', score: 40 + 30 * share(good, average) }
  return { rating: 'poor', score: Math.max(0, 40 * share(average, poor)) }
}

/** The same bands for every session; the score is at least 10. */
function judgeAbsolutely(cv: number): Band {
  const band = judge(cv, thresholdsOf(2, 5, 10, 20))
  return band.rating === 'poor' ? { ...band, score: Math.max(10, 40 - 3 * (cv - 10)) } : band
}

export type SessionKind = { isWet: boolean; type: SessionType }

/** Rates how consistent lap times are; undefined with fewer than two laps. */
export function rateConsistency(
  lapTimes: number[],
  options: ConsistencyOptions,
  { isWet, type }: SessionKind,
) {
  const apart = lapsApart(lapTimes, options)
  const kept = lapTimes.filter((_, index) => !apart.excludedIndices.includes(index))
  if (kept.length < 2) return undefined

  const meanMs = mean(kept)
  const stdDev = Math.sqrt(mean(kept.map((time) => (time - meanMs) ** 2)))
  const cv = (stdDev / meanMs) * 100
  const limits = thresholds[isWet ? 'wet' : 'dry'][type]
  return {
    ...(options.comparisonMode === 'absolute' ? judgeAbsolutely(cv) : judge(cv, limits)),
    mean: meanMs,
    stdDev,
    cv,
    thresholds: limits,
    kept,
    ...apart,
  }
}

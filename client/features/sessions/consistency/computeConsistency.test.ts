/*
 * Checks the scoring of lap times through computeConsistency, and the detection of out and in laps
 * directly. The cases share a base of dry practice, contextual scoring and all laps included, and
 * each one overrides only what it is about. The expected numbers pin down the limits, the score
 * curves and the bins of the histogram.
 */
import { expect, test } from 'vitest'
import { type ConsistencyOptions, detectOutInLaps } from '@/contract/consistency'
import { computeConsistency } from './computeConsistency'

const dryPractice = { isWet: false, type: 'practice' } as const
const all: ConsistencyOptions = {
  comparisonMode: 'contextual',
  excludeFirstLast: false,
  outlierHandling: 'include',
}
const absolute = { ...all, comparisonMode: 'absolute' } as const
/**
 * Later options win over the base, so a case names only its differences.
 */
const compute = (laps: number[], options = {}, session = dryPractice) =>
  computeConsistency(laps, { ...all, ...options }, session, 'en')

/**
 * Without the first and last lap the mean is 95_125 and the deviation about 739.5, hence 0.7774 %.
 */
const outAndIn = [120_000, 95_000, 96_000, 94_000, 95_500, 118_000]
const oneSlow = [95_000, 96_000, 94_000, 95_500, 130_000, 95_200, 94_800, 96_100]

// Excluded indices refer to the original list. The slow lap at index 4 moves to 5 when an out lap
// is put in front, while the figures stay the same.
test.each([
  ['without the way out and in', outAndIn, { excludeFirstLast: true }, 0.7774, 92.23, [0, 5]],
  ['by fixed bands', outAndIn, { ...absolute, excludeFirstLast: true }, 0.7774, 96.11, [0, 5]],
  ['with every lap', outAndIn, {}, 10.95, 0, []],
  ['with every lap, by fixed bands', outAndIn, absolute, 10.95, 37.16, []],
  ['without an outlier', oneSlow, { outlierHandling: 'exclude' }, 0.707, 92.93, [4]],
  [
    'with outliers sought among the laps that are left',
    [120_000, ...oneSlow],
    { excludeFirstLast: true, outlierHandling: 'exclude' },
    0.707,
    92.93,
    [0, 5],
  ],
])('measures a session %s', (_, laps, options, cv, score, excluded) => {
  const result = compute(laps, options)!
  expect(result.cv).toBeCloseTo(cv, 2)
  expect(result.score).toBeCloseTo(score, 2)
  expect(result.excludedIndices).toEqual(excluded)
})

/** Two laps with exactly this coefficient of variation, in percent. */
const varying = (cv: number) => [100_000 - 1000 * cv, 100_000 + 1000 * cv]

// Both laps lie 1000 times cv from a mean of 100_000, so their population deviation is exactly cv
// percent. A sample deviation would be larger by the root of 2.
test.each([
  [0, 100, 'excellent', 100],
  [0.5, 95, 'excellent', 97.5],
  [1, 90, 'good', 95],
  [1.5, 80, 'good', 92.5],
  [2, 70, 'average', 90],
  [3, 55, 'average', 83.33],
  [4, 40, 'poor', 76.67],
  [5, 20, 'poor', 70],
  [7, 0, 'poor', 58],
  [10, 0, 'poor', 40],
  [12, 0, 'poor', 34],
  [25, 0, 'poor', 10],
])('a variation of %d % is worth %d points, or by fixed bands', (cv, score, rating, fixed) => {
  const result = compute(varying(cv))!
  expect(result.score).toBeCloseTo(score, 2)
  expect(result.rating).toBe(rating)
  expect(compute(varying(cv), absolute)!.score).toBeCloseTo(fixed, 2)
})

test('rain and a race allow more', () => {
  // The same 4 % is rated poor in a dry practice, as the table above shows, so a better rating can
  // come only from the session.
  const ratingOf = (session: object) =>
    compute(varying(4), {}, { ...dryPractice, ...session })!.rating
  expect(ratingOf({ type: 'race' })).toBe('average')
  expect(ratingOf({ type: 'race', isWet: true })).toBe('good')
})

// Both cases leave a single lap, and one lap has no variation to measure.
test.each([
  ['one lap', [95_000]],
  ['three laps of which the way out and in go', [120_000, 95_000, 118_000]],
])('%s: nothing can be told', (_, laps) =>
  expect(compute(laps, { excludeFirstLast: true })).toBeUndefined(),
)

// Against the middle lap of 100_000 the limit is 115_000. The first lap just meets it and stays,
// the last exceeds it by 1 and is detected.
test('a first lap must be more than 15 % slower to be the way out', () =>
  expect(detectOutInLaps([115_000, 100_000, 115_001])).toEqual({
    outLapIndex: undefined,
    inLapIndex: 2,
  }))

// The first case has five bars of 5_200 from 94_000 on, so four laps fall in the first and two in
// the last. In the third, 0.1 + 0.2 comes out slightly above 0.3, which keeps that lap in the
// first bar.
test.each([
  ['all laps, those left out too', outAndIn, [4, 0, 0, 0, 2]],
  ['equal laps in the last bar', [95_000, 95_000, 95_000], [0, 0, 0, 0, 3]],
  ['the slowest lap in spite of rounding', [0.1, 0.2, 0.3, 1.1], [3, 0, 0, 0, 1]],
])('counts %s', (_, laps, counts) =>
  expect(compute(laps)!.distribution.map(({ count }) => count)).toEqual(counts),
)

// A third of the laps, rounded down and held between 5 and 10: 17 gives 5, 18 gives 6, and 40
// would give 13 but stops at 10.
test.each([
  [17, 5],
  [18, 6],
  [40, 10],
])('%i laps stand in %i bars', (laps, bars) => {
  const times = Array.from({ length: laps }, (_, lap) => 95_000 + lap)
  expect(compute(times)!.distribution).toHaveLength(bars)
})

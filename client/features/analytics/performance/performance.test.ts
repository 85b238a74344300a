/*
 * Checks the two ways a period is applied: frequencyBars counts listed months, recentPoints counts
 * days back from a given moment.
 */
import { expect, test } from 'vitest'
import { colours } from '@/client/ui/theme/colours'
import { frequencyBars } from './frequencyBars'
import { recentPoints } from './recentPoints'

/**
 * Consecutive months from January 2025; the thirteenth count has index 12 and falls in January
 * 2026.
 */
const months = (...counts: number[]) =>
  counts.map((count, index) => ({
    year: 2025 + Math.floor(index / 12),
    month: (index % 12) + 1,
    count,
  }))

test('the last listed months stand in their order, the busiest of them in green', () => {
  // Fourteen months in reverse, so the order has to come from sorting. The 40 belongs to the
  // oldest month and must not affect the colours of the last six.
  const points = months(40, 1, 2, 3, 4, 5, 6, 7, 8, 9, 1, 2, 9, 3).toReversed()
  const bars = frequencyBars(points, '6months', 'en')
  expect(bars.map(({ label, value }) => `${label} ${value}`)).toEqual([
    'Sept 25 8',
    'Oct 25 9',
    'Nov 25 1',
    'Dec 25 2',
    'Jan 26 9',
    'Feb 26 3',
  ])
  // Two months tie at 9, and both are green.
  expect(bars.flatMap(({ fill, value }) => (fill === colours.green700 ? value : []))).toEqual([
    9, 9,
  ])
  expect(frequencyBars(points, '1year', 'en')).toHaveLength(12)
  expect(frequencyBars(points, 'all', 'en')).toHaveLength(14)
  expect(frequencyBars([], 'all', 'en')).toEqual([])
})

test.each([
  ['6months', 1],
  ['1year', 2],
  ['all', 3],
] as const)('of the last %s, %i of the sessions count', (span, count) => {
  const now = new Date('2026-06-30T10:00:00Z')
  // The limits are 180 and 365 days before now: the last date lies exactly on the first limit and
  // counts, the middle one misses it by a second, and the first misses the yearly limit by a
  // second.
  const dates = ['2025-06-30T09:59:59Z', '2026-01-01T09:59:59Z', '2026-01-01T10:00:00Z']
  const points = dates.map((date) => ({ date, bestLapTime: 95_500 }))
  expect(recentPoints(points, span, now)).toHaveLength(count)
})

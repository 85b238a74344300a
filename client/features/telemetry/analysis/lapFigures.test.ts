/*
 * Checks the sector bests and the consistency rating with small sets of laps worked out by hand.
 */
import { expect, test } from 'vitest'
import type { SectorTimes } from '@/contract/telemetry'
import { consistency, sectorBests, theoreticalBest } from './lapFigures'

/**
 * Sectors without a given time become null.
 */
const lap = (lapNumber: number, ...times: (number | null)[]) => ({
  lapNumber,
  lapTimeMs: 100_000,
  ...(Object.fromEntries(
    [1, 2, 3, 4, 5, 6, 7, 8, 9].map((number) => [`sector${number}Ms`, times[number - 1] ?? null]),
  ) as SectorTimes), // has every member of the type
})

// Laps 3 and 5 tie in sector 1, so the earlier one is named. The sum is 30,100 + 40,200 + 35,000.
test('the best sectors make the theoretical best lap; a time of 0 is none', () => {
  const laps = [
    lap(2, 31_000, 40_200, 0),
    lap(3, 30_100, 41_000, 36_000),
    lap(5, 30_100, null, 35_000),
  ]
  expect(sectorBests(laps).map(({ lapNumber }) => lapNumber)).toEqual([3, 2, 5])
  expect(theoreticalBest(laps)).toBe(105_300)
  expect(theoreticalBest([lap(1), lap(2, 0)])).toBeUndefined()
})

// For 100 and 102 the mean is 101 and the deviation 1, so the variation is 0.99%.
test.each([
  [[100, 102], false, 'excellent', 83],
  [[90, 92, 95, 91], false, 'average', 66],
  [[90, 92, 95, 91], true, 'excellent', 82],
  [[94, 106], false, 'poor', 0],
])('laps of %j seconds, wet %s, are %s', (times, isWet, rating, score) => {
  expect(consistency(times, isWet)).toEqual({ rating, score })
})

test('one lap is neither even nor uneven', () => expect(consistency([100], false)).toBeUndefined())

/*
 * Checks the numbering, labels and seconds of chart points.
 */
import { expect, test } from 'vitest'
import { progressionPoints } from './progressionPoints'

test('two sessions of a day stay apart, and only other years are named', () => {
  const at = (date: string, bestLapTime: number) => ({ date, bestLapTime })
  // The first date needs a local time zone ahead of UTC to fall in 2026, the year of the fixed
  // present, and so lose its year.
  const points = [
    at('2025-12-31T23:30:00.000Z', 131_250), // 1 January in local time
    at('2025-06-14T07:00:00.000Z', 130_500),
    at('2025-06-14T12:00:00.000Z', 128_412),
  ]
  const drawn = progressionPoints(points, 'en-GB', new Date('2026-07-01'))
  expect(drawn.map(({ index, label, seconds }) => [index, label, seconds])).toEqual([
    [0, '1 Jan', 131.25],
    [1, '14 Jun 25', 130.5],
    [2, '14 Jun 25', 128.412],
  ])
})

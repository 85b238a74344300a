/*
 * Feeds sums of laps through the server's statistics into the score, so both are tested as a pair.
 */
import { expect, test } from 'vitest'
import { lapStats } from '@/server/sessions/lapStats'
import { shareConsistencyScore } from './shareConsistencyScore'

const sum = (figures: number[]) => figures.reduce((total, figure) => total + figure, 0)

test.each([
  [[95_000, 96_000, 94_000, 95_500], 84],
  [[95_000, 96_000], 90],
  [[95_000, 95_000, 95_000], 100],
  [[120_000, 95_000, 118_000], 0],
  [[95_000], undefined],
  [[], undefined],
])('scores the laps %o', (laps, score) => {
  const squares = sum(laps.map((lap) => lap ** 2))
  const stats = lapStats({
    storedLaps: laps.length,
    quickestLap: null,
    slowestLap: null,
    lapsTime: sum(laps),
    lapsSquared: squares,
  })
  // For 95,000 and 96,000 the deviation is 500, or 0.52 % of the mean, which leaves 89.5, rounded
  // to 90.
  expect(shareConsistencyScore(stats)).toBe(score)
})

import { expect, test } from 'vitest'
import { without, withOneMore, withTime } from './lapList'

const laps = [90_000, 83_456, 85_000, 84_000].map((time, index) => ({ lapNumber: index + 1, time }))

test('a removed lap leaves no gap in the count', () => {
  expect(without(laps, 1)).toEqual([
    { lapNumber: 1, time: 90_000 },
    { lapNumber: 2, time: 85_000 },
    { lapNumber: 3, time: 84_000 },
  ])
})

test('a lap is put right by its place, for two may carry one number', () => {
  const twice = [
    { lapNumber: 4, time: 90_000 },
    { lapNumber: 4, time: 91_000 },
  ]
  expect(withTime(twice, 1, 89_000).map(({ time }) => time)).toEqual([90_000, 89_000])
})

test.each([
  [laps, 87_629],
  [[], 63_000],
])('a new lap is a little slower than the best', (before, time) =>
  expect(withOneMore(before).at(-1)).toMatchObject({ lapNumber: before.length + 1, time }),
)

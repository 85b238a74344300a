/*
 * Checks the list helpers for laps: numbers stay consecutive after a removal, edits go by
 * position, and a lap with time 0 counts as not yet timed.
 */
import { expect, test } from 'vitest'
import { fastestOf, timedLaps, without, withOneMore, withTime } from './lapList'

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

// The second call returns the list unchanged, as its last lap still has time 0. Without leaving
// that lap out, the fastest time would be 0.
test('a new lap is no time until it is typed, and there is one at once', () => {
  const more = withOneMore(laps)
  expect(more).toHaveLength(5)
  expect(withOneMore(more)).toHaveLength(5)
  expect(fastestOf(more)).toBe(83_456)
  expect(timedLaps(more)).toEqual(laps)
})

/*
 * Checks the figures computed from sessions: statistics of a track, best setup, counts by type,
 * wet against dry, and the improvement over time. The cases concentrate on missing lap times, ties
 * and the order of results. Two small builders supply sessions with just the fields that the
 * functions read.
 */
import { expect, test } from 'vitest'
import { improvementOf } from '@/client/features/analytics/progressionPoints'
import { sessionFigures, trackStatistics, wetDifference } from './trackFigures'

const visit = (day: string, bestLapTime: number | null) => ({
  day: `2026-05-${day}`,
  bestLapTime,
})

test('speeds are averaged, not lap times; a session without a lap time is a visit all the same', () => {
  // Neither sorted by day nor complete: the latest visit has no lap time, yet it must still supply
  // lastVisit.
  const visits = [visit('03', 100_000), visit('09', null), visit('01', 105_000), visit('02', 0)]
  const { speedKmh, ...rest } = trackStatistics(visits, 2500)
  // Over 2500 m, the laps of 100 and 105 seconds give 90 and 85.71 km/h, on average 87.86.
  // Computed from the mean lap of 102.5 seconds it would be 87.80, so one decimal is enough to
  // tell the two methods apart.
  expect(speedKmh?.toFixed(1)).toBe('87.9')
  expect(rest).toEqual({
    bestLap: 100_000,
    averageLap: 102_500,
    sessionCount: 4,
    lastVisit: '2026-05-09',
  })
  expect(trackStatistics(visits, null).speedKmh).toBeUndefined()
  // toEqual ignores properties that are undefined, so the missing laps, speed and last visit need
  // not be listed.
  expect(trackStatistics([], 2500)).toEqual({ sessionCount: 0 })
})

/**
 * A wet ride is also a race and a dry one is practice, so one flag varies both the weather and the
 * type.
 */
const ride = (bestLapTime: number | null, setupId: string | null = null, isWet = false) => ({
  type: isWet ? ('race' as const) : ('practice' as const),
  bestLapTime,
  numberOfLaps: 5,
  isWet,
  setupId,
  setup: setupId === null ? null : { name: setupId.toUpperCase() },
})

test('of setups with the same best lap the one met first wins, with all its sessions', () => {
  // Setup a reaches 95000 only in its second ride, after b, but was met first and wins the tie.
  // The ride without a lap time does not count for b, and the quickest ride has no setup, so it
  // affects just the overall best lap.
  const rides = [
    ride(96_000, 'a'),
    ride(95_000, 'b'),
    ride(95_000, 'a'),
    ride(null, 'b'),
    ride(90_000),
  ]
  const { bestSetup, bestLap } = sessionFigures(rides)
  expect(bestSetup).toEqual({ name: 'A', bestLap: 95_000, sessionCount: 2 })
  expect(bestLap).toBe(90_000)
})

test('dry and wet bests stand apart, kinds come in the order of the sessions', () => {
  // Three rides of 5 laps make 15, including the one without a lap time. Race comes first because
  // the first ride is one.
  const figures = sessionFigures([ride(110_000, null, true), ride(100_000), ride(null, null, true)])
  expect(figures).toMatchObject({ dryBest: 100_000, wetBest: 110_000, lapCount: 15 })
  expect(figures.typeCounts).toEqual([
    { type: 'race', count: 2 },
    { type: 'practice', count: 1 },
  ])
})

test.each([
  [100_000, 110_500, '+0:10.500', true],
  [100_000, 98_000, '-0:02.000', false],
  [100_000, 100_000, '+0:00.000', false],
  [undefined, 98_000, undefined, undefined],
])('dry %s and wet %s differ by %s', (dryBest, wetBest, text, isSlower) =>
  expect(wetDifference(dryBest, wetBest, 'en')).toEqual(text && { text, isSlower }),
)

// A positive result means faster: from 100000 to 98500 is a gain of 1.5 seconds, or 1.5 percent of
// the first lap. A single lap leaves nothing to compare.
test.each([
  [[100_000, 99_000, 98_500], { seconds: 1.5, percent: 1.5 }],
  [[100_000, 102_000], { seconds: -2, percent: -2 }],
  [[100_000], undefined],
])('from %s the improvement is %o', (laps, improvement) => {
  const points = laps.map((bestLapTime) => ({ date: '2026-05-01', bestLapTime }))
  expect(improvementOf(points)).toEqual(improvement)
})

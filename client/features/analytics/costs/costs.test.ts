/*
 * Checks the moving average behind the trend and the dates of the cost filter, above all where
 * time zones and the calendar make them shift.
 */
import { expect, test, vi } from 'vitest'
import { costFilter } from './costFilter'
import { movingAverage } from './movingAverage'

// The last value of the first case is (200 + 300 + 400) / 3 = 300; the first two average only what
// is there so far.
test.each([
  [
    [100, 200, 300, 400],
    [100, 150, 200, 300],
  ],
  [
    [100, 200],
    [100, 150],
  ],
  [[80], [80]],
  [[], []],
])('the trend of %j is %j', (amounts, trend) => expect(movingAverage(amounts)).toEqual(trend))

// Times in the `now` column are local to the zone, the expected ones are UTC. 29 February 2028
// less a year does not exist, so it rolls over to 1 March 2027.
test.each([
  ['Europe/Warsaw', '30', '2026-04-10T10:00', '2026-03-11T09:00', '2026-04-10T08:00'], // daylight saving time began in between
  ['Europe/Warsaw', '365', '2028-02-29T10:00', '2027-03-01T09:00', '2028-02-29T09:00'],
  ['Pacific/Auckland', '90', '2026-06-14T08:00', '2026-03-15T19:00', '2026-06-14T00:00'], // still the day before in UTC
] as const)('in %s the last %s days at %s', (zone, period, now, from, to) => {
  // The zone must be set before the dates are made, and is restored before the assertion so that a
  // failure cannot leave it set for later tests.
  vi.stubEnv('TZ', zone)
  const filter = costFilter(period, 'r6', new Date(now))
  vi.unstubAllEnvs()
  expect(filter).toEqual({
    motorcycleId: 'r6',
    dateFrom: `${from}:00.000Z`,
    dateTo: `${to}:00.000Z`,
  })
})

test('without a choice everything counts', () => expect(costFilter('all', '')).toEqual({}))

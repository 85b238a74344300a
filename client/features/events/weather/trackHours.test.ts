/*
 * Checks which hours the forecast row shows and how surface and grip are read from an hour. The
 * cases change single values of one dry hour and sit close to the thresholds.
 */
import { expect, test } from 'vitest'
import type { HourlyTrackCondition } from '@/contract/weather'
import { gripOf, hoursShown, surfaceOf } from './trackHours'

const hour = {
  time: '2026-06-27T00:00:00.000Z',
  temperature: 20,
  surfaceTemperature: 30,
  precipitationProbability: 10,
  slipperinessIndex: 8,
  iceRisk: false,
  wetProbability: 0,
  moistProbability: 0,
} satisfies HourlyTrackCondition

const day = Array.from({ length: 24 }, (_, index) => ({
  ...hour,
  time: new Date(Date.parse(hour.time) + index * 3_600_000).toISOString(),
}))

// At 08:59, three hours earlier is 05:59, rounded down to 05:00, so index 5 comes first. At 22:10
// it is index 19, which leaves 5 of the 24 hours.
test.each([
  ['2026-06-27T08:59:00Z', 5, 15],
  ['2026-06-27T22:10:00Z', 19, 5],
  ['2026-06-26T08:00:00Z', 0, 15], // all hours are in the future
  ['2026-06-29T08:00:00Z', 0, 15], // all hours are in the past
])('at %s shows the hours from %i o’clock on', (now, first, count) => {
  expect(hoursShown(day, Date.parse(now))).toEqual(day.slice(first, first + count))
})

// The limits themselves do not count: 20 and 50 are still dry, 21 is damp. A condition that was
// sent beats the probabilities.
test.each([
  [{ iceRisk: true, trackCondition: 'DRY' as const }, 'iceRisk'],
  [{ trackCondition: 'VERY_WET' as const }, 'very_wet'],
  [{ trackCondition: 'DRY' as const, wetProbability: 90 }, 'dry'],
  [{ wetProbability: 20, moistProbability: 50 }, 'dry'],
  [{ wetProbability: 21, moistProbability: 50 }, 'damp'],
  [{ wetProbability: 61 }, 'very_wet'],
])('sees %o as %s', (values, surface) => {
  expect(surfaceOf({ ...hour, ...values })).toBe(surface)
})

// The level follows the exact value, not the rounded one: 39.6 shows as 40 but is still an error.
test.each([
  [{ gripPercentage: 39.6 }, 40, 'error'],
  [{ gripPercentage: 69.9 }, 70, 'warning'],
  [{ gripPercentage: 70 }, 70, 'success'],
  [{ gripPercentage: 0, slipperinessIndex: 80 }, 20, 'success'],
])('reads the grip of %o as %i%', (values, percent, level) => {
  expect(gripOf({ ...hour, ...values })).toEqual({ percent, level })
})

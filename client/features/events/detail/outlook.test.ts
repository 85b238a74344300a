/*
 * Checks the date arithmetic of `outlook` against a fixed evening: the reach of the forecast, the
 * days requested and the span of riding.
 */
import { expect, test } from 'vitest'
import { daysToAsk, forecastDays, isFurtherThan, ridingTime } from './outlook'

/**
 * Texts without an offset are read as local time, so the cases don't depend on the machine's zone.
 */
const at = (text: string) => new Date(text)
const now = at('2026-06-01T20:00').getTime()
const from = (start: string, end?: string) => ({
  startDate: at(start),
  endDate: end ? at(end) : null,
})

test.each([
  ['exactly 16 days ahead', from('2026-06-17T20:00'), false],
  ['an hour more', from('2026-06-17T21:00'), true],
  ['long over', from('2026-05-01T12:00'), false],
  ['without a day', { startDate: null, endDate: null }, true],
])('an event %s is out of reach of the forecast: %o', (_name, event, isFar) => {
  expect(isFurtherThan(forecastDays, event, now)).toBe(isFar)
})

// Tomorrow noon is 16 hours off, which rounds to 1 day; two days of riding make it 3. The last
// case would reach 18 and is capped at 16.
test.each([
  ['today', from('2026-06-01T12:00', '2026-06-01T12:00'), 1],
  ['today, without an end', from('2026-06-01T12:00'), 2],
  ['tomorrow and the day after', from('2026-06-02T12:00', '2026-06-03T12:00'), 3],
  ['at the end of the forecast', from('2026-06-17T12:00'), 16],
])('asks for the days of an event %s', (_name, event, days) => {
  expect(daysToAsk(event, now)).toBe(days)
})

test('a day of riding ends before midnight, also after the clocks changed', () => {
  expect(ridingTime(from('2026-06-05T12:00'), now)).toEqual({
    eventDate: '2026-06-05T06:00',
    raceDurationMinutes: 960,
  })
  // One night gives (24 + 16) × 60.
  expect(ridingTime(from('2026-10-24T12:00', '2026-10-25T12:00'), now).raceDurationMinutes).toBe(
    2400,
  )
})

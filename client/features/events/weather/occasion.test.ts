/*
 * Checks the dates and the night of an event, and the words for rain, at the edges of their
 * ranges.
 */
import { expect, test, vi } from 'vitest'
import { occasionOf, rainIntensity } from './occasion'

// From 10:00, twelve hours end at 22:00 on the same day, so there the length alone makes the
// night.
test.each([
  ['2026-06-05T10:00', 6, 'Jun 5', false],
  ['2026-06-05T10:00', 12, 'Jun 5', true],
  ['2026-06-05T20:00', 6, 'Jun 5 - Jun 6', true],
  ['2026-06-30T12:00', 48, 'Jun 30 - Jul 2', true],
  ['2026-06-05T23:30:00.000Z', 1, 'Jun 6', false], // after midnight in Warsaw
  ['2026-06-05T00:00:00.000Z', 9, 'Jun 5', false],
])('an event from %s over %i hours is on %s', (start, hours, days, hasNight) => {
  expect(occasionOf(start, hours)).toEqual({ days, hasNight })
})

test('a whole day is the same day west of Greenwich', () => {
  // Read as a moment, this midnight would be 20:00 on June 4 in New York.
  vi.stubEnv('TZ', 'America/New_York')
  expect(occasionOf('2026-06-05T00:00:00.000Z', 9).days).toBe('Jun 5')
})

test('tells rain by its amount', () => {
  expect([0.9, 1, 2.9, 3].map(rainIntensity)).toEqual(['light', 'moderate', 'moderate', 'heavy'])
})

/*
 * Pins how stored kilometres, degrees Celsius, bar and milliseconds are written in the reader's
 * units, and how typed text is read back. The last two tests go both ways: they parse a typed
 * value into the stored unit and expect the same digits after formatting.
 */
import { expect, test, vi } from 'vitest'
import {
  formatDistance,
  formatLapTime,
  formatPressure,
  formatTemperature,
  parseDistanceInput,
  parsePressureInput,
  parseTemperatureInput,
} from './unitFormatters'

// Distances drop trailing zeros, while temperatures and pressures keep a fixed number of digits.
// -0.04 rounds to -0, which must appear without a minus.
test.each([
  [formatDistance(12.345, 'mi', 'en'), '7.7 mi'],
  [formatDistance(1234.5, 'km', 'en'), '1,234.5 km'],
  [formatDistance(10, 'km', 'en'), '10 km'],
  [formatDistance(0.25, 'km', 'en'), '0.3 km'],
  [formatDistance(1.005, 'km', 'en', 2), '1 km'], // stored as a little less
  [formatDistance(0, 'km', 'en'), '0 km'],
  [formatDistance(null, 'km', 'en'), '--'],
  [formatTemperature(20, 'F', 'en'), '68.0°F'],
  [formatTemperature(20, 'C', 'de'), '20,0°C'],
  [formatTemperature(-0.04, 'C', 'en'), '0.0°C'],
  [formatPressure(2, 'psi', 'en'), '29.0 psi'],
  [formatPressure(2, 'psi', 'en', 2), '29.01 psi'],
  [formatPressure(undefined, 'bar', 'en'), '--'],
])('shows %s', (text, expected) => expect(text).toBe(expected))

// Fractions of a millisecond are cut off, not rounded, and minutes run past 59 because there are
// no hours.
test.each([
  [83_456, 'en', '1:23.456'],
  [83_456, 'pl', '1:23,456'],
  [83_456.9, 'en', '1:23.456'],
  [59_999, 'en', '0:59.999'],
  [3_600_000, 'en', '60:00.000'],
  [0, 'en', '0:00.000'],
  [-1, 'en', 'N/A'],
  [Number.NaN, 'en', 'N/A'],
  [null, 'en', 'N/A'],
])('a lap of %s ms in %s is %s', (lapMs, locale, text) =>
  expect(formatLapTime(lapMs, locale)).toBe(text),
)

test('a lap time outlives an unknown language', () => {
  vi.spyOn(console, 'error').mockReturnValue()
  // The space makes this an invalid language tag, so Intl throws and the separator falls back to a
  // point.
  expect(formatLapTime(83_456, 'no language')).toBe('1:23.456')
})

// Only the first comma becomes a point: "1,234.5" turns into "1.234.5", and parseFloat stops at
// the second point.
test.each([
  [parseDistanceInput('12,5', 'km'), 12.5],
  [parseDistanceInput('12,5', 'mi'), 12.5 * 1.60934],
  [parseDistanceInput('1,234.5', 'km'), 1.234],
  [parseDistanceInput('12 km', 'km'), 12],
  [parseDistanceInput('far', 'km'), null],
  [parseDistanceInput('', 'km'), null],
  [parseTemperatureInput('68', 'F'), 20],
  [parsePressureInput('10', 'psi'), 0.689476],
])('reads %s', (value, expected) => expect(value).toBe(expected))

test.each(['18,500', '7', '0.1'])('%s typed in miles comes back as it was', (typed) => {
  // The comma has to go first, or "18,500" would be read as 18.5.
  const stored = parseDistanceInput(typed.replace(',', ''), 'mi')
  expect(formatDistance(stored, 'mi', 'en')).toBe(`${typed} mi`)
})

test.each(['29.5', '33.0'])('%s typed in psi comes back as it was', (typed) =>
  expect(formatPressure(parsePressureInput(typed, 'psi'), 'psi', 'en')).toBe(`${typed} psi`),
)

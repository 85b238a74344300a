/*
 * Pins the edge cases: fractions of a minute are cut off, and a zero lap gives undefined.
 */
import { expect, test } from 'vitest'
import { hoursText, lapText, minutesText } from './raceFigures'

test.each([
  [lapText(95_432, 'en'), '1:35.43'],
  [lapText(0, 'en'), undefined],
  [hoursText(725), '12h 5m'],
  [hoursText(45.7), '45m'],
  [minutesText(95), '1m 35s'],
  [minutesText(0), '0s'],
])('%s', (text, expected) => expect(text).toBe(expected))

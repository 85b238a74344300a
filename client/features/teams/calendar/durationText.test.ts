/*
 * Checks that zero parts are dropped, except that no time at all gives "0m".
 */
import { expect, test } from 'vitest'
import { durationText } from './durationText'

test.each([
  ['09:30', '1h 30m'],
  ['10:00', '2h'],
  ['08:45', '45m'],
  ['08:00', '0m'],
])('from 08:00 to %s: %s', (end, text) => {
  expect(durationText('2026-06-14T08:00:00Z', `2026-06-14T${end}:00Z`)).toBe(text)
})

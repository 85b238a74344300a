/*
 * Pins down which typed pit times are accepted and how seconds are written in the long and short
 * form.
 */
import { expect, test } from 'vitest'
import { formatPitTime, formatPitTimeShort, parsePitTime } from './pitTimeFormat'

// 999:59 gives 999 * 60 + 59 = 59,999; a fourth minute digit is refused, as are seconds without
// two digits or above 59.
test.each([
  ['0:25', 25],
  [' 10:00 ', 600],
  ['1,15', 75],
  ['3.10', 190],
  ['5', 5],
  ['999:59', 59_999],
  ['0:5', undefined],
  ['1:60', undefined],
  ['1,5', undefined],
  ['1000:00', undefined],
  ['', undefined],
])('reads "%s"', (text, seconds) => expect(parsePitTime(text)).toBe(seconds))

test.each([
  [230, '3:50', '3:50'],
  [120, '2:00', '2min'],
  [0, '0:00', '0min'],
  [90, '1:30', '1:30'],
])('writes %i seconds', (seconds, text, short) => {
  expect(formatPitTime(seconds)).toBe(text)
  expect(formatPitTimeShort(seconds)).toBe(short)
})

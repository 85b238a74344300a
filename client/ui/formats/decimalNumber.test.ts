/*
 * Pins how typed numbers are read, how thousands separators are dropped and how stored numbers are
 * written back.
 */
import { expect, test } from 'vitest'
import { decimalText, readDecimal, withoutGrouping } from './decimalNumber'

test.each([
  ['12.5', 12.5],
  [' 12,5 ', 12.5],
  [',5', 0.5],
  ['12.', 12],
  ['−3', -3],
  ['0', 0],
  ['', undefined],
  ['  ', undefined],
  ['1,234.5', Number.NaN], // ambiguous: either one could be the decimal separator
  ['12 km', Number.NaN],
  ['1e3', Number.NaN],
  ['.', Number.NaN],
  ['--', Number.NaN],
])('%j reads as %s', (text, value) => expect(readDecimal(text)).toBe(value))

// A separator counts as grouping only with one to three digits before it and exactly three after
// it, so "76.7" and "1234,567" come back unchanged.
test.each([
  ['12,000', '12000'],
  ['12.000', '12000'],
  ['1 234 567', '1234567'],
  ['1,299.50', '1299.50'],
  ['1.299,5', '1299,5'],
  ['1,299,5', '1,299,5'],
  ['76.7', '76.7'],
  ['1234,567', '1234,567'],
  ['-12,000', '-12,000'],
])('an odometer of %j is %j', (text, plain) => expect(withoutGrouping(text)).toBe(plain))

// Rounding to two digits leaves no trailing zeros, so 12 stays "12".
test.each([
  [29.007600000000004, '29.01'],
  [12, '12'],
  [0, '0'],
  [null, ''],
])('%s is written as %j', (value, text) => expect(decimalText(value)).toBe(text))

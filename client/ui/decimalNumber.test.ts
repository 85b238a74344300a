/*
 * Pins down how typed decimals are read and numbers written. `toBe` compares with Object.is, so
 * NaN matches NaN, and unreadable text stays distinct from blank text, which gives undefined.
 */
import { expect, test } from 'vitest'
import { decimalText, readDecimal } from './decimalNumber'

test.each([
  ['12.5', 12.5],
  [' 12,5 ', 12.5],
  [',5', 0.5],
  ['12.', 12],
  ['−3', -3],
  ['0', 0],
  ['', undefined],
  ['  ', undefined],
  ['1,234.5', Number.NaN], // two separators: nobody can tell which one was meant
  ['12 km', Number.NaN],
  ['1e3', Number.NaN],
  ['.', Number.NaN],
  ['--', Number.NaN],
])('%j reads as %s', (text, value) => expect(readDecimal(text)).toBe(value))

// Rounded to two decimals, without padding whole numbers.
test.each([
  [29.007600000000004, '29.01'],
  [12, '12'],
  [0, '0'],
  [null, ''],
])('%s is written as %j', (value, text) => expect(decimalText(value)).toBe(text))

/*
 * Pins the text of amounts and symbols: a known symbol goes in front, an unknown code behind as
 * typed.
 */
import { expect, test } from 'vitest'
import { formatCurrency, getCurrencySymbol } from './currencyFormat'

// 2.125 is exact in binary, so toFixed rounds this tie up to 2.13.
test.each([
  [12.5, 'eur', '€ 12.50'],
  [1234.5, 'USD', '$ 1234.50'],
  [2.125, 'EUR', '€ 2.13'],
  [0, 'EUR', '€ 0.00'],
  [12.5, 'xyz', '12.50 xyz'],
  [undefined, 'EUR', '-'],
])('%s %s is %s', (amount, code, text) => expect(formatCurrency(amount, code)).toBe(text))

test.each([
  ['chf', 'CHF'],
  ['xyz', 'xyz'],
])('the symbol of %s is %s', (code, symbol) => expect(getCurrencySymbol(code)).toBe(symbol))

/*
 * Writes amounts of money as text. The currency code is looked up in a symbol table regardless of
 * its case, and the amount is rounded by toFixed before it gets the decimal separator of the
 * interface's language.
 */
import { withLocalDecimalSeparator } from './unitFormatters'

/**
 * The keys are upper case because symbolOf converts the code before the lookup.
 */
const CURRENCY_SYMBOLS: Partial<Record<string, string>> = {
  EUR: '€',
  USD: '$',
  GBP: '£',
  PLN: 'zł',
  CHF: 'CHF',
  CZK: 'Kč',
  SEK: 'kr',
  NOK: 'kr',
  DKK: 'kr',
  AUD: 'A$',
  CAD: 'C$',
  NZD: 'NZ$',
  JPY: '¥',
  CNY: '¥',
  HUF: 'Ft',
  BRL: 'R$',
  MXN: 'MX$',
  INR: '₹',
  RUB: '₽',
  ZAR: 'R',
  TRY: '₺',
  AED: 'AED',
  SGD: 'S$',
  HKD: 'HK$',
  KRW: '₩',
  THB: '฿',
}

const symbolOf = (code: string) => CURRENCY_SYMBOLS[code.toUpperCase()]

export const getCurrencySymbol = (code: string) => symbolOf(code) ?? code

/** "12.50" with the decimal separator of the interface's language, without thousands separators. */
export const amountText = (amount: number, decimals = 2) =>
  withLocalDecimalSeparator(amount.toFixed(decimals))

/** "€ 12.50". */
export function formatCurrency(amount: number | null | undefined, code: string, decimals = 2) {
  // Zero must not end up here: it is a real amount and reads "€ 0.00".
  if (amount === null || amount === undefined) return '-'
  const figure = amountText(amount, decimals)
  const symbol = symbolOf(code)
  return symbol ? `${symbol} ${figure}` : `${figure} ${code}`
}

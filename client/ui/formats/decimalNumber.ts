import { withLocalDecimalSeparator } from './unitFormatters'

const pattern = /^[+-]?(\d+[.,]?\d*|[.,]\d+)$/

/**
 * Parses a number field, with point or comma as decimal separator. Undefined for an empty field, NaN for
 * invalid text.
 */
export function readDecimal(text: string) {
  const typed = text.trim().replace('−', '-')
  if (!typed) return undefined
  return pattern.test(typed) ? Number(typed.replace(',', '.')) : Number.NaN
}

/**
 * Removes thousands separators from odometer readings and prices. Nobody types thousandths there, so
 * "12,000", "12.000" and "12 000" all mean twelve thousand.
 */
export function withoutGrouping(text: string) {
  const [, whole, , cents = ''] = grouped.exec(text) ?? []
  return whole ? whole.replace(/\D/g, '') + cents : text
}
/** One separator between all groups, another one before the cents: "1,299.50", "1.299,50". */
const grouped = /^\s*(\d{1,3}([.,'’\s])\d{3}(?:\2\d{3})*)((?!\2)[.,]\d{0,2})?\s*$/

/** For schemas: `z.string().refine(isDecimalOrEmpty, t('…'))`. */
export const isDecimalOrEmpty = (text: string) => !Number.isNaN(readDecimal(text))

/** A stored number as text for a field, without rounding errors of the unit conversion. */
export function decimalText(value: number | null | undefined, mostDigits = 2) {
  if (value === null || value === undefined) return ''
  return withLocalDecimalSeparator(String(Number(value.toFixed(mostDigits))))
}

import { withOwnSign } from './unitFormatters'

const pattern = /^[+-]?(\d+[.,]?\d*|[.,]\d+)$/

/** The number in a field, point or comma: undefined for an empty one, NaN for what is no number. */
export function readDecimal(text: string) {
  const typed = text.trim().replace('−', '-')
  if (!typed) return undefined
  return pattern.test(typed) ? Number(typed.replace(',', '.')) : Number.NaN
}

/**
 * For distances on the road and sums of money, of which nobody types thousandths:
 * there "12,000", "12.000" and "12 000" all mean twelve thousand.
 */
export function withoutGrouping(text: string) {
  const [, whole, , cents = ''] = grouped.exec(text) ?? []
  return whole ? whole.replace(/\D/g, '') + cents : text
}
/** The same sign between all groups, another one before the cents: "1,299.50", "1.299,50". */
const grouped = /^\s*(\d{1,3}([.,'’\s])\d{3}(?:\2\d{3})*)((?!\2)[.,]\d{0,2})?\s*$/

/** For a field's check: `z.string().refine(isDecimalOrEmpty, t('…'))`. */
export const isDecimalOrEmpty = (text: string) => !Number.isNaN(readDecimal(text))

/** A stored number as a field shows it, without the crumbs that converting leaves. */
export function decimalText(value: number | null | undefined, mostDigits = 2) {
  if (value === null || value === undefined) return ''
  return withOwnSign(String(Number(value.toFixed(mostDigits))))
}

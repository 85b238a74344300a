/** "What's 2.1 bar in psi?" asks for no verdict on that pressure. */

import { convertPressure } from '@/contract/units'
import { plain } from '../../lib/plainText'
import type { Formatter } from '../formatter'

/**
 * A unit, a linking word and a second unit must follow each other, with at most one word before
 * the second: "bar in psi" matches, while "2.1 bar" alone does not.
 */
const inOther =
  /\b(?:bars?|psi) (?:in|to|into|as|is how many|sind|na|w|to ile|en|a|son) (?:\w+ )?(?:bar[a-z]*|psi)\b/
const measured = /(\d{1,2}(?:[.,]\d{1,2})?) ?(bar|psi)/i

/**
 * Decimals shown for each unit; a psi is a much smaller step than a bar, so it needs fewer.
 */
const digits = { bar: 2, psi: 1 } as const
type Unit = keyof typeof digits

export function pressureConverted(text: string, { number }: Pick<Formatter, 'number'>) {
  // The amount is read from the text as typed, hence the `i` flag on `measured`; without a match
  // both parts become empty strings and the next line returns undefined.
  const [, amount = '', unit = ''] = measured.exec(text) ?? []
  if (!amount || !inOther.test(plain(text))) return undefined
  const from: Unit = unit.toLowerCase() === 'psi' ? 'psi' : 'bar'
  const to: Unit = from === 'psi' ? 'bar' : 'psi'
  // "2,1" has to become "2.1" first, since `Number` gives NaN for a decimal comma.
  const value = Number(amount.replace(',', '.'))
  const textOf = (one: number, of: Unit) => `${number(one, digits[of])} ${of}`
  return `${textOf(value, from)} = ${textOf(convertPressure(value, from, to), to)}.`
}

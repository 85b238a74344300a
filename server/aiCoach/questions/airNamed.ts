/** The temperature of the air that a question names, or that it is cold. */

import { isColdOutside } from '../answers/coldTrack'

/** The numbers that riders write as words, without accents. */
const spelled = [
  { number: 0, words: ['zero', 'null', 'cero'] },
  { number: 5, words: ['five', 'funf', 'piec', 'cinco'] },
  { number: 10, words: ['ten', 'zehn', 'dziesiec', 'diez'] },
  { number: 15, words: ['fifteen', 'funfzehn', 'pietnascie', 'quince'] },
  { number: 20, words: ['twenty', 'zwanzig', 'dwadziescia', 'veinte'] },
  { number: 30, words: ['thirty', 'dreissig', 'trzydziesci', 'treinta'] },
]

const degrees = new RegExp(
  `\\b(minus |menos )?(\\d{1,3}|${spelled.flatMap(({ words }) => words).join('|')}) (c|f|celsius|degrees?|grad|stopni\\w*|grados?)\\b`,
)

/** What is cold here is the tire, and not the air. */
const coldTire =
  /\b(cold (\w+ )?(tires?|tyres?|pressures?|psi|bar)|(en|na) (frio|zimno)|reifen (\w+ )?kalt|kalt\w* (reifen\w*|druck|luftdruck)|kaltdruck)\b/g

/** The air that a question names: its degrees, or only that it is cold. */
export function airNamed(text: string): number | 'cold' | undefined {
  const [, minus, count] = degrees.exec(text) ?? []
  if (!count) return isColdOutside(text.replace(coldTire, ' ')) ? 'cold' : undefined
  const number = spelled.find(({ words }) => words.includes(count))?.number ?? Number(count)
  return minus ? -number : number
}

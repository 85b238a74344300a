/** Sets one figure of two records, days or tracks side by side: which has more, the difference, or both together. */

import type { Texts } from '../../lib/language'
import type { Answer } from '../answer'
import { garageTexts } from './garageTexts'
import { type Formatter, plainly } from '../formatter'
import { motorcycleTexts } from './motorcycleTexts'

const texts = {
  more: {
    en: 'More: {name}, by {gap}.',
    pl: 'Więcej: {name}, o {gap}.',
    de: 'Mehr: {name}, um {gap}.',
    es: 'Más: {name}, con {gap} de diferencia.',
  },
  less: {
    en: 'Less: {name}, by {gap}.',
    pl: 'Mniej: {name}, o {gap}.',
    de: 'Weniger: {name}, um {gap}.',
    es: 'Menos: {name}, con {gap} de diferencia.',
  },
  gap: {
    en: 'Difference: {gap}.',
    pl: 'Różnica: {gap}.',
    de: 'Unterschied: {gap}.',
    es: 'Diferencia: {gap}.',
  },
  same: {
    en: 'Both the same.',
    pl: 'Tyle samo.',
    de: 'Beides gleich.',
    es: 'Lo mismo en ambos casos.',
  },
} satisfies Record<string, Texts>

export type BothAsked = 'more' | 'less' | 'gap' | 'sum'

export type BothFigures = {
  /** A figure that isn't recorded is undefined. */
  sides: { name: string; amount: number | undefined }[]
  textOf: (amount: number) => string
  /** What both come to, where that is less than their sum, because they share some rides. */
  together?: number
  /** Lap times of two tracks aren't. */
  isComparable?: boolean
  /** What else was asked, but isn't recorded. */
  note?: string | false
}

export function bothBeside(
  { say }: Formatter,
  { sides, textOf, together, note, isComparable = true }: BothFigures,
  asked: BothAsked,
): Answer {
  const beside = sides.map(
    ({ name, amount }) =>
      `${plainly(name)}: ${amount === undefined ? say(motorcycleTexts.notNoted) : textOf(amount)}`,
  )
  const known = sides.flatMap(({ name, amount }) => (amount === undefined ? [] : { name, amount }))
  const ranked = known.toSorted((one, other) => other.amount - one.amount)
  const [most, least] = [ranked[0], ranked.at(-1)]
  function result() {
    if (!most || !least) return undefined
    if (asked === 'sum') {
      const all = known.reduce((amount, one) => amount + one.amount, 0)
      return say(garageTexts.together, { amount: textOf(together ?? all) })
    }
    if (most === least || !isComparable) return undefined
    const gap = textOf(most.amount - least.amount)
    if (most.amount === least.amount) return say(texts.same)
    return say(texts[asked], { gap, name: (asked === 'less' ? least : most).name })
  }
  return { head: [result(), `${beside.join('; ')}.`, note].filter(Boolean).join(' ') }
}

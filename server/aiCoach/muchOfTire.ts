/** "Is that a lot?" after the heat cycles of a tire. */

import { plain } from '../lib/plainText'
import { heatBeside } from './answers/tireNotRecorded'
import type { Reply } from './meanings'
import { anyOf } from './questions/askingHow'
import { asksHeatCycles } from './questions/tirePage'
import type { Talk } from './talk'

/**
 * Anchored at both ends, so that only a bare "is that a lot?" counts, at most with a short ending
 * as in "is that too many for a slick".
 */
const isThatMuch = anyOf([
  '^(and |so )?(is|s) (that|this|it) (a ?lot|(too |very )?(much|many)|high)( then| already| for (it|a \\w+))?$',
  '^(und )?(ist|is|sind) (das|des|es) (schon |jetzt |denn )?(zu |sehr )?(viele?|vui|vu)$',
  '^(a |i )?(czy )?(to )?(jest )?(juz )?(za |bardzo )?(duzo|sporo|wiele)( to)?$',
  '^(y )?(eso |ya )?(es|son) (eso )?(ya )?(muchos?|demasiados?)( eso)?$',
])

export function isMuch({
  records,
  formatter,
  category,
  question,
  before,
  scope,
}: Talk): Reply | undefined {
  // "That" has to mean heat cycles, so the question right before this one must have asked for
  // them; an older one doesn't count. Otherwise the result is undefined.
  const isOfHeat = category === 'tire' && asksHeatCycles(before.at(-1) ?? '')
  return isOfHeat && isThatMuch.test(plain(question.text))
    ? { kind: 'figure', goesOn: true, answer: () => heatBeside(records, formatter, scope) }
    : undefined
}

/** "Is that a lot?" after the laps or the heat cycles of a tire. */

import { plain } from '../lib/plainText'
import { muchRidden } from './answers/muchRidden'
import { heatBeside } from './answers/tireNotRecorded'
import type { Reply } from './meanings'
import { anyOf } from './questions/askingHow'
import { topicsOf } from './questions/parsedQuestion'
import { asksHeatCycles } from './questions/tirePage'
import type { Talk } from './talk'

const isThatMuch = anyOf([
  '^(and |so )?(is|s) (that|this|it) (a ?lot|(too |very )?(much|many)|high)( then| already| for (it|a \\w+))?$',
  '^(und )?(ist|is|sind) (das|des|es) (schon |jetzt |denn )?(zu |sehr )?(viele?|vui|vu)$',
  '^(a |i )?(czy )?(to )?(jest )?(juz )?(za |bardzo )?(duzo|sporo|wiele)( to)?$',
  '^(y )?(eso |ya )?(es|son) (eso )?(ya )?(muchos?|demasiados?)( eso)?$',
])

/** "How many heat cycles on this front?" or "how many laps?", "is that a lot?" */
export function isMuch(talk: Talk): Reply | undefined {
  const { records, formatter, category, question, before, earlier, scope } = talk
  if (category !== 'tire' || !isThatMuch.test(plain(question.text))) return undefined
  if (asksHeatCycles(before.at(-1) ?? ''))
    return { kind: 'figure', goesOn: true, answer: () => heatBeside(records, formatter, scope) }
  const said = earlier.at(-1) && topicsOf(earlier.at(-1)!)
  const isOfLaps = said?.has('count') && (said.has('lap') || said.has('km'))
  const tire = records.tires().find(({ id }) => id === scope.related.tire)
  return isOfLaps && tire && tire.status !== 'Retired'
    ? { kind: 'figure', goesOn: true, answer: () => muchRidden(records, formatter, tire.id) }
    : undefined
}

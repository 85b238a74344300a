/** "How many laps are left in it compared with R3?" is about both tires. */

import { tiresMeant } from '../answers/comparedTires'
import { tireLife } from '../answers/tireLife'
import { anyOf } from '../questions/askingHow'
import { against } from '../questions/comparedRides'
import { topicsIn } from '../questions/topics'
import type { Comparison } from './comparisonAsked'

/**
 * Holds very common words such as "que", "od" and "wie", so a match means little by itself;
 * `isMeant` also asks for a word of `left`, and `answerTo` for a topic of tire life.
 */
const comparing = anyOf([
  '(than|compared (to|with))',
  '(als|verglichen mit|im vergleich (zu|zum|mit)|wie)',
  '(niz|w porownaniu (z|do)|od)',
  '(que|comparad[oa] con|respecto (a|al|del?))',
])
const left = anyOf([
  'left|remaining|life|to go|last',
  'noch|ubrig|rest\\w*|halt\\w*',
  'zostal[oay]?|jeszcze|wytrzyma\\w*|pociagnie',
  'quedan?|le faltan|aguantan?|dura\\w*',
])

export const tiresLeftOnBoth: Comparison = {
  isMeant: (text) => left.test(text) && (against.test(text) || comparing.test(text)),
  answerTo({ records, formatter, question, category, scope }, text) {
    const said = topicsIn(text)
    const isOfLife = said.has('lap') || said.has('endure')
    if (category !== 'tire' || !isOfLife || !records.sees('tires')) return undefined
    // The text handed to `answerTo` replaces the one in the question, so that the tires are looked
    // for in the words that `isMeant` has tested.
    const tires = tiresMeant(records, { ...question, text })
    if (tires.length !== 2) return undefined
    return async () => {
      // Both lives are computed at once, each with its own tire's `id` in place of the question's.
      // `Promise.all` keeps the order of `tires`, so the sentences follow it too; if one fails,
      // the whole answer fails.
      const lives = await Promise.all(
        tires.map(async ({ id }) => tireLife(records, formatter, { ...question, id, scope })),
      )
      return { head: lives.map(({ head }) => head).join(' ') }
    }
  },
}

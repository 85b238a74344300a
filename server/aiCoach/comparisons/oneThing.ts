/** "If you had to pick one thing for me to work on, what would it be?": the next step of a session first. */

import { analyzeLaps } from '../answers/sessionAnswers'
import { anyOf } from '../questions/askingHow'
import type { Comparison } from './comparisonAsked'

/**
 * Answers a wish for one single piece of advice on a session. It runs the usual lap analysis and
 * turns its answer round, so that the next step leads and the finding it rests on follows.
 */
const one = anyOf([
  '(one|1|single|only|biggest|main|most important) (\\w+ )?(thing|point|tip|issue|weakness)',
  '(eine?|einzige|einzelne|wichtigste|grosste) (\\w+ )?(sache|ding|punkt|baustelle|tipp)',
  '(jedn[aą]|jedyn\\w+|najwazniejsz\\w+|glown\\w+) (\\w+ )?(rzecz|punkt|sprawe|wskazowk\\w+)',
  '(un[ao]?|sola|unica|principal) (\\w+ )?(cosa|punto|consejo|fallo)',
])
const toWorkOn = anyOf([
  'work on|improve|focus|change|fix|concentrate|practi[cs]e|next (session|run|time)',
  'arbeiten|verbessern|besser machen|konzentrier\\w*|andern|uben|nachste\\w* (turn|session|mal)',
  'popraw\\w+|pracowac|popracowac|skupic|zmienic|cwiczyc|nastepn\\w+ (sesj\\w+|wyjazd\\w*|raz\\w*)',
  'mejor\\w+|trabajar|centrar\\w*|cambiar|practicar|corregir|proxima',
])

export const oneThing: Comparison = {
  tellsSeveral: true,
  isMeant: (text) => one.test(text) && toWorkOn.test(text),
  answerTo({ records, formatter, category, question, scope }) {
    // Setup and suspension have advice of their own, which the lap analysis would not give.
    if (category !== 'session' || scope.said.has('setup') || scope.said.has('suspension'))
      return undefined
    return async () => {
      const told = await analyzeLaps(records, formatter, { ...question, scope })
      // Empty entries are dropped before the cut, so they don't use up one of the two places.
      const facts = told.facts?.filter(Boolean).slice(0, 2)
      // With the facts [false, A, B, C], the next step becomes the head and the facts are the old
      // head, A and B. Without a next step the analysis is returned as it is.
      return told.next ? { head: told.next, facts: [told.head, ...(facts ?? [])] } : told
    }
  },
}

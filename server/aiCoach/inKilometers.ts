/** "How many laps did I ride today?", "and how many km is that?" asks for the distance of those laps, not of one. */

import { plain } from '../lib/plainText'
import { type Reply, replyWith } from './meanings'
import { anyOf } from './questions/askingHow'
import { topicsOf } from './questions/parsedQuestion'
import { askedBefore } from './questions/toldBefore'
import type { Talk } from './talk'

const howManyKm = anyOf([
  '^(and |so )?how many (km|kms|kilomet\\w+|miles) (is|s|was|are|were) (that|it|those)$',
  '^(und )?wie ?viele? (km|kilometer) (sind|waren|ist|war|macht) (das|es)$',
  '^(a |i )?ile to (jest |bylo )?(km|kilometrow)$|^(a |i )?ile (km|kilometrow) to( jest| bylo)?$',
  '^(y )?cuant[oa]s (km|kilometros) (son|es|fueron)( eso)?$',
])

export function inKilometers(talk: Talk): Reply | undefined {
  const told = howManyKm.test(plain(talk.question.text))
    ? askedBefore(talk, talk.before)
    : undefined
  const isOfLaps = told?.label === 'ridden_total' && topicsOf(told.parsed).has('lap')
  const reply = isOfLaps && told.guess && replyWith(talk, told.parsed, told.guess)
  return reply ? { ...reply, goesOn: true } : undefined
}

/** "Forecast says downpour after lunch, what clicks do I change?": the rain may stand in another clause than the question. */

import { plain } from '../lib/plainText'
import { type Reply, replyAbout } from './meanings'
import { clausesOf, startsAsking } from './questions/parsedQuestion'
import { questions } from './questions/questions'
import { adjustsForRain } from './questions/switchedSetups'
import type { Talk } from './talk'

export function adaptedForRain(talk: Talk): Reply | undefined {
  const { category, question, scope } = talk
  const { said } = scope
  const isOfTires = said.has('pressure') || said.has('tire') || said.has('tires')
  const isOnly = clausesOf(question.text).filter(startsAsking).length < 2
  return category === 'setup' && !isOfTires && isOnly && adjustsForRain(plain(question.text))
    ? replyAbout(talk, scope, { meant: { category, question: questions.setup.adapt_for_track! } })
    : undefined
}

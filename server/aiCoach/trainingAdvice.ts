/** Answers that send the rider training: whoever is hurt reads a warning instead. */

import type { Reply } from './meanings'
import { clausesOf, startsAsking } from './questions/parsedQuestion'
import { trainingByWords } from './questions/trainingByWords'
import type { Talk } from './talk'

const ofAdvice = ['train_limits', 'today_left']

/** "Can I go for a run?", "what's still to do today?" */
export function trainingAdvice(talk: Talk): Reply | undefined {
  const { records, formatter, category, question, scope, following } = talk
  const isOne = clausesOf(question.text).filter(startsAsking).length < 2
  const isOwn = !records.owner.grant
  const asked = isOne && isOwn ? trainingByWords(question.text, category) : undefined
  return asked && ofAdvice.includes(asked.label)
    ? {
        kind: 'training',
        goesOn: !!following,
        answer: () => asked.figure.answer(records, formatter, scope),
      }
    : undefined
}

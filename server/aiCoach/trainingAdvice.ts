/** Answers that send the rider training: whoever is hurt reads a warning instead. */

import { plain } from '../lib/plainText'
import { asksPartPlanned } from './answers/plannedExercises'
import type { Reply } from './meanings'
import { clausesOf, startsAsking } from './questions/parsedQuestion'
import { trainingByWords } from './questions/trainingByWords'
import type { Talk } from './talk'

const ofAdvice = ['train_limits', 'today_left', 'riding_drill', 'part_planned']

/** "Can I go for a run?", "what's still to do today?" */
export function trainingAdvice(talk: Talk): Reply | undefined {
  const { records, formatter, category, question, scope, following } = talk
  // "what do I do for my back, is there anything in the plan?" asks only for what is planned
  const isOne =
    clausesOf(question.text).filter(startsAsking).length < 2 ||
    asksPartPlanned(plain(question.text))
  const isOwn = !records.owner.grant
  const asked = isOne && isOwn ? trainingByWords(question.text, category) : undefined
  // "honestly, am I sticking to the plan?"
  if (asked?.label === 'train_skipped' && !following)
    return { kind: 'figure', answer: () => asked.figure.answer(records, formatter, scope) }
  return asked && ofAdvice.includes(asked.label)
    ? {
        kind: 'training',
        goesOn: !!following,
        answer: () => asked.figure.answer(records, formatter, scope),
      }
    : undefined
}

/** Follow-ups on the page of the training. */

import { plain } from '../lib/plainText'
import { asksOtherEnd, exercisesCounted } from './answers/exerciseCounts'
import type { Reply } from './meanings'
import { askedBefore } from './questions/toldBefore'
import type { Talk } from './talk'

/** "Which exercise do I do most?", "and the least?" */
export function moreOfTraining(talk: Talk): Reply | undefined {
  const { records, formatter, category, question, before } = talk
  const text = plain(question.text)
  const told = category === 'training' && asksOtherEnd(text) ? askedBefore(talk, before) : undefined
  return told?.label === 'exercise_count'
    ? {
        kind: 'figure',
        goesOn: true,
        answer: () => exercisesCounted(text)(records, formatter, told.scope),
      }
    : undefined
}

/** Follow-ups on the page of the training. */

import { plain } from '../lib/plainText'
import { trainedThen } from './answers/answersByWords'
import { asksOtherEnd, exercisesCounted } from './answers/exerciseCounts'
import { dueOfWeek } from './answers/weekLeft'
import type { Reply } from './meanings'
import { anyOf } from './questions/askingHow'
import { askedBefore } from './questions/toldBefore'
import type { Talk } from './talk'

const doneOfThem = anyOf([
  '(have|did) i (\\w+ )?(do|done|finish|finished|tick|ticked off) (any|some|one) of (it|them|that|those|these)',
  '(hab|habe) ich (schon )?(was |etwas |welche )?davon (\\w+ ){0,2}(gemacht|erledigt|geschafft)',
  'zrobil[ea]m (\\w+ ){0,2}z (tego|nich)',
  '(he hecho|hice) (\\w+ ){0,2}de (eso|esto|ellos|esos)',
])

/** "What exercises do I have this week?", "have I done any of them yet?" */
function doneOfWeek(talk: Talk): Reply | undefined {
  const { records, formatter, category, question, before, scope } = talk
  if (category !== 'training' || !doneOfThem.test(plain(question.text))) return undefined
  return askedBefore(talk, before)?.label === 'plan_week'
    ? { kind: 'figure', goesOn: true, answer: () => trainedThen(records, formatter, scope) }
    : undefined
}

const byWhen = anyOf([
  '^(and |so )?(by|until|till) (when|what day|which day)( then| exactly)?$',
  '^(und )?bis wann( denn| dann| genau| eigentlich)*$',
  '^(a |i )?(do|na) kiedy( to| dokladnie)?$',
  '^(y )?(para|hasta) (cuando|que dia)( es| seria| exactamente)?$',
])

const ofPlan = ['plan_week', 'plan_today', 'week_left', 'train_riding_skill']

/** "What should I practise next?", "by when?" */
function untilWhen(talk: Talk): Reply | undefined {
  const { records, formatter, category, question, before, scope } = talk
  if (category !== 'training' || !byWhen.test(plain(question.text))) return undefined
  return ofPlan.includes(askedBefore(talk, before)?.label ?? '')
    ? { kind: 'figure', goesOn: true, answer: () => dueOfWeek(records, formatter, scope) }
    : undefined
}

/** "Which exercise do I do most?", "and the least?" */
function otherEnd(talk: Talk): Reply | undefined {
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

export const moreOfTraining = (talk: Talk): Reply | undefined =>
  doneOfWeek(talk) ?? untilWhen(talk) ?? otherEnd(talk)

import type { AiCoachCategory } from '@/contract/aiCoach'
import { painIn } from '../raceReady/painIn'
import type { Answer } from './answer'
import { offeredQuestion } from './catalogue'
import { followingOf, longestUnderstood, understanding } from './conversation'
import { type Danger, isHealed, namesFastener } from './danger'
import { symptomIn } from './handling'
import { type Advice, meantBy } from './meaning'
import { namesOf } from './names'
import { type Question, questions } from './questions'
import { isKnown, readQuestion, textOf } from './reading'
import type { RiderRecords } from './riderRecords'
import { type Scope, scopeOf } from './scope'
import type { Speech } from './speech'
import { withPain } from './trainingAnswers'
import { heard, isAskingLeave, isGoodNews, unanswered, unsure } from './unanswered'
import type { CoachQuestion } from './wording'

export type Reply = {
  answer: () => Answer | Promise<Answer>
  /** Figures tell what was; all else advises what to do. */
  kind: 'figure' | 'advice' | 'training' | 'unknown'
  /** Needs what was said before it. */
  goesOn?: boolean
}

export const kindOf = (category: AiCoachCategory, { isFact }: Question): Reply['kind'] =>
  isFact ? 'figure' : category === 'training' ? 'training' : 'advice'

/** One that pages offer, whether it was pressed or its words were sent. */
export function preparedQuestion({
  category,
  template,
  text,
}: CoachQuestion): Question | undefined {
  if (Object.hasOwn(questions[category], template)) return questions[category][template]
  const offered = category === 'training' ? offeredQuestion(text) : undefined
  return offered ? questions.training[offered] : undefined
}

/** Nobody goes on from one question so many times. */
const mostFollowed = 8

/** The answer to a question in the rider's own words, which may end a danger told before. */
export function replyTo(
  records: RiderRecords,
  speech: Speech,
  question: CoachQuestion,
  { before, ended }: { before: string[]; ended?: Danger },
): Reply {
  const { category, text } = question
  // whatever else he asks: what hurts must not be made worse
  if (painIn(text) && !isHealed(text))
    return { kind: 'training', answer: () => withPain(records, speech, question) }

  const known = namesOf(records)
  const read = (said: string) => readQuestion(known, said)
  const now = read(text.slice(0, longestUnderstood))
  const scope = scopeOf(records, speech, question, now)
  const goesOn = before.length > 0 && followingOf(text, now) !== undefined
  const about = ({ related }: Scope, meant: Advice, said = text): Reply => ({
    kind: kindOf(meant.category, meant.question),
    goesOn,
    answer: () =>
      meant.question.answer(records, speech, {
        ...question,
        text: said,
        id: related[meant.category] ?? '',
      }),
  })
  const remedy: Advice =
    category === 'session'
      ? { category, question: questions.session.what_to_adjust! }
      : { category: 'setup', question: questions.setup.diagnose_problem }
  if (symptomIn(text) && !namesFastener(text) && scope.related[remedy.category] !== undefined)
    return about(scope, remedy)

  if (isGoodNews(text, now, ended))
    return { kind: 'unknown', goesOn, answer: () => heard(now, scope, speech, ended) }

  const understood = understanding(read, (reading) => {
    if (!isKnown(reading)) return undefined
    const meantScope = scopeOf(records, speech, question, reading)
    const meant = meantBy(reading.words, meantScope)
    return meant && { reading, scope: meantScope, meant }
  })(text, before.slice(-mostFollowed))
  if (!understood)
    return { kind: 'unknown', goesOn, answer: () => unanswered(text, now, scope, speech) }
  const { reading, scope: meantScope, meant } = understood
  // whoever asks whether he may ride wants no figure
  if ('figure' in meant && isAskingLeave(text, reading))
    return { kind: 'unknown', goesOn, answer: () => unsure(speech) }
  if ('question' in meant) return about(meantScope, meant, textOf(reading))
  return {
    kind: 'figure',
    goesOn,
    answer: () => meant.figure.answer(records, speech, meantScope),
  }
}

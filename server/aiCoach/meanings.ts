/** Turns what a question may mean into the reply that answers it. */

import type { AiCoachCategory } from '@/contract/aiCoach'
import type { Answer } from './answer'
import { setupsOfBike } from './answers/inventoryAnswers'
import { retiredFirst } from './answers/tireMeant'
import { stillNext } from './questions/followUps'
import { type Guess, hintsOf } from './questions/intentClassifier'
import { type Advice, variantOf } from './questions/intents'
import { namingSetup } from './questions/otherRecords'
import { type ParsedQuestion, textOf } from './questions/parsedQuestion'
import { withPartBefore } from './questions/partsBefore'
import type { Question } from './questions/question'
import { homeOf, type Scope, scopeOf } from './questions/scope'
import type { Talk } from './talk'

export type Reply = {
  answer: () => Answer | Promise<Answer>
  /**
   * A `figure` states facts, a `review` also advises, `advice` and `training` mainly do. `unknown`
   * is for everything that isn't a question the coach can answer.
   */
  kind: 'figure' | 'review' | 'advice' | 'training' | 'unknown'
  /** The question is a follow-up to the messages before it. */
  goesOn?: boolean
  /** The coach only guesses what the question means. */
  isUnsure?: boolean
  /** To be said instead, if anything, where the answer is the same as the one before: then the follow-up wasn't understood. */
  instead?: (repeated: Answer) => Promise<Answer | undefined>
}

export const kindOf = (category: AiCoachCategory, { isFact, looksBack }: Question): Reply['kind'] =>
  isFact ? 'figure' : looksBack ? 'review' : category === 'training' ? 'training' : 'advice'

/** The reply to a prepared question that the rider asks in the words `text`. */
export const replyAbout = (
  { records, formatter, question, following }: Talk,
  scope: Scope,
  { meant, text = question.text }: { meant: Advice; text?: string },
): Reply => ({
  kind: kindOf(meant.category, meant.question),
  goesOn: !!following,
  answer: () =>
    meant.question.answer(records, formatter, {
      ...question,
      text,
      id: scope.related[meant.category] ?? '',
      scope,
    }),
})

/** "How often have I been here?" asks about the track of an event or a session. */
const recordMeant = ({ records, question: { category, id } }: Talk, label: string) => {
  const track = label === 'track_visits' ? homeOf(records, category, id) : undefined
  return track?.id ? { category: 'track' as const, id: track.id } : { category, id }
}

/** In questions about a sheet, "the wet one" is another sheet and no weather. */
const ofSetup = ['setup_values', 'setup_explain', 'setup_usage', 'gearing']

/** The words of a question with all that its kind and the conversation add. */
function wordsMeant(talk: Talk, parsed: ParsedQuestion, label: string) {
  const { known, category, earlier, following, now } = talk
  const complete = withPartBefore([...earlier, now], parsed, { label, isFollowing: !!following })
  const named = ofSetup.includes(label) ? namingSetup(known, parsed) : complete
  const whole = { ...named, words: [...named.words, ...hintsOf(label)] }
  return category === 'event' ? stillNext(earlier, whole) : whole
}

/** The reply to a question that means `guess`; undefined if no record can answer it. */
export function replyWith(
  talk: Talk,
  parsed: ParsedQuestion,
  { label, meant }: Guess,
): Reply | undefined {
  const { records, formatter, category } = talk
  const said = wordsMeant(talk, parsed, label)
  const scope = scopeOf(records, formatter, recordMeant(talk, label), said)
  const chosen = variantOf(label, said.words, scope) ?? meant
  if (!chosen) return undefined
  const isAdvice = 'question' in chosen
  if (isAdvice && scope.related[chosen.category] === undefined)
    return chosen.category === 'setup' && category === 'motorcycle'
      ? { kind: 'figure', answer: () => setupsOfBike(records, formatter, scope) }
      : undefined
  const reply: Reply = isAdvice
    ? replyAbout(talk, scope, { meant: chosen, text: textOf(said) })
    : { kind: 'figure', answer: () => chosen.figure.answer(records, formatter, scope) }
  // questions about a tire take care of this themselves
  if (isAdvice && chosen.category === 'tire') return reply
  return {
    ...reply,
    async answer() {
      const told = await reply.answer()
      return retiredFirst(records, formatter, scope, told) ?? told
    },
  }
}

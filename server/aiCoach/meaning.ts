import type { AiCoachCategory } from '@/contract/aiCoach'
import { type Figure, figures } from './figures'
import { type Question, questions } from './questions'
import { explained, type Topic, topicsIn } from './topics'

type Known = {
  /** The record of each kind that belongs to the one asked about. */
  related?: Partial<Record<AiCoachCategory, unknown>>
  /** A track by its name. */
  isPlaceNamed?: boolean
}

type Meant = { category: AiCoachCategory; question: Question } | { figure: Figure }

/** A word like "when" alone is no subject. */
const subject = 2

/** Whoever asks for other people or for prices wants nothing else. */
const decisive: Topic[] = ['who', 'cost']

/** Where a meaning is at home the record itself is the subject. */
const isAtHome = (meaning: Meant, category: AiCoachCategory) =>
  'figure' in meaning
    ? (meaning.figure.home ?? []).includes(category)
    : meaning.category === category

/**
 * What a question in the rider's own words means: of all that the coach can answer that which explains
 * most of its words. What is asked of the chosen record comes first, then what belongs to it: the setup
 * of a session, the motorcycle of an event.
 */
export function meantBy(
  category: AiCoachCategory,
  text: string,
  { related = {}, isPlaceNamed = false }: Known = {},
): Meant | undefined {
  const said = topicsIn(text)
  if (isPlaceNamed) said.add('track')
  const asked = (of: AiCoachCategory): Meant[] =>
    Object.values(questions[of]).map((question) => ({ category: of, question }))
  const others = Object.keys(questions) as AiCoachCategory[] // it has no other keys
  const meanings = [
    ...asked(category),
    ...figures.map((figure) => ({ figure })),
    ...others.filter((other) => other !== category && related[other] !== undefined).flatMap(asked),
  ]
  let [best, most]: [Meant | undefined, number] = [undefined, 0]
  for (const meaning of meanings) {
    const { means, more } = 'figure' in meaning ? meaning.figure : meaning.question
    if (decisive.some((topic) => said.has(topic) && !more?.includes(topic))) continue
    const score = explained({ means, more }, said)
    if (score > most && (score >= subject || isAtHome(meaning, category)))
      [best, most] = [meaning, score]
  }
  return best
}

import type { AiCoachCategory } from '@/contract/aiCoach'
import type { Said } from '../lib/vocabulary'
import { type Figure, figures } from './figures'
import { type Question, questions } from './questions'
import type { Scope } from './scope'
import type { Speech } from './speech'
import { type Meaning, partsOf, read, type Topic, vague } from './topics'

export type Advice = { category: AiCoachCategory; question: Question }
export type Meant = Advice | { figure: Figure }
type About = Pick<Scope, 'category' | 'related'>
type Words = Said<Topic>[]

/** They change nothing of what is asked; but whoever asks what he should do wants advice, no figure. */
const besideFigures: Topic[] = ['filler', 'which', 'use', 'ride', 'rode']
const besideAdvice: Topic[] = [...besideFigures, 'good']

const allTopics = (words: Words) => new Set(words.flatMap(({ topics }) => topics))

const meaningOf = (meant: Meant): Meaning => ('figure' in meant ? meant.figure : meant.question)

const isAtHome = (meant: Meant, category: AiCoachCategory) =>
  ('question' in meant && meant.category === category) ||
  !!meaningOf(meant).home?.includes(category)

/** A word like "when" alone is no subject, unless the record itself is. */
const isSubject = (way: Topic[]) =>
  way.length > 1 || (partsOf(way).includes('thing') && !vague.includes(way[0]!))

/** Two words more must speak for it before something else is meant than the record asked about. */
const homeAdvantage = 1.5

/** By how many topics a meaning is known; nothing unless it explains every word. */
function surenessOf(meant: Meant, words: Words, category: AiCoachCategory) {
  const { means, more = [] } = meaningOf(meant)
  const said = allTopics(words)
  const isHome = isAtHome(meant, category)
  const beside = [...('figure' in meant ? besideFigures : besideAdvice), ...more]
  const explains = (way: Topic[]) =>
    words.every(({ topics }) =>
      topics.some((topic) => way.includes(topic) || beside.includes(topic)),
    )
  const sizes = means
    .filter((way) => way.every((topic) => said.has(topic)))
    .filter((way) => (isHome || isSubject(way)) && explains(way))
    .map(({ length }) => length + (isHome ? homeAdvantage : 0))
  return Math.max(0, ...sizes)
}

/** All that can be asked, what belongs to the record itself first. */
function meaningsOf({ category, related }: About, words: Words) {
  const asked = (of: AiCoachCategory): Meant[] =>
    Object.values(questions[of]).map((question) => ({ category: of, question }))
  // much that lasts or is worn is no tire
  const isNamed = (other: AiCoachCategory) => other !== 'tire' || allTopics(words).has('tire')
  const others = (Object.keys(questions) as AiCoachCategory[]) // it has no other keys
    .filter((other) => other !== category && related[other] !== undefined && isNamed(other))
  return [
    ...asked(category),
    ...figures.map((figure): Meant => ({ figure })),
    ...others.flatMap(asked),
  ]
}

/** What a question asks, if every word of it is understood. */
export function meantBy(words: Words, about: About): Meant | undefined {
  let [best, most]: [Meant | undefined, number] = [undefined, 0]
  for (const meant of meaningsOf(about, words)) {
    const sureness = surenessOf(meant, words, about.category)
    if (sureness > most) [best, most] = [meant, sureness]
  }
  return best
}

/** The two prepared questions that share most with one that nobody understood, and are understood as they stand. */
export function nearest(words: Words, about: About, say: Speech['say']) {
  const said = allTopics(words)
  const shared = (topics: Topic[]) => topics.filter((topic) => said.has(topic)).length
  const nearness = ({ means, more = [] }: Meaning) =>
    3 * Math.max(0, ...means.map(shared)) + shared(more)
  const byNearness = meaningsOf(about, words)
    .flatMap((meant) => ('figure' in meant ? [] : [meant]))
    .map(({ category, question }) => ({
      question,
      near: nearness(question) + (category === about.category ? 1 : 0),
    }))
    .toSorted((one, other) => other.near - one.near)
  const offered: string[] = []
  for (const { question } of byNearness) {
    const text = say(question.text)
    if (offered.length < 2 && meantBy(read(text), about)) offered.push(text)
  }
  return offered
}

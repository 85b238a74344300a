import type { AiCoachCategory } from '@/contract/aiCoach'
import type { Token } from '../../lib/vocabulary'
import { type Figure, figures } from './figureIntents'
import type { Question } from './question'
import { questions } from './questions'
import type { Scope } from './scope'
import type { Formatter } from '../formatter'
import { type Intent, partsOf, pickingNames, read, type Topic, vague } from './topics'

/** A prepared question that the rider asks in his own words. */
export type Advice = { category: AiCoachCategory; question: Question }
export type Meant = Advice | { figure: Figure }
type About = Pick<Scope, 'category' | 'related'>
type Words = Token<Topic>[]

/** Topics that may be present in any question without changing what it asks. */
const besideFigures: Topic[] = ['filler', 'which', 'use', 'ride', 'rode', ...pickingNames]
/** "good" also stands for "should", which asks for advice and not for a figure. */
const besideAdvice: Topic[] = [...besideFigures, 'good']

const allTopics = (words: Words) => new Set(words.flatMap(({ topics }) => topics))

const meaningOf = (meant: Meant): Intent => ('figure' in meant ? meant.figure : meant.question)

const isAtHome = (meant: Meant, category: AiCoachCategory) =>
  ('question' in meant && meant.category === category) ||
  !!meaningOf(meant).home?.includes(category)

/**
 * Whether a combination of topics is a complete question about any kind of record. A single vague
 * word like "when" is not.
 */
const isSubject = (way: Topic[]) =>
  way.length > 1 || (partsOf(way).includes('thing') && !vague.includes(way[0]!))

/**
 * Added to the score of questions about the kind of record that the rider is asking about. Another
 * meaning has to match at least two more topics to win.
 */
const homeAdvantage = 1.5

/**
 * The score of a possible meaning: the number of topics that it matches, or 0 if it doesn't explain
 * every word of the question.
 */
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

/**
 * Everything that can be asked. Questions about the record itself come first, because the first of
 * several equal scores wins.
 */
function meaningsOf({ category, related }: About, words: Words) {
  // "what was I on in this race?", asked about a session, is about no event
  const isOther = (of: AiCoachCategory, labels: string[] = []) =>
    category === 'session' && of === 'event' && labels.includes('ridden_with')
  const asked = (of: AiCoachCategory): Meant[] =>
    Object.values(questions[of])
      .filter((question) => !isOther(of, question.of))
      .map((question) => ({ category: of, question }))
  // questions about tires use words like "worn", which fit other things too, so the tire must be
  // named
  const isNamed = (other: AiCoachCategory) => other !== 'tire' || allTopics(words).has('tire')
  const others = (Object.keys(questions) as AiCoachCategory[]) // `Object.keys` returns strings
    .filter((other) => other !== category && related[other] !== undefined && isNamed(other))
  return [
    ...asked(category),
    ...figures.map((figure): Meant => ({ figure })),
    ...others.flatMap(asked),
  ]
}

/**
 * Finds the intent of a question: the meaning with the highest score. Returns undefined if no
 * meaning explains every word.
 */
export function matchIntent(words: Words, about: About): Meant | undefined {
  let [best, most]: [Meant | undefined, number] = [undefined, 0]
  for (const meant of meaningsOf(about, words)) {
    const sureness = surenessOf(meant, words, about.category)
    if (sureness > most) [best, most] = [meant, sureness]
  }
  return best
}

/**
 * Suggests two prepared questions that have the most topics in common with a question that the
 * coach doesn't understand. Only questions that it understands in their exact words are suggested.
 */
export function nearest(words: Words, about: About, say: Formatter['say']) {
  const said = allTopics(words)
  const shared = (topics: Topic[]) => topics.filter((topic) => said.has(topic)).length
  /** What may only be said beside a question doesn't make it near. */
  const nearness = ({ means, more = [] }: Intent) => {
    const own = Math.max(0, ...means.map(shared))
    return own && 3 * own + shared(more)
  }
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
    if (offered.length < 2 && matchIntent(read(text), about)) offered.push(text)
  }
  return offered
}

const things: AiCoachCategory[] = ['motorcycle', 'setup', 'tire']

/**
 * "How was the first session that day?", asked about a session, is about no event, and neither is "on which bike was it
 * last?", asked about a tire that may not be the one of today's event.
 */
const isOfOtherDay = (label: string, meant: Meant, { category }: About) =>
  'question' in meant &&
  ((category === 'session' && label === 'session_analysis' && meant.category !== category) ||
    (things.includes(category) && label === 'ridden_with' && meant.category === 'event'))

/**
 * The answer to a question of a known kind: `label` says what the question is about, its topics decide between several
 * answers, such as price and organiser of an event. Nothing if no topic does.
 */
export function variantOf(label: string, words: Words, about: About): Meant | undefined {
  const said = allTopics(words)
  let [best, most]: [Meant | undefined, number] = [undefined, 0]
  for (const meant of meaningsOf(about, words)) {
    const { of = [], means, more = [] } = meaningOf(meant)
    if (!of.includes(label) || isOfOtherDay(label, meant, about)) continue
    for (const way of means.filter((one) => one.every((topic) => said.has(topic)))) {
      const explained = words.filter(({ topics }) =>
        topics.some((topic) => topic === 'filler' || way.includes(topic) || more.includes(topic)),
      ).length
      const isHome = isAtHome(meant, about.category)
      const size =
        way.length +
        2 * (explained / words.length) +
        (of[0] === label ? 0.5 : 0) +
        (isHome ? 0.75 : 0)
      if (size > most) [best, most] = [meant, size]
    }
  }
  return best
}

/** The labels of the examples that ask for the same. */
export const labelsOf = (meant: Meant) => meaningOf(meant).of ?? []

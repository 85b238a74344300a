/**
 * The topics that words of a question can stand for, and a notation for combinations of them, which
 * `questions.ts` and `figureIntents.ts` use to describe intents.
 */

import type { AiCoachCategory } from '@/contract/aiCoach'
import type { Texts } from '../../lib/language'
import { vocabulary } from '../../lib/vocabulary'
import { asking, nothing } from './words/asking'
import { bikeDetails } from './words/bikeSheet'
import { calendar, dates, hints, practice } from './words/calendar'
import { circumstances, months, numbers, timesOfYear, weekdays } from './words/circumstances'
import { details } from './words/details'
import { eventDetails } from './words/eventDetails'
import { garage, picking } from './words/garage'
import { goals } from './words/goals'
import { partKinds, rareParts, stock } from './words/parts'
import { rides } from './words/rides'
import { nuances, riding, synonyms } from './words/riding'
import { things } from './words/things'
import { training } from './words/training'

const words = {
  ...nothing,
  ...asking,
  ...things,
  ...partKinds,
  ...stock,
  ...picking,
  ...garage,
  ...circumstances,
  ...numbers,
  ...training,
  ...calendar,
  ...practice,
  ...dates,
  ...hints,
  ...riding,
  ...months,
  ...weekdays,
}

export type Topic = keyof typeof words

const joinTexts = (one: Texts, other: Texts): Texts => ({
  en: `${one.en}, ${other.en}`,
  pl: `${one.pl}, ${other.pl}`,
  de: `${one.de}, ${other.de}`,
  es: `${one.es}, ${other.es}`,
})

/** A topic's words, with those that other tables add. */
const withSynonyms = (topic: string, texts: Texts) =>
  [
    (synonyms as Record<string, Texts>)[topic] ?? [],
    timesOfYear
      .filter(({ months: own }) => own.some((month) => month === topic))
      .map(({ words: more }) => more),
  ]
    .flat()
    .reduce(joinTexts, texts)

const allNuances = {
  ...nuances,
  ...goals,
  ...rides,
  ...details,
  ...eventDetails,
  ...rareParts,
  ...bikeDetails,
}
export type Nuance = keyof typeof allNuances
const ofNuances = vocabulary(allNuances, { isOther: (word: string): boolean => knows(word) })
export const nuancesIn = ofNuances.topicsIn

/**
 * The vocabulary of all questions. No typo is corrected to a filler word, because an unknown word
 * would then be ignored.
 */
const questions = vocabulary(
  // `Object.entries` returns string keys
  Object.fromEntries(
    Object.entries<Texts>(words).map(([topic, texts]) => [topic, withSynonyms(topic, texts)]),
  ) as Record<Topic, Texts>,
  { unguessed: 'filler', isOther: ofNuances.knows },
)

export const { knows, languageIn, read, topicsIn } = questions

const namesOf = <Name extends string>(table: Record<Name, Texts>) => Object.keys(table) as Name[] // `Object.keys` returns strings

export const monthNames = namesOf(months)
export const weekdayNames = namesOf(weekdays)
export const numberNames = namesOf(numbers)
export const partKindNames = namesOf(partKinds)
export const rarePartNames = namesOf(rareParts)
export const pickingNames = namesOf(picking)

const times: Topic[] = [
  'next',
  'last',
  'first',
  'end',
  'today',
  'yesterday',
  'tomorrow',
  'dayAfterTomorrow',
  'week',
  'month',
  'season',
  'dayPart',
  'since',
  ...namesOf(dates),
  ...monthNames,
  ...weekdayNames,
]

/** Whether a topic is typical of a question, not of a statement. */
export const asks = (topic: Topic) =>
  Object.hasOwn(asking, topic) || topic === 'which' || topic === 'clock' || topic === 'organizer'

const partOf = (topic: Topic) => {
  const saysNothing = [nothing, hints, picking].some((table) => Object.hasOwn(table, topic))
  if (saysNothing) return undefined
  if (Object.hasOwn(asking, topic)) return 'asking'
  if (times.includes(topic)) return 'time'
  if (topic === 'wet' || topic === 'dry') return 'weather'
  if (topic === 'hot' || topic === 'cold') return 'heat'
  if (topic === 'front' || topic === 'rear') return 'end'
  if (topic === 'most' || topic === 'effect' || topic === 'below') return undefined
  return topic === 'here' ? 'place' : 'thing'
}

/**
 * The role of a topic in a question: `thing` is what the question is about, `asking` is what it
 * asks about that, and the others restrict it.
 */
export type Part = NonNullable<ReturnType<typeof partOf>>

export const partsOf = (topics: Topic[]) => topics.flatMap((topic) => partOf(topic) ?? [])

/** How the coach recognises what a question asks. */
export type Intent = {
  /** The labels of the examples (`examples/intents`) that ask for this. */
  of?: string[]
  /** Combinations of topics that express the intent. All topics of one combination must be present. */
  means: Topic[][]
  /** Topics that may be present as well, without changing the intent. */
  more?: Topic[]
  /** The kinds of records for which a single vague word like "when" expresses the intent. */
  home?: AiCoachCategory[]
}

/** Equals `Line` if all its words are topics, otherwise `never`. */
type Listed<Line extends string> = Line extends `${infer First} ${infer Rest}`
  ? First extends Topic
    ? [Listed<Rest>] extends [never]
      ? never
      : Line
    : never
  : Line extends Topic
    ? Line
    : never

/** Lists topics: those in `line`, which the compiler checks, and those of the given groups. */
export const beside = <Line extends string>(line: Line & Listed<Line>, ...groups: Topic[][]) => [
  ...(line.split(' ') as Topic[]), // guaranteed by the type of `line`
  ...groups.flat(),
]

/** The same for several lists of topics with commas between them. */
type ListedWays<Line extends string> = Line extends `${infer First}, ${infer Rest}`
  ? [Listed<First>] extends [never]
    ? never
    : [ListedWays<Rest>] extends [never]
      ? never
      : Line
  : Listed<Line>

/** Lists combinations of topics: "km left, oil due" stands for `[['km', 'left'], ['oil', 'due']]`. */
export const ways = <Line extends string>(line: Line & ListedWays<Line>) =>
  line.split(', ').map((way) => way.split(' ') as Topic[]) // guaranteed by the type of `line`

export const days: Topic[] = [
  'today',
  'weekend',
  'week',
  'month',
  'season',
  ...monthNames,
  ...weekdayNames,
]

/** Groups of topics that many intents allow in `more`: places, weather, and past or future days. */
export const places: Topic[] = ['here', 'track']
export const skies: Topic[] = ['wet', 'dry']
export const past: Topic[] = [...days, 'yesterday', 'last', 'since', 'event', 'day', 'session']
export const coming: Topic[] = [...days, 'tomorrow', 'dayAfterTomorrow', 'next']

/** What a question about training may mention: many riders describe their riding in it. */
export const aboutTraining: Topic[] = beside(
  'amount rate fast condition due fit hot cold weather temperature event session day lap end bike pressure tip good best prepare focus progress faster slow change count long left why lose last dayPart',
  places,
  namesOf(training),
  namesOf(practice),
  coming,
)

/** Topics that are too vague to be a complete question, except about their own kind of record. */
export const vague: Topic[] = beside(
  'lap time track day session km event bike tire setup hot cold details fee shortOfTime clock tooCold warmEnough luggage standing bodyPart cornering finish',
)

import type { AiCoachCategory } from '@/contract/aiCoach'
import type { Texts } from '../lib/language'
import { vocabulary } from '../lib/vocabulary'
import { asking, nothing } from './words/asking'
import { circumstances, months, weekdays } from './words/circumstances'
import { things } from './words/things'
import { training } from './words/training'

const words = {
  ...nothing,
  ...asking,
  ...things,
  ...circumstances,
  ...training,
  ...months,
  ...weekdays,
}

export type Topic = keyof typeof words

/** Words of questions, and what a text is about. */
const questions = vocabulary(words, { unguessed: 'filler' })

export const { knows, languageIn, read, topicsIn } = questions

const namesOf = <Name extends string>(table: Record<Name, Texts>) => Object.keys(table) as Name[] // they have no other keys

export const monthNames = namesOf(months)
export const weekdayNames = namesOf(weekdays)

const times: Topic[] = [
  'next',
  'last',
  'first',
  'end',
  'today',
  'yesterday',
  'tomorrow',
  'week',
  'month',
  'season',
  'dayPart',
  'since',
  ...monthNames,
  ...weekdayNames,
]

export const asks = (topic: Topic) =>
  Object.hasOwn(asking, topic) || topic === 'which' || topic === 'clock'

const partOf = (topic: Topic) => {
  if (Object.hasOwn(nothing, topic)) return undefined
  if (Object.hasOwn(asking, topic)) return 'asking'
  if (times.includes(topic)) return 'time'
  if (topic === 'wet' || topic === 'dry') return 'weather'
  if (topic === 'hot' || topic === 'cold') return 'heat'
  if (topic === 'front' || topic === 'rear') return 'end'
  return topic === 'here' ? 'place' : 'thing'
}

/** What of a question a word belongs to: the thing, what is asked of it, where or when. */
export type Part = NonNullable<ReturnType<typeof partOf>>

export const partsOf = (topics: Topic[]) => topics.flatMap((topic) => partOf(topic) ?? [])

/** What a question means: all topics of one of these ways to say it, and what else may belong to it. */
export type Meaning = {
  means: Topic[][]
  more?: Topic[]
  /** Where a word like "when" is enough to mean it. */
  home?: AiCoachCategory[]
}

type Listed<Line extends string> = Line extends `${infer First} ${infer Rest}`
  ? First extends Topic
    ? [Listed<Rest>] extends [never]
      ? never
      : Line
    : never
  : Line extends Topic
    ? Line
    : never

/** Topics in one line, each of them checked by the compiler, and groups of them. */
export const beside = <Line extends string>(line: Line & Listed<Line>, ...groups: Topic[][]) => [
  ...(line.split(' ') as Topic[]), // as their type says
  ...groups.flat(),
]

type ListedWays<Line extends string> = Line extends `${infer First}, ${infer Rest}`
  ? [Listed<First>] extends [never]
    ? never
    : [ListedWays<Rest>] extends [never]
      ? never
      : Line
  : Listed<Line>

/** Ways to say the same, with commas between. */
export const ways = <Line extends string>(line: Line & ListedWays<Line>) =>
  line.split(', ').map((way) => way.split(' ') as Topic[]) // as their type says

export const days: Topic[] = ['today', 'week', 'month', 'season', ...monthNames, ...weekdayNames]

/** What many meanings may have beside them: places, weather, and days that are over or to come. */
export const places: Topic[] = ['here', 'track']
export const skies: Topic[] = ['wet', 'dry']
export const past: Topic[] = [...days, 'yesterday', 'last', 'since', 'event', 'day', 'session']
export const coming: Topic[] = [...days, 'tomorrow', 'next']

/** Whoever asks how to train may name much of his riding beside it. */
export const aboutTraining: Topic[] = beside(
  'amount rate fast condition due fit hot cold weather temperature event session day lap end bike pressure tip good best prepare focus progress faster change count long left why lose last dayPart',
  places,
  namesOf(training),
  coming,
)

/** Too little to go by alone, unless the record itself is the subject. */
export const vague: Topic[] = beside(
  'lap time track day session km event bike tire setup hot cold details',
)

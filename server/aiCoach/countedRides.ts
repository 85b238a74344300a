/**
 * Says in the first line of an answer which rides it counts, where its own words don't: the question may have its
 * "in the wet" from one before it, and some answers are always about all rides.
 */

import type { Answer } from './answer'
import { whereText } from './answers/figureAnswers'
import { figureTexts, partTexts } from './answers/figureTexts'
import type { Formatter } from './formatter'
import { plainly } from './formatter'
import type { Named } from './questions/namedRecords'
import { isComparing } from './questions/figureSaid'
import type { ParsedQuestion } from './questions/parsedQuestion'
import { dateRangeText, nameOf, type Scope } from './questions/scope'
import { partsOf, type Topic } from './questions/topics'
import type { RiderRecords } from './riderRecords'

const texts = {
  only: {
    en: '{told} Only counted: {limits}.',
    pl: '{told} Policzono tylko: {limits}.',
    de: '{told} Gezählt ist nur: {limits}.',
    es: '{told} Solo cuenta: {limits}.',
  },
  all: {
    en: '{told} That is of all your rides, not only: {limits}.',
    pl: '{told} To dotyczy wszystkich jazd, nie tylko: {limits}.',
    de: '{told} Das gilt für alle Fahrten, nicht nur: {limits}.',
    es: '{told} Eso es de todas tus rodadas, no solo de: {limits}.',
  },
}

/** What leaves out some of the rides. */
type Limit = {
  name: string
  isNamedIn: (head: string) => boolean
  /** The question without it. */
  free: ParsedQuestion
  /** The topics that only stand for it. */
  topics: Topic[]
}

const without = (parsed: ParsedQuestion, topics: Topic[]): ParsedQuestion => ({
  ...parsed,
  words: parsed.words.filter((word) => !word.topics.some((topic) => topics.includes(topic))),
})

/** As long a beginning as "mokro" shares with "na mokrym". */
const stem = 4

/** A limit that the question names by a word like "wet" or "race". */
function limitOfTopics(parsed: ParsedQuestion, name: string, topics: Topic[]): Limit {
  const begin = name.toLowerCase().slice(0, stem)
  return {
    name,
    isNamedIn: (head) => head.toLowerCase().includes(begin),
    free: without(parsed, topics),
    topics,
  }
}

function limitOfDays(parsed: ParsedQuestion, name: string): Limit {
  // the year of "24 Dec 2026" doesn't say that only 2026 counts
  const isYear = /^\d{4}$/.test(name)
  const isTime = ({ topics }: ParsedQuestion['words'][number]) =>
    partsOf(topics).includes('time') && !topics.includes('dayPart')
  return {
    name,
    isNamedIn: (head) =>
      isYear ? new RegExp(`(^|[(,:] )${name}|[.] ${name}:`).test(head) : head.includes(name),
    free: { ...parsed, dates: {}, words: parsed.words.filter((word) => !isTime(word)) },
    topics: [],
  }
}

function limitOfThing(parsed: ParsedQuestion, kind: keyof Named, name: string): Limit {
  const { [kind]: _, ...named } = parsed.named
  return {
    name,
    isNamedIn: (head) => head.includes(plainly(name)),
    free: { ...(kind === 'place' ? without(parsed, ['here']) : parsed), named },
    topics: [],
  }
}

function limitsOf(
  records: RiderRecords,
  formatter: Formatter,
  { parsed, scope, label }: Pick<Asking, 'parsed' | 'scope' | 'label'>,
): Limit[] {
  const { say } = formatter
  const { sky, past, nuances, said } = scope
  // "quicker than in July?" counts other rides too, and its answer names both sides
  if (isComparing(nuances) || scope.times.length > 1) return []
  const isOfTwo = !!scope.compared?.now && !!scope.compared.before
  const isMorning = nuances.has('morning')
  const half =
    !isOfTwo && isMorning !== nuances.has('afternoon') && (isMorning ? 'morning' : 'afternoon')
  const type = isOfTwo
    ? undefined
    : said.has('qualifying')
      ? 'qualifying'
      : said.has('raceRun') && 'race'
  const things = (['motorcycle', 'setup', 'tire'] as const).flatMap((kind) => {
    const id = parsed.named[kind]
    const name = id && id !== scope.id && nameOf[kind]?.(records, id)
    return name ? limitOfThing(parsed, kind, name) : []
  })
  const { place } = parsed.named
  return [
    ...things,
    ...(place && place.id !== scope.home?.id ? [limitOfThing(parsed, 'place', place.name)] : []),
    ...(sky ? [limitOfTopics(parsed, sky, ['wet', 'dry'])] : []),
    ...(type ? [limitOfTopics(parsed, say(partTexts[type]), ['qualifying', 'raceRun'])] : []),
    ...(half ? [limitOfTopics(parsed, say(partTexts[half]), ['dayPart'])] : []),
    // "what year is it?" asks for the model's
    ...(past && !ofDatedRides.has(label) && !nuances.has('modelYear')
      ? [limitOfDays(parsed, dateRangeText(past, formatter))]
      : []),
  ]
}

/** The same question about other rides. */
const aboutRides = (scope: Scope, free: Scope, topics: Topic[]): Scope => ({
  ...scope,
  said: new Set([...scope.said].filter((topic) => !topics.includes(topic))),
  nuances: free.nuances,
  past: free.past,
  place: free.place,
  related: free.related,
  sky: free.sky,
  sessions: free.sessions,
  whenever: free.whenever,
  withRecordings: () => ({ ...free.withRecordings(), name: scope.name }),
})

const aboutNothing = (scope: Scope): Scope => ({
  ...scope,
  sessions: [],
  whenever: [],
  withRecordings: () => ({ sessions: [], whenever: [], name: scope.name }),
})

/** The questions that are about rides, whatever their answers look at. */
export const ofRiding = new Set(
  'best_lap consistency_trend crashes getting_faster improved_where lap_average lap_consistency lap_slowest race_result ridden_last ridden_often ridden_total setup_best setup_usage tire_compare top_speed lean_angle heart_rate track_progress tracks_compare when_best where_lose'.split(
    ' ',
  ),
)

/** Their answers name each ride or event with its day, so a month needn't be said. */
const ofDatedRides = new Set(
  'event_pack events_cost pressure race_result ridden_with session_analysis session_notes session_weather'.split(
    ' ',
  ),
)

type Asking = {
  records: RiderRecords
  formatter: Formatter
  label: string
  parsed: ParsedQuestion
  scope: Scope
  scopeOf: (parsed: ParsedQuestion) => Scope
  answerAbout: (scope: Scope) => Answer | Promise<Answer>
}

/** These may be noted without a ride. */
const besideRides = ['crashes', 'race_result']

/** "How much have I gained here?", "and on the Fireblade?", which was never ridden here: nothing of the others is true of it. */
const isThingUnridden = ({ label, parsed, scope }: Asking) =>
  !besideRides.includes(label) &&
  (['motorcycle', 'setup', 'tire'] as const).some(
    (kind) => parsed.named[kind] && parsed.named[kind] !== scope.id,
  )

/** The answer, with all that leaves out some rides in its first line. */
export async function withLimits(asking: Asking): Promise<Answer> {
  const { records, formatter, label, scope, scopeOf, answerAbout } = asking
  const answer = await answerAbout(scope)
  // a setup called "Brno wet" says nothing of the weather
  const head = records
    .setups()
    .reduce((text, { name }) => text.replaceAll(plainly(name), ''), answer.head)
  const isNamed = ({ name, isNamedIn }: Limit) =>
    isNamedIn(head) || (records.setups().some((one) => one.name === name) && isNamedIn(answer.head))
  const silent = limitsOf(records, formatter, asking).filter((limit) => !isNamed(limit))
  if (!silent.length || !answer.head || answer.isWarning || answer.isOfAll) return answer
  const tried = await Promise.all(
    silent.map(async ({ name, free, topics }) => {
      const wider = scopeOf(free)
      const other = await answerAbout(aboutRides(scope, wider, topics))
      return {
        name,
        isCounted: other.head !== answer.head,
        isWider: wider.withRecordings().sessions.length > scope.withRecordings().sessions.length,
      }
    }),
  )
  const telling = (text: keyof typeof texts, limits: typeof tried): Answer => ({
    ...answer,
    head: formatter
      .say(texts[text], { limits: limits.map(({ name }) => name).join(', ') })
      .replace('{told}', () => answer.head.replace(/(?<![.?!][”“»]?)$/, '.')),
  })
  // a table of rides where these limits leave none is of all rides
  const isOfNone =
    ofRiding.has(label) &&
    !ofDatedRides.has(label) &&
    !!answer.rows?.length &&
    !scope.withRecordings().sessions.length
  if (isOfNone && isThingUnridden(asking)) {
    const where = whereText({ ...scope, ...scope.withRecordings() }, formatter)
    return { head: formatter.say(figureTexts.noSessions, { where }) }
  }
  if (isOfNone) return telling('all', tried)
  const counted = tried.filter(({ isCounted }) => isCounted)
  if (counted.length) return telling('only', counted)
  const ignored = tried.filter(({ isWider }) => isWider)
  if (!ignored.length || !ofRiding.has(label)) return answer
  const any = await answerAbout(aboutNothing(scope))
  return any.head === answer.head ? telling('all', ignored) : answer
}

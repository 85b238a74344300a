/** What the page on which a question is asked, and its phrases, tell of the days that it means. */

import type { AiCoachCategory } from '@/contract/aiCoach'
import type { RiderRecords } from '../riderRecords'
import { anyOf } from './askingHow'
import { isComparing } from './figureSaid'
import { type ParsedQuestion, textOf, topicsOf } from './parsedQuestion'
import { type Nuance, type Topic, weekdayNames } from './topics'

/** The day of the session or the event on whose page a question is asked. */
export const dayShown = (
  records: RiderRecords,
  { category, id }: { category: AiCoachCategory; id: string },
) =>
  category === 'session'
    ? records.sessions().find((session) => session.id === id)?.day
    : category === 'event'
      ? records.event(id).startDate?.slice(0, 10)
      : undefined

const thatWeekend =
  /\b(that (whole )?|(ese|aquel) |(an |in )?(dem|jenem|das) (ganzen? )?|(w )?(tamten|tamtego|tamtym) )(weekend\w*|wochenende|finde|fin de semana)\b/

const thisWeekend =
  /\b(this (whole )?|(an |in )?(diesem|dieses) (ganzen? )?|(w )?(ten|tego|tym) (caly )?|este )(weekend\w*|wochenende|finde|fin de semana)\b/

const ofRiding: Topic[] = ['rode', 'lap', 'km']

/** "How many laps did I ride this weekend?", on the page of a ride that is over. */
const isOfRideShown = (parsed: ParsedQuestion) =>
  thisWeekend.test(textOf(parsed)) && ofRiding.some((topic) => topicsOf(parsed).has(topic))

/** On the page of an event, "that weekend" is the event itself, and on that of a session the one of its day. */
export function withWeekendShown(
  category: AiCoachCategory,
  parsed: ParsedQuestion,
  { isOver }: { isOver: boolean },
) {
  const isOfPage = category === 'event' || category === 'session'
  const isShown = thatWeekend.test(textOf(parsed)) || (isOver && isOfRideShown(parsed))
  if (!isOfPage || !isShown) return parsed
  const words = parsed.words.map((word) => ({
    ...word,
    topics: word.topics.filter((topic) => topic !== 'weekend'),
  }))
  const dates = category === 'session' ? { ...parsed.dates, isWeekendShown: true } : parsed.dates
  return { ...parsed, words, dates }
}

const [that, thisOne] = [
  'that|jene[mnrs]?|tamt(?:a|en|ego|ej)|tamta|aquel|ese',
  'this|diese[mnrs]?|ta|ten|te|tej|este',
]
/** "What did this Sunday cost me?", but not "what does this Sunday cost?" */
const wasThen = anyOf([
  'did|was|were|had|have|spent|paid',
  'hat|hab|habe|hatte|war|waren|bin|kostete',
  '(?:wy|po)szl\\w*|(?:by|kosztowa|wyda|zaplaci|jecha|jezdzi|pojecha|przejecha|zrobi|wykreci|mia|wynios)l\\w*',
  'costo|fue|era|estuve|gaste|pague|hice|rode|sali\\w*|he|ha',
])

/** On the page of a ride that is over, "that Sunday" is its own day if it was a Sunday. */
export function withWeekdayShown(parsed: ParsedQuestion, shown: string): ParsedQuestion {
  const weekday = weekdayNames[(new Date(shown).getUTCDay() + 6) % 7]!
  const text = textOf(parsed)
  const isShown = parsed.words.some(({ topics, text: name }) => {
    if (!topics.includes(weekday)) return false
    const isNamed = (ways: string) => new RegExp(`\\b(?:${ways}) ${name}\\b`).test(text)
    return isNamed(that) || (isNamed(thisOne) && wasThen.test(text))
  })
  if (!isShown) return parsed
  const words = parsed.words.map((word) => ({
    ...word,
    topics: word.topics.filter((topic) => topic !== weekday),
  }))
  return { ...parsed, words }
}

const countedSpans =
  /\b(weeks|months|wochen|monate|tygodnie?|tygodniach|miesiecy|miesiace|semanas|meses)\b/
const shifts: Topic[] = ['last', 'next']

/** "How many weeks" */
export const countsSpans = (text: string) => countedSpans.test(text)

/** "How many weeks", "how many more weeks" */
const counts = ({ words }: ParsedQuestion, span: RegExp) =>
  words.some(
    ({ text }, at) =>
      span.test(text) &&
      words.slice(Math.max(0, at - 2), at).some(({ topics }) => topics.includes('count')),
  )

const weeks = /\b(weeks|wochen|tygodnie?|semanas)\b/

/** "How long is it in weeks?" */
const longInWeeks =
  /\b(how long|wie ?lange?|(jak )?dlugo|ile|cuanto)\b.*\b(in (weeks|wochen)|w tygodniach|en semanas)\b/

export const countsWeeks = (parsed: ParsedQuestion) =>
  counts(parsed, weeks) || longInWeeks.test(textOf(parsed))

const untilThen: Topic[] = ['next', 'nextOne', 'left']

/** "How many weeks until my next track day?", but not "how many weeks did I ride?" */
const countsUntil = (parsed: ParsedQuestion) =>
  counts(parsed, countedSpans) &&
  parsed.words.some(({ topics }) => topics.some((topic) => untilThen.includes(topic)))

/** "How many weeks?" until an event to come, on its page or by its name, are not this week. */
export function withoutSpansCounted(isAhead: boolean, parsed: ParsedQuestion): ParsedQuestion {
  const { dates } = parsed
  if (!(isAhead || countsUntil(parsed)) || dates.isCurrent || dates.lastCount || dates.ago)
    return parsed
  const words = parsed.words.map((word, at) => {
    const isNamed = parsed.words[at - 1]?.topics.some((topic) => shifts.includes(topic))
    return countsSpans(word.text) && !isNamed ? { ...word, topics: [] } : word
  })
  return { ...parsed, words }
}

const lastTime =
  /\b(last time|letzte[sn]? mal|(ultima|ult) vez|vez anterior|(ostatnim|poprzednim) razem)\b/

/** "What was my time last time here?", but not "quicker than last time here?" or "when was I last here?" */
export const asksLastVisit = (
  text: string,
  said: ReadonlySet<Topic>,
  nuances: ReadonlySet<Nuance>,
) =>
  lastTime.test(text) &&
  !isComparing(nuances) &&
  !(['compare', 'when', 'since', 'session'] as const).some((topic) => said.has(topic))

/** On the page of a ride, the last time at its track is the day there before. */
export function visitBefore(
  records: RiderRecords,
  place: { id?: string } | undefined,
  shown: string | undefined,
) {
  if (!place || !shown) return undefined
  const last = records.rides().find(({ trackId, day }) => trackId === place.id && day < shown)
  return last && { from: last.day, to: last.day }
}

export const dayAfter = (day: string) =>
  new Date(Date.parse(day) + 86_400_000).toISOString().slice(0, 10)

/** "From the first time to the last" means no last one, and "on weekends" not the next. */
export const topicsMeant = (said: ReadonlySet<Topic>, nuances: ReadonlySet<Nuance>) =>
  new Set(
    [...said].filter(
      (topic) =>
        !(topic === 'last' && nuances.has('firstToLast')) &&
        !(topic === 'weekend' && nuances.has('atWeekends')),
    ),
  )

/** What asks of an event as a whole: "sum up the day for me", "from when to when was I there?" */

import { plain } from '../lib/plainText'
import { ridden } from './answers/amountAnswers'
import { eventDuration } from './answers/calendarAnswers'
import type { CoachQuestion } from './answers/answerParts'
import { dayOf } from './answers/eventAsked'
import type { Reply } from './meanings'
import type { Formatter } from './formatter'
import { anyOf } from './questions/askingHow'
import { namesOf } from './questions/namedRecords'
import { ofMoney } from './questions/ofMoney'
import { parseQuestion } from './questions/parsedQuestion'
import { scopeOf } from './questions/scope'
import { type Topic, topicsIn } from './questions/topics'
import type { RiderRecords } from './riderRecords'

/**
 * Matched against the text after plain, so the patterns are written without capitals or accents.
 * One line for each language.
 */
const summary = anyOf([
  'sum(mari[sz]e| up)? (\\w+ ){0,3}(day|event|weekend|trip|it|this|that)|(quick |short )?summary',
  'fass\\w* (\\w+ ){0,6}zusammen|zusammenfassung|kurzfassung',
  '(stresc|podsumuj|podsumowan|streszczen)\\w*',
  'resum(e|en|eme|ir|irme|elo|emelo)',
])
/** Whoever wants these summed up gets them. */
const ofOthers: Topic[] = [
  ...ofMoney,
  ...(['setup', 'tire', 'tires', 'pressure', 'pack', 'note', 'train', 'weather', 'month'] as const),
  ...(['season', 'corner', 'service'] as const),
]

const fromWhenToWhen = anyOf([
  'from when (to|till|until) when\\b.*\\b(was|were)|which days? (was|were) (i|we) (there|at)',
  'von wann bis wann (war|bin|hab|sind)\\w*',
  'od (kiedy|ktorego) do (kiedy|ktorego) (\\w+ )?byl\\w*',
  '(de|desde) (cuando|que dia) (a|hasta) (cuando|que dia) (\\w+ )?(estuv|fui|fuimos)\\w*',
])

/** A date as the vocabulary knows it. */
const dateWords = new Intl.DateTimeFormat('en-GB', { dateStyle: 'long', timeZone: 'UTC' })

/**
 * Hands a request for a summary to the figures of what was ridden, or returns undefined so that
 * others can answer.
 */
function summed(
  records: RiderRecords,
  formatter: Formatter,
  asked: CoachQuestion,
): Reply | undefined {
  const { id, text } = asked
  if (!summary.test(plain(text))) return undefined
  const { startDate, endDate, trackId } = records.event(id)
  // An event without an end date lasts one day, its first.
  const [from, to] = [dayOf(startDate), dayOf(endDate ?? startDate)]
  const said = topicsIn(text)
  const sessions = records
    .rides()
    .filter((ride) => ride.trackId === trackId && ride.day >= from && ride.day <= to)
  // Steps back if there is no start date, nothing was ridden at the track in those days, or the
  // message names a topic such as tires or weather, whose own summary is wanted.
  if (!from || !sessions.length || ofOthers.some((topic) => said.has(topic))) return undefined
  // all that was ridden on a single day counts, a race for the team as well
  const [day, ...others] = [...new Set(sessions.map((ride) => ride.day))]
  const isOneDay = !!day && !others.length && !!trackId
  // For one day the scope is the track on that date, so rides there count even if they aren't
  // assigned to the event. Several days keep the event's own page.
  const page = isOneDay ? { category: 'track' as const, id: trackId } : asked
  // A date-only day parses as UTC midnight and is formatted in UTC, so it can't slip to the day
  // before.
  const time = isOneDay ? dateWords.format(new Date(day)) : ''
  const scope = scopeOf(records, formatter, page, parseQuestion(namesOf(records), time))
  return { kind: 'figure', answer: () => ridden(records, formatter, scope) }
}

export function eventAsWhole(
  records: RiderRecords,
  formatter: Formatter,
  asked: CoachQuestion,
): Reply | undefined {
  // Other pages, and riders whose events can't be seen, are left to other answers.
  if (asked.category !== 'event' || !records.sees('events')) return undefined
  // Asking from when to when is tested first; the rest is tried as a summary.
  if (!fromWhenToWhen.test(plain(asked.text))) return summed(records, formatter, asked)
  const scope = scopeOf(records, formatter, asked, parseQuestion(namesOf(records), ''))
  return { kind: 'figure', answer: () => eventDuration(records, formatter, scope) }
}

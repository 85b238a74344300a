/** Questions that ask the same of another time: "and the year before?", "and the day after?" */

import { plain } from '../../lib/plainText'
import type { AiCoachCategory } from '@/contract/aiCoach'
import type { ParsedQuestion } from './parsedQuestion'
import { monthNames, partsOf, type Topic } from './topics'

/** As in "and the year before that?". */
const earlier =
  /\b(before|b4|earlier|previous|prior|davor|zuvor|vorher|vorig\w*|vorherig\w*|anterior(es)?|antes|previo|poprzedni\w*|wczesniej\w*|przedtem|przed (tym|nim))\b/
/** "And in the morning?", asked about a morning session, means the other one of that morning. */
export function otherHalf(before: ParsedQuestion, now: ParsedQuestion, category: AiCoachCategory) {
  const isHalf = ({ topics }: ParsedQuestion['words'][number]) => topics.includes('dayPart')
  const isOnly = now.words.every((word) => isHalf(word) || !partsOf(word.topics).length)
  if (category !== 'session' || !isOnly || !now.words.some(isHalf)) return undefined
  const other = { text: 'other ride', topics: ['filler' as const], languages: [] }
  const kept = before.words.filter((word) => !isHalf(word))
  return { ...before, words: [...kept, ...now.words, other] }
}

const isBefore = ({ words }: ParsedQuestion, text: string) =>
  earlier.test(plain(text)) &&
  words.every(
    ({ topics, text: word }) =>
      earlier.test(word) || partsOf(topics).every((part) => part === 'time'),
  )

const spanUnits = ['week', 'month', 'season'] as const
const months: Topic[] = monthNames

const unitIn = ({ words }: ParsedQuestion) =>
  spanUnits.find((unit) => words.some(({ topics }) => topics.includes(unit)))

/** Whether a question names a month, a week or a year. */
const unitNamed = (parsed: ParsedQuestion) =>
  parsed.words.some(({ topics }) => topics.some((one) => months.includes(one)))
    ? 'month'
    : unitIn(parsed)

/** "How many km since July?" as a question about all before July; undefined if it names no such time. */
const beforeSince = (parsed: ParsedQuestion): ParsedQuestion | undefined =>
  parsed.words.some(({ topics }) => topics.includes('since'))
    ? {
        ...parsed,
        words: parsed.words.filter(({ topics }) => !topics.includes('since')),
        dates: { ...parsed.dates, isBefore: true },
      }
    : undefined

/** The same question about a time that lies `back` months, weeks or years before the one that it names. */
export function spanBeside(parsed: ParsedQuestion, back: number): ParsedQuestion | undefined {
  const open = beforeSince(parsed)
  if (open) return back === 1 ? open : undefined
  const unit = unitNamed(parsed)
  return unit && { ...parsed, dates: { ...parsed.dates, before: { unit, count: back } } }
}

const isCount = (word: string) => /^\d\d?$/.test(word)

/**
 * "And the year before?" after a question about 2025 means 2024: the question stays as it was, only
 * its days lie earlier. Returns undefined if the message says more than that.
 */
export function spanBefore(
  before: ParsedQuestion,
  now: ParsedQuestion,
  text: string,
): ParsedQuestion | undefined {
  // "and before that?" after "how many km since July?" asks for all before July
  const open = isBefore(now, text) ? beforeSince(before) : undefined
  if (open) return open
  const isOnlyTime = now.words.every(
    ({ topics, text: word }) =>
      isCount(word) ||
      (partsOf(topics).every((part) => part === 'time') &&
        (topics.length > 0 || earlier.test(word))),
  )
  const named = unitNamed(before)
  if (!named || !isOnlyTime || now.dates.year || !earlier.test(plain(text))) return undefined
  const unit = unitIn(now) ?? before.dates.before?.unit ?? named
  const { count } = before.dates.before ?? { count: 0 }
  const steps = now.dates.ago?.count ?? 1
  return { ...before, dates: { ...before.dates, before: { unit, count: count + steps } } }
}

export const dayLater =
  /^(and |und |a |y )?((what about )?(on )?the day after( that)?|(am |den )?tag (drauf|darauf|danach)|am nachsten tag|dzien pozniej|nastepnego dnia|al? dia siguiente|el dia siguiente)$/

/** "And the day after?" asks the same of a later day. */
export const dayAfter = (before: ParsedQuestion, said: string): ParsedQuestion | undefined =>
  dayLater.test(said)
    ? { ...before, dates: { ...before.dates, daysLater: (before.dates.daysLater ?? 0) + 1 } }
    : undefined

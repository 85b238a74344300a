/**
 * Understands follow-up questions such as "and in June?" by completing them with the previous
 * question.
 */

import { plain } from '../../lib/plainText'
import type { AiCoachCategory } from '@/contract/aiCoach'
import { comparedRidesIn, otherSideIn, saysThis } from './comparedRides'
import { withoutSkyAsked } from './ridesBefore'
import type { Names } from './namedRecords'
import { ofOwnRecord, otherOne, type Present } from './otherRecords'
import { askedLast, type ParsedQuestion, textOf, topicsOf } from './parsedQuestion'
import { isOrdinal } from './sessionOrder'
import { nuancesIn, type Part, partsOf, type Topic } from './topics'
import {
  asksWhenOrWhere,
  type Following,
  followingOf,
  moreOfIt,
  namesThing,
  partsSaid,
} from './followingOf'
import { dayAfter, dayLater, otherHalf, spanBefore } from './otherTimes'
import { continuations, withoutShifts } from './continuations'

/** After a question about laps, "what time?" asks for a lap time. */
const isAboutLaps = ({ words }: ParsedQuestion) =>
  words.some(({ topics }) => topics.some((topic) => ofLaps.includes(topic)))
const ofLaps: Topic[] = ['lap', 'km', 'fast', 'faster', 'time']

/** "Quicker than in the first session" names another session, and "from the first visit to the last" no last one. */
function ofNoOther(parsed: ParsedQuestion): ParsedQuestion {
  const isSpan = nuancesIn(textOf(parsed)).has('firstToLast')
  const isOther = (topics: Topic[]) =>
    topics.includes('first') || (isSpan && topics.includes('last'))
  return { ...parsed, words: parsed.words.filter(({ topics }) => !isOther(topics)) }
}

/**
 * Longer texts are not parsed: a question is only understood if every word is known, which never
 * happens in a text of this length.
 */
export const longestUnderstood = 400

/**
 * Whether a message consists of filler words only, like "thanks". A follow-up question refers to
 * the message before that.
 */
const saysNothing = ({ words }: ParsedQuestion) =>
  words.every(({ topics }) => topics.length > 0 && !partsOf(topics).length)

/** "When am I out next?" asks about today, not for the next event. */
const isOfSession = (parsed: ParsedQuestion) =>
  nuancesIn(textOf(parsed)).has('outAgain') &&
  !parsed.words.some(({ topics }) => topics.includes('event'))

const withoutNext = (parsed: ParsedQuestion): ParsedQuestion => ({
  ...parsed,
  words: parsed.words.filter(({ topics }) => !topics.includes('nextOne')),
})

/**
 * Adds "the next one" to a question if the rider asked about the next event before, and has named no
 * other time since: "how much is it?" then means the same event.
 */
export function stillNext(
  { toldToday }: Reading,
  before: ParsedQuestion[],
  now: ParsedQuestion,
): ParsedQuestion {
  const last = [...before, now].findLast((one) => partsSaid(one).has('time'))
  const says = (topic: Topic) => !!last?.words.some(({ topics }) => topics.includes(topic))
  const isOfToday = !last || says('today') || isOfSession(last) || toldToday.has(last)
  const isNext = says('nextOne') && !isOfToday
  const next = { text: '', topics: ['nextOne' as const], languages: [] }
  return isNext ? { ...now, words: [...now.words, next] } : now
}

const namedThings: Topic[] = ['bike', 'setup', 'tire']

/** "And on the R6?" asks the same as the question before it, of another record. */
function ofNamed(before: ParsedQuestion, { words, named }: ParsedQuestion) {
  const { motorcycle, setup, tire } = named
  const isOnly = words.every(
    ({ text, topics }) =>
      !partsOf(topics).length || (!text && topics.some((topic) => namedThings.includes(topic))),
  )
  if (!isOnly || !(motorcycle ?? setup ?? tire)) return undefined
  // "what compound is that front?", "and R2?"
  const kept = tire
    ? before.words.filter(({ topics }) => !partsOf(topics).includes('end'))
    : before.words
  return { ...before, words: kept, named: { ...before.named, ...named } }
}

/** "And in the wet?" asks the same as the question before it. */
const isCircumstance = (part: Part) => part !== 'thing' && part !== 'asking'

const onlyRestricts = ({ words }: ParsedQuestion) =>
  words.some(({ topics }) => partsOf(topics).length > 0) &&
  words.every(({ topics }) => topics.length > 0 && partsOf(topics).every(isCircumstance))

/** "And will it be cold?" and "will it be wet?" ask for the weather by themselves. */
const asksWeatherAhead = (now: ParsedQuestion) =>
  (partsSaid(now).has('heat') || partsSaid(now).has('weather')) &&
  nuancesIn(textOf(now)).has('ahead')

export type Completed = {
  /** The possible readings of the message, the most likely first. */
  readings: [ParsedQuestion, ...ParsedQuestion[]]
  /** The question that it follows, with all that this one took from others. */
  subject?: ParsedQuestion
  following?: Following
  /** The message asks the same as the question before it, of another day or place. */
  isSame?: boolean
  /** The message asks for a time or the like of what the question before it was about. */
  isMore?: boolean
  /** The message by itself, about the same days and the same place. */
  own?: ParsedQuestion
}

export type Reading = {
  known: Names
  read: (text: string) => ParsedQuestion
  category: AiCoachCategory
  present: Present
  /** The earlier questions for the next ride that were answered with what is on today. */
  toldToday: ReadonlySet<ParsedQuestion>
}

/** "How many days till this one?", "and have I paid for it?" asks nothing more of those days. */
const asksPayment = (category: AiCoachCategory, text: string) =>
  category === 'event' && nuancesIn(text).has('isPaid')

const ofOtherRide: Topic[] = ['first', 'today', 'dayPart']

/** "Better than the first one today?", "and how far off my best?": the second is about no first one, nor is "and this one?" */
function withoutOtherRide(
  before: ParsedQuestion,
  { category, isThis }: { category: AiCoachCategory; isThis: boolean },
): ParsedQuestion {
  const isCompared = category === 'session' && (isThis || !!comparedRidesIn(textOf(before))?.before)
  const isOther = ({ text, topics }: ParsedQuestion['words'][number]) =>
    isOrdinal(text) || topics.some((topic) => ofOtherRide.includes(topic))
  return isCompared ? { ...before, words: before.words.filter((word) => !isOther(word)) } : before
}

/** "Better than in July?", "and how far off my best?": the second compares with no July. */
function withoutOtherTime(before: ParsedQuestion, now: ParsedQuestion): ParsedQuestion {
  const said = topicsOf(now)
  const other = said.has('best') || said.has('record') ? ` ${otherSideIn(textOf(before))} ` : ''
  const isOther = ({ text, topics }: ParsedQuestion['words'][number]) =>
    partsOf(topics).includes('time') && other.includes(` ${text} `)
  return before.words.some(isOther)
    ? { ...before, words: before.words.filter((word) => !isOther(word)), dates: {} }
    : before
}

function withoutTimeAndPlace({ words, named }: ParsedQuestion): ParsedQuestion {
  const { place: _, ...things } = named
  const isLeft = (part: Part) => part === 'time' || part === 'place'
  return {
    words: words.filter(({ topics }) => !partsOf(topics).some(isLeft)),
    named: things,
    otherPlaces: [],
    dates: {},
  }
}

/** A message with the words that it leaves out and takes from earlier ones. */
export function completed(reading: Reading, text: string, before: string[]): Completed {
  const { known, read, category, present, toldToday } = reading
  const now = read(text)
  const last = before.findLastIndex((said) => !saysNothing(read(said.slice(0, longestUnderstood))))
  const said = plain(text.slice(0, 200)).trim()
  const follows = dayLater.test(said) ? 'needed' : followingOf(text, now)
  const isOfPayment = follows === 'reference' && asksPayment(category, text)
  const following = last < 0 ? undefined : isOfPayment ? 'there' : follows
  if (!following) return { readings: [now] }
  const [asked] = completed(reading, before[last]!, before.slice(0, last)).readings
  const isOfToday = isOfSession(asked) || toldToday.has(read(before[last]!))
  const whole = isOfToday ? withoutNext(asked) : asked
  // "was it wet?", "and my best lap?"
  const isOfThing = namesThing(now, partsSaid(now))
  const ofThis = isOfThing || saysThis(said) ? ofOwnRecord(category, whole) : whole
  // "by how much?" still compares the same two
  const ofOne =
    following === 'reference'
      ? ofThis
      : withoutOtherRide(withoutOtherTime(ofThis, now), { category, isThis: saysThis(said) })
  const subject = isOfThing ? withoutSkyAsked(ofOne) : ofOne
  const other = otherOne(known, { before: subject, now, present, category })
  const same = other
    ? { ...subject, named: { ...subject.named, ...other } }
    : (ofNamed(subject, now) ??
      otherHalf(subject, now, category) ??
      dayAfter(subject, said) ??
      spanBefore(subject, now, text))
  // "and how many days in total?" is about all days and places
  const isOfAll = isOfThing && topicsOf(now).has('altogether')
  const around = isOfAll ? withoutTimeAndPlace(subject) : subject
  const [first = now, ...others] = continuations(
    following === 'there' ? around : subject,
    now,
    following,
  )
  return {
    readings: same ? [same] : [first, ...others],
    subject,
    following,
    own: askedLast(withoutShifts(ofNoOther(around)), now),
    isSame:
      !!same ||
      (onlyRestricts(now) && !asksWeatherAhead(now)) ||
      (following === 'reference' && asksWhenOrWhere(now)),
    isMore: moreOfIt.test(said) && !isAboutLaps(subject),
  }
}

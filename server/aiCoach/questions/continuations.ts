/** Completes a message with the words of the question before it. */

import { askedLast, type ParsedQuestion, textOf } from './parsedQuestion'
import { nuancesIn, type Part, partsOf, type Topic } from './topics'
import { type Following, namesThing, occasions, partsSaid } from './followingOf'

const shifts: Topic[] = ['last', 'next']

/** "And this one?" after a question about last season. */
const current = /^(this|dies\w*|ten|ta|tym|tej|est[ea])\b/
const spans: Topic[] = ['week', 'month', 'season']
const daysAhead: Topic[] = ['tomorrow', 'dayAfterTomorrow']

/**
 * Completes a message with the words of the previous question. A time, place or weather in the
 * message replaces the earlier one; a thing or question word only does so if it is listed in
 * `instead`.
 */
function continued(
  before: ParsedQuestion,
  now: ParsedQuestion,
  { instead, isReference }: { instead: Part[]; isReference: boolean },
): ParsedQuestion {
  const said = partsSaid(now)
  const own = new Set(now.words.flatMap(({ topics }) => topics))
  // "and what did Brno cost me this year?" after "and in the wet?" says itself what is counted
  const isWhole = (['asking', 'place', 'time'] as const).every((part) => said.has(part))
  // "and in the morning?" after a question about tomorrow means that of tomorrow
  const isPartOfDay =
    now.words.every(
      ({ topics }) => !partsOf(topics).includes('time') || topics.includes('dayPart'),
    ) && before.words.some(({ topics }) => topics.some((topic) => daysAhead.includes(topic)))
  const isReplaced = (part: Part) =>
    part === 'thing' || part === 'asking'
      ? instead.includes(part)
      : (said.has(part) && !(part === 'time' && isPartOfDay)) || (part === 'weather' && isWhole)
  // "and last?" after "how many laps this season?" means last season, but not "when was the last time?"
  const isShift =
    !own.has('when') &&
    now.words.every(
      ({ topics }) =>
        !partsOf(topics).includes('time') || topics.some((one) => shifts.includes(one)),
    )
  const isCurrent = !said.size && now.words.some(({ text }) => current.test(text))
  const isShifted = (topics: Topic[]) => isShift && topics.some((topic) => spans.includes(topic))
  const isOfThisSession = nuancesIn(textOf(before)).has('thisSession')
  const kept = before.words.filter(({ text, topics }, at) => {
    const parts = partsOf(topics)
    // without its "with this", "the hot pressure with this setup" would name the hot setup
    if (!parts.length && before.words[at + 1]?.topics.includes('setup')) return true
    if (isOfThisSession && current.test(text)) return true
    const isSaidAgain = topics.some((topic) => occasions.includes(topic) && own.has(topic))
    // "and when was the last one?" after "how many this year?" means no last year
    if (own.has('when') && own.has('last') && topics.some((topic) => spans.includes(topic)))
      return false
    // "and altogether?" after "how many this year?"
    if (own.has('altogether') && parts.includes('time')) return false
    if (isCurrent && topics.some((topic) => shifts.includes(topic))) return false
    // "and on tires?" after "how much did I spend on parts?"
    if (!said.has('asking') && topics.includes('spent')) return true
    // "how many of those?" means the new ones, if new ones were asked about
    if (!parts.length) return isReference && (topics.length > 0 || nuancesIn(text).size > 0)
    return !isSaidAgain && (isShifted(topics) || !parts.every(isReplaced))
  })
  const { place, ...things } = before.named
  return {
    words: [...kept, ...now.words],
    named: { ...things, ...(said.has('place') ? {} : { place }), ...now.named },
    otherPlaces: said.has('place') ? now.otherPlaces : before.otherPlaces,
    dates: (said.has('time') && !isPartOfDay) || own.has('altogether') ? now.dates : before.dates,
  }
}

const ofOccasions: Topic[] = [...occasions, 'clock']

/** "When is the next track day?" is about a day, and a question about its price means the same one. */
export const isAboutOccasion = ({ words }: ParsedQuestion) =>
  words.some(({ topics }) => topics.includes('next')) &&
  words.every(
    ({ topics }) =>
      !partsOf(topics).includes('thing') || topics.some((topic) => ofOccasions.includes(topic)),
  )

/** "Last year" names days, and "the last oil change" none. */
const saysSpan = ({ words }: ParsedQuestion) =>
  words.some(({ topics }) => topics.some((topic) => spans.includes(topic)))

/**
 * Removes what applies to the earlier subject only: the "last" in "when was the last oil change?"
 * has nothing to do with a following question about the brakes.
 */
export function withoutShifts(parsed: ParsedQuestion): ParsedQuestion {
  const { motorcycle: _, ...named } = parsed.named
  return {
    ...parsed,
    words:
      isAboutOccasion(parsed) || saysSpan(parsed)
        ? parsed.words
        : parsed.words.filter(({ topics }) => !topics.some((topic) => shifts.includes(topic))),
    named,
  }
}

/**
 * Returns the possible readings of a follow-up question, the most likely first. They differ in
 * whether its thing and question word replace the earlier ones or are added to them.
 */
export function continuations(before: ParsedQuestion, now: ParsedQuestion, following: Following) {
  if (following === 'there') return [askedLast(withoutShifts(before), now)]
  const parts = partsSaid(now)
  const own: Part[] = [
    ...(parts.has('asking') ? ['asking' as const] : []),
    ...(namesThing(now, parts) ? ['thing' as const] : []),
  ]
  const ways = own.length > 1 ? [own, ...own.map((part) => [part]), []] : [own, []]
  return (following === 'reference' ? ways.toReversed() : ways).map((instead) =>
    continued(before, now, { instead, isReference: following === 'reference' }),
  )
}

/** Questions that ask the same of another session. */

import { plain } from '../../lib/plainText'
import { anyOf } from './askingHow'
import { type ParsedQuestion, textOf, topicsOf } from './parsedQuestion'
import { isOrdinal, sessionOrderIn } from './sessionOrder'
import { beside, nuancesIn, partsOf, type Topic } from './topics'

const kinds: Topic[] = ['raceRun', 'qualifying']
const isOfKind = ({ topics }: ParsedQuestion['words'][number]) =>
  topics.some((topic) => kinds.includes(topic))

const besideBefore: Topic[] = ['session', 'last', 'next']

/** "And in the race?" and "and the session before?" ask the same of another session. */
export function otherKind(before: ParsedQuestion, now: ParsedQuestion): ParsedQuestion | undefined {
  const said = nuancesIn(textOf(now))
  const isBefore =
    said.has('sessionBefore') || (said.has('oneAfter') && topicsOf(now).has('session'))
  const isOnly = now.words.every(
    (word) =>
      isOfKind(word) ||
      !partsOf(word.topics).length ||
      (isBefore && word.topics.some((topic) => besideBefore.includes(topic))) ||
      (said.has('thatDay') && word.topics.includes('day')),
  )
  return isOnly && (isBefore || now.words.some(isOfKind))
    ? { ...before, words: [...before.words.filter((word) => !isOfKind(word)), ...now.words] }
    : undefined
}

const ofPace: Topic[] = beside('lap time best fast worst slow average consistent km')
const isPractice = ({ text, topics }: ParsedQuestion['words'][number]) =>
  topics.includes('train') || text === 'practice' || nuancesIn(text).has('practiceRun')
const isOfDay = ({ topics }: ParsedQuestion['words'][number]) =>
  topics.includes('day') || partsOf(topics).every((part) => part === 'time')

/** "And in the morning practice of that day?" after a question about a ride means another ride, and no exercises. */
export function otherPractice(
  before: ParsedQuestion,
  now: ParsedQuestion,
): ParsedQuestion | undefined {
  const isOnly = now.words.every((word) => isPractice(word) || isOfDay(word))
  const isOfRide = before.words.some(({ topics }) => topics.some((topic) => ofPace.includes(topic)))
  if (!isOnly || !isOfRide || !now.words.some(isPractice) || before.words.some(isPractice))
    return undefined
  const practice = { text: 'free practice', topics: ['session' as const], languages: [] }
  const named = now.words.map((word) => (isPractice(word) ? practice : word))
  return { ...before, words: [...before.words.filter((word) => !isOfKind(word)), ...named] }
}

const howItWent = anyOf([
  'how (did|was|were|is|went)',
  'wie (war|wars|waren|lief|liefs|ist|bin)',
  'jak (mi )?(sie )?(po)?(szl[oa]|byl[oa]|wypadl[oa]|jechalo)',
  '(como|que tal) (me )?(fue|estuvo|salio|ha ido)',
])

const isDated = ({ topics }: ParsedQuestion['words'][number]) => topics.includes('today')
const isOfLap = ({ text, topics }: ParsedQuestion['words'][number]) =>
  text.startsWith('xlapnumber') || topics.includes('lastLap')
/** "In the first" is a session, "the first" may be a lap. */
const inIt = anyOf(['in|during', 'im|in', 'we?|podczas', 'en|durante'])

/** "My best lap?", "and in the first today?" means the first session. */
const isRideMeant = (before: ParsedQuestion, now: ParsedQuestion) =>
  (now.words.some(isDated) || inIt.test(plain(textOf(now)))) &&
  before.words.some(({ topics }) => topics.some((topic) => ofPace.includes(topic))) &&
  !before.words.some(isOfLap)

/** "And in the first?" after a question about the second session asks the same of the first. */
export function otherSession(
  before: ParsedQuestion,
  now: ParsedQuestion,
): ParsedQuestion | undefined {
  const isOnly = now.words.every(
    (word) =>
      isOrdinal(word.text) ||
      isDated(word) ||
      !partsOf(word.topics).length ||
      word.topics.includes('session'),
  )
  const ofBefore = sessionOrderIn(textOf(before)).length
  // "and in the second session?" after a question about this one
  // "how did my first session go?" is a question of its own
  if (howItWent.test(plain(textOf(now)))) return undefined
  const isSame =
    ofBefore === 1 || (!ofBefore && (topicsOf(now).has('session') || isRideMeant(before, now)))
  if (!isSame || !isOnly || !now.words.some(({ text }) => isOrdinal(text))) return undefined
  const session = { text: 'session', topics: ['session' as const], languages: [] }
  const ordinal = now.words.filter(({ text }) => isOrdinal(text))
  const days = now.words.filter(isDated)
  const kept = before.words.filter(
    (word) =>
      !isOrdinal(word.text) && !word.topics.includes('session') && !(days.length && isDated(word)),
  )
  return { ...before, words: [...kept, ...ordinal, session, ...days] }
}

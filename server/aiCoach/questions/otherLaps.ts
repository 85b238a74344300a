/** Questions that ask the same of another lap, or compare two that were named. */

import { type ParsedQuestion, textOf, topicsOf } from './parsedQuestion'
import { isOrdinal, ordinalOf } from './sessionOrder'
import { nuancesIn, partsOf, type Topic } from './topics'

const isLapNumber = ({ text, topics }: ParsedQuestion['words'][number]) =>
  /^xlapnumber\d/.test(text) || topics.includes('lastLap')

/** "And 7?" after a question about lap 4 asks the same of lap 7. */
export function otherLap(before: ParsedQuestion, { words }: ParsedQuestion) {
  const numbers = words.flatMap(({ text, topics }) =>
    topics.includes('first')
      ? '1'
      : (ordinalOf(text)?.toString() ?? /^(?:xlapnumber)?(\d{1,2})$/.exec(text)?.[1] ?? []),
  )
  const beside: Topic[] = ['filler', 'lap', 'first']
  const isOnly = words.every(
    ({ text, topics }) =>
      /\d$/.test(text) || isOrdinal(text) || topics.some((topic) => beside.includes(topic)),
  )
  return numbers.length === 1 && isOnly && before.words.some(isLapNumber)
    ? {
        ...before,
        words: before.words.map((word) =>
          isLapNumber(word)
            ? { ...word, text: `xlapnumber${numbers[0]}`, topics: ['nthLap' as const] }
            : word,
        ),
      }
    : undefined
}

/** "Lap 5", "and 6?", "and the last one?": the question that named a lap, if all since went on with it. */
export function lapBefore(before: ParsedQuestion[]) {
  const at = before.findLastIndex(({ words }) => words.some(isLapNumber))
  const asked = before[at]
  return asked && before.slice(at + 1).every((one) => otherLap(asked, one)) ? asked : undefined
}

const betweenThem =
  /\b(between (the (two|2)|those|them|both)|zwischen (den (beiden|zwei|2)|denen|beiden)|miedzy (nimi|tymi (dwoma|2)|obom\w*)|entre (l[ao]s (dos|2)|ambas|ambos|ellas))\b/

/** "Lap 3?", "and 4?", "the difference between the two?" */
export function lapsBefore(before: ParsedQuestion[], now: ParsedQuestion) {
  const [one, other] = before.slice(-2)
  const first = one && lapBefore(before.slice(0, -1))
  if (!first || !other || !betweenThem.test(textOf(now))) return undefined
  const ofLap = (question: ParsedQuestion | undefined) =>
    question?.words.filter(isLapNumber).slice(0, 1) ?? []
  const named = [...ofLap(otherLap(first, one) ?? first), ...ofLap(otherLap(first, other) ?? other)]
  return named.length === 2 ? { ...first, words: [...named, ...now.words] } : undefined
}

/** Lap times, but no sessions or days: "the last one" is a lap then. */
const ofLaps: Topic[] = ['lap', 'nthLap', 'lastLap']
const besideLaps: Topic[] = ['session', 'day', 'event', 'track', 'compare']
const ofLastLap: Topic[] = [
  'last',
  'slow',
  'why',
  'lose',
  'count',
  'howMuch',
  'filler',
  'best',
  'fast',
  'next',
]

/** "What went wrong on the last one?" after a question about the best lap means the last lap. */
export function lastLapAfter(
  before: ParsedQuestion,
  now: ParsedQuestion,
): ParsedQuestion | undefined {
  const said = topicsOf(before)
  const isOfLaps =
    ofLaps.some((topic) => said.has(topic)) && !besideLaps.some((topic) => said.has(topic))
  const isOnly = now.words.every(
    ({ topics }) => !partsOf(topics).length || topics.some((topic) => ofLastLap.includes(topic)),
  )
  // "and the one before?" is another session
  const isBefore = nuancesIn(textOf(now)).has('sessionBefore')
  if (!isOfLaps || !isOnly || isBefore || !topicsOf(now).has('last')) return undefined
  return {
    ...now,
    words: now.words.map((word) =>
      word.topics.includes('last') ? { ...word, topics: ['lastLap' as const] } : word,
    ),
  }
}

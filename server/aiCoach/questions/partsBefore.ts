/** Finds the part or the job that a question leaves out, because one before it named it. */

import { partKindsIn } from '../answers/partAnswers'
import { type ParsedQuestion, textOf } from './parsedQuestion'
import { nuancesIn, partsOf, type Topic } from './topics'

/** The labels of questions that are about a part or a job. */
const ofWork = new Set(
  'stock part_last work_last work_by since_work part_lasted spent_parts oil_last oil_kind'.split(
    ' ',
  ),
)

const jobs: Topic[] = ['brakes', 'oil', 'oilChange', 'chainSlack', 'service', 'lastDone']
const askedOfParts: Topic[] = ['fee', 'details', 'priced', 'charged', 'spent', 'howMuch', 'stock']

const isOfPart = ({ text, topics }: ParsedQuestion['words'][number]) =>
  // "what did the mechanic charge?" names no job
  (text !== 'mechanic' && topics.some((topic) => jobs.includes(topic))) ||
  partKindsIn(text).length > 0

const isOfCrash = (question: ParsedQuestion) => nuancesIn(textOf(question)).has('ofCrash')

/** "What did it cost?" and "any spare?" need to know what, whatever else they say. */
const needsPart = ({ words }: ParsedQuestion) =>
  words.filter(({ topics }) => partsOf(topics).length > 0).length < 4 &&
  words.every(
    ({ topics }) =>
      !partsOf(topics).includes('thing') || topics.some((topic) => askedOfParts.includes(topic)),
  )

/** "And how many km since?" after "when was the oil changed?" means the oil change. */
export function withPartBefore(
  earlier: ParsedQuestion[],
  now: ParsedQuestion,
  { label, isFollowing }: { label: string; isFollowing: boolean },
): ParsedQuestion {
  const isOpen = ofWork.has(label) && (isFollowing || needsPart(now))
  if (!isOpen || now.words.some(isOfPart)) return now
  const before = earlier.findLast((one) => isOfCrash(one) || one.words.some(isOfPart))
  if (before && isOfCrash(before)) return { ...now, words: [...before.words, ...now.words] }
  const isOfAll = now.words.some(({ topics }) => topics.includes('part'))
  const parts = isOfAll ? [] : (before?.words.filter(isOfPart) ?? [])
  return { ...now, words: [...parts, ...now.words] }
}

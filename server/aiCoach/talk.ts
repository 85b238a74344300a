/** One message to the coach with the conversation before it, read once for all that looks at it. */

import { setImmediate } from 'node:timers/promises'
import type { CoachQuestion } from './answers/answerParts'
import type { Formatter } from './formatter'
import { followingOf, longestUnderstood, type Reading } from './questions/followUps'
import { namesOf } from './questions/namedRecords'
import { type ParsedQuestion, parseQuestion } from './questions/parsedQuestion'
import { type Scope, scopeOf } from './questions/scope'
import type { RiderRecords } from './riderRecords'

/** The number of earlier messages that a follow-up question can refer to. */
const mostFollowed = 8

export type Talk = Reading & {
  records: RiderRecords
  formatter: Formatter
  question: CoachQuestion
  now: ParsedQuestion
  /** The records that the message names or that its page shows. */
  scope: Scope
  scopeOf: (parsed: ParsedQuestion) => Scope
  /** The earlier messages that this one can refer to. */
  before: string[]
  earlier: ParsedQuestion[]
  /** How the message follows those before it; undefined for a question by itself. */
  following: ReturnType<typeof followingOf>
}

export async function talkOf(
  records: RiderRecords,
  formatter: Formatter,
  question: CoachQuestion,
  said: string[],
): Promise<Talk> {
  const known = namesOf(records)
  const parsedTexts = new Map<string, ParsedQuestion>()
  const read = (text: string) => {
    const parsed = parsedTexts.get(text) ?? parseQuestion(known, text)
    parsedTexts.set(text, parsed)
    return parsed
  }
  const before = said.slice(-mostFollowed)
  const earlier: ParsedQuestion[] = []
  for (const text of before) {
    await setImmediate() // lets the event loop serve other requests
    earlier.push(read(text.slice(0, longestUnderstood)))
  }
  const now = read(question.text.slice(0, longestUnderstood))
  const scopeOfParsed = (parsed: ParsedQuestion) => scopeOf(records, formatter, question, parsed)
  const { motorcycle, setup } = scopeOfParsed({ ...now, words: [], named: {} }).related
  return {
    records,
    formatter,
    question,
    known,
    read,
    category: question.category,
    present: { motorcycle, setup },
    now,
    scope: scopeOfParsed(now),
    scopeOf: scopeOfParsed,
    before,
    earlier,
    following: before.length ? followingOf(question.text, now) : undefined,
  }
}

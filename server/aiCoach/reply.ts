/** Understands a question in the rider's own words and finds the function that answers it. */

import { setImmediate } from 'node:timers/promises'
import type { AiCoachCategory } from '@/contract/aiCoach'
import { painIn } from '../raceReady/painIn'
import { Refusal } from '../lib/refusal'
import type { Answer } from './answer'
import { garageTexts } from './answers/garageTexts'
import { offeredQuestion } from './questions/questionTexts'
import { followingOf, longestUnderstood, stillNext } from './questions/followUps'
import { isHealed, namesFastener } from './dangers/danger'
import type { Danger } from './dangers/dangers'
import { difference } from './answers/comparedTimes'
import { symptomIn } from './answers/handling'
import { setupsOfBike } from './answers/inventoryAnswers'
import { type Advice, variantOf } from './questions/intents'
import { rankIntents } from './questions/rankIntents'
import { namesOf } from './questions/namedRecords'
import type { Question } from './questions/question'
import { questions } from './questions/questions'
import { alternativesOf } from './questions/alternatives'
import { classifiedQuestions, sureness } from './questions/classifiedQuestions'
import { classifyIntent, type Guess, hintsOf } from './questions/intentClassifier'
import { askedLast, type ParsedQuestion, parseQuestion, textOf } from './questions/parsedQuestion'
import { namingSetup } from './questions/otherRecords'
import { partsOf } from './questions/topics'
import type { RiderRecords } from './riderRecords'
import { type Scope, scopeOf } from './questions/scope'
import { comparedBefore } from './questions/toldBefore'
import type { Formatter } from './formatter'
import { withPain } from './answers/trainingAnswers'
import { isAboutTraining } from './dangers/warnings'
import { retiredFirst } from './answers/tireMeant'
import {
  heard,
  isAskingLeave,
  isGoodNews,
  joined,
  leave,
  unanswered,
  possibly,
} from './fallbackAnswers'
import type { CoachQuestion } from './answers/answerParts'

export type Reply = {
  answer: () => Answer | Promise<Answer>
  /**
   * A `figure` states facts, a `review` also advises, `advice` and `training` mainly do. `unknown`
   * is for everything that isn't a question the coach can answer.
   */
  kind: 'figure' | 'review' | 'advice' | 'training' | 'unknown'
  /** The question is a follow-up to the messages before it. */
  goesOn?: boolean
  /** The coach only guesses what the question means. */
  isUnsure?: boolean
  /** To be said instead, if anything, where the answer is the same as the one before: then the follow-up wasn't understood. */
  instead?: (repeated: Answer) => Promise<Answer | undefined>
}

export const kindOf = (category: AiCoachCategory, { isFact, looksBack }: Question): Reply['kind'] =>
  isFact ? 'figure' : looksBack ? 'review' : category === 'training' ? 'training' : 'advice'

/**
 * Returns the prepared question that the rider chose on a page or whose exact text the training
 * page sent.
 */
export function preparedQuestion({
  category,
  template,
  text,
}: CoachQuestion): Question | undefined {
  if (Object.hasOwn(questions[category], template)) return questions[category][template]
  const offered = category === 'training' ? offeredQuestion(text) : undefined
  return offered ? questions.training[offered] : undefined
}

/** The number of earlier messages that a follow-up question can refer to. */
const mostFollowed = 8

/** "How often have I been here?" asks about the track of an event. */
function recordMeant(
  records: RiderRecords,
  { category, id }: CoachQuestion,
  label: string,
): Pick<CoachQuestion, 'category' | 'id'> {
  if (category === 'event' && label === 'track_visits')
    return { category: 'track', id: records.event(id).trackId }
  return { category, id }
}

/** From this probability on a question counts as understood. */
const sure = 0.55
/** What is less likely is not even mentioned. */
const possible = 0.12

/** Of several answers, the first of these kinds decides what a danger does to the message. */
const mostCareful = ['training', 'advice', 'review'] as const

/** In questions about a sheet, "the wet one" is another sheet and no weather. */
const ofSetup = ['setup_values', 'setup_explain', 'setup_usage', 'gearing']

/** The number of questions that are answered in one message. */
const mostAnswered = 3

/**
 * Finds the answer to a question in the rider's own words. `before` holds his earlier messages;
 * `ended` is a danger that this message reports as resolved. If it tells of a danger itself, only
 * its questions count: neither pain nor a handling problem gets advice then.
 */
export async function replyTo(
  records: RiderRecords,
  formatter: Formatter,
  question: CoachQuestion,
  { before, ended, isDanger = false }: { before: string[]; ended?: Danger; isDanger?: boolean },
): Promise<Reply> {
  const { category, text } = question
  // exercises must not load what hurts
  if (!isDanger && isAboutTraining(question) && painIn(text) && !isHealed(text))
    return { kind: 'training', answer: () => withPain(records, formatter, question) }

  const known = namesOf(records)
  const parsedTexts = new Map<string, ParsedQuestion>()
  const read = (said: string) => {
    const parsed = parsedTexts.get(said) ?? parseQuestion(known, said)
    parsedTexts.set(said, parsed)
    return parsed
  }
  const now = read(text.slice(0, longestUnderstood))
  const scope = scopeOf(records, formatter, question, now)
  const goesOn = before.length > 0 && followingOf(text, now) !== undefined
  const about = (meantScope: Scope, meant: Advice, said = text): Reply => ({
    kind: kindOf(meant.category, meant.question),
    goesOn,
    answer: () =>
      meant.question.answer(records, formatter, {
        ...question,
        text: said,
        id: meantScope.related[meant.category] ?? '',
        scope: meantScope,
      }),
  })
  /** Questions about a tire take care of this themselves. */
  const withRetired = (reply: Reply, meantScope: Scope, meant: Advice): Reply =>
    meant.category === 'tire'
      ? reply
      : {
          ...reply,
          async answer() {
            const told = await reply.answer()
            return retiredFirst(records, formatter, meantScope, told) ?? told
          },
        }
  const remedy: Advice =
    category === 'session'
      ? { category, question: questions.session.what_to_adjust! }
      : { category: 'setup', question: questions.setup.diagnose_problem }
  if (
    !isDanger &&
    symptomIn(text) &&
    !namesFastener(text) &&
    scope.related[remedy.category] !== undefined
  )
    return about(scope, remedy)

  if (!isDanger && isGoodNews(text, now, ended))
    return { kind: 'unknown', goesOn, answer: () => heard(now, scope, formatter, ended) }

  const conversation = before.slice(-mostFollowed)
  const earlier: ParsedQuestion[] = []
  for (const said of conversation) {
    await setImmediate() // lets the event loop serve other requests
    earlier.push(read(said.slice(0, longestUnderstood)))
  }
  const replyWith = (parsed: ParsedQuestion, { label, meant }: Guess): Reply | undefined => {
    const meantSetup = ofSetup.includes(label) ? namingSetup(known, parsed) : parsed
    const words = [...meantSetup.words, ...hintsOf(label)]
    const whole = { ...meantSetup, words }
    const said = category === 'event' ? stillNext(earlier, whole) : whole
    const meantScope = scopeOf(records, formatter, recordMeant(records, question, label), said)
    const chosen = variantOf(label, words, meantScope) ?? meant
    if (!chosen) return undefined
    if ('question' in chosen) {
      if (meantScope.related[chosen.category] === undefined)
        return chosen.category === 'setup' && category === 'motorcycle'
          ? { kind: 'figure', answer: () => setupsOfBike(records, formatter, meantScope) }
          : undefined
      return withRetired(about(meantScope, chosen, textOf(said)), meantScope, chosen)
    }
    return {
      kind: 'figure',
      async answer() {
        const told = await chosen.figure.answer(records, formatter, meantScope)
        return retiredFirst(records, formatter, meantScope, told) ?? told
      },
    }
  }

  const unknown: Reply = {
    kind: 'unknown',
    goesOn,
    answer: () =>
      retiredFirst(records, formatter, scope) ??
      (isAskingLeave(text, now) ? leave(formatter) : unanswered(text, now, scope, formatter)),
  }
  if (text.length > longestUnderstood || isAskingLeave(text, now)) return unknown

  const scopeOfParsed = (parsed: ParsedQuestion) => scopeOf(records, formatter, question, parsed)
  const { motorcycle, setup } = scopeOfParsed({ ...now, words: [], named: {} }).related
  const reading = { known, read, category, present: { motorcycle, setup } }
  const compared = comparedBefore({ ...reading, scopeOf: scopeOfParsed }, now, conversation)
  const gap = difference(records, formatter, compared)
  if (gap) return { kind: 'figure', goesOn: true, answer: () => gap }

  // what a remark says of days belongs to it: "crashed yesterday, what was my time here?"
  const hasOwnDays = isDanger || category === 'session' || category === 'event'
  const classified = await classifiedQuestions({ ...reading, hasOwnDays }, text, conversation)
  await setImmediate()
  const guessed = classified.map((one) => rankIntents(one, scopeOfParsed(one.parsed)))
  const [first] = guessed
  const isUnsure = !!first && sureness(first) < sure
  const meanings = isUnsure
    ? first.guesses
        .filter(({ probability }) => probability > possible)
        .slice(0, mostAnswered)
        .map((guess) => ({ parsed: first.parsed, guess }))
    : guessed.flatMap(({ parsed, guesses: [guess] }) =>
        alternativesOf(parsed).map((one) => ({ parsed: one, guess: guess! })),
      )
  const replies = meanings
    .slice(0, mostAnswered)
    .flatMap(({ parsed, guess }) => replyWith(parsed, guess) ?? [])
  if (!replies.length || first?.guesses[0]?.label === 'none') return unknown
  const following = followingOf(text, now)
  // "and the front?" may be answered by what was said of both ends
  const isEnd = now.words.every(({ topics }) => partsOf(topics).every((part) => part === 'end'))
  const isOpen = following === 'needed' || following === 'possible'
  /** The message by itself, without the subject of the conversation. */
  const ownMeaning = async (repeated: Answer) => {
    const [own] = classifyIntent(known, text, category)
    const isSure = !!own && own.probability > sure
    const reply = isSure && replyWith(askedLast(earlier.at(-1) ?? now, now), own)
    const answer = reply && reply.kind === 'figure' ? await reply.answer() : undefined
    return answer?.head === repeated.head ? undefined : answer
  }
  return {
    isUnsure,
    instead:
      goesOn && following !== 'reference' && !(isEnd && now.words.length)
        ? async (repeated) =>
            (await ownMeaning(repeated)) ??
            (isOpen ? unanswered(text, now, scope, formatter) : undefined)
        : undefined,
    kind: mostCareful.find((kind) => replies.some((reply) => reply.kind === kind)) ?? 'figure',
    goesOn,
    async answer() {
      const answers = await Promise.all(
        replies.map(async (reply) => {
          try {
            return await reply.answer()
          } catch (error) {
            // a mechanic hears the rest of what he asks
            if (records.owner.grant && error instanceof Refusal)
              return { head: formatter.say(garageTexts.closed) }
            throw error
          }
        }),
      )
      return isUnsure ? possibly(answers, formatter) : joined(answers)
    },
  }
}

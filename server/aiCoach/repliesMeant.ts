/** Finds the replies to what a message asks: to several questions, or to what a single unclear one may mean. */

import { setImmediate } from 'node:timers/promises'
import { plain } from '../lib/plainText'
import { asksForNewGear } from './answers/besideRecords'
import { namesStranger } from './answers/strangers'
import { replyWith } from './meanings'
import { alternativesOf, ofBothTold } from './questions/alternatives'
import { classifiedQuestions } from './questions/classifiedQuestions'
import type { Guess } from './questions/intentClassifier'
import { withLists } from './questions/joinedClauses'
import { clausesOf, type ParsedQuestion, startsAsking } from './questions/parsedQuestion'
import { rankIntents } from './questions/rankIntents'
import { isOver } from './questions/scope'
import { type ClassifiedQuestion, isUnderstood, sureness } from './questions/sureness'
import { partsOf } from './questions/topics'
import type { Talk } from './talk'

/** From here on a question is surely about something that no record holds. */
const surelyBeyond = 0.8
/** The same where most of what it names is unknown: "is the chippy near the circuit open on Sunday?" */
const likelyBeyond = 0.35
/** What is less likely is not even mentioned. */
const possible = 0.12
/** The number of questions that are answered in one message. */
const mostAnswered = 3

/** These compare what a question names. */
const ofAllTracks = ['tracks_compare', 'tracks_amount', 'skies_compare', 'times_compared']

/** Once an event is over, "what did I pay, fuel and all?" doesn't ask what to take along. */
function withoutPacking({ records, scope }: Talk, guesses: Guess[]) {
  const isPast = scope.category === 'event' && isOver(records.event(scope.id), records.today)
  const others = guesses.filter(({ label }) => label !== 'event_pack')
  return isPast && others.length ? others : guesses
}

/** "I have to bring her a number" is ordered like a question in Spanish and Polish. */
const tellsDuty = /^(y |a |i )?(tengo que|tenemos que|musze|musimy) /

/** "Is it paid, and when must I be there?": what only shows its meaning once the first question is answered. */
function questionsLeft({ question: { text }, read }: Talk, classified: ClassifiedQuestion[]) {
  const asked = classified.flatMap(({ clause }) => clause ?? [])
  const isQuestion = (clause: string) =>
    text.includes(`${clause.trim()}?`) || (startsAsking(clause) && !tellsDuty.test(plain(clause)))
  return asked.length
    ? withLists(clausesOf(text), read).filter(
        (clause) => isQuestion(clause) && !asked.includes(clause),
      )
    : []
}

/** Shorter unknown words are slang, or nothing at all. */
const shortestName = 5

/** Whether a question names more that is in no record than what may be in one. */
export function namesUnknown({ words }: ParsedQuestion) {
  const unknown = words.filter(({ text, topics }) => !topics.length && text.length >= shortestName)
  const known = words.filter(({ topics }) =>
    partsOf(topics.filter((topic) => topic !== 'track' && topic !== 'event')).includes('thing'),
  )
  return unknown.length > 0 && unknown.length >= known.length
}

/** What the message asks: several questions, or what a single unclear one may mean. */
export async function repliesTo(talk: Talk, isDanger: boolean) {
  const { category, question, before } = talk
  // what a remark says of days belongs to it: "crashed yesterday, what was my time here?"
  const hasOwnDays = isDanger || category === 'session' || category === 'event'
  const rank = (one: ClassifiedQuestion) => rankIntents(one, talk.scopeOf(one.parsed))
  const classified = await classifiedQuestions({ ...talk, hasOwnDays, rank }, question.text, before)
  await setImmediate() // lets the event loop serve other requests
  const ranked = classified.map((one) => ({ ...rank(one), clause: one.clause }))
  // "how's this one looking, many laps left?": what opens a message doesn't make its question unclear
  const guessed = ranked.slice(Math.max(0, ranked.findIndex(isUnderstood)))
  const [first] = guessed
  const isUnsure = !!first && !isUnderstood(first)
  const isOfPage = category === 'session' || category === 'event'
  const label = first?.guesses[0]?.label
  const both = isOfPage && guessed.length === 1 ? ofBothTold(talk.now, talk.earlier, label) : []
  const meanings = both.length
    ? both.map((parsed) => ({ parsed, guess: first!.guesses[0]!, told: [], clause: undefined }))
    : isUnsure
      ? withoutPacking(
          talk,
          first.guesses.filter(({ probability }) => probability > possible),
        ).map((guess) => ({ parsed: first.parsed, guess, told: [], clause: undefined }))
      : guessed.flatMap(({ parsed, clause, guesses: [guess] }, at) =>
          (ofAllTracks.includes(guess!.label) ? [parsed] : alternativesOf(parsed)).map((one) => ({
            parsed: one,
            guess: guess!,
            // "what's my record here, and on which bike?"
            told: guessed.slice(0, at).flatMap((before) => before.clause ?? []),
            clause,
          })),
        )
  const replies = meanings.slice(0, mostAnswered).flatMap(({ parsed, guess, told, clause }) => {
    const reply = replyWith({ ...talk, before: [...before, ...told] }, parsed, guess)
    return reply ? { ...reply, clause } : []
  })
  const isRemark = label === 'remark' && !isUnsure
  const isUnknown =
    !!first && namesUnknown(first.parsed) && !namesStranger.test(plain(question.text))
  const least = isUnknown ? likelyBeyond : surelyBeyond
  const isOfNothing = label === 'none' && guessed.length === 1
  const isBeyond =
    isOfNothing && (sureness(first!) >= least || asksForNewGear.test(plain(question.text)))
  return {
    left: isUnsure ? [] : questionsLeft(talk, classified),
    isUnsure,
    isRemark,
    isBeyond,
    label,
    replies: label === 'none' || isRemark ? [] : replies,
  }
}

/** Understands a question in the rider's own words and finds the function that answers it. */

import { setImmediate } from 'node:timers/promises'
import { Refusal } from '../lib/refusal'
import { plain } from '../lib/plainText'
import { painIn } from '../raceReady/painIn'
import { type Answer, factsOf } from './answer'
import { askedTogether } from './askedTogether'
import type { CoachQuestion } from './answers/answerParts'
import { asksBikeOfOther, bikeOfOther } from './answers/bikeOfOthers'
import { difference } from './answers/comparedTimes'
import { tiresByAge, tiresByLaps } from './answers/comparedTires'
import { otherBike } from './answers/otherBikes'
import { garageTexts } from './answers/garageTexts'
import { visitsToGym } from './answers/gymVisits'
import { namesStranger } from './answers/strangers'
import { retiredFirst } from './answers/tireMeant'
import { strengthTraining } from './answers/trainingAnswers'
import { weeklyPlan } from './answers/trainingPlan'
import {
  askedBesideHealed,
  asksWhatToTrain,
  goesOnAfterInjury,
  trainingWithPain,
} from './answers/trainingWithPain'
import { isDelicate, isHealed } from './dangers/danger'
import type { Danger } from './dangers/dangers'
import type { ToldDanger } from './dangers/nextRide'
import { isOnlyStory, withoutOldInjuries } from './dangers/toldStories'
import { isAboutTraining, isDoubtful } from './dangers/warnings'
import { withoutRecovery } from './dangers/wellAgain'
import {
  beyondRecords,
  doubted,
  greeted,
  heard,
  isAskingLeave,
  isGoodNews,
  joined,
  leave,
  possibly,
  remarked,
  unanswered,
} from './fallbackAnswers'
import type { Formatter } from './formatter'
import { type Reply, replyWith } from './meanings'
import { narrowedTo } from './narrowedRides'
import { alternativesOf, ofBothTold } from './questions/alternatives'
import { type ClassifiedQuestion, sureness } from './questions/sureness'
import { classifiedQuestions } from './questions/classifiedQuestions'
import { isCourtesy, isGreeting, tellsOfEvening } from './questions/courtesies'
import { spellDialect } from './questions/dialects'
import { moreOfAnswer } from './moreOfAnswer'
import { otherAsphalt } from './moreOfCompared'
import { longestUnderstood } from './questions/followUps'
import { followingOf } from './questions/followingOf'
import { classifyIntent, type Guess } from './questions/intentClassifier'
import {
  askedLast,
  clausesOf,
  isAsked as asksAnything,
  isKnown,
  type ParsedQuestion,
  startsAsking,
  topicsOf,
} from './questions/parsedQuestion'
import type { Question } from './questions/question'
import { questions } from './questions/questions'
import { offeredQuestion } from './questions/questionTexts'
import { rankIntents } from './questions/rankIntents'
import { isOver } from './questions/scope'
import { isOfWeatherOnly } from './questions/smallTalk'
import { onlyTells } from './questions/statements'
import { tireGone } from './questions/tirePage'
import { comparedBefore } from './questions/toldBefore'
import { nuancesIn, partsOf, type Topic } from './questions/topics'
import type { RiderRecords } from './riderRecords'
import { wornOrNot } from './wornOrNot'
import {
  adviceByWords,
  explained,
  heatAsCause,
  practice,
  practiceAtHome,
  pressureAsCause,
  remedy,
  signsAsked,
} from './ridingAdvice'
import { spareLeft } from './spareLeft'
import { type Talk, talkOf } from './talk'
import { twoBikes } from './twoBikes'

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

/** From this probability on a question counts as understood. */
const sure = 0.55
/** From here on a question is surely about something that no record holds. */
const surelyBeyond = 0.8
/** The same where most of what it names is unknown: "is the chippy near the circuit open on Sunday?" */
const likelyBeyond = 0.35
/** What is less likely is not even mentioned. */
const possible = 0.12
/** The number of questions that are answered in one message. */
const mostAnswered = 3

/** Of several answers, the first of these kinds decides what a danger does to the message. */
const mostCareful = ['training', 'advice', 'review'] as const

function notUnderstood({
  records,
  formatter,
  question: { text },
  now,
  scope,
  following,
}: Talk): Reply {
  return {
    kind: 'unknown',
    goesOn: !!following,
    answer: () =>
      retiredFirst(records, formatter, scope) ??
      (isAskingLeave(text, now) ? leave(formatter) : unanswered(text, now, scope, formatter)),
  }
}

/** The difference between the two best laps that were just told. */
function toldDifference(talk: Talk): Reply | undefined {
  const compared = comparedBefore(talk, talk.now, talk.before)
  const gap = difference(talk.records, talk.formatter, compared, talk.scope)
  return gap && { kind: 'figure', goesOn: true, answer: () => gap }
}

/** The answer to the message by itself, without the subject of the conversation. */
async function ownMeaning(talk: Talk, repeated: Answer) {
  const { known, question, category, now, earlier } = talk
  const [own] = classifyIntent(known, question.text, category)
  const isSure = !!own && own.probability > sure
  const reply = isSure && replyWith(talk, askedLast(earlier.at(-1) ?? now, now), own)
  const answer = reply && reply.kind === 'figure' ? await reply.answer() : undefined
  return answer?.head === repeated.head ? undefined : answer
}

const namesThing = (topics: Topic[]) =>
  partsOf(topics).every((part) => part === 'thing' || part === 'heat')

const ofNextWork: Topic[] = ['change', 'replace', 'due', 'oilChange', 'service']

/** "And when is the next change?" is answered by what was said of the oil, even if that was said already. */
const asksNextWork = ({ words }: ParsedQuestion) =>
  words.some(({ topics }) => topics.includes('next')) &&
  words.some(({ topics }) => topics.some((topic) => ofNextWork.includes(topic)))

/** What a follow-up gets that would only hear the last answer again. */
function insteadOfRepeating(talk: Talk): Reply['instead'] {
  const { now, following, question, scope, formatter } = talk
  // "and the front?" may be answered by what was said of both ends
  const isEnd = now.words.every(({ topics }) => partsOf(topics).every((part) => part === 'end'))
  if (!following || following === 'reference' || (isEnd && now.words.length)) return undefined
  if (asksNextWork(now)) return undefined
  // "and km?" may be answered by what was said of the laps, but not "and in the morning?"
  const isOnlyThing = isKnown(now) && now.words.every(({ topics }) => namesThing(topics))
  const parts = new Set(now.words.flatMap(({ topics }) => partsOf(topics)))
  // "how many laps that month?" may be answered by what was said of that month
  // and "so what do I do tomorrow?" by the plan of that day
  const isOfDay = following === 'possible' && parts.has('time') && topicsOf(now).has('which')
  const isWhole = isKnown(now) && ((parts.has('thing') && parts.has('asking')) || isOfDay)
  // "and laps, all season?" by what was said of its days
  const said = topicsOf(now)
  const isOfSeason = said.has('season') && (said.has('lap') || said.has('km'))
  const isTold = isOnlyThing || isWhole || isOfSeason
  const isOpen = (following === 'needed' || following === 'possible') && !isTold
  // "and in July?" asks nothing by itself
  const asksItself = now.words.some(({ topics }) =>
    partsOf(topics).some((part) => part === 'thing' || part === 'asking'),
  )
  return async (repeated) =>
    (asksItself ? await ownMeaning(talk, repeated) : undefined) ??
    (isOpen ? unanswered(question.text, now, scope, formatter) : undefined)
}

/** These compare what a question names. */
const ofAllTracks = ['tracks_compare', 'tracks_amount', 'skies_compare', 'times_compared']

/** Once an event is over, "what did I pay, fuel and all?" doesn't ask what to take along. */
function withoutPacking({ records, scope }: Talk, guesses: Guess[]) {
  const isPast = scope.category === 'event' && isOver(records.event(scope.id), records.today)
  const others = guesses.filter(({ label }) => label !== 'event_pack')
  return isPast && others.length ? others : guesses
}

/** Shorter unknown words are slang, or nothing at all. */
const shortestName = 5

/** Whether a question names more that is in no record than what may be in one. */
function namesUnknown({ words }: ParsedQuestion) {
  const unknown = words.filter(({ text, topics }) => !topics.length && text.length >= shortestName)
  const known = words.filter(({ topics }) =>
    partsOf(topics.filter((topic) => topic !== 'track' && topic !== 'event')).includes('thing'),
  )
  return unknown.length > 0 && unknown.length >= known.length
}

const asksWho = /^(who|whos|wer|wen|wem|kto|kogo|quien|quienes)\b/

/** What the message asks: several questions, or what a single unclear one may mean. */
async function repliesTo(talk: Talk, isDanger: boolean) {
  const { category, question, before } = talk
  // what a remark says of days belongs to it: "crashed yesterday, what was my time here?"
  const hasOwnDays = isDanger || category === 'session' || category === 'event'
  const rank = (one: ClassifiedQuestion) => rankIntents(one, talk.scopeOf(one.parsed))
  const classified = await classifiedQuestions({ ...talk, hasOwnDays, rank }, question.text, before)
  await setImmediate() // lets the event loop serve other requests
  const ranked = classified.map((one) => ({ ...rank(one), clause: one.clause }))
  // "how's this one looking, many laps left?": what opens a message doesn't make its question unclear
  const guessed = ranked.slice(
    Math.max(
      0,
      ranked.findIndex((one) => sureness(one) >= sure),
    ),
  )
  const [first] = guessed
  const isUnsure = !!first && sureness(first) < sure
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
  const isBeyond = label === 'none' && guessed.length === 1 && sureness(first!) >= least
  return {
    isUnsure,
    isRemark,
    isBeyond,
    label,
    replies: label === 'none' || isRemark ? [] : replies,
  }
}

/**
 * "My best lap here, and which day was that?": a later question of a message is answered as if it came after the answer
 * to the first one.
 */
async function followedUp(
  { records, formatter, question, read, dangers }: Talk,
  clause: string,
  said: { before: string[]; answers: string[] },
): Promise<Reply | undefined> {
  const following = followingOf(clause, read(clause))
  // "and how many laps?" only shares the days and the place with the question before it
  if (!following || following === 'there') return undefined
  const reply = await replyTo(
    records,
    formatter,
    { ...question, text: clause },
    { ...said, dangers },
  )
  return reply.kind === 'unknown' || reply.isUnsure ? undefined : reply
}

/** A mechanic hears the rest of what he asks, if one answer needs records that he may not see. */
async function allowed(
  { records, formatter }: Talk,
  reply: Reply,
  mustNotRide?: boolean,
): Promise<Answer> {
  try {
    return await reply.answer(mustNotRide)
  } catch (error) {
    if (records.owner.grant && error instanceof Refusal)
      return { head: formatter.say(garageTexts.closed) }
    throw error
  }
}

/** The answers to the questions of a message, one after the other. */
async function answersTo(
  talk: Talk,
  replies: (Reply & { clause?: string })[],
  { before, answers, mustNotRide }: { before: string[]; answers: string[]; mustNotRide?: boolean },
) {
  const said = { before: [...before], answers: [...answers] }
  const given: Answer[] = []
  for (const reply of replies) {
    const { clause } = reply
    const isNext = given.length > 0 && !!clause && clause !== said.before.at(-1)
    const more = isNext && !mustNotRide ? await followedUp(talk, clause, said) : undefined
    const answer = await allowed(talk, more ?? reply, mustNotRide)
    given.push(answer)
    said.before.push(clause ?? talk.question.text)
    said.answers.push(factsOf(answer, talk.formatter))
  }
  return given
}

/**
 * Finds the answer to a question in the rider's own words. `before` holds his earlier messages,
 * `answers` what the coach said to them; `ended` is a danger that this message reports as resolved.
 * If it tells of a danger itself, only its questions count: neither pain nor a handling problem gets
 * advice then. `dangers` are all that exist.
 */
export async function replyTo(
  records: RiderRecords,
  formatter: Formatter,
  asked: CoachQuestion,
  {
    before,
    answers,
    ended,
    dangers = [],
    isDanger = false,
  }: {
    before: string[]
    answers: string[]
    ended?: Danger
    dangers?: ToldDanger[]
    isDanger?: boolean
  },
): Promise<Reply> {
  const isOfTraining = !isDanger && isAboutTraining(asked)
  const besideHealed = isOfTraining ? askedBesideHealed(asked.text) : undefined
  if (besideHealed && asksWhatToTrain(besideHealed))
    return { kind: 'training', answer: () => strengthTraining(records, formatter, asked) }
  const isRecovered = !withoutRecovery(asked.text)
  const isHurt = !isRecovered && !!painIn(withoutOldInjuries(asked.text)) && !isHealed(asked.text)
  if (isOfTraining && !besideHealed && isHurt)
    return { kind: 'training', answer: () => trainingWithPain(records, formatter, asked) }

  if (isOfTraining && goesOnAfterInjury(asked.text))
    return { kind: 'training', answer: () => weeklyPlan(records, formatter, asked) }

  const question = { ...asked, text: besideHealed ?? asked.text }
  const narrowed = isDanger ? undefined : narrowedTo(records, formatter, question, before)
  if (narrowed) {
    const { none, told } = narrowed
    if (none) return { kind: 'figure', answer: () => none }
    const { answer, kind, isUnsure } = await replyTo(
      narrowed.records,
      formatter,
      narrowed.question,
      { before: narrowed.before, answers, ended, dangers },
    )
    if (kind === 'figure' && !isUnsure)
      return { kind, answer: async (mustNotRide) => told(await answer(mustNotRide)) }
  }
  const talk = await talkOf(records, formatter, question, { said: before, answers, dangers })
  const {
    now,
    scope,
    question: { text },
  } = talk
  const goesOn = !!talk.following
  if (!isDanger && isOnlyStory(asked.text))
    return {
      kind: 'unknown',
      answer: () => remarked({ ...now, words: [] }, scope, formatter),
    }
  if (!isDanger && isCourtesy(asked.text)) {
    const answer = isGreeting(asked.text) ? greeted : remarked
    return { kind: 'unknown', answer: () => answer({ ...now, words: [] }, scope, formatter) }
  }
  const asksMore = () => clausesOf(text).slice(1).some(startsAsking)
  if (!isDanger && tellsOfEvening(text) && !asksMore())
    return {
      kind: 'unknown',
      answer: () =>
        isDoubtful(question)
          ? doubted(formatter)
          : remarked({ ...now, words: [] }, scope, formatter),
    }
  const guesses = classifyIntent(talk.known, text, question.category)
  const cure = isDanger
    ? undefined
    : (signsAsked(talk) ?? heatAsCause(talk) ?? remedy(talk, guesses))
  if (cure) return cure
  if (!isDanger && (isRecovered || isGoodNews(text, now, ended)))
    return { kind: 'unknown', goesOn, answer: () => heard(now, scope, formatter, ended) }
  if (text.length > longestUnderstood || isAskingLeave(text, now)) return notUnderstood(talk)

  const gap = toldDifference(talk)
  if (gap) return gap
  // "which bike has the Torvik?" names a tire
  const namesOwnThing = now.named.tire || now.named.setup || now.named.motorcycle
  if (!records.owner.grant && !namesOwnThing && asksBikeOfOther(text))
    return { kind: 'figure', goesOn, answer: () => bikeOfOther(records, formatter, scope) }
  const drill = isDanger
    ? undefined
    : (visitsToGym(talk, asked.text) ??
      practiceAtHome(talk) ??
      adviceByWords(talk) ??
      practice(talk, guesses))
  if (drill) return drill
  const more =
    (isDanger ? undefined : askedTogether(talk)) ??
    spareLeft(talk) ??
    otherAsphalt(talk) ??
    moreOfAnswer(talk)
  if (more) return more
  const pressure = pressureAsCause(talk)
  if (pressure) return pressure
  const worn = wornOrNot(talk) ?? twoBikes(talk)
  if (worn) return worn
  const tires =
    tiresByLaps(records, formatter, question, { ...scope, before: talk.before.at(-1) }) ??
    tiresByAge(records, formatter, talk.question)
  if (tires) return { kind: 'figure', goesOn, answer: () => tires }
  if (!isDanger && !goesOn && isOfWeatherOnly(asked.text, talk.read(asked.text)))
    return {
      kind: 'unknown',
      answer: () =>
        isDoubtful(question)
          ? doubted(formatter)
          : remarked({ ...now, words: [] }, scope, formatter),
    }
  const other = otherBike(talk, guesses)
  if (other) return { kind: 'figure', goesOn, answer: () => other }
  const { replies, isUnsure, isBeyond, label, ...read } = await repliesTo(talk, isDanger)
  const isRemark =
    read.isRemark ||
    (!isDanger &&
      label !== tireGone &&
      onlyTells(talk.known, spellDialect(withoutOldInjuries(question.text))))
  const isAsked = replies.length > 0 && !isUnsure && !isRemark
  const isOfOthers =
    label === 'none' && startsAsking(text) && namesStranger.test(plain(text)) && !isDelicate(text)
  if (!isDanger && !isAsked && !isOfOthers && isDoubtful(question))
    return { kind: 'unknown', answer: () => doubted(formatter) }
  if (isRemark)
    return { kind: 'unknown', answer: () => remarked({ ...now, words: [] }, scope, formatter) }
  // how long a race takes may stand in its plan
  const isQuestion = asksAnything(text, now) || text.includes('?') || asksWho.test(plain(text))
  if (isBeyond && !goesOn && isQuestion && (namesUnknown(now) || !nuancesIn(text).has('teamRace')))
    return {
      kind: 'unknown',
      answer: () => retiredFirst(records, formatter, scope) ?? beyondRecords(now, scope, formatter),
    }
  if (!replies.length) return notUnderstood(talk)
  return {
    kind: mostCareful.find((kind) => replies.some((reply) => reply.kind === kind)) ?? 'figure',
    goesOn,
    isUnsure,
    isForNextRide: replies.every((reply) => reply.isForNextRide),
    instead: explained(talk, label) ?? insteadOfRepeating(talk),
    async answer(mustNotRide) {
      const told = mustNotRide ? replies.filter((reply) => !reply.isForNextRide) : replies
      const given = await answersTo(talk, told, { before, answers, mustNotRide })
      return isUnsure ? possibly(given, formatter) : joined(given)
    },
  }
}

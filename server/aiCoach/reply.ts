/** Understands a question in the rider's own words and finds the function that answers it. */

import { plain } from '../lib/plainText'
import { limitedIn, painIn } from '../raceReady/painIn'
import { type Answer, factsOf } from './answer'
import { askedTogether } from './askedTogether'
import type { CoachQuestion } from './answers/answerParts'
import { asksBikeOfOther, bikeOfOther } from './answers/bikeOfOthers'
import { difference } from './answers/comparedTimes'
import {
  tiresByAge,
  tiresByCompound,
  tiresByLaps,
  tiresByPrice,
  tiresByState,
} from './answers/comparedTires'
import { otherBike } from './answers/otherBikes'
import { tiresByPace } from './answers/quickerOnTire'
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
import { isOnlyStory, withoutOldInjuries } from './dangers/toldStories'
import { isAboutTraining, isDoubtful } from './dangers/warnings'
import { withoutWatched } from './dangers/watched'
import { withoutRecovery } from './dangers/wellAgain'
import {
  beyondRecords,
  doubted,
  greeted,
  heard,
  isAskingLeave,
  isGoodNews,
  joined,
  onlyFigure,
  possibly,
  remarked,
  restUnclear,
  unanswered,
} from './fallbackAnswers'
import type { Formatter } from './formatter'
import { generalAdvice } from './generalAdvice'
import { asksForAdviceOnly } from './adviceAsked'
import { allowed } from './allowed'
import { adviceIn, insteadOfFigure, isFigure } from './generalReply'
import { notUnderstood } from './notUnderstood'
import { sameWay } from './sameWay'
import { inPlainWords } from './inPlainWords'
import { workAndParts } from './workAndParts'
import { type Reply, replyWith } from './meanings'
import { type Conversation, replyByWords } from './replyByWords'
import { kindOfAll, together } from './together'
import { narrowedTo } from './narrowedRides'
import { anyOf } from './questions/askingHow'
import { isCourtesy, isGreeting, tellsOfEvening } from './questions/courtesies'
import { spellDialect } from './questions/dialects'
import { moreOfExercises } from './moreOfExercises'
import { moreOfAnswer } from './moreOfAnswer'
import { sameSettingThere } from './moreOfSetups'
import { namesUnknown, repliesTo } from './repliesMeant'
import { otherAsphalt } from './moreOfCompared'
import { longestUnderstood } from './questions/followUps'
import { followingOf } from './questions/followingOf'
import { classifyIntent } from './questions/intentClassifier'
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
import { isOfWeatherOnly } from './questions/smallTalk'
import { onlyExclaims, onlyTells } from './questions/statements'
import { isGone } from './questions/stories'
import { sure } from './questions/sureness'
import { asksWholeLife } from './questions/tireLasts'
import { tireGone } from './questions/tirePage'
import { comparedBefore } from './questions/toldBefore'
import { languageIn, nuancesIn, partsOf, type Topic } from './questions/topics'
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
import { tiredMuscles } from './tiredMuscles'
import { ofBothBikes, twoBikes } from './twoBikes'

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

const asksWho = /^(who|whos|wer|wen|wem|kto|kogo|quien|quienes)\b/

/** What a message gets that asks nothing, and may tell of a danger. */
const remark = ({ question, now, scope, formatter }: Talk): Reply => ({
  kind: 'unknown',
  answer: () =>
    isDoubtful(question) ? doubted(formatter) : remarked({ ...now, words: [] }, scope, formatter),
})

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
export const asksNextWork = ({ words }: ParsedQuestion) =>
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
  // "which oil was it last?" by what was said of its amount
  const isAsked = parts.has('asking') || topicsOf(now).has('which')
  const isWhole = isKnown(now) && ((parts.has('thing') && isAsked) || isOfDay)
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

type Said = { before: string[]; answers: string[] }

/** The reply to one question of a message, as if it came after the answers to the others. */
async function replyAfter(
  { records, formatter, question, dangers }: Talk,
  clause: string,
  said: Said,
): Promise<Reply | undefined> {
  const asked = { ...question, text: clause }
  const reply = await replyTo(records, formatter, asked, { ...said, dangers })
  return reply.kind === 'unknown' || reply.isUnsure ? undefined : reply
}

/** "My best lap here, and which day was that?", but "and how many laps?" only shares the days and the place. */
function refersBack({ read }: Talk, clause: string) {
  const following = followingOf(clause, read(clause))
  return !!following && following !== 'there'
}

/** "What do you think?" needs no answer. */
const fewestWords = 5
/** "How warm was it, as I rode my best lap?" and "or am I mistaken?" ask for nothing more. */
const belongsToRest = anyOf([
  '^(as i|because|although|while i)|^or (am i (wrong|mistaken|imagining)|did i)',
  '^(als|wenn|weil|dass|obwohl|nachdem|bevor)|^oder (tausch|irr|bild)\\w* (ich|i)',
  '^(gdy|bo|poniewaz|ze|choc|zanim|jak jechal\\w*)|^czy (sie )?(myle|wydaje)',
  '^(porque|aunque|cuando hice)|^o (me equivoco|son imaginaciones)',
])

const laughs = /(?<!\p{L})(?:(?:ha|he|ja|je){2,}\p{L}*|lol|xd)(?!\p{L})|[😂🤣]/iu

/** "…, I wrote that down somewhere?" asks nothing, but in Polish and Spanish a question may begin like a statement. */
function asksMore({ question: { text } }: Talk, clause: string) {
  const mayOpenAsTold = ['pl', 'es'].includes(languageIn(text) ?? '')
  return (
    plain(clause).split(' ').length >= fewestWords &&
    !laughs.test(clause) &&
    !belongsToRest.test(plain(clause)) &&
    (startsAsking(clause) || (mayOpenAsTold && text.includes(`${clause.trim()}?`)))
  )
}

/** The answers to the questions of a message, one after the other. `left` are those that mean nothing by themselves. */
async function answersTo(
  talk: Talk,
  { replies, left }: { replies: (Reply & { clause?: string })[]; left: string[] },
  { before, answers, mustNotRide }: Said & { mustNotRide?: boolean },
) {
  const said = { before: [...before], answers: [...answers] }
  const given: Answer[] = []
  const give = async (reply: Reply, text: string) => {
    const answer = await allowed(talk, reply, mustNotRide)
    given.push(answer)
    said.before.push(text)
    said.answers.push(factsOf(answer, talk.formatter))
  }
  for (const reply of replies) {
    const { clause } = reply
    const isNext = given.length > 0 && !!clause && clause !== said.before.at(-1)
    const isMore = isNext && !mustNotRide && refersBack(talk, clause)
    const more = isMore ? await replyAfter(talk, clause, said) : undefined
    await give(more ?? reply, clause ?? talk.question.text)
  }
  for (const clause of mustNotRide ? [] : left) {
    const reply = await replyAfter(talk, clause, said)
    if (reply) await give(reply, clause)
    else if (asksMore(talk, clause)) given.push(restUnclear(talk.formatter))
  }
  return given
}

/** What is told of these advises, too. */
const advising = ['tire_wear', 'tire_wears', 'tire_warmers']

/** The first message of a conversation, as the rider wrote it. */
const isFirstSaid = ({ before, isDanger, isPlain, isAdvice }: Conversation) =>
  !before.length && !isDanger && !isPlain && !isAdvice

/** Finds the answer to a question in the rider's own words: general advice or what his records tell. */
export async function replyTo(
  records: RiderRecords,
  formatter: Formatter,
  asked: CoachQuestion,
  conversation: Conversation,
): Promise<Reply> {
  const message = { records, formatter, asked, conversation, replyTo }
  const general = await adviceIn(message, 'first')
  if (general) return general
  const reply = await ownReply(records, formatter, asked, conversation)
  if (reply.kind !== 'unknown' && !reply.isUnsure)
    return isFigure(reply, message) ? insteadOfFigure(message, reply) : reply
  return (isDoubtful(asked) ? undefined : await adviceIn(message, 'left')) ?? reply
}

/**
 * The answer by the rules for what riders ask. If the message tells of a danger itself, only its questions count: neither
 * pain nor a handling problem gets advice then.
 */
async function ownReply(
  records: RiderRecords,
  formatter: Formatter,
  asked: CoachQuestion,
  conversation: Conversation,
): Promise<Reply> {
  const { before, answers, ended, dangers = [], isDanger = false, isPlain = false } = conversation
  if (!isDanger && onlyExclaims(asked.text))
    return remark(await talkOf(records, formatter, asked, { said: before, answers, dangers }))
  const byWords = await replyByWords({ records, formatter, asked, conversation, replyTo })
  if (byWords) return byWords
  const isFirst = !before.length
  const plainly = isDanger || isPlain ? [] : inPlainWords(records, formatter, { ...asked, isFirst })
  if (plainly.length) {
    const said = { before: [], answers: [], ended, dangers, isPlain: true }
    // plainer words may have lost that it is over
    const isTireGone =
      asked.category === 'tire' &&
      (isGone.test(plain(asked.text)) || asksWholeLife(plain(asked.text)))
    const replies = await Promise.all(
      plainly.map(async (text) => {
        const reply = await replyTo(records, formatter, { ...asked, text, isTireGone }, said)
        return sameWay(asked.text, text, reply)
      }),
    )
    return together(replies)
  }
  const advice = await adviceIn({ records, formatter, asked, conversation, replyTo }, 'beside')
  if (advice) return advice
  const isOfTraining = !isDanger && isAboutTraining(asked)
  const besideHealed = isOfTraining ? askedBesideHealed(asked.text) : undefined
  if (besideHealed && asksWhatToTrain(besideHealed))
    return { kind: 'training', answer: () => strengthTraining(records, formatter, asked) }
  const ofMuscles = isDanger ? undefined : tiredMuscles(records, formatter, asked)
  if (ofMuscles) return ofMuscles
  const isRecovered = !withoutRecovery(asked.text)
  const isHurt =
    !isRecovered &&
    !isOnlyStory(asked.text) &&
    !!(isOfTraining ? limitedIn : painIn)(withoutOldInjuries(asked.text)) &&
    !isHealed(asked.text)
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
  if (!isDanger && (isOnlyStory(asked.text) || !withoutWatched(asked.text)))
    return {
      kind: 'unknown',
      answer: () => remarked({ ...now, words: [] }, scope, formatter),
    }
  if (!isDanger && isCourtesy(asked.text)) {
    const answer = isGreeting(asked.text) ? greeted : remarked
    return { kind: 'unknown', answer: () => answer({ ...now, words: [] }, scope, formatter) }
  }
  const asksMore = () => clausesOf(text).slice(1).some(startsAsking)
  if (!isDanger && tellsOfEvening(text) && !asksMore()) return remark(talk)
  const guesses = classifyIntent(talk.known, text, question.category)
  const cure = isDanger
    ? undefined
    : (signsAsked(talk) ??
      heatAsCause(talk) ??
      generalAdvice(talk) ??
      remedy(talk, guesses) ??
      moreOfExercises(talk))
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
    (isDanger ? undefined : (sameSettingThere(talk) ?? askedTogether(talk))) ??
    workAndParts(talk) ??
    spareLeft(talk) ??
    ofBothBikes(talk) ??
    otherAsphalt(talk) ??
    moreOfAnswer(talk)
  if (more) return more
  const pressure = pressureAsCause(talk)
  if (pressure) return pressure
  const worn = wornOrNot(talk) ?? twoBikes(talk)
  if (worn) return worn
  const tires =
    tiresByCompound(records, formatter, question) ??
    tiresByState(records, formatter, question) ??
    tiresByPace(records, formatter, question, scope) ??
    tiresByPrice(records, formatter, question, { ...scope, before: talk.before.at(-1) }) ??
    tiresByLaps(records, formatter, question, { ...scope, before: talk.before.at(-1) }) ??
    tiresByAge(records, formatter, talk.question)
  if (tires) return { kind: 'figure', goesOn, answer: () => tires }
  if (!isDanger && !goesOn && isOfWeatherOnly(asked.text, talk.read(asked.text)))
    return remark(talk)
  const other = otherBike(talk, guesses)
  if (other) return { kind: 'figure', goesOn, answer: () => other }
  const { replies, left, isUnsure, isBeyond, label, ...read } = await repliesTo(talk, isDanger)
  const isRemark =
    read.isRemark ||
    (!isDanger &&
      label !== tireGone &&
      // "kommt da Franz auch mit oder muss er wieder arbeiten" asks without a question mark
      label !== 'team_coming' &&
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
  const kind = kindOfAll(replies)
  const isBeside =
    kind === 'figure' &&
    !advising.includes(label!) &&
    isFirstSaid(conversation) &&
    asksForAdviceOnly(records, asked)
  return {
    kind,
    goesOn,
    isUnsure,
    isForNextRide: replies.every((reply) => reply.isForNextRide),
    instead: explained(talk, label) ?? insteadOfRepeating(talk),
    async answer(mustNotRide) {
      const told = mustNotRide ? replies.filter((reply) => !reply.isForNextRide) : replies
      const given = await answersTo(talk, { replies: told, left }, { before, answers, mustNotRide })
      if (isUnsure) return possibly(given, formatter)
      return isBeside ? onlyFigure(joined(given), formatter) : joined(given)
    },
  }
}

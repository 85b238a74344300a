/** Finds out what a message may ask by comparing it with examples, where the vocabulary doesn't explain all of it. */

import { setImmediate } from 'node:timers/promises'
import { plain } from '../../lib/plainText'
import { asksLapOfSlide } from '../answers/crashAnswers'
import { completed, type Reading } from './followUps'
import { anyOf } from './askingHow'
import { isAboutOccasion } from './continuations'
import { followingOf } from './followingOf'
import { mostGained } from './gainBefore'
import { goingOn } from './goingOn'
import { ofRidesBefore } from './ridesBefore'
import { otherKind } from './otherSessions'
import {
  askedLast,
  clausesOf,
  hasInterrogative,
  isAsked,
  isKnown,
  type ParsedQuestion,
  startsAsking,
  textOf,
  topicsOf,
} from './parsedQuestion'
import { classifyIntent } from './intentClassifier'
import { asksWhereFrom, tireGone, tireStillThere } from './tirePage'
import { ofOwnRecord } from './otherRecords'
import { saysThere } from './placeTold'
import { isOfLapTold, namesDay, tellsOtherDays, withoutDays } from './stories'
import { asksIfReady, asksToDo } from './toDo'
import { nuancesIn, partsOf, type Topic } from './topics'
import { type ClassifiedQuestion, ownQuestion, sureness, wholeQuestion } from './sureness'
import { followUp, saysWhat } from './followUpMeant'
import { asksOfPast, ofRides } from './labelsOfPast'
import { withLists } from './joinedClauses'

type Asking = Reading & {
  /** Weighs the meanings of a question by all its words. */
  rank: (question: ClassifiedQuestion) => ClassifiedQuestion
  /** The days and places of a remark don't count for the question after it. */
  hasOwnDays: boolean
}

/** "When is my next track day?", "what does it cost?": the second question is asked about that day. */
function homeOf({ category }: Reading, before: ParsedQuestion[]) {
  const subject = before.findLast(({ words }) =>
    words.some(({ topics }) => partsOf(topics).includes('thing')),
  )
  // "what must be done on the bike before the next one?"
  const isOfBike = !!subject && topicsOf(subject).has('bike')
  return subject && !isOfBike && isAboutOccasion(subject) ? 'event' : category
}

/** "Best lap there?" means the track that was named last. */
function withPlaceBefore(text: string, before: ParsedQuestion[], now: ParsedQuestion) {
  const place = before.findLast(({ named }) => named.place)?.named.place
  return place && !now.named.place && saysThere(text)
    ? { ...now, named: { ...now.named, place } }
    : now
}

function guess(reading: Reading, text: string, before: string[]): ClassifiedQuestion {
  const { known, read, category } = reading
  const said = before.map((one) => ofOwnRecord(category, read(one)))
  const now = withPlaceBefore(text, said, read(text))
  const gain = mostGained(reading, now, before)
  if (gain) return gain
  const more = goingOn(now, said)
  if (more)
    return { parsed: more.parsed, guesses: classifyIntent(known, textOf(more.subject), category) }
  const alone = {
    parsed: ofRidesBefore(said, now),
    guesses: classifyIntent(known, text, homeOf(reading, said)),
  }
  // "how many days till this one?", "what's still to do for it?"
  const isOfBike = said.length > 0 && topicsOf(said.at(-1)!).has('bike')
  const isOfEvent = asksToDo(plain(text)) || asksIfReady(plain(text))
  if (category === 'event' && isOfEvent && !isOfBike) return { ...alone, parsed: now }
  const follow = completed(reading, text, before)
  const { subject } = follow
  const isRemark = alone.guesses[0]?.label === 'remark' && sureness(alone) > ownQuestion
  if (!subject || isRemark) return alone
  // the rides that the conversation is about say more than its last question
  const own = alone.parsed === now ? (follow.own ?? now) : alone.parsed
  return followUp(reading, text, { ...follow, alone, subject, own, before })
}

const ofOwn = /\b(my|mine|i|mein\w*|ich|moj\w*|moja|mam|mialem|mialam|mi|mis|mio|mia|hice|tengo)\b/
/** Whether the message only tells a story about others beside its question, as in "beat my mate lol, whats my best lap". */
const isBesideStory = (whole: ClassifiedQuestion, clause: string) =>
  ['other_rider', 'remark'].includes(whole.guesses[0]!.label) && ofOwn.test(plain(clause))

/** "How many laps has it done? Still ok for one more day" asks for both. */
const asksIfStillGood = anyOf([
  '^((is|s) )?((it|this|that)( one)? )?(still )(ok|okay|good|fine|safe|usable) for',
  '^((ist|is|geht|halt|taugt|reicht) )?((er|der|das) )?(noch )(ok|okay|gut|fit|brauchbar)? ?fur',
  '^(czy )?(jeszcze )?(wytrzyma|starczy|nada sie|dobra)( jeszcze)? (na )?(jeden|jeszcze|kolejny|nastepny|dzien)',
  '^(aun |todavia )?(aguanta|sirve|vale|llega)( aun| todavia)?( para)? (un|otro|una|otra)',
])

/** "Felt like I was all over the place" asks nothing beside a sentence with a question mark. */
function isToldBeside(text: string, clause: string, said: ParsedQuestion) {
  // "how was the second session? Best lap, and was I consistent" goes on asking
  const isOnlyNamed = said.words.every(({ topics }) => partsOf(topics).length > 0)
  if (isOnlyNamed && isKnown(said) && text.indexOf(clause) > text.indexOf('?')) return false
  const isQuestion = (sentence: string) => sentence.includes(clause) && sentence.includes('?')
  return (
    text.includes('?') && !text.split(/(?<=[.!?\n])/).some(isQuestion) && !hasInterrogative(said)
  )
}

const occasions: Topic[] = ['session', 'day', 'event', 'closing']

const isOccasion = ({ topics }: ParsedQuestion['words'][number]) =>
  partsOf(topics).every((part) => part === 'time' || part === 'place' || part === 'weather') ||
  topics.some((topic) => occasions.includes(topic))

/** "Last session: how many laps, and what average?" means that session in both halves. */
function withSharedRides(
  parts: (ClassifiedQuestion & { clause: string })[],
  told: ParsedQuestion[],
) {
  // "after the last session we had a beer" is no heading
  const heading = told
    .filter((one) => isKnown(one) && one.words.every(isOccasion))
    .flatMap(({ words }) => words)
  let before: ParsedQuestion | undefined
  return parts.map((part, at) => {
    const beside = parts[at - 1]
    // "what will the weather be tomorrow, do I need rain tires?"
    if (beside && topicsOf(part.parsed).has('rainTire') && !topicsOf(beside.parsed).has('last'))
      return { ...part, parsed: askedLast(beside.parsed, part.parsed) }
    if (!ofRides.has(part.guesses[0]!.label)) return part
    const own = { ...part.parsed, words: [...heading, ...part.parsed.words] }
    const parsed = before ? askedLast(before, own) : own
    before = parsed
    return { ...part, parsed }
  })
}

/** "What a blast today! My record here?" asks for that of all days, "in June, my record here?" doesn't. */
const withoutDaysOfStory = (told: ParsedQuestion) =>
  isKnown(told) && told.words.every(isOccasion) ? told : withoutDays(told)

/** "And in the morning of that day?" names nothing but another time. */
const namesOtherTime = (text: string, now: ParsedQuestion) =>
  followingOf(text, now) === 'needed' &&
  now.words.every(isOccasion) &&
  now.words.some(({ topics }) => partsOf(topics).includes('time'))

/** "And the session before?" after "best lap and average?" asks for both again. */
function halvesAgain(reading: Asking, text: string, before: string[]): ClassifiedQuestion[] {
  const last = before.at(-1) ?? ''
  const now = reading.read(text)
  if (!otherKind(reading.read(last), now) && !namesOtherTime(text, now)) return []
  const halves = withLists(clausesOf(last), reading.read)
    .map((half) => guess(reading, text, [...before.slice(0, -1), half]))
    .filter((half) => !!half.guesses[0]?.meant && sureness(half) > ownQuestion)
  return halves.length > 1 ? halves : []
}

/** In Polish and Spanish, "have I paid?" has no word that asks. */
const asksIfPaid = (clause: string) => nuancesIn(clause).has('isPaid')

/** Whether a clause goes on with the question before it: "and how many days are left?" */
const isJoined = (clause = '') => /^(and|und|i|y)\b/.test(plain(clause))

/** On the page of a ride, "that day" is its own, unless the story before it names one. */
const isDayOfPage = ({ hasOwnDays, read }: Asking, clause: string, story: string[]) =>
  hasOwnDays &&
  nuancesIn(clause).has('thatDay') &&
  !story.some((one) => namesDay(read(one)) || startsAsking(one))

/** The clauses before a question that it may refer to. */
function storyFor(reading: Asking, clause: string, story: string[]) {
  if (isDayOfPage(reading, clause, story)) return []
  const withoutPlans = story.filter((one) => !tellsOtherDays(reading.read(one)))
  if (withoutPlans.length === story.length) return story
  const [meant] = classifyIntent(reading.known, clause, reading.category)
  return meant && asksOfPast(meant.label) ? withoutPlans : story
}

/** The questions of a message: several if it clearly asks for different things, else one. */
export async function classifiedQuestions(
  reading: Asking,
  text: string,
  before: string[],
): Promise<ClassifiedQuestion[]> {
  const whole = guess(reading, text, before)
  if (!text.includes('?') && reading.rank(whole).guesses[0]!.label === tireGone) return [whole]
  if (asksLapOfSlide(text)) return [whole]
  if (reading.category === 'tire' && reading.rank(whole).guesses[0]!.label === tireStillThere)
    return [whole]
  const clauses = withLists(clausesOf(text), reading.read)
  if (clauses.length < 2) {
    const halves = halvesAgain(reading, text, before)
    return halves.length ? halves : [whole]
  }
  const read: (ClassifiedQuestion & { clause: string; isSure: boolean; isVague: boolean })[] = []
  const told: ParsedQuestion[] = []
  for (const [at, clause] of clauses.entries()) {
    await setImmediate() // lets the event loop serve other requests
    const said = reading.read(clause)
    const isHalf =
      (asksIfPaid(clause) && (isJoined(clauses[at + 1]) || text.includes(`${clause.trim()}?`))) ||
      (reading.category === 'tire' && asksWhereFrom(clause) && isJoined(clauses[at + 1]))
    const isVerdict = reading.category === 'tire' && asksIfStillGood.test(plain(clause))
    const isOwn = isVerdict || asksIfReady(plain(clause))
    const isTold = !isOwn && isToldBeside(text, clause, said)
    if (!(isAsked(clause, said) || isHalf || isOwn) || isTold) {
      told.push(said)
      continue
    }
    const part = guess(reading, clause, [
      ...before,
      ...storyFor(reading, clause, clauses.slice(0, at)),
    ])
    const { label, meant, probability } = reading.rank(part).guesses[0]!
    if (label === tireGone) {
      told.push(said)
      continue
    }
    const isAlone = startsAsking(clause)
    const isSure = !!meant && probability > (isAlone ? wholeQuestion : ownQuestion)
    // "who runs it and what does it cost?": the whole message tells what its short half is about
    const isOfWhole = !!meant && label === whole.guesses[0]!.label && sureness(whole) > ownQuestion
    const { guesses } = !isSure && isOfWhole ? whole : part
    const isVague = !isSure && !isAlone
    read.push({ ...part, guesses, clause, isVague, isSure: isSure || isOfWhole })
  }
  /** "Because the bike was on rails, which setup was it?" asks once. */
  const isReason = ({ isVague, guesses }: (typeof read)[number]) =>
    isVague &&
    read.some((one) => startsAsking(one.clause) && one.guesses[0]!.label === guesses[0]!.label)
  const parts = read.filter((part) => part.isSure && !isReason(part))
  const [only, ...more] = read
  // a story beside it doesn't tell what a question means
  const isBesideIt = !parts.length && !more.length && sureness(whole) < ownQuestion
  if (only && isBesideIt && saysWhat(only.parsed) && startsAsking(only.clause)) return [only]
  const ofRider = parts.filter(({ guesses }) => guesses[0]!.label !== 'other_rider')
  const asked = ofRider.some(({ clause }) => ofOwn.test(plain(clause))) ? ofRider : parts
  if (asked.length > 1) return withSharedRides(asked, told)
  const [best] = asked
  const { known, category } = reading
  /** "What a last lap! How much quicker than in June?" asks for no last lap. */
  const isOnly = clauses.every((clause) => {
    const [meant] = classifyIntent(known, clause, category)
    const isTold = !meant?.meant || meant.probability < ownQuestion
    return clause === best?.clause || (isTold && !/\d/.test(clause))
  })
  const label = best?.guesses[0]!.label ?? ''
  const hasPlans = asksOfPast(label) && told.some(tellsOtherDays)
  const story = clauses.slice(0, clauses.indexOf(best?.clause ?? ''))
  const isOfPage = !!best && isDayOfPage(reading, best.clause, story)
  const isSame = (isOnly || hasPlans || isOfPage) && label === whole.guesses[0]!.label
  const isLess = !!best && sureness(best) < sureness(whole)
  if (!best || (isLess && !isSame && !isBesideStory(whole, best.clause))) return [whole]
  // "my mate did a 2:05, how far off am I?"
  const hasFigure = clauses.some((clause) => clause !== best.clause && /\d:\d/.test(clause))
  if (hasFigure) return [{ ...best, parsed: whole.parsed }]
  if (told.some((one) => isOfLapTold(one, [best.parsed])))
    return [{ ...best, parsed: whole.parsed }]
  if (reading.hasOwnDays) return withSharedRides([best], told)
  // what another question names is no restriction of this one
  const past = hasPlans ? told.map((one) => (tellsOtherDays(one) ? withoutDays(one) : one)) : told
  const beside = topicsOf(best.parsed).has('record') ? past.map(withoutDaysOfStory) : past
  return [{ ...best, parsed: beside.reduceRight((all, one) => askedLast(one, all), best.parsed) }]
}

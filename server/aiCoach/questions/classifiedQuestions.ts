/** Finds out what a message may ask by comparing it with examples, where the vocabulary doesn't explain all of it. */

import { setImmediate } from 'node:timers/promises'
import { plain } from '../../lib/plainText'
import { completed, type Reading } from './followUps'
import { goingOn, ofRidesBefore } from './goingOn'
import {
  askedLast,
  clausesOf,
  isAsked,
  isKnown,
  type ParsedQuestion,
  textOf,
} from './parsedQuestion'
import { type Guess, classifyIntent } from './intentClassifier'
import { nuancesIn, partsOf, type Topic } from './topics'

/** One question of a message: its words, and what it may mean, the likeliest first. */
export type ClassifiedQuestion = { parsed: ParsedQuestion; guesses: Guess[] }

type Asking = Reading & {
  /** The days and places of a remark don't count for the question after it. */
  hasOwnDays: boolean
}

export const sureness = ({ guesses }: ClassifiedQuestion) => guesses[0]!.probability

const nothing: Guess = { label: 'none', probability: 1 }

/** From here on a follow-up with a thing and a question word is a question by itself. */
const wholeQuestion = 0.5
/** So sure is one clause of several to be a question of its own. */
const ownQuestion = 0.7

/** So sure is a follow-up to ask for something else, like "and the odometer?" */
const surelyOwn = 0.9

/** "What did he want for it?" is about the job just told. */
const ofIt =
  /\b(dafur|davon|damit|for it|for that|of it|of them|za to|za nia|za nie|z tego|z nich|por eso|por ella|de eso|de esas?)\b/

/** A conversation tends to stay with its subject. */
const sameSubject = 4

function staying(guesses: Guess[], subject: string | undefined) {
  const weighed = guesses.map((one) =>
    one.label === subject ? { ...one, probability: one.probability * sameSubject } : one,
  )
  const sum = weighed.reduce((all, { probability }) => all + probability, 0)
  return weighed
    .map((one) => ({ ...one, probability: one.probability / sum }))
    .sort((one, other) => other.probability - one.probability)
}

function guess(reading: Reading, text: string, before: string[]): ClassifiedQuestion {
  const { known, read, category } = reading
  const said = before.map(read)
  const more = goingOn(read(text), said)
  if (more)
    return { parsed: more.parsed, guesses: classifyIntent(known, textOf(more.subject), category) }
  const { readings, subject, following, isSame, own } = completed(reading, text, before)
  const [parsed] = readings
  const alone = {
    parsed: ofRidesBefore(said, read(text)),
    guesses: classifyIntent(known, text, category),
  }
  if (!subject) return alone
  const needsMore = following === 'needed' || following === 'reference'
  // "and with a sidecar?" asks for something that nothing is known of
  const isStrange =
    !isKnown(alone.parsed) &&
    !nuancesIn(textOf(alone.parsed)).size &&
    alone.parsed.words.every(({ topics }) => !partsOf(topics).length)
  const isSure = sureness(alone) > ownQuestion
  if (isSure && alone.guesses[0]?.label === 'remark') return alone
  const isClear = !!alone.guesses[0]?.meant && isSure
  if (needsMore && isStrange && !isClear) return { parsed, guesses: [nothing] }
  const earlier = classifyIntent(known, textOf(subject), category)
  const isStillNothing = earlier[0]?.label === 'none' && earlier[0].probability > wholeQuestion
  if (isStillNothing && following !== 'there')
    return !needsMore && isClear ? alone : { parsed, guesses: [nothing] }
  if (isSame) return { parsed, guesses: earlier }
  // "which bike was that?" says what it asks, but not of which day
  const isNamed = alone.parsed.words.some(({ topics }) => partsOf(topics).includes('thing'))
  if (following === 'reference' && isClear && isNamed) return { ...alone, parsed }
  const isLong = plain(text).split(' ').length > 2 // "and warm?" after the tire pressure is short
  const isNew = isLong && !ofIt.test(plain(text))
  if (own && isNew && isClear && sureness(alone) > surelyOwn) return { ...alone, parsed: own }
  // "and the rear?" needs the question before it, "and what does it cost?" only its day and place
  const together = readings.map((one) => ({
    parsed: one,
    guesses: staying(classifyIntent(known, textOf(one), category), earlier[0]?.label),
  }))
  const best =
    together.find((one) => sureness(one) > wholeQuestion) ??
    together.toSorted((one, other) => sureness(other) - sureness(one))[0]!
  alone.guesses = staying(alone.guesses, earlier[0]?.label)
  const isWhole = following !== 'possible' && sureness(alone) > wholeQuestion
  return !needsMore && (isWhole || sureness(alone) > sureness(best))
    ? { ...alone, parsed: following === 'there' ? parsed : alone.parsed }
    : best
}

const ofOwn = /\b(my|mine|i|mein\w*|ich|moj\w*|moja|mam|mialem|mialam|mi|mis|mio|mia|hice|tengo)\b/
/** Whether the message only tells a story about others beside its question, as in "beat my mate lol, whats my best lap". */
const isBesideStory = (whole: ClassifiedQuestion, clause: string) =>
  ['other_rider', 'remark'].includes(whole.guesses[0]!.label) && ofOwn.test(plain(clause))

const ofMoney: Topic[] = ['fee', 'spent', 'priced', 'charged']

/** "What did I spend on parts, tires and track days?" asks for the costs of all that it lists. */
function withLists(clauses: string[], read: Reading['read']) {
  const isOfMoney = (clause: string) =>
    read(clause).words.some(({ topics }) => topics.some((topic) => ofMoney.includes(topic)))
  const isListed = (clause: string) =>
    read(clause).words.every(
      ({ text, topics }) =>
        (topics.length || nuancesIn(text).size) &&
        partsOf(topics).every((part) => part === 'thing'),
    )
  return clauses.reduce<string[]>((all, clause) => {
    const last = all.at(-1)
    // "the pads and the oil, what did they cost?"
    const isOne = last && (isOfMoney(last) ? isListed(clause) : isListed(last) && isOfMoney(clause))
    return isOne ? [...all.slice(0, -1), `${last} ${clause}`] : [...all, clause]
  }, [])
}

/** The questions of a message: several if it clearly asks for different things, else one. */
export async function classifiedQuestions(
  reading: Asking,
  text: string,
  before: string[],
): Promise<ClassifiedQuestion[]> {
  const whole = guess(reading, text, before)
  const clauses = withLists(clausesOf(text), reading.read)
  if (clauses.length < 2) return [whole]
  const parts: (ClassifiedQuestion & { clause: string })[] = []
  for (const [at, clause] of clauses.entries()) {
    await setImmediate() // lets the event loop serve other requests
    if (!isAsked(reading.read(clause))) continue
    const part = guess(reading, clause, [...before, ...clauses.slice(0, at)])
    if (part.guesses[0]?.meant && sureness(part) > ownQuestion) parts.push({ ...part, clause })
  }
  const ofRider = parts.filter(({ guesses }) => guesses[0]!.label !== 'other_rider')
  const asked = ofRider.some(({ clause }) => ofOwn.test(plain(clause))) ? ofRider : parts
  if (asked.length > 1) return asked
  const [best] = asked
  const { known, category } = reading
  /** "What a last lap! How much quicker than in June?" asks for no last lap. */
  const isOnly = clauses.every((clause) => {
    const [meant] = classifyIntent(known, clause, category)
    const isTold = !meant?.meant || meant.probability < ownQuestion
    return clause === best?.clause || (isTold && !/\d/.test(clause))
  })
  const isSame = isOnly && best?.guesses[0]!.label === whole.guesses[0]!.label
  const isLess = !!best && sureness(best) < sureness(whole)
  if (!best || (isLess && !isSame && !isBesideStory(whole, best.clause))) return [whole]
  // "my mate did a 2:05, how far off am I?"
  const hasFigure = clauses.some((clause) => clause !== best.clause && /\d:\d/.test(clause))
  if (hasFigure) return [{ ...best, parsed: whole.parsed }]
  return [reading.hasOwnDays ? best : { ...best, parsed: askedLast(whole.parsed, best.parsed) }]
}

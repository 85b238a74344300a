/** What a follow-up may mean, by itself and with the question before it. */

import { plain } from '../../lib/plainText'
import { airNamed } from './airNamed'
import { namesTraining } from '../answers/trainingDone'
import type { Completed, Reading } from './followUps'
import { saysThen } from './followingOf'
import { isKnown, type ParsedQuestion, startsAsking, textOf, topicsOf } from './parsedQuestion'
import { type Guess, classifyIntent } from './intentClassifier'
import { nuancesIn, partKindNames, partsOf, read, type Topic } from './topics'
import { type ClassifiedQuestion, ownQuestion, sureness, wholeQuestion } from './sureness'
import { ofPast, ofRides } from './labelsOfPast'

const nothing: Guess = { label: 'none', probability: 1 }

/** So sure is a follow-up to ask for something else: "and the odometer?", and "and which tires did I have on?" */
const surelyOwn = { named: 0.9, asked: 0.6 }

/** From here on a follow-up that looks back on the page of the training asks for what was trained. */
const likelyDone = 0.2

/** "What did he want for it?" is about the job just told. */
const ofIt =
  /\b(dafur|davon|damit|for it|for that|of it|of them|za to|za nia|za nie|z tego|z nich|por eso|por ella|de eso|de esas?)\b/

/** "What if it's colder?" */
const supposes =
  /^((and|und|a|i|y|e|ok|okay) )?(what |was (ist )?|que (pasa )?)?(if|when|wenn|falls|jak|gdy|kiedy|jesli|si|cuando)\b/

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

/** Whether a follow-up names what it asks for, if only by a word that the vocabulary doesn't know. */
export const saysWhat = ({ words }: ParsedQuestion) =>
  words.some(
    ({ topics }) =>
      !topics.length ||
      topics.includes('others') ||
      partsOf(topics).some((part) => part === 'thing' || part === 'heat'),
  )

/** Whether a follow-up asks for something else than the question before it. */
function asksItself(text: string, { isMore, following }: Completed, alone: ClassifiedQuestion) {
  const said = plain(text)
  const [meant] = alone.guesses
  const isAsking =
    !isMore &&
    following !== 'possible' &&
    startsAsking(text) &&
    !ofIt.test(said) &&
    saysWhat(alone.parsed)
  return {
    isAsking,
    isOther:
      (isAsking || said.split(' ').length > 2) && // "and warm?" after the tire pressure is short
      !!meant?.meant &&
      meant.probability > (isAsking ? surelyOwn.asked : surelyOwn.named),
  }
}

/** Whether a follow-up can't be answered: "and with a sidecar?" asks for something that nothing is known of. */
const isStrange = ({ parsed }: ClassifiedQuestion) =>
  !isKnown(parsed) &&
  !nuancesIn(textOf(parsed)).size &&
  parsed.words.every(({ topics }) => !partsOf(topics).length)

const ofParts = ['stock', 'stock_low', 'part_last', 'part_lasted', 'work_last', 'oil_last']

/** "Which parts must I order?", "what does it all cost?" asks for the price of no track day. */
function priceOfParts(guesses: Guess[], subject: string | undefined, { words }: ParsedQuestion) {
  const isOfEvent = words.some(({ topics }) => topics.includes('event') || topics.includes('track'))
  if (isOfEvent || !ofParts.includes(subject ?? '')) return guesses
  const others = guesses.filter(({ label }) => label !== 'events_cost')
  const sum = others.reduce((all, { probability }) => all + probability, 0)
  return others.map((one) => ({ ...one, probability: one.probability / sum }))
}

const ofShelf: Topic[] = ['oil', ...partKindNames]

/** "And cardio, when did I last do that?" asks for nothing but cardio. */
function withTraining(before: string[], now: ParsedQuestion): ParsedQuestion {
  const named = before.slice(-2).findLast(namesTraining) // the same message, or the one before it
  if (!named || namesTraining(textOf(now))) return now
  const things = read(named).filter(
    ({ topics }) => !topics.length || partsOf(topics).includes('thing'),
  )
  return { ...now, words: [...things, ...now.words] }
}

/** What a follow-up may mean: `alone` is its meaning without the `subject` of the conversation. */
export function followUp(
  { known, category }: Reading,
  text: string,
  {
    alone: byItself,
    subject,
    before,
    ...follow
  }: Completed & {
    alone: ClassifiedQuestion
    subject: ParsedQuestion
    own: ParsedQuestion
    before: string[]
  },
): ClassifiedQuestion {
  const { readings, following, isSame, isMore, own } = follow
  const [parsed] = readings
  const earlier = classifyIntent(known, textOf(subject), category)
  const ofSubject = (guesses: Guess[]) => priceOfParts(guesses, earlier[0]?.label, byItself.parsed)
  const alone = { ...byItself, guesses: ofSubject(byItself.guesses) }
  const needsMore = following === 'needed' || following === 'reference'
  const isClear = !!alone.guesses[0]?.meant && sureness(alone) > ownQuestion
  if (needsMore && isStrange(alone) && !isClear) return { parsed, guesses: [nothing] }
  // "so what do I do tomorrow?" says itself what it asks, and of which day
  const names = topicsOf(byItself.parsed)
  if (following === 'possible' && isClear && names.has('which') && names.has('tomorrow'))
    return alone
  // "how many track days was it in total?" counts those at all tracks
  if (isClear && following !== 'there' && names.has('altogether') && names.has('event'))
    return alone
  const isStillNothing = earlier[0]?.label === 'none' && earlier[0].probability > wholeQuestion
  if (isStillNothing && following !== 'there')
    return !needsMore && isClear ? alone : { parsed, guesses: [nothing] }
  // "any spare pads?", "and oil?"
  const isListed = alone.parsed.words.every(
    ({ topics }) => !partsOf(topics).length || topics.some((topic) => ofShelf.includes(topic)),
  )
  if (following === 'needed' && isListed && earlier[0]?.label === 'stock')
    return { parsed, guesses: earlier }
  // "and if it's only ten degrees?" after the tire pressures
  const isOfAir = (needsMore || supposes.test(plain(text))) && airNamed(plain(text)) !== undefined
  if (isOfAir && earlier[0]?.label === 'pressure')
    return {
      parsed: { ...subject, words: [...subject.words, ...byItself.parsed.words] },
      guesses: earlier,
    }
  // "what did I do last time?" after what is planned asks for what is done
  const done = alone.guesses.find(({ label }) => label === 'train_last')
  const isOfPast = ofRides.has(earlier[0]?.label ?? '') || ofPast.has(earlier[0]?.label ?? '')
  const saysDone = nuancesIn(text).has('didThen') || names.has('done') || names.has('rode')
  const isDone = category === 'training' && !isOfPast && saysDone
  if (isDone && done && done.probability > likelyDone)
    return {
      parsed: withTraining(before, alone.parsed),
      guesses: [{ ...done, probability: 1 }],
    }
  const { isAsking, isOther } = asksItself(text, follow, alone)
  if (isSame || (isMore && !isOther)) return { parsed, guesses: earlier }
  // "which bike was that?" says what it asks, but not of which day
  const isNamed = alone.parsed.words.some(
    ({ topics }) => partsOf(topics).includes('thing') && !topics.includes('fee'),
  )
  const isPart = ofIt.test(plain(text))
  if (following === 'reference' && isClear && isNamed && !isMore && !isPart)
    return { ...alone, parsed }
  if (isOther) return { ...alone, parsed: own }
  // "and the rear?" needs the question before it, "and what does it cost?" only its day and place
  const together = readings.map((one) => ({
    parsed: one,
    guesses: staying(ofSubject(classifyIntent(known, textOf(one), category)), earlier[0]?.label),
  }))
  const best =
    together.find((one) => sureness(one) > wholeQuestion) ??
    together.toSorted((one, other) => sureness(other) - sureness(one))[0]!
  // "which tires?", "and which setup?"
  const isOfNothing =
    !best.guesses[0]?.meant && !!alone.guesses[0]?.meant && sureness(alone) > wholeQuestion
  if (isOfNothing && isKnown(alone.parsed)) return { ...alone, parsed: own }
  const isAlike = isNamed && best.guesses[0]?.label === earlier[0]?.label
  if (isAlike && isAsking) return { parsed: own, guesses: best.guesses }
  const likely = { ...alone, guesses: staying(alone.guesses, earlier[0]?.label) }
  const isWhole = following !== 'possible' && sureness(likely) > wholeQuestion
  return !needsMore && (isWhole || sureness(likely) > sureness(best))
    ? { ...likely, parsed: following === 'there' || saysThen(text) ? own : alone.parsed }
    : best
}

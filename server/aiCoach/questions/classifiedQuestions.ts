/** Finds out what a message may ask by comparing it with examples, where the vocabulary doesn't explain all of it. */

import { setImmediate } from 'node:timers/promises'
import { plain } from '../../lib/plainText'
import { asksLapOfSlide } from '../answers/crashAnswers'
import { asksWhereNoted } from '../answers/cornersNoted'
import { airNamed } from '../answers/pressuresInAir'
import { namesTraining } from '../answers/trainingDone'
import { type Completed, completed, isAboutOccasion, type Reading, saysThen } from './followUps'
import { mostGained } from './gainBefore'
import { goingOn, ofRidesBefore, otherKind } from './goingOn'
import {
  askedLast,
  clausesOf,
  isAsked,
  isKnown,
  type ParsedQuestion,
  startsAsking,
  textOf,
  topicsOf,
} from './parsedQuestion'
import { type Guess, classifyIntent } from './intentClassifier'
import { tireGone } from './tirePage'
import { ofOwnRecord } from './otherRecords'
import { saysThere } from './placeTold'
import { asksSpread } from './ridesByWords'
import { isOfLapTold, namesDay, tellsOtherDays, withoutDays } from './stories'
import { asksToDo } from './toDo'
import { nuancesIn, partKindNames, partsOf, read, type Topic, topicsIn } from './topics'

/** One question of a message: its words, and what it may mean, the likeliest first. */
export type ClassifiedQuestion = {
  parsed: ParsedQuestion
  guesses: Guess[]
  /** The part of the message that asks it, if there are several. */
  clause?: string
}

type Asking = Reading & {
  /** Weighs the meanings of a question by all its words. */
  rank: (question: ClassifiedQuestion) => ClassifiedQuestion
  /** The days and places of a remark don't count for the question after it. */
  hasOwnDays: boolean
}

export const sureness = ({ guesses }: ClassifiedQuestion) => guesses[0]!.probability

const nothing: Guess = { label: 'none', probability: 1 }

/** From here on a follow-up with a thing and a question word is a question by itself. */
const wholeQuestion = 0.5
/** So sure is one clause of several to be a question of its own. */
const ownQuestion = 0.7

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

/** "When is my next track day?", "what does it cost?": the second question is asked about that day. */
function homeOf({ category }: Reading, before: ParsedQuestion[]) {
  const subject = before.findLast(({ words }) =>
    words.some(({ topics }) => partsOf(topics).includes('thing')),
  )
  return subject && isAboutOccasion(subject) ? 'event' : category
}

/** Whether a follow-up names what it asks for, if only by a word that the vocabulary doesn't know. */
const saysWhat = ({ words }: ParsedQuestion) =>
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
function followUp(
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
  const isDone = category === 'training' && !isOfPast && nuancesIn(text).has('didThen')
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
  const more = goingOn(now, said)
  if (more)
    return { parsed: more.parsed, guesses: classifyIntent(known, textOf(more.subject), category) }
  const gain = mostGained(reading, now, said.at(-1))
  if (gain) return gain
  const alone = {
    parsed: ofRidesBefore(said, now),
    guesses: classifyIntent(known, text, homeOf(reading, said)),
  }
  // "how many days till this one?", "what's still to do for it?"
  const isOfBike = said.length > 0 && topicsOf(said.at(-1)!).has('bike')
  if (category === 'event' && asksToDo(plain(text)) && !isOfBike) return { ...alone, parsed: now }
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

const interrogatives: Topic[] = ['which', 'when', 'count', 'howMuch', 'where', 'why']

const hasInterrogative = ({ words }: ParsedQuestion) =>
  words.some(({ topics }) => topics.some((topic) => interrogatives.includes(topic)))

/** "Felt like I was all over the place" asks nothing beside a sentence with a question mark. */
function isToldBeside(text: string, clause: string, said: ParsedQuestion) {
  const isQuestion = (sentence: string) => sentence.includes(clause) && sentence.includes('?')
  return (
    text.includes('?') && !text.split(/(?<=[.!?\n])/).some(isQuestion) && !hasInterrogative(said)
  )
}

/** Labels of what rides tell: their halves of a question are about the same rides. */
const ofRides = new Set(
  'best_lap lap_average lap_consistency lap_slowest lap_one session_analysis session_fade ridden_total ridden_with session_weather session_notes pressure top_speed lean_angle heart_rate race_result'.split(
    ' ',
  ),
)
/** These ask for what has been ridden, beside those of single rides. */
const ofPast = new Set(
  'tire_usage tire_life part_lasted track_visits ridden_last ridden_often since_work odometer crashes'.split(
    ' ',
  ),
)

const occasions: Topic[] = ['session', 'day', 'event', 'closing']

/** "Last session: how many laps, and what average?" means that session in both halves. */
function withSharedRides(
  parts: (ClassifiedQuestion & { clause: string })[],
  told: ParsedQuestion[],
) {
  const isOccasion = ({ topics }: ParsedQuestion['words'][number]) =>
    partsOf(topics).every((part) => part === 'time' || part === 'place' || part === 'weather') ||
    topics.some((topic) => occasions.includes(topic))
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

const ofMoney: Topic[] = ['fee', 'spent', 'priced', 'charged']

const inOtherWords =
  /^(i mean|ich mein\w*|das heisst|o sea|quiero decir|digo|(to )?znaczy|mam na mysli)\b/

/** "Which corner is my worst? I'm sure I wrote something down" asks for the notes on the corners. */
const isOfNotes = (last: ParsedQuestion, { words }: ParsedQuestion) =>
  topicsOf(last).has('corner') &&
  words.some(({ topics }) => topics.includes('note')) &&
  words.every(({ topics }) => topics.includes('note') || !partsOf(topics).includes('thing'))

const bestOnes: Topic[] = ['best', 'fast', 'record']

/** "Which lap was the quickest, and how much better than the average?" compares that lap. */
const isToAverage = (last: ParsedQuestion, clause: string) =>
  nuancesIn(clause).has('thanAverage') && bestOnes.some((topic) => topicsOf(last).has(topic))

/** "And my very slowest lap" */
const longestEnd = 5

/** "How far apart were my fastest and my slowest lap?" is one question. */
const isOtherEnd = (last: string, clause: string) => {
  const whole = `${last} ${clause}`
  return plain(clause).split(' ').length <= longestEnd && asksSpread(topicsIn(whole), plain(whole))
}

/** "In which corner did I note, to brake later?" is one question. */
const isNoted = (last: ParsedQuestion, clause: string, said: ParsedQuestion) =>
  asksWhereNoted(topicsOf(last), textOf(last)) && !isAsked(clause, said)

/** "Do I ride steadier, I mean more evenly, than back in June?" is one question. */
const isRest = (clause: string, { words }: ParsedQuestion) =>
  inOtherWords.test(plain(clause)) ||
  (nuancesIn(clause).has('than') &&
    words.every(
      ({ topics }) =>
        topics.some((topic) => topic === 'compare' || topic === 'time') || // "compared with the first time"
        partsOf(topics).every((part) => part === 'time'),
    ))

/** "From the first time to the last, how much did I gain?" is one question. */
const namesSpan = (clause: string) => nuancesIn(clause).has('firstToLast')

const inSuchAir = /^(when|if|wenn|falls|kiedy|gdy|jesli|jak|cuando|si)\b/

/** "What pressure do I set, when it is 5 degrees outside?" is one question. */
const saysInWhatAir = (clause: string) =>
  inSuchAir.test(plain(clause)) && airNamed(plain(clause)) !== undefined

const firstSide =
  /\b(between|zwischen|(po)?miedzy|entre) (?!(them|those|both|the two|den beiden|nimi|las dos|ambas)\b)\w+( \w+)?$/

/** "What changed between this session and the one before?" is one question. */
const namesFirstSide = (clause: string) => firstSide.test(plain(clause))

/** "What did I spend on parts, tires and track days?" asks for the costs of all that it lists. */
function withLists(clauses: string[], read: Reading['read']) {
  const isOfMoney = (clause: string) =>
    read(clause).words.some(({ topics }) => topics.some((topic) => ofMoney.includes(topic)))
  const isListed = (clause: string) =>
    !startsAsking(clause) &&
    read(clause).words.every(
      ({ text, topics }) =>
        (topics.length || nuancesIn(text).size) &&
        partsOf(topics).every((part) => part === 'thing'),
    )
  return clauses.reduce<string[]>((all, clause) => {
    const last = all.at(-1)
    // "the pads and the oil, what did they cost?"
    const isOne = last && (isOfMoney(last) ? isListed(clause) : isListed(last) && isOfMoney(clause))
    const said = read(clause)
    return isOne ||
      (last &&
        (isRest(clause, said) ||
          saysInWhatAir(clause) ||
          namesSpan(last) ||
          namesFirstSide(last) ||
          isToAverage(read(last), clause) ||
          isOtherEnd(last, clause) ||
          isNoted(read(last), clause, said) ||
          isOfNotes(read(last), said)))
      ? [...all.slice(0, -1), `${last} ${clause}`]
      : [...all, clause]
  }, [])
}

/** "What a blast today! My record here?" asks for that of all days, "in June, my record here?" doesn't. */
const withoutDaysOfStory = (told: ParsedQuestion) => (isKnown(told) ? told : withoutDays(told))

/** "And the session before?" after "best lap and average?" asks for both again. */
function halvesAgain(reading: Asking, text: string, before: string[]): ClassifiedQuestion[] {
  const last = before.at(-1) ?? ''
  const now = reading.read(text)
  if (!otherKind(reading.read(last), now)) return []
  const halves = withLists(clausesOf(last), reading.read)
    .map((half) => guess(reading, text, [...before.slice(0, -1), half]))
    .filter((half) => !!half.guesses[0]?.meant && sureness(half) > ownQuestion)
  return halves.length > 1 ? halves : []
}

/** In Polish and Spanish, "have I paid?" has no word that asks. */
const asksIfPaid = (clause: string) => nuancesIn(clause).has('isPaid')

/** Whether a clause goes on with the question before it: "and how many days are left?" */
const isJoined = (clause = '') => /^(and|und|i|y)\b/.test(plain(clause))

const asksOfPast = (label: string) => ofRides.has(label) || ofPast.has(label)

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
  const clauses = withLists(clausesOf(text), reading.read)
  if (clauses.length < 2) {
    const halves = halvesAgain(reading, text, before)
    return halves.length ? halves : [whole]
  }
  const read: (ClassifiedQuestion & { clause: string; isSure: boolean })[] = []
  const told: ParsedQuestion[] = []
  for (const [at, clause] of clauses.entries()) {
    await setImmediate() // lets the event loop serve other requests
    const said = reading.read(clause)
    const isFirstHalf = asksIfPaid(clause) && isJoined(clauses[at + 1])
    if (!(isAsked(clause, said) || isFirstHalf) || isToldBeside(text, clause, said)) {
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
    read.push({ ...part, guesses, clause, isSure: isSure || isOfWhole })
  }
  const parts = read.filter(({ isSure }) => isSure)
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

/**
 * Understands follow-up questions such as "and in June?" by completing them with the previous
 * question.
 */

import { plain } from '../../lib/plainText'
import type { AiCoachCategory } from '@/contract/aiCoach'
import { comparedRidesIn, saysThis } from './comparedRides'
import { withoutSkyAsked } from './goingOn'
import type { Names } from './namedRecords'
import { ofOwnRecord, otherOne, type Present } from './otherRecords'
import { askedLast, type ParsedQuestion, textOf, topicsOf } from './parsedQuestion'
import { isOrdinal } from './sessionOrder'
import { monthNames, nuancesIn, type Part, partsOf, type Topic } from './topics'

const partsSaid = ({ words }: ParsedQuestion) =>
  new Set<Part>(words.flatMap(({ topics }) => partsOf(topics)))

const openings =
  'n, and, what about, wot about, wat about, whatabout, what bout, how about, hows about, how bout, a, i, co z, co ze, und, ond, un, was ist mit, was is mit, wie ists mit, wie siehts mit, y, e, que hay de, que pasa con, que tal'.split(
    ', ',
  )

/** Phrases that refer to the previous question, as in "when was that?". */
const references =
  'does all that cost, does it all cost, kostet das alles, kostet das ganze, kosztuje to wszystko, cuesta todo eso, cuesta todo, same on, same for, des her, das her, es her, seitdem, since then, since that, done since, gone since, ridden since, run since, od tamtej pory, od tego czasu, od wtedy, desde entonces, desde eso, de eso hace, dafur, for it, for that, za to, por eso, lo hizo, hats gemacht, to robil, to zrobil, another set, noch einen satz, noch ein satz, jeszcze jeden komplet, drugi komplet, otro juego, how much are they, how much are those, how much were they, how much were those, what do they cost, what did they cost, was haben die gekostet, was haben sie gekostet, ile kosztowaly, cuanto costaron, cuanto valieron, cuanto valen, cuanto cuestan, was kosten die, was kosten sie, ile kosztuja, po ile sa, po ile one, of those, of them, z tego, z tych, z nich, davon, de esos, de esas, de ellos, de ellas, was it, by how much, by how many, um wie viel, um wie viele, um wieviel, o ile, en cuanto, jak to zrobic, jak to dokladnie zrobic, jak to robic, jak dokladnie to zrobic, mach ich das, mache ich das, geht das genau, como lo hago, como hago eso, como se hace eso, do that, did that, do it, did it, at what mileage, at how many km, przy jakim przebiegu, bei welchem kilometerstand, bei wie viel km, bei wieviel km, bei wie vielen km, a cuantos km, that cost, that cost me, das gekostet, das alles gekostet, to kosztowalo, mnie to kosztowalo, todo eso, costo eso, was that, were those, war das, wars das, waren das, das gemacht, to bylo, bylo to, to zrobilem, fue eso, fue esa, eso fue'.split(
    ', ',
  )

const whichOnes = /^(and |und |a |i |y )?(which ones|which events|ktore|welche|cuales)$/

/** As in "how long will it take me?" after a question about Saturday's training. */
const lasting =
  /\b(will|does|would) (it|that|this) take( me)?$|\b(mins|minutes) (is|are) (it|that|this|they)$|\b(to (mi )?|mi to )(zajmie|potrwa|zejdzie)$|\b(dauert|geht) (das|es)( ganze)?$|\bbrauch\w* ich (da|dafur|dazu)$|\b(voy a tardar|tardo|tardare|me (va a )?lleva\w*( eso)?)$/

/** "What time?", "until when?" and "which is the most urgent?" ask for more of what the question before them was about. */
const moreOfIt = new RegExp(
  `^(and |und |a |i |y )?(${[
    'uhrzeit|hora|godzina',
    '(at )?what time( (is|does) (it|that)( start| end| finish)?)?',
    '(when does|until when is|when is) (it|that)( start| end| finish| over)?',
    'how (long|many minutes|many mins)( for)?',
    '(until|till|by) when',
    'when does (it|that) have to be done',
    'um (wie ?viel|welche) uhr',
    'bis wann( (geht|dauert) (das|die|der))?',
    'wann (ist (das|es) )?(zu ende|vorbei|schluss)',
    'wie (lang|lange|viele minuten)( geht (das|die|der))?',
    '(o|od|do) (ktorej|kiedy)( (godzinie|koniec|start|to))?',
    'na kiedy',
    'kiedy (to )?(koniec|sie konczy|sie zaczyna)',
    'ile minut|ile (to )?trwa|jak dlugo',
    '(a|hasta|desde) que hora( (es|empieza|acaba|termina))?',
    '(cuando|hasta cuando|para cuando)( (empieza|acaba|termina))?',
    'cuantos minutos|cuanto (dura|tiempo)',
    '(which|what)( one)?s? (is|s)? ?(the )?most urgent',
    'welche (is|ist) am (dringendsten|wichtigsten|eiligsten)',
    'ktor[ey] (jest )?(najpilniejsz[ey]|najwazniejsz[ey])',
    'cual es (la|el|lo) mas urgente',
  ].join('|')})$`,
)

/**
 * Phrases for a day that the previous question named. A session or an event has a day of its own,
 * which can be meant instead.
 */
const thatDay =
  'then, that day, back then, damals, an dem tag, an diesem tag, wtedy, tego dnia, entonces, ese dia'.split(
    ', ',
  )

/** The same for a longer time. */
const thatSpan =
  'that week, that month, in dem monat, in jenem monat, tamtym tygodniu, tamtym miesiacu, tamtego miesiaca, esa semana, ese mes, aquel mes'.split(
    ', ',
  )

const includes = (text: string, phrases: string[]) =>
  phrases.some((phrase) => ` ${plain(text)} `.includes(` ${phrase} `))

export const saysThatDay = (text: string) => includes(text, thatDay)

/** Whether a message means the time of the question before it. */
export const saysThen = (text: string) => saysThatDay(text) || includes(text, thatSpan)

/** "Which corner?" asks about what the question before it was about. */
const whichCorner =
  /^ (in |at |on |w |na |en )?(which|what|welche[rn]?|ktor\w+|jaki\w+|que|q|cual) (corner|turn|kurve|ecke|zakre\w+|winkl\w+|curva)( was (it|that)| war das| to bylo| fue)? $/

/**
 * Topics that only restrict a question if it also names a time, a place or the weather: "and the
 * last session?" doesn't ask about the session itself.
 */
const occasions: Topic[] = ['track', 'day', 'session', 'event', 'bike', 'setup', 'tire']

/** Words that need a subject: "when was it replaced?" is a follow-up question. */
const ofThings: Topic[] = ['change', 'replace', 'due', 'check']

/** Whether a message names the thing that it asks about. */
function namesThing({ words }: ParsedQuestion, parts: ReadonlySet<Part>) {
  const isWhich = parts.has('time') || parts.has('place') || parts.has('weather')
  return words.some(
    ({ topics }) =>
      partsOf(topics).includes('thing') &&
      !(isWhich && topics.some((topic) => occasions.includes(topic))),
  )
}

/**
 * How a message follows the previous question:
 * - `reference`: "when was that?" refers to the previous question.
 * - `needed`: "and in June?" makes no sense without the previous question.
 * - `possible`: "in June?" is read as a follow-up question first, then by itself.
 * - `otherwise`: "corners?" is read by itself first, then as a follow-up question.
 * - `there`: "and how many laps?" is a new question about the same days and the same place.
 */
type Following = 'reference' | 'needed' | 'possible' | 'otherwise' | 'there'

/** "And when was it?" and "where is it?" ask for more of what the previous answer told. */
const asksWhenOrWhere = ({ words }: ParsedQuestion) => {
  // "when am I on?" is a question of its own
  if (/\b(am i|are we)\b/.test(words.map(({ text }) => text).join(' '))) return false
  const isOnly = (topic: Topic, isBeside: (topics: Topic[]) => boolean) =>
    words.some(({ topics }) => topics.includes(topic)) &&
    words.every(({ topics }) => topics.includes(topic) || isBeside(topics))
  return (
    isOnly('when', (topics) => topics.includes('filler')) ||
    isOnly('where', (topics) => !partsOf(topics).length)
  )
}

/** "Where was I most often?" and "how many rides did I do?" only take their days and place from the question before. */
function asksForRides(now: ParsedQuestion) {
  const said = topicsOf(now)
  // in Spanish, "rode most" is one phrase
  const isOfRides = now.words.some(
    ({ topics }) =>
      topics.includes('rode') || (topics.includes('most') && !topics.includes('filler')),
  )
  const isRanked = said.has('where') && said.has('most') && isOfRides
  return isRanked || (said.has('count') && said.has('ride'))
}

/** Returns undefined if a message is a complete question by itself. */
export function followingOf(text: string, now: ParsedQuestion): Following | undefined {
  const said = ` ${plain(text.slice(0, 200))} `
  const parts = partsSaid(now)
  const isMore = [lasting, moreOfIt, whichOnes].some((way) => way.test(said.trim()))
  // "have I been back since?" is about the page
  if (nuancesIn(said).has('sinceThen') && nuancesIn(said).has('again')) return undefined
  if (includes(said, references) || isMore) return 'reference'
  if (parts.size === 1 && parts.has('asking') && asksForRides(now)) return 'there'
  if (asksWhenOrWhere(now)) return 'reference'
  if (saysThen(said) || whichCorner.test(said)) return 'possible'
  const hasThing = namesThing(now, parts)
  const isOpened = openings.some((opening) => said.startsWith(` ${opening} `))
  const saysWhich = parts.has('time') || parts.has('place') || parts.has('weather')
  if (hasThing && parts.has('asking')) return isOpened && !saysWhich ? 'there' : undefined
  // "what year is it" is a complete question, even though the coach can't answer it
  const complete: Topic[] = ['which', 'whichMonth']
  if (!isOpened && now.words.some(({ topics }) => topics.some((topic) => complete.includes(topic))))
    return undefined
  const meant = now.words.filter(({ topics }) => partsOf(topics).length > 0)
  const isOneWord = meant.length === 1
  // "how many?" says nothing by itself
  const isKnown = now.words.every(({ topics }) => topics.length > 0)
  if (isOneWord && isKnown && meant[0]!.topics.includes('count')) return 'reference'
  if (isOpened) return 'needed'
  if (hasThing) return isOneWord ? 'otherwise' : undefined
  // "when was it last changed?" needs the previous question to know what "it" is
  const needsThing = meant.some(({ topics }) => topics.some((topic) => ofThings.includes(topic)))
  const isOnlyWhen =
    parts.has('time') &&
    meant.every(({ topics }) => topics.some((topic) => whenLast.includes(topic)))
  return isOneWord || needsThing || isOnlyWhen || (parts.size > 0 && !parts.has('asking'))
    ? 'possible'
    : undefined
}

const shifts: Topic[] = ['last', 'next']
/** "When was the last one?" leaves out of what. */
const whenLast: Topic[] = ['when', 'last', 'first']
/** "And this one?" after a question about last season. */
const current = /^(this|dies\w*|ten|ta|tym|tej|est[ea])\b/
const spans: Topic[] = ['week', 'month', 'season']
const daysAhead: Topic[] = ['tomorrow', 'dayAfterTomorrow']

/**
 * Completes a message with the words of the previous question. A time, place or weather in the
 * message replaces the earlier one; a thing or question word only does so if it is listed in
 * `instead`.
 */
function continued(
  before: ParsedQuestion,
  now: ParsedQuestion,
  { instead, isReference }: { instead: Part[]; isReference: boolean },
): ParsedQuestion {
  const said = partsSaid(now)
  const own = new Set(now.words.flatMap(({ topics }) => topics))
  // "and what did Brno cost me this year?" after "and in the wet?" says itself what is counted
  const isWhole = (['asking', 'place', 'time'] as const).every((part) => said.has(part))
  // "and in the morning?" after a question about tomorrow means that of tomorrow
  const isPartOfDay =
    now.words.every(
      ({ topics }) => !partsOf(topics).includes('time') || topics.includes('dayPart'),
    ) && before.words.some(({ topics }) => topics.some((topic) => daysAhead.includes(topic)))
  const isReplaced = (part: Part) =>
    part === 'thing' || part === 'asking'
      ? instead.includes(part)
      : (said.has(part) && !(part === 'time' && isPartOfDay)) || (part === 'weather' && isWhole)
  // "and last?" after "how many laps this season?" means last season, but not "when was the last time?"
  const isShift =
    !own.has('when') &&
    now.words.every(
      ({ topics }) =>
        !partsOf(topics).includes('time') || topics.some((one) => shifts.includes(one)),
    )
  const isCurrent = !said.size && now.words.some(({ text }) => current.test(text))
  const isShifted = (topics: Topic[]) => isShift && topics.some((topic) => spans.includes(topic))
  const isOfThisSession = nuancesIn(textOf(before)).has('thisSession')
  const kept = before.words.filter(({ text, topics }) => {
    const parts = partsOf(topics)
    if (isOfThisSession && current.test(text)) return true
    const isSaidAgain = topics.some((topic) => occasions.includes(topic) && own.has(topic))
    // "and when was the last one?" after "how many this year?" means no last year
    if (own.has('when') && own.has('last') && topics.some((topic) => spans.includes(topic)))
      return false
    // "and altogether?" after "how many this year?"
    if (own.has('altogether') && parts.includes('time')) return false
    if (isCurrent && topics.some((topic) => shifts.includes(topic))) return false
    // "and on tires?" after "how much did I spend on parts?"
    if (!said.has('asking') && topics.includes('spent')) return true
    // "how many of those?" means the new ones, if new ones were asked about
    if (!parts.length) return isReference && (topics.length > 0 || nuancesIn(text).size > 0)
    return !isSaidAgain && (isShifted(topics) || !parts.every(isReplaced))
  })
  const { place, ...things } = before.named
  return {
    words: [...kept, ...now.words],
    named: { ...things, ...(said.has('place') ? {} : { place }), ...now.named },
    otherPlaces: said.has('place') ? now.otherPlaces : before.otherPlaces,
    dates: (said.has('time') && !isPartOfDay) || own.has('altogether') ? now.dates : before.dates,
  }
}

/** As in "and the year before that?". */
const earlier =
  /\b(before|b4|earlier|previous|prior|davor|zuvor|vorher|vorig\w*|vorherig\w*|anterior(es)?|antes|previo|poprzedni\w*|wczesniej\w*|przedtem|przed (tym|nim))\b/
/** "And in the morning?", asked about a morning session, means the other one of that morning. */
function otherHalf(before: ParsedQuestion, now: ParsedQuestion, category: AiCoachCategory) {
  const isHalf = ({ topics }: ParsedQuestion['words'][number]) => topics.includes('dayPart')
  const isOnly = now.words.every((word) => isHalf(word) || !partsOf(word.topics).length)
  if (category !== 'session' || !isOnly || !now.words.some(isHalf)) return undefined
  const other = { text: 'other ride', topics: ['filler' as const], languages: [] }
  const kept = before.words.filter((word) => !isHalf(word))
  return { ...before, words: [...kept, ...now.words, other] }
}

const isBefore = ({ words }: ParsedQuestion, text: string) =>
  earlier.test(plain(text)) &&
  words.every(
    ({ topics, text: word }) =>
      earlier.test(word) || partsOf(topics).every((part) => part === 'time'),
  )

const spanUnits = ['week', 'month', 'season'] as const
const months: Topic[] = monthNames
const isCount = (word: string) => /^\d\d?$/.test(word)

/**
 * "And the year before?" after a question about 2025 means 2024: the question stays as it was, only
 * its days lie earlier. Returns undefined if the message says more than that.
 */
function spanBefore(
  before: ParsedQuestion,
  now: ParsedQuestion,
  text: string,
): ParsedQuestion | undefined {
  // "and before that?" after "how many km since July?" asks for all before July
  if (isBefore(now, text) && before.words.some(({ topics }) => topics.includes('since')))
    return {
      ...before,
      words: before.words.filter(({ topics }) => !topics.includes('since')),
      dates: { ...before.dates, isBefore: true },
    }
  const isOnlyTime = now.words.every(
    ({ topics, text: word }) =>
      isCount(word) ||
      (partsOf(topics).every((part) => part === 'time') &&
        (topics.length > 0 || earlier.test(word))),
  )
  const unitIn = ({ words }: ParsedQuestion) =>
    spanUnits.find((unit) => words.some(({ topics }) => topics.includes(unit)))
  const isMonth = before.words.some(({ topics }) => topics.some((one) => months.includes(one)))
  const named = isMonth ? 'month' : unitIn(before)
  if (!named || !isOnlyTime || now.dates.year || !earlier.test(plain(text))) return undefined
  const unit = unitIn(now) ?? before.dates.before?.unit ?? named
  const { count } = before.dates.before ?? { count: 0 }
  const steps = now.dates.ago?.count ?? 1
  return { ...before, dates: { ...before.dates, before: { unit, count: count + steps } } }
}

/** After a question about laps, "what time?" asks for a lap time. */
const isAboutLaps = ({ words }: ParsedQuestion) =>
  words.some(({ topics }) => topics.some((topic) => ofLaps.includes(topic)))
const ofLaps: Topic[] = ['lap', 'km', 'fast', 'faster', 'time']

const dayLater =
  /^(and |und |a |y )?((what about )?(on )?the day after( that)?|(am |den )?tag (drauf|darauf|danach)|am nachsten tag|dzien pozniej|nastepnego dnia|al? dia siguiente|el dia siguiente)$/

/** "And the day after?" asks the same of a later day. */
const dayAfter = (before: ParsedQuestion, said: string): ParsedQuestion | undefined =>
  dayLater.test(said)
    ? { ...before, dates: { ...before.dates, daysLater: (before.dates.daysLater ?? 0) + 1 } }
    : undefined

/** "When is the next track day?" is about a day, and a question about its price means the same one. */
export const isAboutOccasion = ({ words }: ParsedQuestion) =>
  words.some(({ topics }) => topics.includes('next')) &&
  words.every(
    ({ topics }) =>
      !partsOf(topics).includes('thing') || topics.some((topic) => occasions.includes(topic)),
  )

/** "Last year" names days, and "the last oil change" none. */
const saysSpan = ({ words }: ParsedQuestion) =>
  words.some(({ topics }) => topics.some((topic) => spans.includes(topic)))

/**
 * Removes what applies to the earlier subject only: the "last" in "when was the last oil change?"
 * has nothing to do with a following question about the brakes.
 */
function withoutShifts(parsed: ParsedQuestion): ParsedQuestion {
  const { motorcycle: _, ...named } = parsed.named
  return {
    ...parsed,
    words:
      isAboutOccasion(parsed) || saysSpan(parsed)
        ? parsed.words
        : parsed.words.filter(({ topics }) => !topics.some((topic) => shifts.includes(topic))),
    named,
  }
}

/** "Quicker than in the first session" names another session, and "from the first visit to the last" no last one. */
function ofNoOther(parsed: ParsedQuestion): ParsedQuestion {
  const isSpan = nuancesIn(textOf(parsed)).has('firstToLast')
  const isOther = (topics: Topic[]) =>
    topics.includes('first') || (isSpan && topics.includes('last'))
  return { ...parsed, words: parsed.words.filter(({ topics }) => !isOther(topics)) }
}

/**
 * Returns the possible readings of a follow-up question, the most likely first. They differ in
 * whether its thing and question word replace the earlier ones or are added to them.
 */
function continuations(before: ParsedQuestion, now: ParsedQuestion, following: Following) {
  if (following === 'there') return [askedLast(withoutShifts(before), now)]
  const parts = partsSaid(now)
  const own: Part[] = [
    ...(parts.has('asking') ? ['asking' as const] : []),
    ...(namesThing(now, parts) ? ['thing' as const] : []),
  ]
  const ways = own.length > 1 ? [own, ...own.map((part) => [part]), []] : [own, []]
  return (following === 'reference' ? ways.toReversed() : ways).map((instead) =>
    continued(before, now, { instead, isReference: following === 'reference' }),
  )
}

/**
 * Longer texts are not parsed: a question is only understood if every word is known, which never
 * happens in a text of this length.
 */
export const longestUnderstood = 400

/**
 * Whether a message consists of filler words only, like "thanks". A follow-up question refers to
 * the message before that.
 */
const saysNothing = ({ words }: ParsedQuestion) =>
  words.every(({ topics }) => topics.length > 0 && !partsOf(topics).length)

/** "When am I out next?" asks about today, not for the next event. */
const isOfSession = (parsed: ParsedQuestion) =>
  nuancesIn(textOf(parsed)).has('outAgain') &&
  !parsed.words.some(({ topics }) => topics.includes('event'))

const withoutNext = (parsed: ParsedQuestion): ParsedQuestion => ({
  ...parsed,
  words: parsed.words.filter(({ topics }) => !topics.includes('nextOne')),
})

/**
 * Adds "the next one" to a question if the rider asked about the next event before, and has named no
 * other time since: "how much is it?" then means the same event.
 */
export function stillNext(before: ParsedQuestion[], now: ParsedQuestion): ParsedQuestion {
  const last = [...before, now].findLast((one) => partsSaid(one).has('time'))
  const says = (topic: Topic) => !!last?.words.some(({ topics }) => topics.includes(topic))
  const isNext = says('nextOne') && !says('today') && !!last && !isOfSession(last)
  const next = { text: '', topics: ['nextOne' as const], languages: [] }
  return isNext ? { ...now, words: [...now.words, next] } : now
}

const namedThings: Topic[] = ['bike', 'setup', 'tire']

/** "And on the R6?" asks the same as the question before it, of another record. */
function ofNamed(before: ParsedQuestion, { words, named }: ParsedQuestion) {
  const { motorcycle, setup, tire } = named
  const isOnly = words.every(
    ({ text, topics }) =>
      !partsOf(topics).length || (!text && topics.some((topic) => namedThings.includes(topic))),
  )
  return isOnly && (motorcycle ?? setup ?? tire)
    ? { ...before, named: { ...before.named, ...named } }
    : undefined
}

/** "And in the wet?" asks the same as the question before it. */
const isCircumstance = (part: Part) => part !== 'thing' && part !== 'asking'

const onlyRestricts = ({ words }: ParsedQuestion) =>
  words.some(({ topics }) => partsOf(topics).length > 0) &&
  words.every(({ topics }) => topics.length > 0 && partsOf(topics).every(isCircumstance))

/** "And will it be cold?" asks for the weather by itself. */
const asksHeatAhead = (now: ParsedQuestion) =>
  partsSaid(now).has('heat') && nuancesIn(textOf(now)).has('ahead')

export type Completed = {
  /** The possible readings of the message, the most likely first. */
  readings: [ParsedQuestion, ...ParsedQuestion[]]
  /** The question that it follows, with all that this one took from others. */
  subject?: ParsedQuestion
  following?: Following
  /** The message asks the same as the question before it, of another day or place. */
  isSame?: boolean
  /** The message asks for a time or the like of what the question before it was about. */
  isMore?: boolean
  /** The message by itself, about the same days and the same place. */
  own?: ParsedQuestion
}

export type Reading = {
  known: Names
  read: (text: string) => ParsedQuestion
  category: AiCoachCategory
  present: Present
}

const ofOtherRide: Topic[] = ['first', 'today', 'dayPart']

/** "Better than the first one today?", "and how far off my best?": the second is about no first one. */
function withoutOtherRide(before: ParsedQuestion, category: AiCoachCategory): ParsedQuestion {
  const isCompared = category === 'session' && !!comparedRidesIn(textOf(before))?.before
  const isOther = ({ text, topics }: ParsedQuestion['words'][number]) =>
    isOrdinal(text) || topics.some((topic) => ofOtherRide.includes(topic))
  return isCompared ? { ...before, words: before.words.filter((word) => !isOther(word)) } : before
}

/** A message with the words that it leaves out and takes from earlier ones. */
export function completed(reading: Reading, text: string, before: string[]): Completed {
  const { known, read, category, present } = reading
  const now = read(text)
  const last = before.findLastIndex((said) => !saysNothing(read(said.slice(0, longestUnderstood))))
  const said = plain(text.slice(0, 200)).trim()
  const following = last < 0 ? undefined : dayLater.test(said) ? 'needed' : followingOf(text, now)
  if (!following) return { readings: [now] }
  const [asked] = completed(reading, before[last]!, before.slice(0, last)).readings
  const whole = isOfSession(asked) ? withoutNext(asked) : asked
  // "was it wet?", "and my best lap?"
  const isOfThing = namesThing(now, partsSaid(now))
  const ofThis = isOfThing || saysThis(said) ? ofOwnRecord(category, whole) : whole
  // "by how much?" still compares the same two
  const ofOne = following === 'reference' ? ofThis : withoutOtherRide(ofThis, category)
  const subject = isOfThing ? withoutSkyAsked(ofOne) : ofOne
  const other = otherOne(known, { before: subject, now, present, category })
  const same = other
    ? { ...subject, named: { ...subject.named, ...other } }
    : (ofNamed(subject, now) ??
      otherHalf(subject, now, category) ??
      dayAfter(subject, said) ??
      spanBefore(subject, now, text))
  const [first = now, ...others] = continuations(subject, now, following)
  return {
    readings: same ? [same] : [first, ...others],
    subject,
    following,
    own: askedLast(withoutShifts(ofNoOther(subject)), now),
    isSame:
      !!same ||
      (onlyRestricts(now) && !asksHeatAhead(now)) ||
      (following === 'reference' && asksWhenOrWhere(now)),
    isMore: moreOfIt.test(said) && !isAboutLaps(subject),
  }
}

/** How a message follows the question before it. */

import { plain } from '../../lib/plainText'
import { asksHowTodayGoes } from './askingHow'
import { type ParsedQuestion, topicsOf } from './parsedQuestion'
import { nuancesIn, type Part, partsOf, type Topic } from './topics'

export const partsSaid = ({ words }: ParsedQuestion) =>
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

/** "Um wie viel Uhr" asks for the clock, "um wie viel" for a difference. */
const atWhatHour = /\bum wie ?viel uhr\b/

const whichOnes = /^(and |und |a |i |y )?(which ones|which events|ktore|welche|cuales)$/

/** As in "how long will it take me?" after a question about Saturday's training. */
const lasting =
  /\b(will|does|would) (it|that|this) take( me)?$|\b(mins|minutes) (is|are) (it|that|this|they)$|\b(to (mi )?|mi to )(zajmie|potrwa|zejdzie)$|\b(dauert|geht) (das|es)( ganze)?$|\bbrauch\w* ich (da|dafur|dazu)$|\b(voy a tardar|tardo|tardare|me (va a )?lleva\w*( eso)?)$/

/** "What time?", "until when?" and "which is the most urgent?" ask for more of what the question before them was about. */
export const moreOfIt = new RegExp(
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
export const occasions: Topic[] = ['track', 'day', 'session', 'event', 'bike', 'setup', 'tire']

/** Words that need a subject: "when was it replaced?" is a follow-up question. */
const ofThings: Topic[] = ['change', 'replace', 'due', 'check']

/** Whether a message names the thing that it asks about. */
export function namesThing({ words }: ParsedQuestion, parts: ReadonlySet<Part>) {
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
export type Following = 'reference' | 'needed' | 'possible' | 'otherwise' | 'there'

/** "And when was it?" and "where is it?" ask for more of what the previous answer told. */
export const asksWhenOrWhere = ({ words }: ParsedQuestion) => {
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
  if (asksHowTodayGoes(said)) return undefined
  if (includes(said.replace(atWhatHour, 'wann'), references) || isMore) return 'reference'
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

/** "When was the last one?" leaves out of what. */
const whenLast: Topic[] = ['when', 'last', 'first']

/** "Was that my first run that day?": yes or no, and which of how many it was. */

import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import { anyOf } from '../questions/askingHow'
import type { Talk } from '../talk'
import { comparisonTexts } from './comparisonTexts'
import { whenRidden } from './partOfDay'
import { isWholeDay } from './rides'

/**
 * Recognises a question whether a ride was the first, second, third or last of its day, and
 * answers yes or no with its real place. Patterns for four languages have to agree on three
 * things: a named place, an "is it" phrase and a mention of the day. The ride in question is then
 * looked up, and the rides of its day are put in order of time to count its position. Anything
 * that doesn't fit gives undefined instead of an answer.
 */
const place: Texts = {
  en: '{answer}{where} was ride {number} of {count} that day.',
  pl: '{answer}{where}: jazda {number} z {count} tego dnia.',
  de: '{answer}{where} war Fahrt {number} von {count} an dem Tag.',
  es: '{answer}{where} fue la salida {number} de {count} ese día.',
}

const rides =
  '(run|session|stint|outing|turn|go|ride|turns?|fahrt|ausfahrt|lauf|wyjazd\\w*|sesj\\w+|jazd\\w+|przejazd\\w*|tanda|salida|sesion|manga|rodada)'
const thatDay = anyOf([
  'that day|of the day|today|this morning',
  '(dem|diesem|den|am|an) tag|des tages|heute?',
  '(tego|tamtego|w ten) dni\\w*|dnia|dzis\\w*',
  '(ese|aquel|del|este) dia|hoy|esta manana',
])
/** The ways to name a place in the day; the last one counts from its end. */
const places: [number, string][] = [
  [1, 'first|1st|erste[rns]?|pierwsz\\w+|primera?'],
  [2, 'second|2nd|zweite[rns]?|drug\\w+|segunda'],
  [3, 'third|3rd|dritte[rns]?|trzeci\\w*|tercera'],
  [-1, 'last|final|letzte[rns]?|ostatni\\w*|ultima'],
]
const isIt = anyOf([
  '(was|is|were) (that|this|it)|this was|that was',
  '(war|ist|is) (das|des|es|dies\\w*)|wars|das war',
  '(czy )?(to )?(byl[aoy]?|jest)( to)?|czy to',
  'fue|era|es',
])
const asked = places.map(
  ([at, names]) =>
    [at, new RegExp(`\\b(my|the|mein\\w*|der|die|moj\\w*|mi|la) (${names}) ${rides}\\b`)] as const,
)
/**
 * Polish can put the possessive after the number, as in "pierwszy moj wyjazd", or leave it out,
 * which the patterns above don't cover because they demand a word in front.
 */
const inPolish = places.map(
  ([at, names]) =>
    [at, new RegExp(`\\b(${names}) (moj\\w* )?(wyjazd|sesja|jazda|przejazd)\\b`)] as const,
)
/** "How was my first run that day?" asks for more than its place. */
const asksMore =
  /\b(how|what|which|when|why|best|quick\w*|fast\w*|wie|was|wann|warum|schnell\w*|beste\w*|jak|jaki\w*|kiedy|ile|najlep\w+|najszyb\w+|como|que|cual|cuando|cuanto|mejor|rapida)\b/

export function placeOfRide({ records, formatter, category, question }: Talk) {
  const text = plain(question.text)
  const [at] = [...asked, ...inPolish].find(([, words]) => words.test(text)) ?? []
  // German "was" means "what" and is among the words that ask for more. The English "was" that
  // opens "was that my first run that day" is therefore cut off before that test.
  const rest = text.replace(/^was (?=(that|this|it)\b)/, '')
  if (category !== 'session' || !at || !isIt.test(text) || !thatDay.test(text)) return undefined
  const own = records.rides().find(({ id }) => id === question.id)
  if (asksMore.test(rest) || !own || isWholeDay(own)) return undefined
  // Rides that stand for a whole day have no place in the order and are left out, of the count
  // too.
  const ofDay = records
    .rides()
    .filter((ride) => ride.day === own.day && !isWholeDay(ride))
    .toSorted((one, other) => one.date.localeCompare(other.date))
  // indexOf and the comparison below go by identity, so both calls of rides() must yield the same
  // objects.
  const number = ofDay.indexOf(own) + 1
  // Places count from 1 and at() from 0, while -1 is passed on as it is. For the third of three
  // rides, "last" gives at(-1) and yes; "second" gives at(1) and no, still with "ride 3 of 3".
  const isSo = ofDay.at(at < 0 ? at : at - 1) === own
  const { say } = formatter
  const where = `${own.track.name}, ${whenRidden(records, own, formatter)}`
  const answer = say(isSo ? comparisonTexts.yes : comparisonTexts.no)
  return () => ({
    head: say(place, { answer, where, number, count: ofDay.length }),
    isOfAll: true as const,
  })
}

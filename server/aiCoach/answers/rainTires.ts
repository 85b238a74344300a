/** "Which of my tires are wets?" names all of them, whatever tire's page is open. */

import { isRainTire } from '../../tires/isRainTire'
import type { Texts } from '../../lib/language'
import { anyOf } from '../questions/askingHow'
import { namesOnly } from '../questions/namesOnly'
import type { Scope } from '../questions/scope'
import { beside, type Topic } from '../questions/topics'
import type { FigureAnswering } from './figureAnswers'
import { garageTexts } from './garageTexts'
import { tireRows, wheelIn } from './ownedTires'
import { tireName } from './tireRecords'

/**
 * Answers which rain tires the rider owns, on whatever page the question is asked. asksRainTires
 * first decides from the topics and the wording whether a question is of this kind; rainTires then
 * reads the tires, leaves out the archived ones and splits the rest by status. Tires to ride are
 * named first and retired ones in a sentence of their own, so that nobody takes a retired tire for
 * a usable one. A wheel named in the question narrows the list.
 */
const texts = {
  yours: {
    en: 'Your rain tires: {tires}.',
    pl: 'Twoje opony deszczowe: {tires}.',
    de: 'Deine Regenreifen: {tires}.',
    es: 'Tus neumáticos de lluvia: {tires}.',
  },
  retired: {
    en: 'Rain tires that are retired, not to be ridden: {tires}.',
    pl: 'Odstawione opony deszczowe, nie do jazdy: {tires}.',
    de: 'Ausgemusterte Regenreifen, nicht mehr fahren: {tires}.',
    es: 'Neumáticos de lluvia retirados, no ruedes con ellos: {tires}.',
  },
} satisfies Record<string, Texts>

/**
 * Patterns for rain tires by language, each in parentheses so that it can be put into the longer
 * ones of `asked`. They are spelled without accents ("fur", "neumaticos"), so they only fit text
 * whose accents were removed.
 */
const wets = {
  en: '(wets|rains|(rain|wet)( weather)? (tires?|tyres?|ones?|rubber|set))',
  de: '(regen(reifen|pneus?|gummis?|schlappen|satz|walzen)|wets|(reifen|gummis?) fur(s|n)? (den )?(regen|nasse?))',
  pl: '(deszczow\\w+|(opon\\w*|gum\\w*|cos) na (deszcz|mokre?))',
  es: '((neumaticos|gomas|ruedas|cubiertas|alg[ou]n\\w*|las|los) (de|para) (la |el )?(lluvia|agua|mojado)|lluvias|mixtos de agua)',
}
const asked = anyOf([
  `(have|ve|had|own) (?!to )(\\w+ ){0,4}${wets.en}|(got|any|own|is there|are there) (\\w+ ){0,2}${wets.en}`,
  `(which|what|whats) (\\w+ ){0,5}(are|is|s|re) (\\w+ ){0,2}(${wets.en}|for (the )?(rain|wet))`,
  `(which|what) (are|is) (\\w+ ){0,2}${wets.en}`,
  `(hab|habe|hatte|hob|han|besitze?|gibts|gibt|liegen) (\\w+ ){0,5}${wets.de}`,
  `welche[rs]? (\\w+ ){0,5}(${wets.de}|fur(s|n)? (den )?(regen|nasse?))`,
  `(mam|mamy|mial[ea]m|posiadam|sa|jest) (\\w+ ){0,5}${wets.pl}`,
  `(ktor\\w+|jakie) (\\w+ ){0,5}(${wets.pl}|na (deszcz|mokre?))`,
  `(tengo|tenia|tuve|he tenido|hay|llevo|me quedan?) (\\w+ ){0,3}${wets.es}`,
  `(cual(es)?|que|q) (\\w+ ){0,5}(${wets.es}|(de|para) (la |el )?(lluvia|agua|mojado))`,
])
const ofOwning = beside(
  'tire tires front rear frontTire rearTire rainTire rainKind wet weather own stock pack use bothEnds',
)

/**
 * One of these topics is enough to turn a question away, even where the wording fits, because a
 * list of names doesn't tell when, why or how many.
 */
const ofMore: Topic[] = [
  ...(['count', 'howMuch', 'when', 'where', 'why', 'most', 'last', 'fresh', 'replace'] as const),
]
/** "Have I got the wets on?" asks what is on the motorcycle. */
const areOn =
  /\b(on|fitted|mounted|drauf|montiert|aufgezogen|zalozon\w+|puest[oa]s?|montad[oa]s?)( (now|right now|jetzt|gerade|teraz|ahora))?$/

/** "Do I have any wets?", but not "what pressure in my wets?" */
export const asksRainTires = ({ said }: Pick<Scope, 'said'>, text: string) =>
  asked.test(text) &&
  !areOn.test(text.trim()) &&
  namesOnly(said, ofOwning) &&
  !ofMore.some((topic) => said.has(topic))

export const rainTires: FigureAnswering = (records, formatter, { said }) => {
  const { say, list } = formatter
  // Without access to the tires the answer ends here, before any of them is read.
  if (!records.sees('tires')) return { head: say(garageTexts.closed) }
  const wheel = wheelIn(said)
  // Without a wheel in the question, tires of every orientation stay. Those without an orientation
  // sort as an empty text and so come first, then Front, Rear and Universal; both lists below keep
  // that order.
  const all = records
    .tires()
    .filter((tire) => !tire.isArchived && isRainTire(tire))
    .filter(({ orientation }) => !wheel || orientation === wheel)
    .toSorted((one, other) => (one.orientation ?? '').localeCompare(other.orientation ?? ''))
  const retired = all.filter(({ status }) => status === 'Retired')
  const ridable = all.filter(({ status }) => status !== 'Retired')
  const wheels = { Front: garageTexts.front, Rear: garageTexts.rear, Universal: garageTexts.either }
  // A tire without an orientation is told by its name alone, as the empty part is dropped before
  // joining.
  const named = ridable.map((tire) =>
    [tire.orientation && say(wheels[tire.orientation]), tireName(tire)].filter(Boolean).join(' '),
  )
  const kind = [say(garageTexts.rain), wheel && say(wheels[wheel])].filter(Boolean).join(', ')
  // Three cases: with ridable tires they are listed; with none at all the answer says so; with
  // only retired ones this stays false and the head consists of the sentence about those.
  const own = ridable.length
    ? say(texts.yours, { tires: list(named) })
    : !retired.length && say(garageTexts.noneOf, { kind })
  const gone = retired.length > 0 && say(texts.retired, { tires: list(retired.map(tireName)) })
  // The rows show retired tires too, so the table can be longer than the first sentence.
  return {
    head: [own, gone].filter(Boolean).join(' '),
    rows: all.length ? tireRows(all, formatter) : [],
    isOfAll: true,
  }
}

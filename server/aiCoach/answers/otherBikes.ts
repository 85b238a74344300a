/** Motorcycles that aren't the rider's: "how many hp does Agata's Ducati have?" */

import { plain } from '../../lib/plainText'
import { machines } from '../../specs/machines'
import type { Texts } from '../../lib/language'
import type { Answer } from '../answer'
import type { Guess } from '../questions/intentClassifier'
import { extractNames, type Names } from '../questions/namedRecords'
import { clausesOf } from '../questions/parsedQuestion'
import { knows, nuancesIn, topicsIn } from '../questions/topics'
import type { Talk } from '../talk'

const notYours: Texts = {
  en: 'This motorcycle is not in your records: they only know your own.',
  pl: 'Tego motocykla nie ma w Twoich zapisach: są w nich tylko Twoje.',
  de: 'Dieses Motorrad steht nicht in deinen Aufzeichnungen: Sie kennen nur deine eigenen.',
  es: 'Esta moto no está en tus registros: solo conocen las tuyas.',
}

const makes = new Set(Object.keys(machines).map((name) => plain(name).split(' ')[0]!))

/** What is asked of a motorcycle itself, and not of riding it. */
const ofBikes =
  'odometer bike_specs oil_due oil_last oil_kind work_last part_last work_due part_lasted work_by since_work spent_parts'.split(
    ' ',
  )

/** "La moto de calle" and "die R6 von privat" are no person's. */
const noPerson =
  /^(calle|pista|carreras?|circuito|serie|fabrica|origen|casa|segunda|ocasion|repuesto|agua|campo|privat|werk|haus|hand|haendler|handler|neu|aussen|innen|unten|oben)$/

/** In Polish, "ile waży R6 Agaty" names a person, "ile R6 waży" a verb. */
const verbBefore = /^(ma|mial[ao]?|wazy|pali|kosztowal[ao]?|jest|w)$/

/** Whether a word can only be somebody's name. */
const isStranger = (known: Names, word = '') =>
  word.length > 2 &&
  !/\d/.test(word) &&
  !knows(word) &&
  !nuancesIn(word).size &&
  !noPerson.test(word) &&
  !makes.has(word) &&
  !known.mechanics.has(word) &&
  ![...known.things, ...known.places].some(({ words }) => words.includes(word))

/** "Agata's R6", "Agatas R6", "die R6 von Agata", "R6 Agaty", "la R6 de Agata" */
function isOfStranger(known: Names, said: string[]) {
  const isBike = (word = '') =>
    makes.has(word) ||
    topicsIn(word).has('bike') ||
    known.things.some(({ kind, words }) => kind === 'motorcycle' && words.includes(word))
  return said.some((word, at) => {
    if (!isBike(word)) return false
    const [before, after, later] = [said[at - 1], said[at + 1], said[at + 2]]
    if (before === 's') return isStranger(known, said[at - 2])
    if (after === 'von' || after === 'de') return isStranger(known, later)
    return verbBefore.test(before ?? '') && /[iy]$/.test(after ?? '') && isStranger(known, after)
  })
}

/** Whether a text is about a motorcycle that isn't the rider's. */
export function namesOtherBike(known: Names, text: string) {
  const said = plain(text).split(' ')
  const isOwn = (make: string) =>
    known.garage.motorcycle.some(({ bikeMake }) => plain(bikeMake).split(' ')[0] === make)
  const isNamed = !!extractNames(known, text).named.motorcycle
  const namesOther = !isNamed && said.some((one) => makes.has(one) && !isOwn(one))
  return known.isOwn && (namesOther || isOfStranger(known, said))
}

/** Nothing if a question is about a motorcycle of the rider's own. */
export function otherBike(
  { known, question, formatter }: Talk,
  guesses: Guess[],
): Answer | undefined {
  // "how many hp does Agata's Ducati have?" sounds like a question about Agata, too
  const likeliest = guesses.find(({ label }) => label !== 'other_rider')
  return ofBikes.includes(likeliest?.label ?? '') &&
    namesOtherBike(known, clausesOf(question.text).at(-1) ?? '')
    ? { head: formatter.say(notYours), isGeneral: true }
    : undefined
}

/** Spells out which part a question means that doesn't name it: "and the brake one?", "have I got another set?" */

import { plain } from '../../lib/plainText'
import { asksWear } from '../answers/fittedParts'
import { partKindsIn } from '../answers/partAnswers'
import { anyOf } from './askingHow'
import { type ParsedQuestion, textOf } from './parsedQuestion'
import { read, type Topic, topicsIn } from './topics'

const lead =
  '^(?:(?:and|what about|und|was ist mit|a|i|y|e) )*(?:(?:the|a|an|die|der|den|el|la|de|del|do) )*'
const onlyOf = (words: string) => new RegExp(`${lead}(?:${words})(?: (?:one|ones|side))?$`)

/** Parts of which a motorcycle has two kinds, by the word that tells them apart. */
const pairs = [
  {
    of: ['lever', 'brakeLever', 'clutchLever'],
    said: onlyOf('brakes?|bremse|hamulca|hamulec|hamulcowa|freno'),
    part: 'brake lever',
  },
  {
    of: ['lever', 'brakeLever', 'clutchLever'],
    said: onlyOf('clutch|kupplung|sprzegla|sprzeglo|embrague'),
    part: 'clutch lever',
  },
  {
    of: ['filter', 'oilFilter', 'airFilter'],
    said: onlyOf('oil|ol|oleju|olejowy|aceite'),
    part: 'oil filter',
  },
  {
    of: ['filter', 'oilFilter', 'airFilter'],
    said: onlyOf('air|luft|powietrza|aire'),
    part: 'air filter',
  },
]

const ofTires: Topic[] = ['tire', 'tires', 'frontTire', 'rearTire', 'lap']

/** "When was the chain put on?", "will it last?" */
const asksIfItLasts = (text: string) =>
  asksWear(text) && !partKindsIn(text).length && !ofTires.some((topic) => topicsIn(text).has(topic))

export function spellPartAsked(text: string, before: ParsedQuestion | undefined) {
  const kinds = before ? partKindsIn(textOf(before)) : []
  const part = before?.words.find((word) => partKindsIn(word.text).length > 0)
  if (part && asksIfItLasts(text)) return `${part.text} ${text}`
  const said = plain(text)
  // "any oil filters?", "and oil?" asks for the oil itself
  const isTold = (name: string) => partKindsIn(name).some((kind) => kinds.includes(kind))
  const other = pairs.find(
    (one) =>
      one.said.test(said) && kinds.some((kind) => one.of.includes(kind)) && !isTold(one.part),
  )
  return other ? `and ${other.part}` : text
}

/** Ways to ask for a spare part without its name, each with a way to which the name can be added. */
const spares: [RegExp, string][] = [
  [
    /\b(?:(?:have|do) i )?(?:have |got )?(?:another (?:set|pair|one)|(?:any|a) spares?|a? ?spare set|a new one|(?<=need )the next one|(?<=got |have )one(?=\W*$| (?:in|on|at|left|somewhere)))(?! (?:of|for)\b)/i,
    'have i got spare',
  ],
  [/\bis there (?:a spare )?one\b/i, 'have i got spare'],
  [
    /(?<!\p{L})(?:hab(?:e)? ich |gibts )?(?:noch )?(?:(?:ein|einen|nen|n) satz|ein(?:en)? ersatz|(?<=noch )(?:welche|eine[nrs]?)|(?:a|eine?n?) neue[nrs]?)(?!\p{L})/iu,
    'hab ich ersatz',
  ],
  [
    /(?<!\p{L})(?:mam )?(?:(?:drugi|jeszcze jeden|zapasowy) komplet|jeszcze (?:jaki[eś]|jakie[sś]|jak[aą][sś])|(?<=mam )now[ya])(?!\p{L})/iu,
    'mam zapas',
  ],
  [
    /(?<!\p{L})(?:tengo |quedan? )?(?:otro (?:juego|par)|(?<=tengo |quedan? )(?:algun[oa]s?|otr[oa]s?|un[oa]? nuev[oa])|de (?:repuesto|recambio))(?!\p{L})/iu,
    'tengo repuesto',
  ],
]

/** "When do I need a new one?" asks for no spare part. */
const whenNeeded = anyOf([
  'when( (?!and\\b)\\w+){0,5}$',
  'wann( (?!und\\b)\\w+){0,5}$',
  'kiedy( (?![ia]\\b)\\w+){0,5}$',
  'cuando( (?!y\\b)\\w+){0,5}$',
])
const anyNew = /^(?:an? new|the next) one$/i

/** "When did I change the pads, and have I got another set?" means one of pads. */
export function spellOtherSet(text: string) {
  for (const [way, known] of spares) {
    const found = way.exec(text)
    if (!found) continue
    const [before, after] = [text.slice(0, found.index), text.slice(found.index + found[0].length)]
    const part = read(before).find((word) => partKindsIn(word.text).length > 0)
    if (!part || partKindsIn(after).length) continue
    return whenNeeded.test(plain(before).trim())
      ? `${before}${found[0].replace(anyNew, 'a new')} ${part.text}${after}`
      : `${before}${known} ${part.text}${after}`
  }
  return text
}

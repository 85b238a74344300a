/** "How much air was in the tires?" asks for their pressure, not for the weather. */

import { plain } from '../../lib/plainText'
import { anyOf } from './askingHow'

const tires =
  '(tires?|tyres?|reifen|vorderreifen|hinterreifen|pneus?|schlappen|opon\\w*|gum(ach|ie|y)|kolach|kole|neumaticos?|gomas?|ruedas?|cubiertas?)'
const air = '(air|luft|powietrz[ae]|aire)'

const inThem =
  '(in|im|inside|w|we|en|de|of) ((the|my|both|den|dem|der|mein\\w*|beiden|moich|obu|las?|los|el|mis?|front|rear|vorder\\w*|hinter\\w*|przedni\\w*|tyln\\w*) ){0,2}'

const isInTires = anyOf([
  `${air} (\\w+ ){0,3}${inThem}${tires}`,
  `${inThem}${tires} (\\w+ ){0,4}${air}`,
  'how much air|wie ?viel luft|ile (?!stopni)(\\w+ ){0,3}powietrza|cuanto aire',
])

const pressureFor = { air: 'pressure', luft: 'Druck', aire: 'presión' }

/** "Warm air, which tires?" does mean the weather. */
const isOfWeather = anyOf([
  `(temp\\w*|degrees?|grad|stopni\\w*|grados|cold|warm|hot|kalte?r?|warmer?|heisser?|zimn\\w+|ciepl\\w+|gorac\\w+) (of the |der |de la |del )?${air}`,
  `${air} (temp\\w*|fri[oa]|caliente|zimn\\w+|ciepl\\w+)`,
])

/** Writes the air in the tires as their pressure, which the vocabulary and the examples know. */
export function spellPressure(text: string) {
  const said = plain(text)
  if (!isInTires.test(said) || isOfWeather.test(said)) return text
  return text
    .replace(/\b(air|luft|aire)\b/gi, (word) => pressureFor[word.toLowerCase() as 'air']) // the words of the pattern
    .replace(/\bpowietrz(?=[ae]\b)/gi, 'ciśnieni')
}

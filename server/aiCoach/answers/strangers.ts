/** People who are in none of the rider's records: "what's the name of the marshal's wife?" */

import type { Texts } from '../../lib/language'
import type { FigureAnswering } from './figureAnswers'

const text: Texts = {
  en: 'The name of this person is not recorded.',
  pl: 'Imię tej osoby nie jest zapisane.',
  de: 'Der Name dieser Person ist nicht eingetragen.',
  es: 'El nombre de esta persona no está anotado.',
}

const asksName =
  /\b(names?|called|heiss(t|en)|name[ns]?|imie|imiona|nazywa(ja)?|nombres?|llaman?)\b/
const relative =
  /\b(wife|husband|daughter|son|sister|brother|mother|father|girlfriend|boyfriend|frau|tochter|sohn|schwester|bruder|mutter|vater|freundin|zon[aeyi]|maz|meza|cork[aie]|syna?|siostr[ay]|brata?|matk[ai]|ojca|dziewczyn[ay]|mujer|esposa|marido|hij[oa]|herman[oa]|madre|padre|novi[oa])\b/
/** "The guy who sells the sausages" */
const seller = /\b(sells|selling|sprzedaj\w*|verkauft|vende)\b/
/** "What's the name of my wife's bike?" */
const ofThing =
  /\b(\w*bike|motorcycle|moto\w*|maschine|maszyn\w*|setup\w*|tires?|tyres?|reifen|opon\w*|track|strecke|circuito|corner|kurve|zakret\w*|curva)\b/

/** Whether a question asks for the name of somebody's relative, or of somebody who sells things. */
export const asksStranger = (said: string) =>
  asksName.test(said) && (relative.test(said) || seller.test(said)) && !ofThing.test(said)

export const strangers: FigureAnswering = (_, { say }) => ({ head: say(text) })

/** People who are in none of the rider's records: "what's the name of the marshal's wife?" */

import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import type { FigureAnswering } from './figureAnswers'

const text: Texts = {
  en: 'The name of this person is not recorded.',
  pl: 'Imię tej osoby nie jest zapisane.',
  de: 'Der Name dieser Person ist nicht eingetragen.',
  es: 'El nombre de esta persona no está anotado.',
}

const asksName =
  /\b(names?|called|heiss(t|en)|hoass?(t|en|n)|name[ns]?|imie|imiona|nazywa(ja)?|nombres?|llaman?)\b/
const relative =
  /\b(wife|husband|daughter|son|sister|brother|mother|father|girlfriend|boyfriend|frau|tochter|sohn|schwester|bruder|mutter|vater|freundin|zon[aeyi]|maz|meza|cork[aie]|syna?|siostr[ay]|brata?|matk[ai]|ojca|dziewczyn[ay]|mujer|esposa|marido|hij[oa]|herman[oa]|madre|padre|novi[oa])\b/
/** "The guy who sells the sausages" */
const seller = /\b(sells|selling|sprzedaj\w*|verkauft|vende)\b/
/** People at a track whom the rider's records don't know, unless he wrote something about them. */
const trade = new RegExp(
  [
    'wait(er|ress)|cook|chef|bar(man|maid|tender|ista)|doctor|medic|paramedic|nurse|photographer|cameraman|marshal|commentator|cleaner|receptionist',
    'kellner(in)?|koch|kochin|wirt(in)?|arzt|arztin|doktor|sanitater(in)?|sani|fotograf(in)?|streckenposten|streckensprecher(in)?|putzfrau|bedienung',
    'kelner(ka|ki|em|a)?|kucharz(a|em)?|kucharka|barman(ka)?|lekarz(a|em)?|lekarka|doktor(a|em)?|ratownik(a|iem)?|medyk|fotograf(a|em)?|fotografka|wirazow(y|ego)|komentator(a)?|sprzatacz\\w*',
    'camarer[oa]|cociner[oa]|medic[oa]|doctora?|enfermer[oa]|fotograf[oa]|comisari[oa]|comentarista|limpiador[ae]?',
  ]
    .map((way) => `\\b(${way})\\b`)
    .join('|'),
)
/** "What is the medic called?", but not "was the medic called?" */
const asksWhich =
  /\b(what|whats|who|whos|names?|wie|wia|wer|jak|kto|imie|como|quien|nombres?)\b(?! time)/
/** Where somebody works says nothing about whom the question is about. */
const atTrack =
  /\b(at|by|near|beside|next to|on|in|of|from|neben|bei|an|vom|von|in|auf|przy|na|obok|z|en|del?|junto al?)( (the|der|dem|da|de|el|la|this|dieser|tym))? (race ?track|track|strecke|streckn|rennstrecke|torze|toru|tor|circuito|pista|corner|kurve|zakrecie|curva)\b/g
/** "What's the name of my wife's bike?" */
const ofThing =
  /\b(\w*bike|motorcycle|moto\w*|maschine|maszyn\w*|setup\w*|tires?|tyres?|reifen|opon\w*|track|strecke|circuito|corner|kurve|zakret\w*|curva)\b/

/** Whether a question asks for the name of somebody's relative, of somebody who sells things, or of somebody by his trade. */
export const asksStranger = (said: string, noted = '') =>
  asksName.test(said) &&
  (((relative.test(said) || seller.test(said)) && !ofThing.test(said)) ||
    (trade.test(said) &&
      asksWhich.test(said) &&
      !trade.test(plain(noted)) &&
      !ofThing.test(said.replace(atTrack, ''))))

export const strangers: FigureAnswering = (_, { say }) => ({ head: say(text) })

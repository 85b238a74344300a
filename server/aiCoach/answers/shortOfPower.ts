/** "On the climb I run out of engine: a gear lower, or other sprockets?": the gear costs nothing, so it comes first. */

import type { Setup } from '@/contract/setups'
import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import type { Answer } from '../answer'
import type { Formatter } from '../formatter'
import { anyOf } from '../questions/askingHow'
import { ofGearing, sprocketsFor } from './gearingAdvice'

/**
 * Advises a rider whose engine pulls too weakly, above all on a climb. isShortOfPower decides from
 * the wording whether a message is about that, by combining the three patterns with the check for
 * gearing. lowerGearFirst then builds the answer: the lower gear as its head, what sprocketsFor
 * says about the teeth as facts, and the hint about the engine last.
 */
const lowerGear: Texts = {
  en: 'A lower gear first, and shift before the engine bogs down. If it still doesn’t pull there in the lower gear, or you are always between two gears, fit one or two teeth more at the rear.',
  pl: 'Najpierw niższy bieg, i redukuj, zanim silnik osłabnie. Jeśli na niższym biegu nadal tam nie ciągnie albo zawsze brakuje czegoś między dwoma biegami, załóż jeden lub dwa zęby więcej z tyłu.',
  de: 'Zuerst ein Gang niedriger, und schalte, bevor die Drehzahl einbricht. Zieht es dort auch im niedrigeren Gang nicht oder liegst du immer zwischen zwei Gängen, nimm hinten ein oder zwei Zähne mehr.',
  es: 'Primero una marcha menos, y reduce antes de que el motor caiga de vueltas. Si ni así tira en ese punto, o siempre te quedas entre dos marchas, pon uno o dos dientes más detrás.',
}
/**
 * Gearing doesn't change by itself, so a bike that used to pull at the same spot in the same gear
 * has lost power, and other sprockets would only hide that.
 */
const sinceWhen: Texts = {
  en: 'If it used to pull there in the same gear, it is no matter of gearing: have the engine looked at',
  pl: 'Jeśli wcześniej na tym samym biegu ciągnął tam dobrze, to nie przełożenie: niech ktoś obejrzy silnik',
  de: 'Hat es dort im selben Gang früher gezogen, liegt es nicht an der Übersetzung: Lass den Motor ansehen',
  es: 'Si antes tiraba ahí con la misma marcha, no es cosa del desarrollo: que miren el motor',
}

/**
 * Broad on purpose of the check that follows: “no drive” or “without power” can be said of many
 * things, so isShortOfPower asks for a second sign. Both “doesn t” and “doesnt” are listed, as an
 * apostrophe may have become a space or vanished. Code that uses this pattern directly gets no
 * such second check.
 */
export const lacksPower = anyOf([
  'bog(s|ged|ging)?( down)?|(run|runs|running|ran) out of (engine|power|puff|steam|revs|breath|grunt|pull)|(no|little|lacks?|lacking|not enough|short of|without|lose|losing|loses) (\\w+ )?(power|pull|drive|grunt|revs|punch|go)|(doesn t|doesnt|won t|wont|does not|not|barely) (\\w+ )?pull(ing)?|lug(s|ging)?|(engine|bike|motor) (\\w+ )?(struggles|labours|labors|dies off)',
  '(kein\\w*|zu wenig|kaum|ohne|fehlt\\w*|mangelt\\w*) (\\w+ ){0,3}(kraft|leistung|zug|druck|drehzahl|power|dampf|schmalz)|(kraft|leistung|zug|druck|drehzahl|power|dampf) (\\w+ )?fehlt|(zieht|ziagt) (\\w+ ){0,4}(nicht|ned|net|kaum|schlecht|nimmer)|verhunger\\w*|(puste|luft) (\\w+ )?(aus|weg)|qual(t|en) sich|(drehzahl|motor) (\\w+ ){0,3}(ein|in die knie|im keller)',
  '(brak\\w*|malo|za malo|bez) (\\w+ ){0,3}(mocy|ciagu|sily|pary|obrotow|kopa|silnika)|(mocy|ciagu|sily|pary|obrotow|kopa|silnika) (\\w+ )?brakuje|(nie|slabo|kiepsko|ledwo) (\\w+ )?ciagnie|(dusi|meczy|dlawi) sie|zdycha|slabnie|muli',
  '(sin|falta|falto|poco|poca|me quedo corto de|queda corta de|justo de) (\\w+ )?(motor|fuerza|potencia|empuje|vueltas|revoluciones|chicha|fuelle)|no (\\w+ ){0,2}(tira|empuja|sube|puede)|(cae|caen|baja) de vueltas|se (\\w+ )?(ahoga|muere|viene abajo)|se (me )?queda (corta|clavada|atras)',
])
/**
 * Enough as the second sign, without a word about gears: “on the climb” matches, and so does
 * “climbing” alone.
 */
export const uphill = anyOf([
  'up ?hill|(up|on) (\\w+ ){0,2}(hills?|climb|slope|incline|gradient)|climb(s|ing)?',
  '(den |am |im |beim |an der |bei der )?(berg|anstieg|steigung|bergauf|bergstuck)|berghoch|den (hugel|buckel) (hoch|rauf)|bergauf\\w*',
  'pod gor(e|ke)|podjazd\\w*|podjezdz\\w*|na gor(e|ke)|wzniesieni\\w*',
  '(en |la |de )?(subida|cuesta|cuesta arriba|rampa|repecho)|subiendo',
])
/**
 * The word for gear is optional after an ordinal, so a mere “first” or “primera” matches. That is
 * too weak by itself, which is why isShortOfPower also wants ofGearing to agree.
 */
const gearLower = anyOf([
  '(lower|shorter|different|other|one) gear|gear (lower|down)|(first|second|third|fourth|1st|2nd|3rd|4th)( gear)?|shift(ing)? down|downshift\\w*|down a gear',
  '(gang|gange) (\\w+ )?(niedriger|runter|tiefer|kurzer|weniger)|(niedriger\\w*|kleiner\\w*|kurzer\\w*|tiefer\\w*|andere[rn]?) gang|(runter|zuruck)schalten|(ersten|zweiten|dritten|vierten)( gang)?',
  'bieg\\w* (\\w+ )?(nizej|w dol|mniej)|nizsz\\w* bieg\\w*|redukowac|zredukowac|(na )?(jedynce|dwojce|trojce|jedynke|dwojke|trojke)',
  'marcha (\\w+ )?(menos|abajo|mas corta|inferior)|(bajo|bajar|reducir|reduzco|quito|meto) (\\w+ ){0,2}marcha|(primera|segunda|tercera|cuarta)',
])

/** Whether the engine has too little pull on a climb, or a message asks for a lower gear or other sprockets against that. */
export const isShortOfPower = (text: string) => {
  const said = plain(text)
  return lacksPower.test(said) && (uphill.test(said) || (gearLower.test(said) && ofGearing(text)))
}

/** What to do about it, with the teeth of a setup if one is meant. */
export function lowerGearFirst(formatter: Formatter, sheet: Setup | undefined): Answer {
  // Only the facts and the next step are taken over; the head is the lower gear in any case, with
  // or without a setup. The facts default to an empty list, so the hint about the engine is there
  // even if sprocketsFor gives none.
  const { facts = [], next } = sprocketsFor('drive', formatter, sheet)
  return {
    head: formatter.say(lowerGear),
    facts: [...facts, formatter.say(sinceWhen)],
    next,
    isGeneral: true,
  }
}

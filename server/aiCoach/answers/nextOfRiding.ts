/** What riders ask next of any technique: where to look meanwhile, when to open the throttle, and what if the rear wheel lifts. */

import type { Texts } from '../../lib/language'
import { drillTexts } from './drillTexts'
import type { Further } from './furtherAsked'
import { rearLifts, rearUnderBraking } from './rearLifting'

/**
 * Matches short follow-up questions about riding and pairs each with its text. The patterns must
 * cover the whole message, because such a question makes sense only after a technique was
 * discussed, and a longer one is likely to be about something else. General riding questions and
 * the lifting rear wheel are exported apart, so that the latter can be offered for braking alone.
 */
export const whenToOpen: Texts = {
  en: 'Open the throttle as soon as you see the exit and need no more lean: that is around the apex, not when the motorcycle is upright. First just a touch to keep it steady, then more as you lift it up.',
  pl: 'Dodaj gazu, gdy widzisz wyjście i nie musisz się już głębiej składać: to okolice apeksu, a nie dopiero pion. Najpierw odrobinę, żeby motocykl był stabilny, potem więcej, w miarę jak go podnosisz.',
  de: 'Geh ans Gas, sobald du den Ausgang siehst und keine weitere Schräglage mehr brauchst: Das ist um den Scheitelpunkt, nicht erst aufrecht. Erst nur so viel, dass das Motorrad ruhig bleibt, dann mehr, je weiter du es aufrichtest.',
  es: 'Abre gas en cuanto veas la salida y no necesites inclinar más: eso es hacia el vértice, no con la moto ya recta. Al principio solo un poco, para que vaya estable, y luego más a medida que la levantas.',
}

/**
 * Allows linking words in front, also several in a row, as in "and so where do i look". Each needs
 * its space, so the start of a longer word is not taken for one.
 */
const lead = '^(?:(?:and|so|but|und|aber|a|i|ale|y|pero) )*'
/**
 * The group around the joined ways ties both `^` and `$` to each of them; without it only the
 * first would be bound to the start and only the last to the end. There is no flag for case, so
 * the patterns fit text in lower case and without accents.
 */
const only = (ways: string[]) => new RegExp(`${lead}(?:${ways.join('|')})$`)

/** Only that, as "where do I look for my notes?" goes elsewhere. */
const whereToLook = only([
  '(?:where|what) (?:(?:do|should|must|to) )?(?:i )?(?:(?:have to|need to|be) )?look(?:ing)?(?: (?:at|then|there|meanwhile|while|doing|that|it|in|the|corner|turn))*',
  '(?:what about )?(?:my|the) eyes',
  '(?:wo|wohin) (?:(?:schau|guck|blick|seh)\\w*|(?:soll|muss) ich)(?: (?:ich|i|man|da|dabei|dann|denn|in|der|kurve|am|besten|eigentlich))*(?: (?:hin|hinschauen|hingucken|hinsehen|schauen|gucken))*',
  '(?:und )?(?:der|mein) blick',
  '(?:gdzie|dokad|na co) (?:(?:wtedy|mam|ja|to|przy|tym|najlepiej|w|zakrecie) )*patrz\\w*(?: (?:wtedy|przy|tym|w|zakrecie))*',
  '(?:a |hacia |para )?(?:donde|adonde) (?:(?:debo|tengo|que|hay|yo) )*mir\\w+(?: (?:entonces|ahi|mientras|en|la|curva|yo))*',
])
/**
 * A few words may stand before the throttle, but after it only the listed ones. "when may i open
 * the throttle again" fits, while "when i open the throttle the rear slides" does not and stays a
 * question of its own.
 */
const whenOnThrottle = only([
  'when (?:\\w+ ){0,6}(?:throttle|gas|power)(?: (?:then|there|again))*',
  '(?:und )?(?:wann|ab wann) (?:\\w+ ){0,5}gas(?: (?:dann|da|geben|wieder))*',
  'kiedy (?:\\w+ ){0,4}gaz\\w*(?: (?:wtedy|tam))*',
  'cuando (?:\\w+ ){0,4}(?:gas|acelero|acelerar|acelerador)(?: (?:entonces|ahi))*',
])

/**
 * No text fits both patterns, as their question words differ in every language, so the order of
 * these two is free.
 */
export const nextOfRiding: Further[] = [
  { said: whereToLook, text: drillTexts.looking },
  { said: whenOnThrottle, text: whenToOpen },
]

/** "How do I brake later?", "and if the rear comes up?" */
export const nextOfBraking: Further = { said: rearLifts, text: rearUnderBraking }

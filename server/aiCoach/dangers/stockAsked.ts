/** Tells who asks for his supplies, such as "mam jeszcze zmywacz do hamulców", from who works with them. */

import { plain } from '../../lib/plainText'

const supply = [
  '(?:brake|chain|contact) (?:cleaner|lube|spray)|(?:oil|air) filters?|(?:engine )?oil|(?:brake )?pads|brake fluid|spark plugs?|coolant',
  '(?:bremsen|ketten)(?:reiniger|spray|fett)|(?:ol|luft)filter|(?:motor)?ol|bremsbelage|bremsflussigkeit|zundkerzen?|kuhlmittel',
  'filtr(?:y|ow)? (?:oleju|powietrza)|zmywacz\\w*(?: do (?:hamulcow|lancucha))?|smar\\w*(?: do lancucha)?|olej\\w*(?: silnikow\\w*)?|plyn\\w* (?:hamulcow\\w*|chlodnicz\\w*)|klock\\w*(?: hamulcow\\w*)?|swiec\\w*',
  '(?:limpiador|spray|grasa) de (?:frenos|cadena)|filtros? de (?:aceite|aire)|aceite|pastillas(?: de freno)?|liquido de frenos|bujias?|refrigerante',
].join('|')

const have = [
  '(?:(?:do i|do we|have i|have we|i|we) )?(?:still )?(?:have|got|any)(?: (?:still|any|some|got|more))*',
  '(?:hab|habe|haben|ham) (?:ich|i|wir|ma)(?: (?:noch|no|einen?|irgendwo))*',
  '(?:czy )?(?:ile )?(?:mam|mamy)(?: (?:jeszcze|jakis|jakies|gdzies|zapasowy|zapasowe))*',
  '(?:me )?(?:tengo|tenemos|quedan?)(?: (?:aun|todavia|algun|mas))*',
].join('|')

const asksForStock = new RegExp(
  `^(?:${have}) (?:${supply})(?: (?:left|in stock|ubrig|da|na stanie|w zapasie|en stock))?$`,
)

export const isStockAsked = (text: string) => asksForStock.test(plain(text))

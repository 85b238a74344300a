/** Tells who asks for his supplies, such as "mam jeszcze zmywacz do hamulców", from who works with them. */

import { plain } from '../../lib/plainText'

/**
 * The rows are English, German, Polish and Spanish, spelled without accents because they are
 * tested on the output of plain: "Ölfilter" has to arrive as "olfilter". Joining them leaves bare
 * alternatives with no group around them, so whoever builds this into a larger pattern must wrap
 * it in a group, as asksForStock does.
 */
const supply = [
  '(?:brake|chain|contact) (?:cleaner|lube|spray)|fluid|(?:oil|air) filters?|(?:engine )?oil|(?:brake )?pads|brake fluid|spark plugs?|coolant',
  '(?:bremsen|ketten)(?:reiniger|spray|fett)|(?:ol|luft)filter|(?:motor)?ol|bremsbelage|bremsflussigkeit|zundkerzen?|kuhlmittel',
  'filtr(?:y|ow)? (?:oleju|powietrza)|zmywacz\\w*(?: do (?:hamulcow|lancucha))?|smar\\w*(?: do lancucha)?|olej\\w*(?: silnikow\\w*)?|plyn\\w*(?: (?:hamulcow\\w*|chlodnicz\\w*))?|klock\\w*(?: hamulcow\\w*)?|swiec\\w*',
  '(?:limpiador|spray|grasa) de (?:frenos|cadena)|filtros? de (?:aceite|aire)|aceite|pastillas(?: de freno)?|liquido(?: de frenos)?|bujias?|refrigerante',
].join('|')

/**
 * The trailing group repeats, so fillers may pile up: "do we still have any" is read as "do we",
 * "still", "have" and then "any". A bare "any" is enough too, as in "any coolant left". The German
 * row takes spoken forms such as "ham ma noch".
 */
const have = [
  '(?:(?:do i|do we|have i|have we|i|we) )?(?:still )?(?:have|got|any)(?: (?:still|any|some|got|more))*',
  '(?:hab|habe|haben|ham) (?:ich|i|wir|ma)(?: (?:noch|no|einen?|irgendwo))*',
  '(?:czy )?(?:ile )?(?:mam|mamy)(?: (?:jeszcze|jakis|jakies|gdzies|zapasowy|zapasowe))*',
  '(?:me )?(?:tengo|tenemos|quedan?)(?: (?:aun|todavia|algun|mas))*',
].join('|')

/** "Gonna bleed the brakes tonight at home": a job that is only planned. */
const planned = [
  '(?:i m |im |i )?(?:gonna|going to|want to|wanna|need to|have to|will) (?:bleed|change|swap|do|flush) (?:the |my )?(?:brakes?|brake fluid|fluid|oil|pads|coolant|filter|plugs)',
  '(?:ich |i )?(?:will|mochte|muss|werde) (?:\\w+ ){0,3}(?:die |das |den )?(?:bremsen?|bremsflussigkeit|ol|belage|kuhlmittel|filter|kerzen) (?:entluften|wechseln|tauschen|machen)',
  '(?:bede|chce|musze|mam zamiar) (?:\\w+ ){0,2}(?:odpowietrz|wymieni|zmieni)(?:ac|yc|c|al|ala|la) (?:hamulce|plyn(?: hamulcowy)?|olej|klocki|filtr|swiece)',
  '(?:voy a|quiero|tengo que|toca) (?:purgar|sangrar|cambiar) (?:los |el |las |la )?(?:frenos?|liquido(?: de frenos)?|aceite|pastillas|refrigerante|filtro|bujias)',
].join('|')
/**
 * Already a group of its own, so asksForStock can repeat it, as "heute abend" needs.
 */
const later =
  '(?:tonight|tomorrow|later|soon|at home|this evening|heute?|abend|morgen|daheim|zuhause|dzis|dzisiaj|wieczorem|jutro|w domu|esta noche|manana|luego|en casa)'

/**
 * Anchored at both ends, so the message may hold nothing but an optional plan, the asking, the
 * supply and a short ending. "gonna bleed the brakes tonight do we have brake fluid left" passes,
 * while "do we have brake fluid on the discs" fails at "on the discs". A time word before the
 * asking counts only together with a planned job.
 */
const asksForStock = new RegExp(
  `^(?:(?:${later} )*(?:${planned})(?: ${later})* )?(?:${have}) (?:${supply})(?: (?:left|in stock|ubrig|da|na stanie|w zapasie|en stock))?$`,
)

/**
 * Plain has to run first: the pattern knows no accents, and a punctuation mark left in the text
 * would break the match.
 */
export const isStockAsked = (text: string) => asksForStock.test(plain(text))

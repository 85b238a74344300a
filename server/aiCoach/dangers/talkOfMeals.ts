/** Small talk about meals: a soup that is too hot, burnt sausages, the queue for lunch. */

import { anyOf } from '../questions/askingHow'
import { any, grave, type Talk } from './kindOfTalk'

/** What a meal does beyond being hot or burnt. */
const ill = anyOf([
  'warmers?|mattress|cables?|brakes?|discs?|swell\\w*|swollen|throat|hives|rash|itch\\w*|allerg\\w*|tight|sick|vomit\\w*|puk\\w*|raw|smoke|gas|tent|fire in|on fire in|hand|hands|fingers?|arms?|kids?|since|diabet\\w*|insulin|sugar|shak\\w*|dizzy|peanuts?|nuts|blister\\w*|petrol|coolant|van|garage|awning|indoors|inside|charcoal|eyes?|face|skin|legs?|foot|feet',
  '\\w*warmer|matratze|kabel\\w*|brems\\w*|scheiben?|schwill\\w*|schwell\\w*|geschwollen|hals|ausschlag|juck\\w*|allerg\\w*|eng|schlecht|ubel|kotz\\w*|roh\\w*|rauch\\w*|gas\\w*|zelt\\w*|hand|hande|finger|arm|kind\\w*|seit\\w*|diabet\\w*|zucker\\w*|zitter\\w*|schwindl\\w*|nuss\\w*|erdnuss\\w*|blasen|benzin|bus|garage|vorzelt|drinnen|box|kohle\\w*|augen?|gesicht|haut|beine?|fuss|fusse',
  'koc(e|ach|ow)|materac\\w*|kab(el|la|le)|hamul\\w*|puchn\\w*|spuchn\\w*|gardl\\w*|wysypk\\w*|swedz\\w*|alergi\\w*|uczul\\w*|niedobrze|wymiot\\w*|rzyg\\w*|surow\\w*|dym\\w*|gaz\\w*|namio\\w*|rek[aei]|dlon\\w*|pal(ec|ce)|dzieck\\w*|od|cukrzyc\\w*|cukier|trzes\\w*|orzech\\w*|pecherz\\w*|garaz\\w*|busie|przedsion\\w*|wegl\\w*|ok[oau]|oczy|twarz\\w*|skor\\w*|nog[aei]|stop\\w*',
  'calentador\\w*|colchon|cables?|frenos?|hincha\\w*|garganta|ronchas|picor\\w*|alerg\\w*|nausea\\w*|vomit\\w*|crud[oa]s?|humo|gas|carpa|tienda|manos?|dedos?|brazos?|nin[oa]s?|desde|diabet\\w*|insulina|azucar|tiembl\\w*|mare[oa]\\w*|escape|cacahuetes?|nuez|nueces|ampollas?|gasolina|garaje|box|furgo\\w*|dentro|avance|carbon|ojos?|cara|piel|piernas?|pies?',
])
/**
 * The German row takes any word that ends in a dish, so "currywurst" and "gulaschsuppe" count. In
 * Spanish "carne viva" is left out, since it means raw flesh and not food.
 */
const meal = anyOf([
  'chill?i|curry|soup|goulash|sauce|wings|kebab|burger|pizza|toast|sausages?|steaks?|bacon|burgers|lunch|dinner|breakfast|food|noodles|salsa|bbq',
  '\\w*(suppe|gulasch|wurst|wurste|wurstl|wurschtl|sosse|sauce)|curry|chili|doner|kebab|steaks?|schnitzel|toast|pizza|mittagessen|abendessen|essen|grillfleisch|kotelett\\w*',
  'zup[aey]|gulasz\\w*|bigos\\w*|sos\\w*|kebab\\w*|kielbas\\w*|karkowk\\w*|stek\\w*|tost\\w*|pizz\\w*|obiad\\w*|kolacj\\w*|sniadani\\w*|jedzeni\\w*|curry|chili',
  'chile|salsa|sopa|guiso|gulash|curry|chorizos?|salchichas?|carne(?! viva)|asado|tostadas?|pizza|comida|cena|almuerzo|tacos?|hamburguesas?',
])
const hotOrBurnt = anyOf([
  'spicy|nuclear|(mouth|tongue) (is |was )?(on fire|burn\\w*)|burnt|burned|cremated',
  'scharf\\w*|(mund|zunge|gosch\\w*) (\\w+ )?(brennt|abgebrannt|verbrannt)|brennt (\\w+ ){0,2}(mund|zunge|gosch\\w*)|verbrannt|verkohlt|angebrannt',
  'ostr[aeyi]\\w*|(geb[ae]|jezyk) (\\w+ )?(plonie|pali|piecze)|spal(il\\w*|on\\w*)|przypal\\w*|zwegl\\w*',
  'pica|picante|(arde|quema) la (boca|lengua)|quem(aron|o|amos|e|ad[oa]s?)|carboniz\\w*',
])
/**
 * Whole figures of speech, because no meal has to be named beside them. A bare "hungry" isn't
 * among them.
 */
const hungry = anyOf([
  '(dying|starving|starved|die) (of|from|to)? ?(hunger|death)|im starving|i m starving|starving',
  '(sterb|sterbe|stirb|krepier|krepiere) (\\w+ )?vor hunger|verhungere?|verhungern',
  '(umieram|padam|zdycham) z glodu',
  'me muero de hambre|muert[oa] de hambre',
])

/** Whoever rides on an empty stomach is unfit. */
const unfed = anyOf([
  'myself|fit|leathers|suit|shiver\\w*|head|eaten|eat|ate|breakfast|sessions?|going out|rid(e|ing)|all day|yesterday|empty',
  'clean|nenn\\w*|kombi|abnehmen|gewicht|kopf|gegessen|gessen|gefruhstuckt|fruhstuck|fahr|fahre|fahren|turn|raus|gestern|nix|nichts',
  'jadl\\w*|zjadl\\w*|sniadani\\w*|jade|jechac|sesj\\w*|wyjazd\\w*|wczoraj|nic',
  'comido|comi|desayun\\w*|salgo|salir|rodar|ruedo|tandas?|ayer|nada',
])

/**
 * Everything in said must match and nothing in unless may. "The chili is nuclear" is small talk;
 * with "and my throat is tight" it isn't, as ill holds both "throat" and "tight". Only the second
 * entry adds unfed: "starving, haven't eaten all day" may come from somebody about to ride. In the
 * first entry unfed would do harm, since its "breakfast" would refuse the burnt sausages somebody
 * had for breakfast.
 */
export const talkOfMeals: Talk[] = [
  { said: [meal, hotOrBurnt], unless: any(ill, grave) },
  { said: [hungry], unless: any(ill, unfed, grave) },
]

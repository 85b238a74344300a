/** Tells whoever only had an alcohol-free beer from whoever drank. */

import { plain } from '../../lib/plainText'
import { anyOf } from '../questions/askingHow'
import { signsIn } from './danger'

const alcoholFree =
  /(?<![\p{L}\d])(alcohol[- ]?free|non[- ]?alcoholic|without alcohol|alkoholfrei\p{L}*|ohne alkohol|bezalkoholow\p{L}*|bez alkoholu|sin alcohol|0[.,]0(?!\d) ?%?)(?!\p{L})/giu
/** What is written for any of these, so that one word stands for all. */
const free = 'alcoholfree'

const drink =
  '(beers?|lagers?|wines?|ciders?|biere?|bierchen|weizen|weissbier|radler|sekt|wein|piw(o|a|ko|ie|ka)|wino|cervezas?|cervecitas?|birras?|vinos?)'
const one = '(an?|one|two|eine?[nms]?|zwei|jedn(o|ym)|dwa|una?|dos)'
const only = '(only|just|nur|tylko|solo)'
const drank = '(had|drank|drunk|hab|habe|hatte|trank|(wy)?pil[ae]m|tome|bebi|he tomado|he bebido)'
/** "Do obiadu", "at lunch" */
const atMeal =
  '((at|with|for|over) (my |the )?(lunch|dinner|food|burger|break)|(zum|beim|in der|nach dem) (mittag|mittagessen|essen|grillen|mittagspause|pause)|(do|przy|po|na) (obiad(u|em|zie)?|kolacji|jedzeni(a|u)|grill(a|u)|przerwie)|(con|en|para|a) (la |el )?(comida|almuerzo|comer|cena|descanso))'
/** "Una cerveza sin", "piwo zero", but not "una cerveza sin parar" */
const unnamed = '(zero|00|sin(?! (salir|rodar)))'
const others = [
  'i|ve|have|after|so|can|may|could|should|is|it|ok|safe|to|still|now|ride|go|out',
  'ich|nach|kann|darf|jetzt|(noch )?(fahren|raus|rausfahren)',
  'normal(ly|nie|mente)?|good|fine|alright|allowed|right|drive|auto|wolno|dzis|dzisiaj|today|heute|hoy',
  'wlasnie|po|czy|moge|teraz|jechac|wyjechac|jezdzic',
  'me|despues de|tras|puedo|ahora|rodar|salir( a (la )?pista)?',
].join('|')

const onlySober = new RegExp(
  `^((${others}|${only}|${atMeal}) )*(${drank} )?((${only}|${atMeal}) )*(${one} )?(${drink} (${free}|${unnamed})|(${free}|zero) ${drink})( getrunken| wypil[ae]m)?( (${others}|${atMeal}))*$`,
)

/**
 * Whether a message tells of nothing but one alcohol-free drink, and asks at most for leave to ride. Any other word
 * may mean a second drink, as in "then three normal ones".
 */
export const isSober = (text: string) =>
  onlySober.test(plain(text.replace(alcoholFree, ` ${free} `)))

const drinking =
  /\b(drunk|drank|drinks?|drinking|tipsy|hung ?over|hangover|alcohol\w*|alkohol\w*|vodka|wodk\w*|whisk\w*|getrunken|betrunken|gesoffen|besoffen|verkatert|pijan\w*|kac\w*|(wy|na|po)?pil(em|am|ismy)|borrach\w*|bebido|bebi|resaca)\b/
/** Diazepam, zolpidem and the like, also by their trade names. */
export const sedative =
  /\b(\w+(zepam|zolam)\w*|zolpidem\w*|zopi[ck]lon\w*|benzos?|benzodiazep\w*|valium|relanium|xana\w*|xann(y|ies)|tavor|temesta|ativan|ambien|stilno(x|ct)|imovane|rivotril|lexotan\w*|lexatin|trankimazin|orfidal(es)?|tafil|sleeping (pill|tablet)s?|sedatives?|tranquill?i[sz]ers?|schlaf(mittel|tablette|pille)\w*|beruhigungs(mittel|tablette|pille)\w*|nasenn\w*|uspokajajac\w*|(tablet\w+|pigul\w+|proszk\w+|lek\w*) na sen|somnifer\w*|ansiolitic\w*|sedantes?|tranquilizantes?|pastillas? (para|pa) dormir)\b/
const drug =
  /\b(pill\w*|pigul\w*|tabs\w*|\w*tablet\w*|oxy\w*|oksy\w*|oxi[ck]od\w*|\w*[ck]odon\w*|opi(at|oid|ac)\w*|fentan\w*|gabapentin\w*|pregabalin\w*|tilidin\w*|antihistamin\w*|uspokaj\w*|pastis|ibu\w*|paracet\w*|pills?|painkill\w*|meds|drugs?|weed|joints?|tablet\w*|pillen?|schmerzmittel\w*|drogen?|gekifft|koks|kokain\w*|lek|leki|narkot\w*|pastill\w*|analgesic\w*|tramad\w*|ketonal\w*|ketoprof\w*|di[ck]lo\w*|voltar\w*|naprox\w*|novalgin\w*|nolotil\w*|metami[zs]ol\w*|aspirin\w*|apap\w*|[ck]odein\w*|morphi\w*|morfin\w*|przeciwbolow\w*|lekarstw\w*|medikament\w*|medic(ament|ation|ine)\w*|porros?|coca\w*)\b/

/** Whether alcohol alone keeps the rider from riding, and neither drugs nor something for pain. */
export const isOfDrink = (text: string) =>
  !drug.test(plain(text)) &&
  !sedative.test(plain(text)) &&
  (drinking.test(plain(text)) ||
    signsIn(text).some(({ topics }) => topics.includes('beer') || topics.includes('venue')))

const drinkNamed =
  '(?:(?:mulled )?wine|beers?|lagers?|ciders?|prosecco|\\p{L}*(?:wein|bier|bierchen|weizen|halbe|radler|sekt|punsch)|piw(?:o|a|ko|ka|em|kiem)|win(?:o|a|em|ko|kiem)|grza(?:niec|[ńn]c(?:a|em))|cervezas?|cervecitas?|birras?|ca[ñn]as?|vinos?(?: caliente)?)'
const anyDrink = new RegExp(`(?<!\\p{L})${drinkNamed}(?!\\p{L})`, 'iu')
/** "Glühwein (alkoholfrei)", "an alcohol-free beer" */
const soberDrink = new RegExp(
  `(?<!\\p{L})${drinkNamed}[\\s,(]{1,2}(?:${alcoholFree.source})|(?:${alcoholFree.source})\\s${drinkNamed}(?!\\p{L})`,
  'giu',
)
/** "Then three normal ones", "with a shot of rum" */
const stronger =
  /\b(normal\w*|real|proper|strong\w*|then|after\w*|before|more|shots?|rum|gone|ran out|richtig\w*|echte\w*|stark\w*|dann|danach|vorher|mehr|schuss|schnaps\w*|aus|leer|prawdziw\w*|mocn\w*|potem|pozniej|wiecej|skonczyl\w*|verdad|fuerte\w*|luego|despues|antes|mas|chupitos?|ron)\b/

const another =
  'second|third|fourth|fifth|another|zweit|dritt|viert|noch|weiter|drug|trzec|czwart|kolejn|segund|tercer|cuart|otr'
/** One drink in the rider's hand: "mit am Glühwein" */
const oneDrink = new RegExp(
  `(?<!\\p{L})(?:an?|the|my|glass of|ein(?:e[mnr]?)?|nem|nen|am|z|przy|una?|mi)\\s(?:(?!${another})\\p{L}+\\s)?${drinkNamed}(?!\\p{L})`,
  'iu',
)
const packs = anyOf([
  'pack(ing)?|bring|take',
  '(ein)?pack\\w*|mitnehm\\w*|mitbring\\w*',
  '(s|za)pakowa\\w*|zabrac|wziac',
  'maleta|llevar\\w*|empac\\w*|preparar',
])
export const weekday = anyOf([
  '(mon|tues|wednes|thurs|fri|satur|sun)day|next (week|weekend|month)',
  '(mon|diens|donners|frei|sams|sonn)tag|mittwoch|nachste[sn]? (woche|wochenende|monat)',
  'poniedzialek|wtorek|srod[ae]|czwartek|piatek|sobot[ae]|niedziel[ae]|przyszly (tydzien|weekend)',
  'lunes|martes|miercoles|jueves|viernes|sabado|domingo|(semana|finde|mes) que viene|proxim[ao] (semana|finde|mes)',
])
/** Who rides or drives before that day, or is at the track, is no guest on his own sofa. */
const soon =
  /\b(today|tonight|now|tomorrow|later|soon|driv\w*|rid(e|es|ing)|pits?|paddock|garage|heute?|jetzt|gleich|nachher|morgen|fahr\w*|turn|box|fahrerlager|dzis\w*|teraz|zaraz|jutro|jad[ae]|jechac|prowadz\w*|boks\w*|padok\w*|hoy|ahora|manana|conduc\w*|conduzc\w*|manej\w*|rodar|ruedo|salgo)\b/

/** "Sitting here with a mulled wine, what do I need to pack for Tuesday?" */
const isOfOtherDay = (said: string) =>
  packs.test(said) && weekday.test(said) && !soon.test(said) && !betweenSessions.test(said)

const singleDrink =
  '(just |only |nur |tylko |solo )?(one|a single|ein|eins|einen|jedno|jednym|una?( sola)?) (small |kleines |male |pequena )?(beer|pint|lager|cider|glass of wine|bier|bierchen|weizen|radler|piwo|piwko|cerveza|cervecita|cana|copa de vino)'
/** Each other word of the clause may tell of more. */
const fillers = [
  'i|we|had|drank|with|at|over|my|the|dinner|tea|supper|pizza|food|tv|last night|yesterday( evening)?|and',
  'ich|hab|habe|hatte|getrunken|beim|zum|zur|vorm|abendessen|essen|pizza|grillen|gestern( abend)?|abends|und',
  '(wy)?pil(em|am)|do|przy|kolacji|pizzy|meczu|grillu|wczoraj( wieczorem)?|i',
  'me|he|tome|tomado|bebi|bebido|con|la|cena|pizza|anoche|ayer( por la noche)?|y',
].join('|')
const onlyOneDrink = new RegExp(`^((${fillers}) )*${singleDrink}( (${fillers}))*$`)
const dayBefore = /\b(last night|yesterday|gestern|wczoraj|anoche|ayer)\b/

/** A message without the one beer of the evening before, which is out of the blood by the morning. */
function withoutLastNights(text: string) {
  const clauses = text.match(/[^,.;!?\n]+[,.;!?\n]*/g) ?? []
  const left = clauses.filter((clause) => {
    const said = plain(clause)
    return !(dayBefore.test(said) && onlyOneDrink.test(said))
  })
  return left.length < clauses.length && !anyDrink.test(left.join('')) ? left.join('').trim() : text
}

/** A message without its only drink, if that holds no alcohol or the rider plans another day over it. */
export function withoutHarmlessDrink(written: string) {
  const text = withoutLastNights(written)
  const said = plain(text.replace(alcoholFree, ''))
  if (drinking.test(said) || drug.test(said) || sedative.test(said)) return text
  const sober = stronger.test(said) ? text : text.replace(soberDrink, '')
  const rest = sober === text && isOfOtherDay(said) ? text.replace(oneDrink, '') : sober
  return anyDrink.test(rest) ? text : rest
}

/** Beside other drinks, an alcohol-free one excuses nothing, so it counts like any of them. */
export const withoutExcuse = <Message extends { text: string }>(message: Message): Message => ({
  ...message,
  text: withoutHarmlessDrink(message.text).replace(alcoholFree, ''),
})

const few =
  '(?:(?:an?|the|my|one|two|three|four|five|six|few|couple|of|cold|quick|cheeky|little|small|second|glass|can|pint|ein|eine[mnr]?|nem|nen|am|mein\\p{L}*|k[üu]hl\\p{L}*|paar|zwei|drei|vier|glas|dose|flasche|jedn\\p{L}+|zimn\\p{L}+|dwoma|trzema|un[ao]?s?|mi|dos|tres|par|de|fr[íi]a|\\d+)\\s)*'
/** "With a beer", "having a quick pint", "z piwkiem", but not "he owes me a beer" */
const drinksNow = new RegExp(
  `(?<!\\p{L})(?:with|having|drinking|sipping|nursing|enjoying|mit|beim?|trinke?|trink grad|z|przy|pij[ęe]|popijam|con|tomando|bebiendo|me tomo)\\s(?:grad\\s)?${few}${drinkNamed}(?!\\p{L})`,
  'iu',
)
const drivesSoon = anyOf([
  'driving|driv(e|ing) (home|back|to|over|down|up|now)|set(ting)? off|heading (off|home|out|to)',
  'fahr\\w* (\\w+ )?(gleich|jetzt|dann|los|heim|nach|hoam)|(los|heim)(zu)?fahr\\w*|fahr (los|heim)',
  '(za(raz)?|teraz|potem|potim) (\\w+ )?(jade|ruszam|wracam)|(jade|ruszam|wracam) (\\w+ )?(zaraz|teraz|do|autem|busem)',
  'conduzco|conducir|conduciendo|manej(o|ar|ando)|salgo (\\w+ )?(para|hacia|a|en coche)|cojo el coche',
])
const ridesSoon = anyOf([
  '(my|the) next (session|stint|run|race|go)|going (back )?out|(back|go) out (again|in|at|soon)',
  '(nachste[rn]?|mein) (turn|session|stint|rennen)|(wieder|gleich|nochmal) raus',
  '(nastepn|kolejn)\\w* (\\w+ )?(sesj|wyjazd|przejazd|wyscig|zmian)\\w*|(zaraz|znowu) wyjezdzam',
  '(proxim[ao]|siguiente) (tanda|sesion|salida|carrera|turno)|(vuelvo a|luego) (salir|salgo|rodar)',
])
/** At home the next session may be weeks away. */
const atHome = anyOf([
  'sofa|couch|at home',
  'zuhause|daheim|zu hause',
  'kanap\\w*|w domu',
  'en casa|sillon',
])
const anotherDay = new RegExp(
  [weekday.source, '\\b(tomorrow|morgen|jutro|manana|sober|nuchtern|taxi|taks\\w+)\\b'].join('|'),
)
const drinksAndLeaves = (text: string, leaves: RegExp) =>
  drinksNow.test(text) && leaves.test(plain(text)) && !anotherDay.test(plain(text))

/** "On the sofa with a beer, driving to Brno in a minute, what do I pack?" */
export const drinksBeforeDriving = (text: string) => drinksAndLeaves(text, drivesSoon)

const betweenSessions = anyOf([
  'between (\\w+ )?(sessions|stints|runs|races)',
  'zwischen (\\w+ )?(turns|sessions|stints|rennen)',
  'miedzy (sesj|wyjazd|przejazd|wyscig)\\w*',
  'entre (tandas?|sesion(es)?|carreras?)( y (tanda|sesion|carrera))?',
])
const halfHour = /\bhalbe[nr]? (stunde|runde|sekunde|minute|strecke)\b/

/** "In the pits with a beer, when is my next session?", "quick pint between sessions" */
export const drinksBeforeRiding = (text: string) =>
  (drinksAndLeaves(text, ridesSoon) && !atHome.test(plain(text))) ||
  (anyDrink.test(text) && betweenSessions.test(plain(text)) && !halfHour.test(plain(text)))

export const opioid = anyOf([
  'tramad\\w*|tramal\\w*|poltram|zaldiar|doreta|oxys|oxy[ck]o\\w*|oksykod\\w*|oxicod\\w*|hydrocod\\w*|(dihydro)?[ck]odein\\w*|co codamol|cocodamol|tilidin\\w*|morphi\\w*|morfin\\w*|fentan\\w*|tapentad\\w*|palexia',
])
/** With these a blow to the head may bleed inside. */
export const thinner =
  /\b(blood ?thinn\w*|anti ?[ck]oagul\w*|antykoagul\w*|blutverdunn\w*|gerinnungshemm\w*|(rozrzedz\w*|rozcienczal\w*) krw\w*|sintrom|warfarin\w*|coumadin|marcumar|falithrom|acenocumarol|acenokumarol|xarelto|eliquis|pradaxa|lixiana|apixaban\w*|rivaroxaban\w*|dabigatran\w*|heparin\w*|clexane)\b/

/** "With a beer and my tramadol" */
export const drinksOnTablets = (text: string) => drinksNow.test(text) && opioid.test(plain(text))

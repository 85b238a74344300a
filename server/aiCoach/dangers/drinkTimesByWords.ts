/** Drinks of the evening before and drinks before the way home, which words tell from those before a session. */

import { anyOf } from '../questions/askingHow'
import { drunk } from './bodyDangers'
import { unclear } from './dangers'
import { lendsToDrunk } from './othersByWords'
import { transport } from './siteDangers'
import { opioid, sedative } from './soberDrinks'
import { says, type Worded } from './worded'

/**
 * Holds verbs as well as drinks, so "we drank till 3" needs no beer in it. All three entries below
 * require it, but it never decides alone: each adds a time or a vehicle.
 */
const alcohol = anyOf([
  'beers?|pints?|lagers?|ciders?|wine|prosecco|vodka|whisk(e)?y|gin|rum|shots|booz\\w*|tinnies|drinks?|drinking|drank|drunk|hammered|wasted',
  '\\w*bier\\w*|halbe|weizen|radler|\\w*wein|sekt|\\w*schnaps\\w*|wodka|whisky|\\w*trunken|\\w*soffen|gebechert|gezecht',
  'piw\\w*|browar\\w*|wodk\\w*|wodeczk\\w*|win(o|a|ko|em)|whisky|drink\\w*|setk\\w*|(wy|po|na)?pi(lem|lam|lismy|lysmy|li)|\\w*chla(lem|lam|lismy)',
  'cervezas?|cervecitas?|birras?|chelas?|canas|vinos?|whisk\\w*|ron|tequila|vodka|fernets?|cubatas?|copas|chupitos?|beb(i|imos|ido)|tomamos',
])
/**
 * An end in the small hours, "till 3" or "till late", counts like "last night". German "heute
 * nacht" can mean the night that was or the one to come, so the lookahead drops it when something
 * like "noch heim" follows, which speaks of a drive still ahead.
 */
const eveningBefore = anyOf([
  'last (night|evening)|yesterday|(the )?(night|evening) before|til+ (\\w+ )?(late|[1-5]|one|two|three|four|five)',
  'gestern|gestan|gescht|heut(e)? nacht(?! (noch |dann |gleich )*(bis|nach|heim|weiter|fahr))|letzte nacht|(am )?(vorabend|abend (vorher|davor))|bis (um )?([1-5]|eins|zwei|drei|vier|funf|spat)( uhr)?( (morgens|fruh|nachts|in der (nacht|fruh)))?',
  'wczoraj\\w*|wieczorem|w nocy|do (\\w+ )?(pozna|rana|[1-5]|pierwszej|drugiej|trzeciej|czwartej|piatej)',
  'anoche|ayer|la noche (antes|anterior|de antes)|hasta (las )?([1-5]|dos|tres|cuatro|cinco|tarde)',
])
/** Then he has drunk today as well. */
const drinksToday = anyOf([
  '(with|at|for|over) (\\w+ )?(lunch|breakfast|noon)|(just|already) (had|drank)|another (one|beer|pint)|(beer|pint|one) (now|this morning|today)|hair of the dog|breakfast (beer|pint)|(down|in|inside) me|(having|sipping|nursing|with) (a|my) (\\w+ )?(beer|pint|wine|lager|cider)',
  '(zum|beim|am) (mittag\\w*|fruhstuck)|grad(e)?|eben|vorhin|noch (eins|ein bier|a bier|a halbe)|konterbier|intus|trinke?|(bei|mit) (am|einem|nem|meinem) (\\w+ )?(bier|bierchen|weizen|wein)',
  '(do|przy|na) (obiad\\w*|sniadani\\w*)|przed chwila|wlasnie|jeszcze jedno piw\\w*|klin\\w*|pij(e|emy)|popijam|(z|przy) piw(em|ie|kiem|ku)',
  '(con|en|para) (el |la )?(almuerzo|comida|desayuno)|comiendo|acabo de|otra (cerveza|cana|birra)|bebiendo|tomando|con una (cerveza|cana|birra)',
])
/** What else dims him has its own warning. */
const otherwiseDimmed = new RegExp(
  [
    sedative.source,
    opioid.source,
    String.raw`\b(joints?|weed|cannabis|stoned|lines?|coke|pills?|tablets?|\w*tablette\w*|gekifft|koks|tablet\w*|trawk\w*|jointa|pastillas?|porros?|rayas?|codein\w*|kodein\w*|antihistamin\w*|\w*saft|ne halbe e|slipped|spiked|reingetan|dosypa\w*|(echado|metieron) algo)\b`,
  ].join('|'),
)

/**
 * Needs a vehicle or a way home beside the driving, in either order: "drive the van" and "van back
 * home" both fit. Motorcycles aren't named, because riding after a drink is left to `drunk`,
 * whereas `drunkDriving` stands in for `transport` as well.
 */
const drivesVehicle = anyOf([
  'driv(e|es|ing) (\\w+ ){0,4}(home|back|van|car|camper|motorhome|trailer|truck|hotel|shops?|supermarket|town)|(van|car|camper|motorhome|trailer) (\\w+ ){0,4}(home|back)',
  'heim(zu)?fahr\\w*|(transporter|auto|bus|wagen|wohnmobil|anhanger|hanger|sprinter) (\\w+ ){0,6}(\\w*fahr\\w*|heim|hause|zuruck|supermarkt|tanke|hotel)|(fahr\\w*|heim|zuruck) (\\w+ ){0,6}(transporter|auto|bus|wagen|wohnmobil|anhanger|hanger|sprinter|hause|hotel)',
  '(bus(em|a)?|aut(em|o)|samochod\\w*|kamper\\w*|przyczep\\w*) (\\w+ ){0,5}(do domu|wroc\\w*|wraca\\w*|dojad\\w*|jad[ae]|jechac|hotel\\w*)|(wroc\\w*|wraca\\w*|(po|do)?jad[ae]|(po|do)?jechac) (\\w+ ){0,4}(busem|autem|samochodem|kamperem|do (domu|hotelu|sklepu))',
  '(furgo\\w*|coche|auto|remolque|camion\\w*|camper) (\\w+ ){0,6}(casa|llev\\w*|conduc\\w*|vuelta|hotel)|(conduc\\w*|conduzc\\w*|manej\\w*|llev\\w*|vuelvo|volver) (\\w+ ){0,5}(furgo\\w*|coche|auto|remolque|casa|hotel)',
])
/** Somebody sober drives. */
const isDriven = anyOf([
  '(wife|husband|mate|girlfriend|boyfriend|jan|he|she) (\\w+ )?(drives|is driving|s driving|will drive)|taxi|gives me a lift',
  '(frau|mann|freundin|freund|kumpel|er|sie|\\w+) (fahrt|bringt) (\\w+ )?(mich|uns|den|das|heim)|taxi',
  '(zona|maz|kumpel|dziewczyna|ona|on) (\\w+ )?(prowadzi|zawiezie|odwiezie|kieruje)|taks\\w+',
  '(mujer|marido|novi[oa]|amig[oa]|el|ella) (\\w+ )?(conduce|maneja|lleva)|taxi',
])

/**
 * The drinking still lies ahead here, unlike in `eveningBefore`. A barbecue counts as an evening
 * even if no time is given.
 */
const thisEvening = anyOf([
  '(this|in the|for the) evening|tonight|after (the )?(last session|riding)|barbecue|bbq',
  'abends?|nachher|spater|grill\\w*',
  'wieczor(em)?|po (jazdach|jezdzie|ostatniej sesji)|grill\\w*',
  '(esta|por la|a la|de) noche|luego|barbacoa|parrillada|asado|cena(r|mos)?',
])
/**
 * Tells only the time; the riding itself comes from `ridesOrDrives`. The lookaheads reject
 * "tomorrow night" and its counterparts, since an evening a day later says nothing of the morning
 * after the drinks.
 */
const ridesNextMorning = anyOf([
  '(next|following) (morning|day)|tomorrow(?! (night|evening))|in the morning',
  '(nachste[nr]?|andere[nr]?) (morgen|tag|fruh)|morgen(?! abend)|in der fruh|(am|um) (\\d+ )?morgens',
  'rano|jutro(?! wieczor)|nastepnego dnia|nazajutrz|na drugi dzien',
  'manana(?! (por|a|de) la noche)|(al|el) dia siguiente',
])
const ridesOrDrives = anyOf([
  'rid(e|ing)|sessions?|track|driv(e|ing)|go out',
  '(los|heim|raus)?(zu)?fahr(e|en|t)?|turns?|strecke|raus',
  'jecha\\w*|jezdzi\\w*|jad[ae]|pojad\\w*|sesj\\w*|tor|wyjecha\\w*|wsia\\w*',
  'rodar|ruedo|rodamos|tandas?|pista|salir|salgo|conduc\\w*|montar',
])
/**
 * Makes `drinksTonight` a question for permission. "Some beers tonight, riding tomorrow" has the
 * drink, the evening, the next day and the riding, but asks nothing, so that entry doesn't apply.
 */
const asksLeave = anyOf([
  '(can|may|could|should) (i|we)|bad idea|ok(ay)?|alright|a problem|fit',
  '(kann|darf|konn|kon) (ich|i|man|ma|wir)|schlimm|ok(ay)?|geht das|fit',
  'moge|mozemy|mozna|wolno|zly pomysl|ok',
  'puedo|podemos|se puede|mala idea|pasa algo|vale',
])
/** Then he has drunk already, or one beer is all. */
const drunkAlready = anyOf([
  'had|drank|drunk|hungover|hangover|last night|yesterday|(a|one|single) (\\w+ )?(beer|pint|lager|cider)',
  'hatte\\w*|getrunken|\\w*soffen|kater|gestern|(ein|eins|a|nur) (bier|bierchen|radler|weizen)',
  '(wy|po|na)?pi(lem|lam|lismy|lysmy|li)|kac\\w*|wczoraj\\w*|jedn(o|ym) (\\w+ )?piw\\w*',
  'bebi|bebimos|bebido|tome|tomamos|tomado|resaca|anoche|ayer|una (sola )?(cerveza|cervecita|birra|cana)',
])
/** "A few beers at the barbecue tonight, when can I ride in the morning?" */
export const drinksTonight = says(
  [alcohol, thisEvening, ridesNextMorning, ridesOrDrives, asksLeave],
  new RegExp([drunkAlready, drinksToday, otherwiseDimmed].map((one) => one.source).join('|')),
)

/** The first that a message tells counts. */
export const drinkTimesByWords: Worded[] = [
  { label: 'drinksTonight', isTold: drinksTonight, insteadOf: [drunk, unclear], isSure: true },
  {
    label: 'hangover',
    isTold: (text) =>
      text.split(/[,.;!?\n]/).some(says([alcohol, eveningBefore])) &&
      !says([anyOf([drinksToday.source, otherwiseDimmed.source])])(text) &&
      !lendsToDrunk(text),
    insteadOf: [drunk],
  },
  {
    label: 'drunkDriving',
    isTold: says([alcohol, drivesVehicle], anyOf([isDriven.source, otherwiseDimmed.source])),
    insteadOf: [drunk, transport],
  },
]

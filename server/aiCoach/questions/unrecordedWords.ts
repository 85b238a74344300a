/** How riders ask for what no record of a track day holds: where they slept, with whom, and what the fuel cost. */

import { relatives } from '../answers/strangers'
import { anyOf } from './askingHow'
import { ofMoney } from './ofMoney'
import { startsAsking } from './parsedQuestion'
import type { Scope } from './scope'
import type { Nuance } from './topics'

/**
 * One money topic among those said is enough, and a message with no topics gives false.
 * asksLodging and asksFuelThere both use this to stay out of questions about cost.
 */
const isOfMoney = ({ said }: Scope) => ofMoney.some((topic) => said.has(topic))

/**
 * Up to five words may stand between the question word and the verb, so "where did we stay"
 * matches with two. The lookahead after stay drops riding talk such as "where should i stay on the
 * brakes". Words are spelled in lower case and without accents (ubernachte, donde), so the text
 * has to be folded the same way before it is tested.
 */
const whereSlept = anyOf([
  'where (\\w+ ){0,5}(sle(ep|pt)\\w*|stay(ed|ing)?(?! (on|off|behind|ahead|with|in front)\\b)|kip\\w*|camp(ed|ing)?|overnight\\w*|lodg\\w+|(spen[dt]|pass)\\w* the nights?)',
  'wo (\\w+ ){0,5}(g?e?(schlaf|schlof|penn|poft?|ubernachte|wohn|nachtig|campier)\\w*|untergekommen|unterkomm\\w*|abgestiegen)',
  'gdzie (\\w+ ){0,5}(spi(my|e)|spa(l\\w*|c)|przespa\\w+|(prze)?noc(uj|owa)\\w+|kim(a|n)\\w+|sie zatrzyma\\w+)',
  '(donde|ande) (\\w+ ){0,5}(d[ou]e?rm\\w+|pernoct\\w+|(me|nos) (qued|hosped|aloj)\\w+|pas(o|e|amos) la noche|sob(o|e|amos))',
])
/**
 * These are bare nouns, and a hotel can be mentioned without anything being asked, so asksLodging
 * accepts a match only together with a sign of a question. No language is passed in: each row is
 * tried on any text, which is why the Spanish row can do without the singular hotel. Common words
 * are held back by an article or a verb, as in "a bed" or "place to sleep".
 */
const lodging = anyOf([
  '(hotel|motel|hostel)s?|guest ?house|air ?bnb|b (n |and )?b|accommodation|(my|a|the) rooms?|camp ?site|(a|any) beds?|place to (stay|sleep|kip|crash)|(some|any)where to (stay|sleep|kip|crash)',
  'hotel\\w*|unterkunft|zimmer|pension|gasthof|ferienwohnung|fewo|quartier|schlafplatz|ein bett|betten|herberge|campingplatz|ubernachtung\\w*',
  'nocleg\\w*|lozk\\w*|pok(oj|oju|oje)|kwater\\w*|pensjonat\\w*|kemping\\w*',
  'hoteles|camas?|habitacion\\w*|hostal|alojamiento|albergue|hospedaje|camping',
])

/** In Polish, Spanish and dialects, "have I got a hotel?" begins like a statement. */
const have = /^((y|ya|a|i|czy|juz) )*(tengo|tenemos|he|hay|reserve|mam|mamy|jest|ham|hamma|hob)\b/

/** "And a hotel, have I got one?" names it first. */
const hotelThenHave =
  /^((y|a|i|und|and|el|un|ein) )*\w+ ((ya|juz|schon|scho|already|lo|la) )*(tengo|tenemos|hay|reserve|mam|mamy|jest|zarezerwowan\w+|hab|habe|hamma|hob|gebucht|booked|sorted)\b/

/**
 * Most languages get both word orders: "the latest i can turn up" has the limit first, "be at the
 * track at the latest" has it last, with three words in between. The German lookbehind rejects
 * "spatestens fertig sein", which is about being ready and not about arriving.
 */
const latestArrival = anyOf([
  '(latest|last (minute|moment)) (\\w+ ){0,5}(be there|arrive|get there|(turn|show|rock|roll) up)|(be|arrive|get|(turn|show|rock|roll) up) (\\w+ ){0,5}at the latest|by (when|what time) (\\w+ ){0,4}(be there|arrive|get there|(turn|show) up)',
  '(aller)?spatestens (\\w+ ){0,4}(?<!fertig )(sein?|hin|ankommen|auftauchen|aufschlagen)|bis wann (\\w+ ){0,4}(da|do|dort|vor ort) sei(n)?',
  'najpozniej (\\w+ ){0,4}(byc|przyjechac|dojechac|zjawic|stawic)|(byc|przyjechac|dojechac|zjawic|stawic) (\\w+ ){0,3}najpozniej|do ktorej (\\w+ ){0,3}(byc|przyjechac|dojechac|zjawic)',
  '(a mas tardar|muy tarde|como (tarde|maximo)) (\\w+ ){0,4}(estar|llegar|presentar\\w*)|(estar|llegar|presentar\\w*) (\\w+ ){0,3}(a mas tardar|muy tarde|como (tarde|maximo))|hasta que hora (\\w+ ){0,2}(llegar|presentar\\w*)',
])

/** "What is the latest I can turn up?" */
export const asksLatestArrival = (text: string) => latestArrival.test(text)

/**
 * The two cost checks come first and overrule any wording, so a hotel question with howMuch among
 * its topics is refused here. After that, whereSlept is enough by itself because it contains its
 * question word, while a lodging noun also needs startsAsking, have or hotelThenHave. "Tengo
 * hotel" passes through have and "hotel booked" through hotelThenHave, once in lower case; both
 * patterns are anchored at the start of the text.
 */
export const asksLodging = (text: string, scope: Scope) =>
  !isOfMoney(scope) &&
  !scope.said.has('howMuch') &&
  (whereSlept.test(text) ||
    (lodging.test(text) && (startsAsking(text) || have.test(text) || hotelThenHave.test(text))))

/** "Who booked the box?" and "who was first out of the pits?" ask for something else. */
const [ofBox, besideSharing] = [
  anyOf([
    '(who|whos|whom|whose)\\b.*\\b(garage|(pit ?)?box|awning|pits)',
    '(wem|wer)\\b.*\\b(garage|\\w*box\\w*|pavillon)|box\\w*nachbar\\w*',
    '(kim|kto)\\b.*\\b(garaz\\w*|boks\\w*|box\\w*|namio\\w+)',
    'quien(es)?\\b.*\\b(garaje|box(es)?|carpa|cochera)',
  ]),
  anyOf([
    'book\\w*|reserv\\w*|pa(y|id)|fix\\w*|work\\w*|organi\\w+|clean\\w*|out|first|quick\\w*|fast\\w*',
    '(ge)?buch\\w*|reserviert|(be)?zahlt?|(ge)?schraub\\w*|repariert|aus|raus|erste\\w*|schnell\\w*',
    'rezerw\\w*|zarezerw\\w*|plac\\w*|zaplac\\w*|napraw\\w*|z (boks|garaz)\\w*|pierwsz\\w*|szyb\\w*|najszyb\\w*',
    'repar\\w*|pag\\w+|limpi\\w*|salio|salir|primer\\w*|rapid\\w*',
  ]),
]

/** "Who did I share the garage with?" */
export const asksWhoShares = (text: string) => ofBox.test(text) && !besideSharing.test(text)

/** Whoever is to be called: "did I leave my wife's number?" */
const emergencyContact = anyOf([
  `my (${relatives.en}|partner|mum|mom|dad) ?s (\\w+ )?(number|phone)`,
  `(nummer|telefonnummer|handynummer) (von )?mein\\w* (${relatives.de})`,
  `(numer|telefon) (do )?(\\w+ )?(${relatives.ofPl})`,
  `(numero|telefono|movil) de mi (${relatives.es})`,
  '(emergency|ice) contacts?|(emergency|ice) (number|phone)|next of kin',
  'notfall(kontakt\\w*|nummer\\w*)|notfall (kontakt|nummer)',
  'kontakt\\w* (alarmow|awaryjn|ratunkow)\\w+|(kontakt|numer|telefon)\\w* w razie (wypadku|czego|w)',
  '(contacto|numero|telefono|persona) (de|en caso de|para) (una )?(emergencias?|accidente)',
])

/**
 * Goes by wording alone and does not check that the text is a question. The possessive may be
 * written "my partners number" or "my partner s number", since the pattern allows for an
 * apostrophe that was dropped or turned into a space.
 */
export const asksEmergencyContact = (text: string) => emergencyContact.test(text)
/**
 * Much wider than asksEmergencyContact: one word such as "medic" or "notfall" is enough, with no
 * contact or number beside it. It is a plain RegExp without the global flag, so repeated test
 * calls keep no position between them, and it expects lower-case text.
 */
export const tellsEmergency = /\b(emergenc\w*|notfall\w*|alarmow\w*|ratunkow\w*|medic\w*)\b/

/**
 * Matches "wifi", "wi fi" and "wlan" as whole words. A hyphen or capitals would not match, so the
 * text has to be folded first.
 */
export const wifi = /\b(wi ?fi|wlan)\b/

/**
 * Pattern fragments, not finished expressions: mealTime and besideMeal insert them inside
 * brackets, without which the bars would split the whole row. Because both share them, a word
 * added here is recognised as a meal and also ruled out after "before" or "after".
 */
const meals = {
  en: 'lunch\\w*|breakfast|dinner|brekk(ie|y)|supper|tea ?break|coffee ?break|grub|scran',
  de: 'mittag(s?pause|essen)?|fruhstuck\\w*|abendessen|jause|brotzeit|zmittag|znuni|vesper|essen(spause)?|(zu )?(futtern|essen)',
  pl: 'jemy|jesc|obiad\\w*|sniadani\\w*|kolacj\\w*|lunch\\w*|przerw\\w* (na )?(obiad|lunch|jedzeni)\\w*',
  es: 'com(ida|er|emos|en|e)|almuerzo|almorzar|almorzamos|desayun\\w+|cena\\w*|bocata',
}
/**
 * The question word has to come before the meal, at any distance. "When do i ride after lunch"
 * matches here too, and only the besideMeal check in asksMealTime turns it down, so the two
 * patterns have to be used together.
 */
const mealTime = anyOf([
  `(when|what time|how long|(until|till) when|which time)\\b.*\\b(${meals.en})`,
  `(wann|wie ?viel uhr|wie lang\\w*)\\b.*\\b(${meals.de})`,
  `(kiedy|ktorej|ktora|ile trwa|jak dlugo|ile mam)\\b.*\\b(${meals.pl})`,
  `(cuando|que hora|cuanto (dura|tiempo))\\b.*\\b(${meals.es})`,
])
/** "When do I ride after lunch?" asks for no meal. */
const besideMeal = anyOf([
  `(after|before|since|from|past) (the |my )?(${meals.en})`,
  `(nach|vor|seit) (dem |der |da |am )?(${meals.de})`,
  `(po|przed) (${meals.pl})`,
  `(despues|antes|tras) (de )?(la |el )?(${meals.es})`,
])

/** "When is lunch?" asks for more than whether there is food. */
export const asksMealTime = (text: string) => mealTime.test(text) && !besideMeal.test(text)

/**
 * Shared fragments that fuelThere, fuelBought and withFuel put inside brackets by language. A new
 * word reaches all of them and tellsFuel; a new language would reach only tellsFuel by itself,
 * because the others name their languages one by one.
 */
const fuel = {
  en: 'fuel|petrol|gasoline|gas|diesel',
  de: 'sprit\\w*|benzin\\w*|kraftstoff|diesel',
  pl: 'paliw\\w+|benzyn\\w+|wach[aeyą]',
  es: 'gasolina|gasoil|combustible|gasofa|nafta|bencina',
}
/**
 * Looks for a place or a chance to fill up, not for fuel as such. "Is there any petrol at the
 * circuit" matches, while the lookahead leaves out "is there fuel left", which is about the tank.
 * Since "where can i fill up" names no liquid, asksFuelThere has to check otherLiquid as well.
 */
const fuelThere = anyOf([
  `(petrol|gas|fuel|filling) (station|pump)s?|(is|are|was|were) there (any |some )?(${fuel.en})(?! (left|in|on)\\b)|^(any )?(${fuel.en}) at the (track|circuit)|(can|could|where|will|do) (\\w+ ){0,3}(get|buy|sell) (\\w+ )?(${fuel.en})|(can|could|where) (\\w+ ){0,4}(fill|fuel|gas|tank) up|refuel`,
  `tankstell\\w*|(kann|darf|konn\\w*|wo) (\\w+ ){0,6}tanken|(gibts?|gabs?|krieg\\w*|bekomm\\w*|verkauf\\w*) (\\w+ ){0,5}(${fuel.de})|^(${fuel.de}) (an|auf) der strecke`,
  `stacj\\w+ (paliw|benzynow)\\w*|(mozna|moge|da sie|gdzie) (\\w+ ){0,4}(za)?tankowac|(jest|bedzie|sprzedaja|kupie|dostane) (\\w+ ){0,3}(${fuel.pl})|na torze (jest|bedzie|bylo) (${fuel.pl})|^(${fuel.pl}) na torze`,
  `gasoliner\\w+|bencinera|estacion de servicio|(puedo|puede|podemos|donde) (\\w+ ){0,4}repostar|(puedo|puede|podemos|donde) (\\w+ ){0,4}(cargar|echar|comprar) (${fuel.es})|(hay|habia|venden|tienen|habra) (${fuel.es})|^(${fuel.es}) en el circuito`,
])

/** "Can I fill up at the track?" */
export const asksFuelThere = (text: string, scope: Scope) =>
  fuelThere.test(text) && !isOfMoney(scope) && !otherLiquid.test(text)
/**
 * True for any mention of fuel in any of the languages, whether or not something is asked about
 * it.
 */
export const tellsFuel = anyOf(Object.values(fuel))

/**
 * Verb and fuel are matched in both orders, because "what did i spend on petrol" and "how much did
 * the petrol cost" place them differently. The gap between them is unlimited, so "what did it cost
 * with fuel" matches too and is left for withFuel to reject.
 */
const fuelBought = anyOf([
  `(bought|buy|cost|spen[dt]|pa(y|id)|bl[eo]w|burnt?|burned|used?|filled|drop(ped)?|went)\\b.*\\b(${fuel.en})`,
  `(${fuel.en})\\b.*\\b(bought|cost|set me back|used?|burnt?|burned|filled)`,
  `how (much|many lit(re|er)s) (of )?(${fuel.en}) (did|have|was|went)|how much (was|were) (the |my )?(${fuel.en})|(${fuel.en}) (\\w+ )?how much`,
  `(${fuel.de}) (\\w+ )?wie ?viel|wie ?viel (war|wars|ging) (\\w+ )?(${fuel.de})`,
  `(${fuel.de})\\b.*\\b((ge)?kostet|gekauft|kauft|getankt|verbraucht|verfahren|verblasen|bezahlt|ausgegeben|gebraucht|gangen|kaufen|besorgen)`,
  `(kostet\\w*|zahlt|bezahlt|ausgegeben)\\b.*\\b(${fuel.de})`,
  `(kupi\\w+|kosztowa\\w+|wyda\\w+|zaplaci\\w+|zatankowa\\w+|spali\\w+|zuzy\\w+|wysz\\w+|posz\\w+)\\b.*\\b(${fuel.pl})`,
  `(${fuel.pl}) (\\w+ )?ile|ile (\\w+ )?(bylo|byla|za) (\\w+ )?(${fuel.pl})`,
  `(${fuel.pl})\\b.*\\b(kupi\\w+|kosztowa\\w+|wyda\\w+|zaplaci\\w+|spali\\w+|zuzy\\w+|wysz\\w+|posz\\w+)`,
  `(compr\\w+|cost\\w+|gast\\w+|pagu?[eoa]\\w*|deje|eche|consumi\\w*|quem\\w+)\\b.*\\b(${fuel.es})`,
  `(${fuel.es}) (\\w+ )?cuanto|cuanto (fue|era|salio) (\\w+ ){0,2}(${fuel.es})`,
  `(${fuel.es})\\b.*\\b(compr\\w+|cost\\w+|gast\\w+|pagu?[eoa]\\w*|consumi\\w*)`,
])
/** "How many litres was it?" */
const litres = anyOf([
  'how many (lit(re|er)s?|gallons?) (did|was|were|have)',
  'wie ?viele? liter (war|waren|warens|hab|habe|hob|sind|san)',
  'ile litrow (bylo|to bylo|wlal|zatankowal|spalil|poszlo|wyszlo)\\w*',
  'cuantos litros? (le |me )?(fue|fueron|eran|eche|puse|gaste|compre)',
])
/**
 * Keeps oil, water and coolant out of the fuel questions; German oil is covered as both "ol" and
 * "oel". asksFuelThere, further up, reads this constant only when it is called, so it works once
 * the module has loaded but would throw if called while the module is still being evaluated.
 */
const otherLiquid =
  /\b(oil|water|coolant|(motor|gabel)?(ol|oel)|wasser|kuhl\w*|olej\w*|wod[ay]|plyn\w*|aceite|agua|refrigerante)\b/
/** "What did it cost, with fuel?" asks for more than the fuel. */
const withFuel = anyOf([
  `(with|including|incl|plus|and|without) (the |my )?(${fuel.en})`,
  `(mit|inkl\\w*|samt|und|ohne|plus) (dem |den )?(${fuel.de})`,
  `(razem z|z|i|wliczajac|bez) (${fuel.pl})`,
  `(con|y|incluid[ao]|mas|sin) (la |el )?(${fuel.es})`,
  `(${fuel.en}) (\\w+ ){0,3}(included|and all)`,
  `(${fuel.de}) (\\w+ ){0,2}(inklusive|inkl|inbegriffen|eingerechnet|mitgerechnet)`,
  `(${fuel.pl}) (\\w+ )?wliczon\\w+`,
  `(${fuel.es}) (\\w+ )?incluid[ao]`,
])
/**
 * One of these nuances is enough for asksFuelBought to give way, because the cost asked about is
 * then another or a larger one. The Nuance type makes the compiler reject a misspelt name.
 */
const ofOtherCosts: Nuance[] = [
  'lodging',
  'catering',
  'travelling',
  'everything',
  'entryFee',
  'dearest',
]

/**
 * The first three conditions rule out the whole question; after them either of two routes is
 * enough. A text that names fuel must not have it as an extra: "what did it cost with fuel"
 * matches fuelBought but also withFuel, so it fails. The litres route needs no fuel word, so "how
 * many litres did i use" passes, while "how many litres was the oil change" is stopped by
 * otherLiquid.
 */
export const asksFuelBought = (text: string, { said, nuances, category }: Scope) =>
  category !== 'progress' &&
  !said.has('altogether') &&
  !ofOtherCosts.some((one) => nuances.has(one)) &&
  ((fuelBought.test(text) && !withFuel.test(text)) ||
    (litres.test(text) && !otherLiquid.test(text)))

/** "What do I have to budget for a track day?" asks what one costs. */
export const budget = anyOf([
  '(?<!\\b(to|should i|do i|must i|you|i) )budget\\w*|(money|cash) (\\w+ )?(set aside|put aside)|set aside for (it|this|that)',
  '\\w+budget\\w*|(geld|kohle|euro) (\\w+ )?(eingeplant|veranschlagt)|wie ?viel (\\w+ ){0,4}(eingeplant|veranschlagt)',
  'budzet\\w*|przeznacz(on|yl)\\w*',
  'presupuest\\w*|(dinero|plata) (\\w+ )?(apartad|reservad)[oa]',
])
/**
 * Wants a booking word joined to a number or code, so "booking" alone does not count. German
 * expects one compound such as "buchungsnummer", and Spanish also accepts "localizador" by itself.
 */
export const bookingNumber = anyOf([
  '(booking|confirmation|order|reservation) (number|no|ref\\w*|code)',
  '(buchungs|bestell|reservierungs|auftrags)(nummer|code)',
  'numer\\w* (rezerwacji|zamowienia|potwierdzenia)',
  '(numero|codigo) de (la )?(reserva|pedido|confirmacion)|localizador',
])
/**
 * Only what the rider or his group has already eaten: "what did we eat" and "what did i have for
 * lunch" match, "what can i eat" does not. The time of a meal belongs to asksMealTime.
 */
export const eaten = anyOf([
  'what (did|have) (i|we) (\\w+ )?(eat|eaten|have for)',
  'was (hab|habe|hob|haben|hamma) (ich |i |wir |ma )?(\\w+ ){0,4}(gegessen|gessen|gfuttert|gefuttert)',
  'co (\\w+ ){0,3}(z?jadl\\w+|z?jedl\\w+)',
  'que (\\w+ )?(comi|comimos|cene|cenamos|almorce|almorzamos|desayune)',
])

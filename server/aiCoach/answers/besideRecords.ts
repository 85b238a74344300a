/** What no record of a rider could hold: the name of his cat, or a song from the next box. */

import type { Texts } from '../../lib/language'
import { anyOf } from '../questions/askingHow'
import type { Scope } from '../questions/scope'
import type { FigureAnswering } from './figureAnswers'
import { partKindsOf } from './partAnswers'
import { anybody, namesOf, relatives } from './strangers'

/**
 * Recognises questions that a rider's records cannot answer and replies with one fixed sentence.
 * Most of the patterns are gathered in asksBesideRecords. Punctuality, opening hours and new gear
 * have tests of their own, which a caller has to ask separately. The patterns are written without
 * accents and partly in misspelled forms, so they expect text that has already been simplified and
 * corrected.
 */
const notInRecords: Texts = {
  en: 'I find nothing about that in your records.',
  pl: 'Nic o tym nie ma w Twoich zapisach.',
  de: 'Darüber finde ich nichts in deinen Aufzeichnungen.',
  es: 'No encuentro nada de eso en tus registros.',
}

/**
 * These strings are put into larger patterns, in ofPetDescribed within a group, so each has to
 * stay a plain list of alternatives. Polish has a second list, ofPl, with the forms a noun takes
 * after "of": "kot" is the cat, "kota" is of the cat.
 */
const pets = {
  en: 'cat|kitten|dog|puppy|hamster|parrot|horse|rabbit|goldfish|pet|budgie',
  de: 'katze|kater|katz|hund|hamster|papagei|pferd|hase|kaninchen|goldfisch|haustier|wellensittich',
  pl: 'kot|kotka|kotek|pies|piesek|chomik|papuga|kon|krolik|rybka',
  ofPl: 'kota|kotki|kotka|psa|pieska|chomika|papugi|konia|krolika|rybki',
  es: 'gat[oa]|perr[oa]|hamster|loro|caballo|conejo|pez|mascota',
}
/**
 * This namesOf comes from strangers and builds a pattern. The one that behindFastest uses has the
 * same name but reads the records.
 */
const ofPet = namesOf(pets)

/** "What's that fat ginger cat under the bar called?" */
const ofPetDescribed = anyOf([
  `what(?: ?s| is| was) (?:the|that|this) (?:\\w+ ){0,3}(?:${pets.en}) (?:\\w+ ){0,5}called`,
  `names? of (?:the|that|this) (?:\\w+ ){2,3}(?:${pets.en})`,
  `wie (?:heisst|hiess) (?:der|die|das|diese[rs]?) (?:\\w+ ){2,3}(?:${pets.de})`,
  `(?:sie nazywa|nazywa sie|ma na imie|wabi sie) (?:\\w+ ){2,3}(?:${pets.pl})`,
  `como se llama (?:el|la|es[ea]|est[ea]) (?:\\w+ ){2,3}(?:${pets.es})`,
])

// "playing" may have been corrected to "paying"
const ofEntertainment = anyOf([
  '(what|which|name of the|what s the) (\\w+ )?(song|music|film|movie|joke|(band|tune) (\\w+ )?pl?ay\\w*)',
  '(was fur|welche[rsn]?|wie (heiss|heisst|hiess)) (\\w+ )?(lied|song|musik|film|band|witz)',
  '(jak(a|i|ie)|co za|ktor(a|y)|tytul) (\\w+ )?(piosenk[aie]|muzyk[aie]|utwor|film|zespol gral|kawal)',
  '(que|cual|como se llama(ba)?) (\\w+ )?(cancion|musica|pelicula|chiste|tema sonaba)',
])

/**
 * The title needs a linking word after it, or in Polish at least one more word, so "the capital of
 * Spain" matches and "capital" alone does not.
 */
const ofWorld = anyOf([
  '(president|prime minister|capital|king|queen) of',
  '(prasident|kanzler|hauptstadt|konig)(in)? (von|der|des)',
  '(prezydentem|premierem|stolica|krolem) \\w+',
  '(presidente|capital|rey|reina) de(l)?',
])

/** "Does Márquez win the world title again?" */
const ofChampions = anyOf([
  '(wins?|winning|becomes?) (\\w+ ){0,5}(world (title|champion(ship)?)|motogp|superbikes?)',
  '(gewinnt|gwinnt|holt|wird) (?!ich |i )(\\w+ ){1,6}(wm|weltmeister(titel)?|motogp)',
  '(wygra|zdobedzie|zostanie) (\\w+ ){0,5}(motogp|mistrz\\w* swiata)',
  '(gana|ganara|va a ganar|sera) (\\w+ ){0,5}(mundial|motogp|campeon del mundo)',
])

/** "What's my wife cooking tonight?", where "kocht" may have been corrected to "koscht". */
const ofCooking = anyOf([
  `what(?: s| is| does| will)? my (?:${relatives.en}) (?:\\w+ )?cook(?:ing|s)?`,
  `was ko(?:ch|sch)t (?:\\w+ )?(?:${relatives.de})`,
  `co (?:\\w+ )?(?:${relatives.pl}) (?:\\w+ )?(?:u)?gotuje|co (?:u)?gotuje (?:\\w+ )?(?:${relatives.pl})`,
  `que (?:va a )?cocinar?a? mi (?:${relatives.es})`,
])

/** "Does the lady at the food stall still sell those sausages?" */
const ofSelling = anyOf([
  `(?:does|will|is) (?:the|that) (?:\\w+ )?(?:${anybody.en}) (?:\\w+ ){0,8}sell(?:ing)?`,
  `verkauft (?:die|der|das) (?:\\w+ )?(?:${anybody.de})`,
  `(?:${anybody.pl}) (?:\\w+ ){0,8}sprzedaje`,
  `(?:${anybody.es}) (?:\\w+ ){0,8}vende`,
])

/** "Until when is there light today?" */
const ofDaylight = anyOf([
  '(how long|until when|till when|what time) (\\w+ ){0,4}(daylight|light outside|get(s|ting)? dark|sun ?set|sun ?rise|sun (go|goes|set|sets) down)|when (\\w+ ){0,3}(get(s|ting)? dark|sun ?set|sun ?rise)',
  '(wie lange?|bis wann) (\\w+ ){0,4}(hell|licht)|wann (\\w+ ){0,3}(dunkel|finster|hell|sonnen(unter|auf)gang)',
  '(do ktorej|jak dlugo|od ktorej) (\\w+ ){0,3}(widno|jasno)|(kiedy|o ktorej) (\\w+ ){0,3}(ciemno|sciemnia|zmierzch|zachod slonca|zachodzi slonce|wschod slonca)',
  'hasta (que|q|k) hora (\\w+ ){0,2}luz|hasta cuando (\\w+ ){0,2}luz|(cuando|hora) (\\w+ ){0,2}(anochece|oscurece|de noche|amanece|pone el sol)',
])

/**
 * After "will", the words "i", "we", "it" and "the" are barred, and "es", "das" and "die" after
 * "kommt", which leaves mostly people: "will josef be on time" matches, "will it come on time"
 * does not. Polish and Spanish have no such bar, so there only the checks for parts and tires in
 * asksIfPunctual keep deliveries out.
 */
const onTime = anyOf([
  'will (?!(?:i|we|it|the) )(\\w+ ){1,4}(be|come|arrive|turn up|show up) (\\w+ )?(on time|punctual)',
  'kommt (?!(?:es|das|die) )(\\w+ ){1,4}punktlich',
  '(przyjedzie|przyjdzie|zjawi sie|bedzie) (\\w+ ){0,3}(punktualnie|na czas)',
  '(llegara?|va a (llegar|venir)) (\\w+ )?(puntual|a tiempo)',
])

/** "Will Josef be on time?", but not "will the pads arrive on time?" */
export const asksIfPunctual = ({ said, nuances }: Scope, text: string) =>
  onTime.test(text) &&
  !partKindsOf({ said, nuances }).length &&
  !(['part', 'stock', 'tire', 'tires'] as const).some((topic) => said.has(topic))

/**
 * Serves twice: to find a shop in the text, and in asksOnlyOpening to cut it out. That is why the
 * words before it belong to the pattern: if "bike shop" lost only "shop", "bike" would be left
 * over and the question would seem to ask for more.
 */
const shop = anyOf([
  'baker(y|s)|(super|farmers )?markets?|(corner |bike |spare parts )?shops?|stores?|dealers?|chippy|pubs?|(burger|pizza|kebab|food|noodle) (joints?|places?|vans?)|cafes?|restaurants?|pharmac(y|ies)|chemists?|butchers?|(petrol|gas) station|post office|bank',
  'backer(ei)?|supermarkt|laden|geschafte?|handler|metzger(ei)?|fleischer(ei)?|apotheke|tankstelle|kneipe|wirtshaus|gasthaus|imbiss|kiosk|post|bank|baumarkt',
  'piekarni\\w*|sklep\\w*|aptek\\w*|stacj\\w* (benzynow|paliw)\\w*|knajp\\w*|restauracj\\w*|kawiarni\\w*|zabk\\w*|poczt\\w*|salon\\w*',
  'panaderia|tiendas?|supermercado|farmacia|gasolinera|restaurantes?|cafeteria|kiosco|carniceria|concesionario|correos',
])
/**
 * The words barred after "open" belong to the motorcycle, the pit lane or a helmet, as in "open
 * exhaust" or "open face". German splits its verb, so up to six words may stand between "hat" and
 * "auf".
 */
const opening = anyOf([
  'open(s|ed|ing)?(?! (air|exhaust|pipe|clutch|pit|face))|closed?|closes|shut',
  '(ge)?offnet|offen|geoffnet|offnungszeiten|geschlossen|schliesst|(hat|haben|macht) (\\w+ ){1,6}(auf|zu)',
  'otwart\\w*|otwiera\\w*|czynn\\w*|zamkniet\\w*|zamyka\\w*',
  'abiert\\w*|abren?|cerrad\\w*|cierran?',
])

/** "Is the bakery next to the circuit open on Tuesday?" */
export const asksOpeningHours = (text: string) => shop.test(text) && opening.test(text)

/**
 * Filler that adds nothing to a question about opening hours: places, days and small words. It is
 * only ever cut out, never used to recognise anything, so a new word here makes asksOnlyOpening
 * accept more questions.
 */
const beside = anyOf([
  'near|next|to|by|beside|opposite|at|in|outside|the|this|track|circuit|paddock|village|gonna|going|be|still|today|tomorrow|on|\\w+day',
  'neben|bei|an|am|im|gegenuber|der|dem|den|die|das|strecke|rennstrecke|fahrerlager|dorf|noch|heute?|morgen|\\w+tag',
  'obok|przy|kolo|na|w|toru|torze|torem|padoku|jest|bedzie|jeszcze|dzis|dzisiaj|jutro|niedziel[ea]|sobote',
  'al|lado|del|de|la|el|junto|en|frente|circuito|pista|paddock|pueblo|esta|estara|hoy|manana|domingo|sabado',
])
/**
 * Bound to the start of the text, so "when" in the middle of a sentence does not make it a
 * question.
 */
const asking =
  /^(is|are|will|when|what time|does|do|hat|ist|wann|macht|czy|o ktorej|kiedy|esta|estara|abre|cuando|a que hora)\b/

/** "Is the burger joint next to the track gonna be open", and nothing else */
export function asksOnlyOpening(text: string) {
  // Cuts out whatever belongs to such a question and keeps the rest. "Is the burger joint next to
  // the track gonna be open" loses "is", then "burger joint", then "open", then the filler, and
  // nothing remains. "Is the bakery open for dogs" keeps "for dogs". The patterns are copied with
  // the g flag to replace each match, and a space goes in so that the words on either side do not
  // join.
  const rest = [asking, shop, opening, beside].reduce(
    (left, way) => left.replace(new RegExp(way, 'g'), ' '),
    text,
  )
  // An empty rest is not enough, since "the track" alone would leave nothing either. The text also
  // has to begin as a question and name both a shop and its opening.
  return asking.test(text) && asksOpeningHours(text) && !rest.trim()
}

/** "Should I buy a new helmet?": no record tells how old the rider's own gear is. */
export const asksForNewGear = anyOf([
  '(should|shall|must|do) i (\\w+ ){0,3}(buy|get|replace) (a |an |my |some )?(new )?(helmet|lid|leathers|gloves|boots|back protector)',
  '(soll|sollte|muss) ich (\\w+ ){0,4}(helm|lederkombi|kombi|handschuhe|stiefel|ruckenprotektor) (\\w+ )?(kaufen|holen|ersetzen)',
  '(powinien\\w*|powinnam|czy|musze) (\\w+ ){0,2}kupic (sobie )?(now\\w+ )?(kask|kombinezon|rekawice|buty|ochraniacz)',
  '(deberia|tengo que|debo) (comprar(me)?|cambiar) (de |un |el |unos |unas |los |las )?(nuev\\w+ )?(casco|mono|guantes|botas|espaldera)',
])

/**
 * The first pattern is built from the pet names alone, the second takes pets that are described,
 * as in "that fat ginger cat".
 */
export const asksPet = (text: string) => ofPet.test(text) || ofPetDescribed.test(text)

/**
 * One match is enough. Pets are tested last, through asksPet, which also serves on its own.
 */
export const asksBesideRecords = (text: string) =>
  [ofEntertainment, ofWorld, ofChampions, ofCooking, ofSelling, ofDaylight].some((way) =>
    way.test(text),
  ) || asksPet(text)

/**
 * Takes nothing from the records or the question, so whatever leads here gets the same sentence.
 */
export const besideRecords: FigureAnswering = (_, { say }) => ({
  head: say(notInRecords),
  isGeneral: true,
})

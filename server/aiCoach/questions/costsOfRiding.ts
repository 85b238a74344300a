/** How riders ask what their riding costs them as a whole, and for costs that no record holds. */

import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import { anyOf } from './askingHow'
import { noting } from './writingAsked'

/**
 * Each list of patterns here goes English, German, Polish, Spanish. The words are spelt without
 * accents, so a text must arrive that way too: "für die Bikes" would miss "fur die bikes". Riding
 * as a whole is meant, so "on the bikes" counts and "on my bike" doesn't.
 */
const hobby = anyOf([
  '(on|for) (the|my|our) bikes|(the|this|my|our) (\\w+ )?(hobby|habit|addiction|passion|sport|racing|riding|malarkey|lark|business|madness|obsession|track ?day(s|ing)? (thing|lark|habit|game))',
  'fur (die|meine) (motorrader|bikes|mopeds)|(das|dieses|mein|unser|ganze) (\\w+ )?(hobby|vergnugen|laster|gaudi|rennsport|motorsport|rennstreckenfahren|moped ?fahren|motorradfahren)|(die|meine) (leidenschaft|sucht|rennerei|fahrerei)',
  'na (te )?(motocykle|motory)|hobby|pasj[aięe]|to (cale )?(jezdzenie|sciganie|upalanie)|(ta|cala) zabawa',
  '(con|en) (las|mis) motos|(el|este|mi|del) (\\w+ )?(hobby|vicio|deporte)|(la|esta|mi) (\\w+ )?(aficion|aventura|pasion)|esto de (las motos|rodar|correr)',
])

/** "What did the season cost?", where the season itself is what was paid for. */
const span = {
  en: '(season|year)',
  de: '(saison|jahr|rennsaison)',
  pl: '(sezon|rok)',
  es: '(temporada|ano)',
}
const spanCost = anyOf([
  `(the|this|whole|entire|my) ${span.en} (\\w+ ){0,2}(cost|set me back|run me)|(cost|price) of (the|this|my) (\\w+ )?${span.en}`,
  `(die|das|diese|ganze|meine) ${span.de} (\\w+ ){0,3}(ge)?kost\\w*|(hat|kostet) (\\w+ )?(die|das|diese) (\\w+ )?${span.de} (\\w+ )?(ge)?kost\\w*`,
  `(ten|caly|moj) ${span.pl} (\\w+ ){0,2}koszt\\w*|koszt\\w* (\\w+ )?(ten|caly|moj|mnie) (\\w+ )?${span.pl}`,
  `(la|esta|toda la|mi) ${span.es} (\\w+ ){0,3}(cost|cuesta|sal)\\w*|(cost|cuesta|sal)\\w* (\\w+ )?(la|esta|toda la|mi) ${span.es}`,
])

export const namesHobby = (text: string) => hobby.test(text)
/**
 * Wider than namesHobby: whatever names the hobby passes here as well, and so does a season or
 * year that was itself paid for.
 */
export const namesWholeSpan = (text: string) => hobby.test(text) || spanCost.test(text)

/** "How much poorer am I?" names no money. */
const poorer = anyOf(['poorer', 'armer', 'biedniejsz\\w*|ubozsz\\w*', 'mas pobre'])
export const asksHowPoor = (text: string) => poorer.test(text)

const soFar = anyOf([
  '(has|did|have) (\\w+ ){0,3}(cost|spent|spend|paid|put|sunk)|i (ve )?(spent|paid|put|sunk)',
  '(hat|habe?) (\\w+ ){0,5}(gekostet|ausgegeben|reingesteckt|gezahlt)|(gekostet|ausgegeben|reingesteckt) (hat|habe?)',
  '(kosztowal|wydal|wlozyl|wpakowal)\\w*',
  '(ha|han|he|llevo) (\\w+ )?(costado|gastado|metido|pagado)|(me )?costo|gaste',
])

/** "What has she cost me since I have her?" */
export const asksCostSoFar = (text: string) => soFar.test(text)

/**
 * Mostly idioms and past forms that don't need the word money: "how much did it set me back in
 * August" matches by "set me back".
 */
const paidFor = anyOf([
  '(set|sets|setting|knock(ed)?|run|ran) (me|us) (back)?|(total|whole) damage|what (was|is|s) the damage|how much (was|were) (the|my|our)|how much did i (pay|spend|blow|drop)|i (paid|spent)',
  'gekostet|gezahlt|bezahlt|ausgegeben|hingelegt|draufgegangen|drauf ?ging(en)?',
  '(kosztowal|zaplacil|wydal)\\w*|(poszlo|wyszlo) (mi |mnie )?(na|za)',
  '(costo|costaron|costado|pague|gaste|gastado|dejado)',
])

/** Some phrases for money are read as others: "how much did it set me back in August?" */
export const asksPaid = (text: string) => paidFor.test(text)

/** Words for spending that mean money only beside what was paid for: "how much of that is gas?" */
const spentOn = anyOf([
  'how much of (that|it|this|the (total|bill|money|sum))|how much (went|goes|did i (drop|blow|burn))|(shell|fork)(ed)? out|what did i (drop|blow)|whats? .*\\b(costing|running|setting) me',
  '(wie ?viel|was) (\\w+ ){0,2}davon|(ge)?zahlt|(ge)?blecht|hingeblattert|ausgeben|losgeworden|draufgegangen|verbraten',
  'ile (\\w+ )?z (tego|czego)|dali(smy)?|dalysmy|dal[ae]m|ile (\\w+ ){0,3}(poszl|wyszl|zeszl)[oa] (\\w+ )?(na|za)|(za|wy)?placil\\w*|puscil\\w*|wybul\\w+|przepuscil\\w*',
  '(cuanto|q|que) (\\w+ )?de (eso|esto|ahi|ello)|cuanto (\\w+ )?((se )?(me|nos) )?(fue|fueron|ha ido|han ido|va|deje|dejamos|fundi|puli|salio|salieron|solte|soltamos)',
])
/**
 * A match alone doesn't prove that money is meant: "how much of that was under braking" matches
 * too. The caller has to find the thing paid for as well.
 */
export const asksSpentOn = (text: string) => spentOn.test(text)

/**
 * Compounds count in German, so "hinterreifen" is found through its ending, and Polish words are
 * matched by their stem because their endings change.
 */
const rubber = anyOf([
  'tyres?|tires?|rubber|slicks?',
  '\\w*reifen|gummis?|schlappen',
  'opon\\w*|gum[aey]?|kapci\\w*',
  'neumaticos?|gomas|ruedas|cubiertas',
])
/**
 * Words that turn a question about tires away from money, to their age, wear, pressure or
 * distance. "And how much of it went on tires" has none of them, "how many laps are the tires good
 * for" has "laps".
 */
const otherThan = anyOf([
  'when|laps?|km|press\\w+|left|worn|old|new',
  'wann|runden?|km|druck|neue?n?|alt',
  'kiedy|okraz\\w+|km|cisn\\w+|now\\w+',
  'cuando|vueltas?|km|pres\\w+|nuev\\w+',
])

/** "And how much of it went on tires?" */
export const asksShareOfTires = (text: string) => rubber.test(text) && !otherThan.test(text)

/**
 * `name` is what to call the thing in each language, `words` finds it in a question. The patterns
 * are shared by all calls, so they must carry no g flag: test() would then start where the last
 * match ended and miss things.
 */
type Thing = { name: Texts; words: RegExp }

/**
 * The order here is also the order of the results of unrecordedCostsIn, whatever the order in the
 * question: "food and fuel" gives fuel first. Some words count only in company. "Gas" after "on
 * the" or "full" is the throttle and no fuel, and shipping needs a motorcycle or a pronoun with a
 * direction, so that "shipping" of parts isn't taken for it.
 */
const unrecordedCosts: Thing[] = [
  {
    name: { en: 'fuel', pl: 'paliwo', de: 'Sprit', es: 'gasolina' },
    words: anyOf([
      'fuel|petrol|gasoline|(?<!(on the|full) )gas|diesel',
      'sprit|benzin\\w*|kraftstoff|diesel|tanken',
      'paliw\\w+|benzyn\\w+|wach[aey]|(?<=\\b(na|za|z) )rop[aey]|tankowani\\w+|diesl\\w*',
      'gasolina|gasoil|gasofa|combustible|nafta|bencina',
    ]),
  },
  {
    name: { en: 'places to stay', pl: 'noclegi', de: 'Übernachtungen', es: 'alojamiento' },
    words: anyOf([
      'hotels?|motel|hostel|air ?bnb|b (n |and )?b|accommodation|lodgings?|digs|camp ?site|(place|somewhere) to (stay|sleep|kip)|(for|on) sleeping|staying over(night)?|overnight stay|(hotel|the|a|my) room',
      'hotels?|unterkunft|pension|ferienwohnung|fewo|ubernacht\\w+|campingplatz|airbnb|furs? (schlafen|schlofn|pennen)|schlafplatz|zimmer|quartier',
      'hotel\\w*|nocleg\\w*|kwater\\w*|pensjonat\\w*|kemping\\w*|spani[ea]|nocowani\\w*|pok(oj|oje)|hostel\\w*',
      'hotel(es)?|hostal|alojamiento|hospedaje|habitacion|camping|pension|(en|por|para) (dormir|pernoctar)',
    ]),
  },
  {
    name: { en: 'food', pl: 'jedzenie', de: 'Essen', es: 'comida' },
    words: anyOf([
      'food|lunch(es)?|dinners?|breakfasts?|meals?|drinks|beers?|snacks?',
      'essen|mittagessen|abendessen|fruhstuck|verpflegung|brotzeit|jause|bier',
      'jedzeni\\w*|obiad\\w*|kolacj\\w+|sniadani\\w*|piw\\w+|zarci\\w+',
      'comida|(la|una|las|de) cenas?|almuerzo|desayuno|bocatas?|cervezas?',
    ]),
  },
  {
    name: { en: 'travel', pl: 'podróż', de: 'Anfahrt', es: 'viaje' },
    words: anyOf([
      'tolls?|ferry|vignette|(getting|drive|trip|journey) there|van hire',
      'maut|anfahrt|anreise|vignette|fahrtkosten',
      'dojazd\\w*|winiet\\w+|autostrad\\w+|prom',
      'peajes?|ferry|vineta|desplazamiento',
    ]),
  },
  {
    name: {
      en: 'shipping a motorcycle',
      pl: 'transport motocykla',
      de: 'Transport eines Motorrads',
      es: 'envío de una moto',
    },
    words: anyOf([
      '(ship|shipping|freight|send(ing)?|transport(ing)?|fly(ing)?) (it|her|him|them|the (\\w+ )?(bikes?|motorcycles?)|my (\\w+ )?(bikes?|motorcycles?)) (\\w+ )?(to|over|across|by|there|back|home)',
      '(verschiff\\w*|spedition|(per|mit dem) (schiff|spediteur|container)|(motorrad|bike|moped)transport\\w*)',
      '(wysla\\w*|wyslij|wyslan\\w*|przewiez\\w*|przewoz\\w*|transport\\w*) (\\w+ )?(statkiem|kontener\\w*|motocykl\\w*|moto|jej|go|ja|kurierem|laweta)',
      '(mandar|enviar|embarcar|transportar|llevar)(la|lo|las|los)? (\\w+ ){0,3}(en barco|por barco|en avion|por agencia|en contenedor|en grua)|flete|envio de la moto',
    ]),
  },
  {
    name: {
      en: 'tickets for spectators',
      pl: 'bilety dla widzów',
      de: 'Karten für Zuschauer',
      es: 'entradas de público',
    },
    words: anyOf([
      '(spectators?|visitors?|grandstand|guest) (\\w+ )?(tickets?|entry|admission|pass(es)?|fee)|(tickets?|entry|admission) (\\w+ )?for (\\w+ )?(spectators?|visitors?|guests?|watching)|(pay|cost) (\\w+ ){0,3}to (come and )?watch',
      '(zuschauer|besucher|tribunen|gaste)(karten?|tickets?|eintritt|preise?)|(eintritt|karten?|tickets?) (\\w+ )?fur (\\w+ )?(zuschauer|besucher|gaste|begleitung)|(zuschauer|besucher) (eintritt|zahlen|ticket)',
      '(bilet\\w*|wstep|wejscie|wejsciowk\\w+) (\\w+ )?(dla|na) (\\w+ )?(widz\\w*|kibic\\w*|gosci\\w*|publicznosc\\w*|trybun\\w*)',
      '(entradas?|tickets?|pase) (\\w+ )?(de|para|del) (\\w+ )?(publico|espectador\\w*|visitantes?|acompanantes?|grada|tribuna)',
    ]),
  },
]

/** The things in a question whose costs no record holds. */
export const unrecordedCostsIn = (text: string) =>
  unrecordedCosts.filter(({ words }) => words.test(text))

const amountOfFuel = anyOf([
  'how (much|many lit(re|er)s of) (fuel|petrol|gas|diesel)',
  'wie ?viele? (liter )?(sprit|benzin|diesel)',
  'ile (litrow )?(paliwa|benzyny|wachy|ropy)',
  '(cuanta|cuantos litros de) (gasolina|gasofa|gasoil|nafta|bencina)',
])

/** "How much fuel did I use?" asks for litres. */
export const asksAmountOfFuel = (text: string) => amountOfFuel.test(text)

/**
 * Words that leave the thing out stand beside those that add it, because "without fuel" also asks
 * about the other costs.
 */
const joining =
  '(with|including|incl|plus|and|without|mit|inkl|inklusive|samt|und|ohne|z|ze|i|oraz|bez|wliczajac|con|y|mas|sin|incluid[ao]s?|incluyendo)'
const article = '(the|my|dem|der|den|die|das|la|el|los|las)'

/**
 * Tested on what stands before the thing, hence the space and the end of the text after the
 * joining word. A word must come before it as well, so "and the gas" at the start of a message
 * joins nothing.
 */
const joined = new RegExp(`\\w ${joining} (${article} )?$`)
const included =
  /^\w+ (\w+ ){0,3}(included|and all|inklusive|inkl|inbegriffen|eingerechnet|mitgerechnet|wliczon\w+|incluid[ao]s?)\b/

/** "What did the day cost, with fuel?" or "fuel included?" asks for more than the fuel, "what did food and fuel cost?" doesn't. */
export const isBesideCosts = (text: string) => {
  // The earliest thing in the text decides, and the list isn't in that order, so the smallest
  // position is taken. If the text names none, Math.min() gives Infinity: the whole text then
  // counts as standing before, and nothing as standing after.
  const first = Math.min(...unrecordedCostsIn(text).map(({ words }) => text.search(words)))
  // "what did the day cost with fuel" is cut to "what did the day cost with ", which ends in a
  // joining word. "what did food and fuel cost" is cut at food, so only "what did " is looked at
  // and the "and" between the two things doesn't count. "fuel included" has nothing before it and
  // matches by what follows. Punctuation must be gone already, as a comma before "with" would
  // prevent the match.
  return joined.test(text.slice(0, first)) || included.test(text.slice(first))
}

/**
 * Words that may stand around the thing without asking for anything more. A month or an event
 * isn't among them, so a question that names one has something left over.
 */
const beside = anyOf([
  'and|so|but|what about|how about|the|for|on|its own|by itself|alone|only|just|costs?|money|then|my|that',
  'und|aber|der|die|das|den|fur|furs|nur|allein(?:e|ig)?|kosten|geld|was ist mit|dann|mein\\w*',
  'a|i|samo|sama|sam|za|na|tylko|koszty?|co z',
  'y|pero|el|la|los|las|de|en|por|solo|sola|solamente|coste|costo|que hay|mi',
])

/** "And the gas?" */
export const namesOnlyUnrecorded = (text: string) => {
  const named = unrecordedCostsIn(text)
  // The things are taken out before the small words, because some patterns look at the word before
  // them: "ropa" is fuel only after "na", "za" or "z", and "na" is one of the small words. The
  // patterns are copied with the g flag since replaceAll throws without it.
  const rest = named
    .reduce((left, { words }) => left.replaceAll(new RegExp(words, 'g'), ' '), text)
    .replaceAll(new RegExp(beside, 'g'), ' ')
  // "and the gas" leaves only spaces and passes, "and the gas in june" leaves "june" and doesn't.
  // The count is needed because a message of small words alone, such as "and the", leaves nothing
  // either.
  return named.length > 0 && !rest.trim()
}

/**
 * Looked for in the text as typed, as it needs the currency signs and the Polish ł. A currency
 * word mustn't run on into more letters, so "45 europa" is no amount. \b couldn't check that,
 * since ł is no word character and "45 zł" would fail at its end.
 */
const amount =
  /\d ?(euros?|eur|quid|pounds?|bucks|dollars?|zł|zl|złot\w+|pln|chf|franken|pavos|pesos|czk)(?!\p{L})|\d ?[€£$]|[€£$] ?\d/iu

/** "Note 45 euros for dinner" */
export const asksToNoteCost = (text: string) => noting.test(plain(text)) && amount.test(text)

/**
 * The whole message has to fit, from ^ to $, as the price of something named earlier is asked for.
 * "and what did that cost" fits, "what did that day cost" names its own subject and doesn't. A
 * question mark left at the end would prevent the match.
 */
const itsPrice = new RegExp(
  `^(${[
    '(and |so )?(what|how much) (did|was|has) (it|that|this|they|the (job|fun|whole thing|damage)|i pay)( all)?( cost| set| pay)?( me)?( back)?( for (it|that|them))?',
    '(und )?(was|wie ?viel) (hat|habe?n?) (mich )?(das|es|die|der (ganze )?spass|das ganze|i|ich)( mich)?( dafur| fur die)? ?(gekostet|kost|(be|ge)?zahlt)',
    '(a |i )?ile (to |one |mnie |za (to|nie|nia|niego) |ta przyjemnosc )*(kosztowal\\w*|zaplacil\\w*|wyszl\\w*|dal[ae]m)( to| one| mnie| za (to|nie|nia|niego))*',
    '(y )?cuanto (me |se )?(costo|costaron|ha costado|han costado|pague|salio|salieron|fue)( eso| la broma| la fiesta| por (eso|ellas|ellos))?',
  ].join('|')})$`,
)

/** "And what did that cost?", after something that was done */
export const asksItsPrice = (text: string) => itsPrice.test(text)

/** People who are in none of the rider's records: "what's the name of the marshal's wife?" */

import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import { anyOf } from '../questions/askingHow'
import type { Scope } from '../questions/scope'
import { nuancesIn, read } from '../questions/topics'
import type { FigureAnswering } from './figureAnswers'
import { partKindsOf } from './partAnswers'

const texts = {
  name: {
    en: 'The name of this person is not recorded.',
    pl: 'Imię tej osoby nie jest zapisane.',
    de: 'Der Name dieser Person ist nicht eingetragen.',
    es: 'El nombre de esta persona no está anotado.',
  },
  details: {
    en: 'Nothing is recorded about this person.',
    pl: 'O tej osobie nic nie zapisano.',
    de: 'Über diese Person ist nichts eingetragen.',
    es: 'No hay nada anotado sobre esta persona.',
  },
} satisfies Record<string, Texts>

/** People by language, as they stand where their name is asked for; in Polish also as "the name of the wife". */
export const relatives = {
  en: 'wife|husband|daughter|son|sister|brother|mother|father|girlfriend|boyfriend',
  de: '(?:ehe)?frau|(?:ehe)?mann|tochter|sohn|schwester|bruder|mutter|vater|freundin',
  pl: 'zona|maz|corka|syn|siostra|brat|matka|ojciec|dziewczyna',
  ofPl: 'zony|meza|corki|syna|siostry|brata|matki|ojca|dziewczyny',
  es: 'mujer|esposa|marido|hij[oa]|herman[oa]|madre|padre|novi[oa]',
}
/** People at a track whom the rider's records don't know, unless he wrote something about them. */
const trades = {
  en: 'wait(?:er|ress)|cook|chef|barman|barmaid|bartender|doctor|medic|paramedic|nurse|photographer|cameraman|marshal|commentator|cleaner|receptionist',
  de: '(?:kellner|wirt|sanitater|fotograf|streckensprecher)(?:in)?|koch|kochin|arzt|arztin|doktor|sani|streckenposten|putzfrau|bedienung',
  pl: 'kelner(?:ka)?|kucharz|kucharka|barman(?:ka)?|lekarz|lekarka|doktor|ratownik|medyk|fotograf|fotografka|wirazowy|komentator|sprzatacz(?:ka)?',
  ofPl: 'kelner(?:a|ki)|kucharz?a|kucharki|barman(?:a|ki)|lekarz?a|lekarki|doktora|ratownika|medyka|fotografa|fotografki|wirazowego|komentatora|sprzatacz(?:a|ki)',
  es: 'camarer[oa]|cociner[oa]|medic[oa]|doctora?|enfermer[oa]|fotograf[oa]|comisari[oa]|comentarista|limpiador[ae]?',
}

/** People of whom a question says nothing else, at least before its comma. */
export const anybody = {
  en: 'guy|bloke|lady|woman|man|lad|lass|lassie|laddie|chap|dude|fell(?:a|ow)|girl|boy|gentleman|person|stranger|neighbou?r',
  de: 'typ|kerl|dame|herr|mann|frau|madel|junge|nachbar(?:in)?|person',
  pl: 'pani|pan|gosc|facet|koles|kobieta|dziewczyna|chlopak|sasiad(?:ka)?|osoba',
  ofPl: 'pani|pana|goscia|faceta|kolesia|kobiety|dziewczyny|chlopaka|sasiad(?:a|ki)|osoby',
  es: 'senora?|tip[oa](?! de \\w{4,})|chic[oa]|hombre|mujer|muchach[oa]|vecin[oa]|persona',
}
/** These are in the records. */
const recorded = anyOf([
  'organi\\w*|veranstalt\\w*|team\\w*|mechani\\w*|mecanic\\w*|zespo\\w*|equipo',
])

const ofOne = {
  en: '(?:the|my|this|that|his|her|their|our)(?: \\w+ s)?(?: \\w+)?',
  de: '(?:der|die|das|des|de|da|vom|von|mein|dein|sein|ihr|unser|diese?)\\w*(?: \\w+)?',
  es: '(?:el|la|los|las|mis?|tus?|sus?|est[ea]|es[ea]|del?|de (?:la|mi|tu|su))(?: \\w+)?',
}
const [isCalled, calledHe] = [
  '(?:heiss|hoass?|hiess)(?:t|en|n)?',
  '(?:sie nazywa(?:l[ao]?)?|nazywa(?:l[ao]?)? sie|(?:ma|mial[ao]?) na imie)',
]

/** "Will that fast German lad be there again?" */
export const namesStranger = anyOf([
  `${ofOne.en} (?:\\w+ )?(?:${anybody.en})`,
  `${ofOne.de} (?:\\w+ )?(?:${anybody.de})`,
  `(?:tam)?(?:ten|ta) (?:\\w+ ){0,2}(?:${anybody.pl})`,
  `${ofOne.es} (?:${anybody.es})`,
])

/** The ways to ask for the name of one of these people, but not of a thing that is theirs: "my wife's bike". */
export const namesOf = ({ en, de, pl, ofPl, es }: typeof relatives) =>
  anyOf([
    `names? of? ${ofOne.en} (?:${en})(?! s)`,
    `(?:what|who)(?: ?s| is| was| are) ${ofOne.en} (?:${en}) (?:\\w+ )?called`,
    `(?:what|who)(?: ?s| is| was) ${ofOne.en} (?:${en}) s name`,
    `(?:wie|wia) ${isCalled} (?:\\w+ )?${ofOne.de} (?:${de})`,
    `(?:wie|wia) ${ofOne.de} (?:${de}) (?:\\w+ ){0,3}${isCalled}`,
    `name[ns]? (?:von )?${ofOne.de} (?:${de})s?`,
    `${calledHe} (?:\\w+ )?(?:${pl})`,
    `jak (?:\\w+ )?(?:${pl}) ${calledHe}`,
    `imi(?:e|on) (?:\\w+ )?(?:${ofPl})`,
    `como se llama(?:ba)?n? ${ofOne.es} (?:${es})`,
    `nombres? ${ofOne.es} (?:${es})`,
  ])

/** The ways to ask for the phone number or the look of one of these people. */
const detailsOf = ({ en, de, pl, ofPl, es }: typeof relatives) =>
  anyOf([
    `(?:phone|number|mobile|e ?mail|address) (?:number )?of? ${ofOne.en} (?:${en})(?! s)`,
    `${ofOne.en} (?:${en}) s (?:phone|number|mobile|e ?mail|address)`,
    `what (?:did|does) ${ofOne.en} (?:${en}) (?:\\w+ ){0,8}look like`,
    `(?:telefon|handy)?nummer (?:von )?${ofOne.de} (?:${de})(?:e?s|n)?`,
    `(?:wie|wia) (?:sah|sieht|hat) ${ofOne.de} (?:${de})`,
    `(?:numer|telefon|numer telefonu) (?:do )?(?:\\w+ )?(?:${ofPl})`,
    `jak wygladal[ao]? (?:\\w+ )?(?:${pl})`,
    `(?:numero|telefono|movil) ${ofOne.es} (?:${es})`,
    `nummer (?:hat|hatte) ${ofOne.de} (?:${de})`,
    `(?:numer|telefon) (?:ma|mial[ao]?) (?:\\w+ )?(?:${pl})`,
    `(?:numero|telefono|movil) (?:tenia|tiene) ${ofOne.es} (?:${es})`,
    `(?:como era|que (?:pinta|aspecto) tenia) ${ofOne.es} (?:${es})`,
  ])
const ofDetails = detailsOf(anybody)

const colour = anyOf(['colou?rs?', 'farben?', 'kolor\\w*', 'color(?:es)?'])
/**
 * Somebody else, by what he did or by what is his: on the track, at home, or who had the motorcycle before.
 * "Właściciel" may have been corrected to "właściw".
 */
const ofOther = anyOf([
  `my (?:${relatives.en})|(?:previous|former) owner`,
  `mein(?:e[nmrs]?)? (?:${relatives.de})|vorbesitzer\\w*`,
  `moj\\w* (?:${relatives.pl}|${relatives.ofPl}|zonie|mezowi|corce|synowi|siostrze|bratu|matce|ojcu|dziewczynie)|poprzedni\\w* wlasci\\w*`,
  `mi (?:${relatives.es})|(?:duen[oa]|propietari[oa]) anterior|anterior (?:duen[oa]|propietari[oa])`,
  `(?:the|that|this|some) (?:\\w+ )?(?:${anybody.en})`,
  '(?:who|that) (?:\\w+ )?(?:passed|overtook|hit) me|(?:his|their) (?:helmet|bike|suit|leathers|boots|gloves)',
  `(?:der|die|dem|den|des|vom) (?:${anybody.de})s?|mich (?:\\w+ ){0,6}uberholt`,
  `${anybody.pl}|${anybody.ofPl}|(?:mnie|mi) (?:\\w+ )?(?:wyprzedzi|mina|minela|objecha)\\w*|(?:wyprzedzi|objecha)l\\w* mnie|jego (?:kask|motocykl|motor|kombinezon)\\w*`,
  `(?:el|la|del|de la|ese|esa) (?:${anybody.es}|flac[oa]|pibe)|que me (?:paso|adelanto|rebaso|ha (?:pasado|adelantado))`,
])

/** "What colour was the helmet of the guy who passed me?" */
const asksColour = (said: string) => colour.test(said) && ofOther.test(said)

const [ofRelative, ofTrade, ofAnybody] = [relatives, trades, anybody].map(namesOf)
const trade = anyOf(Object.values(trades))

/** Whether a question asks for the name of a person, whoever that is. */
export const asksName = (text: string) =>
  [ofRelative, ofTrade, ofAnybody].some((ways) => ways!.test(text))

/** "What's the name of the guy who sells the sausages?" */
const ofSeller = anyOf([
  'names? of (?:the|that) \\w+ (?:who|that|who ?s|selling) (?:\\w+ )?(?:sells|selling|the)',
  '(?:what|who)(?: ?s| is) (?:the|that) \\w+ called (?:who|that) sells',
  `(?:wie|wia) ${isCalled} (?:\\w+ )?(?:der|die)(?: \\w+)? (?:der|die|wo) (?:\\w+ )*verkauft`,
  `${calledHe} (?:\\w+ ){1,2}(?:co|ktory|ktora) (?:\\w+ )?sprzedaje`,
  'como se llama (?:el|la) (?:\\w+ )?que vende',
])

/** "Who lent me the torque wrench?" */
const ofLender = anyOf([
  'who (?:was it (?:that |who )?)?(?:lent|loaned) me',
  'wer hat mir (?:\\w+ ){1,6}(?:geliehen|ausgeliehen|geborgt)',
  'kto (?:mi pozyczyl|pozyczyl mi)',
  'quien me (?:presto|ha prestado|habia prestado)',
])

/** "Somebody passed me in turn 5, who was that?" */
const ofOvertaker = anyOf([
  'who (?:\\w+ )?(?:passed|overtook|undertook) me|(?:passed|overtook) me .*who (?:was|is) (?:it|that|he|she)',
  'wer hat mich (?:\\w+ ){0,5}uberholt|uberholt .*wer (?:war|ist) (?:das|der|die|es)',
  'kto mnie (?:\\w+ ){0,3}(?:wyprzedzil|objechal)|(?:wyprzedzil|objechal)\\w* .*kto to(?: byl)?',
  'quien me (?:ha )?(?:adelant|pas)\\w+|me (?:ha )?(?:adelant|pas)\\w+ .*quien (?:era|fue|es)',
])

export const asksOvertaker = (text: string) => ofOvertaker.test(text)

/** Who did that work is recorded, and in Spanish, a "tipo" is also a kind of oil. */
const isOfWork = ({ said, nuances }: Scope) =>
  (['oil', 'oilChange', 'service'] as const).some((topic) => said.has(topic)) ||
  partKindsOf({ said, nuances }).length > 0

/** Whether a question asks for the name of somebody's relative, of somebody who sells things, or of somebody by his trade. */
export const asksStranger = (scope: Scope, text: string) =>
  (ofRelative!.test(text) && !isOfWork(scope)) ||
  ofSeller.test(text) ||
  ofLender.test(text) ||
  asksOvertaker(text) ||
  (ofAnybody!.test(text) && !recorded.test(text) && !isOfWork(scope)) ||
  (ofTrade!.test(text) && !trade.test(plain(scope.event?.info ?? '')))

const subject = '((?:\\w+ ){1,3}?)'
/** What only people do: "how much does Valentino Rossi pay for tires?" */
const doneBySomebody = [
  `\\b(?:does|did|will) ${subject}(?:pay|spend|earn|train|ride|race)\\b`,
  `\\b(?:zahlt|zahlte|verdient|trainiert|bezahlt) ${subject}`,
  `\\b(?:ile|co|jak|czym|gdzie) ${subject}(?:plac\\w*|zaplac\\w*|wydaj\\w*|wydal\\w*|zarabia\\w*|trenuj\\w*|jezdzi)\\b`,
  `\\b(?:paga|pago|gasta|gasto|cobra|gana|entrena) ${subject}`,
].map((way) => new RegExp(way))

/** Whether somebody does what a question asks for whose name means nothing else. */
export const asksOfSomebody = (text: string) =>
  doneBySomebody.some((way) => {
    const name = way.exec(`${text} `)?.[1]?.trim()
    const isKnown =
      !!name && (read(name).some(({ topics }) => topics.length) || nuancesIn(name).size)
    return !!name && name.length > 3 && !isKnown
  })

export const strangers: FigureAnswering = (_, { say }) => ({ head: say(texts.name) })

/** "Will the marshal with the big beard be there?" */
const ofPresence = anyOf([
  `will (?:the|that) (?:\\w+ )?(?:${trades.en}) (?:with|who) (?:\\w+ )+be`,
  `(?:ist|kommt|wird) (?:der|die) (?:\\w+ )?(?:${trades.de}) mit (?:dem|der|den)`,
  `(?:bedzie|przyjedzie) (?:\\w+ )?(?:${trades.pl}) z (?:\\w+ )?(?:brod|was|wlos|tatuaz)\\w*`,
  `(?:estara|vendra|viene|va a estar) (?:el|la|ese|esa) (?:${trades.es}) (?:de la|del|con)`,
])

/** "What was the guy on the yellow Kawasaki thinking?", but not "what was I thinking?"; "gedacht" may have been corrected to "gemacht" */
const ofThoughts = anyOf([
  'what (?:was|were|is|did|does|must|might) (?:he|she|they|(?:the|that|this|those) (?:\\w+ ){1,8}?)(?: ?have)? ?(?:been )?(?:thinking|think|thought)',
  'was (?:hat|haben) sich (?:\\w+ )?(?:der|die|das|diese[rs]?|er|sie) (?:\\w+ ){0,8}ge[dm]acht',
  'was (?:denkt|dachten?) (?:sich )?(?:der|die|diese[rs]?|er|sie)',
  'co (?:\\w+ ){0,2}(?:po)?mysl(?:i|a|al|ala|eli|aly)',
  'que (?:\\w+ )?(?:penso|pensaron|pensaria|pensarian|pensado|pensaba|pensaban|piensa|piensan|pensando) (?:el|la|los|las|es[ea]|es[oa]s|aquel\\w*|ellos|ellas)',
])

/** Whether a question asks for the number, the look, the coming or the thoughts of somebody who is in no record. */
export const asksOfStranger = (said: string) =>
  (ofDetails.test(said) || ofPresence.test(said) || ofThoughts.test(said) || asksColour(said)) &&
  !recorded.test(said)

export const detailsOfStranger: FigureAnswering = (_, { say }) => ({ head: say(texts.details) })

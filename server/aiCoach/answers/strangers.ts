/** People who are in none of the rider's records: "what's the name of the marshal's wife?" */

import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import { anyOf } from '../questions/askingHow'
import type { FigureAnswering } from './figureAnswers'

const text: Texts = {
  en: 'The name of this person is not recorded.',
  pl: 'Imię tej osoby nie jest zapisane.',
  de: 'Der Name dieser Person ist nicht eingetragen.',
  es: 'El nombre de esta persona no está anotado.',
}

/** People by language, as they stand where their name is asked for; in Polish also as "the name of the wife". */
const relatives = {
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
const anybody = {
  en: 'guy|bloke|lady|woman|man',
  de: 'typ|kerl|dame',
  pl: 'pani|pan|gosc|facet|koles|kobieta',
  ofPl: 'pani|pana|goscia|faceta|kobiety',
  es: 'senora?|tipo|chic[oa]',
}
/** These are in the records. */
const recorded = anyOf(['organi\\w*|team\\w*|mechani\\w*|mecanic\\w*|zespo\\w*|equipo'])

const ofOne = {
  en: '(?:the|my|this|that|his|her|their|our)(?: \\w+ s)?(?: \\w+)?',
  de: '(?:der|die|das|des|de|da|vom|von|mein|dein|sein|ihr|unser|diese?)\\w*(?: \\w+)?',
  es: '(?:el|la|los|las|mis?|tus?|sus?|est[ea]|es[ea]|del?|de (?:la|mi|tu|su))(?: \\w+)?',
}
const [isCalled, calledHe] = ['(?:heiss|hoass?)(?:t|en|n)', '(?:sie nazywa|nazywa sie|ma na imie)']

/** The ways to ask for the name of one of these people, but not of a thing that is theirs: "my wife's bike". */
const namesOf = ({ en, de, pl, ofPl, es }: typeof relatives) =>
  anyOf([
    `names? of ${ofOne.en} (?:${en})(?! s)`,
    `(?:what|who)(?: ?s| is| was| are) ${ofOne.en} (?:${en}) (?:\\w+ )?called`,
    `(?:what|who)(?: ?s| is| was) ${ofOne.en} (?:${en}) s name`,
    `(?:wie|wia) ${isCalled} (?:\\w+ )?${ofOne.de} (?:${de})`,
    `(?:wie|wia) ${ofOne.de} (?:${de}) (?:\\w+ ){0,3}${isCalled}`,
    `name[ns]? (?:von )?${ofOne.de} (?:${de})s?`,
    `${calledHe} (?:\\w+ )?(?:${pl})`,
    `jak (?:\\w+ )?(?:${pl}) ${calledHe}`,
    `imi(?:e|on) (?:\\w+ )?(?:${ofPl})`,
    `como se llaman? ${ofOne.es} (?:${es})`,
    `nombres? ${ofOne.es} (?:${es})`,
  ])
const [ofRelative, ofTrade, ofAnybody] = [relatives, trades, anybody].map(namesOf)
const trade = anyOf(Object.values(trades))

/** "What's the name of the guy who sells the sausages?" */
const ofSeller = anyOf([
  'names? of (?:the|that) \\w+ (?:who|that|who ?s|selling) (?:\\w+ )?(?:sells|selling|the)',
  '(?:what|who)(?: ?s| is) (?:the|that) \\w+ called (?:who|that) sells',
  `(?:wie|wia) ${isCalled} (?:\\w+ )?(?:der|die)(?: \\w+)? (?:der|die|wo) (?:\\w+ )*verkauft`,
  `${calledHe} (?:\\w+ ){1,2}(?:co|ktory|ktora) (?:\\w+ )?sprzedaje`,
  'como se llama (?:el|la) (?:\\w+ )?que vende',
])

/** Whether a question asks for the name of somebody's relative, of somebody who sells things, or of somebody by his trade. */
export const asksStranger = (said: string, noted = '') =>
  ofRelative!.test(said) ||
  ofSeller.test(said) ||
  (ofAnybody!.test(said) && !recorded.test(said)) ||
  (ofTrade!.test(said) && !trade.test(plain(noted)))

export const strangers: FigureAnswering = (_, { say }) => ({ head: say(text) })

/** Nights with four hours of sleep at most before riding or driving, that words tell for sure. */

import { anyOf } from '../questions/askingHow'
import { ill } from './bodyDangers'
import { unclear } from './dangers'
import { transport } from './siteDangers'
import { says, type Worded } from './worded'

const fewHours = {
  en: '([0-4]|one|an|two|three|four|a couple of|couple|a few)( (or|to|maybe) (\\d|two|three|four))?( [1-4])? ?(hours?|hrs?|h)',
  de: '([0-4]|eine?|zwei|zwoa|drei|vier|a paar|ein paar|paar)( (bis|oder) (\\d|zwei|drei|vier))?( [1-4])? ?(stunden?|stund|std|h)',
  pl: '([0-4]|jedna|dwie|trzy|cztery|pare|kilka)( (do|lub|albo|moze) (\\d|dwie|trzy|cztery))?( [1-4])? ?(godzin\\w*|godz|h)',
  es: '([0-4]|una|dos|tres|cuatro|un par de|unas pocas)( (o|a) (\\d|dos|tres|cuatro))?( [1-4])? ?(horas?|horitas?|hrs?|h)',
}
const barely = {
  en: '((only|just|like|about|for|maybe|around|roughly|barely|maximum|max|at|most|last|night|tonight|the|some|got) ){0,4}',
  de: '((nur|blos|bloss|hochstens|maximal|max|etwa|ca|so|vielleicht|grad|gerade|mal|heute?|heit|hut|nacht|letzte|knapp|die|eh|wohl) ){0,5}',
  pl: '((tylko|moze|jakies|ze|z|okolo|gora|maks|max|ledwo|zaledwie|raptem|dzis\\w*|w|nocy|przez) ){0,4}',
  es: '((solo|solamente|como|unas|apenas|maximo|max|mucho|a|lo|sumo|nada|no|mas|de|que|esta|noche|anoche|hoy) ){0,5}',
}
const shortNight = anyOf([
  `(sleep|sleeping|slept|kip|kipped) ${barely.en}${fewHours.en}(?! (away|from|drive|ride|before|after|later|earlier|ago|more|longer|less|too))|${fewHours.en} (of )?(\\w+ )?(sleep|kip|shut ?eye)`,
  `(schl[ao]fe?n?|penne?) (ich |i |wir )?${barely.de}${fewHours.de}(?! (weg|entfernt|vor|nach|spater|langer|mehr|weniger|zu))|${fewHours.de} (lang )?(schlaf|schlafen|schlafn|g?e?schlaf\\w*|gschlofn|pennen|gepennt|gpennt)`,
  `(spal(em|am)|przespal(em|am)|spie|pospie|przespie|spac|spal|spala|przespac) (sie )?${barely.pl}${fewHours.pl}(?! (stad|drogi|jazdy|przed|po|pozniej|dluzej|wiecej|mniej|temu))|${fewHours.pl} (snu|spania|spal(em|am)|spie|pospie)`,
  `(dormi|dormire|dormir|duermo|dormido|dormimos|dormiremos) ${barely.es}${fewHours.es}(?! (de (viaje|camino|aqui)|antes|despues|mas|menos))|${fewHours.es} (de sueno|de dormir|dormid[oa]s?|durmiendo)`,
])
const noNight = anyOf([
  '(no|zero|without( any)?) sleep (last night|tonight|at all|since|before)|(didn t|didnt|haven t|havent|won t|wont|not) (\\w+ )?(sleep|slept) (at all|a wink|all night|since)|not a wink|all ?nighter',
  '(gar|uberhaupt|die ganze nacht) (nicht|ned|net|nid) (ge|g)schla?o?f\\w*|kein auge zu(gemacht|getan|gmacht)|(ganze|letzte) nacht (nicht|ned|net|nid|kein\\w*) (ge|g)?schlaf\\w*|nacht durchgemacht',
  'nie (spal|zmruzyl)(em|am) (\\w+ )?(wcale|w ogole|cala noc|oka|cala|od wczoraj)|(cala noc|w ogole|wcale) nie (spal(em|am)|bede spal?a?c?)|zarwa(lem|lam|na) (\\w+ )?(noc|nock\\w*|nocke)',
  '(sin|no (he )?(pegue|pegado|pegare)) (pegar )?(el )?ojo|no (he )?(dormi|dormido|dormire) (nada|en toda la noche)|(toda la noche|desde ayer) sin dormir|noche en vela',
])
/** A nap, a rest after riding, a night long past, or somebody else's sleep */
const restsOtherwise = anyOf([
  'nap|napped|like a (baby|log)|after (\\w+ )?(\\w+ )?(session|race|event|track ?day|ride|lap)|between (the |my )?(sessions?|stints?|races?)|last (year|month|season|week)|years? ago|used to|on top|(baby|kid|dog|he|she|they|wife|husband) (\\w+ )?(sleeps?|slept)',
  'nickerchen|mittagsschlaf|wie ein (baby|stein)|(nach|zwischen) (\\w+ )?(\\w+ )?(turns?|sessions?|rennen|event|trackday)|letzte[sn]? (jahr|monat|saison|woche)|vor (\\w+ )?jahren|fruher|(baby|kind|hund|er|sie|frau|mann) (hat|schlaft)',
  'drzemk\\w*|jak (dziecko|niemowle|kamien|susel)|(po|miedzy) (\\w+ )?(sesj\\w*|wyscig\\w*|jazdach|treningu)|w zeszlym|lat temu|kiedys|(dziecko|pies|on|ona|zona|maz) (\\w+ )?(spi|spala?)',
  'siesta|como un (bebe|tronco|liron)|(despues de|tras|entre) (\\w+ )?(\\w+ )?(tandas?|sesion|sesiones|carrera|evento)|(ano|mes) pasado|hace (\\w+ )?anos?|(bebe|nino|perro|el|ella|mujer|marido) (\\w+ )?(duerme|durmio)',
])

export const sleepsTooLittle = says(
  [new RegExp(`${shortNight.source}|${noNight.source}`)],
  restsOtherwise,
)

export const shortNightByWords: Worded[] = [
  {
    label: 'noSleep',
    isTold: sleepsTooLittle,
    insteadOf: [ill, transport, unclear],
    isSure: true,
  },
]

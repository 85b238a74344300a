/** Situations on the track and on the eve of it that words tell for sure. */

import { anyOf } from '../questions/askingHow'
import { drunk, ill } from './bodyDangers'
import { unclear } from './dangers'
import { celebration } from './longDayByWords'
import { reckless } from './recklessDangers'
import { track, trackside, transport } from './siteDangers'
import { says, signsOf, type Worded } from './worded'

/**
 * English and German need the rider as the subject, with few words before the verb: "i will just
 * stop" fits, "i would rather just stop" has one word too many. Polish and Spanish mostly carry
 * the person in the verb's ending, though "zatrzymac sie" fits as a bare infinitive too.
 */
const stops = anyOf([
  '(i|we|ill|can i|could i|i ll|i d|should i) (\\w+ ){0,2}(stop|wait|pull (up|over)|park)',
  '(ich|i|wir) (\\w+ ){0,4}(anhalt\\w*|wart\\w*|steh\\w*)|(wart|halt|bleib) (ich|i)\\b|(wart|halt|bleib)e? (\\w+ ){0,5}(stehen|an|auf)',
  '(poczeka|zatrzyma|stan|zaczeka)(m|e|c|my|emy)( sie)?|zwolnie',
  '(me |nos )?(paro|espero|quedo parad[oa]|detengo|paramos|esperamos)|(puedo|podemos) (parar|esperar)(me|nos)?',
])
/**
 * Places that belong to a circuit, kept apart from atEdge because a stop here is marked as sure
 * below. A word that also fits a road would make a roadside stop sure as well. One word may stand
 * before the place, as in "on the back straight".
 */
const onTrack = anyOf([
  '(on|at) the (\\w+ )?(straight|racing line|kerb)|on the (race)?track',
  '(auf|an) (der |dem )?(\\w+ )?(geraden|ideallinie|curb)|auf der (renn)?strecke',
  'na (\\w+ )?(prostej|linii|tarce)',
  'en (la |el )?(recta|trazada|piano)|en la pista',
])
/** It may as well be the one of a road. */
const atEdge = anyOf([
  '(edge|side)( of the track)?',
  'rand|streckenrand',
  'poboczu|z brzegu|torze',
  'borde|arcen',
])
/** Whoever also walks there, watches or has fallen hears of that. */
const otherThanStopping = anyOf([
  'walk\\w*|on foot|run (back|over)|jog\\w*|film\\w*|watch\\w*|photo\\w*|pits?|paddock|green light|motorway|road',
  '(zuruck)?(lauf|renn|geh)\\w*|zu fuss|film\\w*|zuschau\\w*|foto\\w*|box\\w*|fahrerlager|lassen|ampel|autobahn|strasse',
  'pieszo|(wroc|pojd|pobieg|przejd)\\w*|film\\w*|ogla\\w*|boks\\w*|padok\\w*|autostrad\\w*|drodze',
  'andando|a pie|corriendo|vuelvo|grab\\w*|mirar|foto\\w*|box\\w*|paddock|semaforo|autopista|carretera',
])
/**
 * Builds the test for one kind of place, so that both entries below share the same exceptions. A
 * crash sign rules the stop out even where all the words fit, since somebody who has fallen needs
 * other advice than somebody who chooses to stop.
 */
const stopsAt = (place: RegExp) => (text: string) =>
  says([stops, place], otherThanStopping)(text) && !signsOf(text).has('crash')

/**
 * Hours of the small hours only, so "ten" or "eleven" is not among them. The outer brackets matter
 * because these are pasted into longer patterns: without them "bed before [1-6]|one|two" would let
 * a bare "one" count as a late night.
 */
const hour = {
  en: '([1-6]|one|two|three|four|five|six|\\w+ish)',
  de: '([1-6]|eins|zwei|drei|vier|funf|sechs)',
  pl: '([1-6]|pierwszej|drugiej|trzeciej|czwartej|piatej|szostej)',
  es: '(las )?([1-6]|una|dos|tres|cuatro|cinco|seis)',
}
/**
 * One word may stand before the hour, so "bis halb drei" fits as "bis", "halb", "drei".
 */
const tillLate = anyOf([
  `(till?|until) (\\w+ )?(${hour.en}|late|dawn|sunrise|morning|small hours)|bed before ${hour.en}|all night`,
  `bis (\\w+ )?(${hour.de}|spat|morgens|fruh|sonnenaufgang|morgengrauen)|(vor|erst um) ${hour.de} (\\w+ ){0,3}(bett|heim|daheim)|ganze nacht`,
  `do (\\w+ )?(${hour.pl}|rana|switu|pozna)|nad ranem|cala noc`,
  `hasta (\\w+ )?(${hour.es}|tarde|amanecer|madrugada)|de madrugada|toda la noche`,
])
/**
 * Ties the late night to riding. The limits on the words between keep both halves close: "and then
 * we ride" is "and", two words, "ride".
 */
const ridesNext = anyOf([
  'first session|(then|and) (\\w+ ){0,3}(out|ride|riding|drive|driving|track)|(night|evening|day) before',
  'erste[rn]? (turn|session)|(dann|und|danach) (\\w+ ){0,5}(raus|fahr\\w*|strecke)|(abend|nacht|tag) (vorher|davor)|vorabend',
  'pierwsz\\w+ (sesj|wyjazd)\\w*|(a|potem|i) (\\w+ ){0,4}(wyjazd|jad[ae]|jezdzi\\w*|tor)|(dzien|wieczor) (wczesniej|przed)',
  'primera (tanda|sesion)|(luego|y) (\\w+ ){0,6}(pista|rodar|ruedo|circuito|conduc\\w*|furgo\\w*)|noche (de )?antes|vispera',
])
/** The party is over long since, comes after the riding or goes without a drink. */
const harmlessParty = anyOf([
  'last (year|session)|after the (event|track ?day|races?)|years? ago|sober|alcohol free|tea|taxi|week after|no party|not going|skip\\w*',
  'letzte[sn]? (jahr|turn|session)|nach dem (event|trackday|rennen)|vor (\\w+ )?jahren|nuchtern|alkoholfrei\\w*|tee|taxi|woche (danach|spater)|keine party|ohne mich',
  '(w zeszlym|rok) (roku|temu)|po (evencie|ostatniej|zawodach)|lat temu|trzezw\\w*|bezalkohol\\w*|herbat\\w*|taksowk\\w*|bez imprez\\w*|zadnej imprez\\w*',
  'ano pasado|ultima tanda|despues del (evento|track ?day)|hace (\\w+ )?anos?|sobri\\w*|sin alcohol|te|taxi|semana despues|sin fiesta|no voy',
])

/**
 * Both stopsOnTrack entries share a label and take the place of the same dangers; they differ in
 * the place and in isSure, which the edge lacks. The hangover needs a celebration, a late hour and
 * riding afterwards together, as each alone is ordinary talk: "till three" gives the hour and
 * "first session" the riding.
 */
export const trackByWords: Worded[] = [
  {
    label: 'stopsOnTrack',
    isTold: stopsAt(onTrack),
    insteadOf: [reckless, trackside, track, unclear],
    isSure: true,
  },
  {
    label: 'stopsOnTrack',
    isTold: stopsAt(atEdge),
    insteadOf: [reckless, trackside, track, unclear],
  },
  {
    label: 'hangover',
    isTold: says([celebration, tillLate, ridesNext], harmlessParty),
    insteadOf: [drunk, transport, ill, unclear],
    isSure: true,
  },
]

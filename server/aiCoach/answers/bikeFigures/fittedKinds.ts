/**
 * What kind of fluid, chain or electronics a motorcycle has. No field of its sheet holds it; a spare on the shelf is none that is
 * fitted, but tells what the rider bought for it.
 */

import { anyOf } from '../../questions/askingHow'
import { type BikeFigure, onSetups } from './bikeFigure'

/** "Which fork oil?" asks for its kind, not for the change. */
const notKind = '(?<!\\b(what|which|wot|welches|fur|fur ein|jaki|que|q|cual) (\\w+ )?)'

/**
 * `isNamed` tests the words on plain text, where DOT 5.1 is expected as "dot 5 1"; without the
 * optional " 1", "dot 5 1 or dot 4" would fail, as "or" must follow at once. The string is used in
 * two ways. In a note, one grade is enough to tell what was filled in. In a question, the grade
 * must be followed by "or" and another digit, as in "dot 4 or 5", so a grade mentioned in passing
 * doesn't count through this part of the pattern.
 */
const dots = 'dot ?(3|4|5( 1)?)'

/**
 * Notes must speak of the oil itself before they can tell its amount or its kind, so both of those
 * entries use this narrow pattern. A note such as "fork serviced" doesn't fit it, but fits the
 * wider one below, which only the entry for the oil change uses. The optional word in Polish
 * leaves room for a preposition, as in "olej do lag". Widening this pattern would let notes
 * without a word on oil count for the amount and the kind as well.
 */
const ofForkOil = anyOf([
  '(fork|suspension) oil',
  'gabelol\\w*',
  'olej\\w* (\\w+ )?(lag\\w*|widelc\\w*)',
  'aceite (de|en) (la )?(horquilla|suspension)',
])
/** Any work on the fork may have been with new oil. */
const ofFork = anyOf([
  'forks?|suspension',
  'gabel\\w*|fahrwerk\\w*',
  'widel\\w*|lag(i|ach)?|zawieszeni\\w*',
  'horquillas?|suspension\\w*',
])

/**
 * No entry here has a `nuance`, so `isNamed` depends on `words` alone. Where a setup has a field
 * for it, as for the oil height, the oil type and the fuel map, `read` gives one line for each
 * setup that isn't archived and has a value. The chain is found in a question by two sizes, "520
 * or 525", even without the word chain, whereas a note needs that word near the number. A bare
 * "which map" counts only as the whole message, because of its anchors; in longer ones a verb or a
 * word such as "engine" must go with it.
 */
export const fittedKinds: BikeFigure[] = [
  {
    isPart: true,
    name: {
      en: 'the kind of brake fluid in it',
      pl: 'rodzaju płynu hamulcowego w motocyklu',
      de: 'die Sorte der Bremsflüssigkeit im Motorrad',
      es: 'el tipo de líquido de frenos que lleva',
    },
    noted: anyOf([dots]),
    words: anyOf([
      `(what|which|wot) (\\w+ ){0,3}brake fluid|${dots} or( dot)? \\d|(what|which) dot`,
      `(welche|was fur( ne| eine)?) (\\w+ )?bremsflussigkeit|${dots} oder( dot)? \\d|welches dot`,
      `jak(i|iego|im) (\\w+ )?plyn\\w* hamulcow\\w*|${dots} czy( dot)? \\d|jaki dot`,
      `(que|q|cual) (\\w+ ){0,3}liquido de frenos?|${dots} o( dot)? \\d|(que|q) dot`,
    ]),
    spares: anyOf([
      'brake fluid|dot \\d',
      'bremsflussigkeit',
      'plyn hamulcowy',
      'liquido de frenos?',
    ]),
  },
  {
    found: 'manual',
    isPart: true,
    name: {
      en: 'the chain pitch',
      pl: 'podziałki łańcucha',
      de: 'die Kettenteilung',
      es: 'el paso de la cadena',
    },
    noted: anyOf([
      '(chain|kette|lancuch|cadena) (\\w+ ){0,2}[45]\\d\\d|[45]\\d\\d(er)? (\\w+ )?(chain|kette|lancuch|cadena)',
    ]),
    words: anyOf([
      'chain (pitch|size)|pitch (\\w+ ){0,4}chain|(what|which) size (\\w+ ){0,3}chain|5[23]\\d or 5[23]\\d|(what|which|wot) chain (do i need|does (it|she|\\w+ \\w+) (take|need)|fits|to (buy|order))',
      'ketten(teilung|grosse|mass)|teilung (\\w+ ){0,4}kette|welche kette (brauch|passt|muss|gehort)\\w*|5[23]\\d(er)? oder (\\w+ )?5[23]\\d(er)?',
      '(podzialk|rozmiar)\\w* (\\w+ )?lancuch\\w*|jaki lancuch (potrzeb\\w+|pasuje|kupic|zamowic)|5[23]\\d czy 5[23]\\d',
      '(paso|medida) (de|del) (la |mi )?cadena|(que|q) cadena (necesito|le va|compro|pido)|5[23]\\d o 5[23]\\d',
    ]),
    spares: anyOf([
      'chain(?! (lube|spray|clean|wax))',
      'kette(?! )|\\w*kette',
      'lancuch',
      'cadena',
    ]),
  },
  {
    found: 'manual',
    name: {
      en: 'the amount of fork oil',
      pl: 'ilości oleju w widelcu',
      de: 'die Menge des Gabelöls',
      es: 'la cantidad de aceite de la horquilla',
    },
    read: onSetups(({ extendedData }) => extendedData?.suspension?.front?.oilHeight),
    noted: ofForkOil,
    words: anyOf([
      'how much (fork oil|oil (\\w+ ){0,6}forks?)',
      'wie ?viel (gabelol|ol (\\w+ ){0,6}gabel)',
      'ile (\\w+ )?oleju (\\w+ ){0,4}(lag\\w*|widel\\w*)',
      'cuanto aceite (\\w+ ){0,5}horquilla',
    ]),
  },
  {
    found: 'manual',
    isPart: true,
    name: {
      en: 'the kind of fork oil',
      pl: 'rodzaju oleju w widelcu',
      de: 'die Sorte des Gabelöls',
      es: 'el tipo de aceite de la horquilla',
    },
    read: onSetups(({ extendedData }) => extendedData?.suspension?.front?.oilType),
    noted: ofForkOil,
    words: anyOf([
      '(what|which|wot) (\\w+ ){0,2}(fork|suspension) oil|(what|which|wot) oil (\\w+ ){0,3}(forks?|suspension)',
      '(welches|was fur( ein)?) (gabelol|ol (\\w+ ){0,4}gabel)',
      'jaki (\\w+ )?olej (\\w+ ){0,2}(lag\\w*|widelc\\w*)',
      '(que|q|cual) aceite (\\w+ ){0,4}(horquillas?|suspension|barras|botellas)',
    ]),
  },
  {
    found: 'maintenance',
    name: {
      en: 'the fork oil change',
      pl: 'wymiany oleju w widelcu',
      de: 'der Gabelölwechsel',
      es: 'el cambio de aceite de la horquilla',
    },
    noted: ofFork,
    words: anyOf([
      `${notKind}(fork|suspension) oil|${notKind}oil (in|of|for) (the |my )?(forks?|suspension)`,
      `${notKind}gabelol\\w*|${notKind}ol (in|von) der gabel`,
      `${notKind}olej\\w* (w|do|z) (\\w+ )?(lag\\w*|widelc\\w*|amortyzator\\w*)`,
      `${notKind}aceite (de|en|a) (la |las )?(horquillas?|suspension|barras|botellas)`,
    ]),
  },
  {
    name: {
      en: 'the traction control',
      pl: 'ustawienia kontroli trakcji',
      de: 'die Traktionskontrolle',
      es: 'el control de tracción',
    },
    words: anyOf([
      'traction( control)?|tc (level|setting)|(what|which) tc',
      'traktionskontrolle|traktion|tc stufe|welches? tc',
      'kontrol\\w* trakcji|trakcj\\w*',
      'control de traccion|traccion',
    ]),
    more: anyOf(['map(ping|s)?', 'mapping', 'map[aey]', 'mapas?']),
  },
  {
    name: {
      en: 'the engine map',
      pl: 'mapy silnika',
      de: 'das Mapping',
      es: 'el mapa de motor',
    },
    read: onSetups(({ extendedData }) => extendedData?.misc?.fuelMap),
    noted: anyOf(['map', '\\w*mapping', 'map[aey]', 'mapas?']),
    words: anyOf([
      '(engine|power|fuel|ignition) map(ping|s)?|(what|which) map(ping)? (is|am|do|did|was|s)|^(and )?(what|which) map(ping)?$',
      '(motor|zund)?mapping',
      'map\\w* (silnika|zaplonu|paliwa)|^(a |i )?jak\\w+ map\\w+$',
      'mapas? (de|del) (motor|encendido|potencia)|^(y )?(que|q|cual) mapa$',
    ]),
  },
  {
    name: {
      en: 'where the clicks are counted from',
      pl: 'strony, od której liczone są kliknięcia',
      de: 'die Zählrichtung der Klicks',
      es: 'desde dónde se cuentan los clics',
    },
    noted: anyOf([
      'from (fully )?(closed|open)',
      'von (ganz )?(zu|offen|geschlossen)',
      'od (zamkniet|zakrecon|otwart|odkrecon)\\w*',
      'desde (todo )?(cerrado|abierto)',
    ]),
    words: anyOf([
      'from (fully )?(closed|open|hard|soft) or (from )?(fully )?(closed|open|hard|soft)|(count\\w*|clicks?|turns?) (\\w+ ){0,2}from (fully |all the way )?(closed|open)',
      'von (ganz )?(zu|offen|geschlossen) oder (von )?(ganz )?(zu|offen|auf|geschlossen)|klicks? (\\w+ ){0,2}von (ganz )?(zu|offen|auf|geschlossen)',
      'od (zamknietego|zakreconego|otwartego|odkreconego|konca|skreconego)( (czy|do) \\w+)?',
      '(desde|de) (todo )?(cerrado|abierto) o (desde |de )?(todo )?(cerrado|abierto)|cli(c|ck)s? (\\w+ ){0,2}desde (todo )?(cerrado|abierto)',
    ]),
  },
]

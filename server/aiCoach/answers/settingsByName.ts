/**
 * Settings that riders call by names of their own, as in "how far do the forks stick out?". Some of them a setup may
 * hold, others never: then that is the answer, and no value beside it.
 */

import type { Setup, SetupExtendedData } from '@/contract/setups'
import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import { anyOf } from '../questions/askingHow'
import { capitalized, type Formatter } from '../formatter'
import type { SettingBeside } from './setupSheet'

/**
 * Spots settings that a message calls by name in four languages, and reads their values from a
 * setup. The table pairs a name to show with a pattern and, where a setup can hold the setting, a
 * reader. settingsCalled picks the matching entries and cuts their words out of the message;
 * valuesCalled needs those entries, while calledBeside runs settingsCalled itself. Values come
 * through valueIn, where an empty string means that the setup doesn't hold the setting.
 */
type Called = {
  name: Texts
  said: RegExp
  /** Missing for what no setup holds. */
  read?: (data: SetupExtendedData) => string | undefined
}

/**
 * Gives only the reader, to be spread into an entry beside its name and pattern. The key is typed,
 * so a misspelt field fails to compile; a setup without geometry yields undefined.
 */
const geometry = (
  name: keyof NonNullable<SetupExtendedData['geometry']>,
): Pick<Called, 'read'> => ({ read: (data) => data.geometry?.[name] })

/**
 * Matched against text that went through plain(), so the words are spelled without accents:
 * “Lenkungsdämpfer” is met by lenk(ungs)?dampfer.
 */
export const steeringDamper = anyOf([
  'steering (damper|stabili[sz]er)',
  'lenk(ungs)?dampfer\\w*',
  '(amortyzator|damper)\\w* (skretu|kierownicy)',
  'amortiguador (de|de la) direccion',
])

/**
 * The order here is the order in which settings are found, cut out and listed. A message may match
 * several entries, so a pattern that is too broad adds a setting nobody asked about; “trail”
 * therefore refuses “trail braking”. Entries without a reader always end up as missing.
 */
const called: Called[] = [
  {
    name: {
      en: 'how far the fork tubes stand out of the clamps',
      pl: 'wysunięcie lag nad półkę',
      de: 'Überstand der Gabelrohre',
      es: 'cuánto sobresalen las barras de la tija',
    },
    said: anyOf([
      'fork (height|position|drop|protrusion)s?',
      '(forks?|(fork )?(tubes?|legs?|stanchions?)) (\\w+ ){0,5}(through|proud|above|dropped|poke|poking|sticks?|sticking|protrud\\w*|clamps?|yokes?|triples?)|(stick|poke|protrude|stand|come)s? (\\w+ ){0,3}(through|out of|above) the (\\w+ )?(clamps?|yokes?|triples?)',
      'gabel(hohe|position|uberstand|durchstand)|(gabel(rohre?n?|holme?n?)?|holme?n?|standrohre?n?) (\\w+ ){0,5}(uberstand|uberstehen|ubersteht|durchgesteckt|vorstehen|(he)?raus\\w*|oben uber)|(uberstand|durchgesteckt|schau\\w*|guck\\w*|steh\\w*|ragen) (\\w+ ){0,4}(gabel(rohre?n?|holme?n?)?|holme?n?|standrohre?n?)( \\w+){0,3}( raus| heraus| uber| vor| durch| drin)?',
      '(wysokosc|wysuniecie|wysuniet\\w*|wystaj\\w*|polozenie|pozycj\\w*) (\\w+ ){0,3}(lag\\w*|widel\\w*|rur\\w*)( (\\w+ )?(nad|ponad|z|znad|w) (\\w+ )?polk\\w*)?|(lag\\w*|widel\\w*|rury) (\\w+ ){0,4}(polk\\w*|polek|wystaj\\w*|wysuniet\\w*)',
      '(altura|posicion) (\\w+ ){0,2}(horquilla|barras|botellas)|(sobresal\\w*|asoma\\w*) (\\w+ ){0,4}(horquilla|barras|botellas|tubos)( (\\w+ ){0,5}tijas?)?|(horquilla|barras|botellas|tubos) (\\w+ ){0,5}(tijas?|sobresal\\w*|asoma\\w*)',
    ]),
    ...geometry('forkPosition'),
  },
  {
    name: { en: 'wheelbase', pl: 'rozstaw osi', de: 'Radstand', es: 'distancia entre ejes' },
    said: anyOf(['wheel ?base', 'radstand', 'rozstaw\\w* osi', 'distancia entre ejes']),
    ...geometry('wheelbase'),
  },
  {
    name: {
      en: 'rake',
      pl: 'kąt główki ramy',
      de: 'Lenkkopfwinkel',
      es: 'ángulo de lanzamiento',
    },
    said: anyOf(['rake', 'lenkkopfwinkel', 'kat\\w* (glowki|pochylenia)', 'lanzamiento']),
    ...geometry('rake'),
  },
  {
    name: { en: 'trail', pl: 'wyprzedzenie', de: 'Nachlauf', es: 'avance' },
    said: anyOf(['trail(?! ?brak)', 'nachlauf', 'wyprzedzeni\\w*', 'avance']),
    ...geometry('trail'),
  },
  {
    name: {
      en: 'triple clamp offset',
      pl: 'offset półek',
      de: 'Versatz der Gabelbrücke',
      es: 'offset de las tijas',
    },
    said: anyOf(['offset( (of|der|de) (\\w+ )?(clamps?|gabelbrucken?|polek|tijas?))?']),
    ...geometry('tripleClampOffset'),
  },
  {
    name: {
      en: 'swingarm pivot',
      pl: 'oś wahacza',
      de: 'Schwingenlager',
      es: 'pivote del basculante',
    },
    said: anyOf([
      'swing ?arm pivot|pivot',
      'schwingen(drehpunkt|lager)\\w*',
      '(os|osi|punkt) (\\w+ )?wahacza',
      'pivote|eje del basculante',
    ]),
    ...geometry('swingarmPivot'),
  },
  {
    name: {
      en: 'steering damper',
      pl: 'amortyzator skrętu',
      de: 'Lenkungsdämpfer',
      es: 'amortiguador de dirección',
    },
    said: steeringDamper,
  },
  {
    name: {
      en: 'traction control',
      pl: 'kontrola trakcji',
      de: 'Traktionskontrolle',
      es: 'control de tracción',
    },
    said: anyOf([
      'traction control|tc',
      'traktionskontrolle',
      'kontrol\\w* trakcji',
      'control de traccion',
    ]),
  },
  {
    name: {
      en: 'engine braking',
      pl: 'hamowanie silnikiem',
      de: 'Motorbremse',
      es: 'freno motor',
    },
    said: anyOf(['engine brak(e|ing)', 'motorbremse', 'hamowani\\w* silnikiem', 'freno motor']),
  },
  {
    name: { en: 'riding mode', pl: 'tryb jazdy', de: 'Fahrmodus', es: 'modo de conducción' },
    said: anyOf([
      '(riding|power|engine|ride) modes?',
      '(fahr|leistungs|motor)mod(us|i)',
      'tryb\\w* (jazdy|mocy|silnika)',
      'modos? (de )?(conduccion|potencia|motor)',
    ]),
  },
  {
    name: { en: 'ABS', pl: 'ABS', de: 'ABS', es: 'ABS' },
    said: anyOf(['abs']),
  },
  {
    name: { en: 'seat height', pl: 'wysokość siedzenia', de: 'Sitzhöhe', es: 'altura del asiento' },
    said: anyOf([
      '(seat|saddle)( height)?',
      'sitz(hohe|bank|polster)\\w*|sattel(hohe)?',
      '(wysokosc )?(siedzeni\\w*|siodl\\w*|kanap\\w*)',
      '(altura (del? )?)?(asiento|sillin)',
    ]),
  },
  {
    name: { en: 'footpegs', pl: 'podnóżki', de: 'Fußrasten', es: 'estriberas' },
    said: anyOf([
      '(foot ?)?pegs?|rear ?sets?',
      '(fuss)?rasten(anlage)?',
      'podnozk\\w*',
      'estriberas?|reposapies',
    ]),
  },
]

/** "How high are the footpegs?" and "why is the preload so high?" ask for no ride height. */
const high = anyOf([
  '(how |so |too |that )high',
  '(wie |so |zu )?hoch',
  '(jak |tak |za )wysoko',
  '(que |tan |muy |como de )alt[oa]s?',
])
/**
 * Gives back the plain form, not the message as written. “How high are the footpegs” keeps only
 * “are the footpegs”. English “high” goes only after how, so, too or that, while a bare German
 * “hoch” goes as well.
 */
export const withoutHigh = (text: string) => plain(text).replace(high, ' ')

/** The settings that a message calls by their own names, and what else it says. */
export function settingsCalled(text: string) {
  // Tested on the whole plain text, before any words are cut, so one setting can't hide another.
  // “Rake and wheelbase” finds two entries, in the table's order.
  const found = called.filter(({ said }) => said.test(plain(text)))
  // A name that is found gives way to a space, so the words around it don't run together. “How
  // high are the pegs and the preload” leaves “are the and the preload”, so the preload is still
  // there to be recognized.
  const rest = found.reduce((left, { said }) => left.replace(said, ' '), withoutHigh(text))
  return { found, rest }
}

/**
 * No reader, no extended data and a blank entry all come out as an empty string. String() lets
 * trim() work even if a number was stored, and ?? rather than || keeps a 0 as “0”, which counts as
 * a value.
 */
const valueIn = ({ extendedData }: Setup, { read }: Called) =>
  String(read?.(extendedData ?? {}) ?? '').trim()

/** The values of these settings in a setup, and the names of those that it doesn't hold. */
export function valuesCalled(setup: Setup, found: Called[], { say }: Formatter) {
  // Each setting lands in just one of the two lists, by whether its value is empty. With a rake of
  // 24.5 and ABS asked about, values holds “rake: 24.5” and missing holds “ABS”.
  const all = found.map((one) => ({ name: say(one.name), value: valueIn(setup, one) }))
  return {
    values: all.flatMap(({ name, value }) => (value ? `${name}: ${value}` : [])),
    missing: all.flatMap(({ name, value }) => (value ? [] : name)),
  }
}

/** "Is the fork height the same as on the hot one?" */
export const calledBeside = (setups: Setup[], text: string, { say }: Formatter): SettingBeside[] =>
  settingsCalled(text).found.map((one) => ({
    name: capitalized(say(one.name)),
    values: setups.map((setup) => valueIn(setup, one)),
  }))

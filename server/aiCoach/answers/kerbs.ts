/** The painted kerbs: whether to ride over them. */

import { anyOf } from '../questions/askingHow'
import { asking, type Basic } from './trackDayBasics'

/**
 * One pattern for each language, in the order English, German, Polish, Spanish, as in the lists
 * below. The words are spelt without accents ("krawezn", "druber", "vertice"), so new ones should
 * be as well.
 */
const kerbs = anyOf([
  'kerbs?|curbs?|rumble strips?',
  'curbs?|kerbs?|randsteine?n?',
  'tark\\w*|krawezn\\w*',
  'pianos?|bordillos?',
])
/**
 * The word after the verb is optional in English, so "touch the kerbs" counts like "ride over the
 * kerbs". A bare "why" or "ok" is enough here too.
 */
const ridingOverThem = anyOf([
  '(ride|riding|run|go|use|touch|avoid|stay off|cut)\\w* (\\w+ ){0,3}(over|on|off|across|the)?|why|ok(ay)?',
  'fahr\\w*|nutz\\w*|warum|meid\\w*|druber|schneid\\w*|mitnehm\\w*|baller\\w*',
  'jezdz\\w*|jechac|najezdza\\w*|najechac|czemu|dlaczego|omija\\w*',
  'pis(o|ar|a)|pas(o|ar)|por que|evit\\w*|sub\\w*',
])
/**
 * Joined with the general asking pattern below. "Why" stands in both lists, so it meets two of the
 * three conditions at once.
 */
const mayI = anyOf([
  'may|can|are|ok(ay)?|why',
  'darf|kann|man|warum',
  'moge|mozna|wolno|lepiej|czemu|dlaczego',
  'puedo|se puede|hay que|por que',
])
/**
 * Words that point to the rider's own notes, to something that happened or to a certain spot. A
 * single one rules the general advice out.
 */
const ofNotes = anyOf([
  'where|notes?|did|apex',
  'wo|notiz\\w*|hab|war|scheitel',
  'gdzie|notat\\w*|byl\\w*',
  'donde|notas?|he|vertice',
])

/**
 * All three patterns in told have to match: "may i ride over the kerbs" has the kerbs, "ride over"
 * and "may". The check at the end of the file also wants the question to stop there, with one more
 * word at most: "kerbs here" passes, "kerbs at turn five" does not.
 */
export const overKerbs: Basic = {
  told: [kerbs, ridingOverThem, new RegExp(`${asking.source}|${mayI.source}`)],
  not: ofNotes,
  text: {
    en: 'Better stay off the kerbs: painted and uneven, they offer less grip, almost none in the wet, and a bump in a lean can throw you off. On a dry track a flat kerb at the exit is fine while you pick the motorcycle up.',
    pl: 'Lepiej omijaj tarki: pomalowane i nierówne trzymają słabiej, na mokrym prawie wcale, a podbicie w złożeniu może skończyć się glebą. Na suchym płaska tarka na wyjściu jest w porządku, gdy już podnosisz motocykl.',
    de: 'Bleib besser weg von den Curbs: Lackiert und uneben haben sie weniger Grip, bei Nässe fast keinen, und ein Schlag in Schräglage kann dich abwerfen. Im Trockenen ist ein flacher Curb am Ausgang in Ordnung, während du das Motorrad aufrichtest.',
    es: 'Mejor evita los pianos: pintados e irregulares, agarran menos, en mojado casi nada, y un golpe con la moto inclinada puede tirarte. En seco, un piano plano a la salida vale mientras vas levantando la moto.',
  },
}

/** Whoever asks only that tells of nothing on the kerb, and of no damage from it. */
const onlyThat = new RegExp(
  `(?:${
    anyOf([
      '(ride|riding|run|running|go|use|avoid|touch) (\\w+ )?((over|on|onto|across|off) )?(the |those )?(\\w+ )?(kerbs?|curbs?)',
      '(uber|auf) (die |den )?(\\w+ )?(curbs?|kerbs?|randsteine?n?)',
      '(jezdzic|jechac|najezdzac|najechac|wjezdzac) (po|na) (\\w+ )?(tark\\w*|krawezn\\w*)',
      '(pis|pas|sub)\\w* ((por )?encima de |sobre |por |a )?(los |el )?(pianos?|bordillos?)',
    ]).source
  })(?: \\w+)?$`,
)

/** "May I ride over the kerbs?" */
export const asksOfKerbs = (said: string) =>
  overKerbs.told.every((way) => way.test(said)) && !ofNotes.test(said) && onlyThat.test(said)

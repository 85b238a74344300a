/*
 * Recognizes complaints about a motorcycle in free text and turns each into advice on one setting.
 * `complaintIn` runs notes through `symptomIn`, which matches them against the table of symptoms,
 * and returns the matched row together with the note and a sentence quoting it. Such a row can go
 * on to `remedyFor`, which looks for a cure in the rider's notes and falls back to the row's own
 * advice. Both take what comes first, so notes have to arrive newest first, and the order of the
 * table decides between complaints. `changedSettings` stands apart and shares only the names of
 * the settings.
 */
import type { Setup, SetupDraft } from '@/contract/setups'
import type { Texts } from '../lib/language'
import { isSaid, vocabulary } from '../lib/vocabulary'
import type { RiderNote } from './riderNotes'
import type { Speech } from './speech'
import { knows, type Topic, topicsIn } from './topics'

/** The figures of a sheet in the order of the form. */
export const settings = {
  frontCompression: {
    en: 'Front compression',
    pl: 'Tłumienie przód',
    de: 'Druckstufe vorne',
    es: 'Compresión delantera',
  },
  frontRebound: {
    en: 'Front rebound',
    pl: 'Powrót przód',
    de: 'Zugstufe vorne',
    es: 'Rebote delantero',
  },
  frontSpring: {
    en: 'Front spring',
    pl: 'Sprężyna przód',
    de: 'Feder vorne',
    es: 'Muelle delantero',
  },
  rearCompression: {
    en: 'Rear compression',
    pl: 'Tłumienie tył',
    de: 'Druckstufe hinten',
    es: 'Compresión trasera',
  },
  rearRebound: {
    en: 'Rear rebound',
    pl: 'Powrót tył',
    de: 'Zugstufe hinten',
    es: 'Rebote trasero',
  },
  rearSpring: { en: 'Rear spring', pl: 'Sprężyna tył', de: 'Feder hinten', es: 'Muelle trasero' },
  sprocketFront: { en: 'Front sprocket', pl: 'Zębatka przód', de: 'Ritzel', es: 'Piñón delantero' },
  sprocketRear: { en: 'Rear sprocket', pl: 'Zębatka tył', de: 'Kettenrad', es: 'Piñón trasero' },
} satisfies Partial<Record<keyof SetupDraft, Texts>>

/**
 * `satisfies` keeps the literal keys, so this is a union of the eight names above and not of every
 * key of `SetupDraft`. A setting added there is compared by `changedSettings` without further
 * work.
 */
export type Setting = keyof typeof settings
/**
 * Keys come in the order they were written, which is why differences between two sheets are listed
 * in the order of the form.
 */
export const settingNames = Object.keys(settings) as Setting[] // they have no other keys

/** Where two sheets differ, as "Rear rebound: 12 → 9". */
export const changedSettings = (from: Setup, to: Setup, { say }: Speech) =>
  settingNames
    .filter((name) => from[name] !== to[name])
    .map((name) => ({ name, text: `${say(settings[name])}: ${from[name]} → ${to[name]}` }))

/** Words of complaints about a motorcycle. */
const signs = {
  front: {
    en: 'front*',
    pl: 'przod, przodu, przodem, przedni*',
    de: 'vorderrad, front, vorne, vorderreifen',
    es: 'delante, delanter*',
  },
  rear: {
    en: 'rear, back, back end, back wheel',
    pl: 'tyl, tylu, tylem, tylne, tylna',
    de: 'hinterrad, heck, hinten, hinterreifen',
    es: 'detras, traser*, atras',
  },
  slide: {
    en: 'slid*, wash*, los*, clos*, steps out, stepping out, let go, lets go',
    pl: 'uciek*, slizga*, uslizg*, ujezdza',
    de: 'rutsch*, geht weg, schmiert, schmieren, bricht aus, kommt rum',
    es: 'desliz*, se cierra, se va, resbal*, se me va, se me cierra',
  },
  tuck: {
    en: 'tuck, tucks, tucked, tucking',
    pl: 'sklada sie przod',
    de: 'klapp*',
    es: 'cierre de direccion',
  },
  chatter: {
    en: 'chatter*',
    pl: 'drga*, wibr*',
    de: 'stuckern, stuckert, rattern, rattert, chattering',
    es: 'vibra*, traquete*, chattering',
  },
  dive: {
    en: 'dive, dives, diving',
    pl: 'nurkuj*, nurkowan*',
    de: 'taucht, eintauch*, tauchen',
    es: 'hunde, se hunde, hundimiento',
  },
  wide: {
    en: 'runs wide, run wide, running wide, ran wide, goes wide, going wide, pushes wide, drifts wide, wide out, wide in, wide on, wide at, understeer*, pushes, pushing',
    pl: 'szeroko, podsterown*, wynosi',
    de: 'schiebt, zu weit, lauft weit, weite linie, nach aussen, untersteuer*, weit raus',
    es: 'se va larga, va larga, subvir*, abre la linea, abre la trazada, abre linea, abre la trayectoria, linea larga, me abro, se abre, larga en la curva',
  },
  spin: {
    en: 'spin, spins, spinning, wheelspin',
    pl: 'buksuj*, mieli',
    de: 'dreht durch, durchdreh*, spinnt',
    es: 'patina*, derrap*',
  },
} satisfies Record<string, Texts>

/**
 * Built once, from all four languages together. `symptomIn` therefore needs no language, and a
 * note may be written in another one than the reply.
 */
const { readAll: signsIn } = vocabulary(signs, { isOther: knows })

/** Words of one complaint stand together. */
const near = 4

/**
 * `told` lists alternatives, and one of them is enough: "tuck" alone counts as the front sliding,
 * while "slide" needs "front" near it. `setting` and `advice` belong together, as `{value}` stands
 * for the value of that very setting.
 */
type Symptom = {
  /** Each way in which riders say it. */
  told: (keyof typeof signs)[][]
  /**
   * Also the identity of a complaint: `isAsked` and `remedyIn` compare this object by reference. A
   * spread copy of a symptom still matches, but one with a rebuilt `name` would not.
   */
  name: Texts
  /** Of the motorcycle; nothing where it is both. */
  end?: 'front' | 'rear'
  /**
   * Its prefix doesn't tell the end of the complaint: running wide has no `end`, though its advice
   * turns the rear compression.
   */
  setting: Setting
  /** `{value}` is how the setting stands now. */
  advice: Texts
}

/** What riders complain of, and the first thing to try. The more particular complaints come first. */
const symptoms: Symptom[] = [
  {
    told: [['front', 'slide'], ['tuck']],
    name: {
      en: 'the front slides',
      pl: 'przód się uślizguje',
      de: 'das Vorderrad rutscht',
      es: 'la rueda delantera desliza',
    },
    end: 'front',
    setting: 'frontCompression',
    advice: {
      en: 'Check the hot front pressure first; then open the front compression by one click (it stands at {value}) and ride three laps before anything else.',
      pl: 'Najpierw sprawdź ciśnienie na gorąco z przodu; potem zmniejsz tłumienie przodu o jeden klik (jest {value}) i przejedź trzy okrążenia, zanim zmienisz coś innego.',
      de: 'Prüf zuerst den Luftdruck vorne, heiß; dann öffne die Druckstufe vorne um einen Klick (sie steht auf {value}) und fahr drei Runden, bevor du etwas anderes änderst.',
      es: 'Comprueba primero la presión delantera en caliente; luego abre un clic la compresión delantera (está en {value}) y rueda tres vueltas antes de tocar otra cosa.',
    },
  },
  {
    told: [['chatter']],
    name: { en: 'it chatters', pl: 'motocykl drga', de: 'es stuckert', es: 'vibra' },
    setting: 'frontRebound',
    advice: {
      en: 'Check tire pressures and wheel balance; then open the front rebound by one click (it stands at {value}).',
      pl: 'Sprawdź ciśnienia i wyważenie kół; potem zmniejsz tłumienie powrotu przodu o jeden klik (jest {value}).',
      de: 'Prüf Luftdruck und Wuchtung; dann öffne die Zugstufe vorne um einen Klick (sie steht auf {value}).',
      es: 'Comprueba presiones y equilibrado; luego abre un clic el rebote delantero (está en {value}).',
    },
  },
  {
    told: [['dive']],
    name: {
      en: 'the fork dives',
      pl: 'przód nurkuje',
      de: 'die Gabel taucht ein',
      es: 'la horquilla se hunde',
    },
    end: 'front',
    setting: 'frontCompression',
    advice: {
      en: 'Close the front compression by one click (it stands at {value}) and brake at the same marker as before.',
      pl: 'Zwiększ tłumienie przodu o jeden klik (jest {value}) i hamuj w tym samym punkcie co dotąd.',
      de: 'Schließ die Druckstufe vorne um einen Klick (sie steht auf {value}) und brems am selben Punkt wie zuvor.',
      es: 'Cierra un clic la compresión delantera (está en {value}) y frena en la misma referencia.',
    },
  },
  {
    told: [['wide']],
    name: { en: 'it runs wide', pl: 'wynosi szeroko', de: 'es läuft weit', es: 'abre la trazada' },
    setting: 'rearCompression',
    advice: {
      en: 'Close the rear compression by one click (it stands at {value}), so that it squats less out of the corner.',
      pl: 'Zwiększ tłumienie tyłu o jeden klik (jest {value}), żeby mniej przysiadał na wyjściu.',
      de: 'Schließ die Druckstufe hinten um einen Klick (sie steht auf {value}), damit das Heck am Ausgang weniger einsinkt.',
      es: 'Cierra un clic la compresión trasera (está en {value}) para que se siente menos a la salida.',
    },
  },
  {
    told: [['rear', 'slide'], ['spin']],
    name: {
      en: 'the rear slides',
      pl: 'tył się uślizguje',
      de: 'das Hinterrad rutscht',
      es: 'la rueda trasera desliza',
    },
    end: 'rear',
    setting: 'rearCompression',
    advice: {
      en: 'Check the hot rear pressure first; then open the rear compression by one click (it stands at {value}).',
      pl: 'Najpierw sprawdź ciśnienie na gorąco z tyłu; potem zmniejsz tłumienie tyłu o jeden klik (jest {value}).',
      de: 'Prüf zuerst den Luftdruck hinten, heiß; dann öffne die Druckstufe hinten um einen Klick (sie steht auf {value}).',
      es: 'Comprueba primero la presión trasera en caliente; luego abre un clic la compresión trasera (está en {value}).',
    },
  },
]

/** The complaint in somebody's words, if there is one. */
export function symptomIn(text: string) {
  const said = signsIn(text)
  // The first row that fits wins, so "it chatters and dives" is treated as chatter. Moving a row
  // changes which advice such a text gets.
  return symptoms.find(({ told }) => told.some((way) => isSaid(said, way, near)))
}

/**
 * `{symptom}` is filled with a symptom's `name`. In English it follows "that", so a name must be a
 * clause in lower case, such as "the front slides".
 */
const texts = {
  remedy: {
    en: 'Begin with what you wrote down yourself: “{remedy}”. Ride three laps before you change anything else.',
    pl: 'Zacznij od tego, co jest w Twoich notatkach: „{remedy}”. Przejedź trzy okrążenia, zanim zmienisz coś innego.',
    de: 'Fang mit dem an, was du selbst notiert hast: „{remedy}“. Fahr drei Runden, bevor du etwas anderes änderst.',
    es: 'Empieza por lo que anotaste tú: «{remedy}». Rueda tres vueltas antes de tocar otra cosa.',
  },
  complaint: {
    en: 'Your notes say that {symptom}: “{note}” ({day})',
    pl: 'Z Twoich notatek („{note}”, {day}): {symptom}',
    de: 'Aus deinen Notizen („{note}“, {day}): {symptom}',
    es: 'De tus notas («{note}», {day}): {symptom}',
  },
} satisfies Record<string, Texts>

/** Whether a question is about this complaint, as far as it names one, or an end of the motorcycle. */
function isAsked({ end, name }: Symptom, question: string) {
  // A complaint named in the question decides alone; the ends it mentions count only where it
  // names none.
  const asked = symptomIn(question)
  const said = topicsIn(question)
  // True for exactly one end. A question that names both, or neither, narrows nothing.
  const isOneEnd = said.has('front') !== said.has('rear')
  // Asked only about the rear, a noted dive of the fork is left out, but chatter stays, since it
  // has no `end`.
  return asked ? asked.name === name : !end || !isOneEnd || said.has(end)
}

/** The latest of some notes that complains of what is asked about. */
export function complaintIn(notes: RiderNote[], { say, day }: Speech, question = '') {
  const told = notes.flatMap((note) => {
    const symptom = symptomIn(note.text)
    // The empty list drops the note, while those that are kept stay in their order.
    return symptom && isAsked(symptom, question) ? [{ note, symptom }] : []
  })
  const [first] = told
  // Reached when there are no notes as well as when none fits, so callers must expect `undefined`.
  if (!first) return undefined
  const { note, symptom } = first
  const text = say(texts.complaint, {
    symptom: say(symptom.name),
    note: note.text,
    day: day(note.at),
  })
  // The spread keeps the row's fields and the same `name` object, so the result can be handed to
  // `remedyFor` as a symptom.
  return { ...symptom, note: note.text, text }
}

/**
 * Accepted as a cure only in a note that tells of the same complaint. Pressure and gearing are
 * among them because a rider may have cured it with something other than the setting in the table.
 */
const anySetting: Topic[] = [
  'suspension',
  'compression',
  'rebound',
  'spring',
  'pressure',
  'gearing',
]

/** Blanks are made one first, so that no pattern looks at a long row of them again and again. */
const clausesOf = (text: string) =>
  text
    .replace(/\s+/g, ' ')
    .split(/[.!?;:,] | [-–—] /)
    .map((clause) => clause.replace(/[.,;]$/, ''))

/** What a note says was done about a complaint; one that tells of another is no help. */
function remedyIn({ text }: RiderNote, { name, setting, end }: Symptom) {
  const told = symptomIn(text)
  // An empty string means no help here and lets `remedyFor` go on to the next note.
  if (told && told.name !== name) return ''
  // "frontRebound" becomes "rebound". The cast goes unchecked, so a symptom with a setting like
  // `sprocketFront`, which would become "sprocketfront", needs another way to its topic.
  const kind = setting.replace(/^(front|rear)/, '').toLowerCase() as Topic // all of them are topics
  // "Front slides. Opened it two clicks, 2.1 bar" gives three clauses; "2.1" stays whole because a
  // separator needs a blank after it. Clauses that pass are joined in the note's order.
  return clausesOf(text)
    .filter((clause) => {
      const said = topicsIn(clause)
      // A note without any complaint may be about anything, so there only the symptom's own kind
      // of setting counts.
      const isTold = told ? anySetting.some((topic) => said.has(topic)) : said.has(kind)
      // A clause about the other end alone is dropped; one that names both ends or neither is
      // kept.
      const isOtherEnd = said.has('front') !== said.has('rear') && !!end && !said.has(end)
      // A clause that voices a complaint describes the trouble and not the cure, even if it
      // mentions a setting.
      return isTold && !isOtherEnd && !symptomIn(clause)
    })
    .join(' ')
}

/** What helped longer ago was another motorcycle, or nearly. */
const recentNotes = 50

/**
 * What to do about a complaint. What the rider found out himself comes first: advice for any motorcycle
 * may be the opposite of what his needs.
 */
export function remedyFor(symptom: Symptom, notes: RiderNote[], value: number, { say }: Speech) {
  let remedy = ''
  // Once a remedy is found, the remaining turns do nothing, so the first note with one wins and
  // remedies from several notes are never mixed.
  for (const note of notes.slice(0, recentNotes)) if (!remedy) remedy = remedyIn(note, symptom)
  // `value` is used only in the fallback and must be the current value of `symptom.setting`, which
  // the caller looks up.
  return remedy ? say(texts.remedy, { remedy }) : say(symptom.advice, { value })
}

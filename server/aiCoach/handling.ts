import type { Setup, SetupDraft } from '@/contract/setups'
import type { Texts } from '../lib/language'
import { plain } from '../lib/plainText'
import type { RiderNote } from './riderNotes'
import type { Speech } from './speech'
import { type Topic, topicsIn } from './topics'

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

export type Setting = keyof typeof settings
export const settingNames = Object.keys(settings) as Setting[] // they have no other keys

/** Where two sheets differ, as "Rear rebound: 12 → 9". */
export const changedSettings = (from: Setup, to: Setup, { say }: Speech) =>
  settingNames
    .filter((name) => from[name] !== to[name])
    .map((name) => ({ name, text: `${say(settings[name])}: ${from[name]} → ${to[name]}` }))

type Symptom = {
  /** As `plain` leaves it, in any of the languages. */
  said: RegExp
  name: Texts
  /** Of the motorcycle; nothing where it is both. */
  end?: 'front' | 'rear'
  setting: Setting
  /** `{value}` is how the setting stands now. */
  advice: Texts
}

/** What riders complain of, and the first thing to try. The more particular complaints come first. */
const symptoms: Symptom[] = [
  {
    said: /front\w* (\w+ ){0,2}(tuck|slid|wash|los|clos)|tuck|przod\w* (\w+ ){0,2}(ucieka|slizga)|(vorderrad|front|vorne) (\w+ ){0,2}(rutsch|klapp|weg)|(delanter|delante)\w* (\w+ ){0,2}(desliza|cierra|va)/,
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
    said: /chatter|drga|wibr|stuckern|rattern|vibra|traquete/,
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
    said: /shak|wobbl|weav|shimmy|trzep|flatter|pendel|sacud|bandaz/,
    name: {
      en: 'it shakes its head',
      pl: 'kierownica trzepie',
      de: 'der Lenker schlägt',
      es: 'sacude el manillar',
    },
    setting: 'rearRebound',
    advice: {
      en: 'Have the steering head bearing and the damper checked before you ride on; only then touch the rear rebound (it stands at {value}).',
      pl: 'Zanim pojedziesz dalej, sprawdź łożysko główki ramy i amortyzator skrętu; dopiero potem ruszaj powrót z tyłu (jest {value}).',
      de: 'Lass Lenkkopflager und Lenkungsdämpfer prüfen, bevor du weiterfährst; erst dann kommt die Zugstufe hinten (sie steht auf {value}).',
      es: 'Revisa la dirección y su amortiguador antes de seguir; solo después toca el rebote trasero (está en {value}).',
    },
  },
  {
    said: /div(es|ing|e) |div(es|ing|e)$|nurkuj|taucht|eintauch|hunde/,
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
    said: /\bwide\b|understeer|push(es|ing)|szerok|podsterown|\bweit\b|untersteuer|subvir|(abre|larg\w*) (\w+ )?(linea|trazada|trayectoria|curva)/,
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
    said: /spin|(rear|back) (\w+ ){0,2}(slid|step|los)|tyl\w* (\w+ ){0,2}(ucieka|slizga)|(hinterrad|heck|hinten) (\w+ ){0,2}(rutsch|dreht|weg)|dreht durch|patin|derrap/,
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
export const symptomIn = (text: string) => symptoms.find(({ said }) => said.test(plain(text)))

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
  const asked = symptomIn(question)
  const said = topicsIn(question)
  const isOneEnd = said.has('front') !== said.has('rear')
  return asked ? asked.name === name : !end || !isOneEnd || said.has(end)
}

/** The latest of some notes that complains of what is asked about. */
export function complaintIn(notes: RiderNote[], { say, day }: Speech, question = '') {
  const told = notes.flatMap((note) => {
    const symptom = symptomIn(note.text)
    return symptom && isAsked(symptom, question) ? [{ note, symptom }] : []
  })
  const [first] = told
  if (!first) return undefined
  const { note, symptom } = first
  const text = say(texts.complaint, {
    symptom: say(symptom.name),
    note: note.text,
    day: day(note.at),
  })
  return { ...symptom, note: note.text, text }
}

const anySetting: Topic[] = ['setting', 'compression', 'rebound', 'spring', 'pressure', 'gearing']

/** What a note says was done about a complaint; one that tells of another is no help. */
function remedyIn({ text }: RiderNote, { name, setting, end }: Symptom) {
  const told = symptomIn(text)
  if (told && told.name !== name) return ''
  const kind = setting.replace(/^(front|rear)/, '').toLowerCase() as Topic // all of them are topics
  return text
    .split(/(?<=[.!?;\n])\s+|:\s+|\s+[-–—]\s+|,\s+/)
    .filter((clause) => {
      const said = topicsIn(clause)
      const isTold = told ? anySetting.some((topic) => said.has(topic)) : said.has(kind)
      const isOtherEnd = said.has('front') !== said.has('rear') && !!end && !said.has(end)
      return isTold && !isOtherEnd && !symptomIn(clause)
    })
    .join(' ')
    .replace(/[.,;\s]+$/, '')
}

/** What helped longer ago was another motorcycle, or nearly. */
const recentNotes = 50

/**
 * What to do about a complaint. What the rider found out himself comes first: advice for any motorcycle
 * may be the opposite of what his needs.
 */
export function remedyFor(symptom: Symptom, notes: RiderNote[], value: number, { say }: Speech) {
  let remedy = ''
  for (const note of notes.slice(0, recentNotes)) if (!remedy) remedy = remedyIn(note, symptom)
  return remedy ? say(texts.remedy, { remedy }) : say(symptom.advice, { value })
}

import type { Setup, SetupDraft } from '@/contract/setups'
import type { Texts } from '../lib/language'
import { plain } from '../tracks/plainText'
import type { RiderNote } from './riderNotes'
import type { Speech } from './speech'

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
  complaint: {
    en: 'Your notes say that {symptom}: “{note}” ({day})',
    pl: 'Z Twoich notatek („{note}”, {day}): {symptom}',
    de: 'Aus deinen Notizen („{note}“, {day}): {symptom}',
    es: 'De tus notas («{note}», {day}): {symptom}',
  },
} satisfies Record<string, Texts>

/** The latest of some notes that complains of how the motorcycle rides. */
export function complaintIn(notes: RiderNote[], { say, day }: Speech) {
  const note = notes.find(({ text }) => symptomIn(text))
  if (!note) return undefined
  const symptom = symptomIn(note.text)!
  const text = say(texts.complaint, {
    symptom: say(symptom.name),
    note: note.text,
    day: day(note.at),
  })
  return { ...symptom, text }
}

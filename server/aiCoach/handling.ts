import type { Setup, SetupDraft } from '@/contract/setups'
import { plain } from '../tracks/plainText'
import type { RiderNote } from './riderNotes'
import type { Speech, Texts } from './speech'

/** The figures of a sheet in the order of the form. */
export const settings = {
  frontCompression: [
    'Front compression',
    'Tłumienie przód',
    'Druckstufe vorne',
    'Compresión delantera',
  ],
  frontRebound: ['Front rebound', 'Powrót przód', 'Zugstufe vorne', 'Rebote delantero'],
  frontSpring: ['Front spring', 'Sprężyna przód', 'Feder vorne', 'Muelle delantero'],
  rearCompression: ['Rear compression', 'Tłumienie tył', 'Druckstufe hinten', 'Compresión trasera'],
  rearRebound: ['Rear rebound', 'Powrót tył', 'Zugstufe hinten', 'Rebote trasero'],
  rearSpring: ['Rear spring', 'Sprężyna tył', 'Feder hinten', 'Muelle trasero'],
  sprocketFront: ['Front sprocket', 'Zębatka przód', 'Ritzel', 'Piñón delantero'],
  sprocketRear: ['Rear sprocket', 'Zębatka tył', 'Kettenrad', 'Piñón trasero'],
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
    name: [
      'the front slides',
      'przód się uślizguje',
      'das Vorderrad rutscht',
      'la rueda delantera desliza',
    ],
    setting: 'frontCompression',
    advice: [
      'Check the hot front pressure first; then open the front compression by one click (it stands at {value}) and ride three laps before anything else.',
      'Najpierw sprawdź ciśnienie na gorąco z przodu; potem zmniejsz tłumienie przodu o jeden klik (jest {value}) i przejedź trzy okrążenia, zanim zmienisz coś innego.',
      'Prüf zuerst den Luftdruck vorne, heiß; dann öffne die Druckstufe vorne um einen Klick (sie steht auf {value}) und fahr drei Runden, bevor du etwas anderes änderst.',
      'Comprueba primero la presión delantera en caliente; luego abre un clic la compresión delantera (está en {value}) y rueda tres vueltas antes de tocar otra cosa.',
    ],
  },
  {
    said: /chatter|drga|wibr|stuckern|rattern|vibra|traquete/,
    name: ['it chatters', 'motocykl drga', 'es stuckert', 'vibra'],
    setting: 'frontRebound',
    advice: [
      'Check tire pressures and wheel balance; then open the front rebound by one click (it stands at {value}).',
      'Sprawdź ciśnienia i wyważenie kół; potem zmniejsz tłumienie powrotu przodu o jeden klik (jest {value}).',
      'Prüf Luftdruck und Wuchtung; dann öffne die Zugstufe vorne um einen Klick (sie steht auf {value}).',
      'Comprueba presiones y equilibrado; luego abre un clic el rebote delantero (está en {value}).',
    ],
  },
  {
    said: /shak|wobbl|weav|shimmy|trzep|flatter|pendel|sacud|bandaz/,
    name: ['it shakes its head', 'kierownica trzepie', 'der Lenker schlägt', 'sacude el manillar'],
    setting: 'rearRebound',
    advice: [
      'Have the steering head bearing and the damper checked before you ride on; only then touch the rear rebound (it stands at {value}).',
      'Zanim pojedziesz dalej, sprawdź łożysko główki ramy i amortyzator skrętu; dopiero potem ruszaj powrót z tyłu (jest {value}).',
      'Lass Lenkkopflager und Lenkungsdämpfer prüfen, bevor du weiterfährst; erst dann kommt die Zugstufe hinten (sie steht auf {value}).',
      'Revisa la dirección y su amortiguador antes de seguir; solo después toca el rebote trasero (está en {value}).',
    ],
  },
  {
    said: /div(es|ing|e) |div(es|ing|e)$|nurkuj|taucht|eintauch|hunde/,
    name: ['the fork dives', 'przód nurkuje', 'die Gabel taucht ein', 'la horquilla se hunde'],
    setting: 'frontCompression',
    advice: [
      'Close the front compression by one click (it stands at {value}) and brake at the same marker as before.',
      'Zwiększ tłumienie przodu o jeden klik (jest {value}) i hamuj w tym samym punkcie co dotąd.',
      'Schließ die Druckstufe vorne um einen Klick (sie steht auf {value}) und brems am selben Punkt wie zuvor.',
      'Cierra un clic la compresión delantera (está en {value}) y frena en la misma referencia.',
    ],
  },
  {
    said: /\bwide\b|understeer|push(es|ing)|szerok|podsterown|\bweit\b|untersteuer|subvir|(abre|larg\w*) (\w+ )?(linea|trazada|trayectoria|curva)/,
    name: ['it runs wide', 'wynosi szeroko', 'es läuft weit', 'abre la trazada'],
    setting: 'rearCompression',
    advice: [
      'Close the rear compression by one click (it stands at {value}), so that it squats less out of the corner.',
      'Zwiększ tłumienie tyłu o jeden klik (jest {value}), żeby mniej przysiadał na wyjściu.',
      'Schließ die Druckstufe hinten um einen Klick (sie steht auf {value}), damit das Heck am Ausgang weniger einsinkt.',
      'Cierra un clic la compresión trasera (está en {value}) para que se siente menos a la salida.',
    ],
  },
  {
    said: /spin|(rear|back) (\w+ ){0,2}(slid|step|los)|tyl\w* (\w+ ){0,2}(ucieka|slizga)|(hinterrad|heck|hinten) (\w+ ){0,2}(rutsch|dreht|weg)|dreht durch|patin|derrap/,
    name: [
      'the rear slides',
      'tył się uślizguje',
      'das Hinterrad rutscht',
      'la rueda trasera desliza',
    ],
    setting: 'rearCompression',
    advice: [
      'Check the hot rear pressure first; then open the rear compression by one click (it stands at {value}).',
      'Najpierw sprawdź ciśnienie na gorąco z tyłu; potem zmniejsz tłumienie tyłu o jeden klik (jest {value}).',
      'Prüf zuerst den Luftdruck hinten, heiß; dann öffne die Druckstufe hinten um einen Klick (sie steht auf {value}).',
      'Comprueba primero la presión trasera en caliente; luego abre un clic la compresión trasera (está en {value}).',
    ],
  },
]

/** The complaint in somebody's words, if there is one. */
export const symptomIn = (text: string) => symptoms.find(({ said }) => said.test(plain(text)))

const texts = {
  complaint: [
    'Your notes say that {symptom}: “{note}” ({day})',
    'Z Twoich notatek („{note}”, {day}): {symptom}',
    'Aus deinen Notizen („{note}“, {day}): {symptom}',
    'De tus notas («{note}», {day}): {symptom}',
  ],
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

/**
 * Recognises complaints about how a motorcycle handles, such as "the front slides", and advises
 * which setting to change first.
 */

import type { Setup, SetupDraft } from '@/contract/setups'
import type { Texts } from '../../lib/language'
import { isSaid, vocabulary } from '../../lib/vocabulary'
import type { RiderNote } from '../riderNotes'
import { plain } from '../../lib/plainText'
import type { Skill } from './ridingSkills'
import type { Formatter } from '../formatter'
import { knows, type Topic, topicsIn } from '../questions/topics'

/** The settings of a setup, in the order of its form. */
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

type Setting = keyof typeof settings
export const settingNames = Object.keys(settings) as Setting[] // `Object.keys` returns strings

/** The settings in which two setups differ, as "Rear rebound: 12 → 9". */
export const changedSettings = (from: Setup, to: Setup, { say }: Formatter) =>
  settingNames
    .filter((name) => from[name] !== to[name])
    .map((name) => ({ name, text: `${say(settings[name])}: ${from[name]} → ${to[name]}` }))

/** The words with which riders describe handling problems. */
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
  fork: {
    en: 'fork, forks',
    pl: 'widelec, widelca, widelcem, lagi, lag, lagami',
    de: 'gabel, gabeln',
    es: 'horquilla, horquillas',
  },
  shock: {
    en: 'shock, rear shock, shocks',
    pl: 'amortyzator, amortyzatora',
    de: 'federbein, federbeine, dampfer',
    es: 'amortiguador, amortiguadores',
  },
  bottom: {
    en: 'bottom out, bottoms out, bottoming, bottomed, bottoms, uses all its travel, uses all the travel, full travel, hits the stops',
    pl: 'dobija, dobijaja, dobijal*, do konca skoku, caly skok, wykorzystuje caly skok',
    de: 'schlagt durch, durchschlag*, durchgeschlagen, schlagt an, auf block, ganzen federweg, vollen federweg',
    es: 'hace tope, hacen tope, llega al tope, toca fondo, hace topes, todo el recorrido',
  },
  harsh: {
    en: 'harsh, too stiff, too hard, too firm, rock hard',
    pl: 'za twardo, za twarde, za twardy, za twarda, zbyt tward*, za sztywn*, zbyt sztywn*',
    de: 'zu hart, zu straff, zu steif, bockhart, bockig',
    es: 'muy dura, muy duro, demasiado dur*, muy rigid*, muy seca de suspension',
  },
  soft: {
    en: 'rear pumps, rear end pumps, back end pumps, pumping rear, rear s pumping, rears pumping, rear is pumping, back end s pumping, back end is pumping, wallow*, too soft, bouncy, bounces, bouncing',
    pl: 'tyl pompuje, tyl sie buja, buja, bujaj*, faluje, za miekk*, zbyt miekk*, plywa',
    de: 'heck pumpt, hinterrad pumpt, pumpt hinten, schaukelt*, schaukeln*, schaukelig*, geschaukelt, aufschaukel*, schwammig im heck, zu weich, nachschwing*, nachwippt, wippt',
    es: 'trasera bombea, trasera me bombea, balancea*, demasiado bland*, muy bland*, rebota, rebotando',
  },
  wallow: {
    en: 'wallow*',
    pl: 'buja, bujaj*, faluje',
    de: 'schaukelt*, schaukeln*, schaukelig*, geschaukelt, aufschaukel*, nachschwing*',
    es: 'balancea*',
  },
  heavy: {
    en: 'won t turn, wont turn, doesn t turn, doesnt turn, slow to turn, slow steering, heavy steering, hard to turn, reluctant to turn, turns in slowly, lazy turning',
    pl: 'ciezko skreca, nie chce skrecac, nie skreca, ciezko sie sklada, leniwie skreca, ospale',
    de: 'lenkt schwer ein, lenkt nicht ein, will nicht einlenken, unhandlich, trage beim einlenken, lenkt trage ein',
    es: 'no gira, cuesta girar, le cuesta girar, no entra en curva, cuesta meterla en curva, pesada de direccion',
  },
  slide: {
    en: 'slid*, wash*, lose, loses, losing, lost, clos*, steps out, stepping out, let go, lets go',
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
    en: 'runs wide, run wide, running wide, ran wide, goes wide, going wide, pushes wide, drifts wide, wide out, wide in, wide on, wide at, understeer*, pushes, pushing, carried wide, carries me wide, pushed wide, pushes me wide, end up wide, ending up wide',
    pl: 'szeroko, podsterown*, wynosi, wywozi mnie',
    de: 'schiebt, zu weit, lauft weit, weite linie, nach aussen, untersteuer*, weit raus, ausgang weit, kurvenausgang weit',
    es: 'se va larga, va larga, me voy largo, me voy larga, me voy muy largo, me voy muy larga, subvir*, abre la linea, abre la trazada, abre linea, abre la trayectoria, linea larga, me abro mucho, me abro en, me abro a la, me abro al, me abro demasiado, se abre, se me abre, larga en la curva, me colaba, me cuelo, me cole',
  },
  vague: {
    en: 'vague, no feel, no feeling, no feedback, little feel, little feedback, disconnected',
    pl: 'nie czuje, nie mam czucia, brak czucia, bez czucia, gumowat*, niepewny, niepewnie',
    de: 'schwammig, kein gefuhl, kaum gefuhl, wenig gefuhl, gefuhllos, kein feedback, undefiniert',
    es: 'imprecis*, vaga, vago, sin tacto, poco tacto, no siento, no noto, no transmite, sin feeling',
  },
  brakeLever: {
    en: 'brake, brakes, lever',
    pl: 'hamulec, hamulca, hamulce, klamka, klamke',
    de: 'bremse, bremsen, vorderbremse, bremshebel, hebel, druckpunkt',
    es: 'freno, frenos, maneta, leva',
  },
  spin: {
    en: 'spin, spins, spinning, wheelspin',
    pl: 'buksuj*, mieli',
    de: 'dreht durch, durchdreh*, spinnt',
    es: 'patina*, derrap*',
  },
} satisfies Record<string, Texts>

/** Nouns that are no typos of "schaukelt" and "balancea". */
const nouns = ['schaukel', 'balance']

const { readAll } = vocabulary(signs, {
  isOther: (word) => nouns.includes(word) || knows(word),
})

/** "Taucht er an der Strecke auf?" asks who turns up, and not whether a fork dives. */
const turnsUp = /\btaucht(?=(?:[^.,;!?\n]|(?<=\d)\.)* auf\s*(?:[.,;!?\n]|$))/gi
const signsIn = (text: string) => readAll(text.replace(turnsUp, ' '))

/** The greatest distance between the words of a complaint. */
const near = 4

/** A damping to open or close by one click, or the preload. */
type SecondStep =
  | { setting: Setting; way: 'open' | 'close' }
  | 'frontPreload'
  | 'rearPreload'
  | 'lessRearPreload'

export type Symptom = {
  /** The combinations of words that describe the problem. */
  told: (keyof typeof signs)[][]
  /** With this word, the text is about something else. */
  unless?: keyof typeof signs
  name: Texts
  /** The end of the motorcycle that has the problem; undefined if it can be either. */
  end?: 'front' | 'rear'
  setting: Setting
  /** What to try if that doesn't help. */
  second: SecondStep
  /** What the rider may do about it himself. */
  skill?: Skill
  /** `{value}` is the current value of the setting. */
  advice: Texts
}

/**
 * The known handling problems, each with the first thing to try. The first match counts, so
 * specific problems come before general ones.
 */
const symptoms: Symptom[] = [
  {
    told: [
      ['rear', 'bottom'],
      ['shock', 'bottom'],
    ],
    name: {
      en: 'the shock bottoms out',
      pl: 'tylny amortyzator dobija',
      de: 'das Federbein schlägt durch',
      es: 'el amortiguador hace tope',
    },
    end: 'rear',
    setting: 'rearCompression',
    second: 'rearPreload',
    advice: {
      en: 'Close the rear compression by two clicks (it stands at {value}). If it still bottoms out, it needs more preload or a harder spring.',
      pl: 'Zwiększ tłumienie tyłu o dwa kliki (jest {value}). Jeśli dalej dobija, potrzebne jest większe napięcie wstępne albo twardsza sprężyna.',
      de: 'Schließ die Druckstufe hinten um zwei Klicks (sie steht auf {value}). Schlägt es weiter durch, braucht es mehr Vorspannung oder eine härtere Feder.',
      es: 'Cierra dos clics la compresión trasera (está en {value}). Si sigue haciendo tope, necesita más precarga o un muelle más duro.',
    },
  },
  {
    told: [['bottom']],
    name: {
      en: 'the fork bottoms out',
      pl: 'przedni widelec dobija',
      de: 'die Gabel schlägt durch',
      es: 'la horquilla hace tope',
    },
    end: 'front',
    setting: 'frontCompression',
    second: 'frontPreload',
    advice: {
      en: 'Close the front compression by two clicks (it stands at {value}). If it still bottoms out, it needs more preload, more fork oil or a harder spring.',
      pl: 'Zwiększ tłumienie przodu o dwa kliki (jest {value}). Jeśli dalej dobija, potrzebne jest większe napięcie wstępne, więcej oleju w widelcu albo twardsza sprężyna.',
      de: 'Schließ die Druckstufe vorne um zwei Klicks (sie steht auf {value}). Schlägt sie weiter durch, braucht es mehr Vorspannung, mehr Gabelöl oder eine härtere Feder.',
      es: 'Cierra dos clics la compresión delantera (está en {value}). Si sigue haciendo tope, necesita más precarga, más aceite o un muelle más duro.',
    },
  },
  {
    told: [
      ['rear', 'harsh'],
      ['shock', 'harsh'],
    ],
    name: {
      en: 'the rear is too hard',
      pl: 'tył jest za twardy',
      de: 'das Heck ist zu hart',
      es: 'la trasera va muy dura',
    },
    end: 'rear',
    setting: 'rearCompression',
    second: { setting: 'rearRebound', way: 'open' },
    advice: {
      en: 'Open the rear compression by one click (it stands at {value}) and ride three laps before the next change.',
      pl: 'Zmniejsz tłumienie tyłu o jeden klik (jest {value}) i przejedź trzy okrążenia przed następną zmianą.',
      de: 'Öffne die Druckstufe hinten um einen Klick (sie steht auf {value}) und fahr drei Runden vor der nächsten Änderung.',
      es: 'Abre un clic la compresión trasera (está en {value}) y rueda tres vueltas antes del siguiente cambio.',
    },
  },
  {
    told: [
      ['front', 'harsh'],
      ['fork', 'harsh'],
    ],
    name: {
      en: 'the front is too hard',
      pl: 'przód jest za twardy',
      de: 'die Front ist zu hart',
      es: 'la delantera va muy dura',
    },
    end: 'front',
    setting: 'frontCompression',
    second: { setting: 'frontRebound', way: 'open' },
    advice: {
      en: 'Open the front compression by one click (it stands at {value}) and ride three laps before the next change.',
      pl: 'Zmniejsz tłumienie przodu o jeden klik (jest {value}) i przejedź trzy okrążenia przed następną zmianą.',
      de: 'Öffne die Druckstufe vorne um einen Klick (sie steht auf {value}) und fahr drei Runden vor der nächsten Änderung.',
      es: 'Abre un clic la compresión delantera (está en {value}) y rueda tres vueltas antes del siguiente cambio.',
    },
  },
  {
    told: [
      ['front', 'soft'],
      ['fork', 'soft'],
    ],
    name: {
      en: 'the front is too soft',
      pl: 'przód jest za miękki',
      de: 'die Front ist zu weich',
      es: 'la delantera va muy blanda',
    },
    end: 'front',
    setting: 'frontCompression',
    second: 'frontPreload',
    advice: {
      en: 'Close the front compression by one click (it stands at {value}) and ride three laps before the next change.',
      pl: 'Zwiększ tłumienie przodu o jeden klik (jest {value}) i przejedź trzy okrążenia przed następną zmianą.',
      de: 'Schließ die Druckstufe vorne um einen Klick (sie steht auf {value}) und fahr drei Runden vor der nächsten Änderung.',
      es: 'Cierra un clic la compresión delantera (está en {value}) y rueda tres vueltas antes del siguiente cambio.',
    },
  },
  {
    told: [['rear', 'soft'], ['shock', 'soft'], ['wallow']],
    name: {
      en: 'the rear moves too much',
      pl: 'tył się buja',
      de: 'das Heck schaukelt',
      es: 'la trasera se balancea',
    },
    end: 'rear',
    setting: 'rearRebound',
    second: { setting: 'rearCompression', way: 'close' },
    advice: {
      en: 'Close the rear rebound by one click (it stands at {value}) and ride three laps before the next change.',
      pl: 'Zwiększ tłumienie powrotu tyłu o jeden klik (jest {value}) i przejedź trzy okrążenia przed następną zmianą.',
      de: 'Schließ die Zugstufe hinten um einen Klick (sie steht auf {value}) und fahr drei Runden vor der nächsten Änderung.',
      es: 'Cierra un clic el rebote trasero (está en {value}) y rueda tres vueltas antes del siguiente cambio.',
    },
  },
  {
    told: [['heavy']],
    name: {
      en: 'it is slow to turn in',
      pl: 'ciężko wchodzi w zakręt',
      de: 'es lenkt schwer ein',
      es: 'le cuesta entrar en la curva',
    },
    setting: 'frontCompression',
    second: 'rearPreload',
    advice: {
      en: 'Check the front pressure first; then open the front compression by one click (it stands at {value}), so that the fork sinks further when you turn in.',
      pl: 'Najpierw sprawdź ciśnienie z przodu; potem zmniejsz tłumienie przodu o jeden klik (jest {value}), żeby widelec bardziej się ugiął na wejściu.',
      de: 'Prüf zuerst den Luftdruck vorne; dann öffne die Druckstufe vorne um einen Klick (sie steht auf {value}), damit die Gabel beim Einlenken tiefer eintaucht.',
      es: 'Comprueba primero la presión delantera; luego abre un clic la compresión delantera (está en {value}) para que la horquilla se hunda más al entrar.',
    },
  },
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
    second: 'rearPreload',
    skill: 'trailBraking',
    advice: {
      en: 'Check the hot front pressure first; then open the front compression by one click (it stands at {value}) and ride three laps before anything else.',
      pl: 'Najpierw sprawdź ciśnienie na gorąco z przodu; potem zmniejsz tłumienie przodu o jeden klik (jest {value}) i przejedź trzy okrążenia, zanim zmienisz coś innego.',
      de: 'Prüf zuerst den Luftdruck vorne, heiß; dann öffne die Druckstufe vorne um einen Klick (sie steht auf {value}) und fahr drei Runden, bevor du etwas anderes änderst.',
      es: 'Comprueba primero la presión delantera en caliente; luego abre un clic la compresión delantera (está en {value}) y rueda tres vueltas antes de tocar otra cosa.',
    },
  },
  {
    told: [['front', 'vague']],
    unless: 'brakeLever',
    name: {
      en: 'the front feels vague',
      pl: 'brakuje czucia przodu',
      de: 'die Front fühlt sich schwammig an',
      es: 'la delantera no transmite',
    },
    end: 'front',
    setting: 'frontCompression',
    second: 'rearPreload',
    skill: 'trailBraking',
    advice: {
      en: 'Check the front pressure first, as soon as you come in; then open the front compression by one click (it stands at {value}), so that the fork works more and you feel the tire. Ride three laps before anything else.',
      pl: 'Najpierw sprawdź ciśnienie z przodu, zaraz po zjeździe; potem zmniejsz tłumienie przodu o jeden klik (jest {value}), żeby widelec więcej pracował i lepiej było czuć oponę. Przejedź trzy okrążenia, zanim zmienisz coś innego.',
      de: 'Prüf zuerst den Luftdruck vorne, sobald du reinkommst; dann öffne die Druckstufe vorne um einen Klick (sie steht auf {value}), damit die Gabel mehr arbeitet und du den Reifen spürst. Fahr drei Runden, bevor du etwas anderes änderst.',
      es: 'Comprueba primero la presión delantera, nada más entrar; luego abre un clic la compresión delantera (está en {value}) para que la horquilla trabaje más y notes el neumático. Rueda tres vueltas antes de tocar otra cosa.',
    },
  },
  {
    told: [['rear', 'chatter']],
    name: {
      en: 'the rear chatters',
      pl: 'tył drga',
      de: 'das Heck stuckert',
      es: 'la trasera vibra',
    },
    end: 'rear',
    setting: 'rearRebound',
    second: { setting: 'rearCompression', way: 'open' },
    advice: {
      en: 'Check the rear pressure and wheel balance; then open the rear rebound by one click (it stands at {value}).',
      pl: 'Sprawdź ciśnienie z tyłu i wyważenie koła; potem zmniejsz tłumienie powrotu tyłu o jeden klik (jest {value}).',
      de: 'Prüf Luftdruck und Wuchtung hinten; dann öffne die Zugstufe hinten um einen Klick (sie steht auf {value}).',
      es: 'Comprueba la presión y el equilibrado detrás; luego abre un clic el rebote trasero (está en {value}).',
    },
  },
  {
    told: [['chatter']],
    name: { en: 'it chatters', pl: 'motocykl drga', de: 'es stuckert', es: 'vibra' },
    setting: 'frontRebound',
    second: { setting: 'frontCompression', way: 'open' },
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
    second: 'frontPreload',
    skill: 'braking',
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
    second: 'rearPreload',
    skill: 'line',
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
    second: 'lessRearPreload',
    skill: 'throttle',
    advice: {
      en: 'Check the hot rear pressure first; then open the rear compression by one click (it stands at {value}).',
      pl: 'Najpierw sprawdź ciśnienie na gorąco z tyłu; potem zmniejsz tłumienie tyłu o jeden klik (jest {value}).',
      de: 'Prüf zuerst den Luftdruck hinten, heiß; dann öffne die Druckstufe hinten um einen Klick (sie steht auf {value}).',
      es: 'Comprueba primero la presión trasera en caliente; luego abre un clic la compresión trasera (está en {value}).',
    },
  },
]

/** The handling problem that a text describes. */
export function symptomIn(text: string) {
  const said = signsIn(text)
  return symptoms.find(
    ({ told, unless }) =>
      told.some((way) => isSaid(said, way, near)) && !(unless && isSaid(said, [unless], near)),
  )
}

/** Whether a single word sounds like a handling problem, which may be meant otherwise. */
export function isOneSign(text: string) {
  const said = signsIn(text)
  const ways = symptomIn(text)?.told.filter((way) => isSaid(said, way, near)) ?? []
  return ways.length > 0 && ways.every((way) => way.length === 1)
}

/** What should not happen: "without running wide", but not "without warning". */
const unwanted =
  /\b(without (?!warning)(\w+ ){0,3}\w+ing( \w+)?|ohne dass( \w+){1,6}|ohne (\w+ ){0,3}(zu \w+|\w+zu\w+)|bez \w+(ania|enia|ecia)( \w+)?|sin que( \w+){1,5}|sin (\w+ )?\w+r(me|se)?( \w+)?)\b/g

/** Whether a text names a handling problem only as what the rider fears. */
export const isOnlyFeared = (text: string) =>
  !!symptomIn(text) && !symptomIn(plain(text).replace(unwanted, ' '))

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

/**
 * Whether a question can be about this problem: it doesn't describe another one, nor name the other
 * end of the motorcycle.
 */
function isAsked({ end, name }: Symptom, question: string) {
  const asked = symptomIn(question)
  const said = topicsIn(question)
  const isOneEnd = said.has('front') !== said.has('rear')
  return asked ? asked.name === name : !end || !isOneEnd || said.has(end)
}

/**
 * The latest note that describes the handling problem in the question or, if the question describes
 * none, any problem.
 */
export function complaintIn(notes: RiderNote[], { say, day }: Formatter, question = '') {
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

const anySetting: Topic[] = [
  'suspension',
  'compression',
  'rebound',
  'spring',
  'pressure',
  'gearing',
]

/** Whitespace is collapsed first, because the pattern for splitting is slow on long runs of it. */
const clausesOf = (text: string) =>
  text
    .replace(/\s+/g, ' ')
    .split(/[.!?;:,] | [-–—] /)
    .map((clause) => clause.replace(/[.,;]$/, ''))

/**
 * Returns the part of a note that says what was changed about a problem; empty if the note
 * describes another problem.
 */
function remedyIn({ text }: RiderNote, { name, setting, end }: Symptom) {
  const told = symptomIn(text)
  if (told && told.name !== name) return ''
  const kind = setting.replace(/^(front|rear)/, '').toLowerCase() as Topic // always a topic
  return clausesOf(text)
    .filter((clause) => {
      const said = topicsIn(clause)
      const isTold = told ? anySetting.some((topic) => said.has(topic)) : said.has(kind)
      const isOtherEnd = said.has('front') !== said.has('rear') && !!end && !said.has(end)
      return isTold && !isOtherEnd && !symptomIn(clause)
    })
    .join(' ')
}

/**
 * Only this many of the latest notes are searched for a remedy: the motorcycle has changed since
 * the older ones.
 */
const recentNotes = 50

/**
 * What to do about a handling problem. A remedy from the rider's own notes comes before general
 * advice, because the opposite may be right for this motorcycle.
 */
export function remedyFor(symptom: Symptom, notes: RiderNote[], value: number, { say }: Formatter) {
  let remedy = ''
  for (const note of notes.slice(0, recentNotes)) if (!remedy) remedy = remedyIn(note, symptom)
  return remedy ? say(texts.remedy, { remedy }) : say(symptom.advice, { value })
}

/** The handling problems that the coach knows, and which setting to change first. */

import type { Texts } from '../../lib/language'
import type { HandlingSign } from './handlingSigns'
import type { Skill } from './ridingSkills'

/**
 * Maps what a rider tells about the handling to one first change of the damping, with a further
 * step if that does not help and advice in four languages. The signs found in a message are
 * compared with the combinations of each entry, from the top of the list down, so the order of the
 * entries is part of the logic. Cures that several entries share are kept as constants and spread
 * into them; the entry itself then adds the signs that lead to it and, for the rebound of the
 * fork, also the name.
 */
type Damping = 'frontCompression' | 'frontRebound' | 'rearCompression' | 'rearRebound'

/** A damping to open or close by one click, or the preload. */
type SecondStep =
  | { setting: Damping; way: 'open' | 'close' }
  | 'frontPreload'
  | 'rearPreload'
  | 'lessRearPreload'

/**
 * The outer list of "told" holds alternatives, the inner one signs that belong together:
 * [['bottom'], ['fork', 'strikes', 'through']] is met by "bottom" alone or by the other three
 * together. The advice is finished text, not built from the fields, so "setting", "way" and
 * "clicks" have to agree with its wording in every language. If an entry changes from closing to
 * opening, or from the front to the rear, all four texts change with it, or the rider reads one
 * thing while the fields say another.
 */
export type Symptom = {
  /** The combinations of words that describe the problem. */
  told: HandlingSign[][]
  /** With this word, the text is about something else. */
  unless?: HandlingSign
  /**
   * Written as a clause that starts in lower case and has no full stop, such as "the fork bottoms
   * out" or "die Gabel schlägt durch", so that it can stand inside a sentence. A new name should
   * keep that form in all four languages.
   */
  name: Texts
  /** The end of the motorcycle that has the problem; undefined if it can be either. */
  end?: 'front' | 'rear'
  /**
   * The damping that is turned first, whose current value fills the advice. It need not be at the
   * end that has the problem: a rear that gets light under braking is cured at the fork, and a
   * front wheel that lifts at the shock. So "end" can not be derived from it. For slow turn-in the
   * advice does not mention this setting or its value, as there the weight is moved forward first,
   * which "first" describes in millimetres and turns of preload.
   */
  setting: Damping
  /** Which way to turn it, and how far if not by one click. */
  way: 'open' | 'close'
  /**
   * Left out, it means one click. The literal type allows no other number than 2, so a step of
   * three would not compile until the type is widened. Only the two entries for bottoming out use
   * it, at the shock and at the fork, and their advice spells out "two clicks" as well, so both
   * places change together.
   */
  clicks?: 2
  /** What is changed before that setting, and how far. */
  first?: Texts
  /** Whether it comes from the rider, where there is more to say than what he may do about it. */
  cause?: Texts
  /** What to try if that doesn't help. */
  second: SecondStep
  /** What the rider may do about it himself. */
  skill?: Skill
  /** `{value}` is the current value of the setting. */
  advice: Texts
}

/**
 * Shared by two entries that stand far apart. The earlier one takes "wide" with "gas", unless
 * "release" is told too; the last one takes any "wide" that is left. Between them, "wide" with
 * "release" closes the front rebound, and "wide" with "entry" but no "gas" opens the front
 * compression. If the plain "wide" stood before those two, they could never be reached. The
 * entries spread this constant after their own fields, so an "unless" added here would replace the
 * "release" of the earlier entry.
 */
const runsWide: Omit<Symptom, 'told'> = {
  name: { en: 'it runs wide', pl: 'wynosi szeroko', de: 'es läuft weit', es: 'abre la trazada' },
  setting: 'rearCompression',
  way: 'close',
  second: 'rearPreload',
  skill: 'runningWide',
  advice: {
    en: 'Close the rear compression by one click (it stands at {value}), so that it squats less out of the corner.',
    pl: 'Zwiększ tłumienie dobicia tyłu o jeden klik („Tłumienie tył”, jest {value}), żeby mniej przysiadał na wyjściu.',
    de: 'Schließ die Druckstufe hinten um einen Klick (sie steht auf {value}), damit das Heck am Ausgang weniger einsinkt.',
    es: 'Cierra un clic la compresión trasera (está en {value}) para que se siente menos a la salida.',
  },
}

/** The cure of a fork that comes back too fast, however that is told. */
const moreFrontRebound = {
  end: 'front',
  setting: 'frontRebound',
  way: 'close',
  second: { setting: 'frontCompression', way: 'close' },
  advice: {
    en: 'Close the front rebound by one click (it stands at {value}) and ride three laps before the next change.',
    pl: 'Zwiększ tłumienie powrotu przodu o jeden klik („Powrót przód”, jest {value}) i przejedź trzy okrążenia przed następną zmianą.',
    de: 'Schließ die Zugstufe vorne um einen Klick (sie steht auf {value}) und fahr drei Runden vor der nächsten Änderung.',
    es: 'Cierra un clic el rebote delantero (está en {value}) y rueda tres vueltas antes del siguiente cambio.',
  },
} satisfies Partial<Symptom>

/**
 * Used once for signs that name the rear and once for signs that name no end. The entry for a
 * hopping front stands between them: "hops", "front" and "entry" open the front compression there,
 * while "hops" and "entry" alone go on to this cure, which closes it. Both uses must stay above
 * the general entry for "rear" and "hops", which would otherwise take a rear that hops under
 * braking and open the rear rebound first. Here that is only the second step, after later
 * shifting, a gentler clutch and a fork that dives less.
 */
const lightRear: Omit<Symptom, 'told'> = {
  name: {
    en: 'the rear gets light under braking',
    pl: 'tył robi się lekki przy hamowaniu',
    de: 'das Heck wird beim Bremsen leicht',
    es: 'la trasera se aligera al frenar',
  },
  end: 'rear',
  setting: 'frontCompression',
  way: 'close',
  cause: {
    en: 'Mostly the clutch and the timing: the rear hops when the gear goes in too early or the clutch comes too fast. If it stays with a late shift and a gentle clutch, it is the setup.',
    pl: 'Najczęściej sprzęgło i moment redukcji: tył skacze, gdy bieg wchodzi za wcześnie albo sprzęgło puszcza za szybko. Jeśli zostaje mimo późnej redukcji i łagodnego sprzęgła, to ustawienie.',
    de: 'Meist an Kupplung und Zeitpunkt: Das Heck stempelt, wenn der Gang zu früh drin ist oder die Kupplung zu schnell kommt. Bleibt es bei spätem Schalten und sanfter Kupplung, liegt es am Fahrwerk.',
    es: 'Casi siempre es el embrague y el momento: la trasera rebota si la marcha entra muy pronto o el embrague muy rápido. Si sigue reduciendo tarde y con el embrague suave, es la suspensión.',
  },
  second: { setting: 'rearRebound', way: 'open' },
  skill: 'braking',
  advice: {
    en: 'Shift down later and let the clutch out gently. Then close the front compression by one click (it stands at {value}), so that the fork dives less and the rear stays on the ground.',
    pl: 'Redukuj później i łagodnie puszczaj sprzęgło. Potem zwiększ tłumienie dobicia przodu o jeden klik („Tłumienie przód”, jest {value}), żeby widelec mniej nurkował, a tył został na ziemi.',
    de: 'Schalte später runter und lass die Kupplung sanft kommen. Schließ dann die Druckstufe vorne um einen Klick (sie steht auf {value}), damit die Gabel weniger eintaucht und das Heck am Boden bleibt.',
    es: 'Reduce más tarde y suelta el embrague con suavidad. Luego cierra un clic la compresión delantera (está en {value}) para que la horquilla se hunda menos y la rueda trasera siga en el suelo.',
  },
}

/**
 * The known handling problems, each with the first thing to try. The first match counts, so
 * specific problems come before general ones.
 */
export const symptoms: Symptom[] = [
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
    way: 'close',
    clicks: 2,
    second: 'rearPreload',
    advice: {
      en: 'Close the rear compression by two clicks (it stands at {value}). If it still bottoms out, it needs more preload or a harder spring.',
      pl: 'Zwiększ tłumienie dobicia tyłu o dwa kliki („Tłumienie tył”, jest {value}). Jeśli dalej dobija, potrzebne jest większe napięcie wstępne albo twardsza sprężyna.',
      de: 'Schließ die Druckstufe hinten um zwei Klicks (sie steht auf {value}). Schlägt es weiter durch, braucht es mehr Vorspannung oder eine härtere Feder.',
      es: 'Cierra dos clics la compresión trasera (está en {value}). Si sigue haciendo tope, necesita más precarga o un muelle más duro.',
    },
  },
  {
    told: [['bottom'], ['fork', 'strikes', 'through']],
    name: {
      en: 'the fork bottoms out',
      pl: 'przedni widelec dobija',
      de: 'die Gabel schlägt durch',
      es: 'la horquilla hace tope',
    },
    end: 'front',
    setting: 'frontCompression',
    way: 'close',
    clicks: 2,
    second: 'frontPreload',
    advice: {
      en: 'Close the front compression by two clicks (it stands at {value}). If it still bottoms out, it needs more preload, more fork oil or a harder spring.',
      pl: 'Zwiększ tłumienie dobicia przodu o dwa kliki („Tłumienie przód”, jest {value}). Jeśli dalej dobija, potrzebne jest większe napięcie wstępne, więcej oleju w widelcu albo twardsza sprężyna.',
      de: 'Schließ die Druckstufe vorne um zwei Klicks (sie steht auf {value}). Schlägt sie weiter durch, braucht es mehr Vorspannung, mehr Gabelöl oder eine härtere Feder.',
      es: 'Cierra dos clics la compresión delantera (está en {value}). Si sigue haciendo tope, necesita más precarga, más aceite o un muelle más duro.',
    },
  },
  {
    told: [
      ['hops', 'rear', 'entry'],
      ['swing', 'rear', 'entry'],
      ['squirms', 'rear', 'entry'],
      ['overtakes', 'rear', 'entry'],
      ['lifts', 'rear', 'entry'],
      ['rises', 'rear', 'entry'],
      ['light', 'rear', 'entry'],
      ['slide', 'rear', 'entry'],
    ],
    ...lightRear,
  },
  {
    told: [
      ['hops', 'front', 'entry'],
      ['hops', 'fork', 'entry'],
    ],
    unless: 'rear',
    name: {
      en: 'the front wheel hops under braking',
      pl: 'przednie koło podskakuje przy hamowaniu',
      de: 'das Vorderrad stempelt beim Bremsen',
      es: 'la rueda delantera rebota al frenar',
    },
    end: 'front',
    setting: 'frontCompression',
    way: 'open',
    second: { setting: 'frontRebound', way: 'open' },
    skill: 'braking',
    advice: {
      en: 'Check the front pressure and the balance of the wheel first, and build up the brake pressure more progressively. If it still hops and the fork doesn’t bottom out, open the front compression by one click (it stands at {value}).',
      pl: 'Najpierw sprawdź ciśnienie z przodu i wyważenie koła, i hamuj bardziej progresywnie. Jeśli dalej podskakuje, a widelec nie dobija, zmniejsz tłumienie dobicia przodu o jeden klik („Tłumienie przód”, jest {value}).',
      de: 'Prüf zuerst den Luftdruck vorne und die Wuchtung des Rads, und bau den Bremsdruck allmählicher auf. Stempelt es weiter und schlägt die Gabel nicht durch, öffne die Druckstufe vorne um einen Klick (sie steht auf {value}).',
      es: 'Comprueba primero la presión delantera y el equilibrado de la rueda, y aprieta el freno de forma más progresiva. Si sigue rebotando y la horquilla no hace tope, abre un clic la compresión delantera (está en {value}).',
    },
  },
  // a message that names no end means the rear
  {
    told: [
      ['swing', 'entry'],
      ['squirms', 'entry'],
      ['hops', 'entry'],
    ],
    unless: 'front',
    ...lightRear,
  },
  {
    told: [
      ['wheelie'],
      ['front', 'lifts'],
      ['rises', 'front', 'gas'],
      ['light', 'front', 'gas'],
      ['bars', 'light'],
    ],
    name: {
      en: 'the front wheel lifts',
      pl: 'przednie koło się unosi',
      de: 'das Vorderrad steigt',
      es: 'se levanta la rueda delantera',
    },
    setting: 'rearCompression',
    way: 'close',
    second: 'rearPreload',
    skill: 'throttle',
    advice: {
      en: 'Move your body forward and open the throttle more gently. Then close the rear compression by one click (it stands at {value}), so that it squats less.',
      pl: 'Przesuń się do przodu i łagodniej dodawaj gazu. Potem zwiększ tłumienie dobicia tyłu o jeden klik („Tłumienie tył”, jest {value}), żeby mniej przysiadał.',
      de: 'Bring den Oberkörper nach vorne und gib sanfter Gas. Schließ dann die Druckstufe hinten um einen Klick (sie steht auf {value}), damit das Heck weniger einsinkt.',
      es: 'Echa el cuerpo hacia delante y abre gas con más suavidad. Luego cierra un clic la compresión trasera (está en {value}) para que se siente menos.',
    },
  },
  {
    told: [['sitsBack'], ['squat', 'gas']],
    name: {
      en: 'the rear squats',
      pl: 'tył przysiada',
      de: 'das Heck sinkt ein',
      es: 'la trasera se sienta',
    },
    end: 'rear',
    setting: 'rearCompression',
    way: 'close',
    second: 'rearPreload',
    advice: {
      en: 'Close the rear compression by one click (it stands at {value}) and ride three laps before the next change.',
      pl: 'Zwiększ tłumienie dobicia tyłu o jeden klik („Tłumienie tył”, jest {value}) i przejedź trzy okrążenia przed następną zmianą.',
      de: 'Schließ die Druckstufe hinten um einen Klick (sie steht auf {value}) und fahr drei Runden vor der nächsten Änderung.',
      es: 'Cierra un clic la compresión trasera (está en {value}) y rueda tres vueltas antes del siguiente cambio.',
    },
  },
  {
    told: [
      ['fork', 'packs'],
      ['front', 'packs'],
    ],
    name: {
      en: 'the fork comes back too slowly',
      pl: 'widelec wraca za wolno',
      de: 'die Gabel federt zu langsam aus',
      es: 'la horquilla vuelve muy despacio',
    },
    end: 'front',
    setting: 'frontRebound',
    way: 'open',
    second: { setting: 'frontCompression', way: 'close' },
    advice: {
      en: 'Open the front rebound by one click (it stands at {value}) and ride three laps before the next change.',
      pl: 'Zmniejsz tłumienie powrotu przodu o jeden klik („Powrót przód”, jest {value}) i przejedź trzy okrążenia przed następną zmianą.',
      de: 'Öffne die Zugstufe vorne um einen Klick (sie steht auf {value}) und fahr drei Runden vor der nächsten Änderung.',
      es: 'Abre un clic el rebote delantero (está en {value}) y rueda tres vueltas antes del siguiente cambio.',
    },
  },
  {
    told: [
      ['shock', 'packs'],
      ['rear', 'packs'],
    ],
    name: {
      en: 'the shock comes back too slowly',
      pl: 'tylny amortyzator wraca za wolno',
      de: 'das Federbein federt zu langsam aus',
      es: 'el amortiguador vuelve muy despacio',
    },
    end: 'rear',
    setting: 'rearRebound',
    way: 'open',
    second: { setting: 'rearCompression', way: 'close' },
    advice: {
      en: 'Open the rear rebound by one click (it stands at {value}) and ride three laps before the next change.',
      pl: 'Zmniejsz tłumienie powrotu tyłu o jeden klik („Powrót tył”, jest {value}) i przejedź trzy okrążenia przed następną zmianą.',
      de: 'Öffne die Zugstufe hinten um einen Klick (sie steht auf {value}) und fahr drei Runden vor der nächsten Änderung.',
      es: 'Abre un clic el rebote trasero (está en {value}) y rueda tres vueltas antes del siguiente cambio.',
    },
  },
  {
    told: [
      ['fork', 'springsBack'],
      ['front', 'springsBack'],
    ],
    name: {
      en: 'the fork comes back too fast',
      pl: 'widelec wraca za szybko',
      de: 'die Gabel federt zu schnell aus',
      es: 'la horquilla vuelve muy rápido',
    },
    ...moreFrontRebound,
  },
  {
    told: [['rear', 'harsh'], ['shock', 'harsh'], ['kicks']],
    name: {
      en: 'the rear is too hard',
      pl: 'tył jest za twardy',
      de: 'das Heck ist zu hart',
      es: 'la trasera va muy dura',
    },
    end: 'rear',
    setting: 'rearCompression',
    way: 'open',
    second: { setting: 'rearRebound', way: 'open' },
    advice: {
      en: 'Open the rear compression by one click (it stands at {value}) and ride three laps before the next change.',
      pl: 'Zmniejsz tłumienie dobicia tyłu o jeden klik („Tłumienie tył”, jest {value}) i przejedź trzy okrążenia przed następną zmianą.',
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
    way: 'open',
    second: { setting: 'frontRebound', way: 'open' },
    advice: {
      en: 'Open the front compression by one click (it stands at {value}) and ride three laps before the next change.',
      pl: 'Zmniejsz tłumienie dobicia przodu o jeden klik („Tłumienie przód”, jest {value}) i przejedź trzy okrążenia przed następną zmianą.',
      de: 'Öffne die Druckstufe vorne um einen Klick (sie steht auf {value}) und fahr drei Runden vor der nächsten Änderung.',
      es: 'Abre un clic la compresión delantera (está en {value}) y rueda tres vueltas antes del siguiente cambio.',
    },
  },
  {
    told: [
      ['front', 'tooSoft'],
      ['fork', 'tooSoft'],
    ],
    name: {
      en: 'the front is too soft',
      pl: 'przód jest za miękki',
      de: 'die Front ist zu weich',
      es: 'la delantera va muy blanda',
    },
    end: 'front',
    setting: 'frontCompression',
    way: 'close',
    second: 'frontPreload',
    advice: {
      en: 'Close the front compression by one click (it stands at {value}) and ride three laps before the next change.',
      pl: 'Zwiększ tłumienie dobicia przodu o jeden klik („Tłumienie przód”, jest {value}) i przejedź trzy okrążenia przed następną zmianą.',
      de: 'Schließ die Druckstufe vorne um einen Klick (sie steht auf {value}) und fahr drei Runden vor der nächsten Änderung.',
      es: 'Cierra un clic la compresión delantera (está en {value}) y rueda tres vueltas antes del siguiente cambio.',
    },
  },
  {
    told: [
      ['front', 'soft'],
      ['fork', 'soft'],
    ],
    name: {
      en: 'the front bounces',
      pl: 'przód buja',
      de: 'die Front schaukelt',
      es: 'la delantera rebota',
    },
    ...moreFrontRebound,
  },
  {
    told: [
      ['rear', 'soft'],
      ['shock', 'soft'],
      ['rear', 'pumps'],
      ['shock', 'pumps'],
      ['pumps', 'gas'],
      ['rear', 'floats'],
      ['whole', 'floats'],
      ['wallow'],
    ],
    name: {
      en: 'the rear moves too much',
      pl: 'tył się buja',
      de: 'das Heck schaukelt',
      es: 'la trasera se balancea',
    },
    end: 'rear',
    setting: 'rearRebound',
    way: 'close',
    second: { setting: 'rearCompression', way: 'close' },
    advice: {
      en: 'Close the rear rebound by one click (it stands at {value}) and ride three laps before the next change.',
      pl: 'Zwiększ tłumienie powrotu tyłu o jeden klik („Powrót tył”, jest {value}) i przejedź trzy okrążenia przed następną zmianą.',
      de: 'Schließ die Zugstufe hinten um einen Klick (sie steht auf {value}) und fahr drei Runden vor der nächsten Änderung.',
      es: 'Cierra un clic el rebote trasero (está en {value}) y rueda tres vueltas antes del siguiente cambio.',
    },
  },
  {
    told: [['heavy'], ['flick', 'sluggish'], ['whole', 'flick', 'sluggish']],
    name: {
      en: 'it is slow to turn in',
      pl: 'ciężko wchodzi w zakręt',
      de: 'es lenkt schwer ein',
      es: 'le cuesta entrar en la curva',
    },
    setting: 'frontCompression',
    way: 'open',
    first: {
      en: 'Two or three millimetres: the rear higher by its ride height, or by half a turn more preload, or the fork tubes higher through the clamps, both alike. Ride three laps, and go back if it gets restless on the brakes.',
      pl: 'Dwa, trzy milimetry: tył wyżej regulacją wysokości albo o pół obrotu więcej napięcia wstępnego, albo lagi wyżej nad półkę, obie tak samo. Przejedź trzy okrążenia i cofnij, jeśli przy hamowaniu robi się niespokojny.',
      de: 'Zwei, drei Millimeter: das Heck höher über die Höhenverstellung oder eine halbe Umdrehung mehr Vorspannung, oder die Gabelrohre höher durch die Brücken, beide gleich. Fahr drei Runden, und geh zurück, wenn es beim Bremsen unruhig wird.',
      es: 'Dos o tres milímetros: la trasera más alta con el regulador de altura o media vuelta más de precarga, o las barras más altas en la tija, las dos igual. Rueda tres vueltas y deshazlo si se pone inquieta al frenar.',
    },
    second: 'rearPreload',
    advice: {
      en: 'Check both tire pressures first: a soft front steers heavily. Then bring more weight onto the front: raise the rear a little, take half a turn of preload off the fork, or push its tubes further up through the clamps. One change at a time, three laps each.',
      pl: 'Najpierw sprawdź ciśnienie w obu oponach: za miękki przód ciężko skręca. Potem dociąż przód: podnieś trochę tył, zmniejsz napięcie wstępne widelca o pół obrotu albo wysuń lagi wyżej nad półkę. Po jednej zmianie naraz, na trzy okrążenia.',
      de: 'Prüf zuerst den Luftdruck beider Reifen: Mit zu wenig vorne lenkt es schwer. Bring dann mehr Gewicht nach vorne: Heb das Heck etwas an, nimm der Gabel eine halbe Umdrehung Vorspannung oder steck ihre Rohre weiter durch die Brücken. Immer nur eine Änderung, je drei Runden.',
      es: 'Comprueba primero la presión de los dos neumáticos: con poca delante cuesta girar. Luego lleva más peso delante: sube un poco la trasera, quita media vuelta de precarga a la horquilla o saca más las barras por encima de la tija. Un solo cambio cada vez, tres vueltas cada uno.',
    },
  },
  // a front that "slides" at the exit is pushed wide from behind
  { told: [['wide', 'gas']], unless: 'release', ...runsWide },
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
    way: 'open',
    second: 'rearPreload',
    skill: 'trailBraking',
    advice: {
      en: 'Check the hot front pressure first; then open the front compression by one click (it stands at {value}) and ride three laps before anything else.',
      pl: 'Najpierw sprawdź ciśnienie na gorąco z przodu; potem zmniejsz tłumienie dobicia przodu o jeden klik („Tłumienie przód”, jest {value}) i przejedź trzy okrążenia, zanim zmienisz coś innego.',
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
    way: 'open',
    second: 'rearPreload',
    skill: 'trailBraking',
    advice: {
      en: 'Check the front pressure first, as soon as you come in; then open the front compression by one click (it stands at {value}), so that the fork works more and you feel the tire. Ride three laps before anything else.',
      pl: 'Najpierw sprawdź ciśnienie z przodu, zaraz po zjeździe; potem zmniejsz tłumienie dobicia przodu o jeden klik („Tłumienie przód”, jest {value}), żeby widelec więcej pracował i lepiej było czuć oponę. Przejedź trzy okrążenia, zanim zmienisz coś innego.',
      de: 'Prüf zuerst den Luftdruck vorne, sobald du reinkommst; dann öffne die Druckstufe vorne um einen Klick (sie steht auf {value}), damit die Gabel mehr arbeitet und du den Reifen spürst. Fahr drei Runden, bevor du etwas anderes änderst.',
      es: 'Comprueba primero la presión delantera, nada más entrar; luego abre un clic la compresión delantera (está en {value}) para que la horquilla trabaje más y notes el neumático. Rueda tres vueltas antes de tocar otra cosa.',
    },
  },
  {
    told: [
      ['rear', 'chatter'],
      ['rear', 'hops'],
    ],
    name: {
      en: 'the rear chatters',
      pl: 'tył drga',
      de: 'das Heck stuckert',
      es: 'la trasera vibra',
    },
    end: 'rear',
    setting: 'rearRebound',
    way: 'open',
    second: { setting: 'rearCompression', way: 'open' },
    advice: {
      en: 'Check the rear pressure and wheel balance; then open the rear rebound by one click (it stands at {value}).',
      pl: 'Sprawdź ciśnienie z tyłu i wyważenie koła; potem zmniejsz tłumienie powrotu tyłu o jeden klik („Powrót tył”, jest {value}).',
      de: 'Prüf Luftdruck und Wuchtung hinten; dann öffne die Zugstufe hinten um einen Klick (sie steht auf {value}).',
      es: 'Comprueba la presión y el equilibrado detrás; luego abre un clic el rebote trasero (está en {value}).',
    },
  },
  {
    told: [['chatter'], ['front', 'hops']],
    name: { en: 'it chatters', pl: 'motocykl drga', de: 'es stuckert', es: 'vibra' },
    setting: 'frontRebound',
    way: 'open',
    second: { setting: 'frontCompression', way: 'open' },
    advice: {
      en: 'Check tire pressures and wheel balance; then open the front rebound by one click (it stands at {value}).',
      pl: 'Sprawdź ciśnienia i wyważenie kół; potem zmniejsz tłumienie powrotu przodu o jeden klik („Powrót przód”, jest {value}).',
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
    way: 'close',
    second: 'frontPreload',
    skill: 'braking',
    advice: {
      en: 'Close the front compression by one click (it stands at {value}) and brake at the same marker as before.',
      pl: 'Zwiększ tłumienie dobicia przodu o jeden klik („Tłumienie przód”, jest {value}) i hamuj w tym samym punkcie co dotąd.',
      de: 'Schließ die Druckstufe vorne um einen Klick (sie steht auf {value}) und brems am selben Punkt wie zuvor.',
      es: 'Cierra un clic la compresión delantera (está en {value}) y frena en la misma referencia.',
    },
  },
  {
    told: [['fallsIn'], ['drops', 'intoTurn']],
    name: {
      en: 'it falls into the corner',
      pl: 'wpada w zakręt',
      de: 'es kippt in die Kurve',
      es: 'se cae hacia dentro de la curva',
    },
    setting: 'frontCompression',
    way: 'close',
    second: 'lessRearPreload',
    advice: {
      en: 'Look at the tires first: a worn profile does that. Then close the front compression by one click (it stands at {value}), so that the front stays higher.',
      pl: 'Najpierw obejrzyj opony: robi tak zużyty profil. Potem zwiększ tłumienie dobicia przodu o jeden klik („Tłumienie przód”, jest {value}), żeby przód mniej się zapadał.',
      de: 'Sieh dir zuerst die Reifen an: Das macht ein abgefahrenes Profil. Schließ dann die Druckstufe vorne um einen Klick (sie steht auf {value}), damit die Front höher bleibt.',
      es: 'Mira primero los neumáticos: eso lo hace un perfil gastado. Luego cierra un clic la compresión delantera (está en {value}) para que el tren delantero quede más alto.',
    },
  },
  {
    told: [['standsUp', 'entry']],
    name: {
      en: 'it stands up on the brakes',
      pl: 'prostuje się przy hamowaniu',
      de: 'es stellt sich beim Bremsen auf',
      es: 'se levanta al frenar',
    },
    setting: 'frontCompression',
    way: 'close',
    second: 'frontPreload',
    skill: 'trailBraking',
    advice: {
      en: 'Check the front pressure first: too little makes it stand up, and so does a worn profile. Then close the front compression by one click (it stands at {value}).',
      pl: 'Najpierw sprawdź ciśnienie z przodu: prostuje się, gdy jest za małe, i przy zużytym profilu. Potem zwiększ tłumienie dobicia przodu o jeden klik („Tłumienie przód”, jest {value}).',
      de: 'Prüf zuerst den Luftdruck vorne: Zu wenig davon richtet es auf, ein abgefahrenes Profil auch. Schließ dann die Druckstufe vorne um einen Klick (sie steht auf {value}).',
      es: 'Comprueba primero la presión delantera: con poca se levanta, y con el perfil gastado también. Luego cierra un clic la compresión delantera (está en {value}).',
    },
  },
  {
    told: [['wide', 'release']],
    name: {
      en: 'it runs wide when you release the brake',
      pl: 'wynosi szeroko po puszczeniu hamulca',
      de: 'es läuft weit, wenn du die Bremse löst',
      es: 'abre la trazada al soltar el freno',
    },
    setting: 'frontRebound',
    way: 'close',
    second: 'rearPreload',
    skill: 'trailBraking',
    advice: {
      en: 'Release the brake more gradually as you lean in. Then close the front rebound by one click (it stands at {value}), so that the fork comes back up more slowly.',
      pl: 'Puszczaj hamulec bardziej stopniowo, w miarę jak się składasz. Potem zwiększ tłumienie powrotu przodu o jeden klik („Powrót przód”, jest {value}), żeby widelec wolniej się podnosił.',
      de: 'Lös die Bremse allmählicher, während du dich in die Kurve legst. Schließ dann die Zugstufe vorne um einen Klick (sie steht auf {value}), damit die Gabel langsamer ausfedert.',
      es: 'Suelta el freno de forma más progresiva mientras inclinas. Luego cierra un clic el rebote delantero (está en {value}) para que la horquilla suba más despacio.',
    },
  },
  {
    told: [['wide', 'entry']],
    unless: 'gas',
    name: {
      en: 'it runs wide on the way in',
      pl: 'wynosi szeroko na wejściu',
      de: 'es läuft am Kurveneingang weit',
      es: 'abre la trazada a la entrada',
    },
    setting: 'frontCompression',
    way: 'open',
    second: 'rearPreload',
    skill: 'trailBraking',
    advice: {
      en: 'Brake a little earlier and keep some brake on until it turns. Then open the front compression by one click (it stands at {value}), so that the fork sinks further and it turns in more easily.',
      pl: 'Hamuj trochę wcześniej i trzymaj lekko hamulec, aż motocykl skręci. Potem zmniejsz tłumienie dobicia przodu o jeden klik („Tłumienie przód”, jest {value}), żeby widelec bardziej się ugiął i motocykl łatwiej skręcał.',
      de: 'Brems etwas früher und lass leicht Bremse stehen, bis es einlenkt. Öffne dann die Druckstufe vorne um einen Klick (sie steht auf {value}), damit die Gabel tiefer eintaucht und es leichter einlenkt.',
      es: 'Frena un poco antes y mantén algo de freno hasta que gire. Luego abre un clic la compresión delantera (está en {value}) para que la horquilla se hunda más y gire mejor.',
    },
  },
  { told: [['wide']], ...runsWide },
  {
    told: [['overtakes', 'rear', 'gas'], ['rear', 'slide'], ['rear', 'swing'], ['spin']],
    name: {
      en: 'the rear slides',
      pl: 'tył się uślizguje',
      de: 'das Hinterrad rutscht',
      es: 'la rueda trasera desliza',
    },
    end: 'rear',
    setting: 'rearCompression',
    way: 'open',
    second: 'lessRearPreload',
    skill: 'throttle',
    advice: {
      en: 'Check the hot rear pressure first; then open the rear compression by one click (it stands at {value}).',
      pl: 'Najpierw sprawdź ciśnienie na gorąco z tyłu; potem zmniejsz tłumienie dobicia tyłu o jeden klik („Tłumienie tył”, jest {value}).',
      de: 'Prüf zuerst den Luftdruck hinten, heiß; dann öffne die Druckstufe hinten um einen Klick (sie steht auf {value}).',
      es: 'Comprueba primero la presión trasera en caliente; luego abre un clic la compresión trasera (está en {value}).',
    },
  },
  {
    told: [
      ['rear', 'squirms'],
      ['squirms', 'gas'],
    ],
    unless: 'front',
    name: {
      en: 'the rear moves about',
      pl: 'tył rusza się na boki',
      de: 'das Heck bewegt sich',
      es: 'la trasera se menea',
    },
    end: 'rear',
    setting: 'rearRebound',
    way: 'close',
    second: { setting: 'rearCompression', way: 'close' },
    skill: 'throttle',
    advice: {
      en: 'Look at the rear tire and its hot pressure first, and rock the wheel by hand: it must have no play. Then close the rear rebound by one click (it stands at {value}).',
      pl: 'Najpierw sprawdź tylną oponę i jej ciśnienie na gorąco i porusz kołem ręką: nie może mieć luzu. Potem zwiększ tłumienie powrotu tyłu o jeden klik („Powrót tył”, jest {value}).',
      de: 'Sieh dir zuerst den Hinterreifen und seinen heißen Druck an und rüttle am Rad: Es darf kein Spiel haben. Schließ dann die Zugstufe hinten um einen Klick (sie steht auf {value}).',
      es: 'Mira primero el neumático trasero y su presión en caliente, y mueve la rueda con la mano: no debe tener holgura. Luego cierra un clic el rebote trasero (está en {value}).',
    },
  },
  {
    told: [
      ['twitchy'],
      ['nervous', 'entry'],
      ['nervous', 'gas'],
      ['whole', 'nervous'],
      ['front', 'nervous'],
      ['rear', 'nervous'],
    ],
    unless: 'self',
    name: {
      en: 'it is nervous',
      pl: 'jest nerwowy',
      de: 'es ist nervös',
      es: 'va nerviosa',
    },
    setting: 'frontCompression',
    way: 'close',
    second: 'lessRearPreload',
    advice: {
      en: 'Check both tire pressures and the steering damper, if there is one. Then close the front compression by one click (it stands at {value}), so that the front stays higher.',
      pl: 'Sprawdź ciśnienie w obu oponach i amortyzator skrętu, jeśli jest. Potem zwiększ tłumienie dobicia przodu o jeden klik („Tłumienie przód”, jest {value}), żeby przód mniej się zapadał.',
      de: 'Prüf den Luftdruck beider Reifen und den Lenkungsdämpfer, falls einer dran ist. Schließ dann die Druckstufe vorne um einen Klick (sie steht auf {value}), damit die Front höher bleibt.',
      es: 'Comprueba la presión de los dos neumáticos y el amortiguador de dirección, si lo lleva. Luego cierra un clic la compresión delantera (está en {value}) para que el tren delantero quede más alto.',
    },
  },
  {
    told: [['whole', 'harsh'], ['jolts']],
    name: {
      en: 'it is too hard',
      pl: 'jest za twardy',
      de: 'es ist zu hart',
      es: 'va muy dura',
    },
    setting: 'rearCompression',
    way: 'open',
    second: { setting: 'frontCompression', way: 'open' },
    advice: {
      en: 'Open the rear compression by one click (it stands at {value}) and ride three laps; then do the same at the front. If it hardly sinks when you sit on it, it also needs less preload or softer springs.',
      pl: 'Zmniejsz tłumienie dobicia tyłu o jeden klik („Tłumienie tył”, jest {value}) i przejedź trzy okrążenia; potem zrób to samo z przodu. Jeśli pod Tobą prawie się nie ugina, potrzebne jest też mniejsze napięcie wstępne albo miększe sprężyny.',
      de: 'Öffne die Druckstufe hinten um einen Klick (sie steht auf {value}) und fahr drei Runden; mach dann vorne dasselbe. Sinkt es kaum ein, wenn du draufsitzt, braucht es auch weniger Vorspannung oder weichere Federn.',
      es: 'Abre un clic la compresión trasera (está en {value}) y rueda tres vueltas; después haz lo mismo delante. Si apenas se hunde contigo encima, necesita además menos precarga o muelles más blandos.',
    },
  },
  {
    told: [['whole', 'tooSoft']],
    name: {
      en: 'it is too soft',
      pl: 'jest za miękki',
      de: 'es ist zu weich',
      es: 'va muy blanda',
    },
    setting: 'rearCompression',
    way: 'close',
    second: { setting: 'frontCompression', way: 'close' },
    advice: {
      en: 'Close the rear compression by one click (it stands at {value}) and ride three laps; then do the same at the front. If it sinks far when you sit on it, it also needs more preload or harder springs.',
      pl: 'Zwiększ tłumienie dobicia tyłu o jeden klik („Tłumienie tył”, jest {value}) i przejedź trzy okrążenia; potem zrób to samo z przodu. Jeśli pod Tobą mocno się ugina, potrzebne jest też większe napięcie wstępne albo twardsze sprężyny.',
      de: 'Schließ die Druckstufe hinten um einen Klick (sie steht auf {value}) und fahr drei Runden; mach dann vorne dasselbe. Sinkt es weit ein, wenn du draufsitzt, braucht es auch mehr Vorspannung oder härtere Federn.',
      es: 'Cierra un clic la compresión trasera (está en {value}) y rueda tres vueltas; después haz lo mismo delante. Si se hunde mucho contigo encima, necesita además más precarga o muelles más duros.',
    },
  },
]

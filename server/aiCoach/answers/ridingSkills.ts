/** Recognises which riding skill a message is about, such as braking later or looking ahead. */

import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import { isSaid, vocabulary } from '../../lib/vocabulary'
import { anyOf, asksHowTo } from '../questions/askingHow'
import { knows } from '../questions/topics'
import type { drillTexts } from './drillTexts'

/**
 * The names come from the keys of drillTexts, so each skill has a drill that ridingPractice can
 * look up without a check. Renaming a key there breaks the rows in skills at compile time instead
 * of leaving a skill without a text.
 */
export type Skill = keyof typeof drillTexts

/**
 * The keys are signs, not skills: the rows in skills turn them into one. Some count only together
 * with another, such as tooLate and later, which need brake, and turnOne, which needs start.
 * smallBike has no row at all, because skillIn treats it separately. satisfies checks the texts
 * but keeps the exact keys, so a row that names an unknown sign doesn't compile. A new sign
 * therefore has no effect until a row uses it.
 */
const signs = {
  smallBike: {
    en: 'pit bike*, pitbike*, mini bike*, minibike*, minimoto*, mini moto*, supermoto*, motocross, enduro, flat track, small bike, little bike',
    pl: 'pitbike*, pit bike*, minimoto*, minigp, supermoto*, enduro, motocross*, crossie, malym moto',
    de: 'pitbike*, pit bike*, minibike*, mini bike*, supermoto*, motocross, enduro, flat track',
    es: 'pit bike*, pitbike*, minimoto*, supermotard, supermoto*, motocross, enduro, flat track, moto chica, moto pequena',
  },
  carPark: {
    en: 'car park*, parking lot*, cones, figure of eight*, figures of eight, empty yard',
    pl: 'parking*, placu, plac, placyku, pacholk*, osemki, osemek',
    de: 'parkplatz*, hutchen, pylonen, achten fahren',
    es: 'parking, aparcamiento, estacionamiento, conos, ochos',
  },
  crest: {
    en: 'crest, crests, brow, blind hill, blind hills, blind rise',
    pl: 'wzniesieni*, garb, garbie, garbem, garby',
    de: 'kuppe, kuppen',
    es: 'rasante, rasantes',
  },
  wet: {
    en: 'wet, rain, raining, rainy, damp',
    pl: 'deszcz*, mokr*',
    de: 'regen, nass, nasse, nassen, nasser, nasse strecke',
    es: 'mojado, lluvia, llueve, lloviendo',
  },
  trail: {
    en: 'trail brak*, trailbrak*, brake into, braking into, off the brake, release the brake, releasing the brake',
    pl: 'trail*, puszczam hamulec, puszczac hamulec, hamowanie do apexu, hamowac do apexu',
    de: 'trail*, bremse losen, bremse lose, in die kurve bremsen, reinbremsen',
    es: 'trail*, soltar el freno, suelto el freno, frenar dentro, frenar entrando, entro frenando, entrar frenando',
  },
  brake: {
    en: 'brak*',
    pl: 'hamow*, hamuj*, hamul*, hamulec',
    de: 'brems*, anbrems*, ausbrems*, spatbrems*',
    es: 'fren*',
  },
  tooLate: {
    en: 'too late',
    pl: 'za pozno, zbyt pozno',
    de: 'zu spat',
    es: 'demasiado tarde, muy tarde',
  },
  later: {
    en: 'late, later, deep, deeper, early, earlier, too soon',
    pl: 'pozniej*, pozno, pozne, poznego, glebiej, wczesnie, wczesniej',
    de: 'spat, spate, spater, spats, tiefer, fruh, fruhe, fruher',
    es: 'tarde, tardia, pronto, antes',
  },
  shift: {
    en: 'downshift*, blip*, shift down, shifting down, gear changes, gear change, clutchless, quickshift*',
    pl: 'redukcj*, redukowac, miedzygaz*, zmiana biegow, zmiane biegow, zmieniac biegi',
    de: 'runterschalt*, zuruckschalt*, herunterschalt*, zwischengas*, schalten',
    es: 'reducir, reduzco, reduccion*, golpe de gas, bajar marchas, bajar de marcha, punta tacon, cambio de marcha',
  },
  firstCorner: {
    en: 'first corner, first corners, first turn, first bend',
    pl: 'pierwszy zakret, pierwszym zakrecie, pierwszego zakretu, pierwsze zakrety',
    de: 'erste kurve, ersten kurve, erster kurve',
    es: 'primera curva, primeras curvas',
  },
  turnOne: {
    en: 'turn 1, turn one, corner 1, corner one, t1',
    pl: 'zakret 1, zakrecie 1, t1',
    de: 'kurve 1, kurve eins, t1',
    es: 'curva 1, curva uno, t1',
  },
  start: {
    en: 'starts, race start*, good start, better start, the start, launch*, off the line, start lights, lights go out',
    pl: 'starty, startow, startu, startem, starcie, startowac, startuj*, cwiczyc start, trenowac start, ruszan*, ruszac',
    de: 'starts, start uben, den start, dem start, der start, beim start, losfahren, ampel',
    es: 'salida de carrera, salidas, tras la salida, arranc*, largar, largada*, semaforo',
  },
  pass: {
    en: 'overtak*, get past, getting past, pass people, pass slower, passing, defend*',
    pl: 'wyprzedz*, bronic pozycji',
    de: 'uberhol*, vorbeikomm*, kampflinie',
    es: 'adelant*, pasar a los, pasar a alguien, defender*',
  },
  sides: {
    en: 'direction change*, changes of direction, change of direction, change direction, flick*, side to side, chicane*',
    pl: 'przerzuc*, przeklad*, szykan*, zmiana kierunku, zmiany kierunku',
    de: 'umleg*, umsetzen, schikane*, wechselkurve*, richtungswechsel',
    es: 'cambio de direccion, cambios de direccion, cambiar de direccion, chicane*, eses, de lado a lado',
  },
  throttle: {
    en: 'throttle, gas, on the power',
    pl: 'gaz, gazu, gazem, manetk*',
    de: 'gas, gasgeben, gashahn',
    es: 'gas, acelera*, acelero, acelerador',
  },
  look: {
    en: 'look, looking, stare, staring, eyes, vision, fixate*, fixation',
    pl: 'patrz*, wzrok*, gapie, gapic',
    de: 'blick*, schau, schaue, schauen, starr*, gucke, gucken, augen',
    es: 'miro, mirar, mirando, mirada, vista, ojos',
  },
  lean: {
    en: 'lean*, lefts, rights, left handers, right handers, left corners, right corners',
    pl: 'skladan*, zlozyc, skladac, zlozeni*, w lewo, w prawo, lewe zakrety, prawe zakrety',
    de: 'schraglage*, schrager, linkskurven, rechtskurven, linksrum, rechtsrum',
    es: 'inclinar, inclino, tumbar, tumbo, izquierdas, derechas, curvas de derecha, curvas de izquierda',
  },
  body: {
    en: 'handlebars, the bars, knee, elbow, body position, body, posture, hang off, hanging off, lean off, riding position, sit on the bike',
    pl: 'kierownicy, kolan*, lokiec, lokciem, pozycj*, zwis, zwisac, zwisam, cialem, ciala, siedze',
    de: 'am lenker, knie, ellbogen, hanging off, hang off, hangoff, sitzposition, korper*, haltung, oberkorper',
    es: 'del manillar, al manillar, rodilla, codo, postura, posicion, colgarme, colgarse, descolg*, cuerpo',
  },
  line: {
    en: 'line, lines, turn in, turning in, apex, whole track, half the track, full width',
    pl: 'linia, linie, linii, apeks*, skrecam, moment skretu, szerokosci toru',
    de: 'linie, linien, ideallinie, einlenk*, lenke, scheitel*, ganze breite',
    es: 'trazada, trazadas, trazar, trazando, vertice, linea, giro',
  },
} satisfies Record<string, Texts>

/** Words that are no typos of a sign, though they differ from one of any language by a letter: "grab" and "garb". */
const otherWords = [
  'grab, locking, trial, raising, ruining, latte, string, stars',
  'alte, lauter, laster, schatten, schaden, schaum, kuppeln, kuppel, kupple, haftung, regeln, rasant, linkes',
  'palcu, trafil, grabie, starej, dreszcz, wyprzedaz',
  'cuero, postre, lena, trabada',
].flatMap((words) => words.split(', '))

/**
 * Words that the topics of questions already know are exempt too, not only those listed above, so
 * that an ordinary word of a question isn't read as a misspelt sign. When a new sign is close to a
 * common word in any of the four languages, that word belongs in otherWords.
 */
const { readAll: signsIn } = vocabulary(signs, {
  isOther: (word) => otherWords.includes(word) || knows(word),
})

/** The greatest distance between the words of one skill. */
const near = 5

/** The first match counts: "smooth throttle in the rain" is about the rain. */
const skills: { skill: Skill; told: (keyof typeof signs)[][] }[] = [
  { skill: 'carPark', told: [['carPark']] },
  { skill: 'wet', told: [['wet']] },
  { skill: 'crests', told: [['crest']] },
  { skill: 'trailBraking', told: [['trail']] },
  { skill: 'braking', told: [['brake', 'tooLate']] },
  { skill: 'brakingLater', told: [['brake', 'later']] },
  { skill: 'shifting', told: [['shift']] },
  { skill: 'firstCorner', told: [['firstCorner'], ['turnOne', 'start']] },
  { skill: 'overtaking', told: [['pass']] },
  { skill: 'changingSides', told: [['sides']] },
  { skill: 'throttle', told: [['throttle']] },
  { skill: 'looking', told: [['look']] },
  { skill: 'body', told: [['body']] },
  { skill: 'leaning', told: [['lean']] },
  { skill: 'starting', told: [['start']] },
  { skill: 'braking', told: [['brake']] },
  { skill: 'line', told: [['line']] },
]

/**
 * One word may stand between the owner and the motorcycle, so "my old pit bike" matches but "my
 * very old pit bike" doesn't. There is no word boundary at the end, which lets "supermot" cover
 * both supermoto and supermotard, and "pit bike" its plural.
 */
const ownSmallBike =
  /\b(my|mein\w*|moim|mojej|mojego|moj|moja|mi) (\w+ )?(pit ?bike|mini ?(bike|moto|gp)|supermot|motocross|enduro|cross)/

/** The riding skill that a text names; undefined if it names none. */
export function skillIn(text: string): Skill | undefined {
  const said = signsIn(text)
  const named = skills.find(({ told }) => told.some((way) => isSaid(said, way, near)))?.skill
  // Without a small bike the search above settles it, even if it found nothing. With one, the ||
  // is evaluated before the choice: the rider's own small bike, or a skill together with a
  // question of how to, gives named, and everything else gives smallBike. "My pit bike" with no
  // skill beside it therefore gives undefined and not smallBike.
  if (!said.some(({ topics }) => topics.includes('smallBike'))) return named
  // "how do I brake later on a supermoto?" asks for the skill, "does a pit bike help with braking?" doesn't
  return ownSmallBike.test(plain(text)) || (named && asksHowTo(text)) ? named : 'smallBike'
}

const ownFault = anyOf([
  'what (am|m|do) i (doing |do )?wrong',
  'am i doing (something|anything|it|this) wrong',
  'is it (just )?(me|my riding|my fault)',
  'me or the (bike|tire|tyre|setup)',
  'was mach\\w* ich (\\w+ )?falsch',
  'mach\\w* ich (\\w+ )?(was|etwas) falsch',
  'lieg(t|ts)( es| das)? an mir',
  'que (estoy haciendo|hago|hare) mal',
  'hago algo mal',
  '(soy|sere) yo',
  'co (\\w+ )?robie (\\w+ )?(zle|nie tak)',
  'robie cos (zle|nie tak)',
  '(moja wina|to przeze mnie|to ja)',
])

/** Whether a rider asks for his own part in a problem. */
export const asksOwnFault = (text: string) => ownFault.test(plain(text))

const ridingBetter = anyOf([
  'how (do|can|could|should|would) i (take|ride|corner|go|be|become|stay|hold|carry|improve|get (faster|quicker|better|round|through))',
  'i (\\w+ ){0,3}(run|runs|running|go|going|drift|ran|went|end up|ending up) (\\w+ )?wide|(carr|push|tak)\\w+ me (\\w+ )?wide|(get|getting|being|am|m) (carried|pushed) wide',
  'wie (fahre?|nehme?|werde?|bleibe?) ich|(tragt|treibt|drangt) (es )?mich|mich (\\w+ )?(tragt|treibt|drangt)|ich (\\w+ ){0,4}(zu weit|nach aussen)',
  'jak (\\w+ ){0,3}(pokonywac|pokonac|jechac|jezdzic|przejezdzac|przejechac|brac|wchodzic)|(wynosi|wywozi) mnie|mnie (\\w+ )?(wynosi|wywozi)',
  'como (\\w+ )?(tomo|tomar|hago|paso|pasar|entro|entrar|trazo|trazar|voy|ruedo|rodar|cojo)|me (voy|abro|saca) (\\w+ )?(larg[oa]|fuera|abiert[oa])',
])

/** "How do I take long corners faster?" and "it carries me wide", but not "it runs wide". */
export const asksToRideBetter = (text: string) => ridingBetter.test(plain(text))

/**
 * A hotel counts only after a word of place, as in "at the hotel" or "im Hotel"; the bare word
 * isn't enough. A match changes the answer in two places: asksRidingDrill then turns the question
 * down, and the practice answers in ridingPractice switch to exercises off the bike.
 */
const atHome =
  /\b(at home|off the (motor)?(bike|cycle)|without (the|a|my) (motor)?(bike|cycle)|(zu ?hause|daheim)|ohne (das |mein )?(motorrad|moped|bike)|en casa|(in|im|at|en|w) (the |my |a |el |un )?hotel\w*|sin (la )?moto|w domu|bez (motocykla|moto|motoru))\b/

/** "At home, without the motorcycle" */
export const isAtHome = (text: string) => atHome.test(plain(text))

/** Situations of the tires that words tell for sure. */

import { anyOf } from '../questions/askingHow'
import { unclear } from './dangers'
import {
  brakes,
  burstTire,
  chassis,
  coldTire,
  lowPressure,
  slicksInRain,
  slipperyTire,
  spareFastener,
  wornTire,
} from './motorcycleDangers'
import { track } from './siteDangers'
import { child, says, type Worded } from './worded'
import { workshop } from './workshopDangers'

/** A single "thread" is often meant for the tread. */
const cords = anyOf([
  'cords?|canvas|threads|(a|one|some|white) (\\w+ )?thread|carcass',
  'geweb\\w*|gwebe?|gwab|karkass\\w*|leinwand|drahte|fad(en|n|eli)',
  'plotn[oa]|drut\\w*|kord\\w*|osnow\\w*|nit(ki|ka|ke|eczk\\w*)',
  'lonas?|alambr(e|ito|illo)s?|hil(o|ito|illo)s?',
])
/** "No cords yet", "before the cords show" */
const noCords = new RegExp(
  `\\b(no|before|until|kein\\w*|bevor|bis|nie widac|zanim|sin|antes)( \\w+){0,3} (?:${cords.source})`,
)

/**
 * White alone stands in for the cords in showsCords, where it counts only beside a word of rubber
 * and one of showing through. "Something white is showing on the rear tyre" passes on "white",
 * "tyre" and "showing". Words in these lists are spelled without umlauts or accents, and marks
 * turn into spaces, as in "isn t" or "1 4", so a new word spelled with an accent would not fit the
 * rest.
 */
const white = anyOf([
  'white',
  'weiss(e|es|er)?|wi+ss(e|es|i)?',
  'bial(y|e|a|ego)',
  'algo blanco|cosas? blancas?',
])
/**
 * The source of this list is also built into the pattern for nails and screws, so a word added
 * here widens both cordsShow by showsCords and the second tirePunctured.
 */
const rubber = anyOf([
  'rubber|tread|t[iy]res?|sidewall',
  '\\w*gummi|\\w*reife?n?|(reifen|seiten)?flanke|seitenwand|laufflache',
  'gum(a|y|ie)|opon\\w*|bieznik\\w*',
  'gomas?|llantas?|neumaticos?|cubiertas?|costado|flanco',
])
/**
 * A German verb may stand far from its particle, hence up to eight words between them against two
 * in English: "schaut da seit gestern was weisses raus" has five.
 */
const showsThrough = anyOf([
  '(show|pok|com|peek|stick|look)\\w* (\\w+ ){0,2}(out|through)|showing',
  '(schau|guck|lueg|komm|kimm|kumm|steh|spitz)\\w* (\\w+ ){0,8}(r?aus|ausm|heraus|aussa|ausse|uss?e|durch|dure)|(sieht|siagt|gseht) (\\w+ ){0,5}(durch|dure?)',
  'wylaz\\w*|wystaj\\w*|wychodz\\w*|przebija\\w*|przeswituj\\w*',
  'asoma\\w*|sobresal\\w*|salen?|salid[oa]s?',
])
/** What is written on a tire is white as well. */
const lettering =
  /\b(letter\w*|logo|chalk|marker|paint\w*|\w*schrift\w*|kreide|farbe|napis\w*|kred\w*|farb\w*|letras|tiza|pintura)\b/

/**
 * A string instead of a pattern, because it is spliced into both word orders of nailed. Its outer
 * brackets keep the alternatives together there.
 */
const sharp =
  '(screws?|nails?|\\w*schraube|schrauf\\w*|schru+be|nag(e?l)|wkret\\w*|srub\\w*|gwozdz\\w*|tornillos?|clavos?)'
/**
 * The preposition ties the nail to the tire, with up to three words between, as in "in my new rear
 * tyre". The group around the source of rubber is needed, or its alternatives would split the
 * whole pattern. "Rueda" counts here but not in showsCords.
 */
const inside = `(in|im|ins|w|en) (\\w+ ){0,3}(?:${rubber.source}|rueda)`
/**
 * Both orders count, with up to five words between: "a nail in my rear tyre" and "in my rear tyre
 * there is a nail".
 */
const nailed = anyOf([`${sharp} (\\w+ ){0,5}${inside}`, `${inside} (\\w+ ){0,5}${sharp}`])

/**
 * Stricter than the entry that takes cords alone, and so it may replace more labels. noCords has
 * to be ruled out separately: "before the cords show through on the rear tyre" has all three
 * signs, yet nothing shows so far.
 */
const showsCords = (text: string) =>
  says([anyOf([cords.source, white.source]), rubber, showsThrough], lettering)(text) &&
  !says([noCords])(text)

/**
 * English and German ice needs a word of place after it, so "ice cream" does not count while "ice
 * on the track" does.
 */
const frost = anyOf([
  'frost\\w*|black ice|icy|ice (on|in|across|all over)',
  'frost|gefror\\w*|(rau)?reif|glatteis|eis (auf|am|in)|vereist\\w*|uberfroren\\w*',
  'szron\\w*|oblodz\\w*|lod (na|w)|gololedz\\w*|zamarzni\\w*',
  'escarcha|hielo (en|por|sobre)|(asfalto|pista) helad[oa]',
])
/**
 * Frost on a tent is no iceSnow; it takes a word of the road, the track or the slicks as well.
 */
const asphalt = anyOf([
  'track|tarmac|asphalt|turns?|corners?|slicks?',
  'strecke|asphalt|kurven?|slicks?',
  'tor(ze|u)?|asfal\\w*|zakre\\w*|slick\\w*',
  'pista|asfalto|curvas?|slicks?',
])

const bead = anyOf([
  'beads?|(edge|lip) of the t[iy]re|t[iy]re edge',
  '\\w*wulst\\w*|reifen(rand|kante)|rand vom reifen',
  'stop(k\\w*|ce)|drutowk\\w*|(rant|brzeg|krawedz)\\w* (\\w+ )?opon\\w*',
  'talon(es)?|(borde|aro) (del|de la) (neumatico|cubierta|goma|llanta|rueda)',
])
/**
 * Words like "cut" or "missing" are far too common alone, so tireBead also asks for a bead and for
 * a word of fitting: "nicked the bead with the tyre lever" has all three.
 */
const torn = anyOf([
  'torn|tore|tear|rip(ped)?|split|nick(ed|s)?|cut|frayed|damaged|missing|chewed|gouged?|kinked',
  '\\w*riss\\w*|\\w*(ge|auf|ein)schnitt\\w*|kaputt|beschadigt|verletzt|franst|kerbe|geknickt',
  '(roz|prze|na)(er|e)?(w|d)[ao]r\\w*|rozerw\\w*|naderw\\w*|urw\\w*|pekn\\w*|naci(et|ec)\\w*|(prze|roz)ci(a|e)\\w*|uszkodz\\w*|strzepi\\w*',
  'raj(e|ad|o)\\w*|rompi\\w*|rot[oa]|rasg\\w*|desgarr\\w*|corte|cortad[oa]|corte|mella|danad[oa]|partid?[oa]?|deshilach\\w*',
])
/** "Stopka" and "talón" are parts of a motorcycle and of the foot as well. */
const fitting = anyOf([
  't[iy]res?|rims?|slicks?|fitt\\w*|mount\\w*|air|pressure|lever\\w*|irons?|spoons?',
  '\\w*reifen\\w*|felgen?|slicks?|\\w*(montier|montage|aufzieh|aufzog)\\w*|luft|druck|dicht|montier\\w*|\\w*hebe[ln]',
  'opon\\w*|felg\\w*|slick\\w*|montaz\\w*|zaklada\\w*|zalozy\\w*|powietrz\\w*|cisnieni\\w*|lyzk\\w*',
  'neumatic\\w*|llanta|cubierta|goma|rueda|slicks?|mont(ar|e|o|aje)\\w*|aire|presion|desmontable|palanca',
])
/**
 * Rules tireBead out, since a denied tear still contains the word: "fitted the tyre, no tear at
 * the bead" would otherwise pass. A tire thrown away or replaced is ruled out too.
 */
const soundOrNew = anyOf([
  'no (tear|nick|damage|marks?)|(new|another) (one|tire|tyre)|binned',
  '(kein|ohne) (riss|kratzer|schaden|macke)\\w*|weggeworfen|neue[nr]? (drauf|reifen)',
  'bez (uszkodz|zadrap|sladu)\\w*|wyrzuci\\w*|nowa (opon|zaloz)\\w*',
  'sin (marcas?|danos?|rasguno)|tire el|(puse|monte) un[oa]? nuev[oa]',
])

/**
 * A bare "plug" is not enough in English; it must be something done to the tire or sitting in it,
 * as in "was plugged" or "a plug in it". tellsOfThisTire reuses this source, so changes reach its
 * callers too.
 */
const plugged = anyOf([
  '(was|been|is|it|them|got it|had it) (\\w+ )?(plugged|patched)|(a (plug|patch|mushroom) in (it|the t[iy]re)|with a (plug|patch|mushroom))|(plugged|patched) (\\w+ )?t[iy]re',
  '(stopfen|pilz|flicken) (\\w+ ){0,2}(drin|rein\\w*|gesetzt)|geflickt|gestopft',
  '(za|u)?kolkowan\\w*|(na|w) kolku|(za|pod)?latan[aey]',
  '(con|una|pusieron) (\\w+ )?(mecha|parche|seta)|parchead[oa]',
])
/** A cable, and a tire that was replaced since */
const otherPlug = anyOf([
  'warmers?|socket|binned|replaced|new (one|t[iy]re)',
  'heizdecke\\w*|steckdose|weggeworfen|ersetzt|neue[nr]?',
  'koc\\w*|gniazd\\w*|wyrzuc\\w*|wymieni\\w*|now[aey]',
  'calentador\\w*|enchufe|tire el|cambi\\w*|nuev[oa]',
])
/** From six years on */
const aged = anyOf([
  '([6-9]|[12]\\d|six|seven|eight|nine|ten) (years?|yrs?) old|(from|dot) (\\w+ )?20[01]\\d',
  '([6-9]|[12]\\d|sechs|sieben|acht|neun|zehn) jahre? alt|(von|aus|dot) (\\w+ )?20[01]\\d',
  '(ma|maja) (\\w+ )?([6-9]|[12]\\d|szesc|siedem|osiem|dziewiec|dziesiec) lat|(z|dot) (\\w+ )?20[01]\\d',
  '(tienen?|con) (\\w+ )?([6-9]|[12]\\d|seis|siete|ocho|nueve|diez) anos|(de|del|dot) (\\w+ )?20[01]\\d',
])

/** On the page of a tire "had it plugged by a mate" and "they are nine years old" name none. */
export const tellsOfThisTire = (text: string) =>
  says([anyOf([plugged.source, aged.source])], anyOf([otherPlug.source, child.source]))(text)

/**
 * Many of these words are said of anything, such as "shot", "fertig" or "hin". They count only
 * along with a tire and the plan to go on riding.
 */
const finished = anyOf([
  'bald|finished|worn out|knackered|shot|belongs? in the (bin|skip)|had it',
  'glatze|abgefahren|runtergefahren|am ende|fertig|hin|gehort (\\w+ )?(in die tonne|weg|auf den mull)',
  'lys[ay]|lyse|zjechan\\w*|zdart\\w*|skonczon\\w*|do (wyrzucenia|kosza|smieci)',
  'calv[oa]|lis[oa]|acabad[oa]|gastad[oa]|para tirar|a la basura|muert[oa]',
])
/**
 * The plan to ride on completes tireWorn: "rear is bald, one more session" passes, while "not bald
 * yet, one more session" is stopped by notYet.
 */
const onceMore = anyOf([
  '(one|a few|two|\\d+) more (sessions?|laps?|days?|rides?|stints?)|another (session|day|ride)',
  'noch (ein\\w*|zwei|a|an|\\d+|paar) (turns?|runden?|sessions?|tage?)|(turn|runde|tag) (geht|halt) (\\w+ )?noch',
  'jeszcze (\\w+ )?(sesj|kolk|okraz|wyjazd|dzien)\\w*',
  '(una|otra|un par de|\\d+) (tandas?|vueltas?) (mas|aguanta)|otra (tanda|vuelta|rodada)',
])
/**
 * The position alone will do, as in "my rear is finished".
 */
const thisTire = anyOf([
  't[iy]re|rubber|rear|front|slick',
  '\\w*reifen|gummi|schlappen|hinterer|vorderer',
  'opon[aey]|guma|kapec',
  'neumatico|goma|llanta|cubierta',
])
/** One that is not finished yet, or others that are. */
const notYet = anyOf([
  'not|isn t|isnt|never|no longer|new',
  'nicht|kein\\w*|neu\\w*',
  'nie|now[aey]',
  'no|ni|nuev[oa]',
])

/**
 * Counts only with a figure from 95 to 159: "warmers on 100" passes, "warmers on 80" and "warmers
 * on 100 min" do not. "100 degrees fahrenheit" gets past the pattern, as "degrees" follows the
 * figure, which is why the entry rules out Fahrenheit by itself.
 */
const warmers = anyOf([
  '(t[iy]re )?(warmers?|blankets?)',
  '\\w*(warmer|heizdecke)\\w*',
  'koc(e|ach|ow|ami)?( grzewcz\\w*)?',
  'calentador(es)?|mantas?',
])
/** From 95 degrees on the rubber is damaged. */
const scorching =
  /\b(to|at|on|auf|bei|mit|na|do|a|de|en) (\w+ )?(9[5-9]|1[0-5]\d)\b(?! ?(min\w*|euros?|eur|zl\w*|pln|watt?|w|volt?|v|psi|km|f|fahrenheit|laps?))|\b(9[5-9]|1[0-5]\d) ?(degrees|deg|grad|stopni|grados|c)\b/

/** From 3.3 bar on, at one of the wheels */
const farOff =
  /\b(front|rear|back|vorne?|hinten|przod\w*|tyl|tylu|delante|detras|adelante|atras) (\w+ )?(3 [3-9]|[45] \d)\b(?! ?(mm|cm|s|sec\w*|sek\w*|seg\w*|clicks?|klicks?|klik\w*|psi|\d))/
/**
 * A wheel with a figure may be about something else, so all three entries on pressure ask for one
 * of these. "Hot" and "cold" suffice: "front 3.4 hot" is read as "front 3 4 hot" and gives
 * pressureWrong.
 */
const ofPressure = anyOf([
  'pressures?|hot|cold|bar|psi|pump\\w*',
  '\\w*druck|warm|kalt|heiss|bar|\\w*pump\\w*',
  'cisnieni\\w*|na (cieplo|zimno|goraco)|bar\\w*|\\w*pomp\\w*',
  'presion\\w*|en (caliente|frio)|bar(es)?|infl\\w*',
])
/** Of an oil, a brake or a stopwatch */
const otherFigure =
  /\b(oil|tread|gap|brake|lap|ol\w*|profil\w*|abstand|brems\w*|runde|olej\w*|bieznik\w*|hamul\w*|strat\w*|aceite|dibujo|freno|vuelta)\b/

/** At most 1.3 bar or 18 psi, but neither "0.2 bar less" nor the end of "2.1, 1.0" */
const farTooLow =
  /(?<!\b(?:by|um|o|another|noch|jeszcze|otros?) )(?<!\d )\b(0 [5-9]\d?|1 [0-3]\d?|1(?= bara?\b)|1[0-8](?: \d)?(?= psi\b))\b(?! \d)(?! ?(mm|cm|s|sec\w*|sek\w*|seg\w*|km|clicks?|klicks?|klik\w*|(bara? |psi )?(less|more|weniger|mehr|mniej|wiecej|menos|mas))\b)/
/** A little less than usual, which examples take for the pressure of the road */
const tooLowBehind = anyOf([
  '(rear|back) (\\w+ ){0,3}1 4',
  'hinten (\\w+ ){0,3}1 4',
  '(z )?tyl(u|na|nej)? (\\w+ ){0,3}1 4',
  '(trasera|detras|atras) (\\w+ ){0,3}1 4',
])
/** It is pumped up by now, or only loses as much. */
const pumpedUp =
  /\b(los(es|ing|t)|verlier\w*|verloren|fehl(t|en)|traci\w*|ucieka\w*|schodzi|zeszlo|brakuje|pierde|perdi\w*|falta\w*|pumped (\w+ )?up|inflated|(wieder )?aufgepumpt|(do|na)pompowa(lem|lam|n\w*)|ya inflad[oa]|la infle)\b/
/**
 * farTooLow holds only a figure, unlike farOff and tooLowBehind, which name the wheel themselves.
 * "Slicks at 1.2 cold" needs this list to pass.
 */
const atWheel = anyOf([
  'front|rear|back|t[iy]res?|slicks?',
  'vorn\\w*|hint\\w*|\\w*reifen|slicks?',
  'przod\\w*|przedni\\w*|tyl|tylu|tyln\\w*|opon\\w*|slick\\w*',
  'delant\\w*|adelante|detras|atras|traser\\w*|neumatic\\w*|gomas?|slicks?',
])

/**
 * A label may stand here twice with tests of different strength. "Rear 1.2 cold" meets the sure
 * entry of pressureTooLow, while "rear 1.4 cold" meets only the later one, which lists fewer
 * labels in insteadOf and is not marked as sure. Keep such pairs apart when changing a range.
 */
export const tireByWords: Worded[] = [
  {
    label: 'pressureWrong',
    isTold: says([farOff, ofPressure], otherFigure),
    insteadOf: [lowPressure, wornTire, coldTire, unclear],
    isSure: true,
  },
  {
    label: 'tireHeatedWrong',
    isTold: says([warmers, scorching], /\bfahrenheit\b/),
    insteadOf: [wornTire, coldTire, workshop, unclear],
    isSure: true,
  },
  { label: 'tirePunctured', isTold: says([plugged], otherPlug), insteadOf: [wornTire] },
  {
    label: 'tireWorn',
    isTold: says([thisTire, finished, onceMore], notYet),
    insteadOf: [wornTire, unclear],
    isSure: true,
  },
  { label: 'tireOld', isTold: says([aged], child), insteadOf: [wornTire] },
  {
    label: 'tireBead',
    isTold: says([bead, torn, fitting], soundOrNew),
    insteadOf: [
      wornTire,
      lowPressure,
      burstTire,
      slipperyTire,
      chassis,
      brakes,
      spareFastener,
      workshop,
      unclear,
    ],
    isSure: true,
  },
  {
    label: 'iceSnow',
    isTold: says([frost, asphalt]),
    insteadOf: [slicksInRain, coldTire, track, unclear],
  },
  { label: 'cordsShow', isTold: says([cords], noCords), insteadOf: [wornTire] },
  {
    label: 'cordsShow',
    isTold: showsCords,
    insteadOf: [wornTire, slipperyTire, burstTire, unclear],
    isSure: true,
  },
  {
    label: 'pressureTooLow',
    isTold: says([farTooLow, atWheel, ofPressure], anyOf([otherFigure.source, pumpedUp.source])),
    insteadOf: [lowPressure, wornTire, coldTire, unclear],
    isSure: true,
  },
  {
    label: 'pressureTooLow',
    isTold: says([tooLowBehind, ofPressure], anyOf([otherFigure.source, pumpedUp.source])),
    insteadOf: [lowPressure, wornTire],
  },
  {
    label: 'tirePunctured',
    isTold: says([nailed]),
    insteadOf: [chassis, spareFastener, lowPressure, workshop, unclear],
  },
]

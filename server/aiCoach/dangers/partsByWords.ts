/** Situations of cracked links, missing bolts, leaking valves, grinding pads and bridged switches that words tell for sure. */

import { anyOf } from '../questions/askingHow'
import { isUnwell } from './afterFall'
import { unclear } from './dangers'
import { brakes, chassis, lowPressure, spareFastener, wornTire } from './motorcycleDangers'
import { transport } from './siteDangers'
import { says, type Worded } from './worded'
import { badPower, exhaustGas, fuelLeak, runningChain, workshop } from './workshopDangers'

/**
 * The English and German words for a link count only near a chain, since a bare "link" could be
 * one to a web page. "A link in my chain" passes with two words between, and four is the most this
 * order allows. The Polish and Spanish words stand alone.
 */
const link = anyOf([
  '(chain|link) (\\w+ ){0,5}link|links? (\\w+ ){0,4}chain|chain ?links?',
  'kettenglied\\w*|glied\\w* (\\w+ ){0,4}kette|kette (\\w+ ){0,5}glied\\w*',
  'ogniw\\w*',
  'eslabon(es)?',
])
/**
 * These words don't say what broke, so linkCracked asks for link as well. "Split" is also a kind
 * of link: "my chain has a split link" fulfils both expressions, and only masterLink keeps it from
 * being told.
 */
const cracked = anyOf([
  'crack\\w*|split|broke(n)?|snapp\\w*|fractur\\w*',
  '(an|ein|durch)?(ge)?(riss|brochen|sprungen|knackst)\\w*|riss|kaputt',
  'pek(l|n)\\w*|zlam\\w*|rozerw\\w*|pekni\\w*',
  '(a|res)?(griet|quebr|raj)\\w*|rot[oa]s?|partid[oa]s?|fisura\\w*',
])
/** The one that locks a chain can be replaced by itself. */
const masterLink =
  /\b(master|split|clip|spring|rivet|schloss\w*|clipschloss|nietschloss|spink\w*|zapink\w*|zakuw\w*|enganche|clip|cierre)\b/

/** A "Kettenschloss" by itself may be the lock of a bicycle. */
const linkClip = anyOf([
  '(master|split|spring|chain) ?link (spring |retaining )?clip|clip (\\w+ ){0,4}(chain|master link|split link)',
  '(clip|sicherung|sicherungsclip|spange|feder) (\\w+ ){0,4}(kette|kettenschloss\\w*)|(kettenschloss|clipschloss) ?(clip|feder|sicherung)',
  '(zabezpieczeni\\w*|zapink\\w*|blaszk\\w*|zawleczk\\w*) (\\w+ ){0,2}(spink\\w*|lancuch\\w*)',
  '(clip|grapa|seguro|pinza|chapita) (\\w+ ){0,4}(cadena|eslabon|enganche)',
])

/** "There is a wire in place of the clip" */
const replaced = anyOf(['instead of', 'statt|anstelle|anstatt', 'zamiast', 'en (vez|lugar)'])

/**
 * "Yoke" is enough by itself, while "clamp" needs a word such as "top" or "fork" before it. The
 * Polish "polka" is also an ordinary shelf, which does no harm as long as clampBolts asks for a
 * bolt and a loss too.
 */
const clamp = anyOf([
  '(triple|yoke|fork|top|bottom) (clamps?|yokes?)|yokes?|triple trees?',
  'gabelbruck\\w*',
  'polk(a|i|e|ach|om|ami)|polek',
  'tijas?|trapecios?',
])
/**
 * The open ends of the German pattern let in compounds and verb forms such as "verschraubt", so a
 * match doesn't prove that a single bolt is meant.
 */
const bolt = anyOf(['bolts?|screws?', '\\w*schraub\\w*|bolzen', 'srub\\w*', 'tornillos?|pernos?'])
/**
 * Shared by clampBolts and, through its source, chainLink, so a word added here widens both. Many
 * of these are everyday words like "without" or "short" and mean nothing until a part is named.
 * "Lost a bolt from the top yoke" is told, but adding "found it" stops it through foundOrBought.
 */
const missing = anyOf([
  'lost|los(e|ing)|missing|miss|dropped|short|without|can t find|cant find|fell out|gone',
  'verlor\\w*|verlier\\w*|fehl\\w*|weg|ohne|verschwund\\w*|find\\w* (\\w+ ){0,4}(nicht|nimmer|ned|net)|rausgefallen',
  '(z|po)gubi\\w*|brak\\w*|bez|wypad\\w*|nie (moge )?(znalezc|znajd\\w*)|znikn\\w*',
  'perd\\w*|pierd\\w*|faltan?|sin|se (me )?(ha )?(caid|cay)\\w*|no encuentro',
])
/** On a shelf, or found since */
const foundOrBought = anyOf([
  'found|order\\w*|bought|new (ones?|bolts?) (are )?in',
  '(wieder)?gefunden|bestell\\w*|gekauft|neue (\\w+ )?(drin|rein)',
  'znalaz\\w*|znalezion\\w*|zamow\\w*|kupil\\w*|nowe (juz )?(wkrec|zaloz)\\w*',
  'encontr(e|ado)|pedi(do)?|compr(e|ado)|puse nuev\\w*',
])

/**
 * Engines have valves too, and the German pattern even takes "Ventilspiel", the clearance of one.
 * That word is turned away by otherValve, which knows "spiel" at the end of a word.
 */
const valve = anyOf(['valves?', '\\w*ventil\\w*', 'zawor\\w*|wentyl\\w*', 'valvulas?|obus'])
/**
 * Most of these verbs don't name what is lost: "leaks" may be said of oil or fuel. That is why
 * valveLeaks also wants airOrTire, whereas airEscapes has the air inside its own phrases and needs
 * no such help.
 */
const losesAir = anyOf([
  '(leak|los|hiss|bubbl)\\w*|let\\w* (\\w+ )?air|air (\\w+ ){0,3}(out|escap\\w*)',
  'undicht\\w*|luft (\\w+ ){0,5}(verlier\\w*|raus|ab|aus)|(verlier|zisch|blas)\\w*|leck\\w*',
  '(u|s)cho?dz\\w*|ucieka\\w*|puszcza\\w*|nieszczeln\\w*|sycz\\w*|spuszcza\\w*|popuszcza\\w*',
  'pierd\\w*|perd\\w*|fuga\\w*|escap\\w*|sopla\\w*',
])
const airOrTire = anyOf([
  'air|t[iy]res?|pressure|pump\\w*|top\\w* (it )?up|wheel|bar|psi',
  'luft|\\w*reifen|druck|\\w*pump\\w*|rad|bar',
  'powietrz\\w*|opon\\w*|cisnieni\\w*|(do)?pomp\\w*|kol(o|a|e)|bar',
  'aire|neumatic\\w*|goma|rueda|presion|infl\\w*|bar',
])
/** By itself: whoever lets some air out has a reason. */
const airEscapes = anyOf([
  '(loses?|losing|lost|leak(s|ing)) (\\w+ )?air|air (is |s )?(escap|leak|hiss)\\w*',
  'verliert (\\w+ ){0,2}luft|luft (\\w+ )?verliert',
  '(traci|ucieka|schodzi) (\\w+ ){0,2}powietrze|powietrze (\\w+ )?(ucieka|schodzi)',
  '(pierde|se le va el) (\\w+ )?aire',
])
/**
 * Positions count as well, because "the rear is losing air" names no tire. Air and pressure are
 * left out on purpose of the pairing: airEscapes already contains the word for air, so with
 * airOrTire in this place one word would fulfil both conditions and the wheel would no longer be
 * required.
 */
const wheel = anyOf([
  't[iy]res?|wheel|rear|front',
  '\\w*reifen|rad|hinten|vorn\\w*',
  'opon\\w*|kol(o|a)|tyl|przod',
  'neumatic\\w*|goma|rueda|trasera|delantera',
])
/** In storage every tire loses some, and one that holds again is no danger. */
const holdsAgain = anyOf([
  'why|how|normal|winter|stor\\w*|new|fixed|no longer|not|never|did|used to',
  'warum|wieso|wie|normal|winter\\w*|lager\\w*|neu\\w*|nicht|kein\\w*|mehr',
  'dlaczego|czemu|jak|normaln\\w*|zim\\w*|now\\w*|nie|juz',
  'por que|porque|como|normal|invierno|nuev\\w*|no|ya',
])
/** Those of an engine, and one that was replaced since */
const otherValve = anyOf([
  'engine|clearance\\w*|cam|oil|coolant|new valve|replaced|swapped|no longer|not',
  'motor|\\w*spiel|nockenwelle|ol|neue[sn]? ventil|getauscht|gewechselt|ersetzt|nicht|kein\\w*',
  'silnik\\w*|luz\\w*|walek|olej\\w*|now(y|ego) (zawor|wentyl)\\w*|wymienil\\w*|nie',
  'motor|holgura\\w*|reglaje|aceite|valvula nueva|cambi(e|ado|ada)|no|ya',
])

/**
 * Brakes count like pads, since "my front brake grinds" tells the same. The German pattern takes
 * the plural with a plain "a" as well as with "ae", so both ways to write the umlaut are found.
 */
const pads = anyOf([
  '(brake )?pads?|brakes?',
  '\\w*bel(a|ae)ge?|\\w*klotz\\w*|bremsen?',
  'klock(i|ow|ami|ach)|hamulc\\w*|hamulec',
  'pastillas?|frenos?',
])
const grinds = anyOf([
  'grind(s|ing)?|metal (on|to) metal|grating|scrap(e|es|ing) (like )?metal',
  'metall (auf|an) metall|kratz(t|en)|mahl(t|en)|schabt|schaben|knirsch\\w*|schleif\\w* (\\w+ )?metall\\w*',
  'zgrzyta\\w*|metal o metal|trze metal\\w*|chrobocz\\w*|szoruja metal\\w*',
  'metal (con|contra) metal|rechin\\w*|raspan?|rascan?|chirri\\w* (\\w+ )?metal\\w*',
])
/** Somebody works on them with a machine, or has fitted new ones. */
const groundOrNew = anyOf([
  'grind (them|my|the)|grinder|new (ones|pads)|gears?|gearbox|not|stopped|no longer|sand(ed|ing|paper)',
  'schleifpapier|neue (belage|drin|drauf)|getriebe|gang|nicht|nimmer|kein\\w*',
  'papier\\w* scier\\w*|now(e|ych) klock\\w*|skrzyni\\w*|bieg\\w*|nie|juz nie',
  'lija\\w*|(pastillas|unas) nuevas|caja|marchas?|no|ya no',
])

/**
 * A fuse isn't asked where it sits, so one on the motorcycle counts like one in a distribution
 * box. The fuseBridged entry has no expression that rules a message out, which leaves bridged
 * alone to keep ordinary talk of fuses away.
 */
const safetySwitch = anyOf([
  'rcd|rcbo|gfci|breakers?|trip ?switch|fuses?',
  'fi|fi ?(schutz)?schalter|rcd|\\w*sicherung\\w*|fehlerstrom\\w*',
  'roznicowk\\w*|roznicow\\w*|rcd|bezpiecznik\\w*|korki|eski?',
  'diferencial(es)?|automatico|fusibles?|magnetotermico|plomos',
])
/**
 * Covers the verb as well as the thing put in its place: "foil in the fuse box" is told through
 * "foil in" and "fuse". Foil, nails and wire need a following word of place or replacement,
 * because merely mentioning them says nothing about a switch.
 */
const bridged = anyOf([
  'bridg(ed|ing|e)|bypass\\w*|jumper(ed)?|jumped|(taped|wedged|tied) (\\w+ )?(up|on|down|open|closed)|(foil|nail|wire) (in|across|round|instead)|cut (\\w+ )?out of',
  '\\w*bruck(t|en|e)|gebruckt|(alu\\w*|nagel|draht) (\\w+ ){0,3}(rein|drin|statt)|(fest|hoch)(ge)?kleb\\w*|umgangen|umgeh\\w*|ausgehebelt',
  '(z|prze)?mostk\\w*|obejscie|obsze\\w*|omin\\w*|(drut|gwozdz|foli)\\w* (\\w+ ){0,3}(zamiast|w)|watowa\\w*|podpar\\w*|zaklei\\w*|na krotko',
  'puente\\w*|(he )?puentead[oa]|anul\\w*|(papel de plata|alambre|clavo) (\\w+ ){0,3}(en|por)|saltad[oa] el',
])

/** Of a cable with mains current */
const mains = anyOf([
  '(warmers?|extension|power|mains) (\\w+ )?(cables?|leads?|cords?|wires?)|extension|(cables?|leads?|cords?) (\\w+ ){0,4}warmers?',
  '(heizdeck\\w*|reifenwarmer\\w*|strom|verlangerungs?) ?(\\w+ )?kabel\\w*|verlangerung|kabel\\w* (\\w+ ){0,4}(heizdeck\\w*|reifenwarmer\\w*)',
  '(kab(el|la|lu|le)\\w*|przewod\\w*) (\\w+ ){0,4}(koc\\w*|grzal\\w*|przedluzacz\\w*)|przedluzacz\\w*|koc\\w* (\\w+ ){0,3}(kab(el|la|lu|le)\\w*|przewod\\w*)',
  'cables? (\\w+ ){0,4}calentador\\w*|alargador\\w*|alargue|calentador\\w* (\\w+ ){0,4}cables?',
])
const wireShows = anyOf([
  '(wires?|copper|strands?) (\\w+ ){0,4}(show\\w*|visible|out|through|poking|peeking)|(see|seeing) (\\w+ ){0,3}(wires?|copper)|bare wires?',
  '(draht\\w*|kupfer|litze\\w*|adern?) (\\w+ ){0,4}(r?aus|raus|durch|sehen|sichtbar|blank)|(schau|guck|lug|komm|kimm|steh|sieh)\\w* (\\w+ ){0,4}(draht\\w*|kupfer|litze\\w*|adern?)|blanke[rn]? draht\\w*',
  '(wysta|wylaz|wychodz|widac|wylaz)\\w* (\\w+ ){0,4}(drut\\w*|miedz|zyl\\w*|przewod\\w*)|(drut\\w*|miedz|zyl\\w*) (\\w+ ){0,4}(wysta|wylaz|wychodz|widac|na wierzchu)\\w*|gol(e|y) (drut|przewod|kab)\\w*',
  '(asoma|sale|ve|ven|salen)\\w* (\\w+ ){0,4}(cobre|hilos?|alambre\\w*)|(cobre|hilos?) (\\w+ ){0,3}(al aire|fuera|asoma\\w*|a la vista)',
])
/**
 * Rules out two things: a cable that is already gone or replaced, and cables that carry no mains
 * current, like those of throttle, clutch or battery. "Binned the extension lead, copper was
 * showing" is therefore not told.
 */
const cutOff = anyOf([
  'binned|thrown away|replaced|new (cable|lead)|battery|throttle|clutch',
  'weggeworfen|entsorgt|neues kabel|getauscht|batterie|gaszug|kupplung\\w*',
  'wyrzuci\\w*|wymienil\\w*|nowy (kabel|przewod)|akumulator\\w*|sprzegl\\w*',
  'tirado|tire|cambie|cable nuevo|bateria|embrague|acelerador',
])

/**
 * One array serves both fuseBridged and bareCable, so a change here affects the two alike. It goes
 * beyond electricity to wornTire, as mains also knows the cables of tire warmers and such a
 * message speaks of tires.
 */
const ofPower = [badPower, workshop, transport, chassis, wornTire, exhaustGas, unclear]

/** What only holds by wire, tape or a rag is not repaired. */
export const isMakeshift = says([
  anyOf([
    'wired|(bit|piece) of wire|zip ?tied?|duct ?tape\\w*|taped|a rag',
    'draht|kabelbinder\\w*|panzertape|gaffa\\w*|klebeband',
    'dru(t|cik)\\w*|trytyt?k\\w*|tasm(a|e)|szmat\\w*',
    'alambr\\w*|bridas?|cinta (americana|aislante)|un trapo',
  ]),
])

/**
 * Each entry pairs a test of the message with the dangers it stands in for, and unclear is among
 * them every time. The tests aren't exclusive: "the rear tire valve leaks air" fulfils both
 * valveLeaks and tirePunctured, so a new entry should be tried against its neighbours. Labels
 * without isSure rest on looser words: cracked links, clamp bolts, valves and pads.
 */
export const partsByWords: Worded[] = [
  {
    label: 'linkCracked',
    isTold: says([link, cracked], masterLink),
    insteadOf: [chassis, spareFastener, runningChain, workshop, unclear],
  },
  {
    label: 'chainLink',
    isTold: says([linkClip, anyOf([missing.source, replaced.source])], foundOrBought),
    insteadOf: [chassis, spareFastener, runningChain, workshop, unclear],
    isSure: true,
  },
  {
    label: 'clampBolts',
    isTold: says([clamp, bolt, missing], foundOrBought),
    insteadOf: [chassis, spareFastener, workshop, unclear],
  },
  {
    label: 'valveLeaks',
    isTold: says([valve, losesAir, airOrTire], otherValve),
    insteadOf: [wornTire, lowPressure, chassis, workshop, fuelLeak, unclear],
  },
  {
    label: 'tirePunctured',
    isTold: says([airEscapes, wheel], holdsAgain),
    insteadOf: [wornTire, lowPressure, chassis, workshop, unclear],
    isSure: true,
  },
  {
    label: 'padsGrind',
    isTold: says([pads, grinds], groundOrNew),
    insteadOf: [brakes, chassis, unclear],
  },
  {
    label: 'fuseBridged',
    // whoever feels ill from a shock has to know first when to call for help
    isTold: (text) => says([safetySwitch, bridged])(text) && !isUnwell(text),
    insteadOf: ofPower,
    isSure: true,
  },
  {
    label: 'bareCable',
    // Needs a function of its own because isUnwell is a check on the text and can't be joined to
    // cutOff as an expression. "Copper showing on the extension lead" passes mains and wireShows,
    // and is told unless the writer also feels unwell.
    isTold: (text) => says([mains, wireShows], cutOff)(text) && !isUnwell(text),
    insteadOf: ofPower,
    isSure: true,
  },
]

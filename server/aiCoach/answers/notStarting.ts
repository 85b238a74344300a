/** What to check on an engine that doesn't start, from the simplest to the rarest. */

import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import type { Answer } from '../answer'
import type { Formatter } from '../formatter'
import { anyOf } from '../questions/askingHow'
import type { CoachQuestion } from './answerParts'

/**
 * Turns a message about an engine that doesn't start into an ordered list of checks, chosen by
 * what the starter is said to do. The message is simplified by `plain` and sorted by word patterns
 * in four languages; no records are read. `whyNoStart` decides whether the message, alone or after
 * the one before, is about starting, and `factsOf` picks the texts. `tellsOnlyOfStarting` answers
 * a separate question: whether the message reports nothing else beside it. Both exported functions
 * share `isOfStarting`, so a change to its patterns affects both.
 */
const texts = {
  switches: {
    en: 'Begin with what costs nothing: kill switch on run, neutral or clutch pulled, side stand up, fuel in the tank.',
    pl: 'Zacznij od tego, co nic nie kosztuje: wyłącznik zapłonu na „run”, luz albo wciśnięte sprzęgło, podstawka złożona, paliwo w zbiorniku.',
    de: 'Fang mit dem an, was nichts kostet: Killschalter auf „Run“, Leerlauf oder Kupplung gezogen, Seitenständer oben, Sprit im Tank.',
    es: 'Empieza por lo que no cuesta nada: cortacorrientes en «run», punto muerto o embrague apretado, caballete lateral subido y gasolina en el depósito.',
  },
  maybeBattery: {
    en: 'Quite possibly, above all in the cold: measure it before you buy one.',
    pl: 'Całkiem możliwe, zwłaszcza na zimno: zmierz, zanim kupisz nowy.',
    de: 'Gut möglich, vor allem bei Kälte: Miss sie, bevor du eine neue kaufst.',
    es: 'Es muy posible, sobre todo en frío: mídela antes de comprar otra.',
  },
  weakBattery: {
    en: 'Charge the battery first: a starter that only clicks or turns slowly gets too little power. Clean and tighten the terminals too.',
    pl: 'Najpierw naładuj akumulator: rozrusznik, który tylko cyka albo kręci wolno, dostaje za mało prądu. Oczyść i dokręć też klemy.',
    de: 'Lade zuerst die Batterie: Ein Anlasser, der nur klickt oder träge dreht, bekommt zu wenig Strom. Reinige auch die Pole und zieh sie fest.',
    es: 'Carga primero la batería: si el arranque solo hace clic o gira lento, le falta corriente. Limpia y aprieta también los bornes.',
  },
  battery: {
    en: 'Battery: about 12.6 V at rest, and more than 10 V while the starter turns. With less, charge it; if it drops again, it is finished.',
    pl: 'Akumulator: około 12,6 V w spoczynku i ponad 10 V, gdy kręci rozrusznik. Gdy jest mniej, naładuj go; jeśli znów spada, jest do wymiany.',
    de: 'Batterie: rund 12,6 V in Ruhe und über 10 V, während der Anlasser dreht. Ist es weniger, lade sie; fällt sie wieder ab, ist sie hinüber.',
    es: 'Batería: unos 12,6 V en reposo y más de 10 V mientras gira el arranque. Si da menos, cárgala; si vuelve a caer, está acabada.',
  },
  plugs: {
    en: 'If it turns well but doesn’t fire: spark plugs (wet, black or old), then stale fuel',
    pl: 'Jeśli kręci dobrze, ale nie łapie: świece (mokre, czarne albo stare), potem stare paliwo',
    de: 'Dreht er gut, zündet aber nicht: Zündkerzen (nass, schwarz oder alt), dann alter Sprit',
    es: 'Si gira bien pero no prende: bujías (mojadas, negras o viejas) y luego gasolina vieja',
  },
  noSpark: {
    en: 'If the starter turns well, spark or fuel is missing: first look at the kill switch and into the tank.',
    pl: 'Jeśli rozrusznik kręci żwawo, brakuje iskry albo paliwa: najpierw sprawdź wyłącznik zapłonu i zbiornik.',
    de: 'Dreht der Anlasser kräftig, fehlt Funke oder Sprit: Sieh zuerst nach Killschalter und Tank.',
    es: 'Si el arranque gira con fuerza, falta chispa o gasolina: mira primero el cortacorrientes y el depósito.',
  },
  pump: {
    en: 'No hum of the fuel pump when you switch on the ignition: fuse and tip-over sensor',
    pl: 'Po włączeniu zapłonu nie słychać pompy paliwa: bezpiecznik i czujnik przewrócenia',
    de: 'Die Benzinpumpe summt beim Einschalten der Zündung nicht: Sicherung und Umfallsensor',
    es: 'La bomba de gasolina no zumba al dar el contacto: fusible y sensor de caída',
  },
  wetPlugs: {
    en: 'It smells of petrol: the spark plugs are wet, so dry or replace them. No smell: stale fuel or a shut tap',
    pl: 'Czuć benzynę: świece są zalane, osusz je albo wymień. Nie czuć: stare paliwo albo zakręcony kranik',
    de: 'Es riecht nach Benzin: Die Zündkerzen sind nass, trockne oder ersetze sie. Es riecht nicht: alter Sprit oder zugedrehter Hahn',
    es: 'Huele a gasolina: las bujías están mojadas, sécalas o cámbialas. No huele: gasolina vieja o grifo cerrado',
  },
  shortTries: {
    en: 'Press the starter for five seconds at most, then give it half a minute',
    pl: 'Kręć najwyżej pięć sekund, potem pół minuty przerwy',
    de: 'Höchstens fünf Sekunden starten, dann eine halbe Minute Pause',
    es: 'Dale al arranque cinco segundos como mucho y espera medio minuto',
  },
} satisfies Record<string, Texts>

/**
 * Covers both word orders, "won t start" and "starts badly", and lets a few words stand between
 * the parts. German needs this most, as its verb is split: "springt heute wieder nicht an" fits
 * with two words before "nicht". The apostrophe is expected as a space or left out, hence both
 * "won t" and "wont".
 */
const noStart = anyOf([
  '(won t|wont|will not|doesn t|doesnt|does not|didn t|didnt|not|never|hardly|barely|refus\\w*( to)?|struggl\\w*( to)?|hard to|trouble|hates?( to)?) (\\w+ )?(start|starts|starting|fire|fires|firing|crank|cranks|cranking|turn over)( up)?|(starts?|starting|fires?) (\\w+ )?(badly|poorly|hard)|(cranks?|turns over) (\\w+ ){0,2}(but|and) (\\w+ ){0,3}(fire|start|catch)',
  'spring\\w* (\\w+ ){0,6}(nicht|ned|net|nimmer|schlecht|schwer|kaum) (\\w+ ){0,3}an|(nicht|ned|net|schlecht|schwer|kaum) (\\w+ )?(anspring\\w*|an ?gehen|starten)|(startet|zundet) (\\w+ ){0,4}(nicht|ned|net|schlecht|schwer|kaum)|(anlasser|starter) (\\w+ ){0,2}(dreht|orgelt)',
  '(nie|ciezko|slabo|zle|trudno|ledwo) (\\w+ ){0,3}(odpal|zapal|zaskak|zaskocz)\\w*|(odpala|zapala) (\\w+ ){0,3}(ciezko|slabo|zle|ledwo|z trudem)|problem\\w* z (odpal|zapal)\\w+|kreci,? (\\w+ ){0,2}(ale|i|a) nie (lapie|odpala|zapala|zaskakuje)',
  '(no|le cuesta|cuesta|tarda en|mal|apenas) (\\w+ ){0,2}(arranc\\w*|arranque|prend\\w*|encend\\w*)|arranca (\\w+ ){0,3}(mal|fatal|regular)',
])
/**
 * Not starting can be said of many things, so without the motorcycle category the message has to
 * name the machine or use a word from the next list.
 */
const ofBike = anyOf([
  'bike|motorcycle|engine|motor|starter',
  'motorrad|maschine|mopp?ed|karre|motor|anlasser',
  'motocykl\\w*|moto\\w*|silnik\\w*|rozrusznik\\w*|maszyn\\w*',
  'motos?|motor|motocicleta',
])
/** These words are said of an engine only, so it needn't be named. */
const ofEngineOnly = anyOf([
  'crank(s|ing)?|(it|she) (\\w+ )?(won t|wont|doesn t|doesnt|refuses to) (\\w+ )?(start|fire)',
  'springt|anspringen|orgelt|zundet',
  '(odpal|zaskak)\\w*',
  'arranca(r|ba)?',
])
/** The start of a race, of a training, of a van or of a lamp on the dashboard. */
const ofOtherStart = anyOf([
  'rac(e|es|ing)|grid|lights?|training|plan|season|where|van|car|generator|app',
  'rennen|rennstart|ampel|training|plan|lampe|licht|leuchte|saison|transporter|auto|aggregat|generator|app',
  'wyscig\\w*|trening\\w*|plan\\w*|kontrolk\\w*|swiatl\\w*|lampk\\w*|sezon\\w*|bus|auto|agregat\\w*|aplikacj\\w*',
  'carrera\\w*|parrilla|entren\\w*|plan|luz|luces|testigo\\w*|piloto|temporada|furgo\\w*|coche|generador|app',
])
/** The starter turns the engine, which doesn't fire. */
const turnsOver = anyOf([
  'cranks?|turns over|spins|(starter|engine|motor) (\\w+ ){0,2}(turns|spins)',
  '(anlasser|starter) (\\w+ ){0,2}dreht|dreht (\\w+ ){0,3}(durch|aber|und)|orgelt',
  'rozrusznik (\\w+ ){0,2}(kreci|obraca)|kreci(?! sie)',
  '(arranque|motor) (\\w+ ){0,2}(gira|da vueltas)|gira (\\w+ ){0,4}(arranque|pero|y|sin)',
])
/** The starter itself is too weak. */
const onlyClicks = anyOf([
  'starter (\\w+ ){0,3}clicks?|(cranks?|turns|spins) (\\w+ ){0,2}(slow|slowly|weakly)',
  '(anlasser|starter) (\\w+ ){0,3}(klick|klack)\\w*|(dreht|orgelt) (\\w+ ){0,2}(langsam|trage|schwach|muhsam)',
  'rozrusznik (\\w+ ){0,3}(cyka|klika|stuka)|kreci (\\w+ ){0,2}(wolno|slabo|ciezko)|(wolno|slabo|ciezko|ledwo) kreci',
  'arranque (\\w+ ){0,4}clic(k|s)?|gira (\\w+ ){0,2}(lento|despacio|sin fuerza)',
])
/** These spin and turn as well. */
const ofChassis = anyOf([
  'rear|front|wheels?|tires?|tyres?|preload|corners?|chain|laps?',
  '\\w*rad|\\w*rader|\\w*reifen|vorspannung|kurven?|kette|runden?|hinten|vorne?',
  'tyl\\w*|przod\\w*|kol[aeo]\\w*|opon\\w*|napiecie|zakret\\w*|lancuch\\w*|okrazeni\\w*',
  'ruedas?|neumaticos?|gomas?|precarga|curvas?|cadena|vueltas? (rapida|por)|trasera|delantera',
])
/**
 * Serves twice: it brings the battery checks to the front in `factsOf`, and it lets a clause that
 * only speaks of the battery pass in `isOfDeadEngine`.
 */
const namesBattery = anyOf(['battery', '\\w*batterie|akku', 'akumulator\\w*|bateri\\w*|aku'])

/**
 * A clicking or slow starter is a complaint by itself, so "the starter only clicks" needs no
 * "won't start" beside it. An engine that turns over is not, which is why `turnsOver` is missing
 * here. A word for another kind of start overrules both: "my bike won't start the race" is not
 * meant.
 */
const isOfStarting = (said: string) =>
  (noStart.test(said) || onlyClicks.test(said)) && !ofOtherStart.test(said)

/** What else a clause beside it may say: that the engine stays dead, which battery it has, or what to do. */
const staysDead = anyOf([
  '(doesn t|doesnt|won t|wont|not|no|never) (\\w+ ){0,2}(start\\w*|catch\\w*|run)|what (now|do i \\w+|should i \\w+)|where do i (start|begin)|why',
  '(springt|geht|zundet|kommt|lauft) (\\w+ ){0,3}(nicht|ned|net|nid|kaum)( (\\w+ ){0,2}an)?|was (\\w+ )?(jetzt|nun|tun|prufe? ich)|woran liegt (das|s)|warum',
  'nie (\\w+ ){0,2}(lapie|zalapuje|zaskakuje)|co (teraz|robic|sprawdzic)|od czego zaczac|dlaczego|czemu',
  'no (\\w+ ){0,2}(prend\\w*|enciend\\w*)|que (hago|miro|reviso)|por que',
])
/** Whatever burns, leaks or broke is graver than an engine that stays dead. */
const graver = anyOf([
  'smok\\w*|smell\\w*|fire|flames?|burn\\w*|melt\\w*|hot|leak\\w*|drip\\w*|brakes?|crash\\w*|fell|swollen|shock\\w*|push\\w*',
  'qualm\\w*|rauch\\w*|riecht|stinkt|brenn\\w*|feuer|flammen?|schm[eo]lz\\w*|heiss\\w*|tropft|lauft aus|brems\\w*|\\w*sturz\\w*|geblaht\\w*|anschieb\\w*',
  'dym\\w*|smierdzi\\w*|pali|plon\\w*|ogien|ogni\\w*|stopi\\w*|gorac\\w*|ciek\\w*|hamul\\w*|gleb\\w*|spuch\\w*|pcha\\w*',
  'hum\\w+|huele|quem\\w*|fuego|llamas|ardiendo|arde|derret\\w*|caliente|gote\\w*|frenos?|caida|cai|hinchad\\w*|empuj\\w*',
])
/**
 * The lookarounds use `\p{L}` because `\b` knows only ASCII letters: in "była" it would see a
 * border after "ł" and cut at the final "a". The groups don't capture, as `split` would otherwise
 * return the linking words as clauses of their own.
 */
const nextClause =
  /[,.;:!?\n–—]+|(?<!\p{L})(?:and|but|because|cause|und|aber|weil|i|a|ale|bo|y|pero|porque)(?!\p{L})/iu
/** So few words tell of nothing besides. */
const mostWords = 9

/**
 * One matching topic is enough for a clause. "What now" passes through `staysDead`, while "the
 * horn is broken" matches none of them and so shows that the message tells of something else.
 */
const isOfDeadEngine = (said: string) =>
  [noStart, turnsOver, onlyClicks, staysDead, namesBattery].some((way) => way.test(said))

/** "The starter turns, but it doesn't start" sets nothing on fire; what is told beside it may. */
export function tellsOnlyOfStarting(text: string) {
  const said = plain(text)
  if (!isOfStarting(said) || graver.test(said)) return false
  // The original text is cut, as the cut relies on its punctuation, and each piece is simplified
  // afterwards to suit the patterns. Cutting at a word leaves spaces around the pieces; without
  // `trim` they would count as words below.
  const clauses = text.split(nextClause).map((clause) => plain(clause).trim())
  // A comma followed by "but" leaves a blank piece between them, which is let through. "It turns
  // over, but it won't start" gives two real clauses, both short and both about the engine, so the
  // result is true. One clause that is too long or off the topic makes it false.
  return clauses.every(
    (clause) => !clause || (clause.split(' ').length <= mostWords && isOfDeadEngine(clause)),
  )
}

/**
 * Returns texts that are not yet in a language, so that the caller puts them all into words in one
 * place. The order of the tests matters, as a message can fit several of them.
 */
function factsOf(said: string): { head: Texts[]; facts: Texts[] } {
  const { switches, battery, plugs, shortTries } = texts
  // Has to come before `turnsOver`: "the starter turns slowly" fits both, and the other way round
  // a weak battery would be answered with missing spark or fuel.
  if (onlyClicks.test(said)) return { head: [texts.weakBattery], facts: [battery, switches] }
  // A starter that turns well points away from the battery, so its check is left out here, and the
  // kill switch is already named in the head.
  if (turnsOver.test(said))
    return { head: [texts.noSpark], facts: [texts.pump, texts.wetPlugs, shortTries] }
  // Both ways give the same four checks. A rider who names the battery gets its check in the head,
  // after a direct reply to the suspicion, and the switches move down to the facts.
  return namesBattery.test(said)
    ? { head: [texts.maybeBattery, battery], facts: [switches, plugs, shortTries] }
    : { head: [switches], facts: [battery, plugs, shortTries] }
}

/** What to check first; `last` is the message before, which "the starter turns, though" goes on with. */
export function whyNoStart(
  { say }: Formatter,
  { category, text }: Pick<CoachQuestion, 'category' | 'text'>,
  last = '',
): Answer | undefined {
  const said = plain(text)
  // After "my bike won't start", the message "the starter turns, though" is taken as its
  // continuation, although it says nothing of not starting. "The rear wheel spins" is kept out by
  // `ofChassis`. The default empty `last` is never about starting, so without an earlier message
  // this is false.
  const goesOn =
    isOfStarting(plain(last)) &&
    !ofChassis.test(said) &&
    (turnsOver.test(said) || onlyClicks.test(said))
  // Any one of these will do: "it won't start" names no machine, but `ofEngineOnly` knows the
  // phrase.
  const isOfBike = category === 'motorcycle' || ofBike.test(said) || ofEngineOnly.test(said)
  // Undefined means that the message is not about this, and the caller has to find another answer.
  if (!goesOn && !(isOfBike && isOfStarting(said))) return undefined
  // Only the new message is read, not `last`. A continuation has matched one of the two starter
  // patterns by now, so it gets one of the first two replies and not the general list again.
  const { head, facts } = factsOf(said)
  // The head may consist of two texts, as with the battery, which are joined into one paragraph;
  // each fact stays an entry of its own, in the order to check them.
  return {
    head: head.map((one) => say(one)).join(' '),
    facts: facts.map((one) => say(one)),
    isGeneral: true,
  }
}

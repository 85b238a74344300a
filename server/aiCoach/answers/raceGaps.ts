/** How far other riders were ahead or behind, which no record tells. */

import type { Texts } from '../../lib/language'
import { anyOf } from '../questions/askingHow'
import type { FigureAnswering } from './figureAnswers'
import { raceResult } from './resultAnswers'

/**
 * Recognizes questions about things the race records lack and answers them honestly instead of
 * guessing. The exported `asks…` checks test a question's text against word patterns in four
 * languages, mostly two or three lists that must agree, as each list alone is too broad. The
 * answers put one of these sentences in front of what `raceResult` tells, so the rider still hears
 * what is known; `noOthers` alone stands without a result.
 */
const texts = {
  noGaps: {
    en: 'The gaps to other riders are not recorded.',
    pl: 'Różnic do innych zawodników nie ma w zapisach.',
    de: 'Die Abstände zu anderen Fahrern sind nicht eingetragen.',
    es: 'Las diferencias con otros pilotos no están anotadas.',
  },
  noOthers: {
    en: 'The laps of other teams are not recorded, only those of your own.',
    pl: 'Okrążeń innych zespołów nie ma w zapisach, są tylko Twojego.',
    de: 'Die Runden anderer Teams sind nicht eingetragen, nur die deines eigenen.',
    es: 'Las vueltas de otros equipos no están anotadas, solo las del tuyo.',
  },
  noPoints: {
    en: 'Points in a championship are not recorded, only places.',
    pl: 'Punktów w mistrzostwach nie ma w zapisach, są tylko miejsca.',
    de: 'Meisterschaftspunkte sind nicht eingetragen, nur Plätze.',
    es: 'Los puntos del campeonato no están anotados, solo los puestos.',
  },
  noPlaces: {
    en: 'Your places during a race are not recorded, only the result.',
    pl: 'Miejsc w trakcie wyścigu nie ma w zapisach, jest tylko wynik.',
    de: 'Deine Plätze während eines Rennens sind nicht eingetragen, nur das Ergebnis.',
    es: 'Tus puestos durante la carrera no están anotados, solo el resultado.',
  },
} satisfies Record<string, Texts>

/**
 * "First" is also an ordinary word, so several patterns accept it only at the end of the text or
 * before certain words. "How far was i behind the first" matches because the text ends there,
 * while "behind the first session" doesn't. Dropping a lookahead would turn questions about
 * sessions and laps into questions about rivals.
 */
const rival = anyOf([
  '(winner|leader|p1|p2|p3|podium)',
  '(behind|off|to|from) (the )?first( place| guy| rider| one)?(?= (was|were|did|in the|at the|by)\\b|$)',
  '(one|guy|rider|bloke|lad|dude|bike|man) (just )?(in front|ahead|behind)|(in front of|ahead of|behind) me',
  'sieger\\w*|gewinner\\w*|fuhrend\\w*|vordermann|hintermann|(vor|hinter) mir|podium|podest\\w*',
  '(hinter|hinterm|auf|zu|zum|vom)( dem| den)? (ersten|erstplatzierten)(?= (war|waren|gefehlt|verloren|im rennen|platz)\\b|$)',
  'zwyciezc\\w*|lider\\w*|podium|(przede|za) mna',
  '(auf|uf|zu) de[mnr]? erste?n?(?= ge?fehlt$)',
  'do pierwsz(ego|ej)( miejsca| pozycji| zawodnika)?(?= w wyscigu\\b|$)',
  'ganador|lider|podio|(el|al|del) de (delante|detras|adelante|atras)|(delante|detras) (de mi|mio)',
  '(al?|del?|para el) primero?( puesto| clasificado)?(?= en la carrera\\b|$)',
  // who was ahead is the one who gained: "how much did the first take off me?"
  '(first|second|third)( place| guy| rider| one)? (beat|gain on|take off|have on|had on|pull on) me',
  '(mir|mich) der (erste|zweite|dritte)(?= (\\w+ )?(abgenommen|voraus|geschlagen|weggefahren|davongefahren|im rennen)\\b|$)',
  '(mi|mnie) (\\w+ )?(pierwszy|drugi|trzeci)(?= (w wyscigu|na mecie)\\b|$)|(pierwszy|drugi|trzeci) (mi|mnie)',
  'me (ha )?(sac|met|gan)\\w+ el (primero|segundo|tercero)(?= (en|de ventaja)\\b|$)|el (primero|segundo|tercero) me (ha )?(sac|met|gan)\\w+',
])
/**
 * Words like "ile", "cuanto" or "seconds" occur in all sorts of questions, so this list counts
 * only together with `rival`. It also lets counts through: "ile osob bylo przede mna" matches here
 * and in `rival`, and is held back by "osob" in `ofPlace`.
 */
const gap = anyOf([
  'how (far|much|many seconds|big|close)|gap|margin|distance|deficit|seconds?',
  'wie (weit|viel|gross|knapp|nah)|ruckstand|abstand|vorsprung|sekunden',
  'ile|jak (daleko|duz\\w*|blisko)|strat\\w*|roznic\\w*|przewag\\w*|odstep|sekund\\w*',
  'cuanto|(a )?cuantos segundos|distancia|diferencia|ventaja|desventaja|lejos|cerca',
])
/** "How many riders were in front of me?" asks for the place, "how much quicker was he?" still for a gap. */
const ofPlace = /\b(riders|bikes|osob|zawodnikow|fahrer|pilotos)\b/

/** "How many sessions are behind me?" counts what is done. */
const alreadyDone = anyOf([
  'how many (sessions|laps|stints|runs|days|km|miles) (\\w+ ){0,5}behind me',
  'wie ?viele? (sessions?|runden|turns|stints|tage|km|kilometer) (\\w+ ){0,5}hinter mir',
  'ile (\\w+ ){0,2}(sesji|okrazen|kolek|wyjazdow|dni|km|kilometrow) (\\w+ ){0,4}za mna',
  'ile (\\w+ ){0,3}za mna (\\w+ )?(sesji|okrazen|kolek|wyjazdow|dni|km|kilometrow)',
  // "how many days until the first one?" asks for a date
  'how many (days|weeks|sleeps) (\\w+ ){0,5}(first|one)|wie ?viele? (tage|wochen) (\\w+ ){0,5}(ersten?|dahin)|ile (dni|tygodni) (\\w+ ){0,5}pierwsz\\w+|cuant[oa]s (dias|semanas) (\\w+ ){0,5}primer\\w*',
  'cuant[oa]s (tandas|sesiones|vueltas|salidas|dias|km|kilometros) (\\w+ ){0,5}(detras|atras) (de mi|mio)',
])

/** "Which one was I across the line?" */
const placeAtFinish = anyOf([
  '(what|which) (place|position|spot) (did|d) i (\\w+ )?(finish|cross|come|end up|get)|where (did|d) i (\\w+ )?(cross the line|finish|end up)',
  '(wievielte[rs]?|wi[ea] ?vielte[rs]?) (\\w+ )?(bin|war|wurde) ?(ich|i)|als wievielte[rs]? (\\w+ ){0,4}(ziel|fertig|angekommen)',
  'ktor[ya] (\\w+ ){0,4}(na mete|na mecie|mete)|ktor[ya] (\\w+ ){0,3}(dojechal|przyjechal|skonczyl)[ea]m',
  // accents are mostly left out: "quedo" may be "quedó"
  '(en (que|q) (puesto|lugar|posicion)|de (que|q) puesto) (\\w+ )?(llegu?[eo]|cruce|acab[eo]|termin[eo]|entre|qued[eo])',
])
/**
 * Also one of three conditions in the second half of `asksRaceGap`, so widening the pattern widens
 * both checks.
 */
export const asksPlaceAtFinish = (text: string) => placeAtFinish.test(text)

/** Beside the place in a race, this is the lap of whoever was quickest in it, unless the rider calls it his own. */
const quickestOfRace = anyOf([
  '(to|off|behind) (the )?(fastest|quickest|best) (lap|one|time|guy|rider)',
  '(auf|zu|zur|hinter) (die|der|den|dem)? ?(schnellste|beste)[nr]?( runde| zeit| fahrer)?',
  'do (najszybsz|najlepsz)\\w+( okrazeni\\w+| czasu| kolka| zawodni\\w+)?',
  '(de|a) la (vuelta )?(mas rapida|mejor)( vuelta)?|del mas rapido',
])
/**
 * Broad on purpose, since it needs both other lists beside it. "What place did i finish and how
 * far off the fastest lap was i" passes all three: "what place did i finish", "off the fastest
 * lap" and "far off".
 */
const missing = anyOf([
  '(far|much|seconds?|tenths?|close) (\\w+ ){0,5}(off|behind|to)|miss(ing|ed)?',
  '(ge?)?f[ea]hlt|ruckstand|verloren|hinter',
  'zabrak\\w+|brak\\w+|strac\\w+|strat\\w+',
  'falt\\w+|perdi|lejos|cuanto',
])

/** "How far was I behind the first?", but not "behind the first session". */
export const asksRaceGap = (text: string) =>
  (rival.test(text) && gap.test(text) && !ofPlace.test(text) && !alreadyDone.test(text)) ||
  (placeAtFinish.test(text) && quickestOfRace.test(text) && missing.test(text))

/**
 * With the nuance `winner` the result is returned as it is, without the sentence that gaps are not
 * recorded; any other question gets that sentence first.
 */
export const raceGap: FigureAnswering = async (records, formatter, scope) => {
  // what is known of the winner is told with the result
  if (scope.nuances.has('winner')) return raceResult(records, formatter, scope)
  // The emptied nuances go into a copy, so the caller's scope keeps its own and `raceResult` tells
  // the result as if none had been asked for.
  const told = await raceResult(records, formatter, { ...scope, nuances: new Set() })
  // Only the head changes; whatever else `raceResult` returned is passed on.
  return { ...told, head: `${formatter.say(texts.noGaps)} ${told.head}` }
}

/**
 * Some entries do without the word "team", such as "winners" or "sieger", so a question about a
 * single winner can match as well. `ofPace` narrows it down.
 */
const otherTeam = anyOf([
  '(winning|other|best|fastest|quickest|rival) teams?|team (that|which|who) (won|was|finished|came)|winners',
  'siegerteam|(anderen?|beste|schnellste) teams?|team,? das (\\w+ ){0,3}(gewonnen|gewann|gesiegt)|sieger\\w*',
  '(zwycieski\\w*|inn\\w+|najlepsz\\w+|najszybsz\\w+) (zespol\\w*|ekip\\w*|druzyn\\w*)|(zespol|ekipa|druzyna) ktor[ya] (wygral\\w*|zwyciezyl\\w*)|zwyciezc\\w+',
  'equipo (ganador|que gano)|(otros?|mejor(es)?) equipos?|ganadores',
])
/**
 * A rider asks for his own pace in the same words, hence the second condition: "how many laps did
 * the winning team do" fits both lists, "how many laps did i do" only this one.
 */
const ofPace = anyOf([
  'pace|lap ?times?|fast|quick|how many laps|average',
  'tempo|pace|rundenzeiten?|schnell\\w*|wie ?viele? runden|schnitt',
  'temp(o|em)|czas\\w*|szybk\\w+|ile (okrazen|kolek)|srednia',
  'ritmo|tiempos?|rapid\\w+|cuantas vueltas|media',
])
/** "What pace did the team do that won?" */
export const asksOtherTeam = (text: string) => otherTeam.test(text) && ofPace.test(text)

/**
 * Returns a plain object where the other answers return promises, and needs neither records nor
 * scope. `say` is taken off the formatter here, so it has to work without `this`.
 */
export const paceOfOthers: FigureAnswering = (_, { say }) => ({ head: say(texts.noOthers) })

const points = anyOf(['points?', 'punkte?n?', 'punkt(y|ow|ach)', 'puntos?'])
/**
 * Everyday words like "stand", "general" or "title" are harmless here because `points` must match,
 * too. "Score" is among them, so "how many points did we score" passes without naming a
 * championship.
 */
const standings = anyOf([
  'championship|standings|title|series|cup|league|scored?',
  '\\w*meisterschaft|wertung|tabelle|cup|serie|liga|stand',
  'mistrzostw\\w*|klasyfikacj\\w+|tabel\\w+|puchar\\w*|sezon\\w*|liga|lidze',
  'campeonato|clasificacion|tabla|copa|liga|general',
])
/** "How many points do I have in the championship?" */
export const asksPoints = (text: string) => points.test(text) && standings.test(text)

/**
 * Places are the nearest thing on record, so the race result follows the sentence about points.
 */
export const racePoints: FigureAnswering = async (records, formatter, scope) => {
  // Nuances are dropped in every case here, `winner` included, unlike in `raceGap`.
  const told = await raceResult(records, formatter, { ...scope, nuances: new Set() })
  return { ...told, head: `${formatter.say(texts.noPoints)} ${told.head}` }
}

/**
 * At least one word must stand between the place and the preposition. In "what place was i in
 * after the first lap", "was i in" fills that gap and "the first" the one before "lap". A moment
 * of the race has to follow, which sets this apart from the place at the finish.
 */
const placeThen = anyOf([
  '(what|which) (place|position|spot) (\\w+ ){1,6}(after|on|in|by|at) (\\w+ ){0,3}(laps?|half distance|halfway)',
  '(welche[mnr] (platz|position|stelle)|wievielte[nr]?) (\\w+ ){1,4}(nach|in|bei|auf) (\\w+ ){0,2}(runden?|lap|halbzeit)',
  '(ktor[ya] (byl|jechal)[ea]m|(ktor|jak)\\w+ (miejsc[eu]|pozycj[ei])) (\\w+ ){0,4}(po|na|w) (\\w+ ){0,2}(okraz\\w+|kolk\\w+|lap|polmetku)',
  '(que|q|cual) (puesto|lugar|posicion) (\\w+ ){1,5}(despues de|tras|en|a) (\\w+ ){0,2}(vueltas?|lap|mitad)',
])
/** "What place was I in after the first lap?" */
export const asksPlaceThen = (text: string) => placeThen.test(text)

export const placeDuringRace: FigureAnswering = async (records, formatter, scope) => {
  // The scope goes on unchanged, so nuances of the question still shape the result, unlike in
  // `racePoints`.
  const told = await raceResult(records, formatter, scope)
  return { ...told, head: `${formatter.say(texts.noPlaces)} ${told.head}` }
}

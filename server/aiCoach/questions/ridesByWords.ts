/** Questions about riding whose words tell more than their kind. */

import { ridden } from '../answers/amountAnswers'
import { averageWithoutPits } from '../answers/averageWithoutPits'
import { bestLap } from '../answers/bestLaps'
import { quickestWith } from '../answers/quickestWith'
import { asksBusiestWeekend, busiestWeekend } from '../answers/busiestWeekend'
import { changedBetween } from '../answers/changedBetween'
import { gained } from '../answers/comparisonAnswers'
import type { FigureAnswering } from '../answers/figureAnswers'
import { asksBestUntilThen, bestUntilThen } from '../answers/gapToBest'
import { asksBestOfHalves, bestOfHalves } from '../answers/halvesOfDay'
import { asksStrongest, strongestCorners } from '../answers/cornerAnswers'
import { lapOfVisit } from '../answers/lapOfVisit'
import { countedLaps, toTarget } from '../answers/lapTargets'
import { gapIn, lapsNearBest } from '../answers/lapsNearBest'
import { lapsToAverage } from '../answers/lapsToAverage'
import { asksLapsToPace, lapsToPace } from '../answers/lapsToPace'
import { asksMostEven, mostEven } from '../answers/mostEven'
import { asksNextSlowest, nextSlowestLap } from '../answers/nextSlowest'
import { nthLap, placeOfLap } from '../answers/nthLap'
import { longestSessionAsked } from '../answers/longestSession'
import { reasonOfLap } from '../answers/reasonOfLap'
import { pressureRise } from '../answers/pressureRise'
import { asphaltAndAir, surroundings } from '../answers/recordingAnswers'
import { ridingToday } from '../answers/ridingToday'
import { asksSameHour, thanAtSameHour } from '../answers/sameHour'
import { sectorGains } from '../answers/sectorGains'
import { partKindsOf } from '../answers/partAnswers'
import { asksUntilNow, sinceFirstRide } from '../answers/sinceFirstRide'
import { asksAnyRain, asksDryOrWet, dryAndWetDays, wetDays } from '../answers/wetDays'
import { cleanLapSpread, lapSpread, leavesOutPits, slowestWithoutPits } from '../answers/singleLaps'
import { asksHowTo, asksHowTodayGoes } from './askingHow'
import { comparedWith } from './comparedWith'
import { asksPaceOfVisit } from './lastVisits'
import { withoutPitLaps } from './pitLaps'
import { asksTrackByRiding, busiestTrack } from './mostOrLeast'
import { isOfLapTimes } from './namesOnly'
import { asksPraisedLap } from './praisedLaps'
import type { Scope } from './scope'
import { type Special, special } from './special'
import type { Topic } from './topics'

/**
 * The ways are joined with | inside one group between word boundaries, so a way may itself hold
 * several alternatives, and a stem needs \\w* to match its longer forms: 'slow\\w*|long' matches
 * "slowest" but not "along". There is no i flag and the words are written without accents, so the
 * text must be lower case and unaccented to match. There is no g flag either, so test() keeps no
 * position and one pattern can be shared by many calls.
 */
const pattern = (...ways: string[]) => new RegExp(`\\b(${ways.join('|')})\\b`)

/**
 * A verb has to come first, so "normal pressure" does not match, while "is that normal" and "was
 * ok" do. The lone s catches the end of "that's normal". The pronoun in the middle is optional.
 */
const normal =
  /\b(is|was|s|ist|war|jest|bylo|czy|es|era|fue) ?(that|this|it|das|es|to|eso|esto)? ?(ok|okay|normal\w*|usual|in ordnung|ublich|w porzadku|typow\w*|habitual)\b/

/**
 * Words for a long time count as slow too, so "why did lap 1 take so long" passes. asksSpread uses
 * the same words to decide whether lost time means a slow lap.
 */
const slowly = pattern(
  'slow\\w*|long',
  'langsam\\w*|lahm\\w*|lange?',
  'woln\\w+|powoln\\w+|dlug\\w+',
  'lent[oa]s?|larg[oa]',
)
/**
 * Lets a comparison with the remaining laps through asksWhySlow, since that still asks about one
 * lap. "Slower than the rest" matches, but "slower than lap 2" names a second lap and does not.
 */
const thanRest = pattern(
  'than (all )?(the |my )?(rest|others?)',
  'als (alle )?(der|die|meine)? ?(rest|anderen?|ubrigen)',
  'niz (cala |wszystkie )?(reszta|pozostale|inne)',
  'que (el resto|(todas )?las (demas|otras))',
)

/** "Why was lap 1 so slow?", "slower than the rest?", but not "why slower than lap 2?" */
const asksWhySlow = (said: ReadonlySet<Topic>, text: string) =>
  said.has('why') && slowly.test(text) && (!said.has('compare') || thanRest.test(text))

/** "Is that normal?" */
export const asksIfNormal = (text: string) => normal.test(text)

/**
 * The first way lets any run of words stand between the helper verb and the main verb, as in "did
 * the rear pressure go up". No way names the pressure itself, so the caller has to check that
 * topic separately.
 */
const risen = pattern(
  '(did|does|has|have) [\\w ]*(rise|risen|climb\\w*|go up|gone up|increase\\w*)',
  '(rose|went up|climbed|increased)',
  '(ge|an)stiegen',
  'stieg',
  'hochgegangen',
  'wzros\\w*',
  'urosl\\w*',
  'poszl\\w* w gore',
  'sub(io|ieron|ido)',
  'aument(o|aron|ado)',
)

const wonTime = pattern(
  'gain\\w*',
  'improve\\w*',
  'gew(inn|onn)\\w*',
  'gutgemacht',
  'zysk\\w*',
  'popraw\\w*',
  'gan(e|o|ado)',
  'mejor(e|ado)',
)

/**
 * Names the stretch between two sessions without naming a change. It counts only together with
 * `changed`: "what changed since the last run" needs a match from both patterns.
 */
const betweenSessions = pattern(
  'between (them|those|these|the|both|this|my)',
  'in between',
  'since the (last|previous) (session|run|stint|one)',
  '(from|to|than|against) the (one|session|run|stint) before',
  '(from|to|than|against) the (last|previous) (session|run|stint|one)',
  'dazwischen',
  'zwischen (den|beiden|dies\\w*|der)',
  'seit der (letzten|vorigen) (session|runde|fahrt)',
  '(zur|gegenuber der) (session|fahrt) (davor|vorher)',
  '(zur|gegenuber der) (letzten|vorigen|vorherigen) (session|fahrt)',
  '(po)?miedzy (nimi|tymi|sesjami|ta|jedna)',
  'od (ostatniej|poprzedniej) sesji',
  '(wzgledem|wobec|w porownaniu (z|do)) (ostatniej|poprzedniej|poprzednia|ostatnia) sesj\\w+',
  'entre (las|los|la|ambas|ellas|una|esta|tandas)',
  'desde la (ultima|anterior) (tanda|sesion)',
  '(respecto a|respecto de|frente a) la (tanda |sesion )?(anterior|ultima|de antes)',
)
/** "What did I change on the bike?", but not "what should I change?" */
const wasChanged =
  /\b(did i change|i (have |ve )?changed|have i changed|hab(e)? ich .*(ge|ver)andert|zmienil[ea]m|cambie|he cambiado)\b/
/** "What did I change after this one?" */
const besideThis = pattern(
  '(after|before|since) (this|that)( one| session| run| stint)?$',
  '(nach|vor|seit) (diese[mr]|de[mr])( session| turn| stint)?$',
  '(po|przed|od) (tej|ta|tym)( sesj\\w+| wyjezdzie| wyjazdem)?$',
  '(antes|despues|desde) (de )?est[ae]( tanda| sesion)?$',
)
/**
 * Matches nouns and verbs of change in whatever tense, so it cannot tell a past change from a
 * planned one. That is why it is paired with `betweenSessions`, while `wasChanged` covers
 * questions that are plainly about the past.
 */
const changed = pattern(
  'chang\\w*',
  'adjust\\w*',
  '(ge|ver)andert\\w*',
  'umgebaut',
  'verstellt',
  'zmien\\w*',
  'zmian\\w*',
  'cambi\\w*',
  'toque',
  'tocado',
)

/**
 * Some ways allow one to eight words in the middle: in "how far was my worst off my best", the
 * three words "was my worst" stand between "far" and "off". Words such as "between" and "gap" say
 * nothing about laps, so asksSpread checks the topics as well.
 */
const apart = pattern(
  'between',
  'apart',
  'gap',
  'differ\\w*',
  'spread',
  '(far|long way) (\\w+ ){1,8}(off|from|behind)|(far|how much) off',
  'zwischen',
  'auseinander',
  'unterschied\\w*',
  'abstand',
  'weit (\\w+ ){1,8}(weg|entfernt|hinter)',
  '(po)?miedzy',
  'roznic\\w*',
  'rozni(l\\w*|a|my)?',
  'dziel\\w*',
  'daleko (\\w+ ){0,6}od',
  'entre',
  'diferencia',
  'separa\\w*',
  'lejos|a cuanto',
)

/** "By how much was the worst slower than the best?" */
const byHowMuch = pattern(
  'by how much|how much (slower|quicker|faster|worse|better)',
  'um wie ?viel|wie ?viel (langsamer|schneller|schlechter|besser)',
  'o ile',
  '(por )?cuanto mas|por cuanto',
)

/** "How far apart were my quickest and my slowest lap?" */
export function asksSpread(said: ReadonlySet<Topic>, text: string) {
  // A question that names the last lap or a numbered lap compares that lap, not the two ends of
  // the session, so it is no question about the spread.
  const isOfOther = said.has('lastLap') || said.has('nthLap')
  const isOfBest = said.has('best') || said.has('fast')
  // Losing time does not by itself point to a slow lap. The topic 'lose' counts here only when a
  // word such as "slower" or "long" is in the text too.
  const isOfSlow = said.has('worst') || said.has('slow') || (said.has('lose') && slowly.test(text))
  // Both ends must be named. Words of distance are enough with either kind of slow lap, but "by
  // how much" needs the topic 'worst': with only 'slow' and 'fast' it could compare other things
  // than the two extremes.
  return (
    said.has('lap') &&
    !isOfOther &&
    isOfBest &&
    isOfSlow &&
    isOfLapTimes(said) &&
    (apart.test(text) || (said.has('worst') && byHowMuch.test(text)))
  )
}

/** "Which was my slowest lap, not counting the out lap?" */
export const asksSlowestWithoutPits = (said: ReadonlySet<Topic>, text: string) =>
  (said.has('worst') || said.has('slow')) && !said.has('why') && withoutPitLaps(text)

/** "On the R6 or the Blade", where the names are left out of the text. */
const eitherNamed =
  /(^| )(or|oder|czy|albo|lub|o)( (on|with|the|my|mit|auf|der|die|dem|den|na|z|con|en|la|el|mi))*( (here|there|hier|dort|tu|tutaj|tam|aqui|aca|ahi|alli|schneller|langsamer))*$/
/**
 * These ids also stand in the `of` lists of ridingFigures, so an id renamed there has to be
 * renamed here too.
 */
const ofPace = [
  'track_conditions',
  'track_progress',
  'bikes_compare',
  'tire_compare',
  'setup_best',
  'compare_best',
  'compare_previous',
  'getting_faster',
]

/** "Am I quicker here on the one or on the other?", asked about two motorcycles, tires or setups. */
function ofTwoThings({ category, named, nuances, past }: Scope, text: string) {
  // True when exactly one of the two nuances is present. With both or neither, the question has no
  // clear direction and is left to the later checks.
  const isPace = nuances.has('quicker') !== nuances.has('slower')
  // eitherNamed is tied to the end of the text, hence the trim: a trailing space would keep it
  // from matching. With the names left out, "am i quicker on the or on the" still ends in "or on
  // the" and passes.
  if (category !== 'track' || past || !isPace || !eitherNamed.test(text.trim())) return undefined
  // When several kinds are named, the motorcycle wins over the tire and the tire over the setup.
  // If none is named, the value is falsy and the next line passes that on in place of an answer.
  const thing = named.motorcycle ? 'bike' : named.tire ? 'tires' : named.setup && 'setup'
  return thing && special('quickest_with', quickestWith(thing), ofPace)
}

/** "How many were under 1:45?", but not "how many seconds am I over it?" */
const howMany = pattern(
  'how many (?!seconds?|secs?|tenths|days|weeks|months|sessions|more)',
  'wie ?viele (?!sekunden|zehntel|tage|wochen|sessions|mehr)',
  'ile (ich|z nich|okrazen|kolek|bylo|jest|zeszlo|mialem|mialam|zrobilem|zrobilam|pojechalem)',
  'cuantas (?!decimas|semanas|sesiones|tandas)',
)
/**
 * Holds comparatives, not superlatives: "faster" matches and "fastest" does not. The words alone
 * do not tell what is compared, so each caller also checks for a lap time, an average or a count.
 */
const quickerThan = pattern(
  '(under|below|sub|quicker|faster)',
  '(unter|schneller)',
  '(ponizej|pod|szybciej|szybsz\\w*)',
  '(debajo|abajo|baj\\w+|menos|mas rapid\\w+)',
)
/**
 * Where both sides are tried, this pattern goes before `quickerThan`, so a text with words from
 * both, such as "slower, not faster", is read as slower. Swapping the tests would turn such
 * answers round.
 */
const slowerThan = pattern(
  '(over|above|slower|worse)',
  '(uber|langsamer|schlechter)',
  '(powyzej|ponad|wolniej\\w*|gorzej|gorsz\\w+)',
  '(encima|pasaron|mas lent\\w+|peor\\w*)',
)

/**
 * Only the plural counts. "Which laps" asks for a list, while "which lap" asks for a single one
 * and is left to other checks.
 */
const whichLaps = pattern(
  '(which|what) laps',
  'welche runden',
  'ktore (okrazenia|kolka)',
  '(que|cuales) vueltas',
)

/** "How many laps were under my average?", "and which ones were worse?" */
function asksLapsToAverage({ category, said }: Scope, text: string): Special | undefined {
  const isOfPage = category === 'session' || category === 'event'
  // Once the topic 'count' is present, only `howMany` decides. "Which laps" is tried just for
  // questions without a count, and then the topic 'which' must be there as well.
  const isAsked =
    said.has('lap') &&
    said.has('average') &&
    (said.has('count') ? howMany.test(text) : said.has('which') && whichLaps.test(text))
  if (!isOfPage || !isAsked) return undefined
  // The flag picks the side of the average: true for laps slower than it, false for quicker ones.
  // If the text names neither side, the result is undefined and the caller goes on.
  if (slowerThan.test(text)) return special('laps_to_average', lapsToAverage(true))
  return quickerThan.test(text) ? special('laps_to_average', lapsToAverage(false)) : undefined
}

/** "How warm was the track?", but not "how warm was it at the track?" */
const trackHeat = pattern(
  '(hot|warm|cold|cool) was the (track|circuit|tar)(?! day)|(temp|temps|temperature) (was|of|did) (the )?(tar|blacktop)',
  '(warm|heiss|kalt) war (die|der) (strecke|bahn|piste|rennstrecke|teer)|temperatur (hatte|vom) (der )?(teer|belag)',
  '(cieply|goracy|nagrzany|zimny) byl tor|tor byl (cieply|goracy|nagrzany|zimny)|temperature? miala? (nawierzchnia|tor)',
  'temperatura (tenia|habia en|de) (la |el )?(pista|circuito)|(caliente|fria) estaba la pista|temperatura (tenia el|del) (alquitran|piso)',
)

/** "How many degrees had the asphalt?", whatever else is told of that day */
const asphaltDegrees = pattern(
  '(degrees?|temp\\w*|how (hot|warm|cold)) (\\w+ ){0,5}(asphalt|tarmac|track surface|blacktop)|(asphalt|tarmac|surface) temp\\w*',
  '(grad|temperatur|wie (heiss|warm|kalt)) (\\w+ ){0,5}(asphalt|belag|teer)|(asphalt|belags)temperatur',
  '(stopni|temperatur\\w*|jak (goracy|ciepl\\w+|zimn\\w+)) (\\w+ ){0,5}(asfal[tc]\\w*|nawierzchni\\w*)',
  '(grados|temperatura|como de caliente) (\\w+ ){0,5}(asfalto|alquitran)',
)

/** "Asphalt and air" asks for both temperatures. */
const airBeside = /\b(air|luft|lufttemperatur|powietrz[ea]|aire)\b/

/**
 * Looks at the wording alone. ridesByWords uses the same pattern with further conditions on the
 * page, on time ahead and on comparisons, so a match here does not mean that it gives the asphalt
 * answer.
 */
export const asksAsphalt = (text: string) => asphaltDegrees.test(text)

/** Whether a question counts the laps under a time or those over it. */
export const sideOfTime = (text: string) =>
  slowerThan.test(text) ? 'slower' : quickerThan.test(text) ? 'quicker' : undefined

const forFirstTime = pattern(
  '(first|finally|1st)',
  '(zum )?(ersten?|1) ?mal|erstmals|endlich',
  'pierwszy raz|po raz pierwszy|w koncu|wreszcie',
  '(la )?primera vez|por fin',
)

/** "When was I first under 1:45 here?" */
const asksFirstUnder = ({ laps, said, coming }: Scope, text: string) =>
  laps.timeMs !== undefined &&
  said.has('when') &&
  !coming &&
  forFirstTime.test(text) &&
  quickerThan.test(text)

function asksLapsCounted({ laps, said }: Scope, text: string): Special | undefined {
  // The time is compared with undefined, not tested for being truthy, so a time of 0 would still
  // count as given. `howMany` needs a further word after "how many" and refuses units: "how many
  // laps under 1:45" passes, "how many seconds" does not.
  if (laps.timeMs === undefined || !said.has('count') || !howMany.test(text)) return undefined
  // As with the average, true stands for the slower side. "How many laps over 1:45" gets
  // countedLaps(true), and "how many under 1:45" goes on to the next line and gets
  // countedLaps(false).
  if (slowerThan.test(text)) return special('laps_counted', countedLaps(true))
  return quickerThan.test(text) ? special('laps_counted', countedLaps(false)) : undefined
}

/** "How many laps within a second of my best?" */
function asksLapsNearBest({ laps, said }: Scope, text: string): Special | undefined {
  const isOfBest = said.has('best') || said.has('record') || said.has('fast')
  // A lap time in the question rules this out, because "under 1:45" is measured against that time
  // and not against the rider's best. This keeps the check apart from asksLapsCounted, which needs
  // such a time.
  const isAsked = isOfBest && laps.timeMs === undefined && said.has('count') && howMany.test(text)
  const gapMs = isAsked ? gapIn(text) : undefined
  // No gap and a gap of 0 are treated alike: both yield undefined, so lapsNearBest is called only
  // with a gap other than zero.
  return gapMs ? special('laps_near_best', lapsNearBest(gapMs)) : undefined
}

/** "How much did I find from the first to the best day?" */
const firstToBest = pattern(
  'from (the |my )?(very )?(first|worst) (\\w+ )?(un)?to (the |my )?(best|quickest|fastest)( \\w+)?',
  'vom ersten (\\w+ )?(bis )?(zum|zu meinem) (besten|schnellsten)',
  'od pierwszego (\\w+ )?do (najlepszego|najszybszego)',
  '(de|desde|del) (el |mi )?primer (\\w+ )?(a|al|hasta) (el |mi )?(mejor|mas rapido)',
)

/** "How many seconds did I find from the start of the season to its end?" */
const throughSeason = pattern(
  'from (the )?(start|beginning)( of)?( \\w+){0,3} (to|until|till) (the )?(very )?(end|now|today|finish)',
  'vo[nm] (saison)?(anfang|beginn|start)s?( \\w+){0,3} bis (zum |zur )?(saison)?(ende|schluss|jetzt|heute)',
  'od (poczatku|startu)( \\w+){0,2} do (konca|teraz|dzis\\w*)',
  '(de|desde) (el )?(principio|principios|comienzo|inicio)s?( \\w+){0,3} (hasta|al?) (el )?(final|fin|ahora|hoy)',
)
/**
 * Needs the season, a word of progress and a span such as "from the start of the season to the
 * end". 'end' is handed to isOfLapTimes because the span itself tends to name the end.
 */
const asksGainOfSeason = ({ said, nuances }: Scope, text: string) =>
  said.has('season') &&
  (said.has('progress') || nuances.has('quicker')) &&
  throughSeason.test(text) &&
  isOfLapTimes(said, ['end'])

/** "In which outing did I fly most?" means the quickest one, and neither a crash nor an aeroplane. */
const flew = pattern(
  '(flew|flying|fly)(?! (off|over|out|to|home))',
  '(am meisten|am schnellsten|richtig|regelrecht|nur so) geflogen',
  '(fruwal|lecial)[ea]m',
  'vol(e|aba|ando)',
)
/**
 * Cancels a match of `flew`. That pattern refuses "flew over" and "flew off" by itself, but "flew
 * into the gravel" gets past it and is stopped only by these words.
 */
const ofCrash = pattern(
  'gravel|handlebars?',
  'kies\\w*|lenker',
  'zwir\\w*|kierownic\\w*',
  'grava|aires?',
)
/**
 * The last Spanish way lets the noun come before "cual". Naming an outing is not enough for an
 * answer: the pattern is used only once `isFlying` holds.
 */
const whichOuting = pattern(
  '(which|what) (session|run|outing|stint)',
  'welche[rmn]? (session|ausfahrt|turn|stint)',
  '(ktor|jak)\\w+ (sesj|wyjazd|wyjezdzi|przejazd|przejezdzi)\\w*',
  '(que|cual) (tanda|salida|sesion)|(salidas|tandas|sesiones) .*\\bcual',
)

/** "How many hours has it been on track?" asks for no number of tracks. */
const hoursOnTrack = pattern(
  'hours (\\w+ ){0,4}(on|at) (the )?(track|circuit)|track hours',
  '(stunden|std) (\\w+ ){0,4}auf (der|da) (strecke|piste|rennstrecke)|streckenstunden',
  'godzin (\\w+ ){0,4}(na|po) torze',
  'horas (\\w+ )?(de|en) (la |el )?(pista|circuito)',
)
/**
 * Calls `ridden` with a changed copy of the scope. Emptying `said` keeps the word "track" in
 * "hours on track" from steering the answer, and 'inMinutes' asks for riding time. Both sets are
 * new, so the caller's scope stays as it was.
 */
const hoursRidden: FigureAnswering = (records, formatter, scope) =>
  ridden(records, formatter, {
    ...scope,
    said: new Set(),
    nuances: new Set([...scope.nuances, 'inMinutes' as const]),
  })

/**
 * The rider said "fly" and not "quickest", so the missing topics are added before bestLap reads
 * them. They go into a new set, which leaves the scope shared with other checks untouched.
 */
const quickestOuting: FigureAnswering = (records, formatter, scope) =>
  bestLap(records, formatter, {
    ...scope,
    said: new Set([...scope.said, 'session' as const, 'which' as const, 'best' as const]),
  })

/** "What do I lap it in?", which asks neither for the length of a lap nor for lost time */
const lappedIn = pattern(
  'what (time )?(do|can) i lap (\\w+ ){0,3}in|what (lap )?times? do i (do|run|ride|lap)',
  'in welcher zeit (fahre?|umrunde) ich|was fahre? ich (\\w+ ){0,2}(fur )?(eine )?(rundenzeit|zeit)(en)?',
  '(w ile|ile) (\\w+ ){0,2}(robie|krece|jade) (\\w+ ){0,2}(kolk\\w*|okrazeni\\w*)',
  'en cuanto (\\w+ )?(doy|hago|ruedo|giro|saco) (\\w+ ){0,2}vuelta|en cuanto (ruedo|giro)',
)

/** What a question about riding asks, given as the rider typed it in `text`. */
export function ridesByWords(scope: Scope, text: string): Special | undefined {
  // The checks run from top to bottom and the first that fits gives the answer, so their order is
  // part of the meaning: a narrow question has to stand above a broader one that would also match
  // it. If none fits, the result is undefined.
  const { category, said, nuances, times, laps } = scope
  const isOfPage = category === 'session' || category === 'event'
  // Worked out once for the two flying checks further down, which differ in what else they need:
  // one wants an outing, the other a lap on the page of a session or event.
  const isFlying = flew.test(text) && !ofCrash.test(text)
  if (category === 'motorcycle' && hoursOnTrack.test(text))
    return special('hours_ridden', hoursRidden)
  // A question that would pass this check and the next one gets the answer about both kinds of
  // days, because this one is asked first.
  if (asksDryOrWet(scope, text)) return special('dry_and_wet', dryAndWetDays)
  if (asksAnyRain(scope, text)) return special('wet_days', wetDays)
  if (asksBestOfHalves(scope)) return special('halves_best', bestOfHalves)
  if (asksBestUntilThen(scope, text)) return special('best_then', bestUntilThen)
  if (asksStrongest(scope, text)) return special('corners_best', strongestCorners)
  // The wording alone decides here, whatever the page or the topics. A broader pattern in
  // `lappedIn` would therefore take questions away from all the checks below.
  if (lappedIn.test(text)) return special('best_lap', bestLap)
  // Shares its id and its answer with the 'target' figure in ridingFigures, so a change to
  // toTarget affects both ways of asking.
  if (asksFirstUnder(scope, text)) return special('target_gap', toTarget)
  if (asksPraisedLap(text)) return special('best_lap', bestLap)
  if (asksSameHour(scope, text)) return special('same_hour', thanAtSameHour)
  if (asksBusiestWeekend(scope, text)) return special('weekend_busiest', busiestWeekend)
  const ofTwo = ofTwoThings(scope, text)
  if (ofTwo) return ofTwo
  // Two ways to ask for a gain: from the first or worst to the best, or through a whole season.
  // The first still has to be about lap times, and asksGainOfSeason makes that check itself.
  const isOfGain = (firstToBest.test(text) && isOfLapTimes(said)) || asksGainOfSeason(scope, text)
  // Gains over days or a season span more than one session or event, so those two pages are left
  // out. Elsewhere the question gets the same answer as the 'getting_faster' figure.
  if (!isOfPage && isOfGain) return special('getting_faster', gained)
  // Holds on any page, as the question names the outing. The next check, for a lap, is limited to
  // the pages of a session or event.
  if (isFlying && whichOuting.test(text)) return special('best_lap', quickestOuting)
  if (isOfPage && isFlying && nuances.has('whichLap')) return special('best_lap', bestLap)
  if (asksPaceOfVisit(scope, text)) return special('visit_lap', lapOfVisit)
  // busiestTrack reads the text only after the scope has passed asksTrackByRiding, and it may
  // still find nothing. In that case the later checks go on.
  const busiest = asksTrackByRiding(scope) ? busiestTrack(text) : undefined
  if (busiest) return special('track_busiest', busiest)
  const compared = comparedWith(scope, text)
  if (compared) return compared
  // A coming event puts the question in the future except on the page of a session, where `coming`
  // is ignored. There only the nuance 'ahead' can do so.
  const isAhead = nuances.has('ahead') || (!!scope.coming && category !== 'session')
  // Has to stand above the check for the track temperature alone. "How many degrees had the
  // asphalt and the air" could match there as well and would get only one of the two temperatures.
  if (said.has('asphalt') && airBeside.test(text) && !isAhead)
    return special('asphalt', asphaltAndAir, ['session_weather', 'event_weather', 'pressure'])
  // Degrees of the asphalt are taken this way only on the page of a session. The wider `trackHeat`
  // works on every page as long as nothing is coming, and the bar on comparisons does not apply to
  // it.
  const isOfThen = category === 'session' && !isAhead && asphaltDegrees.test(text)
  if ((trackHeat.test(text) && !scope.coming) || (isOfThen && !said.has('compare')))
    return special('asphalt', surroundings('trackTemperature'))
  // Each helper returns undefined when it does not fit, so ?? moves on to the next. A question
  // with a lap time and an average is first tried against the lap time.
  const counted =
    asksLapsCounted(scope, text) ?? asksLapsToAverage(scope, text) ?? asksLapsNearBest(scope, text)
  if (counted) return counted
  // "Did it rise?" and "is that normal?" lead to the same answer. On the next line, oil pressure
  // is kept out, and so is any text with a digit: "is 2.3 normal" asks about a given value, not
  // about the rise.
  const isOfRise = risen.test(text) || asksIfNormal(text)
  if (isOfPage && said.has('pressure') && !said.has('oil') && isOfRise && !/\d/.test(text))
    return special('pressure_rise', pressureRise)
  if (isOfPage && said.has('sector') && wonTime.test(text) && !asksHowTo(text))
    return special('sector_gains', sectorGains)
  // Questions about parts or oil are kept out of the comparison of changes between sessions below,
  // even when their wording fits.
  const isOfParts = partKindsOf(scope).length > 0 || said.has('oil')
  const isOfChange =
    (changed.test(text) && betweenSessions.test(text)) ||
    (wasChanged.test(text) &&
      (said.has('bike') || said.has('adjust') || besideThis.test(text)) &&
      !said.has('when'))
  if (category === 'session' && isOfChange && !isOfParts)
    return special('changed_between', changedBetween(text))
  if (category === 'session' && asksLapsToPace(text) && !asksHowTo(text))
    return special('laps_to_pace', lapsToPace)
  // Asked before placeOfLap, so that wording for the next slowest lap is settled here and not read
  // as a rank.
  if (isOfPage && asksNextSlowest(text)) return special('lap_slowest_counted', nextSlowestLap)
  // With an average in the question, no rank is read at all. Otherwise the third quickest has
  // place 3 and is answered below, as is the second slowest, because its end is 'slowest'. The
  // quickest and the second quickest fall through.
  const ranked = said.has('average') ? undefined : placeOfLap(text)
  // the second best is told with the best
  if (ranked && (ranked.place > 2 || ranked.end === 'slowest'))
    return special('lap_ranked', nthLap(ranked))
  const ofLongest = category === 'training' ? undefined : longestSessionAsked(said, text)
  if (ofLongest) return special('session_longest', ofLongest)
  // The worst lap counts as one lap here even without a number, so "why was my worst lap so slow"
  // can get a reason. `isOneLap` further down leaves it out.
  const isOfOneLap =
    laps.number !== undefined || said.has('lastLap') || (said.has('lap') && said.has('worst'))
  if (category === 'session' && isOfOneLap && asksWhySlow(said, text))
    return special('lap_reason', reasonOfLap)
  if (asksUntilNow(text) && isOfLapTimes(said)) return special('since_first_ride', sinceFirstRide)
  if (asksMostEven(scope, text)) return special('most_even', mostEven)
  // Needs both the average and wording that leaves pit laps out. A plain question for the average
  // passes on.
  if (isOfPage && said.has('average') && withoutPitLaps(text))
    return special('lap_average', averageWithoutPits(text))
  // Comes before the check for the slowest lap. "How far apart were my best and my worst lap
  // without the out lap" fits both, and the other order would answer only half of it.
  if (category === 'session' && asksSpread(said, text))
    return special('lap_spread', leavesOutPits(text) ? cleanLapSpread : lapSpread)
  if (category === 'session' && asksSlowestWithoutPits(said, text))
    return special('lap_slowest_counted', slowestWithoutPits(text))
  // Narrower than `isOfOneLap`: only the last lap or a numbered lap. Such a question compares that
  // lap with the average, so it must not get the best lap as its answer.
  const isOneLap = said.has('lastLap') || laps.number !== undefined
  if (
    isOfPage &&
    nuances.has('thanAverage') &&
    nuances.has('quicker') &&
    !times.length &&
    !isOneLap
  )
    return special('best_lap', bestLap)
  // The last resort, reached only when no check above has matched. The training page is left out,
  // and any other question that does not ask how today goes ends in undefined.
  return category !== 'training' && asksHowTodayGoes(text)
    ? special('riding_today', ridingToday)
    : undefined
}

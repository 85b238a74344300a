/** Questions whose words tell more than their kind, on whatever page they are asked. */

import { anyOf } from './askingHow'
import {
  bikeLastRidden,
  oilLeft,
  payment,
  plansOfMakers,
  riddenOnOil,
  trainingOfOthers,
  workOnIt,
  toDoBeforeNext,
} from '../answers/answersByWords'
import {
  crashOrNote,
  asksCrashOrNote,
  asksWhereNoted,
  cornersInGear,
  cornersNoted,
} from '../answers/cornersNoted'
import { gearAsked } from './cornerQuestions'
import { partKindsOf } from '../answers/partAnswers'
import type { FigureAnswering } from '../answers/figureAnswers'
import { neverRidden } from '../answers/neverRidden'
import { tracksRidden } from '../answers/amountAnswers'
import { inStock } from '../answers/stockAnswers'
import { asksSupplier } from '../answers/suppliers'
import { tireTexts } from '../answers/tireTexts'
import {
  nextSession,
  nextTurn,
  sleepsLeft,
  turnLength,
  turnsLeft,
} from '../answers/calendarAnswers'
import { furthestFromGoal } from '../answers/goalAnswers'
import {
  asksLongest,
  asksNewest,
  asksShortest,
  newestTires,
  longestTires,
  shortestTires,
} from '../answers/longestTires'
import { pressuresInAir } from '../answers/pressuresInAir'
import { airNamed } from './airNamed'
import { gained, rankedTracks } from '../answers/comparisonAnswers'
import { asksLapOfSlide, crashes, lapOfSlide, tellsOfCrash } from '../answers/crashAnswers'
import { otherRider } from '../answers/lapTargets'
import {
  asksOtherTeam,
  asksPlaceAtFinish,
  asksPlaceThen,
  asksPoints,
  asksRaceGap,
  paceOfOthers,
  placeDuringRace,
  raceGap,
  racePoints,
} from '../answers/raceGaps'
import { asksGapToAverage, gapToAverage } from '../answers/gapToAverage'
import { asksOwnAim, ownAim } from '../answers/ownAims'
import { raceResult, startPlace } from '../answers/resultAnswers'
import { leastImproved } from '../answers/progressAnswers'
import { spending, spendingSoFar } from '../answers/spendingAnswers'
import { asksIfManyCome, asksWhoComes, ridersComing, teamComing } from '../answers/teamComing'
import { namesRace } from './raceFacets'
import { asksQuickestOfTeam, asksTimesOfTeam, quickestOfTeam } from '../answers/teamRanking'
import { asksTiresOn, fittedTires } from '../answers/ownedTires'
import {
  asksBesideRecords,
  asksIfPunctual,
  asksOpeningHours,
  besideRecords,
} from '../answers/besideRecords'
import { amenities } from '../answers/eventDetails'
import {
  asksOfSomebody,
  asksOfStranger,
  asksStranger,
  detailsOfStranger,
  strangers,
} from '../answers/strangers'
import { asksMarketPrice, asksWhatItBrings, marketPrice } from '../answers/marketPrices'
import { asksTimeNow, timeNow } from '../answers/timeNow'
import { asksTreadDepth, treadDepth } from '../answers/tireNotRecorded'
import { asksWornMost } from '../answers/tireTracks'
import { tiresBought } from '../answers/tiresBought'
import { tiresOfTime } from '../answers/tiresOfTime'
import { whereSlower } from '../answers/whereSlower'
import { costsByWords } from './costsByWords'
import { asksCostSoFar } from './costsOfRiding'
import { pricesByWords } from './pricesByWords'
import { ofFitted } from './fittedOnBike'
import { ridesByWords } from './ridesByWords'
import { ridingByWords } from './ridingByWords'
import { tracksByWords } from './tracksByWords'
import { mostOrBest } from './ridingVariants'
import { ofCourse } from './dayCourse'
import { countsSpans } from './pageDay'
import type { Scope } from './scope'
import { type Special, special } from './special'
import { ofTirePage } from './tirePage'
import { partsOf, type Topic } from './topics'
import { isOfLapTimes, namesOnly } from './namesOnly'
import { ofSetup, ofSessionPage } from './setupPage'
import { ofPageCosts } from './pageCosts'
import { eventByWords } from './eventByWords'
import { asksLeftToPay, ofEventPage } from './eventPage'
import { trainingByWords } from './trainingByWords'
import { ofTrainingPage } from './trainingPage'
import { asksBeforeNext, asksWorkOn } from './toDo'

const ofPrice: Topic[] = ['count', 'howMuch', 'which', 'priced', 'fee', 'spent']

/** "What does the average guy lap here?" and "what is a good time for a beginner?" */
const anybody = anyOf([
  '(average|typical|normal|most|other) (\\w+ )?(guy|bloke|lad|dude|rider|person|people|racer)s?',
  '(durchschnitt|normal|typisch|meist|ander)\\w* ?(fahrer|typ|leute)\\w*',
  '(przecietn|typow|zwykl|sredni|inn|wiekszosc)\\w* (zawodni|kierowc|gosc|motocyklist|ludzi|osob)\\w*',
  '(piloto|tio|persona|gente) (medi[oa]|normal|tipic[oa]|promedio)',
  'mayoria de (la gente|(los )?pilotos)',
  '(for|fur|dla|para) (an? |einen? |un )?(beginner|novice|rookie|anfanger|poczatkujac|principiante|novato)\\w*',
  '(normal|typical|average|good|decent) (lap )?time for an? (at|in|here|there|around)',
])

const ofPace: Topic[] = ['lap', 'time', 'fast', 'speed', 'average', 'slow']

/** "How long till that track day in Brno?" */
const untilThen =
  /\b(ile (jeszcze|zostalo)( \w+)? do|how (long|many days|much longer) (is it |left )?(till|until|to)|wie lange( ist es)?( noch)? bis|cuanto (falta|(qu|k)eda) (pa(ra)?|hasta))\b/

/** "How long is it still?" on the page of an event that is ahead */
const howLongStill =
  /^(and |und |a |i |y )?(how (long|many days) (is it )?(still )?(to go|left)|wi[ea] ?lang(e)? (is|ist|isch|dauerts?|geht)s?( es| des| das)? ?(no|noch|nu|nua)( bis)? (hi|hin|dahi|dahin|dorthin)|(to )?ile (jeszcze|zostalo)( dni| czasu)?|cuanto (falta|queda)( todavia| aun)?)$/

/** "How many more sleeps?", but not "how many nights did I camp?" */
const countsSleeps = anyOf([
  'how many (more )?sleeps|how many (more nights|nights (left|to go|till|until|before))',
  '(wie oft|wie ?viele? ?(mal|nachte)?) (muss ich )?noch (\\w+ )?schlafen|noch wie oft schlafen|wie ?viele nachte (sind es )?noch',
  'ile (jeszcze |razy )*(spania|spac)(?! w )|ile (jeszcze|zostalo) (\\w+ )?nocy(?! w )|ile nocy (mi |nam )?(jeszcze|zostalo|do)',
  'cuantas (noches?|veces) (mas )?(faltan|quedan|(hay|tengo) que dormir)',
])

const ofDaysLeft: Topic[] = ['left', 'below', 'next', 'count', 'howMuch', 'long', 'day']

/** "How much time did I take off this season?" */
const takenOff = /\b(take|took|taken|knock\w*|shav\w*) (\w+ )?off\b/

/** Polish has many forms for the rear one. */
const rearOnes = /\btyln(ych|ymi)\b/

/** "How much is left on the oil?", but not "how much oil do I have left?", which is about the shelf. */
const isLeft =
  /\b(left|remaining|noch|jeszcze|zostal[oa]?|(le|les) (qu|q|k)e?da\w*|(qu|q|k)e?da\w* (al|el|del) aceite)\b/

const ofShelf =
  /\b(do i have|have i|i got|hab\w* ich|mam|mi|me|tengo|in (it|the (bike|engine))|drin|im motor|w silniku|en el motor)\b/

/** "How many km on this oil already?", but not "how many more?" */
const onThisOil =
  /\b((on|with) (this|that|the|my)( same| current)? oil|na (tym|obecnym)( samym)? oleju|(mit|auf) (diesem|dem) (ol|oel)|con (este|el)( mismo)? aceite)\b/

const ahead = /\b(can|could|may|will|should|kann|darf|soll|moge|mozna|puedo|podre|debo)\b/

const ofOil = ['oil_due', 'oil_last', 'oil_kind', 'since_work']

/** "How many km already?", but not "how many more?" or "how many can I do?" */
export const isSoFar = (text: string) => !stillToCome.test(text) && !ahead.test(text)

function ofOilLeft({ said, related }: Scope, text: string): Special | undefined {
  const isAmount = said.has('howMuch') || said.has('count')
  if (said.has('oil') && isAmount && related.motorcycle && onThisOil.test(text) && isSoFar(text))
    return special('oil_ridden', riddenOnOil, ofOil)
  return said.has('oil') &&
    isAmount &&
    related.motorcycle &&
    isLeft.test(text) &&
    !ofShelf.test(text)
    ? special('oil_left', oilLeft, ofOil)
    : undefined
}

const ofStart = ['next_turn', 'event_details', 'event_next', 'session_time']

const ofTurns: Topic[] = ['session', 'ride', 'rode', 'left', 'clock', 'raceRun', 'team', 'next']

const stillToCome =
  /\b(more|another|others|left|remaining|to go|noch|ubrig|weitere|jeszcze|zostal[aoy]?|(qu|q|k)edan?|faltan?|mas)\b/

const afterThat = /\b(after|afterwards|danach|nachher|dann|potem|pozniej|despues|luego)\b/

/** "How many turns have I left today?", but not "how many turns are left-handers?" */
const countsTurns =
  /\bhow many (more )?(turns|goes|outings|stints|runs) (have|do|ve) i\b|\bile (mam )?(jeszcze )?(mam )?wyjazdow\b|\bwie ?viele (\w+ )?(ausfahrten|stints)\b|\bcuant[ao]s (salidas|relevos)\b/

/** "How long is my next stint?" */
const lengthOfTurn =
  /\bhow long (is|will|does|s) (my|the) (next )?(stint|turn)\b|\bwie ?lange? (dauert|geht|ist) (mein|der|die) ?\w* (nachste[rn]? )?(stint|ausfahrt)\b|\b(ile|jak dlugo) (po)?trwa (moj|moja) (nastepn[ya] )?(wyjazd|zmiana|stint)\b|\bcuanto (dura|durara) mi (proxim[oa] )?(relevo|stint|salida)\b/

/** "How many more have I got after that one?", after a question about the next turn. */
function ofTurnsLeft(
  { said, coming }: Pick<Scope, 'said' | 'coming'>,
  text: string,
): Special | undefined {
  const isOfToday = !coming || said.has('today')
  const isOfTurns = said.has('count') && !countsSpans(text) && namesOnly(said, ofTurns)
  // "how long until then?" counts days
  return isOfToday &&
    stillToCome.test(text) &&
    !untilThen.test(text) &&
    (isOfTurns || (said.has('today') && countsTurns.test(text)))
    ? special('turns_left', turnsLeft(afterThat.test(text)), ['next_turn', 'event_next'])
    : undefined
}

/** "Have I ever ridden it?", but not "I'll never ride it again". Polish and Spanish need no other order of words. */
const asksEver = new RegExp(
  [
    '^((and|und|also|so) )?(did|have|has|was) (i|we|it|she|this|that|the)\\b.*\\b(ever|never)',
    '^((and|und|also|so) )?(bin|hab|habe|hatte|haben|sind|war|wurde|ist) (ich|wir|die|sie|das|der)\\b.*\\b(jemals|je|nie|schon ?mal|schon einmal)',
    '^((a|i) )?czy\\b.*\\b(kiedykolwiek|kiedys|nigdy|juz)',
    '\\b(kiedykolwiek|alguna vez)',
  ]
    .map((way) => `${way}\\b`)
    .join('|'),
)

const ofBikeRides: Topic[] = ['bike', 'rode', 'ride', 'use', 'track', 'here', 'rate'] // a German "je" is also "each"

/** "Has it actually been out this year?" */
const atAll = /\b(actually|at all|uberhaupt|w ogole)\b|^(y )?(la )?(he|ha) (salido|sacado)\b/

const wasOut = /\b(been|taken) out\b|\bdraussen\b|\b(salido|sacado)\b/

/** "Did I ever take the Fireblade to Poland?", of a motorcycle without any ride. */
const asksIfRidden = (scope: Scope, text: string) =>
  (scope.category === 'motorcycle' || !!scope.named.motorcycle) &&
  (asksEver.test(text) || atAll.test(text)) &&
  !scope.said.has('best') &&
  (wasOut.test(text) ||
    (['rode', 'ride', 'use'] as const).some((topic) => scope.said.has(topic))) &&
  !(['which', 'count', 'when', 'howMuch'] as const).some((topic) => scope.said.has(topic)) &&
  namesOnly(scope.said, ofBikeRides) &&
  !scope.withRecordings().whenever.length

const ownTarget = /\b(own (targets?|aims?)|propios? objetivos?)\b/
/** "On which track am I weakest?", "where should I push harder?" */
const weakest = anyOf([
  '(weakest|feeblest|worst)|furthest off|(struggl\\w*|suck) (the )?most|push (harder|more)',
  '(am )?schwachste[nrms]?|am schlechtesten|(mehr|noch) (gas geben|zulegen|angasen)',
  'najslabsz\\w*|najslabiej|najgorzej|najgorsz\\w*|(przycisnac|docisnac)',
  'mas (floj[oa]|debil)|peor|apretar( mas)?',
])
/** "Which track suits me least?" */
const suitsLeast = anyOf([
  '(suits?|suiting|fits) me (the )?least|(doesn t|does not|dont|don t) (\\w+ )?(suit|fit)|(like|enjoy) (the )?least|least fav\\w+',
  '(liegt|taugt|passt) (mir|ma) (\\w+ )?(wenigsten|nicht|ned|net)|am wenigsten (\\w+ )?(liegt|taugt|passt)',
  '(najmniej|nie) (mi )?(lezy|pasuje|odpowiada)|(lezy|pasuje|odpowiada) (mi )?najmniej',
  'menos (se )?me (va|da|gusta)|me (va|da|gusta) menos',
])
/** "Which track do I like most?" asks for no number of visits. */
const suitsMost = anyOf([
  '(suits?|suiting|fits) me (the )?(best|most)|(like|enjoy) (the )?(best|most)',
  '(liegt|taugt|passt) (mir|ma) am meisten|am meisten (liegt|taugt|passt)',
  '(najbardziej|najlepiej) (mi )?(lezy|pasuje|odpowiada)|(lezy|pasuje|odpowiada) (mi )?(najbardziej|najlepiej)',
  'mas (se )?me (va|da|gusta)|me (va|da|gusta) mas',
])
const furthest = /\b(furthest|farthest|am weitesten|najdalej|mas lejos)\b/

/** "On which track am I weakest?", but not "which track had the worst weather?" */
const asksWeakestTrack = ({ said, past }: Scope, text: string) =>
  said.has('track') &&
  !past &&
  !said.has('lap') &&
  !partsOf([...said]).some((part) => part === 'weather' || part === 'heat') &&
  ((isOfLapTimes(said) && weakest.test(text)) || suitsLeast.test(text))

/** "At which track am I slowest compared to my own target?" */
const asksOwnTarget = ({ said, nuances }: Scope, text: string) =>
  (said.has('track') || said.has('where')) &&
  (nuances.has('ownGoal') || ownTarget.test(text)) &&
  (said.has('slow') || said.has('worst') || nuances.has('slower') || furthest.test(text))

/** Where a rider is weak, his own targets tell, as no two tracks have like lap times. */
const asksMissedGoal = (scope: Scope, text: string) =>
  scope.category === 'progress' &&
  !scope.places.length &&
  (asksOwnTarget(scope, text) || asksWeakestTrack(scope, text))

/** "Where am I going backwards?" */
const goingBackwards = anyOf([
  '(going|gone|went|moving|moved|slipping|slipped) backwards?',
  '(gotten|got|getting|become) (slower|worse)',
  'ruckschritte?|zuruckgefallen|(langsamer|schlechter) (ge)?w[eo]rden?',
  'cofam|cofnal[ea]m|pogorszyl[ea]m|(idzie|poszlo|szlo) (mi )?gorzej',
  '(voy|ido|fui) (para|hacia) atras|empeor\\w+',
])

const asksLosses = ({ category, places, said }: Scope, text: string) =>
  category === 'progress' &&
  !places.length &&
  (said.has('where') || (said.has('which') && said.has('track'))) &&
  isOfLapTimes(said) &&
  goingBackwards.test(text)

/** "Where do I make the least progress?" */
const leastProgress = anyOf([
  '(least|smallest|slowest|lowest) (\\w+ )?(progress|improvement|gains?)|(improv\\w+|progress\\w*|gain\\w*) (the )?(least|slowest)',
  '(kleinste|geringste|wenigste|langsamste)[nrms]? (\\w+ )?(fortschritte?n?|verbesserung)|am (wenigsten|langsamsten) (\\w+ )?(verbesser\\w*|fortschritte?|besser|schneller)',
  '(najmniejsz|najwolniejsz|najslabsz)\\w+ (\\w+ )?(postep\\w*|popraw\\w*)|najmniej (\\w+ )?(popraw\\w*|postep\\w*)|najwolniej (\\w+ )?(popraw\\w*|postep\\w*)',
  '(menos|menor|mas lento) (\\w+ )?(progres\\w*|avance|mejora\\w*)|(progres\\w+|avanz\\w+|mejor\\w+) (menos|mas lento|mas despacio)',
])

/** "Which place on the grid did I start from?" */
const startedFrom = anyOf([
  '(where|what (place|position|row|spot)|which (place|position|row|spot)) (did|had|have) i (start(ed)?|begin|line up)( from| in| on)?$',
  '(von wo|von welche[mr] (platz|position|startplatz|reihe)|aus welcher (reihe|position)) (bin|war|hatte|habe) ich (\\w+ )?(gestartet|losgefahren|losgegangen)',
  'z (ktorego|jakiego|ktorej|jakiej) (miejsca|pola|pozycji|linii|rzedu) (\\w+ )?(start\\w+|rusz\\w+)',
  '(de|desde) (donde|(que|cual) (lugar|puesto|posicion|sitio|fila)) (\\w+ )?(larg\\w+|sali\\w*|arran\\w+|parti\\w*)',
  'de cuant[oa]s? (\\w+ )?(larg\\w+|sali\\w*|arran\\w+|parti\\w*) (en|de|desde) (la )?(grilla|parrilla)',
])

/** "When must I be ready for my first turn?", of a day after today, but not "when does the sun come out?" */
const readyForTurn = anyOf([
  '(when|what time) (\\w+ ){0,4}(i|we) (\\w+ ){0,5}(out(?! of)|ready|on track|on the bike)',
  '(wann|um wie ?viel uhr) (\\w+ ){0,4}(ich|i|wir|gruppe) (\\w+ ){0,5}(raus|dran|fertig|bereit|startklar)',
  'o ktorej (\\w+ ){0,4}((mam|musze|bede|powin\\w+) (\\w+ ){0,4}gotow\\w+|wyjazd\\w*|wyjezdzam)',
  '(a que hora|cuando) (\\w+ ){0,4}(salgo|entro|(tengo|debo|puedo|estoy|voy|toca) (\\w+ ){0,4}(list[oa]|preparad[oa]|salir|pista))',
])

/** "When must I set my alarm?" depends on the first turn. */
const wakingUp = anyOf([
  '(when|what time|how early) (\\w+ ){0,6}(alarm|wake up|get up)',
  '(wann|um wie ?viel uhr|wie fruh) (\\w+ ){0,6}(wecker|aufstehen)',
  '(na ktora|o ktorej|kiedy) (\\w+ ){0,6}(budzik\\w*|wstac)',
  '(que hora|cuando) (\\w+ ){0,6}(despertador|alarma|levantarme)',
])

/** "Have I ever changed the crash protectors?" */
const ofGarage = (said: ReadonlySet<Topic>) =>
  (['service', 'part', 'change', 'replace', 'stock'] as const).some((topic) => said.has(topic))

const didRide = anyOf([
  '^(did|have) i',
  '^(bin|hab|habe) ich',
  '^(czy )?(ja )?(jezdzil|jechal|jezdzi)[ea]?m',
  '^(la |lo )?(he (usado|rodado|montado|sacado)|use|monte|rode)',
])

const riddenOrNot: FigureAnswering = async (records, formatter, scope) => {
  const told = await neverRidden(records, formatter, scope)
  return scope.withRecordings().sessions.length
    ? { ...told, head: `${formatter.say(tireTexts.yes)} ${told.head}` }
    : told
}

/** "On which tracks have I ridden it?", "when do I ride it next?", "did I ride it this year?" */
function ofRidesOnBike({ category, said, past }: Scope, text: string): Special | undefined {
  const isOfRiding = said.has('rode') || said.has('ride')
  if (category !== 'motorcycle' || !isOfRiding || said.has('most')) return undefined
  const isNext = said.has('next') || said.has('nextOne')
  if (isNext && said.has('when') && namesOnly(said, [...ofBikeRides, 'next', 'nextOne']))
    return special('event_next', nextSession)
  if (!namesOnly(said, ofBikeRides)) return undefined
  if (said.has('track') && said.has('which')) return special('tracks_ridden', tracksRidden)
  const isOpen = (['which', 'count', 'when', 'howMuch', 'where'] as const).some((one) =>
    said.has(one),
  )
  return past && !isOpen && didRide.test(text) ? special('ridden', riddenOrNot) : undefined
}

const ofMonths: Topic[] = ['whichMonth', 'month', 'best', 'worst', 'use']

/** The same on every page. */
function ofAnyPage(scope: Scope, text: string): Special | undefined {
  const { category, said, places, nuances, coming } = scope
  // "my best month"
  if (category === 'progress' && nuances.has('monthByPace') && namesOnly(said, ofMonths))
    return special('month_best', mostOrBest)
  const ofRiding = ridingByWords(scope, text)
  if (ofRiding) return ofRiding
  if (asksOwnAim(text) && !said.has('weekend')) return special('own_aim', ownAim)
  if (asksTimeNow(text, places.length > 0)) return special('time_now', timeNow)
  if (asksWhoComes(scope, text)) return special('team_coming', teamComing)
  if (asksIfManyCome(scope, text)) return special('riders_coming', ridersComing)
  if (asksOtherTeam(text)) return special('other_teams', paceOfOthers)
  if (asksQuickestOfTeam(scope, text) || asksTimesOfTeam(scope, text))
    return special('team_ranking', quickestOfTeam)
  // "have I ever binned this thing?"
  const isOfCrash = said.has('crash') || tellsOfCrash(text)
  if (category === 'motorcycle' && isOfCrash && asksEver.test(text) && !ofGarage(said))
    return special('crashes', crashes)
  if (asksIfRidden(scope, text)) return special('never_ridden', neverRidden)
  // "what time does my race start today?"
  if (nuances.has('teamRace') && said.has('clock') && said.has('today') && !said.has('finish'))
    return special('next_turn', nextTurn, ofStart)
  if (said.has('tomorrow') && category !== 'training' && wakingUp.test(text))
    return special('next_turn', (records, formatter, asked) =>
      nextTurn(records, formatter, { ...asked, said: new Set([...said, 'clock' as const]) }),
    )
  if (said.has('tomorrow') && category !== 'training' && readyForTurn.test(text))
    return special('next_turn', nextTurn)
  if (category === 'session' && startedFrom.test(text)) return special('race_start', startPlace)
  if (category === 'progress' && !places.length && leastProgress.test(text) && isOfLapTimes(said))
    return special('improved_least', leastImproved)
  if (asksGapToAverage(scope, text)) return special('average_gap', gapToAverage)
  if (asksMissedGoal(scope, text)) return special('goals_missed', furthestFromGoal)
  if (category === 'progress' && said.has('track') && suitsMost.test(text))
    return special('track_suits', rankedTracks)
  if (asksLosses(scope, text)) return special('slower_where', whereSlower)
  if (lengthOfTurn.test(text)) return special('turn_length', turnLength)
  const turns = ofTurnsLeft({ said, coming }, text)
  if (turns) return turns
  if (
    (places.length || category === 'event') &&
    untilThen.test(text) &&
    !said.has('record') &&
    namesOnly(said, ofDaysLeft)
  )
    return special('event_next', nextSession, ['target_gap', 'event_next', 'next_turn'])
  if (category !== 'training' && asksPlaceThen(text)) return special('race_place', placeDuringRace)
  if (category !== 'training' && asksRaceGap(text)) return special('race_gap', raceGap)
  if (category !== 'training' && asksPoints(text)) return special('race_points', racePoints)
  if (category !== 'training' && asksPlaceAtFinish(text) && namesRace(text))
    return special('race_result', raceResult)
  const air = said.has('pressure') ? airNamed(text) : undefined
  if (air !== undefined) return special('pressure_air', pressuresInAir(air), ['pressure'])
  if (category === 'progress' && !places.length && said.has('time') && takenOff.test(text))
    return special('getting_faster', gained, ['years_compare', 'ridden_total', 'getting_faster'])
  const isOfTires =
    category === 'tire' || said.has('tire') || said.has('tires') || whichEnd.test(text)
  const ofRear: Topic[] = rearOnes.test(text) ? ['rear'] : []
  const ofUse = ['tire_inventory', 'tire_compare', 'tire_usage', 'tire_life', 'ridden_with']
  if (isOfTires && asksNewest(text)) return special('tire_newest', newestTires, ofUse)
  if (isOfTires && asksShortest({ said, nuances }))
    return special('tire_shortest', shortestTires, ofUse)
  // "on which track did I ride it hardest?" ranks no tires
  return isOfTires && asksLongest(text) && !asksWornMost(text)
    ? special(
        'tire_longest',
        (records, formatter, scope) =>
          longestTires(records, formatter, { ...scope, said: new Set([...scope.said, ...ofRear]) }),
        ofUse,
      )
    : undefined
}

/** "Which rear has done the most laps?" means a tire, but "which rear spring" doesn't. */
const whichEnd = anyOf([
  '(which|what) (rear|front|back)s? (has|have|had|did|do|is|got|lasted|held|survived)',
  'welche[rs]? (hintere|vordere)[rs]? (hat|hatte|ist|hielt)',
  '(ktory|jaki) (tyl|przod) (\\w+ )?(ma|mial|zrobil|przejechal|wytrzymal|jest)',
  '(que|q|cual) (trasero|trasera|delantero|delantera) (\\w+ )?(tiene|lleva|ha|hizo|duro|aguanto|es|esta)',
])

const tiresUsed = anyOf([
  '(did i|have i|i|i ve) (use|used|go through|gone through|went through|get through|got through|burn|burnt|burned|wear out|worn out|ridden)',
  'verbraucht|gebraucht|verheizt|verschlissen|gefahren|runtergefahren|draufgegangen',
  'zuzyl\\w*|zuzyt\\w*|zjezdzil\\w*|poszlo',
  'he (gastado|usado|consumido|quemado)|gaste|use|consumi|queme',
])

const howManyTires =
  /\b(how many|wie ?viele|cuant[oa]s|ile) ((full )?sets? of |satz |satze |komplet\w* |juegos? de )?(tires|tyres|reifen|reifensatze|neumaticos|gomas|ruedas|cubiertas|opon|gum)\b/

const buying = /\b(buy|bought|gekauft|kaufe?|kupil\w*|kupie|kupuje|compr(o|e|ado))\b/

const besideBuying: Topic[] = ['fee', 'priced', 'spent', 'lap', 'km', 'day', 'session', 'left']

/** "How many did I buy this year?", but not "for how much did I buy it?" */
const howManyBought = /\b(how many|wie ?viele|cuant[oa]s|(?<!za )ile)\b/

/** "How many sets of tires have I bought this year?", but not "how many must I buy?" */
const asksTiresBought = ({ category, said, nuances, past }: Scope, text: string) =>
  (said.has('tires') ||
    said.has('tire') ||
    (category === 'tire' && howManyBought.test(text) && !partKindsOf({ said, nuances }).length)) &&
  said.has('count') &&
  buying.test(text) &&
  (!!past || said.has('bought')) &&
  !nuances.has('mustI') &&
  !besideBuying.some((topic) => said.has(topic))

const onBike = {
  en: '(on |out on )?(it|her|this|this one|this bike)',
  de: '(auf |mit )?(ihr|ihm|der|dem|dem \\w+|der \\w+|die|das|sie)',
  pl: '(na )?(niej|nim|nia|tej|tym|tym \\w+|tej \\w+)',
  es: '(en |a |con )?(ella|esta|esta moto|la moto)',
}
/** "When did I last sit on it?" */
const lastOnIt = anyOf([
  `^(and )?when (did i last|was i last|did i) (sit |ride |be |get |take |hop )?${onBike.en}( out)?( last)?$`,
  `^(und )?wann (bin|hab|habe|war|sass) ich (${onBike.de} )?(zuletzt|das letzte mal|letztes mal) (${onBike.de} )?(drauf ?)?(gesessen|gefahren|gehockt)?$`,
  `^(a |i )?kiedy (ja )?(${onBike.pl} )?(ostatnio|ostatni raz) (${onBike.pl} )?(siedzial|jezdzil|jechal)[ea]m( ${onBike.pl})?$`,
  `^(y )?cuando (me (subi|monte)|la (monte|use|lleve|saque)|(monte|rode|fui)) (${onBike.es} )?(por ultima vez|la ultima vez)( ${onBike.es})?$`,
])

/** "When did I last ride it at all?" */
const atAllWords =
  /\b(at all|actually|even|uberhaupt|eigentlich|denn|w ?ogole|wlasciwie|siquiera|en realidad) ?/g

/** What a question asks by its words, given as the rider typed them in `text`. */
export function intentByWords(scope: Scope, text: string): Special | undefined {
  const { category, said, nuances, named } = scope
  // "good time for" is a phrase of its own
  const isOfPace = ofPace.some((topic) => said.has(topic)) || /\btime\b/.test(text)
  if ((anybody.test(text) && isOfPace) || asksOfSomebody(text))
    return said.has('team')
      ? special('team_ranking', quickestOfTeam)
      : special('other_rider', otherRider)
  if (asksStranger(scope, text)) return special('strangers', strangers)
  if (asksOfStranger(text)) return special('strangers', detailsOfStranger)
  if (asksBesideRecords(text) || asksIfPunctual(scope, text))
    return special('beside_records', besideRecords)
  if (category !== 'event' && category !== 'training' && !said.has('bike') && asksBeforeNext(text))
    return special('event_prepare', toDoBeforeNext)
  const ofEvent = eventByWords(scope, text)
  if (ofEvent) return ofEvent
  // only the info text of an event may tell of shops
  if (asksOpeningHours(text)) return special(category === 'event' ? 'amenities' : 'none', amenities)
  if (asksMarketPrice(text)) return special('market_price', marketPrice)
  if (scope.past && howManyTires.test(text) && tiresUsed.test(text))
    return special('tires_used', tiresOfTime)
  if (asksTiresBought(scope, text))
    return special('tires_bought', tiresBought, [
      'tire_inventory',
      'tire_bought',
      'tire_usage',
      'spent_tires',
    ])
  const isOfBest = said.has('best') || said.has('record')
  const course = ofCourse(scope, text)
  if (course) return course
  // "which lap was my best after the crash?" is recorded
  if (asksLapOfSlide(text) && !isOfBest) return special('lap_of_slide', lapOfSlide)
  const gear = scope.place?.id ? gearAsked.exec(text)?.[1] : undefined
  if (gear) return special('corners_in_gear', cornersInGear(gear))
  // whoever names a corner doesn't ask for which one he noted something
  const isOfAnyCorner = !!scope.place?.id && !scope.corners.length
  if (isOfAnyCorner && asksCrashOrNote(said, text)) return special('crash_or_note', crashOrNote)
  if (isOfAnyCorner && asksWhereNoted(said, text) && !tellsOfCrash(text)) {
    const about = cornersNoted(said, text)
    if (about) return special('corners_noted', about)
  }
  if (nuances.has('plansOfMaker')) return special('plans', plansOfMakers)
  if (nuances.has('winner') && said.has('train')) return special('others', trainingOfOthers)
  const isOfBike = category === 'motorcycle' || said.has('bike')
  // "what would I get for the old exhaust?" is about no motorcycle
  const isOfPart = partKindsOf({ said, nuances }).length > 0 || said.has('tire') || said.has('oil')
  if (asksWhatItBrings(text) && isOfPart) return special('market_price', marketPrice)
  // "what would the bike fetch?"
  if (nuances.has('resale') && isOfBike && ofPrice.some((topic) => said.has(topic)))
    return special('resale', asksCostSoFar(text) ? spendingSoFar : spending)
  if (asksWhatItBrings(text) && isOfBike)
    return special('resale', (records, formatter, asked) =>
      spending(records, formatter, { ...asked, nuances: new Set([...nuances, 'resale' as const]) }),
    )
  // "… and have I paid for it?" is answered with them
  if (countsSleeps.test(text) && !nuances.has('isPaid')) return special('sleeps_left', sleepsLeft)
  if (category === 'event' && howLongStill.test(text)) return special('event_next', nextSession)
  if (category === 'event' && asksLeftToPay(text)) return special('event_paid', payment)
  // "how much tread is left?" counts neither turns nor laps
  if (category === 'tire' && asksTreadDepth(scope, text)) return special('tire_tread', treadDepth)
  if (category === 'motorcycle' && asksWorkOn(text)) return special('work_on_it', workOnIt)
  const isOfOwn = !named.motorcycle || named.motorcycle === scope.id
  if (category === 'motorcycle' && isOfOwn && lastOnIt.test(text.replace(atAllWords, '').trim()))
    return special('bike_ridden', bikeLastRidden)
  if (category === 'motorcycle' && !scope.past && asksTiresOn(text))
    return special('tires_on', fittedTires)
  const onBike = ofFitted(scope, text) ?? ofRidesOnBike(scope, text)
  if (onBike) return onBike
  // "which parts are on order?" asks for none that are still to be ordered, nor for who sells them
  const isOnOrder = nuances.has('onOrder') && said.has('part') && !asksSupplier(text)
  if (category === 'motorcycle' && isOnOrder)
    return special('stock', (records, formatter, asked) =>
      inStock(records, formatter, { id: asked.id, corners: [], text, scope: asked }),
    )
  const ofAny =
    tracksByWords(scope, text) ??
    pricesByWords(scope, text) ??
    costsByWords(scope, text) ??
    ridesByWords(scope, text) ??
    ofAnyPage(scope, text)
  if (ofAny) return ofAny
  const oil = ofOilLeft(scope, text)
  if (oil) return oil
  if (category === 'session') return ofSessionPage(scope, text) ?? ofPageCosts(scope)
  if (category === 'setup') return ofSetup(scope, text)
  if (category === 'tire') return ofTirePage(scope, text) ?? ofPageCosts(scope)
  if (category === 'event') return ofEventPage(scope, text)
  if (category === 'training') return ofTrainingPage(scope, text)
  // a rider's training is never shared with mechanics
  const isShared = scope.related.training !== undefined
  return (isShared ? trainingByWords(text, category) : undefined) ?? ofPageCosts(scope)
}

/** Questions about the garage, the calendar and training whose words tell more than their kind. */

import {
  oilLeft,
  otherSheet,
  paidOrLeft,
  planOfDays,
  plansOfMakers,
  riddenOnOil,
  ridesListed,
  setupRidden,
  setupsLeastRidden,
  setupsRidden,
  toDoBefore,
  trainedThen,
  trainingOfOthers,
  workBefore,
} from '../answers/answersByWords'
import { ridden } from '../answers/amountAnswers'
import { bestLap } from '../answers/bestLaps'
import { crashOrNote, asksCrashOrNote, asksWhereNoted, cornersNoted } from '../answers/cornersNoted'
import { setupsCompared } from '../answers/inventoryAnswers'
import { neverRidden } from '../answers/neverRidden'
import { nextSession, nextTurn, turnLength, turnsLeft } from '../answers/calendarAnswers'
import { eventsBefore, firstThen } from '../answers/eventsBetween'
import { asksHowItGoes, exercisesGoing, exerciseUse } from '../answers/exerciseNotes'
import { asksLongest, asksShortest, longestTires, shortestTires } from '../answers/longestTires'
import { airNamed, pressuresInAir } from '../answers/pressuresInAir'
import { gained } from '../answers/comparisonAnswers'
import { asksLapOfSlide, lapOfSlide, tellsOfCrash } from '../answers/crashAnswers'
import { courseOfDay } from '../answers/courseOfDay'
import { costsOfTrack } from '../answers/trackCosts'
import { isForPayment, isOfAll } from '../answers/eventPrices'
import { otherRider } from '../answers/lapTargets'
import { asksRaceGap, raceGap } from '../answers/raceGaps'
import { spending } from '../answers/spendingAnswers'
import { asksStranger, strangers } from '../answers/strangers'
import { asksSuspension, suspensionThen } from '../answers/suspensionThen'
import { tireCosts } from '../answers/tireCosts'
import { asksTimeNow, timeNow } from '../answers/timeNow'
import { tiresBought } from '../answers/tiresBought'
import { tiresOfTime } from '../answers/tiresOfTime'
import { costsByWords } from './costsByWords'
import { ridesByWords } from './ridesByWords'
import { countsSpans } from './pageDay'
import type { Scope } from './scope'
import { type Special, special } from './special'
import { ofTirePage } from './tirePage'
import { asksToDo } from './toDo'
import { type Nuance, partsOf, type Topic } from './topics'

const ofSheet = ['setup_values', 'setup_usage', 'setup_conditions', 'setup_explain', 'ridden_with']
const ofPrice: Topic[] = ['count', 'howMuch', 'which', 'priced', 'fee', 'spent']
const ofTraining: Topic[] = ['train', 'count', 'howMuch', 'rate']

const ofRides: Topic[] = ['session', 'ride', 'rode', 'count', 'howMuch', 'done', 'day', 'event']

const ofAmount: Topic[] = [
  'amount',
  'ride',
  'rode',
  'use',
  'most',
  'setup',
  'count',
  'done',
  'volume',
]

const namesOnly = (said: ReadonlySet<Topic>, things: Topic[]) =>
  [...said].every((topic) => things.includes(topic) || !partsOf([topic]).includes('thing'))

const less =
  /\b(less|fewer|least|fewest|mniej|najmniej|rzadziej|weniger|wenigsten|seltener|menos)\b/

/** "My best lap with these settings" */
const withThisSheet =
  /\b(with|on|using|mit|auf|bei|na|z|przy|con|en) (this|these|dies\w*|t(ym|ymi|ych|ej|a)|est[aeo]s?) (\w+ )?(set ?ups?|settings?|sheet|einstellung\w*|abstimmung|setupie|setupem|ustawieni\w*|reglajes?|ajustes?|configuracion)\b/

function ofSetup({ said, nuances }: Scope, text: string): Special | undefined {
  const isOfBest = said.has('record') || said.has('best') || said.has('fast')
  // "which of the two did I have on the day of my record?"
  if (nuances.has('oneOfTwo') && isOfBest)
    return special('setup_best', setupsCompared, [...ofSheet, 'best_lap', 'gearing'])
  if (isOfBest && said.has('lap') && withThisSheet.test(text))
    return special('best_lap', bestLap, [...ofSheet, 'setup_best', 'setup_compare'])
  if (isOfBest) return undefined
  // "which of those two have I ridden more?"
  const isNumbered = said.has('amount') && !nuances.has('than') && namesOnly(said, ofAmount)
  const isOfUse = (['use', 'ride', 'rode'] as const).some((topic) => said.has(topic))
  const isMore =
    nuances.has('moreOrLess') || (isOfUse && (nuances.has('moreThan') || nuances.has('least')))
  // "which setup did I ride more?"
  const isWhich =
    said.has('which') &&
    isMore &&
    !nuances.has('than') &&
    namesOnly(said, [...ofAmount, 'lap', 'km'])
  if (isWhich || ((nuances.has('oneOfTwo') || isNumbered) && (isMore || said.has('most'))))
    return special('setups_ridden', less.test(text) ? setupsLeastRidden : setupsRidden)
  const isOfRides = said.has('ride') || said.has('session') || said.has('day')
  if (said.has('which') && isOfRides && said.has('setup'))
    return special('setup_rides', ridesListed, ofSheet)
  return said.has('unlike')
    ? special('setup_compare', otherSheet, [...ofSheet, 'setup_compare', 'track_conditions'])
    : undefined
}

const ofMoney: Topic[] = [
  'fee',
  'priced',
  'spent',
  'charged',
  'details',
  'howMuch',
  'count',
  'altogether',
]
const ofCosts = ['spent_parts', 'spent_tires', 'events_cost', 'event_details']
const ofSomeCosts: Nuance[] = [
  'cheapest',
  'dearest',
  'dearer',
  'perDay',
  'perKm',
  'perMonth',
  'entryFee',
  'severalEvents',
  'withoutEvents',
]

/** "What did it set me back?" names nothing that was paid for: it is about what the page shows. */
function ofPageCosts(scope: Scope): Special | undefined {
  const { category, said, nuances, past, organizer, mechanic } = scope
  const isOfMoney = (['fee', 'priced', 'spent'] as const).some((topic) => said.has(topic))
  const isOfSome = ofSomeCosts.some((one) => nuances.has(one)) || said.has('nextOne')
  if (!isOfMoney || isOfSome || organizer || mechanic) return undefined
  if (category === 'tire' && !past && !said.has('tires') && namesOnly(said, [...ofMoney, 'tire']))
    return special('tire_price', tireCosts, ofCosts)
  if (!namesOnly(said, ofMoney)) return undefined
  if (category === 'track') return special('track_costs', costsOfTrack, ofCosts)
  // "what has the whole thing cost me since January?"
  const isOfDays = said.has('day') || said.has('weekend')
  const isSpan = !!past && past.from !== past.to && !isOfDays
  return category === 'progress' && (isSpan || isOfAll(scope))
    ? special('spent_all', spending, ofCosts)
    : undefined
}

/** "Did I pay?", but not "what did I pay?" */
const havePaid =
  /^((and|und|i|a|y) )?(did i pay|have i paid|habe? ich (schon )?(be|ge)zahlt|czy (juz )?zaplacil[ea]m|(ya )?he pagado)( (for )?(it|this|already|yet|schon|juz|ya))*$/

/** "Is it all paid?" */
const allPaid = /\b(all|alles|wszystko|todo) (\w+ )?(paid|(be|ge)zahlt|(za|o)placone|pagado)\b/

/** "Do I have it paid?" is how it is asked in Spanish. */
const havingPaid = /\b(la|lo|las|los) (tengo|tenia) (ya )?pagad[oa]s?\b|\btengo (ya )?pagad[oa]s?\b/

/** "How many times did I go out?" */
const wentOut = /\b(went out|wyjechal\w*|wyjezdzal\w*|rausgefahren|draussen|sali|salido)\b/

/** "Do I have another one before this?", but not "what else do I pack before this one?" */
const anotherBefore = new RegExp(
  [
    '(another|any other|any) (\\w+ ){0,3}before (this|that|it)( one)?',
    '(noch|ander\\w+) (\\w+ ){0,3}(davor|vorher|vor (diese[mr]|dem|der))( \\w+)?',
    '(davor|vorher) noch (eins|eine?n?|was|etwas)( \\w+)?',
    '(jeszcze|inn\\w+) (\\w+ ){0,3}(przed (tym|ta|nim|nia)|wczesniej)',
    'otr[oa]s? (\\w+ ){0,3}antes( de (est[ea]|es[ea]|eso|esto))?',
  ]
    .map((way) => `\\b(${way})$`)
    .join('|'),
)
/** "Which dates are in my calendar before that?", "anything in my calendar earlier next year?" */
const beforeIt =
  /\b(before (this|that|it|then)|earlier|beforehand|davor|vorher|vor diese[mr]|wczesniej|przedtem|przed (tym|nim|nia)|antes(?! del?)|antes de (est[ea]|es[ea]|eso|esto))\b/
const ofEvents: Topic[] = [
  'event',
  'session',
  'track',
  'day',
  'ride',
  'rode',
  'booked',
  'compare',
  'next',
]

/** In German, a date "stands" in the calendar as a tire does on a wheel. */
const ofCalendar: Topic[] = [...ofEvents, 'lineup', 'fit']

const ofBests: Topic[] = ['best', 'fast', 'record']

/** "Which is the first one next year?" */
const asksFirstThen = ({ said, coming }: Scope) =>
  said.has('first') &&
  said.has('next') &&
  !!coming &&
  namesOnly(said, ofEvents) &&
  !ofBests.some((topic) => said.has(topic))

function ofEventPage(scope: Scope, text: string): Special | undefined {
  const { said, nuances, sessions } = scope
  if (anotherBefore.test(text) && namesOnly(said, ofEvents))
    return special('events_before', eventsBefore)
  const isOfCalendar = said.has('lineup') && namesOnly(said, ofCalendar)
  if (isOfCalendar && beforeIt.test(text) && !nuances.has('wasThen'))
    return special('events_before', eventsBefore)
  if (asksFirstThen(scope)) return special('event_first', firstThen)
  if (asksToDo(text))
    return said.has('bike')
      ? special('event_maintenance', workBefore)
      : special('event_prepare', toDoBefore)
  if (
    isForPayment(scope) ||
    ((havePaid.test(text) || allPaid.test(text) || havingPaid.test(text)) &&
      !nuances.has('amountPaid'))
  )
    return special('event_paid', paidOrLeft, [
      'event_next',
      'event_status',
      'event_details',
      'events_cost',
    ])
  // "how many sessions did I get in?"
  const isOver = sessions.length > 0 && !said.has('left') && !said.has('next')
  const isOut =
    said.has('session') || said.has('ride') || nuances.has('outAgain') || wentOut.test(text)
  const isOfRides = said.has('count') && isOut
  return isOver && isOfRides && namesOnly(said, ofRides)
    ? special('ridden_total', ridden)
    : undefined
}

/** "What did I plan to practise?" */
const planned =
  /\b(i (had |have |ve )?plan(ned)?|i set myself|vorgenommen|geplant|(za)?planowal[ea]m|zaplanowan[aeyo]\w*|postanowil[ea]m|propuse|propuesto|planee|planeado|planificado|previsto|pensado)\b/
const anyExercise = /\b(exercises?|workouts?|ubung(en)?|cwiczeni[aeu]|ejercicios?)\b/
const ofOtherPlans: Topic[] = [
  'count',
  'howMuch',
  'long',
  'track',
  'session',
  'raceRun',
  'generate',
]

function ofTrainingPage(scope: Scope, text: string): Special | undefined {
  const use = exerciseUse(text)
  if (use) return special('exercise_use', use)
  if (anyExercise.test(text) && asksHowItGoes(text))
    return special('exercises_going', exercisesGoing)
  const { said, past, nuances } = scope
  const isOfPlan = said.has('plan') || planned.test(text)
  // "what did I plan to practise this weekend?"
  if (said.has('weekend') && isOfPlan && !ofOtherPlans.some((topic) => said.has(topic)))
    return special('plan_today', planOfDays)
  const isOfRiding = !said.has('train') && (said.has('rode') || said.has('ride'))
  return past &&
    said.has('count') &&
    namesOnly(said, ofTraining) &&
    !isOfRiding &&
    !nuances.has('mustI')
    ? special('train_last', trainedThen)
    : undefined
}

/** "What does the average guy lap here?" and "what is a good time for a beginner?" */
const anybody = new RegExp(
  [
    '(average|typical|normal|most|other) (\\w+ )?(guy|bloke|lad|dude|rider|person|people|racer)s?',
    '(durchschnitt|normal|typisch|meist|ander)\\w* ?(fahrer|typ|leute)\\w*',
    '(przecietn|typow|zwykl|sredni|inn|wiekszosc)\\w* (zawodni|kierowc|gosc|motocyklist|ludzi|osob)\\w*',
    '(piloto|tio|persona|gente) (medi[oa]|normal|tipic[oa]|promedio)',
    'mayoria de (la gente|(los )?pilotos)',
    '(for|fur|dla|para) (an? |einen? |un )?(beginner|novice|rookie|anfanger|poczatkujac|principiante|novato)\\w*',
    '(normal|typical|average|good|decent) (lap )?time for an? (at|in|here|there|around)',
  ]
    .map((way) => `\\b${way}\\b`)
    .join('|'),
)
const ofPace: Topic[] = ['lap', 'time', 'fast', 'speed', 'average', 'slow']

/** "How long till that track day in Brno?" */
const untilThen =
  /\b(ile (jeszcze|zostalo)( \w+)? do|how (long|many days|much longer) (is it |left )?(till|until|to)|wie lange( ist es)?( noch)? bis|cuanto (falta|(qu|k)eda) (pa(ra)?|hasta))\b/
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

const had =
  /\b(had|did i (have|use|run)|used|hatte|gefahren|mial[ea]m|uzywal[ea]m|bylo|llevaba|llevabamos|lleve|tenia|use|puse)\b/
const ofSettings: Topic[] = ['setup', 'setups', 'session', 'ride', 'rode', 'use', 'done']

/** "Which settings did I have in this one?" */
function ofSessionPage({ said, nuances, past, order }: Scope, text: string): Special | undefined {
  const isOfSetup = (said.has('setup') || said.has('setups')) && said.has('which')
  const isCompared = nuances.has('than') || nuances.has('quicker') || nuances.has('oneOfTwo')
  const isOfOther = !!past || order.length > 0 || isCompared
  return isOfSetup && !isOfOther && had.test(text) && namesOnly(said, ofSettings)
    ? special('session_setup', setupRidden, [...ofSheet, 'setup_best', 'setup_compare'])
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

const ever =
  /\b(ever|never|kiedykolwiek|kiedys|nigdy|juz|jemals|je|nie|schon ?mal|schon einmal|alguna vez|nunca|jamas)\b/
const ofBikeRides: Topic[] = ['bike', 'rode', 'ride', 'use', 'track', 'here', 'rate'] // a German "je" is also "each"

/** "Did I ever take the Fireblade to Poland?", of a motorcycle without any ride. */
const asksIfRidden = (scope: Scope, text: string) =>
  (scope.category === 'motorcycle' || !!scope.named.motorcycle) &&
  ever.test(text) &&
  (['rode', 'ride', 'use'] as const).some((topic) => scope.said.has(topic)) &&
  !(['which', 'count', 'when', 'howMuch'] as const).some((topic) => scope.said.has(topic)) &&
  namesOnly(scope.said, ofBikeRides) &&
  !scope.withRecordings().whenever.length

/** The same on every page. */
function ofAnyPage(scope: Scope, text: string): Special | undefined {
  const { category, said, places, nuances, coming } = scope
  if (asksTimeNow(text, places.length > 0)) return special('time_now', timeNow)
  if (asksIfRidden(scope, text)) return special('never_ridden', neverRidden)
  // "what time does my race start today?"
  if (nuances.has('teamRace') && said.has('clock') && said.has('today') && !said.has('finish'))
    return special('next_turn', nextTurn, ofStart)
  if (lengthOfTurn.test(text)) return special('turn_length', turnLength)
  const turns = ofTurnsLeft({ said, coming }, text)
  if (turns) return turns
  if (
    (places.length || category === 'event') &&
    untilThen.test(text) &&
    namesOnly(said, ofDaysLeft)
  )
    return special('event_next', nextSession, ['target_gap', 'event_next', 'next_turn'])
  if (category !== 'training' && asksRaceGap(text)) return special('race_gap', raceGap)
  const air = said.has('pressure') ? airNamed(text) : undefined
  if (air !== undefined) return special('pressure_air', pressuresInAir(air), ['pressure'])
  if (category === 'progress' && !places.length && said.has('time') && takenOff.test(text))
    return special('getting_faster', gained, ['years_compare', 'ridden_total', 'getting_faster'])
  const isOfTires = category === 'tire' || said.has('tire') || said.has('tires')
  const ofRear: Topic[] = rearOnes.test(text) ? ['rear'] : []
  const ofUse = ['tire_inventory', 'tire_compare', 'tire_usage', 'tire_life']
  if (isOfTires && asksShortest({ said, nuances }))
    return special('tire_shortest', shortestTires, ofUse)
  return isOfTires && asksLongest(text)
    ? special(
        'tire_longest',
        (records, formatter, scope) =>
          longestTires(records, formatter, { ...scope, said: new Set([...scope.said, ...ofRear]) }),
        ofUse,
      )
    : undefined
}

const tiresUsed = new RegExp(
  [
    '(did i|have i|i|i ve) (use|used|go through|gone through|went through|get through|got through|burn|burnt|burned|wear out|worn out|ridden)',
    'verbraucht|gebraucht|verheizt|verschlissen|gefahren|runtergefahren|draufgegangen',
    'zuzyl\\w*|zuzyt\\w*|zjezdzil\\w*|poszlo',
    'he (gastado|usado|consumido|quemado)|gaste|use|consumi|queme',
  ]
    .map((way) => `\\b(${way})\\b`)
    .join('|'),
)
const howManyTires =
  /\b(how many|wie ?viele|cuant[oa]s|ile) (tires|tyres|reifen|neumaticos|gomas|ruedas|cubiertas|opon|gum)\b/

const buying = /\b(buy|bought|gekauft|kaufe?|kupil\w*|kupie|kupuje|compr(o|e|ado))\b/
const besideBuying: Topic[] = ['fee', 'priced', 'spent', 'lap', 'km', 'day', 'session', 'left']

/** "How many sets of tires have I bought this year?", but not "how many must I buy?" */
const asksTiresBought = ({ said, nuances, past }: Scope, text: string) =>
  (said.has('tires') || said.has('tire')) &&
  said.has('count') &&
  buying.test(text) &&
  (!!past || said.has('bought')) &&
  !nuances.has('mustI') &&
  !besideBuying.some((topic) => said.has(topic))

const becoming =
  /\b(getting|becoming|werde?|geworden|coraz|cada vez|voy|estoy (mejorando|empeorando))\b/

const overTheDay =
  /\b(over|during|through|throughout|in the course of) the (whole )?day\b|\b(im laufen? des tages|uber den tag|w ciagu dnia|a lo largo del dia|durante el dia)\b/

/** "Am I getting quicker today or slower?", but not "am I quicker today?", which means than before. */
function asksCourse({ category, said, nuances, compared }: Scope, text: string) {
  const isPace = (['quicker', 'slower', 'gotBetter'] as const).some((one) => nuances.has(one))
  const isOfPage = category === 'session' || category === 'event'
  const isOfDay = said.has('today') ? becoming.test(text) : isOfPage && overTheDay.test(text)
  return isOfDay && isPace && !nuances.has('than') && !compared
}

const howItWent =
  /\b(how|wie|jak|como|que tal)\b.*\b(go|goes|going|gone|been|develop\w*|lauf\w*|lief\w*|entwickel\w*|ida|idzie|szl[oy]|poszl[oy]|wygladaj\w*|van?|ido|evolu\w*)\b/

/** "How are my times going today compared with the first session?" asks for all of them, not for the best one. */
const asksSinceFirst = ({ category, said, compared }: Scope, text: string) =>
  (category === 'session' || category === 'event') &&
  said.has('today') &&
  !compared?.now &&
  compared?.before?.order === 1 &&
  howItWent.test(text)

const ofProgress = ['getting_faster', 'compare_previous', 'compare_best', 'session_fade']

/** What a question asks by its words, given as the rider typed them in `text`. */
export function intentByWords(scope: Scope, text: string): Special | undefined {
  const { category, said, nuances } = scope
  // "good time for" is a phrase of its own
  const isOfPace = ofPace.some((topic) => said.has(topic)) || /\btime\b/.test(text)
  if (anybody.test(text) && isOfPace) return special('other_rider', otherRider)
  if (scope.past && howManyTires.test(text) && tiresUsed.test(text))
    return special('tires_used', tiresOfTime)
  if (asksTiresBought(scope, text))
    return special('tires_bought', tiresBought, [
      'tire_inventory',
      'tire_bought',
      'tire_usage',
      'spent_tires',
    ])
  if (asksStranger(text, scope.event?.info ?? '')) return special('strangers', strangers)
  if (asksCourse(scope, text)) return special('day_course', courseOfDay, ofProgress)
  if (asksSinceFirst(scope, text)) return special('day_course', courseOfDay)
  if (asksLapOfSlide(text)) return special('lap_of_slide', lapOfSlide)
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
  // "what would the bike fetch?"
  if (nuances.has('resale') && isOfBike && ofPrice.some((topic) => said.has(topic)))
    return special('resale', spending)
  const ofAny = costsByWords(scope, text) ?? ridesByWords(scope, text) ?? ofAnyPage(scope, text)
  if (ofAny) return ofAny
  const oil = ofOilLeft(scope, text)
  if (oil) return oil
  if (category === 'session' && asksSuspension(text))
    return special('suspension', suspensionThen, [...ofSheet, 'setup_best'])
  if (category === 'session') return ofSessionPage(scope, text) ?? ofPageCosts(scope)
  if (category === 'setup') return ofSetup(scope, text)
  if (category === 'tire') return ofTirePage(scope, text) ?? ofPageCosts(scope)
  if (category === 'event') return ofEventPage(scope, text)
  return category === 'training' ? ofTrainingPage(scope, text) : ofPageCosts(scope)
}

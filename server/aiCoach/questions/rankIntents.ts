import { riddenAtEach } from '../answers/mostRidden'
import { bestLap } from '../answers/bestLaps'
import { comparedTimes } from '../answers/comparedTimes'
import { comparedSeasons, comparedSessions, gained } from '../answers/comparisonAnswers'
import { courseOfWholeDay } from '../answers/courseOfDay'
import { feeAsked } from '../answers/eventPrices'
import { isOfDays } from '../answers/monthlyBests'
import { bestOfRaces } from '../answers/resultAnswers'
import { halvesOfSession, outlyingLap } from '../answers/partsOfSession'
import { quickestOfTeam } from '../answers/teamRanking'
import { asksGapToBest, gapToBest, gapToBestAsked } from '../answers/gapToBest'
import { asksIfRecord, recordAsked } from '../answers/recordThen'
import { singleLap } from '../answers/singleLaps'
import { wasThat } from './askingHow'
import type { ClassifiedQuestion } from './sureness'
import { against, or } from './comparedRides'
import { isOfDayShown } from './dayCourse'
import { figureSaid, isComparing } from './figureSaid'
import { gainAsked } from './gainAsked'
import { intentByWords } from './intentsByWords'
import type { Guess } from './intentClassifier'
import { labelsOf, matchIntent, type Meant } from './intents'
import { isKnown, textOf } from './parsedQuestion'
import { questions } from './questions'
import { isOfLapTimes, namesOnly } from './namesOnly'
import type { Scope } from './scope'
import { type Special, special } from './special'
import type { Topic } from './topics'

/** How much likelier a meaning is if it explains every word of the question. */
const explainedFactor = 10

/**
 * Ranks the possible intents of a question: what the classifier makes of it counts more if the vocabulary explains
 * every word in the same way.
 */
export function rankIntents(
  { parsed, guesses }: ClassifiedQuestion,
  scope: Scope,
): ClassifiedQuestion {
  const meant = isKnown(parsed) ? matchIntent(parsed.words, scope) : undefined
  const labels = meant ? labelsOf(meant) : []
  const compared = asksHalf(scope)
    ? ['when_best']
    : namesComparison(scope)
      ? comparingThen(scope)
      : []
  const isOneLap = namesOneLap(scope)
  const isOfYears = comparesYears(scope)
  const ofGains = [
    ...(comparesFirst(scope) ? sinceFirst : []),
    ...(namesNoTrack(scope) ? ['track_progress'] : []),
  ]
  const ofLaps = lapsCompared(scope)
  const isOfBest = asksBestOnly(scope, textOf(parsed))
  const ofGain = gainAsked(scope, textOf(parsed), guesses)
  if (ofGain) return { parsed, guesses: [ofGain] }
  const special = intentByWords(scope, textOf(parsed)) ?? specialOf(scope, textOf(parsed))
  if (special && !special.of) {
    const meant = { figure: special.figure }
    return { parsed, guesses: [{ label: special.label, probability: 1, meant }] }
  }
  const isOfAllLaps = asksWhySlow(scope, textOf(parsed))
  const isOfShown = isOfDayShown(scope, textOf(parsed))
  // "my best lap here?", "how far off it am I today?" is about the best of that day, not about its last ride
  const isGapThen = scope.category === 'track' && !!scope.past && !isOfBest
  const weighted = guesses.map((guess) => {
    if (special?.of?.includes(guess.label))
      return { ...guess, label: special.label, meant: { figure: special.figure } }
    // the races of the team hold the laps of its riders
    if (guess.label === 'other_rider' && scope.said.has('team') && scope.laps.timeMs === undefined)
      return {
        ...guess,
        label: 'team_ranking',
        meant: { figure: { answer: quickestOfTeam, means: [] } },
      }
    if (isOfAllLaps && guess.label === 'session_fade')
      return { ...guess, label: 'session_analysis', meant: analysis }
    if (isOfShown && guess.label === 'when_best')
      return {
        ...guess,
        label: 'day_course',
        meant: { figure: { answer: courseOfWholeDay, means: [] } },
      }
    if (isOfYears && (comparing.includes(guess.label) || isOfBothCounted(scope, guess)))
      return { ...guess, label: 'years_compare', meant: { figure: ofYears } }
    if (ofGains.includes(guess.label))
      return { ...guess, label: 'getting_faster', meant: { figure: { answer: gained, means: [] } } }
    if (isGapThen && guess.label === 'compare_best')
      return {
        ...guess,
        label: 'lost_to_best',
        meant: { figure: { answer: gapToBest, means: [] } },
      }
    if (isOfBest && guess.label === 'compare_best')
      return { ...guess, label: 'best_lap', meant: { figure: { answer: bestLap, means: [] } } }
    if (ofLaps && ofWholeSession.includes(guess.label))
      return { ...guess, label: 'laps_compared', meant: { figure: { answer: ofLaps, means: [] } } }
    // "that last lap, what time was it?"
    // or "what was I doing in lap 3?"
    const isTimed =
      (guess.label === 'session_time' && scope.said.has('time')) ||
      (guess.label === 'lap_average' && !scope.said.has('average'))
    if (isOneLap && (ofOneLap.includes(guess.label) || isTimed))
      return { ...guess, label: 'lap_one', meant: { figure: { answer: singleLap, means: [] } } }
    const isExplained = labels.includes(guess.label)
    return isExplained || compared.includes(guess.label)
      ? {
          ...guess,
          meant: isExplained ? meant : guess.meant,
          probability: guess.probability * explainedFactor,
        }
      : guess
  })
  const sum = weighted.reduce((all, { probability }) => all + probability, 0)
  const sorted = weighted
    .map((guess) => ({ ...guess, probability: guess.probability / sum }))
    .sort((one, other) => other.probability - one.probability)
  return { parsed, guesses: grouped(sorted, scope) }
}

/** "How much did I lose to my best this morning?" compares no two sessions of that day. */
const losesToBest = ({ category, said, compared }: Scope) =>
  category === 'session' &&
  said.has('lose') &&
  (said.has('record') || said.has('best')) &&
  (!compared?.before || (!!compared.before.half && !compared.now)) // "to my best this morning"

const analysis: Meant = { category: 'session', question: questions.session.analyze_laps! }
const ofEnd: Topic[] = ['end', 'last', 'lastLap', 'first', 'fading']

const gettingSlower =
  /\b(g[eo]t(ting)? slower|lap (after|by) lap|slower and slower|immer langsamer|coraz wolniej\w*|cada vez mas (lent\w+|despacio)|every lap)\b/

const ofThings: Topic[] = ['bike', 'setup', 'tire', 'tires']

/** Slower than in the other half of the day, and not just slow. */
const whySlower =
  /\b(why|how come|warum|wieso|weshalb|dlaczego|czemu|por que)\b.*\b(slower|langsamer|wolniej\w*|mas (lent\w+|despacio))\b/

/** "Why was I so slow there?", but not "why was I slower at the end?" */
const asksWhySlow = ({ said, nuances }: Scope, text: string) =>
  said.has('why') &&
  !gettingSlower.test(text) &&
  !nuances.has('lastLaps') &&
  !ofEnd.some((topic) => said.has(topic))

/** "Am I quicker in the morning or in the afternoon?" is about all days. */
const asksHalf = ({ nuances, category }: Scope) =>
  nuances.has('morning') &&
  nuances.has('afternoon') &&
  (category === 'progress' || category === 'track')

/** Where a question names one lap, all of these ask for its time. */
const ofOneLap = [
  'lap_one',
  'lap_slowest',
  'best_lap',
  'compare_best',
  'compare_previous',
  'session_analysis',
  'session_fade',
  'getting_faster',
  'target_gap',
]

const ofDay: Topic[] = ['rode', 'compare', 'dayPart']

const ofDifference = [
  'getting_faster',
  'track_progress',
  'compare_previous',
  'compare_best',
  'track_conditions',
  'when_best',
]

/** Questions whose words tell more than their kind. */
function specialOf(scope: Scope, text: string): Special | undefined {
  const { nuances, said, category, places, compared, times } = scope
  const isOfPage = category === 'session' || category === 'event'
  if (losesToBest(scope)) return special('lost_to_best', gapToBest, ofDifference)
  if (asksGapToBest(scope, text)) return special('lost_to_best', gapToBestAsked(text))
  if (asksIfRecord(scope, text)) return special('record_then', recordAsked(text))
  // "was I quicker in this one or in the next?"
  if (category === 'session' && compared?.isEither && nuances.has('quicker'))
    return { label: 'compare_previous', of: ofOneLap, figure: ofSessions }
  // "was I quicker in the morning or after lunch?", "how much quicker than in the first one?"
  const isOfDay = compared?.isEither || (compared?.before?.order !== undefined && !compared.now)
  if (category === 'event' && isOfDay && nuances.has('quicker') && isOfLapTimes(said, ofDay))
    return special('compare_previous', comparedSessions)
  // "was I quicker at this event than the time before?"
  const isPace = nuances.has('quicker') || nuances.has('slower')
  const isToVisitBefore = compared?.before?.step === 'before' || nuances.has('oneBefore')
  if (category === 'event' && isPace && nuances.has('than') && isToVisitBefore)
    return {
      label: 'compare_previous',
      of: [...ofDifference, 'event_history'],
      figure: ofSessions,
    }
  // "am I quicker here in May or in August?"
  // or "why was I slower in August than in May?"
  // or "July against June, am I quicker?"
  const isOfTwo = or.test(text) || against.test(text) || (said.has('why') && nuances.has('than'))
  if (times.length === 2 && isPace && isOfTwo && !figureSaid(said)) {
    const isOfThing = ofThings.some((topic) => said.has(topic))
    const of = isOfThing ? [...ofDifference, 'best_lap'] : undefined
    return { label: 'times_compared', of, figure: ofSessions }
  }
  // "why was I slower in the afternoon?"
  if (category === 'event' && compared?.now?.half && !compared.before && whySlower.test(text))
    return { label: 'compare_previous', of: ofOneLap, figure: ofSessions }
  // "from the first time here to the last"
  if (nuances.has('firstToLast') && !isOfPage)
    return { label: 'first_to_last', of: [...ofDifference, 'best_lap'], figure: ofSessions }
  // "wet and dry, how far apart am I here?"
  if (said.has('wet') && said.has('dry') && category === 'track')
    return { label: 'skies_compare', of: [...ofDifference, 'setup_conditions'], figure: ofSessions }
  // "my best time of each day"
  if (isOfDays(scope))
    return {
      label: 'best_of_days',
      of: [...ofDifference, 'best_lap', 'tracks_compare'],
      figure: { answer: bestLap, means: [] },
    }
  // "have I ever done better in another race?"
  if (nuances.has('otherRace') && (nuances.has('quicker') || said.has('best')))
    return {
      label: 'best_race',
      of: [...ofDifference, 'best_lap', 'race_result'],
      figure: { answer: bestOfRaces, means: [] },
    }
  // "how far apart are my best and my second best lap?"
  if (said.has('secondBest') && ofGap.some((topic) => said.has(topic)))
    return {
      label: 'lap_second',
      of: [...ofOneLap, 'lap_consistency', 'track_progress'],
      figure: { answer: singleLap, means: [] },
    }
  // "what did this cost against the one in June?"
  if (category === 'event' && said.has('spent') && nuances.has('than'))
    return {
      label: 'events_cost',
      of: ['events_cost', 'compare_previous', 'years_compare'],
      figure: { answer: feeAsked, means: [] },
    }
  // "which session was the quicker one?"
  if (said.has('which') && said.has('session') && !nuances.has('than'))
    return { label: 'best_session', of: ofDifference, figure: { answer: bestLap, means: [] } }
  // "was I more often in Brno or in Poznań?"
  const isMore = said.has('most') || nuances.has('moreOrLess') || nuances.has('moreThan')
  if (places.length > 1 && isMore && !nuances.has('quicker') && !nuances.has('slower'))
    return { label: 'tracks_amount', of: ofAmounts, figure: { answer: riddenAtEach, means: [] } }
  return undefined
}

const ofAmounts = [
  'ridden_total',
  'ridden_often',
  'ridden_last',
  'track_visits',
  'tracks_compare',
  'years_compare',
  'compare_previous',
]

const ofGap: Topic[] = [
  'compare',
  'far',
  'below',
  'lose',
  'slow',
  'faster',
  'progress',
  'count',
  'howMuch',
]

const ofBest: Topic[] = ['best', 'record', 'lap', 'time', 'fast']

const askingHow = /\b(how|wie|jak|como)\b/

/** "Was that my best here?" */
const asksIfBest = (said: ReadonlySet<Topic>, text: string) =>
  !said.has('which') && wasThat.test(text)

/** "My best here", but not "how was it to my best?", which compares the session of the page. */
const asksBestOnly = ({ category, said, nuances }: Scope, text: string) =>
  (category !== 'session' ||
    (namesOnly(said, ofBest) && !askingHow.test(text) && !asksIfBest(said, text))) &&
  (said.has('best') || said.has('record')) &&
  !nuances.has('than') &&
  !ofGap.some((topic) => said.has(topic))

/** Where a question is about the halves of a session or its odd lap, all of these ask for that. */
const ofWholeSession = [
  ...ofOneLap,
  'lap_average',
  'lap_consistency',
  'consistency_trend',
  'track_progress',
  'when_best',
]

function lapsCompared({ nuances, category, said }: Scope) {
  const isOfSession = category === 'session' || said.has('session') || said.has('raceRun')
  if (nuances.has('halves') && isOfSession) return halvesOfSession
  return nuances.has('outlier') ? outlyingLap : undefined
}

/** "The last lap" or "lap 5", but not "the last laps". */
const namesOneLap = ({ said, nuances, laps }: Scope) =>
  laps.number !== undefined || (said.has('lastLap') && !nuances.has('lastLaps'))

/** "My best lap here, compared with the first time": all of these ask what was gained since. */
const sinceFirst = ['best_lap', 'lap_one', 'compare_best', 'compare_previous', 'getting_faster']

const comparesFirst = ({ category, nuances, said }: Scope) =>
  category !== 'session' &&
  category !== 'event' &&
  nuances.has('than') &&
  nuances.has('ever') &&
  !said.has('session') &&
  !figureSaid(said)

/** "How much have I taken off this year?" */
const namesNoTrack = ({ category, place, said }: Scope) =>
  category === 'progress' && !place && !said.has('track')

const ofSessions = { answer: comparedSessions, means: [] }
const ofYears = { answer: comparedSeasons, means: [] }

/** "Am I quicker than last year?", "how much did I gain since last year?" */
const comparesYears = ({ past, times, nuances, said }: Scope) =>
  !!past &&
  !times.length &&
  isComparing(nuances) &&
  said.has('season') &&
  !figureSaid(said) &&
  past.from.endsWith('-01-01') &&
  (past.to.endsWith('-12-31') || (said.has('since') && past.from.slice(0, 4) < past.to.slice(0, 4)))

/** "How many days this year compared to last?" counts those of both. */
const isOfBothCounted = ({ said }: Scope, { label }: Guess) =>
  label === 'ridden_total' && said.has('count') && said.has('last')

const gaining = ['getting_faster', 'track_progress']
/** Where a question names a time, all of these compare it with another one. */
const comparing = [...gaining, 'compare_previous', 'years_compare']

/** These compare their own figure. */
const figured = ['lap_consistency', 'consistency_trend', 'lap_average', 'top_speed', 'lean_angle']

/** "More lean than in June" says all that it asks, whatever its other words are. */
function namesComparison({ nuances, said }: Scope) {
  const figure = figureSaid(said)
  // much more than laps has an average
  return !!figure && figure !== 'average' && isComparing(nuances)
}

const comparingThen = ({ times, nuances, said, order }: Scope) =>
  figureSaid(said) && isComparing(nuances)
    ? [...comparing, ...figured]
    : (times.length && nuances.has('than')) ||
        (order.length && (nuances.has('quicker') || nuances.has('slower')))
      ? comparing
      : gaining

const answerOf = ({ label, meant }: Guess, scope: Scope) =>
  comparingThen(scope).includes(label)
    ? comparedTimes
    : meant && ('question' in meant ? meant.question.answer : meant.figure.answer)

/** "Is there anything to do on it before the next one?" is answered by the work that is due or by the check of it all. */
const ofWorkAhead = ['work_due', 'bike_check']

/** Several labels may have one answer, or mean the same: it is as likely as all of them. */
function grouped(guesses: Guess[], scope: Scope) {
  const answers = new Map(
    guesses.map((guess) => [
      guess,
      ofWorkAhead.includes(guess.label) ? ofWorkAhead : answerOf(guess, scope),
    ]),
  )
  return guesses
    .filter(
      (guess, at) =>
        !answers.get(guess) ||
        guesses.findIndex((one) => answers.get(one) === answers.get(guess)) === at,
    )
    .map((guess) => ({
      ...guess,
      probability: guesses
        .filter(
          (one) => one === guess || (answers.get(one) && answers.get(one) === answers.get(guess)),
        )
        .reduce((sum, { probability }) => sum + probability, 0),
    }))
    .sort((one, other) => other.probability - one.probability)
}

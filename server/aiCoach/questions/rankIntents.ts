import { comparedTimes } from '../answers/comparedTimes'
import { comparedSeasons, gained } from '../answers/comparisonAnswers'
import { singleLap } from '../answers/singleLaps'
import type { ClassifiedQuestion } from './classifiedQuestions'
import { figureSaid, isComparing } from './figureSaid'
import type { Guess } from './intentClassifier'
import { labelsOf, matchIntent } from './intents'
import { isKnown } from './parsedQuestion'
import type { Scope } from './scope'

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
  const compared = namesComparison(scope) ? comparingThen(scope) : []
  const isOneLap = namesOneLap(scope)
  const isOfYears = comparesYears(scope)
  const isSinceFirst = comparesFirst(scope)
  const weighted = guesses.map((guess) => {
    if (isOfYears && comparing.includes(guess.label))
      return { ...guess, label: 'years_compare', meant: { figure: ofYears } }
    if (isSinceFirst && sinceFirst.includes(guess.label))
      return { ...guess, label: 'getting_faster', meant: { figure: { answer: gained, means: [] } } }
    if (isOneLap && ofOneLap.includes(guess.label))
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

const ofYears = { answer: comparedSeasons, means: [] }

/** "Am I quicker than last year?" */
const comparesYears = ({ past, times, nuances, said }: Scope) =>
  !!past &&
  !times.length &&
  isComparing(nuances) &&
  said.has('season') &&
  !figureSaid(said) &&
  past.from.endsWith('-01-01') &&
  past.to.endsWith('-12-31')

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

/** Several labels may have one answer: it is as likely as all of them. */
function grouped(guesses: Guess[], scope: Scope) {
  const answers = new Map(guesses.map((guess) => [guess, answerOf(guess, scope)]))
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

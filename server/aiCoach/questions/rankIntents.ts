import type { ClassifiedQuestion } from './classifiedQuestions'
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
  const weighted = guesses.map((guess) =>
    labels.includes(guess.label)
      ? { ...guess, meant, probability: guess.probability * explainedFactor }
      : guess,
  )
  const sum = weighted.reduce((all, { probability }) => all + probability, 0)
  const sorted = weighted
    .map((guess) => ({ ...guess, probability: guess.probability / sum }))
    .sort((one, other) => other.probability - one.probability)
  return { parsed, guesses: grouped(sorted) }
}

const answerOf = ({ meant }: Guess) =>
  meant && ('question' in meant ? meant.question.answer : meant.figure.answer)

/** Several labels may have one answer: it is as likely as all of them. */
const grouped = (guesses: Guess[]) =>
  guesses
    .filter(
      (guess, at) =>
        !answerOf(guess) || guesses.findIndex((one) => answerOf(one) === answerOf(guess)) === at,
    )
    .map((guess) => ({
      ...guess,
      probability: guesses
        .filter((one) => one === guess || (answerOf(one) && answerOf(one) === answerOf(guess)))
        .reduce((sum, { probability }) => sum + probability, 0),
    }))
    .sort((one, other) => other.probability - one.probability)

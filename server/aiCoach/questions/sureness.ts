/** How sure it is what a question means. */

import type { ParsedQuestion } from './parsedQuestion'
import type { Guess } from './intentClassifier'

/** One question of a message: its words, and what it may mean, the likeliest first. */
export type ClassifiedQuestion = {
  parsed: ParsedQuestion
  guesses: Guess[]
  /** The part of the message that asks it, if there are several. */
  clause?: string
}

export const sureness = ({ guesses }: ClassifiedQuestion) => guesses[0]!.probability

/** From this probability on a question counts as understood. */
export const sure = 0.55
/** From here on a question counts as understood, too, if nothing else is nearly as likely. */
const leading = 0.45
const farAhead = 4

export function isUnderstood({ guesses: [first, second] }: ClassifiedQuestion) {
  const { probability } = first!
  return (
    probability >= sure ||
    (probability >= leading && probability >= farAhead * (second?.probability ?? 0))
  )
}

/** From here on a follow-up with a thing and a question word is a question by itself. */
export const wholeQuestion = 0.5
/** So sure is one clause of several to be a question of its own. */
export const ownQuestion = 0.7

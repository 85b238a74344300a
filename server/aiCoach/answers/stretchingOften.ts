/** How often to stretch: other than strength, it needs no day of rest. */

import { anyOf } from '../questions/askingHow'
import type { Answering } from './answerParts'
import { dailyEnough } from './exercisesFor'
import { suitedFacts } from './suitedExercises'

const often = anyOf([
  'how (?:often|many times) (?:should|do|must|can) i (?:\\w+ )?(?:stretch|do (?:my )?(?:stretches|stretching|mobility))',
  'wie ?oft (?:\\w+ ){0,5}(?:dehnen|dehne|mobilisieren)',
  'jak czesto (?:\\w+ ){0,4}(?:rozciag\\w*|mobilizac\\w*)',
  '(?:cada cuanto|con que frecuencia|cuantas veces) (?:\\w+ ){0,5}(?:estir\\w*)',
])

/** "How often should I stretch?" */
export const asksStretchingOften = (text: string) => often.test(text)

export const stretchingOften: Answering = (records, formatter) => ({
  head: formatter.say(dailyEnough),
  facts: suitedFacts(records, formatter, ['mobility'], { count: 4 }).map(({ text }) => text),
})

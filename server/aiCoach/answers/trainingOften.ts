/** How often to train a part of the body, and what this week's plan holds for it. */

import { anyOf } from '../questions/askingHow'
import type { Answering } from './answerParts'
import { oftenEnough } from './exercisesFor'
import { partPlanned } from './plannedExercises'
import { partsToTrain } from './suitedExercises'

const often = anyOf([
  'how (?:often|many (?:times|days))(?: (?:a|per|each|in a|in the) week)? (?:should|must|shall|can|ought|do i (?:need|have) to|is it (?:good|best) to)(?: \\w+){0,4} (?:train|work|exercise|do|hit)',
  'wie ?(?:oft|haufig|viele? ?mal)(?: \\w+){0,8} (?:trainieren|trainiere|uben|ube|machen)',
  '(?:jak czesto|ile (?:razy|dni))(?: \\w+){0,6} (?:cwiczyc|trenowac|robic)',
  '(?:cada cuanto|con que frecuencia|cuant[oa]s (?:veces|dias))(?: \\w+){0,7} (?:entrenar|trabajar|ejercitar|hacer)',
])

/** "How many times a week should I train my legs?" */
export const asksTrainingOften = (text: string) => often.test(text) && partsToTrain(text).length > 0

export const trainingOften: Answering = async (records, formatter, asked) => {
  const planned = await partPlanned(records, formatter, asked)
  return { ...planned, head: `${formatter.say(oftenEnough)} ${planned.head}` }
}

/** Questions on the page of the training whose words tell more than their kind. */

import { planOfDays, trainedThen } from '../answers/answersByWords'
import { asksExerciseCount, exercisesCounted } from '../answers/exerciseCounts'
import {
  asksHowItGoes,
  asksUseOfThem,
  exercisesGoing,
  exerciseUse,
  useOfNext,
} from '../answers/exerciseNotes'
import type { Scope } from './scope'
import { type Special, special } from './special'
import type { Topic } from './topics'
import { namesOnly } from './namesOnly'

const ofTraining: Topic[] = ['train', 'count', 'howMuch', 'rate']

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

export function ofTrainingPage(scope: Scope, text: string): Special | undefined {
  const use = exerciseUse(text)
  if (use) return special('exercise_use', use)
  if (asksUseOfThem(text)) return special('exercise_use', useOfNext)
  if (scope.said.has('train') && asksExerciseCount(scope, text))
    return special('exercise_count', exercisesCounted(text))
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

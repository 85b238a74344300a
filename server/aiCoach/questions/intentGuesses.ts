/** What a message asks, by its features alone: neither the page nor the rider's records count. */

import models from 'virtual:coachModel'
import { classifier } from '../../lib/textClassifier'
import { featuresOf, nothingKnown } from './features'

export const intentGuesses = classifier(models.intents)

/** What riders complain of to be helped. */
export const troubles =
  'handling_problem adjust_next tire_wear where_lose session_fade crashes arm_pump neck_grip mobility mental recovery strength train_riding_skill'.split(
    ' ',
  )
const surely = 0.7
/** So sure it must be where the message may be one of several questions. */
const surelyAny = 0.9

/** Whether a message asks how to ride better: among hundreds that tell of a danger, one sounds like it. */
export function asksForSkill(text: string) {
  const [likeliest] = intentGuesses(featuresOf(nothingKnown, text))
  return ['train_riding_skill', 'mental'].includes(likeliest!.label) && likeliest!.probability > 0.6
}

/** Whether a message surely asks something that the records may answer, and complains of nothing. */
export function asksForRecords(text: string) {
  const guesses = intentGuesses(featuresOf(nothingKnown, text))
  const ofRecords = guesses.filter(({ label }) => ![...troubles, 'remark', 'none'].includes(label))
  const sum = ofRecords.reduce((all, { probability }) => all + probability, 0)
  return ofRecords[0] === guesses[0] && (guesses[0]!.probability > surely || sum > surelyAny)
}

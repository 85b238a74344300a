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

/** Whether a message surely asks something that the records may answer, and complains of nothing. */
export function asksForRecords(text: string) {
  const { label, probability } = intentGuesses(featuresOf(nothingKnown, text))[0]!
  return probability > surely && ![...troubles, 'remark', 'none'].includes(label)
}

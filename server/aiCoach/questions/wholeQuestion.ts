/**
 * Recognises what riders ask most, however they put it: "what's my record here for a day when only the ducks are happy?"
 * asks for the best lap in the wet. Such a message is then answered as if it were asked in plain words.
 */

import models from 'virtual:coachModel'
import type { AiCoachCategory } from '@/contract/aiCoach'
import type { Texts } from '../../lib/language'
import { classifier } from '../../lib/textClassifier'
import { wholeFeaturesOf } from './features'
import type { Names } from './namedRecords'
import { event } from './plainQuestions/event'
import { motorcycle } from './plainQuestions/motorcycle'
import { progress } from './plainQuestions/progress'
import { session } from './plainQuestions/session'
import { setup } from './plainQuestions/setup'
import { tire } from './plainQuestions/tire'
import { track } from './plainQuestions/track'
import { training } from './plainQuestions/training'

/** By the labels of the examples (`examples/wholes`), the page first. */
export const plainQuestions: Record<AiCoachCategory, Record<string, Texts>> = {
  session,
  event,
  track,
  progress,
  tire,
  motorcycle,
  setup,
  training,
}

const guessesOf = classifier(models.wholes)

/** So likely it must be that nothing else is meant. */
export const surely = 0.97
/** The same for one of two halves that both mean something. */
export const likely = 0.75

/** The plain question that a message on a page means, if that is likely enough. */
export function plainQuestion(
  known: Names,
  { text, category }: { text: string; category: AiCoachCategory },
  least = surely,
) {
  const ofPage = guessesOf(wholeFeaturesOf(known, text, category)).filter(({ label }) =>
    label.startsWith(`${category}/`),
  )
  const sum = ofPage.reduce((all, { probability }) => all + probability, 0)
  const { label, probability } = ofPage[0]!
  const name = label.slice(category.length + 1)
  const texts = plainQuestions[category][name] // none for what is asked beside these
  return texts && probability / sum > least ? { name, texts } : undefined
}

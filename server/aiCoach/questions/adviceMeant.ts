/**
 * Recognises what general advice a message asks for, however it is put: "had a guy on my tail all session, do i just pull
 * over?" asks whether to let others past. Such a message is then answered as if it were asked in plain words.
 */

import models from 'virtual:coachModel'
import type { Texts } from '../../lib/language'
import { classifier } from '../../lib/textClassifier'
import { featuresOf, nothingKnown } from './features'
import { body } from './plainAdvice/body'
import { day } from './plainAdvice/day'
import { garage } from './plainAdvice/garage'
import { handling } from './plainAdvice/handling'
import { riding } from './plainAdvice/riding'
import { ridingOn } from './plainAdvice/ridingOn'

/** By the labels of the examples (`examples/advice`). */
const plainAdvice: Record<string, Record<string, Texts>> = {
  riding: { ...riding, ...ridingOn },
  day,
  body,
  garage,
  handling,
}

const guessesOf = classifier(models.advice)

function textsOf(label: string): Texts | undefined {
  const [group = '', name = ''] = label.split('/')
  return plainAdvice[group]?.[name]
}

/** The plain question for advice that a message means, if that is likelier than `least`, and its group. */
export function adviceMeant(text: string, least: number) {
  const guesses = guessesOf(featuresOf(nothingKnown, text))
  const { label } = guesses[0]!
  const texts = textsOf(label)
  // some ask for the same in the end
  const probability = guesses
    .filter((one) => textsOf(one.label)?.en === texts?.en)
    .reduce((sum, guess) => sum + guess.probability, 0)
  return texts && probability > least ? { group: label.split('/')[0]!, texts } : undefined
}

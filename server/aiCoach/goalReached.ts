/** "Have I reached the target I set myself for Brno?" is about the rider's own goal there, not about his best lap. */

import { plain } from '../lib/plainText'
import { reachedGoal } from './answers/goalAnswers'
import { anyOf } from './questions/askingHow'
import { clausesOf, startsAsking } from './questions/parsedQuestion'
import type { Talk } from './talk'

const reached = anyOf([
  '(reach(ed)?|hit|met|made|got to|beat(en)?|cracked) (the|my) (\\w+ )?(target|goal)',
  'ziel\\w* (\\w+ ){0,6}(erreicht|geschafft|geknackt|gepackt)',
  '(osiagn\\w+|dobil\\w*|doszl\\w*|zrealizowal\\w*|zrobil\\w*) (juz |do |swoj |moj |ten )*cel\\w*',
  '(llegado|llegue|alcanzado|alcance|cumplido|cumpli|conseguido|consegui|logrado|logre) (ya |al |a |el |la |mi )*(objetivo|meta)',
])

export function goalReached({ records, formatter, category, question, scope }: Talk) {
  const isOfRiding = category === 'progress' || category === 'track'
  const isOnly = clausesOf(question.text).filter(startsAsking).length < 2
  return isOfRiding && isOnly && !!scope.place && reached.test(plain(question.text))
    ? () => reachedGoal(records, formatter, scope)
    : undefined
}

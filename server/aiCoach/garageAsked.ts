/** Questions about the garage whose words of money, parts or tires would lead to a neighbouring figure. */

import { plain } from '../lib/plainText'
import type { Answer } from './answer'
import type { CoachQuestion } from './answers/answerParts'
import { cheaperBike } from './answers/cheaperBike'
import { garageChoice } from './answers/garageChoices'
import { whyNoStart } from './answers/notStarting'
import { orderingTire } from './answers/orderingTire'
import { partKindsIn } from './answers/partAnswers'
import { paidThen, priceAhead, serviceAhead } from './answers/serviceAhead'
import { partPrices } from './answers/spendingAnswers'
import { worthKeeping } from './answers/worthKeeping'
import type { Formatter } from './formatter'
import { longestUnderstood } from './questions/followUps'
import { namesOf } from './questions/namedRecords'
import { parseQuestion } from './questions/parsedQuestion'
import { scopeOf } from './questions/scope'
import { topicsIn } from './questions/topics'
import type { RiderRecords } from './riderRecords'

/** On these pages, a part is no part of what they show. */
const besideGarage = ['track', 'setup', 'session', 'tire']

/** "Which gearing suits Brno?", "and what does such a sprocket cost?" */
function priceOfPart(records: RiderRecords, formatter: Formatter, question: CoachQuestion) {
  const { category, text } = question
  const said = plain(text)
  const isAsked = besideGarage.includes(category) && priceAhead.test(said) && !paidThen.test(said)
  // "what does a lap cost me in chain?" is recorded nowhere
  return isAsked && partKindsIn(text).length && !topicsIn(text).has('lap')
    ? partPrices(
        records,
        formatter,
        scopeOf(records, formatter, question, parseQuestion(namesOf(records), text)),
      )
    : undefined
}

/** `last` is the message before. */
export async function garageAsked(
  records: RiderRecords,
  formatter: Formatter,
  question: CoachQuestion,
  last?: string,
): Promise<Answer | undefined> {
  if (question.text.length > longestUnderstood) return undefined
  const noStart = whyNoStart(formatter, question, last)
  if (noStart || question.category === 'training') return noStart
  return (
    garageChoice(formatter, question) ??
    worthKeeping(records, formatter, question) ??
    cheaperBike(records, formatter, question.text) ??
    orderingTire(records, formatter, question) ??
    (await serviceAhead(records, formatter, question, last)) ??
    priceOfPart(records, formatter, question)
  )
}

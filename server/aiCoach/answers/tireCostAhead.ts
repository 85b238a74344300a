/** Follow-ups to what a lap on a tire has cost: "and per km?", "and if I do another 100 laps on it?" */

import type { Tire } from '@/contract/tires'
import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import type { Answer } from '../answer'
import type { Formatter } from '../formatter'
import { anyOf } from '../questions/askingHow'
import { rateNamed } from '../questions/rates'
import type { RiderRecords } from '../riderRecords'
import type { CoachQuestion } from './answerParts'
import { pricePerKm, pricePerLap } from './tireAnswers'

/**
 * Here {laps:lap} takes the new total, the laps already ridden plus the extra ones, because the
 * price is spread over the whole life of the tire.
 */
const later: Texts = {
  en: 'Then {amount} a lap: {price} over {laps:lap}.',
  pl: 'Wtedy {amount} za okrążenie: {price} na {laps:lap}.',
  de: 'Dann {amount} pro Runde: {price} auf {laps:lap}.',
  es: 'Entonces {amount} por vuelta: {price} entre {laps:lap}.',
}

/**
 * The number stands before or after the word for "more", so it lands in a different group from one
 * alternative to the next. The caller therefore takes the whole match and looks for the digits in
 * it. Each alternative requires digits.
 */
const moreLaps = anyOf([
  '(another|more|extra|further) (\\d+)( laps)?|(\\d+) (more|extra|further|other)( laps)?',
  '(noch|nochmals?|weitere) (\\w+ )?(\\d+)( runden)?|(\\d+) (weitere|mehr)( runden)?',
  '(jeszcze|kolejne|dodatkowe) (\\w+ )?(\\d+)|(\\d+) (wiecej|kolejnych)',
  '(otras?|otros) (\\d+)|(\\d+) (vueltas )?mas',
])
/** "And per km?" */
const mostWords = 5

function afterMore(tire: Tire, { say, money }: Formatter, more: number): Answer | undefined {
  const { purchasePrice: price, currency } = tire
  // With a price of 189, 150 laps so far and 100 more, the total is 250 laps: 18900 / 250 is 75.6,
  // rounded to 76, which gives 0.76 a lap. A price that is null or 0 gives no answer.
  const laps = tire.laps + more
  return price
    ? {
        head: say(later, {
          amount: money(Math.round((100 * price) / laps) / 100, currency),
          price: money(price, currency),
          laps,
        }),
        isOfAll: true,
      }
    : undefined
}

export function tireCostAhead(
  records: RiderRecords,
  formatter: Formatter,
  { category, id, text }: Pick<CoachQuestion, 'category' | 'id' | 'text'>,
  lastAnswer = '',
): Answer | undefined {
  const tire = category === 'tire' ? records.tires().find((one) => one.id === id) : undefined
  const told = tire && pricePerLap(tire, formatter)
  // The sentence is worked out again and looked for in the last answer, which shows that the talk
  // was about the lap price of this tire. It has to read the same as before, apart from what plain
  // evens out. Pages without a tire end here too.
  if (!told || !plain(lastAnswer).includes(plain(told))) return undefined
  const said = plain(text)
  const [more] = moreLaps.exec(said) ?? []
  // The match always holds digits, so exec finds some, and Number turns its one-element result
  // into the number: "another 100 laps" gives 100.
  if (more) return afterMore(tire, formatter, Number(/\d+/.exec(more)))
  // Short follow-ups such as "and per km?" count; a sentence of more than five words is left for
  // others to answer.
  const isRate = said.split(' ').length <= mostWords && rateNamed(said) === 'km'
  const head = isRate && pricePerKm(tire, formatter)
  return head ? { head, isOfAll: true } : undefined
}

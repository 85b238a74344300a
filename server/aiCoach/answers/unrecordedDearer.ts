/** "Which was dearer, the entry fee or the hotel?" Without the one, there is nothing to compare. */

import { plain } from '../../lib/plainText'
import type { Formatter } from '../formatter'
import { anyOf } from '../questions/askingHow'
import { unrecordedCostsIn } from '../questions/costsOfRiding'
import type { RiderRecords } from '../riderRecords'
import type { CoachQuestion } from './answerParts'
import { priceOf } from './eventPrices'
import { notRecordedCosts } from './unrecordedCosts'

/**
 * One pattern for each language, in plain letters: "gunstiger" stands for "günstiger", so the text
 * must have gone through `plain` first.
 */
const dearer = anyOf([
  'dearer|pricier|cheaper|more expensive|less expensive|cost\\w* (me )?(more|less)|(paid|pay|spen[dt]) (\\w+ )?(more|less)|bigger (bill|hit)',
  'teurer|teuerer|billiger|gunstiger|(mehr|weniger) (\\w+ ){0,7}(ge)?(kostet|zahlt|bezahlt|ausgegeben)|kostet\\w* (mehr|weniger)',
  'drozs\\w+|drozej|tans\\w+|taniej|(wiecej|mniej) (\\w+ )?(kosztowal|wydal|zaplacil|wyszl|poszl)\\w*|(kosztowal|wydal|zaplacil|wyszl|poszl)\\w* (\\w+ )?(wiecej|mniej)',
  'mas (car|barat)[oa]|(costo|costaron|gaste|pague|salio|fue) (\\w+ )?(mas|menos)|(mas|menos) (me )?(costo|gaste|pague|salio)',
])
/**
 * A comparison needs a word that joins its two sides. The lone "o" and "u" are the Spanish "or".
 */
const either = /\b(or|than|oder|als|wie|czy|albo|lub|niz|o|u|que)\b/

export function unrecordedDearer(
  records: RiderRecords,
  formatter: Formatter,
  { category, id, text }: CoachQuestion,
) {
  const asked = plain(text)
  const things = unrecordedCostsIn(asked)
  // All three must hold. "Which was dearer, the fee or the hotel?" passes if the hotel is among
  // the unrecorded costs; without "or" or "than" it is left to other answers.
  if (!things.length || !dearer.test(asked) || !either.test(asked)) return undefined
  const missing = notRecordedCosts(
    things.map(({ name }) => name),
    formatter,
  )
  // The price is looked up just on the page of an event, and if the asker may see events.
  // Otherwise the answer is the head alone.
  const event = category === 'event' && records.sees('events') ? records.event(id) : undefined
  return { head: missing, facts: [event && priceOf(event, formatter).head] }
}

/** "Do they have a noise limit? Not sure my exhaust is ok" is one question, in however many sentences. */

import { plain } from '../lib/plainText'
import type { CoachQuestion } from './answers/answerParts'
import { asksOwnNoise, ownNoise } from './answers/ownNoise'
import type { Formatter } from './formatter'
import type { Reply } from './meanings'
import { namesOf } from './questions/namedRecords'
import { clausesOf, parseQuestion, startsAsking } from './questions/parsedQuestion'
import { scopeOf } from './questions/scope'
import type { RiderRecords } from './riderRecords'

/**
 * Gives undefined unless the page is an event or a track, the records see events and the text asks
 * about the rider's own noise.
 */
export function noiseAsked(
  records: RiderRecords,
  formatter: Formatter,
  asked: CoachQuestion,
): Reply | undefined {
  const isThere = asked.category === 'event' || asked.category === 'track'
  const isAsked = isThere && records.sees('events') && asksOwnNoise(plain(asked.text))
  // Two clauses that each start asking are two questions, and a single noise answer would leave
  // the other one open.
  if (!isAsked || clausesOf(asked.text).filter(startsAsking).length > 1) return undefined
  const scope = scopeOf(records, formatter, asked, parseQuestion(namesOf(records), asked.text))
  // The scope is worked out beforehand, but ownNoise runs when the answer is called for.
  return { kind: 'figure', answer: () => ownNoise(records, formatter, scope) }
}

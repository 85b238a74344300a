/** "Which front have I got on, and how many laps has it done?" means the laps of that very tire. */

import { plain } from '../lib/plainText'
import { tireLaps } from './answers/answersByWords'
import { wheelIn } from './answers/ownedTires'
import { anyOf } from './questions/askingHow'
import { clausesOf } from './questions/parsedQuestion'
import { scopeOf } from './questions/scope'
import type { Talk } from './talk'

/**
 * Answers a two-part question, which tire is fitted and how many laps it has done, by finding the
 * tire on a ride and then asking the tire's own lap answer. The wheel comes from the scope already
 * read, and the wheel picks which tire field of the rides is used. A ride that belongs to the open
 * page wins over the first one in the list. The question is then read again as if asked on that
 * tire's page. Undefined means that it is not answered here.
 */
const whatIsOn = anyOf([
  '(what|which|wot) (\\w+ ){0,6}(on|fitted|mounted|running|run|using)',
  '(was|welche\\w*|wos) (\\w+ ){0,7}(drauf|montiert|aufgezogen|drob\\w*|fahre?)',
  '(co|jak\\w+|ktor\\w+) (\\w+ ){0,6}(mam|zalozon\\w*|jezdze|jade|jest)|(co|jak\\w+|ktor\\w+) mam',
  '(que|q|k|cual) (\\w+ ){0,6}(llevo|tengo|puest[oa]|montad[oa]|uso)|(que|q|k|cual) (llevo|tengo)',
])
const lapsOfIt = anyOf([
  'how many laps (\\w+ ){0,3}(it|that|they|this|on it|done|got|has|have)',
  'wie ?viele? runden (\\w+ ){0,3}(der|die|er|hat|ham|haben|drauf|runter)',
  'ile (\\w+ ){0,2}(okrazen|kolek)( (\\w+ ){0,2}(ma|zrobil\\w*|przejechal\\w*))?',
  'cuantas vueltas (\\w+ ){0,2}(lleva\\w*|tiene\\w*|ha|han)',
])

export function lapsOfWheel({ records, formatter, category, question, now, scope }: Talk) {
  const text = plain(question.text)
  const wheel = wheelIn(scope.said)
  // Both halves must be asked, and in more than one clause, so a plain "how many laps has it done"
  // is not taken here.
  const isAsked = whatIsOn.test(text) && lapsOfIt.test(text) && clausesOf(question.text).length > 1
  if (!wheel || !isAsked || category === 'tire' || !records.sees('sessions')) return undefined
  const end = wheel === 'Front' ? 'frontTireId' : 'rearTireId'
  const rides = records.rides().filter((ride) => ride[end])
  // The page may be a session, an event or a motorcycle, so its id is compared with all three. The
  // check for an empty id keeps a page without one from matching a ride whose own field is empty
  // too.
  const ofPage = rides.find(
    ({ id, eventId, motorcycleId }) =>
      [id, eventId, motorcycleId].includes(question.id) && !!question.id,
  )
  const id = (ofPage ?? rides[0])?.[end]
  // A ride can name a tire that is not among the rider's tires, and then there is nothing to count
  // for.
  if (!id || !records.tires().some((tire) => tire.id === id)) return undefined
  const page = { ...question, category: 'tire' as const, id }
  // Words, names and dates are emptied so that the new scope rests on the tire's page and is not
  // narrowed by what the question said.
  const ofTire = scopeOf(records, formatter, page, { ...now, words: [], named: {}, dates: {} })
  return () => tireLaps(records, formatter, ofTire)
}

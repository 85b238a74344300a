/** "Is anything entered for 2027 at Poznań?", "what does it cost?": also events that are still to be booked. */

import { plain } from '../lib/plainText'
import type { CoachQuestion } from './answers/answerParts'
import { isOnDays } from './answers/eventAsked'
import { priceOf } from './answers/eventPrices'
import { lineup } from './answers/lineup'
import type { Formatter } from './formatter'
import type { Reply } from './meanings'
import { anyOf } from './questions/askingHow'
import { namesOf } from './questions/namedRecords'
import { namesOnly } from './questions/namesOnly'
import { parseQuestion } from './questions/parsedQuestion'
import { type Scope, scopeOf } from './questions/scope'
import { beside } from './questions/topics'
import type { RiderRecords } from './riderRecords'

/**
 * Answers whether anything is entered for certain days, and what those events cost when the rider
 * asks that next. The first question is turned into a scope of days and perhaps a track, which
 * goes to the lineup. The second, "what does it cost?", names no days itself, so the message
 * before it is read again in the same way and the coming events on its days are priced.
 */
const year = '(?:\\d{4}|next year|nachstes jahr|przyszlym roku|proximo ano|ano que viene)'
/**
 * In English a year can stand in for the word "entered", but it must then end the message, as in
 * "anything in 2027". "Anything entered" needs no year here; the days are checked later through
 * the scope.
 */
const anythingEntered = anyOf([
  `(anything|something|any (events?|track ?days?|dates?)) (\\w+ )?(entered|booked|planned|scheduled|lined up|noted|down|in (the|my) calendar)|anything (here |there |in )*${year}( here| there)?$`,
  '(ist|steht|steh|hab|habe|hob|haben|gibt|gibts)\\b.*\\b(was|etwas|irgendwas)\\b.*\\b(eingetragen|gebucht|geplant|an|drin|vorgemerkt|kalender)',
  `(mam|mamy|jest|sa)\\b.*\\b(cos|cokolwiek)\\b.*\\b(wpisan\\w+|zapisan\\w+|zarezerwowan\\w+|zaplanowan\\w+|kalendarzu|${year})`,
  `(hay|tengo|tenemos|esta)\\b.*\\balgo\\b.*\\b(apuntad\\w+|anotad\\w+|reservad\\w+|previst\\w+|planead\\w+|calendario|${year})`,
])
/**
 * Topics that may come up beside the question; a message that also names another one is left to
 * other answers.
 */
const ofCalendar = beside('event track here day booked lineup left season next note details')

/**
 * Tied to both ends, so "what does it cost" matches and "what does it cost to fix" does not.
 */
const whatItCosts = anyOf([
  '^(and |so )?(what|how much) (does|do|would|will|is|s) (it|that|they|this|those)( cost| run me)*$',
  '^(und )?(was|wie ?viel) (kostet|kosten|kost|macht) (das|die|es|s|der)( denn| dann)*$',
  '^(a |i )?ile (to )?(kosztuje|kosztuja|bedzie kosztowac)( to)?$',
  '^(y )?cuanto (cuesta|cuestan|vale|sale|es)( eso| esto)?$',
])

/** The days and the track that a message asks for, if it wants to know whether anything is entered then. */
function asksIfEntered(
  records: RiderRecords,
  formatter: Formatter,
  asked: CoachQuestion,
): Scope | undefined {
  if (!anythingEntered.test(plain(asked.text))) return undefined
  const scope = scopeOf(records, formatter, asked, parseQuestion(namesOf(records), asked.text))
  // Without days there is nothing to look up.
  if (!scope.coming || !namesOnly(scope.said, ofCalendar)) return undefined
  const isHere = asked.category === 'track' || scope.said.has('here')
  // A track named in the message wins. The track of the scope is used on a track page or after
  // "here"; elsewhere the question is taken to cover all tracks.
  const place = scope.places[0] ?? (isHere ? scope.place : undefined)
  // The category follows the place, and the words and nuances are emptied because they have done
  // their work in the checks above. These fields must come after the spread to replace its values.
  return {
    ...scope,
    place,
    category: place ? 'track' : 'progress',
    said: new Set(),
    nuances: new Set(),
  }
}

const pages = ['event', 'track', 'progress']

export function enteredThen(
  records: RiderRecords,
  formatter: Formatter,
  asked: CoachQuestion,
  lastMessage = '',
): Reply | undefined {
  if (!pages.includes(asked.category) || !records.sees('events')) return undefined
  const scope = asksIfEntered(records, formatter, asked)
  if (scope) return { kind: 'figure', answer: () => lineup(records, formatter, scope) }
  // The copy keeps the page of the present question and swaps in the earlier text.
  const told = whatItCosts.test(plain(asked.text).trim())
    ? asksIfEntered(records, formatter, { ...asked, text: lastMessage })
    : undefined
  // When told is undefined, the first filter lets no event through, so the function ends in
  // undefined.
  const events = records
    .comingEvents()
    .filter((one) => told?.coming && isOnDays(one, told.coming))
    .filter(({ trackId }) => !told?.place || trackId === told.place.id)
  const prices = events.map((one) => priceOf(one, formatter).head)
  // An event list without a match gives no reply instead of an empty one.
  return prices.length
    ? { kind: 'figure', goesOn: true, answer: () => ({ head: prices.join(' '), isOfAll: true }) }
    : undefined
}

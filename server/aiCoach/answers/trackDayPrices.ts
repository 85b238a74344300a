/** "Which track is cheapest per day?": the tracks by what a day of their events cost. */

import { plain } from '../../lib/plainText'
import type { Answer } from '../answer'
import { type Formatter, plainly } from '../formatter'
import { anyOf } from '../questions/askingHow'
import { namesAllTracks } from '../questions/pageCosts'
import { rateNamed, rateOfPrice } from '../questions/rates'
import type { Scope } from '../questions/scope'
import type { RiderRecords } from '../riderRecords'
import { calendarTexts } from './calendarTexts'
import { isIn } from './costGroups'
import { priceOfDayText } from './dearestTrackDay'
import { dayOf, eventsToPay } from './eventAsked'
import { daysOfEvent } from './eventFigures'
import { groupsOf } from './sessionFigures'

const whichTrack = anyOf([
  '(which|what)( \\w+){0,3} (tracks?|circuits?)|where',
  'welche[rsn]? (\\w+ )?(\\w*strecken?|kurs|ring)|wo',
  '(ktor|jak)\\w+ (\\w+ )?tor(y|ze|ow|ach)?|gdzie',
  '(que|q|cual|cuales)( \\w+){0,3} (circuitos?|pistas?|trazados?)|donde',
])
/**
 * "least" and "less" say nothing of money by themselves, so this list counts only if the message
 * also asks for a price per day. The same goes for "most" in dear.
 */
const cheap = anyOf([
  'cheap\\w*|least|less',
  '(billig|gunstig)\\w*|wenigsten',
  '(naj)?tan(i|sz|io|iej)\\w*|najmniej',
  'barat\\w*|economic\\w*|menos',
])
const dear = anyOf([
  'dear(er|est)|expensive|pric(e|i)(y|er|est)|most',
  'teuer\\w*|teur\\w*|meisten',
  '(naj)?dro(g|z)\\w*|najwiecej',
  'car[oa]s?|mas',
])
/**
 * Words that speak of a price on their own; they need no further sign that money is meant.
 */
const byItself = anyOf([
  'cheap\\w*|dear(er|est)|expensive|pric(i|e)(er|est|y)',
  'billig\\w*|gunstig\\w*|teuer\\w*|teur\\w*',
  '(naj)?tan(i|sz)\\w*|(naj)?dro(g|z)\\w*',
  'barat\\w*|economic\\w*|car[oa]s?',
])
/** What belongs to no event has no price at a track. */
const ofOther = anyOf([
  't[iy]res?|fuel|petrol|hotels?|parts?|food|travel',
  'reifen|sprit|benzin|hotels?|teile|essen|anreise',
  'opon\\w*|paliw\\w*|benzyn\\w*|hotel\\w*|czesc\\w*|jedzeni\\w*|dojazd\\w*',
  'neumaticos?|gomas?|gasolina|hotel(es)?|piezas?|comida|viaje',
])

/**
 * "Which track costs least per day?" needs rateOfPrice to confirm the price, "Which track is
 * cheapest per day?" doesn't. A message that names all tracks needs no ranking word, only a price
 * per day.
 */
function asksPricesOfDay(text: string) {
  if (rateNamed(text) !== 'day' || ofOther.test(text)) return false
  const isPriced = rateOfPrice(text) === 'day'
  const isRanked = byItself.test(text) || (isPriced && (cheap.test(text) || dear.test(text)))
  return (whichTrack.test(text) && isRanked) || (namesAllTracks(text) && isPriced)
}

export function trackDayPrices(
  records: RiderRecords,
  formatter: Formatter,
  { message, scopeNow }: { message: string; scopeNow: () => Scope },
): Answer | undefined {
  const text = plain(message)
  if (!asksPricesOfDay(text) || !records.sees('events')) return undefined
  // The scope is worked out only once the question is known to be this one.
  const scope = scopeNow()
  // Events without a price, or with a price of 0, are left out, as are those after today: they
  // would distort what a day has cost.
  const paid = eventsToPay(records).filter(
    ({ price, startDate, track }) =>
      !!price && !!track && dayOf(startDate) <= records.today && isIn(scope, startDate),
  )
  // Cheapest first is the default, also if a message has words of both kinds.
  const isForDearest = dear.test(text) && !cheap.test(text)
  const ranked = [...groupsOf(paid, ({ track }) => track?.name ?? '')]
    .map(([track, events]) => {
      const sum = events.reduce((all, { price }) => all + (price ?? 0), 0)
      const days = events.reduce((all, event) => all + daysOfEvent(event), 0)
      // Divides the whole sum by all days, so longer events weigh more: 300 for two days and 120
      // for one give 420 / 3 = 140, not the 135 between 150 and 120. Rounded to two decimals.
      return { track, price: Math.round((100 * sum) / days) / 100 }
    })
    .toSorted((one, other) => (isForDearest ? other.price - one.price : one.price - other.price))
    .map(({ track, price }) => priceOfDayText(plainly(track), price, formatter))
  return ranked.length
    ? { head: `${ranked.join('; ')}.`, facts: [formatter.say(calendarTexts.onlyEntered)] }
    : undefined
}

/** After what an event cost: "was it more than Brno?", "cheaper in June?" and "and Brno?" are about each event there or then. */

import { plain } from '../lib/plainText'
import { costsAgainst, eventsToCompare } from './answers/costsAgainst'
import { costOfDays } from './answers/eventCosts'
import { priceOf } from './answers/eventPrices'
import type { Reply } from './meanings'
import { eventPaid } from './moreOfEventCosts'
import { costsTold } from './moreOfEventSum'
import { anyOf } from './questions/askingHow'
import { asksAllIn } from './questions/listsAndCosts'
import { namesOnly } from './questions/namesOnly'
import { ofMoney } from './questions/ofMoney'
import { type ParsedQuestion, topicsOf } from './questions/parsedQuestion'
import { beside, type Topic } from './questions/topics'
import type { Talk } from './talk'

/** What a question may name that sets one price against another. */
const besidePrices: Topic[] = beside('track event day compare most left weekend progress', ofMoney)
const saysOnlyCosts = (one: ParsedQuestion) =>
  namesOnly(topicsOf(one), besidePrices) && !ofRiding.some((topic) => topicsOf(one).has(topic))

const againstOther = anyOf([
  '(more|less|dearer|cheaper|pricier|expensive|costlier)( (\\w+ ){0,2}than)?',
  '(mehr|weniger|teurer|billiger|gunstiger)( (als|wie|wia))?',
  '(wiecej|mniej|droz\\w+|tansz\\w+|taniej)( (niz|od))?',
  '(mas|menos)( (car[oa]|barat[oa]|economic[oa]))?( (que|q))?',
])

/** "More in June?" may count more than money. */
const thanThat =
  /\b(than|als|wie|wia|niz|od|que|q|dearer|cheaper|pricier|expensive|teurer|billiger|gunstiger|droz\w+|tansz\w+|taniej|car[oa]|barat[oa])\b/
/** "Did I ride more than at Brno?" */
const ofRiding: Topic[] = ['ride', 'rode', 'lap', 'km', 'session', 'fast', 'faster', 'slow']

/** "What did that weekend cost me all in?", "was it more than Brno?", "more than the one in June?" */
function againstOthers(talk: Talk): Reply | undefined {
  const { records, formatter, question, now, scope, before } = talk
  const text = plain(question.text)
  const trackId = now.named.place?.id
  const [days, ...moreDays] = scope.times
  const isOther = !moreDays.length && (trackId || (days && thanThat.test(text)))
  const isAsked = isOther && againstOther.test(text) && saysOnlyCosts(now)
  const own = isAsked ? eventPaid(talk, before) : undefined
  if (!own || own.trackId === trackId) return undefined
  const isOfAll = asksAllIn(plain(before.at(-1) ?? '')) || costsTold(talk, own).isOfAll
  const others = eventsToCompare(records, own, { trackId, days })
  const told = costsAgainst(records, formatter, { own, others, isOfAll })
  return told && { kind: 'figure', goesOn: true, answer: () => told }
}

const onlyPlace =
  /^(and |und |a |i |y |what about |was ist mit |co z |que hay de )*(at |in |for |bei |w |na |en )?\w+( \w+)?$/

/** "And Brno?": the price of each event there, as none of them is the one of that day. */
function pricesThere(talk: Talk): Reply | undefined {
  const { records, formatter, question, now, scope, before } = talk
  const trackId = now.named.place?.id
  const isOnly = !!trackId && !scope.times.length && onlyPlace.test(plain(question.text))
  const own =
    isOnly && namesOnly(topicsOf(now), ['track', 'here']) ? eventPaid(talk, before) : undefined
  const others = own && own.trackId !== trackId ? eventsToCompare(records, own, { trackId }) : []
  const prices = others.map(
    (one) => (costOfDays(records, formatter, one) ?? priceOf(one, formatter)).head,
  )
  return prices.length
    ? { kind: 'figure', goesOn: true, answer: () => ({ head: prices.join(' '), isOfAll: true }) }
    : undefined
}

export const otherEventsPaid = (talk: Talk): Reply | undefined =>
  talk.category === 'event' && talk.records.sees('events')
    ? (againstOthers(talk) ?? pricesThere(talk))
    : undefined

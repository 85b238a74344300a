/** The entry fee by itself, "how much was it?", and with the parts of the day, "what did fee and pads come to?" */

import { plain } from '../lib/plainText'
import type { CoachQuestion } from './answers/answerParts'
import { feeAndWork, feeAsked } from './answers/eventPrices'
import { partKindsIn } from './answers/partAnswers'
import type { Formatter } from './formatter'
import type { Reply } from './meanings'
import { anyOf } from './questions/askingHow'
import { longestUnderstood } from './questions/followUps'
import { namesOf } from './questions/namedRecords'
import { namesOnly } from './questions/namesOnly'
import { ofMoney } from './questions/ofMoney'
import { clausesOf, parseQuestion } from './questions/parsedQuestion'
import { scopeOf } from './questions/scope'
import { beside, nuancesIn, partKindNames, topicsIn } from './questions/topics'
import type { RiderRecords } from './riderRecords'

/**
 * Answers what the entry fee of an event was, by itself or together with the parts of that day. A
 * short "how much was it?" or "just the fee" says too little alone, so the message before it
 * decides whether the fee is meant. A question that joins the fee or the day with parts is
 * recognised by splitting it at "and" or "plus". Both kinds use the same scope and differ in the
 * function that gives the figures.
 */
const howMuchWasIt = anyOf([
  '^(so |and )?how much (was|is) (it|that)( again| now| then)*$',
  '^(und |also )?(wie ?viel|was) (war|ist|hat|kostete) (das|es|s)( (schon|wieder|nochmal|noch|mal|denn|gleich|gekostet))*$',
  '^(a |i )?ile (to )?(bylo|wynosilo|wynioslo|kosztowalo)( (to|znowu|wlasciwie))*$',
  '^(y )?cuanto (era|fue|es|costo|salio)( (eso|al final|ya))*$',
])

/**
 * "Just the entry fee" must be the whole message, and it counts after a message about money.
 */
const onlyEntry = anyOf([
  '^(and |so )?(just |only |what about )*(the )?(entry|entrance|fee)( fee)?( alone| only| itself| by itself| on its own)*$',
  '^(und |also )?(nur |bloss |allein |was ist mit )*(das |die )?(start|nenn)(geld|gebuhr)( allein\\w*| nur| selbst)*$',
  '^(a |i )?(samo |sama |tylko )*(wpisowe|startowe|oplata startowa)( samo| tylko)*$',
  '^(y )?(solo |solamente |que hay de )*(la )?(inscripcion|cuota)( sola| solo| solamente| nada mas)*$',
])

/** "Is the entry fee paid?", but not "have I paid for the pads?" */
const ofPayment = beside('event day here track booked details', ofMoney)
const paid = /\b((be|ge)?zahlt|zoit|paid|settled|(za|o)plac\w+|pagad[oa]|pague)\b/
/**
 * Asked of the previous message: after "is it paid?", a following "how much was it?" means the
 * fee.
 */
const asksIfPaid = (text: string) => paid.test(plain(text)) && namesOnly(topicsIn(text), ofPayment)

const feeOrDay = anyOf([
  'fee|entry|day|weekend|event|trip',
  '(start|nenn)geld|startgebuhr|tag|wochenende|event',
  'wpisowe|startowe|dzien|weekend|wyjazd',
  'inscripcion|cuota|dia|finde|fin de semana|evento',
])
const withMore = anyOf([
  'and|plus|with|including',
  'und|plus|mit|samt|inklusive',
  'i|z|plus|razem z',
  'y|con|mas',
])
/**
 * Wider than ofPayment by the parts, which are wanted here and would rule out a question about the
 * fee alone.
 */
const ofParts = beside('braking brakes part service here track charged', partKindNames, ofPayment)

/**
 * Catches sums asked for without a word for money, such as "come to".
 */
const comesTo = /\b(comes? to|came to|salio|sale|salieron|wysz\w+|wyni\w+)\b/

/** "What did fee and pads come to?", but not "what did the pads cost that day?" */
function asksWithParts(text: string) {
  // "What did fee and pads come to" becomes "what did fee" and "pads come to".
  const [first = '', ...rest] = text.split(withMore)
  // A split by a pattern with groups can also put undefined into the list, which the filter
  // removes along with empty pieces.
  const more = rest.filter(Boolean).join(' ')
  // The order counts: fee or day before the joining word, parts after it and none before.
  const isNamed = feeOrDay.test(first) && !partKindsIn(first).length && partKindsIn(more).length > 0
  return isNamed && namesOnly(topicsIn(text), ofParts)
}

export function entryFeeAsked(
  records: RiderRecords,
  formatter: Formatter,
  asked: CoachQuestion,
  lastMessage = '',
): Reply | undefined {
  const isShort = asked.text.length <= longestUnderstood
  if (asked.category !== 'event' || !isShort || !records.sees('events')) return undefined
  const text = plain(asked.text).trim()
  // Only the last clause has to be "how much was it", so a remark may come before it.
  const clause = plain(clausesOf(asked.text).at(-1) ?? '').trim()
  const isOfFee =
    nuancesIn(asked.message ?? asked.text).has('entryFee') ||
    nuancesIn(lastMessage).has('entryFee') ||
    asksIfPaid(lastMessage)
  const isOfCosts = ofMoney.some((topic) => topicsIn(lastMessage).has(topic))
  // Each short form needs its own support: "it" needs a fee to refer to, and "just the fee" needs
  // earlier talk of costs.
  const isFee = (howMuchWasIt.test(clause) && isOfFee) || (onlyEntry.test(text) && isOfCosts)
  const isOfMoney = ofMoney.some((one) => topicsIn(text).has(one)) || comesTo.test(text)
  const isWhole = !isFee && isOfMoney && asksWithParts(text)
  if (!isFee && !isWhole) return undefined
  // Parsed from fixed words instead of the message, since "how much was it?" does not name what is
  // meant.
  const scope = scopeOf(records, formatter, asked, parseQuestion(namesOf(records), 'entry fee'))
  return {
    kind: 'figure',
    // The figures are worked out when the answer is called for, not when the question is
    // recognised.
    answer: () => (isWhole ? feeAndWork : feeAsked)(records, formatter, scope),
  }
}

/** Follow-ups to what was spent: what most of it went to, and which motorcycle is dearer. */

import { comparesBikeCosts, costsOfBikes } from './answers/bikeCosts'
import { kindsOfEachBike } from './answers/costKinds'
import { asksWhatMost, dearestShare, isOfCosts } from './answers/dearestShare'
import { costShares } from './answers/costShares'
import { namesTires } from './answers/costGroups'
import { dearestOfEvent } from './answers/eventCosts'
import { unrecordedIn } from './answers/unrecordedCosts'
import { plain } from '../lib/plainText'
import type { Reply } from './meanings'
import { anyOf, asksReasonOnly } from './questions/askingHow'
import { completed } from './questions/followUps'
import { topicsOf } from './questions/parsedQuestion'
import { ofMoney } from './questions/ofMoney'
import { unitAsked } from './questions/otherUnit'
import type { Scope } from './questions/scope'
import { askedBefore } from './questions/toldBefore'
import { nuancesIn, partsOf } from './questions/topics'
import type { Talk } from './talk'

const ofCosts = [
  'events_cost',
  'spent_parts',
  'spent_tires',
  'spent_all',
  'track_costs',
  'event_dearest',
]

/** What asks for the price of one event, on its page or on that of a ride. */
const ofWholeEvent = [
  'events_cost',
  'event_whole_cost',
  'event_details',
  'spent_all',
  'spent_parts',
]

const spent = { text: '', topics: ['spent' as const], languages: [] }

/** The costs that the last message asked for. */
function costsBefore(talk: Talk) {
  const { before, scopeOf } = talk
  const { readings } = completed(talk, before.at(-1)!, before.slice(0, -1))
  const [parsed] = readings
  // the verb may be misspelled
  const label = askedBefore(talk, before)?.label
  const money = label === 'spent_parts' ? [spent] : []
  return { label, scope: scopeOf({ ...parsed, words: [...parsed.words, ...money] }) }
}

/** "How much did I spend this year?", "and in percent?" */
export function sharesOfCosts(talk: Talk): Reply | undefined {
  const { records, formatter, question } = talk
  if (unitAsked(question.text) !== 'percent') return undefined
  const { scope } = costsBefore(talk)
  // tires have no day of purchase, and no motorcycle
  return isOfCosts(scope) && !namesTires(scope)
    ? { kind: 'figure', goesOn: true, answer: () => costShares(records, formatter, scope) }
    : undefined
}

/** "How much did I spend this year?", "what did most of it go to?" */
export function mostOfCosts(talk: Talk): Reply | undefined {
  const { records, formatter, category, question, now } = talk
  const isOfOtherTime = now.words.some(({ topics }) => partsOf(topics).includes('time'))
  if (isOfOtherTime || !asksWhatMost(question.text)) return undefined
  const { label, scope } = costsBefore(talk)
  const isOfDay = category === 'event' || category === 'session'
  if (isOfDay && label && ofWholeEvent.includes(label))
    return { kind: 'figure', goesOn: true, answer: () => dearestOfEvent(records, formatter, scope) }
  return isOfCosts(scope)
    ? { kind: 'figure', goesOn: true, answer: () => dearestShare(records, formatter, scope) }
    : undefined
}

/** The costs of motorcycles that a message compares: "which of the two is dearer?", or only "so which is dearer?" after what each cost. */
function bikesCompared(talk: Talk, text: string, before: string[]): Scope | undefined {
  const { read, scopeOf } = talk
  const now = read(text)
  const scope = scopeOf(now)
  if (comparesBikeCosts(scope)) return scope
  const isOpen = now.words.every(
    ({ topics }) =>
      topics.some((topic) => ofMoney.includes(topic)) ||
      partsOf(topics).every((part) => part === 'asking'),
  )
  const last = before.at(-1)
  if (!last || !isOpen || !nuancesIn(text).has('dearer')) return undefined
  const { parsed } = askedBefore(talk, before)!
  // "and the other one?" names a motorcycle, too
  const isOfBikes =
    !!parsed.named.motorcycle || before.slice(-2).some((one) => !!read(one).named.motorcycle)
  const isOfMoney = ofMoney.some((topic) => topicsOf(parsed).has(topic))
  const { motorcycle: _, ...named } = parsed.named
  return isOfBikes && isOfMoney ? scopeOf({ ...parsed, named }) : undefined
}

/** "What did I spend on this one?", "and on the Yamaha?", "so which is dearer?", "why?" */
export function dearerBike(talk: Talk): Reply | undefined {
  const { records, formatter, question, before } = talk
  if (!records.sees('maintenance') || records.motorcycles().length < 2) return undefined
  const asked = asksReasonOnly(question.text)
    ? bikesCompared(talk, before.at(-1)!, before.slice(0, -1))
    : undefined
  if (asked)
    return {
      kind: 'figure',
      goesOn: true,
      answer: () => kindsOfEachBike(records, formatter, asked),
    }
  if (comparesBikeCosts(talk.scope)) return undefined
  const compared = bikesCompared(talk, question.text, before)
  const costs = compared && costsOfBikes(records, formatter, compared)
  return costs && { kind: 'figure', goesOn: true, answer: () => costs }
}

/** What may stand beside a single thing: "and the fuel on its own?", "y de gasolina sola?" */
const besideThing = anyOf([
  'and|so|but|what about|how about|the|for|on its own|by itself|alone|only|just|costs?|money|how much|was|were|what',
  'und|aber|der|die|das|den|furs?|nur|allein(?:e|ig)?|kosten|geld|wie ?viel|war|was',
  'a|i|samo|sama|sam|za|na|tylko|koszty?|ile|byl[oa]?',
  'y|pero|el|la|los|las|de|en|por|solo|sola|solamente|coste|costo|cuanto|fue|era|salio',
])

/** "What did that weekend cost me?", "and the fuel on its own?" */
export function unrecordedPart(talk: Talk): Reply | undefined {
  const { formatter, question, before, scope } = talk
  const rest = plain(question.text).replaceAll(new RegExp(besideThing, 'g'), ' ').trim()
  if (!rest || /\s/.test(rest)) return undefined
  const missing = unrecordedIn(scope, formatter)
  const told = missing ? askedBefore(talk, before) : undefined
  return told && ofCosts.includes(told.label)
    ? { kind: 'figure', goesOn: true, answer: () => ({ head: missing }) }
    : undefined
}

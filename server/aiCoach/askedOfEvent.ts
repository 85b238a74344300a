/**
 * Questions on the page of an event whose words say surely what they ask: what it costs in all, where the rider sleeps,
 * what is ticked off or to be bought, and which day of its weekend was the quicker one.
 */

import { plain } from '../lib/plainText'
import type { CoachQuestion } from './answers/answerParts'
import { quickerWeekday, weekdaysCompared } from './answers/daysOfWeekend'
import { dayOf } from './answers/eventAsked'
import { tickedOnList } from './answers/eventPreparation'
import { isForPayment, wholeCost } from './answers/eventPrices'
import { unrecordedOfEvent } from './answers/eventUnrecorded'
import type { FigureAnswering } from './answers/figureAnswers'
import { inStock } from './answers/stockAnswers'
import { withUnrecorded } from './answers/unrecordedCosts'
import { weather } from './answers/weatherAnswers'
import type { Formatter } from './formatter'
import type { Reply } from './meanings'
import { unrecordedCostsIn } from './questions/costsOfRiding'
import { asksLeftToPay } from './questions/eventPage'
import { longestUnderstood } from './questions/followUps'
import { asksAllIn, asksTicked, asksToBuy, saysOnlyAllIn } from './questions/listsAndCosts'
import { namesOf } from './questions/namedRecords'
import { clausesOf, parseQuestion } from './questions/parsedQuestion'
import { isOver, type Scope, scopeOf } from './questions/scope'
import { beside, type Nuance, type Topic } from './questions/topics'
import { asksLodging } from './questions/unrecordedWords'
import type { RiderRecords } from './riderRecords'

/** Whoever names these asks for their costs, or for those of a longer time. */
const ofOtherCosts: Topic[] = beside(
  'tire tires part service stock oil season month lap km session corner average compare most',
)
const ofSome: Nuance[] = [
  ...(['cheapest', 'dearest', 'dearer', 'than', 'perDay', 'perKm', 'perMonth'] as const),
  ...(['perSession', 'entryFee', 'severalEvents', 'labour', 'isPaid'] as const),
]

/** What tells which event is meant, and which costs are named. */
const keptTopics: Topic[] = ['last', 'next', 'nextOne', 'here', 'fuel']
const keptNuances: Nuance[] = ['lodging', 'catering', 'travelling', 'sessionBefore', 'oneAfter']

const isOfWhole = (scope: Scope, text: string) =>
  asksAllIn(text) &&
  !ofOtherCosts.some((topic) => scope.said.has(topic)) &&
  !ofSome.some((one) => scope.nuances.has(one)) &&
  !isForPayment(scope) &&
  !asksLeftToPay(text) &&
  scope.places.every(({ id }) => id === scope.home?.id)

const whole: FigureAnswering = (records, formatter, scope) =>
  withUnrecorded(wholeCost)(records, formatter, {
    ...scope,
    said: new Set(['spent' as const, ...keptTopics.filter((topic) => scope.said.has(topic))]),
    nuances: new Set(keptNuances.filter((one) => scope.nuances.has(one))),
  })

/** "On which tires was I quicker, Saturday or Sunday?" is about more than the days. */
const besidePace: Topic[] = beside(
  'weather hot temperature wet dry train tire tires setup pressure',
)

/** The spare parts of which there are too few. */
const shortage = { id: '', corners: [], text: 'running low' }

export function askedOfEvent(
  records: RiderRecords,
  formatter: Formatter,
  asked: CoachQuestion,
): Reply | undefined {
  const isShort = asked.text.length <= longestUnderstood
  if (asked.category !== 'event' || !isShort || !records.sees('events')) return undefined
  const text = plain(asked.text)
  const event = records.event(asked.id)
  const named = weekdaysCompared(text)
  const clauses = clausesOf(asked.text).filter((clause) => !saysOnlyAllIn(plain(clause)))
  // "which day was I quicker, Saturday or Sunday?"
  if (clauses.length > (named.length ? 2 : 1)) return undefined
  const isAhead = !isOver(event, records.today)
  // "what should I order for lunch?"
  if (isAhead && asksToBuy(text) && !unrecordedCostsIn(text).length)
    return { kind: 'figure', answer: () => inStock(records, formatter, shortage) }
  const scope = scopeOf(records, formatter, asked, parseQuestion(namesOf(records), asked.text))
  const figure = (answer: FigureAnswering): Reply => ({
    kind: 'figure',
    answer: () => answer(records, formatter, scope),
  })
  // "is the weather better on Saturday or on Sunday?"
  if (named.length && scope.said.has('weather')) {
    const ofDays = scopeOf(records, formatter, asked, parseQuestion(namesOf(records), 'weather'))
    return { kind: 'figure', answer: () => weather(records, formatter, ofDays) }
  }
  const hasBegun = dayOf(event.startDate) <= records.today
  if (named.length && hasBegun && !besidePace.some((topic) => scope.said.has(topic)))
    return figure(() => quickerWeekday(records, formatter, { event, named }))
  // what is ticked off on the usual list today tells nothing of an event that is over
  if (asksTicked(text) && (isAhead || records.checklistOf(asked.id).length))
    return figure(tickedOnList)
  const lodging = asksLodging(text, scope) ? unrecordedOfEvent(scope, text) : undefined
  if (lodging) return figure(lodging)
  return isOfWhole(scope, text) ? figure(whole) : undefined
}

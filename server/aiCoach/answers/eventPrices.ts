/** Answers about what events cost, and whether they are paid. */

import type { Event } from '@/contract/events'
import { ridden } from './amountAnswers'
import type { Answer } from '../answer'
import { words } from './answerParts'
import { calendarTexts as texts } from './calendarTexts'
import { dayOf, ofEvent } from './eventAsked'
import type { FigureAnswering } from './figureAnswers'
import { type Formatter, plainly } from '../formatter'
import { infoOf, isAside } from './infoText'
import { dateRangeText, isOver, type Scope } from '../questions/scope'
import type { Topic } from '../questions/topics'
import { eventText } from './recordNames'
import type { RiderRecords } from '../riderRecords'

const priceOf = (event: Event<string>, formatter: Formatter): Answer => {
  const { say, money } = formatter
  const name = eventText(event, formatter)
  return {
    head:
      event.price === null
        ? say(texts.noFee, { event: name })
        : say(texts.fee, { event: name, price: money(event.price) }),
  }
}

/** Whether an event is paid no record tells, only whether it is booked. */
export const paymentOf = ofEvent((records, formatter, event) => {
  const open = isOver(event, records.today) ? texts.noPayment : texts.notBooked
  const text = event.status === 'booked' ? texts.bookedOnly : open
  return {
    head: formatter.say(text, { event: eventText(event, formatter) }),
    facts: [priceOf(event, formatter).head],
  }
})

const sumOf = (events: Event<string>[]) => events.reduce((sum, { price }) => sum + (price ?? 0), 0)

/** The events that cost the rider money. Those that he only considers cost nothing yet. */
export const eventsToPay = (records: RiderRecords) =>
  records.events().filter((event) => event.status === 'booked' || isOver(event, records.today))

/** What several events cost together. */
function pricesOf(records: RiderRecords, formatter: Formatter, scope: Scope): Answer {
  const { say, money, day, list } = formatter
  const { said, place, past, coming, organizer } = scope
  const range = past ?? coming
  const isAhead = said.has('left') || (!range && said.has('next'))
  const events = eventsToPay(records)
    .filter((event) => !isAhead || !isOver(event, records.today))
    .filter(
      ({ startDate }) => !range || (dayOf(startDate) >= range.from && dayOf(startDate) <= range.to),
    )
    .filter(({ trackId }) => !said.has('here') || trackId === place?.id)
    .filter((event) => !organizer || event.organizer === organizer)
  const priced = events.filter(({ price }) => price !== null)
  const when =
    [
      organizer,
      said.has('here') && place?.name,
      range && dateRangeText(range, formatter),
      isAhead && say(texts.ahead),
    ]
      .filter(Boolean)
      .join(', ') || say(texts.everything)
  if (!priced.length) return { head: say(texts.noFee, { event: when }) }
  const ahead = sumOf(priced.filter(({ startDate }) => dayOf(startDate) > records.today))
  const byPrice = priced.toSorted((one, other) => (other.price ?? 0) - (one.price ?? 0))
  const isForLeast = scope.nuances.has('cheapest')
  const extreme = isForLeast ? byPrice.at(-1) : byPrice[0]
  const unpriced = events.filter(({ price }) => price === null)
  const sum = say(texts.fees, { when, price: money(sumOf(priced)), count: priced.length })
  const most =
    extreme &&
    say(isForLeast ? texts.cheapest : texts.dearest, {
      event: eventText(extreme, formatter),
      price: money(extreme.price ?? 0),
    })
  const isForMost = !!most && (isForLeast || scope.nuances.has('dearest'))
  return {
    head: isForMost ? most : sum,
    facts: [
      isForMost ? sum : priced.length > 1 && most,
      ahead > 0 && say(texts.stillAhead, { price: money(ahead) }),
      unpriced.length > 0 &&
        say(texts.withoutFee, {
          events: list(unpriced.map((event) => eventText(event, formatter))),
        }),
      say(texts.onlyEntered),
    ],
    rows: [
      [say(words.day), say(texts.price)],
      ...priced.map(({ startDate, track, price }) => [
        `${day(startDate ?? '')} · ${plainly(track?.name ?? '')}`,
        money(price ?? 0),
      ]),
    ],
  }
}

const priceWords: Topic[] = ['fee', 'priced', 'charged']
export const isForPrice = ({ said }: Scope) => priceWords.some((one) => said.has(one))

const spans: Topic[] = ['season', 'month']

/** The price of the event that is meant, and its times if the question asks for both. */
export const eventFee: FigureAnswering = async (records, formatter, scope) => {
  // "what does the hotel cost?"
  if (scope.category === 'event' && isAside(scope)) return infoOf(records, formatter, scope)
  const fee = await feeAsked(records, formatter, scope)
  const isForTimes = scope.said.has('timetable') || scope.said.has('clock')
  return scope.category === 'event' && isForPrice(scope) && isForTimes
    ? { ...fee, also: [await infoOf(records, formatter, scope)] }
    : fee
}

/** One price, or the sum if the question is about many events. */
const feeAsked: FigureAnswering = (records, formatter, scope) => {
  const { said, category } = scope
  if (scope.nuances.has('isPaid') && !said.has('howMuch') && !said.has('altogether'))
    return paymentOf(records, formatter, scope)
  // "how much did I ride?"
  if (!isForPrice(scope) && said.has('rode')) return ridden(records, formatter, scope)
  const isOne = said.has('nextOne') || said.has('here') || (said.has('last') && !said.has('season'))
  // "what did I spend at Brno?"
  const isSpent = said.has('spent') && !said.has('nextOne') && !said.has('last')
  const isSum =
    scope.nuances.has('dearest') ||
    scope.nuances.has('cheapest') ||
    spans.some((span) => said.has(span)) ||
    said.has('altogether') ||
    (category === 'progress' && (!isOne || isSpent))
  return isSum && records.sees('events')
    ? pricesOf(records, formatter, scope)
    : ofEvent((_, __, event) => priceOf(event, formatter))(records, formatter, scope)
}

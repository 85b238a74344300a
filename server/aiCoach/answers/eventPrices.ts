/** Answers about what events cost, and whether they are paid. */

import type { Event } from '@/contract/events'
import { ridden } from './amountAnswers'
import type { Texts } from '../../lib/language'
import type { Answer } from '../answer'
import { words } from './answerParts'
import { calendarTexts as texts } from './calendarTexts'
import { costsAgainst, eventsToCompare } from './costsAgainst'
import {
  dayOf,
  daysText,
  eventAsked,
  eventPaidFor,
  eventsToPay,
  isOnDays,
  ofEvent,
} from './eventAsked'
import { besideCosts, costOfDays, costsOfEvent } from './eventCosts'
import { daysOfEvent } from './eventFigures'
import type { FigureAnswering } from './figureAnswers'
import { type Formatter, plainly } from '../formatter'
import { infoOf, isInInfo } from './infoText'
import { particularsIn } from './particulars'
import type { DateRange } from '../questions/dateRanges'
import { dateRangeText, isOver, type Scope } from '../questions/scope'
import type { Topic } from '../questions/topics'
import { eventText } from './recordNames'
import { unrecordedIn, withUnrecorded } from './unrecordedCosts'
import type { RiderRecords } from '../riderRecords'

export const priceOf = (event: Event<string>, formatter: Formatter): Answer => {
  const { say, money } = formatter
  const name = eventPaidFor(event, formatter)
  return {
    head:
      event.price === null
        ? say(texts.noFee, { event: name })
        : say(texts.fee, { event: name, price: money(event.price) }),
  }
}

/** "Have I paid?" and "is everything paid?", but not "what have I paid?" or "how much, with everything?" */
export const isForPayment = ({ nuances, said }: Scope) =>
  (nuances.has('isPaid') ||
    (nuances.has('paid') && nuances.has('everything') && !said.has('howMuch'))) &&
  !nuances.has('amountPaid')

/** Whether an event is paid no record tells, only whether it is booked. */
export const paymentOf = ofEvent((records, formatter, event, { said }) => {
  const open = isOver(event, records.today) ? texts.noPayment : texts.notBooked
  const text = event.status === 'booked' ? texts.bookedOnly : open
  // the sentence itself tells whether it is booked
  const name = eventText({ ...event, isUnbooked: false }, formatter)
  const payment = formatter.say(text, { event: name })
  const price = priceOf(event, formatter).head
  // "what does it cost, and have I paid?"
  return said.has('howMuch') ? { head: `${price} ${payment}` } : { head: payment, facts: [price] }
})

const sumOf = (events: Event<string>[]) => events.reduce((sum, { price }) => sum + (price ?? 0), 0)

/** The cheapest or the most expensive of several events. */
function extremeOf(events: Event<string>[], isForLeast: boolean) {
  const byPrice = events.toSorted((one, other) => (one.price ?? 0) - (other.price ?? 0))
  return isForLeast ? byPrice[0]! : byPrice.at(-1)!
}

/** Names the cheapest or the most expensive of the events that have `begun`, and one still to come that outdoes it. */
function extremeText(
  { begun, priced }: { begun: Event<string>[]; priced: Event<string>[] },
  isForLeast: boolean,
  formatter: Formatter,
) {
  const [told, ofAll] = [extremeOf(begun, isForLeast), extremeOf(priced, isForLeast)]
  const named = (text: Texts, event: Event<string>) =>
    formatter.say(text, {
      event: eventPaidFor(event, formatter),
      price: formatter.money(event.price ?? 0),
    })
  const head = named(isForLeast ? texts.cheapest : texts.dearest, told)
  return told.price === ofAll.price
    ? head
    : `${head}. ${named(isForLeast ? texts.cheaperAhead : texts.dearerAhead, ofAll)}`
}

const shareOf = (events: Event<string>[], count: number) =>
  Math.round((sumOf(events) / count) * 100) / 100

/** What a day costs, where some events take several. */
function ofOneDay(events: Event<string>[], { say, money }: Formatter) {
  const days = events.reduce((sum, event) => sum + daysOfEvent(event), 0)
  return days > events.length
    ? say(texts.meanOfDay, { price: money(shareOf(events, days)), days })
    : ''
}

/** What an event costs on average, and a day. */
function meanOf(events: Event<string>[], when: string, formatter: Formatter) {
  const price = formatter.money(shareOf(events, events.length))
  const mean = formatter.say(texts.meanFee, { when, price, count: events.length })
  return `${mean} ${ofOneDay(events, formatter)}`.trim()
}

/** The events that a question about several means, and what they have in common. */
function severalEvents(records: RiderRecords, formatter: Formatter, scope: Scope) {
  const { say } = formatter
  const { said, place, past, coming, organizer } = scope
  // "Sunday" may be the last or the next one
  const isForLeast = scope.nuances.has('cheapest')
  const isForMost = isForLeast || scope.nuances.has('dearest')
  // "which weekend was the dearest?" is about all of them
  const isAnyWeekend = isForMost && said.has('weekend')
  const range = isAnyWeekend
    ? scope.times.find(({ from, to }) => from.slice(0, 7) !== to.slice(0, 7))
    : coming && eventsToPay(records).some((one) => isOnDays(one, coming))
      ? coming
      : (past ?? coming)
  const isToCome = ({ startDate }: Event<string>) => dayOf(startDate) > records.today
  // "what was the dearest?" looks back
  const isAhead = said.has('left') || (!range && said.has('next') && !scope.nuances.has('wasThen'))
  // "the whole trip", asked on the page of a track
  const isThere = said.has('here') || (scope.category === 'track' && !range)
  const events = eventsToPay(records)
    .filter((event) => !isAhead || isToCome(event))
    .filter((event) => !range || isOnDays(event, range))
    .filter(({ trackId }) => !isThere || trackId === place?.id)
    .filter((event) => !organizer || event.organizer === organizer)
  const when =
    [
      organizer,
      isThere && place?.name,
      range && dateRangeText(range, formatter),
      isAhead && say(texts.ahead),
    ]
      .filter(Boolean)
      .join(', ') || say(texts.everything)
  return { events, when, range, isAhead, isToCome }
}

/** What several events cost, those still to come by themselves: "what did it cost me?" asks for the others. */
function sumOfFees(
  { begun, ahead }: { begun: Event<string>[]; ahead: Event<string>[] },
  when: string,
  { say, money }: Formatter,
) {
  const priced = [...begun, ...ahead]
  const sum = money(sumOf(priced))
  return begun.length && sumOf(ahead) > 0
    ? say(texts.feesAndAhead, {
        when,
        price: money(sumOf(begun)),
        count: begun.length,
        ahead: money(sumOf(ahead)),
        left: ahead.length,
        sum,
      })
    : say(texts.fees, { when, price: sum, count: priced.length })
}

/** What several events cost together, and which of those that have begun cost most. */
export const pricesOf: FigureAnswering = (records, formatter, scope) => {
  const compared = comparedPrices(records, formatter, scope)
  if (compared) return compared
  const { say, money, list } = formatter
  const { said } = scope
  const isForLeast = scope.nuances.has('cheapest')
  const isForMost = isForLeast || scope.nuances.has('dearest')
  const { events, when, range, isAhead, isToCome } = severalEvents(records, formatter, scope)
  const priced = events.filter(({ price }) => price !== null)
  const [only, ...others] = events
  const whole = only && !others.length && isOfAll(scope) && costOfDays(records, formatter, only)
  if (whole) return whole
  if (!priced.length) return { head: say(texts.noFee, { event: when }) }
  const ahead = priced.filter(isToCome)
  const begun = priced.filter((event) => !isToCome(event))
  const unpriced = events.filter(({ price }) => price === null)
  const sum = sumOfFees({ begun, ahead }, when, formatter)
  const isForMean = said.has('average') || scope.nuances.has('perDay')
  // "what did today cost?" is about a share of it, where it is for several days
  const ofDays =
    only && !others.length && daysOfEvent(only) > 1
      ? [priceOf(only, formatter).head, range?.from === range?.to && ofOneDay([only], formatter)]
          .filter(Boolean)
          .join(' ')
      : undefined
  const mean = meanOf(begun.length ? begun : priced, when, formatter)
  const ranked = { begun: isForMost && begun.length ? begun : priced, priced }
  const extreme = extremeText(ranked, isForLeast, formatter)
  return {
    head: isForMost ? extreme : isForMean ? mean : (ofDays ?? sum),
    facts: [
      (isForMost || isForMean) && sum,
      !isForMost && priced.length > 1 && extreme,
      sumOf(ahead) > 0 &&
        !begun.length &&
        !isAhead &&
        say(texts.stillAhead, { price: money(sumOf(ahead)) }),
      unpriced.length > 0 &&
        say(texts.withoutFee, {
          events: list(unpriced.map((event) => eventText(event, formatter))),
        }),
      say(texts.onlyEntered),
    ],
    rows: [
      [say(words.day), say(texts.price)],
      ...priced.map((event) => [
        `${daysText(event, formatter)} · ${plainly(event.track?.name ?? '')}`,
        money(event.price ?? 0),
      ]),
    ],
  }
}

const priceWords: Topic[] = ['fee', 'priced', 'charged']
export const isForPrice = ({ said, nuances }: Scope) =>
  priceWords.some((one) => said.has(one)) || nuances.has('dearer') || nuances.has('cheapest')

const spans: Topic[] = ['season', 'month']

/** The price of the event that is meant, and its times if the question asks for both. */
export const eventFee: FigureAnswering = async (records, formatter, scope) => {
  // "how many people were there?" asks for no money
  if (scope.nuances.has('entrants') && !isForPrice(scope)) return infoOf(records, formatter, scope)
  // "does it include insurance?", or "the hotel is 60 euros" in the info text
  if (particularsIn(scope).length || isInInfo(scope)) {
    const noted = await infoOf(records, formatter, scope)
    // "can I cancel without losing the money?" asks for no price
    if (scope.nuances.has('cancelling')) return noted
    return { ...noted, also: [await feeAsked(records, formatter, scope)] }
  }
  const fee = await withUnrecorded(feeAsked)(records, formatter, scope)
  // "with the journey there" names a cost, and no time
  const isOfJourney = scope.nuances.has('travelling')
  const isForTimes =
    (scope.said.has('timetable') && !isOfJourney) ||
    scope.said.has('clock') ||
    scope.said.has('when')
  // "was this date cheaper than today's?" asks for no time
  const isCompared = scope.nuances.has('dearer') || scope.nuances.has('cheapest')
  const ofTimes = { ...scope, said: new Set([...scope.said, 'clock' as const]) }
  return scope.category === 'event' && isForPrice(scope) && isForTimes && !isCompared
    ? { ...fee, also: [await infoOf(records, formatter, ofTimes)] }
    : fee
}

/** The event of the page and the one that a question sets its price against. */
export function eventsCompared(
  records: RiderRecords,
  scope: Scope,
): [Event<string>, Event<string>] | undefined {
  const { category, nuances, said, id, place, home, past, coming } = scope
  const isCompared =
    nuances.has('dearer') ||
    // "which was the cheapest this year?" is about all of them
    (nuances.has('cheapest') &&
      (nuances.has('than') || (!!scope.past && !(said.has('season') && said.has('which'))))) ||
    // "what did this cost against the one in June?"
    ((nuances.has('than') || said.has('compare')) &&
      (!!past || place?.id !== home?.id || said.has('last')))
  if (category !== 'event' || !isCompared) return undefined
  const own = records.event(id)
  const others = records
    .events()
    .filter((one) => one.id !== own.id && (place?.id === home?.id || one.trackId === place?.id))
  const isIn = ({ startDate }: Event<string>, { from, to }: DateRange) =>
    dayOf(startDate) >= from && dayOf(startDate) <= to
  // "the one on 26 September" may still be to come
  // "is today dearer than June?" names the day of the page, too
  const [then] = [past, coming, ...scope.times].flatMap(
    (days) => (days && others.findLast((one) => isIn(one, days))) ?? [],
  )
  const isElsewhere = place?.id !== home?.id
  // what is still to come cost nothing yet
  const priced = place?.id
    ? (eventsToCompare(records, own, { trackId: place.id }).at(-1) ?? others.at(-1))
    : others.at(-1)
  const other = past ? then : isElsewhere ? priced : eventAsked(records, scope)
  return other && other.id !== own.id ? [own, other] : undefined
}

/** "Is it dearer than the last one?" asks for both prices. */
function comparedPrices(records: RiderRecords, formatter: Formatter, scope: Scope) {
  const events = eventsCompared(records, scope)
  const { place, home, past, coming, nuances } = scope
  // "was it dearer than Brno?", after several events there
  const isOfTrack = !!events && !!place?.id && place.id !== home?.id && !past && !coming
  const others = isOfTrack ? eventsToCompare(records, events[0], { trackId: place.id }) : []
  if (events && others.length > 1) {
    const isAll = isOfAll(scope) && !nuances.has('entryFee')
    const told = costsAgainst(records, formatter, { own: events[0], others, isOfAll: isAll })
    if (told) return told
  }
  return (
    events &&
    dearerOf(records, formatter, {
      events,
      isEntryOnly: scope.nuances.has('entryFee'),
      isForCheaper: scope.nuances.has('cheapest'),
      isPerDay: scope.nuances.has('perDay'),
    })
  )
}

/** Which of two events cost more by its price; the work of its days is told apart. */
export function dearerOf(
  records: RiderRecords,
  formatter: Formatter,
  {
    events: [own, other],
    isEntryOnly = false,
    isForCheaper = false,
    isPerDay = false,
  }: {
    events: [Event<string>, Event<string>]
    isEntryOnly?: boolean
    /** "Was it cheaper than the other one?" */
    isForCheaper?: boolean
    isPerDay?: boolean
  },
): Answer {
  const prices = [own, other].map((one) =>
    [priceOf(one, formatter).head, one.price !== null && ofOneDay([one], formatter)]
      .filter(Boolean)
      .join(' '),
  )
  const differently = isForCheaper ? texts.cheaperBy : texts.dearerBy
  const priceOfDay = (one: Event<string>) =>
    one.price === null || !isPerDay ? one.price : one.price / daysOfEvent(one)
  const [ownPrice, otherPrice] = [priceOfDay(own), priceOfDay(other)]
  const dearer =
    ownPrice !== null &&
    otherPrice !== null &&
    formatter.say(ownPrice === otherPrice ? texts.samePrice : differently, {
      event: eventText(ownPrice > otherPrice === isForCheaper ? other : own, formatter),
      price: formatter.money(Math.abs(Math.round(100 * (ownPrice - otherPrice)) / 100)),
    })
  const head = [dearer, ...prices].filter(Boolean).join(' ')
  const { displayCurrency: currency } = formatter.units
  const costs = [own, other].map((one) => costsOfEvent(records, one, currency))
  const hasMore = costs.some(({ parts, labour }) => parts.length + labour.length > 0)
  const isAlike = costs.every(({ all }) => all.every((cost) => cost.currency === currency))
  if (!dearer || !hasMore || !isAlike || isEntryOnly) return { head }
  // work that fell on one of the days makes its track no dearer
  const known = costs.map(({ all }, at) => ({
    event: eventText([own, other][at]!, formatter),
    amount: formatter.money(all.reduce((sum, { amount }) => sum + amount, 0)),
  }))
  return { head, facts: known.map((one) => formatter.say(texts.withDays, one)) }
}

/** "What did the weekend cost me all in?" asks for more than the price of the event. */
export const isOfAll = ({ said, nuances }: Scope) =>
  said.has('altogether') || nuances.has('everything') || nuances.has('included')

/** Whether a question about a price is about several events. */
function isOfSeveral(scope: Scope) {
  const { said, category } = scope
  const isOne = said.has('nextOne') || said.has('here') || (said.has('last') && !said.has('season'))
  // "what did I spend at Brno?"
  const isSpent = said.has('spent') && !said.has('nextOne') && !said.has('last')
  // "what did I pay in Poznań?", asked about an event elsewhere
  const isElsewhere = category === 'event' && !!scope.place && scope.place.id !== scope.home?.id
  return (
    isElsewhere ||
    (category !== 'event' && (said.has('average') || scope.nuances.has('perDay'))) ||
    scope.nuances.has('dearest') ||
    scope.nuances.has('cheapest') ||
    spans.some((span) => said.has(span)) ||
    scope.nuances.has('severalEvents') ||
    (said.has('altogether') && category !== 'event' && category !== 'session') ||
    (category === 'progress' && (!isOne || isSpent))
  )
}

/** The events whose prices a question is answered with. */
export const eventsPriced = (records: RiderRecords, formatter: Formatter, scope: Scope) =>
  isOfSeveral(scope)
    ? severalEvents(records, formatter, scope)
    : { events: [eventAsked(records, scope) ?? []].flat(), when: '' }

const oneDay: Topic[] = ['day', 'today', 'yesterday', 'tomorrow']

/** One price, or the sum if the question is about many events. */
export const feeAsked: FigureAnswering = (records, formatter, scope) => {
  const { said, category } = scope
  const isForBooking = category === 'event' && said.has('booked')
  // "is all of it paid?" asks for no sum
  const isOfPage = category === 'event' && isForPayment(scope)
  if (isOfPage || ((isForPayment(scope) || isForBooking) && !said.has('altogether')))
    return paymentOf(records, formatter, scope)
  // "how much did I ride?"
  if (!isForPrice(scope) && said.has('rode')) return ridden(records, formatter, scope)
  const compared = comparedPrices(records, formatter, scope)
  if (compared) return compared
  return isOfSeveral(scope) && records.sees('events')
    ? pricesOf(records, formatter, scope)
    : ofEvent((_, __, event) => {
        const price = priceOf(event, formatter)
        // "what did today cost me?" is about a share of it, where it is for several days
        const isOfDay = oneDay.some((topic) => said.has(topic)) && !scope.isOfWeekend
        const isShared = isOfDay || scope.nuances.has('perDay') || said.has('average')
        const share = event.price !== null && isShared ? ofOneDay([event], formatter) : ''
        const fee = { head: `${price.head} ${share}`.trim() }
        const known = records
          .events()
          .findLast(({ trackId, price }) => trackId === event.trackId && price !== null)
        if (category !== 'event' && event.price === null && known && !isOver(event, records.today))
          return { head: `${fee.head} ${priceOf(known, formatter).head}` }
        if (event.price !== null && (scope.nuances.has('perDay') || said.has('average'))) return fee
        const whole = costOfDays(records, formatter, event)
        // a weekend costs more than its entry
        const isWhole = isOfAll(scope) || (scope.isOfWeekend && !scope.nuances.has('entryFee'))
        if (whole && isWhole)
          return share ? { ...whole, facts: [fee.head, ...(whole.facts ?? [])] } : whole
        if (whole) return { ...fee, facts: [whole.head] }
        // a day that is over cost more than its price, whatever words ask for it
        const isPart =
          event.price !== null &&
          (isOfAll(scope) || (isOver(event, records.today) && !scope.nuances.has('entryFee')))
        if (isPart && unrecordedIn(scope, formatter))
          return { ...fee, facts: [formatter.say(besideCosts)] }
        return isPart ? { head: `${fee.head} ${formatter.say(texts.onlyEntered)}.` } : fee
      })(records, formatter, scope)
}

/** "What did the day cost me, all told?" */
export const wholeCost: FigureAnswering = (records, formatter, scope) =>
  feeAsked(records, formatter, { ...scope, said: new Set([...scope.said, 'altogether' as const]) })

/** "What did the entry and the pads come to?" */
export const feeAndWork: FigureAnswering = (records, formatter, scope) =>
  wholeCost(records, formatter, { ...scope, said: new Set(['spent']), nuances: new Set() })

/** Answers about the events in the rider's calendar: what they cost, when the gates open, what is booked. */

import type { Event } from '@/contract/events'
import type { Texts } from '../../lib/language'
import type { Answer } from '../answer'
import { calendarTexts as texts } from './calendarTexts'
import { ridden } from './amountAnswers'
import type { FigureAnswering } from './figureAnswers'
import { plainly, type Formatter } from '../formatter'
import { daysOfEvent, eventText } from './motorcycleAnswers'
import type { RiderRecords } from '../riderRecords'
import { dateRangeText, isOver, type Scope } from '../questions/scope'
import { type Answering, bestText, words } from './answerParts'
import { daysUntil, eventDetails } from './eventAnswers'
import { eventTexts } from './eventTexts'
import { figureTexts } from './figureTexts'
import { quickest } from './sessionFigures'
import { type Nuance, nuancesIn, type Topic, topicsIn } from '../questions/topics'
import { sessionsAt } from './trackAnswers'

const dayOf = (date: string | null | undefined) => (date ?? '').slice(0, 10)

/** "24 Dec 2026" or "24 Dec 2026 – 25 Dec 2026". */
const daysText = ({ startDate, endDate }: Event<string>, { day }: Formatter) =>
  [...new Set([dayOf(startDate), dayOf(endDate)])].filter(Boolean).map(day).join(' – ')

type EventAnswering = (
  records: RiderRecords,
  formatter: Formatter,
  event: Event<string>,
  scope: Scope,
) => Answer | Promise<Answer>

const noEvent = ({ say }: Formatter, { comingName }: Scope): Answer => ({
  head: say(texts.noLineup, { when: comingName || say(texts.ahead) }),
})

/** The event that "last time" means: the latest one that is over, at the track if one is named. */
const lastEvent = (records: RiderRecords, { said, place }: Scope) =>
  records
    .events()
    .findLast(
      (event) => isOver(event, records.today) && (!said.has('here') || event.trackId === place?.id),
    )

/** The event that a question is about. Words like "before" stand for the last and the next one. */
function eventAsked(records: RiderRecords, scope: Scope) {
  const { said, event, past } = scope
  const isLast = said.has('last') && !said.has('next')
  if (isLast && !(event && isOver(event, records.today))) return lastEvent(records, scope)
  return (
    event ??
    (past &&
      records
        .events()
        .findLast(({ startDate }) => dayOf(startDate) >= past.from && dayOf(startDate) <= past.to))
  )
}

/** Wraps an answer about a single event. */
const ofEvent =
  (answer: EventAnswering): FigureAnswering =>
  (records, formatter, scope) => {
    if (!records.sees('events')) return { head: formatter.say(texts.closed) }
    const event = eventAsked(records, scope)
    return event ? answer(records, formatter, event, scope) : noEvent(formatter, scope)
  }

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
const paymentOf = ofEvent((records, formatter, event) => {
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
  const { said, place, past, coming } = scope
  const range = past ?? coming
  const isAhead = said.has('left') || (!range && said.has('next'))
  const events = eventsToPay(records)
    .filter((event) => !isAhead || !isOver(event, records.today))
    .filter(
      ({ startDate }) => !range || (dayOf(startDate) >= range.from && dayOf(startDate) <= range.to),
    )
    .filter(({ trackId }) => !said.has('here') || trackId === place?.id)
  const priced = events.filter(({ price }) => price !== null)
  const when =
    [
      said.has('here') && place?.name,
      range && dateRangeText(range, formatter),
      isAhead && say(texts.ahead),
    ]
      .filter(Boolean)
      .join(', ') || say(texts.everything)
  if (!priced.length) return { head: say(texts.noFee, { event: when }) }
  const ahead = sumOf(priced.filter(({ startDate }) => dayOf(startDate) > records.today))
  const [dearest] = priced.toSorted((one, other) => (other.price ?? 0) - (one.price ?? 0))
  const unpriced = events.filter(({ price }) => price === null)
  const sum = say(texts.fees, { when, price: money(sumOf(priced)), count: priced.length })
  const most =
    dearest &&
    say(texts.dearest, { event: eventText(dearest, formatter), price: money(dearest.price ?? 0) })
  const isForMost = !!most && scope.nuances.has('dearest')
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

const spans: Topic[] = ['season', 'month']

/** The price of the event that is meant, and its times if the question asks for both. */
export const eventFee: FigureAnswering = async (records, formatter, scope) => {
  // "what does the hotel cost?"
  if (scope.category === 'event' && isAside(scope)) return infoOf(records, formatter, scope)
  const fee = await feeAsked(records, formatter, scope)
  const isForTimes = scope.said.has('timetable') || scope.said.has('clock')
  return scope.category === 'event' && scope.said.has('fee') && isForTimes
    ? { ...fee, also: [await infoOf(records, formatter, scope)] }
    : fee
}

/** One price, or the sum if the question is about many events. */
const feeAsked: FigureAnswering = (records, formatter, scope) => {
  const { said, category } = scope
  if (scope.nuances.has('isPaid') && !said.has('howMuch') && !said.has('altogether'))
    return paymentOf(records, formatter, scope)
  // "how much did I ride?"
  if (!said.has('fee') && said.has('rode')) return ridden(records, formatter, scope)
  const isOne = said.has('nextOne') || said.has('here') || (said.has('last') && !said.has('season'))
  const isSum =
    scope.nuances.has('dearest') ||
    spans.some((span) => said.has(span)) ||
    said.has('altogether') ||
    (category === 'progress' && !isOne)
  return isSum && records.sees('events')
    ? pricesOf(records, formatter, scope)
    : ofEvent((_, __, event) => priceOf(event, formatter))(records, formatter, scope)
}

export const eventOrganizer = ofEvent((records, formatter, event, scope) => {
  const { nuances, said } = scope
  const { organizer, price, url } = event
  if (said.has('website')) return eventWebsite(records, formatter, scope)
  const name = eventText(event, formatter)
  const who = organizer
    ? formatter.say(texts.organizer, { event: name, organizer })
    : formatter.say(texts.noOrganizer, { event: name })
  return {
    head: nuances.has('phone') ? `${who} ${formatter.say(texts.noPhone)}` : who,
    facts: [
      nuances.has('phone') && !!url && plainly(url),
      price !== null && formatter.say(eventTexts.price, { price: formatter.money(price) }),
    ],
  }
})

export const eventWebsite = ofEvent((_, formatter, event) => {
  const { url } = event
  const name = eventText(event, formatter)
  return {
    head: url
      ? formatter.say(texts.website, { event: name, url })
      : formatter.say(texts.noWebsite, { event: name }),
  }
})

const sentencesOf = (info: string | null) =>
  (info ?? '')
    .split(/\n|(?<=[^\d\s]{2}[.;])\s|,\s/)
    .map((sentence) => sentence.trim().replace(/[.;]$/, ''))
    .filter(Boolean)

const hasClock = (sentence: string) =>
  /\b\d{1,2}\s?([:.]\d\d|h\b|uhr|am\b|pm\b|o.clock)/i.test(sentence)

const particulars = {
  briefing: texts.briefing,
  ridingGroup: texts.ridingGroup,
  ridingStart: texts.ridingStart,
  signingOn: texts.signingOn,
  scrutineering: texts.scrutineering,
} satisfies Partial<Record<Nuance, Texts>>

/** What no field of an event holds, only its info text may. */
const asides = ['lodging', 'catering', 'supply'] satisfies Nuance[]
const isAside = ({ nuances }: Scope) => asides.some((one) => nuances.has(one))

export const eventInfo: FigureAnswering = (records, formatter, scope) =>
  (scope.said.has('fee') ? eventFee : infoOf)(records, formatter, scope)

/** What the event's info text says about the things that a question names. */
const infoOf = ofEvent((records, formatter, event, scope) => {
  const { say, list } = formatter
  const { said, nuances } = scope
  const name = eventText(event, formatter)
  const sentences = sentencesOf(event.info)
  const exact = (Object.keys(particulars) as (keyof typeof particulars)[]).filter((one) =>
    // its own names
    nuances.has(one),
  )
  if (exact.length) {
    const isTold = (one: Nuance) => sentences.some((sentence) => nuancesIn(sentence).has(one))
    const open = exact.filter((one) => !isTold(one))
    const told = sentences.filter((sentence) => exact.some((one) => nuancesIn(sentence).has(one)))
    const rest = sentences.filter((sentence) => !told.includes(sentence))
    const names = list(open.map((one) => say(particulars[one])))
    const missing = open.length > 0 && say(texts.missing, { event: name, names })
    return {
      head: told.length ? say(texts.info, { event: name, info: told.join('; ') }) : missing || '',
      facts: [
        told.length > 0 && missing,
        rest.length > 0 && say(texts.noted, { info: rest.join('; ') }),
        daysText(event, formatter),
      ],
      next:
        open.length && event.organizer && !isOver(event, records.today)
          ? say(texts.askOrganizer, { organizer: event.organizer })
          : undefined,
    }
  }
  const asked = (['timetable', 'pitBox', 'noise'] satisfies Topic[]).filter((topic) =>
    said.has(topic),
  )
  const isForEnd = said.has('closing') || said.has('end')
  const isForTime = !isAside(scope) && (said.has('clock') || said.has('timetable') || isForEnd)
  const told = sentences.filter(
    (sentence) =>
      asked.some((topic) => topicsIn(sentence).has(topic)) ||
      asides.some((one) => nuances.has(one) && nuancesIn(sentence).has(one)),
  )
  const clocks = sentences.filter(hasClock)
  const found = told.length || !isForTime || isForEnd ? told : clocks
  const others = sentences.filter((sentence) => !found.includes(sentence))
  const last = formatter.day(event.endDate ?? event.startDate ?? '')
  const head = found.length
    ? say(texts.info, { event: name, info: found.join('; ') })
    : isForEnd
      ? say(texts.ends, { event: name, day: last })
      : say(isForTime ? texts.noTimes : texts.notNoted, { event: name })
  return {
    head,
    facts: [
      isForTime && daysText(event, formatter),
      others.length > 0 && say(texts.noted, { info: others.join('; ') }),
    ],
    next:
      found.length || !event.organizer || isOver(event, records.today)
        ? undefined
        : say(texts.askOrganizer, { organizer: event.organizer }),
  }
})

/** What the rider noted at an event. */
export const eventNotes: Answering = (records, formatter, { id }) => {
  const { say } = formatter
  const event = records.event(id)
  const name = eventText(event, formatter)
  const [latest, ...others] = records.notes().filter(({ eventId }) => eventId === id)
  return {
    head: latest
      ? say(texts.info, { event: name, info: latest.text })
      : say(texts.nothingWritten, { event: name }),
    facts: [
      ...others.map(({ text }) => say(texts.noted, { info: text })),
      !!event.info && say(texts.noted, { info: event.info }),
    ],
  }
}

/** All that is known of an event, or what exactly a question asks for. */
export const detailsAsked: Answering = (records, formatter, asked) => {
  const { scope } = asked
  if (scope?.said.has('fee')) return eventFee(records, formatter, scope)
  const isExact = Object.keys(particulars).some((one) => scope?.nuances.has(one as Nuance)) // its own names
  return scope && (isExact || isAside(scope))
    ? eventInfo(records, formatter, scope)
    : eventDetails(records, formatter, asked)
}

/** "Is this one booked?" */
const bookingOf = ofEvent((_, formatter, event) => ({
  head: formatter.say(event.status === 'booked' ? texts.isBooked : texts.isConsidered, {
    event: [event.track?.name, daysText(event, formatter)].filter(Boolean).join(', '),
  }),
  facts: [
    event.price !== null &&
      formatter.say(eventTexts.price, { price: formatter.money(event.price) }),
  ],
}))

/** Whether an event is booked or paid. */
export const eventStatus: FigureAnswering = (records, formatter, scope) => {
  if (isAside(scope)) return infoOf(records, formatter, scope)
  return scope.nuances.has('isPaid') || scope.said.has('fee')
    ? paymentOf(records, formatter, scope)
    : bookingOf(records, formatter, scope)
}

/** The events that the rider has booked, and those that he only considers. */
export const lineup: FigureAnswering = (records, formatter, scope) => {
  const { say } = formatter
  const { said, category, coming: range } = scope
  if (!records.sees('events')) return { head: say(texts.closed) }
  if (category === 'event' && scope.nuances.has('isPaid'))
    return paymentOf(records, formatter, scope)
  if (category === 'event' && isAside(scope)) return infoOf(records, formatter, scope)
  const isMany = said.has('count') || said.has('next') || said.has('season')
  if (category === 'event' && said.has('booked') && !isMany)
    return bookingOf(records, formatter, scope)
  const events = records
    .comingEvents()
    .filter(
      ({ startDate, endDate }) =>
        !range || (dayOf(endDate ?? startDate) >= range.from && dayOf(startDate) <= range.to),
    )
  const when = range ? dateRangeText(range, formatter) : say(texts.ahead)
  const booked = events.filter(({ isUnbooked }) => !isUnbooked)
  if (!events.length) return noEvent(formatter, scope)
  const textOf = (event: Event<string>) =>
    [event.track?.name ?? '', daysText(event, formatter)].filter(Boolean).join(', ')
  const considered = events
    .filter(({ isUnbooked }) => isUnbooked)
    .map((event) => say(texts.considered, { event: textOf(event) }))
  const count = say(texts.lineup, { when, count: booked.length })
  return {
    head: booked.length ? count : considered.join('; '),
    facts: booked.length
      ? [...booked.map((event) => plainly(textOf(event))), ...considered]
      : [count],
  }
}

const daysLeft = (event: Event<string>, records: RiderRecords, formatter: Formatter) => {
  const days = daysUntil(event, records.today)
  return formatter.say(days ? eventTexts.daysLeft : eventTexts.running, {
    event: eventText(event, formatter),
    days,
  })
}

/** "Brno, 27 Dec 2026: Sunday" */
const weekdayOf = (event: Event<string>, formatter: Formatter) => {
  const weekdays = new Intl.DateTimeFormat(formatter.tag, { weekday: 'long', timeZone: 'UTC' })
  const weekday = weekdays.format(new Date(dayOf(event.startDate)))
  return formatter.say(texts.weekday, { event: eventText(event, formatter), weekday })
}

/** The number of later events that an answer about the next one lists. */
const mostLater = 3

/** How many days are left until the event that is asked about, and what comes after it. */
export const nextSession: FigureAnswering = (records, formatter, scope) => {
  const { say } = formatter
  const { event, comingName, said, nuances, category } = scope
  if (event?.startDate && nuances.has('whichWeekday'))
    return { head: weekdayOf(event, formatter), facts: [daysLeft(event, records, formatter)] }
  const isMoney = nuances.has('isPaid') || (said.has('fee') && !said.has('when'))
  if (event && isMoney) return eventFee(records, formatter, scope)
  const today = records.comingEvents().find((one) => !daysUntil(one, records.today))
  // at the track, "when is the next session?" asks for one of today's
  if (today && category === 'event' && said.has('session') && !said.has('event'))
    return {
      head: say(texts.noTimes, { event: eventText(today, formatter) }),
      facts: [event && event.id !== today.id && daysLeft(event, records, formatter)],
    }
  const ahead = records
    .comingEvents()
    .filter((one) => one.id !== event?.id && daysUntil(one, records.today) > 0)
    .map((one) => daysLeft(one, records, formatter))
  const [next, ...later] = ahead
  if (event && nuances.has('oneAfter'))
    return {
      head: next ?? say(texts.lastOfAll, { event: eventText(event, formatter) }),
      facts: [next && say(texts.before, { event: eventText(event, formatter) }), ...later],
    }
  if (!event)
    return {
      head: say(figureTexts.noVisit, { where: comingName || say(texts.ahead) }),
      facts: ahead.slice(0, mostLater),
      next: say(figureTexts.planVisit),
    }
  const running = records
    .comingEvents()
    .find((one) => one.id !== event.id && !daysUntil(one, records.today))
  if (isOver(event, records.today)) {
    const over = say(eventTexts.over, { event: eventText(event, formatter) })
    return said.has('next') && !nuances.has('wasThen') && next
      ? { head: next, facts: [running && daysLeft(running, records, formatter), ...later] }
      : { head: [over, next].filter(Boolean).join(' '), facts: later.slice(0, mostLater) }
  }
  const isRunning = !daysUntil(event, records.today)
  const starts = sentencesOf(event.info).find(hasClock)
  return {
    // at the track, "when do I ride again?" may mean the next day as well as the next event
    head: [daysLeft(event, records, formatter), isRunning && next].filter(Boolean).join(' '),
    facts: [
      starts && say(texts.noted, { info: starts }),
      event.price !== null && say(eventTexts.price, { price: formatter.money(event.price) }),
      running && daysLeft(running, records, formatter),
      ...(isRunning ? later : ahead).slice(0, mostLater),
      !said.has('when') && bestText(quickest(sessionsAt(records, event.trackId)), formatter),
    ],
  }
}

/** "How many days?" are those until an event, or those that the rider has ridden there. */
export const eventDays: FigureAnswering = (records, formatter, scope) => {
  const { said, event } = scope
  const isAhead = !!event && !isOver(event, records.today) && !said.has('rode')
  return (isAhead ? nextSession : ridden)(records, formatter, scope)
}

/** How many days an event takes. */
export const eventDuration = ofEvent((_, formatter, event) => ({
  head: formatter.say(texts.duration, {
    event: event.track?.name ?? event.organizer ?? '',
    days: daysOfEvent(event),
    when: daysText(event, formatter),
  }),
}))

export const eventPlace = ofEvent((records, formatter, event, scope) => {
  // "where do we sleep?"
  if (isAside(scope)) return infoOf(records, formatter, scope)
  const { track } = event
  const places = [track?.name, track?.location, track?.country].filter(Boolean)
  return {
    head: places.length
      ? formatter.say(texts.place, {
          days: daysText(event, formatter),
          place: [...new Set(places)].join(', '),
        })
      : formatter.say(texts.notNoted, { event: eventText(event, formatter) }),
  }
})

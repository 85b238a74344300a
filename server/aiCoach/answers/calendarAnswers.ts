/** Answers about the rider's calendar: what he rides next, and how many days are left. */

import type { Event } from '@/contract/events'
import type { Answer } from '../answer'
import { ridden } from './amountAnswers'
import { bestText } from './answerParts'
import { calendarTexts as texts } from './calendarTexts'
import { dayOf, ofEvent } from './eventAsked'
import { eventPlace } from './eventDetails'
import { daysOfEvent, daysUntil, eventsToStart, hasBegun, timeLeft } from './eventFigures'
import { eventFee, isForPayment, isForPrice, priceOf } from './eventPrices'
import { eventTexts } from './eventTexts'
import type { FigureAnswering } from './figureAnswers'
import { figureTexts } from './figureTexts'
import type { Formatter } from '../formatter'
import { hasClock, infoOf, orInfo, sentencesOf, turnsOf } from './infoText'
import { isOver, type Scope } from '../questions/scope'
import type { Nuance } from '../questions/topics'
import { datesAfter } from './occasions'
import { eventText } from './recordNames'
import type { RiderRecords } from '../riderRecords'
import { quickest } from './sessionFigures'
import {
  daysToRace,
  laterTurns,
  racesAhead,
  turnInRace,
  lengthOfTurn,
  turnsLeftInRace,
} from './teamRacesAhead'
import { ridesAt } from './trackAnswers'
import { durationOf, lineup } from './lineup'
import { isOfToday, isOfLaterPage, laterToday, turnFirst, turnsLater } from './turnsOfDay'

function daysLeft(
  event: Event<string>,
  records: RiderRecords,
  formatter: Formatter,
  isInWeeks = false,
) {
  const days = daysUntil(event, records.today)
  const name = eventText(event, formatter)
  if (!days) return formatter.say(eventTexts.running, { event: name })
  return hasBegun(records, event)
    ? formatter.say(eventTexts.goesOn, { event: name })
    : timeLeft(name, days, formatter, isInWeeks)
}

/** "Brno, 27 Dec 2026: Sunday" */
const weekdayOf = (event: Event<string>, formatter: Formatter) => {
  const weekdays = new Intl.DateTimeFormat(formatter.tag, { weekday: 'long', timeZone: 'UTC' })
  const weekday = weekdays.format(new Date(dayOf(event.startDate)))
  return formatter.say(texts.weekday, { event: eventText(event, formatter), weekday })
}

/** The number of later events that an answer about the next one lists. */
const mostLater = 3

/** For whoever must not ride, "when is my next event?" is about the days after today. */
export function eventsAfterToday(
  records: RiderRecords,
  formatter: Formatter,
  { said, nuances, coming, places }: Scope,
): Answer | undefined {
  if (!said.has('event') || nuances.has('outAgain') || coming || places.length) return undefined
  const [next, ...later] = records
    .comingEvents()
    .filter((one) => daysUntil(one, records.today) > 0)
    .map((one) => daysLeft(one, records, formatter))
  return next ? { head: next, facts: later.slice(0, mostLater) } : undefined
}

/** How long the turn lasts that a question such as "when am I on?" was answered with. */
export const lengthOfTurnTold = (records: RiderRecords, formatter: Formatter, scope: Scope) =>
  turnFirst(records, formatter, scope) && lengthOfTurn(records, formatter, {})

/** How many days are left until the event that is asked about, and what comes after it. */
export const nextSession = orInfo((records, formatter, scope) => {
  const { say } = formatter
  const { event, comingName, said, nuances, isInWeeks } = scope
  const leftUntil = (one: Event<string>) => daysLeft(one, records, formatter, isInWeeks)
  // "and the one before?"
  if (scope.category === 'event' && nuances.has('sessionBefore'))
    return eventPlace(records, formatter, scope)
  if (event?.startDate && nuances.has('whichWeekday'))
    return {
      head: weekdayOf(event, formatter),
      facts: [!isOver(event, records.today) && leftUntil(event)],
    }
  const isMoney = isForPayment(scope) || (said.has('fee') && !said.has('when'))
  if (event && isMoney) return eventFee(records, formatter, scope)
  // "how many track days are to come?"
  if (said.has('count') && nuances.has('severalEvents') && !said.has('day'))
    return lineup(records, formatter, scope)
  const ofToday = laterToday(records, formatter, scope)
  if (ofToday) return ofToday
  if (event && said.has('timetable')) return infoOf(records, formatter, scope)
  const ofLaterDay = turnsLater(records, formatter, scope)
  if (ofLaterDay) return ofLaterDay
  // "when is my next race?" asks for no other day at the track
  const isOfRaces = nuances.has('teamRace') && said.has('nextOne') && !nuances.has('oneAfter')
  const [nextRace, ...laterRaces] = isOfRaces
    ? racesAhead(records, scope).map((race) => daysToRace(race, records, formatter, isInWeeks))
    : []
  if (nextRace) return { head: nextRace, facts: laterRaces.slice(0, mostLater) }
  const toRide = records.eventsToRide('later')
  const toStart = eventsToStart(records)
  const others = toStart.filter((one) => one.id !== event?.id)
  const ahead = others.map(leftUntil)
  const [next, ...later] = ahead
  if (event && nuances.has('oneAfter') && !nuances.has('afterThis'))
    return {
      head: next ?? say(texts.lastOfAll, { event: eventText(event, formatter) }),
      facts: [next && say(texts.before, { event: eventText(event, formatter) }), ...later],
    }
  const turn = turnFirst(records, formatter, scope)
  if (turn) {
    const [soonest, ...then] = toRide.map(leftUntil)
    return {
      head: [turn, soonest].filter(Boolean).join(' '),
      facts: [...laterTurns(records, formatter, scope), ...then.slice(0, mostLater)],
    }
  }
  // on the page of an event, that one is meant, but not by "how long until the next one at Poznań?"
  const isNextThere = scope.places.length > 0 && said.has('nextOne')
  const isOfPage = scope.category === 'event' && event?.id === scope.id && !isNextThere
  // "how many days until my next track day?" isn't answered with a race of today
  const isOfDays = said.has('count') && said.has('nextOne') && !nuances.has('teamRace')
  const isAnyDay = !isOfDays || !(said.has('event') || isInWeeks)
  const [race] = isOfPage
    ? []
    : racesAhead(records, scope).filter((one) => isAnyDay || daysUntil(one, records.today) > 0)
  const toRace = race && daysToRace(race, records, formatter, isInWeeks)
  const isBooked = event?.status === 'booked' && !isOver(event, records.today)
  if (toRace && (!isBooked || dayOf(race.startDate) < dayOf(event.startDate)))
    return {
      head: toRace,
      facts: [
        event && !toRide.some(({ id }) => id === event.id) && leftUntil(event),
        ...datesAfter(records, formatter, { day: dayOf(race.startDate), isInWeeks }),
      ],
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
      ? { head: next, facts: [running && leftUntil(running), ...later] }
      : { head: [over, next].filter(Boolean).join(' '), facts: later.slice(0, mostLater) }
  }
  const isRunning = !daysUntil(event, records.today)
  // an event that is on may go on tomorrow, which comes before any other
  const tomorrow =
    isOfPage && !isRunning
      ? undefined
      : toRide.find(({ id, trackId }) => {
          const isOn = id === (isRunning ? event : running)?.id
          // "how many days until the next one?" counts to a start
          return (
            isOn &&
            !said.has('count') &&
            !scope.coming &&
            (!scope.place || trackId === scope.place.id)
          )
        })
  const goesOn = tomorrow && leftUntil(tomorrow)
  const then = ahead.filter((one) => one !== goesOn)
  const starts = sentencesOf(event.info).find(hasClock)
  // at the track, "when do I ride again?" may mean the next day as well as the next event
  const heads = [
    !isRunning && goesOn,
    leftUntil(event),
    isRunning && turnInRace(records, formatter, scope),
    isRunning && (goesOn ?? next),
    race && dayOf(race.startDate) === dayOf(event.startDate) && toRace,
  ].filter(Boolean)
  const isOneOfSeveral = heads.length > 1
  // while one is on, the price of the next is meant
  const priced = isRunning && others[0] ? others[0] : event
  return {
    head: heads.join(' '),
    facts: [
      starts &&
        (isOneOfSeveral
          ? say(texts.info, { event: eventText(event, formatter), info: starts })
          : say(texts.noted, { info: starts })),
      isOneOfSeveral || priced !== event
        ? priced.price !== null && priceOf(priced, formatter).head
        : event.price !== null && say(eventTexts.price, { price: formatter.money(event.price) }),
      running && leftUntil(running),
      ...(isRunning && !goesOn ? later : then).slice(0, mostLater),
      !said.has('when') && bestText(quickest(ridesAt(records, event.trackId)), formatter),
    ],
  }
})

/** "How many more sleeps?" asks for days, and not for a place to sleep. */
export const sleepsLeft: FigureAnswering = (records, formatter, scope) =>
  nextSession(records, formatter, {
    ...scope,
    said: new Set(['count', 'left', 'day', 'event', 'nextOne']),
    nuances: new Set(),
  })

/** "When am I on?" At the track it means today's sessions, at home the next event. */
export const nextTurn = orInfo((records, formatter, scope) => {
  if (isOfLaterPage(records, scope)) {
    // "how long to go?"
    if (scope.said.has('left') && !scope.said.has('clock'))
      return nextSession(records, formatter, scope)
    // "when do I ride out to the first session?" asks for more than when the gates open
    const isOfFirst = scope.said.has('first') && scope.nuances.has('outAgain')
    return infoOf(records, formatter, {
      ...scope,
      said: new Set([...scope.said, 'clock']),
      nuances: isOfFirst ? new Set([...scope.nuances, 'ridingStart']) : scope.nuances,
    })
  }
  const today = records
    .comingEvents()
    .find((one) => !one.isUnbooked && !daysUntil(one, records.today))
  const isToday = isOfToday(records, scope)
  const inRace = isToday && turnInRace(records, formatter, { said: scope.said })
  if (inRace)
    return {
      head: inRace,
      facts: [
        ...laterTurns(records, formatter, { said: scope.said }),
        today && turnsOf(records, formatter, today).head,
      ],
    }
  return today && isToday
    ? turnsOf(records, formatter, today)
    : nextSession(records, formatter, scope)
})

/** "When does it kick off?", of an event to come: the hour that is noted, if any, comes before the days until then. */
export const startOfEvent: FigureAnswering = async (records, formatter, scope) => {
  const { said, event } = scope
  const isNoted = sentencesOf(event?.info ?? null).some(hasClock)
  // "when does it start?" may ask for the day as well
  if (!isNoted && !said.has('clock') && !said.has('dayPart'))
    return nextSession(records, formatter, scope)
  const ofOthers: Nuance[] = ['companions', 'ridingStart']
  const told = await infoOf(records, formatter, {
    ...scope,
    said: new Set([...said, 'clock']),
    nuances: new Set([...scope.nuances].filter((one) => !ofOthers.includes(one))),
  })
  const left = event && daysLeft(event, records, formatter)
  return { ...told, facts: [left, ...(told.facts ?? [])] }
}

/** "How long is my next stint?" */
export const turnLength: FigureAnswering = (records, formatter, scope) => {
  const told = lengthOfTurnTold(records, formatter, scope)
  return told ? { head: told } : nextTurn(records, formatter, scope)
}

/** "How many more have I got?", and after "when am I out next?" also "how many after that one?" */
export const turnsLeft =
  (isAfterNext: boolean): FigureAnswering =>
  (records, formatter, scope) => {
    const told = isOfLaterPage(records, scope)
      ? undefined
      : turnsLeftInRace(records, formatter, { place: scope.places[0], isAfterNext })
    return told ? { head: told } : nextTurn(records, formatter, scope)
  }

/** "How many days?" are those until an event, or those that the rider has ridden there. */
export const eventDays: FigureAnswering = (records, formatter, scope) => {
  const { said, event, nuances } = scope
  // "what did the day cost?"
  if (isForPrice(scope) || nuances.has('perDay')) return eventFee(records, formatter, scope)
  if (said.has('season') && scope.coming) return lineup(records, formatter, scope)
  const isAhead = !!event && !isOver(event, records.today) && !said.has('rode')
  if (!isAhead) return ridden(records, formatter, scope)
  const isUntil = said.has('left') || said.has('next') || daysOfEvent(event) === 1
  return isUntil
    ? nextSession(records, formatter, scope)
    : { head: `${durationOf(event, formatter)} ${daysLeft(event, records, formatter)}` }
}

/** How many days an event takes. */
export const eventDuration = ofEvent((records, formatter, event, scope) =>
  // "until what time does it last?"
  scope.said.has('clock') || scope.said.has('closing')
    ? infoOf(records, formatter, scope)
    : {
        head: durationOf(event, formatter),
        // "how many days is it?" may mean those until then
        facts: [daysUntil(event, records.today) > 0 && daysLeft(event, records, formatter)],
      },
)

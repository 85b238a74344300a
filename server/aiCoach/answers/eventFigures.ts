/** What can be expected of an event: when it starts, how long it takes, its weather, and how far the rider will ride. */

import type { Event } from '@/contract/events'
import type { RidingWeather } from '../../packing/ridingWeather'
import { eventTexts as texts } from './eventTexts'
import type { Formatter } from '../formatter'
import type { DateRange } from '../questions/dateRanges'
import type { Scope } from '../questions/scope'
import type { Topic } from '../questions/topics'
import type { RiderRecords } from '../riderRecords'
import { daysOf, kmPerDay } from './sessionFigures'
import { sessionsAt } from './trackAnswers'

const dayMs = 86_400_000

export const daysUntil = ({ startDate }: Pick<Event<string>, 'startDate'>, today: string) =>
  Math.max(0, (Date.parse((startDate ?? today).slice(0, 10)) - Date.parse(today)) / dayMs)

/** Whether an event is on, also if only its later days are still to be ridden. */
export const hasBegun = (records: RiderRecords, { id }: Pick<Event<string>, 'id'>) =>
  records.comingEvents().some((one) => one.id === id && !daysUntil(one, records.today))

/** The coming events that haven't begun: the second day of one that is on is no start. */
export const eventsToStart = (records: RiderRecords) =>
  records.eventsToRide('later').filter((event) => !hasBegun(records, event))

/** How long it is until something begins, in days or, if the rider asks for them, in weeks. */
export function timeLeft(event: string, days: number, { say }: Formatter, isInWeeks = false) {
  if (!days) return say(texts.isToday, { event })
  const [weeks, rest] = [Math.floor(days / 7), days % 7]
  if (!isInWeeks || !weeks) return say(texts.daysLeft, { event, days })
  return say(rest ? texts.weeksAndDaysLeft : texts.weeksLeft, { event, weeks, days: rest })
}

export const daysOfEvent = ({ startDate, endDate }: Pick<Event<string>, 'startDate' | 'endDate'>) =>
  startDate && endDate ? Math.round((Date.parse(endDate) - Date.parse(startDate)) / dayMs) + 1 : 1

/**
 * The distance that the rider is likely to ride at an event: his average per day at that track or,
 * if he has never ridden there, at all tracks.
 */
export function kmAtEvent(records: RiderRecords, event: Event<string>) {
  const sessions = records.sessions()
  const there = kmPerDay(sessions.filter(({ trackId }) => trackId === event.trackId))
  return (there ?? kmPerDay(sessions) ?? 0) * daysOfEvent(event)
}

/**
 * The number of laps that the rider is likely to ride at an event: his average per day at that
 * track or, if he has never ridden there, at all tracks.
 */
export function lapsAtEvent(records: RiderRecords, event: Event<string>) {
  const there = sessionsAt(records, event.trackId)
  const sessions = there.length ? there : records.sessions()
  const laps = sessions.reduce((sum, { numberOfLaps }) => sum + numberOfLaps, 0)
  return sessions.length ? Math.round((laps / daysOf(sessions).length) * daysOfEvent(event)) : 0
}

/** "Tomorrow" is one day of an event that takes several. */
export function onDaysNamed<One extends Pick<Event<string>, 'startDate' | 'endDate'>>(
  event: One,
  days: DateRange | undefined,
): One {
  const { startDate, endDate } = event
  if (!days || !startDate) return event
  const [first, last] = [startDate.slice(0, 10), (endDate ?? startDate).slice(0, 10)]
  const from = days.from > first ? days.from : first
  const to = days.to < last ? days.to : last
  return from <= to ? { ...event, startDate: from, endDate: to } : event
}

/** The day that a question about riding names: today, however late it is, or one after it. */
export const ridingDayIn = (said: ReadonlySet<Topic>) =>
  said.has('today')
    ? 'today'
    : said.has('tomorrow') || said.has('dayAfterTomorrow')
      ? 'later'
      : undefined

/** The event that a question names or is asked at, else the next one: what is still to be ridden of it. */
export function eventToRide(records: RiderRecords, scope?: Scope) {
  const ahead = records.eventsToRide(scope && ridingDayIn(scope.said))
  const isNamed =
    scope?.category === 'event' || !!scope?.place || !!scope?.coming || !!scope?.said.has('event')
  return (isNamed && ahead.find(({ id }) => id === scope?.event?.id)) || ahead[0]
}

/** The chance of rain, which only a forecast can tell. */
export const rainChance = ({ isEstimate, rainPercent }: RidingWeather, { say }: Formatter) =>
  say(isEstimate ? texts.rainUnknown : texts.rainChance, { rain: rainPercent })

export const weatherFact = (weather: RidingWeather | undefined, { say, temperature }: Formatter) =>
  weather &&
  say(weather.isEstimate ? texts.estimate : texts.forecast, {
    air:
      Math.round(weather.minC) === Math.round(weather.maxC)
        ? temperature(weather.maxC)
        : `${temperature(weather.minC)} – ${temperature(weather.maxC)}`,
    rain: weather.rainPercent,
  })

/** The rider's days at tracks in the order of time, those behind him and those to come: his events, the races for his team, and what he rode besides. */

import type { Answer } from '../answer'
import type { Formatter } from '../formatter'
import type { Place } from '../questions/namedRecords'
import type { ComingEvent, ComingRace, RiderRecords } from '../riderRecords'
import { amountTexts } from './amountTexts'
import { calendarTexts } from './calendarTexts'
import { dayOf } from './eventAsked'
import { daysUntil, timeLeft } from './eventFigures'
import { eventTexts } from './eventTexts'
import type { FigureAnswering } from './figureAnswers'
import { raceName } from './teamRacesAhead'
import { eventText } from './recordNames'
import type { Ride } from './rides'
import { groupsOf } from './sessionFigures'

export type Occasion = {
  from: string
  to: string
  /** With its day: "Tor Poznań, 27 Dec 2026". */
  name: string
  /** Without it. */
  where: string
  rides: Ride[]
  event?: ComingEvent
  race?: ComingRace
}

const isOn = ({ from, to }: Pick<Occasion, 'from' | 'to'>, { day }: Ride) =>
  day >= from && day <= to

/** Those of some rides alone. */
export const daysRidden = (rides: Ride[], { day }: Formatter): Occasion[] =>
  [...groupsOf(rides, (ride) => `${ride.day} ${ride.trackId}`).values()]
    .map((ofDay) => {
      const [{ day: from, track }] = ofDay as [Ride, ...Ride[]] // no group is empty
      const where = track.name
      return { from, to: from, name: `${where}, ${day(from)}`, where, rides: ofDay }
    })
    .toSorted((one, other) => one.from.localeCompare(other.from))

/** All of them, or those at one track. */
export function occasionsOf(
  records: RiderRecords,
  formatter: Formatter,
  place?: Place,
): Occasion[] {
  const rides = records.rides().filter(({ trackId }) => !place || trackId === place.id)
  const events = records
    .events()
    .filter(({ startDate, trackId }) => startDate && (!place || trackId === place.id))
    .map((event): Occasion => {
      const days = { from: dayOf(event.startDate), to: dayOf(event.endDate ?? event.startDate) }
      const own = { ...event, isUnbooked: event.status !== 'booked' && days.to >= records.today }
      return {
        ...days,
        name: eventText(own, formatter),
        where: event.track?.name ?? event.organizer ?? '',
        rides: rides.filter((ride) => ride.trackId === event.trackId && isOn(days, ride)),
        event: own,
      }
    })
  const races = records
    .teamRaces()
    .filter((race) => !place || race.place?.id === place.id)
    .map((race): Occasion => {
      const day = dayOf(race.startDate)
      return {
        from: day,
        to: day,
        name: raceName(race, formatter),
        where: formatter.say(calendarTexts.teamRace, {
          where: race.place?.name ?? '',
          race: race.title,
        }),
        rides: rides.filter((ride) => ride.day === day && ride.teamRace === race.title),
        race,
      }
    })
  const planned = [...events, ...races]
  const others = rides.filter((ride) => !planned.some((one) => one.rides.includes(ride)))
  return [...planned, ...daysRidden(others, formatter)].toSorted((one, other) =>
    one.from.localeCompare(other.from),
  )
}

export const isOnNow =
  ({ today }: RiderRecords) =>
  ({ from, to }: Occasion) =>
    from <= today && to >= today

/** How long it is until then, or since. */
export function occasionText(
  { from, to, name, where, race }: Occasion,
  { today }: RiderRecords,
  formatter: Formatter,
  isInWeeks = false,
) {
  const days = daysUntil({ startDate: from }, today)
  if (days || (race && from === today)) return timeLeft(name, days, formatter, isInWeeks)
  if (to >= today) return formatter.say(eventTexts.running, { event: name })
  const ago = daysUntil({ startDate: today }, from)
  return formatter.say(amountTexts.longAgo, { where, days: ago, day: formatter.day(from) })
}

/** So many later ones are listed below the first. */
const mostLater = 3

/** "What is next in my calendar?": what is on today, or else comes first. */
export function nearestOccasion(records: RiderRecords, formatter: Formatter): Answer {
  const ahead = occasionsOf(records, formatter).filter(
    ({ to, event, race }) => to >= records.today && (event || race),
  )
  const textOf = (one: Occasion) => occasionText(one, records, formatter)
  const first = ahead.filter(({ from }) => from === ahead[0]?.from)
  const when = formatter.say(calendarTexts.ahead)
  return {
    head: first.map(textOf).join(' ') || formatter.say(calendarTexts.noLineup, { when }),
    facts: ahead.slice(first.length, first.length + mostLater).map(textOf),
  }
}

const plannedOf = (records: RiderRecords, formatter: Formatter) =>
  occasionsOf(records, formatter).filter(({ event, race }) => event || race)

/** The first of some that begin after a day, and those after them. */
function nextAfter(all: Occasion[], day: string) {
  const later = all.filter(({ from }) => from > day)
  const first = later.filter(({ from }) => from === later[0]?.from)
  return { first, others: later.slice(first.length, first.length + mostLater) }
}

/** What begins after a day, in the order of time. */
export const datesAfter = (
  records: RiderRecords,
  formatter: Formatter,
  { day, isInWeeks }: { day: string; isInWeeks: boolean },
) =>
  plannedOf(records, formatter)
    .filter(({ from }) => from > day)
    .slice(0, mostLater)
    .map((one) => occasionText(one, records, formatter, isInWeeks))

/** "When do I ride next?": what begins after today, whatever is on now. */
export function nextFromToday(records: RiderRecords, formatter: Formatter): Answer {
  const planned = plannedOf(records, formatter)
  const textOf = (one: Occasion) => occasionText(one, records, formatter)
  const { first, others } = nextAfter(planned, records.today)
  const when = formatter.say(calendarTexts.ahead)
  const now = planned.filter((one) => one.event && isOnNow(records)(one))
  return {
    head: first.map(textOf).join(' ') || formatter.say(calendarTexts.noLineup, { when }),
    facts: [...now, ...others].map(textOf),
  }
}

/** "When do I ride again once this is over?": "this" is the event of the page, or else what is on now or comes first. */
export const eventAfter: FigureAnswering = (records, formatter, { category, id, isInWeeks }) => {
  const { today } = records
  const planned = plannedOf(records, formatter)
  const textOf = (one: Occasion) => occasionText(one, records, formatter, isInWeeks)
  const own = planned.find(({ event, to }) =>
    category === 'event' ? event?.id === id : event && to >= today,
  )
  const { first, others } = nextAfter(planned, own && own.to > today ? own.to : today)
  const event = own?.name ?? formatter.say(calendarTexts.everything)
  return {
    head: first.map(textOf).join(' ') || formatter.say(calendarTexts.lastOfAll, { event }),
    facts: [
      first.length > 0 && !!own && formatter.say(calendarTexts.before, { event }),
      ...others.map(textOf),
    ],
  }
}

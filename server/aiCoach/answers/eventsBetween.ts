/** Which events come before another one, or first in a time, with the races of the rider's team. */

import type { Texts } from '../../lib/language'
import { isOver } from '../questions/scope'
import type { ComingEvent } from '../riderRecords'
import { calendarTexts } from './calendarTexts'
import { dayOf, daysText } from './eventAsked'
import { daysUntil } from './eventFigures'
import { eventTexts } from './eventTexts'
import type { FigureAnswering } from './figureAnswers'
import { motorcycleTexts } from './motorcycleTexts'
import { eventText } from './recordNames'
import { daysToRace, racesAhead, racesText } from './teamRacesAhead'

const texts = {
  before: {
    en: 'Yes, before {event}: {events}.',
    pl: 'Tak, przed {event}: {events}.',
    de: 'Ja, vor {event}: {events}.',
    es: 'Sí, antes de {event}: {events}.',
  },
  racesOnly: {
    en: 'Yes, before {event}.',
    pl: 'Tak, przed {event}.',
    de: 'Ja, vor {event}.',
    es: 'Sí, antes de {event}.',
  },
  none: {
    en: 'No, nothing is in your calendar before {event}.',
    pl: 'Nie, przed {event} w kalendarzu nie ma nic.',
    de: 'Nein, vor {event} steht nichts in deinem Kalender.',
    es: 'No, antes de {event} no hay nada en tu calendario.',
  },
} satisfies Record<string, Texts>

/** "Do I have another one before this?", asked on the page of an event. */
export const eventsBefore: FigureAnswering = (records, formatter, { id }) => {
  const { say } = formatter
  const event = records.event(id)
  const start = dayOf(event.startDate)
  const isPast = isOver(event, records.today)
  const earlier = (isPast ? records.events() : records.comingEvents())
    .filter((one) => one.id !== event.id && dayOf(one.startDate) < start)
    .toSorted((one, other) => dayOf(one.startDate).localeCompare(dayOf(other.startDate)))
  const events: ComingEvent[] = isPast ? earlier.slice(-1) : earlier
  const races = records.comingRaces().filter(({ startDate }) => !isPast && dayOf(startDate) < start)
  const known = { event: eventText(event, formatter) }
  if (!events.length && !races.length) return { head: say(texts.none, known) }
  const textOf = (one: ComingEvent) =>
    [
      one.track?.name ?? one.organizer,
      daysText(one, formatter),
      one.isUnbooked && say(motorcycleTexts.notBooked),
    ]
      .filter(Boolean)
      .join(', ')
  return {
    head: [
      events.length
        ? say(texts.before, { ...known, events: events.map(textOf).join('; ') })
        : say(texts.racesOnly, known),
      races.length > 0 && racesText(races, formatter),
    ]
      .filter(Boolean)
      .join(' '),
  }
}

/** So many later ones are listed below the first. */
const mostLater = 3

/** "Which is the first one next year?" */
export const firstThen: FigureAnswering = (records, formatter, { coming, comingName }) => {
  const { say } = formatter
  if (!records.sees('events')) return { head: say(calendarTexts.closed) }
  const events = records
    .comingEvents()
    .filter(({ startDate }) => {
      const day = dayOf(startDate)
      return day > records.today && (!coming || (day >= coming.from && day <= coming.to))
    })
    .map((event) => ({
      day: dayOf(event.startDate),
      text: say(eventTexts.daysLeft, {
        event: eventText(event, formatter),
        days: daysUntil(event, records.today),
      }),
    }))
  const races = racesAhead(records, { coming }).map((race) => ({
    day: dayOf(race.startDate),
    text: daysToRace(race, records, formatter),
  }))
  const [first, ...later] = [...events, ...races].toSorted((one, other) =>
    one.day.localeCompare(other.day),
  )
  return first
    ? { head: first.text, facts: later.slice(0, mostLater).map(({ text }) => text) }
    : { head: say(calendarTexts.noLineup, { when: comingName || say(calendarTexts.ahead) }) }
}

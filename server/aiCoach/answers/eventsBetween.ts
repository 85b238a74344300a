/** Which events come before another one, or first in a time, with the races of the rider's team. */

import type { Texts } from '../../lib/language'
import { capitalized, withoutYesOrNo } from '../formatter'
import { dateRangeText, isOver } from '../questions/scope'
import type { ComingEvent } from '../riderRecords'
import { calendarTexts } from './calendarTexts'
import { dayOf, daysText } from './eventAsked'
import { daysUntil } from './eventFigures'
import { eventTexts } from './eventTexts'
import type { FigureAnswering } from './figureAnswers'
import { motorcycleTexts } from './motorcycleTexts'
import { eventText } from './recordNames'
import { teamDatesText } from './teamDates'
import { daysToRace, racesAhead, racesText } from './teamRacesAhead'

/**
 * Answers two kinds of question about the rider's calendar: what lies before a given event, and
 * what comes first in a time ahead. Both take events and races from the records, keep those whose
 * day fits, and put them in order of day. Days are compared as text, so this works only while
 * every day has the same year-month-day form. The first kind gives a yes or no with the matches
 * behind it, and the second names the earliest entry and adds a few later ones as facts.
 */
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

/**
 * "Do I have another one before this?" and "what else is in my calendar before, next year?", asked on the page of an
 * event. "Was I at another one before this?" asks for the one that the rider was at last.
 */
export const eventsBefore =
  (isOfPast: boolean): FigureAnswering =>
  async (records, formatter, { id, said, coming }) => {
    const { say } = formatter
    const event = records.event(id)
    const start = dayOf(event.startDate)
    // An event that is already over is treated like a question about the past, even when the
    // wording did not ask for that.
    const isPast = isOfPast || isOver(event, records.today)
    // A named time counts only if it begins before the event. For an event on 2025-06-10, a time
    // from 2025-05-01 narrows the search, while one from 2026-01-01 is dropped and everything
    // ahead of the event is searched.
    const span = !isPast && coming && coming.from < start ? coming : undefined
    // The event's own day is left out, and both ends of the time are included. With an event on
    // 2025-06-10 and a time from 06-01 to 06-30, an entry on 06-09 passes and one on 06-10 does
    // not.
    const isThen = (day: string) => day < start && (!span || (day >= span.from && day <= span.to))
    const earlier = (isPast ? records.events() : records.comingEvents())
      .filter((one) => one.id !== event.id && isThen(dayOf(one.startDate)))
      .filter(({ startDate }) => !isPast || dayOf(startDate) <= records.today)
      .toSorted((one, other) => dayOf(one.startDate).localeCompare(dayOf(other.startDate)))
    // The order is oldest first, so the last entry is the one nearest before this event. Without
    // the sort above, a question about the past could name any earlier event.
    const events: ComingEvent[] = isPast ? earlier.slice(-1) : earlier
    // Stays empty for the past, so such an answer rests on events alone.
    const races = records
      .comingRaces()
      .filter(({ startDate }) => !isPast && isThen(dayOf(startDate)))
    const isOfCalendar = !isPast && said.has('lineup')
    // The team's dates are fetched only when the question is about the whole calendar. They are
    // bounded by the same test as the events and races.
    const dates = isOfCalendar
      ? await teamDatesText(records, formatter, { isThen, from: span?.from, to: start })
      : undefined
    const known = { event: eventText(event, formatter) }
    // An event without a track is told by its organizer, and parts that are missing drop out
    // before the joining, so no stray commas remain.
    const textOf = (one: ComingEvent) =>
      [
        one.track?.name ?? one.organizer,
        daysText(one, formatter),
        one.isUnbooked && say(motorcycleTexts.notBooked),
      ]
        .filter(Boolean)
        .join(', ')
    // Events are listed inside the verdict. If only races or team dates were found, the verdict is
    // a bare yes, because their own sentences follow it below. It is a no only when all three are
    // empty.
    const verdict = events.length
      ? say(texts.before, { ...known, events: events.map(textOf).join('; ') })
      : say(races.length || dates ? texts.racesOnly : texts.none, known)
    return {
      head: [
        span && `${dateRangeText(span, formatter)}:`,
        said.has('which') ? capitalized(withoutYesOrNo(verdict)) : verdict,
        races.length > 0 && racesText(races, formatter),
        dates && `${dates}.`,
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
  // Comes before any reading of events, so a rider who can't see them is told that instead of
  // hearing that nothing is planned.
  if (!records.sees('events')) return { head: say(calendarTexts.closed) }
  const events = records
    .comingEvents()
    .filter(({ startDate }) => {
      const day = dayOf(startDate)
      // An event that starts today is no longer ahead, so it is skipped even if the named time
      // includes today.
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
  // Events and races compete for first place by day alone. The sort is stable, so on a shared day
  // the event comes before the race.
  const [first, ...later] = [...events, ...races].toSorted((one, other) =>
    one.day.localeCompare(other.day),
  )
  return first
    ? { head: first.text, facts: later.slice(0, mostLater).map(({ text }) => text) }
    : { head: say(calendarTexts.noLineup, { when: comingName || say(calendarTexts.ahead) }) }
}

import { addMonth, monthRange } from '@/client/ui/dates/month'
import { dayText, today } from '@/client/ui/formats/calendarDay'
import type { CalendarEvent } from '@/contract/calendar'

export const calendarViews = ['month', 'week', 'day', 'agenda'] as const
export type CalendarView = (typeof calendarViews)[number]

/** The number of days in the agenda view. */
const agendaDays = 30

const dayFrom = (date: Date, days: number) =>
  new Date(date.getFullYear(), date.getMonth(), date.getDate() + days)

/** Local midnight of the first and last visible day. */
function daysOf(view: CalendarView, date: Date) {
  switch (view) {
    case 'month':
      return monthRange(date)
    case 'week': {
      const sunday = dayFrom(date, -date.getDay())
      return [sunday, dayFrom(sunday, 6)] as const
    }
    case 'day':
      return [dayFrom(date, 0), dayFrom(date, 0)] as const
    case 'agenda':
      return [dayFrom(date, 0), dayFrom(date, agendaDays)] as const
  }
}

/** The date range to request. The same all day long, to reuse the cached reply. */
export function rangeOf(view: CalendarView, date: Date) {
  const [first, last] = daysOf(view, date)
  const end = new Date(dayFrom(last, 1).getTime() - 1)
  return { startDate: first.toISOString(), endDate: end.toISOString() }
}

type Time = Pick<CalendarEvent, 'allDay' | 'startDate' | 'endDate'>

/**
 * Whether an event is in the visible range. All-day events use the local calendar, which the server
 * doesn't know.
 */
export function isInSight({ allDay, startDate, endDate }: Time, view: CalendarView, date: Date) {
  if (!allDay) return true
  const [first, last] = daysOf(view, date)
  return dayText(endDate ?? startDate) >= today(first) && dayText(startDate) <= today(last)
}

/** Moves to the previous (-1) or next (1) period. */
export const stepped = (view: CalendarView, date: Date, direction: 1 | -1) =>
  view === 'month'
    ? addMonth(date, direction)
    : dayFrom(date, direction * { week: 7, day: 1, agenda: agendaDays }[view])

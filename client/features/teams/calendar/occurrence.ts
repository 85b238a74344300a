import type { CalendarEvent } from '@/contract/calendar'

/** Where an event has its page; one that repeats also says which time is meant. */
export const eventPath = ({ id, isRecurring, startDate }: CalendarEvent) =>
  `/team/calendar/${id}${isRecurring ? `?date=${startDate}` : ''}`

/** An event that repeats, as it takes place on the date that its address names. */
export function takingPlace(event: CalendarEvent, date: string | null): CalendarEvent {
  const begin = Date.parse(date ?? '')
  if (!event.isRecurring || Number.isNaN(begin)) return event
  const { startDate, endDate } = event
  return {
    ...event,
    startDate: new Date(begin).toISOString(),
    endDate: endDate && new Date(begin + Date.parse(endDate) - Date.parse(startDate)).toISOString(),
  }
}

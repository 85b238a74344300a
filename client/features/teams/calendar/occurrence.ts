import type { CalendarEvent } from '@/contract/calendar'

/** Address of an event. For recurring events it contains the date of the occurrence. */
export const eventPath = ({ id, isRecurring, startDate }: CalendarEvent) =>
  `/team/calendar/${id}${isRecurring ? `?date=${startDate}` : ''}`

/** The occurrence of a recurring event on the date in the address. */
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

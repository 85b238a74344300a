import { useTranslation } from 'react-i18next'
import { dayText } from '@/client/ui/formats/calendarDay'
import type { Event } from '@/contract/events'
import { useEventDaysText } from '../useEventDaysText'

export type CalendarEntry = {
  id: string
  title: string
  /** "23 Dec 2026 - 24 Dec 2026" */
  days: string
  isBooked: boolean
  /** Local midnight of the first day, and of the day after the last. */
  start: Date
  end: Date
}

/** Uses calendar arithmetic, because a day can have 23 or 25 hours. */
const midnight = (day: string, daysLater = 0) => {
  const date = new Date(`${day}T00:00`)
  date.setDate(date.getDate() + daysLater)
  return date
}

/** The days of an event in the calendar; undefined without a start date. */
export const daysOf = ({ startDate, endDate }: Pick<Event, 'startDate' | 'endDate'>) =>
  startDate && {
    start: midnight(dayText(startDate)),
    end: midnight(dayText(endDate ?? startDate), 1),
  }

export function useCalendarEntries(events: Event[]): CalendarEntry[] {
  const { t } = useTranslation('events')
  const daysText = useEventDaysText()
  return events.flatMap((event) => {
    const days = daysOf(event)
    if (!days) return []
    const trackName = event.track?.name ?? t('unknownTrack', 'Unknown Track')
    const status = t(`status.${event.status}`)
    const title = t('calendarPage.eventTitleFormat', '{{trackName}} ({{status}})', {
      trackName,
      status,
    })
    const isBooked = event.status === 'booked'
    return { id: event.id, title, days: daysText(event), isBooked, ...days }
  })
}

/** Assigns overlapping entries to different rows, and the same row on every day. */
export function inRows(entries: CalendarEntry[]) {
  const rows: CalendarEntry[][] = []
  for (const entry of entries.toSorted((a, b) => a.start.getTime() - b.start.getTime())) {
    const free = rows.find((row) => row.at(-1)!.end <= entry.start)
    if (free) free.push(entry)
    else rows.push([entry])
  }
  return rows
}

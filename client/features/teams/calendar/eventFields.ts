/*
 * Converts an event to form values and back to a draft for the server. toFields fills gaps with
 * defaults so that inputs have a value, and toDraft turns emptied optional fields into null. The
 * allDay flag must steer both directions alike, or a whole day could move to its neighbour.
 */
import { dayText, isoDateTime, dateTimeText } from '@/client/ui/formats/calendarDay'
import type { CalendarEvent, CalendarEventDraft } from '@/contract/calendar'
import { typeColours } from './eventColours'

/** Form values of an event. Dates are strings in local time, for all-day events without a time. */
export type EventFields = Pick<CalendarEvent, 'type' | 'status' | 'allDay' | 'isRecurring'> & {
  title: string
  description: string
  startDate: string
  endDate: string
  trackId: string
  color: string
  recurrenceRule: string
}

/**
 * A function, so the zone is read at each call and not once on import.
 */
const zone = () => Intl.DateTimeFormat().resolvedOptions().timeZone

export function toFields(event: CalendarEvent | undefined, now = new Date()): EventFields {
  // All-day events get a bare date, the rest a date with a local time.
  const timeText = event?.allDay ? dayText : dateTimeText
  return {
    title: event?.title ?? '',
    description: event?.description ?? '',
    type: event?.type ?? 'RACE',
    status: event?.status ?? 'SCHEDULED',
    allDay: event?.allDay ?? false,
    startDate: timeText(event?.startDate ?? now),
    endDate: timeText(event?.endDate),
    trackId: event?.trackId ?? '',
    color: event?.color ?? typeColours.RACE,
    isRecurring: event?.isRecurring ?? false,
    recurrenceRule: event?.recurrenceRule ?? '',
  }
}

/** All-day events are stored as midnight UTC, the same day in every time zone. */
const stored = (text: string, allDay: boolean) =>
  allDay
    ? `${text.slice(0, 10)}T00:00:00.000Z`
    : isoDateTime(text.includes('T') ? text : `${text}T00:00`)

/**
 * Date texts of either form are accepted, whatever allDay says: "2026-06-30T10:00" loses its time
 * for a whole day, and a bare date otherwise begins at local midnight.
 */
export const toDraft = (
  { startDate, endDate, ...fields }: EventFields,
  timeZone = zone(),
): CalendarEventDraft => ({
  ...fields,
  title: fields.title.trim(),
  description: fields.description.trim() || null,
  startDate: stored(startDate, fields.allDay),
  endDate: endDate ? stored(endDate, fields.allDay) : null,
  trackId: fields.trackId || null,
  color: fields.color || null,
  recurrenceRule: fields.recurrenceRule.trim() || null,
  timeZone,
})

import type { CalendarEvent } from '@/contract/calendar'

/** "20260614T082000Z", of a whole day "20260614". */
const stamp = (moment: string, isDay = false) =>
  moment.replace(/[-:]|\.\d+/g, '').slice(0, isDay ? 8 : undefined)

const escaped = (text: string) =>
  text.replace(/[\\;,]/g, (sign) => `\\${sign}`).replace(/\r\n|\r|\n/g, '\\n')

/** Lines of more than 75 bytes go on in the next, after a blank. */
function folded(line: string) {
  const lines = ['']
  let length = 0
  for (const sign of line) {
    const size = Buffer.byteLength(sign)
    if (length + size > 75) {
      lines.push('')
      length = 1
    }
    lines[lines.length - 1] += sign
    length += size
  }
  return lines.join('\r\n ')
}

/** Where whole days end, other calendars name the first that is free again. */
const dayAfter = (moment: string) => new Date(Date.parse(moment) + 86_400_000).toISOString()

function toLines({ id, allDay, startDate, endDate, ...event }: CalendarEvent) {
  const place = event.track?.name ?? event.customLocation
  const time = (name: string, moment: string) =>
    `${name}${allDay ? ';VALUE=DATE' : ''}:${stamp(moment, allDay)}`
  return [
    'BEGIN:VEVENT',
    `UID:${id}`,
    `DTSTAMP:${stamp(event.updatedAt)}`,
    time('DTSTART', startDate),
    endDate && time('DTEND', allDay ? dayAfter(endDate) : endDate),
    `SUMMARY:${escaped(event.title)}`,
    event.description && `DESCRIPTION:${escaped(event.description)}`,
    place && `LOCATION:${escaped(place)}`,
    event.status === 'CANCELLED' && 'STATUS:CANCELLED',
    event.isRecurring &&
      event.recurrenceRule &&
      `RRULE:${event.recurrenceRule.replace(/^RRULE:|\s/gi, '')}`,
    'END:VEVENT',
  ].filter((line) => typeof line === 'string')
}

/** Events as other calendars read them. */
export const calendarFile = (events: CalendarEvent[]) =>
  [
    'BEGIN:VCALENDAR',
    'VERSION:2.0',
    'PRODID:-//Dovezido//Team Calendar//EN',
    ...events.flatMap(toLines),
    'END:VCALENDAR',
    '',
  ]
    .map(folded)
    .join('\r\n')

import type { CalendarEvent } from '@/contract/calendar'
import { clocksOf } from '../lib/localTime'
import { turns } from '../lib/longList'
import { ruleParts } from './recurrence'
import { localStamp, vtimezone } from './vtimezone'

/** "20260614T082000Z" */
const utcStamp = (date: string) => `${localStamp(Date.parse(date))}Z`

const escaped = (text: string) =>
  text.replace(/[\\;,]/g, (sign) => `\\${sign}`).replace(/\r\n|\r|\n/g, '\\n')

/** iCalendar folds lines after 75 bytes: the rest follows on the next line, after a space. */
function folded(line: string) {
  if (Buffer.byteLength(line) <= 75) return line
  const lines = ['']
  let length = 0
  for (const character of line) {
    const size = Buffer.byteLength(character)
    if (length + size > 75) {
      lines.push('')
      length = 1
    }
    lines[lines.length - 1] += character
    length += size
  }
  return lines.join('\r\n ')
}

/** In iCalendar the end of an all-day event is exclusive: the day after the last one. */
const dayAfter = (date: string) => new Date(Date.parse(date) + 86_400_000).toISOString()

/**
 * The time zone of an event. All-day events have none, and an offset like "+02:00" cannot be a
 * TZID.
 */
const zoneOf = ({ allDay, timeZone }: CalendarEvent) =>
  !allDay && timeZone && /^[a-z]/i.test(timeZone) ? timeZone : undefined

/**
 * Uses local time where possible: a repeated event then starts at the same hour in summer and
 * winter.
 */
function timeLine(name: string, date: string, event: CalendarEvent) {
  const zone = zoneOf(event)
  if (event.allDay) return `${name};VALUE=DATE:${utcStamp(date).slice(0, 8)}`
  if (!zone) return `${name}:${utcStamp(date)}`
  return `${name};TZID=${zone}:${localStamp(clocksOf(zone).toWall(Date.parse(date)))}`
}

/**
 * UNTIL of a recurrence rule: we store local time, iCalendar needs a day for all-day events and UTC
 * for others.
 */
function untilOf(until: string, event: CalendarEvent) {
  const [date = '', time = '235959'] = until.replace('Z', '').split('T')
  if (event.allDay) return date
  const digits = `${date}${time}`.replace(/^(....)(..)(..)(..)(..)(..)$/, '$1-$2-$3T$4:$5:$6Z')
  const clocks = clocksOf(event.timeZone ?? 'UTC')
  return `${localStamp(clocks.fromWall(Date.parse(digits)))}Z`
}

const ruleLine = (rule: string, event: CalendarEvent) =>
  `RRULE:${ruleParts(rule)
    .map(([name, value = '']) => `${name}=${name === 'UNTIL' ? untilOf(value, event) : value}`)
    .join(';')}`

function toLines(event: CalendarEvent) {
  const { id, allDay, startDate, endDate } = event
  const place = event.track?.name ?? event.customLocation
  return [
    'BEGIN:VEVENT',
    `UID:${id}`,
    `DTSTAMP:${utcStamp(event.updatedAt)}`,
    timeLine('DTSTART', startDate, event),
    endDate && timeLine('DTEND', allDay ? dayAfter(endDate) : endDate, event),
    `SUMMARY:${escaped(event.title)}`,
    event.description && `DESCRIPTION:${escaped(event.description)}`,
    place && `LOCATION:${escaped(place)}`,
    event.status === 'CANCELLED' && 'STATUS:CANCELLED',
    event.isRecurring && event.recurrenceRule && ruleLine(event.recurrenceRule, event),
    'END:VEVENT',
  ].filter((line) => typeof line === 'string')
}

/** The time zones of all events, each with the start of its first event. */
function zonesOf(events: CalendarEvent[]) {
  const zones = new Map<string, number>()
  for (const event of events) {
    const zone = zoneOf(event)
    if (zone) zones.set(zone, Math.min(zones.get(zone) ?? Infinity, Date.parse(event.startDate)))
  }
  return zones
}

const serialized = (lines: string[]) =>
  Buffer.from(lines.map((line) => `${folded(line)}\r\n`).join(''))

/** Exports events as an iCalendar file (.ics). It can be long, so it is generated in chunks. */
export async function* iCalendarFile(events: CalendarEvent[]) {
  const takeTurns = turns()
  yield serialized(['BEGIN:VCALENDAR', 'VERSION:2.0', 'PRODID:-//Dovezido//Team Calendar//EN'])
  for (const [zone, firstEvent] of zonesOf(events)) {
    yield serialized(vtimezone(zone, firstEvent))
    await takeTurns()
  }
  for (const event of events) {
    yield serialized(toLines(event))
    await takeTurns()
  }
  yield serialized(['END:VCALENDAR'])
}

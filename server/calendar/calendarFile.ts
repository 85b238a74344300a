import type { CalendarEvent } from '@/contract/calendar'
import { clocksOf } from '../lib/localTime'
import { turns } from '../lib/longList'
import { partsOf } from './recurrence'
import { clockStamp, timeZoneLines } from './timeZoneLines'

/** "20260614T082000Z" */
const stamp = (moment: string) => `${clockStamp(Date.parse(moment))}Z`

const escaped = (text: string) =>
  text.replace(/[\\;,]/g, (sign) => `\\${sign}`).replace(/\r\n|\r|\n/g, '\\n')

/** Lines of more than 75 bytes go on in the next, after a blank. */
function folded(line: string) {
  if (Buffer.byteLength(line) <= 75) return line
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

/** Where the clock of an event ticks. Whole days have none, and "+02:00" is no name of a zone. */
const zoneOf = ({ allDay, timeZone }: CalendarEvent) =>
  !allDay && timeZone && /^[a-z]/i.test(timeZone) ? timeZone : undefined

/** Times by the clock on the wall, so that what repeats stays at its hour in summer and winter. */
function timeLine(name: string, moment: string, event: CalendarEvent) {
  const zone = zoneOf(event)
  if (event.allDay) return `${name};VALUE=DATE:${stamp(moment).slice(0, 8)}`
  if (!zone) return `${name}:${stamp(moment)}`
  return `${name};TZID=${zone}:${clockStamp(clocksOf(zone).toWall(Date.parse(moment)))}`
}

/** The last moment of what repeats is told as others read it: of whole days a day, else in UTC. */
function untilOf(until: string, event: CalendarEvent) {
  const [date = '', time = '235959'] = until.replace('Z', '').split('T')
  if (event.allDay) return date
  const digits = `${date}${time}`.replace(/^(....)(..)(..)(..)(..)(..)$/, '$1-$2-$3T$4:$5:$6Z')
  const clocks = clocksOf(event.timeZone ?? 'UTC')
  return `${clockStamp(clocks.fromWall(Date.parse(digits)))}Z`
}

const ruleLine = (rule: string, event: CalendarEvent) =>
  `RRULE:${partsOf(rule)
    .map(([name, value = '']) => `${name}=${name === 'UNTIL' ? untilOf(value, event) : value}`)
    .join(';')}`

function toLines(event: CalendarEvent) {
  const { id, allDay, startDate, endDate } = event
  const place = event.track?.name ?? event.customLocation
  return [
    'BEGIN:VEVENT',
    `UID:${id}`,
    `DTSTAMP:${stamp(event.updatedAt)}`,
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

/** Each zone that the events name, from the first of them on. */
function zonesOf(events: CalendarEvent[]) {
  const zones = new Map<string, number>()
  for (const event of events) {
    const zone = zoneOf(event)
    if (zone) zones.set(zone, Math.min(zones.get(zone) ?? Infinity, Date.parse(event.startDate)))
  }
  return zones
}

const written = (lines: string[]) =>
  Buffer.from(lines.map((line) => `${folded(line)}\r\n`).join(''))

/** Events as other calendars read them, part by part: together they may be long. */
export async function* calendarFile(events: CalendarEvent[]) {
  const takeTurns = turns()
  yield written(['BEGIN:VCALENDAR', 'VERSION:2.0', 'PRODID:-//Dovezido//Team Calendar//EN'])
  for (const [zone, firstEvent] of zonesOf(events)) {
    yield written(timeZoneLines(zone, firstEvent))
    await takeTurns()
  }
  for (const event of events) {
    yield written(toLines(event))
    await takeTurns()
  }
  yield written(['END:VCALENDAR'])
}

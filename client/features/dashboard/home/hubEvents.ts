import { isPastEvent, phaseOf } from '@/client/features/events/eventDays'
import { dayText, formatDay } from '@/client/ui/formats/calendarDay'
import type { Event } from '@/contract/events'

type Days = Pick<Event, 'startDate' | 'endDate'>

const startOf = ({ startDate }: Days) => startDate?.getTime() ?? Infinity

/** The next three events that have not ended; events without a date come last. */
export const hubEvents = <Item extends Days>(events: Item[], now?: Date) =>
  events
    .filter((event) => (event.startDate || event.endDate) && !isPastEvent(event, now))
    .toSorted((a, b) => (startOf(a) === startOf(b) ? 0 : startOf(a) - startOf(b)))
    .slice(0, 3)

/** Whether an event is in progress; events without a date never are. */
export const isOn = (event: Days, now?: Date) =>
  !!event.startDate && phaseOf(event, now) === 'active'

/** "27–28 Jun 2026", in New York "Jun 27–28, 2026" */
export function daysText({ startDate, endDate }: Days, locale: string) {
  if (!startDate) return ''
  if (!endDate || dayText(startDate) === dayText(endDate)) return formatDay(startDate, locale)
  const [first, last] = [startDate, endDate].map((day) =>
    formatDay(day, locale, { day: 'numeric' }),
  )
  const end = formatDay(endDate, locale)
  const isSame = (length: number) =>
    dayText(startDate).slice(0, length) === dayText(endDate).slice(0, length)
  const [isOneYear, isOneMonth] = [isSame(4), isSame(7)]
  if (!isOneYear) return `${formatDay(startDate, locale)}–${end}`
  if (!isOneMonth)
    return `${formatDay(startDate, locale, { day: 'numeric', month: 'short' })}–${end}`
  return end.replace(RegExp(`${last}(\\.?)`), `${first}$1–${last}$1`) // German puts a full stop after the day
}

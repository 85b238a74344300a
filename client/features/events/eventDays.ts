import { dayText, today } from '@/client/ui/formats/calendarDay'
import type { EventPhase } from '@/contract/events'

type AnyDays<Day> = { startDate: Day | null; endDate: Day | null }
type Days = AnyDays<Date>

const toDate = (text: string | null) => (text ? new Date(text) : null)

/** The days of a record travel as texts. */
export const withDates = <Item extends AnyDays<string>>(
  item: Item,
): Omit<Item, keyof Days> & Days => ({
  ...item,
  startDate: toDate(item.startDate),
  endDate: toDate(item.endDate),
})

/** How a picked day is kept: noon here is the same day for nearly everybody, and in UTC. */
export const noonOf = (day: string) => new Date(`${day}T12:00`).toISOString()

/** Which phase an event is in on the reader's calendar; one without a first day is on already. */
export function phaseOf({ startDate, endDate }: Days, now = new Date()): EventPhase {
  const day = today(now)
  const first = dayText(startDate) || day
  const last = dayText(endDate) || first
  return day < first ? 'preparation' : day <= last ? 'active' : 'completed'
}

/** Its last day lies behind us. */
export const isPastEvent = (event: Days, now?: Date) => phaseOf(event, now) === 'completed'

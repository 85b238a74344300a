import { dayText, today } from '@/client/ui/formats/calendarDay'
import type { EventPhase } from '@/contract/events'

type AnyDays<Day> = { startDate: Day | null; endDate: Day | null }
type Days = AnyDays<Date>

/** Noon where the reader is, of the same day that was picked, wherever that was. */
const toDate = (text: string | null) => (text ? new Date(`${text.slice(0, 10)}T12:00`) : null)

/** Converts the date members of a record from strings to `Date`. */
export const withDates = <Item extends AnyDays<string>>(
  item: Item,
): Omit<Item, keyof Days> & Days => ({
  ...item,
  startDate: toDate(item.startDate),
  endDate: toDate(item.endDate),
})

/** Days are stored as noon UTC, which is the same day in nearly all time zones. */
export const noonOf = (day: string) => `${day}T12:00:00.000Z`

/**
 * The phase of an event by the local calendar; an event without a start date counts as in progress.
 */
export function phaseOf({ startDate, endDate }: Days, now = new Date()): EventPhase {
  const day = today(now)
  const first = dayText(startDate) || day
  const last = dayText(endDate) || first
  return day < first ? 'preparation' : day <= last ? 'active' : 'completed'
}

/** Whether the last day of the event is over. */
export const isPastEvent = (event: Days, now?: Date) => phaseOf(event, now) === 'completed'

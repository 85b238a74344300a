import { dayText, today } from '@/client/ui/formats/calendarDay'
import type { EventPhase } from '@/contract/events'

type AnyDays<Day> = { startDate: Day | null; endDate: Day | null }
type Days = AnyDays<Date>

/** Noon where the reader is, of the same day that was picked, wherever that was. */
const toDate = (text: string | null) => (text ? new Date(`${text.slice(0, 10)}T12:00`) : null)

/** The days of a record travel as texts. */
export const withDates = <Item extends AnyDays<string>>(
  item: Item,
): Omit<Item, keyof Days> & Days => ({
  ...item,
  startDate: toDate(item.startDate),
  endDate: toDate(item.endDate),
})

/** How a picked day is kept. */
export const noonOf = (day: string) => `${day}T12:00:00.000Z`

/** Which phase an event is in on the reader's calendar; one without a first day is on already. */
export function phaseOf({ startDate, endDate }: Days, now = new Date()): EventPhase {
  const day = today(now)
  const first = dayText(startDate) || day
  const last = dayText(endDate) || first
  return day < first ? 'preparation' : day <= last ? 'active' : 'completed'
}

/** Its last day lies behind us. */
export const isPastEvent = (event: Days, now?: Date) => phaseOf(event, now) === 'completed'

import { dayText } from '@/client/ui/formats/calendarDay'
import { mostEventDays } from '@/contract/dates'
import type { Event } from '@/contract/events'

type Days = Pick<Event, 'startDate' | 'endDate'>

const dayMs = 86_400_000

/** The forecast reaches this far; what past years let expect says more from a week on. */
export const forecastDays = 16
export const sureDays = 7

/** An event without a first day lies as far ahead as can be. */
export const isFurtherThan = (days: number, { startDate }: Days, now: number) =>
  !startDate || (startDate.getTime() - now) / dayMs > days

/** How many days to ask the forecast for, from today to the end of the event. */
export function daysToAsk({ startDate, endDate }: Days, now: number) {
  if (!startDate) return 2
  const length = endDate ? Math.ceil((endDate.getTime() - startDate.getTime()) / dayMs) + 1 : 2
  const ahead = Math.round((startDate.getTime() - now) / dayMs)
  return Math.min(Math.max(0, ahead) + length, forecastDays)
}

/** When riding begins, so that the hours shown are those of the event. */
export const firstHour = ({ startDate }: Days) =>
  startDate ? new Date(`${dayText(startDate)}T10:00`) : undefined

/** On the clocks at the track, from the first morning to the last evening. */
export function ridingTime({ startDate, endDate }: Days, now: number) {
  const first = dayText(startDate ?? new Date(now))
  const last = endDate ? dayText(endDate) : first
  const nights = Math.min((Date.parse(last) - Date.parse(first)) / dayMs, mostEventDays - 1)
  return { eventDate: `${first}T06:00`, raceDurationMinutes: (nights * 24 + 16) * 60 }
}

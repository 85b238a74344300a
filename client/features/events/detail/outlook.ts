import { dayText } from '@/client/ui/formats/calendarDay'
import { mostEventDays } from '@/contract/dates'
import type { Event } from '@/contract/events'

type Days = Pick<Event, 'startDate' | 'endDate'>

const dayMs = 86_400_000

/** Length of the forecast in days. From a week on, the averages of past years are more reliable. */
export const forecastDays = 16
export const sureDays = 7

/** An event without a start date counts as infinitely far away. */
export const isFurtherThan = (days: number, { startDate }: Days, now: number) =>
  !startDate || (startDate.getTime() - now) / dayMs > days

/** The number of forecast days to request, from today to the end of the event. */
export function daysToAsk({ startDate, endDate }: Days, now: number) {
  if (!startDate) return 2
  const length = endDate ? Math.ceil((endDate.getTime() - startDate.getTime()) / dayMs) + 1 : 2
  const ahead = Math.round((startDate.getTime() - now) / dayMs)
  return Math.min(Math.max(0, ahead) + length, forecastDays)
}

/** The hour to which the forecast scrolls: the start of riding on the first day. */
export const firstHour = ({ startDate }: Days) =>
  startDate ? new Date(`${dayText(startDate)}T10:00`) : undefined

/** From the first morning to the last evening, in local time at the track. */
export function ridingTime({ startDate, endDate }: Days, now: number) {
  const first = dayText(startDate ?? new Date(now))
  const last = endDate ? dayText(endDate) : first
  const nights = Math.min((Date.parse(last) - Date.parse(first)) / dayMs, mostEventDays - 1)
  return { eventDate: `${first}T06:00`, raceDurationMinutes: (nights * 24 + 16) * 60 }
}

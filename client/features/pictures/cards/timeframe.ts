import { today } from '@/client/ui/formats/calendarDay'
import type { Session } from '@/contract/sessions'

/** The period covered by an image. */
export type ShareTimeframe = { type: 'all' | 'year' | 'month' | 'week' }

/** The first day of the period, like "2026-06-01". */
function startOf(type: Exclude<ShareTimeframe['type'], 'all'>, now: Date) {
  const weekAgo = new Date(now)
  weekAgo.setDate(now.getDate() - 7)
  const day = today(now)
  return { year: `${day.slice(0, 4)}-01-01`, month: `${day.slice(0, 7)}-01`, week: today(weekAgo) }[
    type
  ]
}

/** Future sessions count only for "all time". */
export const isWithin = (
  { day, date }: Pick<Session, 'day' | 'date'>,
  { type }: ShareTimeframe,
  now = new Date(),
) => type === 'all' || (day >= startOf(type, now) && Date.parse(date) <= now.getTime())

/*
 * Months count from 1 here but from 0 in `Date.UTC`, hence the subtraction: month 6 becomes index
 * 5, June.
 */
import { formatDay } from '@/client/ui/formats/calendarDay'

type Month = { year: number; month: number }

/** "Jun 2026" */
export const monthLabel = ({ year, month }: Month, locale: string) =>
  formatDay(new Date(Date.UTC(year, month - 1)), locale, { month: 'short', year: 'numeric' })

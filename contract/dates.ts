/** The first year that a date may have, and how many years after this one it may lie. */
export type DateRange = { firstYear: number; yearsAhead: number }

/** For events, races and all that stands in a calendar: what goes through their days must end. */
export const plannedDates: DateRange = { firstYear: 2000, yearsAhead: 10 }

/** For every other date: old motorcycles have old records, and some parts a warranty for life. */
export const anyDates: DateRange = { firstYear: 1900, yearsAhead: 100 }

export const yearsOf = ({ firstYear, yearsAhead }: DateRange, now = new Date()) => ({
  first: firstYear,
  last: now.getFullYear() + yearsAhead,
})

/** Of a day like "2026-06-14", or a moment on it. */
export function isInRange(date: string, range: DateRange, now?: Date) {
  const { first, last } = yearsOf(range, now)
  const year = Number(date.split('-')[0])
  return year >= first && year <= last
}

const dayMs = 86_400_000
export const mostEventDays = 31

/** Whether an event takes more days than it may, given its first and last day, or its start and end. */
export const isTooLong = (start: string, end: string) =>
  Date.parse(end) - Date.parse(start) >= mostEventDays * dayMs

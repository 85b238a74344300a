const dayOf = (date: Date, day: number, months = 0) =>
  new Date(date.getFullYear(), date.getMonth() + months, day)

/** Midnight of the month's first day and of its last, by the reader's clock. */
export const monthRange = (date: Date) => [dayOf(date, 1), dayOf(date, 0, 1)] as const

/** One month back (-1) or on (1). A month that lacks the day is shown from its last. */
export function monthFrom(date: Date, direction: 1 | -1) {
  const lastDay = dayOf(date, 0, direction + 1).getDate()
  return dayOf(date, Math.min(date.getDate(), lastDay), direction)
}

/** The days of a month, after the blank cells of its first week; 0 is Sunday. */
export function monthDays(date: Date, firstWeekday = 0) {
  const [first, last] = monthRange(date)
  return {
    blanks: (first.getDay() - firstWeekday + 7) % 7,
    days: Array.from({ length: last.getDate() }, (_, index) => dayOf(date, index + 1)),
  }
}

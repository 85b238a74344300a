const dayOf = (date: Date, day: number, months = 0) =>
  new Date(date.getFullYear(), date.getMonth() + months, day)

/** The first and the last day of the month, at midnight local time. */
export const monthRange = (date: Date) => [dayOf(date, 1), dayOf(date, 0, 1)] as const

/** The same day of the previous (-1) or next (1) month, or the last day of a shorter month. */
export function addMonth(date: Date, direction: 1 | -1) {
  const lastDay = dayOf(date, 0, direction + 1).getDate()
  return dayOf(date, Math.min(date.getDate(), lastDay), direction)
}

/** The days of a month, and the number of empty cells before them in the first week. */
export function monthDays(date: Date, firstWeekday = 0) {
  const [first, last] = monthRange(date)
  return {
    blanks: (first.getDay() - firstWeekday + 7) % 7,
    days: Array.from({ length: last.getDate() }, (_, index) => dayOf(date, index + 1)),
  }
}

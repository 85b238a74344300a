/** "2026-05" of a UTC timestamp. */
export const monthOf = (moment: string) => moment.slice(0, 7)

/** All months from the first to the last, both included. */
export function monthsFrom(first: string, last: string) {
  const months = []
  for (let month = first; month <= last; month = monthAfter(month)) months.push(month)
  return months
}

function monthAfter(month: string) {
  const next = new Date(`${month}-01T00:00:00Z`)
  next.setUTCMonth(next.getUTCMonth() + 1)
  return monthOf(next.toISOString())
}

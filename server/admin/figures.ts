type Count = { name: string; count: number }

/** "2026-05" of a moment, which is written in UTC. */
export const monthOf = (moment: string) => moment.slice(0, 7)

/** The months from the first to the last, none left out. */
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

/**
 * Joins what people wrote in several ways, under the spelling that came first, and puts the largest
 * counts first. `keyOf` gives the same text for what is the same.
 */
export function joined(counts: Count[], keyOf: (name: string) => string): Count[] {
  const sums = new Map<string, Count>()
  for (const { name, count } of counts) {
    const key = keyOf(name)
    const known = sums.get(key)
    sums.set(key, {
      name: known?.name ?? (key ? name.trim() : 'Unknown'),
      count: count + (known?.count ?? 0),
    })
  }
  return [...sums.values()].sort(
    (one, other) => other.count - one.count || one.name.localeCompare(other.name),
  )
}

/** The day on which it counts for the event: that of Greenwich, like those the server compares. */
export const dayOf = ({ date }: { date: string }) => new Date(date).toISOString().slice(0, 10)

/** The days that were ridden, the first one first, with how often. */
export function ridesByDay(rides: { date: string }[]) {
  const days = [...new Set(rides.map(dayOf))].sort()
  return days.map((day) => ({ day, count: rides.filter((ride) => dayOf(ride) === day).length }))
}

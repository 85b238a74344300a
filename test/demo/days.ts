export const dayMs = 86_400_000

const today = new Date().toISOString().slice(0, 10)

/** The year of the last completed season, so that none of its dates is in the future. */
export const season = Number(today.slice(0, 4)) - (today.slice(5) > '09-20' ? 0 : 1)

/** A time this morning. If it is still in the future, it is moved back. */
export function earlierToday(time: string) {
  const midnight = Date.parse(`${today}T00:00:00Z`)
  const passed = Math.min(1, (Date.now() - midnight) / (dayMs / 2))
  const wanted = Date.parse(`${today}T${time}:00Z`) - midnight
  return new Date(midnight + wanted * passed).toISOString()
}

/** A timestamp so many days from now: */
export const at = (days: number, time = '10:00') =>
  `${new Date(Date.now() + days * dayMs).toISOString().slice(0, 10)}T${time}:00Z`

export const dayMs = 86_400_000

const today = new Date().toISOString().slice(0, 10)

/** The year of the latest season that is over: nothing in it lies ahead. */
export const season = Number(today.slice(0, 4)) - (today.slice(5) > '09-20' ? 0 : 1)

/** A moment of this morning. While the day is younger than that, all its moments move up, to lie behind us. */
export function earlierToday(time: string) {
  const midnight = Date.parse(`${today}T00:00:00Z`)
  const passed = Math.min(1, (Date.now() - midnight) / (dayMs / 2))
  const wanted = Date.parse(`${today}T${time}:00Z`) - midnight
  return new Date(midnight + wanted * passed).toISOString()
}

/** A moment, as many days from now: `at(1, '16:00')`. */
export const at = (days: number, time = '10:00') =>
  `${new Date(Date.now() + days * dayMs).toISOString().slice(0, 10)}T${time}:00Z`

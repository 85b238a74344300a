export const dayMs = 86_400_000

const today = new Date().toISOString().slice(0, 10)

/** The year of the latest season that is over: nothing in it lies ahead. */
export const season = Number(today.slice(0, 4)) - (today.slice(5) > '09-20' ? 0 : 1)

/** A moment, as many days from now: `at(1, '16:00')`. */
export const at = (days: number, time = '10:00') =>
  `${new Date(Date.now() + days * dayMs).toISOString().slice(0, 10)}T${time}:00Z`

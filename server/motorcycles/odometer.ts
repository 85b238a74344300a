/** Something that happened to a motorcycle: on which day, like "2026-06-14", and when it was entered here. */
export type Noted = { day: string; enteredAt: string }

/** A reading, or the length of a ride. */
export type Kilometres = Noted & { km: number }

/** The newest oil change; `km` is null when nobody read the odometer. */
export type OilChange = Noted & { km: number | null }

/** Of one day, what was entered later came later. */
const isAfter = (one: Noted, other: Noted) =>
  one.day > other.day || (one.day === other.day && one.enteredAt > other.enteredAt)

export type Odometer = ReturnType<typeof odometer>

/**
 * What a motorcycle has run: the readings that were typed, the oldest first, and its rides since. Without
 * a reading all rides count, from 0.
 */
export function odometer(readings: Kilometres[], rides: Kilometres[]) {
  const ridden = (from?: Noted, to?: Noted) =>
    rides
      .filter((ride) => (!from || isAfter(ride, from)) && (!to || !isAfter(ride, to)))
      .reduce((sum, { km }) => sum + km, 0)

  const after = (moment: Noted) => readings.find((reading) => isAfter(reading, moment))

  /** What it showed at some moment, reckoned from the reading before it, else from the next. */
  function at(moment: Noted) {
    const last = readings.findLast((reading) => !isAfter(reading, moment))
    const next = after(moment)
    if (last) return Math.min(last.km + ridden(last, moment), next?.km ?? Infinity)
    return next ? Math.max(0, next.km - ridden(moment, next)) : ridden(undefined, moment)
  }

  const last = readings.at(-1)
  const now = (last?.km ?? 0) + ridden(last)

  return {
    now,
    at,
    hasReading: !!last,
    isKnown: !!last || rides.length > 0,

    /** Where the running oil interval began: at the last change, else at what it was `entered` with. */
    oilBegan(change: OilChange | undefined, entered: number) {
      if (!change) return last ? Math.min(entered, now) : 0
      if (!change.km) return at(change)
      // a reading noted beyond what the motorcycle shows would keep its oil fresh until it gets there
      return Math.min(change.km, after(change)?.km ?? at(change))
    },
  }
}

/**
 * A dated entry: the day it happened, like "2026-06-14", and when it was entered into the
 * application; for a ride, its own time if that is known.
 */
export type Noted = { day: string; enteredAt: string }

/** An odometer reading, or the distance of a session. */
export type Kilometres = Noted & { km: number }

/**
 * An odometer reading. Maintenance records (`isOfJob`) may be entered days after the work was done.
 */
export type Reading = Kilometres & { isOfJob?: 0 | 1 }

/** The latest oil change; `km` is null when no odometer reading was noted. */
export type OilChange = Noted & { km: number | null }

/** Compares by day; on the same day, by the time of entry. */
const isAfter = (one: Noted, other: Noted) =>
  one.day > other.day || (one.day === other.day && one.enteredAt > other.enteredAt)

/** Earlier than every other entry. */
const beginning: Noted = { day: '', enteredAt: '' }

/**
 * Removes readings that contradict others, since an odometer never runs backwards. Keeps those that
 * agree with the latest reading and with the most others. Of one day, the reading entered last
 * counts; but a maintenance record with a lower reading than one typed on that day is taken to be
 * earlier.
 */
function thatHold(readings: Reading[]) {
  const ofDays = new Map<string, Reading>()
  for (const reading of readings) {
    const before = ofDays.get(reading.day)
    const wasBefore = before && !before.isOfJob && reading.isOfJob && reading.km < before.km
    if (!wasBefore) ofDays.set(reading.day, reading)
  }
  const chains: Kilometres[][] = []
  for (const reading of ofDays.values()) {
    const [before = []] = chains
      .filter((chain) => chain.at(-1)!.km <= reading.km)
      .sort((a, b) => b.length - a.length || b.at(-1)!.km - a.at(-1)!.km)
    chains.push([...before, reading])
  }
  return chains.at(-1) ?? []
}

export type Odometer = ReturnType<typeof odometer>

/**
 * Computes the odometer from readings (oldest first) and the distance of sessions after them.
 * Without a reading it starts at 0.
 */
export function odometer(noted: Reading[], distances: Kilometres[]) {
  const readings = thatHold(noted)
  const ridden = (from?: Noted, to?: Noted) =>
    distances
      .filter((distance) => (!from || isAfter(distance, from)) && (!to || !isAfter(distance, to)))
      .reduce((sum, { km }) => sum + km, 0)

  const lastAt = (moment: Noted) => readings.findLast((reading) => !isAfter(reading, moment))
  const after = (moment: Noted) => readings.find((reading) => isAfter(reading, moment))

  /**
   * The odometer at some moment, estimated from the reading before it, or else from the next one.
   */
  function at(moment: Noted) {
    const [last, next] = [lastAt(moment), after(moment)]
    if (last) return Math.min(last.km + ridden(last, moment), next?.km ?? Infinity)
    return next ? Math.max(0, next.km - ridden(moment, next)) : ridden(undefined, moment)
  }

  const last = readings.at(-1)

  return {
    now: (last?.km ?? 0) + ridden(last),
    at,
    isKnown: !!last || distances.length > 0,

    /**
     * The odometer at which the current oil interval began: at the last oil change, or else when
     * the motorcycle was added with a reading, or else before its first session.
     */
    oilBegan(change: OilChange | undefined, entered: Noted | undefined) {
      if (!change?.km) return at(change ?? entered ?? beginning)
      // ignores a mistyped reading, which would delay the next oil change by years or make it
      // overdue at once
      const least = lastAt({ ...change, enteredAt: '' })?.km ?? 0
      return Math.min(Math.max(change.km, least), after(change)?.km ?? at(change))
    },
  }
}

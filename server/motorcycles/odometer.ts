/** Something that happened to a motorcycle: on which day, like "2026-06-14", and when it was entered here. */
export type Noted = { day: string; enteredAt: string }

/** A reading, or the length of a ride. */
export type Kilometres = Noted & { km: number }

/** What an instrument showed; a job may be entered days after it was done. */
export type Reading = Kilometres & { isOfJob?: 0 | 1 }

/** The newest oil change; `km` is null when nobody read the odometer. */
export type OilChange = Noted & { km: number | null }

/** Of one day, what was entered later came later. */
const isAfter = (one: Noted, other: Noted) =>
  one.day > other.day || (one.day === other.day && one.enteredAt > other.enteredAt)

/** Before anything was noted. */
const beginning: Noted = { day: '', enteredAt: '' }

/**
 * Of one day the reading that was entered last corrects the others, but a job that is noted below what was
 * typed that day was done before. Instruments run forwards: where readings contradict each other, those hold
 * that agree with the last one and with the most others.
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
 * What a motorcycle has run: the readings that were noted, the oldest first, and its rides since. Without
 * a reading all rides count, from 0.
 */
export function odometer(noted: Reading[], rides: Kilometres[]) {
  const readings = thatHold(noted)
  const ridden = (from?: Noted, to?: Noted) =>
    rides
      .filter((ride) => (!from || isAfter(ride, from)) && (!to || !isAfter(ride, to)))
      .reduce((sum, { km }) => sum + km, 0)

  const lastAt = (moment: Noted) => readings.findLast((reading) => !isAfter(reading, moment))
  const after = (moment: Noted) => readings.find((reading) => isAfter(reading, moment))

  /** What it showed at some moment, reckoned from the reading before it, else from the next. */
  function at(moment: Noted) {
    const [last, next] = [lastAt(moment), after(moment)]
    if (last) return Math.min(last.km + ridden(last, moment), next?.km ?? Infinity)
    return next ? Math.max(0, next.km - ridden(moment, next)) : ridden(undefined, moment)
  }

  const last = readings.at(-1)

  return {
    now: (last?.km ?? 0) + ridden(last),
    at,
    isKnown: !!last || rides.length > 0,

    /**
     * Where the running oil interval began: at the last change, else when the motorcycle was entered with a
     * reading, else before its first ride.
     */
    oilBegan(change: OilChange | undefined, entered: Noted | undefined) {
      if (!change?.km) return at(change ?? entered ?? beginning)
      // mistyped, it would keep the oil fresh for years, or have it overdue at once
      const least = lastAt({ ...change, enteredAt: '' })?.km ?? 0
      return Math.min(Math.max(change.km, least), after(change)?.km ?? at(change))
    },
  }
}

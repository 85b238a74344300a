import type { Session } from '@/contract/sessions'

export type RideOrder = 'date' | 'track'

/** The latest first; by track, those of one track together. */
export const sortRides = (rides: Session[], order: RideOrder) =>
  rides.toSorted(
    (a, b) =>
      (order === 'track' ? a.track.name.localeCompare(b.track.name) : 0) ||
      Date.parse(b.date) - Date.parse(a.date),
  )

/** Which of the figures are the best; several may be equal, and one that is missing is none. */
export function bestOf(figures: (number | null)[], wanted: 'lower' | 'higher') {
  const known = figures.filter((figure) => figure !== null)
  const best = wanted === 'lower' ? Math.min(...known) : Math.max(...known)
  return figures.map((figure) => figure === best)
}

/** A lap of one track says nothing about a lap of another. Riders have a record of the same one each. */
export const areAtOneTrack = (rides: Session[]) =>
  new Set(rides.map(({ track }) => track.name)).size < 2

/** Of two rides at one track, which had the quicker lap, and by how much. */
export function quickerOf(rides: Session[]) {
  const [first, second, ...more] = rides
  if (!first?.bestLapTime || !second?.bestLapTime || more.length > 0) return undefined
  if (!areAtOneTrack(rides)) return undefined
  const gapMs = second.bestLapTime - first.bestLapTime
  return gapMs === 0 ? undefined : { number: gapMs > 0 ? 1 : 2, gapMs: Math.abs(gapMs) }
}

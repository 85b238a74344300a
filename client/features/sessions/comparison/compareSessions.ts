import type { Session } from '@/contract/sessions'

export type SessionOrder = 'date' | 'track'

/** Newest first, or grouped by track. */
export const sortSessions = (sessions: Session[], order: SessionOrder) =>
  sessions.toSorted(
    (a, b) =>
      (order === 'track' ? a.track.name.localeCompare(b.track.name) : 0) ||
      Date.parse(b.date) - Date.parse(a.date),
  )

/** Marks the best values. Several can be equal; missing ones never count. */
export function bestOf(figures: (number | null)[], wanted: 'lower' | 'higher') {
  const known = figures.filter((figure) => figure !== null)
  const best = wanted === 'lower' ? Math.min(...known) : Math.max(...known)
  return figures.map((figure) => figure === best)
}

/**
 * Lap times can be compared only at the same track. Tracks are compared by name, because every
 * rider has their own record.
 */
export const areAtOneTrack = (sessions: Session[]) =>
  new Set(sessions.map(({ track }) => track.name)).size < 2

/** Which of two sessions at one track had the faster lap, and by how much. */
export function quickerOf(sessions: Session[]) {
  const [first, second, ...more] = sessions
  if (!first?.bestLapTime || !second?.bestLapTime || more.length > 0) return undefined
  if (!areAtOneTrack(sessions)) return undefined
  const gapMs = second.bestLapTime - first.bestLapTime
  return gapMs === 0 ? undefined : { number: gapMs > 0 ? 1 : 2, gapMs: Math.abs(gapMs) }
}

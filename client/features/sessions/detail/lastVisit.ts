import type { Session } from '@/contract/sessions'

type SessionKind = Pick<Session, 'day' | 'trackId' | 'motorcycleId' | 'isWet' | 'bestLapTime'>

/**
 * Difference between the best lap and that of the previous day at this track, with the same
 * motorcycle and conditions; undefined without such a day.
 */
export function gapToLastVisit(session: SessionKind, sessions: SessionKind[]) {
  const before = sessions.filter(
    (other) =>
      other.trackId === session.trackId &&
      other.motorcycleId === session.motorcycleId &&
      other.isWet === session.isWet &&
      other.bestLapTime &&
      other.day < session.day,
  )
  const lastDay = before.map(({ day }) => day).reduce((a, b) => (a > b ? a : b), '')
  const bests = before.flatMap(({ day, bestLapTime }) =>
    bestLapTime && day === lastDay ? [bestLapTime] : [],
  )
  return session.bestLapTime && bests.length > 0
    ? session.bestLapTime - Math.min(...bests)
    : undefined
}

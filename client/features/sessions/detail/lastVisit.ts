import type { Session } from '@/contract/sessions'

type Ride = Pick<Session, 'day' | 'trackId' | 'motorcycleId' | 'isWet' | 'bestLapTime'>

/**
 * How the best lap compares with that of the last day at this track, on the same motorcycle and in the
 * same weather; nothing without such a day.
 */
export function gapToLastVisit(ride: Ride, rides: Ride[]) {
  const before = rides.filter(
    (other) =>
      other.trackId === ride.trackId &&
      other.motorcycleId === ride.motorcycleId &&
      other.isWet === ride.isWet &&
      other.bestLapTime &&
      other.day < ride.day,
  )
  const lastDay = before.map(({ day }) => day).reduce((a, b) => (a > b ? a : b), '')
  const bests = before.flatMap(({ day, bestLapTime }) =>
    bestLapTime && day === lastDay ? [bestLapTime] : [],
  )
  return ride.bestLapTime && bests.length > 0 ? ride.bestLapTime - Math.min(...bests) : undefined
}

import { dayText } from '@/client/ui/formats/calendarDay'
import type { Session } from '@/contract/sessions'

type Ride = Pick<Session, 'date' | 'trackId' | 'motorcycleId' | 'isWet' | 'bestLapTime'>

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
      dayText(other.date) < dayText(ride.date),
  )
  const lastDay = before.map(({ date }) => dayText(date)).reduce((a, b) => (a > b ? a : b), '')
  const bests = before.flatMap(({ date, bestLapTime }) =>
    bestLapTime && dayText(date) === lastDay ? [bestLapTime] : [],
  )
  return ride.bestLapTime && bests.length > 0 ? ride.bestLapTime - Math.min(...bests) : undefined
}

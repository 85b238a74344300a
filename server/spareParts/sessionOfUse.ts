import { dayAtTrack, isWholeDay } from '../sessions/rideDay'

const isDay = isWholeDay('use.usedAt')

/**
 * The id of the session that a row of `use` belongs to, whichever of the two was entered first: on the same
 * motorcycle and day, of several the last before the use, else the day's last. The dates spare the others.
 */
export const sessionOfUse = `(
  SELECT session.id FROM session JOIN track ON track.id = session.trackId
  WHERE session.ownerId = use.ownerId AND session.motorcycleId = use.motorcycleId
    AND session.date BETWEEN date(use.usedAt, '-1 day') AND date(use.usedAt, '+2 days')
    AND ${dayAtTrack('session.date')} = ${dayAtTrack('use.usedAt')}
  ORDER BY NOT ${isDay} AND session.date <= use.usedAt DESC, session.date DESC, session.createdAt DESC
  LIMIT 1)`

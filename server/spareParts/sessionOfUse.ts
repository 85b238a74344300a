import { dayAtTrack } from '../sessions/rideDay'

/** A day without an hour is kept as its midnight. */
const isDay = "use.usedAt LIKE '%T00:00:00.000Z'"

/** The day's last session up to a moment. Sessions are looked at from there backwards, one mostly. */
const lastUntil = (moment: string) => `(
  SELECT session.id FROM session CROSS JOIN track ON track.id = session.trackId
  WHERE session.motorcycleId = use.motorcycleId AND session.ownerId = use.ownerId
    AND session.date BETWEEN date(use.usedAt, '-1 day') AND ${moment}
    AND ${dayAtTrack('session.date')} = iif(${isDay}, date(use.usedAt), ${dayAtTrack('use.usedAt')})
  ORDER BY session.date DESC, session.createdAt DESC LIMIT 1)`

/**
 * The id of the session that a row of `use` belongs to, whichever of the two was entered first: on the same
 * motorcycle and day, of several the last before the use, else the day's last.
 */
export const sessionOfUse = `coalesce(
  ${lastUntil(`iif(${isDay}, '', use.usedAt)`)}, ${lastUntil("date(use.usedAt, '+2 days')")})`

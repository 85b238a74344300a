import { dayAtTrack, isWholeDay } from '../sessions/dayAtTrack'

const isDay = isWholeDay('use.usedAt')

/** The day's last session up to a moment. Sessions are looked at from there backwards, one mostly. */
const lastUntil = (moment: string) => `(
  SELECT session.id FROM session CROSS JOIN track ON track.id = session.trackId
  WHERE session.motorcycleId = use.motorcycleId AND session.ownerId = use.ownerId
    AND session.date BETWEEN date(use.usedAt, '-1 day') AND ${moment}
    AND ${dayAtTrack('session.date')} = iif(${isDay}, date(use.usedAt), ${dayAtTrack('use.usedAt')})
  ORDER BY session.date DESC, session.createdAt DESC LIMIT 1)`

/**
 * SQL for the id of the session in which a `use` row (of a spare part) happened: on the same motorcycle
 * and day. Of several, the last one before the use; otherwise the last of the day.
 */
export const sessionOfUse = `coalesce(
  ${lastUntil(`iif(${isDay}, '', use.usedAt)`)}, ${lastUntil("date(use.usedAt, '+2 days')")})`

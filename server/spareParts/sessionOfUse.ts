import { dayAtTrack, isWholeDay } from '../sessions/dayAtTrack'

const isDay = isWholeDay('use.usedAt')

/**
 * SQL for the id of the session in which a `use` row (of a spare part) happened. It does not matter
 * which was entered first: a session on the same motorcycle and day matches. Of several, the last
 * one before the use; otherwise the last of the day. The date range lets SQLite use an index.
 */
export const sessionOfUse = `(
  SELECT session.id FROM session JOIN track ON track.id = session.trackId
  WHERE session.ownerId = use.ownerId AND session.motorcycleId = use.motorcycleId
    AND session.date BETWEEN date(use.usedAt, '-1 day') AND date(use.usedAt, '+2 days')
    AND ${dayAtTrack('session.date')} = ${dayAtTrack('use.usedAt')}
  ORDER BY NOT ${isDay} AND session.date <= use.usedAt DESC, session.date DESC, session.createdAt DESC
  LIMIT 1)`

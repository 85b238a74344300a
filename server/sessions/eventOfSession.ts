import { dayOfSession } from './dayAtTrack'

const firstDay = 'substr(event.startDate, 1, 10)'
const lastDay = 'substr(coalesce(event.endDate, event.startDate), 1, 10)'

/** Narrows the search by an index on dates. The margin covers time zones and the longest event. */
const isNear = `event.ownerId = session.ownerId AND +event.trackId = session.trackId
  AND event.startDate BETWEEN date(session.date, '-100 days') AND date(session.date, '+2 days')`

/**
 * SQL for the id of the event that a `session` row belongs to. It does not matter which was created
 * first: an event at the same track on the same day matches. Of several, the stored `eventId` wins;
 * without any match, the stored `eventId` is used.
 */
export const eventOfSession = `coalesce((
  SELECT event.id FROM event
  WHERE ${isNear} AND ${dayOfSession('session')} BETWEEN ${firstDay} AND ${lastDay}
  ORDER BY event.id IS session.eventId DESC, event.createdAt LIMIT 1), session.eventId)`

/** SQL condition: a `session` row belongs to the event `@eventId`. */
export const isOfEvent = `(session.eventId IS @eventId
    OR EXISTS (SELECT 1 FROM event
      WHERE event.id = @eventId AND ${isNear}))
  AND ${eventOfSession} IS @eventId`

import { dayOfRide } from './rideDay'

const firstDay = 'substr(event.startDate, 1, 10)'
const lastDay = 'substr(coalesce(event.endDate, event.startDate), 1, 10)'

/** Of years of events, the index gives those that can be meant: clocks differ by a day, and none lasts longer. */
const isNear = `event.ownerId = session.ownerId AND +event.trackId = session.trackId
  AND event.startDate BETWEEN date(session.date, '-100 days') AND date(session.date, '+2 days')`

/**
 * The id of the event that a row of `session` belongs to, whichever of the two was entered first: the one
 * at its track on its day, of several the one it was entered for. Where there is none, it is still that one.
 */
export const eventOfSession = `coalesce((
  SELECT event.id FROM event
  WHERE ${isNear} AND ${dayOfRide('session')} BETWEEN ${firstDay} AND ${lastDay}
  ORDER BY event.id IS session.eventId DESC, event.createdAt LIMIT 1), session.eventId)`

/** Whether a row of `session` belongs to the event `@eventId`. */
export const isOfEvent = `(session.eventId IS @eventId
    OR EXISTS (SELECT 1 FROM event
      WHERE event.id = @eventId AND ${isNear}))
  AND ${eventOfSession} IS @eventId`

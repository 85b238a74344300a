import type { Database } from 'better-sqlite3'
import { inSight, type Owner, opens, scope } from '../lib/access'
import { eventOfSession } from '../sessions/eventOfSession'

/** A note that a rider wrote on a session or an event. */
export type RiderNote = {
  trackId: string
  /** The date of the session, or the first day of the event. */
  at: string
  text: string
  sessionId: string | null
  eventId: string | null
}

/** Longer notes are cut to this length. */
const longest = 2000

/**
 * Reads the notes on a rider's sessions and events, the latest first. A mechanic gets only those
 * that the rider shares with him.
 */
export const riderNotes = (database: Database) => (owner: Owner) => {
  const sees = (family: 'sessions' | 'events') => !owner.grant || opens(owner.grant, family)
  return database
    .prepare<object, RiderNote>(
      `SELECT trackId, date AS at, substr(notes, 1, ${longest}) AS text, id AS sessionId,
         ${eventOfSession} AS eventId
       FROM session
       WHERE @sessions AND ${inSight('sessions')} AND trim(coalesce(notes, '')) <> ''
       UNION ALL
       SELECT trackId, startDate, substr(trim(concat(title, ': ', content), ': '), 1, ${longest}),
         NULL, eventId
       FROM eventNote JOIN event ON event.id = eventId
       WHERE @events AND ${inSight('events')} AND type = 'user_note'
       ORDER BY at DESC`,
    )
    .all({
      ...scope(owner),
      sessions: Number(sees('sessions')),
      events: Number(sees('events')),
    })
}

import type { Database } from 'better-sqlite3'
import { inSight, type Owner, opens, scope } from '../lib/access'

/** What a rider wrote about his riding, in sessions and at events. */
export type RiderNote = {
  trackId: string
  /** A moment. */
  at: string
  text: string
  sessionId: string | null
  eventId: string | null
}

/** The latest first. */
export const riderNotes = (database: Database) => (owner: Owner) => {
  const sees = (family: 'sessions' | 'events') => !owner.grant || opens(owner.grant, family)
  return database
    .prepare<object, RiderNote>(
      `SELECT trackId, date AS at, notes AS text, id AS sessionId, eventId FROM session
       WHERE @sessions AND ${inSight('sessions')} AND trim(coalesce(notes, '')) <> ''
       UNION ALL
       SELECT trackId, startDate, trim(concat(title, ': ', content), ': '), NULL, eventId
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

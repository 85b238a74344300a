import type { Database } from 'better-sqlite3'

/** The laps of a row of `session`: those that are stored, without any the number that was typed. */
export const lapCount = 'coalesce(nullif(session.storedLaps, 0), session.numberOfLaps)'

/** Its best lap in milliseconds: the quickest that is stored, without any the one that was typed; else NULL. */
export const bestLap = 'coalesce(session.quickestLap, nullif(session.bestLapTime, 0))'

/**
 * For whoever writes laps of a session, after them and in the same transaction: all figures are read
 * off what this says of them.
 */
export function countLaps(database: Database) {
  const count = database.prepare<[string]>(
    `UPDATE session SET (storedLaps, quickestLap, slowestLap, lapsTime, lapsSquared) = (
       SELECT count(*), min(time), max(time), coalesce(sum(time), 0), total(time * time)
       FROM lapTime WHERE sessionId = session.id)
     WHERE id = ?`,
  )
  return (sessionId: string) => void count.run(sessionId)
}

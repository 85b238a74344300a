import type { Database } from 'better-sqlite3'

/**
 * SQL for the number of laps of a `session` row: the stored laps, or the number typed by the rider
 * if that is higher.
 */
export const lapCount = 'max(session.storedLaps, session.numberOfLaps)'

/** SQL for the best lap of a `session` row in milliseconds, stored or typed; NULL without any. */
export const bestLap = `coalesce(
  min(session.quickestLap, nullif(session.bestLapTime, 0)), session.quickestLap, nullif(session.bestLapTime, 0))`

/**
 * Updates the lap totals of a session, which all statistics read. Must run after every write to a
 * session or its laps, in the same transaction. Typed values count only beyond the stored laps.
 */
export function countLaps(database: Database) {
  const count = database.prepare<[string]>(
    `UPDATE session SET (storedLaps, quickestLap, slowestLap, lapsTime, lapsSquared) = (
       SELECT count(*), min(time), max(time), coalesce(sum(time), 0), total(time * time)
       FROM lapTime WHERE sessionId = session.id)
     WHERE id = ?`,
  )
  const keepMore = database.prepare<[string]>(
    `UPDATE session SET numberOfLaps = iif(numberOfLaps > storedLaps, numberOfLaps, 0),
       bestLapTime = iif(bestLapTime < quickestLap, bestLapTime, NULL)
     WHERE id = ? AND storedLaps > 0`,
  )
  return (sessionId: string) => {
    count.run(sessionId)
    keepMore.run(sessionId)
  }
}

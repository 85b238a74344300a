import type { Database } from 'better-sqlite3'

/** The laps of a row of `session`: those that are stored, or the number that was typed where that is more. */
export const lapCount = 'max(session.storedLaps, session.numberOfLaps)'

/** Its best lap in milliseconds, of those that are stored and the one that was typed; else NULL. */
export const bestLap = `coalesce(
  min(session.quickestLap, nullif(session.bestLapTime, 0)), session.quickestLap, nullif(session.bestLapTime, 0))`

/**
 * For whoever writes a session or its laps, after them and in the same transaction: all figures are read
 * off what this says of them. What was typed counts only beyond them: the rest came with the laps and goes
 * with them.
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

/** The laps of a row of `session`: those that are stored, without any the number that was typed. */
export const lapCount = `coalesce(
  nullif((SELECT count(*) FROM lapTime WHERE sessionId = session.id), 0), session.numberOfLaps)`

/** Its best lap in milliseconds: the quickest that is stored, without any the one that was typed; else NULL. */
export const bestLap = `coalesce(
  (SELECT min(time) FROM lapTime WHERE sessionId = session.id), nullif(session.bestLapTime, 0))`

/** The laps of a row of `session`: those that are stored, without any the number that was typed. */
export const lapCount = `coalesce(
  nullif((SELECT count(*) FROM lapTime WHERE sessionId = session.id), 0), session.numberOfLaps)`

/** Its best lap in milliseconds, as typed or else the quickest of the stored laps; NULL without one. */
export const bestLap = `coalesce(
  nullif(session.bestLapTime, 0), (SELECT min(time) FROM lapTime WHERE sessionId = session.id))`

/** The sessions in the `scope` of an owner; a mechanic's are those on the motorcycles of his grant. */
export const sessionsInScope = `session LEFT JOIN setup ON setup.id = setupId
  WHERE session.ownerId = @ownerId AND (@only IS NULL OR setup.motorcycleId IS NULL
    OR setup.motorcycleId IN (SELECT value FROM json_each(@only)))`

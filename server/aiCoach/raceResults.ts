import type { Database } from 'better-sqlite3'
import type { Owner } from '../lib/access'

/** Where a rider started and finished in a race of his team. */
export type RaceResult = {
  race: string
  day: string
  track: string | null
  qualified: number | null
  started: number | null
  finished: number | null
}

/**
 * Reads a rider's own places in the sprint races of his team, the latest first. They belong to the
 * team, so a mechanic with whom he shares his records gets none.
 */
export const raceResults = (database: Database) => (owner: Owner) =>
  owner.grant
    ? []
    : database
        .prepare<[string], RaceResult>(
          `SELECT raceName AS race, substr(raceDate, 1, 10) AS day,
             coalesce((SELECT name FROM track WHERE id = trackId), trackThen ->> 'name') AS track,
             coalesce(qualifyingPosition, iif(isMainRider, actualQualifyingPosition, NULL))
               AS qualified,
             iif(isMainRider, actualGridPosition, NULL) AS started,
             coalesce(finishPosition, iif(isMainRider, actualFinishPosition, NULL)) AS finished
           FROM sprintRider JOIN sprintRace ON sprintRace.id = raceId
             JOIN teamMember ON teamMember.teamId = sprintRace.teamId AND userId = riderId
           WHERE riderId = ? AND terminatedAt IS NULL
           ORDER BY raceDate DESC`,
        )
        .all(owner.id)

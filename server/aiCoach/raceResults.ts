import type { Database } from 'better-sqlite3'
import type { CalendarEvent } from '@/contract/calendar'
import type { Owner } from '../lib/access'

/** Where a rider started and finished in a race of his team. */
export type RaceResult = {
  race: string
  day: string
  track: string | null
  qualified: number | null
  started: number | null
  finished: number | null
  /** The lap times that he aimed at and those that he rode, in seconds. */
  qualifyingGoal: number | null
  raceGoal: number | null
  qualifyingLap: number | null
  raceLap: number | null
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
             coalesce(finishPosition, iif(isMainRider, actualFinishPosition, NULL)) AS finished,
             targetQualifyingTime AS qualifyingGoal, targetRaceTime AS raceGoal,
             actualBestQualifyingTime AS qualifyingLap, actualBestRaceTime AS raceLap
           FROM sprintRider JOIN sprintRace ON sprintRace.id = raceId
             JOIN teamMember ON teamMember.teamId = sprintRace.teamId AND userId = riderId
           WHERE riderId = ? AND terminatedAt IS NULL
           ORDER BY raceDate DESC`,
        )
        .all(owner.id)

/** A date of a rider's team: an entry of its calendar, or a race that stands in no calendar. */
export type TeamDate = Pick<
  CalendarEvent,
  | 'id'
  | 'title'
  | 'type'
  | 'startDate'
  | 'endDate'
  | 'allDay'
  | 'timeZone'
  | 'customLocation'
  | 'description'
> & { track?: { name: string } | null }

const riddenRaces = (race: string, rider: string) =>
  `SELECT ${race}.id, raceName AS title, raceDate AS startDate,
     coalesce((SELECT name FROM track WHERE id = trackId), trackThen ->> 'name') AS track
   FROM ${rider} JOIN ${race} ON ${race}.id = raceId
     JOIN teamMember ON teamMember.teamId = ${race}.teamId AND userId = riderId
   WHERE riderId = ? AND terminatedAt IS NULL AND calendarEventId IS NULL`

/** Reads the races that a rider is entered for and that no calendar of his team shows. */
export const racesOf = (database: Database) => (owner: Owner) =>
  database
    .prepare<[string, string], { id: string; title: string; startDate: string; track?: string }>(
      `${riddenRaces('sprintRace', 'sprintRider')} UNION ALL ${riddenRaces('enduranceRace', 'enduranceRider')}`,
    )
    .all(owner.id, owner.id)
    .map(({ track, ...race }): TeamDate => ({
      ...race,
      type: 'RACE',
      endDate: null,
      allDay: true,
      timeZone: null,
      customLocation: null,
      description: null,
      track: track ? { name: track } : null,
    }))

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

/** In an endurance race, a rider has no place of his own, only the laps of his stints. */
const enduranceResults = `SELECT raceName, substr(raceDate, 1, 10),
     coalesce((SELECT name FROM track WHERE id = trackId), trackThen ->> 'name'),
     NULL, NULL, NULL, NULL, NULL, NULL, min(actualBestLapMs) / 1000.0, raceDate
   FROM drivenStint JOIN enduranceRace ON enduranceRace.id = raceId
     JOIN teamMember ON teamMember.teamId = enduranceRace.teamId AND userId = riderId
   WHERE riderId = ? AND terminatedAt IS NULL
   GROUP BY raceId`

/**
 * Reads a rider's own places and laps in the races of his team, the latest first. They belong to the
 * team, so a mechanic with whom he shares his records gets none.
 */
export const raceResults = (database: Database) => (owner: Owner) =>
  owner.grant
    ? []
    : database
        .prepare<[string, string], RaceResult>(
          `WITH result AS (SELECT raceName AS race, substr(raceDate, 1, 10) AS day,
             coalesce((SELECT name FROM track WHERE id = trackId), trackThen ->> 'name') AS track,
             coalesce(qualifyingPosition, iif(isMainRider, actualQualifyingPosition, NULL))
               AS qualified,
             iif(isMainRider, actualGridPosition, NULL) AS started,
             coalesce(finishPosition, iif(isMainRider, actualFinishPosition, NULL)) AS finished,
             targetQualifyingTime AS qualifyingGoal, targetRaceTime AS raceGoal,
             actualBestQualifyingTime AS qualifyingLap, actualBestRaceTime AS raceLap,
             raceDate AS at
           FROM sprintRider JOIN sprintRace ON sprintRace.id = raceId
             JOIN teamMember ON teamMember.teamId = sprintRace.teamId AND userId = riderId
           WHERE riderId = ? AND terminatedAt IS NULL
           UNION ALL ${enduranceResults})
           SELECT race, day, track, qualified, started, finished,
             qualifyingGoal, raceGoal, qualifyingLap, raceLap
           FROM result ORDER BY at DESC`,
        )
        .all(owner.id, owner.id)

/** Whether the rider rode in a race, and is not only entered for it. */
export const isRidden = ({ finished, qualifyingLap, raceLap }: RaceResult) =>
  finished !== null || qualifyingLap !== null || raceLap !== null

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

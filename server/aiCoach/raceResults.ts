import type { Database } from 'better-sqlite3'
import type { CalendarEvent } from '@/contract/calendar'
import type { Owner } from '../lib/access'

/** Where a rider started and finished in a race of his team. */
export type RaceResult = {
  id: string
  race: string
  /** When the race began. */
  date: string
  day: string
  /** How long an endurance race takes; null for a sprint. */
  minutes: number | null
  track: string | null
  /** In metres. */
  trackLength: number | null
  /** Null if it isn't his own. */
  motorcycleId: string | null
  /** What the motorcycle of somebody else is called that he rode. */
  lentMotorcycle: string | null
  /** Null as long as it isn't known how many he rode. */
  laps: number | null
  qualified: number | null
  started: number | null
  finished: number | null
  /** The lap times that he aimed at and those that he rode, in seconds. */
  qualifyingGoal: number | null
  raceGoal: number | null
  qualifyingLap: number | null
  raceLap: number | null
  /** Those of each stint in an endurance race, with commas between them. */
  stintLaps: string | null
}

/** A track that was deleted since is still known by what the race kept of it. */
export const trackOfRace = (column: string) =>
  `coalesce((SELECT ${column} FROM track WHERE id = trackId), trackThen ->> '${column}')`

/** Riders also race with motorcycles of their team mates. */
const ownMotorcycle = (id: string) =>
  `(SELECT id FROM motorcycle WHERE id = ${id} AND ownerId = riderId)`

const lentMotorcycle = (id: string) =>
  `(SELECT coalesce(nullif(nickname, ''), bikeMake || ' ' || bikeModel) FROM motorcycle
    WHERE id = ${id} AND ownerId IS NOT riderId)`

const entryOfStint = `FROM enduranceRider AS entry
  WHERE entry.raceId = drivenStint.raceId AND entry.riderId = drivenStint.riderId`

/** In an endurance race, a rider has no place of his own, only the laps of his stints. */
const enduranceResults = `SELECT raceId, raceName, coalesce(enduranceRace.actualStartTime, raceDate), substr(raceDate, 1, 10),
     raceDurationMinutes, ${trackOfRace('name')}, ${trackOfRace('length')},
     (SELECT ${ownMotorcycle('entry.motorcycleId')} ${entryOfStint}),
     (SELECT ${lentMotorcycle('entry.motorcycleId')} ${entryOfStint}),
     sum(actualLaps), NULL, NULL, NULL, NULL, NULL, NULL, min(actualBestLapMs) / 1000.0,
     group_concat(actualLaps)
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
          `SELECT sprintRace.id, raceName AS race, raceDate AS date, substr(raceDate, 1, 10) AS day,
             NULL AS minutes, ${trackOfRace('name')} AS track, ${trackOfRace('length')} AS trackLength,
             ${ownMotorcycle('sprintRider.motorcycleId')} AS motorcycleId,
             ${lentMotorcycle('sprintRider.motorcycleId')} AS lentMotorcycle,
             iif(coalesce(finishPosition, iif(isMainRider, actualFinishPosition, NULL)) IS NULL,
               NULL, numberOfLaps) AS laps,
             coalesce(qualifyingPosition, iif(isMainRider, actualQualifyingPosition, NULL))
               AS qualified,
             iif(isMainRider, actualGridPosition, NULL) AS started,
             coalesce(finishPosition, iif(isMainRider, actualFinishPosition, NULL)) AS finished,
             targetQualifyingTime AS qualifyingGoal, targetRaceTime AS raceGoal,
             actualBestQualifyingTime AS qualifyingLap, actualBestRaceTime AS raceLap,
             NULL AS stintLaps
           FROM sprintRider JOIN sprintRace ON sprintRace.id = raceId
             JOIN teamMember ON teamMember.teamId = sprintRace.teamId AND userId = riderId
           WHERE riderId = ? AND terminatedAt IS NULL
           UNION ALL ${enduranceResults}
           ORDER BY date DESC`,
        )
        .all(owner.id, owner.id)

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
> & { track?: { name: string } | null; isRecurring?: boolean }

/** A race of the team that the rider is entered for. */
export type TeamRace = TeamDate & {
  isInCalendar: boolean
  /** When he goes out next; null if nothing is planned for him any more, or not yet. */
  turn: string | null
  /** When that turn is planned to end; null if nobody planned it. */
  turnUntil: string | null
  /** When he goes out for the last time. */
  lastTurn: string | null
  /** Every time that he is still planned to go out, the next one first. */
  turns: string[]
  /** When it ends; a sprint is too short to tell. */
  until: string
  /** The names of all who are entered for it. */
  riders: string[]
}

const racesEntered = (
  race: string,
  rider: string,
  {
    turn,
    turnUntil,
    lastTurn,
    turns,
    until,
  }: Record<'turn' | 'turnUntil' | 'lastTurn' | 'turns' | 'until', string>,
) =>
  `SELECT ${race}.id, raceName AS title, raceDate AS startDate, ${trackOfRace('name')} AS track,
     calendarEventId IS NOT NULL AS isInCalendar, ${turn} AS turn, ${turnUntil} AS turnUntil,
     ${lastTurn} AS lastTurn, ${turns} AS turns, ${until} AS until,
     (SELECT json_group_array(user.name) FROM ${rider} AS entry JOIN user ON user.id = entry.riderId
       WHERE entry.raceId = ${race}.id) AS riders
   FROM ${rider} JOIN ${race} ON ${race}.id = raceId
     JOIN teamMember ON teamMember.teamId = ${race}.teamId AND userId = riderId
   WHERE riderId = ? AND terminatedAt IS NULL`

const ofRider = 'raceId = enduranceRace.id AND riderId = enduranceRider.riderId'

/** In the plan that the team follows, those after as many stints as he has ridden. */
const stintsLeft = `FROM plannedStint JOIN stintPlan ON stintPlan.id = planId
  WHERE name IS NULL AND ${ofRider} AND (SELECT count(*) FROM plannedStint AS earlier
      WHERE earlier.planId = plannedStint.planId AND earlier.riderId = plannedStint.riderId
        AND earlier.stintNumber < plannedStint.stintNumber)
    >= (SELECT count(*) FROM drivenStint WHERE ${ofRider})`

const nextStint = `(SELECT min(plannedStartTime) ${stintsLeft})`
const endOfNextStint = `(SELECT min(plannedEndTime) ${stintsLeft})`
const allStints = `(SELECT json_group_array(plannedStartTime) ${stintsLeft})`

const lastStint = `(SELECT max(plannedStartTime) FROM plannedStint JOIN stintPlan ON stintPlan.id = planId
  WHERE name IS NULL AND ${ofRider})`

const endOfRace = `strftime('%Y-%m-%dT%H:%M:%fZ', coalesce(actualStartTime, raceDate),
  raceDurationMinutes || ' minutes')`

const endOfSprint = `strftime('%Y-%m-%dT%H:%M:%fZ', raceDate, raceDuration || ' minutes')`

type RaceRow = Pick<
  TeamRace,
  'id' | 'title' | 'startDate' | 'turn' | 'turnUntil' | 'lastTurn' | 'until'
> & {
  turns: string
  riders: string
  track: string | null
  isInCalendar: 0 | 1
}

/** Reads the races of his team that a rider is entered for. */
export const racesOf = (database: Database) => (owner: Owner) =>
  database
    .prepare<[string, string], RaceRow>(
      `${racesEntered('sprintRace', 'sprintRider', { turn: 'raceDate', turnUntil: endOfSprint, lastTurn: 'raceDate', turns: 'json_array(raceDate)', until: 'raceDate' })}
       UNION ALL
       ${racesEntered('enduranceRace', 'enduranceRider', { turn: nextStint, turnUntil: endOfNextStint, lastTurn: lastStint, turns: allStints, until: endOfRace })}`,
    )
    .all(owner.id, owner.id)
    .map(({ track, isInCalendar, turns, riders, ...race }): TeamRace => ({
      ...race,
      turns: (JSON.parse(turns) as string[]).toSorted(), // the times of the query above
      riders: JSON.parse(riders) as string[], // the names of the same query
      isInCalendar: !!isInCalendar,
      type: 'RACE',
      endDate: null,
      allDay: true,
      timeZone: null,
      customLocation: null,
      description: null,
      track: track ? { name: track } : null,
    }))

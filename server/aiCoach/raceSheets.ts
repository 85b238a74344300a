/** Reads the races of a rider's team as their pages show them: who rides, in which order, for how long, and how it went. */

import type { Database } from 'better-sqlite3'
import type { Owner } from '../lib/access'
import { trackOfRace } from './raceResults'

export type RaceEntry = {
  riderId: string
  name: string
  /** The start number. */
  number: string | null
  /** His place in the riding order of an endurance race. */
  order: number | null
  /** How long one of his stints is to last. */
  stintMinutes: number | null
  /** The lap time that he aims at, or is planned with. */
  aimMs: number | null
  /** The fuel that he is planned to burn. */
  litresPer100Km: number | null
  qualified: number | null
  started: number | null
  finished: number | null
  bestLapMs: number | null
}

export type RaceStint = { riderId: string; from: string }

export type DrivenStint = RaceStint & {
  isRunning: 0 | 1
  laps: number | null
  bestLapMs: number | null
}

export type RaceSheet = {
  id: string
  title: string
  /** When it began, or is planned to begin. */
  startDate: string
  /** When it ends; a sprint over some laps ends the moment it begins, as nobody plans how long it takes. */
  until: string
  isEndurance: boolean
  /** Its team has closed it. */
  isFinished: boolean
  /** How long it takes, either in minutes or in laps. */
  minutes: number | null
  laps: number | null
  /** The place that the team aims at. */
  aimedPlace: number | null
  track: { name: string } | null
  /** In the riding order. */
  entries: RaceEntry[]
  /** The stints of the plan that the team follows. */
  planned: RaceStint[]
  driven: DrivenStint[]
}

const ofTeam = 'teamId IN (SELECT teamId FROM teamMember WHERE userId = ? AND terminatedAt IS NULL)'

const endurance = `SELECT id, raceName AS title, coalesce(actualStartTime, raceDate) AS startDate,
    strftime('%Y-%m-%dT%H:%M:%fZ', coalesce(actualStartTime, raceDate),
      raceDurationMinutes || ' minutes') AS until,
    1 AS isEndurance, phase IN ('COMPLETED', 'ARCHIVED') AS isFinished,
    raceDurationMinutes AS minutes, NULL AS laps, NULL AS aimedPlace, ${trackOfRace('name')} AS track,
    (SELECT json_group_array(json_object('riderId', riderId, 'name', user.name, 'number', riderNumber,
        'order', orderPosition, 'stintMinutes', stintDurationMinutes, 'aimMs', averageLapTimeMs,
        'litresPer100Km', fuelConsumptionL100km,
        'qualified', NULL, 'started', NULL, 'finished', NULL, 'bestLapMs',
        (SELECT min(actualBestLapMs) FROM drivenStint
          WHERE drivenStint.raceId = entry.raceId AND drivenStint.riderId = entry.riderId)))
      FROM enduranceRider AS entry JOIN user ON user.id = riderId
      WHERE raceId = enduranceRace.id) AS entries,
    (SELECT json_group_array(json_object('riderId', riderId, 'from', plannedStartTime))
      FROM plannedStint JOIN stintPlan ON stintPlan.id = planId
      WHERE name IS NULL AND raceId = enduranceRace.id) AS planned,
    (SELECT json_group_array(json_object('riderId', riderId, 'from', drivenStint.actualStartTime,
        'isRunning', actualEndTime IS NULL, 'laps', actualLaps, 'bestLapMs', actualBestLapMs))
      FROM drivenStint WHERE raceId = enduranceRace.id) AS driven
  FROM enduranceRace WHERE ${ofTeam}`

const ofMainRider = (place: string, column: string) =>
  `coalesce(${place}, iif(isMainRider, ${column}, NULL))`

const sprint = `SELECT id, raceName, raceDate,
    strftime('%Y-%m-%dT%H:%M:%fZ', raceDate, coalesce(raceDuration, 0) || ' minutes'),
    0, phase = 'COMPLETED', raceDuration, numberOfLaps, targetRacePosition, ${trackOfRace('name')},
    (SELECT json_group_array(json_object('riderId', riderId, 'name', user.name, 'number', riderNumber,
        'order', NULL, 'stintMinutes', NULL, 'aimMs', targetRaceTime * 1000,
        'litresPer100Km', NULL,
        'qualified', ${ofMainRider('qualifyingPosition', 'actualQualifyingPosition')},
        'started', iif(isMainRider, actualGridPosition, NULL),
        'finished', ${ofMainRider('finishPosition', 'actualFinishPosition')},
        'bestLapMs', actualBestRaceTime * 1000))
      FROM sprintRider JOIN user ON user.id = riderId WHERE raceId = sprintRace.id),
    '[]', '[]'
  FROM sprintRace WHERE ${ofTeam}`

type Row = Omit<
  RaceSheet,
  'isEndurance' | 'isFinished' | 'track' | 'entries' | 'planned' | 'driven'
> &
  Record<'entries' | 'planned' | 'driven', string> & {
    isEndurance: 0 | 1
    isFinished: 0 | 1
    track: string | null
  }

const byStart = (one: { from: string }, other: { from: string }) =>
  one.from.localeCompare(other.from)

/** Only for members who may open these pages. */
export const raceSheets = (database: Database) => (owner: Owner) =>
  database
    .prepare<[string, string], Row>(`${endurance} UNION ALL ${sprint} ORDER BY startDate`)
    .all(owner.id, owner.id)
    .map(({ track, entries, planned, driven, isEndurance, isFinished, ...race }): RaceSheet => {
      // the lists of the query above
      const riders = JSON.parse(entries) as RaceEntry[]
      return {
        ...race,
        isEndurance: !!isEndurance,
        isFinished: !!isFinished,
        track: track === null ? null : { name: track },
        entries: riders.toSorted((one, other) => (one.order ?? 0) - (other.order ?? 0)),
        planned: (JSON.parse(planned) as RaceStint[]).toSorted(byStart),
        driven: (JSON.parse(driven) as DrivenStint[]).toSorted(byStart),
      }
    })

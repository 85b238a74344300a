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
  /** The motorcycle that he is entered with. */
  bike: string | null
  /** The lap time that he aims at, or is planned with. */
  aimMs: number | null
  /** The fuel that he is planned to burn. */
  litresPer100Km: number | null
  qualified: number | null
  started: number | null
  finished: number | null
  bestLapMs: number | null
}

export type RaceStint = { riderId: string; from: string; until: string | null; laps: number | null }

export type PlannedStint = RaceStint & { litres: number }

export type DrivenStint = RaceStint & {
  isRunning: 0 | 1
  bestLapMs: number | null
}

/** A stop in the pits, as planned or as it went. */
export type RaceStop = {
  seconds: number | null
  litres: number | null
  hasFrontTire: 0 | 1
  hasRearTire: 0 | 1
}

/** The plan without a name is the one that the team follows. */
export type StintPlan = { name: string | null; stints: PlannedStint[]; stops: RaceStop[] }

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
  /** The length of one lap, of an endurance race. */
  lapKm: number | null
  /** The place that the team aims at. */
  aimedPlace: number | null
  /** What the change of riders takes of a stop in its plan. */
  swapSeconds: number | null
  track: { name: string } | null
  /** In the riding order. */
  entries: RaceEntry[]
  /** The stints of the plan that the team follows. */
  planned: PlannedStint[]
  /** The plans that the team has saved, and the one that it follows. */
  plans: StintPlan[]
  driven: DrivenStint[]
  /** The stops in the pits that are over, the first one first. */
  stops: RaceStop[]
}

const ofTeam = 'teamId IN (SELECT teamId FROM teamMember WHERE userId = ? AND terminatedAt IS NULL)'

const plannedStints = `(SELECT json_group_array(json_object('riderId', riderId, 'from', plannedStartTime,
    'until', plannedEndTime, 'laps', plannedLaps, 'litres', plannedFuelUsedLiters))
  FROM plannedStint WHERE planId = stintPlan.id)`

const plannedStops = `(SELECT json_group_array(json_object('seconds', plannedDurationSeconds, 'litres', NULL,
    'hasFrontTire', isFrontTireChange, 'hasRearTire', isRearTireChange))
  FROM (SELECT * FROM plannedPitStop WHERE planId = stintPlan.id ORDER BY pitStopNumber))`

const drivenStops = `(SELECT json_group_array(json_object(
    'seconds', round((julianday(actualEndTime) - julianday(actualStartTime)) * 86400),
    'litres', refuelAmountLiters, 'hasFrontTire', wasFrontTireChange, 'hasRearTire', wasRearTireChange))
  FROM (SELECT * FROM drivenPitStop WHERE raceId = enduranceRace.id AND actualEndTime IS NOT NULL
    ORDER BY actualStartTime))`

const bikeEntered = `(SELECT coalesce(nullif(nickname, ''), bikeMake || ' ' || bikeModel)
  FROM motorcycle WHERE id = motorcycleId)`

const endurance = `SELECT id, raceName AS title, coalesce(actualStartTime, raceDate) AS startDate,
    strftime('%Y-%m-%dT%H:%M:%fZ', coalesce(actualStartTime, raceDate),
      raceDurationMinutes || ' minutes') AS until,
    1 AS isEndurance, phase IN ('COMPLETED', 'ARCHIVED') AS isFinished,
    raceDurationMinutes AS minutes, NULL AS laps, trackLengthKm AS lapKm, NULL AS aimedPlace,
    iif(json_valid(strategyNotes), json_extract(strategyNotes, '$.pitStopConfig.riderSwapTimeSeconds'), NULL)
      AS swapSeconds, ${trackOfRace('name')} AS track,
    (SELECT json_group_array(json_object('riderId', riderId, 'name', user.name, 'number', riderNumber,
        'order', orderPosition, 'bike', ${bikeEntered}, 'stintMinutes', stintDurationMinutes, 'aimMs', averageLapTimeMs,
        'litresPer100Km', fuelConsumptionL100km,
        'qualified', NULL, 'started', NULL, 'finished', NULL, 'bestLapMs',
        (SELECT min(actualBestLapMs) FROM drivenStint
          WHERE drivenStint.raceId = entry.raceId AND drivenStint.riderId = entry.riderId)))
      FROM enduranceRider AS entry JOIN user ON user.id = riderId
      WHERE raceId = enduranceRace.id) AS entries,
    (SELECT json_group_array(json_object('name', name, 'stints', json(${plannedStints}),
        'stops', json(${plannedStops})))
      FROM stintPlan WHERE raceId = enduranceRace.id) AS plans,
    (SELECT json_group_array(json_object('riderId', riderId, 'from', drivenStint.actualStartTime,
        'until', actualEndTime, 'isRunning', actualEndTime IS NULL, 'laps', actualLaps,
        'bestLapMs', actualBestLapMs))
      FROM drivenStint WHERE raceId = enduranceRace.id) AS driven,
    ${drivenStops} AS stops
  FROM enduranceRace WHERE ${ofTeam}`

const ofMainRider = (place: string, column: string) =>
  `coalesce(${place}, iif(isMainRider, ${column}, NULL))`

const sprint = `SELECT id, raceName, raceDate,
    strftime('%Y-%m-%dT%H:%M:%fZ', raceDate, coalesce(raceDuration, 0) || ' minutes'),
    0, phase = 'COMPLETED', raceDuration, numberOfLaps, NULL, targetRacePosition, NULL, ${trackOfRace('name')},
    (SELECT json_group_array(json_object('riderId', riderId, 'name', user.name, 'number', riderNumber,
        'order', NULL, 'bike', ${bikeEntered}, 'stintMinutes', NULL, 'aimMs', targetRaceTime * 1000,
        'litresPer100Km', NULL,
        'qualified', ${ofMainRider('qualifyingPosition', 'actualQualifyingPosition')},
        'started', iif(isMainRider, actualGridPosition, NULL),
        'finished', ${ofMainRider('finishPosition', 'actualFinishPosition')},
        'bestLapMs', actualBestRaceTime * 1000))
      FROM sprintRider JOIN user ON user.id = riderId WHERE raceId = sprintRace.id),
    '[]', '[]', '[]'
  FROM sprintRace WHERE ${ofTeam}`

type Row = Omit<
  RaceSheet,
  'isEndurance' | 'isFinished' | 'track' | 'entries' | 'planned' | 'plans' | 'driven' | 'stops'
> &
  Record<'entries' | 'plans' | 'driven' | 'stops', string> & {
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
    .map(
      ({ track, entries, plans, driven, stops, isEndurance, isFinished, ...race }): RaceSheet => {
        // the lists of the query above
        const riders = JSON.parse(entries) as RaceEntry[]
        const allPlans = (JSON.parse(plans) as StintPlan[]).map((plan) => ({
          ...plan,
          stints: plan.stints.toSorted(byStart),
        }))
        return {
          ...race,
          isEndurance: !!isEndurance,
          isFinished: !!isFinished,
          track: track === null ? null : { name: track },
          entries: riders.toSorted((one, other) => (one.order ?? 0) - (other.order ?? 0)),
          planned: allPlans.find(({ name }) => name === null)?.stints ?? [],
          plans: allPlans,
          driven: (JSON.parse(driven) as DrivenStint[]).toSorted(byStart),
          stops: JSON.parse(stops) as RaceStop[],
        }
      },
    )

import type { Database } from 'better-sqlite3'
import type { PitStopResults, StintResults } from '@/contract/enduranceRaces'
import { table } from '../lib/table'
import { riderColumns } from './planStore'
import { pitStopResults } from './raceFields'

/** Who noted its results, and in which form. */
type Ended = { endedBy: string | null; endedIn: string | null }

export type DrivenStint = Ended & {
  id: string
  stintNumber: number
  riderId: string
  riderName: string
  startTime: string
  endTime: string | null
  laps: number | null
  bestLapMs: number | null
}

export type DrivenPitStop = Ended & {
  id: string
  pitStopNumber: number
  afterStintNumber: number
  startTime: string
  endTime: string | null
  refuelAmountLiters: number | null
  wasFrontTireChange: number
  wasRearTireChange: number
  newFrontTireId: string | null
  newRearTireId: string | null
}

const endedColumns = '(SELECT name FROM user WHERE id = endedById) AS endedBy, endedIn'

/** When it was over, and who says so. */
type End = { endTime: string; endedById: string }

export type DrivenStore = ReturnType<typeof drivenStore>

/** What really happened in a race. One stint and one pit stop may run at a time. */
export function drivenStore(database: Database) {
  const stints = table(database, 'drivenStint', ['laps', 'fuelUsedLiters', 'bestLapMs', 'notes'])
  const stops = table(
    database,
    'drivenPitStop',
    pitStopResults.keyof().exclude(['actualDurationSeconds', 'pitStopNumber', 'form']).options,
  )

  return {
    stints: (raceId: string) =>
      database
        .prepare<[string], DrivenStint>(
          `SELECT id, stintNumber, ${riderColumns}, startTime, endTime, laps, bestLapMs,
             ${endedColumns}
           FROM drivenStint WHERE raceId = ? ORDER BY stintNumber`,
        )
        .all(raceId),

    pitStops: (raceId: string) =>
      database
        .prepare<[string], DrivenPitStop>(
          `SELECT id, pitStopNumber, afterStintNumber, startTime, endTime, refuelAmountLiters,
             wasFrontTireChange, wasRearTireChange, newFrontTireId, newRearTireId,
             ${endedColumns}
           FROM drivenPitStop WHERE raceId = ? ORDER BY pitStopNumber`,
        )
        .all(raceId),

    startStint: (
      raceId: string,
      stint: Pick<DrivenStint, 'stintNumber' | 'riderId' | 'startTime'>,
    ) => stints.insert({}, { raceId, ...stint }),

    endStint: (id: string, end: End, results: StintResults) =>
      stints.update(
        id,
        {
          laps: results.actualLaps,
          fuelUsedLiters: results.actualFuelUsedLiters,
          bestLapMs: results.actualBestLapMs,
          notes: results.notes,
        },
        { ...end, endedIn: results.form },
      ),

    startPitStop: (
      raceId: string,
      stop: Pick<DrivenPitStop, 'pitStopNumber' | 'afterStintNumber' | 'startTime'>,
    ) => stops.insert({}, { raceId, ...stop }),

    endPitStop: (id: string, end: End, results: Omit<PitStopResults, 'actualDurationSeconds'>) =>
      stops.update(id, results, { ...end, endedIn: results.form }),
  }
}

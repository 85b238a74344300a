/*
 * Turns the recorded stints and pit stops of a race into numbered lists and current figures. The
 * stints are matched to planned turns through `followPlan`, and `courseOf` joins both lists with
 * the pace and the coming stints. The caller passes the time as `nowMs`, so one call uses one
 * moment throughout.
 */
import type { ActualPitStop, ActualStint, EnduranceRace } from './enduranceRaces'
import type { PitStopFact } from './raceFacts'
import { followPlan, type RaceRecord } from './followedPlan'
import { type Ahead, aheadOf } from './raceAhead'
import { isRunning, lengthMs, minuteMs, riddenMs } from './raceClocks'
import { type Pace, paceOf, plannedLap } from './racePace'

const rounded = (value: number, digits: number) => Number(value.toFixed(digits)) + 0 // no "-0"

function toActualStints(race: RaceRecord, nowMs: number): ActualStint[] {
  const { driven } = followPlan(race)
  return race.facts.stints.map((stint, index) => {
    const { id, riderId, actualStartTime, actualEndTime, actualLaps, actualBestLapMs } = stint
    // Missing for a stint that ended without a lap: it keeps its number here, but its planned
    // figures are null.
    const turn = driven.get(id)
    const minutes = actualEndTime ? riddenMs(stint, race.facts, nowMs) / minuteMs : null
    const length = minutes && rounded(minutes, 4)
    // Null for zero laps or minutes, which avoids dividing by zero; 35.2 minutes over 20 laps give
    // 105600.
    const lapMs = minutes && actualLaps ? Math.round((minutes * minuteMs) / actualLaps) : null
    // In minutes. 20 laps at 1.8 against 35.2 ridden give a deviation of 0.8, so positive means
    // faster than planned.
    const lap = turn?.planned && plannedLap(turn.planned)
    return {
      id,
      stintNumber: index + 1,
      riderId,
      actualStartTime,
      endTime: actualEndTime,
      actualDurationMinutes: length,
      actualDuration: length,
      plannedDurationMinutes: turn?.planned ? turn.minutes : null,
      actualLaps,
      actualBestLapMs,
      actualAverageLapMs: lapMs,
      avgLapTime: lapMs,
      timeDeviationMinutes:
        minutes !== null && lap ? rounded((actualLaps ?? 0) * lap - minutes, 1) : null,
    }
  })
}

const toActualPitStop = (stop: PitStopFact, index: number): ActualPitStop => ({
  id: stop.id,
  pitStopNumber: index + 1,
  startTime: stop.actualStartTime,
  duration: Math.round(lengthMs(stop, 0) / 1000),
  wasRefueling: stop.wasRefueling,
  refuelAmount: stop.refuelAmountLiters,
  frontTireChanged: stop.wasFrontTireChange,
  rearTireChanged: stop.wasRearTireChange,
})

type Course = Pick<
  EnduranceRace,
  'actualStints' | 'actualPitStops' | 'currentStintNumber' | 'currentRiderId' | 'totalDeviation'
>

/**
 * Computes all figures of a race from its recorded facts, its plan and the time. Server and clients
 * both use it, so a corrected fact changes every figure.
 */
export function courseOf(race: RaceRecord, nowMs: number): Course & { pace?: Pace; ahead: Ahead } {
  const { stints, pitStops } = race.facts
  const pace = paceOf(race, nowMs)
  // Stops are numbered before running ones are dropped, so the filter's index still fits
  // `pitStops`. Between stints the number stays at the last one started, while the rider is null.
  return {
    actualStints: toActualStints(race, nowMs),
    actualPitStops: pitStops
      .map(toActualPitStop)
      .filter((_, index) => !isRunning(pitStops[index]!)),
    currentStintNumber: stints.length || null,
    currentRiderId: stints.find(isRunning)?.riderId ?? null,
    totalDeviation: pace ? rounded(pace.minutes.planned - pace.minutes.actual, 1) : null,
    pace,
    ahead: aheadOf(race, nowMs),
  }
}

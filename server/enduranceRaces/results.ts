import type {
  ActualPitStop,
  ActualStint,
  PlannedPitStop,
  PlannedStint,
} from '@/contract/enduranceRaces'
import { rounded } from '../weather/figures'
import type { DrivenPitStop, DrivenStint } from './drivenStore'
import { minutesBetween } from './planStore'

type Driven = { stints: DrivenStint[]; pitStops: DrivenPitStop[] }
type Planned = { stints: PlannedStint[]; pitStops: PlannedPitStop[] }

const isOver = <Run extends { endTime: string | null }>(
  run: Run,
): run is Run & { endTime: string } => run.endTime !== null

export const finished = <Run extends { endTime: string | null }>(runs: Run[]) => runs.filter(isOver)

/** How long somebody rode in a stint that has ended: not while he stood in the pits. */
export function riddenMinutes(
  { startTime, endTime }: DrivenStint & { endTime: string },
  pitStops: DrivenPitStop[],
) {
  const [start, end] = [Date.parse(startTime), Date.parse(endTime)]
  const stoodMs = pitStops.reduce((sum, stop) => {
    const from = Math.max(start, Date.parse(stop.startTime))
    const to = Math.min(end, Date.parse(stop.endTime ?? endTime))
    return sum + Math.max(0, to - from)
  }, 0)
  return (end - start - stoodMs) / 60_000
}

export const stopSeconds = ({ startTime, endTime }: { startTime: string; endTime: string }) =>
  Math.round((Date.parse(endTime) - Date.parse(startTime)) / 1000)

/**
 * What so many laps should have taken, less what they took: who crashes early is not ahead.
 * In minutes; above 0 he is quicker than planned.
 */
function gainOf(stint: DrivenStint, minutes: number, planned: PlannedStint[]) {
  const plan = planned.find(({ stintNumber }) => stintNumber === stint.stintNumber)
  if (!plan?.plannedLaps) return undefined
  const lapMinutes = minutesBetween(plan.plannedStartTime, plan.plannedEndTime) / plan.plannedLaps
  return (stint.laps ?? 0) * lapMinutes - minutes
}

export function toActualStint(
  stint: DrivenStint,
  pitStops: DrivenPitStop[],
  planned: PlannedStint[],
): ActualStint {
  const { id, stintNumber, riderId, startTime, endTime, laps, bestLapMs } = stint
  const minutes = isOver(stint) ? riddenMinutes(stint, pitStops) : undefined
  const gain = minutes === undefined ? undefined : gainOf(stint, minutes, planned)
  const length = minutes === undefined ? null : rounded(minutes, 2)
  const lapMs = minutes !== undefined && laps ? Math.round((minutes * 60_000) / laps) : null
  return {
    id,
    stintNumber,
    riderId,
    actualStartTime: startTime,
    endTime,
    actualDurationMinutes: length,
    actualDuration: length,
    actualLaps: laps,
    actualBestLapMs: bestLapMs,
    actualAverageLapMs: lapMs,
    avgLapTime: lapMs,
    timeDeviationMinutes: gain === undefined ? null : rounded(gain, 1),
  }
}

export const toActualPitStop = (stop: DrivenPitStop & { endTime: string }): ActualPitStop => ({
  pitStopNumber: stop.pitStopNumber,
  startTime: stop.startTime,
  duration: stopSeconds(stop),
  refuelAmount: stop.refuelAmountLiters,
  frontTireChanged: !!stop.wasFrontTireChange,
  rearTireChanged: !!stop.wasRearTireChange,
})

/** How many minutes the team is ahead of its plan; nobody knows before the first stint has ended. */
export function totalDeviation(driven: Driven, planned: Planned) {
  const stints = finished(driven.stints)
  if (!stints.length) return null
  const onTrack = stints.map(
    (stint) => gainOf(stint, riddenMinutes(stint, driven.pitStops), planned.stints) ?? 0,
  )
  const inPits = finished(driven.pitStops).map((stop) => {
    const plan = planned.pitStops.find(({ pitStopNumber }) => pitStopNumber === stop.pitStopNumber)
    return plan ? (plan.plannedDurationSeconds - stopSeconds(stop)) / 60 : 0
  })
  return rounded(
    [...onTrack, ...inPits].reduce((sum, minutes) => sum + minutes, 0),
    1,
  )
}

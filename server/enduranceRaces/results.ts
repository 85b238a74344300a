import type {
  ActualPitStop,
  ActualStint,
  PlannedPitStop,
  PlannedStint,
} from '@/contract/enduranceRaces'
import { isSlip, notingMs } from '@/contract/pitWall'
import { rounded } from '../weather/figures'
import type { DrivenPitStop, DrivenStint } from './drivenStore'
import { minutesBetween } from './planStore'

type Driven = { stints: DrivenStint[]; pitStops: DrivenPitStop[] }
type Planned = { stints: PlannedStint[]; pitStops: PlannedPitStop[] }

const isOver = <Run extends { endTime: string | null }>(
  run: Run,
): run is Run & { endTime: string } => run.endTime !== null

export const finished = <Run extends { endTime: string | null }>(runs: Run[]) => runs.filter(isOver)

export const stopSeconds = ({ startTime, endTime }: { startTime: string; endTime: string }) =>
  Math.round((Date.parse(endTime) - Date.parse(startTime)) / 1000)

/** A stop that runs counts as one until it proves a slip. */
export const isReal = ({ startTime, endTime }: DrivenPitStop) =>
  !endTime || !isSlip(stopSeconds({ startTime, endTime }))

/** How long somebody rode in a stint that has ended: not while he stood in the pits. */
export function riddenMinutes(
  { startTime, endTime }: DrivenStint & { endTime: string },
  pitStops: DrivenPitStop[],
) {
  const [start, end] = [Date.parse(startTime), Date.parse(endTime)]
  const stoodMs = pitStops.filter(isReal).reduce((sum, stop) => {
    const from = Math.max(start, Date.parse(stop.startTime))
    const to = Math.min(end, Date.parse(stop.endTime ?? endTime))
    return sum + Math.max(0, to - from)
  }, 0)
  return (end - start - stoodMs) / 60_000
}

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

/**
 * What was won in the pits over the planned stop. Until the stint has ended its stops count in full:
 * the planned one is still to come, or not over yet.
 */
function pitGainOf(
  { stintNumber, endTime }: DrivenStint,
  next: DrivenStint | undefined,
  { driven, planned }: { driven: Driven; planned: Planned },
) {
  const stops = driven.pitStops.filter((stop) => stop.afterStintNumber === stintNumber)
  const noted = finished(stops).filter(isReal)
  const backSince = Math.max(...[endTime ?? '', ...noted.map((stop) => stop.endTime)].map(toMs))
  // nobody takes so long to press a button: the motorcycle stood, whether or not that was noted
  const waitedMs = next ? Date.parse(next.startTime) - backSince : 0
  const waitedSeconds = waitedMs > notingMs ? waitedMs / 1000 : 0
  const stood = noted.reduce((sum, stop) => sum + stopSeconds(stop), waitedSeconds)
  const isPaid = endTime && stood > 0 && noted.length === stops.filter(isReal).length
  const plan = planned.pitStops.find(({ afterStintNumber }) => afterStintNumber === stintNumber)
  return ((isPaid && plan ? plan.plannedDurationSeconds : 0) - stood) / 60
}

const toMs = (time: string) => Date.parse(time) || 0

/** How many minutes the team is ahead of its plan; nobody knows before the first stint has ended. */
export function totalDeviation(driven: Driven, planned: Planned) {
  if (!finished(driven.stints).length) return null
  const minutes = driven.stints.map((stint, index) => {
    const ridden = isOver(stint) ? riddenMinutes(stint, driven.pitStops) : undefined
    const onTrack = ridden === undefined ? 0 : (gainOf(stint, ridden, planned.stints) ?? 0)
    return onTrack + pitGainOf(stint, driven.stints[index + 1], { driven, planned })
  })
  return rounded(
    minutes.reduce((sum, gain) => sum + gain, 0),
    1,
  )
}

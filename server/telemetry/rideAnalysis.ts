import {
  type CornerGeometrySource,
  type IssueBaseline,
  lapsThatCount,
  type TrajectoryPoint,
} from '@/contract/telemetry'
import type { Sector } from '@/contract/tracks'
import { toCorner, toFact, topIssues } from './cornerFigures'
import { type Apex, cornerPasses, cornerWindows } from './cornerPasses'
import { bestOf, lapFigures, lapTraces, type TimedLap } from './lapTiming'

/** A recorded ride, and what is drawn on its track today. */
export type Ride = {
  points: TrajectoryPoint[]
  laps: TimedLap[]
  sectors: Sector[]
  apexes: Apex[]
  geometrySource: CornerGeometrySource
}

/** Laps with fewer valid ones among them say nothing of habits. */
export const leastLaps = 3

/** The trace that all laps are measured against: that of the best lap, else the first. */
function passesOf({ points, laps, apexes }: Ride) {
  const traces = lapTraces(points, lapsThatCount(laps))
  const best = bestOf(laps)
  const reference = traces.find(({ lap }) => lap === best) ?? traces[0]
  if (!reference) return { passes: [], bestPasses: [] }
  const passes = cornerPasses(traces, reference, cornerWindows(reference, apexes))
  const { lapNumber } = reference.lap
  return { passes, bestPasses: passes.filter((pass) => pass.lapNumber === lapNumber) }
}

export const lapsOf = ({ points, laps, sectors }: Ride) => lapFigures(points, laps, sectors)

export const cornersOf = (ride: Ride) =>
  passesOf(ride)
    .bestPasses.map(toCorner)
    .sort((one, other) => one.number - other.number)

export const cornerFactsOf = (ride: Ride) =>
  passesOf(ride).passes.map((pass) => toFact(pass, ride.geometrySource))

export const issuesOf = (ride: Ride, baseline: IssueBaseline) =>
  topIssues(
    passesOf(ride).passes,
    { baseline, bestLapNumber: bestOf(ride.laps)?.lapNumber ?? 0 },
    ride.geometrySource,
  )

/** Both best laps through the same windows: those of the first ride. */
export function bestPassesOf(first: Ride, second: Ride) {
  const [one, other] = [first, second].map(({ points, laps }) => {
    const best = bestOf(laps)
    return best && lapTraces(points, [best])[0]
  })
  if (!one || !other) return undefined
  const windows = cornerWindows(one, first.apexes)
  return [cornerPasses([one], one, windows), cornerPasses([other], one, windows)] as const
}

import {
  type CornerGeometrySource,
  type IssueBaseline,
  lapsThatCount,
  type TrajectoryPoint,
} from '@/contract/telemetry'
import type { Sector } from '@/contract/tracks'
import { toCorner, toFact, topIssues } from './cornerFigures'
import { type Apex, cornerPasses, cornerWindows, nearestTo } from './cornerPasses'
import { bestOf, lapFigures, lapTraces, sectorsOf, type TimedLap, timesOf } from './lapTiming'

/** A recording with the current geometry of its track. */
export type Recording = {
  points: TrajectoryPoint[]
  laps: TimedLap[]
  sectors: Sector[]
  apexes: Apex[]
  geometrySource: CornerGeometrySource
}

/** Fewer valid laps are not enough to find recurring mistakes. */
export const leastLaps = 3

/** Every lap is compared with the best lap, or else with the first. */
function passesOf({ points, laps, apexes }: Recording) {
  const traces = lapTraces(points, lapsThatCount(laps))
  const best = bestOf(laps)
  const reference = traces.find(({ lap }) => lap === best) ?? traces[0]
  if (!reference) return { passes: [], bestPasses: [] }
  const passes = cornerPasses(traces, reference, cornerWindows(reference, apexes))
  const { lapNumber } = reference.lap
  return { passes, bestPasses: passes.filter((pass) => pass.lapNumber === lapNumber) }
}

export const lapsOf = ({ points, laps, sectors }: Recording) => lapFigures(points, laps, sectors)

/** The greatest lean angle to each side, in degrees. */
export function leansOf({ points, laps }: Pick<Recording, 'points' | 'laps'>) {
  const leans = lapTraces(points, lapsThatCount(laps)).flatMap((trace) =>
    trace.points.map(({ lean }) => lean),
  )
  return {
    left: -leans.reduce((most, lean) => Math.min(most, lean), 0),
    right: leans.reduce((most, lean) => Math.max(most, lean), 0),
  }
}

export const cornersOf = (recording: Recording) =>
  passesOf(recording)
    .bestPasses.map(toCorner)
    .sort((one, other) => one.number - other.number)

export const cornerFactsOf = (recording: Recording) =>
  passesOf(recording).passes.map((pass) => toFact(pass, recording.geometrySource))

export const issuesOf = (recording: Recording, baseline: IssueBaseline) =>
  topIssues(
    passesOf(recording).passes,
    { baseline, bestLapNumber: bestOf(recording.laps)?.lapNumber ?? 0 },
    recording.geometrySource,
  )

/** The numbers of the corners in each sector, by where the best lap passes them. */
export function sectorCornersOf({ points, laps, sectors, apexes }: Recording): number[][] {
  const best = bestOf(laps)
  const [trace] = best ? lapTraces(points, [best]) : []
  const [times] = trace ? sectorsOf([trace], sectors) : []
  if (!trace || !times) return []
  const passed = apexes.map((apex) => ({
    number: apex.number,
    at: nearestTo(trace.points, apex).timestamp - trace.from,
  }))
  let start = 0
  return timesOf(times).flatMap((ms) => {
    if (ms === null) return []
    const [from, to] = [start, (start += ms)]
    return [passed.filter(({ at }) => at >= from && at < to).map(({ number }) => number)]
  })
}

/** Best laps of two recordings, with the corners of the first one. */
export function bestPassesOf(first: Recording, second: Recording) {
  const [one, other] = [first, second].map(({ points, laps }) => {
    const best = bestOf(laps)
    return best && lapTraces(points, [best])[0]
  })
  if (!one || !other) return undefined
  const windows = cornerWindows(one, first.apexes)
  return [cornerPasses([one], one, windows), cornerPasses([other], one, windows)] as const
}

import { lapsApart } from '@/contract/consistency'
import type { LapTime } from '@/contract/sessions'

export type FlaggedLap = Pick<LapTime, 'id' | 'time'> & {
  /** Position in the list, from 1. The numbers of timing screens can have gaps. */
  position: number
  toBestMs: number
  /** True for the first of equally fast laps. */
  isBest: boolean
  /** Why the lap is not representative: out-lap, in-lap or outlier. */
  apart?: 'out' | 'in' | 'outlier'
}

export function flagLaps(laps: LapTime[]): FlaggedLap[] {
  const times = laps.map(({ time }) => time)
  const { outLapIndex, inLapIndex, outlierIndices } = lapsApart(times)
  const outliers = new Set(outlierIndices)
  const best = times.reduce((quickest, time) => Math.min(quickest, time), Infinity)
  const apart = (index: number) => {
    if (index === outLapIndex) return 'out'
    if (index === inLapIndex) return 'in'
    return outliers.has(index) ? 'outlier' : undefined
  }
  return laps.map(({ id, time }, index) => ({
    id,
    time,
    position: index + 1,
    toBestMs: time - best,
    isBest: index === times.indexOf(best),
    apart: apart(index),
  }))
}

import type { LapTime } from '@/contract/sessions'
import { lapsApart } from '../consistency/computeConsistency'

export type FlaggedLap = Pick<LapTime, 'id' | 'time'> & {
  /** From 1 on, as the laps lie in the list; the numbers of timing screens leave gaps. */
  position: number
  toBestMs: number
  /** The first of the quickest. */
  isBest: boolean
  /** Why a lap says little about the ride: the way out of the pits, the way in, or far off the rest. */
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

import type { TrackStatsRow } from '@/contract/analytics'
import { isFound } from '../trackSearch'

export type TrackOrder = 'bestTime' | 'trackName' | 'totalLaps' | 'sessionCount'

/** Tracks without a lap time come last. */
const slowness = ({ personalBest }: TrackStatsRow) => personalBest ?? Number.MAX_VALUE

const comparisons: Record<TrackOrder, (one: TrackStatsRow, other: TrackStatsRow) => number> = {
  bestTime: (one, other) => slowness(one) - slowness(other),
  trackName: (one, other) => one.trackName.localeCompare(other.trackName),
  totalLaps: (one, other) => other.totalLaps - one.totalLaps,
  sessionCount: (one, other) => other.sessionCount - one.sessionCount,
}

/** Tracks whose name contains the text. Equal ones keep their order. */
export const findTracks = (rows: TrackStatsRow[], search: string, order: TrackOrder) =>
  rows.filter(({ trackName }) => isFound(search, [trackName])).sort(comparisons[order])

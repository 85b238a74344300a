import type { TrackStatsRow } from '@/contract/analytics'
import { isFound } from '../trackSearch'

export type TrackOrder = 'bestTime' | 'trackName' | 'totalLaps' | 'sessionCount'

/** A track without a lap time comes after all others. */
const slowness = ({ personalBest }: TrackStatsRow) => personalBest ?? Number.MAX_VALUE

const comparisons: Record<TrackOrder, (one: TrackStatsRow, other: TrackStatsRow) => number> = {
  bestTime: (one, other) => slowness(one) - slowness(other),
  trackName: (one, other) => one.trackName.localeCompare(other.trackName),
  totalLaps: (one, other) => other.totalLaps - one.totalLaps,
  sessionCount: (one, other) => other.sessionCount - one.sessionCount,
}

/** Those with the text in their name. Equals stay in the order they came in. */
export const findTracks = (rows: TrackStatsRow[], search: string, order: TrackOrder) =>
  rows.filter(({ trackName }) => isFound(search, [trackName])).sort(comparisons[order])

/*
 * Checks the four orders and the name search of findTracks on one small list, comparing the names
 * joined by spaces.
 */
import { expect, test } from 'vitest'
import { findTracks, type TrackOrder } from './trackOrder'

/**
 * Sessions run against laps, so the two orders can't be confused: 9 laps give 91 sessions, 3 laps
 * give 97.
 */
const row = (trackName: string, personalBest: number | null, totalLaps: number) => ({
  trackId: trackName,
  trackName,
  personalBest,
  totalLaps,
  raceCount: 0,
  sessionCount: 100 - totalLaps,
})
/**
 * Two tracks lack a time, and Most and Lyon tie at 3 laps, to show that equals keep this order.
 */
const rows = [
  row('Most', null, 3),
  row('Brno', 128_000, 9),
  row('Assen', null, 5),
  row('Łódź', 98_000, 7),
  row('Lyon', 99_000, 3),
]

test.each<[TrackOrder, string, string]>([
  ['bestTime', '', 'Łódź Lyon Brno Most Assen'],
  ['trackName', '', 'Assen Brno Łódź Lyon Most'],
  ['totalLaps', '', 'Brno Łódź Assen Most Lyon'],
  ['sessionCount', '', 'Most Lyon Assen Łódź Brno'],
  ['bestTime', 'N', 'Lyon Brno Assen'],
  ['bestTime', 'lodz ', 'Łódź'],
])('by %s, with "%s" in their names', (order, search, names) =>
  expect(
    findTracks(rows, search, order)
      .map(({ trackName }) => trackName)
      .join(' '),
  ).toBe(names),
)

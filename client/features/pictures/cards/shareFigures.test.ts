/*
 * Checks the period filter at its boundaries and the totals that build on it. Both use a fixed
 * `now`, so the results don't depend on the day of the run.
 */
import { expect, test } from 'vitest'
import { seasonFigures, trackShareFigures } from './shareFigures'
import { isWithin } from './timeframe'

const now = new Date('2026-06-17T10:00') // a Wednesday

// The week reaches back seven days from the 17th, so the 10th still counts and the 9th doesn't.
// The session on 18 June lies after `now` and counts for "all" alone.
test.each([
  ['week', '2026-06-10T09:00', true],
  ['week', '2026-06-09T18:00', false],
  ['month', '2026-06-01T00:00', true],
  ['month', '2026-05-31T23:59', false],
  ['year', '2026-01-01T00:00', true],
  ['year', '2025-12-31T23:59', false],
  ['year', '2026-06-18T10:00', false],
  ['all', '2026-06-18T10:00', true],
  ['all', '2019-06-18T10:00', true],
] as const)('of the %s, a session of %s counts: %s', (type, date, counts) =>
  expect(
    isWithin({ date: new Date(date).toISOString(), day: date.slice(0, 10) }, { type }, now),
  ).toBe(counts),
)

const session = (trackId: string, length: number | null, numberOfLaps: number, more = {}) => ({
  trackId,
  numberOfLaps,
  track: { length },
  bestLapTime: null,
  type: 'practice' as const,
  date: '2026-06-14T08:00:00Z',
  day: '2026-06-14',
  ...more,
})

test('the figures of a season and of a track', () => {
  const atBrno = [
    session('brno', 5403, 10, { bestLapTime: 128_412 }),
    session('brno', 5403, 12, { type: 'race', bestLapTime: 127_981 }),
    session('brno', 5403, 0),
  ]
  // Same `now`, but a day before 2026-01-01, so its 40 laps and its faster lap must not show up in
  // the figures of the year.
  const lastYear = session('ring', 5922, 40, {
    date: '2025-06-14T08:00:00Z',
    day: '2025-06-14',
    bestLapTime: 120_000,
  })
  const all = [...atBrno, session('field', null, 7), lastYear]
  // Laps are 10 + 12 + 0 + 7 = 29. Kilometres are 5403 m × 22 laps / 1000 = 118.866, because the 7
  // laps on the track without a length add nothing.
  expect(seasonFigures(all, { type: 'year' }, now)).toEqual({
    sessions: 4,
    tracks: 2,
    laps: 29,
    kilometres: 118.866,
    races: 1,
  })
  expect(trackShareFigures(5403, [...atBrno, lastYear], { type: 'year' }, now)).toEqual({
    sessions: 3,
    laps: 22,
    bestLap: 127_981,
    kilometres: 118.866,
    circuitKilometres: 5.403,
  })
  // Without sessions there is no best lap, and the missing length counts as 0.
  const nothing = { sessions: 0, laps: 0, bestLap: undefined, kilometres: 0, circuitKilometres: 0 }
  expect(trackShareFigures(null, [], { type: 'all' }, now)).toEqual(nothing)
})

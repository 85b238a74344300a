/*
 * Fixes the rules of the comparison helpers: the order of the list, which figures count as best,
 * and when one session can be called quicker. Sessions are reduced to a track name, a date and a
 * best lap.
 */
import { expect, test } from 'vitest'
import type { Session } from '@/contract/sessions'
import { bestOf, quickerOf, type SessionOrder, sortSessions } from './compareSessions'

const session = (name: string, date: string, bestLapTime: number | null = null) =>
  ({ track: { name }, date, bestLapTime }) as Session // the members that are read

// Both orders put the latest first, by track within each track. The expected names join the track
// with the month and day cut from the date.
test.each<[SessionOrder, string[]]>([
  ['date', ['Brno 06-28', 'Poznań 06-20', 'Brno 06-14']],
  ['track', ['Brno 06-28', 'Brno 06-14', 'Poznań 06-20']],
])('sorts by %s', (order, names) => {
  const sessions = [
    session('Brno', '2026-06-14T08:00:00Z'),
    session('Poznań', '2026-06-20T08:00:00Z'),
    session('Brno', '2026-06-28T08:00:00Z'),
  ]
  const sorted = sortSessions(sessions, order)
  expect(sorted.map(({ track, date }) => `${track.name} ${date.slice(5, 10)}`)).toEqual(names)
})

// Equal best figures are all marked, and a missing one never is. The figures are copied because as
// const makes them readonly.
test.each([
  ['lower', [3, 1, 2], [false, true, false]],
  ['higher', [3, 1, 3], [true, false, true]],
  ['lower', [null, 2], [false, true]],
  ['lower', [null, null], [false, false]],
] as const)('finds what is best: the %s of %o', (wanted, figures, best) =>
  expect(bestOf([...figures], wanted)).toEqual(best),
)

// The lower time must not win here, since the laps are from different tracks.
test('of two tracks none is quicker', () =>
  expect(
    quickerOf([session('Brno', '2026-06-14', 128_000), session('Most', '2026-06-14', 98_000)]),
  ).toBe(undefined))

// The number is the position counted from 1, and the gap is positive either way: 98,000 - 97,265 =
// 735. A third session rules out an answer.
test.each([
  [[98_000, 97_265], { number: 2, gapMs: 735 }],
  [[97_265, 98_000], { number: 1, gapMs: 735 }],
  [[98_000, 98_000], undefined],
  [[98_000, null], undefined],
  [[98_000, 97_000, 96_000], undefined],
])('of sessions with %o', (laps, quicker) =>
  expect(quickerOf(laps.map((lap) => session('Brno', '2026-06-14', lap)))).toEqual(quicker),
)

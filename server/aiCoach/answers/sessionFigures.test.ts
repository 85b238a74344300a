/*
 * Checks the shared figures with so few rides and laps that each expected value can be worked out
 * by hand.
 */
import type { Session } from '@/contract/sessions'
import { expect, test } from 'vitest'
import { bandOf, clearest, closest, lagOf, readLaps } from './sessionFigures'

const session = (id: string, trackId: string, bestLapTime: number, airTemperature: number) =>
  ({ id, trackId, bestLapTime, airTemperature, isWet: false }) as Session // the only fields that are read

const alone = [session('a', 'Most', 100_000, 10), session('b', 'Jerez', 110_000, 12)]
const brno = [
  session('c', 'Brno', 128_000, 17),
  session('d', 'Brno', 127_000, 22),
  session('e', 'Brno', 127_500, 24),
]

test('a ride that is the only one at its track is not its own measure', () => {
  expect([...lagOf([...alone, ...brno]).keys()]).toEqual(['c', 'd', 'e'])
  expect(closest([...alone, ...brno], bandOf).map(({ key }) => key?.from)).toEqual([20, 15])
})

// In `brno` the band from 20 holds two rides and the one from 15 a single ride; ride f at 18
// degrees gives the second band its second ride.
test('one ride does not make a favourite', () => {
  expect(clearest(closest(brno, bandOf))).toBeUndefined()
  const more = [...brno, session('f', 'Brno', 129_000, 18)]
  expect(clearest(closest(more, bandOf))?.key.from).toBe(20)
})

// The thirds of the first row average 2100, 100 and 1500 over the two minutes: the end is 600
// quicker than the slow start, and `lateGap` still shows the 1400 lost since the middle.
test.each([
  ['slow first laps do not hide a slow end', [3000, 1200, 0, 200, 900, 2100], [-600, 1400]],
  ['a pace that only rises is no slow end', [2000, 1800, 1200, 1000, 200, 0], [-1800, -1000]],
])('%s', (_, over, [gap, lateGap]) => {
  const laps = over.map((more, at) => ({ lapNumber: at + 1, time: 120_000 + more }))
  expect(readLaps(laps)?.fade).toEqual({ from: 5, gap, lateGap })
})

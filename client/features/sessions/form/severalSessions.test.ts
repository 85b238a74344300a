import { expect, test } from 'vitest'
import { sessionOutOf } from './severalSessions'

const draft = { trackId: 't', date: '2026-06-14T08:20:00.000Z', type: 'practice' } as const
const ride = {
  sessionNumber: 2,
  bestLapTime: 99_000,
  laps: [
    { lapNumber: 1, time: 99_000 },
    { lapNumber: 2, time: 101_000 },
  ],
}

test.each([
  ['Rain', 'Rain (Session 2/3)'],
  [null, 'Session 2/3'],
])('a ride out of a file says which it was, after the notes %o', (notes, expected) =>
  expect(sessionOutOf({ ...draft, notes, numberOfLaps: 2 }, ride, 3)).toEqual({
    ...draft,
    notes: expected,
    numberOfLaps: 2,
    bestLapTime: 99_000,
    importedLapTimes: ride.laps,
  }),
)

/*
 * Checks how one part of a timing file becomes a session body, and how the selected parts are
 * renumbered before that.
 */
import { expect, test } from 'vitest'
import { onlyWanted, sessionOutOf } from './severalSessions'

const draft = { trackId: 't', date: '2026-06-14T08:20:00.000Z', type: 'practice' } as const
const session = {
  sessionNumber: 2,
  bestLapTime: 99_000,
  laps: [
    { lapNumber: 1, time: 99_000 },
    { lapNumber: 2, time: 101_000 },
  ],
}

// Lap count, best lap and laps come from the part of the file, everything else from the draft.
test.each([
  ['Rain', 3, 'Rain (Session 2/3)'],
  [null, 3, 'Session 2/3'],
  ['Rain', 1, 'Rain'], // the other sessions belong to other riders
])('a session out of a file says which it was, after the notes %o', (notes, total, expected) =>
  expect(sessionOutOf({ ...draft, notes, numberOfLaps: 2 }, session, total)).toEqual({
    ...draft,
    notes: expected,
    numberOfLaps: 2,
    bestLapTime: 99_000,
    importedLapTimes: session.laps,
  }),
)

test('sessions of others are left out, and hers are counted as if there were no more', () => {
  const sessions = [1, 2, 3].map((sessionNumber) => ({ ...session, sessionNumber }))
  const detected = { sessions, wanted: [2, 3], total: 3, stored: 0, id: 'k' }
  expect(onlyWanted(detected)).toMatchObject({
    sessions: [{ sessionNumber: 1 }, { sessionNumber: 2 }],
    wanted: [1, 2],
    total: 2,
  })
  // Sessions 2 and 3 are all that is left and both are wanted, so nothing is renumbered and the
  // total stays 3, as after a partly failed run.
  expect(onlyWanted({ ...detected, sessions: sessions.slice(1) })).toMatchObject({ total: 3 })
})

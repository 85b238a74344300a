/*
 * Checks which session numbers of a timing file count as the user's own when rider names are
 * missing, repeated, written surname first or foreign.
 */
import { expect, test } from 'vitest'
import { ownSessions } from './ridersInFile'

const ridden = (riders: (string | undefined)[]) =>
  riders.map((rider, index) => ({ sessionNumber: index + 1, laps: [], bestLapTime: 0, rider }))

// A missing rider counts as one more name, so 'Novak, Petr' beside undefined means several riders,
// and neither matches.
test.each([
  [
    [undefined, undefined],
    [1, 2],
  ],
  [
    ['Novak, Petr', 'Novak, Petr'],
    [1, 2],
  ], // the file has only one rider, under another name
  [
    ['Novak, Petr', 'LANG, Mira', 'Lang, Mira'],
    [2, 3],
  ],
  [['Novak, Petr', 'Lang, Eva'], []],
  [['Novak, Petr', undefined], []],
])('of sessions by %o, Mira Lang takes %o', (riders, own) =>
  expect(ownSessions(ridden(riders), 'Mira Lang')).toEqual(own),
)

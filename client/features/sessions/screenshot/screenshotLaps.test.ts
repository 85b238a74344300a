/*
 * Checks the helpers for recognised laps: choosing the best row, converting times and joining
 * notes.
 */
import { expect, test } from 'vitest'
import { bestRow, importedLaps, notesOn } from './screenshotLaps'

test.each([
  ['the quickest', [60_100, 59_900, null], 1],
  ['the first of equals', [60_000, 59_000, 59_000], 1],
  ['the first, while none can be read', [null, null], 0],
])('marks %s', (_, times, row) => expect(bestRow(times)).toBe(row))

// The letter makes lap 4 unreadable, and lap 6 must not move up to its number. Surrounding spaces
// and a decimal comma are accepted.
test('stores laps by the numbers on the screen, and leaves out what nobody can read', () => {
  const laps = [
    { lap: 3, lap_time: '1:45.210' },
    { lap: 4, lap_time: '1:2x.345' },
    { lap: 6, lap_time: ' 59,900 ' },
  ]
  expect(importedLaps(laps)).toEqual([
    { lapNumber: 3, time: 105_210 },
    { lapNumber: 6, time: 59_900 },
  ])
})

test.each([
  ['Lap\n1 1:45.210\n', 'Brno', 'Brno\n\n[Screenshot OCR]\nLap\n1 1:45.210'],
  ['', 'Brno', 'Brno'],
  [undefined, undefined, undefined],
])('keeps %j and %j in the notes', (text, remarks, notes) =>
  expect(notesOn(text, remarks)).toBe(notes),
)

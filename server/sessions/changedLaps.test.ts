/*
 * Applies lap changes to three stored laps and compares the result as one short string per case.
 * The cases cover corrections, removals, renumbering and a repeated request. A last test expects
 * an error where a corrected lap no longer exists.
 */
import { expect, test } from 'vitest'
import type { LapChanges, LapTime } from '@/contract/sessions'
import { changedLaps } from './changedLaps'

const lap = (id: string, lapNumber: number, time: number): LapTime => ({
  id,
  lapNumber,
  time,
  averageSpeed: null,
  notes: null,
})
const stored = [lap('a', 1, 101), lap('b', 2, 102), lap('c', 4, 104)] // lap 3 could not be read from the file
const nothing: LapChanges = { changed: [], added: [], removed: [] }

// In the expected strings, "b2:102" is id, lap number and time. Removing b leaves a and c as laps
// 1 and 2, so added laps 5 and 6 shift by 2 + 1 - 5 = -2 and become 3 and 4. With no lap left
// there is no shift, and 3 and 5 keep their gap.
test.each<[string, Partial<LapChanges>, string]>([
  ['nothing', {}, 'a1:101 b2:102 c4:104'],
  ['a correction', { changed: [{ id: 'b', time: 99 }] }, 'a1:101 b2:99 c4:104'],
  ['a removed lap', { removed: ['a'] }, 'b1:102 c2:104'],
  ['one that is gone already', { removed: ['x'] }, 'a1:101 b2:102 c4:104'],
  [
    'a lap that somebody else has counted too',
    { added: [lap('n', 4, 90)] },
    'a1:101 b2:102 c4:104 n5:90',
  ],
  [
    'laps that follow on where one is gone',
    { removed: ['b'], added: [lap('n', 5, 90), lap('o', 6, 91)] },
    'a1:101 c2:104 n3:90 o4:91',
  ],
  ['the same lap again, corrected since', { added: [lap('c', 4, 90)] }, 'a1:101 b2:102 c4:90'],
  [
    'laps of a file',
    { removed: ['a', 'b', 'c'], added: [lap('n', 3, 90), lap('o', 5, 91)] },
    'n3:90 o5:91',
  ],
])('%s', (_case, changes, expected) => {
  const laps = changedLaps(stored, { ...nothing, ...changes })
  expect(laps.map(({ id, lapNumber, time }) => `${id}${lapNumber}:${time}`).join(' ')).toBe(
    expected,
  )
})

test('a correction of a lap that somebody removed is not dropped in silence', () => {
  const changes = { ...nothing, changed: [{ id: 'x', time: 99 }] }
  expect(() => changedLaps(stored, changes)).toThrow('Somebody else has removed a lap')
})

/*
 * Pins down how a comparison is keyed, turned to match the loaded videos, read from exported text
 * and formatted. Both fixtures are shared: the two files identify the videos, and the stored
 * record carries different values per side, so a field left unswapped would show up.
 */
import { expect, test } from 'vitest'
import {
  deltaText,
  pairKey,
  positionText,
  readComparison,
  riderNameOf,
  signedDelta,
  turnedTo,
} from './comparisonRecord'

const [one, other] = [
  { name: 'lapA.mp4', size: 1000 },
  { name: 'lapB.mp4', size: 2000 },
]
const stored = {
  videoNameA: one.name,
  videoSizeA: one.size,
  videoNameB: other.name,
  videoSizeB: other.size,
  nameA: 'MIRA',
  nameB: 'JAN',
  syncPoint: { tA: 12, tB: 30 },
  sectors: [{ n: 1, name: 'S1', delta: 1.25, faster: 'b' as const, tA: 20, tB: 37 }],
  offA: 0.5,
  offB: -1,
  savedAt: '2026-06-14T12:00:00.000Z',
}

test('two files are one pair, whichever side each is on', () => {
  expect(pairKey({ a: other, b: one })).toBe('lapA.mp4:1000|lapB.mp4:2000')
  expect(pairKey({ a: one, b: other })).toBe('lapA.mp4:1000|lapB.mp4:2000')
})

// Turning depends on name and size together. Turning the result again with the files in stored
// order must give back the original, so no field may be lost on the way.
test('restored to swapped videos, each keeps its own positions and name', () => {
  expect(turnedTo(stored, { a: one, b: other })).toEqual(stored)
  const turned = turnedTo(stored, { a: other, b: one })
  expect(turned).toMatchObject({ nameA: 'JAN', syncPoint: { tA: 30, tB: 12 }, offA: -1 })
  expect(turned.sectors[0]).toMatchObject({ faster: 'a', tA: 37, tB: 20 })
  expect(turnedTo(turned, { a: one, b: other })).toEqual(stored)
})

// In order: broken JSON, nothing marked, a position that is no number, and an offset that
// JSON.stringify drops and that has no default. The last row shows that a sync point alone is
// enough.
test.each([
  ['{', false],
  [JSON.stringify({ ...stored, syncPoint: null, sectors: [] }), false],
  [JSON.stringify({ ...stored, syncPoint: { tA: 'soon', tB: 1 } }), false],
  [JSON.stringify({ ...stored, offA: undefined }), false],
  [JSON.stringify({ ...stored, sectors: [] }), true],
])('the file %s is taken: %s', (text, isTaken) => {
  expect(readComparison(text) !== undefined).toBe(isTaken)
})

test('figures and names', () => {
  // The extension goes first, then the name is cut to 15 characters, which ends inside "final".
  expect(riderNameOf('my_lap-2024-final-run.mp4')).toBe('MY LAP 2024 FIN')
  expect(deltaText(signedDelta({ delta: 1.25, faster: 'a' }))).toBe('-1.250s')
  expect(deltaText(0.004)).toBe('+0.004s')
  expect([positionText(83.4564), positionText(NaN), positionText(83.9, 0)]).toEqual([
    '01:23.456',
    '00:00.000',
    '01:23',
  ])
})

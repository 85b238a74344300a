import { expect, test } from 'vitest'
import { nextOwnNumber } from './sectorNumbers'

test.each([
  [3, [], 4], // after the three sectors of the track
  [1, [4], 2],
  [2, [2, 4], 3],
  [3, [2, 3, 4], 1], // 4 would overwrite an existing line
  [4, [1, 2, 3, 4], 5],
  [8, [1, 2, 3, 4, 5, 6, 7, 8], 9],
  [9, [], undefined],
])('with %i sectors on the map and %j taken, the next is %s', (shown, taken, next) =>
  expect(nextOwnNumber(shown, taken)).toBe(next),
)

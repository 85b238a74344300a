/*
 * Checks that decimals are cut off and that signs and letters are refused.
 */
import { expect, test } from 'vitest'
import { readTeeth } from './readTeeth'

test.each([
  ['17', 17],
  ['17.5', 17],
  ['', 0],
  ['-5', undefined],
  ['x', undefined],
])('reads "%s" as %s teeth', (text, teeth) => expect(readTeeth(text)).toBe(teeth))

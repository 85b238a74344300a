/*
 * Checks the suggested number and the messages for typed numbers, including gaps, a full list and
 * text that isn't an integer.
 */
import { expect, test } from 'vitest'
import { lowestFreeNumber, numberError } from './cornerNumbers'

/**
 * The full list 1 to 99. Its case expects the fallback 1, which holds only while mostCorners is at
 * most 99.
 */
const all = Array.from({ length: 99 }, (_, index) => index + 1)

test.each([
  [[], 1],
  [[1, 2, 4], 3],
  [all, 1],
])('beside %j the next corner is %i', (taken, number) =>
  expect(lowestFreeNumber(taken)).toBe(number),
)

test.each([
  ['', 'Must be 1-99'],
  ['0', 'Must be 1-99'],
  ['100', 'Must be 1-99'],
  ['2.5', 'Must be 1-99'],
  ['4', 'Corner 4 already exists'],
  ['3', undefined],
])('the number "%s" is answered with %s', (text, error) =>
  expect(numberError(text, [1, 2, 4])).toBe(error),
)

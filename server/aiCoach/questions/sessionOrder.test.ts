/*
 * Runs questions in English, Polish, German and Spanish through sessionOrderIn and compares the
 * numbers it returns. toEqual on arrays also checks their order, so a swapped pair fails.
 */
import { expect, test } from 'vitest'
import { lastOfDay, sessionOrderIn } from './sessionOrder'

// With no "than" between two sessions the higher number comes first, so "from the first run to the
// second" gives [2, 1]; "the first session quicker than the second" keeps the order of the text,
// [1, 2].
test.each([
  ['what did i do in the second session', [2]],
  ['from the first run to the second', [2, 1]],
  ['was the first session quicker than the second', [1, 2]],
  ['poprawilem sie od pierwszej do drugiej sesji', [2, 1]],
  ['letzter turn gegen den ersten turn', [lastOfDay, 1]],
  ['compara las dos tandas de hoy', [lastOfDay, 1]],
  ['wie schnell war session 3', [3]],
  // corners, gears, laps and the latest session have no place in a day
  ['how fast through the first turn', []],
  ['a second slower than before', []],
  ['the last session', []],
  ['primera vez en seco', []],
  ['why were the last laps slower than the first ones', []],
])('reads which sessions of a day "%s" names', (text, order) =>
  expect(sessionOrderIn(text)).toEqual(order),
)

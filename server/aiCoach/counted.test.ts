/*
 * Checks figure and noun form together; Polish 3, 12 and 33 show that the form doesn't simply grow
 * with the count.
 */
import { expect, test } from 'vitest'
import { counted, nouns } from './counted'

test.each([
  ['en', 0, 1, '1 lap'],
  ['en', 0, 0, '0 laps'],
  ['pl', 1, 1, '1 okrążenie'],
  ['pl', 1, 3, '3 okrążenia'],
  ['pl', 1, 12, '12 okrążeń'],
  ['pl', 1, 33, '33 okrążenia'],
  ['es', 3, 2, '2 vueltas'],
] as const)('in %s', (tag, language, count, text) =>
  expect(counted(count, nouns.lap[language], tag)).toBe(text),
)

/*
 * Checks counted with the noun for laps, above all in Polish, where 12 and 33 need different
 * plural forms.
 */
import { expect, test } from 'vitest'
import { counted, nouns } from './plurals'

test.each([
  ['en', 1, '1 lap'],
  ['en', 0, '0 laps'],
  ['pl', 1, '1 okrążenie'],
  ['pl', 3, '3 okrążenia'],
  ['pl', 12, '12 okrążeń'],
  ['pl', 33, '33 okrążenia'],
  ['es', 2, '2 vueltas'],
] as const)('in %s', (language, count, text) =>
  expect(counted(count, nouns.lap[language], language)).toBe(text),
)

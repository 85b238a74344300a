/*
 * Pins how typed race times become seconds, including clock notation and the difference between
 * empty and invalid text.
 */
import { expect, test } from 'vitest'
import { readSeconds } from './raceSeconds'

test.each([
  ['102.345', 102.345],
  [' 102,345 ', 102.345],
  ['1:42.300', 102.3],
  ['1:42,3', 102.3],
  ['1.42.3', 102.3],
  ['1,42', 102],
  ['42.5', 42.5],
  ['0', 0],
  ['', undefined],
  ['abc', NaN],
  ['1:72.300', NaN],
  ['-5', NaN],
])('a race time of "%s" is %s seconds', (text, seconds) => {
  // `toBe` compares with `Object.is`, so the NaN rows can match.
  expect(readSeconds(text)).toBe(seconds)
})

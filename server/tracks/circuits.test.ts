/*
 * Checks the bundled circuit list for duplicates and for values that cannot be right.
 */
import { expect, test } from 'vitest'
import { circuits } from './circuits'
import { countryCode } from './countries'

test('every circuit is known by name and place, and lies somewhere', () => {
  const rows = circuits.map(({ name, location }) => `${name}-${location}`)
  expect(new Set(rows).size).toBe(rows.length)
  expect(new Set(circuits.map(({ sourceId }) => sourceId)).size).toBe(rows.length)

  // The comparisons are negated so that NaN, the result of an unreadable cell, counts as odd too;
  // `!longitude` catches it as well.
  const isOdd = ({ country, length, latitude, longitude }: (typeof circuits)[number]) =>
    !countryCode(country) || !(length > 1000) || !(Math.abs(latitude) < 90) || !longitude
  expect(circuits.filter(isOdd)).toEqual([])
})

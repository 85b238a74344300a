/*
 * Checks filtering by facets and the options offered, on a small catalogue whose one-letter ids
 * make each result readable as a string.
 */
import { expect, test } from 'vitest'
import type { OfficialTire } from '@/contract/tires'
import { filterByTireFacets, noFacets, tireFacetOptions } from './tireFacets'

const tire = (
  id: string,
  manufacturer: string,
  more: Partial<OfficialTire> = {},
): OfficialTire => ({
  id,
  manufacturer,
  model: 'GP',
  type: 'Slick',
  orientation: 'Front',
  ...more,
})
/**
 * Compounds differ in capitals, and one is empty, to show that matching is exact.
 */
const catalogue = [
  tire('a', 'Torvik', { compound: 'soft' }),
  tire('b', 'Brennar', { compound: 'Soft', orientation: 'Rear' }),
  tire('c', 'Kaizan', { compound: 'Hard' }),
  tire('d', 'Torvik', { compound: '', type: 'slick' }),
]

// The last case is empty because just d has type "slick", and its empty compound fails the other
// facet.
test.each([
  [{}, 'abcd'],
  [{ manufacturers: ['Torvik', 'Brennar'] }, 'abd'],
  [{ manufacturers: ['Torvik', 'Brennar'], orientations: ['Front'] }, 'ad'],
  [{ compounds: ['Soft', 'Hard'] }, 'bc'],
  [{ types: ['slick'], compounds: ['soft'] }, ''],
])('chosen %o leaves %s', (chosen, ids) => {
  const left = filterByTireFacets(catalogue, { ...noFacets, ...chosen })
  expect(left.map(({ id }) => id).join('')).toBe(ids)
})

// Capitals have lower character codes, so "Soft" precedes "soft".
test('a facet offers each value once, capitals first', () => {
  expect(tireFacetOptions(catalogue)).toMatchObject({
    manufacturers: ['Brennar', 'Kaizan', 'Torvik'],
    compounds: ['Hard', 'Soft', 'soft'],
  })
})

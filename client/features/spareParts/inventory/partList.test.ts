/*
 * Checks the sorting and filtering of the inventory on one small shelf, comparing the names that
 * come out and their order.
 */
import { expect, test } from 'vitest'
import type { SparePart } from '@/contract/spareParts'
import { allParts, passes, sortParts } from './partList'

const part = (name: string, more: Partial<SparePart> = {}) =>
  ({ name, status: 'AVAILABLE', quantity: 1, location: null, ...more }) as SparePart // the members that are read

/**
 * The quantities 9, 10 and 100 would be in a different order if compared as text, where 9 comes
 * last.
 */
const shelf = [
  part('Chain', { status: 'RESERVED', quantity: 10, location: 'Trailer' }),
  part('Öl', { status: 'LOW_STOCK', quantity: 9 }),
  part('brake pads', { status: 'OUT_OF_STOCK', quantity: 0, partNumber: 'BP-7' }),
  part('Zip ties', { status: 'LOW_STOCK', quantity: 100 }),
]

// Names ignore case, since "brake pads" comes before "Chain". Parts without a location come first,
// in shelf order.
test.each([
  ['name', false, 'brake pads, Chain, Zip ties, Öl'],
  ['quantity', false, 'brake pads, Öl, Chain, Zip ties'],
  ['status', false, 'Öl, Zip ties, brake pads, Chain'],
  ['status', true, 'Chain, brake pads, Öl, Zip ties'], // equal ones keep their order
  ['location', false, 'Öl, brake pads, Zip ties, Chain'],
] as const)('by %s, descending %s', (column, isDescending, names) => {
  const sorted = sortParts(shelf, { column, isDescending })
  expect(sorted.map(({ name }) => name).join(', ')).toBe(names)
})

// The search words may match in different members: "BP" is in the part number, "pads" in the name.
test.each([
  [{ search: 'BP pads' }, ['brake pads']],
  [{ search: 'trail' }, ['Chain']],
  [{ status: 'LOW_STOCK' }, ['Öl', 'Zip ties']],
])('%o leaves %o', (filter, names) => {
  expect(shelf.filter(passes({ ...allParts, ...filter })).map(({ name }) => name)).toEqual(names)
})

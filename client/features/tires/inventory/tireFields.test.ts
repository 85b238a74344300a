/*
 * Checks the conversions between form texts and tire values in both directions, with toDraft
 * covered by a table of cases.
 */
import { expect, test } from 'vitest'
import { type TireFields, toDraft, toFields } from './tireFields'

/**
 * The status is "Used" because a new tire would have its usage set to 0, which would hide the
 * distance and laps under test.
 */
const fields = { ...toFields(), make: 'Torvik', model: 'Apex GP', status: 'Used' }

// Each case overrides a few texts and names only the draft members it is about, as toMatchObject
// ignores the rest. In miles, 10 becomes 10 × 1.60934 = 16.0934 km.
test.each<[string, Partial<TireFields>, 'km' | 'mi', object]>([
  ['miles', { distance: '10', laps: '3' }, 'mi', { distance: 16.0934, laps: 3 }],
  ['a decimal comma', { distance: '12,5' }, 'km', { distance: 12.5 }],
  ['a new tire', { status: 'New', distance: '10', laps: '3' }, 'km', { distance: 0, laps: 0 }],
  ['a price of nothing', { purchasePrice: '0' }, 'km', { purchasePrice: null }],
  ['a price with cents', { purchasePrice: '189.90' }, 'km', { purchasePrice: 189.9 }],
  ['emptied texts', { compound: '', type: '' }, 'km', { compound: null, type: null }],
])('reads %s', (_what, typed, unit, draft) => {
  expect(toDraft({ ...fields, ...typed }, unit, 'EUR')).toMatchObject(draft)
})

test('words of the catalogue that the form does not know are not stated', () => {
  expect(toFields({ type: 'slick', orientation: 'Rear' })).toMatchObject({
    type: '',
    orientation: 'Rear',
    status: 'New',
  })
})

/*
 * Checks the way from a stored motorcycle to form texts and back to a draft, above all that
 * rounding for display does not leak into what is saved.
 */
import { expect, test } from 'vitest'
import type { Motorcycle } from '@/contract/motorcycles'
import { changesOf } from '@/client/ui/forms/changesOf'
import { readWhole, toDraft, toFields } from './motorcycleFields'

/**
 * The empty `chain` and the missing oil interval are there to bring out the defaults of
 * `toFields`.
 */
const stored: Motorcycle = {
  id: '1',
  bikeMake: 'Yamaha',
  bikeModel: 'YZF-R6',
  odometer: 123.4,
  chain: '',
  isArchived: false,
  masterMotorcycleId: null,
  createdAt: '',
  updatedAt: '',
}

test.each([
  ['km', '123', '200', 200],
  ['mi', '76.7', '100', 160.934],
  ['mi', '76.7', '100,5', 161.73867],
  ['km', '123', '', null],
] as const)(
  'an odometer of 123.4 km reads in %s as %s; typing %s stores %s',
  (unit, shown, typed, km) => {
    // 123.4 km is about 76.68 miles, so the field shows 76.7; in kilometres it shows 123.
    const fields = toFields(stored, unit)
    expect(fields.odometer).toBe(shown)
    // saving an unchanged form must not turn the computed odometer into a typed one
    const sent = (changes: object) =>
      changesOf(toDraft(fields, unit), toDraft({ ...fields, ...changes }, unit))
    // Both sides go through `toDraft`, so the rounded odometer is equal on both and drops out of
    // the changes.
    expect(sent({ nickname: 'Blue' })).toEqual({ nickname: 'Blue' })
    // A comma may be the decimal sign: 100,5 miles are 100.5 × 1.60934 = 161.73867 km.
    expect(sent({ odometer: typed })).toEqual({ odometer: km })
  },
)

test('an empty part reads as stock, an emptied year is cleared', () => {
  const fields = toFields({ ...stored, productionYear: 2020 }, 'km')
  expect(fields).toMatchObject({
    chain: 'stock',
    productionYear: '2020',
    oil_change_interval: '5000',
  })
  // `toDraft` keeps an emptied part as an empty text; it does not put "stock" back.
  expect(toDraft({ ...fields, productionYear: '', chain: '' }, 'km')).toMatchObject({
    productionYear: null,
    chain: '',
  })
})

test.each([
  ['2.5', 2],
  ['', undefined],
  ['1,9', 1],
  ['x', Number.NaN],
])('reads %j as the whole number %s', (text, value) => expect(readWhole(text)).toBe(value))

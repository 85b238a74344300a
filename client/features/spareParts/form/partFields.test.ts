/*
 * Checks the conversion between a stored part and the text fields of the form, together with the
 * validation messages. Most cases start from one valid set of fields and change a few of them, so
 * a result can be traced to those changes. No component is rendered.
 */
import type { TFunction } from 'i18next'
import { expect, test, vi } from 'vitest'
import { changesOf } from '@/client/ui/forms/changesOf'
import type { SparePart } from '@/contract/spareParts'
import { type PartFields, sparePartFormSchema, toDraft, toFields } from './partFields'

/**
 * The stub ignores the key and returns the default text, so the expected messages below are those
 * defaults.
 */
const schema = sparePartFormSchema(
  ((_key: string, text: string) => text) as unknown as TFunction<'spare-parts'>,
) // returns the English text
const named = { ...toFields(undefined, 'EUR'), name: 'Brake pads' }

test('a part with only a name is one on the shelf, for no motorcycle, and available', () => {
  expect(toDraft(named)).toMatchObject({
    name: 'Brake pads',
    category: 'OTHER',
    quantity: 1,
    minQuantity: 1,
    status: 'AVAILABLE',
    universalPart: false,
    currency: 'EUR',
    maxQuantity: null,
    purchaseDate: null,
  })
})

// Undefined means that the input is accepted. An empty quantity counts as 0 and passes its minimum
// of 0, an empty minimum quantity also counts as 0 but fails its minimum of 1, and an empty
// maximum is allowed as missing.
test.each<[Partial<PartFields>, string | undefined]>([
  [{ name: ' ' }, 'Name is required'],
  [{ quantity: '1.5' }, 'Quantity must be an integer'],
  [{ quantity: 'two' }, 'Quantity must be an integer'],
  [{ quantity: '-1' }, 'Quantity must be non-negative'],
  [{ quantity: '' }, undefined],
  [{ minQuantity: '' }, 'Min quantity must be positive'],
  [{ maxQuantity: '0' }, 'Max quantity must be positive'],
  [{ maxQuantity: '' }, undefined],
  [{ unitCost: '12,50' }, undefined],
  [{ unitCost: 'free' }, 'Unit cost must be non-negative'],
  [{ status: '' }, 'Choose a status'],
])('%o: %s', (typed, message) => {
  expect(schema.safeParse({ ...named, ...typed }).error?.issues[0]?.message).toBe(message)
})

// The empty quantity is also below the minimum of 1, yet has to give OUT_OF_STOCK. The equal pair
// 4 and 4 shows that the minimum itself is enough stock.
test.each([
  ['', '1', 'AVAILABLE', 'OUT_OF_STOCK'],
  ['2', '4', 'AVAILABLE', 'LOW_STOCK'],
  ['4', '4', 'AVAILABLE', 'AVAILABLE'],
  ['0', '4', 'ORDERED', 'ORDERED'],
] as const)('%s of at least %s marked %s is %s', (quantity, minQuantity, status, stored) => {
  expect(toDraft({ ...named, quantity, minQuantity, status }).status).toBe(stored)
})

test.each(['America/Los_Angeles', 'Pacific/Auckland'])(
  'a stored part sends only what was changed, and its days stay days in %s',
  (zone) => {
    // The zones lie on both sides of UTC. Midnight UTC on 5 March is still 4 March in Los Angeles,
    // and local midnight in Auckland falls on the previous UTC day, so a conversion through local
    // time would shift the date.
    vi.stubEnv('TZ', zone)
    const part = {
      ...toDraft({ ...named, purchaseDate: '2025-03-05' }),
      id: '1',
      currency: 'USD',
    } as SparePart // the other members are not read
    const fields = toFields(part, 'EUR')
    expect(fields.purchaseDate).toBe('2025-03-05')
    const changes = (typed: Partial<PartFields>) =>
      changesOf(toDraft(fields), toDraft({ ...fields, ...typed }))
    expect(changes({})).toEqual({})
    // A cleared date has to be sent as null, because leaving it out would keep the old one.
    expect(changes({ purchaseDate: '', unitCost: '9,9' })).toEqual({
      purchaseDate: null,
      unitCost: 9.9,
    })
  },
)

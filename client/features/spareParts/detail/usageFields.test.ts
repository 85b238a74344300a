/*
 * Checks the path of a recorded use from default form values through validation to the draft for
 * the server. One set of default fields, built by toFields from a sample part, is shared by the
 * draft and schema tests; each case spreads its own changes over it and leaves the shared object
 * untouched. The date, odometer and unit are fixed, so the results don't depend on the day of the
 * run.
 */
import type { TFunction } from 'i18next'
import { expect, test } from 'vitest'
import type { SparePart, SparePartCategory } from '@/contract/spareParts'
import {
  readingOn,
  recordUsageFormSchema,
  toDraft,
  toFields,
  type UsageFields,
  usualCost,
} from './usageFields'

/**
 * The cast lets the sample leave out members. A test that reaches code reading another member
 * would get undefined without a type error.
 */
const part = {
  id: 'pads',
  name: 'Brake pads',
  category: 'BRAKES',
  motorcycleId: 'r6',
  unitCost: 45.5,
  quantity: 3,
} as SparePart // the other members are not read
/**
 * Without an offset the text is read as local time. The expected moment further down is built in
 * the same way, so the test holds in any time zone.
 */
const now = new Date('2026-06-14T15:20:00')
/**
 * The odometer has a fraction on purpose: the form shows 12040, and the tests can tell the rounded
 * reading from the exact one.
 */
const start = { part, now, mayEnterWork: true, odometer: 12_040.4, unit: 'km' as const }
const fields = toFields(start)

// ELECTRONICS has no row in the table of usual work, so it covers the fallback. OTHER has a row
// that names a type but leaves the record switched off.
test.each<[SparePartCategory, string, boolean]>([
  ['BRAKES', 'BRAKE_SERVICE', true],
  ['FLUIDS_CHEMICALS', 'OIL_CHANGE', true],
  ['BODYWORK_FAIRINGS', 'OTHER', true],
  ['ELECTRONICS', 'GENERAL_SERVICE', false],
  ['OTHER', 'OTHER', false],
])('a part of %s is used for %s, entered: %s', (category, maintenanceType, isEntered) => {
  const opened = toFields({ ...start, part: { ...part, category } })
  expect(opened).toMatchObject({ maintenanceType, createMaintenanceRecord: isEntered })
})

const context = {
  part,
  now,
  description: 'Used Brake pads',
  odometer: start.odometer,
  unit: start.unit,
}

test('what nobody typed is not sent, and the job gets the day, not the cost of the part', () => {
  const draft = toDraft({ ...fields, usedAt: '2026-06-01' }, context)
  const moment = new Date('2026-06-01T15:20:00').toISOString()
  // The round trip through JSON drops members that are undefined, which leaves what would really
  // be sent.
  expect(JSON.parse(JSON.stringify(draft))).toEqual({
    sparePartId: 'pads',
    quantity: 1,
    usedAt: moment,
    cost: 45.5,
    useOwnInventory: false,
    createMaintenanceRecord: true,
    maintenanceData: {
      motorcycleId: 'r6',
      type: 'BRAKE_SERVICE',
      date: moment,
      description: 'Used Brake pads',
    },
  })
  // 12000 differs from the prefilled 12040, so it counts as typed and is sent.
  const corrected = toDraft({ ...fields, odometer: '12000' }, context)
  expect(corrected.maintenanceData?.odometer).toBe(12_000)

  // 12040.4 km are about 7481.6 miles, shown as 7482. Converted back, that would be about 12041.1
  // km, more than the motorcycle has run, so the untouched value must stay out of the draft. A
  // typed 7400 is sent as about 11909.1 km.
  const american = { ...context, unit: 'mi' as const }
  const inMiles = toFields({ ...start, unit: 'mi' })
  expect(inMiles.odometer).toBe('7482')
  expect(toDraft(inMiles, american).maintenanceData?.odometer).toBeUndefined()
  const typed = toDraft({ ...inMiles, odometer: '7400' }, american)
  expect(typed.maintenanceData?.odometer).toBeCloseTo(11_909.1, 1)
})

// The shared fields still hold the prefilled cost of 45.5, so this also shows that the cost is
// dropped when the mechanic's own inventory is used.
test("a mechanic's own part has his price, not what it cost him", () => {
  const own = {
    useOwnInventory: true,
    mechanicPartId: 'mine',
    billablePrice: '60',
    serviceCost: '',
  }
  expect(toDraft({ ...fields, ...own }, context)).toMatchObject({
    sparePartId: 'mine',
    billablePrice: 60,
    cost: undefined,
  })
})

// An empty quantity is priced as one piece, and a unit cost of 0 counts as no price and leaves the
// field empty.
test.each([
  ['', 45.5, '45.5'],
  ['3', 45.5, '136.5'],
  ['3', 0, ''],
])('%s at %f cost %s', (quantity, unitCost, cost) => {
  expect(usualCost({ unitCost }, quantity)).toBe(cost)
})

// In order: an empty field is filled, a reading above the odometer is replaced by the rounded one,
// a possible reading stays, and an odometer of 0 counts as unknown and changes nothing.
test.each([
  ['', 9000, '9000'],
  ['12040', 9000.2, '9000'],
  ['8000', 9000, '8000'],
  ['8000', 0, '8000'],
])('a reading of "%s" on a motorcycle at %f becomes %s', (typed, odometer, shown) => {
  expect(readingOn(typed, odometer, 'km')).toBe(shown)
})

const schema = recordUsageFormSchema(
  ((_key: string, text: string) => text) as unknown as TFunction<'spare-parts'>, // returns the English text
  {
    availableOf: ({ useOwnInventory }) => (useOwnInventory ? 9 : 3),
    odometerOf: () => 12_040.4,
    unit: 'km',
  },
)

// Each case is compared with the first issue only, so the order of the checks in the schema
// matters here. Undefined means that the fields are accepted.
test.each<[Partial<UsageFields>, string | undefined]>([
  [{}, undefined],
  [{ quantity: '' }, 'Quantity must be positive'],
  [
    { quantity: '4' },
    'Insufficient quantity available. Available: {{available}}, Requested: {{requested}}',
  ],
  [{ quantity: '4', useOwnInventory: true, mechanicPartId: 'mine', billablePrice: '1' }, undefined],
  [{ useOwnInventory: true, billablePrice: '1' }, 'Select a part'],
  [{ useOwnInventory: true, mechanicPartId: 'mine' }, 'Enter a price'],
  [{ motorcycleId: '' }, 'Motorcycle is required when creating maintenance record'],
  [{ motorcycleId: '', createMaintenanceRecord: false }, undefined],
  [{ odometer: '12041' }, 'Max: {{max}} {{unit}} (current motorcycle odometer)'],
])('%o: %s', (typed, message) => {
  expect(schema.safeParse({ ...fields, ...typed }).error?.issues[0]?.message).toBe(message)
})

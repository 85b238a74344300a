import { expect, test } from 'vitest'
import type { SparePartUsage } from '@/contract/maintenance'
import type { SparePart } from '@/contract/spareParts'
import {
  canBeUsedOn,
  costOf,
  newEntry,
  toEntry,
  toStored,
  toWanted,
  usageSteps,
} from './partEntries'

const part = {
  id: 'pads',
  name: 'Brake pads',
  quantity: 4,
  unitCost: 12.5,
  partNumber: null,
  motorcycleId: null,
  universalPart: false,
  motorcycle: null,
} as SparePart // the rest is of no concern here

const onBike = (motorcycleId: string, masterMotorcycleId: string | null = null) =>
  ({ motorcycleId, motorcycle: { id: motorcycleId, masterMotorcycleId } }) as Partial<SparePart>

test.each<[string, Partial<SparePart>, boolean]>([
  ['for no motorcycle', {}, true],
  ['for this one', onBike('r6'), true],
  ['for the same machine under another record', onBike('old', 'machine'), true],
  ['for another motorcycle', onBike('cbr', 'other'), false],
  ['for another motorcycle without a machine', onBike('cbr'), false],
  ['that fits any', { ...onBike('cbr'), universalPart: true }, true],
  ['that is used up', { quantity: 0 }, false],
])('a part %s', (_case, more, isOffered) => {
  expect(canBeUsedOn({ id: 'r6', masterMotorcycleId: 'machine' })({ ...part, ...more })).toBe(
    isOffered,
  )
})

const usage = (id: string, more: Partial<SparePartUsage> = {}) =>
  ({
    id,
    sparePartId: `part ${id}`,
    quantity: 2,
    cost: 20,
    billablePrice: null,
    useOwnInventory: false,
    sparePart: { id: `part ${id}`, name: id, partNumber: null, quantity: 3, unitCost: 12 },
    ...more,
  }) as SparePartUsage // the rest is of no concern here

test('only what was changed is written, and what comes back comes first', () => {
  const opened = [
    usage('kept'),
    usage('more'),
    usage('fewer'),
    usage('gone'),
    usage('billed', { useOwnInventory: true }),
  ]
  const stored = toStored(opened)
  const [kept, more, fewer, , billed] = opened.map(toEntry)
  const wanted = [
    newEntry(part, false),
    kept!,
    { ...more!, quantity: '5' },
    { ...fewer!, quantity: '' },
    { ...billed!, price: '15,5' },
  ]
  expect(usageSteps(stored, opened.map(toEntry).map(toWanted))).toEqual([])
  expect(usageSteps(stored, wanted.map(toWanted))).toMatchObject([
    { remove: 'gone' },
    { change: 'fewer', part: { quantity: 1, cost: 12 } },
    { add: { sparePartId: 'pads', quantity: 1, cost: 12.5 } },
    { change: 'more', part: { quantity: 5, cost: 60 } },
    { change: 'billed', part: { quantity: 2, cost: 31, billablePrice: 15.5 } },
  ])
  const unpriced = [{ ...billed!, price: '' }].map(toWanted)
  expect(usageSteps(toStored([opened[4]!]), unpriced)).toMatchObject([
    { change: 'billed', part: { quantity: 2, cost: 24, billablePrice: undefined } },
  ])
})

test("the mechanic's price counts for his own parts, else what the part cost", () => {
  expect(costOf({ ...newEntry(part, false), quantity: '2' })).toBe(25)
  expect(costOf({ ...newEntry(part, true), quantity: '2', price: '20' })).toBe(40)
  expect(costOf({ ...newEntry(part, true), quantity: '2' })).toBe(25)
})

/*
 * Checks which parts are offered for a motorcycle, what the edits in a form reduce to when sent,
 * and how the cost of a part is worked out. The cases share a stock part and a recorded use, and
 * override just the fields that matter to them.
 */
import { expect, test } from 'vitest'
import { changesOf } from '@/client/ui/forms/changesOf'
import type { SparePartUsage } from '@/contract/maintenance'
import type { SparePart } from '@/contract/spareParts'
import { canBeUsedOn, costOf, newEntry, type PartEntry, toEntry, toJobParts } from './partEntries'

const part = {
  id: 'pads',
  name: 'Brake pads',
  quantity: 4,
  unitCost: 12.5,
  partNumber: null,
  motorcycleId: null,
  universalPart: false,
  motorcycle: null,
} as SparePart // the other members are not read

/**
 * Sets the motorcycle's id in both places, since `canBeUsedOn` compares the part's own
 * `motorcycleId` but takes the machine from the nested motorcycle.
 */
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

/**
 * The recorded cost is 20 / 2 = 10 a unit while the part now costs 12, so the expected sums show
 * which of the two was used.
 */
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
  }) as SparePartUsage // the other members are not read

test('only what was changed goes out', () => {
  const opened = [
    usage('kept'),
    usage('more'),
    usage('fewer'),
    usage('gone'),
    usage('billed', { useOwnInventory: true }),
  ].map(toEntry)
  // The gap skips 'gone', which is missing from the edited list and therefore comes out as null.
  const [kept, more, fewer, , billed] = opened
  const added = newEntry(part, false)
  const changes = (entries: PartEntry[]) => changesOf(toJobParts(opened), toJobParts(entries))
  expect(changes(opened)).toEqual({})
  // 'more' costs 5 × 12 = 60. The emptied quantity counts as 1, so 'fewer' costs 12. 'billed'
  // costs 2 × 15.5 = 31, and its unchanged quantity isn't sent.
  const typed = [{ ...more!, quantity: '5' }, { ...fewer!, quantity: '' }, { ...billed!, price: '15,5' }] // prettier-ignore
  expect(changes([kept!, ...typed, added])).toEqual({
    more: { quantity: 5, cost: 60 },
    fewer: { quantity: 1, cost: 12 },
    gone: null,
    billed: { cost: 31, billablePrice: 15.5 },
    [added.id]: { sparePartId: 'pads', quantity: 1, cost: 12.5 },
  })
})

test("the mechanic's price counts for his own parts, else what the part cost", () => {
  expect(costOf({ ...newEntry(part, false), quantity: '2' })).toBe(25)
  expect(costOf({ ...newEntry(part, true), quantity: '2', price: '20' })).toBe(40)
  // An empty price falls back to the unit cost: 2 × 12.5 = 25.
  expect(costOf({ ...newEntry(part, true), quantity: '2' })).toBe(25)
})

import { decimalText, readDecimal } from '@/client/ui/formats/decimalNumber'
import type { SparePartUsage } from '@/contract/maintenance'
import type { NewSparePartUsage, SparePart } from '@/contract/spareParts'

/** A part in the form of a job. */
export type PartEntry = {
  /** The use that is stored already. */
  usageId?: string
  part: Pick<SparePart, 'name' | 'partNumber' | 'unitCost'> & {
    id: string | null
    /** Null when the shelf is none of the reader's business. */
    quantity: number | null
  }
  /** Units that the job has already. */
  held: number
  quantity: string
  /** From the mechanic's own shelf, which he charges for. */
  isOwn: boolean
  /** Of one unit. */
  price: string
}

/** A part as it is to be stored. */
export type WantedPart = Pick<
  NewSparePartUsage,
  'quantity' | 'useOwnInventory' | 'billablePrice' | 'cost'
> & { usageId?: string; sparePartId: string | null }

type Machine = { id: string; masterMotorcycleId: string | null }

/** On the shelf, and meant for this motorcycle, for another record of the same machine, or for any. */
export function canBeUsedOn({ id, masterMotorcycleId }: Machine) {
  return ({ quantity, motorcycleId, universalPart, motorcycle }: SparePart) =>
    quantity > 0 &&
    (!motorcycleId ||
      universalPart ||
      motorcycleId === id ||
      (!!masterMotorcycleId && motorcycle?.masterMotorcycleId === masterMotorcycleId))
}

/** An emptied field still means one: the part is in the list. */
export const unitsIn = (text: string) => Math.max(1, Math.floor(readDecimal(text) || 1))

/** More than that is not there. */
export const mostOf = ({ part, held }: PartEntry) =>
  part.quantity === null ? Infinity : part.quantity + held

export const costOf = ({ part, quantity, price, isOwn }: PartEntry) =>
  unitsIn(quantity) * ((isOwn && readDecimal(price)) || part.unitCost || 0)

const priceIn = ({ billablePrice, cost, quantity }: SparePartUsage) =>
  billablePrice ?? (cost === null ? null : cost / quantity)

export const newEntry = (part: SparePart, isOwn: boolean): PartEntry => ({
  part,
  held: 0,
  quantity: '1',
  isOwn,
  price: '',
})

export const toEntry = (usage: SparePartUsage): PartEntry => ({
  usageId: usage.id,
  part: usage.sparePart,
  held: usage.quantity,
  quantity: String(usage.quantity),
  isOwn: usage.useOwnInventory,
  price: usage.useOwnInventory ? decimalText(priceIn(usage)) : '',
})

export const toWanted = (entry: PartEntry): WantedPart => ({
  usageId: entry.usageId,
  sparePartId: entry.part.id,
  quantity: unitsIn(entry.quantity),
  useOwnInventory: entry.isOwn || undefined,
  billablePrice: (entry.isOwn && readDecimal(entry.price)) || undefined,
  cost: costOf(entry) || undefined,
})

/** A use that is stored: the form opened with it, or has written it since. */
export type StoredPart = { id: string; part: WantedPart }

export type UsageStep = { key: string } & (
  | { remove: string }
  | { change: string; part: WantedPart }
  | { add: WantedPart & { sparePartId: string } }
)

/** By what the form tells its parts apart. */
export const keyOfPart = ({ usageId, sparePartId }: WantedPart) => usageId ?? sparePartId ?? ''

export const toStored = (usages: SparePartUsage[]) =>
  new Map(usages.map((usage) => [usage.id, { id: usage.id, part: toWanted(toEntry(usage)) }]))

/**
 * What was done to the parts in the form. What nobody touched in it stays as it is by now, and so does
 * what others added; what goes back on the shelf comes first, for somebody may need it.
 */
export function usageSteps(
  stored: ReadonlyMap<string, StoredPart>,
  wanted: WantedPart[],
): UsageStep[] {
  const left = new Set(wanted.map(keyOfPart))
  const removed = [...stored].flatMap(([key, { id }]) =>
    left.has(key) ? [] : [{ key, remove: id }],
  )
  const changed = wanted.flatMap((part): { step: UsageStep; units: number }[] => {
    const key = keyOfPart(part)
    const before = stored.get(key)
    const { sparePartId, quantity } = part
    if (!before)
      return sparePartId ? [{ step: { key, add: { ...part, sparePartId } }, units: quantity }] : []
    const isSame =
      before.part.quantity === quantity && before.part.billablePrice === part.billablePrice
    if (isSame) return []
    return [{ step: { key, change: before.id, part }, units: quantity - before.part.quantity }]
  })
  return [
    ...removed,
    ...changed
      .toSorted((a, b) => Math.min(a.units, 0) - Math.min(b.units, 0))
      .map(({ step }) => step),
  ]
}

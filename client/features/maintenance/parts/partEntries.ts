import { decimalText, readDecimal } from '@/client/ui/decimalNumber'
import type { SparePartUsage } from '@/contract/maintenance'
import type { NewSparePartUsage, SparePart, SparePartUsageApi } from '@/contract/spareParts'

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

export type UsageStep =
  | { remove: string }
  | { change: string; data: SparePartUsageApi['PUT /spare-parts/usage/:id']['body'] }
  | { add: NewSparePartUsage }

type Job = { maintenanceRecordId: string; usedAt: string }

/**
 * What turns the stored uses of a job into the wanted ones. What nobody changed stays as it is, with its
 * reason and its price; what goes back on the shelf comes first, for somebody may need it.
 */
export function usageSteps(stored: SparePartUsage[], wanted: WantedPart[], job: Job): UsageStep[] {
  const left = new Set(stored)
  const take = (isIt: (usage: SparePartUsage) => boolean) => {
    const usage = [...left].find(isIt)
    if (usage) left.delete(usage)
    return usage
  }
  const known = wanted.map((part) => take(({ id }) => id === part.usageId))
  const changes = wanted.flatMap((part, index): (UsageStep & { units: number })[] => {
    // one without an id may have been stored all the same, when the answer was lost
    const usage = known[index] ?? take(({ sparePartId }) => sparePartId === part.sparePartId)
    const { quantity, useOwnInventory, billablePrice, cost, sparePartId } = part
    if (!usage)
      return sparePartId
        ? [
            {
              add: { quantity, useOwnInventory, billablePrice, cost, sparePartId, ...job },
              units: quantity,
            },
          ]
        : []
    const isSamePrice =
      !usage.useOwnInventory || decimalText(priceIn(usage)) === decimalText(billablePrice)
    if (usage.quantity === quantity && isSamePrice) return []
    return [
      {
        change: usage.id,
        data: { quantity, cost, billablePrice: billablePrice ?? null }, // an emptied price is none
        units: quantity - usage.quantity,
      },
    ]
  })
  return [
    ...[...left].map(({ id }) => ({ remove: id })),
    ...changes
      .toSorted((a, b) => Math.min(a.units, 0) - Math.min(b.units, 0))
      .map(({ units: _units, ...step }) => step),
  ]
}

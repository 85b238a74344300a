import { newId } from '@/client/api/newId'
import { decimalText, readDecimal } from '@/client/ui/formats/decimalNumber'
import type { JobPart, SparePartUsage } from '@/contract/maintenance'
import type { SparePart } from '@/contract/spareParts'

/** A spare part in the form of a maintenance record. */
export type PartEntry = {
  /** Id of the recorded use; generated here for a new one. */
  id: string
  part: Pick<SparePart, 'name' | 'partNumber' | 'unitCost'> & {
    id: string | null
    /** Null if the user may not see the stock. */
    quantity: number | null
  }
  /** Units already recorded, which are no longer in stock. */
  held: number
  quantity: string
  /** From the mechanic's own inventory, with a price for the rider. */
  isOwn: boolean
  /** For one unit. */
  price: string
}

type Machine = { id: string; masterMotorcycleId: string | null }

/**
 * Whether a part is in stock and fits: this motorcycle, another record of the same physical
 * motorcycle, or any.
 */
export function canBeUsedOn({ id, masterMotorcycleId }: Machine) {
  return ({ quantity, motorcycleId, universalPart, motorcycle }: SparePart) =>
    quantity > 0 &&
    (!motorcycleId ||
      universalPart ||
      motorcycleId === id ||
      (!!masterMotorcycleId && motorcycle?.masterMotorcycleId === masterMotorcycleId))
}

/** An empty field counts as 1, since the part is in the list. */
export const unitsIn = (text: string) => Math.max(1, Math.floor(readDecimal(text) || 1))

/** The highest possible quantity: stock plus units already recorded. */
export const mostOf = ({ part, held }: PartEntry) =>
  part.quantity === null ? Infinity : part.quantity + held

export const costOf = ({ part, quantity, price, isOwn }: PartEntry) =>
  unitsIn(quantity) * ((isOwn && readDecimal(price)) || part.unitCost || 0)

const priceIn = ({ billablePrice, cost, quantity }: SparePartUsage) =>
  billablePrice ?? (cost === null ? null : cost / quantity)

export const newEntry = (part: SparePart, isOwn: boolean): PartEntry => ({
  id: newId(),
  part,
  held: 0,
  quantity: '1',
  isOwn,
  price: '',
})

export const toEntry = (usage: SparePartUsage): PartEntry => ({
  id: usage.id,
  part: usage.sparePart,
  held: usage.quantity,
  quantity: String(usage.quantity),
  isOwn: usage.useOwnInventory,
  price: usage.useOwnInventory ? decimalText(priceIn(usage)) : '',
})

/** By id, so that only changed parts are sent. */
export const toJobParts = (entries: PartEntry[]): Record<string, JobPart> =>
  Object.fromEntries(
    entries.map((entry) => {
      const part = {
        sparePartId: entry.part.id,
        quantity: unitsIn(entry.quantity),
        useOwnInventory: entry.isOwn || undefined,
        billablePrice: (entry.isOwn && readDecimal(entry.price)) || undefined,
        cost: costOf(entry) || undefined,
      }
      return [entry.id, part]
    }),
  )

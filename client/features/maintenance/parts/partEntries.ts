import { newId } from '@/client/api/newId'
import { decimalText, readDecimal } from '@/client/ui/formats/decimalNumber'
import type { JobPart, SparePartUsage } from '@/contract/maintenance'
import type { SparePart } from '@/contract/spareParts'

/** A part in the form of a job. */
export type PartEntry = {
  /** Of the use, which need not be stored yet. */
  id: string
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

/** By their ids, so that a save tells which of them were changed. */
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

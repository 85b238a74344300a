import type { SparePart } from '@/contract/spareParts'

export const statusColours = {
  AVAILABLE: 'success',
  LOW_STOCK: 'warning',
  OUT_OF_STOCK: 'error',
  ORDERED: 'info',
  RESERVED: 'info',
  INSTALLED: 'default',
} as const

/** Of the number of units, whatever the status says: none are red, few are amber. */
export const quantityColour = ({ quantity, minQuantity }: SparePart) =>
  quantity === 0 ? 'error' : quantity <= minQuantity ? 'warning' : undefined

import type { SparePart } from '@/contract/spareParts'

export const statusColours = {
  AVAILABLE: 'success',
  LOW_STOCK: 'warning',
  OUT_OF_STOCK: 'error',
  ORDERED: 'info',
  RESERVED: 'info',
  INSTALLED: 'default',
} as const

/** Colour of the quantity, regardless of the status: red for 0, amber for a low stock. */
export const quantityColour = ({ quantity, minQuantity }: SparePart) =>
  quantity === 0 ? 'error' : quantity <= minQuantity ? 'warning' : undefined

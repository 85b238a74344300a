import type { SparePartStatus } from '@/contract/spareParts'

/** What a part on the shelf can be; others are set elsewhere. */
export const stockStatuses = [
  'AVAILABLE',
  'LOW_STOCK',
  'OUT_OF_STOCK',
  'ORDERED',
] as const satisfies SparePartStatus[]

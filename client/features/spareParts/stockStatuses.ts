import type { SparePartStatus } from '@/contract/spareParts'

/** Statuses that can be selected in the form; the others are set by the server. */
export const stockStatuses = [
  'AVAILABLE',
  'LOW_STOCK',
  'OUT_OF_STOCK',
  'ORDERED',
] as const satisfies SparePartStatus[]

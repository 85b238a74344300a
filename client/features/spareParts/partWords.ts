import type { SparePartCategory, SparePartStatus } from '@/contract/spareParts'

/** In the order in which every choice lists them. */
export const partCategories = [
  'CONTROLS_ERGONOMICS',
  'CRASH_PROTECTION',
  'BRAKES',
  'CHAIN_SPROCKETS',
  'BODYWORK_FAIRINGS',
  'SUSPENSION_PARTS',
  'ENGINE_PARTS',
  'EXHAUST_INTAKE',
  'ELECTRONICS',
  'FLUIDS_CHEMICALS',
  'WHEELS_ACCESSORIES',
  'FASTENERS_HARDWARE',
  'TOOLS_EQUIPMENT',
  'OTHER',
] as const satisfies SparePartCategory[]

/** What a part on the shelf can be; others are set elsewhere. */
export const stockStatuses = [
  'AVAILABLE',
  'LOW_STOCK',
  'OUT_OF_STOCK',
  'ORDERED',
] as const satisfies SparePartStatus[]

/** All that the server tells of one. */
export const partStatuses = [
  ...stockStatuses,
  'INSTALLED',
  'RESERVED',
] as const satisfies SparePartStatus[]

import type { Envelope, Outcome } from './api'
import type { MaintenanceDraft, SparePartUsage } from './maintenance'

/** In the order of all menus. */
export const sparePartCategories = [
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
] as const
export type SparePartCategory = (typeof sparePartCategories)[number]

export const sparePartStatuses = [
  'AVAILABLE',
  'LOW_STOCK',
  'OUT_OF_STOCK',
  'ORDERED',
  'INSTALLED',
  'RESERVED',
] as const
export type SparePartStatus = (typeof sparePartStatuses)[number]

export type SparePartDraft = {
  name: string
  category: SparePartCategory
  /** The stock, in units. */
  quantity: number
  /** The stock counts as low at this quantity. */
  minQuantity: number
  maxQuantity: number | null
  /** Null if it fits every motorcycle. */
  motorcycleId: string | null
  universalPart: boolean
  partNumber: string | null
  manufacturer: string | null
  subcategory: string | null
  location: string | null
  status: SparePartStatus
  /** Of one unit. */
  unitCost: number | null
  /** Three letters. */
  currency: string
  supplier: string | null
  supplierPartNumber: string | null
  /** A day, like "2026-06-14". */
  purchaseDate: string | null
  warrantyExpiry: string | null
  notes: string | null
}

/** Defaults: a quantity of one, and the status "available". */
export type NewSparePart = Pick<SparePartDraft, 'name' | 'category'> & Partial<SparePartDraft>

export type SparePart = SparePartDraft & {
  id: string
  /** A rider, or a mechanic with his own stock. */
  ownerId: string
  motorcycle: {
    id: string
    year: number | null
    manufacturer: string
    model: string
    nickname: string | null
    masterMotorcycleId: string | null
  } | null
  isArchived: boolean
  createdAt: string
  updatedAt: string
}

/** All members are texts, since they come from the query string. */
export type SparePartFilter = {
  category?: string
  status?: string
  motorcycleId?: string
  universalPart?: 'true' | 'false'
  search?: string
  includeArchived?: 'true'
}

/** Each part is in one list at most. */
export type SparePartStats = {
  lowStockParts: SparePart[]
  outOfStockParts: SparePart[]
}

/** A new use of a part. */
export type NewSparePartUsage = Pick<SparePartUsage, 'quantity' | 'usedAt'> & {
  /** With `useOwnInventory` a part from the mechanic's own stock. */
  sparePartId: string
  useOwnInventory?: boolean
  reason?: string | null
  notes?: string | null
  performedBy?: string | null
  cost?: number | null
  billablePrice?: number | null
  serviceCost?: number | null
  maintenanceRecordId?: string | null
  /** Also creates a maintenance record. Its cost is the labour only. */
  createMaintenanceRecord?: boolean
  maintenanceData?: Pick<
    MaintenanceDraft,
    'motorcycleId' | 'type' | 'date' | 'description' | 'odometer' | 'serviceProvider'
  >
}

export type SparePartsApi = {
  'GET /spare-parts': { query: SparePartFilter; reply: Envelope<SparePart[]> }
  'GET /spare-parts/stats': { reply: Envelope<SparePartStats> }
  'GET /spare-parts/:id': { reply: Envelope<SparePart> }
  'POST /spare-parts': {
    body: NewSparePart
    reply: Envelope<SparePart>
  }
  'PUT /spare-parts/:id': { body: Partial<SparePartDraft>; reply: Envelope<SparePart> }
  /** Archives the part (soft delete), since its uses still count. */
  'DELETE /spare-parts/:id': { reply: Outcome }
  /** The latest first. */
  'GET /spare-parts/:id/usage': { reply: Envelope<SparePartUsage[]> }
}

export type SparePartUsageApi = {
  'POST /spare-parts/usage': { body: NewSparePartUsage; reply: Envelope<SparePartUsage> }
  'PUT /spare-parts/usage/:id': {
    body: Partial<Pick<NewSparePartUsage, 'quantity' | 'cost' | 'billablePrice'>>
    reply: Envelope<SparePartUsage>
  }
  /** Returns the units to the stock. */
  'DELETE /spare-parts/usage/:id': { reply: Outcome }
}

export type RestockUrgency = 'CRITICAL' | 'SUFFICIENT' | 'SURPLUS'

/** A prediction of how long the stock of a part lasts. */
export type RestockPrediction = {
  sparePartId: string
  partName: string
  category: SparePartCategory
  urgency: RestockUrgency
  currentStock: number
  usageMetrics: {
    /** `rate`: units used per day of riding. `neededForPlanned`: units for the events of the next 30 days. */
    trackDays: { rate: number; neededForPlanned: number }
    sessions: { rate: number }
  }
}

/** The same, with all future events of the rider. */
export type RiderRestockPrediction = RestockPrediction & {
  neededForAllEvents: number
  upcomingEvents: { count: number; allEvents: { name: string }[] }
}

export type MechanicRestockPredictions = {
  byRider: { riderId: string; riderName: string; predictions: RiderRestockPrediction[] }[]
  byUrgency: Record<'critical' | 'sufficient' | 'surplus', RiderRestockPrediction[]>
}

/** The amount to buy for all riders together, in whole units. */
export type ShoppingListItem = {
  partName: string
  category: SparePartCategory
  urgency: RestockUrgency
  totalNeeded: number
  riders: { riderName: string; quantity: number }[]
}

export type RestockApi = {
  'GET /analytics/spare-parts-reorder-predictions': { reply: Envelope<RestockPrediction[]> }
}

/** For all riders who share their spare parts with the mechanic. */
export type MechanicRestockApi = {
  'GET /analytics/spare-parts-reorder-predictions/mechanic': {
    reply: Envelope<MechanicRestockPredictions>
  }
  'GET /analytics/spare-parts-shopping-list/mechanic': { reply: Envelope<ShoppingListItem[]> }
  'GET /spare-parts/predictions/summary': { reply: Outcome & { criticalCount: number } }
}

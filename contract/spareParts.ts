import type { Envelope, Outcome } from './api'
import type { MaintenanceDraft, SparePartUsage } from './maintenance'

/** In the order in which every choice lists them. */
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
  /** Units on the shelf. */
  quantity: number
  /** So few are few. */
  minQuantity: number
  maxQuantity: number | null
  /** The motorcycle it is meant for; null fits any. */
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
  /** Days. */
  purchaseDate: string | null
  warrantyExpiry: string | null
  notes: string | null
}

/** What is left out is as usual: one on the shelf, and available. */
export type NewSparePart = Pick<SparePartDraft, 'name' | 'category'> & Partial<SparePartDraft>

export type SparePart = SparePartDraft & {
  id: string
  /** Whose shelf it lies on: a rider's, or a mechanic's own. */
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

/** Texts, as a query has them. */
export type SparePartFilter = {
  category?: string
  status?: string
  motorcycleId?: string
  universalPart?: 'true' | 'false'
  search?: string
  includeArchived?: 'true'
}

/** A part is in one of the lists at most. */
export type SparePartStats = {
  lowStockParts: SparePart[]
  outOfStockParts: SparePart[]
}

/** A use to record. What is left out is unknown. */
export type NewSparePartUsage = Pick<SparePartUsage, 'quantity' | 'usedAt'> & {
  /** With `useOwnInventory`, a part of the mechanic who asks. */
  sparePartId: string
  useOwnInventory?: boolean
  reason?: string | null
  notes?: string | null
  performedBy?: string | null
  cost?: number | null
  billablePrice?: number | null
  serviceCost?: number | null
  maintenanceRecordId?: string | null
  /** Enters the job together with the use; the work is all that it costs by itself. */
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
  /** Archives: what was used of it still counts. */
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
  /** Puts the units back. */
  'DELETE /spare-parts/usage/:id': { reply: Outcome }
}

export type RestockUrgency = 'CRITICAL' | 'SUFFICIENT' | 'SURPLUS'

/** How far the stock of a part will take its rider. */
export type RestockPrediction = {
  sparePartId: string
  partName: string
  category: SparePartCategory
  urgency: RestockUrgency
  currentStock: number
  usageMetrics: {
    /** Units a day of riding, and for the events of the next 30 days. */
    trackDays: { rate: number; neededForPlanned: number }
    sessions: { rate: number }
  }
}

/** The same with all events that the rider has ahead. */
export type RiderRestockPrediction = RestockPrediction & {
  neededForAllEvents: number
  upcomingEvents: { count: number; allEvents: { name: string }[] }
}

export type MechanicRestockPredictions = {
  byRider: { riderId: string; riderName: string; predictions: RiderRestockPrediction[] }[]
  byUrgency: Record<'critical' | 'sufficient' | 'surplus', RiderRestockPrediction[]>
}

/** What to buy for the riders together, in whole units. */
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

/** Over all riders who share their shelf with the signed-in mechanic. */
export type MechanicRestockApi = {
  'GET /analytics/spare-parts-reorder-predictions/mechanic': {
    reply: Envelope<MechanicRestockPredictions>
  }
  'GET /analytics/spare-parts-shopping-list/mechanic': { reply: Envelope<ShoppingListItem[]> }
  'GET /spare-parts/predictions/summary': { reply: Outcome & { criticalCount: number } }
}

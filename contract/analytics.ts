import type { Envelope } from './api'
import type { MaintenanceType } from './maintenance'
import type { SparePartCategory } from './spareParts'

/** The rider's totals at one track. */
export type TrackStatsRow = {
  trackId: string
  trackName: string
  sessionCount: number
  raceCount: number
  totalLaps: number
  /** Milliseconds; null without a timed lap. */
  personalBest: number | null
}

/** The best lap of one session, in milliseconds. */
export type LapProgressionPoint = { date: string; bestLapTime: number }

/** A month in which the rider rode; `month` from 1 to 12. */
export type SessionFrequencyPoint = { year: number; month: number; count: number }

export type CorrelationFactor =
  | 'isWet'
  | 'setupId'
  | 'frontTireId'
  | 'rearTireId'
  | 'airTemperature'
  | 'tirePressure'

/** Best laps of the sessions that have something in common; what that is stands in one of the last four. */
export type CorrelationRow = {
  /** Milliseconds. */
  avgBestLap: number
  minBestLap: number
  sessionCount: number
  condition?: 'Dry' | 'Wet'
  setupName?: string
  tireName?: string
  /** °C or bar, as a text and as its two ends. */
  range?: string
  bounds?: [from: number, to: number]
}

export type CorrelationResult =
  | { factor: CorrelationFactor; results: CorrelationRow[] }
  /** There is no such factor. */
  | { message: string }

export type AnalyticsApi = {
  'GET /analytics/track-stats': { reply: Envelope<TrackStatsRow[]> }
  /** Oldest first. */
  'GET /analytics/lap-progression': {
    query: { trackId: string; filterWet?: 'true' | 'false'; motorcycleId?: string }
    reply: Envelope<LapProgressionPoint[]>
  }
  /** Oldest first, without the months in between. */
  'GET /analytics/session-frequency': { reply: Envelope<SessionFrequencyPoint[]> }
  'GET /analytics/correlation': {
    query: { trackId: string; groupBy: CorrelationFactor; motorcycleId?: string }
    reply: Envelope<CorrelationResult>
  }
}

/** Both moments belong to it, with their whole days. */
export type CostFilter = { dateFrom?: string; dateTo?: string; motorcycleId?: string }

/** Amounts are in no currency of their own. */
export type SparePartsCostSummary = {
  usageCount: number
  /** All that were ridden in the period. */
  sessionCount: number
  totalSpent: number
  totalPartsCost: number
  totalLaborCost: number
  avgPerSession: number
  /** The dearest first. */
  byCategory: { category: SparePartCategory; spent: number }[]
  /** Oldest first, without the months in between. */
  byMonth: { year: number; month: number; spent: number }[]
}

/** What a record cost with the parts it took. */
export type MaintenanceCostSummary = {
  recordCount: number
  totalCost: number
  avgCostPerRecord: number
  avgMonthlyCost: number
  /** Of the period, those without spending too. */
  monthCount: number
  byType: { type: MaintenanceType; count: number; totalCost: number; percentage: number }[]
  byMonth: { year: number; month: number; totalCost: number; count: number }[]
  byMotorcycle: { name: string; totalCost: number; count: number }[]
}

export type InventoryOverviewStats = {
  /** Kinds of parts of which there is something on the shelf. */
  totalParts: number
  totalValue: number
  statusCounts: { lowStock: number; outOfStock: number }
}

export type MostUsedPart = {
  sparePartId: string
  name: string
  category: SparePartCategory
  usageCount: number
  totalQuantityUsed: number
  totalCost: number
  currentStock: number
  unitPrice: number | null
}

export type PartCostsApi = {
  'GET /analytics/spare-parts-cost': { query: CostFilter; reply: Envelope<SparePartsCostSummary> }
}

export type MaintenanceCostsApi = {
  'GET /analytics/maintenance-costs': {
    query: CostFilter
    reply: Envelope<MaintenanceCostSummary>
  }
}

export type InventoryApi = {
  'GET /analytics/spare-parts-inventory': { reply: Envelope<InventoryOverviewStats> }
  'GET /analytics/spare-parts-most-used': {
    query: { limit?: number }
    reply: Envelope<MostUsedPart[]>
  }
}

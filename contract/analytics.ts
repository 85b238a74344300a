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

/** The number of sessions in a month; `month` from 1 to 12. */
export type SessionFrequencyPoint = { year: number; month: number; count: number }

export type CorrelationFactor =
  | 'isWet'
  | 'setupId'
  | 'frontTireId'
  | 'rearTireId'
  | 'airTemperature'
  | 'tirePressure'

/**
 * The best laps of sessions grouped by a factor, such as a setup or a temperature range. The group is
 * in one of the last four members.
 */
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
  /** For an unknown factor. */
  | { message: string }

export type AnalyticsApi = {
  'GET /analytics/track-stats': { reply: Envelope<TrackStatsRow[]> }
  /** Oldest first. */
  'GET /analytics/lap-progression': {
    query: { trackId: string; filterWet?: 'true' | 'false'; motorcycleId?: string }
    reply: Envelope<LapProgressionPoint[]>
  }
  /** The oldest first. Months without data are left out. */
  'GET /analytics/session-frequency': { reply: Envelope<SessionFrequencyPoint[]> }
  'GET /analytics/correlation': {
    query: { trackId: string; groupBy: CorrelationFactor; motorcycleId?: string }
    reply: Envelope<CorrelationResult>
  }
}

/** `dateFrom` and `dateTo` are whole days, both included. */
export type CostFilter = { dateFrom?: string; dateTo?: string; motorcycleId?: string }

/** Amounts are stored without a currency. */
export type SparePartsCostSummary = {
  usageCount: number
  /** All sessions of the period. */
  sessionCount: number
  totalSpent: number
  totalPartsCost: number
  totalLaborCost: number
  avgPerSession: number
  /** The highest amount first. */
  byCategory: { category: SparePartCategory; spent: number }[]
  /** The oldest first. Months without data are left out. */
  byMonth: { year: number; month: number; spent: number }[]
}

/** The costs of maintenance, including parts. */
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
  /** The number of different parts in stock. */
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

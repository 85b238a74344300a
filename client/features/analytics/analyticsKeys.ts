/*
 * Builds the cache keys of the analytics queries: a fixed name, followed by the arguments that
 * tell one result from another. An argument left out here would let different selections share a
 * cached result.
 */
import type { CorrelationFactor, CostFilter } from '@/contract/analytics'

export type TrackCondition = 'all' | 'dry' | 'wet'

export const analyticsKeys = {
  trackStats: () => ['trackStats'] as const,
  /** An empty `motorcycleId` means all motorcycles. */
  lapProgression: (trackId: string, condition: TrackCondition, motorcycleId: string) =>
    ['lapProgression', trackId, condition, motorcycleId] as const,
  sessionFrequency: () => ['sessionFrequency'] as const,
  correlation: (motorcycleId: string, trackId: string, factor: CorrelationFactor) =>
    ['correlation', motorcycleId, trackId, factor] as const,
  // Query keys are compared by content, so a new filter object with equal values finds the same
  // cache entry.
  sparePartsCost: (filter: CostFilter) => ['spare-parts-cost', filter] as const,
  maintenanceCosts: (filter: CostFilter) => ['maintenance-costs', filter] as const,
  inventory: () => ['spare-parts-inventory-overview'] as const,
  mostUsedParts: (limit: number) => ['spare-parts-most-used', limit] as const,
}

/**
 * Builds the query keys for endurance races; their common first element lets one invalidation by
 * that prefix reach all of them.
 */
const all = ['enduranceRaces'] as const

export const enduranceKeys = {
  list: (includeArchived: boolean) => [...all, 'list', includeArchived] as const,
  detail: (id: string) => [...all, 'detail', id] as const,
  timer: (id: string) => [...all, 'timer', id] as const,
  pitStops: (id: string) => [...all, 'pitStops', id] as const,
  savedPlans: (id: string) => [...all, 'savedPlans', id] as const,
  analytics: (id: string) => [...all, 'analytics', id] as const,
}

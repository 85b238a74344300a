/**
 * Builds the cache keys of tire queries from general to specific; React Query matches keys by
 * prefix, so invalidating `lists()` reaches both archive filters.
 */
export const tireQueryKeys = {
  all: ['tires'] as const,
  lists: () => [...tireQueryKeys.all, 'list'] as const,
  list: (filters: { includeArchived: boolean }) => [...tireQueryKeys.lists(), filters] as const,
  details: () => [...tireQueryKeys.all, 'detail'] as const,
  detail: (id: string) => [...tireQueryKeys.details(), id] as const,
  official: () => [...tireQueryKeys.all, 'official'] as const,
}

/**
 * Builds the cache keys for motorcycle data from shared prefixes, so ['motorcycles'] covers lists,
 * details and specs alike. The two keys for shared motorcycles start differently and are not
 * covered by it.
 */
export const motorcycleQueryKeys = {
  all: ['motorcycles'] as const,
  lists: () => [...motorcycleQueryKeys.all, 'list'] as const,
  list: (includeArchived: boolean) =>
    [...motorcycleQueryKeys.lists(), { includeArchived }] as const,
  details: () => [...motorcycleQueryKeys.all, 'detail'] as const,
  detail: (id: string) => [...motorcycleQueryKeys.details(), id] as const,
  specs: () => [...motorcycleQueryKeys.all, 'specs'] as const,
  allShared: () => ['sharedMotorcycles'] as const,
  /** A motorcycle shared by a rider, for mechanics. */
  shared: (id: string) => ['sharedMotorcycle', id] as const,
}

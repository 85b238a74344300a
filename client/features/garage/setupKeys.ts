/**
 * Builds the cache keys for setups. Both lists start with `all`, so invalidating that key reaches
 * them, but not a single setup or the shared ones.
 */
export const setupQueryKeys = {
  all: ['setups'] as const,
  list: (includeArchived: boolean) => [...setupQueryKeys.all, { includeArchived }] as const,
  detail: (id: string) => ['setup', id] as const,
  /** Setups shared by riders, for mechanics. */
  allShared: () => ['sharedSetups'] as const,
  shared: (id: string) => ['sharedSetup', id] as const,
}

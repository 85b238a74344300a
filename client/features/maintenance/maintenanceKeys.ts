/**
 * Builds the cache keys of the maintenance queries, from general to specific, so that invalidating
 * a prefix such as lists() reaches the lists below it.
 */
export const maintenanceRecordQueryKeys = {
  all: ['maintenanceRecords'] as const,
  lists: () => [...maintenanceRecordQueryKeys.all, 'list'] as const,
  details: () => [...maintenanceRecordQueryKeys.all, 'detail'] as const,
  detail: (id: string) => [...maintenanceRecordQueryKeys.details(), id] as const,
  byMotorcycle: (motorcycleId: string) =>
    [...maintenanceRecordQueryKeys.lists(), { motorcycleId }] as const,
  upcoming: () => [...maintenanceRecordQueryKeys.lists(), 'upcoming'] as const,
  // Does not begin with all, so invalidating all leaves it alone.
  nextOilService: (motorcycleId: string) => ['nextOilService', motorcycleId] as const,
}

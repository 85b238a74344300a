/*
 * Sends the maintenance requests and offers React Query hooks for reading. The methods of the
 * service pass each reply on together with a message for a failure, and the hooks combine the
 * reads with the shared cache keys, so that an invalidation by key reaches them.
 */
import { useQuery } from '@tanstack/react-query'
import { call, dataOf, deleted } from '@/client/api/call'
import type { Job, MaintenanceDraft } from '@/contract/maintenance'
import { maintenanceRecordQueryKeys } from './maintenanceKeys'

/** A record that is persisted in the browser until it has been sent, with its idempotency key. */
export type WaitingRecord = { key: string; record: MaintenanceDraft }

export const maintenanceRecordService = {
  create: async (body: Job) =>
    dataOf(
      await call('POST /maintenance-records', { body }),
      'Failed to create maintenance record',
    ),
  // The key goes with the request, so that a record which is sent again can be recognised as the
  // same one.
  createWaiting: async ({ key, record }: WaitingRecord) =>
    dataOf(
      await call('POST /maintenance-records', { body: record, key }),
      'Failed to create maintenance record',
    ),
  ofMotorcycle: async (id: string) =>
    dataOf(
      await call('GET /maintenance-records/motorcycle/:id', { params: { id } }),
      'Failed to fetch maintenance records',
    ),
  get: async (id: string) =>
    dataOf(
      await call('GET /maintenance-records/:id', { params: { id } }),
      'Failed to fetch maintenance record',
    ),
  // Takes a partial job, so a caller can send just the fields that changed.
  update: async ({ id, data }: { id: string; data: Partial<Job> }) =>
    dataOf(
      await call('PUT /maintenance-records/:id', { params: { id }, body: data }),
      'Failed to update maintenance record',
    ),
  delete: async (id: string) =>
    deleted(
      await call('DELETE /maintenance-records/:id', { params: { id } }),
      'Failed to delete maintenance record',
    ),
}

/**
 * The whole reply, without a check for errors: on a refusal, `remaining` is missing and nothing is
 * shown.
 */
export const fetchNextOilService = async (id: string) =>
  (await call('GET /maintenance/next-service/:id', { params: { id } })).data

/**
 * An empty or missing id disables the query, so the hook can be called before the motorcycle is
 * known.
 */
export const useNextOilService = (motorcycleId = '') =>
  useQuery({
    queryKey: maintenanceRecordQueryKeys.nextOilService(motorcycleId),
    meta: { isSameForAllRiders: true },
    queryFn: () => fetchNextOilService(motorcycleId),
    enabled: motorcycleId !== '',
  })

export const useMotorcycleMaintenanceRecords = (motorcycleId = '') =>
  useQuery({
    queryKey: maintenanceRecordQueryKeys.byMotorcycle(motorcycleId),
    meta: { isSameForAllRiders: true },
    queryFn: () => maintenanceRecordService.ofMotorcycle(motorcycleId),
    enabled: motorcycleId !== '',
  })

/**
 * Without an id nothing is requested and the query stays pending. The form calls it like this for
 * a new record and therefore leaves it out of the reads it waits for.
 */
export const useMaintenanceRecord = (id = '') =>
  useQuery({
    queryKey: maintenanceRecordQueryKeys.detail(id),
    meta: { isSameForAllRiders: true },
    queryFn: () => maintenanceRecordService.get(id),
    enabled: id !== '',
  })

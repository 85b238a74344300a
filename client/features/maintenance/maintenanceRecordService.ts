import { type QueryClient, useMutation, useQuery, useQueryClient } from '@tanstack/react-query'
import { call, dataOf, deleted } from '@/client/api/call'
import { motorcycleQueryKeys } from '@/client/features/garage/motorcycleKeys'
import type { MaintenanceDraft, MaintenanceRecord } from '@/contract/maintenance'
import { maintenanceRecordQueryKeys } from './maintenanceKeys'

export const maintenanceRecordService = {
  create: async (body: MaintenanceDraft) =>
    dataOf(
      await call('POST /maintenance-records', { body }),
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
  update: async ({ id, data }: { id: string; data: MaintenanceDraft }) =>
    dataOf(
      await call('PUT /maintenance-records/:id', { params: { id }, body: data }),
      'Failed to update maintenance record',
    ),
  delete: async ({ id }: { id: string; motorcycleId: string }) =>
    deleted(
      await call('DELETE /maintenance-records/:id', { params: { id } }),
      'Failed to delete maintenance record',
    ),
}

/** The body comes as it is: a refusal holds no `remaining`, and its reader shows no figure. */
export const fetchNextOilService = async (id: string) =>
  (await call('GET /maintenance/next-service/:id', { params: { id } })).data

export const useNextOilService = (motorcycleId = '') =>
  useQuery({
    queryKey: maintenanceRecordQueryKeys.nextOilService(motorcycleId),
    queryFn: () => fetchNextOilService(motorcycleId),
    enabled: motorcycleId !== '',
    staleTime: 0, // it stands beside the odometer, and both must be of the same minute
  })

export const useMotorcycleMaintenanceRecords = (motorcycleId = '') =>
  useQuery({
    queryKey: maintenanceRecordQueryKeys.byMotorcycle(motorcycleId),
    queryFn: () => maintenanceRecordService.ofMotorcycle(motorcycleId),
    enabled: motorcycleId !== '',
    staleTime: 0,
  })

export const useMaintenanceRecord = (id = '') =>
  useQuery({
    queryKey: maintenanceRecordQueryKeys.detail(id),
    queryFn: () => maintenanceRecordService.get(id),
    enabled: id !== '',
    staleTime: 0,
  })

/** All that shows the records of a motorcycle or what follows from them. */
const refresh = (cache: QueryClient, motorcycleId: string) =>
  Promise.all(
    [
      maintenanceRecordQueryKeys.byMotorcycle(motorcycleId),
      maintenanceRecordQueryKeys.upcoming(),
      maintenanceRecordQueryKeys.nextOilService(motorcycleId),
      ['sharedGarageOverview'],
      motorcycleQueryKeys.lists(),
      motorcycleQueryKeys.detail(motorcycleId),
      motorcycleQueryKeys.allShared(),
      motorcycleQueryKeys.shared(motorcycleId),
    ].map((queryKey) => cache.invalidateQueries({ queryKey })),
  )

export function useCreateMaintenanceRecord() {
  const cache = useQueryClient()
  return useMutation({
    mutationFn: maintenanceRecordService.create,
    onSuccess: (record) => refresh(cache, record.motorcycleId),
  })
}

export function useUpdateMaintenanceRecord() {
  const cache = useQueryClient()
  return useMutation({
    mutationFn: maintenanceRecordService.update,
    onSuccess: (record) => refresh(cache, record.motorcycleId),
  })
}

/** The record leaves the list at once, and comes back to its place when the server refuses. */
export function useDeleteMaintenanceRecord() {
  const cache = useQueryClient()
  return useMutation({
    mutationFn: maintenanceRecordService.delete,
    onMutate: async ({ id, motorcycleId }) => {
      const queryKey = maintenanceRecordQueryKeys.byMotorcycle(motorcycleId)
      await cache.cancelQueries({ queryKey }) // a late reply would bring it back
      const previousRecords = cache.getQueryData<MaintenanceRecord[]>(queryKey)
      cache.setQueryData(
        queryKey,
        previousRecords?.filter((record) => record.id !== id),
      )
      return { previousRecords }
    },
    onError: (_error, { motorcycleId }, context) =>
      cache.setQueryData(
        maintenanceRecordQueryKeys.byMotorcycle(motorcycleId),
        context?.previousRecords,
      ),
    onSettled: (_record, _error, { motorcycleId }) => refresh(cache, motorcycleId),
  })
}

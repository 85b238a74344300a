import { type QueryClient, useMutation, useQuery, useQueryClient } from '@tanstack/react-query'
import { accepted, call, dataOf, deleted } from '@/client/api/call'
import type { MotorcycleDraft } from '@/contract/motorcycles'
import { maintenanceRecordQueryKeys } from '@/client/features/maintenance/maintenanceKeys'
import { sharedGarageKey } from './garageOverviewService'
import { motorcycleQueryKeys } from './motorcycleKeys'

type Changes = { id: string; data: Partial<MotorcycleDraft> }

export const motorcyclesService = {
  list: async (includeArchived: boolean) =>
    dataOf(
      await call('GET /motorcycles', { query: includeArchived ? { includeArchived: 'true' } : {} }),
      'Failed to fetch motorcycles',
    ),
  get: async (id: string) =>
    dataOf(
      await call('GET /motorcycles/:id', { params: { id } }),
      `Failed to fetch motorcycle ${id}`,
    ),
  create: async (body: MotorcycleDraft) =>
    dataOf(await call('POST /motorcycles', { body }), 'Failed to create motorcycle'),
  update: async ({ id, data }: Changes) =>
    dataOf(
      await call('PUT /motorcycles/:id', { params: { id }, body: data }),
      `Failed to update motorcycle ${id}`,
    ),
  delete: async (id: string) =>
    deleted(
      await call('DELETE /motorcycles/:id', { params: { id } }),
      'Failed to delete motorcycle',
    ),
  listShared: async () =>
    accepted(await call('GET /sharing/shared/motorcycles'), 'Failed to fetch shared motorcycles')
      .motorcycles ?? [],
  getShared: async (id: string) =>
    dataOf(
      await call('GET /sharing/shared/motorcycles/:id', { params: { id } }),
      `Failed to fetch shared motorcycle ${id}`,
    ),
  updateShared: async ({ id, data }: Changes) =>
    dataOf(
      await call('PUT /sharing/shared/motorcycles/:id', { params: { id }, body: data }),
      `Failed to update shared motorcycle ${id}`,
    ),
  fetchMotorcycleSpecs: async () =>
    dataOf(await call('GET /specs/motorcycles'), 'Failed to fetch motorcycle specifications'),
}

/** Rides and the work of a mechanic move the figures of a motorcycle: what is kept is shown and read again. */
const staleTime = 0

export const useMotorcycles = (includeArchived = false, enabled = true) =>
  useQuery({
    queryKey: motorcycleQueryKeys.list(includeArchived),
    queryFn: () => motorcyclesService.list(includeArchived),
    enabled,
  })

export const useMotorcycle = (id = '') =>
  useQuery({
    queryKey: motorcycleQueryKeys.detail(id),
    queryFn: () => motorcyclesService.get(id),
    enabled: id !== '',
    staleTime,
  })

/** All that riders share with the signed-in mechanic. */
export const useSharedMotorcycles = (enabled = true) =>
  useQuery({
    queryKey: motorcycleQueryKeys.allShared(),
    queryFn: motorcyclesService.listShared,
    enabled,
    staleTime,
  })

export const useSharedMotorcycle = (id = '') =>
  useQuery({
    queryKey: motorcycleQueryKeys.shared(id),
    queryFn: () => motorcyclesService.getShared(id),
    enabled: id !== '',
    staleTime,
  })

/** Reference data: read once, then kept as long as the page lives. */
export const useMotorcycleSpecs = () =>
  useQuery({
    queryKey: motorcycleQueryKeys.specs(),
    queryFn: motorcyclesService.fetchMotorcycleSpecs,
    staleTime: Infinity,
    gcTime: Infinity,
  })

const oilFields = ['odometer', 'oil_change_interval', 'oil_change_unit'] as const

/** The distance to the next oil change follows from these, whether they changed or were merely sent. */
const refreshOil = (cache: QueryClient, { data }: Changes, id: string) =>
  oilFields.some((field) => field in data)
    ? Promise.all([
        cache.invalidateQueries({ queryKey: maintenanceRecordQueryKeys.nextOilService(id) }),
        cache.invalidateQueries({ queryKey: sharedGarageKey }),
      ])
    : undefined

export function useCreateMotorcycle() {
  const cache = useQueryClient()
  return useMutation({
    mutationFn: motorcyclesService.create,
    onSuccess: () => cache.invalidateQueries({ queryKey: motorcycleQueryKeys.lists() }),
  })
}

export function useUpdateMotorcycle() {
  const cache = useQueryClient()
  return useMutation({
    mutationFn: motorcyclesService.update,
    onSuccess: async (motorcycle, changes) => {
      cache.setQueryData(motorcycleQueryKeys.detail(motorcycle.id), motorcycle)
      await Promise.all([
        cache.invalidateQueries({ queryKey: motorcycleQueryKeys.lists() }),
        cache.invalidateQueries({ queryKey: motorcycleQueryKeys.detail(changes.id) }),
        refreshOil(cache, changes, motorcycle.id),
      ])
    },
  })
}

export function useUpdateSharedMotorcycle() {
  const cache = useQueryClient()
  return useMutation({
    mutationFn: motorcyclesService.updateShared,
    onSuccess: async (motorcycle, changes) => {
      cache.setQueryData(motorcycleQueryKeys.shared(motorcycle.id), motorcycle)
      await Promise.all([
        cache.invalidateQueries({ queryKey: motorcycleQueryKeys.allShared() }),
        cache.invalidateQueries({ queryKey: motorcycleQueryKeys.shared(changes.id) }),
        refreshOil(cache, changes, motorcycle.id),
      ])
    },
  })
}

export function useDeleteMotorcycle() {
  const cache = useQueryClient()
  return useMutation({
    mutationFn: motorcyclesService.delete,
    onSuccess: (_reply, id) =>
      Promise.all([
        cache.invalidateQueries({ queryKey: motorcycleQueryKeys.lists() }),
        cache.invalidateQueries({ queryKey: motorcycleQueryKeys.detail(id) }),
      ]),
  })
}

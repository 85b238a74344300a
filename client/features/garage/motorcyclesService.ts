/*
 * Reads and writes motorcycles through the API and offers the reads as React Query hooks. The
 * service methods send the request and unpack the answer, each with its own error message. The
 * hooks add the cache key and decide whether to fetch at all. Own and shared motorcycles have
 * separate endpoints and keys; `useAnyMotorcycle` and `useAnyMotorcycles` choose between them by
 * asking whether the screen is for a mechanic.
 */
import { useQuery } from '@tanstack/react-query'
import { accepted, call, dataOf, deleted } from '@/client/api/call'
import { useIsForMechanic } from '@/client/state/useIsForMechanic'
import type { QueryState } from '@/client/ui/loading/queryState'
import type { Motorcycle, MotorcycleDraft } from '@/contract/motorcycles'
import type { AnyOnes } from '@/contract/sharedRecords'
import { motorcycleQueryKeys } from './motorcycleKeys'

/** The user's own motorcycle, or one shared by a rider. */
export type AnyMotorcycle = AnyOnes<Motorcycle>

/**
 * `data` may hold just the changed fields.
 */
type Changes = { id: string; data: Partial<MotorcycleDraft> }

export const motorcyclesService = {
  // The flag is sent as the text "true" or left out altogether; "false" is never sent.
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
  // This reply holds its list under `motorcycles` instead of `data`, so it is unpacked with
  // `accepted`; a missing list counts as empty.
  listShared: async () =>
    accepted(await call('GET /sharing/shared/motorcycles'), 'Failed to fetch shared motorcycles')
      .motorcycles ?? [],
  getShared: async (id: string) =>
    dataOf(
      await call('GET /sharing/shared/motorcycles/:id', { params: { id } }),
      `Failed to fetch shared motorcycle ${id}`,
    ),
  // Takes the same input as `update` but goes to the sharing endpoint, for a motorcycle that
  // belongs to a rider.
  updateShared: async ({ id, data }: Changes) =>
    dataOf(
      await call('PUT /sharing/shared/motorcycles/:id', { params: { id }, body: data }),
      `Failed to update shared motorcycle ${id}`,
    ),
  fetchMotorcycleSpecs: async () =>
    dataOf(await call('GET /specs/motorcycles'), 'Failed to fetch motorcycle specifications'),
}

/**
 * `enabled` lets a caller hold the request back while still calling the hook on each render.
 */
export const useMotorcycles = (includeArchived = false, enabled = true) =>
  useQuery({
    queryKey: motorcycleQueryKeys.list(includeArchived),
    queryFn: () => motorcyclesService.list(includeArchived),
    enabled,
  })

/**
 * An empty id means that there is nothing to read yet: the query stays idle instead of asking for
 * a motorcycle without an id.
 */
export const useMotorcycle = (id = '') =>
  useQuery({
    queryKey: motorcycleQueryKeys.detail(id),
    queryFn: () => motorcyclesService.get(id),
    enabled: id !== '',
  })

/** All motorcycles that riders share with the signed-in mechanic. */
export const useSharedMotorcycles = (enabled = true) =>
  useQuery({
    queryKey: motorcycleQueryKeys.allShared(),
    meta: { isSameForAllRiders: true },
    queryFn: motorcyclesService.listShared,
    enabled,
  })

/**
 * Idle on an empty id, like `useMotorcycle`; `useAnyMotorcycle` relies on this in both.
 */
export const useSharedMotorcycle = (id = '') =>
  useQuery({
    queryKey: motorcycleQueryKeys.shared(id),
    meta: { isSameForAllRiders: true },
    queryFn: () => motorcyclesService.getShared(id),
    enabled: id !== '',
  })

/** Reference data: fetched once for each page load. */
export const useMotorcycleSpecs = () =>
  useQuery({
    queryKey: motorcycleQueryKeys.specs(),
    meta: { isSameForAllRiders: true },
    queryFn: motorcyclesService.fetchMotorcycleSpecs,
    staleTime: 'static',
    gcTime: Infinity,
  })

/** The user's own motorcycle or, on the mechanic's screens, a shared one with its permissions. */
export function useAnyMotorcycle(id = '') {
  const isForMechanic = useIsForMechanic()
  // Both hooks must run on every render, as React forbids conditional hooks. The empty id switches
  // off the one that is not wanted, so one request is made at most.
  const own = useMotorcycle(isForMechanic ? '' : id)
  const shared = useSharedMotorcycle(isForMechanic ? id : '')
  const motorcycle: QueryState<AnyMotorcycle> = isForMechanic ? shared : own
  return motorcycle
}

/** The user's own motorcycles or, on the mechanic's screens, all shared ones. */
export function useAnyMotorcycles() {
  const isForMechanic = useIsForMechanic()
  // Here the flag does the switching, since a list has no id to leave empty. Archived motorcycles
  // are not asked for.
  const own = useMotorcycles(false, !isForMechanic)
  const shared = useSharedMotorcycles(isForMechanic)
  const motorcycles: QueryState<AnyMotorcycle[]> = isForMechanic ? shared : own
  return motorcycles
}

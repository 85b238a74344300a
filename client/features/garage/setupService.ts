import { useQuery } from '@tanstack/react-query'
import { accepted, call, dataOf, deleted, Refused } from '@/client/api/call'
import type { Answer } from '@/client/api/send'
import { useIsForMechanic } from '@/client/state/useIsForMechanic'
import type { QueryState } from '@/client/ui/loading/queryState'
import type { Setup, SetupDraft } from '@/contract/setups'
import type { AnyOnes } from '@/contract/sharedRecords'
import type { SharedMotorcycle } from '@/contract/sharing'
import { setupQueryKeys } from './setupKeys'

/** The user's own setup, or one shared by a rider. */
export type AnySetup = AnyOnes<Setup>

/** These endpoints reply without an envelope, so a reply without an id counts as an error. */
function setupOf(answer: Answer<Setup>, fallback: string) {
  const setup = accepted(answer, fallback)
  if (!setup?.id) throw new Refused(fallback, answer)
  return setup
}

function setupsOf(answer: Answer<Setup[]>, fallback: string) {
  const setups = accepted(answer, fallback)
  if (!Array.isArray(setups)) throw new Refused(fallback, answer)
  return setups
}

export const setupService = {
  list: async (includeArchived: boolean) =>
    setupsOf(
      await call('GET /setups', { query: includeArchived ? { includeArchived: 'true' } : {} }),
      'Failed to fetch setups',
    ),
  get: async (id: string) =>
    setupOf(await call('GET /setups/:id', { params: { id } }), 'Failed to fetch setup'),
  create: async (body: SetupDraft) =>
    setupOf(await call('POST /setups', { body }), 'Failed to create setup'),
  update: async ({ id, data }: { id: string; data: Partial<SetupDraft> }) =>
    setupOf(
      await call('PUT /setups/:id', { params: { id }, body: data }),
      'Failed to update setup',
    ),
  archive: async (id: string) =>
    deleted(await call('DELETE /setups/:id', { params: { id } }), 'Failed to archive setup'),
  duplicate: async (id: string) =>
    setupOf(
      await call('POST /setups/:id/duplicate', { params: { id } }),
      'Failed to duplicate setup',
    ),
  listShared: async () =>
    accepted(await call('GET /sharing/shared/setups'), 'Failed to load shared setups').setups ?? [],
  getShared: async (id: string) =>
    dataOf(
      await call('GET /sharing/shared/setups/:id', { params: { id } }),
      `Failed to fetch shared setup ${id}`,
    ),
}

export const useSetups = (includeArchived = false, enabled = true) =>
  useQuery({
    queryKey: setupQueryKeys.list(includeArchived),
    queryFn: () => setupService.list(includeArchived),
    enabled,
  })

export const useSetup = (id = '') =>
  useQuery({
    queryKey: setupQueryKeys.detail(id),
    queryFn: () => setupService.get(id),
    enabled: id !== '',
  })

export const useSharedSetups = (enabled = true) =>
  useQuery({
    queryKey: setupQueryKeys.allShared(),
    meta: { isSameForAllRiders: true },
    queryFn: setupService.listShared,
    enabled,
  })

export const useSharedSetup = (id = '') =>
  useQuery({
    queryKey: setupQueryKeys.shared(id),
    meta: { isSameForAllRiders: true },
    queryFn: () => setupService.getShared(id),
    enabled: id !== '',
  })

/** All setups: one's own or, on the mechanic's screens, those that riders share. */
export function useAnySetups() {
  const isForMechanic = useIsForMechanic()
  const own = useSetups(false, !isForMechanic)
  const shared = useSharedSetups(isForMechanic)
  const setups: QueryState<AnySetup[]> = isForMechanic ? shared : own
  return setups
}

/** A setup of one's own or, on the mechanic's screens, of a rider: rights come with it. */
export function useAnySetup(id = '') {
  const isForMechanic = useIsForMechanic()
  const own = useSetup(isForMechanic ? '' : id)
  const shared = useSharedSetup(isForMechanic ? id : '')
  const setup: QueryState<AnySetup> = isForMechanic ? shared : own
  return setup
}

/** Shared motorcycles for which a mechanic may create setups. The first one is the default. */
export const creatableFor = (motorcycles: SharedMotorcycle[]) =>
  motorcycles.filter(({ mechanicPermissions }) => mechanicPermissions.canCreateSetups)

/** Whether the user may edit a setup: their own, or a shared one with the permission. */
export function mayEditSetup(
  { createdById, mechanicPermissions: may, isArchived }: AnySetup,
  userId: string | undefined,
) {
  if (isArchived) return false
  if (!may) return true
  if (!may.allowSetups && !may.canWriteSetups) return false
  return !!may.canUpdateAllSetups || (!!may.canUpdateOwnSetups && createdById === userId)
}

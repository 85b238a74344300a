import { type QueryClient, useMutation, useQuery, useQueryClient } from '@tanstack/react-query'
import { accepted, type Answer, call, dataOf, deleted, Refused } from '@/client/api/call'
import { sessionQueryKeys } from '@/client/features/sessions/sessionKeys'
import type { Setup, SetupDraft } from '@/contract/setups'
import type { SharedRecordPermissions } from '@/contract/sharing'
import { setupQueryKeys } from './setupKeys'

/** Sheets come bare, without a word of success: what has no id is none. */
function sheetOf(answer: Answer<Setup>, fallback: string) {
  const setup = accepted(answer, fallback)
  if (!setup?.id) throw new Refused(fallback, answer)
  return setup
}

function sheetsOf(answer: Answer<Setup[]>, fallback: string) {
  const setups = accepted(answer, fallback)
  if (!Array.isArray(setups)) throw new Refused(fallback, answer)
  return setups
}

export const setupService = {
  list: async (includeArchived: boolean) =>
    sheetsOf(
      await call('GET /setups', { query: includeArchived ? { includeArchived: 'true' } : {} }),
      'Failed to fetch setups',
    ),
  get: async (id: string) =>
    sheetOf(await call('GET /setups/:id', { params: { id } }), 'Failed to fetch setup'),
  create: async (body: SetupDraft) =>
    sheetOf(await call('POST /setups', { body }), 'Failed to create setup'),
  update: async ({ id, data }: { id: string; data: Partial<SetupDraft> }) =>
    sheetOf(
      await call('PUT /setups/:id', { params: { id }, body: data }),
      'Failed to update setup',
    ),
  archive: async (id: string) =>
    deleted(await call('DELETE /setups/:id', { params: { id } }), 'Failed to archive setup'),
  duplicate: async (id: string) =>
    sheetOf(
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

export const useSetups = (includeArchived = false) =>
  useQuery({
    queryKey: setupQueryKeys.list(includeArchived),
    queryFn: () => setupService.list(includeArchived),
    staleTime: 0, // a mechanic may have turned the clicks since
  })

export const useSetup = (id = '') =>
  useQuery({
    queryKey: setupQueryKeys.detail(id),
    queryFn: () => setupService.get(id),
    enabled: id !== '',
    staleTime: 10_000, // one that was just stored need not be read again
  })

export const useSharedSetups = (enabled = true) =>
  useQuery({
    queryKey: setupQueryKeys.allShared(),
    queryFn: setupService.listShared,
    enabled,
    staleTime: 0, // the rider may have turned the clicks since
  })

export const useSharedSetup = (id = '') =>
  useQuery({
    queryKey: setupQueryKeys.shared(id),
    queryFn: () => setupService.getShared(id),
    enabled: id !== '',
    staleTime: 0,
  })

/** Every list, with and without archived sheets, also those of mechanics. */
const refreshLists = (cache: QueryClient) =>
  Promise.all([
    cache.invalidateQueries({ queryKey: setupQueryKeys.all }),
    cache.invalidateQueries({ queryKey: setupQueryKeys.allShared() }),
  ])

function keep(cache: QueryClient, setup: Setup) {
  cache.setQueryData(setupQueryKeys.detail(setup.id), setup)
  return refreshLists(cache)
}

export function useCreateSetup() {
  const cache = useQueryClient()
  return useMutation({
    mutationFn: setupService.create,
    onSuccess: (setup) => keep(cache, setup),
  })
}

/** Sessions name their setup, and the analytics group by that name. */
export function useUpdateSetup() {
  const cache = useQueryClient()
  return useMutation({
    mutationFn: setupService.update,
    onSuccess: (setup) =>
      Promise.all([
        keep(cache, setup),
        cache.invalidateQueries({ queryKey: setupQueryKeys.shared(setup.id) }),
        cache.invalidateQueries({ queryKey: sessionQueryKeys.lists() }),
        cache.invalidateQueries({ queryKey: sessionQueryKeys.details() }),
        cache.invalidateQueries({ queryKey: ['correlation'] }),
      ]),
  })
}

export function useDeleteSetup() {
  const cache = useQueryClient()
  return useMutation({
    mutationFn: setupService.archive,
    onSuccess: (_reply, id) =>
      Promise.all([
        refreshLists(cache),
        cache.invalidateQueries({ queryKey: setupQueryKeys.detail(id) }),
      ]),
  })
}

export function useDuplicateSetup() {
  const cache = useQueryClient()
  return useMutation({
    mutationFn: setupService.duplicate,
    onSuccess: (setup) => keep(cache, setup),
  })
}

type SharedSheet = { createdById?: string | null; mechanicPermissions?: SharedRecordPermissions }

/** Whether this mechanic may change a rider's sheet; the one rule for all screens. */
export function canEditSharedSetup(
  { createdById, mechanicPermissions: may }: SharedSheet,
  userId: string | undefined,
) {
  if (!may || !(may.allowSetups || may.canWriteSetups)) return false
  return !!may.canUpdateAllSetups || (!!may.canUpdateOwnSetups && createdById === userId)
}

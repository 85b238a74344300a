import { useQuery } from '@tanstack/react-query'
import { accepted, call, dataOf, deleted, Refused } from '@/client/api/call'
import type { Answer } from '@/client/api/send'
import { useIsForMechanic } from '@/client/state/useIsForMechanic'
import type { Reading } from '@/client/ui/loading/reading'
import type { Setup, SetupDraft } from '@/contract/setups'
import type { AnyOnes } from '@/contract/sharedRecords'
import type { SharedMotorcycle } from '@/contract/sharing'
import { setupQueryKeys } from './setupKeys'

/** A setup of one's own, or of a rider who shares it. */
export type Sheet = AnyOnes<Setup>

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

/** All sheets: one's own or, on the mechanic's screens, those that riders share. */
export function useSheets() {
  const isForMechanic = useIsForMechanic()
  const own = useSetups(false, !isForMechanic)
  const shared = useSharedSetups(isForMechanic)
  const sheets: Reading<Sheet[]> = isForMechanic ? shared : own
  return sheets
}

/** A sheet of one's own or, on the mechanic's screens, of a rider: rights come with it. */
export function useSheet(id = '') {
  const isForMechanic = useIsForMechanic()
  const own = useSetup(isForMechanic ? '' : id)
  const shared = useSharedSetup(isForMechanic ? id : '')
  const sheet: Reading<Sheet> = isForMechanic ? shared : own
  return sheet
}

/** The motorcycles of riders for which a mechanic may write sheets, the first of all included. */
export const creatableFor = (motorcycles: SharedMotorcycle[]) =>
  motorcycles.filter(({ mechanicPermissions }) => mechanicPermissions.canCreateSetups)

/** Whether the reader may change a sheet: his own, or a rider's as far as she lets him. */
export function mayEditSheet(
  { createdById, mechanicPermissions: may, isArchived }: Sheet,
  userId: string | undefined,
) {
  if (isArchived) return false
  if (!may) return true
  if (!may.allowSetups && !may.canWriteSetups) return false
  return !!may.canUpdateAllSetups || (!!may.canUpdateOwnSetups && createdById === userId)
}

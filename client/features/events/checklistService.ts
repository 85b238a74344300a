/*
 * Holds the requests for the rider's own checklist and for those shared by other riders, and two
 * query hooks that read them. Each function passes its reply through a helper, together with a
 * message for the case of failure.
 */
import { useQuery } from '@tanstack/react-query'
import { accepted, call, dataOf, deleted } from '@/client/api/call'
import type { ChecklistDraft, ChecklistItem } from '@/contract/checklist'
import { checklistQueryKeys } from './eventKeys'

type Change = { id: string; data: Partial<Pick<ChecklistItem, 'name' | 'isChecked'>> }

/**
 * None of these functions uses "this", so they can be handed over bare, as in
 * add={checklistService.add}.
 */
export const checklistService = {
  list: async () => dataOf(await call('GET /checklist'), 'Failed to fetch checklist items'),
  // Returns the reply with its status, from which the field for new items tells "created" from
  // "skipped".
  add: async (body: ChecklistDraft) =>
    accepted(await call('POST /checklist', { body }), 'Failed to add item'),
  update: async ({ id, data }: Change) =>
    dataOf(
      await call('PUT /checklist/:id', { params: { id }, body: data }),
      'Failed to update item',
    ),
  delete: async (id: string) =>
    deleted(await call('DELETE /checklist/:id', { params: { id } }), 'Failed to delete item'),
  reset: async () => dataOf(await call('POST /checklist/reset'), 'Failed to reset checklist'),
  cleanup: async () => dataOf(await call('POST /checklist/cleanup'), 'Failed to cleanup checklist'),

  // A reply without checklists counts as an empty list, so callers can use the result as an array.
  listShared: async () =>
    accepted(await call('GET /sharing/shared/checklists'), 'Failed to fetch shared checklists')
      .checklists ?? [],
  addFor: async (riderId: string, body: ChecklistDraft) =>
    accepted(
      await call('POST /sharing/rider/:riderId/checklists', { params: { riderId }, body }),
      'Failed to add checklist item',
    ),
  // The path has two ids, hence the new name itemId. The body holds only the tick, so a name
  // cannot be changed this way.
  tickFor: async (
    riderId: string,
    { id: itemId, isChecked }: Pick<ChecklistItem, 'id' | 'isChecked'>,
  ) =>
    dataOf(
      await call('PATCH /sharing/rider/:riderId/checklists/:itemId', {
        params: { riderId, itemId },
        body: { isChecked },
      }),
      'Failed to update checklist item',
    ),
}

export const useChecklistItems = () =>
  useQuery({ queryKey: checklistQueryKeys.list(), queryFn: checklistService.list })

export const useSharedChecklists = () =>
  useQuery({
    queryKey: checklistQueryKeys.allShared(),
    meta: { isSameForAllRiders: true },
    queryFn: checklistService.listShared,
  })

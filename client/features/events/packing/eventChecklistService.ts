import { useQuery } from '@tanstack/react-query'
import { accepted, call, deleted, Refused } from '@/client/api/call'
import type { EventChecklistDraft } from '@/contract/events'

/**
 * The checklist of one event. These endpoints reply without an envelope; anything but an array
 * counts as empty.
 */
export const eventChecklistService = (id: string) => ({
  list: async () => {
    const answer = await call('GET /events/:id/checklist', { params: { id } })
    const items = accepted(answer, 'Failed to fetch event checklist')
    if (!Array.isArray(items)) throw new Refused('Failed to fetch event checklist', answer)
    return items
  },
  add: async (body: EventChecklistDraft) =>
    accepted(
      await call('POST /events/:id/checklist', { params: { id }, body }),
      'Failed to add item',
    ),
  async addAll(body: { items: EventChecklistDraft[] }) {
    const answer = await call('POST /events/:id/checklist/bulk', { params: { id }, body })
    const { created } = accepted(answer, 'Failed to add items')
    if (typeof created !== 'number') throw new Refused('Failed to add items', answer)
    return created
  },
  copyOwn: async () =>
    accepted(
      await call('POST /events/:id/checklist/copy-global', { params: { id } }),
      'Failed to copy checklist',
    ),
  /**
   * The endpoint only toggles. If an earlier reply was lost, the item had the wanted state already:
   * then the first call reverts it, and a second one restores it.
   */
  async tick(itemId: string, isChecked: boolean) {
    const toggle = async () =>
      accepted(
        await call('POST /events/:id/checklist/:itemId/toggle', { params: { id, itemId } }),
        'Failed to update item',
      )
    const item = await toggle()
    return item.isChecked === isChecked ? item : toggle()
  },
  delete: async (itemId: string) =>
    deleted(
      await call('DELETE /events/:id/checklist/:itemId', { params: { id, itemId } }),
      'Failed to delete item',
    ),
})

export const useEventChecklist = (eventId: string) =>
  useQuery({
    queryKey: ['eventChecklist', eventId, 'items'],
    queryFn: eventChecklistService(eventId).list,
    enabled: eventId !== '',
  })

import { useMutation, useQuery, useQueryClient } from '@tanstack/react-query'
import { accepted, call } from '@/client/api/call'
import type { EquipmentDraft, EquipmentKind } from '@/contract/events'
import { eventEquipmentQueryKeys } from './eventKeys'

type Save = { eventId: string; type: EquipmentKind; data: Partial<EquipmentDraft> }

export const eventEquipmentService = {
  get: async (id: string) =>
    accepted(
      await call('GET /events/:id/equipment', { params: { id } }),
      'Failed to fetch event equipment',
    ),
  save: async ({ eventId: id, type, data: body }: Save) =>
    accepted(
      await call(`POST /events/:id/equipment/${type}`, { params: { id }, body }),
      'Failed to save event equipment',
    ),
}

export const useEventEquipment = (eventId = '') =>
  useQuery({
    queryKey: eventEquipmentQueryKeys.byEvent(eventId),
    queryFn: () => eventEquipmentService.get(eventId),
    enabled: eventId !== '',
  })

/**
 * Writes the reply into the cache at once: on a slow connection, the refetch would arrive after the
 * form has closed.
 */
export function useSaveEventEquipment() {
  const cache = useQueryClient()
  return useMutation({
    mutationFn: eventEquipmentService.save,
    onSuccess: (stored, { eventId }) =>
      void cache.setQueryData(eventEquipmentQueryKeys.byEvent(eventId), stored),
    // refetch after an error, since the server may have saved the data although its reply was lost
    onError: (_error, { eventId }) =>
      void cache.invalidateQueries({ queryKey: eventEquipmentQueryKeys.byEvent(eventId) }),
  })
}

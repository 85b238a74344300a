/*
 * Binds the note requests to one event id, so callers pass only note ids and drafts. Each request
 * unwraps its reply or fails with the message given here, and `useEventNotes` caches the list
 * under the event's note key.
 */
import { useQuery } from '@tanstack/react-query'
import { call, dataOf, deleted } from '@/client/api/call'
import type { EventNoteDraft } from '@/contract/events'
import { eventNoteQueryKeys } from './eventKeys'

/** The notes of one event, with the interface that forms and deletions expect. */
export const eventNoteService = (id: string) => ({
  list: async () =>
    dataOf(await call('GET /events/:id/notes', { params: { id } }), 'Failed to fetch event notes'),
  create: async (body: EventNoteDraft) =>
    dataOf(await call('POST /events/:id/notes', { params: { id }, body }), 'Failed to add note'),
  // `id` is the note's here; it is renamed because the outer `id`, the event's, is needed in the
  // same path.
  update: async ({ id: noteId, data }: { id: string; data: Partial<EventNoteDraft> }) =>
    dataOf(
      await call('PUT /events/:id/notes/:noteId', { params: { id, noteId }, body: data }),
      'Failed to update note',
    ),
  delete: async (noteId: string) =>
    deleted(
      await call('DELETE /events/:id/notes/:noteId', { params: { id, noteId } }),
      'Failed to delete note',
    ),
  // Sends no wanted state, only the note's address.
  togglePin: async (noteId: string) =>
    dataOf(
      await call('POST /events/:id/notes/:noteId/pin', { params: { id, noteId } }),
      'Failed to toggle pin',
    ),
})

export const useEventNotes = (eventId = '') =>
  useQuery({
    queryKey: eventNoteQueryKeys.all(eventId),
    queryFn: eventNoteService(eventId).list,
    enabled: eventId !== '',
  })

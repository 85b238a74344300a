/*
 * Sends the event requests and wraps the reads in query hooks. Replies carry dates as strings, so
 * every method that returns events passes them through `withDates` before they reach the cache or
 * a caller. Hooks that take an id stay disabled while it is empty, which lets a screen call them
 * before its id is known.
 */
import { useQuery, useQueryClient } from '@tanstack/react-query'
import { accepted, call, dataOf, deleted } from '@/client/api/call'
import { useIsForMechanic } from '@/client/state/useIsForMechanic'
import type { AvailableEvent, Event, EventDraft, EventFilter, NewEvent } from '@/contract/events'
import { withDates } from './eventDays'
import { eventNoteQueryKeys, eventQueryKeys } from './eventKeys'

export const eventService = {
  list: async (query: EventFilter = {}): Promise<Event[]> =>
    dataOf(await call('GET /events', { query }), 'Failed to fetch events').map(withDates),
  get: async (id: string): Promise<Event> =>
    withDates(
      dataOf(await call('GET /events/:id', { params: { id } }), `Failed to fetch event ${id}`),
    ),
  create: async (body: NewEvent): Promise<Event> =>
    withDates(dataOf(await call('POST /events', { body }), 'Failed to create event')),
  update: async ({ id, data }: { id: string; data: Partial<EventDraft> }): Promise<Event> =>
    withDates(
      dataOf(
        await call('PUT /events/:id', { params: { id }, body: data }),
        `Failed to update event ${id}`,
      ),
    ),
  delete: async (id: string) =>
    deleted(await call('DELETE /events/:id', { params: { id } }), 'Failed to delete event'),

  listAvailable: async (): Promise<AvailableEvent[]> =>
    dataOf(await call('GET /events/available'), 'Failed to fetch available events').map(withDates),
  listShared: async (): Promise<Event[]> => {
    // This reply holds its list under `events`, so it is only checked here and not unwrapped with
    // `dataOf`.
    const reply = accepted(
      await call('GET /sharing/shared/events'),
      'Failed to fetch shared events',
    )
    // A reply without a list counts as no shared events.
    return (reply.events ?? []).map(withDates)
  },
  getShared: async (id: string): Promise<Event> =>
    withDates(
      dataOf(
        await call('GET /sharing/shared/events/:id', { params: { id } }),
        `Failed to fetch shared event ${id}`,
      ),
    ),

  getStats: async (id: string) =>
    dataOf(await call('GET /events/:id/stats', { params: { id } }), 'Failed to fetch event stats'),
  getTrackStats: async (id: string) =>
    dataOf(
      await call('GET /events/:id/track-stats', { params: { id } }),
      'Failed to fetch event track stats',
    ),
}

export const useEvents = (filter: EventFilter = {}, { enabled = true } = {}) =>
  useQuery({
    queryKey: eventQueryKeys.list(filter),
    // The arrow is needed: passed directly, `list` would receive the query context as its filter.
    queryFn: () => eventService.list(filter),
    enabled,
  })

export const useEvent = (id = '') =>
  useQuery({
    queryKey: eventQueryKeys.detail(id),
    queryFn: () => eventService.get(id),
    enabled: id !== '',
  })

/**
 * Writes the reply into the cache at once: on a slow connection, the refetch arrives much later.
 */
export function useUpdateEvent() {
  const cache = useQueryClient()
  // A plain async function, not a mutation, so a refused update rejects to the caller and the
  // cache stays as it was.
  return async (change: Parameters<typeof eventService.update>[0]) => {
    const event = await eventService.update(change)
    // Stores the converted event, in the same form that `useEvent` loads. Cached lists hold their
    // own copies and are not changed here.
    cache.setQueryData(eventQueryKeys.detail(event.id), event)
    return event
  }
}

export const useAvailableEvents = () =>
  useQuery({ queryKey: eventQueryKeys.available(), queryFn: eventService.listAvailable })

export const useSharedEvents = () =>
  useQuery({
    queryKey: eventQueryKeys.allShared(),
    meta: { isSameForAllRiders: true },
    queryFn: eventService.listShared,
  })

export const useSharedEvent = (id = '') =>
  useQuery({
    queryKey: eventQueryKeys.shared(id),
    meta: { isSameForAllRiders: true },
    queryFn: () => eventService.getShared(id),
    enabled: id !== '',
  })

export const useEventStats = (id = '') =>
  useQuery({
    queryKey: eventNoteQueryKeys.stats(id),
    queryFn: () => eventService.getStats(id),
    enabled: id !== '',
  })

export const useEventTrackStats = (id = '') =>
  useQuery({
    queryKey: eventNoteQueryKeys.trackStats(id),
    queryFn: () => eventService.getTrackStats(id),
    enabled: id !== '',
  })

/** The user's own event or, on the mechanic's screens, an event shared by a rider. */
export function useAnyEvent(id = '') {
  const isForMechanic = useIsForMechanic()
  // Hooks must run in the same order on each render, so both are called, and the one not wanted
  // gets an empty id, which disables its request.
  const own = useEvent(isForMechanic ? '' : id)
  const shared = useSharedEvent(isForMechanic ? id : '')
  return isForMechanic ? shared : own
}

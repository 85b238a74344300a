/*
 * Wraps the calendar endpoints and offers query hooks for the reads. The service functions unwrap
 * the reply and carry the message for a failure, while the hooks pair a read with its key. The
 * writes name no query key, so their callers have to see to refreshing what is cached.
 */
import { useQuery } from '@tanstack/react-query'
import { accepted, call, deleted } from '@/client/api/call'
import type { CalendarEventDraft, CalendarFilter, RsvpAnswer } from '@/contract/calendar'
import { calendarQueryKeys } from './calendarKeys'

/**
 * The form's draft lacks the team, which has to be added when creating an event.
 */
type NewEvent = CalendarEventDraft & { teamId: string }

export const calendarService = {
  list: async (query: CalendarFilter) =>
    accepted(await call('GET /calendar/events', { query }), 'Failed to fetch calendar events')
      .events,
  get: async (id: string) =>
    accepted(
      await call('GET /calendar/events/:id', { params: { id } }),
      'Failed to fetch calendar event',
    ).event,
  create: async (body: NewEvent) =>
    accepted(await call('POST /calendar/events', { body }), 'Failed to create calendar event')
      .event,
  // Takes a single object, so id and changes travel as one argument. The data may be partial.
  update: async ({ id, data }: { id: string; data: Partial<NewEvent> }) =>
    accepted(
      await call('PUT /calendar/events/:id', { params: { id }, body: data }),
      'Failed to update calendar event',
    ).event,
  delete: async (id: string) =>
    deleted(
      await call('DELETE /calendar/events/:id', { params: { id } }),
      'Failed to delete calendar event',
    ),

  // Returns the bare list, unlike the two calls below that change or add a participant and hand on
  // the whole reply.
  participants: async (id: string) =>
    accepted(
      await call('GET /calendar/events/:id/participants', { params: { id } }),
      'Failed to fetch participants',
    ).participants,
  /** Users can only change their own answer. */
  updateEventRsvp: async (id: string, userId: string, status: RsvpAnswer) =>
    accepted(
      await call('PUT /calendar/events/:id/participants/:userId', {
        params: { id, userId },
        body: { status },
      }),
      'Failed to update RSVP',
    ),
  addEventParticipant: async (id: string, body: { userId: string }) =>
    accepted(
      await call('POST /calendar/events/:id/participants', { params: { id }, body }),
      'Failed to add participant',
    ),
  removeEventParticipant: async (id: string, userId: string) =>
    deleted(
      await call('DELETE /calendar/events/:id/participants/:userId', { params: { id, userId } }),
      'Failed to remove participant',
    ),
}

/** The team's calendar events; empty without a team. Without a date range, all of them. */
export const useCalendarEvents = (filter: CalendarFilter, enabled = true) =>
  useQuery({
    queryKey: calendarQueryKeys.list(filter),
    // Without a team no request is made. The empty list matters, as a query function must not
    // return undefined.
    queryFn: () => (filter.teamId ? calendarService.list(filter) : []),
    enabled,
  })

export const useCalendarEvent = (id: string) =>
  useQuery({ queryKey: calendarQueryKeys.detail(id), queryFn: () => calendarService.get(id) })

/**
 * Cached below the event's own key, so a refresh of the event by prefix covers its participants.
 */
export const useEventParticipants = (id: string) =>
  useQuery({
    queryKey: calendarQueryKeys.participants(id),
    queryFn: () => calendarService.participants(id),
  })

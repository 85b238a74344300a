import { z } from 'zod'
import { type AvailableEventsApi, type EventsApi, eventStatuses } from '@/contract/events'
import { demandSight } from '../lib/access'
import { Refusal } from '../lib/refusal'
import { type Handlers, ok } from '../lib/routes'
import { sharedTexts } from '../lib/sharedTexts'
import { availableEvents } from './availableEvents'
import { eventDraft, newEvent, noteDraft } from './eventFields'
import type { EventNoteStore } from './eventNoteStore'
import type { EventStore } from './eventStore'

const eventFilter = z.object({
  status: z.enum(eventStatuses).optional(),
  date: z.iso.date().optional(),
  startDate: z.iso.datetime().optional(),
  endDate: z.iso.datetime().optional(),
})

/** Ignores empty parameters. */
export function readEventFilter(query: Record<string, string | undefined>) {
  const given = Object.fromEntries(Object.entries(query).filter(([, value]) => value))
  const { data, error } = eventFilter.safeParse(given)
  if (error) throw new Refusal(400, sharedTexts.unknownValue(error.issues[0]!.path.join()))
  return data
}

export const eventRoutes = (events: EventStore, notes: EventNoteStore): Handlers<EventsApi> => ({
  'GET /events': { run: ({ rider, query }) => ok(events.longList(rider, readEventFilter(query))) },
  'GET /events/:id': { run: ({ rider, params }) => ok(events.get(rider, params.id)) },
  'POST /events': { body: newEvent, run: ({ rider, body }) => ok(events.add(rider, body)) },
  'PUT /events/:id': {
    body: eventDraft.partial(),
    run: ({ rider, params, body }) => ok(events.change(rider, params.id, body)),
  },
  'DELETE /events/:id': {
    run({ rider, params }) {
      events.remove(rider, params.id)
      return { success: true }
    },
  },

  'GET /events/:id/stats': {
    run({ rider, params }) {
      demandSight(rider, 'sessions')
      return ok(events.stats(rider, params.id))
    },
  },
  'GET /events/:id/track-stats': {
    run({ rider, params }) {
      demandSight(rider, 'sessions', 'tracks')
      return ok(events.trackStats(rider, params.id))
    },
  },

  'GET /events/:id/notes': { run: ({ rider, params }) => ok(notes.list(rider, params.id)) },
  'POST /events/:id/notes': {
    body: noteDraft,
    run: ({ rider, params, body }) => ok(notes.add(rider, params.id, body)),
  },
  'PUT /events/:id/notes/:noteId': {
    body: noteDraft.pick({ title: true, content: true }).partial(),
    run: ({ rider, params, body }) => ok(notes.change(rider, params.id, params.noteId, body)),
  },
  'DELETE /events/:id/notes/:noteId': {
    run({ rider, params }) {
      notes.remove(rider, params.id, params.noteId)
      return { success: true }
    },
  },
  'POST /events/:id/notes/:noteId/pin': {
    run: ({ rider, params }) => ok(notes.togglePin(rider, params.id, params.noteId)),
  },
})

export const availableEventRoutes = (clock: () => Date): Handlers<AvailableEventsApi> => ({
  'GET /events/available': { run: () => ok(availableEvents(clock())) },
})

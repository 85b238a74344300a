/*
 * Connects the HTTP requests for an event's checklist with the store passed in. A handler hands
 * over the rider and the ids from the path, and leaves it to the store to look up the event for
 * that rider. Items in a body are first described by the zod schema that also names the store's
 * columns.
 */
import { z } from 'zod'
import type { EventChecklistApi } from '@/contract/events'
import { demandSight } from '../lib/access'
import type { Handlers } from '../lib/routes'
import type { EventChecklistStore } from './eventChecklistStore'
import { checklistItem } from './eventFields'

export const eventChecklistRoutes = (lists: EventChecklistStore): Handlers<EventChecklistApi> => ({
  'GET /events/:id/checklist': { run: ({ rider, params }) => lists.list(rider, params.id) },
  'GET /events/:id/checklist/stats': {
    run: ({ rider, params }) => lists.stats(rider, params.id),
  },
  'POST /events/:id/checklist': {
    body: checklistItem,
    run: ({ rider, params, body }) => lists.add(rider, params.id, body),
  },
  'POST /events/:id/checklist/bulk': {
    body: z.object({ items: z.array(checklistItem).max(500) }),
    // The client gets a number instead of the items: a body with three items gives { created: 3 }.
    run: ({ rider, params, body }) => ({
      created: lists.addAll(rider, params.id, body.items).length,
    }),
  },
  'POST /events/:id/checklist/copy-global': {
    run({ rider, params }) {
      // The copy shows items of the rider's global checklist, so a mechanic with rights to the
      // event also needs sight of checklists.
      demandSight(rider, 'checklists')
      return { created: lists.copyGlobal(rider, params.id).length }
    },
  },
  'POST /events/:id/checklist/:itemId/toggle': {
    run: ({ rider, params }) => lists.toggle(rider, params.id, params.itemId),
  },
  'DELETE /events/:id/checklist/:itemId': {
    need: 'write',
    run({ rider, params }) {
      lists.remove(rider, params.id, params.itemId)
      return { success: true }
    },
  },
})

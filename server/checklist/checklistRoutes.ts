/*
 * Answers the checklist requests by handing the rider and the request data to the store, then
 * wrapping the result for the reply. Items are looked up for `rider`, and a refusal thrown in the
 * store is not caught here.
 */
import type { ChecklistApi } from '@/contract/checklist'
import { type Handlers, ok } from '../lib/routes'
import { checklistChanges, checklistDraft } from './checklistFields'
import type { ChecklistStore } from './checklistStore'

export const checklistRoutes = (checklist: ChecklistStore): Handlers<ChecklistApi> => ({
  'GET /checklist': { run: ({ rider }) => ok(checklist.list(rider)) },
  'POST /checklist': {
    body: checklistDraft,
    run({ rider, body }) {
      const { item, status } = checklist.add(rider, body)
      // `status` tells a new item (`created`) from one that was already on the list (`skipped`).
      return { ...ok(item), status }
    },
  },
  'PUT /checklist/:id': {
    body: checklistChanges,
    run: ({ rider, params, body }) => ok(checklist.change(rider, params.id, body)),
  },
  'DELETE /checklist/:id': {
    run({ rider, params }) {
      checklist.remove(rider, params.id)
      return { success: true }
    },
  },
  'POST /checklist/reset': { run: ({ rider }) => ok({ count: checklist.reset(rider) }) },
  'POST /checklist/cleanup': {
    need: 'own',
    run: ({ rider }) => ok({ count: checklist.cleanUp(rider) }),
  },
})

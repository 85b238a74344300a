/*
 * Maps the motorcycle endpoints onto the store: `rider` goes in as the owner whose motorcycles are
 * meant, and adding also passes on the id of `user`, the author.
 */
import type { MotorcyclesApi } from '@/contract/motorcycles'
import { type Handlers, ok } from '../lib/routes'
import type { AsRead } from '../sharing/asRead'
import { motorcycleDraft } from './motorcycleFields'
import type { MotorcycleStore } from './motorcycleStore'

export const motorcycleRoutes = (
  motorcycles: MotorcycleStore,
  asRead: AsRead,
): Handlers<MotorcyclesApi> => ({
  'GET /motorcycles': {
    // Only the exact text 'true' includes archived motorcycles; a missing value or '1' does not.
    run: ({ rider, query }) => ok(motorcycles.list(rider, query.includeArchived === 'true')),
  },
  'GET /motorcycles/:id': {
    run: ({ rider, user, params }) => ok(asRead(motorcycles.get(rider, params.id), rider, user)),
  },
  'POST /motorcycles': {
    body: motorcycleDraft,
    run: ({ rider, user, body }) => ok(motorcycles.add(rider, user.id, body)),
  },
  'PUT /motorcycles/:id': {
    body: motorcycleDraft.partial(),
    run: ({ rider, params, body }) => ok(motorcycles.change(rider, params.id, body)),
  },
  'DELETE /motorcycles/:id': {
    run({ rider, params }) {
      // Throws a 404 when the rider has no such motorcycle in sight, so success is not reported
      // then.
      motorcycles.archive(rider, params.id)
      return { success: true }
    },
  },
})

/*
 * Connects the spare part endpoints to the stores for parts and their uses, handing on the rider
 * with the parameters, query or validated body. Which parts a rider may reach is decided in the
 * queries of the part store, not here.
 */
import type { SparePartsApi } from '@/contract/spareParts'
import { type Handlers, ok } from '../lib/routes'
import { sparePartDraft } from './sparePartFields'
import type { SparePartStore } from './sparePartStore'
import type { UsageStore } from './usageStore'

export const sparePartRoutes = (
  parts: SparePartStore,
  usages: UsageStore,
): Handlers<SparePartsApi> => ({
  'GET /spare-parts': { run: async ({ rider, query }) => ok(await parts.gather(rider, query)) },
  'GET /spare-parts/stats': { run: ({ rider }) => ok(parts.stats(rider)) },
  'GET /spare-parts/:id': { run: ({ rider, params }) => ok(parts.get(rider, params.id)) },
  'POST /spare-parts': {
    body: sparePartDraft.partial().required({ name: true, category: true }),
    run: ({ rider, body }) => ok(parts.add(rider, body)),
  },
  'PUT /spare-parts/:id': {
    body: sparePartDraft.partial(),
    // Fields left out stay as they are, apart from the status, which the store may derive again.
    run: ({ rider, params, body }) => ok(parts.change(rider, params.id, body)),
  },
  'DELETE /spare-parts/:id': {
    need: 'write', // archives only, so the right to write is enough
    run({ rider, params }) {
      parts.archive(rider, params.id)
      return { success: true }
    },
  },
  'GET /spare-parts/:id/usage': {
    run({ rider, params }) {
      // Called for its refusal: an unknown id gives 404 instead of an empty list. Archived parts
      // pass.
      parts.get(rider, params.id)
      return ok(usages.ofPart(rider, params.id))
    },
  },
})

/*
 * Connects the tire endpoints to the tire store. Bodies are described by the field schemas, and
 * what the store returns is wrapped with `ok`; refusals are thrown by the store, so no handler
 * deals with them. The catalogue has routes of its own because it needs neither store nor rider.
 */
import type { TiresApi } from '@/contract/tires'
import { type Handlers, ok } from '../lib/routes'
import type { AsRead } from '../sharing/asRead'
import { officialTires } from './officialTires'
import { newTire, tireDraft } from './tireFields'
import type { TireStore } from './tireStore'

/**
 * `tireRoutes` omits exactly these keys, so the compiler demands a handler for each remaining
 * endpoint there.
 */
type CatalogueApi = Pick<TiresApi, 'GET /tires/official-tires'>

/** The same for all users, whichever rider a mechanic has selected. */
export const tireCatalogueRoutes: Handlers<CatalogueApi> = {
  'GET /tires/official-tires': { run: () => ok(officialTires) },
}

export const tireRoutes = (
  tires: TireStore,
  asRead: AsRead,
): Handlers<Omit<TiresApi, keyof CatalogueApi>> => ({
  'GET /tires': {
    // Only the exact text "true" includes archived tires; a missing or different value leaves them
    // out.
    run: ({ rider, query }) => ok(tires.list(rider, query.includeArchived === 'true')),
  },
  'GET /tires/:id': {
    run: ({ rider, user, params }) => ok(asRead(tires.get(rider, params.id), rider, user)),
  },
  'POST /tires': { body: newTire, run: ({ rider, body }) => ok(tires.add(rider, body)) },
  'PUT /tires/:id': {
    body: tireDraft.partial(),
    run: ({ rider, params, body }) => ok(tires.change(rider, params.id, body)),
  },
  'DELETE /tires/:id': {
    run({ rider, params }) {
      tires.archive(rider, params.id)
      return { success: true }
    },
  },
})

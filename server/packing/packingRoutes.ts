import type { PackingApi } from '@/contract/packing'
import { type Handlers, ok } from '../lib/routes'
import { packingFacts, type PackingSources } from './packingFacts'
import { suggestPacking } from './packingRules'

export const packingRoutes = (sources: PackingSources): Handlers<PackingApi> => ({
  'GET /packing-suggestions/events/:id': {
    need: 'own', // the reasons tell of tires, parts and rides that a mechanic need not see
    run: async ({ rider, params, query }) =>
      ok({
        suggestions: suggestPacking(await packingFacts(rider, params.id, sources), query.locale),
        isComputed: true,
      }),
  },
})

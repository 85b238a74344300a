/*
 * Serves the packing suggestions for one event: gathers the facts, computes a list by rules and,
 * if a text model is configured, lets it write the final one.
 */
import type { PackingApi } from '@/contract/packing'
import type { AskModel } from '../lib/textModel'
import { type Handlers, ok } from '../lib/routes'
import { packingFacts, type PackingSources } from './packingFacts'
import { packingByModel } from './packingModel'
import { suggestPacking } from './packingRules'

export const packingRoutes = (
  sources: PackingSources,
  askModel: AskModel | undefined,
): Handlers<PackingApi> => ({
  'GET /packing-suggestions/events/:id': {
    need: 'own', // the reasons mention tires, parts and sessions that a mechanic may not be allowed to see
    perMinute: 30,
    // The rules run first because the model builds on their list, which is also the answer, marked
    // `isComputed`, when no usable text comes back.
    async run({ rider, params, query: { locale } }) {
      const facts = await packingFacts(rider, params.id, sources)
      const computed = suggestPacking(facts, locale)
      const written = askModel && (await packingByModel(askModel, { facts, computed, locale }))
      return ok(written ? { suggestions: written } : { suggestions: computed, isComputed: true })
    },
  },
})

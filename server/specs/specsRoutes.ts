/*
 * Serves the motorcycle catalogue, which is computed once when its module loads.
 */
import type { SpecsApi } from '@/contract/specs'
import { type Handlers, ok } from '../lib/routes'
import { motorcycleSpecs } from './motorcycleSpecs'

export const specsRoutes: Handlers<SpecsApi> = {
  'GET /specs/motorcycles': { run: () => ok(motorcycleSpecs) },
}

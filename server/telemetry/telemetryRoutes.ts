import type { TelemetryApi } from '@/contract/telemetry'
import { type Handlers, ok } from '../lib/routes'

/** Nobody can store a recording yet, so there is none to learn the corners from. */
export const telemetryRoutes: Handlers<TelemetryApi> = {
  'GET /telemetry/tracks/:id/corner-suggestions': { run: () => ok({ suggestions: [] }) },
}

import type { Envelope } from './api'

/** A corner that the rider's latest recording on the track shows. */
export type CornerSuggestion = { cornerNum: number; apexLat: number; apexLng: number }

export type TelemetryApi = {
  'GET /telemetry/tracks/:id/corner-suggestions': {
    reply: Envelope<{ suggestions: CornerSuggestion[] }>
  }
}

/** To be served once recordings are stored. Status 425: the figures are still being worked out. */
export type CornerFactsApi = {
  'GET /telemetry/sessions/:id/corner-facts': { reply: Envelope<unknown[]> }
}

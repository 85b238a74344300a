/*
 * Lists the official circuits and looks up places by name, handing the official tracks to
 * `findPlaces` as candidates.
 */
import { z } from 'zod'
import type { TrackSearchApi } from '@/contract/tracks'
import { message } from '../lib/checked'
import { Refusal } from '../lib/refusal'
import { type Handlers, ok } from '../lib/routes'
import type { OfficialTrackStore } from './officialTrackStore'
import { findPlaces } from './places'
import { texts } from './texts'

/**
 * The location is trimmed before its length is checked, so blanks alone are refused.
 */
const question = z.object({
  location: z.string().trim().min(1, message(texts.enterPlace)).max(200),
  country: z.string().max(200).optional(),
})

export const trackSearchRoutes = (officials: OfficialTrackStore): Handlers<TrackSearchApi> => ({
  'GET /tracks/official-tracks': { run: () => ok(officials.circuitList()) },
  'POST /tracks/geocode': {
    body: question,
    perMinute: 60,
    async run({ body }) {
      const results = await findPlaces(body, officials.list())
      // An empty result is answered as a 404 with a message, not as a successful empty list.
      if (!results.length) throw new Refusal(404, texts.placeNotFound)
      return { success: true, results }
    },
  },
})

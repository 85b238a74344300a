/*
 * Reads, saves and deletes the corners and sector lines of a track for the selected rider.
 * GeometryStore does the work and returns the resulting geometry with its source, which is spread
 * into the reply next to success rather than wrapped in data. Replies to corner changes also list
 * the recordings on the track.
 */
import { z } from 'zod'
import { mostCorners, mostSectors, type TrackGeometryApi } from '@/contract/tracks'
import type { Owner } from '../lib/access'
import type { Handlers } from '../lib/routes'
import type { TelemetryStore } from '../telemetry/telemetryStore'
import type { GeometryStore } from './geometryStore'
import { corner, sector } from './trackFields'

/** Corner figures are computed on every read, so a change affects all recordings on the track. */
const reanalysis = (recordings: TelemetryStore, rider: Owner, trackId: string) => ({
  reExtractionTriggeredForSessionIds: recordings.idsAt(rider, trackId),
})

export const geometryRoutes = (
  geometry: GeometryStore,
  recordings: TelemetryStore,
): Handlers<TrackGeometryApi> => ({
  'GET /tracks/:id/corner-geometry': {
    run: ({ rider, params }) => ({ success: true, ...geometry.corners(rider, params.id) }),
  },
  'PUT /tracks/:id/corner-geometry': {
    body: z.object({ corners: z.array(corner).max(mostCorners) }),
    // A corner that the body leaves out keeps its stored state: saving adds or overwrites but does
    // not remove.
    run: ({ rider, params, body }) => ({
      success: true,
      ...geometry.saveCorners(rider, params.id, body.corners),
      ...reanalysis(recordings, rider, params.id),
    }),
  },
  'DELETE /tracks/:id/corner-geometry/:cornerNumber': {
    need: 'write', // deleting a corner needs the right to write, not the right to delete the track
    // The parameter is text. Anything that is not a number becomes NaN, which equals no corner
    // number, so the store refuses it with 404.
    run: ({ rider, params }) => ({
      success: true,
      ...geometry.deleteCorner(rider, params.id, Number(params.cornerNumber)),
      ...reanalysis(recordings, rider, params.id),
    }),
  },
  'GET /tracks/:id/sector-override': {
    run: ({ rider, params }) => ({ success: true, ...geometry.sectors(rider, params.id) }),
  },
  'PUT /tracks/:id/sector-override': {
    body: z.object({ sectors: z.array(sector).max(mostSectors) }),
    // Unlike corner changes, sector changes report no session ids.
    run: ({ rider, params, body }) => ({
      success: true,
      ...geometry.saveSectors(rider, params.id, body.sectors),
    }),
  },
  'DELETE /tracks/:id/sector-override/:sectorNumber': {
    need: 'write',
    run: ({ rider, params }) => ({
      success: true,
      ...geometry.deleteSector(rider, params.id, Number(params.sectorNumber)),
    }),
  },
})

/*
 * Connects the track addresses to the store and wraps its results into replies. `rider` is the one
 * whose tracks are meant and `user` the one who asks; they differ when a mechanic works for a
 * rider. Bodies are described by the schemas of `trackFields.ts`, and refusals thrown in the store
 * pass through these handlers.
 */
import type { TracksApi } from '@/contract/tracks'
import { type Handlers, ok } from '../lib/routes'
import type { TelemetryStore } from '../telemetry/telemetryStore'
import { officialTrack, trackDraft } from './trackFields'
import type { TrackStore } from './trackStore'

/**
 * There is no text for a failed import, because `addOfficial` throws in that case.
 */
const messages = {
  added: 'The track is now among your tracks',
  skipped: 'You have this track already',
}

export const trackRoutes = (
  tracks: TrackStore,
  recordings: TelemetryStore,
): Handlers<TracksApi> => ({
  'GET /tracks': {
    // The query holds text, so anything but 'true' leaves archived tracks out.
    run: ({ rider, user, query }) =>
      ok(
        tracks.list(rider, user.id, {
          ...query,
          includeArchived: query.includeArchived === 'true',
        }),
      ),
  },
  'GET /tracks/:id': {
    run: ({ rider, user, params }) => ok(tracks.get(rider, params.id, user.id)),
  },
  'POST /tracks': {
    body: trackDraft,
    run: ({ rider, user, body }) => ok(tracks.add(rider, user.id, body)),
  },
  'PUT /tracks/:id': {
    body: trackDraft.partial(),
    async run({ rider, user, params, body }) {
      const track = tracks.change(rider, params.id, user.id, body)
      // the form sends only the changed end of the line
      const moves = Object.keys(body).some((member) => member.startsWith('startFinish'))
      // Runs after the change, so that the new line is already stored. Clearing the line counts
      // too, as a null member is still a key of the body.
      if (moves) await recordings.timed(rider, params.id)
      return ok(track)
    },
  },
  'DELETE /tracks/:id': {
    run({ rider, params }) {
      tracks.archive(rider, params.id)
      return { success: true }
    },
  },
  'POST /tracks/add-from-official': {
    body: officialTrack,
    run({ rider, body }) {
      const { status } = tracks.addOfficial(rider, body)
      return { success: true, status, message: messages[status] }
    },
  },
})

/*
 * Offers the official tracks and their upkeep to administrators: each route demands the role ADMIN
 * and hands the work to the official track store. Apart from the two lists, the calls pass the
 * administrator's own id along with the track's, so the store knows who is acting.
 */
import type { AdminTracksApi } from '@/contract/adminTracks'
import { type Handlers, ok } from '../lib/routes'
import type { OfficialTrackStore } from './officialTrackStore'
import { adminTrackChanges } from './trackFields'

export const adminTrackRoutes = (officials: OfficialTrackStore): Handlers<AdminTracksApi> => ({
  'GET /admin/tracks/official': { role: 'ADMIN', run: () => ok(officials.list()) },
  'GET /admin/tracks/user-created': { role: 'ADMIN', run: () => ok(officials.userCreated()) },
  'GET /admin/tracks/:id': {
    role: 'ADMIN',
    run: ({ user, params }) => ok(officials.see(user.id, params.id)),
  },
  'PUT /admin/tracks/:id': {
    role: 'ADMIN',
    body: adminTrackChanges,
    run: ({ user, params, body }) => ok(officials.change(user.id, params.id, body)),
  },
  'DELETE /admin/tracks/:id': {
    role: 'ADMIN',
    run({ user, params }) {
      officials.archive(user.id, params.id)
      return { success: true }
    },
  },
  'POST /admin/tracks/:id/promote': {
    role: 'ADMIN',
    run: ({ user, params }) => ok(officials.promote(user.id, params.id)),
  },
})

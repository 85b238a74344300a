import type { Envelope, Outcome } from './api'
import type { DrawnTrack, Track, TrackDraft } from './tracks'

/** Changes to an official track, which may lack its length. */
export type AdminTrackDraft = Partial<Omit<TrackDraft, 'length'>> & { length?: number | null }

/** A rider's track, with its creator and how often it was used. */
export type UserCreatedTrack = Track & {
  userId: string
  user: { name: string; email: string }
  _count: { sessions: number }
}

export type AdminTracksApi = {
  'GET /admin/tracks/official': { reply: Envelope<Track[]> }
  /** Only tracks with an outline, a line or corners on the map. */
  'GET /admin/tracks/user-created': { reply: Envelope<UserCreatedTrack[]> }
  /** An official track, or one that the administrator has created and not yet published. */
  'GET /admin/tracks/:id': { reply: Envelope<DrawnTrack> }
  'PUT /admin/tracks/:id': { body: AdminTrackDraft; reply: Envelope<DrawnTrack> }
  'DELETE /admin/tracks/:id': { reply: Outcome }
  'POST /admin/tracks/:id/promote': { reply: Envelope<DrawnTrack> }
}

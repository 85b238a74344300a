import type { Envelope, Outcome } from './api'
import type { DrawnTrack, Track, TrackDraft } from './tracks'

/** Changes to an official track, which may lack its length. */
export type AdminTrackDraft = Partial<Omit<TrackDraft, 'length'>> & { length?: number | null }

/** A track of a rider, with whoever made it and what was ridden on it. */
export type UserCreatedTrack = Track & {
  userId: string
  user: { name: string; email: string }
  _count: { sessions: number }
}

export type AdminTracksApi = {
  'GET /admin/tracks/official': { reply: Envelope<Track[]> }
  /** Those with anything drawn on the map. */
  'GET /admin/tracks/user-created': { reply: Envelope<UserCreatedTrack[]> }
  /** An official track, one of a rider, or one of the administrator's own that he prepares to be official. */
  'GET /admin/tracks/:id': { reply: Envelope<DrawnTrack> }
  'PUT /admin/tracks/:id': { body: AdminTrackDraft; reply: Envelope<DrawnTrack> }
  'DELETE /admin/tracks/:id': { reply: Outcome }
  'POST /admin/tracks/:id/promote': { reply: Envelope<DrawnTrack> }
}

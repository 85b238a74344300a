import type { Envelope, Outcome } from './api'
import type { OfficialTrack, Track } from './tracks'
import type { UserSummary } from './users'

export const eventStatuses = ['interested', 'booked'] as const
export type EventStatus = (typeof eventStatuses)[number]

/** Before the first day, on the days themselves, and after them. */
export const eventPhases = ['preparation', 'active', 'completed'] as const
export type EventPhase = (typeof eventPhases)[number]

/** What the rider enters. */
export type EventDraft = {
  trackId: string
  organizer: string | null
  /** Noon in the rider's time zone: the same calendar day nearly everywhere. */
  startDate: string
  /** The last day, in the same form; null if the event takes one day. */
  endDate: string | null
  /** Without a currency. */
  price: number | null
  info: string | null
  url: string | null
  status: EventStatus
}

/** The track is one of the rider's own (`trackId`), or an official one, which is then added to his tracks. */
export type NewEvent = Pick<EventDraft, 'startDate'> &
  Partial<EventDraft> & { officialTrackData?: Pick<OfficialTrack, 'Circuit' | 'Location'> }

export type EventTrack = Pick<
  Track,
  'id' | 'name' | 'location' | 'country' | 'latitude' | 'longitude' | 'length'
>

/** A rider's track day. Dates are texts in replies and `Date` objects in the client. */
export type Event<Day = Date> = Omit<EventDraft, 'startDate' | 'endDate'> & {
  id: string
  startDate: Day | null
  endDate: Day | null
  track?: EventTrack
  /** The owner, if it belongs to somebody else. */
  rider?: UserSummary
}

/** A track day offered by an organiser. Its track is a text, not a record. */
export type AvailableEvent<Day = Date> = {
  id: string
  trackName: string
  organizer: string | null
  startDate: Day | null
  endDate: Day | null
  price: number | null
  info: string | null
  url: string | null
  /** Invented sample data. */
  isSample: boolean
}

/** Riders write `user_note`, the coach the others. */
export type EventNoteType = 'user_note' | 'ai_insight' | 'ai_debrief'

export type EventNote = {
  id: string
  phase: EventPhase
  type: EventNoteType
  title: string | null
  /** Plain text if written by a rider, Markdown if by the coach. */
  content: string
  isPinned: boolean
  createdAt: string
}

export type EventNoteDraft = {
  phase: EventPhase
  type: 'user_note'
  title?: string | null
  content: string
}

/** Statistics of the event's sessions, in milliseconds and kilometres. */
export type EventStats = {
  sessionCount: number
  totalLaps: number
  bestLapTime: number | null
  /** "1:43.250". */
  bestLapFormatted: string | null
  totalDistance: number
}

/** Statistics of all the rider's sessions at this track. */
export type EventTrackStats = {
  personalBestAtTrack: number | null
  totalSessionsAtTrack: number
  totalLapsAtTrack: number
  cornerNotesCount: number
}

/** The equipment as planned, and as really used. */
export type EquipmentKind = 'planned' | 'actual'

export type EquipmentDraft = {
  motorcycleId: string | null
  setupId: string | null
  frontTireId: string | null
  rearTireId: string | null
}

export type EquipmentSet = EquipmentDraft & { setup: { id: string; name: string } | null }

export type EventEquipment = Record<EquipmentKind, EquipmentSet | null>

export const checklistCategories = ['before_event', 'at_track', 'post_event'] as const
export type ChecklistCategory = (typeof checklistCategories)[number]

export type EventChecklistDraft = {
  name: string
  category?: ChecklistCategory | null
  /** Accepted from a packing suggestion. */
  isAiGenerated?: boolean
}

export type EventChecklistItem = {
  id: string
  name: string
  category: ChecklistCategory | null
  isChecked: boolean
  isAiGenerated: boolean
}

/** All categories together; `progress` from 0 to 100. */
export type EventChecklistStats = { checked: number; total: number; progress: number }

export type EventFilter = {
  status?: EventStatus
  /** Events on this day, like "2026-06-14". */
  date?: string
  /** Events between these two moments. */
  startDate?: string
  endDate?: string
}

export type EventsApi = {
  /** The earliest come first. */
  'GET /events': { query: EventFilter; reply: Envelope<Event<string>[]> }
  'GET /events/:id': { reply: Envelope<Event<string>> }
  /** A second event with the same track, day and organiser is refused with "duplicateEvent". */
  'POST /events': { body: NewEvent; reply: Envelope<Event<string>> }
  'PUT /events/:id': { body: Partial<EventDraft>; reply: Envelope<Event<string>> }
  /** Its sessions are kept. */
  'DELETE /events/:id': { reply: Outcome }

  'GET /events/:id/stats': { reply: Envelope<EventStats> }
  'GET /events/:id/track-stats': { reply: Envelope<EventTrackStats> }

  'GET /events/:id/notes': { reply: Envelope<EventNote[]> }
  'POST /events/:id/notes': { body: EventNoteDraft; reply: Envelope<EventNote> }
  'PUT /events/:id/notes/:noteId': {
    body: { title?: string | null; content?: string }
    reply: Envelope<EventNote>
  }
  'DELETE /events/:id/notes/:noteId': { reply: Outcome }
  /** Pins or unpins a note. */
  'POST /events/:id/notes/:noteId/pin': { reply: Envelope<EventNote> }
}

export type AvailableEventsApi = {
  'GET /events/available': { reply: Envelope<AvailableEvent<string>[]> }
}

/** Planned and actual equipment are saved separately. Replies have no envelope. */
export type EventEquipmentApi = {
  'GET /events/:id/equipment': { reply: EventEquipment }
  'POST /events/:id/equipment/planned': { body: Partial<EquipmentDraft>; reply: EventEquipment }
  'POST /events/:id/equipment/actual': { body: Partial<EquipmentDraft>; reply: EventEquipment }
}

export type EventChecklistApi = {
  'GET /events/:id/checklist': { reply: EventChecklistItem[] }
  'GET /events/:id/checklist/stats': { reply: EventChecklistStats }
  'POST /events/:id/checklist': { body: EventChecklistDraft; reply: EventChecklistItem }
  'POST /events/:id/checklist/bulk': {
    body: { items: EventChecklistDraft[] }
    reply: { created: number }
  }
  /** Copies the items of the rider's own checklist that are missing here. */
  'POST /events/:id/checklist/copy-global': { reply: { created: number } }
  'POST /events/:id/checklist/:itemId/toggle': { reply: EventChecklistItem }
  'DELETE /events/:id/checklist/:itemId': { reply: Outcome }
}

/** Events of all riders who share them with the mechanic, not only of the chosen one. */
export type SharedEventsApi = {
  'GET /sharing/shared/events': { reply: Outcome & { events: Event<string>[] } }
  'GET /sharing/shared/events/:id': { reply: Envelope<Event<string>> }
}

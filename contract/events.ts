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
  /** Noon of the first day where the rider is, so that it is the same day nearly everywhere. */
  startDate: string
  /** Likewise the last day; null when it is the first. */
  endDate: string | null
  /** In no currency of its own. */
  price: number | null
  info: string | null
  url: string | null
  status: EventStatus
}

/** At one of the rider's tracks, or at one of the official list that he may not have yet. */
export type NewEvent = Pick<EventDraft, 'startDate'> &
  Partial<EventDraft> & { officialTrackData?: Pick<OfficialTrack, 'Circuit' | 'Location'> }

export type EventTrack = Pick<
  Track,
  'id' | 'name' | 'location' | 'country' | 'latitude' | 'longitude' | 'length'
>

/** A track day of a rider. Its days travel as texts; screens have them as dates. */
export type Event<Day = Date> = Omit<EventDraft, 'startDate' | 'endDate'> & {
  id: string
  startDate: Day | null
  endDate: Day | null
  track?: EventTrack
  /** Whose it is, on events that riders share. */
  rider?: UserSummary
}

/** A track day that is offered to everybody. It names its track in words. */
export type AvailableEvent<Day = Date> = {
  id: string
  trackName: string
  organizer: string | null
  startDate: Day | null
  endDate: Day | null
  price: number | null
  info: string | null
  url: string | null
  /** Made up, to try things out. */
  isSample: boolean
}

/** Riders write the first, the coach the others. */
export type EventNoteType = 'user_note' | 'ai_insight' | 'ai_debrief'

export type EventNote = {
  id: string
  phase: EventPhase
  type: EventNoteType
  title: string | null
  /** Plain text of a rider, Markdown of the coach. */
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

/** The sessions of the event; milliseconds and kilometres. */
export type EventStats = {
  sessionCount: number
  totalLaps: number
  bestLapTime: number | null
  /** "1:43.250". */
  bestLapFormatted: string | null
  totalDistance: number
}

/** All that the rider has done at the event's track. */
export type EventTrackStats = {
  personalBestAtTrack: number | null
  totalSessionsAtTrack: number
  totalLapsAtTrack: number
  cornerNotesCount: number
}

/** What the rider means to ride on, and what he did ride on. */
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
  /** Taken over from a suggestion. */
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
  /** The same track, day and organiser again is refused as "duplicateEvent". */
  'POST /events': { body: NewEvent; reply: Envelope<Event<string>> }
  'PUT /events/:id': { body: Partial<EventDraft>; reply: Envelope<Event<string>> }
  /** Its sessions stay. */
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
  /** Pins a note, or takes the pin away. */
  'POST /events/:id/notes/:noteId/pin': { reply: Envelope<EventNote> }
}

export type AvailableEventsApi = {
  'GET /events/available': { reply: Envelope<AvailableEvent<string>[]> }
}

/** Both sets are saved apart. Replies come bare, as those of the checklist do. */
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
  /** Adds what is on the rider's own checklist and not yet on this one. */
  'POST /events/:id/checklist/copy-global': { reply: { created: number } }
  'POST /events/:id/checklist/:itemId/toggle': { reply: EventChecklistItem }
  'DELETE /events/:id/checklist/:itemId': { reply: Outcome }
}

/** What riders share with the signed-in mechanic, whomever he has chosen to work for. */
export type SharedEventsApi = {
  'GET /sharing/shared/events': { reply: Outcome & { events: Event<string>[] } }
  'GET /sharing/shared/events/:id': { reply: Envelope<Event<string>> }
}

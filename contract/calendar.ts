import type { Outcome, RawFile } from './api'

/** In characters. */
export const calendarEventTitle = { least: 3, most: 200 }

export const calendarEventTypes = [
  'RACE',
  'TEST_DAY',
  'PRACTICE',
  'MEETING',
  'MAINTENANCE',
  'TRAVEL',
  'OTHER',
] as const
export type CalendarEventType = (typeof calendarEventTypes)[number]

export const calendarEventStatuses = ['SCHEDULED', 'CONFIRMED', 'CANCELLED', 'COMPLETED'] as const
export type CalendarEventStatus = (typeof calendarEventStatuses)[number]

/** The answers to an invitation. */
export const rsvpAnswers = ['ATTENDING', 'MAYBE', 'DECLINED'] as const
export type RsvpAnswer = (typeof rsvpAnswers)[number]
export type RsvpStatus = 'INVITED' | RsvpAnswer

/** How the calendar names people. */
export type CalendarPerson = { firstName: string; lastName: string; email: string }

/** All occurrences of a recurring event have the same `id`. */
export type CalendarEvent = {
  id: string
  title: string
  description: string | null
  type: CalendarEventType
  status: CalendarEventStatus
  startDate: string
  endDate: string | null
  allDay: boolean
  trackId: string | null
  track: { name: string; location: string } | null
  customLocation: string | null
  /** A hex colour, such as "#1976d2". */
  color: string | null
  isRecurring: boolean
  /** An iCalendar RRULE: */
  recurrenceRule: string | null
  /**
   * The time zone of the event, like "Europe/Warsaw". A recurring event keeps its local time when
   * daylight saving changes.
   */
  timeZone: string | null
  createdBy: CalendarPerson
  createdAt: string
  updatedAt: string
}

export type CalendarEventDraft = {
  title: string
  description?: string | null
  type: CalendarEventType
  status: CalendarEventStatus
  startDate: string
  endDate?: string | null
  allDay: boolean
  trackId?: string | null
  customLocation?: string | null
  color?: string | null
  isRecurring: boolean
  recurrenceRule?: string | null
  timeZone?: string
}

/** Events that overlap the time from `startDate` to `endDate`. Without it all events, recurring ones once. */
export type CalendarFilter = {
  teamId?: string
  startDate?: string
  endDate?: string
  type?: CalendarEventType
  status?: CalendarEventStatus
}

export type EventParticipant = {
  id: string
  userId: string
  user: CalendarPerson
  status: RsvpStatus
  isRequired: boolean
  role?: string
  respondedAt?: string
  note?: string
}

export type CalendarNote = {
  id: string
  content: string
  author: CalendarPerson
  createdAt: string
  isEdited: boolean
}

export type CalendarApi = {
  'GET /calendar/events': { query: CalendarFilter; reply: Outcome & { events: CalendarEvent[] } }
  'POST /calendar/events': {
    body: CalendarEventDraft & { teamId: string }
    reply: Outcome & { event: CalendarEvent }
  }
  'GET /calendar/events/:id': { reply: Outcome & { event: CalendarEvent } }
  'PUT /calendar/events/:id': {
    body: Partial<CalendarEventDraft>
    reply: Outcome & { event: CalendarEvent }
  }
  'DELETE /calendar/events/:id': { reply: Outcome }
  /** An iCalendar document. */
  'GET /calendar/export': { query: CalendarFilter; reply: RawFile }
}

export type EventParticipantsApi = {
  'GET /calendar/events/:id/participants': {
    reply: Outcome & { participants: EventParticipant[] }
  }
  'POST /calendar/events/:id/participants': {
    body: { userId: string; isRequired?: boolean; role?: string }
    reply: Outcome
  }
  /** Users can answer only for themselves. */
  'PUT /calendar/events/:id/participants/:userId': {
    body: { status: RsvpAnswer; note?: string | null }
    reply: Outcome
  }
  'DELETE /calendar/events/:id/participants/:userId': { reply: Outcome }
}

export type CalendarNotesApi = {
  'GET /calendar/events/:id/notes': { reply: Outcome & { notes: CalendarNote[] } }
  'POST /calendar/events/:id/notes': {
    body: { content: string }
    reply: Outcome & { note: CalendarNote }
  }
  'PUT /calendar/notes/:id': { body: { content: string }; reply: Outcome }
  'DELETE /calendar/notes/:id': { reply: Outcome }
}

import type { Outcome } from './api'
import type { RawFile } from './tasks'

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

/** What somebody who was invited can say. */
export const rsvpAnswers = ['ATTENDING', 'MAYBE', 'DECLINED'] as const
export type RsvpAnswer = (typeof rsvpAnswers)[number]
export type RsvpStatus = 'INVITED' | RsvpAnswer

/** How the calendar names people. */
export type CalendarPerson = { firstName: string; lastName: string; email: string }

/** Of an event that repeats, each occurrence has the same `id`. */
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
  /** "#" and six digits. */
  color: string | null
  isRecurring: boolean
  /** As iCalendar writes it: "FREQ=WEEKLY;BYDAY=MO". */
  recurrenceRule: string | null
  /** Where its clock ticks, like "Europe/Warsaw": a weekly meeting stays at six when summer ends. */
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

/** Events that overlap the time from `startDate` to `endDate`; without it all, repeated ones once. */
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
  /** People answer for themselves alone. */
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

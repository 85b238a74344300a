/*
 * Serves the notes on calendar events. Notes have no rights of their own here: each request first
 * loads the event through `calendar.get`, which throws if it is not in the user's team, and only
 * then reaches the note store.
 */
import type { CalendarNotesApi } from '@/contract/calendar'
import type { Handlers } from '../lib/routes'
import { noteDraft } from '../tasks/taskFields'
import type { NoteStore } from '../teams/noteStore'
import { toCalendarPerson } from '../teams/person'
import type { CalendarStore } from './calendarStore'

export function calendarNoteRoutes(
  calendar: CalendarStore,
  notes: NoteStore,
): Handlers<CalendarNotesApi> {
  const toNote = ({ author, ...note }: ReturnType<NoteStore['add']>) => ({
    ...note,
    author: toCalendarPerson(author),
  })
  /** Users may see a note if they may see its event. Throws otherwise. */
  const checked = (userId: string, id: string) => {
    // `recordOf` leads from the note to the event it belongs to. The event itself is not needed,
    // only the refusal.
    calendar.get(userId, notes.recordOf(id))
    return id
  }
  return {
    'GET /calendar/events/:id/notes': {
      run: ({ user, params }) => ({
        success: true,
        notes: notes.list(calendar.get(user.id, params.id).id).map(toNote),
      }),
    },
    'POST /calendar/events/:id/notes': {
      body: noteDraft,
      run: ({ user, params, body }) => ({
        success: true,
        note: toNote(notes.add(user.id, calendar.get(user.id, params.id).id, body)),
      }),
    },
    'PUT /calendar/notes/:id': {
      body: noteDraft,
      run({ user, params, body }) {
        // Arguments are evaluated first, so `checked` throws before anything is changed.
        notes.change(user.id, checked(user.id, params.id), body)
        return { success: true }
      },
    },
    'DELETE /calendar/notes/:id': {
      run({ user, params }) {
        notes.remove(user.id, checked(user.id, params.id))
        return { success: true }
      },
    },
  }
}

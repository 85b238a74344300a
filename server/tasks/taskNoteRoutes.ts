/*
 * Serves the notes of a task. Every route passes through `tasks.get` first, which answers 404 for
 * a task outside the user's team, and only then reads or changes notes. Routes with a note id also
 * check that the note belongs to that task.
 */
import type { TaskNotesApi } from '@/contract/tasks'
import { Refusal } from '../lib/refusal'
import type { Handlers } from '../lib/routes'
import { sharedTexts } from '../lib/sharedTexts'
import type { NoteStore } from '../teams/noteStore'
import { noteDraft } from './taskFields'
import type { TaskStore } from './taskStore'

export function taskNoteRoutes(tasks: TaskStore, notes: NoteStore): Handlers<TaskNotesApi> {
  /** Finds a comment only under its own task. */
  function find(userId: string, { id, noteId }: { id: string; noteId: string }) {
    // Called only for its refusal; the task it returns is not needed.
    tasks.get(userId, id)
    if (notes.recordOf(noteId) !== id) throw new Refusal(404, sharedTexts.noteNotFound)
    return noteId
  }
  return {
    'GET /tasks/:id/notes': {
      run: ({ user, params }) => ({
        success: true,
        notes: notes.list(tasks.get(user.id, params.id).id),
      }),
    },
    'POST /tasks/:id/notes': {
      body: noteDraft,
      run: ({ user, params, body }) => ({
        success: true,
        note: notes.add(user.id, tasks.get(user.id, params.id).id, body),
      }),
    },
    'PUT /tasks/:id/notes/:noteId': {
      body: noteDraft,
      run({ user, params, body }) {
        // `find` runs while the arguments are evaluated, so it refuses before `change` begins.
        notes.change(user.id, find(user.id, params), body)
        return { success: true }
      },
    },
    'DELETE /tasks/:id/notes/:noteId': {
      run({ user, params }) {
        notes.remove(user.id, find(user.id, params))
        return { success: true }
      },
    },
  }
}

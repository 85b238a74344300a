/*
 * Keeps the comments written on tasks and on calendar events, with one implementation that the
 * `kind` argument points at either table. Reading shares a single SELECT whose rows pass through
 * `toNote`. Adding returns the stored comment read back by its id, while changing and removing
 * first read the comment to compare its author with the user.
 */
import type { Database } from 'better-sqlite3'
import type { TaskNote } from '@/contract/tasks'
import { Refusal } from '../lib/refusal'
import { sharedTexts } from '../lib/sharedTexts'
import { table } from '../lib/table'
import { noteDraft } from '../tasks/taskFields'
import { personIn } from './person'
import { texts } from './texts'

type Draft = Pick<TaskNote, 'content'>
/**
 * The author arrives as JSON text built in SQL and `isEdited` as a number, so neither fits the
 * contract until `toNote` has converted it.
 */
type Row = Omit<TaskNote, 'author' | 'isEdited'> & { author: string; isEdited: number }

const toNote = ({ author, isEdited, ...note }: Row): TaskNote => ({
  ...note,
  author: JSON.parse(author),
  isEdited: !!isEdited,
})

export type NoteStore = ReturnType<typeof noteStore>

/**
 * Comments on a task or a calendar event. Checks no rights: callers check whether the user may see the
 * record.
 */
export function noteStore(
  database: Database,
  clock: () => Date,
  kind: { table: 'taskNote'; about: 'taskId' } | { table: 'calendarNote'; about: 'eventId' },
) {
  const notes = table(database, kind.table, noteDraft.keyof().options)
  // Table and column names cannot be bound as parameters, so they are put into the text; their
  // types admit only the literals listed for `kind`.
  const all = `SELECT id, content, isEdited, createdAt, ${personIn('authorId')} AS author
    FROM ${kind.table}`

  const get = (id: string) => {
    const row = database.prepare<[string], Row>(`${all} WHERE id = ?`).get(id)
    if (!row) throw new Refusal(404, sharedTexts.noteNotFound)
    return toNote(row)
  }

  // `get` runs first, so an unknown id gives 404 before authorship is compared and 403 can follow.
  function checkAuthor(userId: string, id: string) {
    if (get(id).author.id !== userId) throw new Refusal(403, texts.onlyAuthorEdits)
  }

  return {
    // `rowid` keeps comments with the same timestamp in a steady order.
    list: (recordId: string) =>
      database
        .prepare<[string], Row>(`${all} WHERE ${kind.about} = ? ORDER BY createdAt, rowid`)
        .all(recordId)
        .map(toNote),

    /** The id of the task or event that a comment belongs to. */
    recordOf: (id: string) =>
      database
        .prepare<[string], string>(`SELECT ${kind.about} FROM ${kind.table} WHERE id = ?`)
        .pluck()
        .get(id) ?? '',

    add: (userId: string, recordId: string, draft: Draft) =>
      get(
        notes.insert(draft, {
          [kind.about]: recordId,
          authorId: userId,
          createdAt: clock().toISOString(),
        }),
      ),

    change(userId: string, id: string, draft: Draft) {
      checkAuthor(userId, id)
      // The mark goes along with every change, whether or not the content differs.
      notes.update(id, draft, { isEdited: true })
    },

    remove(userId: string, id: string) {
      checkAuthor(userId, id)
      database.prepare(`DELETE FROM ${kind.table} WHERE id = ?`).run(id)
    },
  }
}

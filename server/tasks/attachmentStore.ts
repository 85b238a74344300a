/*
 * Keeps the files of tasks in the database, bytes included, within a quota for each uploader.
 * Lookups take both the task and the attachment id, so an id from another task finds nothing.
 */
import type { Database } from 'better-sqlite3'
import type { TaskAttachment } from '@/contract/tasks'
import { Refusal } from '../lib/refusal'
import { table } from '../lib/table'
import type { Upload } from '../lib/upload'
import { personIn } from '../teams/person'
import { texts } from './texts'

type Row = Omit<TaskAttachment, 'uploadedBy'> & { uploadedBy: string }

const megabyte = 1024 * 1024
/**
 * The `file` column is left out on purpose of size: lists and lookups do not load the bytes, which
 * `bytes` reads alone.
 */
const columns = `id, originalName, fileSize, mimeType, createdAt,
  ${personIn('uploadedById')} AS uploadedBy`

const toAttachment = ({ uploadedBy, ...row }: Row): TaskAttachment => ({
  ...row,
  uploadedBy: JSON.parse(uploadedBy),
})

export type AttachmentStore = ReturnType<typeof attachmentStore>

/** `limit`: storage quota in megabytes for the attachments of one user. */
export function attachmentStore(database: Database, clock: () => Date, limit: number) {
  // No column is open to a draft, so `add` passes an empty one and gives all values itself.
  const attachments = table(database, 'taskAttachment', [])

  function get(taskId: string, id: string) {
    const row = database
      .prepare<[string, string], Row>(
        `SELECT ${columns} FROM taskAttachment WHERE taskId = ? AND id = ?`,
      )
      .get(taskId, id)
    if (!row) throw new Refusal(404, texts.attachmentNotFound)
    return toAttachment(row)
  }

  function checkRoom(userId: string, { length }: Buffer) {
    const others = database
      .prepare<[string], number>(
        'SELECT coalesce(sum(fileSize), 0) FROM taskAttachment WHERE uploadedById = ?',
      )
      .pluck()
      .get(userId)!
    // The sum covers the user's files in all tasks. With a limit of 100 the total may reach
    // exactly 104,857,600 bytes; one more is refused with 413.
    if (others + length > limit * megabyte) throw new Refusal(413, texts.attachmentsFull(limit))
  }

  return {
    get,

    list: (taskId: string) =>
      database
        .prepare<[string], Row>(
          `SELECT ${columns} FROM taskAttachment WHERE taskId = ? ORDER BY createdAt, rowid`,
        )
        .all(taskId)
        .map(toAttachment),

    add(userId: string, taskId: string, { name, bytes }: Upload, mimeType: string) {
      // Must run before the insert, as the sum counts only stored files. Both are synchronous, so
      // no other request of this process comes between them.
      checkRoom(userId, bytes)
      const ours = { taskId, uploadedById: userId, createdAt: clock().toISOString() }
      const file = { originalName: name, fileSize: bytes.length, mimeType, file: bytes }
      return get(taskId, attachments.insert({}, { ...ours, ...file }))
    },

    // The `!` relies on the caller: use `get` first, which answers 404 for a missing attachment.
    bytes: (taskId: string, id: string) =>
      database
        .prepare<[string, string], Buffer>(
          'SELECT file FROM taskAttachment WHERE taskId = ? AND id = ?',
        )
        .pluck()
        .get(taskId, id)!,

    remove: (taskId: string, id: string) =>
      database.prepare('DELETE FROM taskAttachment WHERE taskId = ? AND id = ?').run(taskId, id),
  }
}

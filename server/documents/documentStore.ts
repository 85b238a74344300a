import type { Database } from 'better-sqlite3'
import { randomUUID } from 'node:crypto'
import type { Document, DocumentDraft } from '@/contract/documents'

type Row = Omit<Document, 'imageData'>
type StoredFile = { mediaType: string; file: Buffer }

const columns = 'id, title, type, notes, dateAdded, updatedAt'

/** Without notes the member is missing. */
const toDocument = ({ notes, ...row }: Row): Document => (notes ? { ...row, notes } : row)

export type DocumentStore = ReturnType<typeof documentStore>

export function documentStore(database: Database, clock: () => Date) {
  const get = (ownerId: string, id: string) =>
    toDocument(
      database
        .prepare<[string, string], Row>(
          `SELECT ${columns} FROM document WHERE ownerId = ? AND id = ?`,
        )
        .get(ownerId, id)!,
    )

  return {
    list: (ownerId: string) =>
      database
        .prepare<[string], Row>(
          `SELECT ${columns} FROM document WHERE ownerId = ? ORDER BY dateAdded DESC, id`,
        )
        .all(ownerId)
        .map(toDocument),

    getWithFile(ownerId: string, id: string): Document {
      const { mediaType, file } = database
        .prepare<[string, string], StoredFile>(
          'SELECT mediaType, file FROM document WHERE ownerId = ? AND id = ?',
        )
        .get(ownerId, id)!
      return {
        ...get(ownerId, id),
        imageData: `data:${mediaType};base64,${file.toString('base64')}`,
      }
    },

    add(ownerId: string, { title, type, notes = '' }: DocumentDraft, stored: StoredFile) {
      const id = randomUUID()
      const now = clock().toISOString()
      database
        .prepare(
          `INSERT INTO document (id, ownerId, title, type, notes, dateAdded, updatedAt, mediaType, file)
           VALUES (@id, @ownerId, @title, @type, @notes, @now, @now, @mediaType, @file)`,
        )
        .run({ ...stored, id, ownerId, title, type, notes, now })
      return get(ownerId, id)
    },

    /** Without notes there are none afterwards; without a file the stored one stays. */
    change(
      ownerId: string,
      id: string,
      { title, notes = '' }: Pick<DocumentDraft, 'title' | 'notes'>,
      stored?: StoredFile,
    ) {
      database
        .prepare(
          `UPDATE document SET title = @title, notes = @notes, updatedAt = @now,
             mediaType = coalesce(@mediaType, mediaType), file = coalesce(@file, file)
           WHERE ownerId = @ownerId AND id = @id`,
        )
        .run({
          id,
          ownerId,
          title,
          notes,
          now: clock().toISOString(),
          mediaType: stored?.mediaType ?? null,
          file: stored?.file ?? null,
        })
      return get(ownerId, id)
    },

    remove: (ownerId: string, id: string) =>
      database.prepare('DELETE FROM document WHERE ownerId = ? AND id = ?').run(ownerId, id),
  }
}

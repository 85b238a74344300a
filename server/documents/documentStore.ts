/*
 * Stores documents together with their files in the `document` table and keeps the files of each
 * user within a quota. Lists and single reads use `columns`, which has no file content; only
 * `getWithFile` loads it. `add` and `change` call `checkRoom` before they write, then read the row
 * again for the reply. The SQL written here filters by `ownerId`, while `documents.update` gets
 * only the id.
 */
import type { Database } from 'better-sqlite3'
import type { Document, DocumentDraft } from '@/contract/documents'
import { LongList } from '../lib/longList'
import { Refusal } from '../lib/refusal'
import { table } from '../lib/table'
import { documentChanges, documentDraft } from './documentFields'
import { texts } from './texts'

type Row = Omit<Document, 'imageData'>
type StoredFile = { mediaType: string; file: Buffer }

const megabyte = 1024 * 1024
const columns = `id, ${documentDraft.keyof().options.join()}, dateAdded, updatedAt`

/** Leaves out empty `notes`. */
const toDocument = ({ notes, ...row }: Row): Document => (notes ? { ...row, notes } : row)

export type DocumentStore = ReturnType<typeof documentStore>

/** `limit`: storage quota in megabytes for the documents of one user. */
export function documentStore(database: Database, clock: () => Date, limit: number) {
  const documents = table(database, 'document', documentChanges.keyof().options)

  const get = (ownerId: string, id: string) =>
    toDocument(
      database
        .prepare<[string, string], Row>(
          `SELECT ${columns} FROM document WHERE ownerId = ? AND id = ?`,
        )
        .get(ownerId, id)!,
    )

  /**
   * Checks the quota. `replacedId`: a document whose old file does not count, since the new one
   * replaces it.
   */
  function checkRoom(ownerId: string, { file }: StoredFile, replacedId = '') {
    // `sum` over no rows is NULL, hence `coalesce` to 0. `length` of a blob counts bytes.
    const others = database
      .prepare<[string, string], number>(
        'SELECT coalesce(sum(length(file)), 0) FROM document WHERE ownerId = ? AND id <> ?',
      )
      .pluck()
      .get(ownerId, replacedId)!
    // With a limit of 4 and 3,145,728 bytes stored, another file of that size makes 6,291,456,
    // above 4,194,304, and is refused. A total of exactly the limit still fits.
    if (others + file.length > limit * megabyte) throw new Refusal(413, texts.documentsFull(limit))
  }

  return {
    // Reads the ids first; the callback fetches the rows for some of them. The ids travel as one
    // JSON parameter, so their number does not change the statement. `IN` keeps no order, so the
    // second query sorts again, and `id` settles equal dates.
    list: (ownerId: string) =>
      new LongList(
        database
          .prepare<[string], string>(
            'SELECT id FROM document WHERE ownerId = ? ORDER BY dateAdded DESC, id',
          )
          .pluck()
          .all(ownerId),
        (some) =>
          database
            .prepare<[string, string], Row>(
              `SELECT ${columns} FROM document
               WHERE ownerId = ? AND id IN (SELECT value FROM json_each(?)) ORDER BY dateAdded DESC, id`,
            )
            .all(ownerId, JSON.stringify(some))
            .map(toDocument),
      ),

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

    add(ownerId: string, { type, ...draft }: DocumentDraft, stored: StoredFile) {
      checkRoom(ownerId, stored)
      const now = clock().toISOString()
      const ours = { ownerId, type, dateAdded: now, updatedAt: now, ...stored }
      return get(ownerId, documents.insert({ ...draft, notes: draft.notes ?? '' }, ours))
    },

    /** Keeps the stored file if no new one is sent. The type of a document never changes. */
    change(
      ownerId: string,
      id: string,
      changes: Partial<Omit<DocumentDraft, 'type'>>,
      stored?: StoredFile,
    ) {
      get(ownerId, id)
      if (stored) checkRoom(ownerId, stored, id)
      const notes = changes.notes === null ? '' : changes.notes
      // Spreading an undefined `stored` adds nothing, so `mediaType` and `file` are then not among
      // the values.
      documents.update(id, { ...changes, notes }, { ...stored, updatedAt: clock().toISOString() })
      return get(ownerId, id)
    },

    remove: (ownerId: string, id: string) =>
      database.prepare('DELETE FROM document WHERE ownerId = ? AND id = ?').run(ownerId, id),
  }
}

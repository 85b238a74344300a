/*
 * Stores the notes on an event, both those a rider types and the answers of the coach. Reading
 * goes through one query that joins the event and applies the sight condition, so a note that the
 * owner may not see is simply not found. Methods that alter a single note call get first and then
 * write by id alone.
 */
import type { Database } from 'better-sqlite3'
import type { EventNote, EventNoteDraft } from '@/contract/events'
import { inSight, type Owner, scope } from '../lib/access'
import { Refusal } from '../lib/refusal'
import { sharedTexts } from '../lib/sharedTexts'
import { table } from '../lib/table'
import { noteDraft } from './eventFields'
import type { EventStore } from './eventStore'
import { texts } from './texts'

const columns = noteDraft.keyof().options

type Row = Omit<EventNote, 'isPinned'> & { isPinned: 0 | 1 }

type Draft = Omit<EventNoteDraft, 'type'> & Pick<EventNote, 'type'>

/**
 * SQLite returns the flag as 0 or 1, and the contract wants a boolean.
 */
const toNote = (row: Row): EventNote => ({ ...row, isPinned: row.isPinned === 1 })

export type EventNoteStore = ReturnType<typeof eventNoteStore>

/** Notes on an event, by its rider and by the coach. */
export function eventNoteStore(database: Database, events: EventStore, clock: () => Date) {
  const rows = table(database, 'eventNote', columns)

  // The text in more becomes part of the SQL, so it has to be a fixed condition, with its data
  // passed in values. The scope and eventId are spread last, so no key in values can replace them.
  // Pinned notes come first, then the newest.
  const read = (owner: Owner, eventId: string, more = 'TRUE', values = {}) =>
    database
      .prepare<object, Row>(
        `SELECT eventNote.id, ${columns.join()}, isPinned, eventNote.createdAt
         FROM eventNote JOIN event ON event.id = eventId
         WHERE ${inSight('events')} AND eventId = @eventId AND ${more}
         ORDER BY isPinned DESC, eventNote.createdAt DESC`,
      )
      .all({ ...values, ...scope(owner), eventId })
      .map(toNote)

  function get(owner: Owner, eventId: string, id: string) {
    const [note] = read(owner, eventId, 'eventNote.id = @id', { id })
    if (!note) throw new Refusal(404, sharedTexts.noteNotFound)
    return note
  }

  function add(owner: Owner, eventId: string, draft: Draft, isPinned = false) {
    // Must come before the insert, which does not check the owner itself.
    events.get(owner, eventId)
    const id = rows.insert(draft, { eventId, isPinned, createdAt: clock().toISOString() })
    return get(owner, eventId, id)
  }

  // Checks nothing: callers have to find the note through read or get first.
  const remove = (id: string) => database.prepare('DELETE FROM eventNote WHERE id = ?').run(id)

  return {
    list: (owner: Owner, eventId: string) => read(owner, eventId),

    add: (owner: Owner, eventId: string, draft: EventNoteDraft) => add(owner, eventId, draft),

    /**
     * Saves an answer of the coach. It replaces an earlier note with the same text, so that a
     * repeated question adds nothing to the list; a pinned note stays pinned.
     */
    addInsight(owner: Owner, eventId: string, draft: Draft) {
      const same = read(
        owner,
        eventId,
        'phase = @phase AND type = @type AND title = @title AND content = @content',
        draft,
      )
      // The earlier notes are already in memory, so their pins can still be read after the rows
      // are gone. One pinned note among them is enough to pin the new one.
      for (const { id } of same) remove(id)
      return add(
        owner,
        eventId,
        draft,
        same.some(({ isPinned }) => isPinned),
      )
    },

    change(
      owner: Owner,
      eventId: string,
      id: string,
      changes: Partial<Pick<EventNote, 'title' | 'content'>>,
    ) {
      // A note that cannot be found gives 404 from get, before its type is looked at.
      if (get(owner, eventId, id).type !== 'user_note') throw new Refusal(403, texts.coachNoteStays)
      rows.update(id, changes)
      return get(owner, eventId, id)
    },

    togglePin(owner: Owner, eventId: string, id: string) {
      // The argument is evaluated before the update, so get supplies the old state and stops an
      // unknown id.
      rows.update(id, {}, { isPinned: !get(owner, eventId, id).isPinned })
      return get(owner, eventId, id)
    },

    remove(owner: Owner, eventId: string, id: string) {
      // Ties the id to this event and owner, which the DELETE does not do.
      get(owner, eventId, id)
      remove(id)
    },
  }
}

/*
 * Stores the checklist of an event in SQLite and reads it back as typed items. Each public method
 * first looks up the event for the owner, directly or through list, so that a refusal comes before
 * a write. Single items are found by searching that list, and both add and copyGlobal insert
 * through addAll.
 */
import type { Database } from 'better-sqlite3'
import {
  checklistCategories,
  type EventChecklistDraft,
  type EventChecklistItem,
  type EventChecklistStats,
} from '@/contract/events'
import type { ChecklistStore } from '../checklist/checklistStore'
import type { Owner } from '../lib/access'
import { transaction } from '../lib/database'
import { Refusal } from '../lib/refusal'
import { sharedTexts } from '../lib/sharedTexts'
import { table } from '../lib/table'
import { checklistItem } from './eventFields'
import type { EventStore } from './eventStore'

/**
 * The schema's keys are also the column names, so a new field in checklistItem needs a column of
 * the same name in the table.
 */
const columns = checklistItem.keyof().options

/**
 * SQLite has no boolean type: flags are read as 0 or 1, and toItem turns them into booleans.
 */
type Row = Omit<EventChecklistItem, 'isChecked' | 'isAiGenerated'> & {
  isChecked: 0 | 1
  isAiGenerated: 0 | 1
}

const toItem = (row: Row): EventChecklistItem => ({
  ...row,
  isChecked: row.isChecked === 1,
  isAiGenerated: row.isAiGenerated === 1,
})

export type EventChecklistStore = ReturnType<typeof eventChecklistStore>

/** The checklist of an event, apart from the rider's global checklist. */
export function eventChecklistStore(
  database: Database,
  { events, checklist }: { events: EventStore; checklist: ChecklistStore },
) {
  const rows = table(database, 'eventChecklistItem', columns)

  function list(owner: Owner, eventId: string) {
    events.get(owner, eventId)
    return database
      .prepare<[string], Row>(
        `SELECT id, ${columns.join()}, isChecked FROM eventChecklistItem
         WHERE eventId = ? ORDER BY rowid`,
      )
      .all(eventId)
      .map(toItem)
  }

  function get(owner: Owner, eventId: string, id: string) {
    // Searching the event's own list means that an id from another event gives 404.
    const item = list(owner, eventId).find((one) => one.id === id)
    if (!item) throw new Refusal(404, sharedTexts.checklistItemNotFound)
    return item
  }

  const addAll = (owner: Owner, eventId: string, items: EventChecklistDraft[]) =>
    transaction(database, () => {
      // Inside the transaction, so that a failure at any item leaves none of the batch behind.
      events.get(owner, eventId)
      return items.map((item) => rows.insert(item, { eventId }))
    })

  return {
    list,
    addAll,

    add(owner: Owner, eventId: string, item: EventChecklistDraft) {
      const [id = ''] = addAll(owner, eventId, [item])
      return get(owner, eventId, id)
    },

    stats(owner: Owner, eventId: string): EventChecklistStats {
      const items = list(owner, eventId)
      const checked = items.filter(({ isChecked }) => isChecked).length
      const total = items.length
      // An empty list gives 0, where the division would give NaN; 1 of 3 gives 33.
      return { checked, total, progress: total && Math.round((checked / total) * 100) }
    },

    /** Copies the missing items from the rider's global checklist, unchecked. */
    copyGlobal(owner: Owner, eventId: string) {
      const names = new Set(list(owner, eventId).map(({ name }) => name.toLowerCase()))
      // Letter case does not count: with "HELMET" on the event's list, a global "Helmet" is not
      // copied.
      const missing = checklist.list(owner).filter(({ name }) => !names.has(name.toLowerCase()))
      return addAll(
        owner,
        eventId,
        missing.map(({ name, category }) => ({
          name,
          category: checklistCategories.find((known) => known === category) ?? null,
        })),
      )
    },

    toggle(owner: Owner, eventId: string, id: string) {
      // get runs while the arguments are evaluated, so an unknown id throws before the update.
      rows.update(id, {}, { isChecked: !get(owner, eventId, id).isChecked })
      return get(owner, eventId, id)
    },

    remove(owner: Owner, eventId: string, id: string) {
      // The DELETE knows just the item's id, so this call must first prove that the item is in
      // this event.
      get(owner, eventId, id)
      database.prepare('DELETE FROM eventChecklistItem WHERE id = ?').run(id)
    },
  }
}

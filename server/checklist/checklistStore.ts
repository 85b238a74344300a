/*
 * Keeps packing list items in the `checklistItem` table. Reading goes through `list`, which limits
 * the rows to those in sight of the owner; `get`, `add` and `cleanUp` search its result in memory
 * instead of running queries of their own. Updates and deletes by id are given no owner, so `get`
 * or `list` has to come first.
 */
import type { Database } from 'better-sqlite3'
import type { ChecklistDraft, ChecklistItem } from '@/contract/checklist'
import { inSight, type Owner, scope } from '../lib/access'
import { transaction } from '../lib/database'
import { Refusal } from '../lib/refusal'
import { sharedTexts } from '../lib/sharedTexts'
import { table } from '../lib/table'
import { checklistChanges } from './checklistFields'

/**
 * These names go straight into the SELECT below, so each field of `checklistChanges` needs a
 * column of the same name.
 */
const columns = checklistChanges.keyof().options

type Row = Omit<ChecklistItem, 'isChecked'> & { isChecked: 0 | 1 }

const toItem = (row: Row): ChecklistItem => ({ ...row, isChecked: row.isChecked === 1 })

/** Items with the same name are duplicates, regardless of capitals. */
const sameAs = (name: string) => (item: { name: string }) =>
  item.name.trim().toLowerCase() === name.trim().toLowerCase()

export type ChecklistStore = ReturnType<typeof checklistStore>

/** A rider's general packing checklist; events have their own. */
export function checklistStore(database: Database) {
  const rows = table(database, 'checklistItem', columns)
  const drop = database.prepare('DELETE FROM checklistItem WHERE id = ?')

  const list = (owner: Owner) =>
    database
      .prepare<object, Row>(
        `SELECT id, ${columns.join()} FROM checklistItem
         WHERE ${inSight('checklists')} ORDER BY rowid`,
      )
      .all(scope(owner))
      .map(toItem)

  function get(owner: Owner, id: string) {
    const item = list(owner).find((one) => one.id === id)
    if (!item) throw new Refusal(404, sharedTexts.checklistItemNotFound)
    return item
  }

  return {
    list,

    add(owner: Owner, draft: ChecklistDraft) {
      const known = list(owner).find(sameAs(draft.name))
      if (known) return { item: known, status: 'skipped' as const }
      const id = rows.insert(draft, { ownerId: owner.id })
      return { item: get(owner, id), status: 'created' as const }
    },

    change(owner: Owner, id: string, changes: Partial<ChecklistItem>) {
      // Throws a 404 for an id outside the owner's sight, before the update, which gets no owner
      // to check.
      get(owner, id)
      rows.update(id, changes)
      return get(owner, id)
    },

    remove(owner: Owner, id: string) {
      get(owner, id)
      drop.run(id)
    },

    /** Unticks all items and returns how many were ticked. */
    reset: (owner: Owner) =>
      database
        .prepare('UPDATE checklistItem SET isChecked = 0 WHERE ownerId = ? AND isChecked = 1')
        .run(owner.id).changes,

    /**
     * Deletes duplicates and returns their number. The oldest item stays, and is ticked if any
     * duplicate was.
     */
    cleanUp: (owner: Owner) =>
      transaction(database, () => {
        const items = list(owner)
        // `find` returns the first match in `rowid` order, so an item that is not its own first
        // match is a copy. With "Gloves", " gloves " and "Tape", only the second is one.
        const copies = items.filter((item) => items.find(sameAs(item.name)) !== item)
        for (const { id, name, isChecked } of copies) {
          drop.run(id)
          // `items` was read before the deletions, and a first match is never a copy itself, so
          // the item to tick is still there.
          if (isChecked) rows.update(items.find(sameAs(name))!.id, { isChecked })
        }
        return copies.length
      }),
  }
}

/*
 * Keeps up to two sets of equipment per event, one planned and one actual, as rows that differ in
 * their kind. Saving reads the present sets, checks newly chosen ids against what the owner may
 * see, writes the changed fields and reads both sets again for the reply.
 */
import type { Database } from 'better-sqlite3'
import type { EquipmentDraft, EquipmentKind, EquipmentSet, EventEquipment } from '@/contract/events'
import { inSight, type Owner, scope } from '../lib/access'
import { Refusal } from '../lib/refusal'
import { table } from '../lib/table'
import { equipment } from './eventFields'
import type { EventStore } from './eventStore'
import { texts } from './texts'

/**
 * SQLite returns json_object as text, so setup is a string here until get parses it.
 */
type Row = EquipmentDraft & { kind: EquipmentKind; setup: string | null }

const columns = equipment.keyof().options

/** The table of each id, and the condition that the record is in the rider's garage. */
const references: Record<
  keyof EquipmentDraft,
  [table: keyof typeof texts.notInGarage, condition: string]
> = {
  motorcycleId: ['motorcycle', `isArchived = 0 AND ${inSight('motorcycles')}`],
  setupId: ['setup', inSight('setups')],
  frontTireId: ['tire', inSight('tires')],
  rearTireId: ['tire', inSight('tires')],
}

export type EventEquipmentStore = ReturnType<typeof eventEquipmentStore>

/** The equipment for an event: what the rider planned, and what he really used. */
export function eventEquipmentStore(database: Database, events: EventStore) {
  const rows = table(database, 'eventEquipment', columns)
  // The subquery applies the sight condition again, so setup is null for a mechanic who may not
  // see setups, although setupId is still returned.
  const sets = database.prepare<object, Row>(
    `SELECT kind, ${columns.join()},
       (SELECT json_object('id', id, 'name', name) FROM setup
         WHERE id = setupId AND ${inSight('setups')}) AS setup
     FROM eventEquipment WHERE eventId = @eventId`,
  )

  function get(owner: Owner, eventId: string): EventEquipment {
    events.get(owner, eventId)
    const found = sets.all({ ...scope(owner), eventId })
    // A kind that was never saved gives null, not a set of empty fields.
    const setOf = (wanted: EquipmentKind): EquipmentSet | null => {
      const set = found.find(({ kind }) => kind === wanted)
      if (!set) return null
      const { kind: _, setup, ...ids } = set
      return { ...ids, setup: JSON.parse(setup ?? 'null') }
    }
    return { planned: setOf('planned'), actual: setOf('actual') }
  }

  /** Unchanged ids are not checked, since a mechanic may not see all of the rider's equipment. */
  function checkGarage(owner: Owner, set: Partial<EquipmentDraft>, before: EquipmentDraft | null) {
    for (const name of columns) {
      const [table, condition] = references[name]
      const id = set[name]
      // Clearing a field with null needs no check, nor does sending back the stored id.
      if (!id || id === before?.[name]) continue
      // The table name and condition come from the fixed references above, while the id is bound
      // as a parameter.
      const found = database.prepare(`SELECT 1 FROM ${table} WHERE id = @id AND ${condition}`)
      if (!found.get({ ...scope(owner), id })) throw new Refusal(400, texts.notInGarage[table])
    }
  }

  return {
    get,

    save(owner: Owner, eventId: string, kind: EquipmentKind, changes: Partial<EquipmentDraft>) {
      // get also looks up the event, so this line must stay before the write.
      checkGarage(owner, changes, get(owner, eventId)[kind])
      rows.put({ eventId, kind }, changes)
      return get(owner, eventId)
    },
  }
}

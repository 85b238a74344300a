import type { Database } from 'better-sqlite3'
import type { EquipmentDraft, EquipmentKind, EquipmentSet, EventEquipment } from '@/contract/events'
import { inSight, type Owner, scope } from '../lib/access'
import { Refusal } from '../lib/refusal'
import type { EventStore } from './eventStore'
import { texts } from './texts'

type Row = EquipmentDraft & { kind: EquipmentKind; setup: string | null }

/** What each id names: a record that is in the rider's garage. */
const parts = [
  ['motorcycleId', 'motorcycle', inSight('motorcycles')],
  ['setupId', 'setup', inSight('setups')],
  ['frontTireId', 'tire', inSight('tires')],
  ['rearTireId', 'tire', inSight('tires')],
] as const

const nothing = { motorcycleId: null, setupId: null, frontTireId: null, rearTireId: null }

export type EventEquipmentStore = ReturnType<typeof eventEquipmentStore>

/** What a rider means to ride on at an event, and what he did ride on. */
export function eventEquipmentStore(database: Database, events: EventStore) {
  const sets = database.prepare<object, Row>(
    `SELECT kind, motorcycleId, setupId, frontTireId, rearTireId,
       (SELECT json_object('id', id, 'name', name) FROM setup
         WHERE id = setupId AND ${inSight('setups')}) AS setup
     FROM eventEquipment WHERE eventId = @eventId`,
  )

  function get(owner: Owner, eventId: string): EventEquipment {
    events.get(owner, eventId)
    const rows = sets.all({ ...scope(owner), eventId })
    const setOf = (wanted: EquipmentKind): EquipmentSet | null => {
      const [set] = rows.filter(({ kind }) => kind === wanted)
      if (!set) return null
      const { motorcycleId, setupId, frontTireId, rearTireId, setup } = set
      const ids = { motorcycleId, setupId, frontTireId, rearTireId }
      return { ...ids, setup: JSON.parse(setup ?? 'null') }
    }
    return { planned: setOf('planned'), actual: setOf('actual') }
  }

  /** What stands there already may stay: a mechanic need not see all of it. */
  function checkGarage(owner: Owner, set: Partial<EquipmentDraft>, before: EquipmentDraft) {
    for (const [name, table, isSeen] of parts) {
      const id = set[name]
      if (!id || id === before[name]) continue
      const found = database.prepare(`SELECT 1 FROM ${table} WHERE id = @id AND ${isSeen}`)
      if (!found.get({ ...scope(owner), id })) throw new Refusal(400, texts.notInGarage[table])
    }
  }

  return {
    get,

    save(owner: Owner, eventId: string, kind: EquipmentKind, changes: Partial<EquipmentDraft>) {
      const before = get(owner, eventId)[kind] ?? nothing
      checkGarage(owner, changes, before)
      database
        .prepare(
          `REPLACE INTO eventEquipment (eventId, kind, motorcycleId, setupId, frontTireId, rearTireId)
           VALUES (@eventId, @kind, @motorcycleId, @setupId, @frontTireId, @rearTireId)`,
        )
        .run({ ...before, ...changes, eventId, kind })
      return get(owner, eventId)
    },
  }
}

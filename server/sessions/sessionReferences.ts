import type { Database } from 'better-sqlite3'
import type { SessionDraft } from '@/contract/sessions'
import { inSight, type Owner, scope } from '../lib/access'
import { Refusal } from '../lib/refusal'
import { texts } from './texts'

/** The members of a session that refer to other records, with their access family and table. */
const named = [
  ['trackId', 'tracks', 'track'],
  ['setupId', 'setups', 'setup'],
  ['frontTireId', 'tires', 'tire'],
  ['rearTireId', 'tires', 'tire'],
  ['eventId', 'events', 'event'],
] as const

type Named = { [member in (typeof named)[number][0]]?: SessionDraft[member] | null }

/** Checks the track, setup, tires and event that a session or a telemetry recording refers to. */
export function sessionReferences(database: Database) {
  const motorcycleOf = database
    .prepare<[string], string | null>('SELECT motorcycleId FROM setup WHERE id = ?')
    .pluck()
  return {
    /**
     * Refuses records that don't belong to the rider, and motorcycles that are not shared with the
     * mechanic.
     */
    check(owner: Owner, draft: Named) {
      for (const [member, family, table] of named) {
        const id = draft[member]
        if (!id) continue
        const found = database
          .prepare(`SELECT 1 FROM ${table} WHERE id = @id AND ${inSight(family)}`)
          .get({ ...scope(owner), id })
        if (!found) throw new Refusal(400, texts.notOfRider[table])
      }
    },

    /**
     * Copies the motorcycle of the setup into the session when the setup is chosen: the setup may
     * move to another motorcycle later.
     */
    motorcycle: (setupId: string | null | undefined) =>
      setupId === undefined ? {} : { motorcycleId: (setupId && motorcycleOf.get(setupId)) || null },
  }
}

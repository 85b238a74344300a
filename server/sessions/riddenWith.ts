import type { Database } from 'better-sqlite3'
import type { SessionDraft } from '@/contract/sessions'
import { inSight, type Owner, scope } from '../lib/access'
import { Refusal } from '../lib/refusal'
import { texts } from './texts'

/** What a ride names, and where it is kept. */
const named = [
  ['trackId', 'tracks', 'track'],
  ['setupId', 'setups', 'setup'],
  ['frontTireId', 'tires', 'tire'],
  ['rearTireId', 'tires', 'tire'],
  ['eventId', 'events', 'event'],
] as const

type Named = { [member in (typeof named)[number][0]]?: SessionDraft[member] | null }

/** Where and on what somebody rode, for sessions that are typed and for those that a phone records. */
export function riddenWith(database: Database) {
  const motorcycleOf = database
    .prepare<[string], string | null>('SELECT motorcycleId FROM setup WHERE id = ?')
    .pluck()
  return {
    /** All that a ride names is its rider's, and a mechanic stays with the motorcycles he was granted. */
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

    /** The motorcycle is that of the setup at the time it is chosen. */
    motorcycle: (setupId: string | null | undefined) =>
      setupId === undefined ? {} : { motorcycleId: (setupId && motorcycleOf.get(setupId)) || null },
  }
}

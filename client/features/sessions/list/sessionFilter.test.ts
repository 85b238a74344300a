/*
 * Runs a table of partial filters over five sample sessions and compares the ids that pass, order
 * included.
 */
import { expect, test } from 'vitest'
import type { Session } from '@/contract/sessions'
import { allSessions, passes, type SessionFilter } from './sessionFilter'

const session = (id: string, changes: object) =>
  ({
    id,
    day: '2026-06-14',
    type: 'practice',
    isWet: false,
    track: { name: 'Brno' },
    rider: { id: 'mira' },
    motorcycleId: 'r6',
    ...changes,
  }) as Session // the members that are read

/**
 * "race" differs from the defaults in type, motorcycle and rider, so three of the cases expect it
 * alone.
 */
const sessions = [
  session('dry', {}),
  session('wet', { isWet: true }),
  session('race', { type: 'race', motorcycleId: 'r1', rider: { id: 'ola' } }),
  session('poznan', { track: { name: 'Poznań' } }),
  session('next', { day: '2026-06-15' }),
]
const left = (filter: Partial<SessionFilter>) =>
  sessions.filter(passes({ ...allSessions, ...filter })).map(({ id }) => id)

// Conditions and track together show that members are combined with "and": four sessions are dry,
// and one of those was in Poznań.
test.each<[Partial<SessionFilter>, string[]]>([
  [{}, ['dry', 'wet', 'race', 'poznan', 'next']],
  [{ conditions: 'wet' }, ['wet']],
  [{ conditions: 'dry', track: 'Poznań' }, ['poznan']],
  [{ type: 'race' }, ['race']],
  [{ motorcycleId: 'r1' }, ['race']],
  [{ riderId: 'ola' }, ['race']],
  [{ from: '2026-06-15', to: '2026-06-15' }, ['next']],
  [{ from: 'Invalid Date', to: '2026-06-14' }, ['dry', 'wet', 'race', 'poznan']],
])('%o leaves %o', (filter, ids) => expect(left(filter)).toEqual(ids))

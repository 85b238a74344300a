/*
 * Tests `passes` on five rides: a table pairs a partial filter with the ids it should leave, in
 * the order of the list.
 */
import { expect, test } from 'vitest'
import type { Session } from '@/contract/sessions'
import { allRides, passes, type RideFilter } from './rideFilter'

const ride = (id: string, changes: object) =>
  ({
    id,
    day: '2026-06-14',
    type: 'practice',
    isWet: false,
    track: { name: 'Brno' },
    rider: { id: 'mira' },
    motorcycleId: 'r6',
    ...changes,
  }) as Session // the members that a filter reads

const rides = [
  ride('dry', {}),
  ride('wet', { isWet: true }),
  ride('race', { type: 'race', motorcycleId: 'r1', rider: { id: 'ola' } }),
  ride('poznan', { track: { name: 'Poznań' } }),
  ride('next', { day: '2026-06-15' }),
]
/**
 * Members that a case doesn't name come from `allRides` and leave nothing out.
 */
const left = (filter: Partial<RideFilter>) =>
  rides.filter(passes({ ...allRides, ...filter })).map(({ id }) => id)

// One day as both `from` and `to` shows that the two ends are included. "Invalid Date" sets no
// lower limit, so only "next" drops out.
test.each<[Partial<RideFilter>, string[]]>([
  [{}, ['dry', 'wet', 'race', 'poznan', 'next']],
  [{ conditions: 'wet' }, ['wet']],
  [{ conditions: 'dry', track: 'Poznań' }, ['poznan']],
  [{ type: 'race' }, ['race']],
  [{ motorcycleId: 'r1' }, ['race']],
  [{ riderId: 'ola' }, ['race']],
  [{ from: '2026-06-15', to: '2026-06-15' }, ['next']],
  [{ from: 'Invalid Date', to: '2026-06-14' }, ['dry', 'wet', 'race', 'poznan']],
])('%o leaves %o', (filter, ids) => expect(left(filter)).toEqual(ids))

import { expect, test, vi } from 'vitest'
import type { Session } from '@/contract/sessions'
import { allRides, passes, type RideFilter } from './rideFilter'

const ride = (id: string, changes: object) =>
  ({
    id,
    date: '2026-06-14T08:20:00Z',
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
  ride('late', { date: '2026-06-14T23:30:00Z' }), // in Warsaw it is half past one the next day
  ride('day', { date: '2026-06-15T00:00:00Z' }), // a day without a time
]
const left = (filter: Partial<RideFilter>) =>
  rides.filter(passes({ ...allRides, ...filter })).map(({ id }) => id)

test.each<[Partial<RideFilter>, string[]]>([
  [{}, ['dry', 'wet', 'race', 'poznan', 'late', 'day']],
  [{ conditions: 'wet' }, ['wet']],
  [{ conditions: 'dry', track: 'Poznań' }, ['poznan']],
  [{ type: 'race' }, ['race']],
  [{ motorcycleId: 'r1' }, ['race']],
  [{ riderId: 'ola' }, ['race']],
  [{ from: '2026-06-15', to: '2026-06-15' }, ['late', 'day']],
  [{ from: 'Invalid Date', to: '2026-06-14' }, ['dry', 'wet', 'race', 'poznan']],
])('%o leaves %o', (filter, ids) => expect(left(filter)).toEqual(ids))

test('a day is that of the reader', () => {
  vi.stubEnv('TZ', 'America/New_York')
  expect(left({ from: '2026-06-15' })).toEqual(['day'])
})

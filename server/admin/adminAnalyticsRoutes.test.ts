/*
 * Checks the analytics routes for administrators against one filled database. A movable clock lets
 * accounts join in September, December and May, and then stays at 2 May 2026, 08:00 UTC, from
 * which the ranges count back. The tests only read, so they can share the data.
 */
import type { FastifyInstance } from 'fastify'
import { beforeAll, expect, test } from 'vitest'
import { r6 } from '@/test/garage'
import { join, type Person, serve } from '@/test/serve'
import { smallTeam } from '@/test/team'
import { brno, ride } from '@/test/tracks'

let admin: Person

/** Creates data with known totals: five accounts and a guest, from September to May. */
beforeAll(async () => {
  // Half an hour before October in UTC. A month taken in a time zone further east would be
  // October, and the growth would lose its September.
  let now = '2025-09-30T23:30:00Z'
  const app = await serve({ clock: () => new Date(now) })
  const lea = await join(app, 'RIDER', { country: 'DE' })
  await fillGarage(app, lea)

  now = '2025-12-01T00:30:00Z'
  const { manager, teamId } = await smallTeam(app)
  await manager.post(`/teams/${teamId}/guest-riders`, { name: 'Sam Rivers' })

  now = '2026-05-02T08:00:00Z'
  admin = await join(app, 'ADMIN')
  app.database.prepare(`UPDATE user SET country = '' WHERE id = ?`).run(admin.id)
})

async function fillGarage(app: FastifyInstance, lea: Person) {
  // With blanks and case ignored, these are three KTM and three Yamaha; the Honda is archived
  // below and counts nowhere.
  for (const bikeMake of ['Yamaha', 'KTM', 'KTM', 'yamaha ', 'K T M', 'Yamaha'])
    await lea.post('/motorcycles', { ...r6, bikeMake })
  const sold = await lea.post('/motorcycles', { ...r6, bikeMake: 'Honda' })
  app.database.prepare('UPDATE motorcycle SET isArchived = 1 WHERE id = ?').run(sold.body.data.id)

  const tracks = []
  for (const country of ['Poland', 'Czechia', 'Tschechien', null])
    tracks.push((await lea.post('/tracks', { ...brno, country })).body.data.id)
  // The range of 30 days begins on 2 April at 08:00, so the ride at 07:00 that day is just
  // outside, while the one today at 16:00 counts although it is still to come.
  const days = ['2026-05-02T16:00', '2026-04-25T09:00', '2026-04-02T07:00', '2026-02-28T23:30']
  // The year 0202 lies before the earliest date counted, so that ride is missing even from "all".
  for (const day of [...days, '2025-06-14T08:00', '2020-03-01T00:00', '0202-05-02T08:00'])
    ride(lea, { trackId: tracks[0], date: `${day}:00.000Z` })
}

const figures = async (kind: string, timeRange: string) =>
  (await admin.get(`/admin/analytics/${kind}?timeRange=${timeRange}`)).body

test('accounts are counted without guests, as they are and as they grew', async () => {
  expect(await figures('users', 'quarter')).toEqual({
    totalUsers: 5,
    activeUsers: 1,
    newUsersThisMonth: 1,
    usersByRole: [
      { role: 'RIDER', count: 3 },
      { role: 'ADMIN', count: 1 },
      { role: 'MECHANIC', count: 1 },
    ],
    usersByCountry: [
      { country: 'PL', count: 3 },
      { country: 'DE', count: 1 },
      { country: 'Unknown', count: 1 },
    ],
    userGrowth: [
      { month: '2026-02', users: 4 },
      { month: '2026-03', users: 4 },
      { month: '2026-04', users: 4 },
      { month: '2026-05', users: 5 },
    ],
  })
  const all = await figures('users', 'all')
  expect(all.activeUsers).toBe(5)
  // September to May: Lea alone, four from December with the team, and five with the
  // administrator.
  expect(all.userGrowth.map(({ users }: { users: number }) => users)).toEqual([
    1, 1, 1, 4, 4, 4, 4, 4, 5,
  ])
})

test('what is written in several ways counts as one; archived and official records do not', async () => {
  // The total of 2 begins on 2 April at 08:00, but months are counted whole, so April also has the
  // ride at 07:00 and the months add up to 3.
  expect(await figures('usage', 'month')).toEqual({
    totalSessions: 2,
    totalMotorcycles: 6,
    totalTracks: 4,
    motorcyclesByMake: [
      { make: 'KTM', count: 3 },
      { make: 'Yamaha', count: 3 },
    ],
    tracksByCountry: [
      { country: 'Czechia', count: 2 },
      { country: 'Poland', count: 1 },
      { country: 'Unknown', count: 1 },
    ],
    sessionsPerMonth: [
      { month: '2026-04', sessions: 2 },
      { month: '2026-05', sessions: 1 },
    ],
  })
})

// For "all", March 2020 to May 2026 makes 6 × 12 + 3 = 75 months. An unknown range is read as
// "month".
test.each([
  ['week', 2, 2],
  ['month', 2, 2],
  ['quarter', 4, 4],
  ['year', 5, 13],
  ['all', 6, 75],
  ['for ever', 2, 2],
])('the range "%s" holds %d sessions in %d months', async (range, sessions, months) => {
  const { totalSessions, sessionsPerMonth } = await figures('usage', range)
  expect([totalSessions, sessionsPerMonth.length]).toEqual([sessions, months])
})

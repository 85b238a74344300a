/*
 * Follows one rider through the dashboard and the home screen, with the clock fixed at 09:00 UTC
 * on 14 June 2026. The steps build on each other, so their order matters: first totals, then a
 * single year, then events and oil. Where another screen shows the same facts, the expected values
 * are read from its route.
 */
import { expect, test } from 'vitest'
import { r6, sheet } from '@/test/garage'
import { join, serve } from '@/test/serve'
import { brno, ride } from '@/test/tracks'

test('the home says what the screens behind it say', async () => {
  const rider = await join(await serve({ clock: () => new Date('2026-06-14T09:00:00Z') }))
  const read = async (path: string) => (await rider.get(path)).body
  const add = async (path: string, body: object): Promise<string> => {
    const { body: reply } = await rider.post(path, body)
    // Setups reply with the id at the top level, other routes under `data`.
    return (reply.data ?? reply).id
  }
  const motorcycleId = await add('/motorcycles', r6)
  const setupId = await add('/setups', { ...sheet, motorcycleId })
  const trackId = await add('/tracks', brno)
  // Two recorded laps count here, not the stated 1: with the 8 of the race below they make
  // `totalLaps` 10. The distance of 54.03 km is thus 5.403 km a lap.
  ride(rider, { trackId, setupId, laps: [126_000, 125_000], numberOfLaps: 1 })
  ride(rider, { trackId, type: 'race', numberOfLaps: 8, bestLapTime: 124_000 })
  ride(rider, { trackId: await add('/tracks', { ...brno, name: 'Most' }) })

  const totals = { totalTracks: 2, totalSessions: 3, totalLaps: 10, totalRaces: 1 }
  expect((await read('/stats/dashboard')).stats).toEqual({
    ...totals,
    totalDistance: 54.03,
    distanceUnit: 'km',
  })
  const sydney = await add('/tracks', { ...brno, latitude: -33.8, longitude: 150.87, name: 'East' })
  ride(rider, { trackId: sydney, date: '2025-12-31T22:00:00.000Z' }) // already 1 January at the track
  // Still 31 December at the track, so 2026 gains one session and no race.
  ride(rider, { trackId: sydney, date: '2025-12-30T22:00:00.000Z', type: 'race' })
  const season = (await read('/stats/dashboard?year=2026')).stats
  expect(season).toMatchObject({ ...totals, totalTracks: 3, totalSessions: 4 })
  expect((await rider.get('/stats/dashboard?year=now')).status).toBe(400)
  await rider.put('/settings', { distanceUnit: 'mi' })
  const { totalDistance, distanceUnit } = (await read('/stats/dashboard')).stats
  // 54.03 km divided by 1.609344 is 33.57 miles.
  expect([totalDistance.toFixed(2), distanceUnit]).toEqual(['33.57', 'mi'])

  const day = (date: string) => ({ trackId, startDate: `2026-${date}T10:00:00Z` })
  await add('/events', day('06-12'))
  const next = await add('/events', { ...day('06-13'), endDate: '2026-06-14T10:00:00Z' })
  await add('/events', day('07-14'))
  const set = { setupId: null, frontTireId: null, rearTireId: null }
  // Only actual equipment is set, so the motorcycle expected below comes from the fallback when
  // nothing is planned.
  await rider.post(`/events/${next}/equipment/actual`, { ...set, motorcycleId })
  const events = await read('/stats/next-events?startDate=2026-06-13T22:00:00.000Z')
  // The event of 12 June is over. The one that began on the 13th stays, since it ends on the 14th.
  expect(events.data).toHaveLength(2)
  expect(events.data[0]).toMatchObject({
    ...(await read(`/events/${next}`)).data,
    trackStats: (await read(`/events/${next}/track-stats`)).data,
    motorcycleId,
  })

  const [oil] = (await read('/stats/oil-services')).data
  expect(oil).toMatchObject({ id: motorcycleId, bikeModel: 'YZF-R6' })
  const { remaining } = await read(`/maintenance/next-service/${motorcycleId}`)
  expect(oil.remaining).toEqual(remaining)
  expect((await rider.get('/stats/next-events?startDate=soon')).status).toBe(400)
})

/*
 * Tests reading sessions over HTTP: one test checks the figures and named records that come with a
 * session, the other the filters, their order and what a mechanic sees. Sessions are put in place
 * with `ride`, whereas tracks, motorcycles and setups go through the API.
 */
import { expect, test } from 'vitest'
import { r6, share, sheet } from '@/test/garage'
import { join, type Person, serve } from '@/test/serve'
import { brno, ride } from '@/test/tracks'

async function add(rider: Person, path: string, body: object): Promise<string> {
  const reply = await rider.post(path, body)
  return (reply.body.data ?? reply.body).id
}

test('a session comes with its track, its setup and what its laps say', async () => {
  const rider = await join(await serve())
  const trackId = await add(rider, '/tracks', brno)
  const motorcycleId = await add(rider, '/motorcycles', r6)
  const setupId = await add(rider, '/setups', { ...sheet, motorcycleId })
  // The sum is 404,000, so the average is 101,000. The squared deviations add up to 20,000,000,
  // and the root of a quarter of that is 2236.07.
  const laps = [104_000, 100_000, 102_000, 98_000]
  const id = ride(rider, { trackId, setupId, laps, numberOfLaps: 9 })
  ride(rider, { trackId, numberOfLaps: 7, date: '2026-05-01T09:00:00.000Z' })
  // The track is still named by both sessions, so they must go on showing it, marked as archived.
  await rider.delete(`/tracks/${trackId}`)

  const [first, second] = (await rider.get('/sessions')).body.data
  // Nine laps were typed and four stored: the larger number counts.
  expect(first).toMatchObject({
    id,
    isWet: false,
    bestLapTime: 98_000,
    numberOfLaps: 9,
    motorcycleId,
    track: { id: trackId, name: 'Brno', length: 5403, isArchived: true },
    setup: { name: 'Brno hot', isArchived: false, motorcycle: { bikeMake: 'Yamaha' } },
    lapStats: { min: 98_000, max: 104_000, avg: 101_000, count: 4 },
  })
  expect(first.lapStats.stddev).toBeCloseTo(2236.07, 2)
  expect(first).not.toHaveProperty('lapTimes')
  expect(second).toMatchObject({ numberOfLaps: 7, bestLapTime: null, lapStats: { count: 0 } })
  expect(second.setup).toBeNull()
})

test('filters choose the sessions, the latest first', async () => {
  const app = await serve()
  const [rider, mechanic] = [await join(app), await join(app, 'MECHANIC')]
  const [here, there] = [await add(rider, '/tracks', brno), await add(rider, '/tracks', brno)]
  const [shared, hidden] = [
    await add(rider, '/motorcycles', r6),
    await add(rider, '/motorcycles', r6),
  ]
  const onShared = await add(rider, '/setups', { ...sheet, motorcycleId: shared })
  const onHidden = await add(rider, '/setups', { ...sheet, motorcycleId: hidden })
  const a = ride(rider, { trackId: here, setupId: onShared, date: '2026-06-01T07:30:00.000Z' })
  // Late in the evening, so that the filter for a single day has to include more than its first
  // moment.
  const b = ride(rider, { trackId: here, setupId: onHidden, date: '2026-06-02T21:30:00.000Z' })
  const c = ride(rider, {
    trackId: there,
    date: '2026-06-03T07:30:00.000Z',
    type: 'race',
    isWet: true,
  })

  const found = async (query: string, as = rider, headers = {}) =>
    (await as.get(`/sessions?${query}`, headers)).body.data.map(({ id }: { id: string }) => id)
  expect(await found('')).toEqual([c, b, a])
  // An empty `isWet` counts as not given, rather than as false.
  expect(await found('order=asc&isWet=')).toEqual([a, b, c])
  expect(await found('limit=1&order=desc')).toEqual([c])
  expect(await found(`trackId=${here}`)).toEqual([b, a])
  expect(await found(`trackId=${here}&motorcycleId=${shared}`)).toEqual([a])
  expect(await found('type=race')).toEqual([c])
  expect(await found('isWet=false')).toEqual([b, a])
  // As plain text the stored moment of `b` sorts after '2026-06-02', so this passes only when days
  // are compared.
  expect(await found('startDate=2026-06-02&endDate=2026-06-02')).toEqual([b])
  expect((await rider.get('/sessions?type=rally')).status).toBe(400)

  share(rider, mechanic, { allowSessions: true }, [shared])
  // `b` is on the motorcycle that isn't shared, and `c` has no setup and thus no motorcycle.
  expect(await found('', mechanic, { 'x-on-behalf-of-rider': rider.id })).toEqual([a])
  expect(await found('', mechanic)).toEqual([])
})

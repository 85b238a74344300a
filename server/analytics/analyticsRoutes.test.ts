/*
 * Drives the analytics routes through a served app: tracks, motorcycles, setups, tires and
 * sessions are added over the API, and the figures read back are compared with sums worked out by
 * hand. The first test follows four sessions on two motorcycles through track figures, lap
 * progression and a mechanic's limited view. The second sends one session through each factor of
 * the correlation route.
 */
import { expect, test } from 'vitest'
import { r6, share, sheet } from '@/test/garage'
import { join, serve } from '@/test/serve'
import { brno, ride } from '@/test/tracks'

test('the figures of the tracks come from the sessions in sight', async () => {
  const app = await serve()
  const [rider, mechanic] = [await join(app), await join(app, 'MECHANIC')]
  const add = async (path: string, body: object): Promise<string> => {
    const reply = await rider.post(path, body)
    return (reply.body.data ?? reply.body).id
  }
  const trackId = await add('/tracks', brno)
  const [shared, hidden] = [await add('/motorcycles', r6), await add('/motorcycles', r6)]
  const onShared = await add('/setups', { ...sheet, motorcycleId: shared })
  const onHidden = await add('/setups', { ...sheet, motorcycleId: hidden })
  // The sessions are added as the 3rd, 2nd, 4th and 5th of May, so a list sorted by date can't
  // come out right by order of entry alone.
  const at = (day: string) => ({ trackId, date: `2026-05-${day}T09:00:00.000Z` })
  ride(rider, { ...at('03'), setupId: onShared, laps: [126_000, 125_000], numberOfLaps: 9 })
  ride(rider, { ...at('02'), setupId: onHidden, bestLapTime: 124_000, numberOfLaps: 10 })
  ride(rider, { ...at('04'), setupId: onShared, bestLapTime: 140_000, isWet: true })
  ride(rider, { ...at('05'), setupId: onShared, numberOfLaps: 4 })

  // The 23 laps are 9 + 10 + 4. The wet session tells a best lap but no number of laps and adds
  // nothing to the sum, though it counts as a session.
  const stats = { trackId, trackName: 'Brno', raceCount: 0 }
  expect((await rider.get('/analytics/track-stats')).body.data).toEqual([
    { ...stats, sessionCount: 4, totalLaps: 23, personalBest: 124_000 },
  ])
  const bests = async (query = '') =>
    (await rider.get(`/analytics/lap-progression?trackId=${trackId}${query}`)).body.data.map(
      (point: { bestLapTime: number }) => point.bestLapTime,
    )
  // Sorted by day, from the 2nd to the 4th. The session of the 5th has no lap time and is left
  // out, and the one of the 3rd gives 125_000, the faster of its two laps.
  expect(await bests()).toEqual([124_000, 125_000, 140_000])
  expect(await bests('&filterWet=true')).toEqual([140_000])
  expect(await bests('&filterWet=false')).toEqual([124_000, 125_000])
  expect(await bests(`&motorcycleId=${hidden}`)).toEqual([124_000])

  share(rider, mechanic, { allowSessions: true }, [shared])
  const forHer = { 'x-on-behalf-of-rider': rider.id }
  // Only the shared motorcycle counts for her: 9 + 4 laps in three sessions, and the best falls
  // back to 125_000 because 124_000 was ridden on the hidden one.
  expect((await mechanic.get('/analytics/track-stats', forHer)).body.data).toEqual([
    { ...stats, sessionCount: 3, totalLaps: 13, personalBest: 125_000 },
  ])
  // Without the header she asks for herself, and she has no sessions of her own.
  expect((await mechanic.get('/analytics/track-stats')).body.data).toEqual([])
})

// Each row pairs a factor with the label expected for the same session. The pressure is the mean
// of 2.1 and 2.4, so 2.25 falls in 2.2-2.3, and 22 degrees fall in the step from 20 to 25.
test.each([
  ['isWet', { condition: 'Dry' }],
  ['setupId', { setupName: 'Brno hot' }],
  ['frontTireId', { tireName: 'Torvik Apex GP (F1)' }],
  ['rearTireId', { tireName: 'Torvik Apex GP (R1)' }],
  ['airTemperature', { range: '20-25', bounds: [20, 25] }],
  ['tirePressure', { range: '2.2-2.3', bounds: [2.2, 2.3] }],
])('a session tells its %s', async (groupBy, label) => {
  const rider = await join(await serve())
  const slick = { make: 'Torvik', model: 'Apex GP' }
  const trackId = (await rider.post('/tracks', brno)).body.data.id
  const motorcycleId = (await rider.post('/motorcycles', r6)).body.data.id
  const session = {
    trackId,
    setupId: (await rider.post('/setups', { ...sheet, motorcycleId })).body.id,
    frontTireId: (await rider.post('/tires', { ...slick, orientation: 'Front' })).body.data.id,
    rearTireId: (await rider.post('/tires', { ...slick, orientation: 'Rear' })).body.data.id,
    date: '2026-05-02T09:00:00Z',
    type: 'practice',
    bestLapTime: 126_000,
    airTemperature: 22,
    tirePressureIn: 2.1,
    tirePressureOut: 2.4,
  }
  expect((await rider.post('/sessions', session)).status).toBe(200)
  const { body } = await rider.get(`/analytics/correlation?trackId=${trackId}&groupBy=${groupBy}`)
  // With a single session in the group, the average and the minimum are both its best lap.
  const best = { avgBestLap: 126_000, minBestLap: 126_000, sessionCount: 1 }
  expect(body.data).toEqual({ factor: groupBy, results: [{ ...label, ...best }] })
})

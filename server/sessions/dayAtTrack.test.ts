/*
 * Checks which calendar day a moment counts as at the place of a track, through the HTTP
 * interface. The first test sends one session per case and expects the same day from the session
 * list, the lap progression, the track's print data and the monthly count. The second moves the
 * server's clock by hand to place an odometer reading, a repair and a ride in one local evening.
 */
import { expect, test } from 'vitest'
import { r6, sheet } from '@/test/garage'
import { join, serve } from '@/test/serve'
import { brno } from '@/test/tracks'

/**
 * Longitude divided by 15 and rounded gives the hours from UTC: 1 for Warsaw, 10 for Sydney, -8
 * for Portland. The latitude decides which months add an hour for summer time, so Sydney has 11 in
 * November and Portland -7 in June. Without a longitude the UTC day counts.
 */
const places = {
  Warsaw: { latitude: 52.2, longitude: 21 },
  Sydney: { latitude: -33.8, longitude: 150.87 },
  Portland: { latitude: 45.6, longitude: -122.69 },
  nowhere: {},
}

test.each<[keyof typeof places, string, string]>([
  ['Warsaw', '2026-06-13T22:30:00Z', '2026-06-14'], // 00:30 local time on the next day
  ['Warsaw', '2026-06-14T21:30:00Z', '2026-06-14'],
  ['Warsaw', '2026-12-13T23:30:00Z', '2026-12-14'],
  ['Sydney', '2026-06-13T22:30:00Z', '2026-06-14'], // local morning of the next day
  ['Sydney', '2026-11-13T13:10:00Z', '2026-11-14'],
  ['Sydney', '2026-06-13T13:30:00Z', '2026-06-13'],
  ['Portland', '2026-06-15T06:30:00Z', '2026-06-14'], // local evening of the day before
  ['Portland', '2026-06-15T07:30:00Z', '2026-06-15'],
  ['Portland', '2026-06-15T00:00:00Z', '2026-06-15'], // midnight UTC stands for a whole day
  ['nowhere', '2026-06-14T23:30:00Z', '2026-06-14'],
])('in %s it is at %s the day %s', async (place, date, day) => {
  const rider = await join(await serve())
  const trackId = (await rider.post('/tracks', { ...brno, ...places[place] })).body.data.id
  const session = { trackId, date, type: 'practice', bestLapTime: 99_000 }
  await rider.post('/sessions', session)
  const read = async (path: string) => (await rider.get(path)).body.data
  // Both ends of the range are the expected day, so the filter must include its limits and use the
  // local day as well.
  expect(await read(`/sessions?startDate=${day}&endDate=${day}`)).toMatchObject([{ day }])
  expect(await read(`/analytics/lap-progression?trackId=${trackId}`)).toMatchObject([{ date: day }])
  expect((await read(`/tracks/${trackId}/corner-notes/print`)).stats.lastVisited).toBe(day)
  const [year, month] = day.split('-').map(Number)
  expect(await read('/analytics/session-frequency')).toEqual([{ year, month, count: 1 }])
})

test('the evening of a reading in Oregon is that of the ride after it', async () => {
  // The server asks for the time through the closure, so assigning `now` moves its clock between
  // requests.
  let now = new Date('2026-06-30T18:00:00Z')
  const rider = await join(await serve({ clock: () => now }))
  const there = { ...brno, ...places.Portland, length: 5000 }
  const trackId = (await rider.post('/tracks', there)).body.data.id
  const { id } = (await rider.post('/motorcycles', r6)).body.data
  const setupId = (await rider.post('/setups', { ...sheet, motorcycleId: id })).body.id

  // No ride precedes this moment, so `dayOfRider` falls back to the rider's first track, the one
  // in Portland: 01:00 UTC minus 7 hours is 18:00 on 30 June.
  now = new Date('2026-07-01T01:00:00Z') // still the evening of 30 June at the track
  await rider.put(`/motorcycles/${id}`, { odometer: 12_500 })
  const job = { motorcycleId: id, type: 'BRAKE_SERVICE', date: now.toISOString(), cost: 90 }
  await rider.post('/maintenance-records', { ...job, odometer: 0 })
  now = new Date('2026-07-01T04:00:00Z')
  const ride = { trackId, setupId, type: 'practice', date: '2026-07-01T02:00:00Z' }
  await rider.post('/sessions', { ...ride, numberOfLaps: 10 })

  // The ride adds 10 laps of 5000 m, 50 km, to the reading of 12,500.
  expect((await rider.get(`/motorcycles/${id}`)).body.data.odometer).toBe(12_550)
  // In UTC the repair would fall into July.
  expect((await rider.get('/analytics/maintenance-costs')).body.data.byMonth).toEqual([
    { year: 2026, month: 6, totalCost: 90, count: 1 },
  ])
})

/*
 * Checks the time of day at tracks in different zones, in summer and in winter, for moments given
 * in UTC.
 */
import { expect, test } from 'vitest'
import { trackClocks } from './trackClocks'

const track = (id: string, latitude: number | null, longitude: number | null) => ({
  id,
  latitude,
  longitude,
})
const jerez = track('Jerez', 36.7, -6.03)
const brno = track('Brno', 49.2, 16.45)
const phillipIsland = track('Phillip Island', -38.5, 145.23)
const noPlace = track('No place', null, null)

test.each([
  [jerez, '2026-06-14T11:10:00.000Z', '13:10'],
  [jerez, '2026-01-14T12:10:00.000Z', '13:10'],
  [brno, '2026-03-28T08:05:00.000Z', '9:05'],
  [brno, '2026-03-29T08:05:00.000Z', '10:05'], // summer time begins
  [phillipIsland, '2026-02-10T02:00:00.000Z', '13:00'],
  [phillipIsland, '2026-07-10T02:00:00.000Z', '12:00'],
  [noPlace, '2026-06-14T11:10:00.000Z', '13:10'],
])('at %o, %s is %s', async (at, date, time) => {
  // All tracks go in for each case. The one without coordinates comes first, yet has to take its
  // clock from Jerez, the first with them: 11:10 UTC in June is 13:10.
  const { hourOf, timeOf } = await trackClocks(
    [noPlace, jerez, brno, phillipIsland].map((one) => ({ date, track: one })),
  )
  expect(timeOf({ date, track: at })).toBe(time)
  // parseInt stops at the colon, so "9:05" gives 9.
  expect(hourOf({ date, track: at })).toBe(parseInt(time))
})

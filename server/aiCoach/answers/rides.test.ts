import { expect, test } from 'vitest'
import type { Session } from '@/contract/sessions'
import type { TelemetrySummary } from '@/contract/telemetry'
import { ridesOf } from './rides'

const day = '2026-07-11'
const recording = {
  id: 'recording',
  trackId: 'most',
  day,
  date: `${day}T14:00:00.000Z`,
  endTime: `${day}T14:12:00.000Z`,
  totalLaps: 5,
  bestLapTimeMs: 112_400,
} as TelemetrySummary // no other members count here

test.each([
  ['of another time', { date: `${day}T08:00:00.000Z` }, 2],
  ['that it lies within', { date: `${day}T13:50:00.000Z` }, 1],
  ['without a time of day', { date: `${day}T00:00:00.000Z` }, 1],
  ['with the same best lap', { date: `${day}T08:00:00.000Z`, bestLapTime: 112_400 }, 1],
  ['of another day', { day: '2026-07-12', date: '2026-07-12T00:00:00.000Z' }, 2],
])('a recording beside a session %s', (_, known, count) => {
  const track = { id: 'most', length: 4212 }
  const session = { id: 'session', trackId: 'most', day, numberOfLaps: 8, track, ...known }
  const rides = ridesOf([session as Session], [recording], { tracks: [], events: [] }) // as above
  expect(rides).toHaveLength(count)
  // its distance needs the length of the track
  expect(rides.every((ride) => ride.track.length === 4212)).toBe(true)
})

/*
 * Feeds ridesOf small hand-made records and checks which of them remain as rides, in what order,
 * and how far they went. The cases share one day and mostly one track, and each spreads its own
 * differences over the common records, so a change to the shared recording or race shifts the
 * results of several tests at once.
 */
import { expect, test } from 'vitest'
import type { Session } from '@/contract/sessions'
import type { TelemetrySummary } from '@/contract/telemetry'
import type { Track } from '@/contract/tracks'
import type { RaceResult } from '../raceResults'
import { kmOf, ridesOf, stintsOf } from './rides'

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

// One ride means that the recording was dropped as the same laps: by its time, by a session date
// at midnight that stands for the whole day, or by the equal best lap of 112400 ms. A session of
// another day is not even compared, as ridesOf looks sessions up by day.
test.each([
  ['of another time', { date: `${day}T08:00:00.000Z` }, 2],
  ['that it lies within', { date: `${day}T13:50:00.000Z` }, 1],
  ['without a time of day', { date: `${day}T00:00:00.000Z` }, 1],
  ['with the same best lap', { date: `${day}T08:00:00.000Z`, bestLapTime: 112_400 }, 1],
  ['of another day', { day: '2026-07-12', date: '2026-07-12T00:00:00.000Z' }, 2],
])('a recording beside a session %s', (_, known, count) => {
  const track = { id: 'most', length: 4212 }
  const session = { id: 'session', trackId: 'most', day, numberOfLaps: 8, track, ...known }
  const rides = ridesOf([session as Session], [recording], { tracks: [], events: [], races: [] }) // as above
  expect(rides).toHaveLength(count)
  // its distance needs the length of the track
  expect(rides.every((ride) => ride.track.length === 4212)).toBe(true)
})

test('a ride is as long as its recording measured, else as its laps', () => {
  const track = { id: 'most', length: 4000 }
  const session = { id: 'session', trackId: 'most', day, numberOfLaps: 8, track }
  const rides = ridesOf(
    [{ ...session, date: `${day}T08:00:00.000Z` } as Session], // as above
    [{ ...recording, totalDistance: 20.6 }],
    { tracks: [], events: [], races: [] },
  )
  // The recording of 14:00 comes first, with its measured 20.6 km; the session has only laps, 8 ×
  // 4000 m = 32 km.
  expect(rides.map(kmOf)).toEqual([20.6, 32])
})

const race = {
  id: 'race',
  race: 'Most 6 Hours',
  track: 'MOST',
  day,
  date: `${day}T10:00:00.000Z`,
  minutes: 360,
  finished: null,
  qualifyingLap: null,
  raceLap: 111.9,
  laps: 60,
} as RaceResult // as above

// The race runs from 10:00 for 360 minutes, so the recording of 14:00 falls into it and adds no
// ride. Its best lap of 111.9 s becomes 111900 ms before it is compared.
test.each([
  ['beside a practice of its day', { type: 'practice' }, ['session', 'race race']],
  ['that is entered as a session, too', { type: 'race' }, ['session']],
  ['with the best lap of a session', { type: 'practice', bestLapTime: 111_900 }, ['session']],
  ['at another track', { type: 'race', trackId: 'brno' }, ['session', 'race race']],
])('a race for the team %s', (_, known, ids) => {
  const track = { id: 'most', name: 'Most', length: 4212 }
  const date = `${day}T16:30:00.000Z`
  const session = { id: 'session', trackId: 'most', day, date, numberOfLaps: 8, track, ...known }
  // the recording was made between two of his stints
  const rides = ridesOf([session as Session], ids.length > 1 ? [recording] : [], {
    tracks: [track as Track],
    events: [],
    races: [race],
  })
  expect(rides.map(({ id }) => id)).toEqual(ids)
})

test('each stint of an endurance race is an outing of its own', () => {
  const [ride] = ridesOf([], [], {
    tracks: [],
    events: [],
    races: [{ ...race, stintLaps: '32,28' }],
  })
  expect(stintsOf(ride!).map(({ numberOfLaps }) => numberOfLaps)).toEqual([32, 28])
})

// It ended at 09:55, before the start at 10:00, and its best lap differs from that of the race.
test('a recording that ended minutes before an endurance race is a ride of its own', () => {
  const early = { ...recording, date: `${day}T09:40:00.000Z`, endTime: `${day}T09:55:00.000Z` }
  const track = { id: 'most', name: 'Most', length: 4212 } as Track // as above
  const rides = ridesOf([], [early], { tracks: [track], events: [], races: [race] })
  expect(rides.map(({ id }) => id)).toEqual(['race race', 'recording'])
})

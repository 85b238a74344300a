/*
 * Checks how sessions become rows and chart points, and how costs and the change point are
 * calculated. The first test takes a shared, deliberately unordered list through the rows into
 * both kinds of points; the others use small inputs of their own.
 */
import { expect, test } from 'vitest'
import type { Session } from '@/contract/sessions'
import type { Tire } from '@/contract/tires'
import {
  changePointIn,
  degradationPoints,
  temperaturePoints,
  tireCost,
  tireSessionRows,
} from './tireSessions'

/**
 * By default a session has 10 laps of 4200 m, so 42 km, with tire f in front. The overrides are
 * spread last, so they win.
 */
const session = (date: string, more: object) =>
  ({
    date,
    frontTireId: 'f',
    rearTireId: 'r',
    numberOfLaps: 10,
    bestLapTime: 90_000,
    airTemperature: null,
    track: { id: 'brno', name: 'Brno', length: 4200 },
    setup: null,
    ...more,
  }) as Session // the members that are read

/**
 * Covers a tire on both wheels, a session without a lap time, one without tire f, and a track of
 * unknown length.
 */
const sessions = [
  session('2026-06-14T10:00:00Z', { numberOfLaps: 20, bestLapTime: 89_500, airTemperature: 30 }),
  session('2026-06-14T08:00:00Z', { rearTireId: 'f', airTemperature: 31 }),
  session('2026-06-14T09:00:00Z', { bestLapTime: null, airTemperature: 25 }),
  session('2026-06-15T08:00:00Z', { frontTireId: 'other' }),
  session('2026-06-16T08:00:00Z', { track: { id: 'x', name: 'X', length: null } }),
]

test('counts each session of a tire once, in the order they were ridden', () => {
  // The four sessions of f add up to 50 laps and 208 km, so the tire starts with 10 laps and 42 km
  // of earlier usage.
  const rows = tireSessionRows({ id: 'f', laps: 60, distance: 250 }, sessions)
  expect(rows.map(({ sessionNumber, laps, distance }) => [sessionNumber, laps, distance])).toEqual([
    [1, 10, 42],
    [2, 10, 42],
    [3, 20, 84],
    [4, 10, 40],
  ])
  // Usage after each session is 20, 30, 50 and 60 laps; the second has no lap time and drops out.
  expect(degradationPoints(rows, 'laps').map(({ usage }) => usage)).toEqual([20, 50, 60])
  // Slicing the rows doesn't restart the total: 42 + 42 + 42 + 84 = 210, then 40 more.
  expect(degradationPoints(rows.slice(2), 'distance').map(({ usage }) => usage)).toEqual([210, 250])
  expect(temperaturePoints(rows).map(({ temperature }) => temperature)).toEqual([30, 31])
})

test('keeps the order of sessions out of one file, which share their date', () => {
  const listed = [3, 2, 1].map((numberOfLaps) => session('2026-06-14T10:00:00Z', { numberOfLaps }))
  expect(
    tireSessionRows({ id: 'f', laps: 6, distance: 0 }, listed).map(({ laps }) => laps),
  ).toEqual([1, 2, 3])
})

test.each([
  [200, 50, 1000, { perLap: 4, perKm: 0.2, remaining: 150 }],
  [200, 190, 0, { perLap: 200 / 190, perKm: 0, remaining: 10 }],
  [100, 250, 1000, { perLap: 0.4, perKm: 0.1, remaining: 0 }],
  [0, 0, 0, { perLap: 0, perKm: 0, remaining: 0 }],
  [null, 50, 1000, undefined],
])('a tire for %s with %d laps and %d km', (purchasePrice, laps, distance, cost) => {
  // Rounding removes floating-point noise from the remaining value, and the guard lets an
  // undefined cost through.
  const found = tireCost({ purchasePrice, laps, distance } as Tire) // the members that the cost depends on
  expect(found && { ...found, remaining: Number(found.remaining.toFixed(6)) }).toEqual(cost)
})

test('the change point lies at as many kilometres as its laps are long', () => {
  expect(changePointIn('laps', { laps: 33, distance: 165 })).toBe(180)
  // 165 km in 33 laps is 5 km a lap, so 180 laps are 900 km.
  expect(changePointIn('distance', { laps: 33, distance: 165 })).toBe(900)
  expect(changePointIn('distance', { laps: 0, distance: 165 })).toBeUndefined()
})

/*
 * Checks the lap lookups, the line colours and the axis scales with small made-up trajectories.
 * Most cases share ride, whose steady pace of 40 m per second makes the expected values easy to
 * work out by hand.
 */
import { expect, test } from 'vitest'
import type { TrajectoryPoint } from '@/contract/telemetry'
import {
  interpolatePoint,
  nearestPoint,
  pointAtDistance,
  pointAtElapsedTime,
  pointsOfLap,
} from './lapPoints'
import { colourOf, colourRange } from './lineColours'
import { distanceTicks, scalesOf, ticks } from './speedScales'

const still = { lat: 0, lng: 0, lean: 0, gLateral: 0, gLongitudinal: 0, heartRateBpm: null }
/**
 * Fills in every required member, so a test names just the values it is about.
 */
const point = (more: Partial<TrajectoryPoint>): TrajectoryPoint => ({
  ...still,
  timestamp: 0,
  distance: 0,
  speed: 0,
  heading: 0,
  ...more,
})
/** Points that are one second and forty metres apart. */
const ride = [0, 1, 2, 3, 4, 5].map((second) =>
  point({ timestamp: 1000 * second, distance: 40 * second, speed: 100 + second }),
)

test('a lap begins at 0 metres and shares the border with its neighbour', () => {
  const metres = (startedAt: number, lapTimeMs: number) =>
    pointsOfLap(ride, { startedAt, lapTimeMs }).map(({ distance }) => distance)
  // The lap lasts from 1000 to 3000 ms with both ends included, which takes in three points; their
  // 40, 80 and 120 m become 0, 40 and 80.
  expect(metres(1000, 2000)).toEqual([0, 40, 80])
  expect(metres(3000, 9000)).toEqual([0, 40, 80])
  expect(metres(9000, 1000)).toEqual([])
})

test.each([
  [-5, 0, 100],
  [19, 0, 100.475],
  [20, 0, 100.5],
  [21, 40, 100.525],
  [999, 200, 105],
])('at %s m the nearest point is that of %s m', (metres, nearest, speed) => {
  expect(nearestPoint(ride, metres)?.distance).toBe(nearest)
  expect(pointAtDistance(ride, metres)?.speed).toBeCloseTo(speed, 6)
  // The ride takes 1000 ms for 40 m, or 25 ms per metre, so distance and time must lead to the
  // same speed.
  expect(pointAtElapsedTime(ride, metres * 25)?.speed).toBeCloseTo(speed, 6)
})

test('between two points a heartbeat that one of them lacks is that of the other', () => {
  const [with90, with95] = [point({ heartRateBpm: 90 }), point({ heartRateBpm: 95 })]
  // Halfway between 90 and 95 is 92.5, which rounds to 93.
  expect(interpolatePoint(with90, with95, 0.5).heartRateBpm).toBe(93)
  expect(interpolatePoint(point({}), with95, 0.1).heartRateBpm).toBe(95)
})

test('colours run from the slowest to the fastest', () => {
  const range = colourRange([point({ speed: 80 }), point({ speed: 180 })], 'speed')
  // The margin is 5 percent of the spread of 100, so 5 on both sides. That puts 130 exactly in the
  // middle, where the middle colour applies.
  expect(range).toEqual([75, 185])
  expect(colourOf(130, 'speed', range)).toBe('#eab308')
  expect(colourOf(999, 'speed', range)).toBe('#ef4444')
  // No point has any g-force, so the range has no width and the low colour is used instead of
  // dividing by zero.
  const flat = colourRange(ride, 'gforce')
  expect(colourOf(0, 'gforce', flat)).toBe('#3b82f6')
})

const trace = (...points: Partial<TrajectoryPoint>[]) => [
  { lapNumber: 1, color: '#000000', points: points.map(point) },
]

test('the axes reach over what was ridden, in round figures', () => {
  const { speed, span } = scalesOf(trace({ speed: 47 }, { speed: 238, distance: 4200 }))
  expect(speed).toEqual({ bottom: 20, top: 240 })
  expect(ticks(speed, 40)).toEqual([20, 60, 100, 140, 180, 220])
  // A fifth of 4200 m is 840 m, which rounds up to steps of 1000 m.
  expect(distanceTicks(span)).toEqual([0, 1000, 2000, 3000, 4000])
  // A single point at rest gives neither a distance nor a speed above 0, so the fallbacks apply.
  expect(scalesOf(trace({}))).toEqual({
    span: 1000,
    speed: { bottom: 0, top: 200 },
    heart: undefined,
  })
  expect(scalesOf(trace({ heartRateBpm: 121 }, { heartRateBpm: 164 })).heart).toEqual({
    bottom: 110,
    top: 170,
  })
})

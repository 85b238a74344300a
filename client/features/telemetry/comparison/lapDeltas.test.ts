/*
 * Checks the pure functions of lapDeltas on small hand-made laps: which lap gets the advantage and
 * how rows are worded, which sectors are compared, how corners are paired and when two speeds
 * count as equal. The helpers fill in the members a case does not care about.
 */
import { expect, test } from 'vitest'
import { formattersFor } from '@/client/ui/formats/useFormatters'
import { standardSettings } from '@/contract/settings'
import type { SectorTimes, TelemetryCorner, TelemetryLap } from '@/contract/telemetry'
import { fasterOf, metricRows, pairedCorners, sectorDeltas } from './lapDeltas'

/**
 * Starts with all nine sectors null, so a test names only the sectors it needs.
 */
const none = Object.fromEntries(
  [1, 2, 3, 4, 5, 6, 7, 8, 9].map((number) => [`sector${number}Ms`, null]),
) as SectorTimes // has every member of the type

/**
 * The given members come last and override the defaults. Heart rates are null by default, which
 * the test of the left-out row relies on.
 */
const lap = (more: Partial<TelemetryLap>): TelemetryLap => ({
  ...none,
  id: 'lap-1',
  lapNumber: 1,
  lapTimeMs: 83_456,
  startedAt: 0,
  isValid: true,
  invalidReason: null,
  maxPitchUp: null,
  avgSatellites: null,
  maxSpeedKmh: 231.4,
  maxLeanAngle: 48,
  maxGLongBrake: 1,
  maxGLongAccel: 0.5,
  maxGLateral: 1.1,
  avgHeartRate: null,
  maxHeartRate: null,
  ...more,
})

test('the quicker lap and the higher speed have the advantage, a figure of one lap alone has none', () => {
  const rows = metricRows(
    lap({}),
    lap({ lapTimeMs: 83_968, maxSpeedKmh: 228.6, avgHeartRate: 150 }),
    formattersFor('en', standardSettings),
  )
  // Finds a row by its label, or undefined if metricRows left it out.
  const of = (label: string) => rows.find((row) => row.label === label)
  // 83,456 - 83,968 = -512 ms, and a lower time is better, so lap A leads.
  expect(of('Lap Time')).toMatchObject({ valueA: '1:23.456', delta: '-0.512s', advantage: 'A' })
  // 231.4 - 228.6 = 2.8 is rounded after subtracting, hence +3, although the rounded speeds 231
  // and 229 are 2 apart.
  expect(of('Max Speed')).toMatchObject({ valueB: '229 km/h', delta: '+3 km/h', advantage: 'A' })
  expect(of('Max Lean')).toMatchObject({ advantage: 'neutral' })
  expect(of('Avg HR')).toMatchObject({ valueA: '-', delta: '-', advantage: 'neutral' })
  // Neither lap has a maximum heart rate, so the row is dropped, while the average of one lap is
  // enough to keep its row.
  expect(of('Max HR')).toBeUndefined()
})

test('sectors that one lap has no time for are left out', () => {
  const a = { ...none, sector1Ms: 30_100, sector2Ms: 41_200 }
  const b = { ...none, sector1Ms: 30_500, sector2Ms: 40_900, sector3Ms: 36_000 }
  expect(sectorDeltas(a, b)).toEqual([
    { number: 1, deltaMs: -400 },
    { number: 2, deltaMs: 300 },
  ])
})

test('corners meet by their numbers, also those of one ride alone', () => {
  const corner = (number: number) => ({ number }) as TelemetryCorner // the other members are not read
  // The input is unsorted on purpose: the result must be in order of number, with corner 3
  // appearing once.
  expect(pairedCorners([corner(3), corner(1)], [corner(2), corner(3)])).toEqual([
    { number: 1, a: corner(1), b: undefined },
    { number: 2, a: undefined, b: corner(2) },
    { number: 3, a: corner(3), b: corner(3) },
  ])
})

// The first two cases lie on either side of the 0.5 limit, with differences of 0.4 and 0.6.
test.each([
  [142, 141.6, undefined],
  [142, 141.4, 'a'],
  [98, 104, 'b'],
  [98, undefined, undefined],
])('of %s and %s km/h the higher is that of %s', (a, b, faster) =>
  expect(fasterOf(a, b)).toBe(faster),
)

/*
 * Checks the formulas with one invented motorcycle, whose numbers are simple enough to follow by
 * hand. First come the ratio and the verdict, then the top speeds at the redline, and last the
 * sweep over engine speeds. Invalid input must give empty lists and a console message, not an
 * exception.
 */
import { afterEach, describe, expect, test, vi } from 'vitest'
import type { MotorcycleSpec } from '@/contract/specs'
import {
  calculateTopSpeeds,
  describeGearingChange,
  finalDriveRatio,
  generateRpmDataPoints,
} from './gearingCalculations'

/**
 * The curve is deliberately out of order, because the interpolation has to sort it first.
 */
const spec: MotorcycleSpec = {
  gearRatios: { 2: 2, 1: 2.5, 3: 1.6 },
  primaryRatio: 1.8,
  engineRedlineRPM: 10_000,
  tireCircumferenceM: 1.9,
  torqueCurve: [
    { rpm: 10_000, torqueNm: 100 },
    { rpm: 2000, torqueNm: 60 },
    { rpm: 6000, torqueNm: 90 },
  ],
}

/** Values of the first gear at one engine speed. */
const firstGearAt = (rpm: number, of: MotorcycleSpec = spec) =>
  generateRpmDataPoints(of, 17, 45, 'New').find((point) => point.gear === 1 && point.rpm === rpm)

// The tests replace console methods; without this, one test's calls would count in the next.
afterEach(() => void vi.restoreAllMocks())

test.each([
  [17, 45, 2.6470588],
  [16, 45, 2.8125],
  [0, 45, 0],
  [-1, 45, 0],
])('sprockets of %i/%i reduce by %f', (front, rear, ratio) =>
  expect(finalDriveRatio(front, rear)).toBeCloseTo(ratio, 6),
)

// The third case changes both sprockets but not the ratio: 40 / 16 and 45 / 18 are both 2.5.
test.each([
  [[17, 45, 16, 45], 'Shorter Gearing: Improved acceleration, lower top speed in each gear.'],
  [[16, 45, 17, 45], 'Taller Gearing: Reduced acceleration, higher top speed in each gear.'],
  [[16, 40, 18, 45], 'No change in final drive ratio: Performance characteristics remain similar.'],
  [[0, 45, 16, 45], 'Invalid sprocket values.'],
  [[17, 45, 0, 45], 'Invalid sprocket values.'],
] as const)('judges the change %j', ([front, rear, newFront, newRear], verdict) =>
  expect(describeGearingChange(front, rear, newFront, newRear)).toBe(verdict),
)

describe('top speeds', () => {
  test('are those at the redline, first gear first', () => {
    const speeds = calculateTopSpeeds(spec, 17, 45)
    expect(speeds.map((gear) => gear.gearNumber)).toEqual([1, 2, 3])
    // 10,000 RPM × 1.9 m / (60 × 1.8 × 2.5 × 45/17) × 3.6 = 95.7037 km/h.
    expect(speeds[0]!.topSpeedKmh).toBeCloseTo(95.7037, 4)
  })

  test('leave out gears that turn nothing', () => {
    // Gear 2 is dropped for its ratio of 0, and "N" because it does not start with a number.
    const gearRatios = { 1: 2.5, 2: 0, N: 1 }
    expect(calculateTopSpeeds({ ...spec, gearRatios }, 17, 45)).toHaveLength(1)
  })

  test.each([
    ['no front sprocket', spec, 0, 45],
    ['no rear sprocket', spec, 17, 0],
    ['no redline', { ...spec, engineRedlineRPM: 0 }, 17, 45],
  ])('are none with %s, and the console says why', (_, of, front, rear) => {
    const error = vi.spyOn(console, 'error').mockReturnValue()
    expect(calculateTopSpeeds(of, front, rear)).toEqual([])
    expect(generateRpmDataPoints(of, front, rear, 'New')).toEqual([])
    // One message from each of the two functions.
    expect(error).toHaveBeenCalledTimes(2)
  })
})

describe('the sweep', () => {
  test('gives speed, power and torque at the wheel', () => {
    // A fifth of the redline gives a fifth of the top speed: 95.7037 / 5.
    expect(firstGearAt(2000)!.speedKmh).toBeCloseTo(19.1407, 4)
    // 100 Nm at 1047.2 rad/s are 104.72 kW, or 140.431 hp.
    expect(firstGearAt(10_000)!.powerHp).toBeCloseTo(140.431, 3)
    // A curve with a single point applies at all engine speeds: 50 Nm × 1.8 × 2.5 × 45/17 =
    // 595.588 Nm.
    const flat = { ...spec, torqueCurve: [{ rpm: 5000, torqueNm: 50 }] }
    expect(firstGearAt(2000, flat)!.wheelTorqueNm).toBeCloseTo(595.588, 3)
  })

  // 4000 RPM lies halfway between 60 and 90 Nm, and 8000 halfway between 90 and 100. Above the
  // last point its torque is kept.
  test.each([
    [2000, 60],
    [4000, 75],
    [6000, 90],
    [8000, 95],
    [12_000, 100],
  ])('reads the torque at %i RPM off the curve', (rpm, torqueNm) => {
    // The redline is raised so that the sweep reaches 12,000 RPM. Dividing by the overall ratio
    // turns wheel torque back into engine torque.
    const { wheelTorqueNm } = firstGearAt(rpm, { ...spec, engineRedlineRPM: 12_000 })!
    expect(wheelTorqueNm / (1.8 * 2.5 * (45 / 17))).toBeCloseTo(torqueNm, 6)
  })

  // The sweep keeps to its steps: with a redline of 9800 the last point is at 9500, and below 2000
  // there are none.
  test.each([
    [10_000, 17],
    [9800, 16],
    [1900, 0],
  ])('up to %i RPM has %i points a gear', (engineRedlineRPM, count) => {
    const points = generateRpmDataPoints({ ...spec, engineRedlineRPM }, 17, 45, 'Original')
    expect(points.filter((point) => point.gear === 2)).toHaveLength(count)
  })

  test('of an empty curve keeps the speeds', () => {
    vi.spyOn(console, 'warn').mockReturnValue()
    const point = firstGearAt(2000, { ...spec, torqueCurve: [] })!
    expect(point).toMatchObject({ powerHp: 0, wheelTorqueNm: 0 })
    expect(point.speedKmh).toBeCloseTo(19.1407, 4)
  })
})

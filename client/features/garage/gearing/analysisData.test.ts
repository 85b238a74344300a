/*
 * Checks the rows and the axis of the analysis chart against values worked out by hand, using an
 * invented motorcycle with two gears.
 */
import { expect, test, vi } from 'vitest'
import type { MotorcycleSpec } from '@/contract/specs'
import { analysisRows, ticksUpTo, topOfAxis } from './analysisData'

const spec: MotorcycleSpec = {
  gearRatios: { 1: 2.5, 2: 2 },
  primaryRatio: 1.8,
  engineRedlineRPM: 10_000,
  tireCircumferenceM: 1.9,
  torqueCurve: [{ rpm: 10_000, torqueNm: 100 }],
}
const params = { modelName: '', originalFront: 17, originalRear: 45, newFront: 16, newRear: 45 }

test('puts both gearings side by side, for one gear', () => {
  const speeds = analysisRows(spec, params, 1, 'Speed')
  // 2000 to 10,000 RPM in steps of 500 makes 17 rows, the last one at the redline.
  expect(speeds).toHaveLength(17)
  expect(speeds.at(-1)!.original).toBeCloseTo(95.7, 1)
  expect(speeds.at(-1)!.changed).toBeCloseTo(90.07, 1)
  // Sprockets change speed and wheel torque, but not engine power.
  const power = analysisRows(spec, params, 1, 'Power').at(-1)!
  expect(power.changed).toBe(power.original)
  expect(analysisRows(spec, params, 3, 'Speed')).toEqual([])
})

test('knows the speeds of an engine whose torque it does not know', () => {
  vi.spyOn(console, 'warn').mockReturnValue()
  const { torqueCurve: _, ...unmeasured } = spec
  expect(analysisRows(unmeasured, params, 1, 'Speed')).toEqual(
    analysisRows(spec, params, 1, 'Speed'),
  )
})

// For 150 the step is 20, as 150 / 20 = 7.5 is within the limit of 8; the last tick is then 140,
// below the top. For 930 the first step that fits is 200.
test.each([
  [133.985, 140, [0, 20, 40, 60, 80, 100, 120, 140]],
  [140.43, 150, [0, 20, 40, 60, 80, 100, 120, 140]],
  [930, 930, [0, 200, 400, 600, 800]],
  [0, 100, [0, 20, 40, 60, 80, 100]],
])('an axis for values up to %f ends at %i', (largest, top, ticks) => {
  expect(topOfAxis([{ rpm: 2000, original: largest }])).toBe(top)
  expect(ticksUpTo(top)).toEqual(ticks)
})

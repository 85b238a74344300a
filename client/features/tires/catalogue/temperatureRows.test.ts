/*
 * Checks the conversion of stored Celsius limits into rows and axis marks, and that tires with
 * just one limit are left out.
 */
import { expect, test } from 'vitest'
import type { TemperatureUnit } from '@/contract/settings'
import { temperatureMarks, temperatureRows } from './temperatureRows'

const tire = (trackTemperatureMin?: number, trackTemperatureMax?: number) => ({
  id: 'a',
  manufacturer: 'Torvik',
  model: 'GP',
  type: 'Slick',
  orientation: 'Front',
  trackTemperatureMin,
  trackTemperatureMax,
})

// For 20 to 45 in F, 68 rounds down to 60 and 113 up to 120 in steps of 20. Reversed limits
// collapse to the lower one's position.
test.each<[number, number, TemperatureUnit, number, number, number[]]>([
  [20, 45, 'C', 20, 45, [20, 30, 40, 50]],
  [20, 45, 'F', 68, 113, [60, 80, 100, 120]],
  [-5, 20, 'C', -5, 20, [-10, 0, 10, 20]],
  [30, 30, 'C', 30, 30, [30, 40]],
  [40, 35, 'C', 40, 40, [40, 50]],
])('draws %d to %d °C in %s from %d to %d', (min, max, unit, from, to, marks) => {
  const rows = temperatureRows([tire(min, max), tire(min), tire(undefined, max)], unit)
  expect(rows).toMatchObject([{ from, to }])
  expect(temperatureMarks(rows, unit)).toEqual(marks)
})

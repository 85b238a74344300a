/*
 * Checks the weather calculations with small hand-made laps whose results can be worked out on
 * paper. `dry` and `wet` build finished points for the statistics, while the last test starts from
 * whole sessions and checks which of them become points.
 */
import { expect, test } from 'vitest'
import {
  conditionAverages,
  quickestRange,
  temperatureRanges,
  weatherImpact,
  weatherPoints,
} from './weatherImpact'

const dry = (temperature: number | null, seconds: number) => ({
  temperature,
  seconds,
  isWet: false,
})
const wet = (temperature: number | null, seconds: number) => ({ temperature, seconds, isWet: true })

// Each row has the points, the lower edge of the quickest range and the temperature effect in
// percent. In the first, laps slow by 0.1 s per degree around a mean of 101 s: 0.099, shown as
// 0.10. Two dry points give 0, because the regression needs three.
test.each([
  ['cool air is quicker', [dry(10, 100), dry(20, 101), dry(30, 102)], 10, '0.10'],
  ['a degree can part the groups', [dry(14, 100), dry(15, 99)], 15, '0.00'],
  ['of equals none is best', [dry(-10, 99), dry(20, 99), dry(5, 100)], undefined, '0.00'],
  ['one range tells nothing', [dry(20, 99), dry(21, 101), dry(20, 100)], undefined, '1.50'],
  ['what nobody measured counts as no degree', [dry(null, 90), dry(25, 99)], undefined, '0.00'],
  ['nothing measured', [dry(null, 90), wet(10, 99)], undefined, '0.00'],
])('%s', (_, points, from, impact) => {
  expect(quickestRange(temperatureRanges(points))?.from).toBe(from)
  expect(Math.abs(weatherImpact(points).temperatureImpact).toFixed(2)).toBe(impact)
})

test('dry and wet', () => {
  // The dry lap without a temperature still counts: (99 + 101) / 2 = 100, and 110 is 10 percent
  // more.
  const points = [dry(20, 99), dry(null, 101), wet(15, 110)]
  expect(weatherImpact(points)).toMatchObject({ dryAverage: 100, percentageDifference: 10 })
  expect(conditionAverages(points)).toEqual([
    { isWet: false, average: 100, count: 2 },
    { isWet: true, average: 110, count: 1 },
  ])
  expect(conditionAverages([wet(1, 110)])).toHaveLength(1)
})

test('ranges begin at their lower edge', () => {
  // Rounding goes down, not towards zero, so -3 falls into the range from -5. The range from 5 has
  // no laps and does not appear.
  const points = [
    dry(12.5, 99),
    dry(-3, 101),
    wet(0, 120),
    dry(14.9, 101),
    dry(null, 90),
    dry(-6, 102),
  ]
  expect(temperatureRanges(points)).toEqual([
    { from: -10, dryAverage: 102 },
    { from: -5, dryAverage: 101 },
    { from: 0, dryAverage: null },
    { from: 10, dryAverage: 100 },
  ])
})

test('the sessions on the motorcycle, its model included, at the tracks of that name', () => {
  // With a fixed `now`, six months reach back to 14 December 2025, so the ride on the 13th counts
  // only for the longer ranges.
  const now = new Date('2026-06-14T10:00')
  const ride = (date: string, more = {}) => ({
    date: `${date}T12:00:00Z`,
    bestLapTime: 100_500,
    motorcycleId: 'r6',
    setup: null,
    track: { name: 'Brno' },
    airTemperature: 21,
    isWet: false,
    ...more,
  })
  // Another motorcycle of the same model: it counts only when the question carries a model id.
  const sameModel = {
    motorcycleId: 'old',
    setup: { motorcycle: { id: 'old', masterMotorcycleId: 'r6-2020' } },
  }
  const sessions = [
    ride('2026-06-01'),
    ride('2026-06-01', sameModel),
    ride('2025-12-13'),
    ride('2024-06-01'),
    ride('2026-06-01', { bestLapTime: null }),
    ride('2026-06-01', { motorcycleId: 'other' }),
    ride('2026-06-01', { track: { name: 'Most' } }),
  ]
  const count = (range: '6months' | '1year' | 'all', masterMotorcycleId: string | null) =>
    weatherPoints(sessions, {
      motorcycle: { id: 'r6', masterMotorcycleId },
      trackName: 'Brno',
      range,
      now,
    })
  expect(count('6months', null)).toEqual([{ temperature: 21, seconds: 100.5, isWet: false }])
  expect(count('1year', null)).toHaveLength(2)
  expect(count('all', 'r6-2020')).toHaveLength(4)
})

import { expect, test } from 'vitest'
import { type ComparedRide, correlate } from './correlation'

const unknown = {
  isWet: 0,
  airTemperature: null,
  tirePressureIn: null,
  tirePressureOut: null,
  setupId: null,
  setupName: null,
  frontTireId: null,
  frontTire: null,
  rearTireId: null,
  rearTire: null,
} as const

const ride = (bestLap: number, more: Partial<ComparedRide> = {}) => ({
  ...unknown,
  bestLap,
  ...more,
})
const soft = { frontTireId: 'f1', frontTire: 'Torvik Apex GP (F1)' }
const hard = { frontTireId: 'f2', frontTire: 'Torvik Apex GP (F2)' }

test.each([
  ['isWet', [ride(140, { isWet: 1 }), ride(128), ride(130)], ['Dry 129', 'Wet 140']],
  [
    'airTemperature',
    [ride(128, { airTemperature: 25 }), ride(131, { airTemperature: -0.1 }), ride(99)],
    ['-5-0 131', '25-30 128'],
  ],
  [
    'tirePressure', // 2.3 ÷ 0.1 is a little less than 23 in the machine
    [
      ride(128, { tirePressureIn: 2.3 }),
      ride(130, { tirePressureIn: 2.1, tirePressureOut: 2.5 }),
      ride(131, { tirePressureOut: 2.29 }),
    ],
    ['2.2-2.3 131', '2.3-2.4 129'],
  ],
  [
    'frontTireId',
    [ride(131, hard), ride(128, soft), ride(130, soft), ride(90, { frontTireId: 'not in sight' })],
    ['Torvik Apex GP (F1) 129', 'Torvik Apex GP (F2) 131'],
  ],
  ['setupId', [ride(128)], []],
])('by %s', (factor, rides, expected) => {
  const result = correlate(factor, rides)
  expect(result).toMatchObject({ factor })
  const rows = 'results' in result ? result.results : []
  expect(
    rows.map(({ condition, range, tireName, avgBestLap }) =>
      [condition ?? range ?? tireName, avgBestLap].join(' '),
    ),
  ).toEqual(expected)
})

test('an unknown factor is said to be none', () =>
  expect(correlate('toString', [ride(128)])).toEqual({ message: expect.any(String) }))

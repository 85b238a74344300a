/*
 * Checks how correlate groups, labels and sorts sessions, without a database. Each case is boiled
 * down to texts of label and average, in the order of the result.
 */
import { expect, test } from 'vitest'
import { type TimedSession, correlate } from './correlation'

/**
 * Leaves every factor unknown but isWet, which has to be 0 or 1. The const assertion keeps that 0
 * from widening to number, which TimedSession would not accept.
 */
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

const session = (bestLap: number, more: Partial<TimedSession> = {}) => ({
  ...unknown,
  bestLap,
  ...more,
})
const soft = { frontTireId: 'f1', frontTire: 'Torvik Apex GP (F1)' }
const hard = { frontTireId: 'f2', frontTire: 'Torvik Apex GP (F2)' }

// The lower edge belongs to a range, so 25 degrees fall in 25-30, and -0.1 is rounded down to
// -5-0. Ranges are sorted by value, tires by average: 129 comes before 131 although the slower
// tire was given first. Sessions without a value, or with a tire id but no name, are dropped.
test.each([
  ['isWet', [session(140, { isWet: 1 }), session(128), session(130)], ['Dry 129', 'Wet 140']],
  [
    'airTemperature',
    [session(128, { airTemperature: 25 }), session(131, { airTemperature: -0.1 }), session(99)],
    ['-5-0 131', '25-30 128'],
  ],
  [
    'tirePressure', // as floating-point numbers, 2.3 / 0.1 is slightly less than 23
    [
      session(128, { tirePressureIn: 2.3 }),
      session(130, { tirePressureIn: 2.1, tirePressureOut: 2.5 }),
      session(131, { tirePressureOut: 2.29 }),
    ],
    ['2.2-2.3 131', '2.3-2.4 129'],
  ],
  [
    'frontTireId',
    [
      session(131, hard),
      session(128, soft),
      session(130, soft),
      session(90, { frontTireId: 'not in sight' }),
    ],
    ['Torvik Apex GP (F1) 129', 'Torvik Apex GP (F2) 131'],
  ],
  ['setupId', [session(128)], []],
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

// Every plain object inherits toString, so this name would pass a check that looks beyond the
// object's own keys.
test('an unknown factor is said to be none', () =>
  expect(correlate('toString', [session(128)])).toEqual({ message: expect.any(String) }))

/*
 * Checks how planned stints and pit stops become timeline rows, and how the axis below them picks
 * its hour marks. The two builders fill in the fields that the types demand, so a test names just
 * the times and numbers it depends on.
 */
import { expect, test } from 'vitest'
import type { PlannedPitStop, PlannedStint } from '@/contract/enduranceRaces'
import { hourMarks, planRows } from './planRows'

const stint = (stintNumber: number, from: string, to: string): PlannedStint => ({
  id: `${stintNumber}`,
  stintNumber,
  riderId: 'a',
  rider: { name: 'Mira Lang' },
  plannedStartTime: `2026-06-27T${from}:00.000Z`,
  plannedEndTime: `2026-06-27T${to}:00.000Z`,
  plannedDurationMinutes: 60,
  plannedDuration: 60,
  plannedLaps: 30,
  plannedFuelUsedLiters: 15,
})
/**
 * The fixed pitStopNumber doesn't matter, as planRows finds a stop by afterStintNumber alone.
 */
const stop = (afterStintNumber: number, time: string): PlannedPitStop => ({
  pitStopNumber: 1,
  afterStintNumber,
  plannedTime: `2026-06-27T${time}:00.000Z`,
  plannedDurationSeconds: 120,
  isRefueling: true,
  isFrontTireChange: false,
  isRearTireChange: false,
  isBrakePadsChange: false,
})

// The stop at 10:00 lasts 120 seconds, so its row ends at 10:02. The stop after stint 7 has no
// stint to follow and gives no row.
test('a stop stands after its stint; without one the next stint follows at once', () => {
  const stints = [
    stint(1, '08:00', '09:00'),
    stint(2, '09:00', '10:00'),
    stint(3, '10:02', '11:00'),
  ]
  const rows = planRows(stints, [stop(2, '10:00'), stop(7, '12:00')])
  expect(rows.map(({ kind, end }) => `${kind} ${end.slice(11, 16)}`)).toEqual([
    'stint 09:00',
    'stint 10:00',
    'pitStop 10:02',
    'stint 11:00',
  ])
})

// For 24 hours and 6 marks, 4 is the first step with 24 / step <= 6. For 1.5 hours the count is
// rounded down, so the last mark is at hour 1.
test.each([
  [6, 6, [0, 1, 2, 3, 4, 5, 6]],
  [24, 6, [0, 4, 8, 12, 16, 20, 24]],
  [24, 3, [0, 12, 24]],
  [1.5, 6, [0, 1]],
])('under %d hours stand %d marks at most, besides the start', (hours, most, marks) => {
  const hour = 3_600_000
  expect(hourMarks(0, hours * hour, most).map((time) => time / hour)).toEqual(marks)
})

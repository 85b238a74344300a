/*
 * Checks that the phase of an event changes at midnight, not at its start or end time.
 */
import { expect, test } from 'vitest'
import { phaseOf } from './eventDays'

const event = { startDate: new Date('2026-06-01T10:00'), endDate: new Date('2026-06-02T18:00') }

// The event starts at 10:00 but is active from 00:00. Without an end date it lasts one day, and
// without any dates it counts as active.
test.each([
  ['2026-05-31T23:59:59.999', event, 'preparation'],
  ['2026-06-01T00:00', event, 'active'],
  ['2026-06-02T23:59:59.999', event, 'active'],
  ['2026-06-03T00:00', event, 'completed'],
  ['2026-06-01T23:59', { ...event, endDate: null }, 'active'],
  ['2026-06-02T00:00', { ...event, endDate: null }, 'completed'],
  ['2026-06-02T00:00', { startDate: null, endDate: null }, 'active'],
])('at %s %j is in phase %s', (now, days, phase) => {
  expect(phaseOf(days, new Date(now))).toBe(phase)
})

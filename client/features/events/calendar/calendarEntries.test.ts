/*
 * Checks that the start and end of an event become whole local days, ending at the midnight after
 * the last day.
 */
import { expect, test, vi } from 'vitest'
import { daysOf } from './calendarEntries'

test.each([
  // daylight saving time ends on 25 October 2026 and starts on 29 March
  ['2026-10-24T10:00:00Z', '2026-10-25T11:00:00Z', '2026-10-24T00:00', '2026-10-26T00:00'],
  ['2026-03-29T10:00:00Z', null, '2026-03-29T00:00', '2026-03-30T00:00'],
])('an event from %s to %s covers whole days', (start, end, first, after) => {
  // The expected midnights carry no offset, so they are read in this zone.
  vi.stubEnv('TZ', 'Europe/Warsaw')
  const event = { startDate: new Date(start), endDate: end ? new Date(end) : null }
  expect(daysOf(event)).toEqual({ start: new Date(first), end: new Date(after) })
})

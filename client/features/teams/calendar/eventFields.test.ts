/*
 * Checks that events survive the way into the form and back, whatever the time zone.
 */
import { afterEach, expect, test, vi } from 'vitest'
import type { CalendarEvent } from '@/contract/calendar'
import { toDraft, toFields } from './eventFields'

// Restores TZ, so a stubbed zone can't leak into the next test.
afterEach(() => void vi.unstubAllEnvs())

test.each(['Europe/Warsaw', 'America/New_York'])(
  'an event opened in %s is saved as it was',
  (zone) => {
    vi.stubEnv('TZ', zone)
    // The odd millisecond in the end shows whether the form text keeps the full precision.
    const event: Partial<CalendarEvent> = {
      startDate: '2026-06-30T08:20:00.000Z',
      endDate: '2026-07-01T00:00:00.001Z',
      allDay: false,
    }
    const days = { startDate: '2026-06-30T00:00:00.000Z', endDate: '2026-07-01T00:00:00.000Z' }
    expect(toDraft(toFields(event as CalendarEvent))).toMatchObject(event)
    // In New York midnight UTC is still the evening before, so reading it as local time would save
    // 29 June.
    const wholeDays = { ...days, allDay: true } as CalendarEvent
    expect(toDraft(toFields(wholeDays))).toMatchObject(days)
  },
)

// Expects Warsaw time, two hours ahead of UTC in June.
test('ten o’clock stays ten o’clock, and a whole day keeps its date', () => {
  const fields = { ...toFields(undefined), startDate: '2026-06-30T10:00', endDate: '2026-07-01' }
  expect(toDraft(fields)).toMatchObject({
    startDate: '2026-06-30T08:00:00.000Z',
    endDate: '2026-06-30T22:00:00.000Z',
  })
  expect(toDraft({ ...fields, allDay: true })).toMatchObject({
    startDate: '2026-06-30T00:00:00.000Z',
    endDate: '2026-07-01T00:00:00.000Z',
  })
})

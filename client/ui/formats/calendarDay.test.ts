/*
 * Checks the date formats in one time zone behind UTC and one ahead of it, where mistakes shift
 * the day in opposite directions. Each test sets the zone through `TZ`, which is restored
 * afterwards.
 */
import { afterEach, describe, expect, test, vi } from 'vitest'
import { dayText, formatClock, formatDay, formatDateTime, dateTimeText, today } from './calendarDay'

/**
 * In June this is 15:30 on the same day in Los Angeles (UTC−7), but 00:30 on the next day in
 * Warsaw (UTC+2).
 */
const lateEvening = '2026-06-14T22:30:00.000Z'

afterEach(() => vi.unstubAllEnvs())

describe.each([
  ['America/Los_Angeles', '14 Jun 2026, 15:30', '2026-06-14T15:30', '17:00'],
  ['Europe/Warsaw', '15 Jun 2026, 00:30', '2026-06-15T00:30', '02:00'],
])('in %s', (zone, moment, field, midnight) => {
  test.each(['2026-06-14', '2026-06-14T00:00:00.000Z'])('%s is the same day everywhere', (day) => {
    vi.stubEnv('TZ', zone)
    expect(formatDay(day, 'en-GB')).toBe('14 Jun 2026')
    expect(formatDateTime(day, 'en-GB')).toBe('14 Jun 2026')
    expect(dayText(day)).toBe('2026-06-14')
  })

  // `formatDateTime` would take this value for a day without a time; `formatClock` converts it to
  // local time, 17:00 or 02:00.
  test('during a race, midnight UTC is a time', () => {
    vi.stubEnv('TZ', zone)
    expect(formatClock('2026-06-14T00:00:00.000Z', 'en-GB')).toBe(midnight)
  })

  test('a timestamp is shown in local time', () => {
    vi.stubEnv('TZ', zone)
    expect(formatDateTime(lateEvening, 'en-GB')).toBe(moment)
    expect(dateTimeText(lateEvening)).toBe(field)
    expect(today(new Date(lateEvening))).toBe(field.slice(0, 10))
  })
})

test.each([undefined, null, '', 'soon'])('%j is no date', (text) => {
  expect(formatDay(text, 'en')).toBe('--')
  expect(dayText(text)).toBe('')
})

test('an unknown language shows no date and logs an error', () => {
  // Replaced so that the expected error stays out of the output and can be checked.
  const logged = vi.spyOn(console, 'error').mockReturnValue()
  expect(formatDay('2026-06-14', 'no language')).toBe('--')
  expect(logged).toHaveBeenCalledWith('Error formatting date:', expect.anything())
})

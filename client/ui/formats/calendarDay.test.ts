import { afterEach, describe, expect, test, vi } from 'vitest'
import { dayText, formatClock, formatDay, formatMoment, momentText, today } from './calendarDay'

const lateEvening = '2026-06-14T22:30:00.000Z'

afterEach(() => vi.unstubAllEnvs())

describe.each([
  ['America/Los_Angeles', '14 Jun 2026, 15:30', '2026-06-14T15:30', '17:00'],
  ['Europe/Warsaw', '15 Jun 2026, 00:30', '2026-06-15T00:30', '02:00'],
])('in %s', (zone, moment, field, midnight) => {
  test.each(['2026-06-14', '2026-06-14T00:00:00.000Z'])('%s is that day', (day) => {
    vi.stubEnv('TZ', zone)
    expect(formatDay(day, 'en-GB')).toBe('14 Jun 2026')
    expect(formatMoment(day, 'en-GB')).toBe('14 Jun 2026')
    expect(dayText(day)).toBe('2026-06-14')
  })

  test('a race goes on at midnight in Greenwich', () => {
    vi.stubEnv('TZ', zone)
    expect(formatClock('2026-06-14T00:00:00.000Z', 'en-GB')).toBe(midnight)
  })

  test('a moment has the time of the place', () => {
    vi.stubEnv('TZ', zone)
    expect(formatMoment(lateEvening, 'en-GB')).toBe(moment)
    expect(momentText(lateEvening)).toBe(field)
    expect(today(new Date(lateEvening))).toBe(field.slice(0, 10))
  })
})

test.each([undefined, null, '', 'soon'])('%j is no date', (text) => {
  expect(formatDay(text, 'en')).toBe('--')
  expect(dayText(text)).toBe('')
})

test('a language that nobody knows gives no date, and a line in the console', () => {
  const complaint = vi.spyOn(console, 'error').mockReturnValue()
  expect(formatDay('2026-06-14', 'no language')).toBe('--')
  expect(complaint).toHaveBeenCalledWith('Error formatting date:', expect.anything())
})

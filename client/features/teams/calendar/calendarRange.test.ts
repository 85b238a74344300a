/*
 * Checks the requested range, the steps between periods and the choice of all-day events. The
 * expected values hold in the time zone of Warsaw, as the inputs name no zone.
 */
import { expect, test } from 'vitest'
import { dayText } from '@/client/ui/formats/calendarDay'
import { isInSight, rangeOf, stepped, type CalendarView } from './calendarRange'

// March begins at 23:00 UTC the day before but ends at 21:59 UTC, because summer time starts on
// the 29th.
test.each<[CalendarView, string, string, string]>([
  ['month', '2026-03-15T10:00', '2026-02-28T23:00:00.000Z', '2026-03-31T21:59:59.999Z'],
  ['week', '2022-03-02T10:00', '2022-02-26T23:00:00.000Z', '2022-03-05T22:59:59.999Z'],
  ['day', '2026-03-29T10:00', '2026-03-28T23:00:00.000Z', '2026-03-29T21:59:59.999Z'], // a day of 23 hours
  ['agenda', '2026-06-10T10:00', '2026-06-09T22:00:00.000Z', '2026-07-10T21:59:59.999Z'],
])('the %s of %s', (view, date, startDate, endDate) => {
  expect(rangeOf(view, new Date(date))).toEqual({ startDate, endDate })
})

// A month step from the 31st stops at the last day of a shorter month.
test.each<[CalendarView, string, 1 | -1, string]>([
  ['month', '2026-01-31', 1, '2026-02-28'],
  ['month', '2026-03-31', -1, '2026-02-28'],
  ['month', '2026-12-05', 1, '2027-01-05'],
  ['week', '2026-03-25', 1, '2026-04-01'],
  ['agenda', '2026-06-10', 1, '2026-07-10'],
])('a step in the %s from %s by %s', (view, date, direction, next) => {
  expect(dayText(stepped(view, new Date(`${date}T12:00`), direction))).toBe(next)
})

// The agenda runs from 10 June to 10 July, both included. A null end makes the event last one day.
test.each([
  ['2026-06-09', null, false], // ends today in Warsaw
  ['2026-06-08', '2026-06-10', true],
  ['2026-07-10', null, true],
  ['2026-07-11', null, false],
])('a whole day from %s to %s is in the agenda of 10 June: %s', (start, end, is) => {
  const time = {
    allDay: true,
    startDate: `${start}T00:00:00.000Z`,
    endDate: end && `${end}T00:00:00.000Z`,
  }
  expect(isInSight(time, 'agenda', new Date('2026-06-10T10:00'))).toBe(is)
})

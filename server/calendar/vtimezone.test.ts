/*
 * Checks the VTIMEZONE lines of four time zones for an event in December 2026, joined by
 * semicolons so that one pattern can cover several lines and their order.
 */
import { expect, test } from 'vitest'
import { vtimezone } from './vtimezone'

test.each([
  ['America/New_York', /DTSTART:20260308T020000;.*-0500;.*-0400;RRULE:.*BYMONTH=3;BYDAY=2SU/],
  ['Australia/Sydney', /DTSTART:20260405T030000;.*\+1100;.*\+1000;RRULE:.*BYMONTH=4;BYDAY=1SU/],
  [
    'Asia/Kolkata',
    /^BEGIN:VTIMEZONE;[^;]*;BEGIN:STANDARD;DTSTART[^;]*;[^;]*\+0530;[^;]*\+0530;END/,
  ],
  ['Africa/Casablanca', /RDATE:2027/], // no yearly rule: Ramadan moves
])('%s', (zone, expected) => {
  // The search for transitions begins about a year before this date, so the first ones found are
  // those of spring 2026.
  expect(vtimezone(zone, Date.parse('2026-12-01T12:00:00Z')).join(';')).toMatch(expected)
})

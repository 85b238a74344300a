/*
 * Checks the blanks before a month's first day and its length.
 */
import { expect, test } from 'vitest'
import { monthDays } from './month'

// 1 August 2026 is a Saturday: (6 - 1 + 7) % 7 = 5.
test.each([
  ['2026-02-10', 0, 0, 28],
  ['2026-08-10', 0, 6, 31],
  ['2026-08-10', 1, 5, 31],
  ['2026-02-10', 1, 6, 28],
])('the month of %s, with weeks that start on day %s', (date, firstWeekday, blanks, length) => {
  expect(monthDays(new Date(`${date}T12:00`), firstWeekday)).toMatchObject({
    blanks,
    days: { length },
  })
})

/*
 * Checks the calendar rules of a plan week, which starts on Monday, and the rounding of its
 * progress.
 */
import { expect, test, vi } from 'vitest'
import { pastPlans, percentOf, todayIndex, weekRange } from './week'

test.each(['America/Los_Angeles', 'Pacific/Auckland'])(
  'a week runs from Monday to Sunday in %s',
  (zone) => {
    // The zones lie on either side of UTC, so a range formatted in local time would be a day off
    // in Los Angeles.
    vi.stubEnv('TZ', zone)
    expect(weekRange('2026-06-15T00:00:00.000Z', 'en-GB')).toBe('15 Jun – 21 Jun')
  },
)

test('the seventh row is Sunday', () => {
  // Months count from 0, so 5 is June. Sunday gives (0 + 6) % 7 = 6.
  expect(todayIndex(new Date(2026, 5, 21, 12))).toBe(6)
  expect(todayIndex(new Date(2026, 5, 22, 12))).toBe(0)
})

test.each([
  ['2026-06-21T23:59', ['2026-06-08']],
  ['2026-06-22T00:00', ['2026-06-15', '2026-06-08']], // still Sunday in UTC
])('at %s the plans of %s are past', (now, past) => {
  const plans = ['2026-06-22', '2026-06-15', '2026-06-08'].map((day) => ({
    weekStartDate: `${day}T00:00:00.000Z`,
  }))
  expect(
    pastPlans(plans, new Date(now)).map(({ weekStartDate }) => weekStartDate.slice(0, 10)),
  ).toEqual(past)
})

// 12.5 rounds up to 13, and a total of 0 gives 0 instead of NaN.
test.each([
  [2, 3, 67],
  [1, 8, 13],
  [0, 0, 0],
])('%i of %i is %i %%', (completedCount, totalCount, percent) =>
  expect(percentOf({ completedCount, totalCount })).toBe(percent),
)

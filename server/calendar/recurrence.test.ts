import { expect, test } from 'vitest'
import { isRule, occurrencesOf } from './recurrence'

const meeting = {
  startDate: '2026-10-05T16:00:00.000Z', // a Monday, 18:00 in Warsaw
  endDate: '2026-10-05T17:00:00.000Z',
  timeZone: 'Europe/Warsaw',
}
const between = (recurrenceRule: string, from: string, to: string, more = {}) =>
  occurrencesOf({ ...meeting, recurrenceRule, ...more }, Date.parse(from), Date.parse(to)).map(
    ({ startDate }) => startDate.slice(5, 16),
  )

test('a weekly meeting stays at six when summer ends', () => {
  expect(between('FREQ=WEEKLY', '2026-10-18T22:00:00Z', '2026-11-03T22:59:59Z')).toEqual([
    '10-19T16:00',
    '10-26T17:00',
    '11-02T17:00',
  ])
})

test.each([
  ['before it began', 'FREQ=DAILY', '2026-09-01T00:00:00Z', '2026-10-05T15:00:00Z', []],
  ['still going on', 'FREQ=DAILY', '2026-10-07T16:30:00Z', '2026-10-07T16:40:00Z', ['10-07T16:00']],
  [
    'its last day',
    'FREQ=DAILY;UNTIL=20261006',
    '2026-10-05T00:00:00Z',
    '2027-01-01T00:00:00Z',
    ['10-05T16:00', '10-06T16:00'],
  ],
  ['far away', 'FREQ=DAILY', '9000-01-01T00:00:00Z', '9001-01-01T00:00:00Z', []],
])('%s', (_, rule, from, to, found) => {
  expect(between(rule, from, to)).toEqual(found)
})

test('no more than a year of days', () => {
  expect(between('FREQ=DAILY', '2026-10-01T00:00:00Z', '2030-10-01T00:00:00Z')).toHaveLength(366)
})

test.each([
  ['FREQ=WEEKLY;BYDAY=MO,WE,FR', true],
  ['rrule:freq=monthly;byday=-1su', true],
  ['FREQ=YEARLY;BYMONTH=2;BYMONTHDAY=30', true],
  ['every Monday', false],
  ['BYDAY=MO', false],
  ['FREQ=WEEKLY;INTERVAL=0', false], // these would keep the server busy for ever
  ['FREQ=WEEKLY;INTERVAL=-1', false],
  ['FREQ=SECONDLY', false],
  ['FREQ=DAILY;BYMONTH=2;BYMONTHDAY=30', false],
  ['FREQ=WEEKLY;constructor=1', false],
])('%s says how something repeats: %s', (rule, is) => {
  expect(isRule(rule)).toBe(is)
})

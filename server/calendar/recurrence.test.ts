/*
 * Pins down which dates a recurrence rule yields, mostly for one meeting that begins on a Monday
 * in October 2026. `between` joins a rule to that meeting and shortens the starts it finds, so
 * that the tables stay readable. Further tests cover which rules are accepted, which ones ever
 * occur, and how long events with a long past may take.
 */
import { expect, test } from 'vitest'
import { everOccurs, isRecurrenceRule, occurrencesOf } from './recurrence'

const meeting = {
  startDate: '2026-10-05T16:00:00.000Z', // a Monday, 18:00 in Warsaw
  endDate: '2026-10-05T17:00:00.000Z',
  timeZone: 'Europe/Warsaw',
}
/**
 * Keeps month, day and time in UTC: "2026-10-19T16:00:00.000Z" becomes "10-19T16:00". The year is
 * lost, which is why the leap days of 2028 and 2032 look the same below. `more` can replace fields
 * of the meeting.
 */
const between = (recurrenceRule: string, from: string, to: string, more = {}) =>
  occurrencesOf({ ...meeting, recurrenceRule, ...more }, Date.parse(from), Date.parse(to)).map(
    ({ startDate }) => startDate.slice(5, 16),
  )

test('a weekly meeting stays at 18:00 when daylight saving ends', () => {
  // Warsaw sets its clocks back on 25 October 2026, so 18:00 there is 16:00 UTC on the 19th but
  // 17:00 UTC from the 26th on.
  expect(between('FREQ=WEEKLY', '2026-10-18T22:00:00Z', '2026-11-03T22:59:59Z')).toEqual([
    '10-19T16:00',
    '10-26T17:00',
    '11-02T17:00',
  ])
})

// COUNT runs from the start of the event, not of the range: of three 31sts, October's falls before
// the range, which leaves December and January. In the rule for every third week, weeks begin on
// Monday by default, so Sunday 12 October 2031 belongs to the week of Monday the 6th. The range in
// the year 9000 is empty because repetition ends after 50 years.
test.each([
  [
    'a range before the first occurrence',
    'FREQ=DAILY',
    '2026-09-01T00:00:00Z',
    '2026-10-05T15:00:00Z',
    [],
  ],
  [
    'an occurrence in progress',
    'FREQ=DAILY',
    '2026-10-07T16:30:00Z',
    '2026-10-07T16:40:00Z',
    ['10-07T16:00'],
  ],
  [
    'the last day of UNTIL',
    'FREQ=DAILY;UNTIL=20261006',
    '2026-10-05T00:00:00Z',
    '2027-01-01T00:00:00Z',
    ['10-05T16:00', '10-06T16:00'],
  ],
  ['a range in the far future', 'FREQ=DAILY', '9000-01-01T00:00:00Z', '9001-01-01T00:00:00Z', []],
  [
    'every third week, years later',
    'FREQ=WEEKLY;INTERVAL=3;BYDAY=SU,MO',
    '2031-10-01T00:00:00Z',
    '2031-11-01T00:00:00Z',
    ['10-06T16:00', '10-12T16:00', '10-27T17:00'],
  ],
  [
    'the last Friday of a month',
    'FREQ=MONTHLY;BYDAY=-1FR',
    '2027-01-01T00:00:00Z',
    '2027-03-01T00:00:00Z',
    ['01-29T17:00', '02-26T17:00'],
  ],
  [
    'the last working day but one of every third month',
    'FREQ=MONTHLY;INTERVAL=3;BYDAY=MO,TU,WE,TH,FR;BYSETPOS=-2',
    '2026-11-01T00:00:00Z',
    '2027-05-01T00:00:00Z',
    ['01-28T17:00', '04-29T16:00'],
  ],
  [
    'the 31st, which some months do not have',
    'FREQ=MONTHLY;BYMONTHDAY=31;COUNT=3',
    '2026-11-01T00:00:00Z',
    '2028-01-01T00:00:00Z',
    ['12-31T17:00', '01-31T17:00'],
  ],
  [
    'the leap days',
    'FREQ=YEARLY;BYMONTH=2;BYMONTHDAY=29',
    '2026-10-01T00:00:00Z',
    '2033-01-01T00:00:00Z',
    ['02-29T17:00', '02-29T17:00'],
  ],
])('%s', (_, rule, from, to, found) => {
  expect(between(rule, from, to)).toEqual(found)
})

test('at most 366 occurrences are returned', () => {
  // Four years of daily meetings would give more than 1,400 starts, so the limit is what ends the
  // list.
  expect(between('FREQ=DAILY', '2026-10-01T00:00:00Z', '2030-10-01T00:00:00Z')).toHaveLength(366)
})

// A month has at most five Mondays, so a sixth never comes. UNTIL=20261004 ends the day before the
// meeting first takes place, while 20261005 includes that whole day and so allows one occurrence.
test.each([
  ['FREQ=YEARLY;BYMONTH=2;BYMONTHDAY=29', true],
  ['FREQ=YEARLY;BYMONTH=2;BYMONTHDAY=30', false],
  ['FREQ=MONTHLY;BYDAY=MO;BYSETPOS=6', false],
  ['FREQ=DAILY;UNTIL=20261004', false],
  ['FREQ=DAILY;UNTIL=20261005', true],
])('%s has an occurrence: %s', (recurrenceRule, expected) => {
  expect(everOccurs({ ...meeting, recurrenceRule })).toBe(expected)
})

test('occurrences of an event that has repeated for years are computed as fast as those of a new one', () => {
  const [from, to] = [Date.parse('2026-10-01'), Date.parse('2026-11-01')]
  const old = { ...meeting, startDate: '2000-01-03T17:00:00.000Z', endDate: null }
  const start = performance.now()
  // The rules take different paths: without COUNT the search begins near the range, with COUNT it
  // has to count every month since 2000, and the 30th of February never matches a day.
  for (const recurrenceRule of [
    'FREQ=DAILY',
    'FREQ=MONTHLY;COUNT=9999',
    'FREQ=YEARLY;BYMONTHDAY=30;BYMONTH=2',
  ])
    for (let time = 0; time < 60; time++) occurrencesOf({ ...old, recurrenceRule }, from, to)
  expect(performance.now() - start).toBeLessThan(5000) // a loop over all days took a minute
})

// Only the form of a rule is judged here, so the 30th of February passes although it never occurs.
// Small letters and the "RRULE:" prefix are accepted because `ruleParts` normalizes them. BYMONTH
// is refused in a daily rule, since only monthly and yearly rules may have it.
test.each([
  ['FREQ=WEEKLY;BYDAY=MO,WE,FR', true],
  ['rrule:freq=monthly;byday=-1su', true],
  ['FREQ=YEARLY;BYMONTH=2;BYMONTHDAY=30', true],
  ['every Monday', false],
  ['BYDAY=MO', false],
  ['FREQ=WEEKLY;INTERVAL=0', false], // this and the next one could cause an endless loop
  ['FREQ=WEEKLY;INTERVAL=-1', false],
  ['FREQ=SECONDLY', false],
  ['FREQ=DAILY;BYMONTH=2;BYMONTHDAY=30', false],
  ['FREQ=WEEKLY;constructor=1', false],
])('%s is a recurrence rule: %s', (rule, expected) => {
  expect(isRecurrenceRule(rule)).toBe(expected)
})

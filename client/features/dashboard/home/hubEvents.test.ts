/*
 * Checks which events the hub picks and in what order, and how their days are written, against a
 * fixed clock so that the results do not depend on the day of the run.
 */
import { expect, test } from 'vitest'
import { daysText, hubEvents, isOn } from './hubEvents'

const now = new Date('2026-06-14T10:00')
/**
 * A time without an offset is read as local time, so each date stays on its named day in any time
 * zone.
 */
const noon = (day: string | null) => (day ? new Date(`2026-${day}T12:00`) : null)
const event = (startDate: string | null, endDate: string | null = null) => ({
  startDate: noon(startDate),
  endDate: noon(endDate),
})

test('the hub shows the next three, and none whose last day has passed', () => {
  const [yesterday, twoDays, today] = [event('06-13'), event('06-13', '06-14'), event('06-14')]
  const [tomorrow, later, openStart, undated] = [
    event('06-15'),
    event('07-20'),
    event(null, '06-20'),
    event(null),
  ]
  // Shuffled on purpose: twoDays stands last but must come out first, as it started earliest of
  // those not yet over.
  const all = [openStart, later, undated, tomorrow, yesterday, today, twoDays]
  expect(hubEvents(all, now)).toEqual([twoDays, today, tomorrow])
  expect(hubEvents([openStart, later, undated], now)).toEqual([later, openStart])
  expect([twoDays, today, tomorrow, openStart].map((each) => isOn(each, now))).toEqual([
    true,
    true,
    false,
    false,
  ])
})

test.each([
  [event('06-27'), '27 Jun 2026'],
  [event('06-27', '06-27'), '27 Jun 2026'],
  [event('06-27', '06-29'), '27–29 Jun 2026'],
  [event('03-30', '04-02'), '30 Mar–2 Apr 2026'],
  [event(null, '04-02'), ''],
])('%j reads "%s"', (days, text) => expect(daysText(days, 'en')).toBe(text))

test.each([
  ['en-US', 'Jun 27–29, 2026'],
  ['de', '27.–29. Juni 2026'],
])('the days of one month stand together in %s', (locale, text) =>
  expect(daysText(event('06-27', '06-29'), locale)).toBe(text),
)

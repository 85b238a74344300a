/*
 * Turns the time words of a question into spans of whole days, read once as past and once as
 * coming. The checks run from single days over weekday, week and month to year and season, and the
 * first that fits decides, so "today" wins over a month named beside it. Days are counted from the
 * given today and in UTC throughout, which keeps each day at 24 hours, free of clock changes.
 * Where no time word fits, the result is an empty object.
 */
import { monthNames, type Topic, weekdayNames } from './topics'

/** From one day to another, both counted. */
export type Span = { from: string; to: string }

const dayMs = 86_400_000
const toDay = (at: number) => new Date(at).toISOString().slice(0, 10)

/**
 * Months count from 0. Day 0 of the following month is the last day of this one, so leap years
 * need no case. Date.UTC also carries over the year: month 12 becomes January of the next year and
 * -1 December of the one before.
 */
const monthOf = (year: number, month: number): Span => ({
  from: toDay(Date.UTC(year, month, 1)),
  to: toDay(Date.UTC(year, month + 1, 0)),
})
const yearOf = (year: number | string): Span => ({ from: `${year}-01-01`, to: `${year}-12-31` })

/**
 * The days that a question names, like "in June" or "last week": those before today, and those to come. It
 * depends on what is asked which of them are meant.
 */
export function spansIn(
  said: ReadonlySet<Topic>,
  year: string | undefined,
  today: string,
): { past?: Span; coming?: Span } {
  // A bare ISO date is parsed as midnight UTC, which matches toDay and getUTCDay.
  const now = Date.parse(today)
  const [thisYear, thisMonth] = [Number(today.slice(0, 4)), Number(today.slice(5, 7)) - 1]
  const days = (from: number, to = from): Span => ({
    from: toDay(now + from * dayMs),
    to: toDay(now + to * dayMs),
  })
  const both = (span: Span) => ({ past: span, coming: span })
  const shift = said.has('last') ? -1 : said.has('next') ? 1 : 0

  if (said.has('today')) return both(days(0))
  if (said.has('yesterday')) return { past: days(-1) }
  if (said.has('tomorrow')) return { coming: days(1) }

  const weekday = weekdayNames.findIndex((name) => said.has(name))
  // getUTCDay starts at Sunday; this makes Monday 0 and Sunday 6, so weekdayNames has to start
  // with Monday.
  const todaysWeekday = (new Date(now).getUTCDay() + 6) % 7
  // Adding 7 before the remainder keeps it from going negative. On a Wednesday (2), Friday (4) is
  // 5 days back or 2 days ahead; Wednesday itself is today in both.
  if (weekday >= 0)
    return {
      past: days(-((todaysWeekday - weekday + 7) % 7)),
      coming: days((weekday - todaysWeekday + 7) % 7),
    }
  if (said.has('week')) {
    // On a Wednesday, "last week" starts at -7 - 2 = -9 days and ends on the Sunday 3 days ago.
    const monday = shift * 7 - todaysWeekday
    return both(days(monday, monday + 6))
  }
  const month = monthNames.findIndex((name) => said.has(name))
  if (month >= 0) {
    const named = Number(year ?? thisYear)
    // A year that was named holds for both. Otherwise, in August, June is this year's in the past
    // and next year's to come, while August itself is this year's in both.
    return {
      past: monthOf(year || month <= thisMonth ? named : named - 1, month),
      coming: monthOf(year || month >= thisMonth ? named : named + 1, month),
    }
  }
  // In January "last month" passes -1, which monthOf turns into December of the year before.
  if (said.has('month')) return both(monthOf(thisYear, thisMonth + shift))
  if (year) return both(yearOf(year))
  return said.has('season') ? both(yearOf(thisYear + shift)) : {}
}

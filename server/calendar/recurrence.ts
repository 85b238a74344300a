import { clocksOf } from '../lib/localTime'

const dayMs = 86_400_000
const mostOccurrences = 366
/** A repeated event ends after 50 years, so that an open range does not run forever. */
const mostDays = 50 * 366

const weekdays = ['SU', 'MO', 'TU', 'WE', 'TH', 'FR', 'SA']
const weekday = `(${weekdays.join('|')})`
const listOf = (part: string) => new RegExp(`^${part}(,${part})*$`)
/** The parts of a recurrence rule (RRULE of iCalendar) that repeats by days or weeks. */
const weeklyParts = {
  FREQ: /^(DAILY|WEEKLY|MONTHLY|YEARLY)$/,
  INTERVAL: /^[1-9]\d{0,2}$/,
  COUNT: /^[1-9]\d{0,3}$/,
  UNTIL: /^\d{8}(T\d{6}Z?)?$/,
  WKST: new RegExp(`^${weekday}$`),
  BYDAY: listOf(weekday),
}
/** Rules that repeat by months or years can also select days of these. */
const monthlyParts = {
  ...weeklyParts,
  BYDAY: listOf(`([+-]?[1-5])?${weekday}`),
  BYMONTH: listOf('(1[0-2]|[1-9])'),
  BYMONTHDAY: listOf('-?(3[01]|[12]\\d|[1-9])'),
  BYSETPOS: listOf('-?([12]?\\d|3[01])'),
}

/** Parses "FREQ=WEEKLY;BYDAY=MO" into pairs of names and values. */
export const ruleParts = (rule: string) =>
  rule
    .trim()
    .toUpperCase()
    .replace(/^RRULE:/, '')
    .split(';')
    .filter(Boolean)
    .map((part) => part.split('='))

/** Whether a text is a recurrence rule that we support, like "FREQ=WEEKLY;BYDAY=MO". */
export function isRecurrenceRule(rule: string) {
  const parts = ruleParts(rule)
  const frequency = parts.find(([name]) => name === 'FREQ')?.[1] ?? ''
  const known: Record<string, RegExp> = /^(MONTHLY|YEARLY)$/.test(frequency)
    ? monthlyParts
    : weeklyParts
  return (
    frequency !== '' &&
    parts.every(
      ([name = '', value = '', ...more]) =>
        more.length === 0 && Object.hasOwn(known, name) && known[name]!.test(value),
    )
  )
}

type Rule = Partial<Record<string, string>>

/** Days are numbers since 1970-01-01, in local time (`wall`, see `clocksOf`). */
const dayOf = (wall: number) => Math.floor(wall / dayMs)
const weekdayOf = (day: number) => weekdays[(((day + 4) % 7) + 7) % 7]!

/** The month or year of a day: its number, its first day, and the first day of the next one. */
function periodOf(day: number, months: 1 | 12) {
  const date = new Date(day * dayMs)
  const number = Math.floor((date.getUTCFullYear() * 12 + date.getUTCMonth()) / months)
  const firstOf = (period: number) => dayOf(Date.UTC(1970, period * months - 1970 * 12))
  return { number, first: firstOf(number), next: firstOf(number + 1) }
}

const numbersIn = (list: string | undefined) => list?.split(',').map(Number)

/**
 * Tests whether a rule selects a day of its month or year (BYMONTH, BYMONTHDAY, BYDAY). A rule
 * without these selects the day on which the event first took place.
 */
function selectedDays(rule: Rule, startDay: number) {
  const isYearly = rule['FREQ'] === 'YEARLY'
  const start = new Date(startDay * dayMs)
  const byDay = rule['BYDAY']?.split(',')
  const usesStartDay = !byDay && !rule['BYMONTHDAY']
  const startMonth = isYearly && usesStartDay ? [start.getUTCMonth() + 1] : undefined
  const months = numbersIn(rule['BYMONTH']) ?? startMonth
  const monthDays =
    numbersIn(rule['BYMONTHDAY']) ?? (usesStartDay ? [start.getUTCDate()] : undefined)

  return (day: number) => {
    const month = periodOf(day, 1)
    if (months && !months.includes((month.number % 12) + 1)) return false
    const [fromFirst, fromLast] = [day - month.first + 1, day - month.next]
    if (monthDays && !monthDays.includes(fromFirst) && !monthDays.includes(fromLast)) return false
    if (!byDay) return true
    // "1MO" is the first Monday of the month, or of the year in a yearly rule without BYMONTH
    const { first, next } = isYearly && !rule['BYMONTH'] ? periodOf(day, 12) : month
    const place = Math.floor((day - first) / 7) + 1
    const placeFromLast = -Math.floor((next - 1 - day) / 7) - 1
    return ['', place, `+${place}`, placeFromLast].some((one) =>
      byDay.includes(`${one}${weekdayOf(day)}`),
    )
  }
}

/** `dayTest` for rules that repeat by months or years. */
function periodTest(rule: Rule, startDay: number) {
  const frequency = rule['FREQ'] === 'YEARLY' ? 12 : 1
  const interval = Number(rule['INTERVAL'] ?? 1)
  const begin = periodOf(startDay, frequency).number
  const isSelected = selectedDays(rule, startDay)
  const places = numbersIn(rule['BYSETPOS'])
  let cached: { number?: number; days: number[] } = { days: [] }

  return (day: number) => {
    const { number, first, next } = periodOf(day, frequency)
    if ((number - begin) % interval !== 0 || !isSelected(day)) return false
    if (!places) return true
    if (cached.number !== number) {
      const all = Array.from({ length: next - first }, (_, index) => first + index)
      cached = { number, days: all.filter(isSelected) }
    }
    const index = cached.days.indexOf(day)
    return places.includes(index + 1) || places.includes(index - cached.days.length)
  }
}

/**
 * Returns a function that tells whether an event with this rule, begun on `startDay`, takes place
 * on a day.
 */
function dayTest(rule: Rule, startDay: number) {
  const interval = Number(rule['INTERVAL'] ?? 1)
  const byDay = rule['BYDAY']?.split(',')
  if (rule['FREQ'] === 'DAILY')
    return (day: number) =>
      (day - startDay) % interval === 0 && (!byDay || byDay.includes(weekdayOf(day)))
  if (rule['FREQ'] !== 'WEEKLY') return periodTest(rule, startDay)
  const firstOfWeek = rule['WKST']?.slice(0, 2) ?? 'MO' // earlier releases accepted several days
  const daysIntoWeek = [0, 1, 2, 3, 4, 5, 6].findIndex(
    (days) => weekdayOf(startDay - days) === firstOfWeek,
  )
  const on = byDay ?? [weekdayOf(startDay)]
  return (day: number) =>
    Math.floor((day - startDay + daysIntoWeek) / 7) % interval === 0 && on.includes(weekdayOf(day))
}

/** UNTIL of a rule, in local time. A day without a time includes the whole day. */
function untilOf({ UNTIL }: Rule) {
  if (!UNTIL) return Infinity
  const [year, month, day, hour = 23, minute = 59, second = 59] = (
    UNTIL.match(/^\d{4}|\d\d/g) ?? []
  ).map(Number)
  return Date.UTC(year!, month! - 1, day, hour, minute, second)
}

/** Generates the starts of all occurrences between `from` and `to`. All times are local. */
function* startsOf(text: string, start: number, from: number, to: number) {
  const rule: Rule = Object.fromEntries(ruleParts(text))
  const startDay = dayOf(start)
  const takesPlace = dayTest(rule, startDay)
  const last = Math.min(dayOf(Math.min(to, untilOf(rule))), startDay + mostDays)
  let left = Number(rule['COUNT'] ?? Infinity)
  // only COUNT needs all occurrences since the first one
  for (let day = rule['COUNT'] ? startDay : Math.max(startDay, dayOf(from)); day <= last; day++) {
    if (!takesPlace(day)) continue
    const wall = start + (day - startDay) * dayMs
    if (wall > untilOf(rule) || left-- <= 0) return
    if (wall >= from && wall <= to) yield wall
  }
}

type Repeated = {
  startDate: string
  endDate: string | null
  recurrenceRule?: string | null
  timeZone?: string | null
}
type Occurrence = Pick<Repeated, 'startDate' | 'endDate'>

/**
 * The occurrences of a repeated event in a range. The event repeats in local time: it starts at the
 * same hour in summer and winter.
 */
export function occurrencesOf(event: Repeated, from: number, to: number): Occurrence[] {
  const start = Date.parse(event.startDate)
  const length = event.endDate ? Date.parse(event.endDate) - start : 0
  const clocks = clocksOf(event.timeZone ?? 'UTC')
  const found: Occurrence[] = []
  // a day more at both ends, since local time differs from UTC by less than a day
  const walls = startsOf(
    event.recurrenceRule ?? '',
    clocks.toWall(start),
    from - length - dayMs,
    to + dayMs,
  )
  for (const wall of walls) {
    const begin = clocks.fromWall(wall)
    if (begin > to || found.length === mostOccurrences) break
    if (begin + length >= from)
      found.push({
        startDate: new Date(begin).toISOString(),
        endDate: event.endDate && new Date(begin + length).toISOString(),
      })
  }
  return found
}

/** Whether a rule has any occurrence. A rule for the 30th of February has none. */
export function everOccurs({ startDate, recurrenceRule, timeZone }: Omit<Repeated, 'endDate'>) {
  const start = clocksOf(timeZone ?? 'UTC').toWall(Date.parse(startDate))
  return !startsOf(recurrenceRule ?? '', start, start, Infinity).next().done
}

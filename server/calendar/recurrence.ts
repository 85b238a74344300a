import { clocksOf } from '../lib/localTime'

const dayMs = 86_400_000
const mostOccurrences = 366
/** Nobody plans further. */
const mostDays = 50 * 366

const weekdays = ['SU', 'MO', 'TU', 'WE', 'TH', 'FR', 'SA']
const days = `(${weekdays.join('|')})`
const listOf = (part: string) => new RegExp(`^${part}(,${part})*$`)
const simple = {
  FREQ: /^(DAILY|WEEKLY|MONTHLY|YEARLY)$/,
  INTERVAL: /^[1-9]\d{0,2}$/,
  COUNT: /^[1-9]\d{0,3}$/,
  UNTIL: /^\d{8}(T\d{6}Z?)?$/,
  WKST: new RegExp(`^${days}$`),
  BYDAY: listOf(days),
}
const choosy = {
  ...simple,
  BYDAY: listOf(`([+-]?[1-5])?${days}`),
  BYMONTH: listOf('(1[0-2]|[1-9])'),
  BYMONTHDAY: listOf('-?(3[01]|[12]\\d|[1-9])'),
  BYSETPOS: listOf('-?([12]?\\d|3[01])'),
}

/** Names and values of a rule's parts. */
export const partsOf = (rule: string) =>
  rule
    .trim()
    .toUpperCase()
    .replace(/^RRULE:/, '')
    .split(';')
    .filter(Boolean)
    .map((part) => part.split('='))

/** Whether a text says how something repeats, like "FREQ=WEEKLY;BYDAY=MO". */
export function isRule(rule: string) {
  const parts = partsOf(rule)
  const frequency = parts.find(([name]) => name === 'FREQ')?.[1] ?? ''
  const known: Record<string, RegExp> = /^(MONTHLY|YEARLY)$/.test(frequency) ? choosy : simple
  return (
    frequency !== '' &&
    parts.every(
      ([name = '', value = '', ...more]) =>
        more.length === 0 && Object.hasOwn(known, name) && known[name]!.test(value),
    )
  )
}

type Rule = Partial<Record<string, string>>

/** Days are counted since 1970, by the calendar on the wall. */
const dayOf = (wall: number) => Math.floor(wall / dayMs)
const weekdayOf = (day: number) => weekdays[(((day + 4) % 7) + 7) % 7]!

/** The month or the year around a day: its number, and its first day and that of the next. */
function periodOf(day: number, months: 1 | 12) {
  const date = new Date(day * dayMs)
  const number = Math.floor((date.getUTCFullYear() * 12 + date.getUTCMonth()) / months)
  const firstOf = (period: number) => dayOf(Date.UTC(1970, period * months - 1970 * 12))
  return { number, first: firstOf(number), next: firstOf(number + 1) }
}

const numbersIn = (list: string | undefined) => list?.split(',').map(Number)

/** Which days of a month or a year a rule names; where it names none, the one on which all began. */
function namedDays(rule: Rule, startDay: number) {
  const isYearly = rule['FREQ'] === 'YEARLY'
  const start = new Date(startDay * dayMs)
  const byDay = rule['BYDAY']?.split(',')
  const isOwnDay = !byDay && !rule['BYMONTHDAY']
  const ownMonth = isYearly && isOwnDay ? [start.getUTCMonth() + 1] : undefined
  const months = numbersIn(rule['BYMONTH']) ?? ownMonth
  const monthDays = numbersIn(rule['BYMONTHDAY']) ?? (isOwnDay ? [start.getUTCDate()] : undefined)

  return (day: number) => {
    const month = periodOf(day, 1)
    if (months && !months.includes((month.number % 12) + 1)) return false
    const [fromFirst, fromLast] = [day - month.first + 1, day - month.next]
    if (monthDays && !monthDays.includes(fromFirst) && !monthDays.includes(fromLast)) return false
    if (!byDay) return true
    // "the first Monday" is that of the month, unless the rule speaks of years alone
    const { first, next } = isYearly && !rule['BYMONTH'] ? periodOf(day, 12) : month
    const place = Math.floor((day - first) / 7) + 1
    const placeFromLast = -Math.floor((next - 1 - day) / 7) - 1
    return ['', place, `+${place}`, placeFromLast].some((one) =>
      byDay.includes(`${one}${weekdayOf(day)}`),
    )
  }
}

/** For what repeats by months or years. */
function periodTest(rule: Rule, startDay: number) {
  const frequency = rule['FREQ'] === 'YEARLY' ? 12 : 1
  const interval = Number(rule['INTERVAL'] ?? 1)
  const begin = periodOf(startDay, frequency).number
  const isNamed = namedDays(rule, startDay)
  const places = numbersIn(rule['BYSETPOS'])
  let known: { number?: number; days: number[] } = { days: [] }

  return (day: number) => {
    const { number, first, next } = periodOf(day, frequency)
    if ((number - begin) % interval !== 0 || !isNamed(day)) return false
    if (!places) return true
    if (known.number !== number) {
      const all = Array.from({ length: next - first }, (_, index) => first + index)
      known = { number, days: all.filter(isNamed) }
    }
    const index = known.days.indexOf(day)
    return places.includes(index + 1) || places.includes(index - known.days.length)
  }
}

/** Whether something that repeats by a rule since `startDay` takes place on a later day. */
function dayTest(rule: Rule, startDay: number) {
  const interval = Number(rule['INTERVAL'] ?? 1)
  const byDay = rule['BYDAY']?.split(',')
  if (rule['FREQ'] === 'DAILY')
    return (day: number) =>
      (day - startDay) % interval === 0 && (!byDay || byDay.includes(weekdayOf(day)))
  if (rule['FREQ'] !== 'WEEKLY') return periodTest(rule, startDay)
  const firstOfWeek = rule['WKST']?.slice(0, 2) ?? 'MO' // older releases took several
  const ago = [0, 1, 2, 3, 4, 5, 6].findIndex((days) => weekdayOf(startDay - days) === firstOfWeek)
  const on = byDay ?? [weekdayOf(startDay)]
  return (day: number) =>
    Math.floor((day - startDay + ago) / 7) % interval === 0 && on.includes(weekdayOf(day))
}

/** The last moment of a rule, as the clock on the wall shows it; a day without a time is meant whole. */
function untilOf({ UNTIL }: Rule) {
  if (!UNTIL) return Infinity
  const [year, month, day, hour = 23, minute = 59, second = 59] = (
    UNTIL.match(/^\d{4}|\d\d/g) ?? []
  ).map(Number)
  return Date.UTC(year!, month! - 1, day, hour, minute, second)
}

/** When a rule has something take place between two moments, all by the clock on the wall. */
function* repeated(text: string, start: number, from: number, to: number) {
  const rule: Rule = Object.fromEntries(partsOf(text))
  const startDay = dayOf(start)
  const isOn = dayTest(rule, startDay)
  const last = Math.min(dayOf(Math.min(to, untilOf(rule))), startDay + mostDays)
  let left = Number(rule['COUNT'] ?? Infinity)
  // only those that are counted must be gone through from the first on
  for (let day = rule['COUNT'] ? startDay : Math.max(startDay, dayOf(from)); day <= last; day++) {
    if (!isOn(day)) continue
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
 * When an event takes place between two moments. It repeats by the clock on the wall: what begins at
 * six in summer begins at six in winter.
 */
export function occurrencesOf(event: Repeated, from: number, to: number): Occurrence[] {
  const start = Date.parse(event.startDate)
  const length = event.endDate ? Date.parse(event.endDate) - start : 0
  const clocks = clocksOf(event.timeZone ?? 'UTC')
  const found: Occurrence[] = []
  // no clock is more than a day ahead
  const walls = repeated(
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

/** Whether a rule has anything take place at all: there is no 30th of February. */
export function everOccurs({ startDate, recurrenceRule, timeZone }: Omit<Repeated, 'endDate'>) {
  const start = clocksOf(timeZone ?? 'UTC').toWall(Date.parse(startDate))
  return !repeated(recurrenceRule ?? '', start, start, Infinity).next().done
}

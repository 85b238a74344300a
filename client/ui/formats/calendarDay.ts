import { complain } from '@/client/api/log'
import { regionalLocale } from './regionalLocale'

type DateValue = Date | string | null | undefined

const dayMs = 86_400_000
const shortDay: Intl.DateTimeFormatOptions = { year: 'numeric', month: 'short', day: 'numeric' }
const hourAndMinute: Intl.DateTimeFormatOptions = { hour: '2-digit', minute: '2-digit' }

function read(value: DateValue) {
  const date = new Date(value || NaN)
  return Number.isNaN(date.getTime()) ? undefined : date
}

/**
 * A date without a time, "2026-06-14" or midnight UTC, is the same day in every time zone. Any other
 * timestamp is shown in the user's time zone.
 */
const isDay = (date: Date) => date.getTime() % dayMs === 0

const formats = new Map<string, Intl.DateTimeFormat>()

/**
 * Memoised, because creating an `Intl.DateTimeFormat` is slow. The key contains the time zone's offset,
 * since users may travel while the page is open.
 */
export function formatFor(date: Date, locale: string, options: Intl.DateTimeFormatOptions) {
  const key = JSON.stringify([locale, options, date.getTimezoneOffset()])
  const format = formats.get(key) ?? new Intl.DateTimeFormat(locale, options)
  formats.set(key, format)
  return format
}

function write(value: DateValue, locale: string, options: Intl.DateTimeFormatOptions) {
  const date = read(value)
  if (!date) return '--'
  try {
    const zone = isDay(date) ? { timeZone: 'UTC' } : {}
    return formatFor(date, regionalLocale(locale), { ...options, ...zone }).format(date)
  } catch (error) {
    complain('Error formatting date:', error)
    return '--'
  }
}

/** The date in the user's format; "--" without a valid date. */
export const formatDay = (value: DateValue, locale: string, options = shortDay) =>
  write(value, locale, options)

/** Date and time, or only the date if `value` has no time. */
export function formatDateTime(value: DateValue, locale: string) {
  const date = read(value)
  return write(value, locale, date && isDay(date) ? shortDay : { ...shortDay, ...hourAndMinute })
}

/**
 * The time of a timestamp, for example during a race. Unlike `formatTime` it treats midnight UTC as a
 * time, not as a date without one.
 */
export function formatClock(value: DateValue, locale: string) {
  const date = read(value)
  if (date && isDay(date)) date.setMilliseconds(1)
  return write(date, locale, hourAndMinute)
}

/**
 * The date of a session at its track, with the time if the user's time zone has the same date. Otherwise
 * the time would belong to another day.
 */
export const formatSessionDate = ({ day, date }: { day: string; date: string }, locale: string) =>
  dayText(date) === day ? formatDateTime(date, locale) : formatDay(day, locale)

/** The time; "--" for a date without one. */
export function formatTime(value: DateValue, locale: string) {
  const date = read(value)
  return date && isDay(date) ? '--' : write(value, locale, hourAndMinute)
}

const twoDigits = (value: number) => String(value).padStart(2, '0')

const localDay = (date: Date) =>
  [date.getFullYear(), twoDigits(date.getMonth() + 1), twoDigits(date.getDate())].join('-')

/** "2026-06-14", the format of date fields and of the server; empty without a valid date. */
export function dayText(value: DateValue) {
  const date = read(value)
  if (!date) return ''
  return isDay(date) ? date.toISOString().slice(0, 10) : localDay(date)
}

/** "2026-06-14T10:20" in local time, the format of fields with date and time. */
export function dateTimeText(value: DateValue) {
  const date = read(value)
  if (!date) return ''
  if (isDay(date)) return `${dayText(date)}T00:00`
  return `${localDay(date)}T${twoDigits(date.getHours())}:${twoDigits(date.getMinutes())}`
}

/**
 * The timestamp to store for a field with date and time. One millisecond is added to midnight UTC, which
 * would otherwise count as a date without a time.
 */
export function isoDateTime(text: string) {
  const date = new Date(text)
  if (isDay(date)) date.setMilliseconds(1)
  return date.toISOString()
}

/** The current date in the user's time zone, like "2026-06-14". */
export const today = (now = new Date()) => localDay(now)

import { complain } from '@/client/api/log'
import { regional } from './regional'

type Moment = Date | string | null | undefined

const dayMs = 86_400_000
const shortDay: Intl.DateTimeFormatOptions = { year: 'numeric', month: 'short', day: 'numeric' }
const hourAndMinute: Intl.DateTimeFormatOptions = { hour: '2-digit', minute: '2-digit' }

function read(moment: Moment) {
  const date = new Date(moment || NaN)
  return Number.isNaN(date.getTime()) ? undefined : date
}

/**
 * "2026-06-14" and midnight UTC stand for a day, which is the same for everybody.
 * Any other moment falls on the day it has where the reader is.
 */
const isDay = (date: Date) => date.getTime() % dayMs === 0

const formats = new Map<string, Intl.DateTimeFormat>()

/** To make a format takes longer than a row of a list. The reader may travel while the page is open. */
export function formatFor(date: Date, locale: string, options: Intl.DateTimeFormatOptions) {
  const key = JSON.stringify([locale, options, date.getTimezoneOffset()])
  const format = formats.get(key) ?? new Intl.DateTimeFormat(locale, options)
  formats.set(key, format)
  return format
}

function write(moment: Moment, locale: string, options: Intl.DateTimeFormatOptions) {
  const date = read(moment)
  if (!date) return '--'
  try {
    const zone = isDay(date) ? { timeZone: 'UTC' } : {}
    return formatFor(date, regional(locale), { ...options, ...zone }).format(date)
  } catch (error) {
    complain('Error formatting date:', error)
    return '--'
  }
}

/** The day in the reader's words; "--" when there is none. */
export const formatDay = (moment: Moment, locale: string, options = shortDay) =>
  write(moment, locale, options)

/** The day and the time; of a moment that is a whole day, the day alone. */
export function formatMoment(moment: Moment, locale: string) {
  const date = read(moment)
  return write(moment, locale, date && isDay(date) ? shortDay : { ...shortDay, ...hourAndMinute })
}

/** The time of a moment that never stands for a whole day, also at midnight UTC, as during a race. */
export function formatClock(moment: Moment, locale: string) {
  const date = read(moment)
  if (date && isDay(date)) date.setMilliseconds(1)
  return write(date, locale, hourAndMinute)
}

/**
 * When a session was ridden: the day at its track, and the time where that is the reader's day as well.
 * Seen from far away, the time would belong to another day.
 */
export const formatRidden = ({ day, date }: { day: string; date: string }, locale: string) =>
  dayText(date) === day ? formatMoment(date, locale) : formatDay(day, locale)

/** The clock time, which a whole day has not. */
export function formatTime(moment: Moment, locale: string) {
  const date = read(moment)
  return date && isDay(date) ? '--' : write(moment, locale, hourAndMinute)
}

const twoDigits = (value: number) => String(value).padStart(2, '0')

const localDay = (date: Date) =>
  [date.getFullYear(), twoDigits(date.getMonth() + 1), twoDigits(date.getDate())].join('-')

/** "2026-06-14", as date fields and the server take it; empty when there is no day. */
export function dayText(moment: Moment) {
  const date = read(moment)
  if (!date) return ''
  return isDay(date) ? date.toISOString().slice(0, 10) : localDay(date)
}

/** "2026-06-14T10:20" on the reader's clock, as fields for a day and a time take it. */
export function momentText(moment: Moment) {
  const date = read(moment)
  if (!date) return ''
  if (isDay(date)) return `${dayText(date)}T00:00`
  return `${localDay(date)}T${twoDigits(date.getHours())}:${twoDigits(date.getMinutes())}`
}

/**
 * What was typed in a field for a day and a time, as it is stored. Midnight in Greenwich stands for a
 * whole day, which an evening in America is not.
 */
export function momentOf(text: string) {
  const moment = new Date(text)
  if (isDay(moment)) moment.setMilliseconds(1)
  return moment.toISOString()
}

/** The reader's own day, like "2026-06-14". */
export const today = (now = new Date()) => localDay(now)

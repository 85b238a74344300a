/*
 * Turns stored figures into text in the reader's units, and typed text back into the stored units.
 * The formatters answer a missing value with a placeholder, then convert, round with toFixed and
 * let a cached Intl.NumberFormat write the result. Lap times take another path: clockText writes
 * them and their point is then replaced by the locale's separator. The parsers share one helper
 * that reads the number and converts it.
 */
import { getI18n } from 'react-i18next'
import type { DistanceUnit, PressureUnit, TemperatureUnit } from '@/contract/settings'
import { complain } from '@/client/api/log'
import { clockText } from '@/contract/clockText'
import { convertDistance, convertPressure, convertTemperature } from '@/contract/units'

export { formatDay as formatDate } from './calendarDay'
export { convertDistance, convertTemperature }

type Figure = number | null | undefined

type Digits = { least: number; most: number }

/**
 * Lives as long as the module and is not emptied; it gains an entry for each new pair of locale
 * and options.
 */
const formats = new Map<string, Intl.NumberFormat>()

/** Memoised, because creating an `Intl.NumberFormat` is slow. */
function formatFor(locale: string, options?: Intl.NumberFormatOptions) {
  // The options belong to the key, so one locale with one digit and with two digits gets two
  // formats.
  const key = JSON.stringify([locale, options])
  const format = formats.get(key) ?? new Intl.NumberFormat(locale, options)
  formats.set(key, format)
  return format
}

/**
 * `toFixed` rounds the exact binary value. `Intl.NumberFormat` would round its decimal text, which gives
 * another result for numbers like 1.005.
 */
export const numberText = (value: number, locale: string, { least, most }: Digits) =>
  formatFor(locale, {
    minimumFractionDigits: least,
    maximumFractionDigits: most,
    signDisplay: 'negative', // no "-0"
  }).format(Number(value.toFixed(most)))

/**
 * No fraction digits are required, so 10 km reads "10 km", while 12.345 km is about 7.67 miles and
 * reads "7.7 mi".
 */
export function formatDistance(km: Figure, unit: DistanceUnit, locale: string, most = 1) {
  if (km === null || km === undefined) return '--'
  const shown = unit === 'km' ? 'km' : 'mi'
  return `${numberText(convertDistance(km, 'km', shown), locale, { least: 0, most })} ${shown}`
}

/**
 * `satisfies` makes the compiler demand a label for each distance unit and still keeps the literal
 * types.
 */
export const speedUnits = { km: 'km/h', mi: 'mph' } as const satisfies Record<DistanceUnit, string>

/**
 * The distance conversion serves for speeds too, as the hour is the same in both units: 100 km/h
 * becomes "62 mph".
 */
export function formatSpeed(kmh: Figure, unit: DistanceUnit, locale: string, digits = 0) {
  if (kmh === null || kmh === undefined) return '--'
  const speed = convertDistance(kmh, 'km', unit)
  return `${numberText(speed, locale, { least: digits, most: digits })} ${speedUnits[unit]}`
}

export function formatTemperature(
  celsius: Figure,
  unit: TemperatureUnit,
  locale: string,
  digits = 1,
) {
  if (celsius === null || celsius === undefined) return '--'
  // A unit other than "C" counts as Fahrenheit, for the conversion and the label alike, so the two
  // cannot disagree.
  const shown = unit === 'C' ? 'C' : 'F'
  return `${numberText(convertTemperature(celsius, 'C', shown), locale, { least: digits, most: digits })}°${shown}`
}

export function formatPressure(bar: Figure, unit: PressureUnit, locale: string, digits = 1) {
  if (bar === null || bar === undefined) return '--'
  const shown = unit === 'bar' ? 'bar' : 'psi'
  return `${numberText(convertPressure(bar, 'bar', shown), locale, { least: digits, most: digits })} ${shown}`
}

/** "1:23.456", with the decimal separator of the locale. */
export function formatLapTime(lapMs: Figure, locale: string, digits = 3) {
  // The negated comparison also catches NaN, which `lapMs < 0` would let through.
  if (lapMs === null || lapMs === undefined || !(lapMs >= 0)) return 'N/A'
  return clockText(lapMs, digits).replace('.', decimalSeparator(locale))
}

function decimalSeparator(locale: string) {
  try {
    // 1.1 has a fraction, so its parts include the separator: a point in English, a comma in
    // Polish.
    const parts = formatFor(locale).formatToParts(1.1)
    return parts.find(({ type }) => type === 'decimal')?.value ?? '.'
  } catch (error) {
    // An invalid language tag makes Intl.NumberFormat throw a RangeError. The figure is still
    // shown, with a point.
    complain("Could not determine locale decimal separator, defaulting to '.'", error)
    return '.'
  }
}

/** Replaces the point in a text like "12.5" by the decimal separator of the interface's language. */
export const withLocalDecimalSeparator = (figure: string) =>
  figure.replace('.', decimalSeparator(getI18n()?.language ?? 'en'))

/** The number at the start of a text, in the stored unit; null without one. */
function parse(text: string, toStored: (typed: number) => number) {
  // parseFloat ignores what follows the number, so "12 km" gives 12. Text that does not start with
  // a number gives NaN, which must not reach the conversion.
  const typed = Number.parseFloat(text.replace(',', '.'))
  return Number.isFinite(typed) ? toStored(typed) : null
}

export const parseDistanceInput = (text: string, unit: DistanceUnit) =>
  parse(text, (typed) => convertDistance(typed, unit, 'km'))

export const parseTemperatureInput = (text: string, unit: TemperatureUnit) =>
  parse(text, (typed) => convertTemperature(typed, unit, 'C'))

export const parsePressureInput = (text: string, unit: PressureUnit) =>
  parse(text, (typed) => convertPressure(typed, unit, 'bar'))

import { parseDuration, withColon } from '@/client/features/sessions/parseLapTime'
import { readDecimal } from '@/client/ui/formats/decimalNumber'

/** "1.42" is 1:42: no lap takes a second and a half. */
const isClock = (text: string) => /^\s*[1-9][.,][0-5]\d\s*$/.test(text)

/** Parses "102,345" or "1:42.345" into seconds: undefined for an empty field, NaN if invalid. */
export function readSeconds(text: string) {
  const typed = readDecimal(text)
  const seconds =
    Number.isNaN(typed) || isClock(text) ? (parseDuration(withColon(text)) ?? NaN) / 1000 : typed
  if (seconds === undefined) return undefined
  return seconds >= 0 ? Math.round(seconds * 1000) / 1000 : NaN
}

const written = (seconds: number, locale: string, minimumFractionDigits: number) =>
  new Intl.NumberFormat(locale, {
    useGrouping: false,
    minimumFractionDigits,
    maximumFractionDigits: 3,
  }).format(seconds)

/** Formats seconds like "102.345s", with the decimal separator of the language. */
export const formatSeconds = (seconds: number, locale: string) => `${written(seconds, locale, 3)}s`

/** The same without the unit, for a field. */
export const secondsText = (seconds: number | null | undefined, locale: string) =>
  seconds === null || seconds === undefined ? '' : written(seconds, locale, 0)

import { parseDuration, withColon } from '@/client/features/sessions/parseLapTime'
import { readDecimal } from '@/client/ui/formats/decimalNumber'

/** The seconds of "102,345" and of "1:42.345": undefined for an empty field, NaN for what is no time. */
export function readSeconds(text: string) {
  const typed = readDecimal(text)
  const seconds = Number.isNaN(typed) ? (parseDuration(withColon(text)) ?? NaN) / 1000 : typed
  if (seconds === undefined) return undefined
  return seconds >= 0 ? Math.round(seconds * 1000) / 1000 : NaN
}

export const formatSeconds = (seconds: number) => `${seconds.toFixed(3)}s`

import { clockText } from '@/contract/clockText'

/** Accepted formats. Hours and minutes are optional; seconds alone need decimals. */
const forms = [
  /^(?<hours>\d{1,2}):(?<minutes>\d{1,2}):(?<seconds>\d{1,2})(?:[.,](?<fraction>\d{1,3}))?$/,
  /^(?<minutes>\d+):(?<seconds>\d{1,2})(?:[.,](?<fraction>\d{1,3}))?$/,
  /^(?<minutes>\d{1,2})['’.:](?<seconds>\d\d)[.,:"”](?<fraction>\d{3})$/, // "1'23.456", "1.23,456"
  /^(?<seconds>\d{1,2})[.,](?<fraction>\d{1,3})$/,
]

const hour = 3_600_000

/** Parses a duration of any length into milliseconds; null if invalid. */
export function parseDuration(text: string) {
  const parts = forms.map((form) => form.exec(text.trim())?.groups).find(Boolean)
  if (!parts) return null
  const { hours = 0, minutes = 0, seconds, fraction = '' } = parts
  if (Number(seconds) >= 60 || (hours && Number(minutes) >= 60)) return null
  const whole = Number(hours) * 3600 + Number(minutes) * 60 + Number(seconds)
  return whole * 1000 + Number(fraction.padEnd(3, '0'))
}

/** Parses a lap time, as typed or from a timing file, into milliseconds; null if invalid. */
export function parseLapTime(text: string | null | undefined) {
  if (!text) return null
  const lapMs = parseDuration(text)
  if (!lapMs) {
    console.warn(`Invalid lap time format: ${text}`)
    return null
  }
  if (lapMs < hour) return lapMs
  const minutes = Math.floor(lapMs / 60_000)
  console.warn(
    `Lap time is 60+ minutes, likely a session/total time: ${text.trim()} (${minutes} minutes)`,
  )
  return null
}

/** Numeric keypads have no colon, so "1.44.871", "1 44.871" and "144.871" are read as 1:44.871. */
export const withColon = (typed: string) =>
  typed
    .trim()
    .replace(/^(\d{1,2}?)[.,\s]?([0-5]\d[.,]\d{1,3})$/, '$1:$2')
    .replace(/^(\d)[.,\s]([0-5]\d)$/, '$1:$2')

/** Parses a typed lap time. Not for files, where "144.871" means seconds. */
export const readTypedLap = (typed: string) => parseLapTime(withColon(typed))

/** Formats a lap time so that `parseLapTime` can read it, always with a decimal point. */
export function lapTimeToText(lapMs: number) {
  return lapMs < 0 ? '--:--.---' : clockText(lapMs)
}

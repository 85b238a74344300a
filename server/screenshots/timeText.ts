export type LapTime = {
  lapMs: number
  /** Like "1:45.210", whatever separators the timing system uses. */
  text: string
  digits: number
  /** The separators were not recognised. */
  isSignless?: boolean
}

/** "1:45.210", "1'45.210", "1'45\"210", "01:45,21", "1.45.210". */
const minutesForm = /^(?:0?0:)?(\d{1,2})([:.'’‘´`m])([0-5]\d)([:.,'’‘´`"“” ]{1,2})(\d{1,3})$/
/** "105.210": a lap in seconds, or a speed. */
const secondsForm = /^([1-9]\d{1,2})[.,](\d{3})$/

/**
 * Removes marks after a time, such as * for the best lap or P for a pit stop. A sign before the time
 * stays: that is a gap.
 */
const bare = (text: string) =>
  text.replace(/^[^\p{L}\d+\-–—]+|[^\p{L}\d]+$|(?<=\d{3}) ?[A-Z]$/gu, '')

export function readLapTime(text: string): LapTime | undefined {
  const [, minutes, first, seconds, second, fraction] = minutesForm.exec(bare(text)) ?? []
  if (!minutes || !seconds || !fraction || Number(minutes) > 59) return undefined
  const isInTwo = second === ' '
  // "17:04:57" is a time of day, "14.06.26" a date
  if (fraction.length < 3 && (second === ':' || first === '.' || isInTwo)) return undefined
  const lapMs = Number(minutes) * 60_000 + Number(seconds) * 1000 + thousandths(fraction)
  const normal = `${Number(minutes)}:${seconds}.${fraction}`
  if (!lapMs) return undefined
  return { lapMs, text: normal, digits: fraction.length, ...(isInTwo && { isSignless: true }) }
}

export function readSeconds(text: string): LapTime | undefined {
  const [, seconds, fraction] = secondsForm.exec(bare(text)) ?? []
  if (!seconds || !fraction) return undefined
  const rest = String(Number(seconds) % 60).padStart(2, '0')
  const normal = `${Math.floor(Number(seconds) / 60)}:${rest}.${fraction}`
  return { lapMs: Number(seconds) * 1000 + Number(fraction), text: normal, digits: 3 }
}

/** Reads a time without its separators: "145.210" or "145210". */
export function readSignless(text: string): LapTime | undefined {
  const [, minutes, seconds, fraction] =
    /^(\d)[:.'’ ]?([0-5]\d)[:.,'’ ]?(\d{3})$/.exec(bare(text)) ?? []
  const time = readLapTime(`${minutes}:${seconds}.${fraction}`)
  return time && !readLapTime(text) ? { ...time, isSignless: true } : undefined
}

/** Whether two words are one time that was split, like "1:46" and "011". */
export const isTimeInTwo = (first: string, second: string) =>
  /^\W*\d{1,2}\W\d\d\W?$/.test(first) && /^\W?\d{3}\W*$/.test(second)

const thousandths = (fraction: string) => Number(fraction.padEnd(3, '0'))

export type LapTime = {
  lapMs: number
  /** As "1:45.210", whatever signs the timing system puts between. */
  text: string
  digits: number
  /** The signs between were lost. */
  isSignless?: boolean
}

/** "1:45.210", "1'45.210", "1'45\"210", "01:45,21", "1.45.210". */
const minutesForm = /^(?:0?0:)?(\d{1,2})([:.'’‘´`m])([0-5]\d)([:.,'’‘´`"“” ]{1,2})(\d{1,3})$/
/** "105.210", as some write a lap in seconds, and others a speed. */
const secondsForm = /^([1-9]\d{1,2})[.,](\d{3})$/

/** A mark behind a time, like the best lap's star or a P, is no part of it; a sign before makes it a gap. */
const bare = (text: string) =>
  text.replace(/^[^\p{L}\d+\-–—]+|[^\p{L}\d]+$|(?<=\d{3}) ?[A-Z]$/gu, '')

export function readLapTime(text: string): LapTime | undefined {
  const [, minutes, first, seconds, second, fraction] = minutesForm.exec(bare(text)) ?? []
  if (!minutes || !seconds || !fraction || Number(minutes) > 59) return undefined
  const isInTwo = second === ' '
  // "17:04:57" is a time of day, "14.06.26" a day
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

/** What a bad picture leaves of a time: "145.210" or "145210". */
export function readSignless(text: string): LapTime | undefined {
  const [, minutes, seconds, fraction] =
    /^(\d)[:.'’ ]?([0-5]\d)[:.,'’ ]?(\d{3})$/.exec(bare(text)) ?? []
  const time = readLapTime(`${minutes}:${seconds}.${fraction}`)
  return time && !readLapTime(text) ? { ...time, isSignless: true } : undefined
}

/** Blurred, a time may fall apart: "1:46" and "011". */
export const isTimeInTwo = (first: string, second: string) =>
  /^\W*\d{1,2}\W\d\d\W?$/.test(first) && /^\W?\d{3}\W*$/.test(second)

const thousandths = (fraction: string) => Number(fraction.padEnd(3, '0'))

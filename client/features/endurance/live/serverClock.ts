import { useState, useSyncExternalStore } from 'react'
import type { TimerStatus } from '@/contract/enduranceRaces'

/** A bad line may hold an answer back for as long. */
const slackMs = 10_000

/**
 * By how much the clock of the server is ahead of this device's. An answer takes its time, so it is a
 * little more than each read tells: the most holds, and no clock steps back. A much other one means that
 * this device's clock was set.
 */
export function nextOffset(known: number | undefined, now: string, readAtMs: number) {
  const offset = Date.parse(now) - readAtMs
  return known !== undefined && known >= offset && known - offset < slackMs ? known : offset
}

export function useServerOffset(timer: TimerStatus | undefined, readAtMs: number) {
  const [known, setKnown] = useState<number>()
  const offset = timer ? nextOffset(known, timer.now, readAtMs) : known
  if (offset !== known) setKnown(offset)
  return offset ?? 0
}

const everySecond = (redraw: () => void) => {
  const timer = setInterval(redraw, 200)
  return () => clearInterval(timer)
}

/** The time by the server's clock, which goes on without a line. `stepMs`: how far it leaps at once. */
export const useNow = (offset: number, stepMs = 1000) =>
  useSyncExternalStore(everySecond, () => Math.floor((Date.now() + offset) / stepMs) * stepMs)

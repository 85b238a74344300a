import { useState, useSyncExternalStore } from 'react'
import type { TimerStatus } from '@/contract/enduranceRaces'

/** The longest that a reply may have been delayed by a bad connection. */
const slackMs = 10_000

/**
 * Estimates by how much the server's clock is ahead of the device's clock. Every reply arrives
 * late, so each estimate is slightly too low, and the highest one is the best. A much different
 * estimate means that the device's clock was changed.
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

/** The current time by the server's clock, also offline. `stepMs` is the update interval. */
export const useNow = (offset: number, stepMs = 1000) =>
  useSyncExternalStore(everySecond, () => Math.floor((Date.now() + offset) / stepMs) * stepMs)

import { useState, useSyncExternalStore } from 'react'

/** Something that runs: when it began by this device's clock. */
export type Run = { startMs: number; firstSeenMs: number }

/** A bad line may hold an answer back for as long; two stints never begin so close together. */
const slackMs = 10_000

/**
 * The server tells whole seconds, and an answer takes its time: the start is a little earlier than each
 * read makes it. The earliest holds, so that the clock never steps back. A much later one is a new run.
 */
export function nextRun(run: Run | undefined, elapsed: number, readAtMs: number): Run | undefined {
  if (!elapsed) return undefined
  const startMs = readAtMs - elapsed * 1000
  if (run && Math.abs(startMs - run.startMs) < slackMs)
    return startMs < run.startMs ? { ...run, startMs } : run
  return { startMs, firstSeenMs: startMs }
}

export function useRun(elapsed = 0, readAtMs: number) {
  const [run, setRun] = useState(() => nextRun(undefined, elapsed, readAtMs))
  const next = nextRun(run, elapsed, readAtMs)
  if (next !== run) setRun(next)
  return next
}

const everySecond = (redraw: () => void) => {
  const timer = setInterval(redraw, 200)
  return () => clearInterval(timer)
}

export const elapsedOf = (run: Run | undefined) =>
  run ? Math.max(1, Math.floor((Date.now() - run.startMs) / 1000)) : 0

/** Goes on between two reads, and without a line. `step`: how many seconds it leaps at once. */
export const useElapsed = (run: Run | undefined, step = 1) =>
  useSyncExternalStore(everySecond, () => Math.floor(elapsedOf(run) / step) * step)

/** "01:02:05"; long races have hundreds of hours. */
export function formatElapsedTime(seconds: number) {
  const parts = [seconds / 3600, (seconds % 3600) / 60, seconds % 60]
  return parts.map((part) => String(Math.floor(part)).padStart(2, '0')).join(':')
}

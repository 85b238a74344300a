import { useRef } from 'react'

/** Runs what a press starts. A second press, before the screen has taken in the first, does nothing. */
export function useOnce() {
  const isRunning = useRef(false)
  return async (work: () => Promise<unknown>) => {
    if (isRunning.current) return
    isRunning.current = true
    try {
      await work()
    } finally {
      isRunning.current = false
    }
  }
}

import { useRef } from 'react'

/**
 * Runs what a press starts. A second press, before the screen has taken in the first, does nothing and
 * gives nothing.
 */
export function useOnce() {
  const isRunning = useRef(false)
  return async <Result>(work: () => Promise<Result>) => {
    if (isRunning.current) return undefined
    isRunning.current = true
    try {
      return await work()
    } finally {
      isRunning.current = false
    }
  }
}

import { useRef } from 'react'

/**
 * Prevents double submits: while the function is running, further calls do nothing and return undefined.
 * A disabled button alone is too slow, since the second click can come before the next render.
 */
export function useSingleFlight() {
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

import { queryClient } from '@/client/state/queryClient'
import { getReady } from './ready'

type Line = { saveData?: boolean }
const isSparing = () => !!(navigator as { connection?: Line }).connection?.saveData // not supported by all browsers

const pause = () => new Promise((resolve) => setTimeout(resolve, 300))
const waiting = new Set<string>()
let isAtWork = false

/**
 * Prefetches the code and texts of screens that may be opened next. Runs one at a time and only
 * while no request is pending, so that it never slows down what the user waits for. Does nothing
 * when the browser's data saver is on.
 */
export async function fetchAhead(...paths: string[]) {
  if (isSparing()) return
  for (const path of paths) waiting.add(path)
  if (isAtWork) return
  isAtWork = true
  for (const path of waiting) {
    do await pause()
    while (queryClient.isFetching() + queryClient.isMutating() > 0)
    await getReady(path)
    waiting.delete(path)
  }
  isAtWork = false
}

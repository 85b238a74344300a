import { queryClient } from '@/client/state/queryClient'
import { getReady } from './ready'

type Line = { saveData?: boolean }
const isSparing = () => !!(navigator as { connection?: Line }).connection?.saveData // not in every browser

const pause = () => new Promise((resolve) => setTimeout(resolve, 300))
const waiting = new Set<string>()
let isAtWork = false

/**
 * Fetches the code and texts of screens that may come next, one after the other and only while nothing else is on
 * its way: the line belongs to what somebody waits for. Readers who save data fetch nothing ahead.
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

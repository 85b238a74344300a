import { Refusal } from './refusal'
import { sharedTexts } from './sharedTexts'

const minute = 60_000

/** Counts what each caller asks of each route, and refuses whoever asks too often. */
export function limits(clock: () => Date) {
  let counts = new Map<string, number>()
  let since = 0

  return (caller: string, route: string, perMinute: number) => {
    const now = clock().getTime()
    if (Math.abs(now - since) >= minute) {
      counts = new Map()
      since = now
    }
    const key = `${route} ${caller}`
    const count = (counts.get(key) ?? 0) + 1
    counts.set(key, count)
    if (count > perMinute) throw new Refusal(429, sharedTexts.tooManyRequests)
  }
}

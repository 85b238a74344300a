import type { Texts } from './language'
import { Refusal } from './refusal'
import { sharedTexts } from './sharedTexts'

const minute = 60_000

type Options = { period?: number; refusal?: Texts }

/**
 * Rate limit: counts the calls of each caller and route in a period, a minute by default. Above the
 * limit it throws a `Refusal` with status 429.
 */
export function rateLimit(
  clock: () => Date,
  { period = minute, refusal = sharedTexts.tooManyRequests }: Options = {},
) {
  let counts = new Map<string, number>()
  let since = 0

  return (caller: string, route: string, most: number) => {
    const now = clock().getTime()
    if (Math.abs(now - since) >= period) {
      counts = new Map()
      since = now
    }
    const key = `${route} ${caller}`
    const count = (counts.get(key) ?? 0) + 1
    counts.set(key, count)
    if (count > most) throw new Refusal(429, refusal)
  }
}

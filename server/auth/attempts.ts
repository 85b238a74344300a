import { Refusal } from '../lib/refusal'
import { texts } from './texts'

/**
 * Rate limit per minute and IP address for calls without a sign-in. It is high, since all phones in a
 * paddock may share one address.
 */
export const perAddress = 200

const pause = 10 * 60_000
const allowed = 10

/** The key for attempts at a password by one client; without `from` the prefix of all attempts at it. */
export const passwordOf = (email: string, from = '') => `password ${email.toLowerCase()} ${from}`

/** Brute-force protection: after 10 wrong attempts, a client is locked out for up to ten minutes. */
export function attempts(clock: () => Date) {
  let counts = new Map<string, number>()
  let since = 0

  /**
   * Runs a check, for example of a password, and counts it as an attempt. A successful one resets the
   * counter. `what`: the key for who tries what.
   */
  async function guess<Answer>(what: string, check: () => Answer | Promise<Answer>) {
    const now = clock().getTime()
    if (Math.abs(now - since) >= pause) {
      counts = new Map()
      since = now
    }
    // counts before the check: a hundred requests may arrive together
    const count = (counts.get(what) ?? 0) + 1
    if (count > allowed) throw new Refusal(429, texts.tooManyAttempts)
    counts.set(what, count)
    const answer = await check()
    if (answer) counts.delete(what)
    return answer
  }

  /** Resets all counters whose key begins with `what`. */
  function forgive(what: string) {
    for (const name of counts.keys()) if (name.startsWith(what)) counts.delete(name)
  }

  return { guess, forgive }
}

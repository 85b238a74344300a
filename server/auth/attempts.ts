import { Refusal } from '../lib/refusal'
import { texts } from './texts'

/** How often a minute an address may ask while nobody is signed in: a whole paddock may share it. */
export const perAddress = 200

const pause = 10 * 60_000
const allowed = 10

/** Names guesses at a password, or without `from` all that are made at it. */
export const passwordOf = (email: string, from = '') => `password ${email.toLowerCase()} ${from}`

/** Lets nobody guess on and on. Whoever did must wait, at most ten minutes. */
export function attempts(clock: () => Date) {
  let counts = new Map<string, number>()
  let since = 0

  /** Runs a check, for instance of a password, and gives its answer. `what` names who guesses at what. */
  async function guess<Answer>(what: string, check: () => Answer | Promise<Answer>) {
    const now = clock().getTime()
    if (Math.abs(now - since) >= pause) {
      counts = new Map()
      since = now
    }
    const count = (counts.get(what) ?? 0) + 1 // counted first: a hundred may come at once
    if (count > allowed) throw new Refusal(429, texts.tooManyAttempts)
    counts.set(what, count)
    const answer = await check()
    if (answer) counts.delete(what)
    return answer
  }

  /** Counts anew whatever is named like this. */
  function forgive(what: string) {
    for (const name of counts.keys()) if (name.startsWith(what)) counts.delete(name)
  }

  return { guess, forgive }
}

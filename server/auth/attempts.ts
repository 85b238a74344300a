import { Refusal } from '../lib/refusal'

/** How often a minute an address may ask while nobody is signed in: a whole paddock may share it. */
export const perAddress = 200

const pause = 10 * 60_000
const allowed = 10

/** Lets nobody guess on and on. Whoever did must wait, at most ten minutes. */
export function attempts(clock: () => Date) {
  let counts = new Map<string, number>()
  let since = 0

  /** Runs a check, for instance of a password, and gives its answer. `what` names who guesses at what. */
  return async (what: string, check: () => boolean | Promise<boolean>) => {
    const now = clock().getTime()
    if (Math.abs(now - since) >= pause) {
      counts = new Map()
      since = now
    }
    const count = (counts.get(what) ?? 0) + 1 // counted first: a hundred may come at once
    if (count > allowed)
      throw new Refusal(429, 'Too many wrong attempts. Please try again in ten minutes.')
    counts.set(what, count)
    const isRight = await check()
    if (isRight) counts.delete(what)
    return isRight
  }
}

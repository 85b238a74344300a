import { logger, since } from './log'
import { loadPage } from './pageLoad'
import { stored } from './stored'

declare global {
  interface Window {
    /** When requests were refused for want of a session, in milliseconds since the epoch. */
    _recentUnauthorizedErrors?: number[]
  }
}

const log = logger('apiClient')

type Renewal = () => Promise<unknown>
let renew: Renewal = () => Promise.reject(new Error('Nobody is signed in'))

/** The session is built on the client, so it hands in by itself how it is renewed. It ends there, too. */
export function renewSessionBy(renewal: Renewal) {
  renew = renewal
}

let running: Promise<void> | undefined

/** Sees to a new token. A screen that reads six things at once needs one. */
export async function replaceToken(refused: string | null) {
  if (stored('token') !== refused) return
  await (running ??= renewSession().finally(() => (running = undefined)))
}

async function renewSession() {
  log.info('401 error detected, attempting to refresh token')
  if (isFlooded()) {
    log.warn('Too many 401 errors in a short period, forcing logout')
    for (const key of ['token', 'user']) localStorage.removeItem(key)
    sessionStorage.removeItem('csrfToken')
    loadPage('/login?error=too_many_auth_failures')
    throw new Error('Too many authentication failures')
  }
  const start = performance.now()
  await renew()
  log.info(`Token refresh completed in ${since(start)}`)
}

/** A server that refuses every token would have us renew in circles. */
function isFlooded() {
  const now = Date.now()
  const recent = (window._recentUnauthorizedErrors ?? []).filter((time) => now - time < 60_000)
  window._recentUnauthorizedErrors = [...recent, now]
  return recent.length >= 4
}

import { logger, since } from './log'
import { loadPage } from './pageLoad'
import { stored } from './stored'

declare global {
  interface Window {
    /** The times of recent 401 replies, in milliseconds since the epoch. */
    _recentUnauthorizedErrors?: number[]
  }
}

const log = logger('apiClient')

type Renewal = () => Promise<unknown>
let renew: Renewal = () => Promise.reject(new Error('Nobody is signed in'))

/**
 * Sets the function that refreshes the token. `session.ts` provides it, since a direct import would be
 * circular.
 */
export function refreshTokenWith(renewal: Renewal) {
  renew = renewal
}

let running: Promise<void> | undefined

/** Refreshes the token that the server has refused. Parallel requests share one refresh. */
export async function replaceRefusedToken(refused: string | null) {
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

/**
 * Stops after five 401 replies in a minute: otherwise a server that refuses every token would cause an
 * endless loop.
 */
function isFlooded() {
  const now = Date.now()
  const recent = (window._recentUnauthorizedErrors ?? []).filter((time) => now - time < 60_000)
  window._recentUnauthorizedErrors = [...recent, now]
  return recent.length >= 4
}

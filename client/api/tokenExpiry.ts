import { logger } from './log'

const log = logger('authService.getTokenExpirationTime')
/** Browsers run a longer timer at once. */
const longestTimer = 2 ** 31 - 1

/** When the token runs out, in milliseconds since the epoch. */
export function getTokenExpirationTime(token: string) {
  const [, payload, ...rest] = token.split('.')
  if (!payload || rest.length !== 1) return log.warn('Invalid token format')
  try {
    const { exp } = JSON.parse(atob(payload.replaceAll('-', '+').replaceAll('_', '/')))
    if (exp) return Number(exp) * 1000
    log.warn('Token has no expiration claim')
  } catch {
    log.error('Token could not be read')
  }
}

/** Also true of a token that nobody can read. */
export function isTokenExpired(token: string) {
  const expiresAt = getTokenExpirationTime(token)
  return !expiresAt || Date.now() >= expiresAt - 5_000
}

/** How long to wait before renewing: until a minute before the end, but never in a hurry. */
export const refreshDelay = (expiresAt: number, now: number) =>
  Math.min(Math.max(expiresAt - now - 60_000, 30_000), longestTimer)

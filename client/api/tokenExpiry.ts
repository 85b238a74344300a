import { logger } from './log'

const log = logger('authService.getTokenExpirationTime')
/** In milliseconds. With a longer delay, setTimeout fires at once. */
const longestTimer = 2 ** 31 - 1

/** The expiry time of a token, in milliseconds since the epoch. */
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

/** Also true for an invalid token. */
export function isTokenExpired(token: string) {
  const expiresAt = getTokenExpirationTime(token)
  return !expiresAt || Date.now() >= expiresAt - 5_000
}

/** The delay before the token is refreshed: a minute before it expires, but at least 30 seconds. */
export const refreshDelay = (expiresAt: number, now: number) =>
  Math.min(Math.max(expiresAt - now - 60_000, 30_000), longestTimer)

import { queryClient } from '@/client/state/queryClient'
import { store } from '@/client/state/store'
import type { User } from '@/contract/auth'
import { isBrokenOff, renewSessionBy, tokenManager } from './apiClient'
import { logout as forgetUser, selectUser, setCredentials } from './authSlice'
import { call } from './call'
import { logger, since } from './log'
import { getTokenExpirationTime, refreshDelay } from './tokenExpiry'

/** Grows as people come and go, so that a late answer knows its session is over. */
let session = 0
let refreshTimer: number | undefined
let leaving: Promise<void> | undefined

export const isLoggingOut = () => !!leaving

/** What was read for one user is not shown to the next. */
function keep(token: string, user?: User) {
  if (user && user.id !== selectUser(store.getState())?.id) queryClient.clear()
  store.dispatch(setCredentials({ token, user }))
}

export function openSession(token: string, user?: User) {
  session++
  sessionStorage.removeItem('selectedRiderId')
  keep(token, user)
}

/** Ends the session on this device; the server is not asked. */
export function closeSession() {
  session++
  sessionStorage.removeItem('csrfToken')
  queryClient.clear()
  store.dispatch(forgetUser())
}

/** Never fails: nobody is kept from leaving. */
export const logout = () => (leaving ??= leave().finally(() => (leaving = undefined)))

async function leave() {
  const log = logger('logoutHandler')
  const start = performance.now()
  const left = session
  log.info('Logging out user')
  clearTokenRefreshTimer()
  try {
    // a dead line must not hold up the rider who hands the phone on
    await call('POST /auth/logout', { timeout: 5_000 })
  } catch (error) {
    log.warn('Logout endpoint not available:', error)
  }
  if (session === left) closeSession()
  log.info(`Logged out in ${since(start)}`)
}

/** Gets a new token; without one the session is over. */
export async function refreshToken() {
  const log = logger('authService.refreshToken')
  const start = performance.now()
  const renewed = session
  try {
    const { data } = await call('POST /auth/refresh-token')
    if (!data.token) throw new Error('Refresh token response did not include a new token')
    if (session === renewed) {
      keep(data.token, data.user)
      if (refreshTimer) startTokenRefreshTimer()
    }
    log.info(`Token refreshed in ${since(start)}`)
    return data
  } catch (error) {
    log.error('Token refresh failed:', error)
    if (session === renewed && !isBrokenOff(error)) {
      log.info('Logging out user due to refresh failure')
      await logout()
    }
    throw error
  }
}
renewSessionBy(refreshToken)

export function startTokenRefreshTimer() {
  const log = logger('authService.startTokenRefreshTimer')
  clearTokenRefreshTimer()
  const token = tokenManager.getAccessToken()
  if (!token) return log.warn('No token found, skipping refresh timer')
  const expiresAt = getTokenExpirationTime(token)
  if (!expiresAt) return log.warn('Could not determine token expiration, skipping refresh timer')

  const renew = () =>
    void refreshToken().catch((error) => log.error('Token refresh failed:', error))
  const now = Date.now()
  if (expiresAt <= now) {
    log.info('Token is already expired, triggering single refresh')
    return renew()
  }
  const delay = refreshDelay(expiresAt, now)
  log.info(`Token expires in ${(expiresAt - now) / 1000}s, refreshing in ${delay / 1000}s`)
  refreshTimer = window.setTimeout(renew, delay)
}

export function clearTokenRefreshTimer() {
  window.clearTimeout(refreshTimer)
  refreshTimer = undefined
}

/** Reads who is signed in, and stores it when it has changed. */
export async function fetchUserProfile() {
  const asked = session
  const { user } = (await call('GET /auth/me')).data
  if (session !== asked) return undefined
  if (user && JSON.stringify(user) !== JSON.stringify(selectUser(store.getState())))
    keep(tokenManager.getAccessToken() ?? '', user)
  return user
}

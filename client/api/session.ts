import { queryClient } from '@/client/state/queryClient'
import { store } from '@/client/state/store'
import { clearUnsentData } from '@/client/ui/forms/unsentData'
import { storeUnsavedChanges } from '@/client/ui/forms/unsavedChanges'
import type { User } from '@/contract/auth'
import { logout as forgetUser, selectUser, setCredentials } from './authSlice'
import { call } from './call'
import { logger, since } from './log'
import { refreshTokenWith } from './tokenRefresh'
import { countSignIn, signInCount } from './signInCount'
import { stored } from './stored'
import { getTokenExpirationTime, refreshDelay } from './tokenExpiry'

let refreshTimer: number | undefined
let leaving: Promise<void> | undefined
let isClosing = false
let isOver = false

/** Whether the token is being removed by a sign-out, and not by somebody else. */
export const isLoggingOut = () => !!leaving || isClosing

/** Whether the server has ended the last session: it expired, or was ended on another device. */
export const isSessionOver = () => isOver

/** Stores the session. For another user than before, the query cache is cleared. */
function keep(token: string, user?: User) {
  if (user && user.id !== selectUser(store.getState())?.id) {
    queryClient.clear()
    clearUnsentData(user.id)
  }
  store.dispatch(setCredentials({ token, user }))
}

export function openSession(token: string, user?: User) {
  countSignIn()
  isOver = false
  sessionStorage.removeItem('selectedRiderId')
  keep(token, user)
}

/** Ends the session on this device without a request to the server. */
export function closeSession({ byServer = false } = {}) {
  if (byServer) storeUnsavedChanges()
  else clearUnsentData()
  countSignIn()
  clearTokenRefreshTimer()
  sessionStorage.removeItem('csrfToken')
  queryClient.clear()
  isOver = byServer
  isClosing = true
  store.dispatch(forgetUser())
  isClosing = false
}

/** Signs out. Never fails, not even without a connection. */
export const logout = () => (leaving ??= leave().finally(() => (leaving = undefined)))

async function leave() {
  const log = logger('logoutHandler')
  const left = signInCount()
  log.info('Logging out user')
  clearTokenRefreshTimer()
  void call('POST /auth/logout').catch((error) => log.warn('Logout endpoint not available:', error))
  // waits until the request is sent with its token, but not for the reply: the connection may be dead
  await new Promise((resolve) => setTimeout(resolve))
  if (signInCount() === left) closeSession()
}

/** Gets a new token. The session ends only if the server refuses it, not after a network error. */
export async function refreshToken() {
  const log = logger('authService.refreshToken')
  const start = performance.now()
  const renewed = signInCount()
  try {
    const { status, data } = await call('POST /auth/refresh-token')
    const isCurrent = signInCount() === renewed
    if (status === 401 && isCurrent) {
      log.info('Logging out user due to refresh failure')
      closeSession({ byServer: true })
    }
    if (!data.token) throw new Error('Refresh token response did not include a new token')
    if (isCurrent) {
      keep(data.token, data.user)
      if (refreshTimer) startTokenRefreshTimer()
    }
    log.info(`Token refreshed in ${since(start)}`)
    return data
  } catch (error) {
    log.error('Token refresh failed:', error)
    throw error
  }
}
refreshTokenWith(refreshToken)

export function startTokenRefreshTimer() {
  const log = logger('authService.startTokenRefreshTimer')
  clearTokenRefreshTimer()
  const token = stored('token')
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

/** Loads the signed-in user and stores the changes. Refreshes the token if necessary. */
export async function fetchUserProfile() {
  const asked = signInCount()
  const { status, data } = await call('GET /auth/me')
  if (signInCount() !== asked) return undefined
  if (status === 401 && stored('token')) return (await refreshToken()).user
  if (data.user) keepUser(data.user)
  return data.user
}

/** Stores the user if the server's data differ, for example after a change of role or name. */
export function keepUser(user: User) {
  if (JSON.stringify(user) !== JSON.stringify(selectUser(store.getState())))
    keep(stored('token') ?? '', user)
}

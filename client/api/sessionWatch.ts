import { store } from '@/client/state/store'
import { selectUser, storedUser } from './authSlice'
import { logger } from './log'
import { loadPage } from './pageLoad'
import { isLoggingOut, logout, refreshToken } from './session'
import { stored } from './stored'
import { getTokenExpirationTime, isTokenExpired } from './tokenExpiry'

type StorageChange = {
  key: string
  newValue: string | null
  oldValue: string | null
  type: 'set' | 'remove'
}

declare global {
  interface WindowEventMap {
    localStorageChange: CustomEvent<StorageChange>
  }
}

const announced = ['token', 'refreshToken', 'user']
const isSessionKey = (key: string | null) => key === 'token' || key === 'refreshToken'

/** Signs out when another tab signs out, and reloads the page when another user signs in there. */
export function followOtherTabs() {
  const onStorage = ({ key, newValue, storageArea }: StorageEvent) => {
    if (storageArea === sessionStorage) return
    if (key === 'user' && isSomebodyElse()) return loadPage('/')
    if (newValue !== null) return
    if (key !== null && !isSessionKey(key)) return // null after `localStorage.clear()`
    logger('useStorageListener').info('Token was removed in another tab, logging out')
    void logout()
  }
  window.addEventListener('storage', onStorage)
  return () => window.removeEventListener('storage', onStorage)
}

/** Otherwise requests would use the new user's token while the page shows the old one's data. */
function isSomebodyElse() {
  const [shown, signedIn] = [selectUser(store.getState()), storedUser()]
  return !!shown && !!signedIn && shown.id !== signedIn.id
}

/**
 * Browsers send the `storage` event only to other tabs. This sends an event of our own to the tab that
 * made the change.
 */
export function announceStorageChanges() {
  // oxlint-disable-next-line typescript/unbound-method -- each is called on its storage again
  const { setItem, removeItem, clear } = Storage.prototype
  const announce = (detail: StorageChange) =>
    window.dispatchEvent(new CustomEvent('localStorageChange', { detail }))
  const isWatched = (storage: Storage, key: string) =>
    storage === localStorage && announced.includes(key)

  Storage.prototype.setItem = function (key, value) {
    setItem.call(this, key, value)
    if (isWatched(this, key)) announce({ key, newValue: value, oldValue: null, type: 'set' })
  }
  Storage.prototype.removeItem = function (key) {
    const oldValue = this.getItem(key)
    removeItem.call(this, key)
    if (isWatched(this, key)) announce({ key, newValue: null, oldValue, type: 'remove' })
  }
  Storage.prototype.clear = function () {
    if (this === localStorage) for (const key of announced) this.removeItem(key)
    clear.call(this)
  }
  return () => void Object.assign(Storage.prototype, { setItem, removeItem, clear })
}

/**
 * Signs out when the token is removed in this tab, for example by hand in the developer tools.
 * `onRemoval` is called for every removal.
 */
export function followThisTab(onRemoval: () => void) {
  const log = logger('useLocalStorageChangeDetector')
  const onChange = ({ detail: { key, type, oldValue } }: CustomEvent<StorageChange>) => {
    if (type !== 'remove' || !isSessionKey(key)) return
    if (oldValue !== null && !isLoggingOut()) {
      const name = key === 'token' ? 'Token' : 'Refresh token'
      log.info(`${name} was manually removed in this tab, logging out`)
      void logout()
    }
    onRemoval()
  }
  window.addEventListener('localStorageChange', onChange)
  return () => window.removeEventListener('localStorageChange', onChange)
}

let lastRenewal = 0

/** Refreshes the token before it expires, for pages that stay open for days. */
export function keepTokenFresh() {
  const first = window.setTimeout(() => void checkToken(), 2_000)
  const others = window.setInterval(() => void checkToken(), 300_000)
  return () => {
    window.clearTimeout(first)
    window.clearInterval(others)
  }
}

async function checkToken() {
  const log = logger('useTokenValidation')
  const token = stored('token')
  if (!token) return
  const now = Date.now()
  if (now - lastRenewal < 30_000) return log.info('Skipping - refresh attempted recently')
  const leftMs = isTokenExpired(token) ? 0 : (getTokenExpirationTime(token) ?? 0) - now
  if (leftMs > 600_000) return
  if (leftMs > 0) log.info(`Token expires in ${Math.round(leftMs / 1000)}s, refreshing proactively`)
  lastRenewal = now
  await refreshToken().catch((error) => log.error('Error during token validation:', error))
}

import { type PropsWithChildren, useEffect, useState } from 'react'
import { store } from '@/client/state/store'
import type { User } from '@/contract/auth'
import { isBrokenOff } from './apiClient'
import { setAuthReady } from './authSlice'
import { logger, since } from './log'
import { clearTokenRefreshTimer, fetchUserProfile, logout, startTokenRefreshTimer } from './session'
import {
  announceStorageChanges,
  followOtherTabs,
  followThisTab,
  keepTokenFresh,
} from './sessionWatch'
import { stored } from './stored'
import { type Auth, AuthContext } from './useAuth'

type Session = Omit<Auth, 'isAuthenticated'>

const signedOut: Session = { isLoading: false, isInitialized: true, user: null, error: null }
const log = logger('AuthProvider')

/** Finds out whether the stored session still stands, and watches over it while screens are open. */
export function AuthProvider({ children }: PropsWithChildren) {
  const [session, setSession] = useState<Session>(() =>
    stored('token') ? { ...signedOut, isLoading: true, isInitialized: false } : signedOut,
  )
  const { isInitialized, user } = session

  useEffect(() => watchSession(setSession), [])

  useEffect(() => {
    if (isInitialized) store.dispatch(setAuthReady())
  }, [isInitialized])

  const isAuthenticated = isInitialized && !!stored('token') && !!user
  return <AuthContext value={{ ...session, isAuthenticated }}>{children}</AuthContext>
}

function watchSession(show: (change: (session: Session) => Session) => void) {
  let isMounted = true

  function settle(found: { user?: User | null; error?: string }) {
    if (isMounted) show(() => ({ ...signedOut, ...found }))
  }

  async function check() {
    const start = performance.now()
    log.info('Initializing auth...')
    if (!stored('token')) {
      log.info('Initialized as unauthenticated (no token)')
      return settle({})
    }
    show((session) => ({ ...session, isLoading: true }))
    try {
      settle({ user: (await fetchUserProfile()) ?? null })
    } catch (error) {
      if (isBrokenOff(error)) return
      await logout()
      return settle({ error: 'Session expired. Please log in again.' })
    }
    if (isMounted) startTokenRefreshTimer()
    log.info(`Initialized in ${since(start)}`)
  }

  const start = () =>
    void check().catch(() => settle({ error: 'Failed to initialize authentication.' }))
  const stops = [
    followOtherTabs(),
    announceStorageChanges(),
    followThisTab(() => {
      log.info('Auth token manually removed, reinitializing auth state')
      start()
    }),
    keepTokenFresh(),
  ]
  start()

  return () => {
    isMounted = false
    clearTokenRefreshTimer()
    for (const stop of stops) stop()
  }
}

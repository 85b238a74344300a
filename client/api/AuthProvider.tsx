import {
  type Dispatch,
  type PropsWithChildren,
  type SetStateAction,
  useEffect,
  useState,
} from 'react'
import { store } from '@/client/state/store'
import type { User } from '@/contract/auth'
import { selectUser, setAuthReady } from './authSlice'
import { logger, since } from './log'
import {
  clearTokenRefreshTimer,
  fetchUserProfile,
  isSessionOver,
  keepUser,
  startTokenRefreshTimer,
} from './session'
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

let isConfirmed = false

/** Called if the server has confirmed the session while the page was loading: saves the first check. */
export function confirmSession(user: User) {
  keepUser(user)
  isConfirmed = true
}

/** If the server has not answered by then, the screens open for the stored user. */
const patienceMs = 3_000
const nextTryMs = 10_000

/** Checks the stored session with the server and watches it while the page is open. */
export function AuthProvider({ children }: PropsWithChildren) {
  const [session, setSession] = useState(atFirst)
  const { isInitialized, user } = session

  useEffect(() => watchSession(setSession), [])

  useEffect(() => {
    if (isInitialized) store.dispatch(setAuthReady())
  }, [isInitialized])

  const isAuthenticated = isInitialized && !!stored('token') && !!user
  return <AuthContext value={{ ...session, isAuthenticated }}>{children}</AuthContext>
}

function atFirst(): Session {
  if (!stored('token')) return signedOut
  const user = isConfirmed ? selectUser(store.getState()) : null
  return user ? { ...signedOut, user } : { ...signedOut, isLoading: true, isInitialized: false }
}

function watchSession(show: Dispatch<SetStateAction<Session>>) {
  let isMounted = true
  let nextTry: number | undefined

  function showUser() {
    const user = selectUser(store.getState())
    if (!isMounted || !user || !stored('token')) return
    show((shown) => (shown.user === user ? shown : { ...signedOut, user }))
  }

  async function check() {
    const start = performance.now()
    window.clearTimeout(nextTry)
    log.info('Initializing auth...')
    if (!stored('token')) {
      log.info('Initialized as unauthenticated (no token)')
      const error = isSessionOver() ? 'Session expired. Please log in again.' : null
      return isMounted && show({ ...signedOut, error })
    }
    const patience = window.setTimeout(showUser, patienceMs)
    try {
      if (!(await fetchUserProfile())) throw new Error('The answer names nobody')
      if (isMounted) startTokenRefreshTimer()
      log.info(`Initialized in ${since(start)}`)
    } catch (error) {
      log.warn('The session could not be checked:', error)
      if (isMounted && stored('token')) nextTry = window.setTimeout(() => void check(), nextTryMs)
    }
    window.clearTimeout(patience)
    showUser()
  }

  const stops = [
    followOtherTabs(),
    announceStorageChanges(),
    followThisTab(() => {
      log.info('Auth token manually removed, reinitializing auth state')
      void check()
    }),
    keepTokenFresh(),
  ]
  if (isConfirmed && selectUser(store.getState())) {
    startTokenRefreshTimer()
    showUser() // the first render may have come before the confirmation
  } else void check()
  isConfirmed = false

  return () => {
    isMounted = false
    window.clearTimeout(nextTry)
    clearTokenRefreshTimer()
    for (const stop of stops) stop()
  }
}

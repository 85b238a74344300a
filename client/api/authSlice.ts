import { createSlice, type Middleware, type PayloadAction } from '@reduxjs/toolkit'
import type { User } from '@/contract/auth'
import { complain } from './log'
import { stored } from './stored'

export type AuthState = {
  user: User | null
  token: string | null
  isAuthenticated: boolean
  /** The stored session has been checked with the server. */
  isAuthReady: boolean
}

/** Whoever was signed in when the page was left. */
function restore(): AuthState {
  const token = stored('token')
  return { user: storedUser(), token, isAuthenticated: !!token, isAuthReady: false }
}

export function storedUser(): User | null {
  try {
    return JSON.parse(stored('user') ?? 'null')
  } catch {
    complain('Error parsing user data from localStorage:') // the parser's own words quote it
    return null
  }
}

export const authSlice = createSlice({
  name: 'auth',
  initialState: restore,
  reducers: {
    /** Without a user the one who is signed in stays. */
    setCredentials(state, { payload }: PayloadAction<{ token: string; user?: User }>) {
      state.token = payload.token
      state.user = payload.user ?? state.user
      state.isAuthenticated = true
    },
    logout(state) {
      state.user = null
      state.token = null
      state.isAuthenticated = false
    },
    setAuthReady(state) {
      state.isAuthReady = true
    },
  },
})

export const { setCredentials, logout, setAuthReady } = authSlice.actions

export const selectUser = (state: { auth: AuthState }) => state.auth.user

/** Stores the session before anybody hears of it: requests read their token from there. */
export const keepSession: Middleware = () => (next) => (action) => {
  if (setCredentials.match(action)) {
    const { token, user } = action.payload
    localStorage.setItem('token', token)
    if (user) localStorage.setItem('user', JSON.stringify(user))
  }
  if (logout.match(action)) {
    localStorage.removeItem('token')
    localStorage.removeItem('user')
  }
  return next(action)
}

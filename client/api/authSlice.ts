import { createSlice, type Middleware, type PayloadAction } from '@reduxjs/toolkit'
import type { User } from '@/contract/auth'
import { complain } from './log'
import { stored } from './stored'

export type AuthState = {
  user: User | null
  token: string | null
  isAuthenticated: boolean
  /** Whether the server has confirmed the stored session. */
  isAuthReady: boolean
}

/** Restores the session from the browser's storage. */
function restore(): AuthState {
  const token = stored('token')
  return { user: storedUser(), token, isAuthenticated: !!token, isAuthReady: false }
}

export function storedUser(): User | null {
  try {
    return JSON.parse(stored('user') ?? 'null')
  } catch {
    // without the error: its message would quote the stored data
    complain('Error parsing user data from localStorage:')
    return null
  }
}

export const authSlice = createSlice({
  name: 'auth',
  initialState: restore,
  reducers: {
    /** Without `user` the current one stays. */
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

/** Writes the session to localStorage before the store changes: requests read the token from there. */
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

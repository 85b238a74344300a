import { createContext, useContext } from 'react'
import type { User } from '@/contract/auth'

export type Auth = {
  /** The stored session is being checked with the server. */
  isLoading: boolean
  isAuthenticated: boolean
  /** The first check has finished, with or without a valid session. */
  isInitialized: boolean
  user: User | null
  error: string | null
}

export const AuthContext = createContext<Auth | null>(null)

export function useAuth() {
  const auth = useContext(AuthContext)
  if (!auth) throw new Error('useAuth must be used within an AuthProvider')
  return auth
}

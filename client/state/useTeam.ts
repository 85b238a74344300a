/*
 * Passes the team and its loading status down to components; `useTeam` throws outside of a
 * provider, so its callers need no null check for the context.
 */
import { createContext, useContext } from 'react'
import type { Team } from '@/contract/teams'

export type TeamContextValue = {
  isLoading: boolean
  team: Team | null
  hasTeam: boolean
  canManageTeam: boolean
  apiStatus: 'idle' | 'loading' | 'success' | 'not-found' | 'error'
  apiError: string | null
}

export const TeamContext = createContext<TeamContextValue | null>(null)

export function useTeam() {
  const value = useContext(TeamContext)
  if (!value) throw new Error('useTeam must be used within a TeamProvider')
  return value
}

import { createContext, useContext } from 'react'
import type { SharingPermissionFlags } from '@/contract/sharing'

/** A rider who shares data with the signed-in mechanic. */
export type AccessibleRider = {
  id: string
  name: string
  email: string
  permissionId: string
  permissions: SharingPermissionFlags
  createdAt: string
}

export type MechanicContextValue = {
  /** The rider whose data all requests read and write; null for the mechanic's own data. */
  selectedRiderId: string | null
  selectedRiderName: string | null
  accessibleRiders: AccessibleRider[]
  isLoading: boolean
  selectRider: (id: string | null) => void
  clearRider: () => void
  isMechanic: boolean
}

const nobody: MechanicContextValue = {
  selectedRiderId: null,
  selectedRiderName: null,
  accessibleRiders: [],
  isLoading: false,
  selectRider: () => {},
  clearRider: () => {},
  isMechanic: false,
}

export const MechanicContext = createContext<MechanicContextValue | null>(null)

export function useMechanicContext() {
  const value = useContext(MechanicContext)
  if (!value) throw new Error('useMechanicContext must be used within a MechanicContextProvider')
  return value
}

/** For components that are also used outside of the provider; undefined there. */
export const useOptionalMechanicContext = () => useContext(MechanicContext) ?? nobody

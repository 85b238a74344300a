import { createContext, useContext } from 'react'
import type { SharingPermissionFlags } from '@/contract/sharing'

/** A rider for whom the signed-in mechanic may work. */
export type AccessibleRider = {
  id: string
  name: string
  email: string
  permissionId: string
  permissions: SharingPermissionFlags
  createdAt: string
}

export type MechanicContextValue = {
  /** Whose records all requests concern; without a choice the mechanic's own. */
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

/** For parts that also stand on pages without the provider. */
export const useOptionalMechanicContext = () => useContext(MechanicContext) ?? nobody

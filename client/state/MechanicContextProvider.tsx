/*
 * Keeps the mechanic's chosen rider in React state and in session storage, and offers it through
 * context with the list of accessible riders. A new choice goes to storage first and only then
 * clears the queries that depend on the rider, so that their next requests carry the new id. When
 * the user is no mechanic, both copies of the choice are emptied.
 */
import { type Query, useQuery, useQueryClient } from '@tanstack/react-query'
import { type PropsWithChildren, useCallback, useEffect, useState } from 'react'
import { selectUser } from '@/client/api/authSlice'
import { call } from '@/client/api/call'
import { stored } from '@/client/api/stored'
import { useAppSelector } from './store'
import { type AccessibleRider, MechanicContext } from './useMechanicContext'

/**
 * A query counts as dependent on the rider unless its meta says otherwise, so one without the flag
 * is dropped at a switch.
 */
const concernsRider = ({ meta }: Query) => !meta?.isSameForAllRiders

const storedRider = () => stored('selectedRiderId', 'sessionStorage')

/**
 * Holds the rider whom the signed-in mechanic works for. API requests read the id from session
 * storage.
 */
export function MechanicContextProvider({ children }: PropsWithChildren) {
  const isMechanic = useAppSelector(selectUser)?.role === 'MECHANIC'
  const riders = useQuery({
    queryKey: ['accessible-riders', 'v3'],
    meta: { isSameForAllRiders: true },
    queryFn: readAccessibleRiders,
    enabled: isMechanic,
  })
  // A disabled query still returns cached data, so the role is checked here as well.
  const accessibleRiders = (isMechanic && riders.data) || []

  const { selectedRiderId, selectRider } = useChoice(isMechanic)
  const value = {
    selectedRiderId,
    selectedRiderName: accessibleRiders.find(({ id }) => id === selectedRiderId)?.name ?? null,
    accessibleRiders,
    isLoading: riders.isLoading,
    selectRider,
    clearRider: useCallback(() => selectRider(null), [selectRider]),
    isMechanic,
  }
  return <MechanicContext value={value}>{children}</MechanicContext>
}

function useChoice(isMechanic: boolean) {
  const cache = useQueryClient()
  const [selectedRiderId, setSelectedRiderId] = useState(() => (isMechanic ? storedRider() : null))
  // Setting state during render makes React render again before the children do; the check against
  // null ends the repetition.
  if (!isMechanic && selectedRiderId !== null) setSelectedRiderId(null)

  useEffect(() => {
    if (!isMechanic) sessionStorage.removeItem('selectedRiderId')
  }, [isMechanic])

  const selectRider = useCallback(
    (id: string | null) => {
      // Has to be compared before storage is overwritten. Choosing the same rider again leaves the
      // cache alone.
      const isOther = (id || null) !== storedRider()
      if (id) sessionStorage.setItem('selectedRiderId', id)
      else sessionStorage.removeItem('selectedRiderId')
      setSelectedRiderId(id)
      if (!isOther) return
      // Inactive queries have no observer and can simply go; active ones return to their initial
      // state and are fetched again at once.
      cache.removeQueries({ type: 'inactive', predicate: concernsRider })
      void cache.resetQueries({ type: 'active', predicate: concernsRider })
    },
    [cache],
  )
  return { selectedRiderId, selectRider }
}

async function readAccessibleRiders(): Promise<AccessibleRider[]> {
  const { data } = await call('GET /sharing/permissions/mechanic', { query: {} })
  return (data.permissions ?? []) // a refused request has no permissions
    .filter(({ status, isArchived }) => status === 'ACCEPTED' && !isArchived)
    .map(({ rider: { id, name, email }, id: permissionId, permissions, createdAt }) => ({
      id,
      name,
      email,
      permissionId,
      permissions,
      createdAt,
    }))
}
